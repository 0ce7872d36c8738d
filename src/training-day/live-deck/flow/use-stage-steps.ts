import { computed } from 'vue'
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'
import type { EntryStage } from '@/training-day/set-logger/core/view-state'
import type { DeckCore } from '../core/use-deck-core'
import type { DeckStages } from '../stages/use-deck-stages'

const stageLabelKeys = {
  weight: 'drill.liveDeckStageWeight',
  duration: 'drill.liveDeckStageStart',
  repetitions: 'drill.liveDeckStageRepetitions',
  distance: 'drill.liveDeckStageDistance',
  rir: 'drill.liveDeckStageRir',
} as const satisfies Record<EntryStage, MessageKey>

export interface StageTab {
  stage: EntryStage
  label: string
  isPassed: boolean
  isCurrent: boolean
  isAvailable: boolean
}

/** The steps of the open card, to go back and forth between. */
export function useStageSteps(core: DeckCore, { weight, rounds }: Pick<DeckStages, 'weight' | 'rounds'>) {
  /** Empty where there is nothing to step through. */
  const stageTabs = computed<StageTab[]>(() => {
    const current = core.stage.value
    const steps = core.stages.value
    if (current === 'summary' || (steps.length === 1 && !core.timeOnly.value)) return []
    const currentIndex = steps.indexOf(current)
    return steps.map((stage, index) => ({
      stage,
      label: translate(stageLabelKeys[stage]),
      isPassed: index < currentIndex,
      isCurrent: index === currentIndex,
      isAvailable: core.isStageOpen(stage),
    }))
  })

  function jumpToStage(stage: EntryStage) {
    if (!core.isStageOpen(stage)) return
    if (stage === 'weight') weight.closeCustomWeightPad()
    if (stage === 'duration' || stage === 'distance') rounds.closeDurationPad()
    if (stage === 'duration') rounds.closeDistancePad()
    if (stage === 'repetitions') core.freezeSuggestionSnapshot()
    core.move({ goTo: stage })
  }

  return { stageTabs, jumpToStage }
}
