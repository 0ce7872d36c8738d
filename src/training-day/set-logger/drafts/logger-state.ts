/*
 * Keeps one record per logger context in the local cache. Writing normalizes the state first, and
 * reading parses it back, giving null for a record that cannot be used.
 */
import { typedSetsKeyPrefix } from '@/training-log/store/typed-sets'
import { type SetLoggerState, setLoggerStateSchemaVersion } from './draft-types'
import { normalizeSetLoggerStateForStorage, parseSetLoggerState } from './state-format'
import { loadLoggerRecord, removeLoggerRecord, saveLoggerRecord } from './stored-records'

export function setLoggerStateKey(contextKey: string): string {
  // The version is part of the key, so a record of another schema version is not found here.
  return `${typedSetsKeyPrefix}v${setLoggerStateSchemaVersion}:${contextKey}`
}

export function emptySetLoggerState(contextKey: string, savedAt: number): SetLoggerState {
  return {
    schemaVersion: setLoggerStateSchemaVersion,
    contextKey,
    workSetCountOverride: null,
    equipmentLoadSetupId: null,
    suggestionsEnabled: false,
    hiddenWarmupSuggestionIds: [],
    drafts: [],
    requiredRirFlow: null,
    savedAt,
  }
}

/** Reactive. An unusable record is removed unless `readOnly`, which everybody but the logger itself passes. */
export function readSetLoggerState(contextKey: string, { readOnly = false } = {}): SetLoggerState | null {
  const key = setLoggerStateKey(contextKey)
  // The context is checked against the record's own, so a record saved under the wrong key is
  // unusable too.
  const state = parseSetLoggerState(loadLoggerRecord(key), contextKey)
  if (!state && !readOnly) removeLoggerRecord(key)
  return state
}

/** Whether the state was stored. */
export function persistSetLoggerState(state: SetLoggerState): boolean {
  return saveLoggerRecord(setLoggerStateKey(state.contextKey), normalizeSetLoggerStateForStorage(state))
}
