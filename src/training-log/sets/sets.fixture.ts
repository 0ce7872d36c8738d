/*
 * Sets up tests of logging sets, from an empty queue to a backend on loopback that answers them. A
 * test registers the drills first, builds a state with chosen sets, logs more and flushes the
 * queue against the answers it has given. The small readers then turn sets and queue into short
 * strings that are easy to compare. Sets are read and logged under the one day id 'day-1' unless a
 * test names another.
 */
import type { ServerResponse } from 'node:http'
import { afterEach, beforeEach, vi } from 'vitest'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { buildTestDrill, muscleRow } from '@/domain/catalog/catalog.fixture'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { clearLargeCacheEntry } from '@/services/cache/large-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { hydratePendingExerciseMutations } from '../queue-actions'
import { retryPendingExerciseMutations } from '../sending/retry-sets'
import { getExercisesByDayId } from '../store/set-lookups'
import { logWith } from '../store/training-log.fixture'
import type { TrainingLogState } from '../store/training-log-state'
import { addExercise } from './log-set'

/** Every test starts with empty queues and the chest drills 1 ("Press") and 2 ("Fly"), which rest for 120 s. */
export function startWithTwoDrills(): void {
  // Also takes back the failing writes of refuseWrites, so they don't reach the next test.
  afterEach(() => void vi.restoreAllMocks())
  beforeEach(async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    await clearLargeCacheEntry()
    const catalog = useCatalogStore()
    catalog.muscleGroups = [muscleGroup(1, 'chest')]
    catalog.drills = ['Press', 'Fly'].map((name, index) => {
      const drill = buildTestDrill({ id: index + 1, groupedDisplayNameEn: name, muscleGroups: [muscleRow(1)] })
      return { ...drill, timeEstimateProfile: { setupSeconds: 0, workSecondsPerSet: 30, restSecondsBetweenSets: 120 } }
    })
  })
}

/** A set of drill 1 that the backend knows. */
export function syncedSet(id: string, setNumber: number, fields: Partial<LoggedSet> = {}): LoggedSet {
  // The given fields come last, so a test can replace any default, the revision included.
  return daySet({ id, setNumber, revision: 1, personalRecord: false, sourceExerciseInstanceId: 'press', ...fields })
}

export function logWithSets(...exercises: LoggedSet[]): TrainingLogState {
  return logWith(detailedDay({ exercises }))
}

/**
 * The id becomes the set's clientExerciseId, which confirmedAdd sends back as the id of the
 * confirmed set.
 */
export function logSet(state: TrainingLogState, id: string, fields: Partial<AddExerciseRequest> = {}) {
  const values = { repetitions: 10, load: kgLoad(50), rir: 2, sourceExerciseInstanceId: 'press' }
  return addExercise(state, { dayId: 'day-1', drillId: 1, clientExerciseId: id, ...values, ...fields })
}

/** The app after a kill: the stored queue over a day that holds only these sets. */
export async function restartWith(...exercises: LoggedSet[]): Promise<TrainingLogState> {
  const state = logWithSets(...exercises)
  // Hydration has to follow the building of the state, as the stored entries are laid over the
  // sets that it holds.
  await hydratePendingExerciseMutations(state)
  return state
}

export const setsOf = (state: TrainingLogState) => getExercisesByDayId(state, 'day-1')
export const numbersOf = (state: TrainingLogState) => setsOf(state).map((set) => `${set.setNumber} ${set.id}`)
/**
 * Keeps the part of the state before the first underscore: an add in
 * 'acknowledged_awaiting_projection' reads 'add acknowledged'.
 */
export const queueOf = (state: TrainingLogState) =>
  state.pendingExerciseMutations.map(({ kind, state }) => `${kind} ${state.split('_')[0]}`)

export const flush = (state: TrainingLogState) => retryPendingExerciseMutations(state, 'token', { force: true })

export function refuseWrites() {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Throws at the call itself, before any request exists, as a full disk quota would be named.
  // Reads still work.
  return vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
}

type Body = Record<string, unknown>
/** A status is a failure; a record is a success with those fields. */
type Answer = number | Body

/** The backend's confirmation of an add. */
export function confirmedAdd(body: Body, fields: Body = {}): Body {
  // The number is the one that the request asked for; a test that wants the backend to renumber
  // the set passes setNumber in the fields.
  const set = syncedSet(String(body.clientExerciseId), Number(body.setNumber))
  return { ...set, repetitions: body.repetitions, sourceMutationRevision: 41, dayRevision: 2, ...fields }
}

/** Answers each path by its function, and gives the requests as they arrive. */
export async function serve(answers: Record<string, (body: Body) => Answer | Promise<Answer>>) {
  const calls: { path: string; body: Body }[] = []
  async function answer(path: string, body: Body, response: ServerResponse) {
    // Noted before the answer is awaited, so a test that holds a reply back can already see its
    // request.
    calls.push({ path, body })
    // A path without a function, or a function that gives nothing, answers with status 500.
    const result = (await answers[path]?.(body)) ?? 500
    if (typeof result === 'number') replyJson(response, result, {})
    else replyJson(response, 200, { success: true, ...result })
  }
  await serveOnLoopback(({ url, body }, response) => {
    // Leaves the last segment of the path: '/a/b/save?x=1' is looked up as 'save'. The query goes
    // first, because a slash in it would otherwise count as part of the path. An empty body is
    // read as an empty record.
    void answer(url.replace(/\?.*/, '').replace(/.*\//, ''), JSON.parse(body || '{}'), response)
  })
  return calls
}
