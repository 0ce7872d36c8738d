import { computed } from 'vue'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** How much of the history the device holds: whoever finds nothing in it must not take that for an empty one. */
export function useHistoryState() {
  const log = useTrainingLogStore()
  return computed<'awaited' | 'partial' | 'complete'>(() => {
    if (log.isHistoryComplete) return 'complete'
    const hasArrived = log.days.length > 0 || log.offlineDayRevisions !== null
    return hasArrived ? 'partial' : 'awaited'
  })
}
