/*
 * Works out what to offer before the lifter has chosen, from the suggestion snapshot and the last
 * work set. A suggestion of any form goes before the last weight, and both the button's offer and
 * the pad's offer end once chosenWeight is set. Everything is computed from the core, so clearing
 * the weight brings the proposal back.
 */
import { computed, type Ref } from 'vue'
import { isNonNegativeNumber } from '@/domain/basics/unknown-values'
import type { DeckCore } from '../../core/use-deck-core'
import { loadFieldRangeView, suggestedWeightInRange } from '../../core/value-rules'

/** What the weight stage proposes until a weight is chosen. */
export function useWeightProposal(core: DeckCore, choices: Readonly<Ref<readonly number[]>>) {
  const { activeCard } = core
  // A weight on the card counts only once core says it was chosen. Zero is a choice too, so test
  // against null.
  const chosenWeight = computed(() => (core.weightChosen.value ? (activeCard.value?.weight ?? null) : null))
  const isOpen = computed(() => chosenWeight.value === null)

  const suggestion = computed(() => {
    const snapshot = core.suggestionSnapshot.value
    return {
      suggestedWeight: snapshot?.suggestedWeight ?? null,
      suggestedMin: snapshot?.suggestedWeightMin ?? null,
      suggestedMax: snapshot?.suggestedWeightMax ?? null,
    }
  })

  // A warm-up gets no proposal from the last work set.
  const lastWorkWeight = computed(() => {
    const applies = core.supportsLoad.value && !activeCard.value?.warmup
    return applies && isNonNegativeNumber(core.previousWorkSetWeight.value) ? core.previousWorkSetWeight.value : null
  })
  // One end of a range is enough to silence the last weight: with a minimum of 40 and 55 lifted
  // last, this is null and 40 is offered.
  const previousWeightProposal = computed(() =>
    Object.values(suggestion.value).some(isNonNegativeNumber) ? null : lastWorkWeight.value,
  )

  // The suggestion is fitted to its range and to the weights on offer: 70 with a range of 60 to 65
  // becomes 62.5.
  const suggestedWeightChoice = computed(() => {
    if (core.manualWeightEntry.value || !isOpen.value) return null
    return (
      previousWeightProposal.value ?? suggestedWeightInRange({ ...suggestion.value, availableWeights: choices.value })
    )
  })

  // Passed as unconfirmed and unselected, so the range describes the suggestion whatever is on the
  // card.
  const suggestedRange = computed(() => {
    const { suggestedWeight: suggestedValue, ...ends } = suggestion.value
    return loadFieldRangeView({ confirmed: false, selectedValue: null, suggestedValue, ...ends }).range
  })

  /**
   * Spares the lifter the typing. After a long break, less than the last time may be suggested, and after a failed set
   * nothing but the body.
   */
  const typedWeightOffer = computed(() => {
    // With 5 suggested and 10 lifted last, the offer is 5 and isLast is false. A suggested 0 is
    // kept as well, since only null falls through to the last weight.
    if (!core.manualWeightEntry.value || !isOpen.value) return null
    const weight = suggestion.value.suggestedWeight ?? lastWorkWeight.value
    return weight === null ? null : { weight, isLast: weight === lastWorkWeight.value }
  })

  return {
    chosenWeight,
    previousWeightProposal,
    suggestedWeightChoice,
    suggestedRange,
    displayedWeight: computed(() => chosenWeight.value ?? suggestedWeightChoice.value),
    /** Where the grid looks while nothing is chosen. */
    proposedFocus: computed(() => previousWeightProposal.value ?? suggestion.value.suggestedWeight),
    typedWeightOffer,
    showsCapacity: computed(
      () =>
        core.guidanceMode.mode.value === 'free' &&
        !core.suggestionsActive.value &&
        isOpen.value &&
        previousWeightProposal.value === null &&
        core.capacityRepLoadOptions.value.length > 0,
    ),
  }
}

export type WeightProposal = ReturnType<typeof useWeightProposal>
