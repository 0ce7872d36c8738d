import { sumOf } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { resolveTrainingMode } from '@/domain/plans/training-mode'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { buildSetLabels, numberedSetLabel } from '@/domain/sets/set-labels'
import { sortLoggedSets } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { WeightUnit } from '@/domain/units/load-value'
import type { Translate } from '@/locales/message-types'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { translate } from '@/services/i18n/translate'
import { canBePrescribed, workSetsLoggedIn } from '@/training-day/day/drills/suggested-rows'
import {
  matchSetLoggerState,
  prescriptionSourceForDrill,
  setLoggerContextForDrill,
  setLoggerContextKey,
} from '@/training-day/prescription/logger-context'
import type { SetLoggerState } from '@/training-day/set-logger/drafts/draft-types'
import { emptySetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { buildSetLoggerRows } from '@/training-day/set-logger/rows/logger-rows'
import {
  buildPlannedOverviewRows,
  extraWorkSetNumbers,
  type ListedExercise,
  manualPlannedRows,
} from '@/training-day/set-logger/rows/overview-rows'
import type { EquipmentItemCounts, SetLoggerRow } from '@/training-day/set-logger/rows/row-types'
import {
  hasPlannedSetDetail,
  mergeBarePlannedRows,
  numberPlannedSetRows,
  type PlannedSetRow,
  type PreparedSetEntry,
  visibleSetRows,
} from '@/widgets/sets/planned/planned-set-rows'

export interface PartnerRowsRequest {
  day: TrainingDay
  drill: Pick<DrillRecord, 'id' | 'unitId'>
  prescription: ExercisePrescription | null
  storedState: SetLoggerState | null
  weightUnit: WeightUnit
  locale: string
  translate: Translate
  /** The number of work sets chosen in free training. */
  workSetTarget: number | null
  warmupSkipped: boolean
  exercise: ListedExercise
  loadDisplay: EquipmentItemCounts
}

export interface PartnerRows {
  rows: PlannedSetRow[]
  loggerRows: SetLoggerRow[]
  /** Suggestions are expected, but not ready. */
  unavailable: boolean
  completedWorkSetCount: number
  mode: TrainingMode
  suggestionsActive: boolean
}

/** How a drill's rows are made: one that can never get a prescription is trained freely, whatever the day says. */
export function modeInSuperset(
  day: TrainingDay,
  drill: Pick<DrillRecord, 'id' | 'unitId'>,
  prescription: ExercisePrescription | null,
): TrainingMode {
  const isPrescribable = prescription !== null || canBePrescribed(day, { drillId: drill.id, unitId: drill.unitId })
  return isPrescribable ? resolveTrainingMode(day, drill.id) : 'free'
}

/** The partner's sets as its own logger would list them. */
export function buildSupersetPartnerRows(request: PartnerRowsRequest): PartnerRows {
  const { day, drill, warmupSkipped } = request
  const prescription = prescriptionSourceForDrill(request.prescription, drill.id)
  const mode = modeInSuperset(day, drill, prescription)
  const isLive = day.detailLoaded && !day.closedAt && day.entryMode === 'live'
  const expectsSuggestions = isLive && mode === 'suggested'
  const suggestionsActive = expectsSuggestions && prescription?.projectionState === 'ready'

  const context = setLoggerContextForDrill(day, drill, prescription)
  const state =
    matchSetLoggerState(request.storedState, context) ?? emptySetLoggerState(setLoggerContextKey(context), 0)
  const localState = { ...state, suggestionsEnabled: mode === 'suggested' }
  const loggerRows = buildSetLoggerRows({ context, prescription, exercises: day.exercises, localState, warmupSkipped })
  const completedWorkSetCount = workSetsLoggedIn(loggerRows)

  const sets = sortLoggedSets(day.exercises.filter(({ drillId }) => drillId === drill.id))
  const rows: PlannedSetRow[] = sets.map((exercise) => ({ kind: 'logged', exercise }))
  if (suggestionsActive) {
    const { weightUnit, locale, loadDisplay, translate, exercise } = request
    const wording = { ...loadDisplay, weightUnit, locale, translate }
    rows.push(...buildPlannedOverviewRows(loggerRows, wording, { includeWarmups: true, exercise }))
  } else if (isLive && mode === 'free') {
    rows.push(...manualPlannedRows(extraWorkSetNumbers(request.workSetTarget, completedWorkSetCount)))
  }
  const unavailable = expectsSuggestions && !suggestionsActive
  return { rows, loggerRows, unavailable, completedWorkSetCount, mode, suggestionsActive }
}

export interface SupersetExerciseRows {
  drill: DrillRecord
  /** Such as "A1". */
  position: string
  rows: readonly PlannedSetRow[]
  mode: TrainingMode
  workSetTarget: number | null
}

export function inPositionOrder<Entry extends { position: string }>(entries: readonly Entry[]): Entry[] {
  return [...entries].sort((first, second) => first.position.localeCompare(second.position, 'en', { numeric: true }))
}

const isWarmup = (row: PlannedSetRow) => (row.kind === 'logged' ? isWarmupSet(row.exercise) : !!row.planned.warmup)

function workCountOf(rows: readonly PlannedSetRow[]): number {
  const work = rows.filter((row) => !isWarmup(row))
  return sumOf(work, (row) => (row.kind === 'logged' || row.planned.individualSet ? 1 : (row.planned.setCount ?? 0)))
}

/** A free exercise without a target of its own keeps pace with its suggested partner. */
function withFillerRows({ rows, mode, workSetTarget }: SupersetExerciseRows, referenceCount: number): PlannedSetRow[] {
  const missingCount = mode === 'free' && workSetTarget === null ? referenceCount - workCountOf(rows) : 0
  return [...rows, ...manualPlannedRows(Array.from({ length: missingCount }, (_, index) => index + 1))]
}

function labelled(rows: readonly PlannedSetRow[]): { row: PlannedSetRow; setLabel: string | undefined }[] {
  const loggedLabels = buildSetLabels(
    rows.flatMap((row) => (row.kind === 'logged' ? [row.exercise] : [])),
    translate,
  )
  return rows.map((row) => ({
    row,
    setLabel:
      row.kind === 'logged'
        ? loggedLabels.shift()
        : numberedSetLabel(row.planned.setNumber, !!row.planned.warmup, translate),
  }))
}

function byRound<Row>(lists: readonly (readonly Row[])[]): Row[] {
  const roundCount = Math.max(0, ...lists.map(({ length }) => length))
  return Array.from({ length: roundCount }, (_, round) => lists.flatMap((list) => list.slice(round, round + 1))).flat()
}

/** The sets of a superset in the order in which they are done: all warm-ups, then round by round. */
export function interleaveSupersetRows(entries: readonly SupersetExerciseRows[]): PreparedSetEntry[] {
  const isAllFree = entries.every(({ mode }) => mode === 'free')
  const referenceCount = Math.max(0, ...entries.map(({ mode, rows }) => (mode === 'suggested' ? workCountOf(rows) : 0)))

  const lists = inPositionOrder(entries).map((entry, place) => {
    const rows = isAllFree
      ? mergeBarePlannedRows(numberPlannedSetRows(visibleSetRows(entry.rows)))
      : numberPlannedSetRows(withFillerRows(entry, referenceCount))
    return labelled(rows).map(
      (row): PreparedSetEntry => ({
        ...row,
        drill: entry.drill,
        prefix: entry.position,
        showEmptyRow: !isAllFree,
        plannedTone: place === 0 ? 'first' : 'second',
        freeMode: entry.mode === 'free',
      }),
    )
  })

  function groupOf({ row }: PreparedSetEntry) {
    if (isWarmup(row)) return 'warmups'
    return isAllFree && row.kind === 'planned' && !hasPlannedSetDetail(row.planned) ? 'remaining' : 'work'
  }
  const only = (group: ReturnType<typeof groupOf>) =>
    lists.map((list) => list.filter((entry) => groupOf(entry) === group))
  return [...only('warmups').flat(), ...byRound(only('work')), ...only('remaining').flat()]
}
