/*
 * Gives the planned minutes of the draft's exercises as a computed value, which follows changes to
 * the draft and to the catalogue's drills it reads.
 */
import { computed } from 'vue'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { plannedMinutes } from '@/planning/time/planned-minutes'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** How long the draft takes. */
export function useWorkoutMinutes() {
  const editor = useSessionTemplateEditorStore()
  const catalog = useCatalogStore()
  return computed(() => plannedMinutes(editor.draftExercises, catalog.getDrillById))
}
