import { computed, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { DeckCore } from '../../core/use-deck-core'
import { confirmedRirValue } from '../../core/value-rules'
import { useChoicePress } from '../use-choice-press'

function useRirHelp() {
  const isRirHelpOpen = ref(false)
  const isRirGuideOpen = ref(false)
  return {
    isRirHelpOpen,
    isRirGuideOpen,
    openRirHelp() {
      isRirHelpOpen.value = true
    },
    openRirGuide() {
      isRirGuideOpen.value = true
    },
    closeRirGuide() {
      isRirGuideOpen.value = false
    },
    /** Also the guide, which may lie over it. */
    closeRirHelp() {
      isRirHelpOpen.value = false
      isRirGuideOpen.value = false
    },
  }
}

export function useRirStage(core: DeckCore) {
  const { activeCard, deckBusy } = core
  const help = useRirHelp()
  const choiceAfterPress = useChoicePress(core)
  const isRirSkipped = computed(() => activeCard.value?.stopReason === 'skip_rir')

  const selectedRir = computed(() =>
    confirmedRirValue({
      confirmed: activeCard.value?.confirmedFields.includes('rir') ?? false,
      value: activeCard.value?.rir ?? null,
    }),
  )
  const rirAnswered = computed(() => selectedRir.value !== null || isRirSkipped.value)

  const registerRirLabel = computed(() => {
    if (selectedRir.value !== null) return translate('drill.logSetAction')
    return translate(isRirSkipped.value ? 'drill.liveDeckRegisterSetWithoutRir' : 'drill.liveDeckSelectRir')
  })

  // The stop reason goes first: a set with both a RIR and a skip is refused.
  function setRir(value: number | null) {
    if (deckBusy.value) return
    core.updateActiveField('stopReason', null)
    core.updateActiveField('painMuscleGroupIds', [])
    core.updateActiveField('rir', value)
  }

  function pickRir(pressedValue: number) {
    if (!deckBusy.value) setRir(choiceAfterPress(pressedValue, selectedRir.value))
  }

  function takeRirFromHelp(value: number) {
    help.closeRirHelp()
    setRir(value)
  }

  function chooseSkippedRir() {
    help.closeRirHelp()
    core.updateActiveField('rir', null)
    core.updateActiveField('stopReason', 'skip_rir')
    core.updateActiveField('painMuscleGroupIds', [])
  }

  watch([core.liveDeckContextKey, core.cardKey, core.stage], help.closeRirHelp)

  return {
    ...help,
    isRirSkipped,
    selectedRir,
    rirAnswered,
    registerRirLabel,
    pickRir,
    takeRirFromHelp,
    chooseSkippedRir,
  }
}

export type RirStage = ReturnType<typeof useRirStage>
