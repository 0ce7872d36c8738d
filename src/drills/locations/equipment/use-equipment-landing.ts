import { computed, nextTick, ref, shallowRef, watch } from 'vue'
import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { expandEquipmentSelection } from '@/domain/equipment/equipment-selection'
import { pruneEquipmentLoadSettings, seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { listEquipmentSettingsSections } from '@/domain/equipment/settings-sections'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale } from '@/services/i18n/translate'
import type { LoadSectionKey } from '../../load-settings/sections/load-summaries'
import type { LocationEditor } from '../use-location-editor'
import { type EquipmentCard, keysAfterCardTap } from './equipment-cards'
import { buildEquipmentCategories, categoryOfLoadSection, type EquipmentCategoryKey } from './equipment-categories'
import { findRemovalImpacts, type RemovalImpact } from './removal-impacts'

export type EquipmentLanding = ReturnType<typeof useEquipmentLanding>

/** The equipment of the current location as cards, and what a tap on one does to the working copy. */
export function useEquipmentLanding(editor: LocationEditor) {
  const catalog = useCatalogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()
  const { workingEquipment, loadSettings } = editor

  const openCategoryKey = ref<EquipmentCategoryKey | null>(null)
  const activeSettings = shallowRef<{ section: LoadSectionKey; cardKey: string | null } | null>(null)
  const pendingRemoval = shallowRef<{ remaining: AvailableEquipment; impacts: RemovalImpact[] } | null>(null)

  const selectedKeys = computed(() => workingEquipment.value.selectedEquipmentKeys)
  const availableSections = computed(() => listEquipmentSettingsSections(selectedKeys.value, catalog.equipmentCatalog))
  const categories = computed(() => {
    if (!catalog.equipmentCatalog) return []
    return buildEquipmentCategories({
      catalog: catalog.equipmentCatalog,
      selectedKeys: selectedKeys.value,
      language: currentLocale.value,
      bodyVariant: editor.bodyVariant.value,
    })
  })

  function toggleCategory(key: EquipmentCategoryKey) {
    openCategoryKey.value = openCategoryKey.value === key ? null : key
  }

  function setActiveSettingsSection(cardKey: string | null, section: LoadSectionKey | null) {
    activeSettings.value = section && { section, cardKey }
    if (section) openCategoryKey.value = categoryOfLoadSection[section]
  }

  function openAt(section: LoadSectionKey | null) {
    openCategoryKey.value ??= 'free_weights'
    if (section && availableSections.value.includes(section)) setActiveSettingsSection(null, section)
  }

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

  watch(availableSections, (sections) => {
    if (activeSettings.value && !sections.includes(activeSettings.value.section)) activeSettings.value = null
  })
  watch(
    () => editor.current.value?.id,
    () => setActiveSettingsSection(null, null),
    { flush: 'sync' },
  )

  return {
    categories,
    openCategoryKey,
    pendingRemoval,
    activeSectionOf: (cardKey: string) =>
      activeSettings.value?.cardKey === cardKey ? activeSettings.value.section : null,
    openAt,
    toggleCategory,
    toggleCard,
    removeEquipment,
    setActiveSettingsSection,
    confirmRemoval,
    cancelRemoval,
  }
}
