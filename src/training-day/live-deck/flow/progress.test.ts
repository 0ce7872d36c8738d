/*
 * Checks progress as the lifter sees it: the translated text in one table and the row of dots in
 * the other. Both start from one deck with a logged warm-up, two logged work sets and two cards to
 * come, and change only what the case needs.
 */
import { expect, test } from 'vitest'
import { translate } from '@/services/i18n/translate'
import { buildCompletedSet, buildDeckCard } from '../core/deck.fixture'
import { deckProgressDots, deckProgressText, type ProgressInput } from './progress'

/**
 * Named constants, because the summary set is looked up by identity among the completed sets. A
 * fresh copy with the same key would not be found.
 */
const warmup = buildCompletedSet({ key: 'w', warmup: true })
const first = buildCompletedSet({ key: 'a' })
const deck: ProgressInput = {
  completedSets: [warmup, first, buildCompletedSet({ key: 'b' })],
  cards: [buildDeckCard(), buildDeckCard()],
  roundBased: false,
  suggestionsActive: true,
  workSetTarget: null,
  summarySet: null,
}

// The unchanged deck reads 3/4: two work sets are logged, so the next is number 3, and the two
// cards bring the total to 4. A target of 2 gives way to the current set and reads 3/3.
test.each<[Partial<ProgressInput>, string]>([
  [{}, 'Work set: 3/4'],
  [{ suggestionsActive: false }, 'Work set: 3'],
  [{ suggestionsActive: false, workSetTarget: 5 }, 'Work set: 3/5'],
  [{ roundBased: true }, 'Round 3'],
  [{ roundBased: true, workSetTarget: 5 }, 'Round 3 of 5'],
  [{ cards: [buildDeckCard({ warmup: true })], workSetTarget: 5 }, 'Warm-up set 2/2'],
  [{ summarySet: warmup }, 'Warm-up set'],
  [{ summarySet: first, roundBased: true }, 'Round 1'],
  [{ summarySet: first, roundBased: true, cards: [], workSetTarget: 5 }, 'Round 1 of 5'],
  [{ summarySet: first, suggestionsActive: false, cards: [], workSetTarget: 5 }, 'Work set: 1/5'],
  [{ suggestionsActive: false, workSetTarget: 2 }, 'Work set: 3/3'],
])('progress text %#', (changes, expected) => {
  const { key, current, total } = deckProgressText({ ...deck, ...changes })
  expect(translate(key, { current, total })).toBe(expected)
})

// The warm-up gets no dot, so three logged sets and two cards make four dots. If the open card is
// a warm-up, no dot is active.
test.each<[Partial<ProgressInput>, string]>([
  [{}, 'completed completed active pending'],
  [{ cards: [buildDeckCard()], workSetTarget: 4 }, 'completed completed active pending'],
  [{ summarySet: first }, 'active completed pending pending'],
  [{ summarySet: first, cards: [], workSetTarget: 2 }, 'completed completed'],
  [{ cards: [buildDeckCard({ warmup: true }), buildDeckCard()] }, 'completed completed pending'],
])('dots %# are for work sets only', (changes, expected) => {
  expect(deckProgressDots({ ...deck, ...changes }).join(' ')).toBe(expected)
})
