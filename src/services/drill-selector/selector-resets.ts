// What the training root does to the selector. It stands apart from the store, which only the selector's code brings.
import { ref, watch } from 'vue'
import { writeDeviceSetting } from '../cache/device-settings'

export const lastSelectedCategoryStorageKey = 'lastSelectedCategoryId'

export const browseStorageKeys = {
  footerTab: 'drillSelectFooterTab',
  browseTab: 'drillSelectBrowseTab',
  browseVisibilityMode: 'drillSelectBrowseVisibilityMode',
  browseCoarseFilterKey: 'drillSelectBrowseCoarseFilterKey',
  browseMuscleFilterKeys: 'drillSelectBrowseMuscleFilterKeys',
  browseFineFilterId: 'drillSelectBrowseFineFilterId',
  browseModalityFilter: 'drillSelectBrowseModalityFilter',
  browseEquipmentKey: 'drillSelectBrowseEquipmentKey',
  browseMovementPatterns: 'drillSelectBrowseMovementPatterns',
  searchQuery: 'drillSearchQuery',
  searchMuscleGroupId: 'drillSearchMuscleGroupId',
  searchEquipmentGroupKey: 'drillSearchEquipmentGroupKey',
  searchEquipmentKey: 'drillSearchEquipmentKey',
} as const

export function forgetStoredBrowseState(): void {
  for (const key of [lastSelectedCategoryStorageKey, ...Object.values(browseStorageKeys)]) writeDeviceSetting(key, null)
}

const departures = ref(0)

/** The lifter goes on to a drill, which ends the selector's passing state. */
export function leaveSelectorForDrill(): void {
  departures.value += 1
}

export function onLeavingSelectorForDrill(clear: () => void): void {
  watch(departures, () => clear(), { flush: 'sync' })
}
