/*
 * Builds the catalogue once, on import, and hands the same payload objects to the store at each
 * call, so a test should replace a store field rather than change its contents.
 */
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { buildCatalogue } from '../../../catalogue/build-catalogue'

const { payload } = buildCatalogue()

/** Fills the store with the exercises that ship. */
export function installSystemCatalogue() {
  const catalog = useCatalogStore()
  catalog.drills = payload.drills
  catalog.drillGroups = payload.drill_groups
  catalog.muscleGroups = payload.muscle_groups
  catalog.superCategories = payload.super_categories
  catalog.equipmentCatalog = payload.equipmentCatalog
  catalog.metadataLocales = payload.metadataLocales ?? null
  return catalog
}
