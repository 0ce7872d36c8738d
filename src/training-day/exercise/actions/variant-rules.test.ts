import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { freeSegmentFixture } from '@/domain/plans/plans.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { syncedSet } from '@/training-log/sets/sets.fixture'
import { variantMoveSource } from '../exercise-instance'
import { judgeSetMove, variantsToSwitchTo } from './variant-rules'

const variant = (id: number, variantFamilyId = 7) => buildTestDrill({ id, groupId: 3, variantFamilyId })
const segment = (drillId: number, sourceExerciseInstanceId: string) =>
  freeSegmentFixture({ drillId, sourceExerciseInstanceId })
const dayWith = (fields: Partial<LoggedSet>) =>
  detailedDay({ exercises: [syncedSet('a', 1), syncedSet('b', 2, fields)] })
const ofTarget = { drillId: 2, sourceExerciseInstanceId: 'other' }

test.each([
  ['a free variant of the family', dayWith({}), variant(2), 'allowed'],
  ['another family', dayWith({}), variant(2, 8), 'unavailable'],
  ['with a refused set among them', dayWith({ optimisticSyncStatus: 'failed' }), variant(2), 'unavailable'],
  ['a variant with sets of its own', dayWith(ofTarget), variant(2), 'target_used'],
  [
    'a variant whose only set was refused',
    dayWith({ ...ofTarget, optimisticSyncStatus: 'failed' }),
    variant(2),
    'allowed',
  ],
  [
    'a variant that is planned',
    { ...dayWith({}), freeSessionExerciseSegments: [segment(2, 'other')] },
    variant(2),
    'target_used',
  ],
])('moving sets to %s', (_, day, target, verdict) => {
  expect(judgeSetMove({ day, drill: variant(1), target, instanceId: 'press' })).toBe(verdict)
})

const planned = { activeTemplateSession: { exercises: [{ drillId: 1 }] } }

test.each([
  ['a planned one without sets gives way to a variant that the day has not', planned, false, [3]],
  ['one that was added gives way to any', { pendingDrillIds: [1] }, false, [2, 3]],
  ['one with sets leads on to any', planned, true, [2, 3]],
])('of the exercises, %s', (_, plan, hasSets, expected) => {
  const day = detailedDay({ ...plan, exercises: [syncedSet('a', 1, { drillId: 2 })] })
  const options = variantsToSwitchTo([variant(2), variant(3)], { day, drill: variant(1), hasSets })
  expect(options.map(({ id }) => id)).toEqual(expected)
})

test('sets move between the variants that are done with the same sandbag', () => {
  const withSandbag = (id: number) =>
    buildTestDrill({
      id,
      baseLabelEn: 'Sandbag press',
      customEquipment: {
        label: 'Sandbag',
        modalityKey: 'free_weights',
        baseEquipmentKey: 'dumbbell',
        filterKey: 'custom:dumbbell:sandbag',
      },
    })
  const verdict = judgeSetMove({ day: dayWith({}), drill: withSandbag(1), target: withSandbag(2), instanceId: 'press' })
  expect(verdict).toBe('allowed')
})

test.each([
  ['the latest free segment', [segment(1, 'first'), segment(1, 'again')], ['press'], 'again'],
  ['the one instance of its sets', [], ['press', 'press'], 'press'],
  ['none when its sets disagree', [], ['press', 'other'], null],
])("the drill's instance is %s", (_, freeSessionExerciseSegments, instanceIds, expected) => {
  const sets = instanceIds.map((sourceExerciseInstanceId) => syncedSet('a', 1, { sourceExerciseInstanceId }))
  expect(variantMoveSource({ ...detailedDay(), freeSessionExerciseSegments }, 1, sets)).toBe(expected)
})
