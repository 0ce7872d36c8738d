/*
 * Works out a program's next workout in two steps: the recommended session for the date is
 * resolved first, then the progress is built from that decision and the days linked to the
 * program. An error in either step is reported once and becomes null. The stores are looked up a
 * single time, and the returned function can be called for many programs and dates.
 */
import type { NextProgramSessionDecision } from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { buildProgramProgress } from '@/planning/start/program-progress'
import type { ProgramProgress } from '@/planning/start/workout-card-types'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { openWorkoutPreview, toPreviewExercises } from '@/widgets/drills/preview-exercises'
import { useNextProgramSession } from '../start/use-next-program-session'

export interface NextProgramWorkout {
  program: ProgramRecord
  decision: NextProgramSessionDecision
  progress: ProgramProgress
}

/**
 * Kept at module level, so a fault stays known across components; otherwise each recalculation of
 * a card would report it again.
 */
const reportedFaults = new Set<string>()

function reportOnce(programId: string, error: unknown): void {
  // The key holds program and error text, so a different error in the same program is still
  // reported.
  const fault = `${programId}: ${String(error)}`
  if (reportedFaults.has(fault)) return
  reportedFaults.add(fault)
  captureClientError(error, { source: 'home.program-card' })
}

/** Gives what a program's card shows on a date. A broken program gets no card, so that other workouts can still start. */
export function useNextProgramWorkout(): (program: ProgramRecord, date: string) => NextProgramWorkout | null {
  const { programStartHistory, resolveRecommendedProgramSession } = useNextProgramSession()
  const log = useTrainingLogStore()

  return (program, date) => {
    try {
      const decision = resolveRecommendedProgramSession(program.id, date)
      const linkedDays = programStartHistory(program.id)
      // Today's workout goes on with its own exercises, which may have been changed since it began.
      const day = decision.kind === 'reopen' && log.getDayById(decision.dayId)
      // day is falsy unless the decision reopens a workout that the log can find; in other cases
      // the preview comes from the planned exercises.
      const previewOf = day ? () => openWorkoutPreview(day) : toPreviewExercises
      const progress = buildProgramProgress({ program, decision, linkedDays, previewOf, translate })
      return { program, decision, progress }
    } catch (error) {
      reportOnce(program.id, error)
      return null
    }
  }
}
