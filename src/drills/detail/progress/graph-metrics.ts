import { formatPacePerKm } from '@/domain/activity/activity-formats'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { formatNumber, formatTwoDecimals } from '@/domain/units/number-format'
import { weightUnitLabel } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'
import type { DrillWeightTexts } from '@/widgets/drills/drill-weight-texts'

export type GraphMode = 'oneRepMax' | 'reps' | 'relative' | 'hss' | 'pace'

/** The field of a graph point that is drawn. */
export type GraphMetric =
  'onerepmax' | 'repetitions' | 'relative_own_weight' | 'totalHss' | 'total_sec_per_meter' | 'total_seconds'

export interface GraphModeOption {
  mode: GraphMode
  label: string
}

export interface MetricWording {
  metricLabel: string
  unitLabel: string
  formatAxisValue: (value: number) => string
  formatValue: (value: number) => string
  formatDifference: (value: number) => string
}

export function graphModesOf(unitId: number): [GraphModeOption, ...GraphModeOption[]] {
  const reps = { mode: 'reps', label: translate('drill.setTableReps') } as const
  const time = { mode: 'pace', label: translate('drill.setTableTime') } as const
  if (unitId === 6) return [reps, time]
  if (unitId === 5) return [time]
  if (unitId === 2) return [{ mode: 'pace', label: translate('drill.graphPaceTitle') }]
  return [
    { mode: 'oneRepMax', label: '1RM' },
    reps,
    { mode: 'relative', label: translate('drill.graphModeRelative') },
    { mode: 'hss', label: translate('drill.muscleScoreLabel') },
  ]
}

export function graphMetricOf(mode: GraphMode, drill: Pick<DrillRecord, 'unitId' | 'calisthenics'>): GraphMetric {
  if (mode === 'hss') return 'totalHss'
  if (mode === 'relative') return 'relative_own_weight'
  if (mode === 'reps') return 'repetitions'
  if (drill.unitId === 2) return 'total_sec_per_meter'
  if (drill.unitId === 5 || drill.unitId === 6) return 'total_seconds'
  return drill.calisthenics ? 'repetitions' : 'onerepmax'
}

function wording(
  metricLabel: string,
  unitLabel: string,
  formatAxisValue: (value: number) => string,
  formatValue = formatAxisValue,
  formatDifference = formatValue,
): MetricWording {
  return { metricLabel, unitLabel, formatAxisValue, formatValue, formatDifference }
}

const clockTime = (seconds: number) => formatDurationSeconds(Math.round(seconds))
const pace = (secondsPerMeter: number) => (secondsPerMeter > 0 ? formatPacePerKm(secondsPerMeter, 1) : '-/km')

export function metricWordingOf(metric: GraphMetric, { itemPrefix, unit, locale }: DrillWeightTexts): MetricWording {
  const whole = (value: number) => formatNumber(value, locale, { maximumFractionDigits: 0 })
  switch (metric) {
    case 'onerepmax': {
      const unitLabel = weightUnitLabel(unit)
      const figure = (value: number) => formatTwoDecimals(value, locale)
      return wording(
        '1RM',
        `${itemPrefix} ${unitLabel}`.trim(),
        figure,
        (value) => `${itemPrefix}${figure(value)} ${unitLabel}`,
      )
    }
    case 'relative_own_weight': {
      const figure = (value: number) => formatNumber(value, locale)
      return wording(translate('drill.graphMetricRelative'), '×', figure, (value) => `${figure(value)}×`)
    }
    case 'total_sec_per_meter': {
      const figure = (value: number) => pace(value).replace('/km', '')
      return wording(translate('drill.graphPaceTitle'), 'min/km', figure, pace, (value) => clockTime(value * 1000))
    }
    case 'total_seconds':
      return wording(translate('drill.setTableTime'), '', clockTime)
    case 'totalHss':
      return wording(translate('drill.muscleScoreLabel'), '', whole)
    case 'repetitions':
      return wording(translate('drill.setTableReps'), '', whole)
  }
}
