import { copySessionForDay } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'

type DaySessions = Pick<TrainingDay, 'activeProgramSession' | 'activeTemplateSession'>

/** The day's sessions with those that a payload speaks of in their place. A completed session stays completed. */
export function sessionsAfter(day: TrainingDay, payload: DaySessions): DaySessions {
  const { activeProgramSession = day.activeProgramSession, activeTemplateSession = day.activeTemplateSession } = payload
  const completedAt = day.activeProgramSession?.completedAt ?? null
  return {
    activeProgramSession: copySessionForDay(
      activeProgramSession && { ...activeProgramSession, completedAt },
      day.dayId,
    ),
    activeTemplateSession: copySessionForDay(activeTemplateSession, day.dayId),
  }
}
