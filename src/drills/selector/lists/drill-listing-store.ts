import { defineStore } from 'pinia'
import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { scoreDrillNameMatch } from '@/domain/drill-matching/drill-name-search'
import { canDoWithoutEquipment } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { createAvailabilityTest } from './availability-test'
import { describeDrills, withAvailability } from './listed-drills'
import { buildSearchIndex } from './search-index'

/** What the selector starts from, kept from one visit to the next. */
export const useDrillListingStore = defineStore('drillListing', () => {
  const catalog = useCatalogStore()
  const language = useLanguageStore()
  const log = useTrainingLogStore()
  const described = computed(() => describeDrills(catalog, language.language, language.drillLanguage))
  const searchIndex = computed(() => buildSearchIndex(described.value, language.drillLanguage))

  const unhidden = computed(() => {
    const hiddenIds = new Set(log.hiddenDrillIds)
    return described.value.filter(({ id }) => !hiddenIds.has(id))
  })
  /** The equipment of the training location in use. */
  const equipmentHere = computed<AvailableEquipment>(() => ({
    selectedEquipmentKeys: log.selectedEquipmentKeys,
    availableVariantFamilyIds: log.availableEquipmentVariantFamilyIds,
  }))
  const listedHere = computed(() => {
    const { equipmentCatalog } = catalog
    const isAvailable =
      log.lacksEquipment && equipmentCatalog
        ? (drill: DrillRecord) => canDoWithoutEquipment(drill, equipmentCatalog)
        : createAvailabilityTest([equipmentHere.value])
    return unhidden.value.map((item) => withAvailability(item, isAvailable(item.drill)))
  })

  /** The texts are gathered and folded at the first search; this one takes that off the first query. */
  function prepareSearch(): void {
    for (const document of searchIndex.value.values()) scoreDrillNameMatch(document, 'press')
  }

  return { described, searchIndex, unhidden, equipmentHere, listedHere, prepareSearch }
})
