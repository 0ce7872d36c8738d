import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { isPlannedDay } from '@/domain/plans/training-guidance'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { repsOnly, weightReps } from '@/domain/units/unit-ids'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { translate } from '@/services/i18n/translate'
import { setLoggerContextForDrill, setLoggerContextKey } from '@/training-day/prescription/logger-context'
import { liveDeckContextKey, readLiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import { emptySetLoggerState, readSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { resolveEquipmentItemCounts } from '@/training-day/set-logger/rows/item-counts'
import { buildSetLoggerRows } from '@/training-day/set-logger/rows/logger-rows'
import {
  buildPlannedOverviewRows,
  extraWorkSetNumbers,
  loggedWorkSetCount,
  manualPlannedRows,
} from '@/training-day/set-logger/rows/overview-rows'
import type { SetLoggerRow } from '@/training-day/set-logger/rows/row-types'
import type { PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'
import type { DayDrillGroup } from '../day-types'
import { type LoadWording, loadContextOf, loadUnitOf } from './planned-row'

/** Only drills that are counted in repetitions get suggested sets, or a place in a superset. */
export function isRepetitionDrill({ unitId }: Pick<DayDrillGroup, 'unitId'>): boolean {
  return unitId === weightReps || unitId === repsOnly
}

/**
 * The engine never prescribes a round, repetitions alone outside a saved workout, nor a drill added beside a plan or given
 * up for another before its first work set.
 */
export function canBePrescribed(
  day: TrainingDay,
  { drillId, unitId }: Pick<DayDrillGroup, 'drillId' | 'unitId'>,
): boolean {
  const isPlannedIn = (session?: { exercises: readonly { drillId: number; sets: number }[] } | null) =>
    session?.exercises.some((exercise) => exercise.drillId === drillId && exercise.sets > 0) ?? false
  const isGivenUp = day.freeSessionExerciseSegments.some((segment) => segment.drillId === drillId && segment.sets === 0)
  if (!isRepetitionDrill({ unitId }) || isGivenUp) return false
  if (isPlannedIn(day.activeTemplateSession)) return true
  return unitId !== repsOnly && (!isPlannedDay(day) || isPlannedIn(day.activeProgramSession))
}

export function withLoggedRowsOnly(group: DayDrillGroup): DayDrillGroup {
  return { ...group, rows: group.rows.filter(({ kind }) => kind === 'logged'), warmupOnStart: false }
}

function withRowsAdded(group: DayDrillGroup, rows: readonly PlannedSetRow[]): DayDrillGroup {
  const base = withLoggedRowsOnly(group)
  return { ...base, rows: [...base.rows, ...rows] }
}

/** What the set logger would show of the drill if it were opened now. Nothing is written. */
function previewLogger(
  day: TrainingDay,
  group: DayDrillGroup,
  prescription: ExercisePrescription | null,
  suggestionsEnabled: boolean,
) {
  const context = setLoggerContextForDrill(day, group.drill ?? { id: group.drillId, unitId: weightReps }, prescription)
  const contextKey = setLoggerContextKey(context)
  const stored = readSetLoggerState(contextKey, { readOnly: true }) ?? emptySetLoggerState(contextKey, 0)
  const { workSetTarget, warmupSkipped } = readLiveDeckViewState(liveDeckContextKey(context), { readOnly: true })
  const localState = { ...stored, suggestionsEnabled }
  const rows = buildSetLoggerRows({ context, prescription, exercises: day.exercises, localState, warmupSkipped })
  return { rows, workSetTarget, warmupSkipped }
}

export function workSetsLoggedIn(rows: readonly SetLoggerRow[]): number {
  const sets = rows.flatMap((row) =>
    row.rowType === 'logged' ? [{ warmup: isWarmupSet(row.exercise), syncState: row.syncState }] : [],
  )
  return loggedWorkSetCount(sets)
}

/** Free training: a blank row for each set that is left of the number chosen on the deck. */
export function withPlaceholderRows(
  day: TrainingDay,
  group: DayDrillGroup,
  prescription: ExercisePrescription | null,
): DayDrillGroup {
  const { rows, workSetTarget } = previewLogger(day, group, prescription, false)
  return withRowsAdded(group, manualPlannedRows(extraWorkSetNumbers(workSetTarget, workSetsLoggedIn(rows))))
}

export interface SuggestionSource {
  prescription: ExercisePrescription
  optionalLoadEquipmentKey: string | null
  hasOptionalLoad: boolean
  setsOfDrill: () => readonly LoggedSet[]
}

export function withSuggestionRows(
  day: TrainingDay,
  group: DayDrillGroup,
  source: SuggestionSource,
  wording: LoadWording,
): DayDrillGroup {
  const { drill } = group
  const { rows, warmupSkipped } = previewLogger(day, group, source.prescription, true)
  const equipmentKey = source.optionalLoadEquipmentKey ?? primaryEquipmentKey(drill)
  const suggested = buildPlannedOverviewRows(
    rows,
    {
      ...resolveEquipmentItemCounts({ ...wording, drill, equipmentKey }),
      weightUnit: loadUnitOf(drill, equipmentKey, wording),
      locale: wording.language,
      translate,
    },
    {
      includeDraftRows: false,
      includeSuggestionDraftValues: false,
      exercise: {
        drill: { ...drill, id: group.drillId, unitId: group.unitId },
        hasOptionalLoad: source.hasOptionalLoad,
        setsOfDrill: source.setsOfDrill,
        loadContext: () => loadContextOf(drill, equipmentKey, wording),
      },
    },
  )
  const warmupOnStart = !warmupSkipped && suggested.length > 0 && group.exercises.length === 0
  return { ...withRowsAdded(group, suggested), warmupOnStart }
}
