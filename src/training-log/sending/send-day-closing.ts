import type { CompleteDayReply, ReopenDayReply } from '@/domain/api/day-wire'
import type { ProgramExerciseState } from '@/domain/plans/program-types'
import { mergeProgramExerciseStates } from '@/planning/progression/slot-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { ApiClient } from '@/services/api/api-client'
import { rememberDeletion } from '@/services/deleted-records'
import { useRecordsStore } from '@/services/records/records-store'
import { applyPendingDayMutationsOverlay } from '../days/day-overlay'
import { showProgramProgress } from '../days/shown-program'
import {
  type PendingDayCompletion,
  type PendingDayDelete,
  type PendingDayMutation,
  type PendingDayReopen,
  type PendingProgramSessionCompletion,
  targetDayIdOf,
} from '../queues/queue-entries'
import { applyDayCompletionPayload, applyDayReopenPayload } from '../store/day-closing'
import { applyDayPatch } from '../store/day-edits'
import { raiseDayRevision } from '../store/day-replies'
import { applyProgramSessionCompletionPayload } from '../store/day-sessions'
import { queuesOf } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { clearSentEntry, type DayAttempt } from './day-attempt'

function planOf(reply: CompleteDayReply | ReopenDayReply) {
  const { pendingDrillIds, reopenPendingDrillIds, activeProgramSession, activeTemplateSession } = reply
  return {
    ...(pendingDrillIds && { pendingDrillIds }),
    ...(reopenPendingDrillIds && { reopenPendingDrillIds }),
    ...(activeProgramSession !== undefined && { activeProgramSession }),
    ...(activeTemplateSession !== undefined && { activeTemplateSession }),
  }
}

/** A slot that the device doesn't hold is left to the synchronisation, which can't run while this entry is queued. */
function statesAfter(programId: string, updated: ProgramExerciseState[]): ProgramExerciseState[] {
  const held = useProgramsStore().exerciseStatesByProgramId[programId] ?? []
  const ofHeldSlots = updated.filter((state) => held.some(({ id }) => id === state.id))
  return held.length > 0 ? mergeProgramExerciseStates(held, ofHeldSlots) : updated
}

/**
 * Lays what is still queued over the answer, which knows nothing of it: the day may have been finished again, or its program
 * moved on. That doesn't wait for the disk.
 */
async function clearAnsweredEntry(attempt: DayAttempt, entry: PendingDayMutation): Promise<void> {
  const cleared = clearSentEntry(attempt, entry)
  applyPendingDayMutationsOverlay(attempt.state)
  await cleared
}

export async function sendProgramSessionCompletion(
  attempt: DayAttempt,
  entry: PendingProgramSessionCompletion,
): Promise<void> {
  const reply = await ApiClient.completeProgramSession(attempt.credential, entry.payload)
  if (reply.success !== true || !attempt.isLive()) return
  const { revision, program, updatedStates = [], completedAt } = reply
  raiseDayRevision(attempt.state, entry.dayId, revision, 'other')
  applyProgramSessionCompletionPayload(attempt.state, { ...entry.payload, completedAt })
  if (program) showProgramProgress(program, statesAfter(program.id, updatedStates))
  await clearAnsweredEntry(attempt, entry)
}

export async function sendDayCompletion(attempt: DayAttempt, entry: PendingDayCompletion): Promise<void> {
  const reply = await ApiClient.completeDay(attempt.credential, entry.payload)
  if (reply.success !== true || !attempt.isLive()) return
  const { revision, closedAt, closedReason: reason, timingLockedAt } = reply
  raiseDayRevision(attempt.state, entry.dayId, revision, 'closing')
  applyDayCompletionPayload(attempt.state, { ...entry.payload, closedAt, reason, timingLockedAt, ...planOf(reply) })
  // The backend keeps an earlier closing whose reopening it never heard of, and has no change to send afterwards. What
  // else that reopening changed here is outdated too, so the day is to be read again.
  if (closedAt && reason && timingLockedAt) {
    const closing = { closedAt, closedReason: reason, timingLockedAt }
    const isOwn = closedAt === entry.payload.closedAt
    applyDayPatch(attempt.state, entry.dayId, isOwn ? closing : { ...closing, detailRevision: 0 })
  }
  await clearAnsweredEntry(attempt, entry)
}

export async function sendDayReopen(attempt: DayAttempt, entry: PendingDayReopen): Promise<void> {
  const reply = await ApiClient.reopenDay(attempt.credential, entry.payload)
  if (reply.success !== true || !attempt.isLive()) return
  const { revision, entryMode, reopenedAt, timingLockedAt, program, programExerciseStates } = reply
  raiseDayRevision(attempt.state, entry.dayId, revision, 'closing')
  applyDayReopenPayload(attempt.state, { ...entry.payload, entryMode, reopenedAt, timingLockedAt, ...planOf(reply) })
  if (program) showProgramProgress(program, programExerciseStates ?? null)
  await clearAnsweredEntry(attempt, entry)
}

/**
 * Sets of the day may have been sent ahead of its delete, and wait for a synchronisation to show them. Were they to go again
 * to a backend that has lost them, they would bring the day back here.
 */
function dropQueuedSets(state: TrainingLogState, dayId: string): Promise<boolean> {
  return queuesOf(state).exercises.clear((entry) => targetDayIdOf(entry) === dayId)
}

export async function sendDayDelete(attempt: DayAttempt, entry: PendingDayDelete): Promise<void> {
  const { dayId, clientMutationId, onlyIfEmpty } = entry
  const reply = await ApiClient.deleteDay(attempt.credential, dayId, clientMutationId, entry)
  if ((reply.success !== true && reply.ok !== true) || !attempt.isLive()) return
  if (reply.drill_records) useRecordsStore().mergeRecords(reply.drill_records)
  // A day that was only cleared away comes back with a late set.
  const isSettled =
    onlyIfEmpty || ((await rememberDeletion('day', dayId)) && (await dropQueuedSets(attempt.state, dayId)))
  if (isSettled) await clearSentEntry(attempt, entry)
}
