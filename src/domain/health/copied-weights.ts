import type { TrainingDay } from '../training-days/training-day'
import { normalizeBodyweightKg, roundedOwnWeight } from '../units/body-weight'
import type { LoadValue } from '../units/load-value'
import type { BodyMetricEntry } from './body-metric'

/** A weighing as it stood before the lifter deleted or corrected it. */
export type FormerWeighing = Pick<BodyMetricEntry, 'value' | 'measuredAt' | 'createdAt' | 'contextDayId'>

export type WeighedWorkout = Pick<TrainingDay, 'dayId' | 'registered' | 'startedAt' | 'ownWeight'>

const timeOf = (time: string) => Date.parse(time) || 0
const startOf = ({ startedAt, registered }: WeighedWorkout) => timeOf(startedAt ?? registered)

export function isSameBodyweight(first: unknown, second: unknown): boolean {
  const kg = normalizeBodyweightKg(first)
  return kg !== null && kg === normalizeBodyweightKg(second)
}

/**
 * Every workout, and the profile, copies the lifter's weight as it was when it began. So a mistyped one lives on in them
 * once it is deleted or corrected. This gives what they weigh instead: the weighing before it, else the last workout
 * before it. Where neither is known, the weight stays. `weighings` are those that are left, newest first.
 */
export function weightsWithout(
  former: FormerWeighing,
  weighings: readonly BodyMetricEntry[],
  workouts: readonly WeighedWorkout[],
  profileWeight: LoadValue | null | undefined,
): { profileWeight: LoadValue | null; workouts: { dayId: string; ownWeight: LoadValue }[] } {
  // One that is dated ahead counts from when it was entered.
  const formerMs = Math.min(timeOf(former.measuredAt), timeOf(former.createdAt))
  const weighedDayIds = new Set(weighings.map(({ contextDayId }) => contextDayId))
  const isCopy = (workout: WeighedWorkout) =>
    isSameBodyweight(workout.ownWeight, former.value) &&
    !weighedDayIds.has(workout.dayId) &&
    (workout.dayId === former.contextDayId || timeOf(workout.registered) >= formerMs)
  const lastWorkoutBefore = workouts
    .filter((workout) => startOf(workout) < formerMs && !isCopy(workout))
    .reduce<WeighedWorkout | null>(
      (last, workout) => (last && startOf(last) >= startOf(workout) ? last : workout),
      null,
    )

  const weighedBy = (timeMs: number) => weighings.find(({ measuredAt }) => timeOf(measuredAt) <= timeMs)?.value
  const insteadAt = (timeMs: number) =>
    roundedOwnWeight(
      weighedBy(timeMs) ?? weighedBy(formerMs) ?? lastWorkoutBefore?.ownWeight ?? weighings.at(-1)?.value ?? null,
    )
  return {
    profileWeight: isSameBodyweight(profileWeight, former.value) ? insteadAt(Number.POSITIVE_INFINITY) : null,
    workouts: workouts.filter(isCopy).flatMap((workout) => {
      const ownWeight = insteadAt(startOf(workout))
      return ownWeight && !isSameBodyweight(ownWeight, workout.ownWeight) ? { dayId: workout.dayId, ownWeight } : []
    }),
  }
}
