import { markRaw } from 'vue'
import { compareDaysLatestFirst } from '@/domain/training-days/day-list-order'
import { touchRecordRevisions } from '@/domain/training-days/record-revisions'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dropExerciseIndexes, rebuildIndexesFromDays, refileDays } from './set-indexes'
import type { TrainingLogState } from './training-log-state'

export interface DayChangeOptions {
  /** False for what changes nothing that was trained, such as a note or a revision. */
  historyChanged?: boolean
}

/** Whichever reactive value a screen puts the day or one of its larger parts into, they stay unobserved. */
export function keepUnobserved(day: TrainingDay): void {
  const { muscleScoresV2, v2Sets, guidedDrillPreload, equipmentProfileSnapshot } = day
  for (const part of [day, muscleScoresV2, v2Sets, guidedDrillPreload, equipmentProfileSnapshot])
    if (part) markRaw(part)
  // Without joining the lists first: a start does this to some 20,000 sets.
  for (const list of [day.exercises, day.activeProgramSession?.exercises, day.activeTemplateSession?.exercises]) {
    if (!list) continue
    markRaw(list)
    for (const record of list) markRaw(record)
  }
}

/** Announces changes of days through their counters. */
function touchDays(days: readonly TrainingDay[], { historyChanged = true }: DayChangeOptions = {}): void {
  touchRecordRevisions(days, historyChanged)
  for (const day of days) keepUnobserved(day)
}

/**
 * Makes `days`, in the given order, the held days. The indexes follow the change if they are built
 * ("keep"), are built now ("build"), or are left for when somebody needs them ("drop").
 */
export function installDays(
  state: TrainingLogState,
  days: readonly TrainingDay[],
  indexes: 'keep' | 'build' | 'drop' = 'keep',
): void {
  const dayById = new Map(days.map((day) => [day.dayId, day]))
  const before = state.days.filter((day) => dayById.get(day.dayId) !== day)
  const after = days.filter((day) => state.dayById.get(day.dayId) !== day)
  touchDays(after)
  touchRecordRevisions(before.filter((day) => !dayById.has(day.dayId)))

  state.days = days
  state.exercisesFullCount = days.reduce((count, day) => count + day.exercises.length, 0)
  if (indexes === 'keep') refileDays(state, before, after)
  else if (indexes === 'build') rebuildIndexesFromDays(state)
  else dropExerciseIndexes(state)
}

function withDayInOrder(days: readonly TrainingDay[], held: TrainingDay | undefined, day: TrainingDay): TrainingDay[] {
  if (held && compareDaysLatestFirst(held, day) === 0) return days.map((other) => (other === held ? day : other))
  const others = days.filter((other) => other !== held)
  const position = others.findIndex((other) => compareDaysLatestFirst(day, other) < 0)
  return others.toSpliced(position < 0 ? others.length : position, 0, day)
}

/** Adds a day, or puts a new record in the place of the held one. Its sets are refiled, and it moves with its date. */
export function putDay(state: TrainingLogState, day: TrainingDay, options?: DayChangeOptions): TrainingDay {
  const held = state.dayById.get(day.dayId)
  touchDays([day], options)
  state.days = withDayInOrder(state.days, held, day)
  state.exercisesFullCount += day.exercises.length - (held?.exercises.length ?? 0)
  refileDays(state, held ? [held] : [], [day])
  return day
}

/** Takes a day and its sets out of the list and the indexes, and forgets the reads of it that are in flight. */
export function dropDay(state: TrainingLogState, dayId: string): void {
  state.dayReadRequests.delete(dayId)
  if (!state.dayById.has(dayId)) return
  installDays(
    state,
    state.days.filter((day) => day.dayId !== dayId),
  )
}
