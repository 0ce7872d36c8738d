import { computed, reactive } from 'vue'
import { distinct, isPresent } from '@/domain/basics/lists'
import { isDrillAvailable } from '@/domain/equipment/drill-availability'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { firstDayId } from '@/services/day-ids'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayState } from './use-day-state'

// The day's screen is built anew after every exercise, and must not ask again.
const dismissedDayIds = reactive(new Set<string | null>())

/** The planned drills that the day's training location lacks the equipment for. */
export function useEquipmentMismatch({ currentDay, dayId }: DayState) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  const equipmentMismatchDrills = computed(() => {
    const day = currentDay.value
    const location = day?.equipmentProfileSnapshot
    if (!location || day.closedAt || !catalog.equipmentCatalog) return []
    const guidedIds = log.getActiveGuidedSessionForCurrentDay?.exercises.map(({ drillId }) => drillId) ?? []
    const plannedIds =
      guidedIds.length === 0 && day.freeSessionSource === 'suggestion' ? day.pendingDrillIds : guidedIds
    return distinct(plannedIds)
      .map((id) => catalog.getDrillById(id))
      .filter(isPresent)
      .filter((drill) => !isDrillAvailable(drill, location, catalog.equipmentCatalog))
  })

  return {
    equipmentMismatchDrills,
    showEquipmentMismatch: computed(
      () => equipmentMismatchDrills.value.length > 0 && !dismissedDayIds.has(firstDayId(dayId.value)),
    ),
    dismissEquipmentMismatch: () => dismissedDayIds.add(firstDayId(dayId.value)),
  }
}
