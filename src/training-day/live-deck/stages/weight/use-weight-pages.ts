import { computed, type Ref, ref, watch } from 'vue'
import type { DeckCore } from '../../core/use-deck-core'
import type { WeightProposal } from './use-weight-proposal'
import {
  sortedUniqueWeights,
  weightChoicePage,
  weightPageFocus,
  weightPageForValue,
  weightPageStart,
} from './weight-choices'

const weightGridRows = 3
const unmeasuredColumns = 3
const maxColumns = 4

/** The weights offered as buttons. The list keeps its identity until a weight in it changes. */
export function useWeightChoices({ weightOptions }: DeckCore) {
  return computed<readonly number[]>((former) => {
    const offered = sortedUniqueWeights(weightOptions.value.quickChoices)
    const isSame = former?.length === offered.length && offered.every((weight, index) => weight === former[index])
    return isSame ? former : offered
  })
}

/** Which page of the choices is up. */
export function useWeightPages(core: DeckCore, choices: Readonly<Ref<readonly number[]>>, proposal: WeightProposal) {
  const { activeCard } = core
  const columns = ref<number | null>(null)
  const pageSize = computed(() => weightGridRows * (columns.value ?? unmeasuredColumns))
  const startOf = (index: number) => weightPageStart(choices.value.length, index, pageSize.value)
  const pageStart = computed(() => startOf(core.viewState.value.weightPage))
  const pageAt = (start: number) => weightChoicePage(choices.value, start, pageSize.value)
  const visibleChoices = computed(() => pageAt(pageStart.value))
  const isLoadConfirmed = computed(() => activeCard.value?.confirmedFields.includes(core.loadField.value) ?? false)

  const focusWeight = computed(() =>
    weightPageFocus({
      followsPlannedSet: !core.suggestionsActive.value,
      selectedWeight: activeCard.value?.weight ?? null,
      selectedWeightConfirmed: isLoadConfirmed.value,
      suggestedWeight: proposal.proposedFocus.value,
    }),
  )
  /** Where nothing is known, the one that the warm-up was chosen on stays up. */
  const focusWeightPage = computed(() => {
    if (focusWeight.value === null) return pageStart.value
    return weightPageForValue(choices.value, focusWeight.value, pageSize.value)
  })

  /** Empty where there is no page on that side. */
  function neighbourPage(direction: -1 | 1): number[] {
    const start = startOf(pageStart.value + direction * pageSize.value)
    return start === pageStart.value ? [] : pageAt(start)
  }

  function stepWeightPage(direction: -1 | 1) {
    core.logger.deckRecord.patch({ weightPage: startOf(pageStart.value + direction * pageSize.value) })
  }

  /** The weight that must stay in sight when the pages are cut anew. */
  function anchorWeight(): number | null {
    const wanted = proposal.chosenWeight.value ?? focusWeight.value
    const isFirstLook = columns.value === null && isLoadConfirmed.value
    if (wanted !== null && (isFirstLook || visibleChoices.value.includes(wanted))) return wanted
    return choices.value[core.viewState.value.weightPage] ?? visibleChoices.value[0] ?? null
  }

  function setGridColumns(count: number) {
    if (count < 1 || count > maxColumns || count === columns.value) return
    const anchor = anchorWeight()
    columns.value = count
    core.logger.deckRecord.patch({ weightPage: weightPageForValue(choices.value, anchor, pageSize.value) })
  }

  // Only on the stage, since the list takes long to work out.
  watch(
    () => (core.isOnStage('weight') ? { choices: choices.value, unit: core.weightUnit.value } : null),
    (now, before) => {
      const isOther = now && before && (now.choices !== before.choices || now.unit !== before.unit)
      if (isOther) core.logger.deckRecord.patch({ weightPage: focusWeightPage.value })
    },
  )

  return { visibleChoices, isLoadConfirmed, focusWeightPage, neighbourPage, stepWeightPage, setGridColumns }
}
