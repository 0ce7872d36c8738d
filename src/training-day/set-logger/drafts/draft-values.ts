import { isFiniteNumber, isNonEmptyText, isNonNegativeNumber, isOneOf } from '@/domain/basics/unknown-values'
import { isWarmupSet, warmupRir } from '@/domain/sets/rir-scale'
import { isClockInUse } from '@/domain/sets/typed-set'
import {
  type CarriedSet,
  confirmableDraftFields,
  type DraftField,
  type DraftNumericField,
  draftNumericFields,
  type SetDraftValues,
  type SetLoggerDraft,
  type SuggestionKind,
} from './draft-types'

/** The longest round that a draft can hold: one day. */
export const maxDurationSeconds = 86_400

export function emptyDraftValues(): SetDraftValues {
  return {
    weight: null,
    addonWeight: null,
    repetitions: null,
    meter: null,
    minute: null,
    second: null,
    rir: null,
    note: '',
    stopReason: null,
    painMuscleGroupIds: [],
  }
}

export function copyDraftValues(values: SetDraftValues): SetDraftValues {
  return { ...values, painMuscleGroupIds: [...values.painMuscleGroupIds] }
}

/** Whether the value is an answer. Weight 0 and RIR 0 are. */
export function isConfirmedValue<Field extends DraftField>(field: Field, value: SetDraftValues[Field]): boolean {
  if (field === 'note') return isNonEmptyText(value)
  return Array.isArray(value) ? value.length > 0 : value !== null
}

export function isFieldConfirmed(draft: SetLoggerDraft | null | undefined, field: DraftField): boolean {
  return draft?.confirmedFields.has(field) ?? false
}

/** The field's value when it is confirmed, else null. */
export function confirmedValue<Field extends DraftField>(
  draft: SetLoggerDraft | null | undefined,
  field: Field,
): SetDraftValues[Field] | null {
  return draft?.confirmedFields.has(field) ? draft.values[field] : null
}

export function isDraftTimerRunning(draft: SetLoggerDraft | null | undefined): boolean {
  return draft?.durationTimerStartedAtMs !== undefined
}

export function draftHasInput(draft: SetLoggerDraft): boolean {
  return draft.confirmedFields.size > 0 || isClockInUse(draft)
}

export function isWarmupDraft(draft: SetLoggerDraft): boolean {
  return draft.suggestionKind === 'warmup' || isWarmupSet(draft.values)
}

/** The drafts that are the lifter's own plan, and not only an opened suggestion. */
export function countUserDrafts(drafts: readonly SetLoggerDraft[]): number {
  return drafts.filter((draft) => draft.suggestionKind === 'manual' || draft.confirmedFields.size > 0).length
}

export function confirmedNumericValues(draft: SetLoggerDraft): CarriedSet['values'] {
  const values: CarriedSet['values'] = {}
  for (const field of draftNumericFields) {
    const value = confirmedValue(draft, field)
    if (isFiniteNumber(value)) values[field] = value
  }
  return values
}

export function isStorableNumber(field: DraftNumericField | 'rir', value: unknown): boolean {
  return value === null || (isNonNegativeNumber(value) && (field !== 'rir' || value <= warmupRir))
}

/**
 * The draft with one value set, and confirmed when it is an answer. A number that can't be stored is left
 * empty, since reading it back would condemn every draft of the exercise.
 */
export function withDraftField<Field extends DraftField>(
  draft: SetLoggerDraft,
  field: Field,
  value: SetDraftValues[Field],
): SetLoggerDraft {
  const isNumberField = isOneOf([...draftNumericFields, 'rir'], field)
  const values = { ...draft.values, [field]: isNumberField && !isStorableNumber(field, value) ? null : value }
  const confirmedFields = new Set(draft.confirmedFields)
  if (isConfirmedValue(field, values[field])) confirmedFields.add(field)
  else confirmedFields.delete(field)
  return { ...draft, values, confirmedFields }
}

export function withDraftFields(draft: SetLoggerDraft, values: Partial<SetDraftValues>): SetLoggerDraft {
  return confirmableDraftFields.reduce((changed, field) => {
    const value = values[field]
    return value === undefined ? changed : withDraftField(changed, field, value)
  }, draft)
}

export function findSuggestionDraft(
  drafts: readonly SetLoggerDraft[],
  kind: SuggestionKind,
  ordinal: number,
): SetLoggerDraft | null {
  return drafts.find((draft) => draft.suggestionKind === kind && draft.suggestionOrdinal === ordinal) ?? null
}
