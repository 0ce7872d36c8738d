/*
 * Checks the wizard's draft and hands it to the programs store, as a new program or as an update.
 * Both ways go through the same preparation of the sessions, which refuses an unfinished draft or
 * a newly added archived exercise before anything is stored. An update then sends only the
 * settings that differ from those the editing began with, and adds the workouts when they or the
 * locations have changed.
 */
import type { ProgramSessionInput } from '@/domain/plans/plan-request-types'
import type { ProgramSettings } from '@/domain/plans/program-types'
import { MessageError } from '@/locales/message-error'
import { stripExerciseChoices } from '@/planning/drafts/program-draft-exercises'
import { findArchivedDrillAddition, programNeedsCalibration } from '@/planning/drafts/program-draft-sessions'
import { requireProgramDrillLabel } from '@/planning/records/program-labels'
import { changedFields } from '@/planning/stores/plan-entries'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { usePlanLocations } from '../locations/use-plan-locations'
import { useProgramDraft } from './draft/use-program-draft'
import { automaticProgramName } from './program-texts'

/** Makes a program, or its new version, out of the wizard's draft. Both throw with what the lifter is to be told. */
export function useProgramSaving() {
  const wizard = useProgramWizardStore()
  const programs = useProgramsStore()
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  const languages = useLanguageStore()
  const { sessions, shortcoming } = useProgramDraft()
  const { equipment } = usePlanLocations(() => wizard.equipmentProfileIds)

  // The ids passed in are those that may be archived and still be saved.
  function sessionsToSave(earlierDrillIds: readonly number[]): ProgramSessionInput[] {
    if (shortcoming.value) throw new MessageError(shortcoming.value)
    // What the draft offers as choices is taken off, and each exercise gets its label in the
    // language chosen for drills.
    const saved = sessions.value.map((session) => ({
      ...session,
      exercises: session.exercises.map((exercise) => ({
        ...stripExerciseChoices(exercise),
        drillLabel: requireProgramDrillLabel(catalog.getDrillById(exercise.drillId), languages.drillLanguage),
      })),
    }))
    const drillIds = saved.flatMap(({ exercises }) => exercises).map(({ drillId }) => drillId)
    if (findArchivedDrillAddition(drillIds, log.hiddenDrillIds, earlierDrillIds) !== null)
      throw new MessageError('drill.archivedExerciseUnavailable')
    return saved
  }

  const chosenName = () => wizard.customName.trim() || automaticProgramName(wizard)

  function createProgram() {
    // A new program has no earlier exercises, so the list is empty and no archived one is let
    // through.
    const saved = sessionsToSave([])
    const { type, objective, daysPerWeek, minutesPerSession, durationWeeks, equipmentProfileIds } = wizard
    // The focus is saved only under its own objective. In the other cases the expression gives
    // false or 0, which the last step turns into null.
    programs.createProgram({
      program: {
        name: chosenName(),
        status: 'active',
        type,
        objective,
        exercisePreference: equipment.value.exercisePreference,
        daysPerWeek,
        minutesPerSession,
        durationWeeks,
        focusMuscleGroupId: (objective === 'muscle_focus' && wizard.focusMuscleGroupId) || null,
        equipmentProfileIds,
        calibrationRequired: programNeedsCalibration({ sessions: saved }, []),
      },
      sessions: saved,
    })
  }

  /** An exercise that was archived after the program took it may stay, even if another phone has removed it meanwhile. */
  function updateProgram(programId: string) {
    // The stored program and the draft are both asked, as either may know an exercise that the
    // other lacks. The draft marks its own with 'keep' when the editing begins.
    const earlier = programs.getProgramSessions(programId).flatMap(({ exercises }) => exercises)
    const kept = sessions.value.flatMap(({ exercises }) => exercises).filter(({ action }) => action === 'keep')
    // This runs even if the sessions are not sent in the end, so an unfinished draft also stops a
    // mere change of name.
    const saved = sessionsToSave([...earlier, ...kept].map(({ drillId }) => drillId))
    const { durationWeeks, equipmentProfileIds, previewTouched } = wizard
    const answers: Partial<ProgramSettings> = { name: chosenName(), durationWeeks, equipmentProfileIds }
    // Only what is new: the rest may have been changed on another phone, which must not lose that.
    const original: Partial<ProgramSettings> = wizard.editedSettings ?? programs.getProgramById(programId) ?? {}
    // Going from 12 weeks to 16 gives only the length. A name left as it was is absent, even if
    // the store holds another by now.
    const changes = changedFields(original, answers)
    // The loads were chosen for the equipment of the locations, so other ones take the workouts along.
    const isNewPlan = previewTouched || changes.equipmentProfileIds !== undefined
    // Spreading false adds nothing, so without a new plan the update has no sessions field at all,
    // and the stored workouts are not replaced by the draft's.
    programs.updateProgram({ programId, ...changes, ...(isNewPlan && { sessions: saved }) })
  }

  return { createProgram, updateProgram }
}
