import { exercisePictures } from './exercise-pictures'
import type { MediaSource } from './media-source'

/** Everything that the build renders. */
export function mediaSources(): MediaSource[] {
  return [...exercisePictures()]
}
