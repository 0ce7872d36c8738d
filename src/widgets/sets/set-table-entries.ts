import { buildSetLabels } from '@/domain/sets/set-labels'
import { translate } from '@/services/i18n/translate'
import {
  loggedSetsOfRows,
  mergeBarePlannedRows,
  numberPlannedSetRows,
  type PlannedSetRow,
  type PreparedSetEntry,
} from './planned/planned-set-rows'

export interface SetTableEntry extends PreparedSetEntry {
  /** By this a row is reused when the list changes. */
  key: string
}

function keyOf({ row, prefix }: PreparedSetEntry, position: number): string {
  if (row.kind === 'logged') return row.exercise.id
  return `planned-${prefix ?? ''}-${row.planned.warmup ? 'warmup' : 'work'}-${row.planned.setNumber}-${position}`
}

/** What a set table shows: the caller's prepared entries or else the rows, numbered and merged. */
export function setTableEntries(
  rows: readonly PlannedSetRow[],
  preparedEntries?: readonly PreparedSetEntry[] | null,
): SetTableEntry[] {
  const entries: readonly PreparedSetEntry[] =
    preparedEntries ?? mergeBarePlannedRows(numberPlannedSetRows(rows)).map((row) => ({ row }))
  const labels = buildSetLabels(loggedSetsOfRows(rows), translate)
  return entries.map((entry, position) => {
    const countedLabel = entry.row.kind === 'logged' ? labels.shift() : null
    return { ...entry, setLabel: entry.setLabel || countedLabel, key: keyOf(entry, position) }
  })
}
