import { type Ref, ref, watch } from 'vue'
import { millisecondsPerHour } from '@/domain/basics/calendar-dates'
import { calendarDateInZone } from '@/domain/time/time-zones'
import { toEpochMs } from '@/domain/time/timestamps'
import { useEventListener, useInterval } from '@/services/scoped-effects'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useToday } from '@/training-log/use-today'

const homeHourClockMs = millisecondsPerHour

/** Three clocks, so that each rule runs again only as often as its answer can change. */
export function useHomeClocks(isOnHome: Readonly<Ref<boolean>>) {
  const log = useTrainingLogStore()
  const recommendation = useHomeRecommendationStore()
  const { nowMs, today, timeZone, renew } = useToday()
  const bodyweightClockMs = ref(nowMs.value)
  const reviewClockMs = ref(nowMs.value)

  function isReviewClockBehind(): boolean {
    const snoozeEndMs = toEpochMs(log.userProfile?.experienceLevelReviewSnoozedUntil)
    const hasSnoozeEnded = snoozeEndMs !== null && snoozeEndMs > reviewClockMs.value && snoozeEndMs <= nowMs.value
    return hasSnoozeEnded || calendarDateInZone(reviewClockMs.value, timeZone.value) !== today.value
  }

  const refreshRecommendation = () => recommendation.refreshClock()

  watch(
    nowMs,
    () => {
      refreshRecommendation()
      if (isReviewClockBehind()) reviewClockMs.value = nowMs.value
    },
    { immediate: true },
  )
  watch(isOnHome, (isBack) => isBack && renew())
  useInterval(homeHourClockMs, () => {
    bodyweightClockMs.value = Date.now()
  })
  useEventListener(window, 'online', refreshRecommendation)
  useEventListener(window, 'offline', refreshRecommendation)

  return { nowMs, today, timeZone, bodyweightClockMs, reviewClockMs }
}
