import { RestTimer } from '@/services/native/rest-timer-plugin'
import { createRestAlertController, type RestAlertRequest } from './rest-alert-controller'
import { restAlertPlatform } from './rest-alert-platform'

export const restAlerts = createRestAlertController(restAlertPlatform)

export function scheduleRestAlert(request: RestAlertRequest): Promise<void> {
  return restAlerts.schedule(request)
}

export function cancelRestAlert(): Promise<void> {
  return restAlerts.cancel()
}

/** Opens the phone's notification settings for the present mode. */
export function openRestAlertSettings(): Promise<void> {
  return RestTimer.openSettings({ mode: restAlerts.mode })
}
