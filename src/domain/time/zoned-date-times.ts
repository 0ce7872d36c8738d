import { millisecondsPerDay } from '../basics/calendar-dates'
import { findZone, offsetMs, wallClockMs } from './time-zones'
import type { Instant } from './timestamps'

/** The date ("YYYY-MM-DD") and time ("HH:mm") that a clock in the zone shows. */
export function isoToZonedDateTime(instant: Instant, timeZone: string): { date: string; time: string } {
  const wallClock = new Date(wallClockMs(instant, timeZone)).toISOString()
  return { date: wallClock.slice(0, 10), time: wallClock.slice(11, 16) }
}

/** Null for a time that no clock in the zone ever shows. Of the hour that comes twice it takes the first. */
export function zonedDateTimeToIso(date: string, time: string, timeZone: string): string | null {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(date) || !/^\d{2}:\d{2}$/.test(time)) return null
  const wallClock = Date.parse(`${date}T${time}Z`)
  const zone = findZone(timeZone)
  if (!zone || Number.isNaN(wallClock)) return null
  for (const nearby of [wallClock - millisecondsPerDay, wallClock + millisecondsPerDay]) {
    const candidate = wallClock - offsetMs(nearby, zone)
    const shown = isoToZonedDateTime(candidate, timeZone)
    if (shown.date === date && shown.time === time) return new Date(candidate).toISOString()
  }
  return null
}
