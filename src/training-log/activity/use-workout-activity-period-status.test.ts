/*
 * Runs the period status against a local backend and the real stores, and checks how `pending`,
 * `unavailable` and `groups` move together. `statusOf` seeds the stores and starts the composable;
 * `serveDays` answers the requests that it then makes. The reference date is 2026-03-10
 * throughout.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { runFixture } from '@/domain/activity/activity.fixture'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayCopy, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { useAuthStore } from '@/services/auth/auth-store'
import { queuedCreateOf } from '../store/training-log.fixture'
import { useTrainingLogStore } from '../training-log-store'
import { useWorkoutActivityPeriodStatus } from './use-workout-activity-period-status'

/**
 * The credential and the days must be in the stores before the composable starts, because its
 * watcher runs at once.
 */
function statusOf(days: TrainingDay[], enabled = ref(true)) {
  useAuthStore().credential = 'token'
  useTrainingLogStore().mergeFetchedDays(days)
  // Gives the watchers an owner outside a component, so they can be stopped when the test
  // finishes.
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const status = scope.run(() => useWorkoutActivityPeriodStatus({ referenceDate: '2026-03-10', enabled }))
  if (!status) throw new Error('The scope has ended')
  return status
}

/**
 * Each day is answered with one run and `detailLoaded: true`, which takes it off the list of
 * missing days. The day named as failing gets a 400 instead.
 */
const serveDays = (failingDayId?: string) =>
  serveOnLoopback(({ url }, response) => {
    const dayId = new URL(url, location.href).searchParams.get('dayId') ?? ''
    const exercises = [runFixture(1000, 300, { id: `run-${dayId}`, dayId, date: '2026-03-10' })]
    if (dayId === failingDayId) replyJson(response, 400, {})
    else replyJson(response, 200, { day: dayCopy({ dayId, detailLoaded: true, exercises }) })
  })

test('shows nothing until the two weeks are fetched, and leaves older days alone', async () => {
  // Four days are one more than a batch of three, so the fetch has to go on into a second batch.
  // 2026-02-24 is the fifteenth day counting back from the reference date, hence four requests and
  // not five.
  const requests = await serveDays()
  const status = statusOf([
    ...['a', 'b', 'c', 'd'].map((dayId) => summaryDay({ dayId })),
    summaryDay({ dayId: 'old', date: '2026-02-24' }),
  ])
  expect([status.pending.value, status.groups.value]).toEqual([true, []])

  await expect.poll(() => status.pending.value).toBe(false)
  const groups = status.groups.value
  expect([groups[0]?.rounds.length, status.unavailable.value, requests.length]).toEqual([4, false, 4])

  // A day outside the window must leave the very same array in place, so `toBe` compares identity
  // and not content.
  useTrainingLogStore().mergeFetchedDays([detailedDay({ dayId: 'older', date: '2026-01-01' })])
  expect(status.groups.value).toBe(groups)
})

test('a day that cannot be fetched ends the wait as unavailable', async () => {
  // The failed fetch is logged as a warning, which is silenced here.
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  await serveDays('b')
  const status = statusOf(['a', 'b'].map((dayId) => summaryDay({ dayId })))

  await expect.poll(() => status.pending.value).toBe(false)
  expect([status.unavailable.value, status.groups.value]).toEqual([true, []])
})

test('a day that the backend has not heard of is unavailable at once', async () => {
  const day = summaryDay()
  const enabled = ref(false)
  const status = statusOf([day], enabled)
  // A queued create makes the day one that can't be fetched. While disabled, the status is pending
  // and not yet unavailable. No server is started, since no request should go out.
  useTrainingLogStore().pendingDayMutations = [queuedCreateOf(day)]
  expect([status.pending.value, status.unavailable.value]).toEqual([true, false])

  enabled.value = true
  // The watcher runs in the next flush, not at the assignment.
  await nextTick()
  expect([status.pending.value, status.unavailable.value]).toEqual([false, true])
})
