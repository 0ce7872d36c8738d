import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { textOrNull } from '@/domain/basics/unknown-values'
import { isPatternWork } from '@/domain/muscles/readiness-patterns'
import { buildLoggedSet } from '@/domain/sets/build-logged-set'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { wasSetRefused, withOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { registeredMsOf } from '@/domain/sets/rest-after-set'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import { numberOfNewSet } from '@/domain/sets/set-order'
import { extractDayLifecycle } from '@/domain/training-days/lifecycle/day-lifecycle'
import { withDrillWaitingAgain } from '@/domain/training-days/lifecycle/pending-drills'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { randomBase36 } from '@/services/api/client-ids'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { refreshTovrikReadinessPatternRequirements } from '../profile/readiness'
import { isRefusedSet } from '../queues/unsent-changes'
import { startRestAfterSet } from '../rest/rest-timer'
import { editDay } from '../store/day-edits'
import { getDayById } from '../store/day-lookups'
import { refreshLocalDrillInsights } from '../store/local-insights'
import { persistPendingExerciseMutations } from '../store/log-queues'
import { findSet, getExercisesByDrillId } from '../store/set-lookups'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'
import { scheduleOptimisticDayScoreRecompute, scoreDayDraft } from './day-scores'
import { advanceDraftLifecycle } from './held-sets'
import { runAfterPaint } from './latest-after-paint'
import { checkLocalSetMutation } from './local-set-check'
import { queuePendingExerciseAdd, withdrawExerciseMutation } from './queue/set-entries'
import { announcePossibleRecord } from './record-notice'

const longestSetId = 160

function setIdFor({ clientExerciseId }: AddExerciseRequest, nowMs: number): string {
  return (
    textOrNull(clientExerciseId)?.slice(0, longestSetId) ?? `ex_${nowMs.toString(36)}_${randomBase36().slice(0, 8)}`
  )
}

/** How long a set may take from its button to the log. */
const loggingMs = 10_000

/** A set that is logged now follows those before it, though the clock was put back since: they stand in that order. */
function timeOfNewSet({ exercises }: TrainingDay, givenTime: string, nowMs: number): string {
  const givenMs = Date.parse(givenTime)
  const latestMs = Math.max(...exercises.map(registeredMsOf))
  const isLoggedNow = Math.abs(nowMs - givenMs) <= loggingMs
  return isLoggedNow && latestMs > givenMs ? new Date(latestMs + 1).toISOString() : givenTime
}

function showSet(state: TrainingLogState, set: LoggedSet, atMs: number): void {
  editDay(state, set.dayId, (draft) => {
    draft.exercises.push(set)
    advanceDraftLifecycle(state, draft, new Date(atMs).toISOString())
    set.date = draft.date
    draft.pendingDrillIds = draft.pendingDrillIds.filter((id) => id !== set.drillId)
    draft.exercises = renumberDrillSets(draft.exercises, set.drillId)
  })
  scheduleOptimisticDayScoreRecompute(state, set.dayId)
}

/** Undoes `showSet` on the day as it is by now: whatever else was logged meanwhile stays. */
function takeSetBack(state: TrainingLogState, { id, drillId }: LoggedSet, before: TrainingDay): void {
  editDay(state, findSet(state, id)?.day.dayId, (draft) => {
    const sets = draft.exercises.filter((set) => set.id !== id)
    const formerIds = new Set(before.exercises.map((set) => set.id))
    const isAsBefore = sets.length === formerIds.size && sets.every((set) => formerIds.has(set.id))
    draft.exercises = renumberDrillSets(sets, drillId)
    if (isAsBefore && !draft.closedAt) Object.assign(draft, extractDayLifecycle(before))
    else advanceDraftLifecycle(state, draft, draft.lastActivityAt)
    // An exercise that is to go on waits beside its former sets.
    const hasOtherNewSet = sets.some((set) => set.drillId === drillId && !formerIds.has(set.id))
    if (before.pendingDrillIds.includes(drillId) && !hasOtherNewSet)
      draft.pendingDrillIds = isAsBefore
        ? before.pendingDrillIds
        : withDrillWaitingAgain(draft.pendingDrillIds, drillId)
    scoreDayDraft(state, draft)
  })
}

/**
 * A second tap on the same set. Only one that the backend refused is queued again: a new entry would
 * take the place of the first, with the edits folded into it and the id that keeps it from being doubled.
 */
async function confirmLoggedSet(state: TrainingLogState, set: LoggedSet, payload: AddExerciseRequest) {
  const isQueued = state.pendingExerciseMutations.some((entry) => entry.exerciseId === set.id && !isRefusedSet(entry))
  const isRefused = wasSetRefused(set) && !set.revision && !isQueued
  const isStored = await (isRefused
    ? queuePendingExerciseAdd(state, set.id, { ...payload, setNumber: set.setNumber })
    : persistPendingExerciseMutations(state))
  return isStored ? (findSet(state, set.id)?.set ?? null) : null
}

/** Shows the set at once, and resolves to it when it is safe on the device. Null means that nothing of it stays. */
export async function addExercise(state: TrainingLogState, request: AddExerciseRequest): Promise<LoggedSet | null> {
  const atMs = Date.now()
  const day = getDayById(state, request.dayId)
  const drill = useCatalogStore().getDrillById(Number(request.drillId))
  const givenTime = request.registeredAt ?? new Date(atMs).toISOString()
  const dated = { ...request, registeredAt: day ? timeOfNewSet(day, givenTime, atMs) : givenTime }
  const payload = checkLocalSetMutation({ operation: 'add', payload: dated, day, drill })
  if (!payload || !day || !drill) return null

  const id = setIdFor(payload, atMs)
  // A repeat is of the same day or drill, and looking through the whole log would double the time that logging takes.
  const isRepeat = (set: LoggedSet) => set.id === id || set.optimisticClientId === id
  const present = day.exercises.find(isRepeat) ?? getExercisesByDrillId(state, drill.id).find(isRepeat)
  if (present) return confirmLoggedSet(state, present, payload)

  const drillSets = day.exercises.filter((other) => other.drillId === drill.id)
  const setNumber = numberOfNewSet(drillSets, { id, registered: payload.registeredAt, date: day.date })
  const built = buildLoggedSet(id, payload, day, setNumber, drill.unitId, atMs)
  const logged = withOptimisticSyncStatus(built, 'pending', { clientId: id, updatedAtMs: atMs })
  const isSameLog = captureLogGeneration(state)
  // The day goes first: were it to throw, nothing would be queued for a set that nobody saw.
  showSet(state, logged, atMs)
  const isStored = await queuePendingExerciseAdd(state, id, { ...payload, setNumber })
  if (!isSameLog()) return isStored ? logged : null
  if (!isStored) {
    withdrawExerciseMutation(state, id, 'add')
    takeSetBack(state, logged, day)
    return null
  }

  const set = findSet(state, id)?.set ?? logged
  announcePossibleRecord(state, set)
  startRestAfterSet(state, { set, drill, dayBefore: day, atMs })
  if (isPatternWork(set)) refreshTovrikReadinessPatternRequirements(state, drill.movementPattern)
  runAfterPaint(state, `insights:${drill.id}`, () => refreshLocalDrillInsights(state, [drill.id]))
  return set
}
