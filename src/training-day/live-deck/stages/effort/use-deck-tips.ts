import { computed, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import { rirTargetLabel } from '@/training-day/set-logger/rir/rir-target-label'
import { formatRirLabel, formatRirMidpointLabel, goalRirLabel, rirMidpoint } from '@/widgets/sets/rir-labels'
import type { DeckCore } from '../../core/use-deck-core'
import type { RirStage } from './use-rir-stage'

/** "stage" explains the effort target, "feeling" the RIR that was chosen. */
type TipId = 'stage' | 'feeling'

interface Tip {
  title: string
  paragraphs: string[]
}

/** What the coach says about effort. */
export function useDeckTips(core: DeckCore, { selectedRir, isRirHelpOpen }: RirStage) {
  const openTipId = ref<TipId | null>(null)

  const goal = computed(() => {
    const snapshot = core.suggestionSnapshot.value
    return {
      min: snapshot?.suggestedRirMin ?? snapshot?.targetRir,
      max: snapshot?.suggestedRirMax ?? snapshot?.targetRir,
    }
  })
  const goalRir = computed(() => rirMidpoint(goal.value.min, goal.value.max))
  const goalRirName = computed(() =>
    formatRirMidpointLabel(goal.value.min, goal.value.max, { variant: 'name', translate }),
  )

  const feelingOf = (rir: number | null) =>
    core.supportsRir.value && rir !== null ? rirTargetLabel(core.drill.value?.rirGuidanceKey, rir, rir, translate) : ''

  function effortTip(): Tip | null {
    const { min, max } = goal.value
    const rir = formatRirMidpointLabel(min, max)
    if (!rir) return null
    const paragraphs = core.supportsRir.value
      ? [goalRirLabel(min, max, translate), feelingOf(rirMidpoint(min, max))]
      : []
    return {
      title:
        rir === '1'
          ? translate('drill.liveDeckEffortGoalOneRep')
          : translate('session.programRirTargetHelpTitle', { rir }),
      paragraphs: paragraphs.filter(Boolean),
    }
  }

  const feelingTip = computed<Tip | null>(() => {
    const text = feelingOf(selectedRir.value)
    if (!text || selectedRir.value === null) return null
    return { title: translate('drill.rirFeelingHelp', { rir: formatRirLabel(selectedRir.value) }), paragraphs: [text] }
  })

  const openTip = computed(() => {
    if (openTipId.value === null) return null
    return openTipId.value === 'stage' ? effortTip() : feelingTip.value
  })

  function closeTip() {
    openTipId.value = null
  }

  function toggleTip(id: TipId) {
    openTipId.value = openTipId.value === id ? null : id
  }

  watch([core.liveDeckContextKey, core.isActive, core.techniqueCue, core.cardKey, core.stage, isRirHelpOpen], closeTip)

  return { goalRir, goalRirName, feelingTip, openTip, openTipId, toggleTip, closeTip }
}

export type DeckTips = ReturnType<typeof useDeckTips>
