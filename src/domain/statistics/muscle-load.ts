import { isIsoDate, shiftIsoDate } from '../basics/calendar-dates'
import { addCount } from '../basics/lists'
import { clamp } from '../basics/numbers'
import { positiveOrZero } from '../basics/unknown-values'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import { muscleDisplayGroupMap } from '../muscles/muscle-visibility'
import { dayHasStatsContent } from './day-content'
import { dayMuscleHss, type StatsDay } from './day-muscle-scores'

const windowDays = 14
/** The normalised score, summed over the window, at which every trained muscle is under full strain. */
const fullStrain = 200

export interface MuscleLoadBalance {
  /** The two add up to 100. */
  upperPercent: number
  lowerPercent: number
  /** 0 to 100. */
  strainScore: number
}

export interface DailyLoad {
  date: string
  value: number
}

/** The days with training of the last 14, and any dated later. */
export function recentTrainingDays<Day extends StatsDay>(days: readonly Day[], today: string): Day[] {
  const firstDate = shiftIsoDate(today, 1 - windowDays)
  return days.filter((day) => day.date >= firstDate && isIsoDate(day.date) && dayHasStatsContent(day))
}

/** How the load is split between upper and lower body, if either had any. The core belongs to neither. */
export function buildMuscleLoadBalance(
  days: readonly StatsDay[],
  muscleGroups: readonly MuscleGroupRecord[],
): MuscleLoadBalance | null {
  const displayGroups = muscleDisplayGroupMap(muscleGroups)
  const load = { upper_body: 0, lower_body: 0 }
  const muscles = new Set<string>()
  let strain = 0
  for (const [muscle, score] of days.flatMap((day) => Object.entries(day.muscleScoresV2))) {
    const half = displayGroups.get(muscle)
    const hss = positiveOrZero(score.sessionHss)
    if (hss === 0 || (half !== 'upper_body' && half !== 'lower_body')) continue
    load[half] += hss
    muscles.add(muscle)
    strain += positiveOrZero(score.normalizedScore)
  }
  const total = load.upper_body + load.lower_body
  if (total === 0) return null
  const upperPercent = (load.upper_body / total) * 100
  return {
    upperPercent,
    lowerPercent: 100 - upperPercent,
    strainScore: clamp((strain / (muscles.size * fullStrain)) * 100, 0, 100),
  }
}

/** The muscle score of each of the last 14 days, oldest first. */
export function buildDailyLoads(days: readonly StatsDay[], today: string): DailyLoad[] {
  const loadByDate = new Map<string, number>()
  for (const day of days) addCount(loadByDate, day.date, dayMuscleHss(day))
  return Array.from({ length: windowDays }, (_, index) => {
    const date = shiftIsoDate(today, index + 1 - windowDays)
    return { date, value: loadByDate.get(date) ?? 0 }
  })
}
