/*
 * Checks what becomes of a queue of offline changes when another change joins it: whether the two
 * fold into one entry, cancel out or wait one behind the other. The deciding question is mostly
 * whether the earlier entry may already have gone out, since a sent entry has to stay as it was.
 * The coalescing functions take a queue and return the next one, so the cases chain them and look
 * at the final queue. The last group covers the exchange of a day id throughout queues built in
 * the same way.
 */
import { describe, expect, test } from 'vitest'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { markMutationAttempt } from '@/domain/time/retry-backoff'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { rawDrill } from '@/services/catalog/catalog.fixture'
import { getClientMutationId } from '@/services/queues/client-mutation'
import { newQueueEntry } from '../entry-fields'
import type { PendingDayMutation, PendingDrillCreate, PendingExerciseMutation } from '../queue-entries'
import {
  addEntry,
  createPayload,
  deleteEntry,
  moveEntry,
  programStart,
  reorderEntry,
  saveEntry,
} from '../queue-entries.fixture'
import { rekeyQueueDayId } from '../rekey-queues'
import {
  coalesceDayCompletion,
  coalesceDayCreate,
  coalesceDayCreateReplacingDrafts,
  coalesceDayDelete,
  coalesceDayReopen,
  coalesceDayUpdate,
} from './coalesce-days'
import { coalesceDrillUpdate } from './coalesce-drills'
import { coalesceExerciseMutation, promoteFollowUpSave } from './coalesce-sets'
import {
  coalesceDrillNote,
  coalesceFavoriteDrills,
  coalesceHiddenDrills,
  coalesceUserProfile,
} from './coalesce-settings'

/**
 * Marks an entry as tried once, which is what tells coalescing that the backend may know it. The
 * type parameter keeps the exact entry type, so the result still fits the queue it came from.
 */
const sent = <Entry extends { attemptCount: number; lastAttemptAtMs: number | null }>(entry: Entry) =>
  markMutationAttempt(entry, 1)
/**
 * Feeds the entries one at a time into a queue that starts empty, so the order of the arguments is
 * the order in which the changes were made.
 */
const queued = (...entries: PendingExerciseMutation[]) =>
  entries.reduce<PendingExerciseMutation[]>((queue, entry) => coalesceExerciseMutation(queue, entry), [])
const outline = (queue: readonly PendingDayMutation[]) => queue.map(({ kind, dayId }) => `${kind} ${dayId}`)

describe('sets', () => {
  // An add that has been sent and confirmed but still stands in the queue. An edit can't fold into
  // it any more and becomes a save of its own.
  const acknowledged = { ...sent(addEntry('a')), state: 'acknowledged_awaiting_projection' } as const

  // A row holds its title, the changes in order and the kinds and ids that must remain. An unsent
  // add vanishes together with its delete, but once sent both stay, because the add may have
  // arrived. A reorder replaces an earlier one of the same drill only while that is unsent and no
  // move stands between them.
  test.each<[string, PendingExerciseMutation[], string[]]>([
    ['logged and deleted unsent', [addEntry('a'), addEntry('b'), deleteEntry('a')], ['add b']],
    ['deleted after a send without answer', [sent(addEntry('a')), deleteEntry('a')], ['add a', 'delete a']],
    ['edited and then deleted', [sent(saveEntry('a', {})), deleteEntry('a')], ['delete a']],
    ['edited after its acknowledgement', [acknowledged, saveEntry('a', {})], ['add a', 'save a']],
    [
      'reordered twice',
      [reorderEntry(1, []), reorderEntry(2, []), reorderEntry(1, [])],
      ['reorder reorder:day-1:2', 'reorder reorder:day-1:1'],
    ],
    [
      'reordered again after a send without answer',
      [sent(reorderEntry(1, [])), reorderEntry(1, [])],
      ['reorder reorder:day-1:1', 'reorder reorder:day-1:1'],
    ],
    [
      'reordered, and moved away before others were',
      [reorderEntry(1, ['b', 'a']), moveEntry(1, 2, ['a', 'b']), reorderEntry(1, ['d', 'c'])],
      ['reorder reorder:day-1:1', 'changeDrill change-drill:day-1:1', 'reorder reorder:day-1:1'],
    ],
  ])('%s', (_, entries, expected) => {
    expect(queued(...entries).map(({ kind, exerciseId }) => `${kind} ${exerciseId}`)).toEqual(expected)
  })

  // The add keeps its own mutation id and takes over just the new repetitions and the later
  // sequence number, so the backend still sees a single creation.
  test('an edit folds into an unsent add, which stays the same mutation', () => {
    const add = addEntry('a')
    const edit = saveEntry('a', { repetitions: 8, expectedRevision: 0 })
    expect(queued(add, edit)).toEqual([
      { ...add, localSequence: edit.localSequence, payload: { ...add.payload, repetitions: 8 } },
    ])
  })

  // With base revisions 3 and then 4 the merged edit expects 3, the state from which the first
  // edit began. If the last edit names no revision, the merged one names none either, although the
  // first had 3.
  test.each([
    ['keep the first base revision', 4, 3],
    ['leave it open where another tab may have sent the first', undefined, undefined],
  ])('two unsent edits have the last mutation id, and %s', (_, lastRevision, expectedRevision) => {
    const last = saveEntry('a', { rir: 1, expectedRevision: lastRevision })
    // The repetitions come from the first edit, while rir 1 of the last wins over 3.
    expect(queued(saveEntry('a', { repetitions: 8, rir: 3, expectedRevision: 3 }), last)).toEqual([
      { ...last, payload: { ...last.payload, repetitions: 8, expectedRevision } },
    ])
  })

  test.each([
    ['another tab’s edit', saveEntry('a', { note: 'x' })],
    ['an add that goes out again', sent(addEntry('a'))],
  ])('behind %s, an edit folds into the later one, so that its values win', (_, first) => {
    const last = saveEntry('a', { repetitions: 9 })
    // The queue is written out by hand because it needs two separate entries for one set. The new
    // edit with 9 repetitions must replace the later entry with 8 and leave the first untouched;
    // folded into the first, it would be overwritten by the 8 that follow.
    expect(coalesceExerciseMutation([first, saveEntry('a', { repetitions: 8 })], last)).toEqual([first, last])
  })

  test.each([sent(addEntry('a')), sent(saveEntry('a', { rir: 3 }))])('edits wait behind a sent $kind', (first) => {
    const last = saveEntry('a', { rir: 1 })
    const [entry] = queued(first, saveEntry('a', { repetitions: 8 }), last)
    // Both later edits hang on the sent entry as one follow-up, so the fields that went out are
    // still those of the first.
    expect(entry).toMatchObject(first)
    // Only adds and saves can carry a follow-up, hence the check of the kind. The 7 stands for the
    // revision that the confirmed entry has reached, and the follow-up must expect exactly that.
    const followUp = (entry?.kind === 'add' || entry?.kind === 'save') && promoteFollowUpSave(entry, 7)
    expect(followUp).toEqual({ ...last, payload: { ...last.payload, repetitions: 8, expectedRevision: 7 } })
  })
})

describe('days', () => {
  const closing = { dayId: 'd', reason: 'manual', closedAt: '2026-03-10T11:00:00.000Z' } as const

  // Reopening removes the queued completion and completing again removes the reopening, so only
  // the latest of the two is left. The delete is queued even though the create of that day was
  // never sent, and the update of the other day survives.
  test('closing and reopening cancel each other, and a delete replaces everything of its day', () => {
    const created = coalesceDayUpdate(coalesceDayCreate([], createPayload('d')), { dayId: 'other', note: 'x' })
    const reopened = coalesceDayReopen(coalesceDayCompletion(created, closing), { dayId: 'd' })
    expect(outline(reopened)).toEqual(['create d', 'update other', 'reopenDay d'])
    expect(outline(coalesceDayCompletion(reopened, closing))).toEqual(['create d', 'update other', 'completeDay d'])
    expect(outline(coalesceDayDelete(reopened, 'd'))).toEqual(['update other', 'delete d'])
  })

  // The ids accumulate: the reopening names the sent completion, and the next completion names
  // that one as well as the reopening, oldest first.
  test('one that takes the place of sent ones names them all', () => {
    const closed = coalesceDayCompletion([], { ...closing, clientMutationId: 'close' }).map(sent)
    const reopened = coalesceDayReopen(closed, { dayId: 'd', clientMutationId: 'open' })
    expect(reopened).toMatchObject([{ payload: { replacedMutationIds: ['close'] } }])
    const replacedMutationIds = ['close', 'open']
    expect(coalesceDayCompletion(reopened.map(sent), closing)).toMatchObject([{ payload: { replacedMutationIds } }])
  })

  test('updates merge into one as a new mutation, but wait behind a sent one', () => {
    const first = coalesceDayUpdate([], { dayId: 'd', note: 'a', pendingDrillIds: [1], clientMutationId: 'first' })
    // A fixed queue time shows that the merged entry keeps the time of the one it replaces instead
    // of taking the present one.
    const waiting = first.map((entry) => ({ ...entry, queuedAtMs: 5 }))
    const merged = coalesceDayUpdate(waiting, { dayId: 'd', note: 'b', clientMutationId: 'second' })
    expect(merged).toMatchObject([
      { queuedAtMs: 5, payload: { note: 'b', pendingDrillIds: [1], clientMutationId: 'second' } },
    ])

    // Three edits behind the sent update end up as one unsent entry: note c gives way to e, while
    // the drill note between them is kept. The exact payload also proves that the pending drills
    // of the sent update aren't copied.
    const inFlight = merged.map(sent)
    const edits = [{ note: 'c' }, { drillNotes: { 1: 'd' } }, { note: 'e' }]
    const queue = edits.reduce((entries, edit) => coalesceDayUpdate(entries, { dayId: 'd', ...edit }), inFlight)
    const payload = { dayId: 'd', note: 'e', drillNotes: { 1: 'd' }, clientMutationId: expect.any(String) }
    expect(queue).toEqual([...inFlight, expect.objectContaining({ attemptCount: 0, payload })])
  })

  // The completion in between separates the updates. The two later ones merge with each other, but
  // the pending drill 1 from before the end must not reappear in them.
  test('an update after the end of a workout takes none along from before', () => {
    const closed = coalesceDayCompletion(coalesceDayUpdate([], { dayId: 'd', pendingDrillIds: [1] }), closing)
    const queue = coalesceDayUpdate(coalesceDayUpdate(closed, { dayId: 'd', note: 'a' }), { dayId: 'd', note: 'b' })
    expect(outline(queue)).toEqual(['update d', 'completeDay d', 'update d'])
    expect(queue.at(-1)).toHaveProperty('payload', { dayId: 'd', note: 'b', clientMutationId: expect.any(String) })
  })

  test('an update that follows a suggestion must bring it', () => {
    expect(() => coalesceDayUpdate([], { dayId: 'd', freeSessionSource: 'suggestion' })).toThrow('canonical snapshot')
  })

  // Both deletes come before the create and carry the condition that the day is empty. The draft
  // without a note also expects revision 4, that of its fields rather than the 7 of the whole day,
  // so a note written later can stop the delete.
  test('a replaced draft goes only without sets, and an empty one only without a later note', () => {
    const drafts = [
      detailedDay({ dayId: 'empty', revision: 7, fieldsRevision: 4 }),
      detailedDay({ dayId: 'noted', note: 'Sore' }),
    ]
    expect(coalesceDayCreateReplacingDrafts([], createPayload('d'), drafts)).toMatchObject([
      { kind: 'delete', dayId: 'empty', onlyIfEmpty: true, expectedRevision: 4 },
      { kind: 'delete', dayId: 'noted', onlyIfEmpty: true, expectedRevision: undefined },
      { kind: 'create', replacedDraftDayIds: ['empty', 'noted'] },
    ])
  })
})

describe('settings and own drills', () => {
  // Duplicates go, and of the favorites also 0, -1 and 2.5, while the text 2 becomes a number.
  // Hidden drills come out sorted, favorites keep their order, and a note is trimmed and cut to
  // 2000 characters. The new favorites move to the end of the queue.
  test('lists and notes are cleaned, and each replaces only its own entry', () => {
    const lists = coalesceHiddenDrills(coalesceFavoriteDrills([], [1]), [9, 2, 9])
    const queue = coalesceFavoriteDrills(lists, [3, '2', 3, 0, -1, 2.5])
    expect(coalesceDrillNote(coalesceDrillNote(queue, 1, 'a'), 2, ` ${'n'.repeat(2500)} `)).toMatchObject([
      { drillIds: [2, 9] },
      { drillIds: [3, 2] },
      { note: 'a' },
      { note: 'n'.repeat(2000) },
    ])
  })

  test('a later profile keeps the queued confirmation and what it leaves out', () => {
    const profile = { bodyVariant: 'male', birthYear: 1990 } as const
    const first = { prioritizedMuscleGroupIds: [4], confirmPrioritizedMuscleGroups: true }
    const queue = coalesceUserProfile(coalesceUserProfile([], { ...profile, ...first }), {
      ...profile,
      birthYear: 1991,
    })
    expect(queue).toMatchObject([{ payload: { ...first, birthYear: 1991 } }])
  })

  test('of two profiles that two tabs have queued, the later takes the next change', () => {
    const saved = (clientMutationId: string) => ({ bodyVariant: 'male', birthYear: 1990, clientMutationId }) as const
    // Each profile is queued into an empty list of its own and the lists are then joined, which
    // gives the two entries that one tab alone would have merged.
    const queue = ['a', 'b'].flatMap((id) => coalesceUserProfile([], saved(id)))
    expect(coalesceUserProfile(queue, saved('c')).map(getClientMutationId)).toEqual(['a', 'c'])
  })

  // The folded create keeps its mutation id c and takes the new description. Once the create or an
  // earlier update has been sent, the new update is queued behind it unchanged.
  test('an edit of an own drill folds into its create only while that is unsent', () => {
    const entry = { drillId: 5, ...newQueueEntry() }
    const payload = { desc: 'Old', categoryId: 1 }
    const create: PendingDrillCreate = { ...entry, kind: 'create', groupId: null, payload, clientMutationId: 'c' }
    const drill = normalizeDrill(rawDrill(5, { desc: 'New' }))
    const update = { ...entry, kind: 'update', drill, clientMutationId: 'u' } as const
    expect(coalesceDrillUpdate([create], update)).toMatchObject([{ clientMutationId: 'c', payload: { desc: 'New' } }])
    expect(coalesceDrillUpdate([sent(create)], update)).toEqual([sent(create), update])
    expect(coalesceDrillUpdate([sent(update)], update)).toEqual([sent(update), update])
  })
})

describe('re-keying', () => {
  // Together these queues hold the day id in the places where it can hide: the entry, its payload,
  // the payload of a program start, the replaced drafts and a waiting edit of a set. The set added
  // to day x is there to stay as it is.
  const start = coalesceDayCreate([], createPayload('day-1'), { kind: 'program', payload: programStart('day-1') })
  const days = coalesceDayReopen(coalesceDayUpdate(start, { dayId: 'day-1' }), { dayId: 'x' }, ['day-1'])
  const sets = queued(sent(addEntry('a')), saveEntry('a', {}), reorderEntry(1, ['a']), addEntry('b', 'x'))

  // The key of the reorder keeps the old day id in its text, since it only identifies the entry in
  // the queue; the day it refers to does change.
  test('moves every reference to the day, but no queue key', () => {
    const moved = { dayId: '812' }
    expect(rekeyQueueDayId(days, 'day-1', '812')).toMatchObject([
      { ...moved, payload: moved, programStartPayload: moved },
      { ...moved, payload: moved },
      { dayId: 'x', replacedDraftDayIds: ['812'] },
    ])
    expect(rekeyQueueDayId(sets, 'day-1', '812')).toMatchObject([
      { payload: moved, postCreateSave: { payload: moved } },
      { ...moved, exerciseId: 'reorder:day-1:1' },
      { payload: { dayId: 'x' } },
    ])
  })

  // This compares identity, not content: a copy with equal entries would fail, both for an unknown
  // day and for an id replaced by itself.
  test('gives the very same queue when nothing names the day', () => {
    expect(rekeyQueueDayId(days, 'unknown', '812')).toBe(days)
    expect(rekeyQueueDayId(sets, 'day-1', 'day-1')).toBe(sets)
  })
})
