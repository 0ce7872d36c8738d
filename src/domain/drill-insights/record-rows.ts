import { compareText, distinct, distinctBy } from '../basics/lists'
import type { LoggedSet } from '../sets/logged-set'
import { estimateOneRepMax } from '../sets/one-rep-max'
import { isFailedSet } from '../sets/optimistic-sync'
import { listUnmatchedLifts, toRecordLift } from '../sets/personal-records'
import type { LoadModeDrill } from '../units/load-modes'
import type { RecordRow } from './record-runtime'

/** A drill's records from all of its sets, as the backend gives them once it has those sets. */
export function buildRecordRows(drill: LoadModeDrill & { id: number }, sets: readonly LoggedSet[]): RecordRow[] {
  const performed = sets.filter((set) => !isFailedSet(set))
  const historyDayCount = distinct(performed.map(({ dayId }) => dayId)).length
  const heaviestFirst = performed
    .flatMap((set) => {
      const lift = toRecordLift(set, drill)
      return lift ? { ...lift, dayId: set.dayId, date: set.date } : []
    })
    .sort((first, second) => second.weight - first.weight || compareText(first.date, second.date))
  const heaviestOfReps = distinctBy(heaviestFirst, ({ reps }) => reps).sort((first, second) => second.reps - first.reps)
  return listUnmatchedLifts(heaviestOfReps).map(({ reps, weight, dayId, date }) => ({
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
