/** Every tracking type but weight and repetitions, by the key that addresses and summaries use. */
export const activityCategoryUnitIds = { cardio: 2, carry: 3, repetitions: 4, static: 5, timedRepetitions: 6 } as const

export type ActivityCategoryKey = keyof typeof activityCategoryUnitIds

export function isActivityCategoryKey(value: unknown): value is ActivityCategoryKey {
  return typeof value === 'string' && Object.hasOwn(activityCategoryUnitIds, value)
}
