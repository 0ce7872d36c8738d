// Apart from the editor's store, so that the app can start, and drop the draft, without the editor's code.
import { ref, watch } from 'vue'
import { removeLocalCacheValue } from '@/services/cache/local-cache'

export const wizardCacheKey = 'session-template-wizard'

const discards = ref(0)

export function discardTemplateDraft(): void {
  discards.value += 1
  try {
    removeLocalCacheValue(wizardCacheKey)
  } catch (error) {
    console.warn('[sessionTemplateEditor] Failed to remove the stored draft:', error)
  }
}

export function onTemplateDraftDiscard(reset: () => void): void {
  watch(discards, () => reset(), { flush: 'sync' })
}
