import { watch } from 'vue'
import { doubleTapIntervalMs } from '@/ui/buttons/double-tap'
import type { DeckCore } from '../core/use-deck-core'

/**
 * What a press on one of a stage's values leaves chosen. The first one after coming to the stage always chooses, also the
 * value that stands there. A later one takes the chosen value back, unless it is the second half of a double tap.
 */
export function useChoicePress({ liveDeckContextKey, cardKey, stage, isActive }: DeckCore) {
  let pressedAtMs: number | null = null
  watch([liveDeckContextKey, cardKey, stage, isActive], () => {
    pressedAtMs = null
  })

  return (pressedValue: number, chosenValue: number | null): number | null => {
    const isLaterPress = pressedAtMs !== null && Date.now() - pressedAtMs > doubleTapIntervalMs
    pressedAtMs = Date.now()
    return isLaterPress && pressedValue === chosenValue ? null : pressedValue
  }
}
