/** Rounds to `decimals` places; halves go up. */
export function roundTo(value: number, decimals: number): number {
  const factor = 10 ** decimals
  return Math.round(value * factor) / factor
}

/** Scores are rounded to this, so that equal sums of fractions tie whatever the order of their terms. */
export const scoreDecimals = 6

export function clamp(value: number, minimum: number, maximum: number): number {
  return Math.min(maximum, Math.max(minimum, value))
}

export function sumOf<T>(items: Iterable<T>, amountOf: (item: T) => number): number {
  let sum = 0
  for (const item of items) sum += amountOf(item)
  return sum
}

/** The middle value, or the mean of the two middle ones; not a number for an empty list. */
export function medianOf(numbers: readonly number[]): number {
  const half = numbers.length / 2
  const middle = [...numbers].sort((first, second) => first - second).slice(Math.ceil(half) - 1, Math.floor(half) + 1)
  return sumOf(middle, (value) => value) / middle.length
}

export function twoDigits(value: number): string {
  return String(value).padStart(2, '0')
}
