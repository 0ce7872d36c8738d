import { dayLoadSettings } from '@/domain/equipment/day-load-settings'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ProgramDetail, ProgramExerciseState } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { applyProgramSessionCompletion } from '@/planning/progression/session-completion'
import { sessionWorkOf, trainedAtOf } from '@/planning/progression/session-work'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { readProfile } from '../account/profile/profile-store'
import type { UserScope } from '../calls/user-scope'

function locationOptionsOf(scope: UserScope, day: TrainingDay) {
  const profile = readProfile(scope)
  const defaultLocation = pickEquipmentProfile(profile?.equipmentProfiles, profile?.defaultEquipmentProfileId)
  return {
    equipmentLoadSettings:
      dayLoadSettings(day, profile) ?? defaultLocation?.equipmentLoadSettings ?? emptyEquipmentLoadSettings,
    preferredWeightUnit: profile?.preferredWeightUnit ?? 'kg',
    equipmentCatalog: systemCatalogue().payload.equipmentCatalog,
  }
}

/** The slot states that a session's sets lead to. None for an easier session, or one that the program no longer has. */
export function progressedStates(
  scope: UserScope,
  detail: ProgramDetail,
  day: TrainingDay,
  continuedDays: readonly TrainingDay[],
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
      ...sessionWorkOf(
        detail.sessions,
        day,
        continuedDays,
        (trained) => locationOptionsOf(scope, trained).equipmentLoadSettings,
      ),
      existingStates: detail.exerciseStates,
      dayId: day.dayId,
      completedAt: trainedAtOf(day),
    }).updatedStates
  } catch (error) {
    // The session was trained and counts, also when its plan has been edited into something the rules refuse.
    console.warn('[server] A program could not progress:', error)
    return []
  }
}
