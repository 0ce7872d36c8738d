import type { Ref } from 'vue'
import { pullDistanceOf, pullingTouchOf, signalPullReady } from './pull-touch'
import {
  type PullRefreshFunction,
  pullReadyDistance,
  usePullRefreshPresentation,
} from './use-pull-refresh-presentation'

export interface PullToRefreshOptions {
  scrollContainer: Readonly<Ref<HTMLElement | null>>
  /** Without it the gesture never starts. */
  refresh?: PullRefreshFunction | null
}

const directionLockDistance = 8

/** The pull-to-refresh of inner pages. Bind touch start and move passively, and `resetGesture` to touch cancel. */
export function PullToRefresh({ scrollContainer, refresh }: PullToRefreshOptions) {
  const presentation = usePullRefreshPresentation({
    syncing: 'sync.syncingWorkout',
    failed: 'sync.syncFailed',
    failureLog: '[PullToRefresh] Refresh failed',
  })
  const { distance, isRefreshing, visible, indicatorState, label } = presentation
  let gesture: { x: number; y: number; direction?: 'vertical' | 'horizontal' } | null = null

  const isScrolled = () => (scrollContainer.value?.scrollTop ?? 0) > 0
  const isReady = () => distance.value >= pullReadyDistance

  function resetGesture() {
    gesture = null
    presentation.abandonPull()
  }

  function handleTouchStart(event: TouchEvent) {
    const touch = pullingTouchOf(event)
    if (!refresh || !touch || isRefreshing.value || isScrolled()) return
    presentation.clearBanner()
    gesture = { x: touch.clientX, y: touch.clientY }
    distance.value = 0
  }

  function handleTouchMove(event: TouchEvent) {
    const touch = event.touches[0]
    if (!gesture || !touch || event.touches.length > 1 || isRefreshing.value) return
    if (isScrolled()) return resetGesture()
    const across = Math.abs(touch.clientX - gesture.x)
    const down = touch.clientY - gesture.y
    if (!gesture.direction && Math.max(across, Math.abs(down)) < directionLockDistance) return
    gesture.direction ??= Math.abs(down) > across ? 'vertical' : 'horizontal'

    const wasReady = isReady()
    presentation.pullTo(gesture.direction === 'vertical' ? pullDistanceOf(down) : 0)
    if (isReady() && !wasReady) signalPullReady()
  }

  function handleTouchEnd() {
    if (!refresh || !isReady()) return resetGesture()
    gesture = null
    void presentation.runRefresh(refresh)
  }

  return { handleTouchStart, handleTouchMove, handleTouchEnd, resetGesture, visible, indicatorState, label }
}
