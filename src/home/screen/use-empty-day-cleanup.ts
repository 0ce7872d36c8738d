import { watch } from 'vue'
import { useAuthStore } from '@/services/auth/auth-store'
import { useEventListener } from '@/services/scoped-effects'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { HomeState } from './use-home-state'

/**
 * Removes workouts that were started and left empty. Only while home is the route, with no start sheet over it:
 * else this would delete the workout that was just opened, or whose page is still coming.
 */
export function useEmptyDayCleanup({ isOnHome, isReady }: Pick<HomeState, 'isOnHome' | 'isReady'>): void {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const sessionStart = useSessionStartOverlayStore()
  let isStarting = false

  async function cleanupEmptyDaysFromHome(reason: 'ready' | 'focus' | 'visible'): Promise<void> {
    if (!auth.credential || isStarting || !isReady.value || !isOnHome.value || sessionStart.isOpen) return
    const warn = (error: unknown) => console.warn(`[SessionStart] cleanupKnownEmptySessionDays ${reason} failed`, error)
    isStarting = true
    await log.deleteEmptyDays({ background: true, discardEmptyLiveDrafts: true, onBackgroundError: warn }).catch(warn)
    isStarting = false
  }

  watch(isReady, () => cleanupEmptyDaysFromHome('ready'))
  useEventListener(window, 'focus', () => cleanupEmptyDaysFromHome('focus'))
  useEventListener(document, 'visibilitychange', () => document.hidden || cleanupEmptyDaysFromHome('visible'))
}
