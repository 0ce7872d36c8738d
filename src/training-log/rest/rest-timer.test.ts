import { expect, test, vi } from 'vitest'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import { closedTiming, detailedDay } from '@/domain/training-days/training-day.fixture'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { apiDeleteExercise } from '../days/delete-set'
import { saveExercise } from '../sets/edit-sets'
import { logSet, logWithSets, startWithTwoDrills, syncedSet } from '../sets/sets.fixture'
import { loadLastSetTimestamp } from '../store/last-set-timestamp'
import { logWith } from '../store/training-log.fixture'
import { typedSetsKeyPrefix } from '../store/typed-sets'
import { restAlerts } from './rest-alerts'
import { endRestOf, resetTimer, resumeRestAfterExercise, updateTimerFromDayExercises } from './rest-timer'

startWithTwoDrills()

test.each([
  ['the plan has', null, '120 Press'],
  ['the lifter wants', 1, '120 null'],
])('the alert names the drill while %s more of its work sets', async (_, workSetCountOverride, afterFirst) => {
  const schedule = vi.spyOn(restAlerts, 'schedule')
  saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId: 'day-1', drillId: 1, savedAt: 1, workSetCountOverride })
  const planned = activeProgramExerciseFixture({ sets: 3, carriedCompletedWorkSetCount: 1 })
  const state = logWith(detailedDay({ activeProgramSession: { exercises: [planned] } }))
  await logSet(state, 'warmup', { rir: 10 })
  await logSet(state, 'a')
  await logSet(state, 'b')
  expect(schedule.mock.calls.map(([alert]) => `${alert.restSeconds} ${alert.drillName}`)).toEqual([
    '60 Press',
    afterFirst,
    '120 null',
  ])
})

test('a last set that is corrected to a warm-up has the rest of one, and an earlier one changes nothing', async () => {
  const schedule = vi.spyOn(restAlerts, 'schedule')
  const state = logWith(detailedDay({ pendingDrillIds: [1] }))
  await logSet(state, 'a')
  await logSet(state, 'b', { registeredAt: new Date(Date.now() + 5).toISOString() })
  await saveExercise(state, 'a', { rir: 10 })
  expect([schedule.mock.calls.length, state.lastSetType]).toEqual([2, 'work'])
  await saveExercise(state, 'b', { rir: 10 })
  expect(schedule.mock.calls.at(-1)).toMatchObject([{ startedAtMs: state.lastSetTimestamp, restSeconds: 60 }])
  expect(state.lastSetType).toBe('warmup')
})

test('a past workout leaves the running rest alone, when a set is written down and when it is opened', async () => {
  const schedule = vi.spyOn(restAlerts, 'schedule')
  const state = logWith(detailedDay({ entryMode: 'historical' }))
  state.lastSetTimestamp = Date.now() - 60_000
  const running = state.lastSetTimestamp
  await logSet(state, 'a', { registeredAt: new Date().toISOString() })
  updateTimerFromDayExercises(state, 'day-1')
  expect([schedule.mock.calls, state.lastSetTimestamp]).toEqual([[], running])
})

test('there is no alert within the round of a superset, and the one after it names the drill that begins the next', async () => {
  const [schedule, cancel] = [vi.spyOn(restAlerts, 'schedule'), vi.spyOn(restAlerts, 'cancel')]
  const supersets = [{ id: 's', drillIds: [1, 2], finishedDrillIds: [], createdAt: '2026-03-10T10:00:00.000Z' }]
  const exercises = [1, 2].map((drillId) => activeProgramExerciseFixture({ drillId, sets: 2 }))
  const state = logWith(detailedDay({ supersets, activeProgramSession: { exercises } }))
  await logSet(state, 'a')
  expect([schedule.mock.calls.length, cancel.mock.calls.length]).toEqual([0, 1])
  await logSet(state, 'b', { drillId: 2 })
  expect(schedule.mock.calls.map(([alert]) => alert.drillName)).toEqual(['Press'])
})

test('with the latest set its rest goes, and the one after the set before goes on', async () => {
  const [schedule, cancel] = [vi.spyOn(restAlerts, 'schedule'), vi.spyOn(restAlerts, 'cancel')]
  const planned = activeProgramExerciseFixture({ sets: 1 })
  const state = logWith(detailedDay({ activeProgramSession: { exercises: [planned] } }))
  const firstAt = new Date(Date.now() - 30_000).toISOString()
  await logSet(state, 'a', { registeredAt: firstAt })
  await logSet(state, 'b', { registeredAt: new Date().toISOString() })
  await apiDeleteExercise(state, { exerciseId: 'b' })
  expect(state.lastSetTimestamp).toBe(Date.parse(firstAt))
  expect(schedule.mock.lastCall).toEqual([{ startedAtMs: Date.parse(firstAt), restSeconds: 120, drillName: null }])

  await apiDeleteExercise(state, { exerciseId: 'a' })
  expect(cancel.mock.invocationCallOrder.at(-1)).toBeGreaterThan(schedule.mock.invocationCallOrder.at(-1) ?? 0)
})

test('a rest goes with its own workout, and with no other', async () => {
  const state = logWith(detailedDay())
  await logSet(state, 'a')
  const cancel = vi.spyOn(restAlerts, 'cancel')
  endRestOf(state, 'day-2')
  expect([cancel.mock.calls.length, state.lastSetDayId]).toEqual([0, 'day-1'])
  endRestOf(state, 'day-1')
  expect([cancel.mock.calls.length, state.lastSetDayId]).toEqual([1, null])
})

test('after a restart in the middle of a rest, it still goes with its set, and with no other workout', async () => {
  const state = logWith(detailedDay(), detailedDay({ dayId: 'day-2' }))
  await logSet(state, 'a', { registeredAt: new Date().toISOString() })
  Object.assign(state, { lastSetDayId: null, lastSetDrillId: null, lastSetType: null })
  const cancel = vi.spyOn(restAlerts, 'cancel')
  endRestOf(state, 'day-2')
  expect(cancel).not.toHaveBeenCalled()
  await apiDeleteExercise(state, { exerciseId: 'a' })
  expect([cancel.mock.calls.length, loadLastSetTimestamp()]).toEqual([1, 0])
})

test.each([
  ['the latest work set', {}, {}, true],
  ['a warm-up', { rir: 10 }, {}, false],
  ['a set that another follows', { registered: '2026-03-10T10:00:00.000Z' }, {}, false],
  ['a set of a closed day', {}, closedTiming(), false],
  ['a set of a past workout', {}, { entryMode: 'historical' }, false],
])('resuming the rest after %s', (_, set, day, isResumed) => {
  const state = logWith(detailedDay({ ...day, exercises: [syncedSet('x', 1), syncedSet('y', 2, set)] }))
  expect(resumeRestAfterExercise(state, 'y')).toBe(isResumed)
})

test('an opened day moves the timer to its latest set that is not from the future, until a reset', () => {
  const now = Date.now()
  const setAt = (offsetMs: number) =>
    syncedSet(`${offsetMs}`, 1, { registered: new Date(now + offsetMs).toISOString() })
  const state = logWithSets(setAt(-60_000), setAt(5000), setAt(600_000))
  updateTimerFromDayExercises(state, 'day-1')
  expect([state.lastSetDrillId, loadLastSetTimestamp()]).toEqual([1, now + 5000])
  resetTimer(state)
  expect([state.lastSetDrillId, loadLastSetTimestamp()]).toEqual([null, 0])
})
