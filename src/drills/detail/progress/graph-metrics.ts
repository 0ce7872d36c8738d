/*
 * Settles what a drill's progress graph can draw and how its figures are written. The drill's unit
 * gives the modes to choose from, the chosen mode and the same unit give the field to read from
 * each point, and that field gives the labels and formatters. Modes and fields are kept apart
 * because one mode can stand for two fields: pace reads seconds per metre for a drill of time and
 * distance, and total seconds for others.
 */
import { formatPacePerKm } from '@/domain/activity/activity-formats'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { type LoadModeDrill, resolveLoadMode } from '@/domain/units/load-modes'
import { formatNumber, formatTwoDecimals, formatWholeNumber } from '@/domain/units/number-format'
import { repsTime, timeDistance, timeOnly, weightDistanceTime } from '@/domain/units/unit-ids'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'
import type { DrillWeightTexts } from '@/widgets/drills/drill-weight-texts'

export type GraphMode = 'oneRepMax' | 'reps' | 'relative' | 'hss' | 'pace' | 'load' | 'distance'

/** The field of a graph point that is drawn. */
export type GraphMetric =
  | 'onerepmax'
  | 'repetitions'
  | 'relative_own_weight'
  | 'totalHss'
  | 'total_sec_per_meter'
  | 'total_seconds'
  | 'total_meters'
  | 'heaviest_load'

export interface GraphModeOption {
  mode: GraphMode
  label: string
}

/**
 * Axis figures may be bare where the value carries its unit. The difference has a formatter of its
 * own because a change cannot always be written like a value, as with pace.
 */
export interface MetricWording {
  metricLabel: string
  unitLabel: string
  formatAxisValue: (value: number) => string
  formatValue: (value: number) => string
  formatDifference: (value: number) => string
}

/**
 * True for every load mode but these two, so a new mode counts as moving load unless it is added
 * here.
 */
function movesLoad(drill: LoadModeDrill): boolean {
  const mode = resolveLoadMode(drill)
  return mode !== 'repetitions' && mode !== 'timed'
}

/** What can be drawn of a drill is what its sets are logged with. */
export function graphModesOf(drill: LoadModeDrill): [GraphModeOption, ...GraphModeOption[]] {
  const reps = { mode: 'reps', label: translate('drill.setTableReps') } as const
  // The mode is pace but the label says time, since graphMetricOf reads total seconds for the
  // units that get this option.
  const time = { mode: 'pace', label: translate('drill.setTableTime') } as const
  // Units with a time or distance are settled before the load mode is asked, so the four modes at
  // the end are left to other drills that move load. Every branch returns at least one mode, as
  // the return type demands.
  if (drill.unitId === repsTime) return [reps, time]
  if (drill.unitId === timeOnly) return [time]
  if (drill.unitId === timeDistance) return [{ mode: 'pace', label: translate('drill.graphPaceTitle') }]
  if (drill.unitId === weightDistanceTime) {
    const load = { mode: 'load', label: translate('drill.setTableWeight') } as const
    return [load, { mode: 'distance', label: translate('drill.liveDeckStageDistance') }, time]
  }
  if (!movesLoad(drill)) return [reps]
  return [
    { mode: 'oneRepMax', label: '1RM' },
    reps,
    { mode: 'relative', label: translate('drill.graphModeRelative') },
    { mode: 'hss', label: translate('drill.muscleScoreLabel') },
  ]
}

/** Repetitions compare within one weight, where there is a weight. */
export function isDrawnPerWeight(mode: GraphMode, drill: LoadModeDrill): boolean {
  return mode === 'reps' && movesLoad(drill)
}

/**
 * There is no default on purpose of the types: under strict null checks, a new mode without a case
 * here does not compile.
 */
export function graphMetricOf(mode: GraphMode, { unitId }: Pick<DrillRecord, 'unitId'>): GraphMetric {
  switch (mode) {
    case 'hss':
      return 'totalHss'
    case 'relative':
      return 'relative_own_weight'
    case 'reps':
      return 'repetitions'
    case 'load':
      return 'heaviest_load'
    case 'distance':
      return 'total_meters'
    case 'pace':
      return unitId === timeDistance ? 'total_sec_per_meter' : 'total_seconds'
    case 'oneRepMax':
      return 'onerepmax'
  }
}

/**
 * Each formatter left out falls back on the one before it. Three arguments give one formatter for
 * all uses, and with four the difference is written like the value.
 */
function wording(
  metricLabel: string,
  unitLabel: string,
  formatAxisValue: (value: number) => string,
  formatValue = formatAxisValue,
  formatDifference = formatValue,
): MetricWording {
  return { metricLabel, unitLabel, formatAxisValue, formatValue, formatDifference }
}

/**
 * Rounded before formatting, so 89.6 seconds are written as 90.
 */
const clockTime = (seconds: number) => formatDurationSeconds(Math.round(seconds))
/**
 * The figure is the time for one metre, hence the distance of 1: 0.3 stands for 300 seconds, or
 * five minutes, a kilometre. Zero and less are no pace and get a dash.
 */
const pace = (secondsPerMeter: number) => (secondsPerMeter > 0 ? formatPacePerKm(secondsPerMeter, 1) : '-/km')

export function metricWordingOf(metric: GraphMetric, { itemPrefix, unit, locale }: DrillWeightTexts): MetricWording {
  const figure = (value: number) => formatNumber(value, locale)
  const whole = (value: number) => formatWholeNumber(value, locale)
  // Only adds prefix and unit, so values must already be converted to that unit, as buildGraphRows
  // does. With an empty prefix and kilograms, 80 is '80' on the axis and '80 kg' as a value; the
  // trim removes the space that the empty prefix leaves in the unit label.
  const weight = (label: string, weightFigure: (value: number) => string) => {
    const unitLabel = weightUnitLabel(unit)
    const written = (value: number) => `${itemPrefix}${weightFigure(value)} ${unitLabel}`
    return wording(label, `${itemPrefix} ${unitLabel}`.trim(), weightFigure, written)
  }
  switch (metric) {
    case 'onerepmax':
      return weight('1RM', (value) => formatTwoDecimals(value, locale))
    case 'heaviest_load':
      return weight(translate('drill.setTableWeight'), figure)
    case 'total_meters':
      return wording(translate('drill.liveDeckStageDistance'), 'm', whole, (value) => `${whole(value)} m`)
    case 'relative_own_weight':
      return wording(translate('drill.graphMetricRelative'), '×', figure, (value) => `${figure(value)}×`)
    case 'total_sec_per_meter': {
      // The axis drops the unit to save width, and a missing pace becomes a bare dash.
      const minutes = (value: number) => pace(value).replace('/km', '')
      // Times 1000 makes seconds a kilometre of seconds a metre: a change of 0.012 is written as
      // 12 seconds. The pace formatter would not do, since it writes any change of zero or less as
      // a dash.
      return wording(translate('drill.graphPaceTitle'), '', minutes, pace, (value) => clockTime(value * 1000))
    }
    case 'total_seconds':
      return wording(translate('drill.setTableTime'), '', clockTime)
    case 'totalHss':
      return wording(translate('drill.muscleScoreLabel'), '', whole)
    case 'repetitions':
      return wording(translate('drill.setTableReps'), '', whole)
  }
}
