import type { PendingDayMutation } from '../queues/queue-entries'
import { addedSetsOfDay } from '../queues/queued-set-ids'
import { applyPendingExerciseMutationsOverlay } from '../sets/queue/set-overlay'
import { applyDayCompletionPayload, applyDayReopenPayload } from '../store/day-closing'
import { applyProgramSessionCompletionPayload } from '../store/day-sessions'
import type { TrainingLogState } from '../store/training-log-state'
import { applyDayUpdatePayload } from './apply-day-update'
import { materializePendingDayCreate } from './day-creation'
import { removeDayLocally } from './day-removal'
import { showProgramProgress } from './shown-program'

/** Another tab may have taken the day for empty while this one holds a set of it, sent or not. Then the backend keeps it. */
function isEmptyHereToo({ dayById, pendingExerciseMutations: queue }: TrainingLogState, dayId: string): boolean {
  const isDeleted = (id: string) => queue.some((entry) => entry.kind === 'delete' && entry.exerciseId === id)
  const holdsSentSet = dayById.get(dayId)?.exercises.some((set) => set.revision && !isDeleted(set.id))
  return !holdsSentSet && addedSetsOfDay(queue, dayId).length === 0
}

function overlayEntry(state: TrainingLogState, entry: PendingDayMutation): void {
  switch (entry.kind) {
    case 'create':
      if (!state.dayById.has(entry.dayId)) materializePendingDayCreate(state, entry.payload)
      break
    case 'update':
      applyDayUpdatePayload(state, entry.payload, entry.queuedAtMs)
      break
    case 'completeProgramSession':
      applyProgramSessionCompletionPayload(state, entry.payload)
      showProgramProgress(entry.projection.program, entry.projectionStale ? null : entry.projection.exerciseStates)
      break
    case 'completeDay':
      applyDayCompletionPayload(state, entry.payload)
      break
    case 'reopenDay':
      applyDayReopenPayload(state, entry.payload)
      break
    case 'delete':
      if (!entry.onlyIfEmpty || isEmptyHereToo(state, entry.dayId)) removeDayLocally(state, entry.dayId)
      break
    default:
      // A kind that is missing here would vanish from the screen with the next copy of its day.
      entry satisfies never
  }
}

/** Lays the queued changes of days over the replica, in queue order. */
export function applyPendingDayMutationsOverlay(state: TrainingLogState): void {
  const queue = state.pendingDayMutations
  const rebuildsDay = queue.some((entry) => entry.kind === 'create' && !state.dayById.has(entry.dayId))
  for (const entry of queue) {
    try {
      overlayEntry(state, entry)
    } catch (error) {
      // The entry is still sent. Throwing would fail every start and synchronisation for as long as it is queued.
      console.warn('[trainingLogStore] Failed to overlay pending day mutation:', error)
    }
  }
  if (rebuildsDay) applyPendingExerciseMutationsOverlay(state)
}
