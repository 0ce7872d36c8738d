import { compareText } from '@/domain/basics/lists'
import {
  isNonEmptyText,
  isOneOf,
  isRecord,
  listOrEmpty,
  parseJsonOrNull,
  recordOrEmpty,
} from '@/domain/basics/unknown-values'
import { isClockInUse, isDraftLogged, isTypedSetDone, type TypedSet } from '@/domain/sets/typed-set'
import { daySetCount } from '@/domain/training-days/day-content'
import { dayDrillIds } from '@/domain/training-days/open-workout'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { listLocalCacheKeys, readLocalCacheValue } from '@/services/cache/local-cache'
import { firstDayId } from '@/services/day-ids'

// The set logger keeps what is typed for an exercise under a key that only the exercise's prescription gives. So whoever
// asks for a day's sets looks through the records, which name their day.

/** The keys of those records start with it. */
export const typedSetsKeyPrefix = 'set-logger-state:'

export interface TypedDaySet extends TypedSet {
  drillId: number
  confirmedFields: readonly string[]
  /** Added in the set editor of a live day. */
  editorOnly?: true
  createdAt: string
}

const isTypedSet = (value: unknown): value is TypedDaySet =>
  isRecord(value) && isNonEmptyText(value.draftId) && Array.isArray(value.confirmedFields)

function typedSetsIn(text: string | null, dayId: string, drillIds: readonly number[]): TypedDaySet[] {
  // Most records are of other days, and need not be parsed.
  if (!text?.includes(dayId)) return []
  const record = recordOrEmpty(parseJsonOrNull(text))
  const { drillId, drafts } = record
  if (record.dayId !== dayId || !isOneOf(drillIds, drillId)) return []
  return listOrEmpty(drafts)
    .filter(isTypedSet)
    .map((set) => ({ ...set, drillId }))
}

/** The sets of the day that were begun and are not logged, in the order in which they were begun. Not reactive. */
export function typedSetsOf(day: TrainingDay): TypedDaySet[] {
  const [dayId, drillIds] = [firstDayId(day.dayId), dayDrillIds(day)]
  return listLocalCacheKeys()
    .filter((key) => key.startsWith(typedSetsKeyPrefix))
    .flatMap((key) => typedSetsIn(readLocalCacheValue(key), dayId, drillIds))
    .filter((set) => (set.confirmedFields.length > 0 || isClockInUse(set)) && !isDraftLogged(set, day.exercises))
    .sort((first, second) => compareText(first.createdAt, second.createdAt))
}

/** Whether something was done in the workout, logged or not. */
export function isWorkoutBegun(day: TrainingDay): boolean {
  return daySetCount(day) > 0 || (!day.closedAt && typedSetsOf(day).length > 0)
}

/** Sets that the lifter has been led to once. Whoever then ends the workout means to leave them. */
const pointedOutDraftIds = new Set<string>()

/** The exercise of the first set that was done and not logged. Gives each such set once. */
export function pointOutForgottenSet(day: TrainingDay): number | null {
  const forgotten = typedSetsOf(day).find((set) => isTypedSetDone(set) && !pointedOutDraftIds.has(set.draftId))
  if (!forgotten) return null
  pointedOutDraftIds.add(forgotten.draftId)
  return forgotten.drillId
}
