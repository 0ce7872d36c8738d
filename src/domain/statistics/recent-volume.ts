import { shiftIsoDate } from '../basics/calendar-dates'
import { sumOf } from '../basics/numbers'
import { setLiftedKg } from '../sets/volume/lifted-volume'
import type { TrainingDay } from '../training-days/training-day'

const windowDays = 14

// The backend's sum lacks the sets that are still queued, so it speaks only for a day whose sets are not on the device.
const liftedKgOf = ({ detailLoaded, exercises, cardMetrics }: TrainingDay) =>
  detailLoaded ? sumOf(exercises, setLiftedKg) : (cardMetrics?.totalLoadKg ?? 0)

/** What was lifted in the 14 days that end with `today`, and in how many workouts. A run is none of them. */
export function recentVolume(days: readonly TrainingDay[], today: string): { liftedKg: number; workoutCount: number } {
  const firstDate = shiftIsoDate(today, 1 - windowDays)
  const volumes = days.filter(({ date }) => date >= firstDate && date <= today).map(liftedKgOf)
  return { liftedKg: sumOf(volumes, (kg) => kg), workoutCount: volumes.filter((kg) => kg > 0).length }
}
