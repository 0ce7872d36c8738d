import type { DayCompletionPayload, DayReopenPayload, DayUpdatePayload, DeleteDayOptions } from '@/domain/api/day-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import { distinct } from '@/domain/basics/lists'
import type {
  ProgramSessionCompletionPayload,
  ProgramStartPayload,
  TemplateStartPayload,
} from '@/domain/plans/plan-request-types'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { normalizeIsoTimestamp, toEpochMs } from '@/domain/time/timestamps'
import { isEmptyDay } from '@/domain/training-days/active-workout-policy'
import { fieldsRevisionOf } from '@/domain/training-days/day-parts'
import type { DayLifecycle } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { DayCreatePayload, TrainingDay } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { identified, instantOrQueueTime, newQueueEntry } from '../entry-fields'
import type {
  Identified,
  PendingDayCompletion,
  PendingDayCreate,
  PendingDayMutation,
  PendingDayReopen,
  PendingDayUpdate,
  PendingProgramSessionCompletion,
  ProgramCompletionProjection,
} from '../queue-entries'

type DayQueue = readonly PendingDayMutation[]

export type DayMutationKind = PendingDayMutation['kind']

export type PendingDayMutationOf<Kind extends DayMutationKind> = Extract<PendingDayMutation, { kind: Kind }>

/** The request that starts a planned day, in place of "/add_day". */
export type DayStart =
  { kind: 'program'; payload: ProgramStartPayload } | { kind: 'template'; payload: TemplateStartPayload }

/** The day's first entry of that kind. There are others only of updates, which then wait for it. */
export function findDayMutation<Kind extends DayMutationKind>(
  queue: DayQueue,
  dayId: string,
  kind: Kind,
): PendingDayMutationOf<Kind> | undefined {
  return queue.find((entry): entry is PendingDayMutationOf<Kind> => entry.kind === kind && entry.dayId === dayId)
}

function append(
  queue: DayQueue,
  entry: PendingDayMutation,
  alsoReplaced: DayMutationKind[] = [],
): PendingDayMutation[] {
  const replaced = [entry.kind, ...alsoReplaced]
  return [...queue.filter(({ dayId, kind }) => dayId !== entry.dayId || !replaced.includes(kind)), entry]
}

type Closing = PendingDayCompletion | PendingProgramSessionCompletion | PendingDayReopen

export const isClosing = (entry: PendingDayMutation): entry is Closing =>
  entry.kind === 'completeDay' || entry.kind === 'completeProgramSession' || entry.kind === 'reopenDay'

/** Names the sent ones that a new one replaces: arriving later, they would close or reopen the day. */
function closingPayload<Payload extends ClientMutation & { dayId: string }>(
  queue: DayQueue,
  payload: Payload,
  replacedKinds: readonly DayMutationKind[],
): Identified<Payload> {
  const replaced = queue
    .filter(isClosing)
    .filter(({ dayId, kind }) => dayId === payload.dayId && replacedKinds.includes(kind))
  const replacedMutationIds = replaced.flatMap((entry) => [
    ...(entry.payload.replacedMutationIds ?? []),
    ...(isNeverAttempted(entry) ? [] : [entry.payload.clientMutationId]),
  ])
  return identified(replacedMutationIds.length > 0 ? { ...payload, replacedMutationIds } : payload)
}

function newDayEntry<Kind extends DayMutationKind>(queue: DayQueue, dayId: string, kind: Kind) {
  return { kind, dayId, ...newQueueEntry(findDayMutation(queue, dayId, kind)) }
}

const otherDayIds = (dayIds: readonly string[], ownId: string) => distinct(dayIds).filter((id) => id && id !== ownId)

/** The day's own session travels along, so that the start survives when its plan is deleted before it arrives. */
function startRequestOf(day: Identified<DayCreatePayload>, start: DayStart | undefined) {
  const { dayId, clientMutationId, registeredAt, ownWeight } = day
  const shared = { dayId, clientMutationId, registeredAt, ownWeight }
  if (start?.kind === 'program') {
    const activeProgramSession = day.activeProgramSession ?? start.payload.activeProgramSession
    return { programStartPayload: { ...start.payload, ...shared, activeProgramSession } }
  }
  if (start?.kind === 'template') {
    const activeTemplateSession = day.activeTemplateSession ?? start.payload.activeTemplateSession
    return { templateStartPayload: { ...start.payload, ...shared, activeTemplateSession } }
  }
  return {}
}

export function coalesceDayCreate(queue: DayQueue, payload: DayCreatePayload, start?: DayStart): PendingDayMutation[] {
  if (!payload.dayId) return [...queue]
  const replaced = findDayMutation(queue, payload.dayId, 'create')
  const entry = newDayEntry(queue, payload.dayId, 'create')
  const day = identified({
    ...payload,
    clientMutationId: payload.clientMutationId || start?.payload.clientMutationId,
    registeredAt:
      normalizeIsoTimestamp(payload.registeredAt) ?? instantOrQueueTime(replaced?.payload.registeredAt, entry),
  })
  const create: PendingDayCreate = {
    ...entry,
    payload: day,
    transport: start?.kind ?? 'day',
    ...startRequestOf(day, start),
    replacedDraftDayIds: replaced?.replacedDraftDayIds,
  }
  return append(queue, create)
}

/** Whoever clears an empty workout away has not seen what another device has put into it since. */
export function clearingOf(day: TrainingDay): DeleteDayOptions {
  return { onlyIfEmpty: true, expectedRevision: isEmptyDay(day) ? fieldsRevisionOf(day) : undefined }
}

/** A replaced draft goes only while it is empty: another device may have begun to train in it. */
export function coalesceDayCreateReplacingDrafts(
  queue: DayQueue,
  payload: DayCreatePayload,
  drafts: readonly TrainingDay[],
  start?: DayStart,
): PendingDayMutation[] {
  if (!payload.dayId) return [...queue]
  const replacedDraftDayIds = drafts.map(({ dayId }) => dayId)
  const withDeletes = drafts.reduce<DayQueue>(
    (entries, draft) => coalesceDayDelete(entries, draft.dayId, clearingOf(draft)),
    queue,
  )
  return coalesceDayCreate(withDeletes, payload, start).map((entry) =>
    entry.kind === 'create' && entry.dayId === payload.dayId ? { ...entry, replacedDraftDayIds } : entry,
  )
}

function requireSuggestionSnapshot(suggestion: unknown): FreeSessionSuggestion {
  const snapshot = validateFreeSessionSuggestion(suggestion)
  if (!snapshot) throw new Error('Suggestion-backed day update is missing a canonical snapshot')
  return snapshot
}

/** Of each drill, the latest note counts. An update that names no drills is about the notes on all. */
function notesOfBoth(first: DayUpdatePayload | undefined, { drillNotes, notedDrillIds }: DayUpdatePayload) {
  if (!first?.drillNotes || !drillNotes) return {}
  if (!notedDrillIds) return { notedDrillIds }
  const changed = Object.fromEntries(notedDrillIds.map((drillId) => [drillId, drillNotes[drillId] ?? '']))
  return {
    drillNotes: { ...first.drillNotes, ...changed },
    notedDrillIds: first.notedDrillIds && distinct([...first.notedDrillIds, ...notedDrillIds]),
  }
}

function withMatchingSuggestion(update: DayUpdatePayload): DayUpdatePayload {
  if (!update.freeSessionSource) return update
  const isSuggested = update.freeSessionSource === 'suggestion'
  return {
    ...update,
    freeSessionSuggestion: isSuggested ? requireSuggestionSnapshot(update.freeSessionSuggestion) : null,
  }
}

/**
 * Merges the update into one that is still unsent. A sent one stays as it is, and the update waits behind it: the
 * backend may have it, and its values, sent again under a new id, would undo what another device has changed since. One
 * from before the workout's end stays too, or it would bring back the drills that were put away then.
 * Throws when the merged update makes the day follow a suggestion that it doesn't hold.
 */
export function coalesceDayUpdate(queue: DayQueue, payload: DayUpdatePayload): PendingDayMutation[] {
  const { dayId } = payload
  const last = queue.findLast((entry) => entry.dayId === dayId)
  const unsent = last?.kind === 'update' && isNeverAttempted(last) ? last : undefined
  const notes = notesOfBoth(unsent?.payload, payload)
  const merged = withMatchingSuggestion({ ...unsent?.payload, ...identified(payload), ...notes })
  const update: PendingDayUpdate = { kind: 'update', dayId, ...newQueueEntry(unsent), payload: identified(merged) }
  return [...queue.filter((entry) => entry !== unsent), update]
}

export function coalesceProgramSessionCompletion(
  queue: DayQueue,
  payload: ProgramSessionCompletionPayload,
  projection: ProgramCompletionProjection,
): PendingDayMutation[] {
  const entry = newDayEntry(queue, payload.dayId, 'completeProgramSession')
  return append(queue, { ...entry, payload: closingPayload(queue, payload, [entry.kind]), projection })
}

/**
 * The day's reopening stays queued where the backend needs to hear of it: only that takes back the first completion of
 * a program's session, makes a live workout a past one, or lets later sets count in its times. One that was reopened and
 * left alone ends as it was.
 */
export function coalesceDayCompletion(
  queue: DayQueue,
  payload: DayCompletionPayload,
  { entryMode, endedAt }: Partial<Pick<DayLifecycle, 'entryMode' | 'endedAt'>> = {},
): PendingDayMutation[] {
  const entry = newDayEntry(queue, payload.dayId, 'completeDay')
  const reopening = findDayMutation(queue, payload.dayId, 'reopenDay')
  // By the time of the first unsent reopening, which a later one keeps.
  const isTrainedOn = reopening && (toEpochMs(endedAt) ?? 0) > reopening.queuedAtMs
  const keepsReopening =
    reopening?.payload.activeProgramSession ||
    isTrainedOn ||
    (entryMode === 'historical' && payload.reason === 'manual')
  const alsoReplaced: DayMutationKind[] = keepsReopening ? [] : ['reopenDay']
  return append(
    queue,
    { ...entry, payload: closingPayload(queue, payload, [entry.kind, ...alsoReplaced]) },
    alsoReplaced,
  )
}

export function coalesceDayReopen(
  queue: DayQueue,
  payload: DayReopenPayload,
  draftDayIds: readonly string[] = [],
): PendingDayMutation[] {
  const { dayId } = payload
  const earlierIds = findDayMutation(queue, dayId, 'reopenDay')?.replacedDraftDayIds ?? []
  const reopen = {
    ...newDayEntry(queue, dayId, 'reopenDay'),
    payload: closingPayload(queue, payload, ['reopenDay', 'completeDay', 'completeProgramSession']),
    replacedDraftDayIds: otherDayIds([...earlierIds, ...draftDayIds], dayId),
  }
  return append(queue, reopen, ['completeDay', 'completeProgramSession'])
}

/** The delete takes the place of every queued change of the day. */
export function coalesceDayDelete(
  queue: DayQueue,
  dayId: string,
  options: DeleteDayOptions = {},
): PendingDayMutation[] {
  const entry = { ...newDayEntry(queue, dayId, 'delete'), clientMutationId: createClientMutationId() }
  return [...queue.filter((queued) => queued.dayId !== dayId), options.onlyIfEmpty ? { ...entry, ...options } : entry]
}
