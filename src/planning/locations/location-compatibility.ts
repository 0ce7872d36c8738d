import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { isDrillAvailable } from '@/domain/equipment/drill-availability'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { isNoEquipmentProfileId } from '@/domain/equipment/profile-lookups'
import type { DrillLookup } from '../records/program-labels'

type Exercises = readonly { drillId: number }[]

/** Whether all the exercises can be done at the location, which may be the built-in one without equipment. */
export function exercisesFitProfile(
  exercises: Exercises,
  profile: EquipmentProfile | null | undefined,
  findDrill: DrillLookup,
  catalog: EquipmentCatalog | null | undefined,
): boolean {
  if (!profile || profile.archivedAt || !catalog || exercises.length === 0) return false
  return exercises.every(({ drillId }) => {
    const drill = findDrill(drillId)
    return drill ? isDrillAvailable(drill, profile, catalog) : false
  })
}

/** As `exercisesFitProfile`, but only one of the user's own locations will do. */
export function isProfileCompatibleWithExercises(
  exercises: Exercises,
  profile: EquipmentProfile | null | undefined,
  findDrill: DrillLookup,
  catalog: EquipmentCatalog | null | undefined,
): boolean {
  return !isNoEquipmentProfileId(profile?.id) && exercisesFitProfile(exercises, profile, findDrill, catalog)
}
