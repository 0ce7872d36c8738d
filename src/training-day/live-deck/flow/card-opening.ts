/*
 * Puts a card on its stage and writes that choice into the view state together with the flags for
 * the weight and repetitions steps. followActiveCard decides how: no card closes the deck, a card
 * whose key is already stored is resumed, and another key opens afresh on the first stage of its
 * plan. Both ways of opening freeze the suggestion and refresh the weight choices before they
 * patch the state.
 */
import type { StageControls } from '../core/stage-controls'
import type { DeckCore } from '../core/use-deck-core'
import { closedDeck, type LiveDeckViewState } from '../core/view-state'
import { chooseInitialDeckStage, firstEntryStage } from './stage-rules'
import { stagePlanOf } from './use-stage-steps'

/** Puts the active card on its stage: afresh, where it was left, or after its load has come or gone. */
export function createCardOpening(core: DeckCore, weight: StageControls['weight']) {
  const { props, storedViewState, patchViewState } = core

  function prepareCard() {
    core.freezeSuggestionSnapshot()
    weight.refreshWeightChoices()
  }

  function openFreshCard(changes: Partial<LiveDeckViewState> = {}) {
    core.resetChoiceFlags()
    prepareCard()
    patchViewState({
      activeCardKey: core.cardKey.value,
      stage: firstEntryStage(stagePlanOf(core)),
      weightPage: weight.focusWeightPage.value,
      ...changes,
    })
  }

  function enterActiveCard() {
    prepareCard()
    const stored = storedViewState.value
    const choices = core.cardChoices.value
    const resumesOpenCard = core.cardKey.value !== null && core.cardKey.value === stored.activeCardKey
    const stage = props.timeOnlyBased
      ? 'duration'
      : chooseInitialDeckStage({ ...stagePlanOf(core), persistedStage: stored.stage, resumesOpenCard, choices })

    // Without a load there is no weight step to wait for. With one, the step is done only when the
    // open card resumes beyond 'weight'. A card resumed on 'weight' with a weight already picked
    // therefore has weightChosen true and weightStepDone false.
    core.weightStepDone.value = !props.supportsLoad || (resumesOpenCard && stage !== 'weight')
    core.weightChosen.value = core.weightStepDone.value || choices.weightChoiceMade
    core.repetitionsStepDone.value = resumesOpenCard && choices.repetitionChoiceMade
    core.repetitionsChosen.value = choices.repetitionChoiceMade
    const weightPage = stored.started && resumesOpenCard ? stored.weightPage : weight.focusWeightPage.value
    patchViewState({ started: true, activeCardKey: core.cardKey.value, stage, weightPage })
  }

  function followActiveCard() {
    if (core.cardKey.value === null) {
      core.resetChoiceFlags()
      return patchViewState(closedDeck)
    }
    props.ensureActiveDraft()
    // After a reload the open card can arrive later than the deck.
    if (core.cardKey.value === storedViewState.value.activeCardKey) enterActiveCard()
    else openFreshCard()
  }

  function followLoadSupport() {
    const { weightChoiceMade } = core.cardChoices.value
    core.weightStepDone.value = weightChoiceMade
    core.weightChosen.value = weightChoiceMade
    if (!props.supportsLoad && core.stage.value === 'weight') {
      core.freezeSuggestionSnapshot()
      // The lifter stands on a stage that the plan has lost, so the deck moves to the first stage
      // of the current plan.
      patchViewState({ stage: firstEntryStage(stagePlanOf(core)) })
    } else if (!weightChoiceMade) {
      weight.refreshWeightChoices()
      patchViewState({ stage: 'weight' })
    }
  }

  return { prepareCard, openFreshCard, enterActiveCard, followActiveCard, followLoadSupport }
}
