import { fromRecordColumns, type RecordColumns } from '@/domain/basics/record-columns'
import { toRecordColumns } from '@/domain/basics/to-record-columns'
import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'

export const dayKeyPrefix = 'training-day:'
export const volumeKeyPrefix = 'training-days:'

export const dayKeyOf = (dayId: string) => dayKeyPrefix + dayId
/**
 * Never the same twice: another tab may be binding as well, though not the same days, or be about to delete a volume that
 * is spent.
 */
export const volumeKeyOf = (number: number, firstDayId: string) =>
  `${volumeKeyPrefix}${String(number).padStart(6, '0')}:${firstDayId}:${Date.now()}`

export const toEntryText = (days: readonly TrainingDay[]) => JSON.stringify(toRecordColumns(days))

/** Its days still hold the backend's summaries, and more that the device has since come to work out itself. */
export const isOutdatedEntry = (entry: unknown) => 'daySummary' in recordOrEmpty(recordOrEmpty(entry).model)

/** None for an entry that is missing or damaged. */
export function daysOfEntry(entry: unknown): TrainingDay[] {
  if (entry === null) return []
  try {
    const days = fromRecordColumns(entry as RecordColumns<TrainingDay>)
    return isOutdatedEntry(entry) ? days.map(normalizeTrainingDay) : days
  } catch (error) {
    console.warn('[TrainingRoot] Could not read cached days', error)
    return []
  }
}
