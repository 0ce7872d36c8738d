import type { StimulusRole } from '../catalog/drill-record'
import type { ExperienceLevel } from '../profile/user-profile'

export type ConfidenceLabel = 'high' | 'moderate' | 'low'
type EffortCategory = 'very_hard' | 'hard' | 'moderate' | 'easy'
type ZoneCategory = 'standard_zone' | 'high_rep_valid' | 'heavy_low_rep' | 'very_high_rep'
export type ReferenceQuality = 'high' | 'medium' | 'low' | 'none'
export type AlignmentReliability = 'high' | 'medium' | 'low' | 'none'

export type SetFlag =
  | 'low_historical_confidence'
  | 'novel_or_low_comparability_exercise'
  | 'high_reported_effort_low_capacity_alignment'
  | 'possible_underrecovery_or_misestimation'
  | 'very_high_rep_set_lower_precision'
  | 'heavy_low_rep_set_less_hypertrophy_specific'

export type TrainingLevel = ExperienceLevel | 'unknown'

export interface ScoringProfile {
  trainingLevel: TrainingLevel
  birthYear: number | null
}

/** A performed or planned set, as it is handed to the stimulus model. */
export interface ScoredSetInput {
  /** The id of the logged set. */
  sourceExerciseId: string
  /** The id of the drill. */
  exerciseId: number | string
  setIndex: number
  /** The total load in kg; null for drills that count repetitions only. */
  weight: number | null
  reps: number
  rir: number
}

/** What is known about the user's strength, by drill id as text. */
export interface CapacityReferences {
  byDrillId: Record<string, { capacityOneRm: number; capacitySupport: 'strong' | 'usable' }>
  /** Drills without usable capacity evidence. */
  novelDrillIds: ReadonlySet<string>
}

export interface MuscleStimulusShare {
  muscle: string
  stimulusRole: StimulusRole
  muscleStimulusFactor: number
  sessionDiminishingReturnsModifier: number
  muscleSetStimulus: number
  muscleHss: number
}

export interface ScoredSet extends ScoredSetInput {
  observedCapacityOneRm: number
  referenceQuality: ReferenceQuality
  /** Observed capacity over reference capacity. */
  performanceAlignment: number | null
  alignmentReliability: AlignmentReliability
  effortCategory: EffortCategory
  effortMultiplier: number
  zoneCategory: ZoneCategory
  zoneMultiplier: number
  historicalModifier: number
  misalignmentModifier: number
  /** The stimulus before it is split over muscles. */
  baseSetStimulus: number
  /** The stimulus over all muscles, after diminishing returns. */
  setStimulus: number
  hss: number
  setConfidence: number
  confidenceLabel: ConfidenceLabel
  flags: SetFlag[]
  muscleStimulusBreakdown: MuscleStimulusShare[]
  hardSetEquivalent: number
}

export interface SessionWorkPerformance {
  /** The one-repetition maximum that the set proved, in kg. */
  capacity: number
  reps: number
  rir: number
}

/** A muscle's work sets in one session. Each set counts with its stimulus factor. */
export interface MuscleSessionWork {
  challengingSets: number
  otherWorkSets: number
  failureSets: number
  /** The best qualifying set, by drill id. */
  performance: Record<string, SessionWorkPerformance>
}

/** How many challenging sets a muscle should get in one session, and why. */
export interface WorkGuidance {
  modelVersion: 1
  targetSets: number
  basis: 'experience' | 'history' | 'incomplete_history'
  adjustment: 'none' | 'recent_volume' | 'performance_decline'
  historySessions: number
  recentWeeklySets: number | null
  usualWeeklySets: number | null
}

export interface MuscleSessionScore {
  muscle: string
  sessionWork: MuscleSessionWork
  workGuidance: WorkGuidance
  sessionStimulus: number
  sessionHss: number
  sessionHardSetEquivalent: number
  sessionHardSetEquivalentByRole: Record<StimulusRole, number>
  adequacyThresholdHardSetEquivalent: number
  adequacyThresholdNormalizedScore: number
  sessionConfidence: number
  sessionConfidenceLabel: ConfidenceLabel
  /** 0 to 100, against what the muscle can use in one session. */
  normalizedScore: number
  notes: string[]
}

/** One session's scores by muscle key. */
export type MuscleScores = Record<string, MuscleSessionScore>

/** What a day keeps of a muscle's score: all that is ever asked of many days at once, or shown of an old one. */
export type DayMuscleScore = Omit<
  MuscleSessionScore,
  'sessionWork' | 'workGuidance' | 'sessionConfidenceLabel' | 'notes'
>

/** By muscle key: a day's `muscleScoresV2`. */
export type DayMuscleScores = Record<string, DayMuscleScore>

/** The backend's scores tell the work of a session, those that a day keeps do not. */
export type RecentMuscleScores = Record<string, DayMuscleScore & Partial<Pick<MuscleSessionScore, 'sessionWork'>>>
