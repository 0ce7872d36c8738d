import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'

const earliestBirthYear = 1920
const youngestAge = 10
const shortestCm = 100
const tallestCm = 230

export type BodyNumber = 'birthYear' | 'height'

/** What an entered number is saved as; null when there is nothing to save. */
export const savedBodyNumber: Record<BodyNumber, (entry: number | null, currentYear: number) => number | null> = {
  birthYear: (entry, currentYear) =>
    entry === null ? null : clamp(Math.round(entry), earliestBirthYear, currentYear - youngestAge),
  height: (entry) => (isPositiveNumber(entry) ? clamp(Math.round(entry), shortestCm, tallestCm) : null),
}
