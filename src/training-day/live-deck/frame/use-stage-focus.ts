import { type Ref, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import type { DeckCore } from '../core/use-deck-core'

/**
 * A focus that no control holds follows the open stage: to its choices, or else to the head of its card. Never to a
 * control, which a second Enter would press.
 */
export function useStageFocus(
  { isActive, stage, cardKey }: DeckCore,
  root: Readonly<Ref<HTMLElement | null>>,
  showsLargeRestTimer: Readonly<Ref<boolean>>,
): void {
  const find = (part: 'choices' | 'head') => root.value?.querySelector<HTMLElement>(`[data-stage-focus="${part}"]`)

  function followStage() {
    if (!isActive.value || !document.activeElement?.matches('body, :disabled, [tabindex="-1"]')) return
    const target = find('choices') ?? find('head')
    target?.focus({ preventScroll: true })
  }

  watch(
    [stage, cardKey, isActive, showsLargeRestTimer],
    (_now, _before, onCleanup) => afterPaintUnlessStale(onCleanup, followStage),
    { immediate: true },
  )
}
