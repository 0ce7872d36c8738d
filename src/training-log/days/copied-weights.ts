import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { isSameBodyweight, weightsWithout } from '@/domain/health/copied-weights'
import { toLoadValue } from '@/domain/units/load-value'
import { applyLocalProfileOwnWeight } from '../profile/apply-profile'
import type { PendingBodyMetricMutation } from '../queues/metric-queue'
import type { TrainingLogState } from '../store/training-log-state'
import { patchWeighedDay } from './apply-day-update'
import { isWeighingQueued, overlayTrainingBodyweights } from './training-bodyweights'

/** The measurement as it stood before the queued change; of a new one, also as it was edited since. */
function formersOf(queued: PendingBodyMetricMutation): BodyMetricEntry[] {
  if (queued.kind !== 'save') return [queued.previousEntry]
  const { optimisticEntry, payload } = queued
  return [{ ...optimisticEntry, value: payload.value }, optimisticEntry]
}

/**
 * Takes the weights that unsent changes have deleted or corrected out of the profile, and out of the workouts that have
 * copied them. The backend does the same once it hears of the changes, so nothing is queued for the workouts. `taken` was
 * deleted before it was ever sent.
 */
export function followChangedWeighings(state: TrainingLogState, taken?: BodyMetricEntry): void {
  // The right weight may be that of a workout which is still to be read.
  if (state.unreadDayIds.length > 0) return
  const { pendingDayMutations: dayQueue, pendingBodyMetricMutations: metricQueue } = state
  const confirmed = state.bodyMetrics.filter(({ metricKey }) => metricKey === 'bodyweight')
  const weighings = overlayTrainingBodyweights(confirmed, dayQueue, state.dayById)
  const formers = [
    ...[...metricQueue.flatMap(formersOf), ...(taken ? [taken] : [])].filter(
      ({ metricKey }) => metricKey === 'bodyweight',
    ),
    ...confirmed.filter(({ contextDayId }) => contextDayId && isWeighingQueued(dayQueue, contextDayId)),
  ]
  for (const former of formers) {
    const holds = weighings.some(({ id, value }) => id === former.id && isSameBodyweight(value, former.value))
    if (holds) continue
    const instead = weightsWithout(former, weighings, state.days, toLoadValue(state.currentOwnWeight))
    if (instead.profileWeight) applyLocalProfileOwnWeight(state, instead.profileWeight)
    for (const { dayId, ownWeight } of instead.workouts) patchWeighedDay(state, dayId, { ownWeight })
  }
}
