import { watch } from 'vue'
import { readDeviceSetting } from '@/services/cache/device-settings'
import { cacheOwnerStorageKey } from '@/services/cache/local-cache'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import type { RootContext } from './root-context'

/** A lifter whose sign-in ends in mid-workout goes on there once they have signed in again. */
export function useReturnAfterSignIn({ replica, router, navigation }: RootContext): void {
  let left: { userId: string; path: string } | null = null

  watch(
    replica.userId,
    (_, userId) => {
      // A sign-out has deleted the diary by now, or another tab has opened somebody else's, and with that its owner's name.
      const isDiaryKept = userId !== '' && readDeviceSetting(cacheOwnerStorageKey) === userId
      const route = router.currentRoute.value
      if (isDiaryKept && !isRouteNamed(route, 'training-home')) left = { userId, path: route.fullPath }
    },
    { flush: 'sync' },
  )
  watch(replica.isAccountReady, (isReady) => {
    if (!isReady || !left) return
    const { userId, path } = left
    left = null
    if (replica.userId.value === userId) void ignoringFailure(navigation.replaceInvalidRoute(path))
  })
}
