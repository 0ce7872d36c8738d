/*
 * Defines the shape of the suggested workout and the codes it may contain. The code lists exist at
 * run time, where `suggestion-check.ts` tests values against them, and the union types are derived
 * from the same lists, so the two can't drift apart. A suggestion holds its exercises and its
 * muscle coverage; the rules between fields noted here are enforced by that check, not by the
 * types.
 */
import type { MovementPattern } from '../naming/movement-patterns'
import type { SetTarget } from '../prescription/prescription-types'

/** In their canonical order. */
export const suggestionReasonCodes = [
  'favorite',
  'standard_pick',
  'balanced_pattern',
  'custom_drill',
  'recovery_target',
  'weekly_volume_low',
  'history_ready_with_load',
  'recovery_blocked_filtered',
  'injury_reload_light',
] as const
/**
 * The length of this list is also the most warnings a suggestion may hold, so a new code raises
 * that limit too.
 */
export const suggestionWarnings = [
  'no_candidates',
  'limited_candidates',
  'no_recovered_targets',
  'insufficient_target_muscle_coverage',
] as const
export const suggestionModes = ['ready_workout', 'partial_ready', 'recovery_limited', 'rest_recommended'] as const
export const sourceFreshnesses = ['cached', 'fresh', 'partial'] as const
export const drillHistoryStatuses = ['ready_with_load', 'has_history_no_safe_load', 'new_to_user'] as const
/**
 * Has "none" in addition to the levels of `suggestionConfidences`, so the two types are not
 * interchangeable.
 */
export const loadConfidences = ['high', 'medium', 'low', 'none'] as const
export const suggestionRecoveryStatuses = ['allowed', 'caution', 'blocked'] as const
export const suggestionConfidences = ['high', 'medium', 'low'] as const

/**
 * Indexing with `number` gives the union of the listed codes. Without `as const` on the list it
 * would be plain string.
 */
export type SuggestionReasonCode = (typeof suggestionReasonCodes)[number]
export type SuggestionWarning = (typeof suggestionWarnings)[number]
export type SuggestionMode = (typeof suggestionModes)[number]
export type SourceFreshness = (typeof sourceFreshnesses)[number]
export type DrillHistoryStatus = (typeof drillHistoryStatuses)[number]
export type LoadConfidence = (typeof loadConfidences)[number]
export type SuggestionRecoveryStatus = (typeof suggestionRecoveryStatuses)[number]
export type SuggestionConfidence = (typeof suggestionConfidences)[number]

/** One exercise of the workout of the day. Loads are in kilograms. */
export interface SuggestedExercise {
  /**
   * May occur once in a suggestion; a second exercise with the same drill makes the check refuse
   * the whole.
   */
  drillId: number
  optionalLoadEquipmentKey: string | null
  sets: number
  /**
   * At most `repMax`; the two may be equal.
   */
  repMin: number
  repMax: number
  /**
   * A whole number from 0 to 10, or null.
   */
  targetRir: number | null
  suggestedWeight: number | null
  suggestedWeightMin: number | null
  suggestedWeightMax: number | null
  /**
   * At most one entry for each set number.
   */
  setTargets: SetTarget[]
  loadConfidence: LoadConfidence
  historyStatus: DrillHistoryStatus
  /** From 0 to 1. */
  historyQuality: number
  lastUsedDaysAgo: number | null
  recoveryStatus: SuggestionRecoveryStatus
  /** Of this exercise alone, its warm-up included. */
  estimatedMinutes: number
  movementPattern: MovementPattern | null
  reasonCodes: SuggestionReasonCode[]
  confidence: SuggestionConfidence
}

export interface MuscleCoverageTarget {
  muscleGroupId: number
  muscle: string
  normalizedScore: number
  adequacyThresholdNormalizedScore: number
  sessionHardSetEquivalent: number
  adequacyThresholdHardSetEquivalent: number
  /** The planned session reaches the muscle's normalised threshold. */
  adequate: boolean
}

export interface MuscleCoverage {
  /**
   * "insufficient" requires at least one id in `insufficientMuscleGroupIds`, and those ids must
   * occur in `targets`.
   */
  status: 'complete' | 'insufficient'
  targets: MuscleCoverageTarget[]
  /** Empty exactly when the status is "complete". */
  insufficientMuscleGroupIds: number[]
}

/** The workout of the day. Every field is present; one without a value holds null. */
export interface FreeSessionSuggestion {
  suggestionId: string
  generatedAt: string
  sourceFreshness: SourceFreshness
  mode: SuggestionMode
  estimatedMinutes: number
  /**
   * May not contain repeats, whereas `blockedMuscles` and `cautionMuscles` may.
   */
  targetMuscles: string[]
  targetMuscleGroups: number[]
  muscleCoverage: MuscleCoverage
  blockedMuscles: string[]
  cautionMuscles: string[]
  exercises: SuggestedExercise[]
  warnings: SuggestionWarning[]
  summaryReasonCodes: SuggestionReasonCode[]
  /** Always equal to `mode`. */
  suggestionLabel: SuggestionMode
}
