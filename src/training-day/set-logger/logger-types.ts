import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { WeightUnit } from '@/domain/units/load-value'
import type { DeckPosition, DeckStage, LiveDeckFooterAction } from '../live-deck/core/deck-types'
import type { CapacityState, ExercisePrescription } from '../prescription/prescription-types'
import type { DraftField } from './drafts/draft-types'

export interface SetLoggerProps {
  /** Counts only while it belongs to the current drill. */
  exercisePrescription?: ExercisePrescription | null
  supersetNextLabel?: string
  supersetActive?: boolean
  supersetPartnerComplete?: boolean
  supersetRest?: boolean
  supersetBusy?: boolean
  setupExerciseLabel?: string
  setupExerciseSubtitle?: string
  advanceSummaryOnStart?: boolean
  /** Null says that a bodyweight drill is done without added load; absent leaves the field open. */
  optionalLoadEquipmentKey?: string | null
  /** Added load without an equipment item. */
  manualOptionalLoad?: boolean
  optionalLoadWeightUnit?: WeightUnit
  drillCapacity?: CapacityState | null
  /** Accepted from the host and not read, as is `refreshFreeSessionCoverage`. */
  freeSuggestionExercise?: unknown
  refreshFreeSessionCoverage?: () => unknown
  /** Shown when an injury's rest blocks the prescription. */
  fullRestSuggestionExplanation?: string
  /** The table when absent. */
  presentation?: 'table' | 'deck'
  /** The host has started the exercise in the deck. */
  startActive?: boolean
  showVariantSetup?: boolean
}

export interface RegisterState {
  canRegister: boolean
  canFinish: boolean
  label: string
  subLabel: null
  activeSetNumber: number | null
  activeSetLabel: null
  plannedSetNumber: null
  plannedSetLabel: null
  actionKind: 'saveLogged' | 'register' | 'addNewSet'
  actionField: null
  fieldActions: []
  remainingDraftSetCount: number
  editing: boolean
}

export interface LoggerGuidanceState {
  available: boolean
  mode: TrainingMode
  toggleable: boolean
  saving: boolean
  aboutAvailable: boolean
}

export interface EntryOverlayState {
  open: boolean
  touchPadOpen: boolean
  rirPadOpen: boolean
  /** Any dialog or menu of the logger. */
  requiredRirPopupOpen: boolean
}

export interface SetLoggerEmits {
  'register-state-change': [state: RegisterState]
  'guidance-state-change': [state: LoggerGuidanceState]
  'entry-overlay-state-change': [state: EntryOverlayState]
  'touch-pad-height-change': [heightPx: number]
  'touch-pad-drag-offset-change': [offsetPx: number]
  'equipment-load-setup-change': [setupId: string | null]
  'equipment-summary-change': [summary: string]
  'equipment-detail-change': [detail: string]
  'equipment-settings-actionable-change': [isActionable: boolean]
  'equipment-setup-required-change': [isRequired: boolean]
  'equipment-review-confirmed': []
  'optional-load-equipment-change': [choice: 'manual' | null]
  finishExercise: []
  finishSuperset: []
  nextSupersetExercise: []
  supersetEntryConsumed: []
  setPositionChange: [position: DeckPosition | null]
  'plate-guide-actionable-change': [isActionable: boolean]
  footerActionsChange: [actions: LiveDeckFooterAction[]]
  liveStageChange: [stage: DeckStage]
  liveResumeRequested: []
  liveStartCancelled: []
}

/** A field that the keypad or the RIR pad can be opened on. */
export type EntryField = Exclude<DraftField, 'note' | 'stopReason' | 'painMuscleGroupIds'>

/** The logger as its host sees it through a template ref. What needs the deck does nothing in the table. */
export interface SetLoggerExposed {
  openSetCorrections(): void
  registerActiveSet(): Promise<void>
  adjustActiveSet(): void
  openActiveSetField(field: EntryField): void
  openEquipmentSettings(): void
  openPlateGuide(): void
  /** Stores the drafts and hands their numbers to the variant that is about to be opened. */
  prepareForVariantChange(targetDrillId?: number | null): void
  cancelPreparedVariantChange(targetDrillId?: number | null): void
  persistDraftsBeforeDayRefresh(): void
  /** The set editor in the page holds something that is not saved. */
  readonly hasTypedSets: boolean
  /** False when something can't be saved, which the editor then tells. */
  saveTypedSets(): Promise<boolean>
  performLiveFooterAction(id: LiveDeckFooterAction['id']): void
  toggleGuidanceMode(): Promise<boolean>
  openSuggestionExplanation(): void
  readonly startActionLabel: string
  readonly barSwitchAvailable: boolean
  openBarPicker(): void
  readonly canSkipWarmup: boolean
  readonly warmupSkipSaveFailed: boolean
  skipWarmup(): Promise<void>
}
