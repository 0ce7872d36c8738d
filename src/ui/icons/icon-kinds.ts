/*
 * Merges the drawing tables into one lookup and derives the type of valid names from its keys, so
 * a new drawing needs no separate registration.
 */
import { actionIcons } from './drawings/action-icons'
import { bodyIcons } from './drawings/body-icons'
import { controlIcons } from './drawings/control-icons'
import { faceIcons } from './drawings/face-icons'
import { figureIcons } from './drawings/figure-icons'
import { objectIcons } from './drawings/object-icons'
import { signIcons } from './drawings/sign-icons'
import { trainingIcons } from './drawings/training-icons'
import { workoutIcons } from './drawings/workout-icons'
import type { IconKindDefinition } from './icon-parts'

/**
 * When two tables use the same key, the later spread silently wins.
 */
export const iconKinds = {
  ...controlIcons,
  ...actionIcons,
  ...signIcons,
  ...objectIcons,
  ...faceIcons,
  ...figureIcons,
  ...bodyIcons,
  ...trainingIcons,
  ...workoutIcons,
} as const

export type IconKind = keyof typeof iconKinds

export type ProductIconKind = IconKind | 'coach'

/** A missing drawing must not take a screen down: it shows as an empty ring. */
export function iconDefinitionOf(kind: IconKind): IconKindDefinition {
  // The type rules out a miss, but names that arrive unchecked at run time can still cause one.
  // `circle-empty` must therefore stay in one of the tables.
  return iconKinds[kind] ?? iconKinds['circle-empty']
}
