import * as v from 'valibot'
import { listExerciseProgress } from '@/domain/prescription/exercise-progress'
import { liftedKgInLastDays } from '@/domain/sets/volume/lifted-volume'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalLoadKg } from '@/domain/units/load-value'
import { readProfile } from '../../account/profile/profile-store'
import { defineRead } from '../../calls/define-call'
import { queryNumberShape } from '../../calls/shapes'
import { listDayIds } from '../store/day-lists'
import { endOfDate } from '../store/day-position'
import { requireDay } from '../store/day-store'
import { dateShape, queryFlagShape } from '../value-shapes'

const queryShape = v.object({
  includeSessions: v.optional(queryFlagShape, 'true'),
  includeLiftedVolume: v.optional(queryFlagShape, 'true'),
  includeProgress: v.optional(queryFlagShape, 'true'),
  referenceDate: v.optional(dateShape),
  progressPeriodDays: v.optional(v.pipe(queryNumberShape, v.maxValue(36_500))),
  progressStartDate: v.optional(dateShape),
  progressEndDate: v.optional(dateShape),
})

function progressOf(days: readonly TrainingDay[], query: v.InferOutput<typeof queryShape>, referenceDate: string) {
  const { progressStartDate: startDate, progressEndDate: endDate = referenceDate } = query
  const entries = days.flatMap((day) => day.exercises).map((set) => ({ ...set, totalWeightKg: totalLoadKg(set) }))
  return listExerciseProgress(entries, endDate, startDate ? { startDate, endDate } : query.progressPeriodDays)
}

/** The figures that the statistics screens compute on the device, by the same rules. */
export const fetchTrainingStats = defineRead(
  { method: 'GET', path: '/fetch_training_stats', input: queryShape },
  (call, query) => {
    const referenceDate =
      query.referenceDate ?? calendarDateInZone(call.nowMs, timeZoneOrDefault(readProfile(call)?.timeZone))
    const days = listDayIds(call, { before: endOfDate(referenceDate) }).dayIds.map((dayId) => requireDay(call, dayId))
    return {
      success: true,
      referenceDate,
      ...(query.includeSessions && {
        sessions: days.map(({ dayId, date, cardMetrics }) => ({ dayId, date, ...cardMetrics })),
      }),
      ...(query.includeLiftedVolume && { liftedKg: liftedKgInLastDays(days, referenceDate) }),
      ...(query.includeProgress && { progress: progressOf(days, query, referenceDate) }),
    }
  },
)
