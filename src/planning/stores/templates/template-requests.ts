/*
 * Sends one queued change to the backend and returns a step for the caller to run. The replica
 * stays untouched until then, and null means there is nothing to file.
 */
import type { PendingTemplateMutation } from '@/domain/plans/plan-mutation-types'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { ApiClient } from '@/services/api/api-client'
import type { SessionCredential } from '@/services/auth/credentials'
import { rememberDeletion } from '@/services/deleted-records'
import type { TemplateReplica } from './template-replica'

/** Gives the step that files the reply, or null when the backend did not confirm the change. */
export async function sendTemplateMutation(
  entry: PendingTemplateMutation,
  credential: SessionCredential,
  replica: TemplateReplica,
): Promise<(() => void) | null> {
  if (entry.kind === 'archive') {
    const { templateId, archivedAt, clientMutationId } = entry
    // Taken before the request, so a change of account during the wait can be noticed afterwards.
    const isSameAccount = captureAccountGeneration()
    const { success } = await ApiClient.updateSessionTemplate(credential, { templateId, archivedAt, clientMutationId })
    // The deletion is remembered only after success under the same account, and it has to succeed
    // as well.
    const isDone = success && isSameAccount() && (await rememberDeletion('template', templateId))
    return isDone ? () => replica.remove(templateId) : null
  }
  const { success, template } =
    entry.kind === 'create'
      ? await ApiClient.createSessionTemplate(credential, entry.payload)
      : await ApiClient.updateSessionTemplate(credential, entry.payload)
  // Success without a template also gives null, as there is no record to store.
  return success && template ? () => replica.putRecords([template]) : null
}
