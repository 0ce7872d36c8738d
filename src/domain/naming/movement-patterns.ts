/** In display order. */
export const movementPatterns = [
  'hinge',
  'squat',
  'horizontal_push',
  'vertical_push',
  'horizontal_pull',
  'vertical_pull',
  'isolation',
  'carry',
  'jump',
  'bound',
  'single_leg_hop',
  'throw',
  'explosive_full_body',
] as const

export type MovementPattern = (typeof movementPatterns)[number]

export function isMovementPattern(value: unknown): value is MovementPattern {
  return movementPatterns.some((pattern) => pattern === value)
}
