import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { includesEquipmentProfile, isNoEquipmentProfileId } from '@/domain/equipment/profile-lookups'
import type { NextProgramSessionDecision } from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** A workout that is reopened stays where it began; any other can start at each of the program's locations. */
export function canStartProgramAt(
  program: ProgramRecord,
  decision: NextProgramSessionDecision,
  location: EquipmentProfile | null,
): boolean {
  if (!location || isNoEquipmentProfileId(location.id)) return false
  if (decision.kind !== 'reopen') return includesEquipmentProfile(program.equipmentProfileIds, location.id)
  return useTrainingLogStore().getDayById(decision.dayId)?.equipmentProfileSnapshot?.sourceProfileId === location.id
}
