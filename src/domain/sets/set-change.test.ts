import { expect, test } from 'vitest'
import type { LoggedSet } from './logged-set'
import { kgLoad, loggedSetFixture } from './logged-set.fixture'
import { completedRestSeconds, restSecondsForSet } from './rest-after-set'
import { checkSetChange, type SetChanges } from './set-change'
import { buildOptimisticSetPatch, buildSetPatch, buildSetUpdateRequest } from './set-patch'

const plank: Partial<LoggedSet> = { unitId: 5, second: 150, repetitions: null, load: null, rir: null }
const noSetup = { equipmentLoadSetupId: null, equipmentLoadSetupSnapshot: null }

test.each<[string, Partial<LoggedSet>, SetChanges, SetChanges]>([
  ['a blank note', {}, { note: '  ', rir: undefined }, { note: null }],
  ['minutes alone', plank, { minute: 3 }, { minute: 3, second: 30 }],
  ['a setup id that is too long', {}, { equipmentLoadSetupId: 'x'.repeat(241) }, noSetup],
  ['a setup id with a line break', {}, { equipmentLoadSetupId: 'a\nb' }, noSetup],
])('a checked edit with %s holds only what changes', (_, fields, changes, expected) => {
  const existing = loggedSetFixture(fields)
  const ids = { dayId: 'day', drillId: 1 }
  const check = checkSetChange({
    operation: 'update',
    payload: { ...ids, ...changes },
    day: { dayId: 'day', entryMode: 'live', ownWeight: kgLoad(80) },
    drill: { id: 1, unitId: fields.unitId === 5 ? 5 : 1 },
    existing,
  })
  expect(check).toStrictEqual({ ok: true, payload: { ...ids, unitId: existing.unitId, ...expected } })
})

test.each<[string, Partial<LoggedSet>, SetChanges, Partial<LoggedSet>]>([
  ['minutes alone', plank, { minute: 3 }, { minute: null, second: 210 }],
  ['seconds alone', plank, { second: 5 }, { minute: null, second: 125 }],
  ['an RIR on a timed set', plank, { rir: 2 }, { rir: null }],
  ['another load', {}, { load: kgLoad(60) }, { load: kgLoad(60), equipmentLoadSetupSnapshot: null }],
  ['the same setup', { equipmentLoadSetupId: 'bar' }, { equipmentLoadSetupId: 'bar' }, { equipmentLoadSetupId: 'bar' }],
])('the patch for %s', (_, fields, changes, patch) => {
  expect(buildSetPatch(loggedSetFixture(fields), changes)).toStrictEqual(patch)
})

test('an edit waits for a new verdict, and its request leaves out what only the device needs', () => {
  const changes = { dayId: 'day', unitId: 1, rir: null, expectedRevision: 3, equipmentLoadSetupSnapshot: null }
  expect(buildOptimisticSetPatch(loggedSetFixture(), changes, { updatedAtMs: 1 })).toMatchObject({
    optimisticSyncStatus: 'pending',
    personalRecord: null,
  })
  expect(buildSetUpdateRequest('a', changes)).toStrictEqual({ exerciseId: 'a', rir: null, expectedRevision: 3 })
})

test.each([
  ['warmup', 120, null, 60],
  ['warmup', 60, null, 45],
  ['work', 120, 0, 0],
  ['work', -1, null, null],
] as const)('the rest after a %s set, with %d s for the drill and %s recommended', (type, own, recommended, rest) => {
  const preload = { drillId: 1, recommendedWorkRestSeconds: recommended, recommendedWarmupRestSeconds: null }
  expect(
    restSecondsForSet(
      { timeEstimateProfile: { setupSeconds: 0, workSecondsPerSet: 30, restSecondsBetweenSets: own } },
      preload,
      type,
    ),
  ).toBe(rest)
})

test('more than an hour is no rest', () => {
  expect([3_600_900, 3_601_000, 0].map((ms) => completedRestSeconds(1 + ms, 1))).toEqual([3600, null, null])
})
