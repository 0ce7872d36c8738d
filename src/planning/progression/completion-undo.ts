import { canonicalHash } from '@/domain/basics/canonical-hash'
import { slotTargetSignature } from '@/domain/plans/program-slots'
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

/** A session has a drill once. Its place there doesn't matter: the lifter may have moved it since. */
const exerciseKey = ({ sessionId, drillId }: ProgramExerciseState) => `${sessionId}:${drillId}`

/** Tells the next targets apart. All sessions that train the drill to the same range have the same. */
function nextTargetsKey({ drillId, progressionContext: context }: ProgramExerciseState): string {
  const range = context && slotTargetSignature(context)
  return [drillId, range, context?.targetSignature, context?.lastProgressedAt].join()
}

/** The exercises as before the completion, but for what something else has changed since, such as an edit of the plan. */
export function statesWithout(
  { before, after }: CompletionEffect,
  states: readonly ProgramExerciseState[],
): ProgramExerciseState[] {
  const stateBefore = new Map(before.states.map((state) => [exerciseKey(state), state]))
  const stateAfter = new Map(after.states.map((state) => [exerciseKey(state), state]))
  const stateByTargets = new Map(after.states.map((state) => [nextTargetsKey(state), state]))
  return states.map((state) => {
    const [own, targets] = [stateAfter.get(exerciseKey(state)), nextTargetsKey(state)]
    const isUntouched = own?.lastAdjustedDayId === state.lastAdjustedDayId && nextTargetsKey(own) === targets
    const made = isUntouched ? own : stateByTargets.get(targets)
    const earlier = made && stateBefore.get(exerciseKey(made))
    if (!earlier) return state
    const { id, sourceExerciseInstanceId, sourceIndex } = state
    if (isUntouched) return { ...earlier, id, sourceExerciseInstanceId, sourceIndex }
    // It came into the plan since, and has only taken over the targets.
    const { nextSuggestedWeight, nextRepMin, nextRepMax, progressionContext } = earlier
    return { ...state, nextSuggestedWeight, nextRepMin, nextRepMax, progressionContext }
  })
}

/**
 * The program without the step that the completion took. The same object when it took none, or was not the last. One that has
 * ended stays so: it would come back beside the program that has followed it.
 */
export function programWithout(
  { before, after }: CompletionEffect,
  program: ProgramRecord,
  now: string,
): ProgramRecord {
  if (program.status === 'completed') return program
  const current = canonicalHash(progressOf(program))
  // Without any, the program must not count as edited now: that would outrank an edit which a device gives back.
  const isStepToUndo = current === canonicalHash(after.progress) && current !== canonicalHash(before.progress)
  return isStepToUndo ? { ...program, ...before.progress, updatedAt: now } : program
}
