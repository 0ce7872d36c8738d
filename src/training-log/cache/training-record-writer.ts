import type { TrainingDay } from '@/domain/training-days/training-day'
import { writeLargeCacheBatch } from '@/services/cache/large-cache'
import { asSaved, compareWithSaved, type SavedValue, savedTextOf } from './saved-value'
import { type TrainingCacheRecord, toDaySummaryOnly, trainingCacheKey } from './training-cache-record'

interface SavedRecord {
  fields: Map<string, SavedValue>
  /** The log gets a new list at every change of a day, so the same list holds nothing new. */
  dayList: readonly TrainingDay[]
  days: Map<string, SavedValue<TrainingDay>>
}

const summaryTextOf = (day: TrainingDay) => JSON.stringify(toDaySummaryOnly(day))

function compareSummary(saved: SavedValue<TrainingDay> | undefined, day: TrainingDay) {
  // What the sets bring along is stored with them in the archive. Else a download of the history would write
  // all summaries again for each of its batches.
  const hasOnlyGainedSets =
    saved?.value.detailLoaded === false && day.detailLoaded && saved.value.revision === day.revision
  return hasOnlyGainedSets ? { isChanged: false, next: asSaved(day) } : compareWithSaved(saved, day, summaryTextOf)
}

function compareRecord(saved: SavedRecord | null, { days, ...fields }: TrainingCacheRecord) {
  const next: SavedRecord = { fields: new Map(), dayList: days, days: new Map() }
  let isChanged = saved?.dayList.length !== days.length
  for (const [field, value] of Object.entries(fields)) {
    const comparison = compareWithSaved<unknown>(saved?.fields.get(field), value ?? null)
    isChanged ||= comparison.isChanged
    next.fields.set(field, comparison.next)
  }
  if (saved?.dayList === days) return { isChanged, next: { ...next, days: saved.days } }
  for (const day of days) {
    const comparison = compareSummary(saved?.days.get(day.dayId), day)
    isChanged ||= comparison.isChanged
    next.days.set(day.dayId, comparison.next)
  }
  return { isChanged, next }
}

/** Joins the JSON of the parts, so that only those that have changed are serialised. */
function recordTextOf({ fields, days }: SavedRecord): string {
  const fieldTexts = [...fields].map(([field, saved]) => `"${field}":${savedTextOf(saved)}`)
  const dayTexts = [...days.values()].map((saved) => savedTextOf(saved, summaryTextOf))
  return `{${fieldTexts.join(',')},"days":[${dayTexts.join(',')}]}`
}

/** Writes the training record, with its days as summaries, when it differs from the one last read or written. */
export function createTrainingRecordWriter() {
  let memory: { saved: SavedRecord | null } = { saved: null }

  async function write(record: TrainingCacheRecord, isCurrent: () => boolean): Promise<boolean> {
    const writing = memory
    const { isChanged, next } = compareRecord(writing.saved, record)
    const isStored =
      !isChanged || (await writeLargeCacheBatch(new Map([[trainingCacheKey, recordTextOf(next)]]), [], isCurrent))
    if (isStored) writing.saved = next
    return isStored
  }

  return {
    write,
    markStored(record: TrainingCacheRecord): void {
      memory = { saved: compareRecord(null, record).next }
    },
    forget(): void {
      memory = { saved: null }
    },
  }
}
