import type { EquipmentCatalog } from '../../catalog/equipment-catalog'
import type { LoadMode } from '../../units/load-modes'
import type { WeightUnit } from '../../units/load-value'
import type { EquipmentLoadSettings } from '../load-settings'

/** The drill and the place that a load is for. */
export interface LoadContext {
  equipmentKey?: string | null
  drillId?: number | null
  groupId?: number | null
  variantFamilyId?: number | null
  calisthenics?: boolean | null
  /** The body-weight share in kg. */
  baseLoad?: number | null
  /** How many items are used together. */
  defaultEquipmentCount?: number | null
  equipmentLoadSettings?: EquipmentLoadSettings | null
  equipmentCatalog?: EquipmentCatalog | null
  preferredWeightUnit?: WeightUnit | null
  loadMode?: LoadMode | null
}
