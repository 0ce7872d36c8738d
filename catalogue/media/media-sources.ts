/*
 * Gathers the catalogue's media sources into one flat list, with the exercise pictures at the
 * start and the film posters and sounds at the end. The group functions run anew on every call.
 */
import { comparisonPictures } from './artwork/comparison-pictures'
import { equipmentPictures } from './artwork/equipment-pictures'
import { finderPictures } from './artwork/finder-pictures'
import { guidePictures } from './artwork/guide-pictures'
import { muscleFilterPictures } from './artwork/muscle-filter-pictures'
import { onboardingPictures } from './artwork/onboarding-pictures'
import { planPictures } from './artwork/plan-pictures'
import { roomPictures } from './artwork/room-pictures'
import { exercisePictures } from './exercise-pictures'
import { filmPosters } from './films/films'
import type { MediaSource } from './media-source'
import { sounds } from './sounds/sounds'

/** Everything that the build renders. */
export function mediaSources(): MediaSource[] {
  // The spreads keep the order inside a group and drop no duplicates. A new group of pictures has
  // to be spread in here to become part of the result.
  return [
    ...exercisePictures(),
    ...equipmentPictures(),
    ...roomPictures(),
    ...onboardingPictures(),
    ...comparisonPictures(),
    ...muscleFilterPictures(),
    ...guidePictures(),
    ...finderPictures(),
    ...planPictures(),
    ...filmPosters(),
    ...sounds(),
  ]
}
