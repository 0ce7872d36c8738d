import { roundTo } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillHistoryGroup, DrillObservation, InsightPerType } from '@/domain/drill-insights/drill-insights-types'
import { repetitionsText } from '@/domain/naming/counted-words'
import { bodyweightLoadText } from '@/domain/sets/bodyweight-load-text'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgToUnitValue, totalLoadKg } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import { formatLocaleDate } from '@/services/i18n/date-labels'
import { currentWording, translate } from '@/services/i18n/translate'
import type { DrillWeightTexts } from '@/widgets/drills/drill-weight-texts'
import type { GraphMetric } from './graph-metrics'
import type { DrillProgressRow } from './progress-series'

export interface GraphRowsInput {
  observations: readonly DrillObservation[]
  /** Where each point's best set is looked up. */
  groups: readonly DrillHistoryGroup[]
  metric: GraphMetric
  perType: InsightPerType
  drill: DrillRecord
  weights: DrillWeightTexts
}

const labelAtNoon = (date: string, options: Intl.DateTimeFormatOptions) =>
  formatLocaleDate(Date.parse(`${date}T12:00:00Z`), { ...options, timeZone: 'UTC' })

function periodLabelOf(periodKey: string, perType: InsightPerType): string | null {
  if (perType === 'month') return labelAtNoon(`${periodKey}-01`, { month: 'short', year: 'numeric' })
  if (perType !== 'week') return null
  const [year = '', week] = periodKey.split('-W')
  return translate('graphs.progressWeek', { year, week: Number(week) })
}

function dateLabelsOf({ date, point }: DrillObservation, perType: InsightPerType) {
  const period = periodLabelOf(point.date, perType)
  const day = date.slice(0, 10)
  const shortLabel = period ?? labelAtNoon(day, { day: 'numeric', month: 'short', year: '2-digit' })
  return {
    dateLabel: period ?? labelAtNoon(day, { day: 'numeric', month: 'long', year: 'numeric' }),
    // The platform's Brazilian "17 de dez. de 26" is too long for a column.
    shortDateLabel: shortLabel.replaceAll(' de ', ' '),
  }
}

function sourceLabelOf(set: LoggedSet, drill: DrillRecord, weights: DrillWeightTexts): string {
  const load = bodyweightLoadText(set, drill, weights.unit, currentWording()) ?? weights.roundedOrZero(totalLoadKg(set))
  return `${load} × ${repetitionsText(set.repetitions ?? '–', currentWording())}`
}

/**
 * As it is written, for a change must be the difference of the two figures that it stands beside. A pace, which is kept in
 * seconds for a metre, is written in whole seconds for a kilometre.
 */
const asWritten = (value: number, metric: GraphMetric) => roundTo(value, metric === 'total_sec_per_meter' ? 3 : 2)

/** One row for each point that has a value of the metric, oldest first. */
export function buildGraphRows({
  observations,
  groups,
  metric,
  perType,
  drill,
  weights,
}: GraphRowsInput): DrillProgressRow[] {
  const setById = new Map(groups.flatMap(({ exercises }) => exercises.map((set) => [set.id, set] as const)))
  return observations.flatMap((observation) => {
    const { key, date, point, sourceExerciseId } = observation
    const measured = point[metric]
    // An empty sled is a load too.
    if (!isPositiveNumber(measured) && !(metric === 'heaviest_load' && measured === 0)) return []
    const isWeight = metric === 'onerepmax' || metric === 'heaviest_load'
    const value = isWeight ? kgToUnitValue(weights.perItem(measured), weights.unit) : measured
    if (value === null) return []
    const source = setById.get(sourceExerciseId)
    const sourceLabel = source && drill.unitId === weightReps ? sourceLabelOf(source, drill, weights) : ''
    return { key, date, value: asWritten(value, metric), sourceLabel, ...dateLabelsOf(observation, perType) }
  })
}
