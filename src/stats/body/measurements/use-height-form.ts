import { computed, ref } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useProfileHeight } from '../use-profile-height'

const shortestCm = 50
const tallestCm = 260

/** The lifter's height and its correction. `close` puts the form away once the height is stored. */
export function useHeightForm(close: () => void) {
  const log = useTrainingLogStore()
  const height = useProfileHeight()
  const entered = ref<number | null>(null)
  const isSaving = ref(false)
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
    if (isSaving.value || accepted.value === null) return
    const payload = log.buildUserProfilePayload({ height: accepted.value })
    hasFailed.value = payload === null
    if (!payload) return
    isSaving.value = true
    hasFailed.value = !(await log.saveUserProfile(payload).localPersistence)
    isSaving.value = false
    if (!hasFailed.value) close()
  }

  return { height, entered, accepted, isSaving, hasFailed, begin, save }
}
