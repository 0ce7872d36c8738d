import { isRecord } from '@/domain/basics/unknown-values'
import { readContentRevision } from '@/domain/training-days/record-revisions'

/**
 * A value as it was last stored. The stores replace what changes, so the same record at the same revision needs
 * no second look, and JSON is only made of what may have changed or must be written.
 */
export interface SavedValue<Value = unknown> {
  readonly value: Value
  readonly revision: number | undefined
  text?: string
}

/** One part's share of a save: JSON texts by key, and keys to delete. */
export interface CacheWrite {
  puts: ReadonlyMap<string, string>
  deletes: readonly string[]
  onStored(): void
}

const revisionOf = (value: unknown) => (isRecord(value) ? readContentRevision(value) : undefined)

export function asSaved<Value>(value: Value): SavedValue<Value> {
  return { value, revision: revisionOf(value) }
}

export function savedTextOf(saved: SavedValue): string {
  saved.text ??= JSON.stringify(saved.value)
  return saved.text
}

/** Whether storing `value` would change anything, and what to remember once it is stored. */
export function compareWithSaved<Value>(
  saved: SavedValue<Value> | null | undefined,
  value: Value,
): { isChanged: boolean; next: SavedValue<Value> } {
  const next = asSaved(value)
  if (!saved) return { isChanged: true, next }
  const isSavedIntact = saved.revision === revisionOf(saved.value)
  if (saved.value === value && isSavedIntact) return { isChanged: false, next: saved }
  const savedText = isSavedIntact ? savedTextOf(saved) : saved.text
  return { isChanged: savedText !== savedTextOf(next), next }
}
