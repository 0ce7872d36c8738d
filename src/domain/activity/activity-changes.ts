/*
 * Adds to each metric tile, and to each load row in its table, how it changed against a comparison
 * group. Both sides are reduced to round totals, which one shared function turns into labelled and
 * toned differences by quantity. A tile picks its quantity through a lookup by metric key, while a
 * row is matched by its load label. Rows then replace some of the wordings with shorter ones that
 * fit their table.
 */
import type { Wording } from '@/locales/message-types'
import { formatDurationSeconds } from '../time/duration-format'
import { type ActivityFormats, activityFormats, formatDifference, paceChange } from './activity-formats'
import { type ActivityDrill, aggregateRoundsByLoad, noRounds } from './activity-loads'
import { isFullyTimed, type RoundTotals, repetitionRate, windowTotals } from './activity-rounds'
import type {
  ActivityChange,
  ActivityGroup,
  ActivityLoadRow,
  ActivityMetric,
  ActivityMetricKey,
} from './activity-types'

/** More is better, but for the pace; time is reported without judgement. */
function changesBetween(now: RoundTotals, before: RoundTotals, format: ActivityFormats) {
  // The rate is null when repetitionRate has none, and formatDifference then gives null. Pace
  // takes the raw seconds and metres instead, since paceChange needs them to refuse a side without
  // time or distance.
  return {
    rounds: formatDifference(now.rounds, before.rounds, format.count),
    distance: formatDifference(now.distance, before.distance, format.distance),
    duration: formatDifference(now.duration, before.duration, format.duration, 'neutral'),
    pace: paceChange(now.duration, now.distance, before.duration, before.distance),
    repetitions: formatDifference(now.repetitions, before.repetitions, format.repetitions),
    repetitionsPerSecond: formatDifference(repetitionRate(now), repetitionRate(before), format.repetitionsPerSecond),
  }
}

/**
 * A metric key that is missing here gets no change. Both duration metrics point to the same
 * quantity and so show the same difference.
 */
const comparedQuantities: Partial<Record<ActivityMetricKey, keyof ReturnType<typeof changesBetween>>> = {
  activityTotalDistance: 'distance',
  activityRoundsLabel: 'rounds',
  activityTotalDuration: 'duration',
  activityRecordedDuration: 'duration',
  activityAveragePace: 'pace',
  activityTotalRepetitions: 'repetitions',
  activityRepetitionsPerSecond: 'repetitionsPerSecond',
}

function metricChange(
  key: ActivityMetricKey,
  group: ActivityGroup,
  comparison: ActivityGroup,
  wording: Wording,
): ActivityChange | null {
  const quantity = comparedQuantities[key]
  if (!quantity) return null
  const totalsOf = ({ unitId, rounds }: ActivityGroup) => windowTotals(unitId, rounds)
  return changesBetween(totalsOf(group), totalsOf(comparison), activityFormats(wording))[quantity]
}

function loadRowChanges(now: RoundTotals, before: RoundTotals, format: ActivityFormats): ActivityLoadRow['changes'] {
  const changes = changesBetween(now, before, format)
  // Rounds, distance and rate keep the tiles' wording. Time is written as a clock and repetitions
  // as a bare number, matching the figures in the rows themselves. Pace needs fully timed rounds
  // on both sides, the condition under which a carry row shows a pace at all.
  return {
    ...changes,
    duration: formatDifference(now.duration, before.duration, formatDurationSeconds, 'neutral'),
    pace: isFullyTimed(now) && isFullyTimed(before) ? changes.pace : null,
    repetitions: formatDifference(now.repetitions, before.repetitions, format.count),
  }
}

/** The tiles with their changes, and the rows of their tables with theirs. */
export function attachActivityChanges(
  metrics: ActivityMetric[],
  group: ActivityGroup,
  comparison: ActivityGroup | null | undefined,
  drill: ActivityDrill,
  wording: Wording,
): ActivityMetric[] {
  // Without a comparison the very same array comes back, with no `change` added.
  if (!comparison) return metrics
  const format = activityFormats(wording)
  // Keyed by the written load label. Drill and locale must therefore be those with which the rows
  // were built, or no row would find its totals.
  const now = aggregateRoundsByLoad(group, drill, wording.locale)
  const before = aggregateRoundsByLoad(comparison, drill, wording.locale)
  return metrics.map((metric) => ({
    ...metric,
    change: metricChange(metric.key, group, comparison, wording),
    loadRows: metric.loadRows?.map((row) => ({
      ...row,
      changes: loadRowChanges(now.get(row.load) ?? noRounds, before.get(row.load) ?? noRounds, format),
    })),
  }))
}
