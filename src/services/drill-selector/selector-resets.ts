// What the training root does to the selector. It stands apart from the store, which only the selector's code brings.
import { ref, watch } from 'vue'
import { writeDeviceSetting } from '../cache/device-settings'

export const lastSelectedCategoryStorageKey = 'lastSelectedCategoryId'

export const browseStorageKeys = {
  browseTab: 'drillSelectBrowseTab',
  browseVisibilityMode: 'drillSelectBrowseVisibilityMode',
  browseCoarseFilterKey: 'drillSelectBrowseCoarseFilterKey',
  browseMuscleFilterKeys: 'drillSelectBrowseMuscleFilterKeys',
  browseEquipmentKeys: 'drillSelectBrowseEquipmentKey',
  browseMovementPatterns: 'drillSelectBrowseMovementPatterns',
  searchQuery: 'drillSearchQuery',
} as const

/** Earlier versions wrote these, and phones still hold them. */
const formerStorageKeys = [
  'drillSelectFooterTab',
  'drillSelectBrowseFineFilterId',
  'drillSelectBrowseModalityFilter',
  'drillSearchMuscleGroupId',
  'drillSearchEquipmentGroupKey',
  'drillSearchEquipmentKey',
]

export function forgetStoredBrowseState(): void {
  const keys = [lastSelectedCategoryStorageKey, ...Object.values(browseStorageKeys), ...formerStorageKeys]
  for (const key of keys) writeDeviceSetting(key, null)
}

const departures = ref(0)

/** The lifter goes on to a drill, which ends the selector's passing state. */
export function leaveSelectorForDrill(): void {
  departures.value += 1
}

export function onLeavingSelectorForDrill(clear: () => void): void {
  watch(departures, () => clear(), { flush: 'sync' })
}
