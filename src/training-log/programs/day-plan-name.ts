import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { programWorkoutName } from '@/planning/programs/program-workout-name'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { translate } from '@/services/i18n/translate'
import { getTrainedProgram } from './use-program-overview'

function nameOfSession(session: ActiveProgramSession): string {
  const { programId, sessionId } = session
  const programs = useProgramsStore()
  // Not the getter, which throws while a program's sessions are missing.
  const planned = programs.sessionsByProgramId[programId]?.find(({ id }) => id === sessionId)
  return programWorkoutName(session, getTrainedProgram(programId), planned ?? null, translate)
}

/** What the day's workout is called by the plan that it follows: "Day 7 · Upper body", "Push". Empty for a free one. */
export function dayPlanName({ sessionMode, activeProgramSession, activeTemplateSession }: TrainingDay): string {
  if (sessionMode === 'program')
    return activeProgramSession ? nameOfSession(activeProgramSession) : translate('day.summary.badgeProgram')
  if (sessionMode === 'template') return activeTemplateSession?.label.trim() || translate('day.summary.badgeTemplate')
  return ''
}
