import { watch } from 'vue'
import { authClearedEvent } from '@/services/auth/auth-session'
import { readDeviceSetting } from '@/services/cache/device-settings'
import { cacheOwnerStorageKey } from '@/services/cache/local-cache'
import { useEventListener } from '@/services/scoped-effects'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import type { RootContext } from './root-context'

/** A lifter whose sign-in ends in mid-workout goes on there once they have signed in again. */
export function useReturnAfterSignIn({ replica, router, navigation }: RootContext): void {
  let left: { userId: string; path: string } | null = null

  useEventListener(window, authClearedEvent, () => {
    // A sign-out has deleted the diary by now, and with it the name of its owner.
    const userId = readDeviceSetting(cacheOwnerStorageKey)
    const route = router.currentRoute.value
    if (userId && !isRouteNamed(route, 'training-home')) left = { userId, path: route.fullPath }
  })
  watch(replica.isAccountReady, (isReady) => {
    if (!isReady || !left) return
    const { userId, path } = left
    left = null
    if (replica.userId.value === userId) void ignoringFailure(navigation.replaceInvalidRoute(path))
  })
}
