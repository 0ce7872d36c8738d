import { isPresent } from '@/domain/basics/lists'
import type { SuggestionCandidate } from './candidate-score'
import type { SuggestionCriteria } from './candidates'
import { mainMuscleGroupIds } from './trained-muscles'
import { longestFirst } from './waiting-times'

const neglectedAfterDays = 14
const overdueAfterDays = 28

interface Wait {
  candidate: SuggestionCandidate
  days: number
}

/**
 * The best candidate for each large muscle that has waited two weeks and is recovered, the longest wait first. What helps
 * it may still be tired: the forearms of Tuesday's wrist curls don't put Thursday's biceps curls off for another week.
 */
function candidatesForNeglected(
  candidates: readonly SuggestionCandidate[],
  { daysWaited, muscleModel, recoveryMap }: SuggestionCriteria,
): Wait[] {
  const isNeglected = (id: number, days: number) => {
    const muscle = muscleModel[id]
    if (days < neglectedAfterDays || muscle?.stimulusAreaRole !== 'primary_area') return false
    return (recoveryMap.get(muscle.muscleKey)?.recoveryStatus ?? 'allowed') === 'allowed'
  }
  const served = new Set<number>()
  const waits: Wait[] = []
  for (const candidate of candidates) {
    for (const id of mainMuscleGroupIds(candidate.drill)) {
      const days = daysWaited.get(id) ?? Infinity
      if (served.has(id) || !isNeglected(id, days)) continue
      served.add(id)
      waits.push({ candidate, days })
    }
  }
  return waits.sort((one, other) => longestFirst(one.days, other.days))
}

/**
 * The drill for the muscle that has gone longest without one of its own, if that is two weeks or more. Without it, a
 * muscle that other drills train by the way would never get any. After four weeks the next muscle gets one as well: some
 * train once a week, and some always pass the first drill over. Only a beginning, or one after a long break, has none.
 */
export function findForNeglectedMuscles(
  candidates: readonly SuggestionCandidate[],
  criteria: SuggestionCriteria,
): SuggestionCandidate[] {
  if (!criteria.isInTraining) return []
  const [longest, ...others] = candidatesForNeglected(candidates, criteria)
  const overdue = others.find(({ days }) => days >= overdueAfterDays && days < Infinity)
  return [longest, overdue].filter(isPresent).map(({ candidate }) => candidate)
}
