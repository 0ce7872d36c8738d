import { computed, ref } from 'vue'
import { calendarDateInZone, isValidTimeZone } from '@/domain/time/time-zones'
import { deviceTimeZone } from '@/services/device-time-zone'
import { useEventListener, useInterval } from '@/services/scoped-effects'
import { useTrainingLogStore } from './training-log-store'

/** The time and the date in the user's zone. They are renewed every minute, and when the user returns to the app. */
export function useToday() {
  const log = useTrainingLogStore()
  const nowMs = ref(Date.now())
  const timeZone = computed(() => {
    const chosen = log.userProfile?.timeZone
    return isValidTimeZone(chosen) ? chosen : deviceTimeZone()
  })

  function renew(): void {
    nowMs.value = Date.now()
  }

  useEventListener(window, 'focus', renew)
  useEventListener(document, 'visibilitychange', () => document.hidden || renew())
  useInterval(60_000, renew)

  return { nowMs, timeZone, today: computed(() => calendarDateInZone(nowMs.value, timeZone.value)), renew }
}
