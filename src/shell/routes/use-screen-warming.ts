import { watch } from 'vue'
import { loadRouteLocation, useRouter } from 'vue-router'
import { afterPaint, whenIdle } from '@/services/after-paint'
import { isNativeRuntime } from '@/services/native/platform'
import { namedRoute } from './route-names'

/** The log's code is small, and so comes first. */
const likelyScreens = [
  namedRoute('training-all'),
  namedRoute('training-day', { dayId: 'any' }),
  namedRoute('training-new'),
  namedRoute('training-drill-select'),
  namedRoute('training-stats'),
  namedRoute('training-summary', { dayId: 'any' }),
]

/** A browser remembers an import that failed, so nothing is fetched ahead that would need the network. */
const isAppOnDevice = () => isNativeRuntime() || Boolean(navigator.serviceWorker?.controller)

/**
 * Loads the code of the screens of a workout, one in each idle spell, so that none is waited for at its first use. And a new
 * release takes the stored code away from a page that is open, which may then be offline. Who leaves the home screen early
 * needs the rest all the more, so leaving doesn't end it.
 */
export function useScreenWarming(isShown: () => boolean): void {
  const router = useRouter()
  const waiting = [...likelyScreens]

  function warmNext() {
    const screen = isAppOnDevice() && waiting.shift()
    if (!screen) return
    loadRouteLocation(router.resolve(screen)).then(
      () => whenIdle(warmNext),
      () => {}, // the navigation that needs the screen reports it
    )
  }

  watch(isShown, (shown) => shown && afterPaint(() => whenIdle(warmNext)), { immediate: true })
}
