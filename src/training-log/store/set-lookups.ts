import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type PendingExerciseMutation, targetDayIdOf } from '../queues/queue-entries'
import { type DayIdInput, getDayById } from './day-lookups'
import type { TrainingLogState } from './training-log-state'

export interface HeldSet {
  day: TrainingDay
  set: LoggedSet
}

/** Finds a set by its id, or by the id it was logged under. The latest days are searched first. */
export function findSet(state: TrainingLogState, setId: string | number | null | undefined): HeldSet | null {
  if (setId === null || setId === undefined) return null
  const id = String(setId)
  for (const day of state.days) {
    const set = day.exercises.find((held) => String(held.id) === id || held.optimisticClientId === id)
    if (set) return { day, set }
  }
  return null
}

/** A day's sets, in the order of `compareLoggedSets`. */
export function getExercisesByDayId(state: TrainingLogState, dayId: DayIdInput): readonly LoggedSet[] {
  return getDayById(state, dayId)?.exercises ?? []
}

/** All held sets of a drill, in no order that a caller may rely on. */
export function getExercisesByDrillId(
  state: TrainingLogState,
  drillId: number | null | undefined,
): readonly LoggedSet[] {
  if (drillId === null || drillId === undefined) return []
  if (state.exercisesByDrill) return state.exercisesByDrill.get(drillId) ?? []
  return state.days.flatMap((day) => day.exercises.filter((set) => set.drillId === drillId))
}

export function getPendingExerciseMutationsForDay(
  state: TrainingLogState,
  dayId: DayIdInput,
): PendingExerciseMutation[] {
  if (dayId === null || dayId === undefined) return []
  return state.pendingExerciseMutations.filter((entry) => targetDayIdOf(entry) === String(dayId))
}

function drillIdsOf(state: TrainingLogState, entry: PendingExerciseMutation): (number | undefined)[] {
  switch (entry.kind) {
    case 'add':
      return [entry.payload.drillId]
    case 'save':
      // An edit holds only the changed fields, so the set itself says which drill it is of.
      return [findSet(state, entry.exerciseId)?.set.drillId]
    case 'changeDrill':
      return [entry.payload.sourceDrillId, entry.payload.targetDrillId]
    default:
      return [entry.drillId]
  }
}

export function getPendingExerciseMutationsForDayDrill(
  state: TrainingLogState,
  dayId: DayIdInput,
  drillId: number | string | null | undefined,
): PendingExerciseMutation[] {
  if (drillId === null || drillId === undefined) return []
  return getPendingExerciseMutationsForDay(state, dayId).filter((entry) =>
    drillIdsOf(state, entry).includes(Number(drillId)),
  )
}
