/*
 * Holds the rules for a card's stages: which ones a drill needs, where a card opens and which ones
 * can be reached. The order is weight, clock, closing stage and RIR, and a plan skips what it
 * lacks. To open a card, chooseInitialDeckStage asks for a missing weight, repairs a stored stage
 * that no longer fits, and then steps back to a value that is still missing. The functions work on
 * their arguments alone and change nothing.
 */
import type { MessageKey } from '@/locales/message-types'
import type { DeckStage, EntryStage } from '../core/deck-types'
import type { DeckCardChoices } from '../core/value-rules'

/** What decides which stages a card goes through. */
export interface StagePlan {
  supportsLoad: boolean
  supportsRir: boolean
  timedRound: boolean
  timeOnlyBased: boolean
  distanceBased: boolean
  durationStageRequired: boolean
}

export const stageLabelKeys = {
  weight: 'drill.liveDeckStageWeight',
  duration: 'drill.liveDeckStageStart',
  repetitions: 'drill.liveDeckStageRepetitions',
  distance: 'drill.liveDeckStageDistance',
  rir: 'drill.liveDeckStageRir',
} as const satisfies Record<EntryStage, MessageKey>

/** The stage on which a round ends, after its clock. */
export function closingStageOf({ distanceBased }: Pick<StagePlan, 'distanceBased'>): 'distance' | 'repetitions' {
  return distanceBased ? 'distance' : 'repetitions'
}

export function stageAfterWeight(plan: Pick<StagePlan, 'durationStageRequired' | 'distanceBased'>): EntryStage {
  return plan.durationStageRequired ? 'duration' : closingStageOf(plan)
}

export function firstEntryStage(
  plan: Pick<StagePlan, 'supportsLoad' | 'durationStageRequired' | 'distanceBased'>,
): EntryStage {
  return plan.supportsLoad ? 'weight' : stageAfterWeight(plan)
}

export function deckStageSteps(plan: StagePlan): EntryStage[] {
  if (plan.timeOnlyBased) return ['duration']
  const steps: EntryStage[] = []
  if (plan.supportsLoad) steps.push('weight')
  if (plan.durationStageRequired) steps.push('duration')
  steps.push(closingStageOf(plan))
  // A timed round ends on its closing stage even if the drill supports RIR.
  if (plan.supportsRir && !plan.timedRound) steps.push('rir')
  return steps
}

interface EntryInput extends Pick<StagePlan, 'supportsLoad' | 'durationStageRequired' | 'distanceBased'> {
  persistedStage: DeckStage
  /**
   * False for a card other than the stored one; persistedStage then has no effect.
   */
  resumesOpenCard: boolean
  choices: DeckCardChoices
}

/** A stored stage may be one that the drill no longer has. */
function repairStage(stage: DeckStage, plan: EntryInput): DeckStage {
  if (stage === 'weight' && !plan.supportsLoad) return stageAfterWeight(plan)
  if (stage === 'duration' && !plan.durationStageRequired) return closingStageOf(plan)
  return stage === 'distance' && !plan.distanceBased ? 'repetitions' : stage
}

/** The stage to open a card on: where it was left, but never beyond a value that it lacks. */
export function chooseInitialDeckStage(input: EntryInput): DeckStage {
  const { choices, distanceBased } = input
  // A missing weight wins over the stored stage: a card left on 'rir' with its repetitions but no
  // weight opens on 'weight'.
  if (input.supportsLoad && !choices.weightChoiceMade) return 'weight'
  const candidate = repairStage(input.resumesOpenCard ? input.persistedStage : firstEntryStage(input), input)

  // With the weight settled, a drill with a clock opens on one of two stages. The closing one
  // needs a candidate past the clock and also a time or a closing value. A run left on 'distance'
  // with a time stays there; without either value it goes back to 'duration'.
  if (input.durationStageRequired) {
    const hasClosingValue = distanceBased ? choices.distanceChoiceMade : choices.repetitionChoiceMade
    const wasPastClock = candidate === 'repetitions' || candidate === 'distance'
    return wasPastClock && (hasClosingValue || choices.durationChoiceMade) ? closingStageOf(input) : 'duration'
  }
  if (distanceBased) return 'distance'
  // These two stages presuppose repetitions, while 'weight' and 'repetitions' pass through
  // unchanged.
  const needsRepetitions = candidate === 'rir' || candidate === 'summary'
  return needsRepetitions && !choices.repetitionChoiceMade ? 'repetitions' : candidate
}

/** How far the active card has come. */
export interface StageProgress extends StagePlan {
  hasCard: boolean
  stage: DeckStage
  weightStepDone: boolean
  repetitionsStepDone: boolean
  roundDurationValid: boolean
  clockInUse: boolean
}

export function isStageAvailable(stage: DeckStage, deck: StageProgress): boolean {
  if (!deck.hasCard) return false
  // Guards the clock and the closing stages: the weight must be done and no clock in use. 'weight'
  // asks for neither, so it stays open while the clock runs.
  const isFreeToGoOn = (!deck.supportsLoad || deck.weightStepDone) && !deck.clockInUse
  switch (stage) {
    case 'weight':
      return deck.supportsLoad
    case 'duration':
      return isFreeToGoOn && deck.durationStageRequired
    case 'distance':
      // With a clock in the plan the distance waits for a valid time; without one it follows the
      // weight directly.
      return isFreeToGoOn && deck.distanceBased && (!deck.durationStageRequired || deck.roundDurationValid)
    case 'repetitions':
      // When a clock comes before the repetitions, they open only once the deck stands on them or
      // has done them. On a timed card that is still on 'weight', the tab cannot be used to jump
      // over the clock.
      return (
        isFreeToGoOn &&
        (!deck.durationStageRequired || deck.distanceBased || deck.repetitionsStepDone || deck.stage === 'repetitions')
      )
    // Takes 'rir' and also 'summary', which has no case of its own.
    default:
      return deck.supportsRir && deck.repetitionsStepDone
  }
}
