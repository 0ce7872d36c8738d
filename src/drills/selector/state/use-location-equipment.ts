import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { canDoWithoutEquipment } from '@/domain/equipment/drill-availability'
import { type AvailableEquipment, intersectEquipmentProfiles } from '@/domain/equipment/equipment-profile'
import { resolveEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { createAvailabilityTest } from '../lists/availability-test'
import { useDrillListingStore } from '../lists/drill-listing-store'
import type { SelectorContext } from './use-selector-context'

/** What there is to train with. `editedEquipment` is the location being edited, while there is one. */
export function useLocationEquipment(context: SelectorContext, editedEquipment: () => AvailableEquipment | null) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const listing = useDrillListingStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()

  /** A plan must work at each of its locations. Null outside the wizards. */
  const planLocations = computed(() => {
    const { programWizard, templateEditor } = context.route
    if (!programWizard && !templateEditor) return null
    const ids = programWizard ? wizard.equipmentProfileIds : editor.createWizard.equipmentProfileIds
    return resolveEquipmentProfiles(log.userProfile?.equipmentProfiles, ids) ?? []
  })

  const locations = computed<readonly AvailableEquipment[]>(
    () => planLocations.value ?? [editedEquipment() ?? listing.equipmentHere],
  )

  const isAvailable = computed(() => {
    if (!context.modes.noEquipmentSession) return createAvailabilityTest(locations.value)
    const { equipmentCatalog } = catalog
    return (drill: DrillRecord) => equipmentCatalog !== null && canDoWithoutEquipment(drill, equipmentCatalog)
  })

  /** Nothing but the equipment of the training location in use decides what is available. */
  const isHere = computed(() => !context.modes.noEquipmentSession && locations.value[0] === listing.equipmentHere)

  const equipmentKeys = computed(
    () => (editedEquipment() ?? intersectEquipmentProfiles(locations.value)).selectedEquipmentKeys,
  )
  return { isAvailable, isHere, equipmentKeys }
}
