import { calendarDateInZone, isDateSomewhere } from '../../time/time-zones'
import {
  buildDayLifecycle,
  type DayClosedReason,
  type DayLifecycle,
  type EntryMode,
  extractDayLifecycle,
  isEntryMode,
  isLiveDraft,
  requireLifecycleTimestamp,
} from './day-lifecycle'
import { isWithinLiveWindow } from './day-windows'

/** An optional field that is null counts as given; one that is undefined does not, as it would not survive JSON. */
export type DayLifecycleEvent =
  | { type: 'create'; registeredAt: string; startedAt?: string; entryMode: EntryMode; date: string; timeZone: string }
  | {
      type: 'set_entry_mode'
      activityAt: string
      entryMode: EntryMode
      startedAt?: string
      endedAt?: string
      date?: string
      timeZone: string
    }
  | { type: 'activity'; activityAt: string }
  | { type: 'exercise_mutation'; activityAt: string; registeredAts: readonly string[]; timeZone: string }
  | { type: 'complete'; closedAt: string; reason: DayClosedReason; timingLockedAt?: string }
  | {
      type: 'reopen'
      reopenedAt: string
      resolvedEntryMode?: EntryMode
      isLatestWorkout?: boolean
      timingLockedAt?: string | null
    }
  | { type: 'move_draft_date'; currentDate: string }

type EventOf<Type> = Extract<DayLifecycleEvent, { type: Type }>

function optionalTimestamp(value: unknown, field: string): string | null {
  return value === undefined ? null : requireLifecycleTimestamp(value, field)
}

/** The date that the device gave: by the time that the backend hears of it, the lifter may be in another zone. */
function dateOfStart(start: string, { date, timeZone }: { date?: string; timeZone: string }): string {
  return date && isDateSomewhere(date, start) ? date : calendarDateInZone(start, timeZone)
}

function create(event: EventOf<'create'>): DayLifecycle {
  const registered = requireLifecycleTimestamp(event.registeredAt, 'registeredAt')
  const start = optionalTimestamp(event.startedAt, 'startedAt')
  if (start && (event.entryMode !== 'historical' || start > registered))
    throw new Error('Invalid registration start time')
  return buildDayLifecycle({
    date: start ? dateOfStart(start, event) : event.date,
    registered,
    lastActivityAt: registered,
    startedAt: start,
    startTimeSource: start ? 'manual' : undefined,
    endedAt: start,
    reopenedAt: null,
    closedAt: null,
    closedReason: null,
    timingLockedAt: null,
    entryMode: event.entryMode,
  })
}

/** The end of a workout that is moved to another start and keeps its length. */
function endAfterMove({ startedAt, endedAt }: DayLifecycle, start: string): string {
  const length = startedAt && endedAt ? Date.parse(endedAt) - Date.parse(startedAt) : 0
  return new Date(Date.parse(start) + length).toISOString()
}

function setEntryMode(day: DayLifecycle, event: EventOf<'set_entry_mode'>): DayLifecycle {
  if (day.closedAt) throw new Error('Cannot change entry mode on a closed day')
  const activityAt = requireLifecycleTimestamp(event.activityAt, 'activityAt')
  if (!isEntryMode(event.entryMode)) throw new Error('Invalid entry mode')
  const start = optionalTimestamp(event.startedAt, 'startedAt') ?? day.startedAt
  if (!start || start > activityAt) throw new Error('Invalid registration start time')
  const isLive = event.entryMode === 'live'
  if (isLive && !isWithinLiveWindow({ startedAt: start }, activityAt))
    throw new Error('Workout is too old for live logging')
  return buildDayLifecycle({
    ...day,
    entryMode: event.entryMode,
    startedAt: start,
    startTimeSource: 'manual',
    endedAt: optionalTimestamp(event.endedAt, 'endedAt') ?? endAfterMove(day, start),
    date: start === day.startedAt ? day.date : dateOfStart(start, event),
    lastActivityAt: activityAt,
    timingLockedAt: isLive ? null : day.timingLockedAt,
  })
}

function noteActivity(day: DayLifecycle, activityAt: string): DayLifecycle {
  if (day.closedAt) throw new Error('Cannot update activity on a closed day')
  return { ...day, lastActivityAt: requireLifecycleTimestamp(activityAt, 'activityAt') }
}

/**
 * The date of a workout's first set. A draft is made on its date or before, and begun on it or later. Where the zone says
 * otherwise, the lifter has travelled since, and the workout keeps the date that it got where it was done.
 */
function dateOfBeginning({ date, registered }: DayLifecycle, start: string, timeZone: string): string {
  const madeOn = calendarDateInZone(registered, timeZone)
  const begunOn = calendarDateInZone(start, timeZone)
  return madeOn > date || (madeOn < date && begunOn < date) ? date : begunOn
}

function followSets(day: DayLifecycle, event: EventOf<'exercise_mutation'>): DayLifecycle {
  if (day.closedAt) throw new Error('Cannot mutate exercises on a closed day')
  const touched = noteActivity(day, event.activityAt)
  if (day.entryMode === 'historical' || day.timingLockedAt) return touched
  const setTimes = event.registeredAts.map((time) => requireLifecycleTimestamp(time, 'exercise registeredAt')).sort()
  const start = day.startTimeSource === 'manual' ? day.startedAt : (setTimes[0] ?? null)
  const latest = setTimes.at(-1)
  return buildDayLifecycle({
    ...touched,
    date: start && !day.startedAt ? dateOfBeginning(day, start, event.timeZone) : day.date,
    startedAt: start,
    endedAt: start && latest && latest > start ? latest : start,
  })
}

function complete(day: DayLifecycle, event: EventOf<'complete'>): DayLifecycle {
  if (day.closedAt) return day
  const closedAt = requireLifecycleTimestamp(event.closedAt, 'closedAt')
  return buildDayLifecycle({
    ...day,
    closedAt,
    lastActivityAt: closedAt,
    closedReason: event.reason,
    timingLockedAt: optionalTimestamp(event.timingLockedAt, 'timingLockedAt') ?? day.timingLockedAt ?? closedAt,
  })
}

function reopen(day: DayLifecycle, event: EventOf<'reopen'>): DayLifecycle {
  const reopenedAt = requireLifecycleTimestamp(event.reopenedAt, 'reopenedAt')
  // The backend may hear of this before the sets that begin the workout. No lock then says that the device went on live.
  const isRecent = day.startedAt ? isWithinLiveWindow(day, reopenedAt) : event.timingLockedAt === null
  const resumesLive = day.entryMode === 'live' && event.isLatestWorkout && isRecent
  const { resolvedEntryMode: entryMode = resumesLive ? 'live' : 'historical', timingLockedAt = day.timingLockedAt } =
    event
  return buildDayLifecycle({
    ...day,
    entryMode,
    timingLockedAt: entryMode === 'live' ? null : timingLockedAt,
    reopenedAt,
    lastActivityAt: reopenedAt,
    closedAt: null,
    closedReason: null,
  })
}

function moveDraft(day: DayLifecycle, currentDate: string): DayLifecycle {
  if (!isLiveDraft(day)) throw new Error('Only a live workout draft may move to the current date')
  return buildDayLifecycle({ ...day, date: currentDate })
}

/** The lifecycle after an event. Throws on a forbidden or malformed one and never changes its input. */
export function applyDayLifecycleEvent(lifecycle: DayLifecycle | null, event: DayLifecycleEvent): DayLifecycle {
  if (event.type === 'create') {
    if (lifecycle) throw new Error('Cannot create an existing day lifecycle')
    return create(event)
  }
  if (!lifecycle) throw new Error(`Cannot apply ${event.type} without a day lifecycle`)
  const day = buildDayLifecycle(lifecycle)
  switch (event.type) {
    case 'set_entry_mode':
      return setEntryMode(day, event)
    case 'activity':
      return noteActivity(day, event.activityAt)
    case 'exercise_mutation':
      return followSets(day, event)
    case 'complete':
      return complete(day, event)
    case 'reopen':
      return reopen(day, event)
    default:
      return moveDraft(day, event.currentDate)
  }
}

/** The lifecycle fields of a whole day record after an event, ready to be spread over that record. */
export function applyDayTimingEvent(day: DayLifecycle, event: DayLifecycleEvent): DayLifecycle {
  return applyDayLifecycleEvent(extractDayLifecycle(day), event)
}
