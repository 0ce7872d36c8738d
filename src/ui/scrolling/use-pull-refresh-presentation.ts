import { computed, onScopeDispose, ref, shallowRef } from 'vue'
import { isOffline } from '@/services/api/network-status'
import { translate } from '@/services/i18n/translate'

export interface PullRefreshResult {
  status: 'success' | 'pending' | 'offline' | 'failed'
  label: string
}

export type PullRefreshFunction = () => Promise<PullRefreshResult>
export type PullIndicatorState = 'pull' | 'ready' | 'syncing' | PullRefreshResult['status']

/** Fired on the window with `{ active }`, so that the synchronisation status can make way. */
export const localRefreshPresentationEvent = 'korvu:local-refresh-presentation'

export const pullReadyDistance = 72

const bannerDurationsMs = { success: 1400, offline: 1800, pending: 2600, failed: 2600 }

export interface PullRefreshWording {
  syncing: 'sync.syncingWorkout' | 'sync.updatingLocalData'
  failed: 'sync.syncFailed' | 'sync.localDataUpdateFailed'
  /** The console line of a refresh that throws. */
  failureLog: string
}

/** Everything of a pull-to-refresh but the finger: the refresh, its banner and what the indicator says. */
export function usePullRefreshPresentation(wording: PullRefreshWording) {
  const distance = ref(0)
  const isRefreshing = ref(false)
  const banner = shallowRef<PullRefreshResult | null>(null)
  let bannerTimer: ReturnType<typeof setTimeout> | undefined
  let isAnnounced = false
  let isDisposed = false

  const indicator = computed<{ status: PullIndicatorState; label: string }>(() => {
    if (isRefreshing.value) return { status: 'syncing', label: translate(wording.syncing) }
    if (banner.value) return banner.value
    if (distance.value >= pullReadyDistance) return { status: 'ready', label: translate('sync.releaseToRefresh') }
    return { status: 'pull', label: translate('sync.pullToRefresh') }
  })

  function announce(active: boolean) {
    if (active === isAnnounced) return
    isAnnounced = active
    window.dispatchEvent(new CustomEvent(localRefreshPresentationEvent, { detail: { active } }))
  }

  /** A finger may land while a refresh still runs, and that stays on screen. */
  function clearBanner() {
    clearTimeout(bannerTimer)
    banner.value = null
    announce(isRefreshing.value && !isDisposed)
  }

  function showBanner(result: PullRefreshResult) {
    if (isDisposed) return
    clearTimeout(bannerTimer)
    announce(true)
    banner.value = result
    bannerTimer = setTimeout(clearBanner, bannerDurationsMs[result.status])
  }

  const showOffline = () => showBanner({ status: 'offline', label: translate('sync.offlineCachedData') })

  /** The finger has come this far. Most touches are no pull at all, and must change nothing on the screen. */
  function pullTo(pulledDistance: number) {
    distance.value = pulledDistance
    if (pulledDistance > 0) announce(true)
  }

  /** The finger left without asking for a refresh. */
  function abandonPull() {
    distance.value = 0
    if (!isRefreshing.value && !banner.value) announce(false)
  }

  async function runRefresh(refresh: PullRefreshFunction) {
    distance.value = 0
    if (isRefreshing.value) return
    announce(true)
    if (isOffline()) return showOffline()
    isRefreshing.value = true
    try {
      showBanner(await refresh())
    } catch (error) {
      console.error(wording.failureLog, error)
      if (isOffline()) showOffline()
      else showBanner({ status: 'failed', label: translate(wording.failed) })
    } finally {
      isRefreshing.value = false
    }
  }

  onScopeDispose(() => {
    isDisposed = true
    clearBanner()
  })

  return {
    distance,
    isRefreshing,
    visible: computed(() => distance.value > 0 || isRefreshing.value || banner.value !== null),
    indicatorState: computed(() => indicator.value.status),
    label: computed(() => indicator.value.label),
    clearBanner,
    pullTo,
    abandonPull,
    runRefresh,
  }
}
