/*
 * Turns profile flags and per-pattern training counts into one record of how far the user has come
 * and what to do next. The builder first cleans the counts, then lists what is missing, and from
 * both derives the completion, which in turn sets the level. Missing requirements lower the
 * percentage; calibration does not, and matters just for the top level and for the next step once
 * nothing is missing. The progress functions also accept a finished record, as they need only
 * three of its fields.
 */
import { sumOf } from '../basics/numbers'
import {
  type ReadinessMovementPattern,
  type ReadinessPatternCounts,
  type ReadinessPatternStats,
  readinessMovementPatterns,
  toReadinessPatternStats,
} from './readiness-patterns'

/**
 * The order matters: the first unmet key becomes the next requirement.
 */
const profileRequirementKeys = [
  'own_weight',
  'height',
  'birth_year',
  'experience_level',
  'prioritized_muscle_groups',
] as const

type ProfileRequirementKey = (typeof profileRequirementKeys)[number]
export type ReadinessRequirementKey = ProfileRequirementKey | `movement_pattern:${ReadinessMovementPattern}`
type ReadinessLevel = 'starting' | 'learning' | 'ready' | 'calibrated'

/** How well the app knows the user. */
export interface TovrikReadiness {
  level: ReadinessLevel
  /** A movement pattern that is half done counts 0.5. */
  completedRequiredCount: number
  totalRequiredCount: number
  completionPercent: number
  /**
   * Holds half-done patterns as well, so its length does not give the percentage.
   */
  missingRequirementKeys: ReadinessRequirementKey[]
  /**
   * The first missing requirement, else the first uncalibrated pattern, else null when all is
   * calibrated.
   */
  nextRequirementKey: ReadinessRequirementKey | null
  calibratedPatternCount: number
  totalPatternCount: number
  patterns: ReadinessPatternStats
  optionalProfile: { heightRegistered: boolean }
  updatedAt: string
}

export interface ReadinessInput {
  ownWeightRegistered: boolean
  heightRegistered: boolean
  birthYearRegistered: boolean
  experienceLevelRegistered: boolean
  prioritizedMuscleGroupsConfirmed: boolean
  /**
   * Missing patterns or counts are read as 0.
   */
  patterns?: ReadinessPatternCounts | null
  updatedAt?: string | null
}

interface RequirementProgress {
  completedCount: number
  totalCount: number
  remainingCount: number
}

type ReadinessFacts = Pick<TovrikReadiness, 'missingRequirementKeys' | 'patterns' | 'optionalProfile'>

const requirementKeyOf = (pattern: ReadinessMovementPattern) => `movement_pattern:${pattern}` as const

/**
 * Eleven keys, five for the profile and six for the patterns; this length is the total for both
 * the percentage and the level.
 */
const readinessRequirementKeys: readonly ReadinessRequirementKey[] = [
  ...profileRequirementKeys,
  ...readinessMovementPatterns.map(requirementKeyOf),
]

/**
 * Links each profile key to its input flag. A new profile key needs an entry here, or the lookup
 * in the builder no longer type-checks.
 */
const profileFlags = {
  own_weight: 'ownWeightRegistered',
  height: 'heightRegistered',
  birth_year: 'birthYearRegistered',
  experience_level: 'experienceLevelRegistered',
  prioritized_muscle_groups: 'prioritizedMuscleGroupsConfirmed',
} as const

function isReadinessRequirementMet(readiness: ReadinessFacts, key: ReadinessRequirementKey): boolean {
  // Height must pass two tests: a record whose `optionalProfile` denies it counts as unmet even if
  // the missing keys do not list it.
  if (key === 'height' && !readiness.optionalProfile.heightRegistered) return false
  return !readiness.missingRequirementKeys.includes(key)
}

/** A profile fact is one step; a movement pattern is two, a favourite drill and a work set. */
export function readinessRequirementProgress(
  readiness: ReadinessFacts,
  key: ReadinessRequirementKey,
): RequirementProgress {
  // Profile keys match no pattern, so `stat` stays undefined and the single yes-or-no step
  // applies.
  const pattern = readinessMovementPatterns.find((candidate) => requirementKeyOf(candidate) === key)
  const stat = pattern && readiness.patterns[pattern]
  const steps = stat ? [stat.favoriteDrillCount > 0, stat.covered] : [isReadinessRequirementMet(readiness, key)]
  const completedCount = steps.filter(Boolean).length
  return { completedCount, totalCount: steps.length, remainingCount: steps.length - completedCount }
}

export function readinessCompletion(readiness: ReadinessFacts): {
  completedCount: number
  totalCount: number
  percent: number
} {
  // Each requirement weighs the same however many steps it has. A pattern with a favourite but no
  // work set adds 1 / 2, so five profile facts and six such patterns give 8 of 11, or 73%.
  const completedCount = sumOf(readinessRequirementKeys, (key) => {
    const progress = readinessRequirementProgress(readiness, key)
    return progress.completedCount / progress.totalCount
  })
  const totalCount = readinessRequirementKeys.length
  return { completedCount, totalCount, percent: Math.round((completedCount / totalCount) * 100) }
}

function levelOf(completedCount: number, uncalibratedCount: number): ReadinessLevel {
  // Exact comparison works because the sum consists of halves and ones, which floating point holds
  // exactly. The percentage would not do, being rounded.
  if (completedCount === readinessRequirementKeys.length) return uncalibratedCount === 0 ? 'calibrated' : 'ready'
  // Half steps count here: 3.5 is still 'starting', 4 is 'learning'.
  return completedCount < 4 ? 'starting' : 'learning'
}

/** `nowMs` dates the record when the input has no `updatedAt`. */
export function buildTovrikReadiness(input: ReadinessInput, nowMs: number): TovrikReadiness {
  // Yields all six patterns whatever the input holds, in the fixed order on which the next
  // requirement depends.
  const patterns = toReadinessPatternStats((pattern) => input.patterns?.[pattern])
  const stats = Object.values(patterns)
  // Profile facts come first, so they are asked for before any pattern. A pattern is listed until
  // it has both a favourite drill and a work set, the same two steps that progress counts.
  const missingRequirementKeys = [
    ...profileRequirementKeys.filter((key) => !input[profileFlags[key]]),
    ...stats
      .filter((stat) => stat.favoriteDrillCount === 0 || !stat.covered)
      .map((stat) => requirementKeyOf(stat.movementPattern)),
  ]
  // A pattern can be complete yet uncalibrated: one work set covers it, but calibration takes
  // three quality sets over two days.
  const uncalibratedKeys = stats
    .filter((stat) => !stat.calibrated)
    .map((stat) => requirementKeyOf(stat.movementPattern))
  const optionalProfile = { heightRegistered: input.heightRegistered }
  // Needs the missing keys and cleaned patterns from above, and must precede the level, which is
  // read from its count.
  const completion = readinessCompletion({ missingRequirementKeys, patterns, optionalProfile })
  return {
    level: levelOf(completion.completedCount, uncalibratedKeys.length),
    completedRequiredCount: completion.completedCount,
    totalRequiredCount: completion.totalCount,
    completionPercent: completion.percent,
    missingRequirementKeys,
    nextRequirementKey: missingRequirementKeys[0] ?? uncalibratedKeys[0] ?? null,
    calibratedPatternCount: stats.length - uncalibratedKeys.length,
    totalPatternCount: stats.length,
    patterns,
    optionalProfile,
    updatedAt: input.updatedAt ?? new Date(nowMs).toISOString(),
  }
}
