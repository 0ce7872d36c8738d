import { templateWizardDraftKey } from '@/planning/drafts/template-draft'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { translate } from '@/services/i18n/translate'
import { type ChosenExercises, exercisesOf, isChangedSince, readChosenExercises } from './choices/choice-edits'
import { keptChoicesSignature, ownChoicesSignature } from './choices/input-signature'
import { type WorkoutKind, workoutKindTexts } from './workout-kinds'

const suggestedKindOf = (kind: WorkoutKind | null) => (kind === 'custom' ? null : kind)

/** The draft of a new workout, and what an answer to the wizard's questions does to it. */
export function useWorkoutDraft() {
  const editor = useSessionTemplateEditorStore()

  /** Without a signature, new choices are suggested at the next visit. */
  function putChosenExercises(chosen: ChosenExercises, suggestionInputSignature: string | null) {
    editor.setCreateWizardSuggestedChoices(chosen.choices)
    editor.setSuggestedTemplateDraft({
      draftKey: templateWizardDraftKey,
      draftName: editor.draftName,
      exercises: exercisesOf(chosen),
      suggestedKind: suggestedKindOf(editor.createWizard.selectedKind),
      includedSuggestedChoiceIndexes: chosen.included,
      optionalExerciseIds: chosen.added.map(({ drillId }) => drillId),
      suggestionInputSignature,
    })
  }

  /** From now on the choices stay, unless the lifter asks for another kind, duration or location. */
  function keepChoices() {
    const { suggestionInputSignature } = editor.createWizard
    if (suggestionInputSignature !== null && suggestionInputSignature !== ownChoicesSignature)
      editor.setCreateWizardSuggestionInputSignature(keptChoicesSignature)
  }

  /** Whether the lifter has chosen or changed exercises, which another answer would cost them. */
  function hasOwnExercises(): boolean {
    const { selectedKind, suggestedExerciseChoices, suggestionInputSignature } = editor.createWizard
    if (selectedKind === 'custom') return editor.draftExercises.length > 0
    // Another answer has already ended the suggestion.
    if (suggestedExerciseChoices.length === 0) return false
    return (
      suggestionInputSignature === ownChoicesSignature ||
      isChangedSince(suggestedExerciseChoices, readChosenExercises(editor))
    )
  }

  function chooseKind(selectedKind: WorkoutKind) {
    const { equipmentProfileIds } = editor.createWizard
    editor.reset()
    editor.setCreateWizardSelection({ selectedKind, equipmentProfileIds })
    const name = translate(workoutKindTexts[selectedKind].title)
    editor.ensureDraft(templateWizardDraftKey, name, [], suggestedKindOf(selectedKind))
  }

  function chooseMinutes(selectedMinutes: number) {
    editor.setCreateWizardSelection({ selectedMinutes })
    putChosenExercises({ choices: [], included: [], added: readChosenExercises(editor).added }, null)
  }

  /** Exercises that the lifter chose by hand stay in any case. */
  function chooseLocations(equipmentProfileIds: string[], keepsExercises: boolean) {
    const { selectedKind, suggestionInputSignature: signature } = editor.createWizard
    editor.setCreateWizardSelection({ equipmentProfileIds })
    if (keepsExercises) {
      const lasting = signature === ownChoicesSignature ? ownChoicesSignature : keptChoicesSignature
      editor.setCreateWizardSuggestionInputSignature(signature && lasting)
    } else if (suggestedKindOf(selectedKind)) putChosenExercises({ choices: [], included: [], added: [] }, null)
  }

  return { editor, putChosenExercises, keepChoices, hasOwnExercises, chooseKind, chooseMinutes, chooseLocations }
}
