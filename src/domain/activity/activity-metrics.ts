import type { Wording } from '@/locales/message-types'
import { isPresent } from '../basics/lists'
import { activityCategoryUnitIds } from './activity-categories'
import { activityFormats, formatActivityDistance, formatPacePerKm } from './activity-formats'
import { type ActivityDrill, carryLoadRow, listLoads, weightedRepetitionLoadRows } from './activity-loads'
import { repetitionRate, windowTotals } from './activity-rounds'
import type { ActivityGroup, ActivityMetric, ActivityMetricKey } from './activity-types'

type Tile = Omit<ActivityMetric, 'label'> & { label?: string }

/** Repetitions against the clock with a weight in hand. */
export function isWeightedTimedRepetitions({ unitId }: Pick<ActivityGroup, 'unitId'>, drill: ActivityDrill): boolean {
  return unitId === activityCategoryUnitIds.timedRepetitions && drill?.loadModifier === 'weighted'
}

/** A table when there are times to show, else the loads in one line. */
function carryLoadTile(loads: ReturnType<typeof listLoads>, showZero: boolean, locale: string): Tile | null {
  const [first] = loads
  if (!first) return null
  if (showZero || loads.some(({ totals }) => totals.duration > 0)) {
    const loadRows = loads.map(({ load, totals }) => carryLoadRow(load, totals, showZero, locale))
    return { key: 'activityRecordedTimeByLoad', value: '', loadRows }
  }
  if (loads.length === 1) return { key: 'activityLoadsUsed', value: first.load }
  const pairs = loads.map(({ load, totals }) => `${load}: ${formatActivityDistance(totals.distance, locale)}`)
  return { key: 'activityDistanceByLoad', value: pairs.join(' · ') }
}

/** A drill's tiles, without changes. `showZero` keeps the figures that are 0, and the loads of the comparison. */
export function buildActivityMetrics(
  group: ActivityGroup,
  drill: ActivityDrill,
  showZero: boolean,
  comparison: ActivityGroup | null | undefined,
  wording: Wording,
): ActivityMetric[] {
  const { locale, translate } = wording
  const format = activityFormats(wording)
  const totals = windowTotals(group.unitId, group.rounds)

  const total = (key: ActivityMetricKey, quantity: 'distance' | 'duration' | 'repetitions'): Tile | null =>
    totals[quantity] > 0 || showZero ? { key, value: format[quantity](totals[quantity]) } : null
  const rounds: Tile = { key: 'activityRoundsLabel', value: format.count(totals.rounds) }

  function cardioTiles(): (Tile | null)[] {
    const { duration, distance } = totals
    return [
      total('activityTotalDistance', 'distance'),
      rounds,
      total('activityTotalDuration', 'duration'),
      distance > 0 && duration > 0 ? { key: 'activityAveragePace', value: formatPacePerKm(duration, distance) } : null,
    ]
  }

  function timedRepetitionTiles(): (Tile | null)[] {
    const rate = repetitionRate(totals)
    return [
      total('activityTotalRepetitions', 'repetitions'),
      rounds,
      total('activityRecordedDuration', 'duration'),
      rate === null ? null : { key: 'activityRepetitionsPerSecond', value: format.repetitionsPerSecond(rate) },
    ]
  }

  function weightedRepetitionTiles(): (Tile | null)[] {
    const loadRows = weightedRepetitionLoadRows(group, drill, showZero, comparison, locale)
    return [
      total('activityTotalReps', 'repetitions'),
      { ...rounds, label: translate('drill.roundTargetLabel') },
      total('activityRecordedDuration', 'duration'),
      loadRows.length > 0 ? { key: 'activityRepetitionsByLoad', value: '', loadRows } : null,
    ]
  }

  const tilesByUnit = {
    2: cardioTiles,
    3: () => [
      total('activityTotalDistance', 'distance'),
      rounds,
      carryLoadTile(listLoads(group, drill, showZero, comparison, locale), showZero, locale),
    ],
    4: () => [total('activityTotalRepetitions', 'repetitions'), rounds],
    5: () => [total('activityTotalDuration', 'duration'), rounds],
    6: isWeightedTimedRepetitions(group, drill) ? weightedRepetitionTiles : timedRepetitionTiles,
  }
  return tilesByUnit[group.unitId]()
    .filter(isPresent)
    .map((tile) => ({ label: translate(`day.summary.${tile.key}`), ...tile }))
}
