/*
 * Gathers from the props and the stores what the editor's rules need to know, as one computed
 * value. The rules take this setting as an argument and so need no store of their own. It is built
 * anew when something it reads changes.
 */
import { computed } from 'vue'
import { buildDrillCategories, type DrillCategory } from '@/drills/flow/drill-categories'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { createCatalogMemory } from '../catalog-memory'
import { type DrillEditorProps, drillEditorContextOf, type EditorSetting } from '../editor-setting'
import { buildDrillFieldPolicy } from '../field-policy'

/**
 * Held by the module, so editors opened one after another share it and need not each build the
 * categories.
 */
const rememberCategories = createCatalogMemory<DrillCategory[]>()

export function useEditorSetting(props: DrillEditorProps) {
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const log = useTrainingLogStore()
  // Kept apart from the setting, so that a changed prop does not filter the whole list again.
  const visibleDrills = computed(() => catalog.drills.filter(({ id }) => !log.isDrillHidden(id)))

  // Each run returns a new object. Watch single fields such as `equipment`, because a watcher on
  // the whole setting would also fire for unrelated changes.
  return computed((): EditorSetting => {
    const context = drillEditorContextOf(props)
    // A drill passed in for another kind is ignored, so a drill in the setting means an edit. It
    // is still null if an edit has not received its drill.
    const drill = context.kind === 'edit' ? (props.drill ?? null) : null
    const groups = catalog.drillGroups
    const categories = rememberCategories(groups, '', () => buildDrillCategories(groups, catalog.metadataLocales))
    return {
      kind: context.kind,
      policy: buildDrillFieldPolicy(context, drill?.system === true),
      drill,
      hostCategory: props.category ?? null,
      language: languages.language,
      drillLanguage: languages.drillLanguage,
      bodyVariant: log.userProfile?.bodyVariant ?? null,
      equipment: catalog.equipmentCatalog,
      groups,
      muscleGroups: catalog.muscleGroups,
      plyoPresets: catalog.plyoMovementPresets,
      // A function, so the setting does not depend on the list itself: hiding a drill does not
      // rebuild it, yet a computed value that calls this still follows the change.
      visibleDrills: () => visibleDrills.value,
      drillById: catalog.getDrillById,
      groupById: catalog.getDrillGroupById,
      categoryById: (id) => categories.find((category) => category.id === id) ?? null,
    }
  })
}
