import type { ConfidenceLabel } from '@/domain/muscles/muscle-scores'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import type { LoadPrescriptionSummary } from '@/domain/prescription/prescription-types'
import type { TrackingMode } from '@/domain/units/tracking-types'
import type { WeightDisplayMode } from '@/domain/units/weight-display'

/** The total of all items, as it is logged. */
export interface ExternalLoadTarget {
  mode: 'external_load'
  loggedLoadMinKg: number | null
  loggedLoadMaxKg: number | null
  suggestedLoggedLoadKg: number | null
  weightDisplayMode: WeightDisplayMode
  equipmentCount: number
}

/** The assistance that the lifter sets. Its minimum is the heavier end. */
interface AssistanceLoadTarget {
  mode: 'assistance'
  assistanceMinKg: number | null
  assistanceMaxKg: number | null
  suggestedAssistanceKg: number | null
  weightDisplayMode: WeightDisplayMode
}

/** What is added to the body-weight share `baseLoadKg`. */
interface BodyweightLoadTarget {
  mode: 'bodyweight_addon'
  percentOwnWeight: number | null
  baseLoadKg: number
  addonLoadMinKg: number | null
  addonLoadMaxKg: number | null
  suggestedAddonLoadKg: number | null
  equipmentCount: number
  weightDisplayMode: WeightDisplayMode
}

/** The load of a target or a step. The values are totals, also when they are shown per item. */
export type LoadTarget = ExternalLoadTarget | AssistanceLoadTarget | BodyweightLoadTarget

/** What a work set asks for. */
export interface WorkSetGoal {
  repMin: number | null
  repMax: number | null
  targetRirMin: number | null
  targetRirMax: number | null
  load: LoadTarget | null
  /** Absent for weight and repetitions, as is `distanceMeters`. */
  durationSeconds?: number | null
  distanceMeters?: number | null
}

export interface PrescriptionTarget extends WorkSetGoal {
  kind: TrackingMode
  /** The planned sets less those carried over as completed. */
  plannedWorkSetCount: number
  manualStartLoadRequired: boolean
}

export interface WorkStep extends WorkSetGoal {
  /** "work:" and the set number; drafts refer to it. */
  id: string
  /** The position among the work sets of this source instance, from 1. */
  setNumber: number
  optional: boolean
}

export interface WarmupStep {
  /** "warmup:" and the set number. */
  id: string
  /** The position in the ramp, from 1. */
  setNumber: number
  targetReps: number
  /** Null while the work load is not set. */
  load: LoadTarget | null
}

type PrescriptionSourceKind = 'program' | 'template' | 'free_session'

export interface SuggestionBasis {
  kind: 'authoritative_program' | 'authoritative_template' | 'authoritative_suggestion'
  supportingSessionCount: null
  loadGuidance: 'exact' | 'narrow_range' | 'manual' | 'not_applicable'
}

/** What the lifter's history says they can lift, and which evidence snapshot says so. */
export type CapacityState = {
  evidenceSnapshotKey: string | null
  evidenceSourceMutationRevision: number | null
} & (
  | { state: 'ready' | 'tentative'; summary: LoadPrescriptionSummary }
  | { state: 'insufficient_history' | 'stale' | 'missing' | 'invalid'; summary: null }
)

export type SafetyState = 'clear' | 'reload_adjusted' | 'rest_blocked' | 'unknown'

interface PrescriptionSafety {
  state: SafetyState
  relevantContextHash: string | null
  freshness: SourceFreshness
  /** A stricter state than the present one was kept from the anchor. */
  reusedFrozenSafetyCeiling: boolean
}

/** Steps exist only when "ready"; "blocked" is for safety, "target_only" while the day's sets are not loaded. */
export type ProjectionState = 'ready' | 'blocked' | 'target_only'

export type WarmupReasonCode =
  | 'big_compound'
  | 'machine_or_isolation'
  | 'drill_already_started'
  | 'relevant_work_already_started'
  | 'first_loaded_pattern_today'

export type PrescriptionReasonCode =
  | `source:${PrescriptionSourceKind}`
  | 'program_load_from_capacity'
  | 'template_load_from_capacity'
  | 'source_load_snapped_to_equipment'
  | 'source_reps_adjusted_to_equipment'
  | 'source_load_target_missing'
  | 'manual_start_load_required'
  | 'machine_load_setup_missing'
  | 'authored_round_target'
  | 'deload_load_from_capacity'
  | 'target_frozen'
  | 'injury_context_invalid'
  | 'injury_context_missing'
  | 'injury_rest_blocked'
  | 'injury_reload_adjusted'
  | 'frozen_safety_ceiling_retained'
  | 'in_session_load_adjusted'
  | 'in_session_repetitions_adjusted'
  | 'day_context_missing'
  | 'day_context_invalid'
  | 'catalog_warmup_profile_missing'
  | 'warmup:work_load_not_set'
  | `warmup:${WarmupReasonCode}`

/** The least that is asked for where sets are meant to be easy. */
export interface EasyWork {
  effectiveKg: number
  repetitions: number
}

/** What is left to do of one drill today, and with how much. */
export interface ExercisePrescription {
  baseTargetId: string
  effectiveTargetId: string
  /** Changes with the steps and with every set that is logged today. */
  projectionId: string
  sourceKey: string
  sourceRevision: string
  sourceExerciseInstanceId: string
  source: PrescriptionSourceKind
  drillId: number
  confidence: ConfidenceLabel
  suggestionBasis: SuggestionBasis
  safety: PrescriptionSafety
  sourceFreshness: SourceFreshness
  capacity: CapacityState
  reasonCodes: PrescriptionReasonCode[]
  /** From the plan, or from the anchor once that is frozen. */
  baseTarget: PrescriptionTarget
  /** The base target under the safety ceiling. */
  effectiveTarget: PrescriptionTarget
  plannedWorkSteps: WorkStep[]
  remainingWarmupSteps: WarmupStep[]
  remainingWorkSteps: WorkStep[]
  /** The step to repeat for sets beyond the plan: in a free session, and where today's sets have outgrown the plan. */
  continuationWorkStep: WorkStep | null
  /** Null unless an easier week or an injury asks for less, or the plan for eight or more in reserve. */
  easyWork: EasyWork | null
  /** Of this source instance, without warm-ups and failed sets. */
  completedWorkSetCount: number
  remainingWorkSetCount: number
  projectionState: ProjectionState
}

/** Holds the target that the lifter was shown for the rest of the day. */
export interface FrozenPrescriptionAnchor {
  dayId: string
  drillId: number
  sourceExerciseInstanceId: string
  baseTargetId: string
  baseTarget: PrescriptionTarget
  effectiveTargetId: string
  effectiveTarget: PrescriptionTarget
  safetyState: SafetyState
  frozenAt: string
  /** "first_work_set" marks an anchor that was replaced because the safety state became stricter. */
  freezeReason: 'materialized' | 'first_work_set'
  targetEngineVersion: string
}
