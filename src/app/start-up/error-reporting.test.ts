import { expect, onTestFinished, test } from 'vitest'
import { clientUpgradeRequiredEvent } from '@/services/api/transport'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { startErrorReporting } from './error-reporting'

test('a version that the backend refuses is told of once, and not again with each later request', async () => {
  const { error, warn } = console
  onTestFinished(() => void Object.assign(console, { error, warn }))
  startErrorReporting(Promise.resolve(true))
  const notices = useNotificationStore()
  const refuseRequest = async () => {
    window.dispatchEvent(new Event(clientUpgradeRequiredEvent))
    await Promise.resolve()
  }

  await refuseRequest()
  await refuseRequest()
  expect(notices.notifications).toMatchObject([{ type: 'warning', duration: 0, occurrenceCount: 1 }])
  notices.dismiss(notices.notifications[0]?.id ?? 0)
  await refuseRequest()
  expect(notices.notifications).toEqual([])
})
