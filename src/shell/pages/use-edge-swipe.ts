import { onScopeDispose, type Ref, ref, watch } from 'vue'
import { useRouter } from 'vue-router'
import { clamp } from '@/domain/basics/numbers'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'
import { pageTransitionMs, slideUpperPage } from './page-transition'

export const edgeSwipeWidth = 24
const directionLockDistance = 8
/** In pixels per millisecond. */
const flickSpeed = 0.3

interface Finger {
  startX: number
  startY: number
  x: number
  time: number
  speed: number
}

export interface EdgeSwipeOptions {
  /** Its last child is the page that is dragged, over the one that it uncovers. */
  root: Readonly<Ref<HTMLElement | null>>
  isEnabled: () => boolean
  /** The swipe has taken the page away, so the arrival needs no motion of its own. */
  onArrived: () => void
}

/** Drags the top page off from the left edge, and goes back when it is let go past the middle or with a flick. */
export function useEdgeSwipe({ root, isEnabled, onArrived }: EdgeSwipeOptions) {
  const router = useRouter()
  const isUncovering = ref(false)
  let finger: Finger | null = null
  let slide: readonly Animation[] = []
  let isGoingBack = false

  function reset() {
    for (const animation of slide) animation.cancel()
    slide = []
    finger = null
    isGoingBack = false
    isUncovering.value = false
  }

  function start({ touches, timeStamp }: TouchEvent) {
    const touch = touches[0]
    if (!touch || touches.length > 1 || touch.clientX > edgeSwipeWidth || isUncovering.value) return
    finger = { startX: touch.clientX, startY: touch.clientY, x: touch.clientX, time: timeStamp, speed: 0 }
  }

  function followFinger() {
    if (!finger) return
    // Played from its very start or end, an animation would rewind.
    const progress = clamp((finger.x - finger.startX) / window.innerWidth, 0.001, 0.999)
    for (const animation of slide) animation.currentTime = progress * pageTransitionMs
  }

  // The page behind is drawn by then.
  watch(
    isUncovering,
    (isLifted) => {
      if (!isLifted || !root.value) return
      slide = slideUpperPage(root.value, 'off')
      for (const animation of slide) animation.pause()
      followFinger()
    },
    { flush: 'post' },
  )

  function move(event: TouchEvent) {
    const touch = event.touches[0]
    if (!finger || !touch) return
    const across = touch.clientX - finger.startX
    if (!isUncovering.value) {
      const down = Math.abs(touch.clientY - finger.startY)
      if (Math.max(across, down) < directionLockDistance) return
      if (down >= across) return reset()
      isUncovering.value = true
    }
    if (event.cancelable) event.preventDefault()
    const speed = (touch.clientX - finger.x) / Math.max(1, event.timeStamp - finger.time)
    finger = { ...finger, x: touch.clientX, time: event.timeStamp, speed }
    followFinger()
  }

  function goBack() {
    isGoingBack = true
    router.back()
  }

  function end({ type }: TouchEvent) {
    if (!finger) return
    const [pageSlide] = slide
    if (!pageSlide) return reset()
    const isPastMiddle = finger.x - finger.startX > window.innerWidth / 2
    const leaves = type === 'touchend' && finger.speed > (isPastMiddle ? -flickSpeed : flickSpeed)
    finger = null
    pageSlide.onfinish = leaves ? goBack : reset
    for (const animation of slide) {
      animation.playbackRate = leaves ? 1 : -1
      if (prefersReducedMotion()) animation.finish()
      else animation.play()
    }
  }

  // A listener that may prevent scrolling makes scrolling wait, so it exists only where the swipe does.
  watch(
    () => isEnabled() && root.value,
    (element, _previous, onCleanup) => {
      if (!element) return
      const listening = new AbortController()
      const { signal } = listening
      element.addEventListener('touchstart', start, { signal, passive: true })
      element.addEventListener('touchmove', move, { signal, passive: false })
      element.addEventListener('touchend', end, { signal })
      element.addEventListener('touchcancel', end, { signal })
      onCleanup(() => {
        listening.abort()
        reset()
      })
    },
    { immediate: true },
  )

  onScopeDispose(router.onError(reset))
  onScopeDispose(
    router.afterEach((_to, _from, failure) => {
      if (isGoingBack && !failure) onArrived()
      reset()
    }),
  )

  return { isUncovering }
}
