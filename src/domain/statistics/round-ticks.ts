const wantedIntervals = 4
const floatNoise = 1e-9

/**
 * The round values at the lines of a chart's scale, lowest first, which enclose all between the two given; one alone where
 * these are the same. No two lie closer than `smallestStep`.
 */
export function roundTicks(lowest: number, highest: number, smallestStep = 0): number[] {
  if (highest - lowest < floatNoise) return [lowest]
  const rough = Math.max((highest - lowest) / wantedIntervals, smallestStep)
  const magnitude = 10 ** Math.floor(Math.log10(rough))
  const step = magnitude * ([1, 2, 5].find((factor) => factor * magnitude >= rough) ?? 10)
  const first = Math.floor(lowest / step)
  return Array.from({ length: Math.ceil(highest / step) - first + 1 }, (_, index) => (first + index) * step)
}
