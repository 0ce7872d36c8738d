import { computed } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** In centimetres; null until the lifter has entered it. */
export function useProfileHeight() {
  const log = useTrainingLogStore()
  return computed(() => log.userProfile?.height || null)
}
