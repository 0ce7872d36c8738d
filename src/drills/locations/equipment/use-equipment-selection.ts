import { computed, nextTick, shallowRef } from 'vue'
import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { expandEquipmentSelection } from '@/domain/equipment/equipment-selection'
import { pruneEquipmentLoadSettings, seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { LocationEditor } from '../use-location-editor'
import { type EquipmentCard, keysAfterCardTap } from './equipment-cards'
import { findRemovalImpacts, type RemovalImpact } from './removal-impacts'

/** Adds equipment to the working copy and takes it away, asking first when a program or saved workout needs it. */
export function useEquipmentSelection(editor: LocationEditor) {
  const catalog = useCatalogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()
  const { workingEquipment, loadSettings } = editor

  const pendingRemoval = shallowRef<{ remaining: AvailableEquipment; impacts: RemovalImpact[] } | null>(null)
  const selectedKeys = computed(() => workingEquipment.value.selectedEquipmentKeys)

  function apply(equipment: AvailableEquipment) {
    const keys = equipment.selectedEquipmentKeys
    const newKeys = keys.filter((key) => !selectedKeys.value.includes(key))
    const seeded = seedEquipmentLoadDefaults(
      loadSettings.value,
      newKeys,
      editor.preferredUnit.value,
      catalog.equipmentCatalog,
    )
    loadSettings.value = pruneEquipmentLoadSettings(seeded, keys, catalog.equipmentCatalog)
    workingEquipment.value = equipment
    void nextTick(editor.saveEquipment)
  }

  function impactsOf(remaining: AvailableEquipment): RemovalImpact[] {
    const location = editor.current.value
    if (!location) return []
    return findRemovalImpacts(
      { location, remaining, findDrill: catalog.getDrillById, catalog: catalog.equipmentCatalog },
      {
        programs: programs.getPrograms,
        sessionsOf: programs.getProgramSessions,
        templates: templates.getTemplates,
        templateOf: templates.getTemplateDetail,
      },
    )
  }

  function applyOrAsk(selectedEquipmentKeys: string[]) {
    const availableVariantFamilyIds = deriveAvailableVariantFamilyIds({
      drills: catalog.drills,
      selectedEquipmentKeys,
      requestedAvailableVariantFamilyIds: workingEquipment.value.availableVariantFamilyIds,
      catalog: catalog.equipmentCatalog,
    })
    const remaining = { selectedEquipmentKeys, availableVariantFamilyIds }
    const impacts = impactsOf(remaining)
    if (impacts.length > 0) pendingRemoval.value = { remaining, impacts }
    else apply(remaining)
  }

  function toggleCard({ equipmentKeys }: Pick<EquipmentCard, 'equipmentKeys'>) {
    const { equipmentCatalog } = catalog
    if (!equipmentCatalog || equipmentKeys.length === 0) return
    const requested = keysAfterCardTap(equipmentKeys, selectedKeys.value, equipmentCatalog)
    applyOrAsk(expandEquipmentSelection(equipmentCatalog, selectedKeys.value, requested))
  }

  /** The last bar or machine of this equipment has just left the edited loads. */
  function removeEquipment(removedKey: string) {
    if (!catalog.equipmentCatalog || !selectedKeys.value.includes(removedKey)) return
    const requested = selectedKeys.value.filter((key) => key !== removedKey)
    const keys = expandEquipmentSelection(catalog.equipmentCatalog, selectedKeys.value, requested)
    // Equipment that other equipment requires stays, and without its last bar it could never be loaded again.
    if (keys.includes(removedKey)) editor.restoreLoadSettings()
    else applyOrAsk(keys)
  }

  function confirmRemoval() {
    if (pendingRemoval.value) apply(pendingRemoval.value.remaining)
    pendingRemoval.value = null
  }

  function cancelRemoval() {
    pendingRemoval.value = null
    editor.restoreLoadSettings()
  }

  return { selectedKeys, pendingRemoval, toggleCard, removeEquipment, confirmRemoval, cancelRemoval }
}
