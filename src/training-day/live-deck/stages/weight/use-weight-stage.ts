import { computed, watch } from 'vue'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { DeckFlowCalls } from '../../core/stage-controls'
import type { DeckCore } from '../../core/use-deck-core'
import { equipmentValuePresenter } from '../../core/value-presenter'
import { hasWeightChoice, type LoadFieldRange } from '../../core/value-rules'
import { noValue } from '../hero-figure'
import { usePlateAlternatives } from './use-plate-alternatives'
import { useWeightEntry } from './use-weight-entry'
import { useWeightChoices, useWeightPages } from './use-weight-pages'
import { useWeightProposal, type WeightProposal } from './use-weight-proposal'
import { weightTextOf } from './weight-texts'

/** The set logger draws the plate guides for the weight on show, so it is told which that is. */
function reportToLogger({ props, emit, cardKey }: DeckCore, { displayedWeight }: WeightProposal) {
  watch(
    [() => props.contextKey, cardKey, () => props.weightUnit, displayedWeight],
    ([contextKey, key, weightUnit, value]) =>
      emit('weightDisplayChange', { contextKey, cardKey: key, weightUnit, value }),
    { immediate: true },
  )
  watch(
    () => props.canOpenPlateGuide,
    (isActionable) => emit('plateGuideActionableChange', isActionable),
    { immediate: true },
  )
}

export function useWeightStage(core: DeckCore, flow: DeckFlowCalls) {
  const { props } = core
  const { choices, refreshWeightChoices } = useWeightChoices(core)
  const proposal = useWeightProposal(core, choices)
  const pages = useWeightPages(core, choices, proposal)
  const entry = useWeightEntry(core, proposal, pages.isLoadConfirmed)
  const { chosenWeight, suggestedWeightChoice, suggestedRange } = proposal

  const presenter = computed(() =>
    equipmentValuePresenter({
      inputItemCount: props.inputItemCount,
      physicalItemCount: props.physicalEquipmentCount,
      equipmentUnit: props.weightUnit,
      profileUnit: props.profileWeightUnit,
      setup: props.equipmentLoadSetup,
      locale: currentLocale.value,
    }),
  )
  const textOf = (weight: number | LoadFieldRange | null) => weightTextOf(weight, props, presenter.value)

  const loadFieldLabel = computed(() =>
    translate(props.loadField === 'addonWeight' ? 'drill.setTableAdditionalWeight' : 'drill.weight'),
  )

  const heading = computed(() => {
    if (entry.pad.isOpen.value || chosenWeight.value !== null) return loadFieldLabel.value
    if (proposal.previousWeightProposal.value !== null) return translate('drill.liveDeckPreviousWorkSet')
    if (proposal.showsCapacity.value) return translate('drill.liveDeckCapacityHeading')
    const hasNothingToGoBy = !props.hasHistory && suggestedWeightChoice.value === null && !suggestedRange.value
    return translate(hasNothingToGoBy ? 'drill.liveDeckNoHistory' : 'drill.setLoggerSuggestedWeight')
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
    props.manualWeightEntry
      ? entry.typedWeightValid.value
      : hasWeightChoice({ hasChosenWeight: chosenWeight.value !== null, suggestedWeight: suggestedWeightChoice.value }),
  )

  const cardWeight = computed(() => core.activeCard.value?.weight ?? null)
  /** The card's weight as the later stages recall it. */
  const weightFact = computed(() => {
    const text = textOf(cardWeight.value)
    return { label: loadFieldLabel.value, value: text?.primary ?? noValue, detail: text?.total || text?.otherUnit }
  })

  reportToLogger(core, proposal)

  return {
    ...proposal,
    ...pages,
    ...entry,
    ...usePlateAlternatives(core),
    presenter,
    heading,
    mainValue,
    weightFact,
    weightConfirmLabel,
    weightConfirmEnabled,
    refreshWeightChoices,
    confirmWeight: flow.confirmWeight,
  }
}

export type WeightStage = ReturnType<typeof useWeightStage>
