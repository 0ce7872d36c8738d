import { finiteOrNull, isFiniteNumber } from '../basics/unknown-values'

const statedZone = /Z$|:\d{2}(\.\d+)? ?[+-]\d{2}(:?\d{2})?$|\b(GMT|UTC?|[ECMP][SD]T)\b/i
const isoDateAndTime = /^\d{4}-\d{2}-\d{2}[T ]\d{2}:\d{2}/
const zonelessWithSeconds = /^(\d{4})-(\d{2})-(\d{2})[T ](\d{2}):(\d{2}):(\d{2})(?:\.\d+)?$/

/** A smaller number counts seconds: as milliseconds it would lie before September 2001. */
const smallestEpochMs = 1_000_000_000_000

const parseDate = (text: string) => finiteOrNull(Date.parse(text))

/** The platform's reading of a date text, except that a text without a zone is UTC on every device. */
export function parseInstantMs(text: string): number | null {
  if (statedZone.test(text)) return parseDate(text)
  if (isoDateAndTime.test(text)) return parseDate(`${text.replace(' ', 'T')}Z`)
  if (/^[\d-]*$/.test(text)) return parseDate(text)
  return parseDate(`${text} UTC`)
}

function numberToEpochMs(value: number): number | null {
  if (!Number.isFinite(value)) return null
  return value < smallestEpochMs ? Math.floor(value * 1000) : value
}

function textToEpochMs(text: string): number | null {
  if (text === '') return null
  if (/^\d+$/.test(text)) return numberToEpochMs(Number(text))
  const parts = zonelessWithSeconds.exec(text)
  if (parts) {
    const part = (index: number) => Number(parts[index])
    return Date.UTC(part(1), part(2) - 1, part(3), part(4), part(5), part(6))
  }
  // Web views disagree on which separators they read.
  return (
    parseInstantMs(text) ??
    parseInstantMs(text.replaceAll('-', '/').replace('T', ' ')) ??
    (text.includes('T') ? null : parseInstantMs(text.replace(' ', 'T')))
  )
}

interface TimestampObject {
  toDate?: unknown
  seconds?: unknown
  _seconds?: unknown
  nanoseconds?: unknown
  _nanoseconds?: unknown
}

function objectToEpochMs(value: TimestampObject): number | null {
  if (typeof value.toDate === 'function') {
    const date: unknown = value.toDate()
    return date instanceof Date ? finiteOrNull(date.getTime()) : null
  }
  const seconds = value.seconds ?? value._seconds
  if (isFiniteNumber(seconds)) {
    const nanoseconds = finiteOrNull(value.nanoseconds ?? value._nanoseconds) ?? 0
    // Added as fractions, the last nanoseconds of a millisecond would be rounded up to the next.
    return Math.floor(seconds * 1000) + Math.floor(nanoseconds / 1_000_000)
  }
  const primitive: unknown = value.valueOf()
  return primitive === value ? null : toEpochMs(primitive)
}

/** Epoch milliseconds of a timestamp in any form it is stored or sent in; null when it is none. Never throws. */
export function toEpochMs(value: unknown): number | null {
  if (typeof value === 'string') return textToEpochMs(value.trim())
  if (typeof value === 'number') return numberToEpochMs(value)
  if (value instanceof Date) return finiteOrNull(value.getTime())
  if (typeof value !== 'object' || value === null) return null
  try {
    return objectToEpochMs(value)
  } catch {
    return null
  }
}

/** An instant as callers hold it: a date, epoch milliseconds or ISO text. */
export type Instant = Date | number | string

/** Epoch milliseconds, never taken for seconds; NaN when the instant cannot be read. */
export function instantToMs(instant: Instant): number {
  return typeof instant === 'string' ? (parseInstantMs(instant) ?? Number.NaN) : Number(instant)
}

/** The UTC form with milliseconds. Strict: only text with a "T" is a timestamp. */
export function normalizeIsoTimestamp(value: unknown): string | null {
  const time = typeof value === 'string' && value.includes('T') ? parseInstantMs(value) : null
  return time === null ? null : new Date(time).toISOString()
}
