/*
 * Drives `step` and `isStageAvailable` through whole sets, single events and stage checks, for
 * exercises that ask for different fields. Small builders turn an exercise name and the values
 * entered so far into facts, and a stage into a place. Except on the summary, place and facts name
 * the same set unless a case overrides it, so an event normally meets the card the deck already
 * stands on.
 */
import { expect, test } from 'vitest'
import type { DeckStage, EntryStage } from '@/training-day/set-logger/core/view-state'
import {
  type AskedFields,
  type DeckEvent,
  type DeckPlace,
  deckStageSteps,
  isStageAvailable,
  step,
} from './deck-machine'
import type { DeckCardChoices } from './value-rules'

const nothing = { load: false, time: false, distance: false, repetitions: false, rir: false }
/**
 * `satisfies` checks the fields but keeps the names as literal keys, so a misspelt exercise in a
 * table fails the type check. The untimed pair asks for what its timed counterpart does, less the
 * time.
 */
const exercises = {
  'bench press': { ...nothing, load: true, repetitions: true, rir: true },
  'push-up': { ...nothing, repetitions: true, rir: true },
  burpees: { ...nothing, time: true, repetitions: true },
  'kettlebell swings': { ...nothing, load: true, time: true, repetitions: true },
  'swings, untimed': { ...nothing, load: true, repetitions: true },
  run: { ...nothing, time: true, distance: true },
  'farmer’s walk': { ...nothing, load: true, time: true, distance: true },
  'walk, untimed': { ...nothing, load: true, distance: true },
  plank: { ...nothing, time: true },
} satisfies Record<string, AskedFields>
type Exercise = keyof typeof exercises
type Entered = 'weight' | 'time' | 'distance' | 'repetitions'

/**
 * A weight that isn't asked for counts as chosen. That is why a push-up with nothing entered moves
 * from 'weight' to 'repetitions' on 'load-changed'.
 */
const choicesOf = (exercise: Exercise, entered: readonly Entered[]): DeckCardChoices => ({
  weightChoiceMade: !exercises[exercise].load || entered.includes('weight'),
  durationChoiceMade: entered.includes('time'),
  distanceChoiceMade: entered.includes('distance'),
  repetitionChoiceMade: entered.includes('repetitions'),
})
const factsOf = (exercise: Exercise, entered: readonly Entered[] = []) => ({
  stages: deckStageSteps(exercises[exercise]),
  card: { key: 'set 2', choices: choicesOf(exercise, entered), isClockInUse: false },
})
/**
 * A place reached in the normal order: past 'weight' the weight is confirmed, and only on 'rir'
 * are the repetitions. The key has to match the one in `factsOf`, or 'open' would start the card
 * afresh instead of resuming it.
 */
const on = (stage: DeckStage, place: Partial<DeckPlace> = {}): DeckPlace => ({
  started: true,
  activeCardKey: stage === 'summary' ? null : 'set 2',
  stage,
  weightStepDone: stage !== 'weight',
  repetitionsStepDone: stage === 'rir',
  ...place,
})

test.each<[Exercise, DeckStage[]]>([
  ['bench press', ['weight', 'repetitions', 'rir', 'summary']],
  ['push-up', ['repetitions', 'rir', 'summary']],
  ['kettlebell swings', ['weight', 'duration', 'repetitions', 'summary']],
  ['burpees', ['duration', 'repetitions', 'summary']],
  ['run', ['duration', 'distance', 'summary']],
  ['farmer’s walk', ['weight', 'duration', 'distance', 'summary']],
  ['walk, untimed', ['weight', 'distance', 'summary']],
  ['plank', ['duration', 'summary']],
])('a set of %s goes through %s', (exercise, stages) => {
  // The event that ends each stage. The last stage of a set has to log it: for the plank,
  // 'clock-done' finds no stage after 'duration' and stays there, so the loop below would not end.
  const confirms: Record<DeckStage, DeckEvent> = {
    weight: 'weight-confirmed',
    duration: exercise === 'plank' ? 'logged' : 'clock-done',
    distance: 'logged',
    repetitions: exercises[exercise].rir ? 'repetitions-confirmed' : 'logged',
    rir: 'logged',
    summary: 'open-next',
  }
  let place = step(on('summary'), 'open-next', factsOf(exercise))
  const passed = [place.stage]
  while (place.stage !== 'summary') {
    place = step(place, confirms[place.stage], factsOf(exercise))
    passed.push(place.stage)
  }
  expect(passed).toEqual(stages)
})

// Columns: the case, the exercise, the stage left, the values entered, the event and the stage
// expected. With its weight chosen, a bench press left on 'weight' reopens there, but the untimed
// swings reopen on 'repetitions': without RIR and time, the last stage is opened.
test.each<[string, Exercise, DeckStage, Entered[], DeckEvent, DeckStage]>([
  ['gone back to, with all values', 'bench press', 'rir', ['weight', 'repetitions'], 'open', 'rir'],
  ['gone back to, without repetitions', 'bench press', 'rir', ['weight'], 'open', 'repetitions'],
  ['gone back to, without a weight', 'bench press', 'rir', ['repetitions'], 'open', 'weight'],
  ['gone back to, with a time', 'run', 'distance', ['time'], 'open', 'distance'],
  ['gone back to, with nothing', 'run', 'distance', [], 'open', 'duration'],
  ['gone back to, after the load has gone', 'push-up', 'weight', [], 'open', 'repetitions'],
  ['gone back to, when it is no longer timed', 'walk, untimed', 'duration', ['weight'], 'open', 'distance'],
  ['gone back to, its weight chosen', 'bench press', 'weight', ['weight'], 'open', 'weight'],
  ['gone back to, untimed, its weight chosen', 'swings, untimed', 'weight', ['weight'], 'open', 'repetitions'],
  ['that has got a load', 'bench press', 'repetitions', [], 'load-changed', 'weight'],
  ['that has got a load which is known', 'bench press', 'repetitions', ['weight'], 'load-changed', 'repetitions'],
  ['that has lost its load', 'push-up', 'weight', [], 'load-changed', 'repetitions'],
  ['timed in another way', 'kettlebell swings', 'repetitions', ['weight'], 'clock-changed', 'duration'],
  ['no longer timed', 'swings, untimed', 'duration', ['weight'], 'clock-changed', 'repetitions'],
  ['no longer timed, its weight still open', 'swings, untimed', 'weight', [], 'clock-changed', 'weight'],
  ['timed in another way on the summary', 'plank', 'summary', [], 'clock-changed', 'summary'],
])('a set %s: %s on %s with %j', (_, exercise, stage, entered, event, next) => {
  expect(step(on(stage), event, factsOf(exercise, entered)).stage).toBe(next)
})

test.each<[string, DeckEvent, Partial<DeckPlace>, Partial<DeckPlace>]>([
  ['finishing closes the deck', 'finish', on('summary'), { started: false, stage: 'weight' }],
  ['looking away keeps the place', 'leave', on('rir'), { started: false, activeCardKey: 'set 2', stage: 'rir' }],
  ['another first set opens afresh', 'card-changed', on('rir', { activeCardKey: 'set 1' }), on('weight')],
  ['the open set, arriving late, is gone back to', 'card-changed', on('rir'), on('rir')],
])('%s', (_, event, place, next) => {
  // Both values are entered, so that going back to 'rir' isn't sent to an earlier stage. Only the
  // fields named in `next` are compared.
  expect(step({ ...on('weight'), ...place }, event, factsOf('bench press', ['weight', 'repetitions']))).toMatchObject(
    next,
  )
})

test('a set that is gone closes the deck', () => {
  const facts = { ...factsOf('bench press'), card: null }
  expect(step(on('rir'), 'card-changed', facts)).toMatchObject({ started: false, activeCardKey: null, stage: 'weight' })
})

// An entered weight opens nothing further until it is confirmed, whereas an entered time is enough
// to open the distance.
test.each<[string, Exercise, DeckPlace, Entered[], EntryStage[]]>([
  ['before the weight is confirmed', 'bench press', on('weight'), ['weight'], ['weight']],
  ['after the weight', 'bench press', on('repetitions'), ['weight'], ['weight', 'repetitions']],
  ['after the repetitions', 'bench press', on('rir'), ['weight', 'repetitions'], ['weight', 'repetitions', 'rir']],
  ['before the clock', 'kettlebell swings', on('duration'), ['weight'], ['weight', 'duration']],
  ['without a time', 'run', on('duration'), [], ['duration']],
  ['with a time', 'run', on('duration'), ['time'], ['duration', 'distance']],
])('%s, %s has these stages open', (_, exercise, place, entered, expected) => {
  const facts = factsOf(exercise, entered)
  expect(facts.stages.filter((stage) => isStageAvailable(stage, place, facts))).toEqual(expected)
  // A clock in use bars the repetitions even where the place would allow them. `toBe` asks for the
  // same object, so a refused jump must return the place itself and not a copy.
  const running = { ...facts, card: { ...facts.card, isClockInUse: true } }
  const blocked = step(place, { goTo: 'repetitions' }, running)
  expect(blocked).toBe(place)
})
