import { distinctBy } from '@/domain/basics/lists'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import { agreeingShare } from '@/domain/prescription/doubted-sets'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { estimateOneRepMax, estimateSetOneRepMax } from '@/domain/sets/one-rep-max'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet, maxTellingRir } from '@/domain/sets/rir-scale'
import { isLaterSet } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'

/** As after a failed workout of a program. */
const shareAfterFailure = 0.95

/** Only missed repetitions tell of that, for some always say "0 left". And a load that was a guess tells nothing of the day. */
function isFarWeakerThanSuggested(set: LoggedSet, suggestion: FreeSessionSuggestion): boolean {
  const plan = suggestion.exercises.find(({ drillId }) => drillId === set.drillId)
  const [first] = plan?.setTargets ?? []
  if (!plan || !first || plan.loadConfidence === 'low') return false
  if ((set.repetitions ?? 0) >= first.targetReps - equipmentSlackReps || (set.rir ?? 0) > maxTellingRir) return false
  const suggestedKg = (first.suggestedWeightMin + first.suggestedWeightMax) / 2
  const expected = estimateOneRepMax(first.targetReps + (plan.targetRir ?? 0), suggestedKg)
  const shown = estimateSetOneRepMax({ ...set, totalWeightKg: totalLoadKg(set) })
  return shown !== null && shown < agreeingShare * expected
}

/**
 * The share of its suggested load that an exercise begins with. Who was far weaker than expected in the first set of an
 * earlier one has a bad day, and need not fail in each of the others to get less. Each that fails all the same lowers it
 * again.
 */
export function loadShareToday(
  { exercises, freeSessionSuggestion }: Pick<TrainingDay, 'exercises' | 'freeSessionSuggestion'>,
  drillId: number,
): number {
  if (!freeSessionSuggestion) return 1
  const workSets = exercises.filter((set) => !isWarmupSet(set) && !isFailedSet(set))
  const firstSets = distinctBy(workSets, (set) => set.drillId)
  const own = firstSets.find((set) => set.drillId === drillId)
  const earlier = firstSets.filter((set) => !own || isLaterSet(own, set))
  return shareAfterFailure ** earlier.filter((set) => isFarWeakerThanSuggested(set, freeSessionSuggestion)).length
}
