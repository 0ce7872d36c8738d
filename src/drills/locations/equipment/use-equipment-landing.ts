/*
 * Keeps track of what is open on the equipment screen: one panel at most, and the load settings of
 * one section. Panels and available settings sections are computed from the selected keys, so they
 * follow each change that useEquipmentSelection makes. The watchers close settings that no longer
 * fit the selection or the location.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import { listEquipmentSettingsSections } from '@/domain/equipment/settings-sections'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale } from '@/services/i18n/translate'
import type { LoadSectionKey } from '../../load-settings/sections/load-summaries'
import type { LocationEditor } from '../use-location-editor'
import { buildEquipmentCategories, categoryOfLoadSection, type EquipmentCategoryKey } from './equipment-categories'
import { useEquipmentSelection } from './use-equipment-selection'

export type EquipmentLanding = ReturnType<typeof useEquipmentLanding>

/** The equipment of the current location as cards, and which category and load settings are open. */
export function useEquipmentLanding(editor: LocationEditor) {
  const catalog = useCatalogStore()
  const { selectedKeys, ...selection } = useEquipmentSelection(editor)

  const openCategoryKey = ref<EquipmentCategoryKey | null>(null)
  const activeSettings = shallowRef<{ section: LoadSectionKey; cardKey: string | null } | null>(null)

  const availableSections = computed(() => listEquipmentSettingsSections(selectedKeys.value, catalog.equipmentCatalog))
  const categories = computed(() => {
    // The catalog may not be loaded yet; the list stays empty until it is.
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
    // Opening settings also opens the panel they belong to, while closing them leaves the panel as
    // it is.
    if (section) openCategoryKey.value = categoryOfLoadSection[section]
  }

  function openAt(section: LoadSectionKey | null) {
    // A panel that is already open stays open unless an available section asks for its own. If
    // "bars" is requested but no selected equipment offers it, the free weights panel is the
    // fallback.
    openCategoryKey.value ??= 'free_weights'
    if (section && availableSections.value.includes(section)) setActiveSettingsSection(null, section)
  }

  watch(availableSections, (sections) => {
    if (activeSettings.value && !sections.includes(activeSettings.value.section)) activeSettings.value = null
  })
  // Watching the id alone keeps the settings open while the same location is edited. The sync
  // flush closes them at once when another location becomes current.
  watch(
    () => editor.current.value?.id,
    () => setActiveSettingsSection(null, null),
    { flush: 'sync' },
  )

  return {
    ...selection,
    categories,
    openCategoryKey,
    activeSectionOf: (cardKey: string) =>
      activeSettings.value?.cardKey === cardKey ? activeSettings.value.section : null,
    openAt,
    toggleCategory,
    setActiveSettingsSection,
  }
}
