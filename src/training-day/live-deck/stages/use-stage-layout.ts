/*
 * Gathers the state of the card, the round and the tips into one computed situation, from which
 * the plain functions of the stage layout decide what stands on the card. Reactive reading stays
 * here, so those functions work on simple objects and can be tested without a deck. When a source
 * changes, the situation is recomputed and the flags follow.
 */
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
  // The refs must be read inside this function; a value taken out during setup would no longer
  // follow the card. A weight of 0 still counts as a weight, since only a missing one is ruled
  // out.
  const situation = computed<CardSituation>(() => ({
    stage: core.stage.value,
    supportsRir: core.supportsRir.value,
    suggestionsActive: core.suggestionsActive.value,
    hasWeight: core.supportsLoad.value && (core.activeCard.value?.weight ?? null) !== null,
    hasGoalRir: tips.goalRirName.value !== '',
    hasSuggestedRepetitions: repetitions.suggestedRepetitions.value !== null,
    timedRound: core.hasTimedFields.value,
    timeOnlyBased: core.timeOnly.value,
    distanceBased: core.supportsDistance.value,
    weightedTimedRepetitions: core.weightedTimedRepetitions.value,
    guided: core.guidedRoundProtocol.value !== null,
    roundMode: core.roundMode.value,
    countingIn: rounds.countIn.active.value,
    clockInUse: core.clockInUse.value,
    durationConfirmed: core.durationConfirmed.value,
    roundDurationValid: rounds.roundDurationValid.value,
  }))

  // Conditions that the situation doesn't hold are added here: comments also need a card key, and
  // technique tips a cue.
  return {
    goalRow: computed(() => goalRowParts(situation.value)),
    commentsAllowed: computed(() => core.cardKey.value !== null && areCommentsAllowed(situation.value)),
    /** Unseen, so that the figure doesn't jump when the count-in starts or ends. */
    reservesLinkRow: computed(
      () =>
        rounds.isClockUp.value && !situation.value.guided && (core.timeOnly.value || Boolean(core.techniqueCue.value)),
    ),
    restBarShown: computed(() => showsRestBar(situation.value)),
    techniqueTipsOffered: computed(() => Boolean(core.techniqueCue.value) && offersTechniqueTips(situation.value)),
  }
}
