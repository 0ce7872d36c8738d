import { expect, test } from 'vitest'
import { ref } from 'vue'
import { ApiClient } from '@/services/api/api-client'
import { inTestScope } from '@/training-day/day/day.fixture'
import { useDayNavigation } from '@/training-day/day/header/use-day-navigation'
import { useDayState } from '@/training-day/day/use-day-state'
import { installDays } from '@/training-log/store/day-list'
import { routeTo } from '@/training-log/store/training-log.fixture'
import { at, dayPayload } from '../backend/training.fixture'
import { startGym } from '../sync/device.fixture'

test('"previous" reaches every workout, also two of one date of which the device holds one', async () => {
  const gym = await startGym()
  for (const [dayId, day, minute] of [
    ['first', 3, 0],
    ['morning', 5, 0],
    ['evening', 5, 50],
  ] as const) {
    await ApiClient.addDay(
      gym.lifter.credential,
      dayPayload(day, { dayId, entryMode: 'historical', startedAt: at(day, minute), registeredAt: at(day, minute) }),
    )
  }
  const { log } = await gym.openSynced()
  installDays(log, log.days.slice(0, 1), 'build')
  routeTo(log, 'evening')

  const visited: string[] = []
  function onSelectDay(dayId: string) {
    visited.push(dayId)
    routeTo(log, dayId)
  }
  const days = inTestScope(() =>
    useDayNavigation({ ...useDayState(), currentTimeMs: ref(0), dayTabsScroller: ref(null), onSelectDay }),
  )
  expect(days.canNavigateNextDay.value).toBe(false)
  for (let step = 0; step < 3; step++) await days.navigateAdjacentDay('previous')
  expect([visited, days.canNavigatePreviousDay.value]).toEqual([['morning', 'first'], false])
})
