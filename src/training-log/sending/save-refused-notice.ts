import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'

/** Tells the user that the backend has refused a queued change for good. */
export function showSaveRefusedNotice(): void {
  useNotificationStore().show(translate('bodyMetrics.saveError'), 'error', 6000)
}

/** Once: the page of the workout tells it as it closes, and so does a change of it that was on its way. */
export function showDayRemovedNotice(): void {
  const { notifications, show } = useNotificationStore()
  const text = translate('common.removedElsewhere')
  if (!notifications.some(({ message }) => message === text)) show(text, 'warning', 5000)
}
