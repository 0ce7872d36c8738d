/*
 * Checks how supersets are read from unknown data, how a drill's partner is found, when a round is
 * complete and what replacing a drill does. The pairs are made by one helper with a fixed time of
 * creation, against which the times of the logged sets are measured.
 */
import { describe, expect, test } from 'vitest'
import type { DaySuperset } from './day-plan-types'
import {
  isSupersetRoundComplete,
  parseSupersets,
  replaceSupersetDrill,
  type SupersetRoundSet,
  supersetPartnerDrill,
} from './supersets'

function pair(first: number, second: number, finishedDrillIds: number[] = []): DaySuperset {
  return { id: `s${first}`, drillIds: [first, second], finishedDrillIds, createdAt: '2026-03-01T10:00:00.000Z' }
}
/**
 * Numbers the drills so that no two pairs share one: index 0 gives 1 and 2, index 49 gives 99 and
 * 100.
 */
const pairs = (count: number) => Array.from({ length: count }, (_, index) => pair(2 * index + 1, 2 * index + 2))

test('sound supersets are read, and a missing value is none', () => {
  expect(parseSupersets(pairs(50))).toEqual(pairs(50))
  expect(parseSupersets(undefined)).toEqual([])
})

// The time without milliseconds names a valid instant, yet is refused because just one way of
// writing it is accepted.
test.each([
  ['null', null],
  ['51 supersets', pairs(51)],
  ['three drills', [{ ...pair(1, 2), drillIds: [1, 2, 3] }]],
  ['a drill paired with itself', [pair(1, 1)]],
  ['a drill in two supersets', [pair(1, 2), pair(2, 3)]],
  ['an id used twice', [pair(1, 2), { ...pair(3, 4), id: 's1' }]],
  ['an instant in another form', [{ ...pair(1, 2), createdAt: '2025-03-01T10:00:00Z' }]],
  ['no instant', [{ ...pair(1, 2), createdAt: 'noon' }]],
  ['a finished stranger', [pair(1, 2, [3])]],
])('refuses %s', (_, value) => {
  expect(parseSupersets(value)).toBeNull()
})

// Once either drill is finished there is no partner, whichever of the two is asked about.
test.each([
  [pair(5, 7), 7, 5],
  [pair(5, 7), 9, null],
  [pair(5, 7, [5]), 5, null],
  [pair(5, 7, [5]), 7, null],
])('partner, case %#', (superset, drillId, partner) => {
  expect(supersetPartnerDrill(superset, drillId)).toBe(partner)
})

describe('rounds', () => {
  // Asks about each set in turn, but passes the whole log, newest first. The answer for a set must
  // therefore not be swayed by later ones. Sets are a minute apart, starting at the very instant
  // of the pairing, which already counts.
  function answers(superset: DaySuperset, log: (Partial<SupersetRoundSet> & { drillId: number })[]) {
    const sets = log.map((set, index) => ({
      id: `e${index}`,
      registered: `2026-03-01T10:0${index}:00.000Z`,
      warmup: false,
      failed: false,
      ...set,
    }))
    return sets.map(({ id }) => isSupersetRoundComplete(superset, sets.toReversed(), id))
  }
  const a = { drillId: 5 }
  const b = { drillId: 7 }

  // In the first case the second set closes round one. The third and fourth are both of drill 5,
  // so they wait until the fifth brings drill 7 level.
  test.each([
    ['a second set of one drill completes none', pair(5, 7), [a, b, a, a, b], [false, true, false, false, true]],
    [
      'warm-ups, failed sets and other drills stand alone',
      pair(5, 7),
      [a, { ...b, warmup: true }, { ...b, failed: true }, { drillId: 9 }, a],
      [false, true, true, true, false],
    ],
    [
      'sets from before the pairing do not count',
      pair(5, 7),
      [{ ...a, registered: '2026-03-01T09:59:00.000Z' }, b],
      [true, false],
    ],
    ['a finished drill ends the rounds', pair(5, 7, [7]), [a, a], [true, true]],
  ])('%s', (_, superset, log, expected) => {
    expect(answers(superset, log)).toEqual(expected)
  })
})

test('a new drill takes the place of the old one, unless it is paired already', () => {
  const supersets = [pair(5, 7, [5]), pair(9, 11)]
  // The superset keeps its id and drill 5 leaves the finished list, so drill 12 starts unfinished.
  expect(replaceSupersetDrill(supersets, 5, 12)).toEqual([{ ...pair(12, 7), id: 's5' }, pair(9, 11)])
  // Drill 9 already belongs to the other pair, so the superset of drill 5 is dropped and that pair
  // stays as it was.
  expect(replaceSupersetDrill(supersets, 5, 9)).toEqual([pair(9, 11)])
})
