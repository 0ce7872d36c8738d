/*
 * Puts a weight on the active card by three routes, a pressed choice, the number pad and the plate
 * guide, which meet in writeWeight. The pad reads and writes the card through typedWeight, so a
 * weight set from elsewhere reaches it by the same route. It is open only on the weight stage,
 * either because weights are entered by hand or because isCustomPadOpen was set.
 */
import { computed, nextTick, type Ref, ref, shallowRef, watch } from 'vue'
import { formatNumber, formatQuarterNumber } from '@/domain/units/number-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { DeckCore } from '../../core/use-deck-core'
import { useChoicePress } from '../use-choice-press'
import { useDeckPad } from '../use-deck-pad'
import type { WeightProposal } from './use-weight-proposal'

interface PlateGuideOpener {
  openPlateGuide: (options: { closePadOnClose: boolean }) => void
}

/** The ways a weight gets onto the card: picked, typed, or built in the plate guide. */
export function useWeightEntry(core: DeckCore, proposal: WeightProposal, isLoadConfirmed: Readonly<Ref<boolean>>) {
  const { activeCard } = core
  const choiceAfterPress = useChoicePress(core)
  const isCustomPadOpen = ref(false)
  const padComponent = shallowRef<PlateGuideOpener | null>(null)

  // The field is written before the suggestion snapshot is updated. It may be the add-on weight
  // instead of the plain one, and null takes the weight off the card.
  function writeWeight(weight: number | null) {
    core.move('weight-changed')
    core.updateActiveField(core.loadField.value, weight)
    core.updateSuggestionSnapshot()
  }

  function pickWeightChoice(pressedValue: number) {
    writeWeight(choiceAfterPress(pressedValue, proposal.chosenWeight.value))
  }

  // In manual entry a weight that is not confirmed reads as null: a card with 30 prefilled leaves
  // the pad empty. What is typed while the deck is busy is dropped.
  const typedWeight = computed({
    get: () => (core.manualWeightEntry.value && !isLoadConfirmed.value ? null : (activeCard.value?.weight ?? null)),
    set(weight) {
      if (!core.deckBusy.value) writeWeight(weight)
    },
  })

  function formatTypedWeight(weight: number | null): string {
    return (core.setupInUse.value?.kind === 'bar' ? formatQuarterNumber : formatNumber)(weight, currentLocale.value)
  }

  const pad = useDeckPad(core, {
    isOpen: computed(() => core.isOnStage('weight') && (core.manualWeightEntry.value || isCustomPadOpen.value)),
    defaultField: () => 'weight',
    fields: [
      {
        id: 'weight',
        value: typedWeight,
        allowDecimal: true,
        step: 0.5,
        decrementLabel: '-0,5',
        incrementLabel: '+0,5',
        secondaryStep: 1,
        secondaryDecrementLabel: '-1',
        secondaryIncrementLabel: '+1',
        placeholder: () => translate('drill.liveDeckCustomWeight'),
        suffix: core.weightUnitLabel,
        format: formatTypedWeight,
      },
    ],
  })

  // The profile's unit was changed on another phone. The logger keeps the load, and the pad shows it in the new unit.
  watch(core.weightUnit, () => void nextTick().then(() => pad.refresh('weight', false)))

  function openCustomWeightPad() {
    isCustomPadOpen.value = true
    void pad.focus('weight')
  }

  function closeCustomWeightPad() {
    isCustomPadOpen.value = false
  }

  // The offer is read before writing, since it turns null as soon as a weight is chosen.
  function takeTypedWeightOffer() {
    const offer = proposal.typedWeightOffer.value
    if (!offer || !activeCard.value || core.deckBusy.value || !core.isOnStage('weight')) return
    writeWeight(offer.weight)
    void pad.focus('weight')
  }

  // The same weight coming a second time must not count as another change.
  function applyPlateGuideWeight(weight: number) {
    if (proposal.chosenWeight.value === weight) return
    writeWeight(weight)
    void pad.focus('weight')
  }

  // The pad has to be rendered before padComponent is filled, hence the tick; if it still is null,
  // no guide opens.
  function openPlateGuidePicker() {
    openCustomWeightPad()
    void nextTick().then(() => padComponent.value?.openPlateGuide({ closePadOnClose: true }))
  }

  function openPlateGuideEquipmentSettings() {
    closeCustomWeightPad()
    core.logger.setupMenu.openSettingsFromDeck()
  }

  // typedWeightValid also asks whether the pad shows the stored number, so a text that differs
  // from the card's weight cannot be confirmed.
  return {
    pad,
    padComponent,
    typedWeightValid: computed(
      () => core.weightChosen.value && typedWeight.value !== null && pad.shows('weight', typedWeight.value),
    ),
    formatTypedWeight,
    writeWeight,
    pickWeightChoice,
    openCustomWeightPad,
    closeCustomWeightPad,
    takeTypedWeightOffer,
    applyPlateGuideWeight,
    openPlateGuidePicker,
    openPlateGuideEquipmentSettings,
  }
}
