import { comparisonImagePath, workoutComparisonObjects } from '@/domain/sets/volume/weight-comparison'

let preload: Promise<unknown> | undefined

function loadPicture(path: string): Promise<void> {
  const picture = new Image()
  picture.fetchPriority = 'low'
  picture.src = path
  return picture.decode()
}

/** Fetches and decodes, once for the page, the pictures that a finished workout is compared with. Never rejects. */
export function preloadWorkoutComparisonPictures(): Promise<unknown> {
  if (typeof Image === 'undefined') return Promise.resolve()
  preload ??= Promise.allSettled(workoutComparisonObjects.map(({ key }) => loadPicture(comparisonImagePath(key))))
  return preload
}
