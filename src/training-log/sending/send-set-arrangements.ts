import type { ChangeDrillRequest, SetChangeReply } from '@/domain/api/set-wire'
import { isPositiveSafeInteger, listOrEmpty } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { normalizeLoggedSet } from '@/domain/sets/normalize-logged-set'
import { withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { isNeverAttempted } from '@/domain/time/retry-backoff'
import { ApiClient } from '@/services/api/api-client'
import { rememberDeletion } from '@/services/deleted-records'
import { noteAnswered } from '@/services/queues/answered-changes'
import { storeReplica } from '@/services/queues/retry-pass'
import { isRejectedForGood } from '@/services/queues/send-failure'
import {
  type PendingExerciseChangeDrill,
  type PendingExerciseDelete,
  type PendingExerciseMutation,
  type PendingExerciseReorder,
  targetDayIdOf,
} from '../queues/queue-entries'
import { rebaseSave } from '../queues/rebase-save'
import { isRefusedSet } from '../queues/unsent-changes'
import { fetchDayById } from '../reads/day-reads'
import { removeExercise } from '../sets/held-sets'
import { overlayUnsentSetChanges } from '../sets/queue/set-overlay'
import { distrustDay, renumberDrillSetsForDay } from '../store/day-edits'
import { raiseDayRevision } from '../store/day-replies'
import { clearLogQueueEntry, findLiveEntry, persistPendingExerciseMutations, queuesOf } from '../store/log-queues'
import { findSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import {
  acknowledgePendingExerciseMutation,
  clearConfirmedExerciseMutation,
  markPendingExerciseMutationRejectedAwaitingRefresh,
} from './sent-entries'
import {
  applySetChangeReply,
  noteChangedDay,
  restoreUnsentChanges,
  type SetSend,
  takeConfirmedSet,
} from './set-replies'

type Arrangement = PendingExerciseChangeDrill | PendingExerciseReorder | PendingExerciseDelete

const failureWarnings = {
  changeDrill: '[trainingLogStore] Pending exercise variant move failed:',
  reorder: '[trainingLogStore] Pending set reorder failed:',
  delete: '[trainingLogStore] Pending set delete failed:',
} as const

function requireMovedSets(move: ChangeDrillRequest, movedExercises: unknown): LoggedSet[] {
  const sets = listOrEmpty(movedExercises).map(normalizeLoggedSet)
  const isMoved = (set: LoggedSet) =>
    set.drillId === move.targetDrillId &&
    set.sourceExerciseInstanceId === move.sourceExerciseInstanceId &&
    isPositiveSafeInteger(set.setNumber) &&
    isPositiveSafeInteger(set.revision) &&
    set.personalRecord !== null
  const areAllListed = move.exerciseIds.every((id) => sets.some((set) => set.id === id))
  if (sets.length === move.exerciseIds.length && areAllListed && sets.every(isMoved)) return sets
  throw new Error('Backend returned an invalid exercise variant move result')
}

/** An edit that waits behind a move gets the revision that the move gave its set. Else it would count as outdated. */
function rebaseWaitingSave(state: TrainingLogState, moved: LoggedSet): void {
  const held = findSet(state, moved.id)?.set
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) => {
    if (entry.kind !== 'save' || entry.exerciseId !== moved.id || !isNeverAttempted(entry)) return entry
    return rebaseSave(entry, held, moved)
  })
}

/** Refused sets are only in this device's queue, so no answer of the backend moves them to the new drill. */
function moveRefusedSets(state: TrainingLogState, { exerciseIds, targetDrillId }: ChangeDrillRequest): void {
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((entry) =>
    entry.kind === 'add' && isRefusedSet(entry) && exerciseIds.includes(entry.exerciseId)
      ? { ...entry, payload: { ...entry.payload, drillId: targetDrillId } }
      : entry,
  )
}

async function sendMove(send: SetSend<Arrangement>, entry: PendingExerciseChangeDrill) {
  const { state, credential, liveEntry } = send
  const { clientMutationId, payload } = entry
  // The day's plan follows here if the catalogue lacked the new drill when the sets were moved to it.
  overlayUnsentSetChanges(state, payload.dayId)
  const reply = await ApiClient.changeExerciseDrill(credential, { ...payload, clientMutationId })
  if (reply.success !== true || !liveEntry()) return

  for (const set of requireMovedSets(payload, reply.movedExercises)) {
    rebaseWaitingSave(state, set)
    const synced = withOptimisticSyncStatus(set, 'synced', { clientId: set.id, updatedAtMs: Date.now() })
    // A set that was deleted elsewhere is answered for with an empty stand-in, and has no number in its drill.
    const isGone = reply.updatedExercises?.every(({ id }) => id !== set.id)
    if (isGone) removeExercise(state, set.id)
    else takeConfirmedSet(state, set.id, synced, reply)
  }
  applySetChangeReply(state, payload.dayId, reply)
  raiseDayRevision(state, payload.dayId, reply.dayRevision, 'move')
  moveRefusedSets(state, payload)
  acknowledgePendingExerciseMutation(state, entry, reply)
  const stored = persistPendingExerciseMutations(state)
  restoreUnsentChanges(state, payload.dayId, [payload.sourceDrillId, payload.targetDrillId])
  await stored
}

async function clearConfirmed(state: TrainingLogState, entry: PendingExerciseReorder | PendingExerciseDelete) {
  const cleared = clearConfirmedExerciseMutation(state, entry)
  restoreUnsentChanges(state, entry.dayId, [entry.drillId])
  await cleared
}

/**
 * Puts the changed day on the disk while its entry is still queued: after a kill, nothing else would show the change. True
 * when the entry can go.
 */
async function storeChangedDay(send: SetSend<Arrangement>, reply: SetChangeReply) {
  const { state, entry, liveEntry } = send
  if (reply.success !== true || !liveEntry()) return false
  noteChangedDay(state, targetDayIdOf(entry), reply)
  // A reply without a revision: the backend never had the set, but the day's times here may come from it.
  if (entry.kind === 'delete' && reply.dayRevision === undefined) distrustDay(state, entry.dayId)
  const isStored =
    (await storeReplica(send)) && (entry.kind !== 'delete' || (await rememberDeletion('set', entry.exerciseId)))
  if (!isStored) noteAnswered(entry)
  return isStored && liveEntry() !== undefined
}

async function sendReorder(send: SetSend<Arrangement>, entry: PendingExerciseReorder) {
  const { state, credential } = send
  const { dayId, drillId, exerciseIds, clientMutationId } = entry
  const reply = await ApiClient.reorderExerciseSets(credential, { dayId, drillId, exerciseIds, clientMutationId })
  if (!(await storeChangedDay(send, reply))) return
  applySetChangeReply(state, dayId, reply)
  await clearConfirmed(state, entry)
}

async function sendDelete(send: SetSend<Arrangement>, entry: PendingExerciseDelete) {
  const { state, credential } = send
  const { exerciseId, dayId, drillId, clientMutationId } = entry
  const reply = await ApiClient.deleteExercise(credential, exerciseId, clientMutationId)
  if (!(await storeChangedDay(send, reply))) return
  applySetChangeReply(state, dayId, reply)
  if (!reply.updatedExercises) renumberDrillSetsForDay(state, dayId, drillId)
  await clearConfirmed(state, entry)
}

/** Undoes a refused change by reading its day again. True when the entry is cleared; else it holds back its day. */
export async function reconcileRejectedPendingExerciseMutation(
  state: TrainingLogState,
  credential: string,
  entry: PendingExerciseMutation,
): Promise<boolean> {
  const queue = queuesOf(state).exercises
  const isSameLog = captureLogGeneration(state)
  const isRejected = () => isSameLog() && findLiveEntry(queue, entry)?.state === 'rejected_awaiting_refresh'
  if (entry.kind === 'add' || entry.kind === 'save' || !isRejected()) return false
  try {
    await fetchDayById(state, credential, targetDayIdOf(entry), { force: true })
  } catch (error) {
    console.warn('[trainingLogStore] Failed to reconcile permanently rejected exercise mutation:', error)
    return false
  }
  return isRejected() && clearLogQueueEntry(queue, entry)
}

/** Sends a move, a reorder or a delete. */
export async function sendSetArrangement(send: SetSend<Arrangement>): Promise<void> {
  const { state, credential, entry, liveEntry } = send
  try {
    if (entry.kind === 'changeDrill') await sendMove(send, entry)
    else if (entry.kind === 'reorder') await sendReorder(send, entry)
    else await sendDelete(send, entry)
  } catch (error) {
    console.warn(failureWarnings[entry.kind], error)
    if (!isRejectedForGood(error) || !liveEntry()) return
    const isMarked = await markPendingExerciseMutationRejectedAwaitingRefresh(state, entry)
    if (isMarked && liveEntry()) await reconcileRejectedPendingExerciseMutation(state, credential, entry)
  }
}
