import { getActivePinia } from 'pinia'
import { afterEach, expect, test, vi } from 'vitest'
import { createApp, defineComponent, h } from 'vue'
import { closedTiming, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { installDays } from '@/training-log/store/day-list'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type DayTrainingGuidance, useDayTrainingGuidance } from './use-day-training-guidance'

afterEach(() => {
  vi.restoreAllMocks()
})

/** The guidance of a day's screen, and that of a drill's widget inside it. */
function mountGuidance(dayFields: Record<string, unknown> = {}, drillId: number | null = 7) {
  const log = useTrainingLogStore()
  installDays(log, [detailedDay({ entryMode: 'live', ...dayFields })], 'build')
  const used: DayTrainingGuidance[] = []
  const widget = defineComponent(() => {
    used.push(
      useDayTrainingGuidance(
        () => log.days[0],
        () => drillId,
      ),
    )
    return () => null
  })
  const screen = defineComponent(() => {
    used.push(useDayTrainingGuidance(() => log.days[0]))
    return () => h(widget)
  })
  const pinia = getActivePinia()
  if (pinia) createApp(screen).use(pinia).mount(document.createElement('div'))
  const [ofDay, ofDrill] = used
  if (!ofDay || !ofDrill) throw new Error('Not mounted')
  return { log, ofDay, ofDrill }
}

test("a drill's choice leaves the day's, and a second choice is refused while it is saved", async () => {
  const { ofDay, ofDrill } = mountGuidance()
  const saved = ofDrill.setMode('suggested')
  expect(ofDay.saving.value).toBe(true)
  expect(await ofDay.setMode('suggested')).toBe(false)
  expect(await saved).toBe(true)
  expect([ofDay.mode.value, ofDrill.mode.value, ofDay.saving.value]).toEqual(['free', 'suggested', false])
  expect(useNotificationStore().notifications).toEqual([])
})

test.each([
  ['a closed day', closedTiming(), 7],
  ['a program day', { sessionMode: 'program' }, 7],
  ['a drill that is not known yet', {}, null],
])('nothing is chosen for %s', async (_, dayFields, drillId) => {
  const { log, ofDrill } = mountGuidance(dayFields, drillId)
  expect(await ofDrill.setMode('suggested')).toBe(false)
  expect(log.pendingDayMutations).toEqual([])
})

test('a choice that cannot be stored is reported', async () => {
  const { log, ofDay } = mountGuidance()
  vi.spyOn(log, 'apiUpdateDay').mockRejectedValue(new Error('Storage is full'))
  expect(await ofDay.setMode('suggested')).toBe(false)
  expect([ofDay.mode.value, ofDay.saving.value]).toEqual(['free', false])
  expect(useNotificationStore().notifications).toMatchObject([{ type: 'error' }])
})
