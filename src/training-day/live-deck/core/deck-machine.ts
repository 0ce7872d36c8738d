import type { DeckStage, EntryStage, LiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import type { DeckCardChoices } from './value-rules'

/** Where the lifter stands on the deck. */
export interface DeckPlace extends Pick<LiveDeckViewState, 'started' | 'activeCardKey' | 'stage'> {
  /** The weight is confirmed and has not been changed since. */
  weightStepDone: boolean
  repetitionsStepDone: boolean
}

/** What a set of the exercise asks for. */
export interface AskedFields {
  load: boolean
  time: boolean
  distance: boolean
  repetitions: boolean
  rir: boolean
}

export interface DeckFacts {
  /** The stages of a set, in their order. */
  stages: readonly EntryStage[]
  /** The first set that is not logged; null when none is left. */
  card: { key: string; choices: DeckCardChoices; isClockInUse: boolean } | null
}

export type DeckEvent =
  /** The exercise is started, or gone back to. */
  | 'open'
  /** On to a set that has not been begun. */
  | 'open-next'
  /** Another set is the first that is not logged. */
  | 'card-changed'
  | 'weight-changed'
  | 'weight-confirmed'
  | 'clock-done'
  | 'repetitions-changed'
  | 'repetitions-confirmed'
  /** The exercise has got a load or lost it. */
  | 'load-changed'
  /** Rounds are timed in another way. */
  | 'clock-changed'
  | 'logged'
  | 'finish'
  /** The lifter looks at something else. */
  | 'leave'
  | { goTo: EntryStage }

export function deckStageSteps(asks: AskedFields): EntryStage[] {
  const steps = [
    ['weight', asks.load],
    ['duration', asks.time],
    ['distance', asks.distance],
    ['repetitions', asks.repetitions],
    ['rir', asks.rir],
  ] as const
  return steps.flatMap(([stage, isAsked]) => (isAsked ? stage : []))
}

const closed = { started: false, activeCardKey: null, stage: 'weight' } as const
const nothingDone = { weightStepDone: false, repetitionsStepDone: false }
const firstStage = ({ stages }: DeckFacts): EntryStage => stages[0] ?? 'repetitions'
const stageAfter = (stage: EntryStage, { stages }: DeckFacts) => stages[stages.indexOf(stage) + 1] ?? stage

/** The stage to open a card on: where it was left, but never beyond a value that it lacks. */
function chooseInitialDeckStage(left: DeckStage, { stages }: DeckFacts, has: DeckCardChoices): EntryStage {
  if (stages.includes('weight') && !has.weightChoiceMade) return 'weight'
  const leftStage = stages.find((stage) => stage === left)
  if (stages.includes('duration')) {
    const isPastClock = leftStage === 'distance' || leftStage === 'repetitions'
    const holdsValue = has.durationChoiceMade || has.distanceChoiceMade || has.repetitionChoiceMade
    return isPastClock && holdsValue ? leftStage : 'duration'
  }
  // Only a round has no RIR. Without a time, what closes it is all that is left.
  if (!stages.includes('rir')) return stages.at(-1) ?? 'repetitions'
  return leftStage === 'weight' || (leftStage === 'rir' && has.repetitionChoiceMade) ? leftStage : 'repetitions'
}

function openCard(place: DeckPlace, facts: DeckFacts): DeckPlace {
  if (!facts.card) return place
  const { key, choices } = facts.card
  const isResumed = key === place.activeCardKey
  const stage = chooseInitialDeckStage(isResumed ? place.stage : firstStage(facts), facts, choices)
  const repetitionsStepDone = isResumed && choices.repetitionChoiceMade
  return { started: true, activeCardKey: key, stage, weightStepDone: stage !== 'weight', repetitionsStepDone }
}

function openNextCard(place: DeckPlace, facts: DeckFacts): DeckPlace {
  return { ...place, ...nothingDone, activeCardKey: facts.card?.key ?? null, stage: firstStage(facts) }
}

function followCard(place: DeckPlace, facts: DeckFacts): DeckPlace {
  if (!facts.card) return { ...closed, ...nothingDone }
  // After a reload the open card can arrive later than the deck.
  return facts.card.key === place.activeCardKey ? openCard(place, facts) : openNextCard(place, facts)
}

function followLoad(place: DeckPlace, facts: DeckFacts): DeckPlace {
  const weightStepDone = facts.card?.choices.weightChoiceMade ?? false
  if (weightStepDone && place.stage === 'weight') return { ...place, weightStepDone, stage: firstStage(facts) }
  return { ...place, weightStepDone, stage: weightStepDone ? place.stage : 'weight' }
}

function followClock(place: DeckPlace, facts: DeckFacts): DeckPlace {
  // There may be no card to open after the summary, and an entry stage has no way to finish.
  if (place.stage === 'summary') return place
  const isWeightOpen = facts.stages.includes('weight') && !place.weightStepDone
  return { ...place, stage: isWeightOpen ? 'weight' : stageAfter('weight', facts) }
}

export function isStageAvailable(stage: EntryStage, place: DeckPlace, { stages, card }: DeckFacts): boolean {
  if (!card || !stages.includes(stage)) return false
  if (stage === 'weight') return true
  if (stage === 'rir') return place.repetitionsStepDone
  if (card.isClockInUse || (stages.includes('weight') && !place.weightStepDone)) return false
  if (stage === 'duration' || !stages.includes('duration')) return true
  if (stage === 'distance') return card.choices.durationChoiceMade
  return place.repetitionsStepDone || place.stage === 'repetitions'
}

/** Where the lifter stands after the event. */
export function step(place: DeckPlace, event: DeckEvent, facts: DeckFacts): DeckPlace {
  if (typeof event === 'object')
    return isStageAvailable(event.goTo, place, facts) ? { ...place, stage: event.goTo } : place
  switch (event) {
    case 'open':
      return openCard(place, facts)
    case 'open-next':
      return openNextCard(place, facts)
    case 'card-changed':
      return followCard(place, facts)
    case 'weight-changed':
      return { ...place, ...nothingDone }
    case 'weight-confirmed':
      return { ...place, weightStepDone: true, stage: stageAfter('weight', facts) }
    case 'clock-done':
      return { ...place, repetitionsStepDone: true, stage: stageAfter('duration', facts) }
    case 'repetitions-changed':
      return { ...place, repetitionsStepDone: false }
    case 'repetitions-confirmed':
      return { ...place, repetitionsStepDone: true, stage: stageAfter('repetitions', facts) }
    case 'load-changed':
      return followLoad(place, facts)
    case 'clock-changed':
      return followClock(place, facts)
    case 'logged':
      return { ...place, activeCardKey: null, stage: 'summary' }
    case 'finish':
      return { ...place, ...closed }
    case 'leave':
      return { ...place, started: false }
  }
}
