import { ref } from 'vue'
import { captureClientError } from '../errors/capture-client-error'
import {
  type AppNotification,
  isCelebration,
  type NotificationContent,
  type NotificationType,
} from './app-notification'
import { playCelebrationCue } from './celebration-cue'

export interface ShowOptions extends NotificationContent {
  /** False keeps an error or a warning out of the error reports. */
  reportDiagnostic?: boolean
}

/** The notices on screen, from `show` to their dismissal. */
export function createNoticeList() {
  const notifications = ref<AppNotification[]>([])
  const nextId = ref(1)

  const findNotice = (id: number) => notifications.value.find((notice) => notice.id === id)

  /** Gives the notice's id. A repeated error or warning is counted on the toast that shows it already. */
  function show(message: string, type: NotificationType = 'info', duration = 3000, options: ShowOptions = {}): number {
    const { reportDiagnostic = true, ...content } = options
    if (type === 'error' || type === 'warning') {
      if (reportDiagnostic) captureClientError(new Error(message), { source: 'notification', severity: type })
      const repeated = notifications.value.find((notice) => notice.type === type && notice.message === message)
      if (repeated) {
        repeated.occurrenceCount += 1
        return repeated.id
      }
    }
    const id = nextId.value++
    notifications.value.push({ id, type, message, duration, ...content, occurrenceCount: 1 })
    playCelebrationFeedback({ id })
    scheduleDismiss(id, duration)
    return id
  }

  /** With a way back it stays long enough to be read and taken. */
  function showConfirmation(message: string, action?: NotificationContent['action']): number {
    notifications.value = notifications.value.filter((notice) => notice.type !== 'confirmation')
    return show(message, 'confirmation', action ? 10_000 : 3500, { action })
  }

  /** Replaces any earlier schedule; without a delay the notice stays. */
  function scheduleDismiss(id: number, delayMs: number) {
    const notice = findNotice(id)
    if (!notice) return
    const generation = (notice.dismissGeneration ?? 0) + 1
    notice.dismissGeneration = generation
    if (delayMs <= 0) return
    setTimeout(() => {
      if (findNotice(id)?.dismissGeneration === generation) dismiss(id)
    }, delayMs)
  }

  /** Once for each celebration; a record waits until it is confirmed. */
  function playCelebrationFeedback({ id }: Pick<AppNotification, 'id'>) {
    const notice = findNotice(id)
    if (!notice || !isCelebration(notice) || notice.celebrationPlayed) return
    if (notice.type === 'record' && notice.recordStatus !== 'confirmed') return
    notice.celebrationPlayed = true
    playCelebrationCue(notice.type === 'workout' ? 'workout' : 'record', () => findNotice(id) !== undefined)
  }

  function dismiss(id: number) {
    notifications.value = notifications.value.filter((notice) => notice.id !== id)
  }

  return { notifications, nextId, show, showConfirmation, scheduleDismiss, playCelebrationFeedback, dismiss }
}
