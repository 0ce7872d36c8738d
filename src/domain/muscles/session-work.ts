/*
 * Counts how much real work a muscle got in a session and picks the best performance per exercise.
 * Contributions that aren't work are filtered out first, so neither the counts nor the
 * performances see them.
 */
import { roundTo, sumOf } from '../basics/numbers'
import { warmupRir } from '../sets/rir-scale'
import type { ScoredMuscle } from './muscle-model'
import type { MuscleSessionWork, ScoredSet, SessionWorkPerformance } from './muscle-scores'
import { countsRepetitionsOnly, type ScoringDrill } from './scoring-drill'

/** What one set does for one muscle. */
export interface MuscleContribution extends ScoredMuscle {
  set: ScoredSet
  drill: ScoringDrill
}

const maxChallengingRir = 3

/** Near enough to failure, and in a repetition range where the estimated maximum means something. */
export function isTellingPerformance({ capacity, reps, rir }: SessionWorkPerformance): boolean {
  // Both ends are included: 5 and 30 repetitions pass, as do 0 and 3 in reserve.
  return capacity > 0 && rir >= 0 && rir <= maxChallengingRir && reps >= 5 && reps <= 30
}

function isWork({ set, drill }: MuscleContribution): boolean {
  const hasResistance = (set.weight ?? 0) > 0 || countsRepetitionsOnly(drill)
  return set.rir >= 0 && set.rir < warmupRir && set.reps > 0 && hasResistance
}

function bestPerformances(work: readonly MuscleContribution[]): MuscleSessionWork['performance'] {
  const best: MuscleSessionWork['performance'] = {}
  for (const { set, drill, stimulusRole } of work) {
    // Such sets still count as work, but say too little about the muscle's own strength.
    if (drill.oneRmReliabilityTier === 'low' || stimulusRole === 'stabilizer') continue
    const performance = { capacity: set.observedCapacityOneRm, reps: set.reps, rir: set.rir }
    // The strict comparison keeps the earlier of two equal capacities.
    if (isTellingPerformance(performance) && performance.capacity > (best[set.exerciseId]?.capacity ?? 0)) {
      best[set.exerciseId] = performance
    }
  }
  return best
}

export function tallySessionWork(contributions: readonly MuscleContribution[]): MuscleSessionWork {
  const work = contributions.filter(isWork)
  // Sums factors instead of sets, so two sets at 0.5 count as one.
  const countSets = (counts: (rir: number) => boolean) =>
    roundTo(
      sumOf(work, ({ set, stimulusFactor }) => (counts(set.rir) ? stimulusFactor : 0)),
      2,
    )
  // Challenging and other work exclude each other, while failure sets are also among the
  // challenging ones.
  return {
    challengingSets: countSets((rir) => rir <= maxChallengingRir),
    otherWorkSets: countSets((rir) => rir > maxChallengingRir),
    failureSets: countSets((rir) => rir === 0),
    performance: bestPerformances(work),
  }
}
