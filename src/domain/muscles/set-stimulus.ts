/*
 * Turns one performed set into a score record. The set's estimated one-rep max is compared with
 * the lifter's reference for that drill, and the outcome is gathered in one bundle of trust facts.
 * That bundle drives the history and misalignment modifiers, the confidence and the flags, so
 * these read the same evidence. Effort and rep zone come straight from the set, and the base
 * stimulus is 100 times the product of the effort, zone, history and misalignment factors.
 */
import { clamp, roundTo } from '../basics/numbers'
import { isFiniteNumber } from '../basics/unknown-values'
import { estimateSetOneRepMax } from '../sets/one-rep-max'
import { weightReps } from '../units/unit-ids'
import { scoreSetHss } from './hard-set-score'
import type {
  AlignmentReliability,
  CapacityReferences,
  ReferenceQuality,
  ScoredSet,
  ScoredSetInput,
  SetFlag,
} from './muscle-scores'
import { clampConfidence, confidenceLabelFor } from './score-scales'
import { countsRepetitionsOnly, type ScoringDrill } from './scoring-drill'

/** What decides how far a set's score can be trusted. */
interface SetTrustFacts {
  reps: number
  rir: number
  referenceQuality: ReferenceQuality
  /**
   * Estimated one-rep max as a share of the reference, held within 0.8 to 1.05; null when the two
   * cannot be compared.
   */
  performanceAlignment: number | null
  /**
   * At 'low', a shortfall costs half as much stimulus and half as much confidence.
   */
  alignmentReliability: AlignmentReliability
  isNovel: boolean
}

/**
 * The first row whose `maxRir` is not exceeded wins, so the rows must stay in ascending order: 2
 * reps in reserve fail the first row and match the second, for a multiplier of 0.85.
 */
const efforts = [
  { maxRir: 1, category: 'very_hard', multiplier: 1, hardSetEquivalent: 1 },
  { maxRir: 3, category: 'hard', multiplier: 0.85, hardSetEquivalent: 1 },
  { maxRir: 5, category: 'moderate', multiplier: 0.6, hardSetEquivalent: 0.5 },
] as const
/**
 * Applies above 5 reps in reserve. Such a set still earns stimulus but adds nothing to the hard
 * sets.
 */
const easyEffort = { category: 'easy', multiplier: 0.3, hardSetEquivalent: 0 } as const

/**
 * Has a name of its own because it is also the fallback when no zone matches, as with 15.5 reps,
 * which lie between two zones.
 */
const standardZone = { minReps: 5, maxReps: 15, category: 'standard_zone', compound: 1, isolation: 1 } as const
const zones = [
  standardZone,
  { minReps: 16, maxReps: 30, category: 'high_rep_valid', compound: 0.9, isolation: 0.95 },
  { minReps: 0, maxReps: 4, category: 'heavy_low_rep', compound: 0.85, isolation: 0.85 },
  { minReps: 31, maxReps: Infinity, category: 'very_high_rep', compound: 0.75, isolation: 0.85 },
] as const

/**
 * `modifier` scales the stimulus, while `confidenceLoss` is subtracted from the starting
 * confidence of 0.9.
 */
const referenceEffects = {
  high: { modifier: 1, confidenceLoss: 0 },
  medium: { modifier: 0.98, confidenceLoss: 0.05 },
  low: { modifier: 0.95, confidenceLoss: 0.1 },
  none: { modifier: 0.92, confidenceLoss: 0.14 },
} as const

/**
 * `unreliableModifier` takes half the penalty of `modifier`: a marked shortfall costs 8%, or 4%
 * when the comparison is weak.
 */
const shortfallEffects = {
  none: { modifier: 1, unreliableModifier: 1, confidenceLoss: 0 },
  slight: { modifier: 0.96, unreliableModifier: 0.98, confidenceLoss: 0.05 },
  marked: { modifier: 0.92, unreliableModifier: 0.96, confidenceLoss: 0.1 },
} as const

/** How far a set reported as all-out stayed below what the lifter is known to manage. */
function shortfallOf({
  rir,
  performanceAlignment,
  alignmentReliability,
}: SetTrustFacts): keyof typeof shortfallEffects {
  // With more than 1 rep in reserve, or without a usable comparison, a low estimate is not held
  // against the set.
  if (rir > 1 || performanceAlignment === null || alignmentReliability === 'none') return 'none'
  // Both limits are exclusive: 0.89 is marked, exactly 0.9 is slight, and exactly 0.95 is no
  // shortfall.
  if (performanceAlignment < 0.9) return 'marked'
  return performanceAlignment < 0.95 ? 'slight' : 'none'
}

/**
 * A marked shortfall raises both the alignment flag and the underrecovery flag; a slight one
 * raises just the first.
 */
function collectSetFlags(facts: SetTrustFacts): SetFlag[] {
  const shortfall = shortfallOf(facts)
  const flags: SetFlag[] = []
  if (facts.referenceQuality === 'low' || facts.referenceQuality === 'none') flags.push('low_historical_confidence')
  if (facts.isNovel) flags.push('novel_or_low_comparability_exercise')
  if (shortfall !== 'none') flags.push('high_reported_effort_low_capacity_alignment')
  if (shortfall === 'marked') flags.push('possible_underrecovery_or_misestimation')
  if (facts.reps > 30) flags.push('very_high_rep_set_lower_precision')
  if (facts.reps < 5) flags.push('heavy_low_rep_set_less_hypertrophy_specific')
  return flags
}

function scoreSetConfidence(facts: SetTrustFacts): Pick<ScoredSet, 'setConfidence' | 'confidenceLabel'> {
  // For example, 4 reps with a medium reference and a slight shortfall of medium reliability give
  // 0.9 - 0.05 - 0.05 - 0.04 = 0.76.
  let confidence = 0.9 - referenceEffects[facts.referenceQuality].confidenceLoss
  confidence -= shortfallEffects[shortfallOf(facts)].confidenceLoss / (facts.alignmentReliability === 'low' ? 2 : 1)
  if (facts.reps < 5) confidence -= 0.04
  if (facts.reps > 30) confidence -= 0.08
  if (facts.isNovel) confidence -= 0.05
  confidence = clampConfidence(confidence)
  // The label is chosen from the clamped value before rounding, so rounding cannot move a set
  // across a label's limit.
  return { setConfidence: roundTo(confidence, 2), confidenceLabel: confidenceLabelFor(confidence) }
}

function gatherTrustFacts(
  { exerciseId, reps, rir }: ScoredSetInput,
  drill: ScoringDrill,
  capacity: CapacityReferences,
  { hasLoad, observedOneRm }: { hasLoad: boolean; observedOneRm: number },
): SetTrustFacts {
  const common = { reps, rir, isNovel: capacity.novelDrillIds.has(String(exerciseId)) }
  // Without load there is no one-rep max to compare, so the reference is ignored even if the drill
  // has one.
  const reference = hasLoad ? capacity.byDrillId[exerciseId] : undefined
  // Written as a negated comparison so that NaN is rejected too; this also keeps the division
  // below from dividing by zero.
  if (!reference || !(reference.capacityOneRm > 0)) {
    return { ...common, referenceQuality: 'none', performanceAlignment: null, alignmentReliability: 'none' }
  }
  const referenceQuality = reference.capacitySupport === 'strong' ? 'high' : 'medium'
  // One of these conditions is enough to make the comparison weak, however strong the reference
  // itself is.
  const isUnreliable = reps > 20 || drill.movementPattern === 'isolation' || drill.oneRmReliabilityTier === 'low'
  return {
    ...common,
    referenceQuality,
    performanceAlignment: observedOneRm > 0 ? clamp(observedOneRm / reference.capacityOneRm, 0.8, 1.05) : null,
    alignmentReliability: isUnreliable ? 'low' : referenceQuality,
  }
}

/** Scores one set on its own. Its share per muscle depends on the whole session: see `scoreSessionMuscles`. */
export function scoreSetStimulus(set: ScoredSetInput, drill: ScoringDrill, capacity: CapacityReferences): ScoredSet {
  const { reps, rir } = set
  // An unusable weight is reported as null but enters the estimate as 0.
  const weight = isFiniteNumber(set.weight) ? set.weight : null
  // A drill that counts repetitions only gets no load here, even if a weight was entered. It
  // therefore ends with reference quality 'none', while the result still shows the entered weight.
  const lift = {
    unitId: weightReps,
    repetitions: reps,
    rir,
    totalWeightKg: countsRepetitionsOnly(drill) ? 0 : (weight ?? 0),
  }
  // A missing estimate becomes 0, which leaves the performance alignment null instead of making it
  // look like a severe shortfall.
  const observedOneRm = estimateSetOneRepMax(lift) ?? 0
  const facts = gatherTrustFacts(set, drill, capacity, { hasLoad: lift.totalWeightKg > 0, observedOneRm })

  const effort = efforts.find(({ maxRir }) => rir <= maxRir) ?? easyEffort
  const zone = zones.find(({ minReps, maxReps }) => reps >= minReps && reps <= maxReps) ?? standardZone
  const zoneMultiplier = drill.movementPattern === 'isolation' ? zone.isolation : zone.compound
  const historicalModifier = referenceEffects[facts.referenceQuality].modifier
  const shortfall = shortfallEffects[shortfallOf(facts)]
  const misalignmentModifier = facts.alignmentReliability === 'low' ? shortfall.unreliableModifier : shortfall.modifier

  // For example, 20 reps of a compound drill with 2 in reserve, a medium reference and no
  // shortfall give 100 * 0.85 * 0.9 * 0.98 * 1 = 74.97. `setStimulus` and the breakdown stay empty
  // at this stage, because they need the other sets of the session.
  return {
    sourceExerciseId: set.sourceExerciseId,
    exerciseId: set.exerciseId,
    setIndex: set.setIndex,
    reps,
    rir,
    weight,
    observedCapacityOneRm: roundTo(observedOneRm, 2),
    referenceQuality: facts.referenceQuality,
    performanceAlignment: facts.performanceAlignment === null ? null : roundTo(facts.performanceAlignment, 3),
    alignmentReliability: facts.alignmentReliability,
    effortCategory: effort.category,
    effortMultiplier: effort.multiplier,
    zoneCategory: zone.category,
    zoneMultiplier,
    historicalModifier,
    misalignmentModifier,
    baseSetStimulus: roundTo(100 * effort.multiplier * zoneMultiplier * historicalModifier * misalignmentModifier, 2),
    setStimulus: 0,
    hss: scoreSetHss(lift).hss,
    ...scoreSetConfidence(facts),
    flags: collectSetFlags(facts),
    muscleStimulusBreakdown: [],
    hardSetEquivalent: effort.hardSetEquivalent,
  }
}
