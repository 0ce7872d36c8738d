import { computed, ref, shallowRef } from 'vue'
import type { CatalogMetadataLocales, PlyoMovementPreset, SuperCategory } from '@/domain/catalog/catalog-payload'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'

/** In the place of a version that the backend must not take for its own: it then sends the whole catalogue. */
export const forgottenVersion = 'forgotten'

/** Everything that a catalogue holds, in the order in which it is cached. */
export interface CatalogContent {
  drills: DrillRecord[]
  /** Drills that were fetched in full detail. */
  detailedDrillIds: number[]
  superCategories: SuperCategory[]
  muscleGroups: MuscleGroupRecord[]
  drillGroups: DrillGroupRecord[]
  metadataLocales: CatalogMetadataLocales | null
  equipmentCatalog: EquipmentCatalog | null
  plyoMovementPresets: PlyoMovementPreset[]
  catalogVersion: string | null
  catalogSourceHash: string | null
}

const emptyContent = (): CatalogContent => ({
  drills: [],
  detailedDrillIds: [],
  superCategories: [],
  muscleGroups: [],
  drillGroups: [],
  metadataLocales: null,
  equipmentCatalog: null,
  plyoMovementPresets: [],
  catalogVersion: null,
  catalogSourceHash: null,
})

export type CatalogState = ReturnType<typeof createCatalogState>

function lookUpById<Item extends { id: number }>(items: () => readonly Item[]) {
  const itemsById = computed(() => new Map(items().map((item) => [item.id, item])))
  return (id: number | null | undefined): Item | null => itemsById.value.get(id ?? Number.NaN) ?? null
}

/** The catalogue stays out of deep reactivity: its lists are replaced, never edited. */
export function createCatalogState() {
  const empty = emptyContent()
  const refs = {
    drills: shallowRef(empty.drills),
    detailedDrillIds: shallowRef(empty.detailedDrillIds),
    superCategories: shallowRef(empty.superCategories),
    muscleGroups: shallowRef(empty.muscleGroups),
    drillGroups: shallowRef(empty.drillGroups),
    metadataLocales: shallowRef(empty.metadataLocales),
    equipmentCatalog: shallowRef(empty.equipmentCatalog),
    plyoMovementPresets: shallowRef(empty.plyoMovementPresets),
    catalogVersion: shallowRef(empty.catalogVersion),
    catalogSourceHash: shallowRef(empty.catalogSourceHash),
  }
  const isLoaded = ref(false)
  const contentKeys = Object.keys(empty) as (keyof CatalogContent)[]
  const fields: { [Key in keyof CatalogContent]: { value: CatalogContent[Key] } } = refs
  let replacements = 0

  function assign<Key extends keyof CatalogContent>(key: Key, value: CatalogContent[Key]) {
    fields[key].value = value
  }

  function content(): CatalogContent {
    return Object.assign(emptyContent(), Object.fromEntries(contentKeys.map((key) => [key, refs[key].value])))
  }

  /** Puts a whole new list of drills in place, with whatever belongs to it. */
  function replace(changes: Pick<CatalogContent, 'drills'> & Partial<CatalogContent>) {
    const next = { ...content(), ...changes }
    for (const key of contentKeys) assign(key, next[key])
    replacements += 1
  }

  return {
    ...refs,
    isLoaded,
    refs,
    lookUps: {
      getDrillById: lookUpById(() => refs.drills.value),
      getDrillGroupById: lookUpById(() => refs.drillGroups.value),
      getMuscleGroupById: lookUpById(() => refs.muscleGroups.value),
      getSuperCategoryById: lookUpById(() => refs.superCategories.value),
    },
    content,
    replace,
    install(catalog: CatalogContent) {
      replace(catalog)
      isLoaded.value = true
    },
    reset() {
      replace(emptyContent())
      isLoaded.value = false
    },
    /** Call before a wait; the test it gives tells whether a newer catalogue came meanwhile. */
    watchForNewer(): () => boolean {
      const seen = replacements
      return () => isLoaded.value || replacements !== seen
    },
  }
}
