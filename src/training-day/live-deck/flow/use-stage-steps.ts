import { computed } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { EntryStage } from '../core/deck-types'
import type { StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import {
  deckStageSteps,
  isStageAvailable,
  type StagePlan,
  type StageProgress,
  stageAfterWeight,
  stageLabelKeys,
} from './stage-rules'

export interface StageTab {
  stage: EntryStage
  label: string
  isPassed: boolean
  isCurrent: boolean
  isAvailable: boolean
}

export function stagePlanOf({ props, timedRound, durationStageRequired }: DeckCore): StagePlan {
  const { supportsLoad, supportsRir, timeOnlyBased, distanceBased } = props
  return {
    supportsLoad,
    supportsRir,
    timeOnlyBased,
    distanceBased,
    timedRound: timedRound.value,
    durationStageRequired: durationStageRequired.value,
  }
}

/** Moves between the stages of the open card. */
export function useStageSteps(core: DeckCore, { weight, rounds }: StageControls) {
  const { props } = core
  const progress = computed<StageProgress>(() => ({
    ...stagePlanOf(core),
    hasCard: core.cardKey.value !== null,
    stage: core.stage.value,
    weightStepDone: core.weightStepDone.value,
    repetitionsStepDone: core.repetitionsStepDone.value,
    roundDurationValid: rounds.roundDurationValid.value,
    clockInUse: core.clockInUse.value,
  }))

  /** Empty where there is nothing to step through. */
  const stageTabs = computed<StageTab[]>(() => {
    const deck = progress.value
    const steps = deckStageSteps(deck)
    if (deck.stage === 'summary' || (steps.length === 1 && !deck.timeOnlyBased)) return []
    const currentIndex = steps.indexOf(deck.stage)
    return steps.map((stage, index) => ({
      stage,
      label: translate(stageLabelKeys[stage]),
      isPassed: index < currentIndex,
      isCurrent: index === currentIndex,
      isAvailable: isStageAvailable(stage, deck),
    }))
  })

  function jumpToStage(stage: EntryStage) {
    if (!isStageAvailable(stage, progress.value)) return
    if (stage === 'duration' || stage === 'distance') rounds.closeDurationPad()
    if (stage === 'duration') rounds.closeDistancePad()
    if (stage === 'repetitions') core.freezeSuggestionSnapshot()
    core.patchViewState({ stage })
  }

  /** While no weight is chosen, a press only picks the offered one; the next press confirms it. */
  async function confirmWeight() {
    const card = core.activeCard.value
    if (!card || core.deckBusy.value || (props.manualWeightEntry && !weight.weightConfirmEnabled.value)) return
    if (!core.weightChosen.value || card.weight === null) {
      const offered = weight.suggestedWeightChoice.value
      if (offered !== null) weight.pickWeightChoice(offered)
      return
    }
    if (!card.confirmedFields.includes(props.loadField)) props.updateActiveField(props.loadField, card.weight)
    core.weightStepDone.value = true
    if (!(await core.renderedInSameContext()) || core.cardKey.value !== card.key) return
    core.updateSuggestionSnapshot()
    core.repetitionsChosen.value = core.cardChoices.value.repetitionChoiceMade
    core.patchViewState({ stage: stageAfterWeight(progress.value) })
  }

  return { stageTabs, jumpToStage, confirmWeight }
}
