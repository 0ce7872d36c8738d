// A new release removes the pieces that an open page would fetch. One reload brings the new ones.
import type { Router } from 'vue-router'
import { isOffline } from '@/services/api/network-status'
import { isNativeRuntime } from '@/services/native/platform'
import { primaryTabOfRoute } from '../navigation/primary-tabs'
import { pushRoute, replaceRoute } from '../navigation/route-moves'

const markerKey = 'tovrik.pending-route-import-recovery.v1'
const sensitiveQueryKeyPattern = /token|credential|authorization|password|secret|api[_-]?key|^code$|^current$/i
/** In the words of each browser. Some hosts answer a missing file with the app's page, of which Safari names the type. */
const chunkLoadErrorPattern =
  /(failed to fetch|error loading) dynamically imported module|importing a module script failed|is not a valid javascript mime type|unable to preload css|loading chunk.*failed/is

function isChunkLoadError(error: unknown): boolean {
  return chunkLoadErrorPattern.test(error instanceof Error ? error.message : String(error))
}

/** The phone apps bring their files with them, and offline a reload would fetch nothing. */
export const isCuredByReload = (error: unknown) => isChunkLoadError(error) && !isNativeRuntime() && !isOffline()

/** Before the whole app is stored, what was never opened can't be fetched offline. */
export const isMissingOffline = (error: unknown) => isOffline() && isChunkLoadError(error)

/** A path of this origin that is safe to store: without the query keys that may hold a secret. */
export function sanitizeRoutePath(address: string): string {
  try {
    const url = new URL(address, location.origin)
    if (url.origin !== location.origin) return '/'
    for (const key of [...url.searchParams.keys()]) if (sensitiveQueryKeyPattern.test(key)) url.searchParams.delete(key)
    return url.pathname + url.search + url.hash
  } catch {
    return '/'
  }
}

function readMarker(): string | null {
  try {
    return sessionStorage.getItem(markerKey)
  } catch {
    return null
  }
}

/** Whether the page should be reloaded for this failure, which is so once for each path. */
export function armRouteImportReload(error: unknown, path: string): boolean {
  if (!isCuredByReload(error)) return false
  try {
    const hasTried = sessionStorage.getItem(markerKey) === path
    if (hasTried) sessionStorage.removeItem(markerKey)
    else sessionStorage.setItem(markerKey, path)
    return !hasTried
  } catch {
    return false // without the marker nothing would stop the reloading
  }
}

export function clearRouteImportRecovery(path: string): void {
  try {
    if (readMarker() === path) sessionStorage.removeItem(markerKey)
  } catch {
    // A marker that stays goes with the tab.
  }
}

/**
 * After the reload, goes on to the page whose code could not be fetched before it. It opens over the one in view, to which
 * its way back leads: an editor with changes waits there for the exercise that is being chosen. Only a tab takes
 * its place, as ever.
 */
export async function resumeRouteImportRecovery(router: Router): Promise<void> {
  const path = readMarker()
  if (!path?.startsWith('/')) return
  const open = primaryTabOfRoute(router.resolve(path)) ? replaceRoute : pushRoute
  try {
    if (sanitizeRoutePath(router.currentRoute.value.fullPath) !== path) await open(router, path)
    clearRouteImportRecovery(path)
  } catch {
    // The router's error hook has dealt with it.
  }
}
