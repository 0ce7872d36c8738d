import { isIsoDate } from '../basics/calendar-dates'
import type { LoggedSet } from '../sets/logged-set'
import { isPersonalRecord } from '../sets/personal-records'
import { isLaterSet } from '../sets/set-order'
import type { StatsDay } from './day-muscle-scores'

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
