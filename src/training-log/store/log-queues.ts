import { type Ref, toRef } from 'vue'
import { isAnswered, noteAnswered } from '@/services/queues/answered-changes'
import { getClientMutationId, isSameClientMutation } from '@/services/queues/client-mutation'
import { createQueueJournal, type QueueJournal } from '@/services/queues/queue-journal'
import { type RetryOptions, type RetryPass, runRetryPass, storeReplica } from '@/services/queues/retry-pass'
import type {
  PendingDayMutation,
  PendingDrillMutation,
  PendingExerciseMutation,
  PendingSettingsMutation,
  QueueEntry,
} from '../queues/queue-entries'
import { readPersistedDayQueue, readPersistedExerciseQueue, readPersistedSettingsQueue } from '../queues/stored-queues'
import type { TrainingLogState } from './training-log-state'

/** One of the log's queues: its journal, over the state's own list and running flag. */
export interface LogQueue<Entry> extends QueueJournal<Entry> {
  isRunning: Ref<boolean>
  /** What an entry is about. Of a change that was sent there may be more: the later wait for the first. */
  identityOf: (entry: Entry) => string
}

export interface LogQueues {
  exercises: LogQueue<PendingExerciseMutation>
  days: LogQueue<PendingDayMutation>
  settings: LogQueue<PendingSettingsMutation>
  drills: LogQueue<PendingDrillMutation>
}

function createLogQueue<Entry extends object>(queue: {
  key: string
  entries: Ref<readonly Entry[]>
  isRunning: Ref<boolean>
  identityOf: (entry: Entry) => string
  normalize?: (stored: Entry[]) => Entry[]
  subjectOf?: (entry: Entry) => string
  isConfirmed?: (entry: Entry) => boolean
  isRequeuedWhenDamaged?: boolean
}): LogQueue<Entry> {
  const { entries, isRunning, identityOf, ...options } = queue
  // The journal only ever assigns new lists, so the state's may be read-only.
  return { ...createQueueJournal({ ...options, entries: entries as Ref<Entry[]> }), isRunning, identityOf }
}

const settingOf = (entry: PendingSettingsMutation) =>
  entry.kind === 'drillNote' ? `${entry.kind}:${entry.drillId}` : entry.kind

function createLogQueues(state: TrainingLogState): LogQueues {
  return {
    exercises: createLogQueue({
      key: 'training-pending-exercise-mutations',
      entries: toRef(state, 'pendingExerciseMutations'),
      isRunning: toRef(state, 'retryingPendingExerciseMutations'),
      identityOf: (entry) => `${entry.kind}:${entry.exerciseId}`,
      normalize: readPersistedExerciseQueue,
      subjectOf: (entry) => entry.exerciseId,
      isConfirmed: (entry) => entry.state === 'acknowledged_awaiting_projection',
      isRequeuedWhenDamaged: true,
    }),
    days: createLogQueue({
      key: 'training-pending-day-mutations',
      entries: toRef(state, 'pendingDayMutations'),
      isRunning: toRef(state, 'retryingPendingDayMutations'),
      identityOf: (entry) => `${entry.kind}:${entry.dayId}`,
      subjectOf: (entry) => entry.dayId,
      normalize: readPersistedDayQueue,
    }),
    settings: createLogQueue({
      key: 'training-pending-settings-mutations',
      entries: toRef(state, 'pendingSettingsMutations'),
      isRunning: toRef(state, 'retryingPendingSettingsMutations'),
      identityOf: settingOf,
      subjectOf: settingOf,
      normalize: readPersistedSettingsQueue,
    }),
    drills: createLogQueue({
      key: 'training-pending-drill-mutations',
      entries: toRef(state, 'pendingDrillMutations'),
      isRunning: toRef(state, 'retryingPendingDrillMutations'),
      identityOf: (entry) => `${entry.kind}:${entry.drillId}`,
      subjectOf: (entry) => String(entry.drillId),
    }),
  }
}

const queuesByState = new WeakMap<TrainingLogState, LogQueues>()

export function queuesOf(state: TrainingLogState): LogQueues {
  const queues = queuesByState.get(state) ?? createLogQueues(state)
  queuesByState.set(state, queues)
  return queues
}

/** Empties the queues in memory and disowns the passes under way. What is stored stays, to be read again. */
export function resetLogQueues(state: TrainingLogState): void {
  const { exercises, days, settings, drills } = queuesOf(state)
  for (const queue of [exercises, days, settings, drills]) queue.reset()
}

export function persistPendingExerciseMutations(state: TrainingLogState): Promise<boolean> {
  return queuesOf(state).exercises.persist()
}

export function persistPendingDayMutations(state: TrainingLogState): Promise<boolean> {
  return queuesOf(state).days.persist()
}

/** True once the stored day queue is the one in memory. */
export function ensureDayQueueStored(state: TrainingLogState): Promise<boolean> {
  return queuesOf(state).days.ensureStored()
}

export type QueuePassSteps<Entry> = RetryOptions & Pick<RetryPass<Entry>, 'isHeld' | 'settleUnsent' | 'send'>

/** An entry is still the same while both its identity and its mutation id are. */
function isSameEntry<Entry extends object>({ identityOf }: LogQueue<Entry>, live: Entry, entry: Entry): boolean {
  return identityOf(live) === identityOf(entry) && isSameClientMutation(live, entry)
}

/** The entry as it stands now; undefined once it is gone or another change has taken its place. */
export function findLiveEntry<Entry extends object>(queue: LogQueue<Entry>, entry: Entry): Entry | undefined {
  return queue.entries.value.find((live) => isSameEntry(queue, live, entry))
}

export function retryLogQueue<Entry extends QueueEntry>(
  queue: LogQueue<Entry>,
  steps: QueuePassSteps<Entry>,
): Promise<void> {
  return runRetryPass({
    ...steps,
    journal: queue,
    isRunning: queue.isRunning,
    isSameEntry: (live, walked) => isSameEntry(queue, live, walked),
  })
}

/** Removes an entry that is done with, unless a newer change has taken its place. */
export function clearLogQueueEntry<Entry extends QueueEntry>(queue: LogQueue<Entry>, entry: Entry): Promise<boolean> {
  return queue.clear((queued) => queue.identityOf(queued) === queue.identityOf(entry), getClientMutationId(entry))
}

/**
 * Removes an entry that the backend has confirmed once the diary with it `isStored`. Until then it stays, and holds nothing
 * up. An earlier change of the same thing that has stayed so goes too, or it would show over this one. False as for
 * `clearLogQueueEntry`.
 */
export async function clearConfirmedEntry<Entry extends QueueEntry>(
  queue: LogQueue<Entry>,
  entry: Entry,
  isStored: boolean,
): Promise<boolean> {
  if (!isStored) {
    noteAnswered(entry)
    return true
  }
  const { entries, identityOf } = queue
  const position = entries.value.findIndex((queued) => isSameClientMutation(queued, entry))
  const isOutlived = (queued: Entry, index: number) =>
    index < position && identityOf(queued) === identityOf(entry) && isAnswered(queued)
  entries.value = entries.value.filter((queued, index) => !isOutlived(queued, index))
  const isCleared = await clearLogQueueEntry(queue, entry)
  if (!isCleared) noteAnswered(entry)
  return isCleared
}

/** For a pass: an entry that was confirmed before is not sent again, but goes as soon as the diary can be stored. */
export function settleConfirmedEntry<Entry extends QueueEntry>(
  queue: LogQueue<Entry>,
  entry: Entry,
  options: RetryOptions,
): Promise<unknown> | undefined {
  if (!isAnswered(entry)) return undefined
  return storeReplica(options).then((isStored) => isStored && clearLogQueueEntry(queue, entry))
}
