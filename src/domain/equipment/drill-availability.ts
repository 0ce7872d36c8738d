/*
 * Works out whether a drill can be done with the equipment of a location, and what is missing if
 * not. The evaluation checks the primary equipment, then supports, then attachments, and collects
 * the gaps instead of stopping at the first. Variant families add a second condition: for some
 * equipment, having it is not enough unless the location also offers the drill's family. A
 * separate path answers whether a drill works without a gym, with everyday supports in place of
 * equipment.
 */
import { distinct, isPresent } from '../basics/lists'
import { positiveWholeOrNull } from '../basics/unknown-values'
import { isConditioningCategory, isStrengthCategory } from '../catalog/drill-categories'
import {
  type EquippedDrill,
  listAttachmentKeys,
  listCoreEquipmentKeys,
  listDrillEquipmentKeys,
  listRequiredSupportKeys,
  primaryEquipmentKey,
} from '../catalog/drill-equipment'
import type { DrillRecord, EquipmentRole } from '../catalog/drill-record'
import type { MaybeCatalog, NoEquipmentSupport } from '../catalog/equipment-catalog'
import { getEquipmentMeta, includedEquipmentKeys, supportsVariantFamilyDefaults } from '../catalog/equipment-meta'
import { repsTime } from '../units/unit-ids'

export type DrillRequirements = EquippedDrill &
  Partial<Pick<DrillRecord, 'categoryId' | 'unitId' | 'loadModifier' | 'variantFamilyId'>>

/** A training location, or just a list of equipment keys, which offers no variant families. */
export type EquipmentSource =
  readonly string[] | { selectedEquipmentKeys: readonly string[]; availableVariantFamilyIds?: readonly number[] }

export interface MissingEquipment {
  key: string
  role: Exclude<EquipmentRole, 'optional_load'>
  /** Present when the equipment is there, but not for this drill's variant family. */
  variantFamilyId?: number | null
}

/**
 * An empty list of missing equipment does not by itself mean that the drill is performable, so
 * callers have to read the flag.
 */
export interface DrillEquipmentEvaluation {
  performable: boolean
  missing: MissingEquipment[]
}

export function evaluateDrillEquipment(
  drill: DrillRequirements,
  source: EquipmentSource,
  catalog: MaybeCatalog,
): DrillEquipmentEvaluation {
  // Brings a bare list into the shape of a location. Its families then default to none, so
  // equipment that depends on them counts as missing unless the catalogue says it selects all
  // families.
  const location = 'selectedEquipmentKeys' in source ? source : { selectedEquipmentKeys: source }
  const { selectedEquipmentKeys, availableVariantFamilyIds = [] } = location
  const primaryKey = primaryEquipmentKey(drill)
  const missing: MissingEquipment[] = []

  // The two branches exclude each other, so the primary equipment is reported at most once: as
  // absent, or as present without the right family.
  if (primaryKey && !selectedEquipmentKeys.includes(primaryKey)) {
    missing.push({ key: primaryKey, role: 'primary' })
  } else if (
    primaryKey &&
    supportsVariantFamilyDefaults(primaryKey, catalog) &&
    offeredFamilyId(drill, availableVariantFamilyIds, catalog) === null
  ) {
    missing.push({ key: primaryKey, role: 'primary', variantFamilyId: drill.variantFamilyId ?? null })
  }
  for (const key of listRequiredSupportKeys(drill)) {
    if (!selectedEquipmentKeys.includes(key)) missing.push({ key, role: 'required_support' })
  }
  // An attachment has to come with the primary equipment; selecting it by itself is not enough.
  for (const key of listAttachmentKeys(drill)) {
    if (!includedEquipmentKeys(primaryKey, catalog).includes(key)) missing.push({ key, role: 'attachment' })
  }

  // A drill needs something to be done with: primary equipment, its own calisthenics flag, or no
  // need for equipment at all. An assisted drill that lists no equipment and is not calisthenics
  // has nothing missing, yet is not performable.
  const hasMeans = primaryKey !== null || Boolean(drill.calisthenics) || isEquipmentFree(drill)
  return { performable: hasMeans && missing.length === 0, missing }
}

export function isDrillPerformable(drill: DrillRequirements, source: EquipmentSource, catalog: MaybeCatalog): boolean {
  return evaluateDrillEquipment(drill, source, catalog).performable
}

/** Only strength drills depend on the location's equipment. */
export function isDrillAvailable(drill: DrillRequirements, source: EquipmentSource, catalog: MaybeCatalog): boolean {
  return !isStrengthCategory(drill.categoryId) || isDrillPerformable(drill, source, catalog)
}

/** The variant families that a location with these keys offers, ascending. */
export function deriveAvailableVariantFamilyIds({
  drills,
  selectedEquipmentKeys,
  requestedAvailableVariantFamilyIds,
  catalog,
}: {
  drills: readonly DrillRequirements[]
  selectedEquipmentKeys: readonly string[]
  requestedAvailableVariantFamilyIds?: readonly number[] | null
  catalog: MaybeCatalog
}): number[] {
  // Only equipment that works with variant families can contribute; drills on other equipment are
  // left out even when they carry a family id.
  const keys = selectedEquipmentKeys.filter((key) => supportsVariantFamilyDefaults(key, catalog))
  const familyIds = drills
    .filter((drill) => keys.includes(primaryEquipmentKey(drill) ?? ''))
    .map((drill) => offeredFamilyId(drill, requestedAvailableVariantFamilyIds ?? [], catalog))
  // Several drills share a family, hence the removal of duplicates. The comparison is needed
  // because a plain sort would order numbers as text and put 10 before 9.
  return distinct(familyIds.filter(isPresent)).sort((first, second) => first - second)
}

/** The everyday supports that the drill needs without a gym; null when it can't be done without its equipment. */
export function resolveNoEquipmentSupport(
  drill: DrillRequirements,
  catalog: MaybeCatalog,
): NoEquipmentSupport[] | null {
  // An empty list means that nothing is needed, which is a yes; null is the no.
  if (isConditioningCategory(drill.categoryId) || isEquipmentFree(drill)) return []
  // Assistance or added weight rules the drill out even if it is calisthenics.
  if (!drill.calisthenics || needsLoadEquipment(drill)) return null
  const keys = [...listCoreEquipmentKeys(drill), ...listAttachmentKeys(drill)]
  const supports = keys.map((key) => getEquipmentMeta(key, catalog)?.noEquipmentSupport || null)
  // One piece without an everyday replacement makes the whole answer null. With no pieces to
  // replace, the check passes and the list is empty.
  return supports.every(isPresent) ? distinct(supports) : null
}

export function canDoWithoutEquipment(drill: DrillRequirements, catalog: MaybeCatalog): boolean {
  return resolveNoEquipmentSupport(drill, catalog) !== null
}

/**
 * Gives the drill's family id back when the location offers it, else null. With families 2 and 5
 * on offer, a drill of family 5 gives 5 and one of family 7 gives null, unless the equipment
 * selects all families.
 */
function offeredFamilyId(drill: DrillRequirements, familyIds: readonly number[], catalog: MaybeCatalog): number | null {
  const familyId = positiveWholeOrNull(drill.variantFamilyId)
  if (familyId === null) return null
  const offersAll = getEquipmentMeta(primaryEquipmentKey(drill), catalog)?.profileSelectsAllVariantFamilies
  return offersAll || familyIds.includes(familyId) ? familyId : null
}

/** Assistance and added weight take equipment even when the drill lists none. */
function needsLoadEquipment({ loadModifier, unitId }: DrillRequirements): boolean {
  // Added weight counts here only for drills in the repsTime unit, while both kinds of assistance
  // count in any unit.
  return (
    loadModifier === 'assisted' ||
    loadModifier === 'band_assisted' ||
    (unitId === repsTime && loadModifier === 'weighted')
  )
}

function isEquipmentFree(drill: DrillRequirements): boolean {
  return listDrillEquipmentKeys(drill).length === 0 && !needsLoadEquipment(drill)
}
