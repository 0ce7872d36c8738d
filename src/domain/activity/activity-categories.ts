import { repsOnly, repsTime, timeDistance, timeOnly, weightDistanceTime } from '../units/unit-ids'

/** Every tracking type but weight and repetitions, by the key that addresses and summaries use. */
export const activityCategoryUnitIds = {
  cardio: timeDistance,
  carry: weightDistanceTime,
  repetitions: repsOnly,
  static: timeOnly,
  timedRepetitions: repsTime,
} as const

export type ActivityCategoryKey = keyof typeof activityCategoryUnitIds

export function isActivityCategoryKey(value: unknown): value is ActivityCategoryKey {
  return typeof value === 'string' && Object.hasOwn(activityCategoryUnitIds, value)
}
