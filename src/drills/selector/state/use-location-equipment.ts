import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { canDoWithoutEquipment, isDrillAvailable } from '@/domain/equipment/drill-availability'
import { type AvailableEquipment, intersectEquipmentProfiles } from '@/domain/equipment/equipment-profile'
import { resolveEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { SelectorContext } from './use-selector-context'

/** What there is to train with. `editedEquipment` is the location being edited, while there is one. */
export function useLocationEquipment(context: SelectorContext, editedEquipment: () => AvailableEquipment | null) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()

  /** A plan must work at each of its locations. Null outside the wizards. */
  const planLocations = computed(() => {
    const { programWizard, templateEditor } = context.route
    if (!programWizard && !templateEditor) return null
    const ids = programWizard ? wizard.equipmentProfileIds : editor.createWizard.equipmentProfileIds
    return resolveEquipmentProfiles(log.userProfile?.equipmentProfiles, ids) ?? []
  })

  const locations = computed<readonly AvailableEquipment[]>(() => {
    const here = {
      selectedEquipmentKeys: log.selectedEquipmentKeys,
      availableVariantFamilyIds: log.availableEquipmentVariantFamilyIds,
    }
    return planLocations.value ?? [editedEquipment() ?? here]
  })

  function isAvailable(drill: DrillRecord): boolean {
    const { equipmentCatalog } = catalog
    if (context.modes.noEquipmentSession)
      return equipmentCatalog !== null && canDoWithoutEquipment(drill, equipmentCatalog)
    if (!log.userProfile) return true
    if (!equipmentCatalog || locations.value.length === 0) return false
    return locations.value.every((location) => isDrillAvailable(drill, location, equipmentCatalog))
  }

  const equipmentKeys = computed(
    () => (editedEquipment() ?? intersectEquipmentProfiles(locations.value)).selectedEquipmentKeys,
  )
  return { isAvailable, equipmentKeys }
}
