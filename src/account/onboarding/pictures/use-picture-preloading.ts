import { watch } from 'vue'
import { preloadPictures } from '@/ui/media/preload-pictures'
import { experiencePictures, firstStepsPictures } from './onboarding-media'

const idleTimeoutMs = 1200
const idleStandInMs = 250

function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: idleTimeoutMs })
  else setTimeout(task, idleStandInMs)
}

/** Fetches the pictures of the first question at once, and all others when there is time. */
export function usePicturePreloading(equipmentChoices: () => readonly { imageUrl: string | null }[]): void {
  preloadPictures(Object.values(experiencePictures), 'high')
  watch(
    equipmentChoices,
    (choices) =>
      whenIdle(() => preloadPictures([...firstStepsPictures, ...choices.map(({ imageUrl }) => imageUrl)], 'low')),
    { immediate: true },
  )
}
