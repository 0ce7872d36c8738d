import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isPresent } from '@/domain/basics/lists'
import { hasRaisedRange, withUsualRange } from '@/domain/plans/program-slots'
import type { ProgramExerciseState, ProgramSessionExercise } from '@/domain/plans/program-types'
import { readinessFactor } from '@/domain/prescription/capacity-estimate'
import { repsAtLoad, takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { toEpochMs } from '@/domain/time/timestamps'
import { convertLoadSpace, type LoadModel } from '@/domain/units/load-modes'
import { type LocationLoadOptions, roundPlannedLoad } from '../progression/load-steps'

export const longBreakDays = 28
/** With so much of its load an exercise goes on at most. What is then too easy grows again workout by workout. */
const largestShareAfterBreak = 0.9

/** After many months, as little as a free or saved workout counts on. */
function loadShareAfterBreak(breakStartMs: number, now: string): number {
  const daysAway = Math.floor(((toEpochMs(now) ?? breakStartMs) - breakStartMs) / millisecondsPerDay)
  return Math.min(largestShareAfterBreak, readinessFactor(daysAway, 'low'))
}

/**
 * When the lifter last followed the program before the latest weeks away; null without such a break. Who trains seldom
 * comes to each exercise only once in weeks, but isn't away.
 */
export function findBreakStart(states: readonly ProgramExerciseState[], now: string): number | null {
  const moments = states
    .flatMap(({ lastCompletedAt, progressionContext }) => [lastCompletedAt, progressionContext?.lastProgressedAt])
    .concat(now)
    .map(toEpochMs)
    .filter(isPresent)
    .sort((first, second) => first - second)
  const isBeforeBreak = (ms: number, place: number) =>
    Math.round(((moments[place + 1] ?? ms) - ms) / millisecondsPerDay) >= longBreakDays
  return moments.findLast(isBeforeBreak) ?? null
}

export function isDoneSince({ progressionContext }: ProgramExerciseState, breakStartMs: number): boolean {
  return (toEpochMs(progressionContext?.lastProgressedAt) ?? 0) > breakStartMs
}

type NextTargets = Pick<ProgramExerciseState, 'nextSuggestedWeight' | 'nextRepMin' | 'nextRepMax'>
type LocationAfterBreak = LocationLoadOptions & { loadModel: LoadModel | undefined; now: string }

/**
 * What the slot aims for if the exercise wasn't done since the break: less than before. Where the next lighter load is far
 * away, or the load is the body's, it stays, and repetitions beyond the plan's become fewer.
 */
export function targetsAfterBreak(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  breakStartMs: number,
  location: LocationAfterBreak,
): NextTargets {
  const { nextSuggestedWeight: weight, nextRepMin, nextRepMax } = state
  const targets = { nextSuggestedWeight: weight, nextRepMin, nextRepMax }
  // What is added to the body stays, however long the break.
  const isLoadKept = weight === null || exercise.loadMode === 'bodyweight'
  const nextSuggestedWeight = isLoadKept ? weight : loadAfterBreak(exercise, weight, breakStartMs, location)
  if (nextSuggestedWeight !== weight || !hasRaisedRange(state)) return { ...targets, nextSuggestedWeight }
  return { ...targets, ...repetitionsAfterBreak(exercise, state, loadShareAfterBreak(breakStartMs, location.now)) }
}

/** What the lost strength leaves of a raised range, but no less than planned for other weights. */
function repetitionsAfterBreak(
  exercise: ProgramSessionExercise,
  { nextRepMin, nextRepMax }: NextTargets,
  share: number,
): Partial<NextTargets> {
  const { repMin, repMax } = exercise.loadMode === 'weight' ? withUsualRange(exercise) : exercise
  const targetRir = Math.round((exercise.targetRirMin + exercise.targetRirMax) / 2)
  const capacityOneRm = estimateOneRepMax((nextRepMax ?? 0) + targetRir, 100 * share)
  const most = repsAtLoad({ capacityOneRm, selectedLoadKg: 100, targetRir }) ?? 0
  if (most <= (repMax ?? 0)) return { nextRepMin: repMin, nextRepMax: repMax }
  return { nextRepMin: Math.max(repMin ?? 1, most - (nextRepMax ?? 0) + (nextRepMin ?? 0)), nextRepMax: most }
}

function loadAfterBreak(
  exercise: ProgramSessionExercise,
  weight: number,
  breakStartMs: number,
  { loadModel, now, ...location }: LocationAfterBreak,
): number | null {
  const { loadMode } = exercise
  const model = loadModel ?? { mode: loadMode, baseLoadKg: null }
  const movedKg = convertLoadSpace(weight, 'input', 'effective', model) ?? 0
  const lighter = convertLoadSpace(loadShareAfterBreak(breakStartMs, now) * movedKg, 'effective', 'input', model)
  // A location without the program's load asks for other repetitions with what it has, and must not lower the load to that.
  const there = loadMode === 'weight' ? roundPlannedLoad(weight, exercise, location) : null
  if (there !== null && !takesSameRepetitions(there, weight)) return lighter
  const makeable = roundPlannedLoad(lighter, exercise, location) ?? weight
  return loadMode === 'assisted' ? Math.max(weight, makeable) : Math.min(weight, makeable)
}
