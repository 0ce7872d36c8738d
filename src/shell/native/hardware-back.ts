/*
 * Decides what the phone's back key does, trying in turn an open overlay, leaving the app, a step
 * back and the home screen.
 */
import type { Router } from 'vue-router'
import { closeTopOverlay } from '@/ui/overlays/overlay-back-stack'
import { historyHasBack } from '../navigation/history-entry'
import { type AppRouteName, isRouteNamed, namedRoute } from '../routes/route-names'

/** The start-level screens: back leads home from them, whatever the history holds. */
const backToHomeRouteNames: readonly AppRouteName[] = [
  'training-home',
  'training-stats',
  'training-all',
  'training-body',
]

/**
 * The overlay check must come first, or back would leave the app from home with something still
 * open. Replacing adds no history entry.
 */
export async function handleHardwareBack(router: Router, exitApp: () => unknown): Promise<void> {
  if (closeTopOverlay()) return
  const route = router.currentRoute.value
  if (isRouteNamed(route, 'training-home')) exitApp()
  else if (!isRouteNamed(route, ...backToHomeRouteNames) && historyHasBack(router)) router.back()
  else await router.replace(namedRoute('training-home'))
}
