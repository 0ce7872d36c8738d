import type { AddExerciseRequest, NewSetFields } from '@/domain/api/set-wire'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { wasSetRefused } from '@/domain/sets/optimistic-sync'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { resendOwnDrills } from '../../own-drills/return-drills'
import { renewRefusedAdd } from '../../queues/coalescing/coalesce-sets'
import { newExerciseMutationHeader } from '../../queues/entry-fields'
import { type PendingExerciseAdd, targetDayIdOf } from '../../queues/queue-entries'
import { isRefusedSet } from '../../queues/unsent-changes'
import { installDays } from '../../store/day-list'
import { persistPendingExerciseMutations, queuesOf } from '../../store/log-queues'
import type { TrainingLogState } from '../../store/training-log-state'
import { outlineOf } from './set-entries'
import { applyPendingExerciseMutationsOverlay } from './set-overlay'
import { unqueuedSetTest } from './withdrawn-sets'

function requestOf(set: LoggedSet): AddExerciseRequest {
  const seconds = durationSecondsOf(set)
  return {
    dayId: set.dayId,
    drillId: set.drillId,
    unitId: set.unitId,
    clientExerciseId: set.id,
    registeredAt: set.registered,
    sourceExerciseInstanceId: set.sourceExerciseInstanceId,
    equipmentLoadSetupId: set.equipmentLoadSetupId,
    equipmentLoadSetupSnapshot: set.equipmentLoadSetupSnapshot,
    setNumber: set.setNumber,
    repetitions: set.repetitions,
    load: set.load,
    assistanceLoad: set.assistanceLoad,
    addonLoad: set.addonLoad,
    dumbbellCount: set.dumbbellCount,
    rir: set.rir,
    stopReason: set.stopReason,
    painMuscleGroupIds: set.painMuscleGroupIds,
    anomalyReview: set.anomalyReview,
    note: set.note,
    meter: set.meter,
    minute: Math.floor(seconds / 60),
    second: seconds % 60,
  } satisfies Record<keyof NewSetFields, unknown>
}

function addEntryOf(day: TrainingDay, set: LoggedSet): PendingExerciseAdd {
  const clientMutationId = createClientMutationId()
  const payload = { ...requestOf(set), clientMutationId }
  // It may have been sent. If it passed for unsent, the backend would never hear of its next edit or its deletion.
  const header = { ...newExerciseMutationHeader(clientMutationId), attemptCount: 1 }
  return { ...header, kind: 'add', exerciseId: set.id, payload, dayOutline: outlineOf(day) }
}

/** The backend will not have the day. What was done in it stays, as sets that were refused. False when that can't be stored. */
export function refuseSetsOfDay(state: TrainingLogState, day: TrainingDay): Promise<boolean> {
  const others = state.pendingExerciseMutations.filter((entry) => targetDayIdOf(entry) !== day.dayId)
  const refused = day.exercises.map((set) => ({ ...addEntryOf(day, set), state: 'refused' as const }))
  state.pendingExerciseMutations = [...others, ...refused]
  applyPendingExerciseMutationsOverlay(state)
  return persistPendingExerciseMutations(state)
}

/** Another release of the backend may take what the last one has refused. */
export async function resendRefusedSets(state: TrainingLogState): Promise<void> {
  const adds = state.pendingExerciseMutations.filter((entry) => entry.kind === 'add')
  const refused = adds.filter(isRefusedSet)
  if (refused.length === 0) return
  // Ahead of the sets, which then wait for them.
  resendOwnDrills(
    state,
    refused.map(({ payload }) => payload.drillId),
  )
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    entry.kind === 'add' && isRefusedSet(entry) ? renewRefusedAdd(entry) : entry,
  )
  applyPendingExerciseMutationsOverlay(state)
  await persistPendingExerciseMutations(state)
}

/**
 * Earlier releases took a refused set out of the queue, and one may still run in another tab. Then the day alone has it, and
 * would lose it to the backend's next copy.
 */
export function requeueRefusedSets(state: TrainingLogState): void {
  const isUnqueued = unqueuedSetTest(state)
  const isLeftOut = (set: LoggedSet) => wasSetRefused(set) && isUnqueued(set)
  const adds = state.days.flatMap((day) => day.exercises.filter(isLeftOut).map((set) => addEntryOf(day, set)))
  if (adds.length === 0) return
  state.pendingExerciseMutations = [...state.pendingExerciseMutations, ...adds]
  void persistPendingExerciseMutations(state)
}

/** The stored queue was damaged, and changes are missing from it. */
export const lacksQueuedSets = (state: TrainingLogState): boolean => queuesOf(state).exercises.lacksEntries()

/**
 * Call when the queue lacks entries. The stored days still hold its new sets, and once all days are read, those are sent from
 * there. The backend knows one that it has already by its id. What was done to other sets will never be sent, and shows only
 * here: so every day counts as old, to be read again. Until that is stored, the damage must be found at each start, and so the
 * queue is only changed in memory.
 */
export function requeueLostSets(state: TrainingLogState): void {
  if (state.unreadDayIds.length > 0) return
  const isLost = unqueuedSetTest(state)
  const adds = state.days.flatMap((day) => day.exercises.filter(isLost).map((set) => addEntryOf(day, set)))
  queuesOf(state).exercises.entries.value = [...state.pendingExerciseMutations, ...adds]
  installDays(
    state,
    state.days.map((day) => ({ ...day, detailRevision: 0 })),
  )
}

/** Call whenever the days have been stored. */
export function storeRequeuedSets(state: TrainingLogState): void {
  if (lacksQueuedSets(state)) void queuesOf(state).exercises.persist()
}
