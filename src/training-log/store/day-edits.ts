import type { LoggedSet } from '@/domain/sets/logged-set'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import { compareLoggedSets, sortLoggedSets } from '@/domain/sets/set-order'
import { copySessionForDay } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type DayChangeOptions, putDay } from './day-list'
import { type DayIdInput, getDayById } from './day-lookups'
import type { TrainingLogState } from './training-log-state'

/** Fields that are already normalised. A patch never changes a day's id, its scores or whether it is detailed. */
export type DayPatch = Partial<TrainingDay>

/** Puts a patched record in the day's place; null when the day is not held. */
export function applyDayPatch(
  state: TrainingLogState,
  dayId: DayIdInput,
  patch: DayPatch,
  options?: DayChangeOptions,
): TrainingDay | null {
  const day = getDayById(state, dayId)
  if (!day) return null
  const patched = { ...day, ...patch }
  const next: TrainingDay = {
    ...patched,
    dayId: day.dayId,
    detailLoaded: day.detailLoaded,
    activeProgramSession: copySessionForDay(patched.activeProgramSession, day.dayId),
    activeTemplateSession: copySessionForDay(patched.activeTemplateSession, day.dayId),
    exercises: 'exercises' in patch ? sortLoggedSets([...(patch.exercises ?? [])]) : day.exercises,
    muscleScoresV2: day.muscleScoresV2,
    v2Sets: day.v2Sets,
  }
  return putDay(state, next, options)
}

/**
 * The day may show what the backend doesn't have, or lack what it has. So its sets count as older than any of the backend's,
 * and the next download for offline use reads them again, also after a restart.
 */
export function distrustDay(state: TrainingLogState, dayId: DayIdInput): void {
  applyDayPatch(state, dayId, { detailRevision: 0 }, { historyChanged: false })
}

function hasSameFields(first: object, second: object): boolean {
  const fields = Object.entries(first)
  return (
    fields.length === Object.keys(second).length &&
    fields.every(([name, value]) => Object.is(value, Reflect.get(second, name)))
  )
}

/**
 * Lets `edit` change a copy of the day and of its sets in place, and puts that copy in the day's place.
 * A set that it left alone stays the same record, so only the rows that changed are drawn again.
 */
export function editDay(
  state: TrainingLogState,
  dayId: DayIdInput,
  edit: (draft: TrainingDay) => void,
  options?: DayChangeOptions,
): TrainingDay | null {
  const day = getDayById(state, dayId)
  if (!day) return null
  const originals = new Map(day.exercises.map((set): [LoggedSet, LoggedSet] => [{ ...set }, set]))
  const draft = { ...day, exercises: [...originals.keys()] }
  edit(draft)
  const sets = draft.exercises.map((set) => {
    const original = originals.get(set)
    return original && hasSameFields(original, set) ? original : set
  })
  return putDay(state, { ...draft, exercises: sets.sort(compareLoggedSets) }, options)
}

/** Numbers the day's sets of a drill 1, 2, 3 … in their present order. */
export function renumberDrillSetsForDay(state: TrainingLogState, dayId: DayIdInput, drillId: number): void {
  editDay(state, dayId, (day) => {
    day.exercises = renumberDrillSets(day.exercises, drillId)
  })
}
