import { computed } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { CatalogMetadataLocales } from '@/domain/catalog/catalog-payload'
import { normalizeDrillGroup } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { withGroupName } from '@/domain/naming/own-variant-name'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { hasDrillDetailText } from './catalog-checks'
import { mergeUserDrills } from './catalog-content'
import { type CatalogState, forgottenVersion } from './catalog-state'
import { mergeSystemDrillDetails } from './system-drill-details'

export type CatalogEdits = ReturnType<typeof createCatalogEdits>

/** Changes to the catalogue in memory; `persistCatalogCache` makes them last. */
export function createCatalogEdits(state: CatalogState) {
  const detailedIds = computed(() => new Set(state.detailedDrillIds.value))

  function hasDrillDetail(drillId: number): boolean {
    const drill = state.lookUps.getDrillById(drillId)
    return detailedIds.value.has(drillId) || (drill !== null && hasDrillDetailText(drill))
  }

  /** Replaces the drills, but keeps the user's own. It waits, because the built-in texts may have to be fetched. */
  async function setDrills(rawDrills: readonly unknown[], sourceHash?: string | null): Promise<void> {
    const isCurrent = captureAccountGeneration()
    const described = await mergeSystemDrillDetails(rawDrills, sourceHash)
    if (!isCurrent()) return
    const drills = described.map((drill) => normalizeDrill(drill))
    state.replace({ ...mergeUserDrills(drills, state.content()), catalogSourceHash: sourceHash ?? null })
  }

  function readDrill(rawDrill: unknown): DrillRecord {
    const drill = normalizeDrill(rawDrill)
    return withGroupName(drill, state.lookUps.getDrillGroupById(drill.groupId))
  }

  function upsertDrill(rawDrill: unknown, { detailed = false } = {}): DrillRecord {
    const drill = readDrill(rawDrill)
    const held = state.drills.value
    state.drills.value = state.lookUps.getDrillById(drill.id)
      ? held.map((other) => (other.id === drill.id ? drill : other))
      : [...held, drill]
    if (detailed && !detailedIds.value.has(drill.id)) {
      state.detailedDrillIds.value = [...state.detailedDrillIds.value, drill.id]
    }
    return drill
  }

  /**
   * Puts detailed copies in the place of the records that they were asked for. One that has changed meanwhile is newer
   * than its copy. All in one go, because every open screen follows each new list of drills.
   */
  function addDrillDetails(copies: ReadonlyMap<DrillRecord, unknown>): void {
    const detailedIds = state.drills.value.filter((drill) => copies.has(drill)).map((drill) => drill.id)
    if (detailedIds.length === 0) return
    state.drills.value = state.drills.value.map((drill) => (copies.has(drill) ? readDrill(copies.get(drill)) : drill))
    state.detailedDrillIds.value = distinct([...state.detailedDrillIds.value, ...detailedIds])
  }

  return {
    hasDrillDetail,
    setDrills,
    upsertDrill,
    addDrillDetails,
    /** The next synchronisation then reads the whole catalogue. It keeps a version, as the cache gives none back without. */
    forgetVersion() {
      if (state.catalogVersion.value) state.catalogVersion.value = forgottenVersion
    },
    setMuscleGroups(rawGroups: readonly unknown[]) {
      state.muscleGroups.value = rawGroups.map((group) => normalizeMuscleGroup(group))
    },
    setDrillGroups(rawGroups: readonly unknown[]) {
      state.drillGroups.value = rawGroups.map((group) => normalizeDrillGroup(group))
    },
    setMetadataLocales(maps?: CatalogMetadataLocales | null) {
      state.metadataLocales.value = maps ?? null
    },
    setEquipmentCatalog(equipment?: EquipmentCatalog | null) {
      state.equipmentCatalog.value = equipment ?? null
    },
  }
}
