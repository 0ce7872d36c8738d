import { isNeverAttempted } from '@/domain/time/retry-backoff'
import type { PendingDrillCreate, PendingDrillMutation, PendingDrillUpdate } from '../queue-entries'

type DrillQueue = readonly PendingDrillMutation[]

/** The create takes the place of every entry of its drill. */
export function coalesceDrillCreate(queue: DrillQueue, create: PendingDrillCreate): PendingDrillMutation[] {
  return [...queue.filter((entry) => entry.drillId !== create.drillId), create]
}

/** An edit folds into a create that has not been sent, or replaces the drill's unsent edit. A sent one goes before it. */
export function coalesceDrillUpdate(queue: DrillQueue, update: PendingDrillUpdate): PendingDrillMutation[] {
  const create = queue.filter((entry) => entry.kind === 'create').find((entry) => entry.drillId === update.drillId)
  if (!create || !isNeverAttempted(create)) {
    const isReplaced = (entry: PendingDrillMutation) =>
      entry.kind === 'update' && entry.drillId === update.drillId && isNeverAttempted(entry)
    return [...queue.filter((entry) => !isReplaced(entry)), update]
  }
  const muscleGroups = update.drill.muscleGroups.map(({ muscleGroupId, percentage, stimulusFactor }) => ({
    muscleGroupId,
    percentage,
    stimulusFactor,
  }))
  return coalesceDrillCreate(queue, { ...create, payload: { ...create.payload, ...update.drill, muscleGroups } })
}
