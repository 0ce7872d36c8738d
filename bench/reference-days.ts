import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'

// As large as the reference history, but made in a moment: the days hold no more than the stores read.
export const dayCount = 1500
export const setCount = 20_000
export const drillCount = 500
/** A lifter keeps coming back to a few drills, and theirs are the long lists. */
export const stapleCount = 6

export function referenceDay(age: number): TrainingDay {
  const dayId = `day-${age}`
  const date = shiftIsoDate('2026-03-29', -age)
  const exercises = Array.from({ length: Math.ceil((setCount - age) / dayCount) }, (_, place) => {
    const slot = Math.floor(place / 3)
    return daySet({
      id: `set-${age}-${place}`,
      dayId,
      date,
      drillId: 1 + ((age * 3 + slot) % (slot < 2 ? stapleCount : drillCount)),
      setNumber: 1 + (place % 3),
      registered: `${date}T10:${10 + place}:00.000Z`,
    })
  })
  // Through JSON, as days come from the cache and the backend.
  return detailedDay({ dayId, date, exercises: plainCopy(exercises) })
}
