import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import { summaryMetric } from '@/domain/summary/summary-metric'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { ApiClient } from '@/services/api/api-client'
import { useAuthStore } from '@/services/auth/auth-store'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { useRecordsStore } from '@/services/records/records-store'
import { addEntry } from '@/training-log/queues/queue-entries.fixture'
import { queuedCreateOf } from '@/training-log/store/training-log.fixture'
import { typedSetsKeyPrefix } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useSummaryDay } from './use-summary-day'
import { useSummaryLoading } from './use-summary-loading'

function open(...days: TrainingDay[]) {
  useTrainingLogStore().hydrateCachedDays(days)
  useRecordsStore().hasLoaded = true
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const screen = scope.run(() => {
    const summaryDay = useSummaryDay(ref('day-1'))
    return { ...summaryDay, ...useSummaryLoading(summaryDay, async () => {}) }
  })
  if (!screen) throw new Error('The scope has ended')
  return screen
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  useAuthStore().credential = 'token'
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a workout on the device is summed up at once, also with sets that are still queued', async () => {
  const fetchDay = vi.spyOn(ApiClient, 'fetchDay')
  const exercises = [1, 2, 3].map((setNumber) => daySet({ id: `set-${setNumber}`, setNumber, hss: 10 }))
  const previous = { dayId: 'day-0', date: '2026-03-01' }
  const screen = open(
    detailedDay({ exercises }),
    detailedDay({ ...previous, exercises: [daySet({ ...previous, id: 'set-0', hss: 25 })] }),
  )
  useTrainingLogStore().pendingExerciseMutations = [addEntry('set-3')]
  const summary = screen.shownDay.value?.daySummary
  expect(summaryMetric(summary, 'work_set_count')).toBe(3)
  expect(summary?.topDrills).toMatchObject([{ todayHss: 30, previousSessionHss: 25, previousSessionSetCount: 1 }])
  await vi.advanceTimersByTimeAsync(0)
  expect([screen.loading.value, fetchDay.mock.calls]).toEqual([false, []])
})

test.each([
  [null, { completionPercent: 50, completed: false }, 'program_partial'],
  [2, { completionPercent: 100, completed: true }, 'program_completed'],
])('2 of 4 planned sets, where the lifter wanted %s', (workSetCountOverride, completion, heroKind) => {
  const planned = activeProgramExerciseFixture({ sets: 4 })
  const { drillId, sourceExerciseInstanceId } = planned
  saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId: 'day-1', drillId, savedAt: 1, workSetCountOverride })
  const exercises = ['a', 'b'].map((id) => daySet({ id, drillId, sourceExerciseInstanceId }))
  const screen = open(detailedDay({ exercises, activeProgramSession: { exercises: [planned] } }))
  expect(screen.shownDay.value?.daySummary).toMatchObject({ completion, heroKind })
})

test('offline, the records are not asked for, and they come with the network', async () => {
  const fetchAll = vi.spyOn(ApiClient, 'fetchAll').mockResolvedValue({ drill_records: {} })
  const connection = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  open(detailedDay({ exercises: [daySet()] }))
  useRecordsStore().hasLoaded = false
  useAuthStore().credential = 'renewed'
  await nextTick()
  expect(fetchAll).not.toHaveBeenCalled()
  connection.mockReturnValue(true)
  window.dispatchEvent(new Event('online'))
  await nextTick()
  expect(fetchAll).toHaveBeenCalledOnce()
})

test('a day that the backend never learns of is not fetched, and the wait for it ends', async () => {
  const fetchDay = vi.spyOn(ApiClient, 'fetchDay')
  useTrainingLogStore().pendingDayMutations = [queuedCreateOf(detailedDay())]
  const screen = open()
  await vi.advanceTimersByTimeAsync(9900)
  expect(screen.loading.value).toBe(true)
  await vi.advanceTimersByTimeAsync(200)
  expect([screen.loading.value, screen.errorMessage.value]).toEqual([false, 'Could not load the summary right now.'])
  expect(fetchDay).not.toHaveBeenCalled()
})

test('the wait for a sign-in ends', async () => {
  vi.spyOn(useAuthStore(), 'initialize').mockReturnValue(new Promise(() => {}))
  useAuthStore().credential = ''
  const screen = open()
  expect(screen.loading.value).toBe(true)
  await vi.advanceTimersByTimeAsync(3500)
  expect([screen.loading.value, screen.errorMessage.value]).toEqual([false, 'Could not load the summary right now.'])
})
