import { computed } from 'vue'
import { useTechniqueTipsStore } from './technique-tips-store'
import type { DeckTips } from './use-deck-tips'

/** Whether the drill's cue stands on the card. The choice holds for all drills, and gives way to the effort tip. */
export function useTechniqueTips({ openTipId, closeTip }: DeckTips) {
  const store = useTechniqueTipsStore()
  const techniqueTipsVisible = computed(() => store.visible && openTipId.value !== 'stage')

  function toggleTechniqueTips() {
    const shows = !techniqueTipsVisible.value
    closeTip()
    store.setVisible(shows)
  }

  return { techniqueTipsVisible, toggleTechniqueTips }
}
