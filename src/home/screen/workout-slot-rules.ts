/*
 * Two yes-or-no checks over data that is passed in: whether a program day ended within the last 16
 * hours, and whether a big muscle is uninjured and ready to train. Neither reads a clock or a
 * store, so the caller supplies the time and the recovery summary.
 */
import { millisecondsPerHour } from '@/domain/basics/calendar-dates'
import { isOneOf } from '@/domain/basics/unknown-values'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { RecoverySummary } from '@/domain/muscles/recovery'
import { isReadyToTrain } from '@/domain/muscles/recovery-overview'
import { toEpochMs } from '@/domain/time/timestamps'
import type { TrainingDay } from '@/domain/training-days/training-day'

const recentProgramSessionMs = 16 * millisecondsPerHour
const homeReadinessMuscleKeys = ['bryst', 'ovreRygg', 'lats', 'rompe', 'fremreLar', 'bakreLar'] as const

export function hasRecentProgramSession(programDays: readonly TrainingDay[], nowMs: number): boolean {
  return programDays.some(({ endedAt }) => {
    const endMs = toEpochMs(endedAt)
    // An end exactly 16 hours ago still counts as recent; one that converts to null or lies after
    // nowMs does not.
    return endMs !== null && endMs <= nowMs && nowMs - endMs <= recentProgramSessionMs
  })
}

/** A workout is only suggested while one of the big muscles can take it. */
export function hasRestedBigMuscle(
  muscleGroups: readonly MuscleGroupRecord[],
  summary: RecoverySummary | null,
  injuredGroupIds: readonly number[],
): boolean {
  // A muscle without an entry, or a null summary, is judged as not_trained.
  return muscleGroups.some(
    ({ id, muscleKey }) =>
      isOneOf(homeReadinessMuscleKeys, muscleKey) &&
      !injuredGroupIds.includes(id) &&
      isReadyToTrain(summary?.muscles[muscleKey]?.status ?? 'not_trained'),
  )
}
