import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { isPresent } from '@/domain/basics/lists'
import type { ProgramExerciseState, ProgramSessionExercise } from '@/domain/plans/program-types'
import { readinessFactor } from '@/domain/prescription/capacity-estimate'
import { takesSameRepetitions } from '@/domain/prescription/reps-at-load'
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

/**
 * The slot's next load; a lighter one if the exercise wasn't done since the break. It stays where the next lighter one
 * is far away, and so does what is added to the body, which has no known steps.
 */
export function loadAfterBreak(
  exercise: ProgramSessionExercise,
  { nextSuggestedWeight: weight, progressionContext }: ProgramExerciseState,
  breakStartMs: number | null,
  { loadModel, now, ...location }: LocationLoadOptions & { loadModel: LoadModel | undefined; now: string },
): number | null {
  const { loadMode } = exercise
  const isDoneSince = (toEpochMs(progressionContext?.lastProgressedAt) ?? 0) > (breakStartMs ?? 0)
  if (weight === null || breakStartMs === null || isDoneSince || loadMode === 'bodyweight') return weight
  const model = loadModel ?? { mode: loadMode, baseLoadKg: null }
  const movedKg = convertLoadSpace(weight, 'input', 'effective', model) ?? 0
  const lighter = convertLoadSpace(loadShareAfterBreak(breakStartMs, now) * movedKg, 'effective', 'input', model)
  // A location without the program's load asks for other repetitions with what it has, and must not lower the load to that.
  const there = loadMode === 'weight' ? roundPlannedLoad(weight, exercise, location) : null
  if (there !== null && !takesSameRepetitions(there, weight)) return lighter
  const makeable = roundPlannedLoad(lighter, exercise, location) ?? weight
  return loadMode === 'assisted' ? Math.max(weight, makeable) : Math.min(weight, makeable)
}
