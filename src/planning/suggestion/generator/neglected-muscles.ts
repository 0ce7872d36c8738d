import { millisecondsPerDay, parseIsoDateUtcMs } from '@/domain/basics/calendar-dates'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { SuggestionCandidate } from './candidate-score'
import type { SuggestionCriteria } from './candidates'
import type { DrillHistoryMap } from './normalized-history'
import { mainMuscleGroupIds } from './trained-muscles'

const neglectedAfterDays = 14
/** After that the lifter seems to pass the drill over, or to do it too easily to count. */
const passedOverAfterDays = 28

interface Wait {
  candidate: SuggestionCandidate
  days: number
}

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

/** The best candidate for each large muscle that has waited two weeks, the longest wait first. */
function candidatesForNeglected(
  candidates: readonly SuggestionCandidate[],
  { daysWaited, muscleModel }: SuggestionCriteria,
): Wait[] {
  const served = new Set<number>()
  const waits: Wait[] = []
  for (const candidate of candidates) {
    for (const id of mainMuscleGroupIds(candidate.drill)) {
      const days = daysWaited.get(id) ?? Infinity
      if (served.has(id) || days < neglectedAfterDays || muscleModel[id]?.stimulusAreaRole !== 'primary_area') continue
      served.add(id)
      waits.push({ candidate, days })
    }
  }
  return waits.sort((one, other) => (one.days === other.days ? 0 : other.days - one.days))
}

/**
 * The drill for the muscle that has gone longest without one of its own, if that is two weeks or more. Without it, a
 * muscle that other drills train by the way would never get any. Only a beginning, or one after a long break, has none.
 */
export function findForNeglectedMuscle(
  candidates: readonly SuggestionCandidate[],
  criteria: SuggestionCriteria,
): SuggestionCandidate | undefined {
  const { recoveryMap, histories, referenceDate } = criteria
  // Sets without an RIR tell neither of recovery nor of strength.
  const trainsWithoutRir = [...histories.values()].some(
    ({ historyStatus, lastUsedDaysAgo }) => historyStatus === 'new_to_user' && lastUsedDaysAgo !== null,
  )
  if (recoveryMap.size === 0 && !trainsWithoutRir) return undefined
  const allowed = candidates.filter(({ recoveryStatus }) => recoveryStatus === 'allowed')
  const [longest, next] = candidatesForNeglected(allowed, criteria)
  const dayNumber = (parseIsoDateUtcMs(referenceDate) ?? 0) / millisecondsPerDay
  // A drill that is always passed over would keep all other muscles waiting.
  const isNextOnesTurn = next && longest && longest.days >= passedOverAfterDays && dayNumber % 3 === 1
  return (isNextOnesTurn ? next : longest)?.candidate
}
