import { normalizeRirValue, rirScale } from './rir-scale'

/** A positive step raises the RIR; null beyond either end of the scale. */
export function stepRirOption(rir: number | null | undefined, steps: number): number | null {
  const value = normalizeRirValue(rir)
  if (value === null) return null
  return rirScale[rirScale.findIndex((option) => option.value === value) - steps]?.value ?? null
}

export function rirFromDigitKey(key: string): number | null {
  return /^\d$/.test(key) ? normalizeRirValue(Number(key)) : null
}
