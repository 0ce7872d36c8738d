/*
 * Checks how stored segments of a free workout are validated and how a free drill gets its
 * instance id. The parsing tests build chains from one root and its links, then break one rule at
 * a time. The instance tests set logged sets against segments and the day's program, since each of
 * these can claim an id.
 */
import { expect, test } from 'vitest'
import { daySet, detailedDay } from '../training-days/training-day.fixture'
import { freeInstanceOf, parsePlannedExercises } from './free-segments'
import { activeProgramExerciseFixture, freeSegmentFixture } from './plans.fixture'

/**
 * Holds one of the chain's three planned sets, so a sound chain needs links that add up to the
 * other two.
 */
const root = freeSegmentFixture({ sets: 1 })

function link(drillId: number, from: string | null, sets = 1) {
  return freeSegmentFixture({
    sourceExerciseInstanceId: `link${drillId}`,
    continuedFromSourceExerciseInstanceId: from,
    drillId,
    sets,
  })
}

test('a chain is read in the given order, with its values tidied', () => {
  const untidy = {
    ...root,
    drillId: '1',
    drillLabel: ' Bench press ',
    continuedFromSourceExerciseInstanceId: ' ',
    targetRir: 'two',
  }
  // The links come before their root and out of order, as the line is traced by ids and not by
  // position.
  const rest = [link(3, 'link2'), link(2, 'free:1')]
  expect(parsePlannedExercises([...rest, untidy])).toEqual([...rest, { ...root, targetRir: null }])
  expect(parsePlannedExercises(null)).toEqual([])
})

// The chain cases after the set counts mostly still add up to three sets, so that the sum check
// cannot be what refuses them. In the fork, 1 + 1 + 1 = 3, but only one successor of `free:1` is
// kept, so the line has length 2 for three members.
test.each([
  ['no list', {}],
  ['an unknown unit', [{ ...freeSegmentFixture(), unitId: 7 }]],
  ['too many sets', [root, link(2, 'free:1', 3)]],
  ['too few sets', [root]],
  ['open sets in a planned chain', [freeSegmentFixture(), { ...link(2, 'free:1'), sets: null }]],
  ['another plan within the chain', [root, { ...link(2, 'free:1', 2), plannedDrillId: 2 }]],
  ['the same drill twice', [root, link(1, 'free:1', 2)]],
  ['no root', [link(2, 'free:1', 3)]],
  ['a root that continues something', [freeSegmentFixture({ continuedFromSourceExerciseInstanceId: 'free:1' })]],
  ['a missing predecessor', [root, link(2, 'gone', 2)]],
  ['no predecessor', [root, link(2, null, 2)]],
  ['a fork', [root, link(2, 'free:1'), link(3, 'free:1')]],
  ['a cycle', [root, link(2, 'link3'), link(3, 'link2')]],
])('refuses %s', (_, value) => {
  expect(parsePlannedExercises(value)).toBeNull()
})

const setOf = (sourceExerciseInstanceId: string | null) => daySet({ sourceExerciseInstanceId })
const withSegment = { freeSessionExerciseSegments: [freeSegmentFixture()] }
/**
 * Gives its id to drill 15, so a set of drill 1 logged under that id no longer counts and the
 * usual id is built instead.
 */
const slot = activeProgramExerciseFixture({ drillId: 15 })

test.each([
  ['stays with its own sets when one arrives under another', 'free:1', [setOf('other'), setOf('free:1')], withSegment],
  ['follows its sets when all are under another', 'other', [setOf(null), setOf('other')], withSegment],
  [
    'is not the one that the program has given to another drill',
    'day-1:free:1',
    [setOf(slot.sourceExerciseInstanceId)],
    { activeProgramSession: { exercises: [slot] } },
  ],
])('the instance of a free drill %s', (_, instanceId, exercises, plan) => {
  expect(freeInstanceOf(detailedDay({ exercises, ...plan }), 1)).toBe(instanceId)
})
