import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillHistoryMap } from './normalized-history'

const longBreakDays = 28
const daysForHalves = 4

/** False at a beginning, and at one after a long break. */
export function isInTraining(histories: DrillHistoryMap): boolean {
  return [...histories.values()].some(({ lastUsedDaysAgo }) => (lastUsedDaysAgo ?? Infinity) < longBreakDays)
}

/** Until the end of the first day back, whatever has been done today. */
export function isComeback(histories: DrillHistoryMap, previousWorkoutDaysAgo: number | null): boolean {
  // Of a drill that was done today, the time before isn't known.
  const waits = [...histories.values()]
    .map(({ lastUsedDaysAgo }) => lastUsedDaysAgo)
    .concat(previousWorkoutDaysAgo)
    .filter(isPositiveNumber)
  return waits.length > 0 && Math.min(...waits) >= longBreakDays
}

/** How many days ago each muscle or movement last had a drill of its own; infinitely many if it never had any. */
export function daysSinceOwnDrill<Key>(
  drills: readonly DrillRecord[],
  histories: DrillHistoryMap,
  keysOf: (drill: DrillRecord) => readonly Key[],
): ReadonlyMap<Key, number> {
  const days = new Map<Key, number>()
  for (const drill of drills) {
    const daysAgo = histories.get(drill.id)?.lastUsedDaysAgo ?? Infinity
    for (const key of keysOf(drill)) days.set(key, Math.min(daysAgo, days.get(key) ?? Infinity))
  }
  return days
}

/**
 * The category, upper or lower body, that has waited longer for a lift; null for who trains less than four days a week. On
 * more days, some follow each other, and after a workout for both halves only calves, forearms and the like are ready the next
 * day.
 */
export function halfInTurn(
  drills: readonly DrillRecord[],
  histories: DrillHistoryMap,
  workoutDaysLastWeek: number,
): number | null {
  if (workoutDaysLastWeek < daysForHalves) return null
  // Calf raises after each workout are no turn of the legs.
  const lifts = drills.filter(({ movementPattern }) => movementPattern !== 'isolation')
  const days = daysSinceOwnDrill(lifts, histories, ({ categoryId }) => [categoryId])
  const daysOf = (categoryId: number) => days.get(categoryId) ?? Infinity
  return daysOf(upperBodyCategoryId) < daysOf(lowerBodyCategoryId) ? lowerBodyCategoryId : upperBodyCategoryId
}

/** Also between two that have waited for ever, whose difference is no number. */
export const longestFirst = (days: number, otherDays: number) => (days === otherDays ? 0 : otherDays - days)
