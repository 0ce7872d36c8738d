import { computed, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { DeckFlowCalls } from '../../core/stage-controls'
import type { DeckCore } from '../../core/use-deck-core'
import { confirmedRirValue } from '../../core/value-rules'
import { toggleChoice } from '../toggle-choice'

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

export function useRirStage(core: DeckCore, flow: DeckFlowCalls) {
  const { props, activeCard, deckBusy } = core
  const help = useRirHelp()
  const isRirSkipped = ref(false)

  const selectedRir = computed(() =>
    confirmedRirValue({
      confirmed: activeCard.value?.confirmedFields.includes('rir') ?? false,
      value: activeCard.value?.rir ?? null,
    }),
  )
  const rirAnswered = computed(() => selectedRir.value !== null || isRirSkipped.value)

  const registerRirLabel = computed(() => {
    if (selectedRir.value !== null)
      return translate(props.editingSetKey === null ? 'drill.logSetAction' : 'common.save')
    return translate(isRirSkipped.value ? 'drill.liveDeckRegisterSetWithoutRir' : 'drill.liveDeckSelectRir')
  })

  // The stop reason goes first: a set with both a RIR and a skip is refused.
  function setRir(value: number | null) {
    if (deckBusy.value) return
    isRirSkipped.value = false
    props.updateActiveField('stopReason', null)
    props.updateActiveField('painMuscleGroupIds', [])
    props.updateActiveField('rir', value)
  }

  function pickRir(pressedValue: number) {
    setRir(toggleChoice({ currentValue: selectedRir.value, choiceMade: selectedRir.value !== null, pressedValue }))
  }

  function takeRirFromHelp(value: number) {
    help.closeRirHelp()
    setRir(value)
  }

  function chooseSkippedRir() {
    help.closeRirHelp()
    isRirSkipped.value = true
    props.updateActiveField('rir', null)
    props.updateActiveField('stopReason', 'skip_rir')
    props.updateActiveField('painMuscleGroupIds', [])
  }

  async function registerRir() {
    const card = activeCard.value
    if (!card || deckBusy.value || !rirAnswered.value) return
    if (selectedRir.value !== null && card.rir !== selectedRir.value) props.updateActiveField('rir', selectedRir.value)
    if (await core.renderedInSameContext()) await flow.registerActiveWithSummary()
  }

  function forgetCard() {
    help.closeRirHelp()
    isRirSkipped.value = false
  }

  core.onChoicesReset(forgetCard)
  watch(() => props.contextKey, forgetCard)
  watch(core.stage, help.closeRirHelp)

  return {
    ...help,
    isRirSkipped,
    selectedRir,
    rirAnswered,
    registerRirLabel,
    pickRir,
    takeRirFromHelp,
    chooseSkippedRir,
    registerRir,
  }
}

export type RirStage = ReturnType<typeof useRirStage>
