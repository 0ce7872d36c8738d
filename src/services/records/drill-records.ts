/*
 * Turns the untyped `drill_records` value of a reply into rows whose figures are all finite
 * numbers, then ranks the rows of one drill. `normalizeRecordMap` has to come first, because the
 * sorts subtract figures and would give no steady order with a missing one.
 * `buildDrillRecordRuntime` copies the rows it gets and derives its lists from those copies, so
 * its input stays as it was.
 */
import { compareText, groupBy } from '@/domain/basics/lists'
import { finiteOrNull, isRecord, listOrEmpty, positiveWholeOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { DrillRecordsMap, RecordRow, RecordRuntime } from '@/domain/drill-insights/record-runtime'

const topRowCount = 5

/** Descending by each figure in turn; the later date wins a full tie. */
function sortRecordsBy(rows: readonly RecordRow[], figures: readonly ('oneRm' | 'weight' | 'reps')[]): RecordRow[] {
  // Sorts a copy: `sort` works in place, and the same rows go on to the other rankings.
  return [...rows].sort((first, second) => {
    // The first figure in which the two rows differ decides. Two rows of 5 reps at 90 with equal
    // `oneRm` have none, so the later date comes first.
    const deciding = figures.find((figure) => first[figure] !== second[figure])
    return deciding ? second[deciding] - first[deciding] : compareText(second.date, first.date)
  })
}

function sortRecordsByOneRm(rows: readonly RecordRow[]): RecordRow[] {
  return sortRecordsBy(rows, ['oneRm', 'weight', 'reps'])
}

function sortRecordsByRepetitions(rows: readonly RecordRow[]): RecordRow[] {
  return sortRecordsBy(rows, ['reps', 'weight', 'oneRm'])
}

function sortRecordsByWeight(rows: readonly RecordRow[]): RecordRow[] {
  // Leaves out `reps`, as the rows of one group share it.
  return sortRecordsBy(rows, ['weight', 'oneRm'])
}

function normalizeRecordRow(row: Record<string, unknown>, drillId: number): RecordRow {
  // The raw row is spread first, so the mended fields replace their raw values. A row's own finite
  // `drillId` wins over the key it was listed under.
  return {
    ...row,
    drillId: finiteOrNull(row.drillId) ?? drillId,
    dayId: String(row.dayId ?? ''),
    date: String(row.date ?? ''),
    reps: finiteOrNull(row.reps) ?? 0,
    weight: finiteOrNull(row.weight) ?? 0,
    oneRm: finiteOrNull(row.oneRm) ?? 0,
    historyDayCount: finiteOrNull(row.historyDayCount) ?? 0,
    historySetCount: finiteOrNull(row.historySetCount) ?? 0,
  }
}

/** Reads a `drill_records` map; keys that are no drill ids are dropped. */
export function normalizeRecordMap(value: unknown): DrillRecordsMap {
  const records: DrillRecordsMap = {}
  for (const [key, rows] of Object.entries(recordOrEmpty(value))) {
    const drillId = positiveWholeOrNull(key)
    if (drillId === null) continue
    records[drillId] = listOrEmpty(rows)
      .filter(isRecord)
      .map((row) => normalizeRecordRow(row, drillId))
  }
  return records
}

export function buildDrillRecordRuntime(drillId: number, rows: readonly RecordRow[]): RecordRuntime {
  const frontier = rows.map((row) => ({ ...row }))
  // The 0 covers a drill without rows, for which `Math.max` alone would give -Infinity.
  const historyDayCount = Math.max(0, ...frontier.map((row) => row.historyDayCount))
  const topByReps: RecordRuntime['topByReps'] = {}
  for (const [reps, group] of groupBy(frontier, (row) => positiveWholeOrNull(row.reps))) {
    // Rows without a usable count of repetitions gather under null. They get no list here, but
    // still take part in the other two rankings.
    if (reps !== null) topByReps[reps] = sortRecordsByWeight(group).slice(0, topRowCount)
  }
  return {
    drillId,
    historyDayCount,
    historySetCount: Math.max(0, ...frontier.map((row) => row.historySetCount)),
    hasMinimumHistory: historyDayCount >= 1,
    frontier,
    topOneRm: sortRecordsByOneRm(frontier).slice(0, topRowCount),
    topRepetitions: sortRecordsByRepetitions(frontier),
    topByReps,
  }
}
