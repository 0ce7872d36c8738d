/*
 * Scores one day's sets by muscle and by set, and leaves the day itself unchanged. `scoreDay`
 * narrows the sets down to those that can be scored, looks up the day's drills and splits these by
 * evidence: a drill either gets a capacity from before the day or counts as novel.
 * `scoreSessionV2` then does the scoring from these inputs. The year and the history come from the
 * caller, so that a repeated call can be given the same ones.
 */
import { distinct, isPresent } from '../basics/lists'
import type { DrillRecord } from '../catalog/drill-record'
import type { MuscleModelMap } from '../muscles/muscle-model'
import type { CapacityReferences, MuscleScores, ScoredSetInput, ScoringProfile } from '../muscles/muscle-scores'
import { type ScoringDrills, toScoringDrill } from '../muscles/scoring-drill'
import { scoreSessionV2 } from '../muscles/session-scoring'
import type { WorkGuidanceHistory } from '../muscles/work-guidance'
import { defaultStrengthPrescription } from '../plans/default-prescription'
import type { DrillEvidenceEntry } from '../plans/snapshot-types'
import { assessCapacity, evidenceAsOf } from '../prescription/capacity-assessment'
import type { UserProfile } from '../profile/user-profile'
import { isDrillEvidenceCurrent } from '../sets/evidence-fingerprint'
import type { LoggedSet } from '../sets/logged-set'
import { isFailedSet } from '../sets/optimistic-sync'
import { totalLoadKg } from '../units/load-value'
import { repsOnly, weightReps } from '../units/unit-ids'
import { toDaySetScore } from './stored-scores'
import type { TrainingDay } from './training-day'

type ScorableDay = Pick<TrainingDay, 'dayId' | 'date' | 'startedAt' | 'registered' | 'exercises'>

export interface DayScores extends Pick<TrainingDay, 'v2Sets'> {
  /**
   * Wider than what a day stores: `toDayMuscleScores` takes out the parts that only the scoring of
   * other sessions needs.
   */
  muscleScoresV2: MuscleScores
}

export interface ScoreDayInput {
  day: ScorableDay
  drillsById: ReadonlyMap<number, DrillRecord>
  muscleModel: MuscleModelMap
  profile: Pick<UserProfile, 'experienceLevel' | 'birthYear'> | null
  /** The `drillEvidence` of the recommendation snapshot; a drill without any is scored as new. */
  drillEvidence: readonly DrillEvidenceEntry[]
  history: WorkGuidanceHistory | null
  currentYear: number
}

function toScoredSetInput(set: LoggedSet): ScoredSetInput | null {
  const { repetitions, rir, unitId } = set
  // Null stands for a set whose unit is not `weightReps`, which keeps it apart from a computed
  // load of 0. The next line lets null through for `repsOnly` alone and refuses a load of 0.
  const weight = unitId === weightReps ? totalLoadKg(set) : null
  const isMuscleWork = weight === null ? unitId === repsOnly : weight > 0
  // `!repetitions` covers null and 0; a negative count is truthy and needs its own test.
  if (!isMuscleWork || isFailedSet(set) || !isPresent(rir) || !repetitions || repetitions < 0) return null
  return { sourceExerciseId: set.id, exerciseId: set.drillId, setIndex: set.setNumber, weight, reps: repetitions, rir }
}

/** The sets that the stimulus model scores: repetitions with an RIR, loaded unless the drill takes no load. */
export function scoringSetsOf(sets: readonly LoggedSet[]): ScoredSetInput[] {
  return sets.map(toScoredSetInput).filter(isPresent)
}

function scoringDrillsOf(drills: readonly DrillRecord[]): ScoringDrills {
  return Object.fromEntries(drills.map((drill) => [drill.id, toScoringDrill(drill)]))
}

/**
 * No profile stays null, while a profile with gaps is passed on with 'unknown' and null in their
 * place.
 */
function muscleScoreProfileContext(profile: ScoreDayInput['profile']): ScoringProfile | null {
  return profile && { trainingLevel: profile.experienceLevel ?? 'unknown', birthYear: profile.birthYear ?? null }
}

/** What the lifter could do in a drill before this day; null without evidence that can be trusted. */
function capacityBefore(day: ScorableDay, drill: DrillRecord, evidence: DrillEvidenceEntry | undefined) {
  if (drill.unitId !== weightReps || !evidence || !isDrillEvidenceCurrent(evidence, drill)) return null
  const { dayId, date, startedAt, registered } = day
  const referenceSession = { dayId, date, startedAt, registered }
  // The day is left out by its id, so that scoring it again does not measure it against its own
  // sets.
  const { days, facts } = evidenceAsOf(evidence, date, { excludedDayId: dayId, referenceSession })
  const defaults = defaultStrengthPrescription(drill)
  const asked = { defaultRepMin: defaults?.repMin, targetRirCenter: defaults?.targetRir }
  // `asked` is spread last and so wins over a fact of the same name, even where a drill without
  // defaults leaves its values undefined.
  const assessment = assessCapacity(days, date, { ...facts, ...asked })
  if (!assessment) return null
  const { capacityOneRm, capacitySupport } = assessment.capacity
  // A tentative capacity is dropped like a missing one, and the drill then counts as novel.
  return capacitySupport !== 'tentative' && capacityOneRm > 0 ? { capacityOneRm, capacitySupport } : null
}

function capacityReferencesOf(
  { day, drillEvidence }: ScoreDayInput,
  drills: readonly DrillRecord[],
): CapacityReferences {
  const byDrillId: CapacityReferences['byDrillId'] = {}
  const novelDrillIds = new Set<string>()
  // Each drill ends up on exactly one side: with a capacity or in the novel set. Novel ids are
  // strings, like the keys of `byDrillId`.
  for (const drill of drills) {
    const evidence = drillEvidence.find((entry) => entry.drillId === drill.id)
    const capacity = capacityBefore(day, drill, evidence)
    if (capacity) byDrillId[drill.id] = capacity
    else novelDrillIds.add(String(drill.id))
  }
  return { byDrillId, novelDrillIds }
}

/**
 * The muscle and set scores of a day, the same on the device and in the backend. Changes nothing:
 * `applySetScoresToSets` writes the set scores back. Throws when the catalogue's muscle data is broken.
 */
export function scoreDay(input: ScoreDayInput): DayScores {
  const sets = scoringSetsOf(input.day.exercises)
  // Returns before any drill is looked up or converted, so a day without a scorable set gets empty
  // scores.
  if (sets.length === 0) return { muscleScoresV2: {}, v2Sets: [] }
  // Looks at the whole day, so a drill whose sets were all refused is still passed on. A drill id
  // that the map lacks drops out here, though its sets stay in `sets`.
  const drills = distinct(input.day.exercises.map((set) => input.drillsById.get(set.drillId))).filter(isPresent)
  const score = scoreSessionV2(
    sets,
    scoringDrillsOf(drills),
    capacityReferencesOf(input, drills),
    muscleScoreProfileContext(input.profile),
    input.muscleModel,
    input.history,
    input.currentYear,
  )
  return { muscleScoresV2: score.muscles, v2Sets: score.sets.map(toDaySetScore) }
}
