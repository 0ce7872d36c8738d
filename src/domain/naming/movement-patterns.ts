const option = <Value extends string, Name extends string>(value: Value, name: Name) =>
  ({ value, labelKey: `movementPatterns.${name}`, descriptionKey: `movementPatterns.${name}Desc` }) as const

/** The movement patterns in display order. */
export const movementPatternOptions = [
  option('hinge', 'hinge'),
  option('squat', 'squat'),
  option('horizontal_push', 'horizontalPush'),
  option('vertical_push', 'verticalPush'),
  option('horizontal_pull', 'horizontalPull'),
  option('vertical_pull', 'verticalPull'),
  option('isolation', 'isolation'),
  option('carry', 'carry'),
  option('jump', 'jump'),
  option('bound', 'bound'),
  option('single_leg_hop', 'singleLegHop'),
  option('throw', 'throw'),
  option('explosive_full_body', 'explosiveFullBody'),
] as const

export type MovementPattern = (typeof movementPatternOptions)[number]['value']

export function isMovementPattern(value: unknown): value is MovementPattern {
  return movementPatternOptions.some((pattern) => pattern.value === value)
}
