import { describe, expect, test } from 'vitest'
import type { DaySuperset } from '../plans/day-plan-types'
import { buildLoggedSet } from './build-logged-set'
import type { LoggedSet } from './logged-set'
import { kgLoad, loggedSetFixture } from './logged-set.fixture'
import { normalizeLoggedSet } from './normalize-logged-set'
import { withOptimisticSyncStatus } from './optimistic-sync'
import { resolveRecordedLoad } from './recorded-load'
import { buildSetLabels } from './set-labels'
import { compareLoggedSets, sortLoggedSets } from './set-order'
import { closesSupersetRound, findDaySuperset, shouldRestAfterSet } from './superset-rest'

test('a set from the backend is repaired, unless its own weight is unusable', () => {
  const raw = {
    id: 7,
    ownWeight: '80',
    repetitions: '8',
    load: { value: '100', unit: 'kg' },
    stopReason: 'other',
    painMuscleGroupIds: [3, '3', 0, -1, 2.5, 7],
    anomalyReview: { reason: 'unusual_set', ratio: '', possibleReps: '4' },
    note: '  ',
    revision: -2,
  }
  expect(normalizeLoggedSet(raw)).toMatchObject({
    id: '7',
    ownWeight: kgLoad(80),
    repetitions: 8,
    load: null,
    setNumber: 1,
    stopReason: null,
    painMuscleGroupIds: [3, 7],
    anomalyReview: { source: 'load_sanity', severity: 'warning', ratio: null, possibleReps: 4 },
    note: null,
    revision: 0,
  })
  expect(() => normalizeLoggedSet({ ...raw, ownWeight: 2 })).toThrow('Exercise 7: invalid ownWeight')
})

test('a set made on the device is scored, dated and keeps its duration in seconds', () => {
  const day = { dayId: 'day', date: '2026-03-01', ownWeight: kgLoad(80) }
  const lift = buildLoggedSet('a', { drillId: 1, repetitions: 10, load: kgLoad(75), rir: 0 }, day, 2, 1, 0)
  expect(lift).toMatchObject({
    performedOneRm: 100,
    second: null,
    setNumber: 2,
    registered: '1970-01-01T00:00:00.000Z',
  })
  expect(lift.hss).toBeGreaterThan(0)
  const hold = buildLoggedSet('b', { drillId: 2, repetitions: 0, minute: 1, second: 30, rir: 2 }, day, 1, 5, 0)
  expect(hold).toMatchObject({ second: 90, minute: null, repetitions: null, rir: null, hss: 0 })
})

test('a new status keeps the client id and forgets the old error', () => {
  const failed = withOptimisticSyncStatus(loggedSetFixture(), 'failed', {
    clientId: 'ex_1',
    error: 'no',
    updatedAtMs: 1,
  })
  const pending = withOptimisticSyncStatus(failed, 'pending', { updatedAtMs: 2 })
  expect(pending).toMatchObject({ optimisticClientId: 'ex_1', optimisticError: null, optimisticUpdatedAtMs: 2 })
  expect(failed.optimisticSyncStatus).toBe('failed')
})

test('sets are ordered by number, then time, then id, and labelled by their place', () => {
  const sets = [
    { id: 'e', setNumber: 2, date: '2025-01-01' },
    { id: 'a', registered: '2026-01-02 10:00:00' },
    { id: 'c', date: '2026-01-02' },
    { id: 'b', date: '2026-01-02' },
    { id: 'd', date: '2026-01-01' },
  ].map(loggedSetFixture)
  expect(sortLoggedSets(sets).map((set) => set.id)).toEqual(['d', 'b', 'c', 'a', 'e'])
  expect([...sets].sort(compareLoggedSets)).toEqual(sortLoggedSets(sets))
  expect(
    buildSetLabels(
      [10, 2, 10, 9].map((rir) => ({ rir, repetitions: 8 })),
      () => 'Aw',
    ),
  ).toEqual(['Aw1', '1', 'Aw2', '2'])
})

describe('supersets', () => {
  const superset: DaySuperset = {
    id: 's',
    drillIds: [1, 2],
    finishedDrillIds: [],
    createdAt: '2026-03-01T10:01:00.000Z',
  }
  const setAt = (minute: number, fields: Partial<LoggedSet>) =>
    loggedSetFixture({ id: `set-${minute}`, registered: `2026-03-01T10:0${minute}:00.000Z`, ...fields })

  test('rest comes between rounds, and after sets that belong to none', () => {
    const exercises = [{ drillId: 2 }, { drillId: 1 }, { drillId: 2, rir: 10 }, { drillId: 2 }, { drillId: 1 }].map(
      (fields, minute) => setAt(minute, fields),
    )
    const day = { supersets: [superset], exercises }
    expect(exercises.map((set) => shouldRestAfterSet(day, set))).toEqual([true, false, true, true, false])
    expect(exercises.map((set) => closesSupersetRound(day, set))).toEqual([false, false, false, true, false])
  })

  test('a failed set does not put its drill on the day', () => {
    const exercises = [setAt(1, { drillId: 1 }), setAt(2, { drillId: 2, optimisticSyncStatus: 'failed' })]
    expect(findDaySuperset({ supersets: [superset], exercises }, 1)).toBeNull()
    expect(findDaySuperset({ supersets: [superset], exercises, pendingDrillIds: [2] }, 1)).toEqual(superset)
  })
})

describe('the recorded load', () => {
  const set = { ownWeight: kgLoad(80), percentOwnWeight: 95, unitId: 1, load: kgLoad(12) }

  test.each([
    [{ loadMode: 'assisted', assistanceLoad: kgLoad(20) }, 56],
    [{ loadMode: 'assisted', assistanceLoad: kgLoad(90) }, 0],
    [{ loadMode: 'bodyweight' }, 76],
    [{ loadMode: 'bodyweight', unitId: 3 }, 12],
    [{ loadMode: 'weight' }, 12],
  ] as const)('of %j is %d kg', (fields, kg) => expect(resolveRecordedLoad({ ...set, ...fields })).toEqual(kgLoad(kg)))

  test('is never guessed', () => {
    expect(() => resolveRecordedLoad({ ...set, loadMode: 'assisted' })).toThrow('Missing recorded assistance load')
    expect(() => resolveRecordedLoad({ ...set, loadMode: 'bodyweight', percentOwnWeight: 0 })).toThrow(
      'Missing bodyweight load inputs',
    )
  })
})
