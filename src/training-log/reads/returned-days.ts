import { installDays } from '../store/day-list'
import type { TrainingLogState } from '../store/training-log-state'
import { mergeFetchedDays } from './day-copies'

/**
 * The backend has gone back to `revision`, and has since been given these days. Whatever else came after that revision
 * counts as confirmed long ago: it would else outrank the backend's copy for good, and pass for unsent at revision 0.
 */
export function takeReturnedDays(state: TrainingLogState, revision: number, copies: readonly unknown[]): void {
  state.offlineDayRevisions = null
  installDays(
    state,
    state.days.map((day) =>
      day.revision > revision ? { ...day, revision: 1, detailRevision: 0, fieldsRevision: undefined } : day,
    ),
  )
  mergeFetchedDays(state, copies)
}
