import { onBeforeUnmount, onMounted, type Ref, ref, watch } from 'vue'

const hidingGap = 8
const showingGap = 24

/** The two gaps differ, so that a bar at the footer's edge doesn't flicker. */
export function isBehindFooter(barBottom: number, footerTop: number, isHiddenNow: boolean): boolean {
  return barBottom >= footerTop - (isHiddenNow ? showingGap : hidingGap)
}

/** Whether the bar has come so close to the host's fixed footer that the two would read as one. */
export function useHiddenBehindFooter(bar: Readonly<Ref<HTMLElement | null>>, footerHeight: () => number) {
  const isHidden = ref(false)
  let frame = 0

  function check() {
    frame = 0
    isHidden.value =
      bar.value !== null &&
      footerHeight() > 0 &&
      isBehindFooter(bar.value.getBoundingClientRect().bottom, window.innerHeight - footerHeight(), isHidden.value)
  }

  function requestCheck() {
    frame ||= requestAnimationFrame(check)
  }

  watch([footerHeight, bar], requestCheck)
  onMounted(() => {
    requestCheck()
    window.addEventListener('scroll', requestCheck, { capture: true, passive: true })
    window.addEventListener('resize', requestCheck)
  })
  onBeforeUnmount(() => {
    cancelAnimationFrame(frame)
    window.removeEventListener('scroll', requestCheck, { capture: true })
    window.removeEventListener('resize', requestCheck)
  })

  return isHidden
}
