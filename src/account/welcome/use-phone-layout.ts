/*
 * Tells whether the window is narrower than 1024 pixels, and updates the answer whenever it is
 * resized.
 */
import { type Ref, ref } from 'vue'
import { useEventListener } from '@/services/scoped-effects'

const isNarrow = () => window.innerWidth < 1024

export function usePhoneLayout(): Readonly<Ref<boolean>> {
  const isPhoneLayout = ref(isNarrow())
  useEventListener(window, 'resize', () => {
    isPhoneLayout.value = isNarrow()
  })
  return isPhoneLayout
}
