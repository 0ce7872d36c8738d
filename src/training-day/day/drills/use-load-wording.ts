import { type ComputedRef, computed } from 'vue'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LoadWording } from './planned-row'

/** How this lifter reads loads on the given equipment. */
export function useLoadWording(equipmentLoadSettings: () => EquipmentLoadSettings): ComputedRef<LoadWording> {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  return computed(() => ({
    preferredWeightUnit: log.userProfile?.preferredWeightUnit ?? 'kg',
    profileWeightDisplayMode: log.userProfile?.weightDisplayMode ?? null,
    equipmentLoadSettings: equipmentLoadSettings(),
    equipmentCatalog: catalog.equipmentCatalog,
    language: currentLocale.value,
  }))
}
