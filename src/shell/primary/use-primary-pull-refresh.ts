/*
 * Turns the touches on a tab's scroll area into a pull-to-refresh, and the outcome of the refresh
 * into a banner. The start of a touch records where the finger landed, its moves settle a
 * direction and pass the pull distance to the shared presentation, and its end either runs the
 * synchronization or abandons the pull. The gesture is a plain variable, as only the handlers read
 * it; what is shown comes from the presentation.
 */
import { type CSSProperties, computed, type Ref } from 'vue'
import { isBackendOutOfReach } from '@/services/api/network-status'
import { translate } from '@/services/i18n/translate'
import { pullDistanceOf, pullingTouchOf, signalPullReady } from '@/ui/scrolling/pull-touch'
import {
  type PullRefreshResult,
  pullReadyDistance,
  usePullRefreshPresentation,
} from '@/ui/scrolling/use-pull-refresh-presentation'
import type { ReplicaRefreshResult } from '../training-shell'

const directionLockDistance = 14
/** A pull may stray this far sideways for each pixel down. */
const sidewaysTolerance = 1.25
const fadeInDistance = 28
const highestOffset = -50

interface Gesture {
  x: number
  y: number
  direction?: 'vertical' | 'horizontal'
  hasSignalled?: boolean
}

function bannerOf({ status, recommendationRefreshPending }: ReplicaRefreshResult): PullRefreshResult {
  if (status === 'offline') return { status: 'offline', label: translate('sync.offlineCachedData') }
  if (status === 'deferred') return { status: 'pending', label: translate('sync.changesWaiting') }
  // Whatever is neither offline, deferred nor updated counts as a failure, so a status added later
  // lands here too.
  if (status !== 'updated') {
    const label = translate(isBackendOutOfReach() ? 'sync.serverUnreachable' : 'sync.localDataUpdateFailed')
    return { status: 'failed', label }
  }
  return recommendationRefreshPending
    ? { status: 'pending', label: translate('sync.workoutSyncedSuggestionPending') }
    : { status: 'success', label: translate('sync.dataUpToDate') }
}

/** The pull-to-refresh of the three tabs. Unlike that of inner pages it takes over a scroll that reaches the top. */
export function usePrimaryPullRefresh(
  scrollContainer: Readonly<Ref<HTMLElement | null>>,
  synchronize: () => Promise<ReplicaRefreshResult>,
) {
  const presentation = usePullRefreshPresentation({
    syncing: 'sync.updatingLocalData',
    failed: 'sync.localDataUpdateFailed',
    failureLog: '[UiPrimaryAppLayout] Pull refresh failed',
  })
  const { distance, isRefreshing, visible, indicatorState, label } = presentation
  let gesture: Gesture | null = null

  const isReady = () => distance.value >= pullReadyDistance

  const indicatorStyle = computed<CSSProperties>(() => {
    if (indicatorState.value === 'ready') return { opacity: 1, transform: 'translateY(0)' }
    if (indicatorState.value !== 'pull') {
      return {
        opacity: 1,
        transform: 'translateY(0)',
        transition: 'transform var(--t-spring), opacity var(--t-spring)',
      }
    }
    // Halfway through the fade, at a distance of 14, the opacity is 0.5. The offset reaches 0 just
    // as the pull becomes ready, so the indicator doesn't jump when the state changes.
    return {
      opacity: Math.min(1, distance.value / fadeInDistance),
      transform: `translateY(${Math.max(highestOffset, distance.value - pullReadyDistance)}px)`,
    }
  })

  function resetGesture() {
    gesture = null
    presentation.abandonPull()
  }

  function handleTouchStart(event: TouchEvent) {
    const touch = pullingTouchOf(event)
    if (!touch) return resetGesture()
    presentation.clearBanner()
    gesture = { x: touch.clientX, y: touch.clientY }
  }

  function handleTouchMove(event: TouchEvent) {
    const touch = event.touches[0]
    if (!gesture || !touch) return
    const across = Math.abs(touch.clientX - gesture.x)
    const down = touch.clientY - gesture.y
    // Undecided until one axis reaches 14 pixels: 13 across and 10 down still waits.
    if (!gesture.direction && Math.max(across, Math.abs(down)) < directionLockDistance) return
    // Settled once for each gesture. With 16 down the limit is 20 across, so 21 is horizontal and
    // 20 still vertical.
    gesture.direction ??= across > sidewaysTolerance * Math.abs(down) ? 'horizontal' : 'vertical'

    const isAtTop = (scrollContainer.value?.scrollTop ?? 0) <= 0
    // Away from the top the distance is set to 0 but the gesture lives on, which lets a scroll
    // that arrives at the top become a pull without a new touch.
    const isPulling = gesture.direction === 'vertical' && isAtTop && !isRefreshing.value
    presentation.pullTo(isPulling ? pullDistanceOf(down) : 0)
    if (!isReady() || gesture.hasSignalled) return
    gesture.hasSignalled = true
    signalPullReady()
  }

  function handleTouchEnd() {
    if (!isReady()) return resetGesture()
    gesture = null
    // The gesture is dropped without abandoning the pull, as the refresh takes over the
    // presentation from here. A rejection of synchronize passes through to runRefresh.
    void presentation.runRefresh(async () => bannerOf(await synchronize()))
  }

  return {
    handleTouchStart,
    handleTouchMove,
    handleTouchEnd,
    resetGesture,
    visible,
    indicatorState,
    label,
    indicatorStyle,
  }
}
