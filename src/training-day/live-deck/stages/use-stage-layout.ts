import { computed } from 'vue'
import type { DeckCore } from '../core/use-deck-core'
import type { DeckTips } from './effort/use-deck-tips'
import type { RepetitionsStage } from './effort/use-repetitions-stage'
import type { RoundStage } from './rounds/use-round-stage'
import { areCommentsAllowed, type CardSituation, goalRowParts, offersTechniqueTips, showsRestBar } from './stage-layout'

export function useStageLayout(
  core: DeckCore,
  { rounds, repetitions, tips }: { rounds: RoundStage; repetitions: RepetitionsStage; tips: DeckTips },
) {
  const { props } = core
  const situation = computed<CardSituation>(() => ({
    stage: core.stage.value,
    supportsRir: props.supportsRir,
    suggestionsActive: props.suggestionsActive,
    hasWeight: props.supportsLoad && (core.activeCard.value?.weight ?? null) !== null,
    hasGoalRir: tips.goalRirName.value !== '',
    hasSuggestedRepetitions: repetitions.suggestedRepetitions.value !== null,
    timedRound: core.timedRound.value,
    timeOnlyBased: props.timeOnlyBased,
    distanceBased: props.distanceBased,
    weightedTimedRepetitions: core.weightedTimedRepetitions.value,
    guided: props.guidedRoundProtocol !== null,
    roundMode: core.roundMode.value,
    countingIn: rounds.countIn.active.value,
    clockInUse: core.clockInUse.value,
    durationConfirmed: core.durationConfirmed.value,
    roundDurationValid: rounds.roundDurationValid.value,
  }))

  return {
    goalRow: computed(() => goalRowParts(situation.value)),
    commentsAllowed: computed(() => core.cardKey.value !== null && areCommentsAllowed(situation.value)),
    /** Unseen, so that the figure does not jump when the count-in ends. */
    reservesCommentRow: computed(() => situation.value.countingIn && props.timeOnlyBased && !situation.value.guided),
    restBarShown: computed(() => showsRestBar(situation.value)),
    techniqueTipsOffered: computed(() => Boolean(props.techniqueCue) && offersTechniqueTips(situation.value)),
  }
}
