import type { RouteRecordNameGeneric, Router } from 'vue-router'
import { isOneOf, recordOrEmpty } from '@/domain/basics/unknown-values'
import { captureClientError } from '@/services/errors/capture-client-error'
import { isNativeRuntime } from '@/services/native/platform'
import { nativeResumeEvent } from '@/services/native/resume-event'
import { ScreenOrientation } from '@/services/native/screen-orientation-plugin'
import { isRouteNamed } from '@/shell/routes/route-names'

/** Safari knows the orientation but can't lock it. */
interface OrientationLock {
  lock?: (orientation: 'portrait-primary') => Promise<void>
  unlock?: () => void
}

/** What a browser answers where pages may not decide: on a desktop, in a plain tab, in a hidden page. */
const refusalNames = ['NotSupportedError', 'SecurityError', 'InvalidStateError']

async function applyScreenOrientation(allowsRotation: boolean): Promise<void> {
  if (isNativeRuntime()) return ScreenOrientation.setRotationAllowed({ allowed: allowsRotation })
  const orientation: OrientationLock | undefined = screen.orientation
  try {
    if (allowsRotation) orientation?.unlock?.()
    else await orientation?.lock?.('portrait-primary')
  } catch (error) {
    if (!isOneOf(refusalNames, recordOrEmpty(error).name)) throw error
  }
}

/** Changes take turns, so the last of a quick series of navigations holds. */
export function createOrientationApplier(
  apply: (allowsRotation: boolean) => Promise<void>,
  onError: (error: unknown) => void,
): (routeName: RouteRecordNameGeneric, force?: boolean) => Promise<void> {
  let applied: boolean | null = null
  let lastStep = Promise.resolve()

  async function step(allowsRotation: boolean, force: boolean) {
    if (!force && allowsRotation === applied) return
    try {
      await apply(allowsRotation)
      applied = allowsRotation
    } catch (error) {
      applied = null
      onError(error)
    }
  }

  return (name, force = false) => {
    lastStep = lastStep.then(() => step(isRouteNamed({ name }, 'training-graph'), force))
    return lastStep
  }
}

/** Holds the app in portrait everywhere but on the graph. */
export function installOrientationPolicy(router: Router): () => void {
  const applyFor = createOrientationApplier(applyScreenOrientation, (error) =>
    captureClientError(error, { source: 'screen-orientation.apply', severity: 'warning' }),
  )
  // The system drops a lock when the app leaves the screen.
  const renew = () => {
    if (!document.hidden) void applyFor(router.currentRoute.value.name, true)
  }

  void applyFor(router.currentRoute.value.name)
  const removeHook = router.afterEach((to, _from, failure) => {
    if (!failure) void applyFor(to.name)
  })
  const listening = new AbortController()
  const { signal } = listening
  document.addEventListener('visibilitychange', renew, { signal })
  document.addEventListener('fullscreenchange', renew, { signal })
  window.addEventListener(nativeResumeEvent, renew, { signal })
  return () => {
    removeHook()
    listening.abort()
  }
}
