/*
 * Ranks a drill's records and picks the set with the fastest pace. The input arrays keep their
 * order, since each sort works on a new array.
 */
import type { DrillHistoryGroup, DrillTopSet } from '@/domain/drill-insights/drill-insights-types'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'

const shownOneRepMaxCount = 5

/**
 * An unreadable date parses to NaN, which would upset the comparison; as 0 it ranks like 1970,
 * behind later dates.
 */
const timeOf = ({ date }: DrillTopSet) => Date.parse(date) || 0

export function rankOneRepMaxRecords(records: readonly DrillTopSet[]): DrillTopSet[] {
  return [...records].sort((first, second) => second.oneRm - first.oneRm).slice(0, shownOneRepMaxCount)
}

export function rankRepetitionRecords(records: readonly DrillTopSet[]): DrillTopSet[] {
  return [...records].sort(
    (first, second) =>
      second.reps - first.reps ||
      second.weight - first.weight ||
      second.oneRm - first.oneRm ||
      timeOf(second) - timeOf(first),
  )
}

/** The set with the best pace, and of several the one that was first. `groups` begin with the latest day. */
export function findFastestSet(groups: readonly Pick<DrillHistoryGroup, 'exercises'>[]): LoggedSet | undefined {
  // Seconds per metre, so lower is faster. `timed` has already dropped sets without a distance,
  // which would divide by zero.
  const paceOf = (set: LoggedSet) => durationSecondsOf(set) / (set.meter ?? 0)
  const timed = groups.flatMap(({ exercises }) => exercises).filter((set) => set.meter && durationSecondsOf(set) > 0)
  // Reversing puts the oldest day first, and the stable sort keeps it ahead of later sets with an
  // equal pace.
  return timed.reverse().sort((first, second) => paceOf(first) - paceOf(second))[0]
}
