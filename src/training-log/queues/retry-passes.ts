import { retryPendingDayMutations } from '../days/day-retry'
import { retryPendingDrillMutations } from '../own-drills/drill-retry'
import { retryPendingSettingsMutations } from '../preferences/settings-retry'
import { retryPendingExerciseMutations } from '../sets/queue/retry-sets'

/** All that sends the log's queues. It is fetched as one piece, by the first synchronisation. */
export const retryPasses = {
  retryPendingExerciseMutations,
  retryPendingDayMutations,
  retryPendingSettingsMutations,
  retryPendingDrillMutations,
}
