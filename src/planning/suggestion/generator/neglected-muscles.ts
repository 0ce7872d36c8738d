import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { SuggestionCandidate } from './candidate-score'
import type { SuggestionCriteria } from './candidates'
import type { DrillHistoryMap } from './normalized-history'
import { mainMuscleGroupIds } from './trained-muscles'

const neglectedAfterDays = 14

/** How many days ago each muscle group last had a drill of its own; infinitely many if it never had any. */
export function daysSinceOwnDrill(
  drills: readonly DrillRecord[],
  histories: DrillHistoryMap,
): ReadonlyMap<number, number> {
  const days = new Map<number, number>()
  for (const drill of drills) {
    const daysAgo = histories.get(drill.id)?.lastUsedDaysAgo ?? Infinity
    for (const id of mainMuscleGroupIds(drill)) days.set(id, Math.min(daysAgo, days.get(id) ?? Infinity))
  }
  return days
}

/**
 * The best candidate for the large muscle that has waited longest for a drill of its own, if that is two weeks or more.
 * Without it, a muscle that other drills train by the way would never get one.
 */
export function findForNeglectedMuscle(
  candidates: readonly SuggestionCandidate[],
  { daysWaited, muscleModel, recoveryMap }: SuggestionCriteria,
): SuggestionCandidate | undefined {
  if (recoveryMap.size === 0) return undefined
  const waits = candidates
    .filter(({ recoveryStatus }) => recoveryStatus === 'allowed')
    .map((candidate) => {
      const largeMuscles = mainMuscleGroupIds(candidate.drill).filter(
        (id) => muscleModel[id]?.stimulusAreaRole === 'primary_area',
      )
      return { candidate, days: Math.max(0, ...largeMuscles.map((id) => daysWaited.get(id) ?? Infinity)) }
    })
  const longest = Math.max(neglectedAfterDays, ...waits.map(({ days }) => days))
  return waits.find(({ days }) => days === longest)?.candidate
}
