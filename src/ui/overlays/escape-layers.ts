import { type MaybeRefOrGetter, onScopeDispose, toValue, watch } from 'vue'

interface EscapeLayer {
  onEscape: (() => void) | null
}

const layers: EscapeLayer[] = []

/** Gives an Escape that nobody has handled yet to the overlay that was opened last. */
export function escapeTopLayer(event: KeyboardEvent): void {
  const onEscape = layers.at(-1)?.onEscape
  if (event.key !== 'Escape' || event.defaultPrevented || !onEscape) return
  event.preventDefault()
  onEscape()
}

/**
 * While `open`, Escape goes to `onEscape` and not to the overlays underneath, wherever the focus is.
 * With null the layer only shields them.
 */
export function useEscapeLayer(open: MaybeRefOrGetter<boolean>, onEscape: (() => void) | null) {
  const layer = { onEscape }

  function enter() {
    layers.push(layer)
    window.addEventListener('keydown', escapeTopLayer)
  }

  function leave() {
    const index = layers.indexOf(layer)
    if (index >= 0) layers.splice(index, 1)
    if (layers.length === 0) window.removeEventListener('keydown', escapeTopLayer)
  }

  watch(
    () => toValue(open),
    (isOpen) => (isOpen ? enter() : leave()),
    { immediate: true },
  )
  onScopeDispose(leave)
  return { isTopLayer: () => layers.at(-1) === layer }
}
