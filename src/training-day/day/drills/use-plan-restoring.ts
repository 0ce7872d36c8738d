import { computed, type Ref } from 'vue'
import { copySessionForDay } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useAuthStore } from '@/services/auth/auth-store'
import { translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { GuidedSession } from '../day-types'
import { isProgramSession } from './guided-session'

/** Takes a day that went over to free training back to the plan that it kept on record. */
export function usePlanRestoring(
  currentDay: Readonly<Ref<TrainingDay | null>>,
  restorableGuidedSession: Readonly<Ref<GuidedSession | null>>,
) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()

  function putOnDay(session: GuidedSession) {
    if (isProgramSession(session)) {
      log.setActiveProgramSession(session)
      return { sessionMode: 'program', activeProgramSession: session, activeTemplateSession: null } as const
    }
    log.setActiveTemplateSession(session)
    return { sessionMode: 'template', activeProgramSession: null, activeTemplateSession: session } as const
  }

  async function restoreGuidedSession(): Promise<void> {
    if (!currentDay.value) return
    const { dayId } = currentDay.value
    const session = copySessionForDay(restorableGuidedSession.value, dayId)
    if (!session) return
    const plan = putOnDay(session)
    if (!auth.credential) return
    try {
      await log.apiUpdateDay({ dayId, ...plan })
    } catch (error) {
      log.setDaySessionMode(dayId, 'free')
      console.warn('[DayOverview] restoreGuidedSession failed', error)
    }
  }

  return {
    restoreGuidedSessionLabel: computed(() => {
      const session = restorableGuidedSession.value
      return translate(session && isProgramSession(session) ? 'day.restorePlan' : 'day.restoreTemplate')
    }),
    restoreGuidedSession,
  }
}
