import { isFiniteNumber } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { isFailedSet } from '../sets/optimistic-sync'
import { listUnmatchedLifts, type RecordLift, toRecordLift } from '../sets/personal-records'
import type { LoadModeDrill } from '../units/load-modes'
import type { RecordRow } from './record-runtime'

interface MadeLift {
  lift: RecordLift
  set: LoggedSet
}

/**
 * Between lifts of the same repetitions: by what hung on the body, or by the load where the body is no part of it. The first
 * of its kind stays, so that no later day with a heavier body is named for what was no record then.
 */
function isBetter(lift: RecordLift, set: LoggedSet, best: MadeLift): boolean {
  const added = (lift.besideBodyKg ?? 0) - (best.lift.besideBodyKg ?? 0)
  const heavier = added || (isFiniteNumber(lift.besideBodyKg) ? 0 : lift.weight - best.lift.weight)
  return heavier > 0 || (heavier === 0 && set.date < best.set.date)
}

/** One for each repetition count, most repetitions first. */
function listBestLifts(drill: LoadModeDrill, sets: readonly LoggedSet[]) {
  const bestByReps = new Map<number, MadeLift>()
  for (const set of sets) {
    const lift = toRecordLift(set, drill)
    if (!lift) continue
    const best = bestByReps.get(lift.reps)
    if (!best || isBetter(lift, set, best)) bestByReps.set(lift.reps, { lift, set })
  }
  const best = [...bestByReps.values()].sort((first, second) => second.lift.reps - first.lift.reps)
  return best.map(({ lift, set }) => ({ ...lift, dayId: set.dayId, date: set.date }))
}

/** A drill's records from all of its sets, on the device as on the backend. */
export function buildRecordRows(drill: LoadModeDrill & { id: number }, sets: readonly LoggedSet[]): RecordRow[] {
  const performed = sets.filter((set) => !isFailedSet(set))
  const historyDayCount = new Set(performed.map(({ dayId }) => dayId)).size
  return listUnmatchedLifts(listBestLifts(drill, performed)).map(({ reps, weight, dayId, date }) => ({
    drillId: drill.id,
    dayId,
    date,
    reps,
    weight,
    oneRm: estimateOneRepMax(reps, weight),
    historyDayCount,
    historySetCount: performed.length,
  }))
}
