import { isFiniteNumber, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import type { LoggedSet, OptimisticSyncStatus } from '@/domain/sets/logged-set'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import {
  formatBodyweightRelativeLoad,
  type RelativeLoadKind,
  relativeLoadKindOf,
} from '@/domain/units/bodyweight-load-labels'
import { type LoadMode, type LoadModeDrill, resolveLoadMode } from '@/domain/units/load-modes'
import { kgToUnitValue, roundUnlessChosen, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { formatRange } from '@/domain/units/range-format'
import { weightReps } from '@/domain/units/unit-ids'
import { weightUnitLabel } from '@/domain/units/weight-format'
import type { Translate } from '@/locales/message-types'
import type { WorkSetGoal } from '@/planning/prescription/prescription-types'
import type { PlannedSet, PlannedSetRow } from '@/widgets/sets/planned/planned-set-rows'
import { formatRirMidpointLabel } from '@/widgets/sets/rir-labels'
import { normalizeWorkSetTarget } from '../core/view-state'
import type { SetLoggerDraft } from '../drafts/draft-types'
import { confirmedValue } from '../drafts/draft-values'
import { previousWorkSetLoad } from './last-logged-load'
import { isOpenRow, isWarmupRow } from './logger-rows'
import type { EquipmentItemCounts, LoggerOpenRow, SetLoggerRow, StepLoadRange } from './row-types'
import { rowTargetRirRange, stepGuidance, widenedRepetitionRange } from './step-guidance'
import { requiresLoadEntry } from './tracked-fields'

export interface PlannedOverviewOptions {
  includeWarmups?: boolean
  includeDraftRows?: boolean
  /** Whether what is typed into a suggested set shows in place of the suggestion. */
  includeSuggestionDraftValues?: boolean
  /** Tells what a suggestion without a load says instead. */
  exercise?: ListedExercise
}

export interface ListedExercise {
  drill: LoadModeDrill & { id: number }
  /** The lifter adds load to a bodyweight drill. */
  hasOptionalLoad: boolean
  /** Those of all days. Asked for only where a load is missing, as the equipment is. */
  setsOfDrill: () => readonly LoggedSet[]
  loadContext: () => LoadContext
}

export interface PlannedRowWording extends EquipmentItemCounts {
  weightUnit: WeightUnit
  locale: string
  translate: Translate
}

const missing = '–'

const missingLoadKinds: Partial<Record<LoadMode, PlannedSet['weightLabelKind']>> = {
  bodyweight: 'bodyweight',
  assisted: 'start_assistance',
  weight: 'start_weight',
}

/** What a planned set says in place of a load that nobody knows yet. */
export function missingLoadKind(drill: LoadModeDrill | null, hasOptionalLoad = false): PlannedSet['weightLabelKind'] {
  if (drill?.unitId !== weightReps) return null
  return hasOptionalLoad ? 'start_weight' : (missingLoadKinds[resolveLoadMode(drill)] ?? null)
}

function formatPair(min: number | null, max: number | null, locale: string): string {
  if (!isFiniteNumber(min) || !isFiniteNumber(max)) return missing
  return formatRange(min, max, locale)
}

/**
 * As every other weight is shown. A load beside the body weight is reckoned in tenths of a kilogram, which would make 89.95 of
 * a stack's 90 pounds, and a bar of 20 kg makes 134.09 pounds with two plates of 45.
 */
function formatLoadRange(load: StepLoadRange | null, { weightUnit, locale }: PlannedRowWording): string {
  const shown = (kg: number | null | undefined) => roundUnlessChosen(kgToUnitValue(kg, weightUnit))
  return formatPair(shown(load?.min), shown(load?.max), locale)
}

function itemsLabelOf(weightText: string, { displayItemCount, weightUnit }: PlannedRowWording): string {
  return `${displayItemCount > 1 ? `${displayItemCount}×` : ''}${weightText} ${weightUnitLabel(weightUnit)}`
}

function entryLabelOf(entered: number, kind: RelativeLoadKind, wording: PlannedRowWording): string {
  const { inputItemCount, displayItemCount, locale } = wording
  const text = itemsLabelOf(formatNumber((entered * inputItemCount) / displayItemCount, locale), wording)
  return formatBodyweightRelativeLoad(wording.translate, kind, text, entered)
}

function weightLabelOf(
  draft: SetLoggerDraft | null,
  load: StepLoadRange | null,
  wording: PlannedRowWording,
): string | null {
  const isAddon = confirmedValue(draft, 'addonWeight') !== null || load?.field === 'addonWeight'
  const kind = load?.mode ?? (isAddon ? 'bodyweight_addon' : 'external_load')
  const entered = confirmedValue(draft, isAddon ? 'addonWeight' : 'weight')
  if (entered !== null) return entryLabelOf(entered, kind, wording)
  const weightText = formatLoadRange(load, wording)
  if (weightText === missing) return null
  return formatBodyweightRelativeLoad(wording.translate, kind, itemsLabelOf(weightText, wording), load?.max)
}

/** Who reports no RIR gets no load suggested. The last one is what the deck offers then, so the list says it too. */
function previousLoadLabel(
  rows: readonly SetLoggerRow[],
  { drill, hasOptionalLoad, setsOfDrill, loadContext }: ListedExercise,
  wording: PlannedRowWording,
): string | null {
  const loadMode = resolveLoadMode(drill)
  const isMissing = rows.some(
    (row) => row.rowType === 'suggestion' && row.suggestionKind === 'work' && !row.guidance.load,
  )
  if (!isMissing || !requiresLoadEntry({ supportsLoad: drill.unitId === weightReps, loadMode, hasOptionalLoad }))
    return null
  const setsOfToday = rows.flatMap((row) => (row.rowType === 'logged' ? row.exercise : []))
  const weight = previousWorkSetLoad(setsOfToday, setsOfDrill(), drill.id, {
    assisted: loadMode === 'assisted',
    inputItemCount: wording.inputItemCount,
    weightUnit: wording.weightUnit,
    loadField: loadMode === 'bodyweight' ? 'addonWeight' : 'weight',
    loadContext: loadMode === 'bodyweight' ? null : loadContext(),
  })
  return weight === null ? null : entryLabelOf(weight, relativeLoadKindOf(loadMode), wording)
}

/** What a round asks for in place of repetitions. A time wins over all else, as on the day. */
function roundTargetLabel({ durationSeconds, distanceMeters }: Partial<WorkSetGoal>, locale: string): string | null {
  if (isPositiveNumber(durationSeconds)) return formatDurationSeconds(durationSeconds)
  return isPositiveNumber(distanceMeters) ? `${formatNumber(distanceMeters, locale)} m` : null
}

function plannedSetOf(
  row: LoggerOpenRow,
  wording: PlannedRowWording,
  options: PlannedOverviewOptions,
  lastLoadLabel: string | null,
): PlannedSet | null {
  const { locale } = wording
  const suggestion = row.rowType === 'suggestion' ? row : null
  const draft = suggestion && options.includeSuggestionDraftValues === false ? null : row.draft
  const guidance = suggestion && stepGuidance(suggestion.guidance, suggestion.suggestionKind, wording.displayItemCount)
  const ownLabel = weightLabelOf(draft, guidance?.load ?? null, wording)
  const weightLabel = ownLabel ?? (suggestion?.suggestionKind === 'work' ? lastLoadLabel : null)
  const repetitions = confirmedValue(draft, 'repetitions')
  const note = draft?.values.note || null
  if (!suggestion && weightLabel === null && repetitions === null && !note?.trim()) return null

  const roundLabel = suggestion && roundTargetLabel(suggestion.guidance, locale)
  const [repMin, repMax] = widenedRepetitionRange(guidance?.repetitions)
  const repetitionLabel = repMin === null ? null : formatPair(repMin, repMax, locale)
  const rir = rowTargetRirRange(row)
  const { exercise } = options
  const loadKind =
    suggestion && weightLabel === null && exercise && missingLoadKind(exercise.drill, exercise.hasOptionalLoad)
  return {
    setNumber: suggestion?.ordinal ?? 0,
    individualSet: true,
    ...(isWarmupRow(row) && { warmup: true }),
    origin: suggestion ? 'suggestion' : 'manual',
    weightLabel,
    ...(loadKind && { weightLabelKind: loadKind }),
    detailLabel: repetitions === null ? (roundLabel ?? repetitionLabel ?? missing) : formatNumber(repetitions, locale),
    repetitionRangeLabel: roundLabel === null ? repetitionLabel : '',
    targetRir: null,
    targetRirLabel: rir && formatRirMidpointLabel(rir.min, rir.max),
    note,
  }
}

/** The sets that are not done yet, as the set lists show them. */
export function buildPlannedOverviewRows(
  rows: readonly SetLoggerRow[],
  wording: PlannedRowWording,
  options: PlannedOverviewOptions = {},
): PlannedSetRow[] {
  const { includeWarmups = false, includeDraftRows = true, exercise } = options
  const lastLoadLabel = exercise ? previousLoadLabel(rows, exercise, wording) : null
  return rows
    .filter(isOpenRow)
    .filter((row) => (includeDraftRows || row.rowType !== 'draft') && (includeWarmups || !isWarmupRow(row)))
    .flatMap((row) => plannedSetOf(row, wording, options, lastLoadLabel) ?? [])
    .map((planned) => ({ kind: 'planned', planned }))
}

export function loggedWorkSetCount(sets: readonly { warmup: boolean; syncState?: OptimisticSyncStatus }[]): number {
  return sets.filter(({ warmup, syncState }) => !warmup && syncState !== 'failed').length
}

/** The numbers of the sets that are left up to a target of free training. */
export function extraWorkSetNumbers(target: number | null | undefined, doneCount: number): number[] {
  const done = Math.max(0, Math.floor(doneCount))
  return Array.from({ length: (normalizeWorkSetTarget(target) ?? 0) - done }, (_, index) => done + index + 1)
}

export function manualPlannedRows(setNumbers: readonly number[]): PlannedSetRow[] {
  return setNumbers.map((setNumber) => ({
    kind: 'planned',
    planned: { setNumber, individualSet: true, origin: 'manual', weightLabel: null, detailLabel: '', targetRir: null },
  }))
}
