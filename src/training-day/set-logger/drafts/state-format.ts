import { distinct, hasRepeats } from '@/domain/basics/lists'
import {
  isDateText,
  isFiniteNumber,
  isNonEmptyText,
  isNonNegativeNumber,
  isOneOf,
  isPositiveSafeInteger,
  isRecord,
  isWholeBetween,
} from '@/domain/basics/unknown-values'
import { stopReasons } from '@/domain/sets/logged-set'
import { isWeightUnit } from '@/domain/units/load-value'
import {
  confirmableDraftFields,
  type DraftField,
  draftNumericFields,
  type RequiredRirFlow,
  requiredRirSteps,
  type SetDraftValues,
  type SetLoggerDraft,
  type SetLoggerState,
  setLoggerStateSchemaVersion,
  type WeightNotation,
} from './draft-types'
import { copyDraftValues, isStorableNumber, maxDurationSeconds } from './draft-values'

type DraftFields = Omit<SetLoggerDraft, 'confirmedFields'>
type StoredDraft = DraftFields & { confirmedFields: DraftField[] }
type StoredState = Omit<SetLoggerState, 'drafts'> & { drafts: StoredDraft[] }
type Test = (value: unknown) => boolean

const absentOr = (value: unknown, test: Test) => value === undefined || test(value)
const isBoolean: Test = (value) => typeof value === 'boolean'
const isDistinctList = (value: unknown, test: Test) => Array.isArray(value) && value.every(test) && !hasRepeats(value)

function hasValidStop({ stopReason, painMuscleGroupIds }: Record<string, unknown>): boolean {
  return (
    (stopReason === null || isOneOf(stopReasons, stopReason)) &&
    isDistinctList(painMuscleGroupIds, isPositiveSafeInteger)
  )
}

function isValidDraftValues(value: unknown): value is SetDraftValues {
  return (
    isRecord(value) &&
    draftNumericFields.every((field) => isStorableNumber(field, value[field])) &&
    isStorableNumber('rir', value.rir) &&
    typeof value.note === 'string' &&
    hasValidStop(value)
  )
}

function hasValidTimer(draft: Record<string, unknown>): boolean {
  return (
    absentOr(draft.durationTimerStartedAtMs, isNonNegativeNumber) &&
    absentOr(
      draft.durationTimerElapsedSeconds,
      (seconds) => isNonNegativeNumber(seconds) && seconds <= maxDurationSeconds,
    ) &&
    absentOr(draft.durationTimerPaused, isBoolean) &&
    absentOr(draft.durationTimerLimitSeconds, isNonNegativeNumber)
  )
}

function hasValidPlace({ suggestionKind, suggestionOrdinal }: Record<string, unknown>): boolean {
  if (suggestionKind === 'manual') return suggestionOrdinal === null
  return isOneOf(['warmup', 'work'], suggestionKind) && isPositiveSafeInteger(suggestionOrdinal)
}

export function isValidSetLoggerDraft(value: unknown): value is StoredDraft {
  return (
    isRecord(value) &&
    isNonEmptyText(value.draftId) &&
    absentOr(value.editorOnly, (flag) => flag === true) &&
    hasValidTimer(value) &&
    hasValidPlace(value) &&
    isValidDraftValues(value.values) &&
    isDistinctList(value.confirmedFields, (field) => isOneOf(confirmableDraftFields, field)) &&
    isDateText(value.createdAt) &&
    isDateText(value.updatedAt)
  )
}

function isValidRirFlow(value: unknown): value is RequiredRirFlow {
  return (
    isRecord(value) && isNonEmptyText(value.draftId) && isOneOf(requiredRirSteps, value.step) && hasValidStop(value)
  )
}

export function isWeightNotation(value: unknown): value is WeightNotation {
  return isRecord(value) && isWeightUnit(value.unit) && isOneOf(['total', 'per_item'], value.displayMode)
}

function isValidDraftList(value: unknown): boolean {
  return Array.isArray(value) && value.every(isValidSetLoggerDraft) && !hasRepeats(value.map((draft) => draft.draftId))
}

function isStoredState(value: unknown, contextKey: string): value is StoredState {
  return (
    isRecord(value) &&
    value.schemaVersion === setLoggerStateSchemaVersion &&
    value.contextKey === contextKey &&
    absentOr(value.dayId, isNonEmptyText) &&
    absentOr(value.drillId, isPositiveSafeInteger) &&
    (value.workSetCountOverride === null || isWholeBetween(value.workSetCountOverride, 0)) &&
    (value.equipmentLoadSetupId === null || isNonEmptyText(value.equipmentLoadSetupId)) &&
    isBoolean(value.suggestionsEnabled) &&
    absentOr(value.registrationInitialized, isBoolean) &&
    Array.isArray(value.hiddenWarmupSuggestionIds) &&
    value.hiddenWarmupSuggestionIds.every(isNonEmptyText) &&
    isValidDraftList(value.drafts) &&
    absentOr(value.weightNotation, isWeightNotation) &&
    absentOr(value.plannedWorkSetCount, isNonNegativeNumber) &&
    (value.requiredRirFlow === null || isValidRirFlow(value.requiredRirFlow)) &&
    isFiniteNumber(value.savedAt)
  )
}

function toStoredDraftFields(draft: DraftFields): DraftFields {
  const { durationTimerStartedAtMs, durationTimerElapsedSeconds, durationTimerPaused } = draft
  const { durationTimerLimitSeconds } = draft
  return {
    draftId: draft.draftId,
    ...(draft.editorOnly && { editorOnly: true }),
    ...(durationTimerStartedAtMs !== undefined && { durationTimerStartedAtMs }),
    ...(durationTimerElapsedSeconds !== undefined && { durationTimerElapsedSeconds }),
    ...(durationTimerPaused !== undefined && { durationTimerPaused }),
    ...(durationTimerLimitSeconds !== undefined && { durationTimerLimitSeconds }),
    suggestionKind: draft.suggestionKind,
    suggestionOrdinal: draft.suggestionOrdinal,
    values: copyDraftValues(draft.values),
    createdAt: draft.createdAt,
    updatedAt: draft.updatedAt,
  }
}

export function draftFromStored(stored: StoredDraft): SetLoggerDraft {
  return { ...toStoredDraftFields(stored), confirmedFields: new Set(stored.confirmedFields) }
}

/** Null when anything in the value is amiss: a state is never salvaged in part. */
export function parseSetLoggerState(value: unknown, contextKey: string): SetLoggerState | null {
  if (!isStoredState(value, contextKey)) return null
  const { dayId, drillId, registrationInitialized, weightNotation, plannedWorkSetCount } = value
  return {
    schemaVersion: setLoggerStateSchemaVersion,
    contextKey,
    ...(dayId !== undefined && { dayId }),
    ...(drillId !== undefined && { drillId }),
    workSetCountOverride: value.workSetCountOverride,
    equipmentLoadSetupId: value.equipmentLoadSetupId,
    suggestionsEnabled: value.suggestionsEnabled,
    ...(registrationInitialized !== undefined && { registrationInitialized }),
    hiddenWarmupSuggestionIds: distinct(value.hiddenWarmupSuggestionIds),
    drafts: value.drafts.map(draftFromStored),
    ...(weightNotation && { weightNotation }),
    ...(plannedWorkSetCount !== undefined && { plannedWorkSetCount }),
    requiredRirFlow: value.requiredRirFlow,
    savedAt: value.savedAt,
  }
}

export function normalizeSetLoggerStateForStorage(state: SetLoggerState): StoredState {
  return {
    ...state,
    hiddenWarmupSuggestionIds: distinct(state.hiddenWarmupSuggestionIds),
    drafts: state.drafts.map((draft) => ({
      ...toStoredDraftFields(draft),
      confirmedFields: [...draft.confirmedFields].sort(),
    })),
  }
}
