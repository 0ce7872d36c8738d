import type { BodyMetricEntry } from '@/domain/health/body-metric'
import {
  type FormerWeighing,
  isSameBodyweight,
  type WeighedWorkout,
  weightsWithout,
} from '@/domain/health/copied-weights'
import type { FiguredDay } from '@/domain/training-days/training-day'
import type { LoadValue } from '@/domain/units/load-value'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import {
  readBodyMetric,
  readBodyMetricHistory,
  readTrainingBodyweight,
  removeBodyMetric,
  storeBodyMetric,
} from '../../account/health/body-metric-store'
import { readProfile, storeProfile } from '../../account/profile/profile-store'
import type { Change, UserScope } from '../../calls/user-scope'
import { saveDayFields } from '../save-day'
import { setsAtWeight } from '../sets/set-entries'
import { requireStoredDay } from '../store/day-store'

const readWeighings = (scope: UserScope) => readBodyMetricHistory(scope, 'bodyweight')

function readWorkouts({ db, userId }: UserScope): WeighedWorkout[] {
  return db.records(
    `select json_object(
       'dayId', id, 'startedAt', started_at,
       'registered', record ->> 'registered', 'ownWeight', json(record -> 'ownWeight')
     ) as record
     from days where user_id = ? and state in ('kept', 'cleared')`,
    userId,
  )
}

function weighWorkout(change: Change, dayId: string, ownWeight: LoadValue): void {
  const stored = requireStoredDay(change, dayId)
  const exercises = setsAtWeight(stored.day.exercises, ownWeight, readUserCatalogue(change).drillsById)
  saveDayFields(change, stored, { ownWeight, exercises })
}

const readFormers = ({ db, userId }: UserScope) =>
  db.records<FormerWeighing>('select record from former_weighings where user_id = ?', userId)

function replaceCopies(change: Change, former: FormerWeighing): void {
  const profile = readProfile(change)
  const instead = weightsWithout(former, readWeighings(change), readWorkouts(change), profile?.ownWeight)
  if (profile && instead.profileWeight) storeProfile(change, { ...profile, ownWeight: instead.profileWeight })
  for (const { dayId, ownWeight } of instead.workouts) weighWorkout(change, dayId, ownWeight)
}

function followFormerWeighing(change: Change, { id, value, measuredAt, createdAt, contextDayId }: BodyMetricEntry) {
  const former: FormerWeighing = { value, measuredAt, createdAt, contextDayId }
  change.db.run('insert or replace into former_weighings values (?, ?, ?)', change.userId, id, JSON.stringify(former))
  replaceCopies(change, former)
}

/**
 * To be called after a weighing was logged. While there was none at all, workouts have kept a deleted one for want of a
 * better.
 */
export function followFirstWeighing(change: Change): void {
  const isFirst = readBodyMetricHistory(change, 'bodyweight', 2).length === 1
  if (isFirst) for (const former of readFormers(change)) replaceCopies(change, former)
}

/** Stores the measurement, or deletes it without an `entry`. Whatever has copied the weight that it had follows. */
export function changeBodyMetric(change: Change, id: string, entry: BodyMetricEntry | null): void {
  const weighedDayId = entry?.metricKey === 'bodyweight' ? entry.contextDayId : null
  const former = (weighedDayId && readTrainingBodyweight(change, weighedDayId)) || readBodyMetric(change, id)
  if (entry) storeBodyMetric(change, entry)
  else removeBodyMetric(change, id)
  if (former?.metricKey === 'bodyweight' && !isSameBodyweight(former.value, entry?.value))
    followFormerWeighing(change, former)
}

/** A new workout at the weight that it should have, though its device had yet to hear of a deletion or correction. */
export function atPresentWeight(change: Change, day: FiguredDay): FiguredDay {
  const isCopied = (weight: unknown) => isSameBodyweight(weight, day.ownWeight)
  if (isCopied(readProfile(change)?.ownWeight)) return day
  const formers = readFormers(change).filter(({ value }) => isCopied(value))
  if (formers.length === 0) return day
  const [weighings, workouts] = [readWeighings(change), [day, ...readWorkouts(change)]]
  const instead = formers
    .flatMap((former) => weightsWithout(former, weighings, workouts, null).workouts)
    .find(({ dayId }) => dayId === day.dayId)
  return instead ? { ...day, ownWeight: instead.ownWeight } : day
}
