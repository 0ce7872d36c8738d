import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { isWeighingOfDay, newestMetricFirst } from '@/domain/health/metric-list'
import { buildTrainingBodyweightMetric, trainingBodyweightTime } from '@/domain/health/training-bodyweight'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { PendingDayMutation } from '../queues/queue-entries'

type DaysById = ReadonlyMap<string, TrainingDay>

const registrationTimesOf = (day: TrainingDay | undefined) => day?.exercises.map((set) => set.registered) ?? []

function weighingIn(queued: PendingDayMutation) {
  if (queued.kind !== 'update') return null
  const { ownWeight, bodyweightRegistration: registration } = queued.payload
  return ownWeight && registration ? { dayId: queued.dayId, ownWeight, registration } : null
}

/** Whether an update of the day is still to bring the backend its weighing, or a correction of it. */
export function isWeighingQueued(dayQueue: readonly PendingDayMutation[], dayId: string): boolean {
  return dayQueue.some((queued) => weighingIn(queued)?.dayId === dayId)
}

function withQueuedWeighing(entries: readonly BodyMetricEntry[], queued: PendingDayMutation, days: DaysById) {
  const queuedWeighing = weighingIn(queued)
  if (!queuedWeighing) return entries
  const { dayId } = queuedWeighing
  const day = days.get(dayId)
  const weighing = buildTrainingBodyweightMetric({
    ...queuedWeighing,
    startedAt: day?.startedAt,
    registeredAts: registrationTimesOf(day),
    previous: entries.find((entry) => isWeighingOfDay(entry, dayId)),
  })
  return [...entries.filter((entry) => entry.id !== dayId && !isWeighingOfDay(entry, dayId)), weighing]
}

function datedByWorkout(entry: BodyMetricEntry, days: DaysById): BodyMetricEntry {
  const day = days.get(entry.contextDayId ?? '')
  if (!day) return entry
  const measuredAt = trainingBodyweightTime(day.startedAt, registrationTimesOf(day), entry.measuredAt)
  return measuredAt === entry.measuredAt ? entry : { ...entry, measuredAt }
}

/**
 * The body weights as they are shown: with the weighings of queued day updates, dated by their workouts. Given and returned
 * newest first, and the same list where nothing differs.
 */
export function overlayTrainingBodyweights(
  bodyweights: readonly BodyMetricEntry[],
  dayQueue: readonly PendingDayMutation[],
  days: DaysById,
): readonly BodyMetricEntry[] {
  const entries = dayQueue.reduce((list, queued) => withQueuedWeighing(list, queued, days), bodyweights)
  const dated = entries.map((entry) => datedByWorkout(entry, days))
  const isUnchanged = entries === bodyweights && dated.every((entry, position) => entry === bodyweights[position])
  return isUnchanged ? bodyweights : newestMetricFirst(dated)
}
