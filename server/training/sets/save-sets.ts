import type { ConfirmedSet, SetAcknowledgement, SetChangeReply } from '@/domain/api/set-wire'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { advanceDayLifecycle, timingBeforeLock } from '@/domain/training-days/lifecycle/advance-lifecycle'
import type { DayLifecycle } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { readProfile } from '../../account/profile/profile-store'
import type { Change } from '../../calls/user-scope'
import { dayStateOf } from '../day-state'
import { saveDay } from '../save-day'
import type { StoredDay } from '../store/day-store'
import { readDrillRecords } from '../store/drill-records'

export interface SavedSets {
  day: FiguredDay
  reply: SetChangeReply & SetAcknowledgement
}

/** Only sets that were done before its end move the times of a closed day. A late change never turns the last activity back. */
export function timingAfter(change: Change, day: FiguredDay, changedAt: string): Partial<DayLifecycle> {
  const timeZone = timeZoneOrDefault(readProfile(change)?.timeZone)
  if (day.closedAt) return timingBeforeLock(day, day.exercises, timeZone)
  const activityAt = changedAt > day.lastActivityAt ? changedAt : day.lastActivityAt
  return {
    ...advanceDayLifecycle({ day, exercises: day.exercises, complete: true, activityAt, timeZone }),
    ...timingBeforeLock(day, day.exercises, timeZone),
  }
}

function replyOf(change: Change, day: FiguredDay, drillIds: readonly number[]): SavedSets['reply'] {
  const { revision, muscleScoresV2: muscles, v2Sets: sets, v2Weekly: weekly } = day
  const { drillProgress, daySummary, guidedDrillPreload, cardMetrics } = day
  return {
    success: true,
    updatedExercises: day.exercises
      .filter((set) => drillIds.includes(set.drillId))
      .map(({ id, setNumber, placedRevision }) => ({ id, setNumber, placedRevision })),
    muscleScores: { _v2: { muscles, sets, weekly } },
    drill_records: readDrillRecords(change, revision - 1),
    dayState: dayStateOf(day),
    drillProgress,
    daySummary,
    guidedDrillPreload,
    cardMetrics,
    sourceMutationRevision: revision,
    dayRevision: revision,
  }
}

export interface SetChange {
  /** All sets of the day as they are to be, and any field that follows from them. */
  fields: Partial<FiguredDay> & Pick<FiguredDay, 'exercises'>
  /** The drills whose sets changed; they are numbered anew. */
  drillIds: readonly number[]
  /** When it was done on the device, if that is known. */
  changedAt?: string
}

/** Stores any change of a day's sets. A day that was cleared as empty comes back with its first set. */
export function saveSets(
  change: Change,
  stored: StoredDay,
  { fields, drillIds, changedAt = change.nowIso }: SetChange,
): SavedSets {
  const exercises = drillIds.reduce((sets, drillId) => renumberDrillSets(sets, drillId), fields.exercises)
  const changed = { ...stored.day, ...fields, exercises }
  const state = changed.exercises.length > 0 ? 'kept' : stored.state
  const day = saveDay(change, stored, {
    ...stored,
    state,
    day: { ...changed, ...timingAfter(change, changed, changedAt) },
  })
  return { day, reply: replyOf(change, day, drillIds) }
}

/** The set as it was saved; `given` itself when the day doesn't hold it. */
export function confirmedSet(day: FiguredDay, given: LoggedSet): ConfirmedSet {
  const set = day.exercises.find(({ id }) => id === given.id) ?? given
  return { ...set, personalRecord: set.personalRecord === true, revision: set.revision ?? 1 }
}
