import { distinct, isPresent } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import { evaluateDrillEquipment, isDrillAvailable, type MissingEquipment } from '@/domain/equipment/drill-availability'
import { cloneEquipmentProfiles, type EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { DrillLookup } from '../records/program-labels'

export interface MissingEquipmentRequirement {
  equipmentKey: string
  /** Null when any variant of the equipment will do. */
  variantFamilyId: number | null
  /** The drills that need it. */
  drillIds: number[]
}

/** The equipment that one training location lacks. */
export interface EquipmentCompatibilityIssue {
  profileId: string
  profileName: string
  requirements: MissingEquipmentRequirement[]
}

/** Identifies a requirement across locations. */
export function equipmentRequirementKey({ equipmentKey, variantFamilyId }: MissingEquipmentRequirement): string {
  return `${equipmentKey}:${variantFamilyId ?? 'all'}`
}

/** One requirement for each key, in the order met, with the drills of all that share it. */
export function mergeEquipmentRequirements(
  requirements: readonly MissingEquipmentRequirement[],
): MissingEquipmentRequirement[] {
  const byKey = new Map<string, MissingEquipmentRequirement>()
  for (const requirement of requirements) {
    const key = equipmentRequirementKey(requirement)
    const drillIds = distinct([...(byKey.get(key)?.drillIds ?? []), ...requirement.drillIds])
    byKey.set(key, { ...requirement, drillIds })
  }
  return [...byKey.values()]
}

/** A machine that comes in variants is missing in the drill's variant, also where the location has none at all. */
function neededFamilyId(missing: MissingEquipment, drill: DrillRecord, catalog: EquipmentCatalog): number | null {
  const comesInVariants =
    missing.key === primaryEquipmentKey(drill) &&
    getEquipmentLoadMeta(missing.key, catalog)?.rangeScope === 'variant_family'
  return missing.variantFamilyId ?? (comesInVariants ? positiveWholeOrNull(drill.variantFamilyId) : null)
}

function requirementsOfDrill(drill: DrillRecord, profile: EquipmentProfile, catalog: EquipmentCatalog) {
  if (isDrillAvailable(drill, profile, catalog)) return []
  return evaluateDrillEquipment(drill, profile, catalog).missing.map((missing) => ({
    equipmentKey: missing.key,
    variantFamilyId: neededFamilyId(missing, drill, catalog),
    drillIds: [drill.id],
  }))
}

/** One issue for each location that lacks something for these drills. */
export function missingEquipmentByProfile(
  drillIds: readonly number[],
  profiles: readonly EquipmentProfile[],
  findDrill: DrillLookup,
  catalog: EquipmentCatalog | null | undefined,
): EquipmentCompatibilityIssue[] {
  if (!catalog) return []
  const drills = distinct(drillIds)
    .map((id) => findDrill(id))
    .filter(isPresent)
  return profiles.flatMap((profile) => {
    const requirements = mergeEquipmentRequirements(
      drills.flatMap((drill) => requirementsOfDrill(drill, profile, catalog)),
    )
    return requirements.length > 0 ? { profileId: profile.id, profileName: profile.name, requirements } : []
  })
}

/** Copies of the locations, each with the chosen requirements of its own issue added. */
export function profilesWithAddedEquipment(
  profiles: readonly EquipmentProfile[],
  issues: readonly EquipmentCompatibilityIssue[],
  chosenKeys: ReadonlySet<string>,
): EquipmentProfile[] {
  return cloneEquipmentProfiles(profiles).map((profile) => {
    const added = issues
      .filter(({ profileId }) => profileId === profile.id)
      .flatMap(({ requirements }) => requirements)
      .filter((requirement) => chosenKeys.has(equipmentRequirementKey(requirement)))
    const familyIds = added.map(({ variantFamilyId }) => variantFamilyId).filter(isPresent)
    return {
      ...profile,
      selectedEquipmentKeys: distinct([
        ...profile.selectedEquipmentKeys,
        ...added.map(({ equipmentKey }) => equipmentKey),
      ]),
      availableVariantFamilyIds: distinct([...profile.availableVariantFamilyIds, ...familyIds]),
    }
  })
}
