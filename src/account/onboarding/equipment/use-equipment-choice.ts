/*
 * Holds the working selection of the equipment question and keeps it in step with the ids in the
 * props, which the listeners are expected to update. Choosing a preset reports its key, takes over
 * its options and starts a timer that proceeds by itself; opening the list or toggling an option
 * cancels that timer. Two watchers carry changes in and out, and the comparison before each write
 * ends the exchange.
 */
import { computed, ref, watch } from 'vue'
import type {
  EquipmentBranch,
  EquipmentPresetOption,
  EquipmentSignalOption,
} from '@/services/catalog/onboarding/onboarding-options'
import {
  isEquipmentOption,
  isValidSignalSelection,
  noEquipmentOptionSelection,
  normalizeSignalSelection,
  presetOptionKeys,
  sameSignalSelection,
  toggleSignalOption,
} from '@/services/catalog/onboarding/signal-selection'
import { useTimer } from '@/services/scoped-effects'
import { autoAdvanceMs } from '../onboarding-steps'

export interface EquipmentChoiceProps {
  options: readonly EquipmentSignalOption[]
  presets: readonly EquipmentPresetOption[]
  branches: readonly EquipmentBranch[]
  selectedSignalIds: readonly string[]
  selectedPresetKey: string | null
}

export interface EquipmentChoiceListeners {
  onSelection(ids: string[]): void
  onPreset(key: string | null): void
  onNext(ids: string[]): void
  onDetailsOpened(): void
}

/** The options of one branch in its own order: the common ones, and those folded away under "more". */
function optionsOfBranch(branchId: string, options: readonly EquipmentSignalOption[]) {
  // An option without a position in this branch counts as 0, ahead of those with a positive one.
  const positionOf = (option: EquipmentSignalOption) => option.branchSortOrderByKey[branchId] ?? 0
  // The filter makes a new array, so sorting in place leaves the caller's options untouched.
  const members = options
    .filter((option) => option.branchKeys.includes(branchId))
    .sort((first, second) => positionOf(first) - positionOf(second))
  return {
    id: branchId,
    core: members.filter((option) => option.detailTier === 'core'),
    additional: members.filter((option) => option.detailTier === 'additional'),
  }
}

/** The equipment question: a preset, which moves on by itself, or options ticked by hand. */
export function useEquipmentChoice(props: Readonly<EquipmentChoiceProps>, listeners: EquipmentChoiceListeners) {
  // Finds the preset only if it opens its list for adjusting. Such a preset keeps its key while
  // its options are edited.
  const customizingPresetOf = (key: string | null) =>
    props.presets.find((preset) => preset.id === key && preset.opensCustomizationOnSelect)

  const advanceTimer = useTimer()
  const selection = ref(normalizeSignalSelection(props.selectedSignalIds))
  /** While set, only the branches that this preset has options in are shown. */
  const narrowingPreset = ref(customizingPresetOf(props.selectedPresetKey))
  // Decided once at setup: open for a preset with a list or for an earlier own selection, closed
  // for another preset or when nothing is chosen yet.
  const isCustomizing = ref(
    Boolean(narrowingPreset.value) || (props.selectedPresetKey === null && props.selectedSignalIds.length > 0),
  )
  const isAdditionalOpen = ref(false)

  const equipmentOptions = computed(() => props.options.filter(isEquipmentOption))
  const selectedIds = computed(() => new Set(selection.value))
  // Counts options rather than ids, so a selected id that is not an equipment option adds nothing.
  const selectedCount = computed(() => equipmentOptions.value.filter(({ id }) => selectedIds.value.has(id)).length)
  const isValid = computed(() => isValidSignalSelection(props.options, selection.value))
  const isOwnSelection = computed(() => props.selectedPresetKey === null && isCustomizing.value)

  function isVisible(branch: EquipmentBranch): boolean {
    const preset = narrowingPreset.value
    // One shared key is enough for a narrowing preset to show a branch, even one that is not
    // offered for an own selection.
    return preset ? branch.optionKeys.some((key) => preset.optionKeys.includes(key)) : branch.availableInCustomSelection
  }
  const visibleBranches = computed(() =>
    props.branches.filter(isVisible).map(({ id }) => optionsOfBranch(id, equipmentOptions.value)),
  )

  // Both directions compare in normalised form, or each would answer the other's echo for ever.
  watch(
    () => props.selectedSignalIds,
    (ids) => {
      if (!sameSignalSelection(ids, selection.value)) selection.value = normalizeSignalSelection(ids)
    },
  )
  watch(selection, (ids) => {
    if (!sameSignalSelection(ids, props.selectedSignalIds)) listeners.onSelection(normalizeSignalSelection(ids))
  })

  function proceed() {
    if (isValid.value) listeners.onNext([...selection.value])
  }

  function choosePreset(id: string) {
    // An unknown id changes nothing, and a wait that is already running goes on.
    if (!props.presets.some((preset) => preset.id === id)) return
    listeners.onPreset(id)
    selection.value = presetOptionKeys(props.presets, id)
    // The next step comes before anybody could look through a list.
    isCustomizing.value = false
    isAdditionalOpen.value = false
    // Starting again replaces the earlier wait: "gym" at 0 ms and "home" at 279 ms advance once,
    // at 559 ms.
    advanceTimer.start(autoAdvanceMs, proceed)
  }

  function customize() {
    advanceTimer.cancel()
    narrowingPreset.value = undefined
    isCustomizing.value = true
    listeners.onDetailsOpened()
  }

  function chooseOwnSelection() {
    listeners.onPreset(null)
    selection.value = []
    isAdditionalOpen.value = false
    customize()
  }

  function toggleOption(id: string) {
    advanceTimer.cancel()
    // Read before the key may be cleared below, since the last line still depends on it.
    const keepsPreset = Boolean(customizingPresetOf(props.selectedPresetKey))
    if (props.selectedPresetKey !== null && !keepsPreset) listeners.onPreset(null)
    const toggled = toggleSignalOption(props.options, selection.value, id)
    // Under "home", taking "bar" out of ["bar"] gives ["none"], which is an explicit answer.
    // Without such a preset the selection stays empty and the question unanswered.
    selection.value = toggled.length === 0 && keepsPreset ? noEquipmentOptionSelection(props.options) : toggled
  }

  return {
    selectedIds,
    selectedCount,
    isValid,
    isCustomizing,
    isOwnSelection,
    isAdditionalOpen,
    visibleBranches,
    choosePreset,
    chooseOwnSelection,
    customize,
    toggleOption,
    proceed,
  }
}
