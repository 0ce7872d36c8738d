import type { PendingTemplateMutation } from '@/domain/plans/plan-mutation-types'
import type { TemplateCreatePayload, TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { createClientMutationId } from '@/services/api/client-ids'
import { withAtLeastOneSet } from '../../records/template-records'
import { changedFields, entriesBefore, unsentSince } from '../plan-entries'

type Queue = readonly PendingTemplateMutation[]

function entriesOfTemplate(queue: Queue, templateId: string): PendingTemplateMutation[] {
  return queue.filter((entry) => entry.templateId === templateId)
}

function withoutTemplate(queue: Queue, templateId: string): PendingTemplateMutation[] {
  return queue.filter((entry) => entry.templateId !== templateId)
}

/** What was sent stays: the backend may have it though its answer never came, and a newer edit must arrive after it. */
function withoutUnsentEdits(queue: Queue, templateId: string): PendingTemplateMutation[] {
  return queue.filter((entry) => entry.templateId !== templateId || entry.kind === 'create' || !isNeverAttempted(entry))
}

export function queueTemplateCreate(
  queue: Queue,
  input: Required<TemplateCreatePayload>,
  now: number,
): PendingTemplateMutation[] {
  const { templateId } = input
  const [first] = entriesOfTemplate(queue, templateId)
  const payload = { ...input, exercises: withAtLeastOneSet(input.exercises) }
  return [...withoutTemplate(queue, templateId), { kind: 'create', templateId, payload, ...unsentSince(now, first) }]
}

/** `input` is JSON data: a field that it leaves alone is absent, not undefined. */
export function queueTemplateUpdate(
  queue: Queue,
  input: TemplateUpdatePayload & { clientMutationId: string },
  now: number,
): PendingTemplateMutation[] {
  const { templateId } = input
  const own = entriesOfTemplate(queue, templateId)
  const [first] = own
  if (own.some(({ kind }) => kind === 'archive')) return [...queue]

  if (first?.kind === 'create' && isNeverAttempted(first)) {
    const { name, exercises, equipmentProfileIds } = { ...first.payload, ...input }
    return queueTemplateCreate(queue, { ...first.payload, name, exercises, equipmentProfileIds }, now)
  }

  // An edit may name only some fields, and must not take back the others of the edit that it replaces.
  const unsentEdit = own.filter((entry) => entry.kind === 'update').findLast(isNeverAttempted)
  const merged = { ...unsentEdit?.payload, ...input }
  const payload = merged.exercises ? { ...merged, exercises: withAtLeastOneSet(merged.exercises) } : merged
  const attempts = unsentSince(now, first?.kind === 'create' ? undefined : first)
  return [...withoutUnsentEdits(queue, templateId), { kind: 'update', templateId, payload, ...attempts }]
}

/** The edits of an unsent saved workout that another tab has sent without them. */
export function templateEditsSince(
  stored: PendingTemplateMutation,
  edited: PendingTemplateMutation,
): PendingTemplateMutation | null {
  if (stored.kind !== 'create' || edited.kind !== 'create' || !isNeverAttempted(edited)) return null
  const { templateId, queuedAtMs } = edited
  const update = {
    ...changedFields(stored.payload, edited.payload),
    templateId,
    clientMutationId: createClientMutationId(),
  }
  return queueTemplateUpdate([], update, queuedAtMs)[0] ?? null
}

export function queueTemplateArchive(
  queue: Queue,
  templateId: string,
  archivedAt: string,
  clientMutationId: string,
  now: number,
): PendingTemplateMutation[] {
  const [first] = entriesOfTemplate(queue, templateId)
  if (first?.kind === 'create' && isNeverAttempted(first)) return withoutTemplate(queue, templateId)
  const attempts = unsentSince(now, first?.kind === 'create' ? undefined : first)
  return [
    ...withoutUnsentEdits(queue, templateId),
    { kind: 'archive', templateId, archivedAt, clientMutationId, ...attempts },
  ]
}

/** A saved workout's changes go out in order. */
export function isTemplateMutationHeld(entry: PendingTemplateMutation, queue: Queue): boolean {
  return entriesBefore(entry, queue).some(({ templateId }) => templateId === entry.templateId)
}
