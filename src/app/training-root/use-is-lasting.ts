/*
 * Delays a loader's flag: a wait must go on for 150 ms before it turns true, and its end turns it
 * false again.
 */
import { type Ref, ref, watch } from 'vue'
import { useTimer } from '@/services/scoped-effects'

/** For a shorter wait the loader would only flash. */
const noticeableWaitMs = 150

export function useIsLasting(isWaiting: () => boolean): Readonly<Ref<boolean>> {
  const isLasting = ref(false)
  const timer = useTimer()
  watch(isWaiting, (waits) => {
    isLasting.value = false
    if (waits) timer.start(noticeableWaitMs, () => (isLasting.value = true))
    else timer.cancel()
  })
  return isLasting
}
