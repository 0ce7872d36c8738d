import { computed, ref } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useProfileHeight } from '../use-profile-height'

const shortestCm = 50
const tallestCm = 260

/** The lifter's height and its correction. `close` puts the form away; a failure shows wherever the height does. */
export function useHeightForm(close: () => void) {
  const log = useTrainingLogStore()
  const height = useProfileHeight()
  const entered = ref<number | null>(null)
  const hasFailed = ref(false)
  const accepted = computed(() => {
    const cm = entered.value ?? 0
    return cm >= shortestCm && cm <= tallestCm ? cm : null
  })

  function begin(): void {
    entered.value = height.value
    hasFailed.value = false
  }

  async function save(): Promise<void> {
    if (accepted.value === null) return
    const payload = log.buildUserProfilePayload({ height: accepted.value })
    hasFailed.value = payload === null
    if (!payload) return
    close()
    hasFailed.value = !(await log.saveUserProfile(payload).localPersistence)
  }

  return { height, entered, accepted, hasFailed, begin, save }
}
