import { computed, onWatcherCleanup, ref, watch } from 'vue'
import { useRoute } from 'vue-router'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { restAlerts } from '@/training-log/rest/rest-alerts'
import { typedSetsOf } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { alertToleranceMs, playRoundEndAlert } from '../../live-deck/stages/rounds/round-end-alert'
import { roundElapsedMs } from '../../live-deck/stages/rounds/round-rules'
import { clockInPlaceOfRest } from '../../rest/rest-status'

const tickMs = 250

/** The clock of a round that goes on while the lifter looks at another page of the workout. A countdown ends audibly. */
export function useClockInUse() {
  const route = useRoute()
  const log = useTrainingLogStore()
  const nowMs = ref(Date.now())
  const set = computed(() => {
    const day = log.getDayById(parseTrainingRouteContext(route).dayId)
    return (day && !day.closedAt && clockInPlaceOfRest(typedSetsOf(day), day.exercises)) || null
  })
  watch(
    () => set.value?.durationTimerStartedAtMs !== undefined,
    (isRunning) => {
      if (!isRunning) return
      const timer = setInterval(() => {
        nowMs.value = Date.now()
      }, tickMs)
      onWatcherCleanup(() => clearInterval(timer))
    },
    { immediate: true },
  )

  const elapsedMs = computed(() =>
    roundElapsedMs(
      set.value && {
        durationTimerStartedAtMs: set.value.durationTimerStartedAtMs ?? null,
        durationTimerElapsedSeconds: set.value.durationTimerElapsedSeconds ?? 0,
      },
      nowMs.value,
    ),
  )
  const limitSeconds = computed(() => set.value?.durationTimerLimitSeconds ?? null)
  const isOver = computed(() => limitSeconds.value !== null && elapsedMs.value >= limitSeconds.value * 1000)

  watch(isOver, () => {
    const lateMs = elapsedMs.value - (limitSeconds.value ?? 0) * 1000
    if (isOver.value && lateMs <= alertToleranceMs) playRoundEndAlert(restAlerts.mode)
  })

  return {
    drillId: computed(() => set.value?.drillId ?? null),
    isPaused: computed(() => set.value?.durationTimerPaused === true),
    /** The countdown has ended. Its time is stored once its exercise is opened. */
    isOver,
    /** Time left of a countdown, or time gone. */
    seconds: computed(() => {
      const elapsed = Math.floor(elapsedMs.value / 1000)
      if (limitSeconds.value === null) return elapsed
      return isOver.value ? limitSeconds.value : limitSeconds.value - elapsed
    }),
  }
}
