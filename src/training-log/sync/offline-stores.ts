import { sumOf } from '@/domain/basics/numbers'
import { captureAccountGeneration } from '@/services/account/account-generation'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { isRefusedSet, isUnprojectedExerciseMutation } from '../queues/unsent-changes'
import type { TrainingLogState } from '../store/training-log-state'

type Hydrate = () => Promise<unknown>

interface QueueOwner {
  readonly pendingMutations: readonly unknown[]
  retryPendingMutations(credential: string, options?: RetryOptions): Promise<unknown>
}

type LogQueueName = 'Exercise' | 'Day' | 'Settings' | 'Drill'

/** Every store that keeps changes for the backend. */
export interface OfflineStores {
  trainingLog: Pick<TrainingLogState, `pending${LogQueueName}Mutations`> &
    Record<`hydratePending${LogQueueName}Mutations`, Hydrate> & { sharedState(): TrainingLogState }
  programStore: QueueOwner & { hydratePendingMutations: Hydrate }
  sessionTemplateStore: QueueOwner & { hydratePendingMutations: Hydrate }
  bodyMetricsStore: QueueOwner & { hydrateOfflineState: Hydrate }
  injuryStore: QueueOwner & { hydrateOfflineState: Hydrate }
}

export interface PendingMutationCounts {
  settings: number
  drills: number
  days: number
  exerciseWrites: number
  /** Changes of sets that the backend has taken and the replica has yet to show. */
  exerciseProjections: number
  programs: number
  templates: number
  bodyMetrics: number
  injuries: number
}

export function countPendingMutations(stores: OfflineStores): PendingMutationCounts {
  const { trainingLog } = stores
  // A refused set holds up neither a synchronisation nor what follows it.
  const exercises = trainingLog.pendingExerciseMutations.filter((entry) => !isRefusedSet(entry))
  const exerciseWrites = exercises.filter(isUnprojectedExerciseMutation).length
  return {
    settings: trainingLog.pendingSettingsMutations.length,
    drills: trainingLog.pendingDrillMutations.length,
    days: trainingLog.pendingDayMutations.length,
    exerciseWrites,
    exerciseProjections: exercises.length - exerciseWrites,
    programs: stores.programStore.pendingMutations.length,
    templates: stores.sessionTemplateStore.pendingMutations.length,
    bodyMetrics: stores.bodyMetricsStore.pendingMutations.length,
    injuries: stores.injuryStore.pendingMutations.length,
  }
}

/** All queued work, also what only waits to be seen in the replica. */
export function totalPendingMutations(counts: PendingMutationCounts): number {
  return sumOf<number>(Object.values(counts), (count) => count)
}

/** What has still to reach the backend: it defers a synchronisation. */
export function totalPendingWrites(counts: PendingMutationCounts): number {
  return totalPendingMutations(counts) - counts.exerciseProjections
}

/** What would be lost with the device's data. A refused set is nowhere else. */
export function countUnsentChanges(stores: OfflineStores): number {
  const refusedSets = stores.trainingLog.pendingExerciseMutations.filter(isRefusedSet)
  return totalPendingWrites(countPendingMutations(stores)) + refusedSets.length
}

/** Runs the steps in turn, and none of them for an account other than the one that the first ran for. */
export async function runForOneAccount(steps: (() => Promise<unknown>)[]): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  for (const step of steps) {
    if (!isSameAccount()) return
    await step()
  }
}

/** Rejects when a queue can't be read. */
export async function hydrateRecordQueues(stores: OfflineStores): Promise<void> {
  const { trainingLog } = stores
  await Promise.all([
    trainingLog.hydratePendingSettingsMutations(),
    trainingLog.hydratePendingDrillMutations(),
    stores.programStore.hydratePendingMutations(),
    stores.sessionTemplateStore.hydratePendingMutations(),
    stores.bodyMetricsStore.hydrateOfflineState(),
    stores.injuryStore.hydrateOfflineState(),
  ])
}

/** Rejects when a queue can't be read. Days come before sets, which can only be laid over a day that is there. */
function hydrateWorkoutQueues({ trainingLog }: OfflineStores): Promise<void> {
  return runForOneAccount([trainingLog.hydratePendingDayMutations, trainingLog.hydratePendingExerciseMutations])
}

export function hydratePendingMutationQueues(stores: OfflineStores): Promise<void> {
  return runForOneAccount([() => hydrateRecordQueues(stores), () => hydrateWorkoutQueues(stores)])
}
