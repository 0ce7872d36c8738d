import type { SetAcknowledgement, UpdateExerciseReply } from '@/domain/api/set-wire'
import { isPositiveSafeInteger, textOrNull } from '@/domain/basics/unknown-values'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { normalizeLoggedSet } from '@/domain/sets/normalize-logged-set'
import { withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { buildSetUpdateRequest } from '@/domain/sets/set-patch'
import { retryDelayMs } from '@/domain/time/retry-backoff'
import { ApiClient } from '@/services/api/api-client'
import { errorDataOf } from '@/services/api/api-error'
import { translate } from '@/services/i18n/translate'
import { noteAnswered } from '@/services/queues/answered-changes'
import { signalQueuedMutation } from '@/services/queues/client-mutation'
import { type RetryOptions, storeReplica } from '@/services/queues/retry-pass'
import { classifySendFailure, isRejectedForGood } from '@/services/queues/send-failure'
import { abandonLocalDay } from '../days/day-removal'
import { restartUnknownDay } from '../days/unknown-days'
import { followUpOf, promoteFollowUpSave } from '../queues/coalescing/coalesce-sets'
import { type PendingExerciseAdd, type PendingExerciseSave, targetDayIdOf } from '../queues/queue-entries'
import { rekeyExerciseQueueSetId, setIdsOf } from '../queues/queued-set-ids'
import { mergeFetchedDay } from '../reads/day-copies'
import { fetchDayById } from '../reads/day-reads'
import { markExerciseSyncStatus, noteSetRevision } from '../sets/held-sets'
import { announceRecordVerdict, dismissPossibleRecords } from '../sets/record-notice'
import { distrustDay } from '../store/day-edits'
import { clearLogQueueEntry, persistPendingExerciseMutations, queuesOf } from '../store/log-queues'
import { findSet } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { refreshCredentialAfterAuthFailure } from './fresh-credential'
import { showDayRemovedNotice, showSaveRefusedNotice } from './save-refused-notice'
import { acknowledgePendingExerciseMutation, clearConfirmedExerciseMutation } from './sent-entries'
import {
  applySetChangeReply,
  followOtherTabs,
  restoreUnsentChanges,
  type SetSend,
  takeConfirmedSet,
} from './set-replies'

type SetWrite = PendingExerciseAdd | PendingExerciseSave
type WriteReply = UpdateExerciseReply & SetAcknowledgement & { personalRecord?: boolean }

const failureTextKeys = { add: 'sync.saveSetFailed', save: 'sync.saveChangeFailed' } as const
const failureWarnings = {
  add: '[trainingLogStore] Pending set creation failed:',
  save: '[trainingLogStore] Pending set update failed:',
} as const

const shortestRetrySeconds = 3

function retryText({ attemptCount }: SetWrite, force: boolean | undefined): string {
  if (force) return translate('sync.retryingSave')
  const seconds = Math.max(shortestRetrySeconds, Math.ceil(retryDelayMs(attemptCount) / 1000))
  return translate('sync.retryingInSeconds', { seconds })
}

function clearEntry(state: TrainingLogState, entry: SetWrite): Promise<boolean> {
  return clearLogQueueEntry(queuesOf(state).exercises, entry)
}

/**
 * Only a queued delete shows that the lifter no longer wants a set. That it is not held proves nothing:
 * the queue outlives the cached days. And a reorder or move that names the set needs it on the backend.
 */
function isAddOvertaken(state: TrainingLogState, add: PendingExerciseAdd): boolean {
  const queue = state.pendingExerciseMutations
  const next = queue.slice(queue.indexOf(add) + 1).find((entry) => setIdsOf(entry).includes(add.exerciseId))
  return next?.kind === 'delete' && !findSet(state, add.exerciseId)
}

/**
 * A day that could not be read at the start is still on the disk, and only a held copy can replace that one. Left
 * there, it would give the set's next edit an outdated revision. Rejects when the read may work another time.
 * Not `fetchDayById`: a day that the backend lacks must not take its queued sets with it.
 */
async function fetchDayOfEdit({ state, credential, entry, liveEntry }: SetSend<SetWrite>): Promise<void> {
  try {
    const { day } = await ApiClient.fetchDay(credential, targetDayIdOf(entry))
    if (liveEntry()) mergeFetchedDay(state, day)
  } catch (error) {
    if (!isRejectedForGood(error)) throw error
  }
}

async function postWrite({ state, credential, entry, liveEntry }: SetSend<SetWrite>): Promise<WriteReply> {
  const { exerciseId, clientMutationId } = entry
  if (entry.kind === 'add') {
    return ApiClient.addExercise(credential, { ...entry.payload, clientExerciseId: exerciseId, clientMutationId })
  }
  // Without one, the set was edited where its revision could not be known: another tab had sent it, or an earlier edit.
  const expectedRevision = entry.payload.expectedRevision || findSet(state, exerciseId)?.set.revision
  const request = buildSetUpdateRequest(exerciseId, { ...entry.payload, expectedRevision, clientMutationId })
  try {
    return await ApiClient.updateExercise(credential, request)
  } catch (error) {
    const fresh = classifySendFailure(error) === 'auth' ? await refreshCredentialAfterAuthFailure(credential) : null
    if (!fresh || !liveEntry()) throw error
    return ApiClient.updateExercise(fresh, request)
  }
}

function revisionOf(reply: WriteReply): number | undefined {
  return [reply.exercise?.revision, reply.revision].find(isPositiveSafeInteger)
}

/** The backend's copy of the set, else ours with its verdict. Throws when the reply lacks what is needed to go on. */
function readConfirmation(state: TrainingLogState, entry: SetWrite, reply: WriteReply) {
  const raw = entry.kind === 'add' ? reply : reply.exercise
  const copy = raw ? normalizeLoggedSet(raw) : null
  const personalRecord = copy?.personalRecord ?? reply.personalRecord
  if (typeof personalRecord !== 'boolean') throw new Error('Backend omitted confirmed personalRecord result')
  const revision = revisionOf(reply)
  if (!revision && followUpOf(entry))
    throw new Error('Backend omitted canonical exercise revision for queued follow-up')

  const base = copy ?? findSet(state, entry.exerciseId)?.set
  const set: LoggedSet | undefined = base && { ...base, personalRecord, ...(revision && { revision }) }
  return { set, followUp: revision ? promoteFollowUpSave(entry, revision) : null }
}

/**
 * Puts the set's new revision on the disk while its entry is still queued. Were that settled first, a kill would
 * leave the old revision, and the backend would refuse the next edit. A plain add stays queued, as acknowledged.
 * False when the disk refused: the entry must stay, and its next send gets the same answer.
 */
async function storeConfirmedRevision(send: SetSend<SetWrite>, revision?: number) {
  const { state } = send
  const entry = send.liveEntry()
  if (!entry || !revision || (entry.kind === 'add' && !followUpOf(entry))) return true
  noteSetRevision(state, entry.exerciseId, revision)
  const isStored = await storeReplica(send)
  // The tab that the lifter has just left may have ended an edit meanwhile.
  if (isStored) await followOtherTabs(state)
  else noteAnswered(entry)
  return isStored
}

function replaceEntry(state: TrainingLogState, entry: SetWrite, next: SetWrite): void {
  state.pendingExerciseMutations = state.pendingExerciseMutations.map((other) => (other === entry ? next : other))
}

/**
 * An edit that another tab has queued behind this one is the lifter's last word, and must not look outdated for it. Behind an
 * add it goes by the set that it was made on: a backend that had lost the set may answer with another device's edit.
 */
function rebaseLaterEdits(state: TrainingLogState, entry: SetWrite, revision: number): void {
  if (entry.kind === 'add') return
  const queue = state.pendingExerciseMutations
  const position = queue.indexOf(entry)
  state.pendingExerciseMutations = queue.map((later, index) =>
    index > position && later.kind === 'save' && later.exerciseId === entry.exerciseId
      ? { ...later, payload: { ...later.payload, expectedRevision: revision } }
      : later,
  )
}

/** Changes the queue at once, and resolves when it is stored. */
function settleEntry(
  state: TrainingLogState,
  entry: SetWrite,
  reply: WriteReply,
  { set, followUp }: ReturnType<typeof readConfirmation>,
): Promise<boolean> {
  const { exerciseId, loggedUnderId } = entry
  if (followUp) {
    replaceEntry(state, entry, { ...followUp, ...(loggedUnderId && { loggedUnderId }) })
  } else if (entry.kind === 'add') {
    replaceEntry(state, entry, { ...entry, confirmedRevision: revisionOf(reply) })
    acknowledgePendingExerciseMutation(state, entry, reply)
  } else return clearConfirmedExerciseMutation(state, entry)

  const backendId = set?.id || exerciseId
  if (backendId !== exerciseId) {
    state.pendingExerciseMutations = rekeyExerciseQueueSetId(state.pendingExerciseMutations, exerciseId, backendId)
  }
  const stored = persistPendingExerciseMutations(state)
  return followUp || backendId !== exerciseId ? signalQueuedMutation(stored) : stored
}

async function confirmWrite(state: TrainingLogState, entry: SetWrite, reply: WriteReply): Promise<void> {
  const confirmation = readConfirmation(state, entry, reply)
  const { set } = confirmation
  const dayId = targetDayIdOf(entry)
  if (set) {
    const clientId = findSet(state, entry.exerciseId)?.set.optimisticClientId
    const synced = withOptimisticSyncStatus(set, 'synced', { clientId, updatedAtMs: Date.now() })
    takeConfirmedSet(state, entry.exerciseId, synced, reply)
  }
  applySetChangeReply(state, dayId, reply)

  const isSameLog = captureLogGeneration(state)
  const revision = revisionOf(reply)
  if (revision) rebaseLaterEdits(state, entry, revision)
  const stored = settleEntry(state, entry, reply, confirmation)
  // This also shows a promoted follow-up, and marks its set as pending again.
  restoreUnsentChanges(state, dayId, [set?.drillId])
  await stored
  if (isSameLog()) announceRecordVerdict(state, entry)
}

function markRefused(
  state: TrainingLogState,
  entry: SetWrite,
  status: 'failed' | 'refused' = 'failed',
  message?: string,
): void {
  dismissPossibleRecords([entry.exerciseId])
  const text = textOrNull(message) ?? translate(failureTextKeys[entry.kind])
  markExerciseSyncStatus(state, entry.exerciseId, status, text)
}

/** An edit goes: the backend has the set as it was. A new set is nowhere else. */
async function refuseWrite(state: TrainingLogState, entry: SetWrite, message?: string): Promise<void> {
  markRefused(state, entry, entry.kind === 'add' ? 'refused' : 'failed', message)
  if (entry.kind === 'save') return void (await clearEntry(state, entry))
  replaceEntry(state, entry, { ...entry, state: 'refused' })
  await persistPendingExerciseMutations(state)
}

/**
 * The set has been changed or deleted elsewhere, so its day is read again. That this is due is stored while the entry is still
 * queued: after a kill, the refused values would else stay for good.
 */
async function refuseOutdatedWrite(send: SetSend<SetWrite>, entry: SetWrite, isDeleted: boolean): Promise<void> {
  const { state, credential } = send
  const isSameLog = captureLogGeneration(state)
  const dayId = targetDayIdOf(entry)
  markRefused(state, entry)
  distrustDay(state, dayId)
  if (!(await storeReplica(send)) || !isSameLog()) return
  const isCleared = await clearEntry(state, entry)
  if (!isSameLog()) return
  // The mark goes with the held copy. An edit that had to stay is refused again, and the lifter told then.
  if (isCleared && entry.kind === 'save') (isDeleted ? showDayRemovedNotice : showSaveRefusedNotice)()
  await fetchDayById(state, credential, dayId)
}

async function handleFailure(send: SetSend<SetWrite>, error: unknown): Promise<void> {
  const { state } = send
  const entry = send.liveEntry()
  if (!entry) return
  if (isRejectedForGood(error)) {
    const { code } = errorDataOf(error)
    const isDeleted = code === 'exercise_deleted'
    const isOutdated = isDeleted || (entry.kind === 'save' && classifySendFailure(error) === 'conflict')
    if (entry.kind === 'add' && code === 'day_not_found') {
      // Deleted elsewhere. When that was heard, this set was unsent and kept the day on the screen, and nobody tells it again.
      showDayRemovedNotice()
      await abandonLocalDay(state, targetDayIdOf(entry))
      await clearEntry(state, entry)
    } else await (isOutdated ? refuseOutdatedWrite(send, entry, isDeleted) : refuseWrite(state, entry))
  } else {
    // It will be sent again. A failed set would count as not performed, in the middle of the exercise.
    markExerciseSyncStatus(state, entry.exerciseId, 'pending')
    if (entry.kind === 'add') await restartUnknownDay(state, entry, error)
  }
}

/** Sends a new or an edited set. Rejects only when the day can't be read again after a conflict. */
export async function sendSetWrite(send: SetSend<SetWrite>, { force }: RetryOptions): Promise<void> {
  const { state, entry, liveEntry } = send
  if (entry.kind === 'add' && isAddOvertaken(state, entry)) {
    await clearEntry(state, entry)
    return
  }
  markExerciseSyncStatus(state, entry.exerciseId, 'pending', retryText(entry, force))
  try {
    if (entry.kind === 'save' && !state.dayById.has(targetDayIdOf(entry))) await fetchDayOfEdit(send)
    if (!liveEntry()) return
    const reply = await postWrite(send)
    // First, as the edit behind a new set may be that of another tab, which is about to take over and settles both.
    await followOtherTabs(state)
    if (reply.success === true && !(await storeConfirmedRevision(send, revisionOf(reply)))) return
    const live = liveEntry()
    if (live)
      await (reply.success === true ? confirmWrite(state, live, reply) : refuseWrite(state, live, reply.message))
  } catch (error) {
    console.warn(failureWarnings[entry.kind], error)
    await handleFailure(send, error)
  }
}
