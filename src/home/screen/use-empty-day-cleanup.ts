import { watch } from 'vue'
import { useAuthStore } from '@/services/auth/auth-store'
import { useEventListener } from '@/services/scoped-effects'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { HomeState } from './use-home-state'

/**
 * Removes workouts that were started and left empty. Only while home is the route:
 * elsewhere, a return from another app would delete the workout that was just opened.
 */
export function useEmptyDayCleanup({ isOnHome, isReady }: Pick<HomeState, 'isOnHome' | 'isReady'>): void {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  let isStarting = false

  async function cleanupEmptyDaysFromHome(reason: 'ready' | 'focus' | 'visible'): Promise<void> {
    if (!auth.credential || isStarting || !isReady.value || !isOnHome.value) return
    const warn = (error: unknown) => console.warn(`[SessionStart] cleanupKnownEmptySessionDays ${reason} failed`, error)
    isStarting = true
    await log.deleteEmptyDays({ background: true, discardEmptyLiveDrafts: true, onBackgroundError: warn }).catch(warn)
    isStarting = false
  }

  watch(isReady, () => cleanupEmptyDaysFromHome('ready'))
  useEventListener(window, 'focus', () => cleanupEmptyDaysFromHome('focus'))
  useEventListener(document, 'visibilitychange', () => document.hidden || cleanupEmptyDaysFromHome('visible'))
}
