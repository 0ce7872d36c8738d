import type { AnomalyReview } from '../sets/logged-set'

interface Lift {
  repetitions: number | null
  totalWeightKg: number | null
  /** Counts the repetitions in reserve as done. */
  oneRepMax: number | null
  anomalyReview: AnomalyReview | null
}

/** Between two sets, fatigue and a misjudged reserve cost about this much. */
export const agreeingShare = 0.9
/** The share of the body in a load is rounded in more than one way. */
const sameLoadKg = 0.5

/** Whether the set was logged past a doubt about its load, and has not been corrected since. */
function isDoubted({ anomalyReview: doubt, repetitions, totalWeightKg }: Lift): boolean {
  if (!doubt) return false
  const hasOtherLoad = Math.abs((doubt.totalWeightKg ?? totalWeightKg ?? 0) - (totalWeightKg ?? 0)) > sameLoadKg
  return !hasOtherLoad && (doubt.repetitions ?? repetitions) === repetitions
}

/** The sets that may speak for the lifter's strength: a doubted one does when another shows about as much. */
export function withoutLoneDoubts<Each extends Lift>(lifts: readonly Each[]): Each[] {
  const isConfirmed = (lift: Each) =>
    lifts.some((other) => other !== lift && (other.oneRepMax ?? 0) >= agreeingShare * (lift.oneRepMax ?? Infinity))
  return lifts.filter((lift) => !isDoubted(lift) || isConfirmed(lift))
}
