import { compareDaysLatestFirst } from '@/domain/training-days/day-list-order'
import { contractLoadError } from '@/domain/training-days/day-load-error'
import { mergeTrainingDay } from '@/domain/training-days/merge-training-day'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { reapplyQueuedTraining } from '../days/queue-overlays'
import { refreshTovrikReadinessPatternRequirements } from '../profile/readiness'
import { installDays } from '../store/day-list'
import { outlivesRefresh } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { clearDayLoadError, recordDayLoadError } from './day-load-errors'

export interface MergeOptions {
  reapplyPendingMutations?: boolean
}

export interface IngestOptions {
  /** Adds to the held days instead of replacing them. */
  merge?: boolean
  buildIndexes?: boolean
}

/** The copies that keep the day contract, normalised. The others are recorded as load errors. */
export function validDaysOf(state: TrainingLogState, copies: readonly unknown[]): TrainingDay[] {
  return copies.flatMap((copy) => {
    try {
      return [normalizeTrainingDay(copy)]
    } catch (error) {
      recordDayLoadError(state, contractLoadError(copy, error))
      return []
    }
  })
}

/** The valid copies of a reply. A day that arrives sound has no load error any more. */
export function receiveDays(state: TrainingLogState, copies: readonly unknown[]): TrainingDay[] {
  const days = validDaysOf(state, copies)
  for (const day of days) clearDayLoadError(state, day.dayId)
  return days
}

/** One record for each day, latest first: later copies are merged onto the first by revision. */
function collapseById(state: TrainingLogState, days: readonly TrainingDay[]): TrainingDay[] {
  const byId = new Map<string, TrainingDay>()
  for (const day of days) {
    const stored = byId.get(day.dayId)
    try {
      byId.set(day.dayId, stored && stored !== day ? mergeTrainingDay(stored, day) : day)
    } catch (error) {
      recordDayLoadError(state, contractLoadError(day, error))
    }
  }
  return [...byId.values()].sort(compareDaysLatestFirst)
}

/** Lets the readiness learn from the sets of these days, as they are now held. */
export function refreshReadinessFrom(state: TrainingLogState, days: readonly TrainingDay[]): void {
  const held = new Set(days.flatMap((day) => state.dayById.get(day.dayId) ?? []))
  const detailed = [...held].filter((day) => day.detailLoaded)
  refreshTovrikReadinessPatternRequirements(state, undefined, detailed)
}

/** Merges normalised copies onto the held days. Queued changes are not laid over them. */
export function mergeDays(state: TrainingLogState, days: readonly TrainingDay[]): void {
  if (days.length > 0) installDays(state, collapseById(state, [...state.days, ...days]))
}

/** `mergeFetchedDays` for copies that are already normalised. */
export function takeOverDays(
  state: TrainingLogState,
  days: readonly TrainingDay[],
  { reapplyPendingMutations = true }: MergeOptions = {},
): void {
  if (days.length === 0) return
  mergeDays(state, days)
  if (reapplyPendingMutations) reapplyQueuedTraining(state)
  if (days.some((day) => day.detailLoaded)) refreshReadinessFrom(state, days)
}

/** Merges copies of days by revision. An invalid one is recorded and skipped. */
export function mergeFetchedDays(state: TrainingLogState, copies: readonly unknown[], options?: MergeOptions): void {
  takeOverDays(state, validDaysOf(state, copies), options)
}

export function mergeFetchedDay(state: TrainingLogState, copy: unknown): void {
  mergeFetchedDays(state, [copy])
}

/** `ingest` for copies that are already normalised. */
export function ingestDays(
  state: TrainingLogState,
  days: readonly TrainingDay[],
  { merge = false, buildIndexes = true }: IngestOptions = {},
): void {
  const kept = merge ? state.days : state.days.filter((day) => outlivesRefresh(state, day))
  installDays(state, collapseById(state, [...kept, ...days]), buildIndexes ? 'build' : 'drop')
  reapplyQueuedTraining(state)
}

/** Replaces or extends the day list with the result of a read. What the backend cannot know yet stays. */
export function ingest(state: TrainingLogState, copies: readonly unknown[], options?: IngestOptions): void {
  ingestDays(state, validDaysOf(state, copies), options)
}
