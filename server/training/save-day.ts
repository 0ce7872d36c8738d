import { isDeepStrictEqual } from 'node:util'
import { distinct, distinctBy } from '@/domain/basics/lists'
import { trainingBodyweightTime } from '@/domain/health/training-bodyweight'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { buildDaySummary } from '@/domain/summary/build-day-summary'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { programLinkedDayOf } from '@/planning/programs/linked-day'
import { readTrainingBodyweight, storeBodyMetric } from '../account/health/body-metric-store'
import type { Change } from '../calls/user-scope'
import { withComparisons } from './figures/day-comparisons'
import { readScoringContext, withScores } from './figures/day-scores'
import { earlierTrainingOf } from './figures/earlier-training'
import { refreshLaterDays } from './figures/later-days'
import { partsAfter } from './store/day-parts'
import { positionOf } from './store/day-position'
import { buryDay, readStoredDay, type StoredDay, writeDayRow } from './store/day-store'
import { removeDrillDay, writeDrillDay } from './store/drill-days'
import { rebuildDrillRecords } from './store/drill-records'
import { burySet, writeSet } from './store/set-store'

const drillIdsOf = (rows: readonly { drillId: number }[]) => distinct(rows.map((row) => row.drillId))

function withFigures(change: Change, day: FiguredDay): FiguredDay {
  const { date, ownWeight } = day
  const exercises = sortLoggedSets(day.exercises.map((set) => ({ ...set, date, ownWeight })))
  const context = readScoringContext(change)
  const earlier = earlierTrainingOf(change, day)
  return withComparisons(withScores({ ...day, exercises }, context, earlier), context, earlier)
}

/** Writes the sets that differ, and gives the drills that they belong or belonged to. */
function writeSets(change: Change, before: FiguredDay, after: FiguredDay): number[] {
  const position = positionOf(after)
  const hasMoved = position !== positionOf(before)
  const beforeById = new Map(before.exercises.map((set) => [set.id, set]))
  const written = after.exercises.filter((set) => hasMoved || !isDeepStrictEqual(set, beforeById.get(set.id)))
  const removed = before.exercises.filter((set) => !after.exercises.some(({ id }) => id === set.id))
  for (const set of written) writeSet(change, set, position)
  for (const set of removed) burySet(change, set.id)
  return drillIdsOf([...written, ...removed, ...written.flatMap((set) => beforeById.get(set.id) ?? [])])
}

function followSets(change: Change, before: FiguredDay, after: FiguredDay): void {
  const drillIds = writeSets(change, before, after)
  for (const drillId of drillIds) {
    removeDrillDay(change, before, drillId)
    writeDrillDay(change, after, drillId)
    rebuildDrillRecords(change, drillId)
  }
  if (drillIds.length > 0) refreshLaterDays(change, distinctBy([before, after], positionOf), drillIds)
}

/** The weighing at a workout counts as made at its start, wherever that moves. */
function redateWeighing(change: Change, day: FiguredDay): void {
  const weighing = readTrainingBodyweight(change, day.dayId)
  if (!weighing) return
  const measuredAt = trainingBodyweightTime(
    day.startedAt,
    day.exercises.map((set) => set.registered),
    weighing.measuredAt,
  )
  if (measuredAt !== weighing.measuredAt) storeBodyMetric(change, { ...weighing, measuredAt })
}

/** A program's start history is made of its days, and travels with the plans. */
function followStartHistory(change: Change, before: StoredDay | null, after: StoredDay | null): void {
  const entryOf = (stored: StoredDay | null) => (stored?.state === 'kept' ? programLinkedDayOf(stored.day) : null)
  if (!isDeepStrictEqual(entryOf(before), entryOf(after))) change.revise('planning')
}

/**
 * The one way in which a day is written: with its figures, and with everything that is derived from it.
 * The day is scored anew when `after` has another list of sets or another place in the log.
 */
export function saveDay(change: Change, before: StoredDay | null, after: StoredDay): FiguredDay {
  const previous = before?.day ?? after.day
  const hasMoved = positionOf(previous) !== positionOf(after.day)
  const needsScoring = hasMoved || after.day.exercises !== previous.exercises
  // Else a day that moves forward would find itself among the days before it.
  if (hasMoved) vacate(change, previous)

  const figured = needsScoring ? withFigures(change, after.day) : after.day
  const day = { ...figured, revision: change.revise('training'), daySummary: buildDaySummary(figured, change.nowMs) }
  writeDayRow(change, { ...after, day })
  if (needsScoring) followSets(change, previous, day)
  if (day.startedAt !== previous.startedAt) redateWeighing(change, day)
  followStartHistory(change, before, { ...after, day })
  return day
}

function vacate(change: Change, day: FiguredDay): void {
  buryDay(change, day.dayId)
  for (const set of day.exercises) burySet(change, set.id)
  for (const drillId of drillIdsOf(day.exercises)) removeDrillDay(change, day, drillId)
}

/** Changes fields of the day itself, and what `others` has of the record around it. */
export function saveDayFields(
  change: Change,
  stored: StoredDay,
  fields: Partial<FiguredDay>,
  others: Partial<StoredDay> = {},
): FiguredDay {
  const partRevisions = partsAfter(stored.partRevisions, stored.day, fields, change.revise('training'))
  return saveDay(change, stored, { ...stored, ...others, day: { ...stored.day, ...fields }, partRevisions })
}

/** For good, with its sets. Its weighing stays: that was the lifter's weight all the same. */
export function deleteDay(change: Change, dayId: string): void {
  const stored = readStoredDay(change, dayId)
  buryDay(change, dayId)
  if (!stored) return
  followSets(change, stored.day, { ...stored.day, exercises: [] })
  followStartHistory(change, stored, null)
}
