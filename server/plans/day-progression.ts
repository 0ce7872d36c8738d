import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ProgramDetail, ProgramExerciseState } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { applyProgramSessionCompletion } from '@/planning/progression/session-completion'
import { buildProgramPerformances } from '@/planning/progression/slot-performance'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { readProfile } from '../account/profile/profile-store'
import type { UserScope } from '../calls/user-scope'

function locationOptionsOf(scope: UserScope, day: TrainingDay) {
  const profile = readProfile(scope)
  const defaultId = profile?.defaultEquipmentProfileId
  const location =
    day.equipmentProfileSnapshot ?? pickEquipmentProfile(profile?.equipmentProfiles, defaultId, defaultId)
  return {
    equipmentLoadSettings: location?.equipmentLoadSettings ?? emptyEquipmentLoadSettings,
    preferredWeightUnit: profile?.preferredWeightUnit ?? 'kg',
    equipmentCatalog: systemCatalogue().payload.equipmentCatalog,
  }
}

/** The slot states that a day's sets lead to. None for an easier session, or one that the program no longer has. */
export function progressedStates(
  scope: UserScope,
  detail: ProgramDetail,
  day: TrainingDay,
  completedAt: string,
): ProgramExerciseState[] {
  const running = day.activeProgramSession
  const session = detail.sessions.find(({ id }) => id === running?.sessionId)
  if (!session || running?.phase !== 'training') return []
  const location = locationOptionsOf(scope, day)
  try {
    return applyProgramSessionCompletion({
      ...location,
      program: detail.program,
      session,
      sessions: detail.sessions,
      completedExercises: running.exercises,
      performances: buildProgramPerformances(day.exercises, session.exercises, running.exercises),
      existingStates: detail.exerciseStates,
      dayId: day.dayId,
      completedAt,
    }).updatedStates
  } catch (error) {
    // The session was trained and counts, also when its plan has been edited into something the rules refuse.
    console.warn('[server] A program could not progress:', error)
    return []
  }
}
