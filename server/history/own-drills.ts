import { resolveLoadMode } from '@/domain/units/load-modes'
import { weightReps } from '@/domain/units/unit-ids'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { inTurn } from './seeded-random'

const styles = ['Paused', 'Slow', 'Partial', 'Explosive', 'Strict']
/** In the range of the ids that a device makes. */
const firstOwnId = 1_700_000_000_000_000

/** Requests for the lifter's own takes on loaded drills of the catalogue. */
export function ownDrillRequests(count: number): object[] {
  const models = systemCatalogue().describedDrills.filter(
    (drill) => drill.unitId === weightReps && resolveLoadMode(drill) === 'weight',
  )
  return Array.from({ length: count }, (_, index) => {
    // The stride spreads even a handful of drills over the whole body.
    const model = inTurn(models, index * 37)
    const label = `${inTurn(styles, index + Math.floor(index / models.length) * 2)} ${model.label.toLowerCase()}`
    const { categoryId, unitId, machine, movementPattern, muscleGroups, equipmentDetails } = model
    return {
      categoryId,
      unitId,
      machine,
      movementPattern,
      muscleGroups,
      equipmentDetails,
      defaultEquipmentCount: model.defaultEquipmentCount,
      label,
      groupedDisplayNameEn: label,
      groupedDisplayNameNo: label,
      baseLabelEn: label,
      baseLabelNo: label,
      groupTarget: { kind: 'new_group', label },
      clientDrillId: firstOwnId + 2 * index,
      clientGroupId: firstOwnId + 2 * index + 1,
    }
  })
}
