import { repetitionsText } from '@/domain/naming/counted-words'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { estimateOneRepMax } from '@/domain/sets/one-rep-max'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { kgToUnitValue, loadValueToKg, totalLoadKg, type WeightUnit } from '@/domain/units/load-value'
import { formatNumber, formatTwoDecimals } from '@/domain/units/number-format'
import { repsOnly, repsTime, timeDistance, timeOnly, weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { currentLocale, currentWording } from '@/services/i18n/translate'
import type { DraftNumericField } from '../drafts/draft-types'
import type { SetTableColumn } from './column-layout'

export interface LoggedRowOptions {
  exercise: LoggedSet
  supportsRir?: boolean
  showLoadColumn?: boolean
  showLoadPrefixColumn?: boolean
  loadPrefixCount?: number | null
  showOneRepMaxColumn?: boolean
  /** The load is weight added to the body's. */
  calisthenics?: boolean
  assisted?: boolean
  /** The drill is weighted and timed; it may have older sets that only counted repetitions. */
  weightedTimedParent?: boolean
}

export interface LoggedRowCell {
  column: SetTableColumn
  text: string
  /** The set's RIR, or its stop mark, follows the text. */
  showsEffort?: boolean
}

function loadKgOf({ exercise, assisted, calisthenics }: LoggedRowOptions): number {
  if (assisted) return loadValueToKg(exercise.assistanceLoad) ?? 0
  return totalLoadKg(calisthenics ? { addonLoad: exercise.addonLoad } : exercise)
}

function loadTextsOf(options: LoggedRowOptions, preferredUnit: WeightUnit) {
  const { exercise: set, assisted, calisthenics } = options
  // Nobody has typed the body's own share, which is stored in kilograms.
  const typedLoad = set.assistanceLoad ?? set.addonLoad ?? (calisthenics ? null : set.load)
  const unit = typedLoad?.unit ?? preferredUnit
  const label = weightUnitLabel(unit)
  const count = options.showLoadPrefixColumn ? Math.max(1, options.loadPrefixCount ?? set.dumbbellCount ?? 1) : 1
  const loadKg = loadKgOf(options)
  const repetitions = set.repetitions ?? 0

  function load(): string {
    if (calisthenics && !(loadKg > 0)) return `+0 ${label}`
    const perItem = loadKg > 0 || assisted ? kgToUnitValue(loadKg / count, unit) : null
    return perItem === null ? '-' : `${formatNumber(perItem, currentLocale.value)} ${label}`
  }

  function oneRepMax(): string {
    if (!(repetitions > 0 && loadKg > 0) || assisted) return '–'
    // Whoever adds weight lifts the body too, and the history reckons with both.
    const perItem = kgToUnitValue(estimateOneRepMax(repetitions, totalLoadKg(set)) / count, unit)
    return `${count > 1 ? `${count}×` : ''}${formatTwoDecimals(perItem, currentLocale.value)} ${label}`
  }

  return { prefix: count > 1 ? `${count}x` : '', load: load(), oneRepMax: oneRepMax() }
}

function measuresOf(set: LoggedSet) {
  const [repetitions, meters, seconds] = [set.repetitions ?? 0, set.meter ?? 0, durationSecondsOf(set)]
  return {
    repetitions: repetitions > 0 ? String(repetitions) : '-',
    countedRepetitions: repetitions > 0 ? repetitionsText(repetitions, currentWording()) : '–',
    distance: meters > 0 ? `${formatNumber(meters, currentLocale.value)} m` : '-',
    time: seconds > 0 ? formatDurationSeconds(seconds) : '-',
    pace: meters > 0 && seconds > 0 ? `${formatDurationSeconds(Math.round((seconds * 1000) / meters))}/km` : '-',
  }
}

/** A set shows what its own tracking type measures. */
function valueColumnsOf({ exercise: { unitId, load }, showLoadColumn = true }: LoggedRowOptions) {
  if (unitId === timeDistance) return ['distance', 'time'] as const
  if (unitId === weightDistanceTime) return ['load', 'distance'] as const
  if (unitId === timeOnly) return ['time'] as const
  if (unitId === repsTime) return load ? (['load', 'repetitions', 'time'] as const) : (['repetitions', 'time'] as const)
  return unitId === repsOnly || (unitId === weightReps && !showLoadColumn)
    ? (['repetitions'] as const)
    : (['load', 'repetitions'] as const)
}

/** The cells after the set's badge. A muscle score takes the place of the last one's text. */
export function loggedRowCells(options: LoggedRowOptions, preferredUnit: WeightUnit): LoggedRowCell[] {
  const { exercise: set } = options
  const texts = { ...loadTextsOf(options, preferredUnit), ...measuresOf(set) }
  const isRepsOnlyChild = options.weightedTimedParent && set.unitId === repsOnly
  const cells: LoggedRowCell[] = []

  if (isRepsOnlyChild) {
    const repetitions = { column: 'repetitions', text: texts.countedRepetitions, showsEffort: true } as const
    cells.push({ column: 'load', text: '–' }, repetitions, { column: 'time', text: '–' })
  } else {
    if (options.showLoadPrefixColumn) cells.push({ column: 'prefix', text: texts.prefix })
    cells.push(...valueColumnsOf(options).map((column) => ({ column, text: texts[column] })))
  }
  if (options.showOneRepMaxColumn) cells.push({ column: 'oneRepMax', text: texts.oneRepMax })
  if (options.supportsRir && !isRepsOnlyChild) cells.push({ column: 'rir', text: '', showsEffort: true })

  const isWeighted =
    set.unitId === weightReps || set.unitId === weightDistanceTime || (set.unitId === repsTime && set.load !== null)
  const unscored = isWeighted ? '-' : ''
  return [...cells, { column: 'performed', text: set.unitId === timeDistance ? texts.pace : unscored }]
}

/** The field that a correction of the set opens on. */
export function primaryFieldOf({
  exercise: { unitId },
  showLoadColumn = true,
  calisthenics,
}: LoggedRowOptions): DraftNumericField {
  if (unitId === timeDistance) return 'meter'
  if (unitId === timeOnly) return 'minute'
  if (unitId === repsOnly || unitId === repsTime || (unitId === weightReps && !showLoadColumn)) return 'repetitions'
  return calisthenics ? 'addonWeight' : 'weight'
}
