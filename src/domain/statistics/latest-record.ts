import { isIsoDate } from '../basics/calendar-dates'
import { compareText } from '../basics/lists'
import type { LoggedSet } from '../sets/logged-set'
import { isPersonalRecord } from '../sets/personal-records'
import { toEpochMs } from '../time/timestamps'
import type { StatsDay } from './day-muscle-scores'

function isLaterSet(set: LoggedSet, other: LoggedSet): boolean {
  const registeredMs = (toEpochMs(set.registered) ?? 0) - (toEpochMs(other.registered) ?? 0)
  return (registeredMs || set.setNumber - other.setNumber || compareText(set.id, other.id)) > 0
}

/** The set of the latest personal best. The days come latest first, as the log holds them. */
export function pickLatestRecordSet(
  days: readonly Pick<StatsDay, 'date' | 'exercises'>[],
  today: string,
  isRecord: (set: LoggedSet) => boolean = isPersonalRecord,
): LoggedSet | null {
  let latest: { date: string; set: LoggedSet } | null = null
  for (const { date, exercises } of days) {
    if (latest && date < latest.date) break
    if (date > today || !isIsoDate(date)) continue
    for (const set of exercises) {
      if (isRecord(set) && (!latest || isLaterSet(set, latest.set))) latest = { date, set }
    }
  }
  return latest?.set ?? null
}
