import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { toEpochMs } from '@/domain/time/timestamps'
import { roundToHundredths } from '@/domain/units/load-value'

/** A measurement as it stands in a list. */
export interface MeasuredEntry {
  id: string
  entry: BodyMetricEntry
  /** Since the one before it, between the two as written. Null for the first of all. */
  change: number | null
  measuredMs: number
}

/** Gives each its change. `writtenValue` reads the value as it is written. */
export function withChanges<Entry extends Omit<MeasuredEntry, 'change'>>(
  newestFirst: readonly Entry[],
  writtenValue: (entry: Entry) => number,
): (Entry & MeasuredEntry)[] {
  return newestFirst.map((entry, index) => {
    const before = newestFirst[index + 1]
    return { ...entry, change: before ? roundToHundredths(writtenValue(entry) - writtenValue(before)) : null }
  })
}

export interface Circumference extends MeasuredEntry {
  cm: number
}

/** Given and returned newest first. */
export function readCircumferences(entries: readonly BodyMetricEntry[]): Circumference[] {
  const read = entries.flatMap((entry) => {
    const { id, value: cm } = entry
    const measuredMs = toEpochMs(entry.measuredAt)
    return typeof cm === 'number' && measuredMs !== null ? { id, entry, cm, measuredMs } : []
  })
  return withChanges(read, ({ cm }) => cm)
}
