/*
 * Builds the editing state of a workout template, updates its creation wizard and converts the
 * draft to and from the form kept across restarts. An empty wizard, a changed answer and a stored
 * record pass through the same selection reader, so a value outside the known options ends up as
 * null in each case. Saving and restoring ask one shared rule whether a draft is kept at all.
 * Reading takes unknown data and repairs it part by part, so what comes out has a value for every
 * field of the persisted draft.
 */
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { distinct, isPresent } from '@/domain/basics/lists'
import {
  isOneOf,
  isRecord,
  isWholeNumber,
  listOrEmpty,
  recordOrEmpty,
  textOrNull,
} from '@/domain/basics/unknown-values'
import {
  type PersistedTemplateWizardDraft,
  type SessionTemplateDraft,
  suggestedTemplateKinds,
  type TemplateCreateWizardState,
  type TemplateExerciseChoice,
  templateWizardMinuteOptions,
} from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from '@/domain/plans/template-types'

/** The key of the creation wizard's own draft. */
export const templateWizardDraftKey = 'create:wizard'

/**
 * The wizard starts as the reading of an empty record, so its initial values are the fallbacks of
 * the readers below: null answers, no locations, no choices and a null signature. A new wizard
 * field gets its initial value there, not here.
 */
export function createSessionTemplateDraft(): SessionTemplateDraft {
  return {
    activeDraftKey: null,
    editedVersion: null,
    draftName: '',
    draftExercises: [],
    draftSuggestedKind: null,
    isInlineEditing: false,
    selectorIntent: null,
    batchSelectedDrillIds: [],
    createWizard: readCreateWizard({}),
  }
}

export interface CreateWizardSelection {
  selectedKind?: TemplateCreateWizardState['selectedKind']
  selectedMinutes?: number | null
  equipmentProfileIds?: readonly string[]
}

/** Applies the keys that the patch holds. A changed answer makes the suggested choices stale. */
export function withWizardSelection(
  wizard: TemplateCreateWizardState,
  patch: CreateWizardSelection,
): TemplateCreateWizardState {
  // The merged answers are read again as if they came from storage. A patch value that isn't a
  // known option therefore becomes null instead of leaving the earlier answer, and so does a key
  // that is present but undefined.
  const selection = readSelection({ ...wizard, ...patch })
  // Locations are compared as sets. The new ids are distinct, so equal length and membership are
  // enough: going from a, b to b, a counts as unchanged, though the returned state takes the new
  // order.
  const isUnchanged =
    selection.selectedKind === wizard.selectedKind &&
    selection.selectedMinutes === wizard.selectedMinutes &&
    selection.equipmentProfileIds.length === wizard.equipmentProfileIds.length &&
    selection.equipmentProfileIds.every((id) => wizard.equipmentProfileIds.includes(id))
  // Only the signature is cleared. The suggested choices themselves stay in the wizard.
  return { ...wizard, ...selection, suggestionInputSignature: isUnchanged ? wizard.suggestionInputSignature : null }
}

type TemplateExerciseSections = Pick<
  TemplateCreateWizardState,
  'includedSuggestedChoiceIndexes' | 'optionalExerciseIds'
>

/**
 * Null and an empty list of included indexes are kept apart: a value that is no array gives null,
 * an empty array stays empty. Indexes start at 0 and ids at 1, so included 10, 2, 2, -1 becomes 2,
 * 10 and optional 3, 0, 3 becomes 3. The comparison in the sort is needed because the default
 * order goes by text and would put 10 before 2.
 */
export function cleanExerciseSections({
  includedSuggestedChoiceIndexes: included,
  optionalExerciseIds: optional,
}: Partial<Record<keyof TemplateExerciseSections, unknown>>): TemplateExerciseSections {
  const wholeNumbersFrom = (minimum: number, values: unknown) =>
    distinct(listOrEmpty(values).filter(isWholeNumber)).filter((value) => value >= minimum)
  return {
    includedSuggestedChoiceIndexes: Array.isArray(included)
      ? wholeNumbersFrom(0, included).sort((first, second) => first - second)
      : null,
    optionalExerciseIds: wholeNumbersFrom(1, optional),
  }
}

/** A fingerprint of what can be edited in a saved workout. */
export const templateVersionOf = ({ name, exercises, equipmentProfileIds }: SessionTemplateRecord) =>
  canonicalHash([name, exercises, equipmentProfileIds])

/**
 * Besides the wizard's own draft, only one that carries the version of an edited workout is kept.
 */
const survivesRestart = (draftKey: string, editedVersion: string | null) =>
  draftKey === templateWizardDraftKey || editedVersion !== null

/** Null for a draft that does not survive a restart. */
export function toPersistedWizardDraft(draft: SessionTemplateDraft): PersistedTemplateWizardDraft | null {
  // Interface state, such as the inline editing flag, the selector intent and the batch selection,
  // is left out of what is stored.
  const { activeDraftKey, editedVersion, draftName, draftSuggestedKind, createWizard } = draft
  if (activeDraftKey === null || !survivesRestart(activeDraftKey, editedVersion)) return null
  const draftExercises = draft.draftExercises.map(withoutLocalKey)
  return { activeDraftKey, editedVersion, draftName, draftExercises, draftSuggestedKind, createWizard }
}

/** A draft's exercise as it is saved. */
function withoutLocalKey(exercise: SessionTemplateExercise & { _key?: string }): SessionTemplateExercise {
  // The key is deleted from a copy, because the live draft still holds the original object.
  const saved = { ...exercise }
  delete saved._key
  return saved
}

/** The stored draft, with initial values for what it lacks; null when it is none. */
export function readPersistedWizardDraft(stored: unknown): PersistedTemplateWizardDraft | null {
  const { activeDraftKey, draftName, draftExercises, draftSuggestedKind, createWizard, ...rest } = recordOrEmpty(stored)
  const editedVersion = textOrNull(rest.editedVersion)
  if (typeof activeDraftKey !== 'string' || !survivesRestart(activeDraftKey, editedVersion)) return null
  // A damaged part falls back on its own and doesn't cost the user the whole draft: an exercise
  // without a whole drill id is dropped while its neighbours stay.
  return {
    activeDraftKey,
    editedVersion,
    draftName: typeof draftName === 'string' ? draftName : '',
    draftExercises: listOrEmpty(draftExercises).filter(isStoredExercise),
    draftSuggestedKind: isOneOf(suggestedTemplateKinds, draftSuggestedKind) ? draftSuggestedKind : null,
    createWizard: readCreateWizard(recordOrEmpty(createWizard)),
  }
}

function readCreateWizard(stored: Record<string, unknown>): TemplateCreateWizardState {
  const { suggestionInputSignature: signature } = stored
  return {
    ...readSelection(stored),
    suggestionInputSignature: typeof signature === 'string' ? signature : null,
    suggestedExerciseChoices: listOrEmpty(stored.suggestedExerciseChoices).filter(isStoredChoice),
    ...cleanExerciseSections(stored),
  }
}

function readSelection({
  selectedKind,
  selectedMinutes,
  equipmentProfileIds,
}: Partial<Record<keyof CreateWizardSelection, unknown>>): Pick<
  TemplateCreateWizardState,
  keyof CreateWizardSelection
> {
  // The wizard accepts 'custom' as a kind, while the draft's own suggested kind is limited to the
  // suggested ones.
  return {
    selectedKind: isOneOf([...suggestedTemplateKinds, 'custom'], selectedKind) ? selectedKind : null,
    selectedMinutes: isOneOf(templateWizardMinuteOptions, selectedMinutes) ? selectedMinutes : null,
    equipmentProfileIds: distinct(listOrEmpty(equipmentProfileIds).map(textOrNull).filter(isPresent)),
  }
}

function isStoredExercise(value: unknown): value is SessionTemplateExercise {
  return isRecord(value) && isWholeNumber(value.drillId)
}

function isStoredChoice(value: unknown): value is TemplateExerciseChoice {
  return isRecord(value) && isStoredExercise(value.exercise) && Array.isArray(value.options)
}
