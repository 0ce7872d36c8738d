/*
 * Builds a yes-or-no test for drills from the lifter's locations, with the special cases settled
 * once, when the test is made.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isDrillAvailable } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Tells whether a drill can be done at each of the locations. */
export function createAvailabilityTest(locations: readonly AvailableEquipment[]): (drill: DrillRecord) => boolean {
  // The catalogue and the profile are read now and not again, so a test made before they arrive
  // keeps its answer and has to be made anew.
  const { equipmentCatalog } = useCatalogStore()
  if (!useTrainingLogStore().userProfile) return () => true
  // An empty list needs its own answer, because `every` on no locations would be true and let each
  // drill through.
  if (!equipmentCatalog || locations.length === 0) return () => false
  return (drill) => locations.every((location) => isDrillAvailable(drill, location, equipmentCatalog))
}
