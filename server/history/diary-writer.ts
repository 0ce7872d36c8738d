import { distinct } from '@/domain/basics/lists'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { diaryCalls } from '../all-calls'
import { type OpenCall, requireUser } from '../calls/define-call'
import { runChange } from '../calls/revisions'
import type { Change, UserScope } from '../calls/user-scope'
import { saveSets } from '../training/sets/save-sets'
import { newSet } from '../training/sets/set-entries'
import { requireStoredDay } from '../training/store/day-store'
import type { Workout } from './workouts'

const millisecondsPerSet = 190_000

/** Writes to one account as its phone did in the past. */
export interface DiaryWriter extends UserScope {
  /** Any call that is made with POST. */
  post(atMs: number, path: string, body: object): void
  /** Fills a day that was started at `startMs`, and gives the time at which the workout is over. */
  logWorkout(startMs: number, dayId: string, workout: Workout): number
}

const isoOf = (ms: number) => new Date(ms).toISOString()

/** All sets in one change, so that the day is scored once rather than after each. */
function saveWorkout(change: Change, startMs: number, dayId: string, { sets, supersetDrillIds }: Workout): void {
  const stored = requireStoredDay(change, dayId)
  const exercises = sets.map(({ drill, ...performance }, place) => {
    const identity = { id: `${dayId}_${place + 1}`, dayId, drillId: drill.id, setNumber: place + 1 }
    const sourceExerciseInstanceId = freeExerciseInstanceId(dayId, drill.id)
    const registered = isoOf(startMs + (place + 1) * millisecondsPerSet)
    return newSet({ ...identity, sourceExerciseInstanceId, registered, ...performance }, stored.day, drill)
  })
  const supersets = supersetDrillIds
    ? [{ id: `${dayId}_pair`, drillIds: supersetDrillIds, finishedDrillIds: [], createdAt: isoOf(startMs) }]
    : []
  const drillIds = distinct(exercises.map((set) => set.drillId))
  saveSets(change, stored, { fields: { exercises, supersets, pendingDrillIds: [] }, drillIds })
}

export function createDiaryWriter(call: OpenCall): DiaryWriter {
  const { db, userId } = requireUser(call)
  const momentOf = (nowMs: number) => ({ nowMs, nowIso: isoOf(nowMs) })
  return {
    db,
    userId,
    post(atMs, path, body) {
      const target = diaryCalls.find((candidate) => candidate.path === path && candidate.method === 'POST')
      if (!target) throw new Error(`There is no call ${path}`)
      target.answer({ ...call, ...momentOf(atMs) }, body)
    },
    logWorkout(startMs, dayId, workout) {
      const lastSetMs = startMs + workout.sets.length * millisecondsPerSet
      runChange({ db, userId, ...momentOf(lastSetMs) }, (change) => saveWorkout(change, startMs, dayId, workout))
      return lastSetMs + millisecondsPerSet
    },
  }
}
