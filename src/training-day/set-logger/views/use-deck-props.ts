/*
 * Flattens the logger's refs into the one props object that the deck takes. Six plain functions
 * each read one group of values out of the `SetLogger`, and `useDeckProps` wraps each of them in
 * its own computed. Because the refs are read inside those computeds, a change recomputes just the
 * groups that read the changed ref, and a last computed spreads the six results together with the
 * callbacks. The choices group is held back until the first paint unless the logger starts active.
 */
import { computed, ref } from 'vue'
import { rirGuidanceKeys } from '@/domain/catalog/movement-vocabulary'
import type { RelativeLoadKind } from '@/domain/units/bodyweight-load-labels'
import type { LoadMode } from '@/domain/units/load-modes'
import { afterPaint } from '@/services/after-paint'
import type { LiveDeckProps } from '@/training-day/live-deck/core/deck-props'
import { createDeckEntry } from '../entry/deck-entry'
import type { SetLogger } from './use-set-logger'

/**
 * Modes left out of this map fall back to 'external_load' in `loadPropsOf`. So 'assisted' gives
 * 'assistance', while a mode with no entry here gives 'external_load'.
 */
const relativeLoadKinds: Partial<Record<LoadMode, RelativeLoadKind>> = {
  assisted: 'assistance',
  bodyweight: 'bodyweight_addon',
}

/**
 * Optional logger props are settled here: a missing flag becomes false and a missing label an
 * empty string, so the deck needn't tell undefined from off.
 */
function setPropsOf({ props, loggerDrill, entryState, loggerRows, suggestionValues }: SetLogger) {
  // `satisfies` checks names and types without widening the result to a Partial. The spread in
  // `useDeckProps` relies on that: a required deck prop that no group supplies is a type error
  // there.
  return {
    contextKey: loggerDrill.liveDeckContextKey.value,
    startActive: props.startActive === true,
    showStartAction: false,
    setupExerciseLabel: props.setupExerciseLabel ?? '',
    cards: suggestionValues.liveDeckCards.value,
    completedSets: suggestionValues.completedSets.value,
    completedSetCount: loggerRows.completedSetCount.value,
    // A set is corrected in place only while the editor saves it, and the deck has no part in that.
    editingSetKey: null,
    errorMessage: entryState.loggerMessage.value,
    supersetActive: !!props.supersetActive,
    supersetPartnerComplete: !!props.supersetPartnerComplete,
    supersetRest: !!props.supersetRest,
    supersetBusy: !!props.supersetBusy,
    supersetNextLabel: props.supersetNextLabel ?? '',
    advanceSummaryOnStart: !!props.advanceSummaryOnStart,
  } satisfies Partial<LiveDeckProps>
}

/**
 * Derives the time rules from the tracking mode, and the round targets from the planned round.
 */
function trackingPropsOf({ props, loggerDrill, suggestionValues }: SetLogger) {
  const mode = loggerDrill.trackingMode.value
  // Modes that are about time itself. 'time_only' gives `requiresDuration` true and `allowNoTime`
  // false, whereas 'reps_time' gives true for both, since it is added to the first rule and not to
  // the second.
  const needsTime = mode === 'time_distance' || mode === 'time_only'
  // Can be null, in which case both planned round values are null too.
  const round = suggestionValues.plannedRoundTarget.value
  return {
    supportsLoad: loggerDrill.supportsLoad.value,
    manualWeightEntry: !!props.manualOptionalLoad,
    supportsRir: loggerDrill.supportsRir.value,
    requiresDuration: needsTime || mode === 'reps_time',
    allowNoTime: !needsTime,
    distanceBased: loggerDrill.supportsDistance.value,
    timeOnlyBased: mode === 'time_only',
    roundBased: loggerDrill.hasTimedFields.value,
    guidedRoundProtocol: loggerDrill.drill.value?.guidedRoundProtocol ?? null,
    plannedRoundDurationSeconds: round?.durationSeconds ?? null,
    plannedRoundDistanceMeters: round?.distanceMeters ?? null,
  } satisfies Partial<LiveDeckProps>
}

/**
 * Carries the load mode and units together with the item counts, so that the deck reads a weight
 * in the terms of the current exercise.
 */
function loadPropsOf({ loggerDrill, loadSetups, suggestionValues }: SetLogger) {
  return {
    loadField: loggerDrill.loadField.value,
    loadMode: relativeLoadKinds[loggerDrill.loadMode.value] ?? 'external_load',
    weightUnit: loadSetups.weightUnit.value,
    weightUnitLabel: loadSetups.weightUnitLabel.value,
    profileWeightUnit: loggerDrill.profileWeightUnit.value,
    inputItemCount: loggerDrill.inputItemCount.value,
    physicalEquipmentCount: loggerDrill.physicalEquipmentCount.value,
    hasHistory: suggestionValues.hasHistory.value,
  } satisfies Partial<LiveDeckProps>
}

/** What only an open card shows, and what takes the longest to work out. */
function choicePropsOf({ suggestionValues, plateGuide }: SetLogger) {
  // Both lists come out of one computed, so the quick choices belong to the same calculation as
  // the full list.
  const { all, quickChoices } = suggestionValues.weightOptions.value
  return {
    weightOptions: all,
    weightQuickChoices: quickChoices,
    previousWorkSetWeight: suggestionValues.previousWorkSetWeight.value,
    previousRoundDurationSeconds: suggestionValues.previousRoundDurationSeconds.value,
    capacityRepLoadOptions: suggestionValues.capacityRepLoadOptions.value,
    plateGuide: plateGuide.plateGuide.value,
    machinePlateGuide: plateGuide.plateLoadedMachineGuide.value,
  } satisfies Partial<LiveDeckProps>
}

/**
 * Stands in for the result of `choicePropsOf` before the first paint. The type is taken from that
 * function, so a prop added there has to be given an empty value here as well. Being one shared
 * object, it keeps the same lists on every read.
 */
const noChoices: ReturnType<typeof choicePropsOf> = {
  weightOptions: [],
  weightQuickChoices: [],
  previousWorkSetWeight: null,
  previousRoundDurationSeconds: null,
  capacityRepLoadOptions: [],
  plateGuide: null,
  machinePlateGuide: null,
}

function equipmentPropsOf({ loggerDrill, loadSetups }: SetLogger) {
  // Both conditions count: the load goes into the added weight field, and no optional equipment is
  // chosen. Only then does the settings entry show the minus icon; an exercise with another load
  // field gets null even without optional equipment.
  const hasNoAddedLoad = loggerDrill.loadField.value === 'addonWeight' && !loadSetups.optionalLoadEquipment.value
  return {
    equipmentLoadSetup: loadSetups.setupInUse.value,
    requiresEquipmentSetupBeforeStart: loadSetups.requiresEquipmentSetupBeforeStart.value,
    loadVisualKind: loadSetups.loadVisualKind.value,
    canOpenPlateGuide: loadSetups.canOpenPlateGuide.value,
    settingsLabel: loadSetups.equipmentSummary.value,
    settingsPrimaryLabel: loadSetups.equipmentSummary.value,
    settingsDetail: loadSetups.equipmentDetail.value,
    settingsEmptyIcon: hasNoAddedLoad ? 'minus' : null,
    settingsActionable: loadSetups.settingsActionable.value,
    equipmentImageUrl: loadSetups.equipmentImageUrl.value,
    bodyweightAddonEquipmentImageUrl: loadSetups.bodyweightAddonEquipmentImageUrl.value,
    bodyweightAddonPlateSettings: loadSetups.bodyweightAddonPlateSettings.value,
    bodyweightAddonPlateVisualAsset: loadSetups.bodyweightAddonPlateVisualAsset.value,
  } satisfies Partial<LiveDeckProps>
}

/**
 * Reads the trend and the offer once and spreads them over flat props. The drill's guidance key is
 * looked up in the known keys, which narrows its type and turns an unknown or missing key into
 * null. Without a trend the direction is null and the label empty.
 */
function guidancePropsOf({ props, loggerDrill, loggerRows, rowActions, effortPrompts }: SetLogger) {
  const trend = loggerDrill.trend.value
  const offer = effortPrompts.unknownRirOffer.value
  return {
    suggestionsActive: loggerRows.suggestionsActive.value,
    guidanceMode: loggerRows.guidanceMode.mode.value,
    guidanceSaving: rowActions.guidanceSaving.value,
    setupControlsOverride: rowActions.setupControlsOverride.value,
    warmupAvailable: loggerRows.warmupAvailable.value,
    rirGuidanceKey: rirGuidanceKeys.find((key) => key === loggerDrill.drill.value?.rirGuidanceKey) ?? null,
    techniqueCue: loggerDrill.techniqueCue.value,
    showVariantSetup: !!props.showVariantSetup,
    showTrend: trend !== null,
    trendDirection: trend?.direction ?? null,
    trendLabel: trend?.label ?? '',
    unknownRirEstimatePrompt: offer.prompt,
    unknownRirSuggestedValue: offer.suggestedValue,
    unknownRirSuggestionLabel: offer.suggestionLabel,
    unknownRirLowerValue: offer.lowerValue,
    unknownRirHigherValue: offer.higherValue,
  } satisfies Partial<LiveDeckProps>
}

/** Everything that the deck is handed. */
export function useDeckProps(logger: SetLogger) {
  // Built once, outside any computed, so the deck gets the same function objects however often the
  // values change. They are spread last, so they would win over a value of the same name.
  const callbacks = {
    ...createDeckEntry(logger),
    registerActive: logger.setRegistration.registerFromDeck,
    editCompletedSet: logger.surfaces.editCompletedSet,
    addSet: logger.rowActions.addSet,
    openSettings: logger.setupMenu.openSettingsFromDeck,
  } satisfies Partial<LiveDeckProps>
  // Flips once, from false to true, and that flip is what makes `choices` recompute with the real
  // values.
  const isPainted = ref(false)
  afterPaint(() => (isPainted.value = true))

  // Each group by itself, since a key press changes only two of them.
  const sets = computed(() => setPropsOf(logger))
  const tracking = computed(() => trackingPropsOf(logger))
  const load = computed(() => loadPropsOf(logger))
  // While both conditions are false, `choicePropsOf` isn't called at all, so its costly computeds
  // are neither run by this one nor tracked as dependencies. An active start can't wait, because
  // its card is open from the first render.
  const choices = computed(() => (isPainted.value || logger.props.startActive ? choicePropsOf(logger) : noChoices))
  const equipment = computed(() => equipmentPropsOf(logger))
  const guidance = computed(() => guidancePropsOf(logger))
  // Yields a new object whenever a group changes, but groups that did not change come from their
  // cached computeds. The written return type makes the compiler check the sum of all groups
  // against the full props.
  return computed(
    (): LiveDeckProps => ({
      ...sets.value,
      ...tracking.value,
      ...load.value,
      ...choices.value,
      ...equipment.value,
      ...guidance.value,
      ...callbacks,
    }),
  )
}
