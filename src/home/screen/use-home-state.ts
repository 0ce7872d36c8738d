import { computed } from 'vue'
import { useRouter } from 'vue-router'
import { isRouteNamed } from '@/shell/routes/route-names'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { resumableWorkoutDay } from './resumable-workout'
import { useAfterPaint } from './use-after-paint'
import { useHomeClocks } from './use-home-clocks'

export type HomeState = ReturnType<typeof useHomeState>

/** What all parts of the home screen go by. */
export function useHomeState() {
  const log = useTrainingLogStore()
  const router = useRouter()
  // The router's route and not the page's own: the page may still be mounted beneath another.
  const isOnHome = computed(() => isRouteNamed(router.currentRoute.value, 'training-home'))
  const isAvailable = computed(() => log.offlineDayRevisions !== null || log.recentDays.length > 0)

  return {
    ...useHomeClocks(isOnHome),
    isOnHome,
    isAvailable,
    isReady: useAfterPaint(isAvailable),
    resumableDay: computed(() => resumableWorkoutDay(log.recentDays)),
  }
}
