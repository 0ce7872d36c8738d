import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'

/** Tells the user that the backend has refused a queued change for good. */
export function showSaveRefusedNotice(): void {
  useNotificationStore().show(translate('bodyMetrics.saveError'), 'error', 6000)
}
