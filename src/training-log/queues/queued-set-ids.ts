import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { type PendingExerciseAdd, type PendingExerciseMutation, targetDayIdOf } from './queue-entries'

type ExerciseQueue = readonly PendingExerciseMutation[]

/** The sets that an entry is about. */
export function setIdsOf(entry: PendingExerciseMutation): readonly string[] {
  if (entry.kind === 'reorder') return entry.exerciseIds
  return entry.kind === 'changeDrill' ? entry.payload.exerciseIds : [entry.exerciseId]
}

/** The queued new sets of a day that are not to be deleted again: with one, the day is not empty. */
export function addedSetsOfDay(queue: ExerciseQueue, dayId: string): PendingExerciseAdd[] {
  return queue
    .filter((entry) => entry.kind === 'add')
    .filter(({ payload }) => payload.dayId === dayId)
    .filter((add) => !queue.some((entry) => entry.kind === 'delete' && entry.exerciseId === add.exerciseId))
}

function withListedIds(entry: PendingExerciseMutation, exerciseIds: string[]): PendingExerciseMutation {
  if (entry.kind === 'reorder') return { ...entry, exerciseIds }
  if (entry.kind !== 'changeDrill') return entry
  return { ...entry, payload: { ...entry.payload, exerciseIds: exerciseIds.toSorted() } }
}

function asIfNeverLogged(later: PendingExerciseMutation, add: PendingExerciseAdd): PendingExerciseMutation[] {
  if (!isNeverAttempted(later) || targetDayIdOf(later) !== targetDayIdOf(add)) return [later]
  if (later.kind === 'add' && later.payload.drillId === add.payload.drillId && later.payload.setNumber) {
    return [{ ...later, payload: { ...later.payload, setNumber: Math.max(1, later.payload.setNumber - 1) } }]
  }
  if (!setIdsOf(later).includes(add.exerciseId)) return [later]
  const remaining = setIdsOf(later).filter((id) => id !== add.exerciseId)
  return remaining.length >= (later.kind === 'reorder' ? 2 : 1) ? [withListedIds(later, remaining)] : []
}

/**
 * The queue without a set that was deleted before it was ever sent. The backend would refuse a reorder
 * or a move that still named it, and the sets logged after it move up.
 */
export function withoutUnsentSet(queue: ExerciseQueue, add: PendingExerciseAdd): PendingExerciseMutation[] {
  const position = queue.indexOf(add)
  return queue.flatMap((entry, index) => {
    if (entry.exerciseId === add.exerciseId) return []
    return index > position ? asIfNeverLogged(entry, add) : [entry]
  })
}

/** Gives a set the id that the backend chose, wherever the queue names it: the backend knows no other. */
export function rekeyExerciseQueueSetId(queue: ExerciseQueue, from: string, to: string): PendingExerciseMutation[] {
  return queue.map((entry) => {
    if (entry.exerciseId === from) return { ...entry, exerciseId: to, loggedUnderId: from }
    const ids = setIdsOf(entry)
    const rekeyed = ids.map((id) => (id === from ? to : id))
    return ids.includes(from) ? withListedIds(entry, rekeyed) : entry
  })
}
