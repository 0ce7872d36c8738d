import { computed, ref } from 'vue'
import { useRoute } from 'vue-router'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { nativeResumeEvent } from '@/services/native/resume-event'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useEventListener, useInterval } from '@/services/scoped-effects'
import { isRouteNamed } from '@/shell/routes/route-names'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { elapsedRestSeconds, restBarPercent, restClockTexts, restPeriodOf, restStateOf } from './rest-status'

/** The rest of the workout on screen, second by second. */
export function useRestStatus(restAfterExerciseId: () => string | undefined) {
  const route = useRoute()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  const period = computed(() => {
    const { dayId, drillId } = parseTrainingRouteContext(route)
    return restPeriodOf({
      dayId,
      day: log.getDayById(dayId),
      sets: log.getExercisesByDayId(dayId),
      stored: {
        dayId: log.lastSetDayId,
        timestampMs: log.lastSetTimestamp,
        drillId: log.lastSetDrillId,
        setType: log.lastSetType,
      },
      currentDrillId: drillId,
      restAfterExerciseId: restAfterExerciseId(),
      drillOf: catalog.getDrillById,
      preloadOf: (id) => log.getGuidedDrillPreloadEntry(dayId, id),
    })
  })

  // A tick only says "look at the clock again": timers stand still while the phone sleeps.
  const tick = ref(0)
  const advance = () => tick.value++
  useInterval(1000, advance)
  useEventListener(document, 'visibilitychange', advance)
  useEventListener(window, nativeResumeEvent, advance)

  const elapsedSeconds = computed(() => {
    void tick.value
    return elapsedRestSeconds(period.value.startedAtMs, Date.now())
  })
  const state = computed(() =>
    isRouteNamed(route, 'training-day', 'training-day-drill')
      ? restStateOf(elapsedSeconds.value, period.value.restSeconds)
      : 'neutral',
  )
  const shownSeconds = computed(() => (state.value === 'neutral' ? 0 : elapsedSeconds.value))

  return {
    /** Neutral whenever there is nothing to show. */
    state,
    texts: computed(() => restClockTexts(shownSeconds.value, period.value.restSeconds)),
    barPercent: computed(() => restBarPercent(shownSeconds.value, period.value.restSeconds)),
    isBetweenRounds: computed(() => state.value !== 'neutral' && period.value.isBetweenRounds),
  }
}
