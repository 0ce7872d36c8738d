import { listOrEmpty, textOrNull } from '@/domain/basics/unknown-values'
import type { CatalogMetadataLocales, PlyoMovementPreset, SuperCategory } from '@/domain/catalog/catalog-payload'
import { type DrillGroupRecord, normalizeDrillGroup } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { coversDrillEquipment, hasDrillDetailText } from './catalog-checks'
import type { CatalogContent } from './catalog-state'

type RawContent = { [Key in keyof CatalogContent]?: unknown }

/** Reads a catalogue from elsewhere. Throws when a normaliser rejects one of its records. */
export function readCatalogContent(raw: RawContent): CatalogContent {
  return readStoredCatalogContent({
    ...raw,
    drills: listOrEmpty(raw.drills).map((drill) => normalizeDrill(drill)),
    drillGroups: listOrEmpty(raw.drillGroups).map((group) => normalizeDrillGroup(group)),
  })
}

/** In older copies a drill with the lifter's own equipment is no variant family yet. */
const withOwnFamily = (drill: DrillRecord) =>
  drill.customEquipment && drill.variantFamilyId === null ? normalizeDrill(drill) : drill

/** Reads a catalogue whose drills and groups were normalised before they were stored. */
export function readStoredCatalogContent(raw: RawContent): CatalogContent {
  const drills = (listOrEmpty(raw.drills) as DrillRecord[]).map(withOwnFamily)
  const detailedIds = new Set(listOrEmpty(raw.detailedDrillIds))
  return {
    drills,
    detailedDrillIds: drills.map((drill) => drill.id).filter((id) => detailedIds.has(id)),
    muscleGroups: listOrEmpty(raw.muscleGroups).map((group) => normalizeMuscleGroup(group)),
    drillGroups: listOrEmpty(raw.drillGroups) as DrillGroupRecord[],
    // These four have no normaliser: they are carried as the backend made them.
    superCategories: listOrEmpty(raw.superCategories) as SuperCategory[],
    plyoMovementPresets: listOrEmpty(raw.plyoMovementPresets) as PlyoMovementPreset[],
    metadataLocales: (raw.metadataLocales ?? null) as CatalogMetadataLocales | null,
    equipmentCatalog: (raw.equipmentCatalog ?? null) as EquipmentCatalog | null,
    catalogVersion: textOrNull(raw.catalogVersion),
    catalogSourceHash: textOrNull(raw.catalogSourceHash),
  }
}

type HeldDrills = Pick<CatalogContent, 'drills' | 'detailedDrillIds'>

/** The new drills plus the user's own that they lack, unless the given equipment catalogue can't describe them. */
export function mergeUserDrills(
  incoming: readonly DrillRecord[],
  held: HeldDrills,
  equipment?: EquipmentCatalog | null,
): HeldDrills {
  const incomingIds = new Set(incoming.map((drill) => drill.id))
  const survivors = held.drills.filter(
    (drill) => !drill.system && !incomingIds.has(drill.id) && (!equipment || coversDrillEquipment(equipment, drill)),
  )
  const drills = [...incoming, ...survivors]
  const detailedIds = new Set(held.detailedDrillIds)
  const detailed = drills.filter((drill) => detailedIds.has(drill.id) && hasDrillDetailText(drill))
  return { drills, detailedDrillIds: detailed.map((drill) => drill.id) }
}
