import { clamp, sumOf } from '@/domain/basics/numbers'
import { isFiniteNumber, isOneOf } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type ReadinessMovementPattern, readinessMovementPatterns } from '@/domain/muscles/readiness-patterns'

/** A planned exercise with what its drill says about time. */
export interface TimedExercise
  extends Partial<Pick<DrillRecord, 'movementPattern' | 'warmupProfileKey' | 'timeEstimateProfile'>> {
  sets: number
  targetReps?: number | null
}

export interface WorkoutTimeEstimate {
  workMinutes: number
  warmupMinutes: number
  totalMinutes: number
  warmupExerciseCount: number
}

interface WarmupTiming {
  /** The share of the drill's setup time that the warm-up costs once more. */
  setupFactor: number
  warmupSetCount: number
  restIntervalCount: number
  /** The whole warm-up of a drill without a time profile. */
  fallbackSeconds: number
}

const minimumExerciseMinutes = 4
const minutesPerUnprofiledSet = 2

const minimalWarmup: WarmupTiming = { setupFactor: 0.35, warmupSetCount: 1, restIntervalCount: 0, fallbackSeconds: 120 }
const warmupTimings: ReadonlyMap<TimedExercise['warmupProfileKey'], WarmupTiming> = new Map([
  ['barbell_ramp', { setupFactor: 0.75, warmupSetCount: 2, restIntervalCount: 1, fallbackSeconds: 300 }],
  ['dumbbell_ramp', { setupFactor: 0.65, warmupSetCount: 2, restIntervalCount: 1, fallbackSeconds: 240 }],
  ['machine_ramp', { setupFactor: 0.55, warmupSetCount: 1, restIntervalCount: 0, fallbackSeconds: 180 }],
  ['bodyweight_pull', { setupFactor: 0.4, warmupSetCount: 1, restIntervalCount: 0, fallbackSeconds: 150 }],
  ['bodyweight_push', { setupFactor: 0.4, warmupSetCount: 1, restIntervalCount: 0, fallbackSeconds: 150 }],
  ['minimal', minimalWarmup],
])

/** How long a set takes beside one of ten repetitions. */
function repDurationFactor(targetReps: number | null | undefined): number {
  return isFiniteNumber(targetReps) && targetReps > 0 ? clamp(targetReps / 10, 0.7, 2.25) : 1
}

/** The main movement that an exercise warms up for; null when it needs no warm-up of its own. */
function warmupMovementPattern({
  movementPattern,
  warmupProfileKey,
}: Pick<TimedExercise, 'movementPattern' | 'warmupProfileKey'>): ReadinessMovementPattern | null {
  if (isOneOf(readinessMovementPatterns, movementPattern)) return movementPattern
  if (warmupProfileKey === 'bodyweight_pull') return 'vertical_pull'
  return warmupProfileKey === 'bodyweight_push' ? 'horizontal_push' : null
}

/** Whole minutes for the work sets of one exercise, without its warm-up. */
export function estimateExerciseMinutes({ sets, targetReps, timeEstimateProfile: profile }: TimedExercise): number {
  const setCount = Math.max(1, Math.round(sets))
  const factor = repDurationFactor(targetReps)
  const minutes = profile
    ? (profile.setupSeconds +
        profile.workSecondsPerSet * factor * setCount +
        profile.restSecondsBetweenSets * (setCount - 1)) /
      60
    : minutesPerUnprofiledSet * setCount * factor
  return Math.max(minimumExerciseMinutes, Math.round(minutes))
}

function estimateWarmupMinutes({ warmupProfileKey, timeEstimateProfile: profile }: TimedExercise): number {
  const timing = warmupTimings.get(warmupProfileKey) ?? minimalWarmup
  const seconds = profile
    ? profile.setupSeconds * timing.setupFactor +
      profile.workSecondsPerSet * timing.warmupSetCount +
      profile.restSecondsBetweenSets * timing.restIntervalCount
    : timing.fallbackSeconds
  return Math.round(seconds / 60)
}

/** Only the first exercise of each main movement warms up. */
export function estimateWorkoutTime(exercises: readonly TimedExercise[]): WorkoutTimeEstimate {
  const warmPatterns = new Set<ReadinessMovementPattern>()
  let warmupMinutes = 0
  for (const exercise of exercises) {
    const pattern = warmupMovementPattern(exercise)
    if (!pattern || warmPatterns.has(pattern)) continue
    warmPatterns.add(pattern)
    warmupMinutes += estimateWarmupMinutes(exercise)
  }
  const workMinutes = sumOf(exercises, estimateExerciseMinutes)
  return {
    workMinutes,
    warmupMinutes,
    totalMinutes: workMinutes + warmupMinutes,
    warmupExerciseCount: warmPatterns.size,
  }
}

export function estimateWorkoutMinutes(exercises: readonly TimedExercise[]): number {
  return estimateWorkoutTime(exercises).totalMinutes
}

/** The minutes that a generated session is filled towards; the longer the session, the more slack it keeps. */
export function sessionFillTargetMinutes(sessionMinutes: number): number {
  if (sessionMinutes <= 30) return Math.max(22, sessionMinutes - 4)
  if (sessionMinutes <= 45) return sessionMinutes - 5
  if (sessionMinutes <= 60) return sessionMinutes - 6
  return sessionMinutes - (sessionMinutes <= 75 ? 8 : 10)
}
