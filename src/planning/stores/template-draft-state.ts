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
import { removeTypedRecord, saveTypedRecord } from '@/services/cache/typed-records'
import {
  createSessionTemplateDraft,
  readPersistedWizardDraft,
  templateWizardDraftKey,
  toPersistedWizardDraft,
} from '../drafts/template-draft'
import { withoutExactLoadTargets } from '../drafts/template-draft-exercises'
import { notePlanDraftChange } from './plan-draft-changes'
import { wizardCacheKey } from './template-draft-discard'

/** `mark` is the exercise's position in a list, or the time at which it was added. */
export function withLocalKey(exercise: SessionTemplateExercise, mark: number): TemplateDraftExercise {
  return { ...exercise, _key: `${exercise.drillId}-${mark}-${randomBase36().slice(0, 6)}` }
}

function restoreWizardDraft(): SessionTemplateDraft {
  const stored = readPersistedWizardDraft(loadLocalCacheJson(wizardCacheKey))
  return { ...createSessionTemplateDraft(), ...stored, draftExercises: stored?.draftExercises.map(withLocalKey) ?? [] }
}

export type TemplateDraftState = ReturnType<typeof createTemplateDraftState>

export function createTemplateDraftState() {
  // Shallow: every change replaces a field, and readers get plain records.
  const draft = shallowReactive(restoreWizardDraft())

  /** Stores the wizard's draft. Any other open draft, or none, discards a stored one. */
  function persistWizardDraft() {
    try {
      if (draft.activeDraftKey === templateWizardDraftKey)
        saveTypedRecord(wizardCacheKey, toPersistedWizardDraft(draft))
      else removeTypedRecord(wizardCacheKey)
    } catch (error) {
      console.warn('[sessionTemplateEditor] Failed to remove the stored draft:', error)
    }
  }

  let isWriteDue = false

  /** One write for all that one tap changes. */
  function persistAfterTap() {
    if (isWriteDue) return
    isWriteDue = true
    queueMicrotask(() => {
      isWriteDue = false
      persistWizardDraft()
    })
  }

  /** Takes copies of the given fields, the wizard's among them, and persists. */
  function change(fields: Partial<SessionTemplateDraft>, wizardFields?: Partial<TemplateCreateWizardState>) {
    Object.assign(draft, plainCopy(fields))
    if (wizardFields) draft.createWizard = { ...draft.createWizard, ...plainCopy(wizardFields) }
    notePlanDraftChange()
    persistAfterTap()
  }

  const hasSeveralLocations = () => draft.createWizard.equipmentProfileIds.length > 1

  function fitToLocations<Exercise extends SessionTemplateExercise>(exercise: Exercise): Exercise {
    return hasSeveralLocations() ? withoutExactLoadTargets(exercise) : exercise
  }

  return { draft, change, persistWizardDraft, hasSeveralLocations, fitToLocations }
}
