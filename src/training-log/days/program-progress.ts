import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { PendingProgramSessionCompletion } from '../queues/queue-entries'
import type { TrainingLogState } from '../store/training-log-state'
import type { CompletionRequest, ProgramSessionCompletionOutcome } from './program-completion'

/** Advances the program on the device at once. The queued entry remembers how it was, for a reopening to undo. */
export async function apiCompleteProgramSession(
  state: TrainingLogState,
  request: CompletionRequest,
): Promise<ProgramSessionCompletionOutcome> {
  // The rules of progression are large, and no start needs them. The day's screen has brought them along.
  const { completeSession } = await import('./program-completion')
  return completeSession(state, request)
}

/** After a day was reopened or deleted: takes back what the device, but not yet the backend, has made of its session. */
export async function undoProgramProgress(
  state: TrainingLogState,
  day: TrainingDay,
  completion: PendingProgramSessionCompletion | undefined,
): Promise<void> {
  if (!day.activeProgramSession) return
  try {
    const { withdrawSession } = await import('./program-completion')
    withdrawSession(state, day, completion)
  } catch (error) {
    // The day is reopened or deleted all the same, and the next synchronisation brings the program.
    console.warn('[TrainingLog] A program keeps the progress of a withdrawn workout', error)
  }
}

/** Whether nothing left of this program day will be asked for again: another workout has finished it, or begun the next. */
export function hasProgramMovedOn(session: ActiveProgramSession, days: readonly TrainingDay[]): boolean {
  const ownNumber = session.programDayNumber ?? 0
  return days.some(({ dayId, activeProgramSession: other }) => {
    if (other?.programId !== session.programId || dayId === session.dayId) return false
    const number = other.programDayNumber ?? 0
    return number > ownNumber || (number === ownNumber && Boolean(other.completedAt))
  })
}
