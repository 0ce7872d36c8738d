import type { RestoreDayRequest, SetArrangement } from '@/domain/api/restore-wire'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { buildSetPatch } from '@/domain/sets/set-patch'
import { changesRemainder } from '@/domain/training-days/day-update-patch'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { ApiClient } from '@/services/api/api-client'
import { dataLostSince, endDataLoss, startDataReturn } from '@/services/api/data-position'
import { noteSyncedTo } from '@/services/cache/cache-owner'
import { listDeletedRecords } from '@/services/deleted-records'
import { forgetAnswers, isAnswered, unansweredOf } from '@/services/queues/answered-changes'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { isRejectedForGood } from '@/services/queues/send-failure'
import { listDrillChangesForReturn } from '../own-drills/return-drills'
import { findDayMutation, isClosing } from '../queues/coalescing/coalesce-days'
import { changesOfHeldSet, followUpOf } from '../queues/coalescing/coalesce-sets'
import {
  type PendingDayMutation,
  type PendingExerciseChangeDrill,
  type PendingExerciseMutation,
  type PendingExerciseReorder,
  targetDayIdOf,
} from '../queues/queue-entries'
import { setIdsOf } from '../queues/queued-set-ids'
import { hasUnprojectedExerciseMutationForDay, hasUnsentChangesOfDay } from '../queues/unsent-changes'
import { takeReturnedDays } from '../reads/returned-days'
import { resendAcknowledgedExerciseMutations } from '../sets/queue/resend-sets'
import { completePlanEdits } from './complete-plan-edits'
import { heldRecordsOf } from './held-records'
import type { ReplicaSession } from './replica-session'

/**
 * The set with its unsent edits, of which the last may be queued and not show yet. Each counts as made, or what another
 * device edited before would replace it.
 */
function withUnsentEdits(queue: readonly PendingExerciseMutation[], set: LoggedSet): LoggedSet {
  const writes = queue.filter((entry) => entry.kind === 'add' || entry.kind === 'save')
  const writesOfSet = writes.filter((entry) => entry.exerciseId === set.id)
  const edits = writesOfSet.filter((entry) => entry.kind === 'save').length
  const waitingEdits = writesOfSet.filter((entry) => followUpOf(entry)).length
  const edited = { ...set, revision: (set.revision ?? 0) + edits + waitingEdits }
  for (const entry of writesOfSet.filter(({ state }) => state === 'pending')) {
    Object.assign(edited, buildSetPatch(edited, changesOfHeldSet(entry, set)))
  }
  return edited
}

type PendingArrangement = PendingExerciseChangeDrill | PendingExerciseReorder

/**
 * The unsent moves and orders of a workout. Those of returned sets go with it. One of a set that the backend has yet to see
 * waits for that in the queue, as a move does for a change of the plan, and so do all after it.
 */
function unsentArrangementsOf(
  queue: readonly PendingExerciseMutation[],
  dayId: string,
  returnedSets: readonly LoggedSet[],
  isPlanToWait: boolean,
): { ready: PendingArrangement[]; waiting: PendingArrangement[] } {
  const arrangements = queue
    .filter((entry) => entry.kind === 'changeDrill' || entry.kind === 'reorder')
    .filter((entry) => entry.state === 'pending' && targetDayIdOf(entry) === dayId)
  const isWaiting = (entry: PendingArrangement) =>
    (isPlanToWait && entry.kind === 'changeDrill') ||
    !setIdsOf(entry).every((id) => returnedSets.some((set) => set.id === id))
  const firstWaiting = arrangements.findIndex(isWaiting)
  const readyCount = firstWaiting < 0 ? arrangements.length : firstWaiting
  return { ready: arrangements.slice(0, readyCount), waiting: arrangements.slice(readyCount) }
}

function requestOfArrangement(entry: PendingArrangement): SetArrangement {
  const { clientMutationId } = entry
  if (entry.kind === 'changeDrill') return { ...entry.payload, clientMutationId }
  const { dayId, drillId, exerciseIds } = entry
  return { dayId, drillId, exerciseIds, clientMutationId }
}

/**
 * The set with the drill that it had before these moves. Were it to arrive there ahead of the others that move with it,
 * the order that they were given before would be lost.
 */
function beforeMoves(set: LoggedSet, arrangements: readonly PendingArrangement[]): LoggedSet {
  const moves = arrangements.filter((entry) => entry.kind === 'changeDrill')
  const firstMove = moves.find(({ payload }) => payload.exerciseIds.includes(set.id))
  return firstMove ? { ...set, drillId: firstMove.payload.sourceDrillId } : set
}

function unsentClosingIdsOf(queue: readonly PendingDayMutation[], dayId: string): string[] {
  const closings = queue.filter(isClosing).filter((entry) => entry.dayId === dayId)
  return closings.flatMap(({ payload }) => [...(payload.replacedMutationIds ?? []), payload.clientMutationId])
}

/** The unsent changes of its notes and the like, up to the first update that is more, and goes by itself. */
function unsentUpdatesOf(queue: readonly PendingDayMutation[], dayId: string): RestoreDayRequest['updates'] {
  const updates = queue.flatMap((entry) => (entry.kind === 'update' && entry.dayId === dayId ? entry.payload : []))
  const firstOther = updates.findIndex(changesRemainder)
  return updates.slice(0, firstOther < 0 ? undefined : firstOther)
}

/** Without the sets that the backend has yet to see, which their queue sends, and without what it works out itself. */
function requestOf(session: ReplicaSession, day: TrainingDay): RestoreDayRequest {
  const { cardMetrics, guidedDrillPreload, v2Sets, muscleScoresV2, partRevisions, ...copy } = day
  const { pendingExerciseMutations: queue, pendingDayMutations } = session.stores.trainingLog
  const dayQueue = unansweredOf(pendingDayMutations)
  const returnedSets = day.exercises.filter((set) => set.revision)
  const changesOfDay = dayQueue.filter(({ dayId }) => dayId === day.dayId)
  const isPlanToWait = changesOfDay.some((entry) => entry.kind === 'update' && changesRemainder(entry.payload))
  const { ready, waiting } = unsentArrangementsOf(queue, day.dayId, returnedSets, isPlanToWait)
  const exercises = returnedSets.map((set) => beforeMoves(withUnsentEdits(queue, set), waiting))
  // A program counts a workout by its sets. Without all of them, the unsent completion goes by itself, after them.
  const isProgramToWait =
    findDayMutation(dayQueue, day.dayId, 'completeProgramSession') !== undefined &&
    (!day.detailLoaded || hasUnprojectedExerciseMutationForDay(queue, day.dayId))
  return {
    day: { ...copy, exercises },
    partRevisions,
    setIds: day.detailLoaded ? day.exercises.map((set) => set.id) : null,
    isChanged: isPlanToWait || changesOfDay.some((entry) => entry.kind !== 'update'),
    programSessionCompletedAt: (!isProgramToWait && day.detailLoaded && day.activeProgramSession?.completedAt) || null,
    closingIds: isProgramToWait ? [] : unsentClosingIdsOf(dayQueue, day.dayId),
    updates: unsentUpdatesOf(dayQueue, day.dayId),
    arrangements: ready.map(requestOfArrangement),
  }
}

const noRecords = {
  deletions: [],
  settings: null,
  drills: [],
  bodyMetrics: [],
  injuries: [],
  programs: [],
  templates: [],
}

/** Null when the backend will never take it, which must not hold up all the rest, and every later change. */
async function acceptRefusal<Reply>(request: Promise<Reply>): Promise<Reply | null> {
  return request.catch((error: unknown) => {
    if (!isRejectedForGood(error)) throw error
    console.error('[TovrikSync] The backend does not take back what it has lost', error)
    return null
  })
}

/**
 * After the backend was set back to an older copy of its data, sends the workouts that were changed since then as this
 * device holds them. Cut short, it all happens again, as the backend takes nothing else before it is through.
 */
export async function returnLostData(session: ReplicaSession): Promise<void> {
  const lostSince = dataLostSince()
  if (lostSince === null) return
  const { stores, cache, credential, captureAccount } = session
  const { trainingLog: log } = stores
  const state = log.sharedState()
  const isSameAccount = captureAccount()
  const isInTurn = cache.keeper.captureTurn()
  const requireCurrent = () => {
    if (!isSameAccount()) throw new Error('The account has changed before the backend had its workouts back')
    // Stored from here, an edit that was still unsent would come back beside the later one of that tab, and win.
    if (!isInTurn()) throw new Error('Another tab has taken over before the backend had its workouts back')
  }

  const deletions = await listDeletedRecords()
  requireCurrent()
  const isQueued = await resendAcknowledgedExerciseMutations(state, lostSince)
  requireCurrent()
  if (!isQueued) throw new Error('The acknowledged sets could not be queued again')
  const drillChanges = await listDrillChangesForReturn(state)
  requireCurrent()
  if (!drillChanges) throw new Error('The unsent exercises could not be stored as sent')

  const changed = log.days.filter(({ dayId, revision }) => {
    if (findDayMutation(log.pendingDayMutations, dayId, 'create')) return false
    // After a kill, the revision of a day that is being changed may be from before the backend's last answer.
    const isInChange = hasUnsentChangesOfDay(dayId, log.pendingDayMutations, log.pendingExerciseMutations)
    return isInChange || revision > lostSince || revision <= 1
  })
  const returned: TrainingDay[] = []
  const returnedChangeIds: string[] = []
  startDataReturn()
  const records = { ...heldRecordsOf(stores, drillChanges), deletions, lostSince }
  const areRecordsTaken = await acceptRefusal(ApiClient.restoreRecords(credential.value, records))
  // Without an answer from after the loss, it would refuse all else.
  if (!areRecordsTaken) await ApiClient.restoreRecords(credential.value, { ...noRecords, lostSince })
  requireCurrent()
  // Oldest first, as a program goes on from one workout to the next.
  for (const { dayId } of changed.toReversed()) {
    // The lifter may have changed it during the wait, or deleted it.
    const day = log.getDayById(dayId)
    if (!day) continue
    // They come with the day. Sent again, they would undo what another device has changed since.
    const answered = log.pendingDayMutations.filter((entry) => entry.dayId === dayId && isAnswered(entry))
    const reply = await acceptRefusal(ApiClient.restoreDay(credential.value, requestOf(session, day)))
    requireCurrent()
    if (!reply) continue
    const { bodyweightEntry: weighing } = reply
    if (weighing && !(await stores.bodyMetricsStore.acceptTrainingEntry(weighing))) {
      throw new Error('The weighing of a returned workout could not be stored')
    }
    requireCurrent()
    if (reply.day) returned.push(reply.day)
    returnedChangeIds.push(...answered.map(getClientMutationId), ...(reply.arrangedIds ?? []))
  }

  // By its version, the one at hand would pass for the backend's, and keep edits that are lost there.
  await stores.catalogStore.fetchCatalog(null, { force: true })
  requireCurrent()
  const areEditsStored = takeReturnedDays(state, lostSince, returned, returnedChangeIds)
  cache.dropClientDataManifest()
  const isDiaryStored = (await areEditsStored) && (await cache.saveTrainingCache())
  // Were the changes that came with their days to go first, a kill would hide them.
  const isStored = isDiaryStored && (await log.persistPendingDayMutations())
  requireCurrent()
  if (!isStored) throw new Error('The returned workouts could not be stored')
  const areEditsComplete = await completePlanEdits(stores)
  requireCurrent()
  if (!areEditsComplete) throw new Error('The unsent edits of plans could not be stored')
  forgetAnswers()
  endDataLoss()
  // There may be nothing else to store for long, and the mark would go on telling of the loss.
  noteSyncedTo(null)
}
