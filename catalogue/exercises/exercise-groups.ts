/*
 * Gathers the group arrays of the separate modules first by body area and then into one flat list.
 * Nothing is discovered automatically: a new module reaches either result only once it is imported
 * and spread into an area here. Spreading copies the arrays but not the groups, so both views
 * share the same group objects.
 */
import type { GroupSource } from '../exercise-source'
import { curls } from './arms/curls'
import { forearms } from './arms/forearms'
import { tricepsExtensions } from './arms/triceps-extensions'
import { carries } from './athletic/carries'
import { endurance } from './athletic/endurance'
import { explosiveLifts } from './athletic/explosive-lifts'
import { intervals } from './athletic/intervals'
import { bracing } from './core/bracing'
import { trunkFlexion } from './core/trunk-flexion'
import { trunkRotation } from './core/trunk-rotation'
import { calves } from './legs/calves'
import { hinges } from './legs/hinges'
import { hips } from './legs/hips'
import { kneeIsolation } from './legs/knee-isolation'
import { lunges } from './legs/lunges'
import { squats } from './legs/squats'
import { bodyweightRows } from './pull/bodyweight-rows'
import { pullUps } from './pull/pull-ups'
import { pulldowns } from './pull/pulldowns'
import { rearShoulders } from './pull/rear-shoulders'
import { rows } from './pull/rows'
import { trapsAndNeck } from './pull/traps-and-neck'
import { benchPresses } from './push/bench-presses'
import { flyes } from './push/flyes'
import { overheadPresses } from './push/overhead-presses'
import { pushUpsAndDips } from './push/push-ups-and-dips'
import { shoulderRaises } from './push/shoulder-raises'

/** By the area of the body, as the folders here and those of `../languages`. */
export const exerciseAreas = {
  push: [...benchPresses, ...flyes, ...overheadPresses, ...pushUpsAndDips, ...shoulderRaises],
  pull: [...bodyweightRows, ...pullUps, ...pulldowns, ...rearShoulders, ...rows, ...trapsAndNeck],
  arms: [...curls, ...forearms, ...tricepsExtensions],
  legs: [...calves, ...hinges, ...hips, ...kneeIsolation, ...lunges, ...squats],
  core: [...bracing, ...trunkFlexion, ...trunkRotation],
  athletic: [...carries, ...endurance, ...explosiveLifts, ...intervals],
} as const satisfies Record<string, readonly GroupSource[]>

/**
 * The union of the six area keys, from 'push' to 'athletic'. It stays this narrow because
 * `exerciseAreas` is checked with `satisfies`; annotating it as a `Record<string, ...>` would lose
 * the literal keys.
 */
export type ExerciseArea = keyof typeof exerciseAreas

/**
 * Follows the key order above, push first and athletic last, and the spread order within each
 * area. `flat()` removes one level, the areas, and leaves the `exercises` inside a group nested.
 * Nothing is deduplicated, so a group spread into two areas would appear twice. The annotation
 * widens the literal types to plain `GroupSource`.
 */
export const exerciseGroups: readonly GroupSource[] = Object.values(exerciseAreas).flat()
