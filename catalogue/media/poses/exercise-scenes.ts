import type { Scenes } from '../figure/scene'
import { armScenes } from './arms'
import { coreScenes } from './core'
import { enduranceScenes } from './endurance'
import { explosiveScenes } from './explosive'
import { hingeScenes } from './hinges'
import { lowerLegScenes } from './lower-legs'
import { pressScenes } from './presses'
import { pullScenes } from './pulls'
import { shoulderScenes } from './shoulders'
import { squatScenes } from './squats'

/** By exercise key. */
export const exerciseScenes: Scenes = {
  ...pressScenes,
  ...shoulderScenes,
  ...pullScenes,
  ...armScenes,
  ...squatScenes,
  ...hingeScenes,
  ...lowerLegScenes,
  ...coreScenes,
  ...enduranceScenes,
  ...explosiveScenes,
}
