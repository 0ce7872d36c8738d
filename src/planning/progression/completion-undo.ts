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

export type DrillIds = ReadonlySet<number>

/** A session has a drill once. Its place there doesn't matter: the lifter may have moved it since. */
const exerciseKey = ({ sessionId, drillId }: ProgramExerciseState) => `${sessionId}:${drillId}`

const progressFields = [
  'lastWeight',
  'lastReps',
  'lastRir',
  'nextSuggestedWeight',
  'nextRepMin',
  'nextRepMax',
  'completedSets',
  'completedSessions',
  'lastAdjustedDayId',
  'lastCompletedAt',
] as const

const contextFields = [
  'repMin',
  'repMax',
  'targetRirMin',
  'targetRirMax',
  'lastProgressedAt',
  'targetSignature',
] as const

function isSameProgress(first: ProgramExerciseState, second: ProgramExerciseState): boolean {
  const [context, otherContext] = [first.progressionContext, second.progressionContext]
  return (
    progressFields.every((field) => first[field] === second[field]) &&
    contextFields.every((field) => context?.[field] === otherContext?.[field])
  )
}

/** The exercises as before the completion, but for those that something else has changed since, such as an edit of the plan. */
export function statesWithout(
  { before, after }: CompletionEffect,
  states: readonly ProgramExerciseState[],
  settledDrillIds: DrillIds = new Set(),
): ProgramExerciseState[] {
  const stateBefore = new Map(before.states.map((state) => [exerciseKey(state), state]))
  const stateAfter = new Map(after.states.map((state) => [exerciseKey(state), state]))
  return states.map((state) => {
    const [earlier, made] = [stateBefore.get(exerciseKey(state)), stateAfter.get(exerciseKey(state))]
    if (!earlier || !made || settledDrillIds.has(state.drillId) || !isSameProgress(made, state)) return state
    const { id, sourceExerciseInstanceId, sourceIndex } = state
    return { ...earlier, id, sourceExerciseInstanceId, sourceIndex }
  })
}

/** The drills of which the session's own exercise has been edited or removed since. Its sets can't progress them anew. */
function drillsEditedSince({ before, after }: CompletionEffect, states: readonly ProgramExerciseState[]): number[] {
  const setsBefore = new Map(before.states.map((state) => [exerciseKey(state), state.completedSets]))
  const current = new Map(states.map((state) => [exerciseKey(state), state]))
  return after.states
    .filter((made) => {
      const state = current.get(exerciseKey(made))
      const isTrained = made.completedSets !== setsBefore.get(exerciseKey(made))
      return isTrained && !(state && isSameProgress(made, state))
    })
    .map(({ drillId }) => drillId)
}

/**
 * The exercises as before all these completions, which are in the order of training. `settled` has for each of them the
 * drills that stay as they are: what it made of them could not be worked out again.
 */
export function takeBack(
  completions: readonly CompletionEffect[],
  states: readonly ProgramExerciseState[],
): { states: ProgramExerciseState[]; settled: DrillIds[] } {
  let earlier = [...states]
  const settled: DrillIds[] = []
  for (const completion of completions.toReversed()) {
    const drillIds = new Set([...(settled[0] ?? []), ...drillsEditedSince(completion, earlier)])
    earlier = statesWithout(completion, earlier, drillIds)
    settled.unshift(drillIds)
  }
  return { states: earlier, settled }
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
