/*
 * Announces the end of a rest through the phone. On Android the `RestTimer` plugin keeps the timer
 * and is asked about it; elsewhere a scheduled local notification stands for it, and its `extra`
 * carries the data from which the rest is read back. One fixed id ties scheduling, finding and
 * cancelling together, so there is room for a single rest at a time.
 */
import { LocalNotifications } from '@capacitor/local-notifications'
import { recordOrEmpty, textOrNull } from '@/domain/basics/unknown-values'
import { translate } from '@/services/i18n/translate'
import { isAndroidRuntime } from '@/services/native/platform'
import { type RestAlert, type RestAlertMode, RestTimer, type RestTimerTexts } from '@/services/native/rest-timer-plugin'
import { reportRestAlertError } from './report-rest-alert-error'

const notificationId = 5001
const notificationKind = 'rest-timer'
const soundFile = 'tovrik_timer_done_v1.wav'

/** Takes a rest notification that is being shown off the screen. */
export async function clearDelivered(): Promise<void> {
  await LocalNotifications.removeDeliveredNotifications({
    notifications: [{ id: notificationId, title: '', body: '' }],
  })
}

/**
 * `{time}` and `{drill}` are put in for themselves, so the translated texts keep them as
 * placeholders for the plugin to fill.
 */
function timerTexts(): RestTimerTexts {
  const [time, drill] = ['{time}', '{drill}']
  return {
    progressTitle: translate('restNotifications.progressTitle'),
    nextSetInTemplate: translate('restNotifications.nextSetIn', { time }),
    drillReadyInTemplate: translate('restNotifications.drillReadyIn', { drill, time }),
    finishedTitle: translate('restNotifications.finishedTitle'),
    finishedBody: translate('restNotifications.finishedBody'),
    finishedBodyWithDrillTemplate: translate('restNotifications.finishedBodyWithDrill', { drill }),
    channelName: translate('restNotifications.channelName'),
    channelDescription: translate('restNotifications.channelDescription'),
  }
}

/**
 * True or false once decided, null while the user has still to be asked. Permission is requested
 * only with `prompt` and an undecided state. A grant isn't the last word on Android, where the
 * plugin also answers for the `mode`.
 */
export async function permission(prompt: boolean, mode: RestAlertMode): Promise<boolean | null> {
  const known = await LocalNotifications.checkPermissions()
  const asks = prompt && (known.display === 'prompt' || known.display === 'prompt-with-rationale')
  const { display } = asks ? await LocalNotifications.requestPermissions() : known
  if (display !== 'granted') return display === 'denied' ? false : null
  return isAndroidRuntime() ? (await RestTimer.notificationsEnabled({ mode })).enabled : true
}

export async function configure(mode: RestAlertMode): Promise<void> {
  if (isAndroidRuntime()) await RestTimer.configure({ mode })
}

export async function pending(): Promise<RestAlert | null> {
  if (isAndroidRuntime()) return (await RestTimer.getTimer()).timer ?? null
  const { notifications } = await LocalNotifications.getPending()
  const extra = recordOrEmpty(notifications.find(({ id }) => id === notificationId)?.extra)
  // `extra` comes back untyped, so `kind` is checked before its fields are converted; without a
  // match no rest is pending.
  if (extra.kind !== notificationKind) return null
  const { startedAtMs, restSeconds, drillName } = extra
  return { startedAtMs: Number(startedAtMs), restSeconds: Number(restSeconds), drillName: textOrNull(drillName) }
}

export async function cancel(): Promise<void> {
  // Only Android is sure to have the plugin; elsewhere its absence must not keep the notification from being replaced.
  if (isAndroidRuntime()) await RestTimer.cancel()
  else await RestTimer.cancel().catch(reportRestAlertError)
  // Both calls are needed: this one stops a notification still to come, the next takes away one
  // already shown.
  await LocalNotifications.cancel({ notifications: [{ id: notificationId }] })
  await clearDelivered()
}

/**
 * Due at the start plus the rest: 90 seconds from 1,000,000 ms gives 1,090,000, so scheduling late
 * doesn't shift the moment.
 */
async function scheduleNotification({ startedAtMs, restSeconds, drillName }: RestAlert, mode: RestAlertMode) {
  await LocalNotifications.schedule({
    notifications: [
      {
        id: notificationId,
        title: translate('restNotifications.finishedTitle'),
        body: drillName
          ? translate('restNotifications.finishedBodyWithDrill', { drill: drillName })
          : translate('restNotifications.finishedBody'),
        ...(mode === 'sound' && { sound: soundFile }),
        interruptionLevel: 'active',
        schedule: { at: new Date(startedAtMs + restSeconds * 1000) },
        extra: { kind: notificationKind, startedAtMs, restSeconds, drillName },
      },
    ],
  })
}

/**
 * A failed start is reported and leaves no `started` to find. Android then has nothing to alert
 * with, so it throws; elsewhere the notification is scheduled all the same.
 */
export async function schedule(alert: RestAlert, mode: RestAlertMode): Promise<void> {
  const timer = await RestTimer.start({ ...alert, mode, ...timerTexts() }).catch(reportRestAlertError)
  if (!isAndroidRuntime()) await scheduleNotification(alert, mode)
  else if (timer?.started !== true) throw new Error('Native rest timer did not start')
}
