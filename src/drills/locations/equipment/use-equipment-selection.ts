/*
 * Changes the selected equipment of the location being edited and keeps its loads in step.
 * toggleCard and removeEquipment work out the wanted keys, and applyOrAsk either applies them or
 * parks them in pendingRemoval when plans would suffer. confirmRemoval and cancelRemoval settle
 * that question. In the end apply writes loads and equipment to the editor's working copy and
 * schedules the save.
 */
import { computed, nextTick, shallowRef, watch } from 'vue'
import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { expandEquipmentSelection } from '@/domain/equipment/equipment-selection'
import { pruneEquipmentLoadSettings, seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { withSettingsChange } from '@/domain/profile/settings-change'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { LocationEditor } from '../use-location-editor'
import { type EquipmentCard, keysAfterCardTap } from './equipment-cards'
import { withFormerLoads } from './former-loads'
import { findRemovalImpacts, type RemovalImpact } from './removal-impacts'

/** Adds equipment to the working copy and takes it away, asking first when a program or saved workout needs it. */
export function useEquipmentSelection(editor: LocationEditor) {
  const catalog = useCatalogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()
  const { workingEquipment, loadSettings } = editor

  // `from` is the equipment at the time of the question. confirmRemoval needs it to tell this
  // removal from changes that came in later.
  const pendingRemoval = shallowRef<{
    from: AvailableEquipment
    remaining: AvailableEquipment
    impacts: RemovalImpact[]
  } | null>(null)
  const selectedKeys = computed(() => workingEquipment.value.selectedEquipmentKeys)

  /** By the key of equipment that was taken away here: a tap takes all its weights along, and the next brings them back. */
  const formerLoads = new Map<string, EquipmentLoadSettings>()
  // Loads remembered for one location must not come back in another, so the map is emptied as soon
  // as the id changes.
  watch(
    () => editor.current.value?.id,
    () => formerLoads.clear(),
    { flush: 'sync' },
  )

  function apply(equipment: AvailableEquipment) {
    const keys = equipment.selectedEquipmentKeys
    // This has to be worked out before workingEquipment is written below, because selectedKeys is
    // computed from it and would then already contain the new keys.
    const newKeys = keys.filter((key) => !selectedKeys.value.includes(key))
    // The complete settings from before the pruning are kept under each removed key;
    // withFormerLoads later picks out what belongs to that key.
    for (const key of selectedKeys.value) if (!keys.includes(key)) formerLoads.set(key, loadSettings.value)
    // Each returning key builds on the result of the one before it. Former loads go in ahead of
    // the defaults, so that seeding already sees them.
    const loads = newKeys.reduce((settings, key) => {
      const former = formerLoads.get(key)
      return former ? withFormerLoads(settings, former, key, catalog.equipmentCatalog) : settings
    }, loadSettings.value)
    const seeded = seedEquipmentLoadDefaults(loads, newKeys, editor.preferredUnit.value, catalog.equipmentCatalog)
    loadSettings.value = pruneEquipmentLoadSettings(seeded, keys, catalog.equipmentCatalog)
    workingEquipment.value = equipment
    // The save waits for the next tick, when watchers of the two values written above have run.
    void nextTick(editor.saveEquipment)
  }

  function impactsOf(remaining: AvailableEquipment): RemovalImpact[] {
    const location = editor.current.value
    // Without a current location there is nothing to compare, so the change is applied without a
    // question.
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
    // Until the question is answered, the working copy keeps its equipment. Additions have no
    // impacts and go straight to apply.
    if (impacts.length > 0) pendingRemoval.value = { from: workingEquipment.value, remaining, impacts }
    else apply(remaining)
  }

  function toggleCard({ equipmentKeys }: Pick<EquipmentCard, 'equipmentKeys'>) {
    const { equipmentCatalog } = catalog
    // A tap does nothing before the catalog is there, since the dependencies between equipment
    // could not be followed.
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
    if (pendingRemoval.value) {
      // If band and bench were selected, band is being removed and cable has arrived meanwhile,
      // bench and cable remain.
      const { from, remaining } = pendingRemoval.value
      // What another phone has added while the question was open stays.
      apply(withSettingsChange(from, remaining, workingEquipment.value))
    }
    pendingRemoval.value = null
  }

  function cancelRemoval() {
    pendingRemoval.value = null
    // The question may come from removeEquipment, where the edited loads have already lost their
    // last bar or machine. Restoring them keeps the loads in line with equipment that stays
    // selected.
    editor.restoreLoadSettings()
  }

  return { selectedKeys, pendingRemoval, toggleCard, removeEquipment, confirmRemoval, cancelRemoval }
}
