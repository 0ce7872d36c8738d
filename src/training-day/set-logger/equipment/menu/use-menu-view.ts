import { computed } from 'vue'
import { currentLocale } from '@/services/i18n/translate'
import { equipmentReviewState } from '../setups/review-requirements'
import type { SetupMenuDeps } from './menu-deps'
import { additionalLoadSection, equipmentSections, weightMenuTitle } from './menu-sections'

/** What the menu's sheet shows. */
export function useMenuView({ loggerDrill, loadSetups }: SetupMenuDeps) {
  const { drill, equipmentCatalog, bodyweightAddonMode } = loggerDrill
  const { menu, menuValues, equipmentName, currentProfile } = loadSetups

  const weightMenuSections = computed(() => {
    if (bodyweightAddonMode.value) return [additionalLoadSection(menu.pendingBodyweightOptionalSetupKey.value)]
    return equipmentSections({
      ...menuValues.value,
      settings: loadSetups.loadSettings.value,
      setups: loadSetups.drillSetups.value,
      catalog: equipmentCatalog.value,
      equipmentName: equipmentName.value,
      showSelectableWeightEditor: menu.showSelectableWeightEditor.value,
      language: currentLocale.value,
    })
  })

  const directSelectableEditor = computed(() => {
    const { menuSelectableSetup, menuPresets } = menuValues.value
    return menu.showSelectableWeightEditor.value && menuSelectableSetup !== null && menuPresets.length === 0
  })

  return {
    weightMenuSections,
    menuTitle: computed(() =>
      weightMenuTitle(menuValues.value.menuSetupKind, bodyweightAddonMode.value, equipmentName.value),
    ),
    pickerProps: computed(() => ({
      sections: weightMenuSections.value,
      weightUnit: menuValues.value.menuWeightUnit,
      directEditor: directSelectableEditor.value,
      showWeightUnitPicker: !bodyweightAddonMode.value && !menuValues.value.familyScopedRanges,
    })),
    reviewState: computed(() => {
      if (!currentProfile.value || !drill.value || !equipmentCatalog.value) return null
      return equipmentReviewState({
        profile: currentProfile.value,
        drill: drill.value,
        catalog: equipmentCatalog.value,
        showsPlateInventory: menuValues.value.showsPlateInventory,
      })
    }),
  }
}
