import { hasLocalDayContent } from '@/domain/training-days/day-content'
import { isClientDayId } from '@/domain/training-days/day-fields'
import { classifyDayLoadError } from '@/domain/training-days/day-load-error'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf } from '@/services/api/api-error'
import type { SessionCredential } from '@/services/auth/credentials'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { removeDayLocally } from '../days/day-removal'
import { type DayMutationKind, findDayMutation } from '../queues/coalescing/coalesce-days'
import { targetDayIdOf } from '../queues/queue-entries'
import { getDayById, holdsRefusedSet, isProtectedDayId } from '../store/day-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { receiveDays, takeOverDays } from './day-copies'
import { isDayReadBlocked, recordDayLoadError } from './day-load-errors'

type DayRead = Promise<TrainingDay | null>

interface ReadOutcomes<Reply> {
  answered(reply: Reply): TrainingDay | null | DayRead
  failed(error: unknown): TrainingDay | null
}

/** Registers a request as the day's read in flight. Its outcome counts only while that entry is still its own. */
function registerRead<Reply>(
  state: TrainingLogState,
  dayId: string,
  request: Promise<Reply>,
  outcomes: ReadOutcomes<Reply>,
): DayRead {
  const release = () => state.dayReadRequests.get(dayId) === read && state.dayReadRequests.delete(dayId)
  const read: DayRead = request.then(
    (reply) => (release() ? outcomes.answered(reply) : null),
    (error: unknown) => (release() ? outcomes.failed(error) : null),
  )
  state.dayReadRequests.set(dayId, read)
  return read
}

function revisionOf(state: TrainingLogState, dayId: string): number {
  return getDayById(state, dayId)?.revision ?? 0
}

/** The backend doesn't know the day: it goes, unless it is this device's own and the backend has yet to hear of it. */
function settleMissingDay(state: TrainingLogState, dayId: string): TrainingDay | null {
  console.warn('[trainingLogStore] fetchDayById:missing', dayId)
  const day = getDayById(state, dayId)
  // A set or a note that is on its way brings a cleared day back. So neither goes with the day, nor does the set's delete.
  const hasUnsentSet = state.pendingExerciseMutations.some(
    (entry) => ['add', 'delete'].includes(entry.kind) && entry.state === 'pending' && targetDayIdOf(entry) === dayId,
  )
  const hasUnsentChange = hasUnsentSet || findDayMutation(state.pendingDayMutations, dayId, 'update')
  if (isProtectedDayId(state, dayId) || hasUnsentChange || holdsRefusedSet(state, dayId)) return day
  if (isClientDayId(dayId) && hasLocalDayContent(day)) return day
  removeDayLocally(state, dayId)
  return null
}

const closingKinds: readonly DayMutationKind[] = ['completeDay', 'completeProgramSession', 'reopenDay']

/** Tells whether the day has been finished or reopened since, and the backend has heard of it. */
function watchClosing(state: TrainingLogState, dayId: string): () => boolean {
  function look() {
    const { closedAt, reopenedAt } = getDayById(state, dayId) ?? {}
    const queued = state.pendingDayMutations.find((entry) => entry.dayId === dayId && closingKinds.includes(entry.kind))
    return {
      isQueued: queued !== undefined,
      seen: [closedAt, reopenedAt, queued && getClientMutationId(queued)].join(),
    }
  }
  const before = look()
  return () => !look().isQueued && look().seen !== before.seen
}

function readDetail(state: TrainingLogState, credential: SessionCredential, dayId: string, force: boolean): DayRead {
  const revision = revisionOf(state, dayId)
  const wasProtected = isProtectedDayId(state, dayId)
  const isClosingOutdated = watchClosing(state, dayId)
  return registerRead(state, dayId, ApiClient.fetchDay(credential, dayId), {
    answered(reply) {
      if (!reply?.day) return null
      if (isClosingOutdated()) return readDetail(state, credential, dayId, force)
      takeOverDays(state, receiveDays(state, [reply.day]))
      return getDayById(state, dayId)
    },
    failed(error) {
      if (revisionOf(state, dayId) > revision) return getDayById(state, dayId)
      // A 404 that was true when asked is stale once the day's create has been accepted.
      const wasAcceptedMeanwhile = wasProtected && !isProtectedDayId(state, dayId)
      if (errorStatusOf(error) === 404)
        return wasAcceptedMeanwhile ? getDayById(state, dayId) : settleMissingDay(state, dayId)
      const loadError = classifyDayLoadError(error, dayId, revision)
      if (loadError) recordDayLoadError(state, loadError)
      if (force || !loadError) throw error
      return getDayById(state, dayId)
    },
  })
}

/** Waits out the reads in flight, which may have been answered before the change that the caller wants to see. */
async function readDetailAfresh(state: TrainingLogState, credential: SessionCredential, dayId: string): DayRead {
  const isSameLog = captureLogGeneration(state)
  const wasHeld = state.dayById.has(dayId)
  while (state.dayReadRequests.has(dayId)) {
    await state.dayReadRequests.get(dayId)?.catch(() => null)
    if (!isSameLog() || (wasHeld && !state.dayById.has(dayId))) return null
  }
  return readDetail(state, credential, dayId, true)
}

/**
 * Reads a day with its sets, one request at a time, and gives the day as it is then held.
 * A load error is recorded and shown; only with `force` is it thrown as well.
 */
export function fetchDayById(
  state: TrainingLogState,
  credential: SessionCredential,
  id: string | number,
  { force = false }: { force?: boolean } = {},
): DayRead {
  const dayId = String(id)
  if (force) return readDetailAfresh(state, credential, dayId)
  if (isDayReadBlocked(state, dayId)) return Promise.resolve(getDayById(state, dayId))
  return state.dayReadRequests.get(dayId) ?? readDetail(state, credential, dayId, false)
}
