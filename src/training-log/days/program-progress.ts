import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { withProgramEdits } from '@/planning/records/program-records'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { queuePendingProgramSessionCompletion } from '../queues/queue-day-changes'
import type { PendingProgramSessionCompletion } from '../queues/queue-entries'
import { applyProgramSessionCompletionPayload } from '../store/day-sessions'
import type { TrainingLogState } from '../store/training-log-state'
import type { CompletionRequest } from './program-completion'

/**
 * Shows what a change of a day, queued or answered, makes of its program; without states, those held stay.
 * A program that is gone is not brought back: it would lack its sessions.
 */
export function showProgramProgress(program: ProgramRecord, states: readonly ProgramExerciseState[] | null): void {
  const programs = useProgramsStore()
  const held = programs.getProgramById(program.id)
  if (!held) return
  // The program may have been edited since this was worked out: a repeated request gets the first one's answer.
  programs.upsertProgram(withProgramEdits(program, { ...held, programId: held.id, status: program.status }))
  if (states) programs.setProgramExerciseStates(program.id, states)
}

export interface ProgramSessionCompletionOutcome {
  success: true
  dayId: string
  completedAt: string
  updatedStates: ProgramExerciseState[]
  program: ProgramRecord
}

/** Advances the program on the device at once. The queued entry remembers how it was, for a reopening to undo. */
export async function apiCompleteProgramSession(
  state: TrainingLogState,
  request: CompletionRequest,
): Promise<ProgramSessionCompletionOutcome> {
  // The rules of progression are large, and no start needs them. The day's screen has brought them along.
  const { programCompletionOf } = await import('./program-completion')
  const { payload, updatedStates, projection } = programCompletionOf(state, request)
  const { program, exerciseStates } = projection
  applyProgramSessionCompletionPayload(state, payload)
  showProgramProgress(program, exerciseStates)
  queuePendingProgramSessionCompletion(state, payload, projection)
  return { success: true, dayId: payload.dayId, completedAt: payload.completedAt, updatedStates, program }
}

/** For a completion that nobody has asked for: the device may hold too little to tell what it makes of the program. */
export async function completeAnyway(state: TrainingLogState, request: CompletionRequest): Promise<void> {
  await apiCompleteProgramSession(state, request).catch((error: unknown) => {
    console.warn('[TrainingLog] An earlier program day could not be completed', error)
  })
}

/**
 * Shows the program without a completion that was still queued. The completions that were queued after it have built on
 * it, and are worked out anew.
 */
export async function undoQueuedCompletion(
  state: TrainingLogState,
  { payload, projection, projectionStale }: PendingProgramSessionCompletion,
): Promise<void> {
  showProgramProgress(projection.previousProgram, projectionStale ? null : projection.previousExerciseStates)
  for (const entry of state.pendingDayMutations) {
    if (entry.kind !== 'completeProgramSession' || entry.payload.programId !== payload.programId) continue
    const { dayId, programId, sessionId, completedAt } = entry.payload
    if (completedAt > payload.completedAt) await completeAnyway(state, { dayId, programId, sessionId })
  }
}

/** Whether a later workout has begun the next program day, so that nothing left of this one will be asked for again. */
export function hasProgramMovedOn(session: ActiveProgramSession, days: readonly TrainingDay[]): boolean {
  const { programId, programDayNumber } = session
  return days.some(({ activeProgramSession: other }) => {
    return other?.programId === programId && (other.programDayNumber ?? 0) > (programDayNumber ?? 0)
  })
}
