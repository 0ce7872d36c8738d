import { isPresent } from '@/domain/basics/lists'
import { isDeletableEmptyDay } from '@/domain/training-days/active-workout-policy'
import { lastActivityMs } from '@/domain/training-days/lifecycle/day-windows'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { keptNote } from '@/services/cache/kept-text'
import { dayNoteId } from '@/services/day-ids'
import { type DayIdInput, getDayById } from '../store/day-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { typedSetsOf } from '../store/typed-sets'
import { isLastDayMadeHere } from './day-creation'
import { apiDeleteDay } from './day-removal'
import { apiUpdateDay } from './day-update'

export interface EmptyDayOptions {
  /** Also deletes a live draft, which may have been opened just now. */
  discardEmptyLiveDrafts?: boolean
}

export interface DeleteEmptyDaysOptions extends EmptyDayOptions {
  excludeDayIds?: readonly DayIdInput[]
  /** Starts every deletion at once and waits for none. */
  background?: boolean
  onBackgroundError?: (error: unknown) => void
}

/** Whether the day was deleted. The backend keeps it all the same when another device has filled it meanwhile. */
export async function deleteDayIfEmpty(
  state: TrainingLogState,
  dayId: DayIdInput,
  { discardEmptyLiveDrafts }: EmptyDayOptions = {},
): Promise<boolean> {
  const day = getDayById(state, dayId)
  if (!day || !isDeletableEmptyDay(day, discardEmptyLiveDrafts) || typedSetsOf(day).length > 0) return false
  // The app died while it was typed.
  const typed = keptNote(dayNoteId(day.dayId))
  const note = typed.read()?.trim()
  if (note) {
    await apiUpdateDay(state, { dayId: day.dayId, note })
    typed.forget()
    return false
  }
  await apiDeleteDay(state, day.dayId, { onlyIfEmpty: true })
  return true
}

const hourMs = 3_600_000

/** On another device somebody may be choosing the exercises, or typing the first sets. */
function mayBeInUseElsewhere(day: TrainingDay): boolean {
  return !day.closedAt && !isLastDayMadeHere(day.dayId) && Date.now() - (lastActivityMs(day) ?? 0) < hourMs
}

/** Deletes the days that hold nothing, so that abandoned starts don't pile up in the log. */
export async function deleteEmptyDays(state: TrainingLogState, options: DeleteEmptyDaysOptions = {}): Promise<void> {
  const { excludeDayIds = [], discardEmptyLiveDrafts, background, onBackgroundError } = options
  const excluded = new Set(excludeDayIds.filter(isPresent).map(String))
  const emptyDays = state.days.filter(
    (day) =>
      day.exercises.length === 0 &&
      !excluded.has(day.dayId) &&
      isDeletableEmptyDay(day, discardEmptyLiveDrafts) &&
      !mayBeInUseElsewhere(day),
  )
  const isSameLog = captureLogGeneration(state)
  for (const { dayId } of emptyDays) {
    if (!isSameLog()) return
    const deletion = deleteDayIfEmpty(state, dayId, options)
    if (background) deletion.catch((error: unknown) => onBackgroundError?.(error))
    else await deletion
  }
}
