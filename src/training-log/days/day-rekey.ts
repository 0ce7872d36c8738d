import { compareDaysLatestFirst } from '@/domain/training-days/day-list-order'
import { mergeTrainingDay } from '@/domain/training-days/merge-training-day'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { copySessionForDay } from '@/domain/training-days/session-mode'
import { learnDayId, presentDayId, withDayRenamed } from '@/services/day-ids'
import { targetDayIdOf } from '../queues/queue-entries'
import { rekeyQueueDayId } from '../queues/rekey-queues'
import { installDays } from '../store/day-list'
import { persistPendingDayMutations, persistPendingExerciseMutations } from '../store/log-queues'
import type { TrainingLogState } from '../store/training-log-state'
import { reapplyQueuedTraining } from './queue-overlays'

function rekeyQueues(state: TrainingLogState, from: string, to: string): void {
  // The sets are stored first: if the app dies in between, the day's create is still there to finish the job.
  const setQueue = rekeyQueueDayId(state.pendingExerciseMutations, from, to)
  if (setQueue !== state.pendingExerciseMutations) {
    state.pendingExerciseMutations = setQueue
    void persistPendingExerciseMutations(state)
  }
  const dayQueue = rekeyQueueDayId(state.pendingDayMutations, from, to)
  if (dayQueue !== state.pendingDayMutations) {
    state.pendingDayMutations = dayQueue
    void persistPendingDayMutations(state)
  }
}

function rekeyHeldDay(state: TrainingLogState, from: string, to: string): void {
  const clientDay = state.dayById.get(from)
  if (!clientDay) return
  const copy = {
    ...clientDay,
    dayId: to,
    activeProgramSession: copySessionForDay(clientDay.activeProgramSession, to),
    activeTemplateSession: copySessionForDay(clientDay.activeTemplateSession, to),
    exercises: withDayRenamed(clientDay.exercises, from, to),
    freeSessionExerciseSegments: withDayRenamed(clientDay.freeSessionExerciseSegments, from, to),
  }
  const serverDay = state.dayById.get(to)
  const day = serverDay ? mergeTrainingDay(copy, serverDay) : normalizeTrainingDay(copy)
  const others = state.days.filter((other) => other !== clientDay && other !== serverDay)
  installDays(state, [...others, day].sort(compareDaysLatestFirst))
}

/** Gives a day made on this device the id under which the backend accepted it, wherever it is named. */
export function rekeyClientDayId(state: TrainingLogState, clientDayId: string, serverDayId: string): void {
  const [from, to] = [String(clientDayId), String(serverDayId)]
  if (!from || !to || from === to) return
  learnDayId(from, to)
  rekeyQueues(state, from, to)
  rekeyHeldDay(state, from, to)

  const { routeContext } = state
  if (state.lastSetDayId === from) state.lastSetDayId = to
  if (routeContext.dayId === from) state.routeContext = { ...routeContext, dayId: to }
  reapplyQueuedTraining(state)
}

/** After a kill, what was stored last may still have a day under its first id. */
export function finishRekeying(state: TrainingLogState): void {
  const dayIds = [
    ...[...state.days, ...state.pendingDayMutations].map((record) => record.dayId),
    ...state.pendingExerciseMutations.map(targetDayIdOf),
  ]
  for (const dayId of new Set(dayIds)) rekeyClientDayId(state, dayId, presentDayId(dayId))
}
