import { isOneOf } from '../../basics/unknown-values'
import { normalizeIsoTimestamp } from '../../time/timestamps'

/** Logged set by set while training, or registered afterwards. */
export type EntryMode = 'live' | 'historical'
export type DayClosedReason = 'manual' | 'inactive_timeout'
export type DayLifecycleState = 'closed' | 'historical_edit' | 'live_draft' | 'live_active'

/** The timing of a day. Its timestamps are ISO texts in UTC with milliseconds, so they compare as text. */
export interface DayLifecycle {
  date: string
  registered: string
  lastActivityAt: string
  startedAt: string | null
  /** Present when the lifter set the start; otherwise it follows the first set. */
  startTimeSource?: 'manual'
  endedAt: string | null
  reopenedAt: string | null
  closedAt: string | null
  closedReason: DayClosedReason | null
  /** From then on, start and end no longer follow the sets. */
  timingLockedAt: string | null
  entryMode: EntryMode
}

export type RawDayLifecycle = { readonly [Field in keyof DayLifecycle]?: unknown }

const closedReasons: readonly (DayClosedReason | null)[] = [null, 'manual', 'inactive_timeout']

export function isEntryMode(value: unknown): value is EntryMode {
  return value === 'live' || value === 'historical'
}

function refuse(what: string): never {
  throw new Error(`Invalid day lifecycle ${what}`)
}

export function requireLifecycleTimestamp(value: unknown, field: string): string {
  return normalizeIsoTimestamp(value) ?? refuse(field)
}

/** Checks every invariant, throws on the first that is broken, and rewrites the timestamps in UTC. */
export function buildDayLifecycle(raw: RawDayLifecycle): DayLifecycle {
  const { date, entryMode, startTimeSource, closedReason } = raw
  const required = (field: keyof DayLifecycle) => requireLifecycleTimestamp(raw[field], field)
  const nullable = (field: keyof DayLifecycle) => (raw[field] === null ? null : required(field))

  if (typeof date !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(date)) refuse('date')
  const times = {
    registered: required('registered'),
    lastActivityAt: required('lastActivityAt'),
    startedAt: nullable('startedAt'),
    endedAt: nullable('endedAt'),
    reopenedAt: nullable('reopenedAt'),
    closedAt: nullable('closedAt'),
    timingLockedAt: nullable('timingLockedAt'),
  }
  const { startedAt, endedAt, closedAt, timingLockedAt } = times
  if (!isEntryMode(entryMode)) refuse('entryMode')
  if (startTimeSource !== undefined && startTimeSource !== 'manual') refuse('startTimeSource')
  if (startedAt && endedAt ? startedAt > endedAt : startedAt !== endedAt) refuse('workout range')
  if ((closedAt === null) !== (closedReason === null) || (closedAt && !timingLockedAt)) refuse('close state')
  if (!isOneOf(closedReasons, closedReason)) refuse('close reason')

  const lifecycle: DayLifecycle = { date, ...times, closedReason, entryMode }
  if (startTimeSource) lifecycle.startTimeSource = 'manual'
  return lifecycle
}

/** The checked lifecycle fields of a day record, in which an unset `startTimeSource` may also be null. */
export function extractDayLifecycle(day: RawDayLifecycle): DayLifecycle {
  return buildDayLifecycle({ ...day, startTimeSource: day.startTimeSource || undefined })
}

export function getDayLifecycleState(
  day: Pick<DayLifecycle, 'closedAt' | 'entryMode' | 'startedAt'>,
): DayLifecycleState {
  if (day.closedAt) return 'closed'
  if (day.entryMode === 'historical') return 'historical_edit'
  return day.startedAt === null ? 'live_draft' : 'live_active'
}

/** An open live day on which no set is logged yet. */
export function isLiveDraft(
  day: Pick<DayLifecycle, 'closedAt' | 'entryMode' | 'startedAt'> | null | undefined,
): boolean {
  return !!day && getDayLifecycleState(day) === 'live_draft'
}
