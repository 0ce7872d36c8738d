/*
 * Holds one workout draft at a time, either a suggestion from the create wizard or a saved workout
 * being edited. Changes to its content go through `change` of the shared draft state, which copies
 * the values and notes them for storage. The methods here fill, replace or reset the whole draft,
 * while those for single exercises and the selector come from `createTemplateDraftEdits` and work
 * on the same state. Locations must be set before exercises are filled in, because with more than
 * one location the exact loads are taken out.
 */
import { defineStore } from 'pinia'
import { shallowRef, toRefs } from 'vue'
import type { SuggestedTemplateKind, TemplateExerciseChoice } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from '@/domain/plans/template-types'
import {
  type CreateWizardSelection,
  cleanExerciseSections,
  createSessionTemplateDraft,
  templateVersionOf,
  withWizardSelection,
} from '../drafts/template-draft'
import { choiceWithoutExactLoadTargets, withoutExactLoadTargets } from '../drafts/template-draft-exercises'
import { onTemplateDraftDiscard } from './template-draft-discard'
import { createTemplateDraftEdits } from './template-draft-edits'
import { createTemplateDraftState, withLocalKey } from './template-draft-state'

export interface SuggestedTemplateDraft {
  draftKey: string
  draftName: string
  exercises: readonly SessionTemplateExercise[]
  suggestedKind: SuggestedTemplateKind | null
  includedSuggestedChoiceIndexes: readonly number[]
  optionalExerciseIds: readonly number[]
  suggestionInputSignature: string | null
}

/** The one saved workout that is being made or edited, and its hand-over with the drill selector. */
export const useSessionTemplateEditorStore = defineStore('sessionTemplateEditor', () => {
  // The state may already hold a draft restored from the cache. `editedWorkout` is not part of it
  // and starts as null.
  const state = createTemplateDraftState()
  const { draft, kept, change, hasSeveralLocations, fitToLocations } = state
  /** As the lifter found it: what arrives from another phone meanwhile is none of their changes. */
  const editedWorkout = shallowRef<SessionTemplateRecord | null>(null)
  onTemplateDraftDiscard(reset)

  function reset() {
    editedWorkout.value = null
    change(createSessionTemplateDraft())
  }

  /** The fields that fill the draft of a key. What the selector was doing for another draft ends. */
  function filledDraft(
    key: string,
    draftName: string,
    exercises: readonly SessionTemplateExercise[],
    draftSuggestedKind: SuggestedTemplateKind | null,
  ) {
    // For the same key the spread adds nothing, so the version and the selector's state stay.
    // `map` hands each exercise's index to `withLocalKey` as its mark.
    return {
      ...(key !== draft.activeDraftKey && { editedVersion: null, selectorIntent: null, batchSelectedDrillIds: [] }),
      activeDraftKey: key,
      draftName,
      draftExercises: exercises.map(fitToLocations).map(withLocalKey),
      draftSuggestedKind,
    }
  }

  function ensureDraft(
    key: string,
    name: string,
    exercises: readonly SessionTemplateExercise[],
    suggestedKind: SuggestedTemplateKind | null = null,
  ) {
    // Must be worked out before `change`, since it compares the new key with the one still active.
    const fields = filledDraft(key, name, exercises, suggestedKind)
    // Refilling the same draft keeps the wizard's sections and the editing mode; another key
    // clears them, as they belonged to other exercises.
    if (key === draft.activeDraftKey) change(fields)
    else
      change({ ...fields, isInlineEditing: false }, { includedSuggestedChoiceIndexes: null, optionalExerciseIds: [] })
  }

  /** Begins to change a saved workout, at those of its locations that are still in use. */
  function startEditing(key: string, workout: SessionTemplateRecord, equipmentProfileIds: readonly string[]) {
    // Clears the former draft first, so that none of its wizard state carries over into this
    // workout.
    reset()
    editedWorkout.value = workout
    // Comes before `ensureDraft`, which reads the locations to decide whether the exercises keep
    // their exact loads.
    setCreateWizardSelection({ equipmentProfileIds })
    ensureDraft(key, workout.name, workout.exercises)
    // Comes after `ensureDraft`, which for a new key sets the version to null and inline editing
    // to false.
    change({ editedVersion: templateVersionOf(workout), isInlineEditing: true })
    // Comes last, so that the steps above don't count as changes by the lifter.
    kept.markUnchanged()
  }

  /** Call with the saved workout of the open draft, whenever it is another record. */
  function dropOutdatedChanges(workout: SessionTemplateRecord) {
    // Without a reset, the record is taken only where none is held, as after a restart; one that
    // is already held stays.
    if (kept.isOutdated(templateVersionOf(workout))) reset()
    else editedWorkout.value ??= workout
  }

  function setSuggestedTemplateDraft(suggested: SuggestedTemplateDraft) {
    const { draftKey, draftName, exercises, suggestedKind, suggestionInputSignature } = suggested
    const fields = filledDraft(draftKey, draftName, exercises, suggestedKind)
    change(fields, { ...cleanExerciseSections(suggested), suggestionInputSignature })
  }

  function clearExactLoadTargets() {
    change(
      { draftExercises: draft.draftExercises.map(withoutExactLoadTargets) },
      { suggestedExerciseChoices: draft.createWizard.suggestedExerciseChoices.map(choiceWithoutExactLoadTargets) },
    )
  }

  function setCreateWizardSelection(patch: CreateWizardSelection) {
    // The selection is stored first, because the check below reads the new locations. Going from
    // one to two clears the loads, and going back to one does not restore them.
    change({}, withWizardSelection(draft.createWizard, patch))
    if (hasSeveralLocations()) clearExactLoadTargets()
  }

  function setCreateWizardSuggestedChoices(choices: readonly TemplateExerciseChoice[]) {
    change({}, { suggestedExerciseChoices: [...choices] })
    // Fresh choices may bring exact loads with them, so the rule for several locations is applied
    // again.
    if (hasSeveralLocations()) clearExactLoadTargets()
  }

  // The refs from `toRefs` are tied to the draft itself. Writing to one directly skips `change`,
  // and with it the copying and the note for storage.
  return {
    ...toRefs(draft),
    editedWorkout,
    ...createTemplateDraftEdits(state),
    ensureDraft,
    setSuggestedTemplateDraft,
    clearExactLoadTargets,
    setCreateWizardSelection,
    setCreateWizardSuggestedChoices,
    setCreateWizardSuggestionInputSignature: (signature: string | null) =>
      change({}, { suggestionInputSignature: signature }),
    setDraftName: (draftName: string) => change({ draftName }),
    startEditing,
    dropOutdatedChanges,
    reset,
  }
})
