import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { effectScope, ref } from 'vue'
import type { DayRuntimeMetaReply } from '@/domain/api/day-wire'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import { summaryMetric } from '@/domain/summary/summary-metric'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { ApiClient } from '@/services/api/api-client'
import { useAuthStore } from '@/services/auth/auth-store'
import { useRecordsStore } from '@/services/records/records-store'
import { addEntry } from '@/training-log/queues/queue-entries.fixture'
import { queuedCreateOf } from '@/training-log/store/training-log.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useSummaryDay } from './use-summary-day'
import { useSummaryLoading } from './use-summary-loading'

const loggedDay = () => detailedDay({ exercises: [daySet({ hss: 10 })] })

function open(day: TrainingDay | null, credential = 'token') {
  if (day) useTrainingLogStore().hydrateCachedDays([day])
  useRecordsStore().hasLoaded = true
  useAuthStore().credential = credential
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const screen = scope.run(() => {
    const summaryDay = useSummaryDay(ref('day-1'))
    return { ...summaryDay, ...useSummaryLoading(summaryDay, async () => {}) }
  })
  if (!screen) throw new Error('The scope has ended')
  return screen
}

/** The backend's answers about the day, which arrive when the test gives them. */
function heldAnswers() {
  const answers: ((reply: DayRuntimeMetaReply) => void)[] = []
  vi.spyOn(ApiClient, 'fetchDayRuntimeMeta').mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  return answers
}

const settle = () => vi.advanceTimersByTimeAsync(0)

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a built summary shows at once, and an answer without counts is not asked for again', async () => {
  const answers = heldAnswers()
  const screen = open(loggedDay())
  expect(screen.storedDay.value?.daySummary).not.toBeNull()
  await settle()
  answers[0]?.({ drillProgress: [], daySummary: buildDaySummary(loggedDay(), 0) })
  await settle()
  expect([answers.length, screen.storedDay.value?.drillProgress, screen.loading.value]).toEqual([1, [], false])
})

test('an answer that is lost because the day was replaced meanwhile is asked for again', async () => {
  const answers = heldAnswers()
  const screen = open(loggedDay())
  const drillProgress = [{ drillId: 1, previousSessionSetCount: 3, previousSessionRepCount: 30 }]
  await settle()
  useTrainingLogStore().applyDayPatch('day-1', { note: 'Good one' })
  for (const index of [0, 1]) {
    answers[index]?.({ drillProgress, daySummary: buildDaySummary(loggedDay(), 0) })
    await settle()
  }
  expect([answers.length, screen.storedDay.value?.drillProgress]).toEqual([2, drillProgress])
})

test("sets that the backend has not acknowledged are counted, against the backend's previous session", () => {
  const previous = { previousSessionHss: 25, previousSessionSetCount: 2, previousSessionRepCount: 20 }
  const acknowledged = { ...loggedDay(), drillProgress: [{ drillId: 1, todayHSS: 10, dayTrend: -60, ...previous }] }
  const daySummary = buildDaySummary(acknowledged, 0)
  const exercises = [1, 2, 3].map((setNumber) => daySet({ id: `set-${setNumber}`, setNumber, hss: 10 }))
  const screen = open({ ...acknowledged, daySummary, exercises })
  useTrainingLogStore().pendingExerciseMutations = [addEntry('set-3')]

  const shown = screen.shownDay.value?.daySummary
  expect(summaryMetric(shown, 'work_set_count')).toBe(3)
  expect(shown?.topDrills).toMatchObject([{ todayHss: 30, dayTrend: null, ...previous }])
  expect(screen.storedDay.value?.daySummary).toEqual(daySummary)
})

test('a day that the backend never learns of is not fetched, and the wait for it ends', async () => {
  const fetchDay = vi.spyOn(ApiClient, 'fetchDay')
  useTrainingLogStore().pendingDayMutations = [queuedCreateOf(detailedDay())]
  const screen = open(null)
  await vi.advanceTimersByTimeAsync(9900)
  expect(screen.loading.value).toBe(true)
  await vi.advanceTimersByTimeAsync(200)
  expect([screen.loading.value, screen.errorMessage.value]).toEqual([false, 'Could not load the summary right now.'])
  expect(fetchDay).not.toHaveBeenCalled()
})

test('the wait for a sign-in ends', async () => {
  vi.spyOn(useAuthStore(), 'initialize').mockReturnValue(new Promise(() => {}))
  const screen = open(null, '')
  expect(screen.loading.value).toBe(true)
  await vi.advanceTimersByTimeAsync(3500)
  expect([screen.loading.value, screen.errorMessage.value]).toEqual([false, 'Could not load the summary right now.'])
})
