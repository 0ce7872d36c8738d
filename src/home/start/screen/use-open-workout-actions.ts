import { ref } from 'vue'
import { noteFailure } from '@/services/i18n/note-failure'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import { useTrainingShell } from '@/shell/training-shell'
import { pointOutForgottenSet } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'

const failureKeys = {
  continue: 'session.activeWorkoutContinueFailed',
  discard: 'session.activeWorkoutDiscardFailed',
  end: 'session.activeWorkoutEndFailed',
} as const

export type OpenWorkoutAction = keyof typeof failureKeys

/** What can be done about a live workout that stands in the way of a new one; one thing at a time. */
export function useOpenWorkoutActions(replacesHistory: () => boolean) {
  const log = useTrainingLogStore()
  const shell = useTrainingShell()
  const overlay = useSessionStartOverlayStore()
  const notifications = useNotificationStore()
  const isBusy = ref(false)
  const errorMessage = ref('')

  async function goToWorkout(dayId: string, drillId: number | null): Promise<void> {
    await shell.selectDayId(dayId, drillId, { replaceHistory: replacesHistory() })
    overlay.reset()
  }

  async function perform(action: OpenWorkoutAction, dayId: string): Promise<void> {
    if (action === 'continue') return goToWorkout(dayId, null)
    const day = log.getDayById(dayId)
    const forgottenDrillId = action === 'end' && day ? pointOutForgottenSet(day) : null
    if (forgottenDrillId !== null) {
      notifications.show(translate('drill.setsNotSavedYet'), 'warning')
      return goToWorkout(dayId, forgottenDrillId)
    }
    log.endRestOf(dayId)
    // It looks empty here, but another phone may hold sets of it that it could not send yet.
    if (action === 'discard') await log.apiDeleteDay(dayId, { onlyIfEmpty: true })
    else await log.apiCompleteDay({ dayId, reason: 'manual' })
  }

  async function act(action: OpenWorkoutAction, dayId: string): Promise<void> {
    if (isBusy.value) return
    isBusy.value = true
    errorMessage.value = ''
    try {
      await perform(action, dayId)
    } catch (error) {
      errorMessage.value = noteFailure(`[NewSessionView] ${action} active workout failed`, error, failureKeys[action])
    } finally {
      isBusy.value = false
    }
  }

  return { isBusy, errorMessage, act }
}
