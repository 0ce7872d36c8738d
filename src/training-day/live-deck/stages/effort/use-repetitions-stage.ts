import { computed, ref, watch } from 'vue'
import { isWholeNumber } from '@/domain/basics/unknown-values'
import { setInputLimits } from '@/domain/sets/validation/set-input'
import { formatRange } from '@/domain/units/range-format'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { RestState } from '@/training-day/rest/rest-status'
import type { CardSuggestion } from '@/training-day/set-logger/suggestions/card-types'
import type { DeckCore } from '../../core/use-deck-core'
import type { Registration } from '../../flow/use-registration'
import { useDeckPad } from '../use-deck-pad'

/** "8–10", or one number where the range has only one. */
function suggestedRepetitionsText(
  suggestion: Pick<CardSuggestion, 'suggestedRepetitionsMin' | 'suggestedRepetitionsMax'> | null,
): string | null {
  const { suggestedRepetitionsMin: min, suggestedRepetitionsMax: max } = suggestion ?? {}
  return formatRange(min, max, currentLocale.value) || null
}

/** While the rest counts, its timer takes the keypad's place. */
function useLargeRestTimer({ stage }: DeckCore) {
  const largeRestTimerOpen = ref(false)
  let lastStatus: RestState = 'neutral'

  function applyRestStatus(status: RestState) {
    lastStatus = status
    if (stage.value === 'repetitions' && status !== 'elapsed') largeRestTimerOpen.value = status === 'counting'
  }

  function openLargeRestTimer() {
    if (stage.value === 'repetitions') largeRestTimerOpen.value = true
  }

  watch(stage, () => {
    largeRestTimerOpen.value = stage.value === 'repetitions' && lastStatus === 'counting'
  })

  return { largeRestTimerOpen, applyRestStatus, openLargeRestTimer }
}

export function useRepetitionsStage(core: DeckCore, { registerActiveWithSummary }: Registration) {
  const { activeCard, deckBusy } = core
  const rest = useLargeRestTimer(core)
  const isRepetitionPadWanted = ref(true)
  const isOnStage = computed(() => core.isOnStage('repetitions'))

  const repetitions = computed({
    get: () => (activeCard.value?.confirmedFields.includes('repetitions') ? activeCard.value.repetitions : null),
    set(value) {
      if (deckBusy.value) return
      core.move('repetitions-changed')
      core.updateActiveField('repetitions', value)
    },
  })

  watch([isOnStage, core.cardKey, core.liveDeckContextKey], () => {
    if (isOnStage.value) isRepetitionPadWanted.value = true
  })

  const repetitionsPad = useDeckPad(core, {
    isOpen: computed(
      () =>
        isOnStage.value && isRepetitionPadWanted.value && (core.hasTimedFields.value || !rest.largeRestTimerOpen.value),
    ),
    defaultField: () => 'repetitions',
    fields: [{ id: 'repetitions', value: repetitions, placeholder: () => translate('drill.repetitions'), min: 0 }],
  })

  const repetitionsValid = computed(() => {
    const count = repetitions.value
    const isInRange = isWholeNumber(count) && count >= 1 && count <= setInputLimits.repetitions
    return isInRange && repetitionsPad.shows('repetitions', count)
  })
  const canAdvanceRepetitions = computed(() => core.repetitionsChosen.value && repetitionsValid.value)

  function advanceRepetitions() {
    if (deckBusy.value || !canAdvanceRepetitions.value) return
    core.move('repetitions-confirmed')
    if (!core.supportsRir.value) void registerActiveWithSummary()
  }

  function registerReps() {
    rest.largeRestTimerOpen.value = false
    isRepetitionPadWanted.value = true
    void repetitionsPad.focus('repetitions')
  }

  function closeRepetitionPad() {
    if (!deckBusy.value && !core.supportsRir.value) isRepetitionPadWanted.value = false
  }

  return {
    ...rest,
    showsLargeRestTimer: computed(() => rest.largeRestTimerOpen.value && !core.hasTimedFields.value),
    suggestedRepetitions: computed(() => suggestedRepetitionsText(core.suggestionSnapshot.value)),
    repetitionsPad,
    isRepetitionPadWanted,
    repetitionsValid,
    canAdvanceRepetitions,
    advanceRepetitions,
    registerReps,
    closeRepetitionPad,
  }
}

export type RepetitionsStage = ReturnType<typeof useRepetitionsStage>
