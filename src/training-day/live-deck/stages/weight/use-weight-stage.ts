import { computed, watch } from 'vue'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { DeckCore } from '../../core/use-deck-core'
import { equipmentValuePresenter } from '../../core/value-presenter'
import { hasWeightChoice, type LoadFieldRange } from '../../core/value-rules'
import { noValue } from '../hero-figure'
import { usePlateAlternatives } from './use-plate-alternatives'
import { useWeightEntry } from './use-weight-entry'
import { useWeightChoices, useWeightPages } from './use-weight-pages'
import { useWeightProposal } from './use-weight-proposal'
import { type WeighedEquipment, weightTextOf } from './weight-texts'

export function useWeightStage(core: DeckCore) {
  const choices = useWeightChoices(core)
  const proposal = useWeightProposal(core, choices)
  const pages = useWeightPages(core, choices, proposal)
  const entry = useWeightEntry(core, proposal, pages.isLoadConfirmed)
  const { chosenWeight, suggestedWeightChoice, suggestedRange } = proposal

  // The weight that was typed comes up among the choices, beside the next lighter and heavier one. Once a weight is
  // cleared, the suggestion does.
  watch([entry.pad.isOpen, chosenWeight], ([isOpen, weight], [wasOpen, weightBefore]) => {
    const isCleared = weight === null && weightBefore !== null
    if (isOpen || !(wasOpen || isCleared) || !core.isOnStage('weight')) return
    core.logger.deckRecord.patch({ weightPage: pages.focusWeightPage.value })
  })

  const presenter = computed(() =>
    equipmentValuePresenter({
      inputItemCount: core.inputItemCount.value,
      physicalItemCount: core.physicalEquipmentCount.value,
      equipmentUnit: core.weightUnit.value,
      profileUnit: core.profileWeightUnit.value,
      setup: core.setupInUse.value,
      locale: currentLocale.value,
    }),
  )
  const equipment = computed<WeighedEquipment>(() => ({
    inputItemCount: core.inputItemCount.value,
    physicalEquipmentCount: core.physicalEquipmentCount.value,
    // The lifter's own equipment is drawn as the kind that it is filed under, but not called so.
    loadVisualKind: core.logger.loggerDrill.drill.value?.customEquipment ? null : core.loadVisualKind.value,
    relativeLoad: core.relativeLoad.value,
    loadField: core.loadField.value,
  }))
  const textOf = (weight: number | LoadFieldRange | null) => weightTextOf(weight, equipment.value, presenter.value)

  const loadFieldLabel = computed(() =>
    translate(core.loadField.value === 'addonWeight' ? 'drill.setTableAdditionalWeight' : 'drill.weight'),
  )

  const hasNothingToGoBy = computed(
    () => !core.hasHistory.value && suggestedWeightChoice.value === null && !suggestedRange.value,
  )
  const heading = computed(() => {
    if (entry.pad.isOpen.value || chosenWeight.value !== null) return loadFieldLabel.value
    if (proposal.previousWeightProposal.value !== null) return translate('drill.liveDeckPreviousWorkSet')
    if (proposal.showsCapacity.value) return translate('drill.liveDeckCapacityHeading')
    return translate(hasNothingToGoBy.value ? 'drill.liveDeckNoHistory' : 'drill.setLoggerSuggestedWeight')
  })
  /** For who does the exercise for the first time, and can't know which weight is meant. */
  const firstWeightAdvice = computed(() => {
    if (!hasNothingToGoBy.value) return ''
    // The less weight there is on an assisted machine, the harder it gets.
    const isLight = core.activeCard.value?.warmup && core.relativeLoad.value !== 'assistance'
    return translate(isLight ? 'drill.selectLightStartWeight' : 'drill.setLoggerGoalFreeSuggestionRirNoLoad')
  })

  const mainValue = computed(() => {
    const range = suggestedRange.value
    const isSpan = chosenWeight.value === null && range !== null && range.min !== range.max
    return textOf(isSpan ? range : proposal.displayedWeight.value)
  })

  const weightConfirmLabel = computed(() => {
    if (chosenWeight.value !== null) return translate('drill.liveDeckPerformSet')
    const offered = textOf(suggestedWeightChoice.value)
    return offered
      ? translate('drill.liveDeckSelectSuggestedWeight', { weight: offered.inline })
      : translate('drill.liveDeckSelectWeight')
  })

  const weightConfirmEnabled = computed(() =>
    core.manualWeightEntry.value
      ? entry.typedWeightValid.value
      : hasWeightChoice({ hasChosenWeight: chosenWeight.value !== null, suggestedWeight: suggestedWeightChoice.value }),
  )

  const cardWeight = computed(() => core.activeCard.value?.weight ?? null)
  /** The card's weight as the later stages recall it. */
  const weightFact = computed(() => {
    const text = textOf(cardWeight.value)
    return { label: loadFieldLabel.value, value: text?.primary ?? noValue, detail: text?.total || text?.otherUnit }
  })

  /** While no weight is chosen, a press only picks the offered one; the next press confirms it. */
  function confirmWeight() {
    if (!core.activeCard.value || core.deckBusy.value || (core.manualWeightEntry.value && !weightConfirmEnabled.value))
      return
    if (chosenWeight.value === null) {
      if (suggestedWeightChoice.value !== null) entry.writeWeight(suggestedWeightChoice.value)
      return
    }
    if (!core.logger.setRegistration.acceptsLoad()) return
    const goOn = () => core.move('weight-confirmed')
    // The last weight may have been lifted in another gym, so the equipment here learns nothing from it.
    if (chosenWeight.value === proposal.previousWeightProposal.value) goOn()
    else core.logger.presetOffer.leaveLoadField(goOn)
  }

  return {
    ...proposal,
    ...pages,
    ...entry,
    ...usePlateAlternatives(core, proposal),
    presenter,
    heading,
    firstWeightAdvice,
    mainValue,
    weightFact,
    weightConfirmLabel,
    weightConfirmEnabled,
    equipment,
    confirmWeight,
  }
}

export type WeightStage = ReturnType<typeof useWeightStage>
