import type { DrillRecord } from '@/domain/catalog/drill-record'
import { keepActiveProfileIds } from '@/domain/equipment/profile-lookups'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import { templateWizardDraftKey } from '@/planning/drafts/template-draft'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useProgramGeneration } from '@/plans/programs/draft/use-program-generation'
import { editingDraftOf } from '@/plans/programs/existing/editing-draft'
import { useProgramSaving } from '@/plans/programs/use-program-saving'
import { createProgramAnswers } from '@/plans/programs/wizard/use-program-answers'
import { toSavedExercise } from '@/plans/workouts/card/saved-exercise'
import { editOfWorkout } from '@/plans/workouts/editor/edit-of-workout'
import { useWorkoutSaving } from '@/plans/workouts/wizard/use-workout-saving'
import { useTrainingLogStore } from '@/training-log/training-log-store'

const pickOf = (drill: DrillRecord) => ({ drill, drillLabel: drill.label })

function useProgramPages() {
  const wizard = useProgramWizardStore()
  const programs = useProgramsStore()
  const { answer } = createProgramAnswers()
  const { generateProgramPreview } = useProgramGeneration()
  const { createProgram, updateProgram } = useProgramSaving()

  return {
    hasDraft: () => wizard.preview !== null && wizard.editingProgramId === null,
    draft(daysPerWeek: number, equipmentProfileIds: string[]): Promise<boolean> {
      wizard.reset()
      wizard.syncDraft({ equipmentProfileIds })
      answer({ daysPerWeek })
      return generateProgramPreview()
    },
    /** The exercises go into the workouts that the draft has left empty. */
    saveDraft(customName: string, drills: readonly DrillRecord[]): void {
      wizard.syncDraft({ customName })
      for (const { sessionKey, exercises } of wizard.preview?.sessions ?? []) {
        if (exercises.length > 0) continue
        wizard.openSelectorForAdd(sessionKey, { preserveExisting: true })
        wizard.applySelectedDrills(drills)
      }
      createProgram()
      wizard.reset()
    },
    /** Gives the program another name, and its first workout another exercise. */
    edit(programId: string, customName: string, drill: DrillRecord): void {
      const { program, sessions } = programs.requireProgramDetail(programId)
      wizard.startEditing(editingDraftOf(program, sessions, useTrainingLogStore().userProfile?.equipmentProfiles))
      wizard.syncDraft({ customName })
      const { sessionKey = '', exercises = [] } = sessions[0] ?? {}
      wizard.openSelectorForReplace(sessionKey, exercises[0]?.drillId ?? drill.id)
      wizard.applySelectedDrill(drill)
      updateProgram(programId)
      wizard.reset()
    },
  }
}

function useWorkoutPages() {
  const editor = useSessionTemplateEditorStore()
  const templates = useSessionTemplatesStore()
  const saveWorkout = useWorkoutSaving()

  return {
    create(name: string, drills: readonly DrillRecord[], equipmentProfileIds: string[]): void {
      editor.reset()
      editor.setCreateWizardSelection({ selectedKind: 'custom', equipmentProfileIds })
      editor.ensureDraft(templateWizardDraftKey, name, [])
      editor.openSelectorForAdd()
      editor.applySelectedDrills(drills.map(pickOf))
      saveWorkout()
      editor.reset()
    },
    /** Gives the workout another name, and one exercise more. */
    edit(workout: SessionTemplateRecord, name: string, drill: DrillRecord): void {
      const { id, equipmentProfileIds } = workout
      const { equipmentProfiles } = useTrainingLogStore().userProfile ?? {}
      const locationIds = keepActiveProfileIds(equipmentProfiles, equipmentProfileIds)
      editor.startEditing(`edit:${id}`, workout, locationIds)
      editor.openSelectorForAdd()
      editor.applySelectedDrills([pickOf(drill)])
      const edited = editor.draftExercises.map(toSavedExercise)
      templates.updateTemplate(editOfWorkout(workout, { name, exercises: edited, equipmentProfileIds: locationIds }))
      editor.reset()
    },
  }
}

/** The pages on which plans are made, as far as the stores and composables behind them go. */
export const usePlanWizards = () => ({ programs: useProgramPages(), workouts: useWorkoutPages() })
