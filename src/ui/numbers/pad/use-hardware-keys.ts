import { onBeforeUnmount, onMounted, type Ref } from 'vue'
import { useEscapeLayer } from '../../overlays/escape-layers'
import { isTextEntry } from '../text-entry'
import { isModalPad, type PadKey, padKeyOfKeyboard } from './pad-keys'
import type { TouchNumericPadProps } from './pad-props'

interface HardwareKeyOptions {
  pad: TouchNumericPadProps
  root: Readonly<Ref<HTMLElement | null>>
  isPlateGuideOpen: Readonly<Ref<boolean>>
  press: (key: PadKey) => void
  close: () => void
}

const dialogAround = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('[role="dialog"]') : null

/** Lets a hardware keyboard press the pad's keys, wherever the focus is. */
export function useHardwareKeys({ pad, root, isPlateGuideOpen, press, close }: HardwareKeyOptions): void {
  function isMeantForPad(event: KeyboardEvent): boolean {
    if (pad.disabled || isPlateGuideOpen.value || isTextEntry(event.target)) return false
    if (event.defaultPrevented || event.isComposing || event.metaKey || event.ctrlKey || event.altKey) return false
    return isModalPad(pad) || dialogAround(event.target) === dialogAround(root.value)
  }

  const isOtherButton = (target: EventTarget | null) =>
    target instanceof Element && target.matches('button:not([data-touch-input-field])') && !root.value?.contains(target)

  function onKeydown(event: KeyboardEvent) {
    if (!isMeantForPad(event)) return
    if (pad.sharesKeyboard) {
      if (event.key === 'Tab') return close()
      if (event.key === 'Enter' && isOtherButton(event.target)) return
    }
    const key = padKeyOfKeyboard(event, pad)
    if (!key) return
    event.preventDefault()
    press(key)
  }

  // As a layer, the pad gets Escape before the dialog under it, and after one that opened over it.
  useEscapeLayer(
    () => isModalPad(pad),
    () => {
      if (!pad.disabled && !isTextEntry(document.activeElement)) close()
    },
  )

  onMounted(() => document.addEventListener('keydown', onKeydown))
  onBeforeUnmount(() => document.removeEventListener('keydown', onKeydown))
}
