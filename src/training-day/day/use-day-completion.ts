import { ref, watch } from 'vue'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { countCompletedProgramSessions, totalProgramSessions } from '@/planning/programs/program-status'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { firstDayId } from '@/services/day-ids'
import { captureClientError } from '@/services/errors/capture-client-error'
import { noteFailure } from '@/services/i18n/note-failure'
import { translate } from '@/services/i18n/translate'
import { useCelebrationCards } from '@/services/notifications/celebration-cards'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { startHistoryOf } from '@/training-log/days/program-completion'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { GuidedSessionOverview } from './drills/use-guided-session-overview'
import { useDayReopening } from './use-day-reopening'
import type { DayState } from './use-day-state'

export interface DayCompletionInputs {
  state: DayState
  guided: GuidedSessionOverview
  /** There is nothing to finish. */
  onNothingLogged: () => void
  /** The program-end decision has come up. */
  onDecision: () => void
  openSummary: (dayId: string) => Promise<unknown>
}

/** Ending a workout, with its program's next step, and opening it again. */
export function useDayCompletion({ state, guided, onNothingLogged, onDecision, openSummary }: DayCompletionInputs) {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const celebrations = useCelebrationCards()
  const notifications = useNotificationStore()
  const completing = ref(false)
  const advancing = ref(false)
  const showProgramEndDecision = ref(false)

  /** Whether this day, once closed, is the last training session of its program. Ask before anything changes. */
  function willCompleteProgram(session: ActiveProgramSession | null, advanceProgram: boolean): boolean {
    if (session?.phase !== 'training') return false
    if (!advanceProgram && (!session.completedAt || guided.remainingGuidedSets.value > 0)) return false
    const program = programs.getProgramById(session.programId)
    if (program?.status !== 'active' && program?.status !== 'deload_pending') return false
    if (!programs.startHistoryByProgramId[program.id]) return false
    const completedAt = session.completedAt ?? new Date().toISOString()
    const history = startHistoryOf(log, program.id).map((entry) =>
      entry.id === session.dayId ? { ...entry, completedAt } : entry,
    )
    return countCompletedProgramSessions(history).trainingSessions >= totalProgramSessions(program)
  }

  /** A program that can't move on must not keep a workout open whose sets are all logged. Nor may one that was deleted. */
  async function completeProgramSession({ dayId, programId, sessionId }: ActiveProgramSession): Promise<boolean> {
    const isFulfilled = guided.isProgramDayFulfilled.value
    try {
      await log.apiCompleteProgramSession({ dayId, programId, sessionId })
      return true
    } catch (error) {
      if (!programs.getProgramById(programId)) return false
      if (!isFulfilled) throw error
      captureClientError(error, { source: 'day-overview.advance-program', severity: 'error' })
      return false
    }
  }

  async function completeWorkoutDay({ advanceProgram }: { advanceProgram: boolean }): Promise<void> {
    const day = state.currentDay.value
    if (!day || completing.value) return
    log.endRestOf(day.dayId)
    completing.value = true
    advancing.value = advanceProgram
    try {
      const session = guided.activeProgramSession.value
      const endsProgram = willCompleteProgram(session, advanceProgram)
      const hasStalled = advanceProgram && session !== null && !(await completeProgramSession(session))
      await log.apiCompleteDay({ dayId: day.dayId, reason: 'manual' })
      if (endsProgram && !hasStalled) {
        celebrations.showProgramCompletion(
          translate('notifications.program.badge'),
          translate('notifications.program.detail'),
        )
      }
      showProgramEndDecision.value = false
      if (day.entryMode !== 'historical' && state.hasLoggedContent.value) await openSummary(day.dayId)
    } catch (error) {
      const message = noteFailure('[DayOverview] complete day failed', error, 'session.activeWorkoutEndFailed')
      // It may have ended all the same, or be gone with a sign-out.
      if (log.getDayById(day.dayId)?.closedAt === null) notifications.show(message, 'error', 5000)
    } finally {
      completing.value = false
      advancing.value = false
    }
  }

  async function requestFinishDay(): Promise<void> {
    if (!state.canFinish.value) return onNothingLogged()
    if (guided.shouldAskBeforeEndingIncompleteProgramDay.value) {
      showProgramEndDecision.value = true
      return onDecision()
    }
    await completeWorkoutDay({ advanceProgram: guided.isProgramDayFulfilled.value })
  }

  function hideProgramEndDecision(): void {
    if (!completing.value) showProgramEndDecision.value = false
  }

  watch(
    () => firstDayId(state.dayId.value),
    () => {
      showProgramEndDecision.value = false
    },
  )

  return {
    completing,
    advancing,
    showProgramEndDecision,
    requestFinishDay,
    completeWorkoutDay,
    hideProgramEndDecision,
    ...useDayReopening(state.dayId),
  }
}
