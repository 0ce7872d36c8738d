import type { TrainingDay } from '@/domain/training-days/training-day'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { rebaseSave } from '../queues/rebase-save'
import { installDays } from '../store/day-list'
import { persistPendingExerciseMutations } from '../store/log-queues'
import { findSet } from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { takeOverDays, validDaysOf } from './day-copies'

/** The backend has counted the unsent edits that came with their workout. */
function rebaseUnsentEdits(state: TrainingLogState, copies: readonly TrainingDay[]): void {
  const copiesById = new Map(copies.flatMap(({ exercises }) => exercises).map((set) => [set.id, set]))
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) => {
    const copy = copiesById.get(entry.exerciseId)
    return copy && entry.kind === 'save' ? rebaseSave(entry, findSet(state, entry.exerciseId)?.set, copy) : entry
  })
}

/**
 * The backend has gone back to `revision`, and has since been given these days. Whatever else came after that revision
 * counts as confirmed long ago: it would else outrank the backend's copy for good, and pass for unsent at revision 0.
 * The queued changes with these ids came with them, and are neither sent any more nor laid over the copies. False when the
 * queue of sets, whose edits build on those copies now, could not be stored.
 */
export function takeReturnedDays(
  state: TrainingLogState,
  revision: number,
  returned: readonly unknown[],
  returnedChangeIds: readonly string[],
): Promise<boolean> {
  const copies = validDaysOf(state, returned)
  const isStillDue = (entry: object) => !returnedChangeIds.includes(getClientMutationId(entry))
  state.pendingExerciseMutations = state.pendingExerciseMutations.filter(isStillDue)
  state.pendingDayMutations = state.pendingDayMutations.filter(isStillDue)
  rebaseUnsentEdits(state, copies)
  state.offlineDayRevisions = null
  installDays(
    state,
    state.days.map((day) =>
      day.revision > revision ? { ...day, revision: 1, detailRevision: 0, fieldsRevision: undefined } : day,
    ),
  )
  takeOverDays(state, copies)
  return persistPendingExerciseMutations(state)
}
