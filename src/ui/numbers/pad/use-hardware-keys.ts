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

  /** Whether Enter is for the button that has the focus: a key of the pad, or one beside a pad that shares the keyboard. */
  function pressesButton({ key, target }: KeyboardEvent): boolean {
    if (key !== 'Enter' || !(target instanceof Element) || !target.matches('button')) return false
    if (root.value?.contains(target)) return true
    return Boolean(pad.sharesKeyboard) && !target.matches('[data-touch-input-field]')
  }

  function onKeydown(event: KeyboardEvent) {
    if (!isMeantForPad(event) || pressesButton(event)) return
    if (pad.sharesKeyboard && event.key === 'Tab') return close()
    const key = padKeyOfKeyboard(event, pad)
    if (!key) return
    event.preventDefault()
    // What is typed leaves the key on which a keyboard stood, so that the next Enter goes on and doesn't press it.
    if (root.value?.contains(document.activeElement)) root.value.focus({ preventScroll: true })
    press(key)
  }

  // As a layer, the pad gets Escape before the dialog under it, and after one that opened over it.
  useEscapeLayer(
    () => isModalPad(pad) && Boolean(pad.takesBackKey),
    () => {
      if (!pad.disabled && !isTextEntry(document.activeElement)) close()
    },
  )

  onMounted(() => document.addEventListener('keydown', onKeydown))
  onBeforeUnmount(() => document.removeEventListener('keydown', onKeydown))
}
