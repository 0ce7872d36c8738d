import { textOrNull } from '@/domain/basics/unknown-values'
import { exerciseAlphaMediaTable } from './exercise-alpha-media-table'
import { resolveMediaUrl } from './media-url'

/** The paths of one exercise's instruction pictures. */
export interface ExerciseAlphaMediaEntry {
  animation: string
  frames: readonly string[]
  thumbnail: string
}

type ImageId = string | null | undefined

function normalizeExerciseImgId(id: ImageId): string | null {
  return textOrNull(id)
}

function exerciseMediaUrl(path: string): string {
  return resolveMediaUrl(path) ?? path
}

/** Throws when no pictures ship for the id. */
function requireExerciseAlphaEntry(id: string): ExerciseAlphaMediaEntry {
  const entry = Object.hasOwn(exerciseAlphaMediaTable, id) ? exerciseAlphaMediaTable[id] : undefined
  return entry ?? failMissing('alpha-media contract', id)
}

/** The key frames in order; none without an id. Throws for an id outside the table. */
export function exerciseAlphaFrameUrls(imageId: ImageId): string[] {
  const id = normalizeExerciseImgId(imageId)
  if (id === null) return []
  const { frames } = requireExerciseAlphaEntry(id)
  return frames.length > 0 ? frames.map(exerciseMediaUrl).filter(Boolean) : failMissing('alpha keyframes', id)
}

/** Empty without an id. Throws for an id outside the table. */
export function exerciseAlphaAnimationUrl(imageId: ImageId): string {
  return pictureUrl(imageId, 'animation')
}

/** Empty without an id. Throws for an id outside the table. */
export function exerciseAlphaThumbnailUrl(imageId: ImageId): string {
  return pictureUrl(imageId, 'thumbnail')
}

function pictureUrl(imageId: ImageId, picture: 'animation' | 'thumbnail'): string {
  const id = normalizeExerciseImgId(imageId)
  if (id === null) return ''
  return exerciseMediaUrl(requireExerciseAlphaEntry(id)[picture]) || failMissing(`alpha ${picture}`, id)
}

function failMissing(what: string, id: string): never {
  throw new Error(`[exerciseAlphaMedia] Missing ${what} for exerciseImg '${id}'.`)
}
