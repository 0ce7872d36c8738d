import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { closedTiming, dayCopy, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { goOffline } from '@/services/api/loopback-backend.fixture'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { apiCompleteDay } from '../days/complete-and-reopen'
import { apiDeleteExercise } from '../days/delete-set'
import { hydratePendingExerciseMutations } from '../queue-actions'
import { ingest, mergeFetchedDay } from '../reads/day-copies'
import { reorderExerciseSets, saveExercise } from '../sets/edit-sets'
import { moveDayDrillSetsLocally } from '../sets/move-sets'
import { absorbAcknowledgedExerciseMutations } from '../sets/queue/absorb-sets'
import { resendAcknowledgedExerciseMutations } from '../sets/queue/resend-sets'
import {
  confirmedAdd,
  flush,
  logSet,
  logWithSets,
  numbersOf,
  queueOf,
  refuseWrites,
  restartWith,
  serve,
  setsOf,
  startWithTwoDrills,
  syncedSet,
} from '../sets/sets.fixture'
import { applyDayCompletionPayload } from '../store/day-closing'
import { queuesOf } from '../store/log-queues'
import { logWith, queuedCreateOf } from '../store/training-log.fixture'
import { resetTrainingLogState } from '../store/training-log-state'
import { retryPendingExerciseMutations } from './retry-sets'

startWithTwoDrills()

const backendDay = (revision: number, ...exercises: object[]) => dayCopy({ revision, detailLoaded: true, exercises })

async function logWithUnsentSet() {
  const state = logWithSets()
  await logSet(state, 'a')
  return state
}

describe('a new set', () => {
  test('keeps its drill off the waiting list of a copy that the backend made before it', async () => {
    const state = await logWithUnsentSet()
    mergeFetchedDay(state, { ...backendDay(2), pendingDrillIds: [1, 2] })
    expect(state.days[0]?.pendingDrillIds).toEqual([2])
  })

  test('is sent once, and is synced when a synchronisation holds it', async () => {
    const calls = await serve({ add_exercise: (body) => confirmedAdd(body, { personalRecord: true }) })
    const state = await logWithUnsentSet()
    await flush(state)
    await flush(state)
    expect(calls).toHaveLength(1)
    expect(useNotificationStore().notifications).toMatchObject([{ recordStatus: 'confirmed' }])

    mergeFetchedDay(state, backendDay(2, syncedSet('a', 1, { personalRecord: true })))
    await absorbAcknowledgedExerciseMutations(state, 40)
    expect(queueOf(state)).toEqual(['add acknowledged'])
    const writes = refuseWrites()
    expect(await absorbAcknowledgedExerciseMutations(state, 41)).toBe(false)
    writes.mockRestore()
    expect(setsOf(state)).toMatchObject([{ optimisticSyncStatus: 'pending' }])
    expect(await absorbAcknowledgedExerciseMutations(state, 41)).toBe(true)
    expect(setsOf(state)).toMatchObject([{ optimisticSyncStatus: 'synced', personalRecord: true }])
    expect(queueOf(await restartWith())).toEqual([])
  })

  test('that waited a minute for a connection is a record, but is not celebrated any more', async () => {
    vi.useFakeTimers({ toFake: ['Date'] })
    onTestFinished(() => void vi.useRealTimers())
    await serve({ add_exercise: (body) => confirmedAdd(body, { personalRecord: true }) })
    const state = await logWithUnsentSet()
    vi.setSystemTime(Date.now() + 60_000)
    await flush(state)
    expect(setsOf(state)).toMatchObject([{ personalRecord: true }])
    expect(useNotificationStore().notifications).toEqual([])
  })

  test.each([
    ['503', 503],
    ['429', 429],
    ['426', 426],
    ['401', 401],
    ['a reply without a verdict', { personalRecord: null }],
    ['a reply without a source revision', { sourceMutationRevision: undefined }],
  ])('still counts as performed, and is sent again under the same id, after %s', async (_, answer) => {
    const calls = await serve({
      add_exercise: (body) => (typeof answer === 'number' ? answer : confirmedAdd(body, answer)),
    })
    const state = await logWithUnsentSet()
    await flush(state)
    expect(setsOf(state)).toMatchObject([{ optimisticSyncStatus: 'pending' }])
    await flush(await restartWith())
    const [first, second] = calls.filter(({ path }) => path === 'add_exercise')
    expect(second).toEqual(first)
  })

  test.each([
    [404, 'Could not save the set. The change is stored locally.'],
    [{ success: false, message: 'No' }, 'No'],
  ])('stays on screen and counts as done after the refusal %j', async (answer, optimisticError) => {
    await serve({ add_exercise: () => answer })
    const state = await logWithUnsentSet()
    await flush(state)
    expect(setsOf(state)).toMatchObject([{ optimisticSyncStatus: 'refused', optimisticError }])
    expect(state.pendingExerciseMutations).toMatchObject([{ state: 'refused' }])
    expect(state.days).toMatchObject([{ v2Sets: [{ sourceExerciseId: 'a' }] }])
  })

  test('has not failed when the connection is lost under it', async () => {
    await serve({ add_exercise: () => new Promise(goOffline) })
    const state = await logWithUnsentSet()
    await flush(state)
    expect(setsOf(state)).toMatchObject([{ optimisticSyncStatus: 'pending', optimisticError: null }])
  })

  test('waits, unstamped, until its day exists on the backend', async () => {
    const calls = await serve({})
    const state = await logWithUnsentSet()
    state.pendingDayMutations = [queuedCreateOf(detailedDay())]
    await flush(state)
    expect([calls, state.pendingExerciseMutations]).toMatchObject([[], [{ attemptCount: 0 }]])
  })

  test('is sent although its day is no longer cached', async () => {
    const calls = await serve({ add_exercise: confirmedAdd })
    await logWithUnsentSet()
    const restarted = logWith()
    await hydratePendingExerciseMutations(restarted)
    await flush(restarted)
    expect([calls.length, queueOf(restarted)]).toEqual([1, ['add acknowledged']])
  })

  test('keeps an edit made while it was under way', async () => {
    const state = await logWithUnsentSet()
    const calls = await serve({
      add_exercise: (body) =>
        saveExercise(state, 'a', { repetitions: 8 }).then(() => confirmedAdd(body, { revision: 7 })),
      update_exercise: () => ({ revision: 8, personalRecord: false }),
    })
    await flush(state)
    expect(setsOf(state)).toMatchObject([{ repetitions: 8, optimisticSyncStatus: 'pending' }])
    await flush(state)
    expect(calls[1]?.body).toMatchObject({ exerciseId: 'a', expectedRevision: 7, repetitions: 8 })
    expect(setsOf(state)).toMatchObject([{ repetitions: 8, revision: 8, optimisticSyncStatus: 'synced' }])
  })

  test('loses no edit made in another tab while this one, which no longer keeps the diary, is answered', async () => {
    const state = await logWithUnsentSet()
    let otherTab = state
    let revision = 1
    await serve({
      async add_exercise(body) {
        if (otherTab === state) {
          otherTab = await restartWith()
          await saveExercise(otherTab, 'a', { repetitions: 8 })
        }
        return confirmedAdd(body)
      },
      update_exercise: ({ expectedRevision }) =>
        expectedRevision === revision ? { revision: ++revision, personalRecord: false } : 409,
    })
    const saveReplica = () => Promise.reject(new Error('Another tab keeps the diary'))
    await retryPendingExerciseMutations(state, 'token', { force: true, saveReplica })

    // The other tab had read the queue before this one took in the answer, and writes it afterwards.
    vi.spyOn(queuesOf(otherTab).exercises, 'catchUp').mockResolvedValueOnce('unchanged')
    await saveExercise(otherTab, 'a', { note: 'Heavy' })
    const restarted = await restartWith()
    for (const _ of [1, 2, 3]) await flush(restarted)
    expect(setsOf(restarted)).toMatchObject([{ repetitions: 8, note: 'Heavy', optimisticSyncStatus: 'synced' }])
  })

  test('outlives a kill with its edit, though the diary was last stored before either', async () => {
    await serve({ add_exercise: confirmedAdd, update_exercise: () => ({ revision: 2, personalRecord: false }) })
    const state = await logWithUnsentSet()
    await flush(state)
    await saveExercise(state, 'a', { repetitions: 8 })
    const restarted = await restartWith()
    expect(setsOf(restarted)).toMatchObject([{ id: 'a', repetitions: 8, revision: 1 }])
    await flush(restarted)
    expect(queueOf(restarted)).toEqual([])
  })

  test('lends its waiting edit no revision of another device when it goes again to a backend that lost it', async () => {
    const revisions = [1, 3]
    const calls = await serve({
      add_exercise: (body) => confirmedAdd(body, { revision: revisions.shift() }),
      update_exercise: () => 503,
    })
    const state = await logWithUnsentSet()
    await flush(state)
    await saveExercise(state, 'a', { repetitions: 8 })
    await resendAcknowledgedExerciseMutations(state, 0)
    const restarted = await restartWith()
    expect(setsOf(restarted)).toMatchObject([{ repetitions: 8, revision: 1 }])
    await flush(restarted)
    expect(calls.map(({ body }) => body.expectedRevision)).toEqual([undefined, undefined, 1])
  })

  test('does not come back when it was deleted while under way', async () => {
    const state = await logWithUnsentSet()
    await serve({
      add_exercise: (body) => apiDeleteExercise(state, { exerciseId: 'a' }).then(() => confirmedAdd(body)),
      remove_exercise: () => ({}),
    })
    await flush(state)
    await flush(state)
    expect([setsOf(state), queueOf(state), setsOf(await restartWith())]).toEqual([[], [], []])
  })

  test('is not doubled, and is named rightly afterwards, when the backend gives it another id', async () => {
    const calls = await serve({
      add_exercise: (body) => confirmedAdd(body, { id: 'server-a' }),
      reorder_exercise_sets: () => ({}),
    })
    const state = logWithSets(syncedSet('x', 1))
    await logSet(state, 'a')
    const cached = structuredClone([...setsOf(state)])
    await reorderExerciseSets(state, { dayId: 'day-1', drillId: 1, exerciseIds: ['a', 'x'] })
    await flush(state)
    expect(calls[1]?.body.exerciseIds).toEqual(['server-a', 'x'])
    expect(numbersOf(await restartWith(...cached))).toEqual(['1 x', '2 server-a'])
    mergeFetchedDay(state, backendDay(3, syncedSet('server-a', 1), syncedSet('x', 2)))
    expect(numbersOf(state)).toEqual(['1 server-a', '2 x'])
  })

  test('stays on a copy of the day from before it, but not on one from after its deletion elsewhere', async () => {
    await serve({ add_exercise: confirmedAdd })
    const state = await logWithUnsentSet()
    await flush(state)
    mergeFetchedDay(state, backendDay(1))
    expect(numbersOf(state)).toEqual(['1 a'])
    mergeFetchedDay(state, backendDay(3))
    expect(numbersOf(state)).toEqual([])
  })

  test('does not reopen a workout whose completion waits behind it', async () => {
    const dayState = { dayId: 'day-1', ...closedTiming(), closedAt: null, closedReason: null, timingLockedAt: null }
    await serve({ add_exercise: (body) => confirmedAdd(body, { dayState }) })
    const state = await logWithUnsentSet()
    await apiCompleteDay(state, { dayId: 'day-1' })
    await flush(state)
    expect(state.days[0]?.closedAt).not.toBeNull()
  })

  test.each([
    ['reopens a workout that another device has reopened since', '2099-01-01T00:00:00.000Z', true],
    ['repeats its first answer, which does not reopen a workout that was finished since', null, false],
  ])('%s', async (_, reopenedAt, isReopened) => {
    const dayState = { dayId: 'day-1', closedAt: null, closedReason: null, timingLockedAt: null, reopenedAt }
    await serve({ add_exercise: (body) => confirmedAdd(body, { dayState }) })
    const state = await logWithUnsentSet()
    applyDayCompletionPayload(state, { dayId: 'day-1', closedAt: closedTiming().closedAt, reason: 'manual' })
    await flush(state)
    expect(state.days[0]?.closedAt === null).toBe(isReopened)
  })

  test('leaves nothing in a log that was reset while it was under way', async () => {
    const state = await logWithUnsentSet()
    await serve({
      add_exercise(body) {
        resetTrainingLogState(state)
        return confirmedAdd(body, { personalRecord: true })
      },
    })
    await flush(state)
    expect([state.days, useNotificationStore().notifications]).toEqual([[], []])
    expect(queueOf(await restartWith())).toEqual(['add pending'])
  })
})

describe('a change of a synced set', () => {
  test("gives way to another device's edit, and the lifter is told once", async () => {
    const theirs = syncedSet('x', 1, { repetitions: 12, revision: 2 })
    await serve({ update_exercise: () => 409, fetch_day: () => ({ day: backendDay(2, theirs) }) })
    const state = logWithSets(syncedSet('x', 1))
    await saveExercise(state, 'x', { repetitions: 8 })
    // Without room for the diary the edit stays queued.
    await retryPendingExerciseMutations(state, 'token', { saveReplica: async () => false })
    await flush(state)
    expect([setsOf(state), queueOf(state)]).toMatchObject([[{ repetitions: 12 }], []])
    expect(useNotificationStore().notifications).toMatchObject([{ type: 'error', occurrenceCount: 1 }])
  })

  test('builds on the revision of an earlier edit that was confirmed while it was being queued', async () => {
    const calls = await serve({ update_exercise: () => ({ revision: 8, personalRecord: false }) })
    const state = logWithSets(syncedSet('x', 1))
    await saveExercise(state, 'x', { repetitions: 6 })
    vi.spyOn(queuesOf(state).exercises, 'catchUp').mockImplementationOnce(() => flush(state).then(() => 'unchanged'))
    await saveExercise(state, 'x', { repetitions: 7 })
    await flush(state)
    expect(calls[1]?.body).toMatchObject({ expectedRevision: 8, repetitions: 7 })
  })

  test('is not reported as refused when a synchronisation takes its set away while it is stored', async () => {
    const state = logWithSets(syncedSet('x', 1))
    const saving = saveExercise(state, 'x', { repetitions: 6 })
    ingest(state, [summaryDay({ revision: 9 })])
    expect([await saving, setsOf(state), queueOf(state)]).toMatchObject([{ id: 'x' }, [], ['save pending']])
  })

  test('that is refused holds back its day until the day was read again', async () => {
    let isReadable = false
    await serve({
      remove_exercise: () => 400,
      fetch_day: () => (isReadable ? { day: backendDay(1, syncedSet('x', 1)) } : 500),
      add_exercise: (body) => confirmedAdd(body, { setNumber: 2 }),
    })
    const state = logWithSets(syncedSet('x', 1))
    await apiDeleteExercise(state, { exerciseId: 'x' })
    await logSet(state, 'a')
    await flush(state)
    expect(queueOf(state)).toEqual(['delete rejected', 'add pending'])
    isReadable = true
    await flush(state)
    expect([numbersOf(state), queueOf(state)]).toEqual([['1 x', '2 a'], ['add acknowledged']])
  })

  test('waits behind a move, and builds on the revision that the move gave', async () => {
    let movedExercises: object[] = []
    const calls = await serve({
      change_exercise_drill: () => ({ movedExercises, sourceMutationRevision: 5 }),
      update_exercise: () => ({ revision: 3, personalRecord: false }),
    })
    const state = logWithSets(syncedSet('x', 1))
    const move = { sourceDrillId: 1, targetDrillId: 2, sourceExerciseInstanceId: 'press', targetDrillLabel: 'Fly' }
    await moveDayDrillSetsLocally(state, { ...move, dayId: 'day-1' })
    await saveExercise(state, 'x', { repetitions: 8 })
    await flush(state)
    expect(queueOf(state)).toEqual(['changeDrill pending', 'save pending'])
    movedExercises = [syncedSet('x', 1, { drillId: 2, revision: 2 })]
    await flush(state)
    expect(calls.at(-1)?.body).toMatchObject({ expectedRevision: 2, repetitions: 8 })
    expect([setsOf(state), queueOf(state)]).toMatchObject([
      [{ drillId: 2, repetitions: 8 }],
      ['changeDrill acknowledged'],
    ])
  })
})

test('an order that stayed queued for want of room is not shown over a later one that has arrived', async () => {
  const hasRoom = [false, true]
  const answers = [{}, 503, {}]
  const calls = await serve({ reorder_exercise_sets: () => answers.shift() ?? 500 })
  const state = logWithSets(syncedSet('a', 1), syncedSet('b', 2))
  const saveReplica = async () => hasRoom.shift()
  for (const exerciseIds of [
    ['b', 'a'],
    ['a', 'b'],
  ]) {
    await reorderExerciseSets(state, { dayId: 'day-1', drillId: 1, exerciseIds })
    await retryPendingExerciseMutations(state, 'token', { force: true, saveReplica })
  }
  expect(calls).toHaveLength(3)
  expect([numbersOf(state), queueOf(state)]).toEqual([['1 a', '2 b'], []])
})
