import type { StopReason } from '@/domain/sets/logged-set'
import type { RoundClock } from '@/domain/sets/typed-set'
import type { WeightUnit } from '@/domain/units/load-value'
import type { WeightDisplayMode } from '@/domain/units/weight-display'

export const draftNumericFields = ['weight', 'addonWeight', 'repetitions', 'meter', 'minute', 'second'] as const
export const confirmableDraftFields = [
  ...draftNumericFields,
  'rir',
  'note',
  'stopReason',
  'painMuscleGroupIds',
] as const

export type DraftNumericField = (typeof draftNumericFields)[number]
export type DraftField = (typeof confirmableDraftFields)[number]
export type DraftLoadField = 'weight' | 'addonWeight'
export type SuggestionKind = 'warmup' | 'work'

/** What the bare numbers of entered weights stand for. */
export interface WeightNotation {
  unit: WeightUnit
  displayMode: WeightDisplayMode
}

/** Weights are bare numbers: in the logger's weight unit, and per input item. */
export interface SetDraftValues extends Record<DraftNumericField, number | null> {
  rir: number | null
  note: string
  stopReason: StopReason | null
  painMuscleGroupIds: number[]
}

/** One set that is not logged yet. */
export interface SetLoggerDraft extends RoundClock {
  /** Becomes the logged set's client id. */
  draftId: string
  /** Added in the set editor of a live day, and shown only there. */
  editorOnly?: true
  suggestionKind: SuggestionKind | 'manual'
  /** The set number of the step that the draft fills; null for a manual one. */
  suggestionOrdinal: number | null
  values: SetDraftValues
  /** Only these values count. */
  confirmedFields: ReadonlySet<DraftField>
  createdAt: string
  updatedAt: string
}

/** The working copy of a set in the editor. */
export interface SetEditDraft extends SetLoggerDraft {
  exerciseId: string
  expectedRevision: number
  originalValues: SetDraftValues
  changedFields: ReadonlySet<DraftField>
  registeredAt: string
}

export const requiredRirSteps = ['rir', 'stop_reason', 'pain_location'] as const

/** Part of the stored format: kept and cleared, but never started. */
export interface RequiredRirFlow {
  draftId: string
  step: (typeof requiredRirSteps)[number]
  stopReason: StopReason | null
  painMuscleGroupIds: number[]
}

export const setLoggerStateSchemaVersion = 7

/** All that is typed but not logged for one logger context. A snapshot: a change makes a new one. */
export interface SetLoggerState {
  schemaVersion: typeof setLoggerStateSchemaVersion
  contextKey: string
  /** The exercise that the drafts are of. An earlier version of the app stored none. */
  dayId?: string
  drillId?: number
  /** Null takes the prescription's planned count. */
  workSetCountOverride: number | null
  equipmentLoadSetupId: string | null
  suggestionsEnabled: boolean
  /** A past workout's list of sets to enter has been set up once. */
  registrationInitialized?: boolean
  hiddenWarmupSuggestionIds: readonly string[]
  drafts: readonly SetLoggerDraft[]
  /** That of the drafts when they were stored. The exercise may be opened again with another one. */
  weightNotation?: WeightNotation
  /** The prescription's number of work sets when the state was stored. */
  plannedWorkSetCount?: number
  requiredRirFlow: RequiredRirFlow | null
  savedAt: number
}

/** A set that was begun with one variant of an exercise, and goes on with another. */
export interface CarriedSet {
  draftId: string
  isWarmup: boolean
  values: Partial<Record<DraftNumericField, number>>
}
