import { groupBy } from '../basics/lists'
import { roundTo } from '../basics/numbers'
import type { LoggedSet } from '../sets/logged-set'
import { isWarmupSet } from '../sets/rir-scale'
import type { TrainingDay } from '../training-days/training-day'
import type { DayDrillProgress } from './day-summary-types'
import { type DrillTotals, drillTotalsOf, totalsByDrill } from './drill-totals'
import { type PreviousSessionQuery, previousSessionHss, previousWorkSession, workSetCountsOf } from './previous-session'
import { isEasierWorkout } from './score-change'

export interface DrillProgressQuery extends PreviousSessionQuery {
  currentDay: PreviousSessionQuery['currentDay'] & Pick<TrainingDay, 'exercises'>
}

function hssTrend(todayHss: number, previousHss: number | null): number | null {
  return previousHss ? roundTo(((todayHss - previousHss) / previousHss) * 100, 1) : null
}

function progressRow(today: DrillTotals, query: PreviousSessionQuery & { drillId: number }): DayDrillProgress {
  const previousHss = previousSessionHss(query)
  const previousSets = previousWorkSession(query)
  const previous = previousSets && { ...drillTotalsOf(previousSets), ...workSetCountsOf(previousSets) }
  return {
    drillId: query.drillId,
    todayHSS: today.hss,
    todayVolumeKg: today.volumeKg,
    todayBestOneRm: today.bestOneRm,
    previousSessionHss: previousHss,
    previousSessionVolumeKg: previous?.volumeKg ?? null,
    previousSessionBestOneRm: previous?.bestOneRm ?? null,
    previousSessionSetCount: previous?.setCount ?? null,
    previousSessionRepCount: previous?.repCount ?? null,
    dayTrend: hssTrend(today.hss, previousHss),
    periodTrend: null,
  }
}

/**
 * One row for each drill of a day, compared with its previous session. `exercises` may be the whole log;
 * it is enough that they hold each drill's latest earlier day with HSS and the one with a work set.
 */
export function buildDrillProgress({ currentDay, exercises, resolveDay }: DrillProgressQuery): DayDrillProgress[] {
  const historyByDrill = groupBy(exercises, (set) => set.drillId)
  return [...totalsByDrill(currentDay.exercises)].map(([drillId, today]) =>
    progressRow(today, { currentDay, drillId, exercises: historyByDrill.get(drillId) ?? [], resolveDay }),
  )
}

/** The sets of the day's drills, back to the latest earlier date on which each had a scored work set. */
function recentSetsOfDrills(currentDay: TrainingDay, days: readonly TrainingDay[]): LoggedSet[] {
  const oldestDates = new Map(currentDay.exercises.map((set) => [set.drillId, '']))
  let oldestDate = ''
  const sets: LoggedSet[] = []
  for (const day of days) {
    const { date, exercises } = day
    if (date > currentDay.date || isEasierWorkout(day)) continue
    if (date < oldestDate) break
    for (const set of exercises) {
      const oldestOfDrill = oldestDates.get(set.drillId)
      if (oldestOfDrill === undefined || date < oldestOfDrill) continue
      sets.push(set)
      if (date < currentDay.date && set.hss > 0 && !isWarmupSet(set)) oldestDates.set(set.drillId, date)
    }
    oldestDate = [...oldestDates.values()].sort()[0] ?? date
  }
  return sets
}

/** The progress of a day's drills in a diary, of which the latest day comes first. */
export function drillProgressIn(days: readonly TrainingDay[], currentDay: TrainingDay): DayDrillProgress[] {
  const exercises = recentSetsOfDrills(currentDay, days)
  const daysById = new Map(days.map((day) => [day.dayId, day]))
  return buildDrillProgress({ currentDay, exercises, resolveDay: (dayId) => daysById.get(dayId) })
}
