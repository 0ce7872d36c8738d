/*
 * Checks the draft in the editor store and hands it to the templates store as a new workout. The
 * stores are taken during set-up, but the returned function reads them at the moment of saving, so
 * it judges the latest draft, catalogue and profile. Each refusal is thrown before createTemplate
 * is reached, so a refused draft leaves no saved workout behind.
 */
import { MessageError } from '@/locales/message-error'
import { findArchivedDrillAddition } from '@/planning/drafts/program-draft-sessions'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePlanLocations } from '../../locations/use-plan-locations'
import { toSavedExercise } from '../card/saved-exercise'

/** Makes a saved workout out of the draft. It throws with what the lifter is to be told. */
export function useWorkoutSaving() {
  const editor = useSessionTemplateEditorStore()
  const templates = useSessionTemplatesStore()
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  const languages = useLanguageStore()
  const { locations } = usePlanLocations(() => editor.createWizard.equipmentProfileIds)

  return function saveWorkout() {
    const exercises = editor.draftExercises.map(toSavedExercise)
    const drillIds = exercises.map(({ drillId }) => drillId)
    if (locations.value.length === 0) throw new MessageError('session.equipmentProfileRequired')
    // Comes before the check for archived drills, which looks up a drill's name in the catalogue
    // for its message.
    if (!drillIds.every((id) => catalog.getDrillById(id))) throw new MessageError('drill.unknownExercise')
    const archivedId = findArchivedDrillAddition(drillIds, log.hiddenDrillIds, [])
    if (archivedId !== null) {
      const name = drillDisplayName(catalog.getDrillById(archivedId), languages.drillLanguage)
      throw new MessageError('drill.archivedExerciseUnavailable', name)
    }
    // These are the ids as chosen in the draft; the resolved locations above serve only to refuse
    // a workout that has none.
    const { equipmentProfileIds } = editor.createWizard
    templates.createTemplate({ name: editor.draftName.trim(), exercises, equipmentProfileIds })
  }
}
