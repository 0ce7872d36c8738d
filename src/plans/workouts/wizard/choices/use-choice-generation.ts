/*
 * Fills the wizard's draft with suggested exercises and decides when those already stored may
 * stay. The answers, the lifter's profile, the equipment and the favorites go into both the
 * suggestion and a signature that is stored beside it. On a later call a differing signature leads
 * to a new suggestion, unless the lifter has made the choices their own. The work is asynchronous,
 * so nothing is written to the draft once the owning scope has ended.
 */
import { onScopeDispose, ref } from 'vue'
import type { TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import { MessageError } from '@/locales/message-error'
import { buildDrillUsageStats } from '@/planning/program-generator/picks/drill-usage'
import { nextPaint } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { noteFailure } from '@/services/i18n/note-failure'
import { useLanguageStore } from '@/services/language/language-store'
import { useRecordsStore } from '@/services/records/records-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePlanLocations } from '../../../locations/use-plan-locations'
import { useWorkoutDraft } from '../use-workout-draft'
import { allIncluded, isChangedSince, readChosenExercises } from './choice-edits'
import { keptChoicesSignature, ownChoicesSignature, suggestionInputSignature } from './input-signature'
import { buildSuggestedTemplateChoices } from './suggested-choices'

/** Suggests the exercises of a workout for the wizard's answers. */
export function useChoiceGeneration() {
  const { editor, putChosenExercises, keepChoices } = useWorkoutDraft()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const injuries = useInjuriesStore()
  const records = useRecordsStore()
  const { locations, equipment } = usePlanLocations(() => editor.createWizard.equipmentProfileIds)

  const isGenerating = ref(false)
  const error = ref('')
  // Set when the scope is disposed, and read after the waits in generating, which cannot be
  // cancelled.
  let hasEnded = false
  onScopeDispose(() => {
    hasEnded = true
  })

  const currentSignature = () =>
    suggestionInputSignature({
      answers: editor.createWizard,
      equipment: equipment.value,
      favoriteDrillIds: log.pinnedFavoriteDrillIds,
      lifter: log.userProfile,
      language: languages.drillLanguage,
    })

  // A missing location or catalog throws, while a custom kind or missing minutes give an empty
  // list, which the caller turns into a message of its own.
  function buildChoices(): TemplateExerciseChoice[] {
    const { selectedKind: kind, selectedMinutes: minutesPerSession } = editor.createWizard
    const { equipmentCatalog, muscleGroups } = catalog
    if (locations.value.length === 0) throw new MessageError('session.equipmentProfileRequired')
    if (!equipmentCatalog) throw new Error('Equipment catalog is unavailable')
    if (!kind || kind === 'custom' || !minutesPerSession) return []
    // The preference is passed on by itself; the other equipment fields are laid over the profile
    // and win over fields of the same name.
    const { exercisePreference, ...places } = equipment.value
    return buildSuggestedTemplateChoices(
      {
        kind,
        minutesPerSession,
        exercisePreference,
        profile: { ...log.userProfile, ...places },
        equipmentCatalog,
        muscleGroups,
        drills: catalog.drills.filter(({ id }) => !log.isDrillHidden(id)),
        language: languages.drillLanguage,
        favoriteDrillIds: log.pinnedFavoriteDrillIds,
        restInjuryMuscleGroupIds: injuries.restMuscleGroupIds,
        reloadInjuryMuscleGroupIds: injuries.reloadMuscleGroupIds,
        usageStatsByDrillId: buildDrillUsageStats(records.records),
      },
      Date.now(),
    )
  }

  async function generate() {
    isGenerating.value = true
    error.value = ''
    try {
      // The build runs in one go and blocks the screen, so the busy state gets a chance to be
      // painted first.
      await nextPaint()
      await catalog.ensureCatalogLoaded()
      // The answers are read only now, so what is stored always belongs to the latest ones.
      if (hasEnded) return
      const choices = buildChoices()
      if (choices.length === 0) throw new MessageError('session.templateWizardNoSuggestion')
      // No wait lies between building and signing, so both see the same answers.
      putChosenExercises(allIncluded(choices), currentSignature())
    } catch (cause) {
      if (hasEnded) return
      error.value = noteFailure(
        '[SessionTemplateCreateView] Failed to generate exercise choices:',
        cause,
        'session.templateWizardLoadError',
      )
      // The added exercises survive a failure. With no choices and no signature left, the next
      // call tries again.
      putChosenExercises({ choices: [], included: [], added: readChosenExercises(editor).added }, null)
    } finally {
      isGenerating.value = false
    }
  }

  /** Leaves choices that still hold, and always those that the lifter has changed. */
  async function ensureChoices() {
    const { suggestedExerciseChoices: stored, suggestionInputSignature: signature } = editor.createWizard
    if (stored.length === 0 || signature === null) return generate()
    // This comes before the comparison of signatures: choices that were changed are kept even if
    // the inputs now differ.
    if (isChangedSince(stored, readChosenExercises(editor))) return keepChoices()
    // Either marker in place of a signature keeps the choices, whatever the inputs are now.
    if (![ownChoicesSignature, keptChoicesSignature, currentSignature()].includes(signature)) return generate()
  }

  return { isGenerating, error, ensureChoices }
}
