import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { sumOf } from '@/domain/basics/numbers'
import { setLiftedKg } from '@/domain/sets/volume/lifted-volume'
import { dayHasContent } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'

const windowDays = 14

// The backend's sum lacks the sets that are still queued, so it speaks only for a day whose sets are not on the device.
const liftedKgOf = ({ detailLoaded, exercises, cardMetrics }: TrainingDay) =>
  detailLoaded ? sumOf(exercises, setLiftedKg) : (cardMetrics?.totalLoadKg ?? 0)

/** What was lifted in the 14 days that end with `today`, and in how many workouts. */
export function recentVolume(days: readonly TrainingDay[], today: string): { liftedKg: number; workoutCount: number } {
  const firstDate = shiftIsoDate(today, 1 - windowDays)
  const workouts = days.filter((day) => day.date >= firstDate && day.date <= today && dayHasContent(day))
  return { liftedKg: sumOf(workouts, liftedKgOf), workoutCount: workouts.length }
}
