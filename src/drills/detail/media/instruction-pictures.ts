import { exerciseAlphaAnimationUrl, exerciseAlphaFrameUrls } from '@/services/catalog/exercise-media'
import { captureClientError } from '@/services/errors/capture-client-error'

export interface InstructionPictures {
  frameUrls: string[]
  animationUrl: string
}

const reportedIds = new Set<string | null>()

/** An image id that names no shipped pictures is reported once, and the drill is shown without any. */
export function instructionPicturesOf(imageId: string | null): InstructionPictures {
  try {
    return { frameUrls: exerciseAlphaFrameUrls(imageId), animationUrl: exerciseAlphaAnimationUrl(imageId) }
  } catch (error) {
    if (!reportedIds.has(imageId)) captureClientError(error, { source: 'drill.instruction-media' })
    reportedIds.add(imageId)
    return { frameUrls: [], animationUrl: '' }
  }
}
