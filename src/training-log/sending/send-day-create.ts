import type { StartProgramSessionReply } from '@/domain/api/plan-wire'
import { textOrNull } from '@/domain/basics/unknown-values'
import { ApiClient } from '@/services/api/api-client'
import { storeDayId } from '@/services/day-ids'
import { signalQueuedMutation } from '@/services/queues/client-mutation'
import { rekeyClientDayId } from '../days/day-rekey'
import { showProgramProgress } from '../days/shown-program'
import type { PendingDayCreate } from '../queues/queue-entries'
import { hasUnsentChangesOfDay } from '../queues/unsent-changes'
import { mergeFetchedDay } from '../reads/day-copies'
import { applyDayPatch } from '../store/day-edits'
import { raiseDayRevision } from '../store/day-replies'
import type { TrainingLogState } from '../store/training-log-state'
import { type DayAttempt, rebaseDayUpdates, storeAndClear } from './day-attempt'

function requestCreate({ credential }: DayAttempt, create: PendingDayCreate): Promise<StartProgramSessionReply> {
  const { transport, programStartPayload, templateStartPayload } = create
  if (transport === 'program' && programStartPayload)
    return ApiClient.startProgramSession(credential, programStartPayload)
  if (transport === 'template' && templateStartPayload) {
    return ApiClient.startSessionTemplate(credential, templateStartPayload)
  }
  return ApiClient.addDay(credential, { ...create.payload, dayId: create.dayId })
}

function takeOverCreatedDay(state: TrainingLogState, dayId: string, created: StartProgramSessionReply['day']): void {
  mergeFetchedDay(state, created)
  state.pendingDayMutations = rebaseDayUpdates(state.pendingDayMutations, dayId, created.revision || 1)
}

/** Starting a program's next session completes its unfinished earlier day. */
function takeOverProgramStart(state: TrainingLogState, reply: StartProgramSessionReply): void {
  if (reply.program) showProgramProgress(reply.program, null)
  const sourceDayId = textOrNull(reply.completedSourceDayId)
  const completedAt = textOrNull(reply.sourceCompletedAt)
  const session = sourceDayId && state.dayById.get(sourceDayId)?.activeProgramSession
  if (!session || !completedAt) return
  applyDayPatch(state, sourceDayId, { activeProgramSession: { ...session, completedAt } })
  // Both days were changed at once.
  raiseDayRevision(state, sourceDayId, reply.day.revision, 'other')
}

export async function sendDayCreate(attempt: DayAttempt, create: PendingDayCreate): Promise<void> {
  const { state } = attempt
  const reply = await requestCreate(attempt, create)
  if (reply.success !== true || !attempt.isSameAccount()) return
  const dayId = String(reply.day?.dayId ?? create.dayId)
  if (dayId !== create.dayId) await storeDayId(create.dayId, dayId)
  if (!attempt.isSameAccount()) return

  const isLive = attempt.isLive()
  // A day that was deleted meanwhile is renamed too, so that its delete finds it.
  rekeyClientDayId(state, create.dayId, dayId)
  if (!isLive) return
  if (reply.day) {
    takeOverCreatedDay(state, dayId, reply.day)
    takeOverProgramStart(state, reply)
  }
  // Were it to go first, a kill would leave a new day with nothing queued, which a start takes for one that was given up.
  const isCleared = await storeAndClear(attempt, { ...create, dayId })
  // What waited for the day needs another flush when this was the last turn of the present one.
  if (hasUnsentChangesOfDay(dayId, state.pendingDayMutations, state.pendingExerciseMutations)) {
    await signalQueuedMutation(isCleared)
  }
}
