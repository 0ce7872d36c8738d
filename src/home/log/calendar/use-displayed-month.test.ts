import { expect, test } from 'vitest'
import { ref } from 'vue'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDisplayedMonth } from './use-displayed-month'

test('a month chosen right after a start shows together with its days', async () => {
  const { router, setUp } = await openAt('/training/all')
  const log = useTrainingLogStore()
  log.unreadDayIds = ['old']
  router.beforeResolve(() => log.untilHistoryIsRead())
  const { month, selectMonth } = setUp(() => useDisplayedMonth(ref('2026-03-10'), ref('2026-03')))

  const selecting = selectMonth('2026-02')
  expect(month.value).toBe('2026-03')
  log.unreadDayIds = []
  expect(month.value).toBe('2026-02')
  await selecting
  expect(month.value).toBe('2026-02')
})
