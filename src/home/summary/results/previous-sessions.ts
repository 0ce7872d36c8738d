import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { DayDrillProgress, DaySummary } from '@/domain/summary/day-summary-types'
import { buildDrillProgress } from '@/domain/summary/drill-progress'
import type { TrainingDay } from '@/domain/training-days/training-day'

/** A drill's previous session as the sets on the device give it: the stand-in where the backend has given none. */
export type PreviousSessionLookup = (drillId: number) => DayDrillProgress | undefined

/** The sets of the day's drills, back to the latest earlier date on which each had a scored work set. */
function recentSetsOfDrills(currentDay: TrainingDay, days: readonly TrainingDay[]): LoggedSet[] {
  const oldestDates = new Map(currentDay.exercises.map((set) => [set.drillId, '']))
  const sets: LoggedSet[] = []
  for (const { date, exercises } of days) {
    if (date > currentDay.date) continue
    for (const set of exercises) {
      const oldestDate = oldestDates.get(set.drillId)
      if (oldestDate === undefined || date < oldestDate) continue
      sets.push(set)
      if (date < currentDay.date && set.hss > 0 && !isWarmupSet(set)) oldestDates.set(set.drillId, date)
    }
  }
  return sets
}

/** Goes through the log once for all drills of the day, and not at all when nobody asks. */
export function createPreviousSessionLookup(
  currentDay: TrainingDay,
  days: readonly TrainingDay[],
): PreviousSessionLookup {
  let rows: DayDrillProgress[] | undefined

  function search(): DayDrillProgress[] {
    const daysById = new Map(days.map((day) => [day.dayId, day]))
    const exercises = recentSetsOfDrills(currentDay, days)
    return buildDrillProgress({ currentDay, exercises, resolveDay: (dayId) => daysById.get(dayId) })
  }

  return (drillId) => {
    rows ??= search()
    return rows.find((row) => row.drillId === drillId)
  }
}

/** The summary with the previous counts that only the backend's progress rows hold. */
export function withPreviousCounts(summary: DaySummary, progressRows: readonly DayDrillProgress[] | null): DaySummary {
  const topDrills = summary.topDrills.map((row) => {
    const progress = progressRows?.find(({ drillId }) => drillId === row.drillId)
    return {
      ...row,
      previousSessionSetCount: row.previousSessionSetCount ?? progress?.previousSessionSetCount ?? null,
      previousSessionRepCount: row.previousSessionRepCount ?? progress?.previousSessionRepCount ?? null,
    }
  })
  return { ...summary, topDrills }
}
