import { onScopeDispose, ref } from 'vue'
import { prefersReducedMotion } from '@/ui/appearance/reduced-motion'

const landingMs = 760
const landingAnimationName = 'live-latest-set-land'

/** A logged set first lands in the overview; only then do the muscle bar and the score count up. */
export function useSetLanding() {
  /** Holds the feedback at its old values. */
  const setAnimationPrepareKey = ref('')
  /** Lets the feedback count up. */
  const setAnimationKey = ref('')
  /** Set while the new row is landing. */
  const latestSetAnimationKey = ref<string | null>(null)
  let registrationCount = 0
  let timer: ReturnType<typeof setTimeout> | undefined

  function cancelLanding() {
    clearTimeout(timer)
    setAnimationPrepareKey.value = ''
    setAnimationKey.value = ''
    latestSetAnimationKey.value = null
  }

  function prepareLanding() {
    cancelLanding()
    setAnimationPrepareKey.value = `set-${++registrationCount}`
  }

  function completeLatestSetAnimation(key: string | null, event?: Pick<AnimationEvent, 'animationName'>) {
    if (key === null || key !== latestSetAnimationKey.value) return
    if (event && event.animationName !== landingAnimationName) return
    clearTimeout(timer)
    setAnimationKey.value = key
    latestSetAnimationKey.value = null
  }

  /** A correction has no row to land. */
  function playLanding(hasNewSet: boolean) {
    const key = setAnimationPrepareKey.value
    latestSetAnimationKey.value = key
    if (!hasNewSet) completeLatestSetAnimation(key)
    else timer = setTimeout(() => completeLatestSetAnimation(key), prefersReducedMotion() ? 0 : landingMs)
  }

  onScopeDispose(() => clearTimeout(timer))

  return {
    setAnimationPrepareKey,
    setAnimationKey,
    latestSetAnimationKey,
    prepareLanding,
    playLanding,
    cancelLanding,
    completeLatestSetAnimation,
  }
}
