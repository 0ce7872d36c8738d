import { groupBy } from '../basics/lists'
import { roundTo } from '../basics/numbers'
import type { TrainingDay } from '../training-days/training-day'
import type { DayDrillProgress } from './day-summary-types'
import { type DrillTotals, drillTotalsOf, totalsByDrill } from './drill-totals'
import { type PreviousSessionQuery, previousSessionHss, previousWorkSession, workSetCountsOf } from './previous-session'

export interface DrillProgressQuery extends PreviousSessionQuery {
  currentDay: PreviousSessionQuery['currentDay'] & Pick<TrainingDay, 'exercises'>
}

/** Compares whole numbers, as they are shown, so that a repeated session has no trend. */
function hssTrend(todayHss: number, previousHss: number | null): number | null {
  return previousHss ? roundTo(((Math.round(todayHss) - previousHss) / previousHss) * 100, 1) : null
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
