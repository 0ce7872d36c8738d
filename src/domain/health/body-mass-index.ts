/**
 * Turns kilograms and centimetres into a body mass index and its band, where 18.5 is already
 * normal and 25 already above.
 */
type BodyMassBand = 'below' | 'normal' | 'above'

export interface BodyMassIndex {
  value: number
  band: BodyMassBand
}

const lowestNormal = 18.5
const lowestAbove = 25

function bandOf(value: number): BodyMassBand {
  if (value < lowestNormal) return 'below'
  return value < lowestAbove ? 'normal' : 'above'
}

/** Null while weight or height is missing. */
export function bodyMassIndex(kg: number | null, heightCm: number | null): BodyMassIndex | null {
  // Zero counts as missing too, which also keeps a zero height out of the division.
  if (!kg || !heightCm) return null
  const value = kg / (heightCm / 100) ** 2
  return { value, band: bandOf(value) }
}
