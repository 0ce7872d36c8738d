import { computed, onBeforeUnmount, onMounted, ref } from 'vue'

const narrowWidth = 768

/** Whether the app's own pad is preferred to the device's keyboard. All is false until the component is mounted. */
export function useTouchNumericLayout() {
  const isCoarsePointer = ref(false)
  const isNarrowViewport = ref(false)
  const narrowQuery = window.matchMedia(`(max-width: ${narrowWidth}px)`)

  function measure() {
    isCoarsePointer.value = window.matchMedia('(pointer: coarse)').matches
    // Reading the window's width would lay out a page that is still being put together.
    isNarrowViewport.value = narrowQuery.matches
  }

  onMounted(() => {
    measure()
    window.addEventListener('resize', measure)
    narrowQuery.addEventListener('change', measure)
  })

  onBeforeUnmount(() => {
    window.removeEventListener('resize', measure)
    narrowQuery.removeEventListener('change', measure)
  })

  return { prefersTouchNumericEntry: computed(() => isCoarsePointer.value || isNarrowViewport.value) }
}
