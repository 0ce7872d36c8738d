import { expect, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingModeNotice } from './use-training-mode-notice'

test('free training offers the way back until the screen shows something else', async () => {
  const store = useNotificationStore()
  const dayId = ref('day-1')
  const followSuggestions = vi.fn()
  const scope = effectScope()
  const confirmMode = scope.run(() => useTrainingModeNotice(() => dayId.value, followSuggestions))
  const offered = () => store.notifications.map(({ action }) => action?.label)

  confirmMode?.('free')
  expect(offered()).toEqual(['Follow suggestions'])
  store.notifications[0]?.action?.run()
  expect(followSuggestions).toHaveBeenCalledOnce()
  confirmMode?.('suggested')
  expect(offered()).toEqual([undefined])

  confirmMode?.('free')
  dayId.value = 'day-2'
  await nextTick()
  expect(offered()).toEqual([])
  confirmMode?.('free')
  scope.stop()
  expect(offered()).toEqual([])
})
