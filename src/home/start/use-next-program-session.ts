/*
 * Gathers a program's sessions and its start history, and hands them to the planning rules that
 * decide the next session. The history joins the synchronised record with days held on the device
 * and takes the deleted day ids into account, so a decision can reflect training that has not been
 * synchronised.
 */
import type { NextProgramSessionDecision, ProgramLinkedDay } from '@/domain/plans/program-run-types'
import { decideNextProgramSession } from '@/planning/programs/next-session'
import { startHistoryWithLocalDays } from '@/planning/start/program-start-history'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'

/** Which session of a program comes next. Changes nothing. */
export function useNextProgramSession() {
  const programs = useProgramsStore()
  const { daysByProgramId, deletedDayIds } = useProgramOverview()

  function programStartHistory(programId: string): ProgramLinkedDay[] {
    const localDays = daysByProgramId.value.get(programId) ?? []
    return startHistoryWithLocalDays(programs.getProgramStartHistory(programId), localDays, deletedDayIds.value)
  }

  function resolveRecommendedProgramSession(programId: string, date: string): NextProgramSessionDecision {
    // A date of nothing but spaces counts as missing and throws.
    const requestedDate = date.trim()
    if (!requestedDate) throw new Error('Program session date is required')
    // The requested date is the day the workout is for, while startedAt is the moment of this call
    // in UTC; for a workout planned on another day the two differ.
    return decideNextProgramSession({
      sessions: programs.getProgramSessions(programId),
      linkedDays: programStartHistory(programId),
      requestedDate,
      startedAt: new Date().toISOString(),
    })
  }

  return { programStartHistory, resolveRecommendedProgramSession }
}
