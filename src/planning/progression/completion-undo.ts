import { canonicalHash } from '@/domain/basics/canonical-hash'
import type { ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'

export type ProgramProgress = Pick<ProgramRecord, 'status' | 'trainingCompletedAt' | 'completedAt' | 'deload'>

export function progressOf({ status, trainingCompletedAt, completedAt, deload }: ProgramRecord): ProgramProgress {
  return { status, trainingCompletedAt, completedAt, deload }
}

/** What completing one session changed. */
export interface CompletionEffect {
  before: { progress: ProgramProgress; states: readonly ProgramExerciseState[] }
  after: { progress: ProgramProgress; states: readonly ProgramExerciseState[] }
}

/** The slots as before the completion, but for those that something else has changed since, such as an edit of the plan. */
export function statesWithout(
  { before, after }: CompletionEffect,
  states: readonly ProgramExerciseState[],
): ProgramExerciseState[] {
  const madeByIt = new Set(after.states.map(canonicalHash))
  const stateBefore = new Map(before.states.map((state) => [state.id, state]))
  return states.map((state) => (madeByIt.has(canonicalHash(state)) && stateBefore.get(state.id)) || state)
}

/** The program without the step that the completion took. The same object when it took none, or was not the last. */
export function programWithout(
  { before, after }: CompletionEffect,
  program: ProgramRecord,
  now: string,
): ProgramRecord {
  const current = canonicalHash(progressOf(program))
  // Without any, the program must not count as edited now: that would outrank an edit which a device gives back.
  const isStepToUndo = current === canonicalHash(after.progress) && current !== canonicalHash(before.progress)
  return isStepToUndo ? { ...program, ...before.progress, updatedAt: now } : program
}
