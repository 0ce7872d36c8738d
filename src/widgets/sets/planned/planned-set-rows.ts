import { isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet } from '@/domain/sets/rir-scale'

/** A set, or a group of equal sets, that is still to be done. */
export interface PlannedSet {
  /** Warm-ups and work sets are counted apart. */
  setNumber: number
  /** How many sets a grouped row stands for. */
  setCount?: number | null
  individualSet: boolean
  warmup?: boolean
  origin: 'suggestion' | 'manual'
  /** The load, formatted with its unit. */
  weightLabel?: string | null
  /** What to show when there is no load text. */
  weightLabelKind?: 'bodyweight' | 'start_weight' | 'start_assistance' | null
  /** Parts separated by "·": the repetition target first, then further details such as a duration. */
  detailLabel: string
  /** Wins over the first part of `detailLabel`; the empty text hides the repetitions. */
  repetitionRangeLabel?: string | null
  targetRir?: number | null
  /** Wins over `targetRir`. */
  targetRirLabel?: string | null
  note?: string | null
}

/** One row of an exercise's set list. */
export type PlannedSetRow = { kind: 'logged'; exercise: LoggedSet } | { kind: 'planned'; planned: PlannedSet }

/** Which exercise of a superset a planned row belongs to. */
export type PlannedRowTone = 'first' | 'second'

/** A row that the caller has numbered and labelled itself, as the superset view does. */
export interface PreparedSetEntry {
  row: PlannedSetRow
  drill?: DrillRecord | null
  setLabel?: string | null
  /** The exercise's position in the superset, written before the set badge. */
  prefix?: string | null
  showEmptyRow?: boolean
  freeMode?: boolean
  plannedTone?: PlannedRowTone
}

/** The trimmed text; empty when it is missing or only the dash that stands for "nothing". */
export function textUnlessDash(text: string | null | undefined): string {
  const trimmed = text?.trim() ?? ''
  return /^[-–—]$/.test(trimmed) ? '' : trimmed
}

/** A planned set without detail is a bare placeholder. */
export function hasPlannedSetDetail(planned: PlannedSet): boolean {
  const texts = [planned.weightLabel, planned.detailLabel, planned.targetRirLabel, planned.note]
  return isPresent(planned.weightLabelKind) || isPresent(planned.targetRir) || texts.some(textUnlessDash)
}

export function loggedSetsOfRows(rows: readonly PlannedSetRow[]): LoggedSet[] {
  return rows.flatMap((row) => (row.kind === 'logged' ? [row.exercise] : []))
}

function barePlaceholderOf(row: PlannedSetRow | undefined): PlannedSet | null {
  return row?.kind === 'planned' && !hasPlannedSetDetail(row.planned) ? row.planned : null
}

function countOfSets({ individualSet, setCount }: PlannedSet): number {
  return individualSet ? 1 : (setCount ?? 0)
}

/** Bare placeholders appear only once the exercise is under way. */
export function visibleSetRows(rows: readonly PlannedSetRow[]): PlannedSetRow[] {
  const hasBegun = loggedSetsOfRows(rows).some((set) => !isFailedSet(set))
  return rows.filter((row) => hasBegun || !barePlaceholderOf(row))
}

/** Planned sets are numbered after all logged sets of their kind, wherever they stand in the list. */
export function numberPlannedSetRows(rows: readonly PlannedSetRow[]): PlannedSetRow[] {
  const logged = loggedSetsOfRows(rows)
  let warmups = logged.filter(isWarmupSet).length
  let workSets = logged.length - warmups

  function takeNumber(planned: PlannedSet): number {
    if (planned.warmup) {
      warmups += 1
      return warmups
    }
    workSets += countOfSets(planned)
    return planned.individualSet ? workSets : planned.setNumber
  }

  return rows.map((row) =>
    row.kind === 'logged' ? row : { ...row, planned: { ...row.planned, setNumber: takeNumber(row.planned) } },
  )
}

/** Each run of bare placeholders becomes one grouped row with the fields of its first. */
export function mergeBarePlannedRows(rows: readonly PlannedSetRow[]): PlannedSetRow[] {
  const merged: PlannedSetRow[] = []
  for (const row of rows) {
    const placeholder = barePlaceholderOf(row)
    if (!placeholder) {
      merged.push(row)
      continue
    }
    const setCount = countOfSets(placeholder)
    if (setCount <= 0) continue
    const run = barePlaceholderOf(merged.at(-1))
    if (run) run.setCount = countOfSets(run) + setCount
    else merged.push({ kind: 'planned', planned: { ...placeholder, individualSet: false, setCount } })
  }
  return merged
}
