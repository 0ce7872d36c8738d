/*
 * Checks the rules for pre-picked weights, load ranges, made choices and start labels, and how a
 * suggestion copy is carried to a new load. Most cases are rows of a table that end in the
 * expected result, so a new edge case is one more row. Cards come from a shared builder, and each
 * test passes only the fields that its rule depends on.
 */
import { expect, test } from 'vitest'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { requiresLoadEntry } from '@/training-day/set-logger/rows/tracked-fields'
import { buildDeckCard } from './deck.fixture'
import { cardSuggestionSnapshot, carrySuggestionSnapshot } from './suggestion-snapshot'
import { deckCardChoices, deckStartLabel, loadFieldRangeView, suggestedWeightInRange } from './value-rules'

// The columns after the name are suggested weight, minimum, maximum, available weights and result.
// The second row gives its bounds in reverse, 50 and 40, and still has the middle 45. In the tie,
// 49 and 41 both lie 4 from 45.
test.each([
  ['inside the range', 41, 40, 50, [45], 41],
  ['outside: nearest the middle', 55, 50, 40, [40, 42.5, 45, 47.5, 50], 45],
  ['a tie takes the lower', 55, 40, 50, [49, 41], 41],
  ['nothing available: the middle', null, 40, 50, [60], 45],
  ['one bound', null, null, 30, [], 30],
  ['negative is missing', -5, null, null, [20], null],
  ['0 is a weight', 0, null, null, [], 0],
])('weight to pre-pick: %s', (_, suggestedWeight, suggestedMin, suggestedMax, availableWeights, expected) => {
  expect(suggestedWeightInRange({ suggestedWeight, suggestedMin, suggestedMax, availableWeights })).toBe(expected)
})

// A confirmed 0 must count as a value and win over the suggested 50. In the last row the lone
// maximum of 60 serves as both ends and also goes before the 50.
test.each([
  [true, null, { range: { min: 0, max: 0 }, visualValue: 0 }],
  [false, null, { range: { min: 50, max: 50 }, visualValue: null }],
  [false, 60, { range: { min: 60, max: 60 }, visualValue: null }],
])('load range, confirmed %s with maximum %s', (confirmed, suggestedMax, expected) => {
  expect(
    loadFieldRangeView({ confirmed, selectedValue: 0, suggestedValue: 50, suggestedMin: null, suggestedMax }),
  ).toEqual(expected)
})

test.each([
  [{}, true],
  [{ supportsLoad: false }, false],
  [{ loadModifier: 'band_assisted' }, false],
  [{ loadModifier: 'assisted', calisthenics: true }, true],
  [{ calisthenics: true }, false],
  [{ calisthenics: true, hasOptionalLoad: true }, true],
])('%o needs a load entry: %s', (drill, expected) => {
  // The row's fields are spread last so that they override the defaults, and the load mode is
  // resolved from the merged result.
  const given = { supportsLoad: true, unitId: 1, hasOptionalLoad: false, ...drill }
  expect(requiresLoadEntry({ ...given, loadMode: resolveLoadMode(given) })).toBe(expected)
})

test.each([true, false])(
  'a time of 0 is no choice, nor is 0 kg when swung for time: %s',
  (weightedTimedRepetitions) => {
    // The 100 metres are filled in but not confirmed, so they make no distance choice. The weight
    // and minute are confirmed, which leaves their value of 0 to decide.
    const card = buildDeckCard({ weight: 0, minute: 0, meter: 100, confirmedFields: ['weight', 'minute'] })
    expect(deckCardChoices({ card, loadField: 'weight', supportsLoad: true, weightedTimedRepetitions })).toEqual({
      weightChoiceMade: !weightedTimedRepetitions,
      repetitionChoiceMade: false,
      distanceChoiceMade: false,
      durationChoiceMade: false,
    })
  },
)

// The view stands on the card with the key 'open', so the last row resumes by its key alone, while
// the 'Belt' row resumes through its note. That row also shows that resuming goes before the extra
// set, though 3 of 3 sets are done.
test.each([
  [{}, 0, 'drill.liveDeckStartWorkSet'],
  [{}, 3, 'drill.liveDeckStartExtraWorkSet'],
  [{ note: 'Belt' }, 3, 'drill.liveDeckResumeWorkSet'],
  [{ warmup: true }, 0, 'drill.liveDeckStartWarmupSet'],
  [{ warmup: true, key: 'open' }, 0, 'drill.liveDeckResumeWarmupSet'],
])('start label of %o after %s of 3 sets', (card, completedWorkSetCount, key) => {
  const viewState = { stage: 'weight', activeCardKey: 'open' } as const
  const label = deckStartLabel({ card: buildDeckCard(card), viewState, completedWorkSetCount, workSetTarget: 3 })
  expect(label).toEqual({ key, number: completedWorkSetCount + 1 })
})

test('a carried snapshot keeps its weight and projects its own repetitions to the chosen load', () => {
  const projection = {
    loadConfirmed: false,
    suggestedLoadKg: 80,
    selectedLoadKg: null,
    loadMode: 'weight',
    assistanceBaseLoadKg: null,
    repetitionMin: 8,
    repetitionMax: 10,
    targetRir: 2,
    kind: 'work',
  } as const
  const opened = cardSuggestionSnapshot(buildDeckCard({ suggestedWeight: 80, repetitionProjection: projection }))
  // Both the suggestion and the chosen load have moved to 85 here, so the test can tell which of
  // the two the carried copy follows.
  const changed = buildDeckCard({
    suggestedWeight: 85,
    repetitionProjection: { ...projection, suggestedLoadKg: 85, loadConfirmed: true, selectedLoadKg: 85 },
  })

  const carried = carrySuggestionSnapshot(changed, opened)
  expect(carried).toMatchObject({ suggestedWeight: 80, repetitionSuggestionState: 'adjusted' })
  // The projection still starts from 8 to 10 repetitions at 80, and the heavier 85 must bring the
  // upper end below 10.
  expect(carried?.suggestedRepetitionsMax).toBeLessThan(10)
  // Another key means another card, so its own 85 replaces the kept 80.
  expect(carrySuggestionSnapshot({ ...changed, key: 'next' }, opened)?.suggestedWeight).toBe(85)
})
