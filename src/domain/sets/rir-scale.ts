import { finiteOrNull, isFiniteNumber } from '../basics/unknown-values'

export interface RirOption {
  readonly id: 'warmup' | 'high-margin' | 'rir-4' | 'rir-3' | 'rir-2' | 'rir-1' | 'rir-0'
  readonly value: number
  readonly min: number
  readonly max: number
  readonly openEnded: boolean
}

export const warmupRir = 10
/** The same choice as a warm-up, for a set that counts. */
export const easiestWorkRir = 8
export const highMarginRir = 6
/** An easier set says too little about the maximum. */
export const maxTellingRir = 4

/** The choices for repetitions in reserve, easiest first. */
export const rirScale: readonly RirOption[] = Object.freeze([
  { id: 'warmup', value: warmupRir, min: 8, max: 10, openEnded: true },
  { id: 'high-margin', value: highMarginRir, min: 5, max: 7, openEnded: false },
  { id: 'rir-4', value: 4, min: 4, max: 4, openEnded: false },
  { id: 'rir-3', value: 3, min: 3, max: 3, openEnded: false },
  { id: 'rir-2', value: 2, min: 2, max: 2, openEnded: false },
  { id: 'rir-1', value: 1, min: 1, max: 1, openEnded: false },
  { id: 'rir-0', value: 0, min: 0, max: 0, openEnded: false },
])

export function findRirOption(rir: number | null | undefined): RirOption | null {
  if (!isFiniteNumber(rir) || rir > warmupRir) return null
  return rirScale.find((option) => option.min <= rir) ?? null
}

/** The value on the scale that stands for `rir`. */
export function normalizeRirValue(rir: number | null | undefined): number | null {
  const found = findRirOption(rir)
  if (!found || !isFiniteNumber(rir)) return null
  if (found.min !== found.max) return found.value
  const nearest = rirScale.find((option) => option.min === option.max && option.value === Math.round(rir))
  return (nearest ?? found).value
}

/** The tables end here, and no set is asked for more. */
export const maxAskedRepetitions = 30

/** Only RIR 10 marks a warm-up, although 8 and 9 are shown as the same option. */
export function isWarmupSet(set: { rir?: number | string | null } | null | undefined): boolean {
  return finiteOrNull(set?.rir) === warmupRir
}
