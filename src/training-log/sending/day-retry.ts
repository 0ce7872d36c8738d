import { useProgramsStore } from '@/planning/stores/programs-store'
import { errorDataOf } from '@/services/api/api-error'
import type { SessionCredential } from '@/services/auth/credentials'
import { unansweredOf } from '@/services/queues/answered-changes'
import { type RetryOptions, storeReplica } from '@/services/queues/retry-pass'
import { classifySendFailure } from '@/services/queues/send-failure'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { finishRekeying } from '../days/day-rekey'
import { abandonLocalDay } from '../days/day-removal'
import { isDayMutationHeld } from '../queues/queue-dependencies'
import type { PendingDayMutation } from '../queues/queue-entries'
import { refuseSetsOfDay } from '../sets/queue/requeue-sets'
import { getDayById } from '../store/day-lookups'
import { followDayQueueOfOtherTabs } from '../store/follow-other-tabs'
import { clearLogQueueEntry, queuesOf, retryLogQueue, settleConfirmedEntry } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { type DayAttempt, rereadDay } from './day-attempt'
import { conflictingDraftIdOf, resolveDraftConflict } from './draft-conflict'
import { showDayRemovedNotice, showSaveRefusedNotice } from './save-refused-notice'
import { sendDayCompletion, sendDayDelete, sendDayReopen, sendProgramSessionCompletion } from './send-day-closing'
import { sendDayCreate } from './send-day-create'
import { rebaseConflictedUpdate, sendDayUpdate } from './send-day-update'
import { isWorkoutInUse, undoTimeout } from './undo-timeout'

function isHeld(state: TrainingLogState, entry: PendingDayMutation): boolean {
  const programId = entry.kind === 'create' ? entry.programStartPayload?.programId : undefined
  if (programId && useProgramsStore().hasPendingProgramMutation(programId)) return true
  const dayQueue = unansweredOf(state.pendingDayMutations)
  return isDayMutationHeld(entry, dayQueue, unansweredOf(state.pendingExerciseMutations), state.days)
}

/** Only its queued delete keeps a day out of a start history, and the next bundle may come long after that has gone. */
function dropFromStartHistory(dayId: string): void {
  const programs = useProgramsStore()
  for (const [programId, history] of Object.entries(programs.startHistoryByProgramId)) {
    const others = history.filter((day) => day.dayId !== dayId)
    if (others.length < history.length) programs.setProgramStartHistory(programId, others)
  }
}

function send(attempt: DayAttempt, entry: PendingDayMutation): Promise<void> {
  switch (entry.kind) {
    case 'create':
      return sendDayCreate(attempt, entry)
    case 'update':
      return sendDayUpdate(attempt, entry)
    case 'completeProgramSession':
      return sendProgramSessionCompletion(attempt, entry)
    case 'completeDay':
      return sendDayCompletion(attempt, entry)
    case 'reopenDay':
      return sendDayReopen(attempt, entry)
    case 'delete':
      return sendDayDelete(attempt, entry)
  }
}

/** What was done in a workout stays when the backend will not start it, unless another device has deleted it. */
async function dropRefusedDay(state: TrainingLogState, dayId: string, error: unknown): Promise<void> {
  const day = getDayById(state, dayId)
  if (!day?.exercises.length || errorDataOf(error).code === 'day_not_found')
    return void (await abandonLocalDay(state, dayId))
  // First, as after a kill nothing else would keep the day's sets.
  if (!(await refuseSetsOfDay(state, day))) return
  await queuesOf(state).days.clear((entry) => entry.dayId === dayId)
}

/**
 * A refused create takes its day along if that is empty. After any other refusal the backend's copy replaces the changed
 * day, which goes if another device has deleted it.
 */
async function dropRefusedEntry(attempt: DayAttempt, entry: PendingDayMutation, error: unknown): Promise<void> {
  const { state } = attempt
  await (entry.kind === 'create'
    ? dropRefusedDay(state, entry.dayId, error)
    : clearLogQueueEntry(queuesOf(state).days, entry))
  if (entry.kind !== 'create' && entry.kind !== 'delete' && attempt.isSameAccount()) {
    const failureWarning = '[trainingLogStore] Failed to refresh rejected day mutation:'
    const wasHeld = getDayById(state, entry.dayId) !== null
    await rereadDay(attempt, entry.dayId, { failureWarning })
    if (!attempt.isSameAccount()) return
    if (wasHeld && !getDayById(state, entry.dayId)) return showDayRemovedNotice()
  }
  if (attempt.isSameAccount()) showSaveRefusedNotice()
}

/** Whatever is not dealt with here stays queued for its backoff. */
async function settleFailure(attempt: DayAttempt, entry: PendingDayMutation, error: unknown): Promise<void> {
  const draftId = conflictingDraftIdOf(error)
  if (entry.kind === 'create' && draftId) {
    if (attempt.isLive()) await resolveDraftConflict(attempt, entry, draftId)
    return
  }
  console.warn('[trainingLogStore] Pending day mutation failed:', error)
  const failure = classifySendFailure(error)
  if (failure === 'auth' || failure === 'retry' || !attempt.isLive()) return
  if (entry.kind === 'completeDay' && isWorkoutInUse(error)) await undoTimeout(attempt, entry, error)
  else if (failure === 'conflict' && entry.kind === 'update') await rebaseConflictedUpdate(attempt, entry.dayId, error)
  else await dropRefusedEntry(attempt, entry, error)
}

/** One pass over the day queue. */
export async function retryPendingDayMutations(
  state: TrainingLogState,
  credential: SessionCredential | null | undefined,
  options: RetryOptions = {},
): Promise<void> {
  if (!credential) return
  const queue = queuesOf(state).days
  const isSameAccount = queue.captureOwner()
  // What another tab has sent or taken back must not be sent from here.
  if ((await followDayQueueOfOtherTabs(state)) === 'changed') {
    finishRekeying(state)
    applyPendingDayMutationsOverlay(state)
  }
  await retryLogQueue(queue, {
    ...options,
    settleUnsent: (entry) => settleConfirmedEntry(queue, entry, options),
    isHeld: (entry) => isHeld(state, entry),
    async send(entry, liveEntry) {
      if (entry.kind === 'delete') dropFromStartHistory(entry.dayId)
      // Once the entry is confirmed, only the cache knows of the change until the next bundle.
      const isReplicaStored = await storeReplica(options)
      if (!liveEntry()) return
      const isLive = () => liveEntry() !== undefined
      const { saveReplica } = options
      const attempt = { state, credential, isLive, isSameAccount, saveReplica, isReplicaStored }
      await send(attempt, entry).catch((error: unknown) => settleFailure(attempt, entry, error))
    },
  })
}
