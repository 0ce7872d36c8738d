import { isoDateOfUtcMs, millisecondsPerHour } from '../basics/calendar-dates'
import { type Instant, instantToMs } from './timestamps'

export const defaultTimeZone = 'Europe/Oslo'

const quarterHourMs = 900_000
const maxRememberedOffsets = 5000

interface Zone {
  formatter: Intl.DateTimeFormat
  offsetByQuarterHour: Map<number, number>
}

const zones = new Map<string, Zone>()

export function findZone(timeZone: string): Zone | null {
  const known = zones.get(timeZone)
  if (known) return known
  try {
    const formatter = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    })
    const zone = { formatter, offsetByQuarterHour: new Map<number, number>() }
    zones.set(timeZone, zone)
    return zone
  } catch {
    return null
  }
}

export function isValidTimeZone(value: unknown): value is string {
  return typeof value === 'string' && value !== '' && findZone(value) !== null
}

export function timeZoneOrDefault(value: unknown): string {
  return isValidTimeZone(value) ? value : defaultTimeZone
}

function requireZone(timeZone: string): Zone {
  const zone = timeZone ? findZone(timeZone) : null
  if (!zone) throw new Error(`Invalid IANA time zone: ${timeZone}`)
  return zone
}

function measureOffsetMs(time: number, formatter: Intl.DateTimeFormat): number {
  const parts = formatter.formatToParts(time)
  const part = (type: Intl.DateTimeFormatPartTypes) => Number(parts.find((each) => each.type === type)?.value)
  return Date.UTC(part('year'), part('month') - 1, part('day'), part('hour'), part('minute'), part('second')) - time
}

/** How far the zone's clocks are ahead of UTC. They change only on quarter hours, so each is asked once. */
export function offsetMs(time: number, { formatter, offsetByQuarterHour }: Zone): number {
  const quarterHour = Math.floor(time / quarterHourMs)
  let offset = offsetByQuarterHour.get(quarterHour)
  if (offset === undefined) {
    offset = measureOffsetMs(quarterHour * quarterHourMs, formatter)
    if (offsetByQuarterHour.size >= maxRememberedOffsets) offsetByQuarterHour.clear()
    offsetByQuarterHour.set(quarterHour, offset)
  }
  return offset
}

/** The instant moved so that its UTC fields read like a clock in the zone. */
export function wallClockMs(instant: Instant, timeZone: string): number {
  const time = instantToMs(instant)
  return time + offsetMs(time, requireZone(timeZone))
}

/** "YYYY-MM-DD". Throws for a zone that the platform does not know. */
export function calendarDateInZone(instant: Instant, timeZone: string): string {
  return isoDateOfUtcMs(wallClockMs(instant, timeZone))
}

/** Whether a calendar anywhere on earth shows the date at that instant. */
export function isDateSomewhere(date: string, instant: Instant): boolean {
  const dateAhead = (hours: number) => isoDateOfUtcMs(instantToMs(instant) + hours * millisecondsPerHour)
  return date >= dateAhead(-12) && date <= dateAhead(14)
}
