import { onScopeDispose, type Ref, ref, watch } from 'vue'
import { useRouter } from 'vue-router'
import { clamp } from '@/domain/basics/numbers'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'
import { pageTransitionMs } from './page-transition'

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
  /** Its last child is the page that is dragged. */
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
  let slide: Animation | undefined
  let isGoingBack = false

  function reset() {
    slide?.cancel()
    slide = undefined
    finger = null
    isGoingBack = false
    isUncovering.value = false
  }

  function start({ touches, timeStamp }: TouchEvent) {
    const touch = touches[0]
    if (!touch || touches.length > 1 || touch.clientX > edgeSwipeWidth || slide) return
    finger = { startX: touch.clientX, startY: touch.clientY, x: touch.clientX, time: timeStamp, speed: 0 }
  }

  function liftPage() {
    const frames = [{ transform: 'none' }, { transform: 'translate3d(100%, 0, 0)' }]
    slide = root.value?.lastElementChild?.animate(frames, { duration: pageTransitionMs, fill: 'both' })
    slide?.pause()
    isUncovering.value = true
  }

  function move(event: TouchEvent) {
    const touch = event.touches[0]
    if (!finger || !touch) return
    const across = touch.clientX - finger.startX
    if (!slide) {
      const down = Math.abs(touch.clientY - finger.startY)
      if (Math.max(across, down) < directionLockDistance) return
      if (down >= across) return reset()
      liftPage()
    }
    if (event.cancelable) event.preventDefault()
    const speed = (touch.clientX - finger.x) / Math.max(1, event.timeStamp - finger.time)
    finger = { ...finger, x: touch.clientX, time: event.timeStamp, speed }
    // Played from its very start or end, an animation would rewind.
    if (slide) slide.currentTime = clamp(across / window.innerWidth, 0.001, 0.999) * pageTransitionMs
  }

  function goBack() {
    isGoingBack = true
    router.back()
  }

  function end({ type }: TouchEvent) {
    if (!finger) return
    if (!slide) return reset()
    const isPastMiddle = finger.x - finger.startX > window.innerWidth / 2
    const leaves = type === 'touchend' && finger.speed > (isPastMiddle ? -flickSpeed : flickSpeed)
    finger = null
    slide.onfinish = leaves ? goBack : reset
    slide.playbackRate = leaves ? 1 : -1
    if (prefersReducedMotion()) slide.finish()
    else slide.play()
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
