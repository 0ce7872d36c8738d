/*
 * Holds the state of a sheet that corrects the height in the lifter's profile. `begin` copies the
 * stored height into `entered`, and `save` checks it, builds a profile payload and waits until the
 * device has stored it. Only then is `close` called; otherwise the sheet stays open with
 * `hasFailed` set.
 */
import { ref } from 'vue'
import { heightRange } from '@/domain/profile/height-range'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { isWithin } from '@/ui/numbers/number-range'
import { useProfileHeight } from '../use-profile-height'

/** The lifter's height and its correction. `close` puts the form away once the height is stored. */
export function useHeightForm(close: () => void) {
  const log = useTrainingLogStore()
  const height = useProfileHeight()
  const entered = ref<number | null>(null)
  const isSaving = ref(false)
  const hasFailed = ref(false)

  function begin(): void {
    entered.value = height.value
    hasFailed.value = false
  }

  async function save(): Promise<void> {
    if (isSaving.value || entered.value === null || !isWithin(heightRange, entered.value)) return
    // Null when no profile can be built from this height, which counts as a failure just as failed
    // storage does.
    const payload = log.buildUserProfilePayload({ height: entered.value })
    hasFailed.value = payload === null
    if (!payload) return
    isSaving.value = true
    hasFailed.value = !(await saveUserProfile(log.sharedState(), payload).localPersistence)
    isSaving.value = false
    if (!hasFailed.value) close()
  }

  return { height, entered, isSaving, hasFailed, begin, save }
}
