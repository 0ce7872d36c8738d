import type { DeckStage, RoundLoggingMode } from '@/training-day/set-logger/core/view-state'

/** The stage on which a round ends, after its clock. */
const closingStageOf = ({ distanceBased }: { distanceBased: boolean }) => (distanceBased ? 'distance' : 'repetitions')

/** What decides which pieces stand on the card beside the stage's own body. */
export interface CardSituation {
  stage: DeckStage
  supportsRir: boolean
  suggestionsActive: boolean
  /** The drill has a load and the card a weight. */
  hasWeight: boolean
  hasGoalRir: boolean
  hasSuggestedRepetitions: boolean
  timedRound: boolean
  timeOnlyBased: boolean
  distanceBased: boolean
  weightedTimedRepetitions: boolean
  guided: boolean
  roundMode: RoundLoggingMode
  countingIn: boolean
  clockInUse: boolean
  durationConfirmed: boolean
  roundDurationValid: boolean
}

/** Which of its three subjects the goal row has; with none it is left out. */
export function goalRowParts(card: CardSituation): { effortGoal: boolean; weight: boolean; actualTime: boolean } {
  const { stage, hasWeight } = card
  const hasGoal =
    (stage === 'weight' && (card.hasGoalRir || card.hasSuggestedRepetitions)) ||
    (stage === 'repetitions' && (card.hasGoalRir || hasWeight))
  const closesWeightedRound =
    (stage === 'repetitions' && card.weightedTimedRepetitions) ||
    (stage === 'distance' && card.distanceBased && hasWeight)
  return {
    effortGoal: card.suggestionsActive && hasGoal,
    weight: hasWeight && (stage === 'duration' || stage === 'distance'),
    actualTime: card.roundDurationValid && closesWeightedRound,
  }
}

/** A comment is written on the last stage of a set. */
export function areCommentsAllowed(card: CardSituation): boolean {
  if (card.countingIn) return false
  if (card.guided) return card.stage === 'duration' && card.roundDurationValid && !card.clockInUse
  if (card.timedRound) return card.stage === (card.timeOnlyBased ? 'duration' : closingStageOf(card))
  return card.stage === 'rir' || (card.stage === 'repetitions' && !card.supportsRir)
}

/** The rest is shown until the set is under way. */
export function showsRestBar(card: CardSituation): boolean {
  if (card.countingIn || card.stage === 'rir') return false
  if (!card.timedRound) return true
  if (card.stage === closingStageOf(card)) return false
  const isClocked = card.stage === 'duration' && (card.roundMode === 'countdown' || card.roundMode === 'stopwatch')
  return !isClocked || !(card.clockInUse || card.durationConfirmed)
}

export function offersTechniqueTips(card: CardSituation): boolean {
  if (card.stage === 'duration') return !card.countingIn && !card.clockInUse
  return card.stage === 'repetitions' && !card.timedRound
}
