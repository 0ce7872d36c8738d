import { type CacheWrite, compareWithSaved, type SavedValue, savedTextOf } from './saved-value'
import { type TrainingCacheRecord, trainingCacheKey } from './training-cache-record'

type SavedFields = ReadonlyMap<string, SavedValue>

/** Joins the JSON of the fields, so that only those that have changed are serialised. */
function recordTextOf(fields: SavedFields): string {
  return `{${[...fields].map(([field, saved]) => `"${field}":${savedTextOf(saved)}`).join(',')}}`
}

function compareRecord(saved: SavedFields, record: TrainingCacheRecord) {
  const next = new Map<string, SavedValue>()
  let isChanged = false
  for (const [field, value] of Object.entries(record)) {
    const comparison = compareWithSaved<unknown>(saved.get(field), value ?? null)
    isChanged ||= comparison.isChanged
    next.set(field, comparison.next)
  }
  return { isChanged, next }
}

/** Has the training record written when it differs from the one last read or written. */
export function createTrainingRecordWriter() {
  let saved: SavedFields = new Map()

  function planWrite(record: TrainingCacheRecord): CacheWrite {
    const before = saved
    const { isChanged, next } = compareRecord(before, record)
    return {
      puts: new Map(isChanged ? [[trainingCacheKey, recordTextOf(next)]] : []),
      deletes: [],
      onStored() {
        if (saved === before) saved = next
      },
    }
  }

  return {
    planWrite,
    markStored(record: TrainingCacheRecord): void {
      saved = compareRecord(new Map(), record).next
    },
    forget(): void {
      saved = new Map()
    },
  }
}
