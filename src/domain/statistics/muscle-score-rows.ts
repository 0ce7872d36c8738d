import { shiftIsoDate } from '../basics/calendar-dates'
import { distinct } from '../basics/lists'
import { clamp, sumOf } from '../basics/numbers'
import { positiveOrZero } from '../basics/unknown-values'
import { dayMuscleHss, type StatsDay } from './day-muscle-scores'

/** What one muscle collected in the eight weeks. */
export interface MuscleScoreRow {
  muscleKey: string
  hss: number
  hardSetEquivalent: number
  sessionCount: number
  /** The last four weeks against the four before, in percent; null when those had nothing to compare with. */
  trendPercent: number | null
  /** The length of its bar. The muscle with the highest score has 100. */
  fillPercent: number
}

const recentDays = 28
const shortestBarPercent = 4

function trendOf(recentHss: number, formerHss: number): number | null {
  if (formerHss > 0) return ((recentHss - formerHss) / formerHss) * 100
  return recentHss > 0 ? null : 0
}

/**
 * A row for each muscle that was loaded, or for the chosen one alone, highest score first. Without a whole window there are
 * no trends: who began to train in the middle of the former weeks would have doubled everything since.
 */
export function buildMuscleScoreRows(
  windowDays: readonly Pick<StatsDay, 'date' | 'muscleScoresV2'>[],
  today: string,
  chosenMuscleKey: string | null = null,
  isWhole = true,
): MuscleScoreRow[] {
  const firstRecentDate = shiftIsoDate(today, 1 - recentDays)
  const keys = distinct(windowDays.flatMap((day) => Object.keys(day.muscleScoresV2)))
  const rows = keys
    .filter((key) => chosenMuscleKey === null || key === chosenMuscleKey)
    .map((muscleKey) => {
      const loads = windowDays
        .map((day) => ({
          isRecent: day.date >= firstRecentDate,
          hss: dayMuscleHss(day, muscleKey),
          hardSets: positiveOrZero(day.muscleScoresV2[muscleKey]?.sessionHardSetEquivalent),
        }))
        .filter(({ hss, hardSets }) => hss > 0 || hardSets > 0)
      const hssWhen = (isRecent: boolean) => sumOf(loads, (load) => (load.isRecent === isRecent ? load.hss : 0))
      return {
        muscleKey,
        hss: sumOf(loads, ({ hss }) => hss),
        hardSetEquivalent: sumOf(loads, ({ hardSets }) => hardSets),
        sessionCount: loads.length,
        trendPercent: isWhole ? trendOf(hssWhen(true), hssWhen(false)) : null,
      }
    })
    .filter(({ sessionCount }) => sessionCount > 0)
    .sort((first, second) => second.hss - first.hss)
  const highestHss = Math.max(1, rows[0]?.hss ?? 0)
  return rows.map((row) => ({ ...row, fillPercent: clamp((row.hss / highestHss) * 100, shortestBarPercent, 100) }))
}
