/*
 * Merges training counts from the server and the device into one set of statistics per movement
 * pattern. Each chosen day is tallied once per pattern, and the totals are then summed on top of a
 * base that is either the server's count or zero.
 */
import { isPresent } from '@/domain/basics/lists'
import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  type ReadinessPatternCounts,
  type ReadinessPatternStats,
  tallyReadinessPatternSets,
  toReadinessPatternStats,
} from '@/domain/muscles/readiness-patterns'
import { createRecordMemo } from './record-memo'
import { type Replica, setsOfDay } from './replica-day'

const rememberTally = createRecordMemo<ReturnType<typeof tallyReadinessPatternSets>>()

/** A complete replica is counted afresh; else only the days that the server has never seen are added to its counts. */
export function overlayReadinessCounts(
  serverStats: ReadinessPatternCounts | undefined,
  drillsById: ReadonlyMap<number, DrillRecord>,
  { replacingDays, locallyChangedDayIds, isComplete }: Replica,
): ReadinessPatternStats {
  // setsOfDay hands back the same array for an unchanged day, which lets the tally be remembered
  // by it; a new drill map forces a new tally.
  const dayTallies = replacingDays
    .filter((day) => isComplete || (locallyChangedDayIds.has(day.dayId) && !day.revision))
    .map(setsOfDay)
    .map(({ sets }) => rememberTally(sets, [drillsById], () => tallyReadinessPatternSets(sets, drillsById)))

  return toReadinessPatternStats((pattern) => {
    // Favourites are read from the server even when the base is dropped. With 40 server work sets
    // and local days of 5 and 3, the total is 48, or 8 for a complete replica.
    const server = serverStats?.[pattern]
    const base = isComplete ? undefined : server
    const tallies = dayTallies.map((ofDay) => ofDay[pattern]).filter(isPresent)
    return {
      favoriteDrillCount: server?.favoriteDrillCount,
      workSetCount: (base?.workSetCount ?? 0) + sumOf(tallies, (tally) => tally.workSetCount),
      qualitySetCount: (base?.qualitySetCount ?? 0) + sumOf(tallies, (tally) => tally.qualitySetCount),
      trainingDayCount: (base?.trainingDayCount ?? 0) + tallies.filter((tally) => tally.qualityDay).length,
    }
  })
}
