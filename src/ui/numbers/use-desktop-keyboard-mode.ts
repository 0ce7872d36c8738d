import { onScopeDispose, type Ref, ref } from 'vue'
import { isNativeRuntime } from '@/services/native/platform'

/** Whether numbers are typed into ordinary inputs: in a wide browser window with a mouse. */
export function useDesktopKeyboardMode(isAllowed: boolean, beforeChange: () => void): Readonly<Ref<boolean>> {
  if (!isAllowed || isNativeRuntime()) return ref(false)
  const query = window.matchMedia('(min-width: 769px) and (pointer: fine)')
  const isOn = ref(query.matches)

  function follow() {
    beforeChange()
    isOn.value = query.matches
  }

  query.addEventListener('change', follow)
  onScopeDispose(() => query.removeEventListener('change', follow))
  return isOn
}
