/*
 * Gives the range of each body number; in 2025, for example, a birth year runs from 1920 to 2015.
 */
import { heightRange } from '@/domain/profile/height-range'
import type { NumberRange } from '@/ui/numbers/number-range'

const youngestAge = 10

export type BodyNumber = 'birthYear' | 'height'

export const bodyNumberRange = (row: BodyNumber, currentYear: number): NumberRange =>
  row === 'height' ? heightRange : [1920, currentYear - youngestAge]
