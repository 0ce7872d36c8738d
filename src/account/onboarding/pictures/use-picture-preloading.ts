import { watch } from 'vue'
import { experiencePictures, firstStepsPictures } from './onboarding-media'

const idleTimeoutMs = 1200
const idleStandInMs = 250

// Each step is a page of its own, so this outlives the wizard's component.
const requestedUrls = new Set<string>()

function preload(urls: readonly (string | null)[], fetchPriority: 'high' | 'low') {
  for (const src of urls) {
    if (!src || requestedUrls.has(src)) continue
    requestedUrls.add(src)
    Object.assign(new Image(), { fetchPriority, src })
  }
}

function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: idleTimeoutMs })
  else setTimeout(task, idleStandInMs)
}

/** Fetches the pictures of the first question at once, and all others when there is time. */
export function usePicturePreloading(equipmentChoices: () => readonly { imageUrl: string | null }[]): void {
  preload(Object.values(experiencePictures), 'high')
  watch(
    equipmentChoices,
    (choices) => whenIdle(() => preload([...firstStepsPictures, ...choices.map(({ imageUrl }) => imageUrl)], 'low')),
    { immediate: true },
  )
}
