import { finiteOrNull, isOneOf, isPositiveNumber } from '../basics/unknown-values'
import type { DrillRecord } from '../catalog/drill-record'
import type { LoggedSet } from '../sets/logged-set'
import { isWarmupSet } from '../sets/rir-scale'
import { weightReps } from '../units/unit-ids'

export const readinessMovementPatterns = [
  'squat',
  'hinge',
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
] as const

export type ReadinessMovementPattern = (typeof readinessMovementPatterns)[number]

interface PatternCounts {
  favoriteDrillCount: number
  workSetCount: number
  /** Work sets with at most four repetitions in reserve. */
  qualitySetCount: number
  /** Days with a quality set. */
  trainingDayCount: number
}

interface ReadinessPatternStat extends PatternCounts {
  movementPattern: ReadinessMovementPattern
  covered: boolean
  calibrated: boolean
}

export type ReadinessPatternStats = Record<ReadinessMovementPattern, ReadinessPatternStat>

/** Counts by pattern, of which any may be missing. */
export type ReadinessPatternCounts = Partial<Record<ReadinessMovementPattern, Partial<PatternCounts>>>

export interface ReadinessPatternTally {
  workSetCount: number
  qualitySetCount: number
  qualityDay: boolean
}

function nonNegativeCount(value: unknown): number {
  return Math.max(0, Math.round(finiteOrNull(value) ?? 0))
}

function toStat(
  movementPattern: ReadinessMovementPattern,
  counts: Partial<PatternCounts> | undefined,
): ReadinessPatternStat {
  const workSetCount = nonNegativeCount(counts?.workSetCount)
  const qualitySetCount = nonNegativeCount(counts?.qualitySetCount)
  const trainingDayCount = nonNegativeCount(counts?.trainingDayCount)
  return {
    movementPattern,
    favoriteDrillCount: nonNegativeCount(counts?.favoriteDrillCount),
    workSetCount,
    qualitySetCount,
    trainingDayCount,
    covered: workSetCount > 0,
    calibrated: qualitySetCount >= 3 && trainingDayCount >= 2,
  }
}

/** The statistics of all six patterns, from the counts of each. */
export function toReadinessPatternStats(
  countsOf: (pattern: ReadinessMovementPattern) => Partial<PatternCounts> | undefined,
): ReadinessPatternStats {
  const entries = readinessMovementPatterns.map((pattern) => [pattern, toStat(pattern, countsOf(pattern))])
  return Object.fromEntries(entries) as ReadinessPatternStats
}

/** The device knows the favourites best; of the work done, whoever has seen more is right. */
export function mergeReadinessPatternStats(
  local: ReadinessPatternCounts | null | undefined,
  server: ReadinessPatternCounts | null | undefined,
): ReadinessPatternStats | null {
  if (!local && !server) return null
  return toReadinessPatternStats((pattern) => {
    const larger = (count: keyof PatternCounts) =>
      Math.max(nonNegativeCount(local?.[pattern]?.[count]), nonNegativeCount(server?.[pattern]?.[count]))
    return {
      favoriteDrillCount: local?.[pattern]?.favoriteDrillCount ?? server?.[pattern]?.favoriteDrillCount,
      workSetCount: larger('workSetCount'),
      qualitySetCount: larger('qualitySetCount'),
      trainingDayCount: larger('trainingDayCount'),
    }
  })
}

/** Whether a set counts for its movement pattern. A hold or a band tells nothing of the load that a lifter can move. */
export function isPatternWork(set: Pick<LoggedSet, 'unitId' | 'repetitions' | 'rir'>): boolean {
  return set.unitId === weightReps && isPositiveNumber(set.repetitions) && !isWarmupSet(set)
}

/** Counts one day's work sets for the patterns that occur in it. */
export function tallyReadinessPatternSets(
  sets: readonly Pick<LoggedSet, 'drillId' | 'unitId' | 'repetitions' | 'rir'>[],
  drillsById: ReadonlyMap<number, Pick<DrillRecord, 'movementPattern'>>,
): Partial<Record<ReadinessMovementPattern, ReadinessPatternTally>> {
  const tallies: Partial<Record<ReadinessMovementPattern, ReadinessPatternTally>> = {}
  for (const set of sets) {
    const pattern = drillsById.get(set.drillId)?.movementPattern
    if (!isOneOf(readinessMovementPatterns, pattern) || !isPatternWork(set)) continue
    const tally = tallies[pattern] ?? { workSetCount: 0, qualitySetCount: 0, qualityDay: false }
    tallies[pattern] = tally
    tally.workSetCount++
    if (typeof set.rir === 'number' && set.rir >= 0 && set.rir <= 4) {
      tally.qualitySetCount++
      tally.qualityDay = true
    }
  }
  return tallies
}
