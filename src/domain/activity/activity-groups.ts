/*
 * Sorts qualifying rounds into groups by drill and tracking type, and sums them up by day.
 * groupRounds does the grouping on two ready lists, while buildActivityGroups first cuts the days
 * into two windows and then reorders its result. The daily totals take their days from the same
 * split. A reference date for which there is no split leads to empty lists in both builders.
 */
import { isPositiveSafeInteger } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import { toEpochMs } from '../time/timestamps'
import { compareRoundsByTime, isQualifyingActivityRound, windowTotals } from './activity-rounds'
import type { ActivityGroup, ActivityTotals, ActivityUnitId, DailyActivityTotals, DatedSets } from './activity-types'
import { splitIntoWindows } from './activity-windows'

/** Epoch milliseconds of the group's latest round in either window; 0 when none has a time. */
function latestRoundTime({ rounds, previousRounds = [] }: ActivityGroup): number {
  return Math.max(0, ...[...rounds, ...previousRounds].map((round) => toEpochMs(round.registered) ?? 0))
}

/** The drill done last comes first. */
export function groupRounds(current: readonly LoggedSet[], previous: readonly LoggedSet[]): ActivityGroup[] {
  // Makes the lists writable while the groups are being filled.
  type OpenGroup = ActivityGroup & { rounds: LoggedSet[]; previousRounds: LoggedSet[] }
  const groups = new Map<string, OpenGroup>()

  function file(set: LoggedSet, list: 'rounds' | 'previousRounds') {
    const { drillId, unitId } = set
    if (!isPositiveSafeInteger(drillId) || !isQualifyingActivityRound(set, unitId)) return
    // The tracking type is part of the key, so a drill logged in two types gives two groups with
    // the same drill id.
    const key = `${drillId}:${unitId}`
    const group = groups.get(key) ?? { drillId, unitId, rounds: [], previousRounds: [] }
    groups.set(key, group)
    group[list].push(set)
  }

  // Both lists are filed into one map, so a drill from either window alone still gets its group.
  for (const set of current) file(set, 'rounds')
  for (const set of previous) file(set, 'previousRounds')
  return [...groups.values()]
    .map((group) => {
      // The lists were created in `file`, so sorting them in place leaves the caller's arrays as
      // they were.
      group.rounds.sort(compareRoundsByTime)
      group.previousRounds.sort(compareRoundsByTime)
      return { group, latestMs: latestRoundTime(group) }
    })
    .sort((first, second) => second.latestMs - first.latestMs || first.group.drillId - second.group.drillId)
    .map(({ group }) => group)
}

/** The activity of two weeks, by tracking type. A drill done only in the week before stays, to show its drop. */
export function buildActivityGroups(days: readonly DatedSets[], referenceDate: string): ActivityGroup[] {
  const windows = splitIntoWindows(days, referenceDate)
  return windows
    ? groupRounds(windows.current, windows.previous).sort((first, second) => first.unitId - second.unitId)
    : []
}

function activityTotalsOf(sets: readonly LoggedSet[], unitId: ActivityUnitId): ActivityTotals {
  // The type is checked first, as a day's sets may mix several. Refused and incomplete rounds are
  // left out here.
  const qualifying = sets.filter((set) => set.unitId === unitId && isQualifyingActivityRound(set, unitId))
  const { duration, distance, loadDistance, repetitions, rounds } = windowTotals(unitId, qualifying)
  return {
    durationSeconds: duration,
    distanceMeters: distance,
    loadDistanceKgMeters: loadDistance,
    repetitions,
    rounds,
  }
}

/** The last seven days, oldest first. */
export function buildDailyActivityTotals(days: readonly DatedSets[], referenceDate: string): DailyActivityTotals[] {
  return (splitIntoWindows(days, referenceDate)?.daily ?? []).map(({ date, exercises }) => {
    const totals = (unitId: ActivityUnitId) => activityTotalsOf(exercises, unitId)
    // All five tracking types are present on each day, so readers need no check for a missing key.
    return { date, activities: { 2: totals(2), 3: totals(3), 4: totals(4), 5: totals(5), 6: totals(6) } }
  })
}
