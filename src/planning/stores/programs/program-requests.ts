import type { PendingProgramMutation } from '@/domain/plans/plan-mutation-types'
import type { ProgramDetail } from '@/domain/plans/program-types'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { ApiClient } from '@/services/api/api-client'
import type { SessionCredential } from '@/services/auth/credentials'
import { rememberDeletion } from '@/services/deleted-records'
import type { ProgramReplica } from './program-replica'

/** Gives the step that files the reply, or null when the backend did not confirm the change. */
export async function sendProgramMutation(
  entry: PendingProgramMutation,
  credential: SessionCredential,
  replica: ProgramReplica,
): Promise<(() => void) | null> {
  const { programId } = entry
  const filing = (reply: ProgramDetail) => (reply.success ? () => replica.putDetail(reply) : null)
  switch (entry.kind) {
    case 'create':
      return filing(await ApiClient.createProgram(credential, entry.payload))
    case 'restart': {
      const { exerciseStates } = entry.optimistic
      return filing(await ApiClient.restartProgram(credential, { ...entry.payload, exerciseStates }))
    }
    case 'update':
      return filing(await ApiClient.updateProgram(credential, entry.payload))
    case 'deload': {
      const { action, clientMutationId } = entry
      const reply = await ApiClient.updateProgramDeload(credential, { programId, action, clientMutationId })
      return reply.success ? () => replica.putProgram(reply.program) : null
    }
    case 'delete': {
      const isSameAccount = captureAccountGeneration()
      const reply = await ApiClient.deleteProgram(credential, { programId, clientMutationId: entry.clientMutationId })
      const isDone = reply.success && isSameAccount() && (await rememberDeletion('program', programId))
      return isDone ? () => replica.removeProgram(programId) : null
    }
  }
}
