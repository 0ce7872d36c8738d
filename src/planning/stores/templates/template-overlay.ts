import type { PendingTemplateMutation } from '@/domain/plans/plan-mutation-types'
import { buildUpdatedTemplate } from '../../records/template-records'
import type { TemplateReplica } from './template-replica'

/** Lays the queued changes over the replica, in their order. An update brings no unknown workout back. */
export function overlayTemplateMutations(
  replica: TemplateReplica,
  queue: readonly PendingTemplateMutation[],
  now: string,
): void {
  for (const entry of queue) {
    const known = replica.findKnown(entry.templateId)
    if (entry.kind === 'archive') replica.remove(entry.templateId)
    else if (entry.kind === 'create' || (known && !known.archivedAt)) {
      replica.putRecords([buildUpdatedTemplate(known, entry.payload, now)])
    }
  }
}
