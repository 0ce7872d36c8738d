import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import type { SetChanges } from '@/domain/sets/set-change'
import { loadSetupSnapshotPatch } from '@/domain/sets/set-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { newExerciseMutationHeader } from '../../queues/entry-fields'
import { persistPendingExerciseMutations, queuesOf } from '../../queues/log-queues'
import type { DayOutline, ExerciseSavePayload, PendingExerciseMutation } from '../../queues/queue-entries'
import { queuePendingExerciseMutation } from '../../queues/queue-set-changes'
import { getDayById } from '../../store/day-lookups'
import { findSet, type HeldSet } from '../../store/set-lookups'
import type { TrainingLogState } from '../../store/training-log-state'
import { checkLocalSetMutation } from '../local-set-check'

type EntryKind = PendingExerciseMutation['kind']

function entryTest(exerciseId: string, kind?: EntryKind, clientMutationId?: string) {
  return (entry: PendingExerciseMutation) =>
    entry.exerciseId === exerciseId &&
    (kind === undefined || entry.kind === kind) &&
    (clientMutationId === undefined || entry.clientMutationId === clientMutationId)
}

/** The entry as it stands now; undefined once it is gone or another change has taken its place. */
export function findLiveExerciseMutation(
  state: TrainingLogState,
  { exerciseId, kind, clientMutationId }: PendingExerciseMutation,
): PendingExerciseMutation | undefined {
  return clientMutationId
    ? state.pendingExerciseMutations.find(entryTest(exerciseId, kind, clientMutationId))
    : undefined
}

function entryOf<Payload extends { clientMutationId?: string }>(exerciseId: string, payload: Payload) {
  const clientMutationId = payload.clientMutationId || createClientMutationId()
  return { ...newExerciseMutationHeader(clientMutationId), exerciseId, payload: { ...payload, clientMutationId } }
}

function outlineOf({ date, entryMode, registered, startedAt, ownWeight }: TrainingDay): DayOutline {
  const outline = { date, entryMode, registeredAt: registered, ownWeight }
  const isStartGiven = entryMode === 'historical' && startedAt !== null && startedAt <= registered
  return isStartGiven ? { ...outline, startedAt } : outline
}

/** True once the new set is queued and stored. */
export async function queuePendingExerciseAdd(
  state: TrainingLogState,
  exerciseId: string,
  request: AddExerciseRequest,
): Promise<boolean> {
  const day = getDayById(state, request.dayId)
  const drill = useCatalogStore().getDrillById(request.drillId)
  const payload = checkLocalSetMutation({ operation: 'add', payload: request, day, drill })
  if (!payload || !day) return false
  return queuePendingExerciseMutation(state, {
    ...entryOf(exerciseId, payload),
    kind: 'add',
    dayOutline: outlineOf(day),
  })
}

/** The payload to queue for an edit of a held set; null when it is refused. */
export function checkSetEdit({ day, set }: HeldSet, changes: SetChanges): ExerciseSavePayload | null {
  const drill = useCatalogStore().getDrillById(set.drillId)
  const edit = { ...changes, dayId: changes.dayId ?? day.dayId, drillId: changes.drillId ?? set.drillId }
  const payload = checkLocalSetMutation({ operation: 'update', payload: edit, day, drill, existing: set })
  // Said in the payload, or folding it into an unsent add would keep the snapshot of the former load.
  return payload && { ...payload, ...loadSetupSnapshotPatch(set, payload) }
}

/** True once the edit is queued and stored. */
export async function queuePendingExerciseSave(
  state: TrainingLogState,
  exerciseId: string,
  changes: SetChanges,
): Promise<boolean> {
  const held = findSet(state, exerciseId)
  const payload = held && checkSetEdit(held, changes)
  if (!held || !payload) return false
  return queuePendingExerciseMutation(state, { ...entryOf(held.set.id, payload), kind: 'save' })
}

/** Removes the entry at once. False when it is another mutation by now, or is back because the write failed. */
export function clearPendingExerciseMutation(
  state: TrainingLogState,
  exerciseId: string,
  kind?: EntryKind,
  clientMutationId?: string,
): Promise<boolean> {
  return queuesOf(state).exercises.clear(entryTest(exerciseId, kind), clientMutationId)
}

/** Drops a change that the lifter was told has failed. Unlike a cleared entry, it stays out when the write fails. */
export function withdrawExerciseMutation(state: TrainingLogState, exerciseId: string, kind: EntryKind): void {
  const isWithdrawn = entryTest(exerciseId, kind)
  if (!state.pendingExerciseMutations.some(isWithdrawn)) return
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter((entry) => !isWithdrawn(entry))
  void persistPendingExerciseMutations(state)
}

/** Without a source revision the entry stays pending, and is sent again. The caller stores the queue. */
export function acknowledgePendingExerciseMutation(
  state: TrainingLogState,
  exerciseId: string,
  kind: EntryKind,
  sourceMutationRevision: unknown,
  dayRevision: unknown,
  clientMutationId?: string,
): void {
  const acknowledgedSourceMutationRevision = finiteOrNull(sourceMutationRevision)
  if (acknowledgedSourceMutationRevision === null || acknowledgedSourceMutationRevision < 0) return
  const isAcknowledged = entryTest(exerciseId, kind, clientMutationId)
  const acknowledgement = {
    state: 'acknowledged_awaiting_projection',
    acknowledgedSourceMutationRevision,
    acknowledgedDayRevision: finiteOrNull(dayRevision),
  } as const
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    isAcknowledged(entry) ? { ...entry, ...acknowledgement } : entry,
  )
}

/** True when the entry is now rejected and stored. */
export async function markPendingExerciseMutationRejectedAwaitingRefresh(
  state: TrainingLogState,
  exerciseId: string,
  kind: EntryKind,
  clientMutationId: string,
): Promise<boolean> {
  const entry = state.pendingExerciseMutations.find(entryTest(exerciseId, kind, clientMutationId))
  if (!entry || !clientMutationId || entry.state === 'acknowledged_awaiting_projection') return false
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((queued) =>
    queued === entry ? { ...entry, state: 'rejected_awaiting_refresh' } : queued,
  )
  return persistPendingExerciseMutations(state)
}
