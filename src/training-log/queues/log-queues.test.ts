/*
 * Checks the stored queues of the training log from three sides: what survives in the cache, which
 * entries must wait for others, and in which order a flush works through the queues. The storage
 * cases let several states share one cache, as tabs do, and read the result back through a fresh
 * state. The waiting rules are asked directly with small queues. The last group replaces the
 * stores by recorders, so only the sequence of calls and the counts matter.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { programFixture } from '@/domain/plans/plans.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { recordEvents } from '@/services/api/loopback-backend.fixture'
import { clearLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { createTrainingLogState, resetTrainingLogState } from '../store/training-log-state'
import { coalesceDayCreate, coalesceDayDelete, coalesceDayUpdate } from './coalescing/coalesce-days'
import { type LogQueues, persistPendingExerciseMutations, queuesOf } from './log-queues'
import {
  countPendingMutations,
  flushPendingMutationQueues,
  hydratePendingMutationQueues,
  type OfflineStores,
  totalPendingMutations,
  totalPendingWrites,
} from './offline-stores'
import { isDayMutationHeld, isExerciseMutationHeld } from './queue-dependencies'
import type { PendingDayMutation, PendingExerciseMutation } from './queue-entries'
import {
  addEntry,
  createPayload,
  deleteEntry,
  programStart,
  reorderEntry,
  runningSession,
  saveEntry,
} from './queue-entries.fixture'
import { queuePendingExerciseMutation } from './queue-set-changes'

/**
 * Two entries that have had their answer but are still queued: a confirmed add, which holds up
 * nothing behind it, and a refused delete, which holds up its whole day until the refresh.
 */
const acknowledged = { ...addEntry('a'), state: 'acknowledged_awaiting_projection' } as const
const rejected = { ...deleteEntry('z'), state: 'rejected_awaiting_refresh' } as const

/**
 * Reads through a newly created state, so the result comes from the cache and not from what the
 * state under test still has in memory.
 */
async function readBack(name: keyof LogQueues) {
  const queue = queuesOf(createTrainingLogState())[name]
  await queue.hydrate()
  return queue.entries.value
}

// The cases share one cache, so it is emptied before each of them; a leftover entry would change
// the lengths and lists they expect.
beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  await clearLargeCacheEntry()
})

describe('storage', () => {
  test('a set that cannot be stored leaves the queue as it was, and asks for no flush', async () => {
    const state = createTrainingLogState()
    const signals = recordEvents(pendingMutationQueuedEvent)
    await queuePendingExerciseMutation(state, addEntry('a'))
    // From here on writing fails. The delete would otherwise cancel the unsent add, so the add
    // still being there shows that the change in memory was dropped too. The single signal belongs
    // to the first, successful change.
    failLargeCache('put')
    expect(await queuePendingExerciseMutation(state, deleteEntry('a'))).toBe(false)
    expect(state.pendingExerciseMutations).toMatchObject([{ kind: 'add' }])
    expect(signals).toHaveLength(1)
  })

  // The second state can't read the stored set a and yet queues b, and the first writes again
  // after its reset. Both sets must still be in the cache, so neither write may simply replace the
  // stored list with what its own state holds.
  test('neither another tab, a failed read nor a reset of the log destroys a stored set', async () => {
    const [first, second] = [createTrainingLogState(), createTrainingLogState()]
    await queuePendingExerciseMutation(first, addEntry('a'))
    const restore = failLargeCache('get')
    await expect(queuesOf(second).exercises.hydrate()).rejects.toThrow()
    restore()
    await queuePendingExerciseMutation(second, addEntry('b'))
    resetTrainingLogState(first)
    await persistPendingExerciseMutations(first)
    expect(await readBack('exercises')).toHaveLength(2)
  })

  test('an edit stays queued although another tab hears at that moment that the set has arrived', async () => {
    const [first, second] = [createTrainingLogState(), createTrainingLogState()]
    const sent = { ...addEntry('a'), attemptCount: 1 }
    await queuePendingExerciseMutation(first, sent)
    await queuesOf(second).exercises.hydrate()
    await queuePendingExerciseMutation(second, saveEntry('a', { repetitions: 13 }))
    // The first state knows nothing of the edit that the second has stored and writes its
    // confirmed add. The edit must still be attached to the add afterwards, which requires merging
    // with the stored entry.
    first.pendingExerciseMutations = [{ ...sent, state: acknowledged.state }]
    await persistPendingExerciseMutations(first)
    expect(await readBack('exercises')).toMatchObject([{ postCreateSave: { payload: { repetitions: 13 } } }])
  })

  test('entries of older releases are brought up to date or dropped', async () => {
    // A refused add returns to pending, and its date without a time gives way to the queue time:
    // 1000 ms become one second past midnight on 1 January 1970. The entry of unknown kind
    // disappears, while the refused delete remains as it is.
    const add = { ...addEntry('a'), state: rejected.state, queuedAtMs: 1000, payload: { registeredAt: '2026-03-10' } }
    await saveLargeCacheEntry('training-pending-exercise-mutations', [{ kind: 'unknown' }, add, rejected])
    expect(await readBack('exercises')).toMatchObject([
      { state: 'pending', payload: { registeredAt: '1970-01-01T00:00:01.000Z' } },
      rejected,
    ])

    // A queued profile that holds nothing but equipment lists is dropped, and the drill note
    // beside it stays.
    const profile = { kind: 'userProfile', payload: { equipmentProfiles: [], availableEquipment: [] } }
    await saveLargeCacheEntry('training-pending-settings-mutations', [profile, { kind: 'drillNote' }])
    expect(await readBack('settings')).toEqual([{ kind: 'drillNote' }])
  })

  test('a projection whose states do not fit their slots is stale, also at the next start', async () => {
    const program = programFixture({ type: 'upper_lower' })
    const misfit = { id: 'old', programId: 'p1', sessionId: 'p1_A', sourceIndex: 0 }
    const projection = { program, previousProgram: program, exerciseStates: [misfit], previousExerciseStates: [] }
    await saveLargeCacheEntry('training-pending-day-mutations', [{ kind: 'completeProgramSession', projection }])
    // Stores the repaired queue and reads it again. The misfit state is already gone by then, so
    // the mark that the projection is stale has to be stored with the entry.
    await saveLargeCacheEntry('training-pending-day-mutations', await readBack('days'))
    expect(await readBack('days')).toMatchObject([
      { projectionStale: true, projection: { exerciseStates: [], program: { deload: { plannedSessions: 4 } } } },
    ])
  })
})

describe('what waits for what', () => {
  // A row gives the earlier entries, the entry in question and whether it must wait. Sets of one
  // drill go in order, and a refusal blocks its day but no other. A delete waits for its add only
  // until that is acknowledged.
  test.each<[string, PendingExerciseMutation[], PendingExerciseMutation, boolean]>([
    ['a set of a day whose create is queued', [], addEntry('a', 'new'), true],
    ['a set behind another of its drill', [addEntry('a')], addEntry('b'), true],
    ['a set behind one of another day', [addEntry('a', 'other')], addEntry('b'), false],
    ['a delete behind its add', [addEntry('a')], deleteEntry('a'), true],
    ['a delete behind its acknowledged add', [acknowledged], deleteEntry('a'), false],
    ['a reorder behind an add of its sets', [addEntry('a')], reorderEntry(1, ['b', 'a']), true],
    ['a set behind a refusal on its day', [rejected], addEntry('a'), true],
    ['a set behind a refusal on another day', [rejected], addEntry('a', 'other'), false],
  ])('%s', (_, earlier, entry, isHeld) => {
    const dayQueue = coalesceDayCreate([], createPayload('new'))
    // The entry itself stands last in the queue it is checked against, so it must not count as its
    // own obstacle.
    expect(isExerciseMutationHeld(entry, [...earlier, entry], dayQueue, [])).toBe(isHeld)
  })

  const starting = (queue: PendingDayMutation[], dayId: string) =>
    coalesceDayCreate(queue, createPayload(dayId), { kind: 'program', payload: programStart(dayId) })

  // A program start waits for unsent work on days that belong to the program, and for any earlier
  // delete, even of a free day. Sets that are acknowledged or belong to a later start don't delay
  // it.
  test.each<[string, PendingDayMutation[], PendingExerciseMutation[], boolean]>([
    ['an update of an earlier day', coalesceDayUpdate([], { dayId: 'day-1' }), [], true],
    ['an unsent set of an earlier day', [], [addEntry('a')], true],
    ['an acknowledged set', [], [acknowledged], false],
    ['any earlier delete', coalesceDayDelete([], 'free'), [], true],
    ['an update of a free day', coalesceDayUpdate([], { dayId: 'free' }), [], false],
    ['the sets of a later start', [], [addEntry('a', 'later')], false],
  ])('a program start and %s', (_, earlier, sets, isHeld) => {
    // The three days carry a program session. The day called free is left out of the list, so its
    // update has no link to the program and holds nothing up.
    const days = ['day-1', 'new', 'later'].map((dayId) =>
      detailedDay({ dayId, activeProgramSession: runningSession(dayId) }),
    )
    // The earlier changes come first, then the start under test, then a second start, whose sets
    // must not hold up the one before it.
    const queue = starting(starting(earlier, 'new'), 'later')
    const create = queue.find((entry) => entry.dayId === 'new')
    expect(create && isDayMutationHeld(create, queue, sets, days)).toBe(isHeld)
  })
})

describe('all queues together', () => {
  // Builds stores whose reading and sending steps merely report a name. The one queued entry is
  // the acknowledged set that the counts rely on.
  function recordingStores(onStep: (name: string) => void): OfflineStores {
    const step = (name: string) => async () => onStep(name)
    const owner = (name: string) => ({
      pendingMutations: [],
      retryPendingMutations: step(name),
      hydratePendingMutations: step(name),
      hydrateOfflineState: step(name),
    })
    return {
      trainingLog: {
        ...createTrainingLogState(),
        pendingExerciseMutations: [acknowledged],
        hydratePendingExerciseMutations: step('sets'),
        hydratePendingDayMutations: step('days'),
        hydratePendingSettingsMutations: step('settings'),
        hydratePendingDrillMutations: step('drills'),
        retryPendingExerciseMutations: step('sets'),
        retryPendingDayMutations: step('days'),
        retryPendingSettingsMutations: step('settings'),
        retryPendingDrillMutations: step('drills'),
        reapplyPendingDayMutationsAfterStateRefresh: () => {},
      },
      programStore: owner('programs'),
      sessionTemplateStore: owner('templates'),
      bodyMetricsStore: owner('body'),
      injuryStore: owner('injuries'),
    }
  }

  test('days are read before sets, and sent before and after them', async () => {
    const steps: string[] = []
    const stores = recordingStores((name) => steps.push(name))
    await hydratePendingMutationQueues(stores)
    // The splice empties the record while handing over its content, so the next comparison sees
    // the flush alone. Days go out a second time after the sets because a day change may have been
    // waiting for one of them.
    expect(steps.splice(0).slice(-2)).toEqual(['days', 'sets'])
    await flushPendingMutationQueues(stores, 't')
    expect(steps.join(' ')).toBe('drills settings programs templates body injuries days sets days')
  })

  // The very first step changes the account. The flush must notice this before its next step, so
  // just one of its nine steps runs.
  test('a flush never sends the next account’s changes with this one’s credential', async () => {
    const onStep = vi.fn(() => raiseAccountGeneration())
    await flushPendingMutationQueues(recordingStores(onStep), 't')
    expect(onStep).toHaveBeenCalledOnce()
  })

  test('an acknowledged set is queued work, but no unsent write', () => {
    const counts = countPendingMutations(recordingStores(() => {}))
    expect([totalPendingMutations(counts), totalPendingWrites(counts)]).toEqual([1, 0])
  })
})
