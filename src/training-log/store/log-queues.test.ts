/*
 * Checks that queued changes outlast failed cache calls, a second tab, a reset and older stored
 * shapes. Each state gets its own queues from `queuesOf`, so two states in one test act as two
 * tabs over the same large cache. What was stored is read back through yet another fresh state, so
 * that no tab's memory can pass for it.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { programFixture } from '@/domain/plans/plans.fixture'
import { recordEvents } from '@/services/api/loopback-backend.fixture'
import { clearLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { addEntry, deleteEntry, saveEntry } from '../queues/queue-entries.fixture'
import { queuePendingExerciseMutation } from '../sets/queue/queue-set-changes'
import { type LogQueues, persistPendingExerciseMutations, queuesOf } from './log-queues'
import { createTrainingLogState, resetTrainingLogState } from './training-log-state'

const acknowledged = { ...addEntry('a'), state: 'acknowledged_awaiting_projection' } as const
const rejected = { ...deleteEntry('z'), state: 'rejected_awaiting_refresh' } as const

/**
 * The new state has empty queues, so what comes back was in the cache and has gone through the
 * queue's `normalize`, if it has one.
 */
async function readBack(name: keyof LogQueues) {
  const queue = queuesOf(createTrainingLogState())[name]
  await queue.hydrate()
  return queue.entries.value
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  await clearLargeCacheEntry()
})

test('a set that cannot be stored leaves the queue as it was, and asks for no flush', async () => {
  const state = createTrainingLogState()
  const signals = recordEvents(pendingMutationQueuedEvent)
  await queuePendingExerciseMutation(state, addEntry('a'))
  failLargeCache('put')
  // The first entry was stored before writes began to fail. The delete is taken back out of memory
  // too, and only the stored add has sent a signal.
  expect(await queuePendingExerciseMutation(state, deleteEntry('a'))).toBe(false)
  expect(state.pendingExerciseMutations).toMatchObject([{ kind: 'add' }])
  expect(signals).toHaveLength(1)
})

test('neither another tab, a failed read nor a reset of the log destroys a stored set', async () => {
  const [first, second] = [createTrainingLogState(), createTrainingLogState()]
  await queuePendingExerciseMutation(first, addEntry('a'))
  const restore = failLargeCache('get')
  // A failed read must not count as an empty queue, or the second tab's next write would replace
  // the stored 'a' with 'b' alone.
  await expect(queuesOf(second).exercises.hydrate()).rejects.toThrow()
  restore()
  await queuePendingExerciseMutation(second, addEntry('b'))
  resetTrainingLogState(first)
  // After the reset the first tab's list is empty. Writing it must not count as removing anything,
  // so both 'a' and 'b' are still stored.
  await persistPendingExerciseMutations(first)
  expect(await readBack('exercises')).toHaveLength(2)
})

test('an edit stays queued although another tab hears at that moment that the set has arrived', async () => {
  const [first, second] = [createTrainingLogState(), createTrainingLogState()]
  const sent = { ...addEntry('a'), attemptCount: 1 }
  await queuePendingExerciseMutation(first, sent)
  await queuesOf(second).exercises.hydrate()
  // The add has been attempted once, so the edit is kept beside it as `postCreateSave`.
  await queuePendingExerciseMutation(second, saveEntry('a', { repetitions: 13 }))
  // This tab's copy lacks the edit, and its state is the one that `isConfirmed` looks for.
  // Dropping the entry on that ground would lose the 13 repetitions.
  first.pendingExerciseMutations = [{ ...sent, state: acknowledged.state }]
  await persistPendingExerciseMutations(first)
  expect(await readBack('exercises')).toMatchObject([{ postCreateSave: { payload: { repetitions: 13 } } }])
})

test('entries of older releases are brought up to date or dropped', async () => {
  const add = { ...addEntry('a'), state: rejected.state, queuedAtMs: 1000, payload: { registeredAt: '2026-03-10' } }
  await saveLargeCacheEntry('training-pending-exercise-mutations', [{ kind: 'unknown' }, add, rejected])
  // Three entries go in and two come out: the unknown kind is dropped, and the add becomes pending
  // again. Its date without a time gives way to `queuedAtMs`, where 1000 ms is one second past the
  // epoch.
  expect(await readBack('exercises')).toMatchObject([
    { state: 'pending', payload: { registeredAt: '1970-01-01T00:00:01.000Z' } },
    rejected,
  ])

  const profile = { kind: 'userProfile', payload: { equipmentProfiles: [], availableEquipment: [] } }
  await saveLargeCacheEntry('training-pending-settings-mutations', [profile, { kind: 'drillNote' }])
  expect(await readBack('settings')).toEqual([{ kind: 'drillNote' }])
})

test('a projection whose states do not fit their slots is stale, also at the next start', async () => {
  const program = programFixture({ type: 'upper_lower' })
  const misfit = { id: 'old', programId: 'p1', sessionId: 'p1_A', sourceIndex: 0 }
  const projection = { program, previousProgram: program, exerciseStates: [misfit], previousExerciseStates: [] }
  await saveLargeCacheEntry('training-pending-day-mutations', [{ kind: 'completeProgramSession', projection }])
  // The first reading empties `exerciseStates`, so the second finds no misfit left. The stale mark
  // must therefore be stored with the entry.
  await saveLargeCacheEntry('training-pending-day-mutations', await readBack('days'))
  expect(await readBack('days')).toMatchObject([
    { projectionStale: true, projection: { exerciseStates: [], program: { deload: { plannedSessions: 4 } } } },
  ])
})
