import { type MovementPattern, movementPatterns } from './movement-patterns'

const textNames = {
  hinge: 'hinge',
  squat: 'squat',
  horizontal_push: 'horizontalPush',
  vertical_push: 'verticalPush',
  horizontal_pull: 'horizontalPull',
  vertical_pull: 'verticalPull',
  isolation: 'isolation',
  carry: 'carry',
  jump: 'jump',
  bound: 'bound',
  single_leg_hop: 'singleLegHop',
  throw: 'throw',
  explosive_full_body: 'explosiveFullBody',
} as const satisfies Record<MovementPattern, string>

/** The movement patterns in display order, with the keys of their texts. */
export const movementPatternOptions = movementPatterns.map((value) => {
  const name = textNames[value]
  return { value, labelKey: `movementPatterns.${name}`, descriptionKey: `movementPatterns.${name}Desc` } as const
})
