import { compareText } from '@/domain/basics/lists'
import {
  isNonEmptyText,
  isOneOf,
  isRecord,
  listOrEmpty,
  parseJsonOrNull,
  positiveWholeOrNull,
  recordOrEmpty,
} from '@/domain/basics/unknown-values'
import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import { isClockInUse, isDraftLogged, isTypedSetDone, type TypedSet } from '@/domain/sets/typed-set'
import { daySetCount } from '@/domain/training-days/day-content'
import { dayDrillIds } from '@/domain/training-days/open-workout'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { listLocalCacheKeys, readLocalCacheValue } from '@/services/cache/local-cache'
import { saveTypedRecord } from '@/services/cache/typed-records'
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
  updatedAt: string
}

const isTypedSet = (value: unknown): value is TypedDaySet =>
  isRecord(value) && isNonEmptyText(value.draftId) && Array.isArray(value.confirmedFields)

interface LoggerRecord extends Record<string, unknown> {
  storageKey: string
}

function loggerRecordsOf(day: TrainingDay): LoggerRecord[] {
  const dayId = firstDayId(day.dayId)
  return listLocalCacheKeys()
    .filter((key) => key.startsWith(typedSetsKeyPrefix))
    .flatMap((storageKey) => {
      const text = readLocalCacheValue(storageKey)
      // Most records are of other days, and need not be parsed.
      const record = text?.includes(dayId) ? recordOrEmpty(parseJsonOrNull(text)) : {}
      return record.dayId === dayId ? [{ ...record, storageKey }] : []
    })
}

function typedSetsIn({ drillId, drafts }: Record<string, unknown>, drillIds: readonly number[]): TypedDaySet[] {
  if (!isOneOf(drillIds, drillId)) return []
  return listOrEmpty(drafts)
    .filter(isTypedSet)
    .map((set) => ({ ...set, drillId }))
}

/** The sets of the day that were begun and are not logged, in the order in which they were begun. Not reactive. */
export function typedSetsOf(day: TrainingDay): TypedDaySet[] {
  const drillIds = dayDrillIds(day)
  return loggerRecordsOf(day)
    .flatMap((record) => typedSetsIn(record, drillIds))
    .filter((set) => (set.confirmedFields.length > 0 || isClockInUse(set)) && !isDraftLogged(set, day.exercises))
    .sort((first, second) => compareText(first.createdAt, second.createdAt))
}

/** Where the sets lie that were begun for the drill: a change of its plan while its page is closed leaves them behind. */
export function typedSetKeysOf(day: TrainingDay, drillId: number): string[] {
  return loggerRecordsOf(day)
    .filter((record) => typedSetsIn(record, [drillId]).length > 0)
    .flatMap(({ contextKey }) => (isNonEmptyText(contextKey) ? contextKey : []))
}

/** The newest record of each drill that was opened on the day. */
function latestRecordsOf(day: TrainingDay): Map<unknown, LoggerRecord> {
  const records = loggerRecordsOf(day).sort((first, second) => Number(first.savedAt) - Number(second.savedAt))
  return new Map(records.map((record) => [record.drillId, record]))
}

/** The work sets that the drill's page has asked for. The plan of a free workout is worked out there, and stored nowhere. */
export function askedWorkSetCount(day: TrainingDay, drillId: number): number | null {
  const latest = latestRecordsOf(day).get(drillId)
  return positiveWholeOrNull(latest?.workSetCountOverride ?? latest?.plannedWorkSetCount)
}

type CountedExercise = Pick<PlannedExerciseInstance, 'drillId' | 'sets' | 'carriedCompletedWorkSetCount'>

/** Whoever takes sets away on an exercise's page has done it with the others. The plan itself keeps its number. */
export function withOwnSetCounts<Exercise extends CountedExercise>(
  exercises: readonly Exercise[],
  day: TrainingDay,
): Exercise[] {
  if (exercises.length === 0) return []
  const records = latestRecordsOf(day)
  return exercises.map((exercise) => {
    const ownCount = positiveWholeOrNull(records.get(exercise.drillId)?.workSetCountOverride)
    if (ownCount === null) return exercise
    return { ...exercise, sets: Math.min(exercise.sets, exercise.carriedCompletedWorkSetCount + ownCount) }
  })
}

/** Once the plan has changed, the lifter's own number of sets would bring back those that went on to another drill. */
export function forgetOwnWorkSetCounts(day: TrainingDay, drillIds: readonly number[]): void {
  for (const { storageKey, ...record } of loggerRecordsOf(day)) {
    if (isOneOf(drillIds, record.drillId)) saveTypedRecord(storageKey, { ...record, workSetCountOverride: null })
  }
}

/** Whether something was done in the workout, logged or not. */
export function isWorkoutBegun(day: TrainingDay): boolean {
  return daySetCount(day) > 0 || (!day.closedAt && typedSetsOf(day).length > 0)
}

/** Sets that the lifter has been led to once. Whoever then goes on means to leave them. */
const pointedOutDraftIds = new Set<string>()

/** The exercise of the first set that was done and not logged, among these exercises. Gives each such set once. */
export function pointOutForgottenSet(day: TrainingDay, drillIds = dayDrillIds(day)): number | null {
  const forgotten = typedSetsOf(day).find(
    (set) => isTypedSetDone(set) && drillIds.includes(set.drillId) && !pointedOutDraftIds.has(set.draftId),
  )
  if (!forgotten) return null
  pointedOutDraftIds.add(forgotten.draftId)
  return forgotten.drillId
}
