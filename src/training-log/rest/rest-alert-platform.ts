import { withMessages } from '@/services/i18n/message-loading'
import { isNativeRuntime } from '@/services/native/platform'
import { reportRestAlertError } from './report-rest-alert-error'
import type { RestAlertPlatform } from './rest-alert-controller'

const modeStorageKey = 'tovrik-rest-alert-mode'

/** A browser has no use for these. */
const nativeAlerts = () => withMessages('whole', import('./native-rest-alerts'))

/** Takes a rest notification that is being shown off the screen. */
export async function clearDeliveredRestNotice(): Promise<void> {
  if (isNativeRuntime()) await (await nativeAlerts()).clearDelivered()
}

/** Android counts the rest down in the app's own plugin, iOS shows a notification at its end, a browser does nothing. */
export const restAlertPlatform: RestAlertPlatform = {
  available: isNativeRuntime,
  readMode: () => (typeof window === 'undefined' ? null : localStorage.getItem(modeStorageKey)),
  writeMode: (mode) => localStorage.setItem(modeStorageKey, mode),
  reportClientError: reportRestAlertError,
  permission: async (prompt, mode) => (await nativeAlerts()).permission(prompt, mode),
  configure: async (mode) => (await nativeAlerts()).configure(mode),
  pending: async () => (await nativeAlerts()).pending(),
  cancel: async () => (await nativeAlerts()).cancel(),
  schedule: async (alert, mode) => (await nativeAlerts()).schedule(alert, mode),
}
