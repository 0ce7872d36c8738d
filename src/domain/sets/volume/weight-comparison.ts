export const plane = { key: 'plane', weightKg: 41_000, symbol: '✈\uFE0F' } as const

/** The everyday things that picture a lifted total, lightest first. */
export const workoutComparisonObjects = [
  { key: 'moped', weightKg: 100, symbol: '🛵' },
  { key: 'piano', weightKg: 300, symbol: '🎹' },
  { key: 'horse', weightKg: 500, symbol: '🐎' },
  { key: 'ox', weightKg: 1000, symbol: '🐂' },
  { key: 'car', weightKg: 1500, symbol: '🚗' },
  { key: 'hippo', weightKg: 1800, symbol: '🦛' },
  { key: 'rhino', weightKg: 2300, symbol: '🦏' },
  { key: 'truck', weightKg: 3500, symbol: '🚚' },
  { key: 'elephant', weightKg: 6000, symbol: '🐘' },
  { key: 'tractor', weightKg: 8000, symbol: '🚜' },
  { key: 'bus', weightKg: 12_000, symbol: '🚌' },
  { key: 'semi', weightKg: 20_000, symbol: '🚛' },
  { key: 'whale', weightKg: 30_000, symbol: '🐋' },
  plane,
] as const

export type ComparisonObject = (typeof workoutComparisonObjects)[number]
export type ComparisonObjectKey = ComparisonObject['key']

export function comparisonImagePath(key: ComparisonObjectKey): string {
  return `/workout-comparisons/${key}.webp`
}
