import { computed, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { DeckCore } from '../../core/use-deck-core'
import { useDeckPad } from '../use-deck-pad'

export function useDistanceEntry(core: DeckCore) {
  const { activeCard } = core
  const isWanted = ref(false)
  const isOnStage = computed(() => core.isOnStage('distance'))

  const meters = computed({
    get: () => (activeCard.value?.confirmedFields.includes('meter') ? activeCard.value.meter : null),
    set(value) {
      if (!core.deckBusy.value) core.updateActiveField('meter', value)
    },
  })

  watch(
    [isOnStage, core.cardKey, core.liveDeckContextKey],
    () => {
      isWanted.value = isOnStage.value
    },
    { immediate: true },
  )

  const distancePad = useDeckPad(core, {
    isOpen: computed(() => isOnStage.value && isWanted.value),
    defaultField: () => 'meter',
    fields: [
      {
        id: 'meter',
        value: meters,
        placeholder: () => translate('drill.meters'),
        suffix: 'm',
        allowDecimal: true,
        step: 1,
        incrementLabel: '+1',
        decrementLabel: '-1',
      },
    ],
  })

  function openDistancePad() {
    if (core.deckBusy.value || !isOnStage.value) return
    isWanted.value = true
    void distancePad.focus('meter')
  }

  function closeDistancePad() {
    isWanted.value = false
  }

  return {
    distancePad,
    distanceValid: computed(
      () => meters.value !== null && meters.value > 0 && distancePad.shows('meter', meters.value),
    ),
    openDistancePad,
    closeDistancePad,
  }
}
