import type { EmitFn } from 'vue'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { OptimisticSyncStatus, StopReason } from '@/domain/sets/logged-set'
import type { WeightUnit } from '@/domain/units/load-value'
import type { SetDraftValues } from '@/training-day/set-logger/drafts/draft-types'
import type { FeedbackHelpRequest, FeedbackProgress } from '@/training-day/set-logger/feedback/feedback-types'
import type { RepProjection, RepProjectionInput } from '@/training-day/set-logger/rows/row-types'

export const deckStages = ['weight', 'repetitions', 'duration', 'distance', 'rir', 'summary'] as const
export type DeckStage = (typeof deckStages)[number]
export type EntryStage = Exclude<DeckStage, 'summary'>

export const roundLoggingModes = ['stopwatch', 'countdown', 'manual', 'none'] as const
export type RoundLoggingMode = (typeof roundLoggingModes)[number]

/** What is suggested for a set. Weights are as entered: per input item, in the equipment's unit. */
export interface CardSuggestion {
  suggestedWeight: number | null
  suggestedWeightMin: number | null
  suggestedWeightMax: number | null
  suggestedRepetitionsMin: number | null
  suggestedRepetitionsMax: number | null
  repetitionSuggestionState: RepProjection['state']
  suggestedRirMin: number | null
  suggestedRirMax: number | null
  targetRir: number | null
  repetitionProjection: RepProjectionInput | null
}

/** A set that is not logged yet. A value counts as entered only while its field is in `confirmedFields`. */
export interface LiveDeckCard extends CardSuggestion {
  key: string
  label: string
  warmup: boolean
  /** The value of the load field, whichever that is. */
  weight: number | null
  repetitions: number | null
  minute: number | null
  second: number | null
  meter: number | null
  durationTimerStartedAtMs: number | null
  /** Gathered before the current run. */
  durationTimerElapsedSeconds: number
  durationTimerPaused: boolean
  rir: number | null
  stopReason: StopReason | null
  painMuscleGroupIds: readonly number[]
  note: string
  confirmedFields: readonly (keyof SetDraftValues)[]
}

export interface LiveDeckCompletedSet {
  /** The set's id, which changes when the server confirms it. */
  key: string
  setLabel: string
  label: string
  warmup: boolean
  rir: number | null
  note: string
  syncState: OptimisticSyncStatus
}

export type FooterActionId =
  | 'confirm-weight'
  | 'register-reps'
  | 'register-time'
  | 'register-rir'
  | 'start-countdown'
  | 'start-stopwatch'
  | 'start-timer-now'
  | 'stop-countdown'
  | 'stop-stopwatch'
  | 'pause-clock'
  | 'continue-clock'
  | 'reset-clock'
  | 'continue-round-repetitions'
  | 'continue-next'
  | 'add-extra'
  | 'finish'
  | 'superset-next'
  | 'superset-same'
  | 'finish-superset'

export interface LiveDeckFooterAction {
  id: FooterActionId
  label: string
  disabled: boolean
  primary: boolean
  outlined?: boolean
  danger?: boolean
  /** Half as wide as the others. */
  clockControl?: boolean
  /** Keeps its place, invisible and inactive. */
  reserveSpaceOnly?: boolean
}

export type WorkSetStep = 1 | -1

/** What the stepper of the number of work sets shows and does. */
export interface SetupControls {
  mode: TrainingMode
  disabled: boolean
  target: number | null
  completedCount: number
  minimumTarget?: number
  saveFailed: boolean
  onStep: (step: WorkSetStep) => void
}

export interface DeckPosition {
  current: number
  total: number
  label: string
}

export interface DeckWeightDisplay {
  contextKey: string
  cardKey: string | null
  weightUnit: WeightUnit
  value: number | null
}

export interface LiveDeckEvents {
  stageChange: [stage: DeckStage]
  positionChange: [position: DeckPosition | null]
  footerActionsChange: [actions: LiveDeckFooterAction[]]
  weightDisplayChange: [display: DeckWeightDisplay]
  plateGuideActionableChange: [isActionable: boolean]
  warmupSkippedChange: [change: { contextKey: string; skipped: boolean }]
  startRequested: []
  finishExercise: []
  finishSuperset: []
  nextSupersetExercise: []
  supersetEntryConsumed: []
  restAfterSet: [setKey: string]
  dismissCelebration: []
  progressHelp: [request: FeedbackHelpRequest]
  progressChanged: [progress: FeedbackProgress | null]
  thresholdCrossed: [muscle: { muscleName: string }]
  thresholdLeft: [muscle: { muscleName: string }]
  touchPadHeightChange: [height: number]
  touchPadDragOffsetChange: [offset: number]
}

export type DeckEmit = EmitFn<LiveDeckEvents>

/** What the slot "after-equipment" is handed. */
export interface RoundModeSlotProps {
  roundLoggingMode: RoundLoggingMode
  roundLoggingModeLocked: boolean
  showRoundLoggingMode: boolean
  selectRoundLoggingMode: (mode: RoundLoggingMode) => void
}

/** What the slot "set-overview" is handed; the optional members come on the summary only. */
export interface SetOverviewSlotProps {
  plannedSetNumbers: number[]
  exerciseLabel: string
  setupControls: SetupControls | null
  latestRegisteredSetKey?: string | null
  latestSetAnimationKey?: string | null
  completeLatestSetAnimation?: (key: string | null, event?: Pick<AnimationEvent, 'animationName'>) => void
  registering?: boolean
}

/** The deck as its host reaches it through a template ref. */
export interface LiveDeckHandle {
  readonly setupStartLabel: string
  readonly canSkipWarmup: boolean
  readonly warmupSkipSaveFailed: boolean
  performFooterAction: (id: FooterActionId) => void
  chooseSkippedRir: () => void
  openPlateGuidePicker: () => void
  openPlateGuideEquipmentSettings: () => void
  /** Back to the first card; false when that could not be stored. */
  resetUnregisteredPlan: () => boolean
  skipWarmup: () => Promise<void>
  getWorkSetTarget: () => number | null
  /** False when the target could not be stored. */
  setWorkSetTarget: (target: number | null) => boolean
}
