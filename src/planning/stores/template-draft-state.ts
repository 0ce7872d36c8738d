/*
 * Creates the reactive draft that the editor works on, restored from the local cache where
 * something readable is stored. `change` is the shared way to write its content: it copies the
 * values in and then tells the kept draft, which handles storage. The location helpers read the
 * wizard's current selection, so their answer changes with it.
 */
import { shallowReactive } from 'vue'
import { plainCopy } from '@/domain/basics/unknown-values'
import type {
  SessionTemplateDraft,
  TemplateCreateWizardState,
  TemplateDraftExercise,
} from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { randomBase36 } from '@/services/api/client-ids'
import { loadLocalCacheJson } from '@/services/cache/local-cache'
import { createSessionTemplateDraft, readPersistedWizardDraft, toPersistedWizardDraft } from '../drafts/template-draft'
import { withoutExactLoadTargets } from '../drafts/template-draft-exercises'
import { createKeptDraft } from './kept-draft'
import { wizardCacheKey } from './template-draft-discard'

/** `mark` is the exercise's position in a list, or the time at which it was added. */
export function withLocalKey(exercise: SessionTemplateExercise, mark: number): TemplateDraftExercise {
  // Drill 7 at position 2 gets `7-2-` and up to six random characters, so two exercises with the
  // same drill can be told apart.
  return { ...exercise, _key: `${exercise.drillId}-${mark}-${randomBase36().slice(0, 6)}` }
}

/**
 * Stored fields override those of a fresh draft, which fills whatever is missing. Local keys are
 * not stored and are made anew, and inline editing follows from whether a version of a saved
 * workout was kept.
 */
function restoreWizardDraft(): SessionTemplateDraft {
  const stored = readPersistedWizardDraft(loadLocalCacheJson(wizardCacheKey))
  return {
    ...createSessionTemplateDraft(),
    ...stored,
    draftExercises: stored?.draftExercises.map(withLocalKey) ?? [],
    isInlineEditing: Boolean(stored?.editedVersion),
  }
}

export type TemplateDraftState = ReturnType<typeof createTemplateDraftState>

export function createTemplateDraftState() {
  // Shallow: every change replaces a field, and readers get plain records.
  const draft = shallowReactive(restoreWizardDraft())
  const kept = createKeptDraft(draft, {
    cacheKey: wizardCacheKey,
    logTag: 'sessionTemplateEditor',
    toStored: toPersistedWizardDraft,
  })

  /** Takes copies of the given fields, the wizard's among them, and persists. */
  function change(fields: Partial<SessionTemplateDraft>, wizardFields?: Partial<TemplateCreateWizardState>) {
    // The fields go in first, so a `createWizard` among them is the base for the wizard fields
    // that follow. `noteChange` comes last and finds the finished draft.
    Object.assign(draft, plainCopy(fields))
    if (wizardFields) draft.createWizard = { ...draft.createWizard, ...plainCopy(wizardFields) }
    kept.noteChange()
  }

  // None or one keeps exact loads; two or more do not.
  const hasSeveralLocations = () => draft.createWizard.equipmentProfileIds.length > 1

  function fitToLocations<Exercise extends SessionTemplateExercise>(exercise: Exercise): Exercise {
    return hasSeveralLocations() ? withoutExactLoadTargets(exercise) : exercise
  }

  return { draft, kept, change, hasSeveralLocations, fitToLocations }
}
