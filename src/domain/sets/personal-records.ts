import type { EntryMode } from '../training-days/lifecycle/day-lifecycle'
import { type DayRevisionIndex, listStaleDayIds, type RevisionedDay } from '../training-days/stale-days'
import type { LoadModeDrill } from '../units/load-modes'
import { loadValueToKg, totalLoadKg } from '../units/load-value'
import { weightReps } from '../units/unit-ids'
import { loadBesideBody } from './bodyweight-load-text'
import type { LoggedSet } from './logged-set'
import { isFailedSet } from './optimistic-sync'
import { isWarmupSet } from './rir-scale'
import { wasDoneAfter } from './set-order'

export interface RecordLift {
  reps: number
  weight: number
  /** What was added to the body, or taken off it (below 0). Null where the body is no part of the load. */
  besideBodyKg?: number | null
}

interface HistoryDay extends RevisionedDay {
  dayId: string
  entryMode: EntryMode
  exercises: readonly LoggedSet[]
}

const toTenths = (kg: number) => Math.round(kg * 10)

/**
 * Where the body is a part of the load, only what hung on it counts: whoever has gained weight has not got stronger by that,
 * and whoever has lost some is still told of more on the belt.
 */
function isAsHeavy(earlier: RecordLift, lift: RecordLift): boolean {
  const [before, now] = [earlier.besideBodyKg ?? null, lift.besideBodyKg ?? null]
  if (before !== null && now !== null) return toTenths(before) >= toTenths(now)
  return toTenths(earlier.weight) >= toTenths(lift.weight)
}

/** A lift is a record when no earlier one matches it in both repetitions and weight. A drill's first day sets none. */
export function beatsPersonalRecords(
  lift: RecordLift,
  { priorHistoryDayCount, existingRecords }: { priorHistoryDayCount: number; existingRecords: readonly RecordLift[] },
): boolean {
  if (!(priorHistoryDayCount >= 1 && lift.reps > 0 && lift.weight > 0)) return false
  return !existingRecords.some((record) => record.reps >= lift.reps && isAsHeavy(record, lift))
}

/** A drill's records, from the heaviest lift of each repetition count, most repetitions first. */
export function listUnmatchedLifts<Lift extends RecordLift>(heaviestLifts: readonly Lift[]): Lift[] {
  return heaviestLifts.filter((lift, index) =>
    beatsPersonalRecords(lift, { priorHistoryDayCount: 1, existingRecords: heaviestLifts.slice(0, index) }),
  )
}

function besideBodyKgOf(set: LoggedSet, drill: LoadModeDrill | null | undefined): number | null {
  const besideBody = loadBesideBody(set, drill)
  if (!besideBody) return null
  const kg = loadValueToKg(besideBody.load) ?? 0
  return besideBody.kind === 'assistance' ? -kg : kg
}

/** Null for a set that takes no part in records. */
export function toRecordLift(set: LoggedSet, drill?: LoadModeDrill | null): RecordLift | null {
  if (set.unitId !== weightReps || isWarmupSet(set) || isFailedSet(set)) return null
  const lift = { reps: set.repetitions ?? 0, weight: totalLoadKg(set), besideBodyKg: besideBodyKgOf(set, drill) }
  return lift.reps > 0 && lift.weight > 0 ? lift : null
}

/**
 * Whether none of the drill's other sets that count matches the lift, and one was done on another day. It runs while a set
 * is being logged: the latest sets, which mostly match, come first, and no load is worked out in vain.
 */
function beatsOtherSets(
  set: LoggedSet,
  lift: RecordLift,
  drill: LoadModeDrill | null,
  drillSets: readonly LoggedSet[],
  counts: (other: LoggedSet) => boolean,
): boolean {
  let hasEarlierDay = false
  for (const other of drillSets.toReversed()) {
    const mayMatch = (other.repetitions ?? 0) >= lift.reps
    const mayBeEarlierDay: boolean = !hasEarlierDay && other.dayId !== set.dayId
    if (!(mayMatch || mayBeEarlierDay) || other.drillId !== set.drillId || other.id === set.id || !counts(other))
      continue
    const made = toRecordLift(other, drill)
    if (!made) continue
    if (made.reps >= lift.reps && isAsHeavy(made, lift)) return false
    hasEarlierDay ||= mayBeEarlierDay
  }
  return hasEarlierDay
}

/** Whether none of the drill's sets before it matches the set, by which the backend will judge it, too. */
export function isRecordSoFar(set: LoggedSet, drillSets: readonly LoggedSet[], drill: LoadModeDrill): boolean {
  const lift = toRecordLift(set, drill)
  const isEarlier = (other: LoggedSet) => wasDoneAfter(set, other)
  return lift !== null && beatsOtherSets(set, lift, drill, drillSets, isEarlier)
}

/**
 * Whether a set that was just logged live looks like a record before the backend has judged it.
 * Only a complete history can tell, so the answer is no while any day is missing on the device.
 * A caller that keeps the sets by drill hands in this drill's, which saves a walk through the whole log.
 */
export function isPossiblePersonalRecord(
  set: LoggedSet,
  days: readonly HistoryDay[],
  revisionIndex: DayRevisionIndex | null | undefined,
  deletedDayIds: Iterable<string> = [],
  heldSets: readonly LoggedSet[] = days.flatMap((day) => day.exercises),
  drill: LoadModeDrill | null = null,
): boolean {
  const lift = toRecordLift(set, drill)
  if (!lift || !revisionIndex || set.personalRecord !== null || set.optimisticSyncStatus !== 'pending') return false

  const deleted = new Set(deletedDayIds)
  if (!beatsOtherSets(set, lift, drill, heldSets, ({ dayId }) => !deleted.has(dayId))) return false
  const dayById = new Map<string, HistoryDay>()
  for (const day of days) if (!deleted.has(day.dayId)) dayById.set(day.dayId, day)
  if (dayById.get(set.dayId)?.entryMode !== 'live') return false
  return listStaleDayIds(revisionIndex, (dayId) => dayById.get(dayId)).every((dayId) => deleted.has(dayId))
}

/** A record on a workout that is registered afterwards is kept, but not celebrated. */
export function shouldCelebrateRecord(
  entryMode: EntryMode | null | undefined,
  personalRecord: boolean | null | undefined,
): boolean {
  return entryMode === 'live' && personalRecord === true
}

/** Only the backend's verdict makes a record; a set that it has not judged yet is none. */
export function isPersonalRecord(set: { personalRecord?: boolean | null }): boolean {
  return set.personalRecord === true
}
