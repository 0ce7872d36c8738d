/*
 * Declares what the deck is given: the sets, the superset, the fields tracked, the load, the
 * guidance and the callbacks, joined into one flat type at the end. Values come in as props, and
 * changes go out through the callbacks. The types carry no behaviour, so the rules between props
 * are for the caller to keep.
 */
import type { GuidedRoundProtocol } from '@/domain/catalog/drill-record'
import type { RirGuidanceKey } from '@/domain/catalog/movement-vocabulary'
import type { EquipmentLoadSettings, EquipmentLoadSetup } from '@/domain/equipment/load-settings'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { RelativeLoadKind } from '@/domain/units/bodyweight-load-labels'
import type { WeightUnit } from '@/domain/units/load-value'
import type { DraftLoadField, SetDraftValues } from '@/training-day/set-logger/drafts/draft-types'
import type { LoggerPlateGuide, MachinePlateGuide } from '@/training-day/set-logger/equipment/build-plate-guide'
import type { IconKind } from '@/ui/icons/icon-kinds'
import type { LiveDeckCard, LiveDeckCompletedSet, SetupControls } from './deck-types'

interface DeckSetProps {
  /** Names the view state of this exercise on this day. */
  contextKey: string
  /** The exercise is the one being logged now. */
  startActive: boolean
  showStartAction: boolean
  setupExerciseLabel: string
  /** The active card first. */
  cards: readonly LiveDeckCard[]
  completedSets: readonly LiveDeckCompletedSet[]
  /**
   * Passed apart from the list; the type doesn't tie it to the length of `completedSets`.
   */
  completedSetCount: number
  editingSetKey: string | null
  errorMessage: string
}

interface DeckSupersetProps {
  supersetActive: boolean
  supersetPartnerComplete: boolean
  supersetRest: boolean
  supersetBusy: boolean
  supersetNextLabel: string
  /** The lifter comes from the partner: a deck found on its summary starts over. */
  advanceSummaryOnStart: boolean
}

interface DeckTrackingProps {
  supportsLoad: boolean
  manualWeightEntry: boolean
  supportsRir: boolean
  requiresDuration: boolean
  /**
   * The one prop that may be left out. The others have to be passed, with null where the type
   * allows for no value.
   */
  allowNoTime?: boolean
  distanceBased: boolean
  timeOnlyBased: boolean
  roundBased: boolean
  guidedRoundProtocol: GuidedRoundProtocol | null
  /**
   * One number of seconds, unlike a card, which splits its time: a round of 1:30 is 90 here, but
   * minute 1 and second 30 on a card.
   */
  previousRoundDurationSeconds: number | null
  plannedRoundDurationSeconds: number | null
  plannedRoundDistanceMeters: number | null
}

interface DeckLoadProps {
  /**
   * The draft field behind a card's `weight`. A changed load has to be reported under this name,
   * since it isn't 'weight' for every exercise.
   */
  loadField: DraftLoadField
  loadMode: RelativeLoadKind
  weightUnit: WeightUnit
  weightUnitLabel: string
  /**
   * Separate from `weightUnit`, so the two can differ; a weight has to be read in the unit it was
   * entered in.
   */
  profileWeightUnit: WeightUnit
  equipmentLoadSetup: EquipmentLoadSetup | null
  requiresEquipmentSetupBeforeStart: boolean
  /** Every weight that can be loaded, as entered. */
  weightOptions: readonly number[]
  /** The weights offered as buttons. */
  weightQuickChoices: readonly number[]
  loadVisualKind: string | null
  /** How many items the entered weight stands for. */
  inputItemCount: number
  physicalEquipmentCount: number
  previousWorkSetWeight: number | null
  hasHistory: boolean
  capacityRepLoadOptions: readonly { repetitions: number; loadLabel: string }[]
  plateGuide: LoggerPlateGuide | null
  canOpenPlateGuide: boolean
  machinePlateGuide: MachinePlateGuide | null
  settingsLabel: string
  settingsPrimaryLabel: string
  settingsDetail: string
  settingsEmptyIcon: IconKind | null
  settingsActionable: boolean
  equipmentImageUrl: string | null
  bodyweightAddonEquipmentImageUrl: string | null
  bodyweightAddonPlateSettings: EquipmentLoadSettings | null
  bodyweightAddonPlateVisualAsset: string | null
}

interface DeckGuidanceProps {
  suggestionsActive: boolean
  guidanceMode: TrainingMode
  guidanceSaving: boolean
  setupControlsOverride: SetupControls | null
  warmupAvailable: boolean
  rirGuidanceKey: RirGuidanceKey | null
  techniqueCue: string | null
  showVariantSetup: boolean
  showTrend: boolean
  /**
   * 'equal' is a trend of its own; null means that there is no direction to show.
   */
  trendDirection: 'up' | 'down' | 'equal' | null
  trendLabel: string
  unknownRirEstimatePrompt: string
  /**
   * Zero is a real RIR, so a missing value has to be told by null and not by falsiness.
   */
  unknownRirSuggestedValue: number | null
  unknownRirSuggestionLabel: string
  unknownRirLowerValue: number | null
  unknownRirHigherValue: number | null
}

/** The deck changes nothing itself: the set logger owns the drafts. A false result is a refusal. */
interface DeckCallbackProps {
  ensureActiveDraft: () => boolean
  /** Confirms the field; null unconfirms it. */
  updateActiveField: <Field extends keyof SetDraftValues>(field: Field, value: SetDraftValues[Field]) => void
  startDurationTimer: () => boolean
  pauseDurationTimer: (seconds: number) => boolean
  finishDurationTimer: (seconds: number) => boolean
  /**
   * Unlike the clock callbacks, this answers with a promise. It has to be awaited, because the
   * promise itself is truthy even when the result is a refusal.
   */
  registerActive: () => Promise<boolean>
  editCompletedSet: (setKey: string, focus: 'note') => void
  /**
   * The result is typed as unknown, so no refusal can be read from it.
   */
  addSet: () => Promise<unknown>
  openSettings: () => void
}

/**
 * The groups share one namespace: a prop declared in two of them with different types is a compile
 * error.
 */
export interface LiveDeckProps
  extends DeckSetProps,
    DeckSupersetProps,
    DeckTrackingProps,
    DeckLoadProps,
    DeckGuidanceProps,
    DeckCallbackProps {}
