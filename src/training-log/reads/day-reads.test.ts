import { beforeEach, expect, test, vi } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayCopy, daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { dropDay } from '../store/day-list'
import { heldDayIds, logWith, queuedCreateOf } from '../store/training-log.fixture'
import { resetTrainingLogState, type TrainingLogState } from '../store/training-log-state'
import { fetchDayById } from './day-reads'
import { apiFetchAll } from './list-read'
import { applyClientSyncHome } from './sync-bundles'

const backendAnswers = (status: number, body: object = {}) =>
  serveOnLoopback((_, response) => replyJson(response, status, body))
const fullDay = { day: dayCopy({ revision: 2, exercises: [daySet()] }) }

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})

test('readers of a day share one request, and a forced read follows it with its own', async () => {
  const requests = await backendAnswers(200, fullDay)
  const state = logWith(summaryDay())
  const days = await Promise.all([
    fetchDayById(state, 't', 'day-1'),
    fetchDayById(state, 't', 'day-1'),
    fetchDayById(state, 't', 'day-1', { force: true }),
    fetchDayById(state, 't', 'day-1', { force: true }),
  ])
  expect(days.map((day) => day?.exercises.length)).toEqual([1, 1, 1, 1])
  expect(requests).toHaveLength(3)
})

test.each<[string, (state: TrainingLogState) => void]>([
  ['a sign-out', resetTrainingLogState],
  ['the day’s removal', (state) => dropDay(state, 'day-1')],
  ['an index without the day', (state) => applyClientSyncHome(state, { offlineDayRevisions: {} })],
])('an answer that arrives after %s brings nothing back', async (_, meanwhile) => {
  await backendAnswers(200, fullDay)
  const state = logWith(summaryDay())
  const read = fetchDayById(state, 't', 'day-1')
  meanwhile(state)
  expect([await read, state.days]).toEqual([null, []])
})

const clientDay = (fields = {}) => detailedDay({ dayId: 'client_day_1', ...fields })

test.each<[string, TrainingDay, 'queued' | 'accepted meanwhile' | 'sent', boolean]>([
  ['a day of the backend', detailedDay({ exercises: [daySet()] }), 'sent', false],
  ['an empty day of the device', clientDay(), 'sent', false],
  ['a day of the device with a set', clientDay({ exercises: [daySet()] }), 'sent', true],
  ['an unsent day', clientDay(), 'queued', true],
  ['a day that was unsent when asked for', clientDay(), 'accepted meanwhile', true],
])('404 for %s', async (_, day, create, stays) => {
  await backendAnswers(404)
  const state = logWith(day)
  if (create !== 'sent') state.pendingDayMutations = [queuedCreateOf(day)]
  const read = fetchDayById(state, 't', day.dayId)
  if (create === 'accepted meanwhile') state.pendingDayMutations = []
  expect([await read, state.days]).toEqual(stays ? [day, [day]] : [null, []])
})

test.each([
  [500, 'day_load_failed', 2],
  [422, 'invalid_day_contract', 1],
])('after a %i (%s) two openings ask %i times, and only a forced read throws', async (status, code, asked) => {
  const requests = await backendAnswers(status, { code })
  const day = summaryDay()
  const state = logWith(day)
  expect([await fetchDayById(state, 't', 'day-1'), await fetchDayById(state, 't', 'day-1')]).toEqual([day, day])
  expect(requests).toHaveLength(asked)
  await expect(fetchDayById(state, 't', 'day-1', { force: true })).rejects.toMatchObject({ status })
  expect(useNotificationStore().notifications).toMatchObject([{ occurrenceCount: 1 }])
})

test('only the newest list read counts, and it undoes no setting changed meanwhile', async () => {
  await backendAnswers(200, { days: [dayCopy()], favorite_drill_ids: [1], hidden_drill_ids: [2] })
  const state = logWith()
  const reads = [apiFetchAll(state, 't'), apiFetchAll(state, 't')]
  state.pinnedFavoriteDrillIds = [9]
  state.favoriteMutationVersion += 1
  expect((await Promise.all(reads)).map(Boolean)).toEqual([false, true])
  expect(state).toMatchObject({ pinnedFavoriteDrillIds: [9], hiddenDrillIds: [2], days: [{ dayId: 'day-1' }] })
})

test('a day that the backend no longer lists leaves the list and the indexes', async () => {
  await backendAnswers(200, { days: [fullDay.day], allDayIds: ['day-1'], favorite_drill_ids: [] })
  const state = logWith(detailedDay({ dayId: 'gone', exercises: [daySet({ id: 'gone', dayId: 'gone' })] }))
  await apiFetchAll(state, 't', {}, { merge: true, detailLevel: 'full' })
  expect(heldDayIds(state)).toEqual(['day-1'])
  expect(state.exercisesByDrill?.get(1)).toMatchObject([{ id: 'set-1' }])
})

test('a failed list read is shown and thrown, unless a bundle overtook it', async () => {
  await backendAnswers(503)
  const state = logWith()
  const overtaken = apiFetchAll(state, 't')
  applyClientSyncHome(state, {})
  expect([await overtaken, useNotificationStore().notifications]).toEqual([null, []])
  await expect(apiFetchAll(state, 't')).rejects.toMatchObject({ status: 503 })
  expect(useNotificationStore().notifications).toMatchObject([{ type: 'error' }])
})
