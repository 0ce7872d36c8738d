/*
 * Scores a workout in two passes: first each set by itself against the lifter's capacity, then
 * each muscle over all the sets that work it. In the second pass every set is split into one
 * contribution per scored muscle, and a muscle's contributions are ranked by strength and damped
 * as its hard sets add up. The damped contributions are then regrouped by set to fill in the set's
 * own totals, and summed by muscle for the result. Both passes share the same set objects, which
 * the second one changes in place. Amounts stay unrounded until they are stored.
 */
import { compareText, groupBy } from '../basics/lists'
import { clamp, roundTo, sumOf } from '../basics/numbers'
import type { StimulusRole } from '../catalog/drill-record'
import type { FatigueProfileKey } from '../catalog/muscle-group-record'
import { warmupRir } from '../sets/rir-scale'
import { type MuscleModelMap, requireMuscleModelByKey, resolveScoredMuscles } from './muscle-model'
import type {
  CapacityReferences,
  MuscleScores,
  MuscleSessionScore,
  MuscleStimulusShare,
  ScoredSet,
  ScoredSetInput,
  ScoringProfile,
  WorkGuidance,
} from './muscle-scores'
import { ageFactor, clampConfidence, confidenceLabelFor, meanConfidence, normalizedMuscleScore } from './score-scales'
import type { ScoringDrills } from './scoring-drill'
import { type MuscleContribution, tallySessionWork } from './session-work'
import { scoreSetStimulus } from './set-stimulus'
import { levelTargetSets, type WorkGuidanceHistory, workGuidanceByMuscle } from './work-guidance'

/**
 * `sets` can be shorter than the input, so its positions need not match those of the sets passed
 * in.
 */
export interface SessionScore {
  sets: ScoredSet[]
  muscles: MuscleScores
}

interface DampedContribution extends MuscleContribution {
  modifier: number
  stimulus: number
}

/** What a set is still worth after 0, 1, 2, 3 and 4 or more hard sets. */
const diminishingReturns: Readonly<Record<FatigueProfileKey, readonly number[]>> = {
  fatigue_resistant: [1, 0.98, 0.96, 0.94, 0.92],
  standard: [1, 0.96, 0.92, 0.88, 0.84],
  fatigue_sensitive: [1, 0.94, 0.88, 0.82, 0.76],
}

const rawStimulusOf = ({ set, stimulusFactor }: MuscleContribution) => set.baseSetStimulus * stimulusFactor
const hardSetsOf = ({ set, stimulusFactor }: MuscleContribution) => set.hardSetEquivalent * stimulusFactor
/**
 * A warm-up is cut to 0 here only; the raw stimulus and the hard sets have no such check and rely
 * on the values the set brings.
 */
const hssOf = ({ set, stimulusFactor }: MuscleContribution) => (set.rir < warmupRir ? set.hss * stimulusFactor : 0)

function diminishingReturnsModifier(position: number, muscleKey: string, muscleModel: MuscleModelMap): number {
  const steps = diminishingReturns[requireMuscleModelByKey(muscleModel, muscleKey).fatigueProfileKey]
  // Part of a hard set doesn't count yet: 2.7 gives step 2, or 0.92 on the standard profile. The
  // clamp holds everything from 4 upwards at the last step.
  return steps[clamp(Math.floor(position), 0, steps.length - 1)] ?? 1
}

/** The normalised score at which a muscle is adequately worked; without `targetSets`, that of the lifter's level. */
export function adequacyThresholdScore(
  muscleKey: string,
  profile: Pick<ScoringProfile, 'trainingLevel'> | null | undefined,
  targetSets: number | null | undefined,
  muscleModel: MuscleModelMap,
): number {
  const { sessionSmax } = requireMuscleModelByKey(muscleModel, muscleKey)
  // Only a missing target falls back to the level; a target of 0 is kept and gives a threshold of
  // 0.
  return roundTo(normalizedMuscleScore(targetSets ?? levelTargetSets(profile?.trainingLevel), sessionSmax), 2)
}

/**
 * The later comparisons only break ties. Without them, equally strong sets would be damped in the
 * order they arrived, and their stimulus would change with it.
 */
function compareStrongestFirst(first: MuscleContribution, second: MuscleContribution): number {
  return (
    rawStimulusOf(second) - rawStimulusOf(first) ||
    hardSetsOf(second) - hardSetsOf(first) ||
    compareText(first.set.sourceExerciseId, second.set.sourceExerciseId) ||
    compareText(String(first.set.exerciseId), String(second.set.exerciseId)) ||
    first.set.setIndex - second.set.setIndex
  )
}

/** The strongest set counts in full wherever it stood in the workout, so the order of logging changes no score. */
function damp(contributions: MuscleContribution[], muscleModel: MuscleModelMap, age: number): DampedContribution[] {
  // Counts per muscle, in the sorted order, so the callback below must run from the strongest set
  // to the weakest.
  let hardSetsDone = 0
  return contributions.sort(compareStrongestFirst).map((contribution) => {
    // Taken before this set's own hard sets are added, so the strongest set always stands at 0. A
    // smaller age factor enlarges the position: 0.9 hard sets at 0.85 become 1.06 and reach the
    // next step.
    const modifier = diminishingReturnsModifier(hardSetsDone / age, contribution.muscle, muscleModel)
    hardSetsDone += hardSetsOf(contribution)
    return { ...contribution, modifier, stimulus: rawStimulusOf(contribution) * modifier }
  })
}

function toShare(contribution: DampedContribution): MuscleStimulusShare {
  return {
    muscle: contribution.muscle,
    stimulusRole: contribution.stimulusRole,
    muscleStimulusFactor: roundTo(contribution.stimulusFactor, 3),
    sessionDiminishingReturnsModifier: contribution.modifier,
    muscleSetStimulus: roundTo(contribution.stimulus, 2),
    muscleHss: roundTo(hssOf(contribution), 2),
  }
}

function sessionConfidenceOf(sets: readonly ScoredSet[]): number {
  // Strictly more than half: one set of two isn't enough, two of three are.
  const mostly = (holds: (set: ScoredSet) => boolean) => sets.filter(holds).length > sets.length / 2
  let confidence = meanConfidence(sets.map((set) => set.setConfidence))
  // The two deductions add up to 0.05 when both hold, and the clamp comes last so that they can't
  // push the result below its lower bound.
  if (mostly((set) => set.flags.includes('novel_or_low_comparability_exercise'))) confidence -= 0.03
  if (mostly((set) => set.reps > 30)) confidence -= 0.02
  return clampConfidence(confidence)
}

function scoreMuscle(
  muscle: string,
  contributions: readonly DampedContribution[],
  profile: ScoringProfile | null | undefined,
  muscleModel: MuscleModelMap,
  workGuidance: WorkGuidance,
): MuscleSessionScore {
  // Rounds the sum and not its parts. The three roles are each rounded on their own, so together
  // they may differ slightly from the overall hard sets.
  const total = (amountOf: (contribution: DampedContribution) => number) => roundTo(sumOf(contributions, amountOf), 2)
  const hardSetsAs = (role: StimulusRole) => total((each) => (each.stimulusRole === role ? hardSetsOf(each) : 0))
  const sessionWork = tallySessionWork(contributions)
  // The label is later taken from this unrounded value: 0.846 is stored as 0.85 but labelled
  // 'moderate'.
  const confidence = sessionConfidenceOf(contributions.map(({ set }) => set))
  const { sessionSmax } = requireMuscleModelByKey(muscleModel, muscle)
  return {
    muscle,
    sessionWork,
    workGuidance,
    sessionStimulus: total(({ stimulus }) => stimulus),
    sessionHss: total(hssOf),
    sessionHardSetEquivalent: total(hardSetsOf),
    sessionHardSetEquivalentByRole: {
      primary: hardSetsAs('primary'),
      secondary: hardSetsAs('secondary'),
      stabilizer: hardSetsAs('stabilizer'),
    },
    adequacyThresholdHardSetEquivalent: workGuidance.targetSets,
    adequacyThresholdNormalizedScore: adequacyThresholdScore(muscle, profile, workGuidance.targetSets, muscleModel),
    sessionConfidence: roundTo(confidence, 2),
    sessionConfidenceLabel: confidenceLabelFor(confidence),
    normalizedScore: roundTo(normalizedMuscleScore(sessionWork.challengingSets, sessionSmax), 2),
    notes: [],
  }
}

/** Scores every worked muscle, and writes `setStimulus` and `muscleStimulusBreakdown` into the given sets. */
function scoreSessionMuscles(
  sets: readonly ScoredSet[],
  drills: ScoringDrills,
  profile: ScoringProfile | null | undefined,
  muscleModel: MuscleModelMap,
  history: WorkGuidanceHistory | null | undefined,
  currentYear: number,
): MuscleScores {
  const age = ageFactor(profile?.birthYear, currentYear)
  const guidanceOf = workGuidanceByMuscle(profile?.trainingLevel, history)
  const contributions = sets.flatMap((set) => {
    const drill = drills[set.exerciseId]
    // Each contribution keeps a reference to the set itself, not a copy, because the regrouping
    // below uses that object as its key.
    return drill ? resolveScoredMuscles(drill.muscleGroups, muscleModel).map((link) => ({ ...link, set, drill })) : []
  })
  // Sorting by key gives the muscles, and the shares within each set, an order that doesn't depend
  // on the drills.
  const byMuscle = [...groupBy(contributions, ({ muscle }) => muscle)]
    .sort(([first], [second]) => compareText(first, second))
    .map(([muscle, ofMuscle]) => ({ muscle, damped: damp(ofMuscle, muscleModel, age) }))

  const bySet = groupBy(
    byMuscle.flatMap(({ damped }) => damped),
    ({ set }) => set,
  )
  // Goes over the sets and not the groups, so a set without any scored muscle still gets an empty
  // breakdown and a stimulus of 0.
  for (const set of sets) {
    const ofSet = bySet.get(set) ?? []
    set.muscleStimulusBreakdown = ofSet.map(toShare)
    set.setStimulus = roundTo(
      sumOf(ofSet, ({ stimulus }) => stimulus),
      2,
    )
  }
  return Object.fromEntries(
    byMuscle.map(({ muscle, damped }) => [
      muscle,
      scoreMuscle(muscle, damped, profile, muscleModel, guidanceOf(muscle)),
    ]),
  )
}

/** Scores a session's sets and muscles. Sets of unknown drills are left out; `currentYear` gives the lifter's age. */
export function scoreSessionV2(
  sets: readonly ScoredSetInput[],
  drills: ScoringDrills,
  capacity: CapacityReferences,
  profile: ScoringProfile | null | undefined,
  muscleModel: MuscleModelMap,
  history: WorkGuidanceHistory | null | undefined,
  currentYear: number,
): SessionScore {
  const scoredSets = sets.flatMap((set) => {
    const drill = drills[set.exerciseId]
    return drill ? scoreSetStimulus(set, drill, capacity) : []
  })
  // The muscle scoring fills in the same objects that `sets` holds, so they are complete by the
  // time the result is returned.
  return {
    sets: scoredSets,
    muscles: scoreSessionMuscles(scoredSets, drills, profile, muscleModel, history, currentYear),
  }
}
