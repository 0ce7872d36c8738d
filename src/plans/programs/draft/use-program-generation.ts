/*
 * Turns the wizard's answers into a program preview and lays it into the wizard's draft. The
 * builder gathers what the stores hold into a single call of the generator, and gives null when
 * something it needs is absent. The generation then synchronizes, unless the device is offline,
 * and builds a second time. A staleness check taken before the first wait drops a result that
 * comes after the page has gone or the draft has changed. The caller learns the outcome from a
 * boolean, and the text of a failure stands in a ref.
 */
import { onScopeDispose, ref } from 'vue'
import type { GeneratedProgram } from '@/domain/plans/program-types'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { MessageError } from '@/locales/message-error'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import { generateProgram } from '@/planning/program-generator/generate-program'
import { collectRecentDrillUsage } from '@/planning/program-generator/picks/drill-usage'
import { hasProgramNames, toProgramDrill } from '@/planning/program-generator/program-drill'
import { countPlanDraftChanges } from '@/planning/stores/plan-draft-changes'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { capacityEvidenceOf } from '@/planning/suggestion/evidence/capacity-evidence-map'
import { nextPaint } from '@/services/after-paint'
import { isOffline } from '@/services/api/network-status'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { noteFailure } from '@/services/i18n/note-failure'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingShell } from '@/shell/training-shell'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useLocalRecommendationStore } from '@/training-log/recommendation/local-recommendation-store'
import { hasQueuedTraining } from '@/training-log/recommendation/suggestion-inputs'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePlanLocations } from '../../locations/use-plan-locations'

type CapacityEvidence = ReturnType<typeof capacityEvidenceOf>

/** Makes a program for the wizard's answers. Null while the device holds workouts, but no evidence of what they show. */
function useProgramBuilder() {
  const wizard = useProgramWizardStore()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const languages = useLanguageStore()
  const recommendation = useLocalRecommendationStore()
  const { locations, equipment } = usePlanLocations(() => wizard.equipmentProfileIds)

  return (): GeneratedProgram | null => {
    // This throws instead of giving null, because null makes the caller synchronize and try again,
    // while a missing location is for the lifter to choose.
    if (locations.value.length === 0) throw new MessageError('session.equipmentProfileRequired')
    const { userProfile: profile } = log
    const { equipmentCatalog, muscleGroups } = catalog
    const drills = catalog.drills.filter(
      (drill) => isProgramDrill(drill) && hasProgramNames(drill) && !log.isDrillHidden(drill.id),
    )
    // These come from stores that a synchronization may fill, so their lack is no error yet: null
    // leads to one more try.
    if (!profile || !equipmentCatalog || drills.length === 0) return null

    // One moment serves both the calendar day and the generator, so the two cannot fall on
    // different sides of midnight.
    const now = Date.now()
    const today = calendarDateInZone(now, timeZoneOrDefault(profile.timeZone))
    const snapshot = recommendation.evidenceForDate(today)
    // Without logged days or queued training a missing snapshot is fine, and the program starts
    // from an empty map. With either of them, going on would make a program that ignores what has
    // been trained.
    if (!snapshot && (log.days.length > 0 || hasQueuedTraining())) return null
    const capacityEvidence: CapacityEvidence = snapshot ? capacityEvidenceOf(snapshot, drills) : new Map()
    const drillUsage = Array.from(capacityEvidence, ([drillId, evidence]) => ({ ...evidence, drillId }))

    // The preference is a field of its own for the generator. The other fields are spread over the
    // profile below, so they win over its fields of the same name.
    const { exercisePreference, ...places } = equipment.value
    // The chosen muscle group counts only under its own objective: with 'balanced' and group 4 the
    // generator gets null. An id of 0 stands for no choice.
    const hasFocus = wizard.objective === 'muscle_focus' && wizard.focusMuscleGroupId > 0
    return generateProgram(
      {
        type: wizard.type,
        daysPerWeek: wizard.daysPerWeek,
        minutesPerSession: wizard.minutesPerSession,
        objective: wizard.objective,
        focusMuscleGroupId: hasFocus ? wizard.focusMuscleGroupId : null,
        exercisePreference,
        profile: { ...profile, ...places },
        equipmentCatalog,
        muscleGroups,
        drills: drills.map((drill) => toProgramDrill(drill, drillDisplayName(drill, languages.drillLanguage))),
        favoriteDrillIds: log.pinnedFavoriteDrillIds,
        ...collectRecentDrillUsage(drillUsage, today),
        drillCapacityEvidenceByDrillId: capacityEvidence,
        restInjuryMuscleGroupIds: injuries.restMuscleGroupIds,
        reloadInjuryMuscleGroupIds: injuries.reloadMuscleGroupIds,
      },
      now,
    )
  }
}

/** Whether the page still stands, with the answers and the account that it had at the call. */
function useStalenessCheck() {
  let hasEnded = false
  // The hook needs an active scope, so this has to be called during setup and not from the handler
  // that starts the generation.
  onScopeDispose(() => {
    hasEnded = true
  })
  return () => {
    // The count is fixed here and compared later: 7 now and 8 after the sync means that the
    // answers have changed, whichever change it was.
    const changeCount = countPlanDraftChanges()
    return () => hasEnded || countPlanDraftChanges() !== changeCount
  }
}

export function useProgramGeneration() {
  const wizard = useProgramWizardStore()
  const shell = useTrainingShell()
  const buildProgramPreview = useProgramBuilder()
  const checkStaleness = useStalenessCheck()
  const isGenerating = ref(false)
  const error = ref('')

  /** Whether the draft has been made, and stands in the wizard. */
  async function generateProgramPreview(): Promise<boolean> {
    // The flag is set before the first wait, so of two quick taps the second returns here and
    // leaves the running one alone.
    if (isGenerating.value) return false
    isGenerating.value = true
    error.value = ''
    // Taken before any wait, so that edits made during the paint and during the sync both count.
    const isStale = checkStaleness()
    try {
      // The build runs synchronously and blocks the page, so the busy state gets its chance to
      // show first.
      await nextPaint()
      let preview = buildProgramPreview()
      if (!preview && !isOffline()) {
        await shell.synchronizeClientReplica()
        // The second build reads the stores anew, now with what the sync brought. A stale one is
        // spared, as its result would be dropped below.
        if (!isStale()) preview = buildProgramPreview()
      }
      if (isStale()) return false
      if (!preview) throw new MessageError('session.programPreviewRequiresSync')
      wizard.syncDraft({ preview, previewTouched: false, hiddenExerciseSectionKeys: [] })
      return true
    } catch (cause) {
      // A failure that comes after the page or the answers have changed is neither noted nor
      // shown.
      if (!isStale())
        error.value = noteFailure(
          '[ProgramWizardView] Failed to generate program preview:',
          cause,
          'programs.previewFailed',
        )
      return false
    } finally {
      isGenerating.value = false
    }
  }

  return { isGenerating, error, generateProgramPreview }
}
