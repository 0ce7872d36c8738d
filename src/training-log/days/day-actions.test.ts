import { describe, expect, test } from 'vitest'
import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { activeProgramExerciseFixture } from '@/domain/plans/plans.fixture'
import { readHistoryRevision } from '@/domain/training-days/record-revisions'
import { closedTiming, dayCopy, daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { keptNote } from '@/services/cache/kept-text'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { dayNoteId, storeDayId } from '@/services/day-ids'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { hydratePendingDayMutations } from '../queue-actions'
import { addEntry, createPayload, deleteEntry, runningSession } from '../queues/queue-entries.fixture'
import { mergeFetchedDay } from '../reads/day-copies'
import { persistPendingDayMutations } from '../store/log-queues'
import { logWith } from '../store/training-log.fixture'
import type { TrainingLogState } from '../store/training-log-state'
import { typedSetsKeyPrefix } from '../store/typed-sets'
import { applyDayUpdatePayload } from './apply-day-update'
import { apiCompleteDay, apiReopenDay } from './complete-and-reopen'
import { queuePendingDayCreate } from './day-creation'
import { applyPendingDayMutationsOverlay } from './day-overlay'
import { dayQueueOf, startWithEmptyQueues } from './day-queue.fixture'
import { rekeyClientDayId } from './day-rekey'
import { apiDeleteDay } from './day-removal'
import { apiUpdateDay } from './day-update'
import { deleteEmptyDays } from './empty-days'
import { apiCompleteProgramSession } from './program-progress'

const dayId = 'day-1'
const kg = (value: number) => ({ value, unit: 'kg' }) as const
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()

startWithEmptyQueues()

describe('starting a day', () => {
  test.each([
    ['live', ['new', 'trained'], ['delete day-1', 'create new']],
    ['historical', ['day-1', 'new', 'trained'], ['create new']],
  ] as const)('a %s day, beside a draft and a day whose sets the backend has not seen', (entryMode, held, queue) => {
    const state = logWith(detailedDay(), detailedDay({ dayId: 'trained', exercises: [daySet()] }))
    queuePendingDayCreate(state, createPayload('new', { entryMode }))
    expect([...state.dayById.keys()].sort()).toEqual(held)
    expect(dayQueueOf(state)).toEqual(queue)
  })

  test.each([{ ownWeight: kg(1) }, { freeSessionSource: 'suggestion' } as const])(
    'a day refused for %o is not queued and replaces nothing',
    (fields) => {
      const state = logWith(detailedDay())
      expect(queuePendingDayCreate(state, createPayload('new', fields))).toBeNull()
      expect([state.days.length, state.pendingDayMutations.length]).toEqual([1, 0])
    },
  )

  test('a day that was started in pounds, changed and closed offline is there again after a restart', async () => {
    const state = logWith()
    queuePendingDayCreate(state, createPayload('new', { ownWeight: { value: 176, unit: 'lb' } }))
    await apiUpdateDay(state, { dayId: 'new', note: ' Heavy ', pendingDrillIds: [12] })
    const { closedAt } = await apiCompleteDay(state, { dayId: 'new' })
    await persistPendingDayMutations(state)

    const restarted = logWith()
    await hydratePendingDayMutations(restarted)
    expect(restarted.days).toMatchObject([
      { ownWeight: kg(79.8), note: 'Heavy', closedAt, reopenPendingDrillIds: [12] },
    ])
  })
})

describe('updating a day', () => {
  const superset = { id: 's', drillIds: [1, 9] as [number, number], finishedDrillIds: [], createdAt: hoursAgo(1) }

  test.each<[string, Partial<DayUpdatePayload>]>([
    ['Workout is too old for live logging', { entryMode: 'live', startedAt: hoursAgo(19) }],
    ['Superset member is missing from day', { supersets: [superset] }],
    ['Invalid training guidance update', { trainingGuidance: null, sessionMode: 'program' }],
    ['Invalid workout bodyweight registration', { bodyweightRegistration: { registeredAt: hoursAgo(0), note: null } }],
    ['Missing recorded assistance load', { ownWeight: kg(70) }],
    ['Day update could not be stored locally', { note: 'x' }],
  ])('"%s" changes nothing', async (message, fields) => {
    const day = detailedDay({ exercises: [daySet(), daySet({ id: 'set-2', drillId: 2 })] })
    const state = logWith(day)
    failLargeCache('put')
    await expect(apiUpdateDay(state, { dayId, ...fields })).rejects.toThrow(message)
    expect(state.days[0]).toBe(day)
    expect(state.pendingDayMutations).toEqual([])
  })

  test('a superset that lost a member elsewhere does not hold up the rest of the plan', async () => {
    const state = logWith(detailedDay({ exercises: [daySet()], supersets: [superset] }))
    await apiUpdateDay(state, { dayId, supersets: [superset], pendingDrillIds: [12] })
    expect(state.days).toMatchObject([{ supersets: [superset], pendingDrillIds: [12] }])
  })

  test('a workout that another device has finished gives up a superset, and takes no new one', async () => {
    const state = logWith(detailedDay({ ...closedTiming(), exercises: [daySet()], supersets: [superset] }))
    await apiUpdateDay(state, { dayId, supersets: [] })
    expect(state.days).toMatchObject([{ supersets: [] }])
    const update = apiUpdateDay(state, { dayId, supersets: [superset], pendingDrillIds: [9] })
    await expect(update).rejects.toThrow('Invalid superset update')
  })

  test('a note leaves the history alone', async () => {
    const state = logWith(detailedDay())
    await apiUpdateDay(state, { dayId, note: 'x' })
    expect(state.days.map((day) => [day.note, readHistoryRevision(day)])).toEqual([['x', 0]])
  })

  test('moving the start into the past takes the date and the sets along, and ends the rest', async () => {
    const state = logWith(detailedDay({ exercises: [daySet()] }))
    state.lastSetTimestamp = Date.now()
    await apiUpdateDay(state, { dayId, entryMode: 'historical', startedAt: '2020-03-01T23:30:00.000Z' })
    expect(state.days).toMatchObject([{ date: '2020-03-02', exercises: [{ date: '2020-03-02' }] }])
    expect(state.lastSetTimestamp).toBe(0)
  })

  test('a new own weight changes the load of an assisted set, and of no other', async () => {
    const assisted = daySet({ id: 'set-2', drillId: 2, load: kg(60), assistanceLoad: kg(20) })
    const ofUnknownDrill = daySet({ id: 'set-3', drillId: 7 })
    const state = logWith(detailedDay({ exercises: [daySet(), assisted, ofUnknownDrill] }))
    await apiUpdateDay(state, { dayId, ownWeight: kg(95) })
    const ownWeight = kg(95)
    expect(state.exercises).toMatchObject([
      { load: kg(50), ownWeight },
      { load: kg(75), ownWeight, performedOneRm: 100 },
      { load: kg(50), ownWeight },
    ])
  })

  test.each([
    ['whose exercise is not on this device yet', 7],
    ['whose load can’t be computed', 2],
  ])('an unsent update shows in full over a newer copy with a set %s', async (_, drillId) => {
    const state = logWith(detailedDay({ exercises: [daySet()] }))
    await apiUpdateDay(state, { dayId, ownWeight: kg(95), pendingDrillIds: [12] })
    mergeFetchedDay(state, dayCopy({ revision: 2, detailLoaded: true, exercises: [daySet({ drillId })] }))
    const exercises = [{ drillId, load: kg(50), ownWeight: kg(95) }]
    expect(state.days).toMatchObject([{ revision: 2, ownWeight: kg(95), pendingDrillIds: [12], exercises }])
  })

  test('an update that waits since yesterday does not keep a forgotten workout open', async () => {
    const lastActivityAt = hoursAgo(19)
    const state = logWith(detailedDay({ startedAt: hoursAgo(20), endedAt: hoursAgo(20), lastActivityAt }))
    await apiUpdateDay(state, { dayId, note: 'x' })
    const restarted = logWith(detailedDay({ startedAt: hoursAgo(20), endedAt: hoursAgo(20), lastActivityAt }))
    restarted.pendingDayMutations = state.pendingDayMutations.map((entry) => ({ ...entry, queuedAtMs: 0 }))
    applyPendingDayMutationsOverlay(restarted)
    expect(restarted.days).toMatchObject([{ note: 'x', lastActivityAt }])
  })

  test('a replayed change of mode does not reopen a day that the backend has closed', () => {
    const state = logWith(detailedDay(closedTiming()))
    const update = { dayId, entryMode: 'historical', startedAt: '2020-03-01T10:00:00.000Z' } as const
    expect(applyDayUpdatePayload(state, update, Date.now())).toMatchObject({
      ...update,
      closedAt: closedTiming().closedAt,
    })
  })
})

describe('closing and reopening', () => {
  test.each([
    [10, 'live'],
    [20, 'historical'],
  ])('a day begun %i hours ago closes once and reopens as %s', async (hours, entryMode) => {
    const state = logWith(detailedDay({ startedAt: hoursAgo(hours), endedAt: hoursAgo(9), pendingDrillIds: [12] }))
    const closing = await apiCompleteDay(state, { dayId })
    const queue = state.pendingDayMutations
    expect(await apiCompleteDay(state, { dayId })).toEqual(closing)
    expect(state.pendingDayMutations).toBe(queue)

    await apiReopenDay(state, { dayId })
    expect(state.days).toMatchObject([{ entryMode, closedAt: null, pendingDrillIds: [12] }])
    expect(dayQueueOf(state)).toEqual(['reopenDay day-1'])
  })

  test.each([
    ['reopening', apiReopenDay],
    ['deleting', (state: TrainingLogState) => apiDeleteDay(state, dayId)],
  ])('completing the last session advances the program, and %s puts it back', async (_, undo) => {
    const programs = useProgramsStore()
    const progress = () => [
      programs.getProgramById('p1')?.status,
      programs.getProgramExerciseStates('p1')[0]?.completedSets,
    ]
    const exercises = [daySet({ sourceExerciseInstanceId: 'program:p1:p1_A:0' })]
    const state = logWith(detailedDay({ ...closedTiming(), activeProgramSession: runningSession(dayId), exercises }))

    await apiCompleteProgramSession(state, { dayId, programId: 'p1', sessionId: 'p1_A' })
    expect(progress()).toEqual(['deload_pending', 1])
    await undo(state, { dayId })
    expect(progress()).toEqual(['active', 0])
    expect(state.days.filter((day) => day.activeProgramSession?.completedAt)).toEqual([])
  })

  test.each([
    ['the next one began', 3, true],
    ['another workout finished it', 2, true],
    ['the one before', 1, false],
  ])('a program day that is reopened after %s and closed: completed again %s', async (_, otherNumber, isCompleted) => {
    const programDay = (id: string, programDayNumber: number) =>
      detailedDay({
        ...closedTiming(),
        dayId: id,
        sessionMode: 'program',
        activeProgramSession: runningSession(id, { programDayNumber, completedAt: hoursAgo(50) }),
      })
    const state = logWith(programDay(dayId, 2), programDay('other', otherNumber))
    await apiReopenDay(state, { dayId })
    await apiCompleteDay(state, { dayId, reason: 'inactive_timeout' })
    expect(Boolean(state.dayById.get(dayId)?.activeProgramSession?.completedAt)).toBe(isCompleted)
  })

  test.each([
    [null, false],
    [2, false],
    [1, true],
  ])('a program day with 1 of 2 sets, of which the lifter wants %s: completed %s', async (ownCount, isCompleted) => {
    const exercise = activeProgramExerciseFixture({ sets: 3, carriedCompletedWorkSetCount: 1 })
    const { drillId, sourceExerciseInstanceId } = exercise
    const day = detailedDay({
      sessionMode: 'program',
      activeProgramSession: runningSession(dayId, { exercises: [exercise] }),
      exercises: [daySet({ drillId, sourceExerciseInstanceId })],
    })
    saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId, drillId, savedAt: 1, workSetCountOverride: ownCount })
    const state = logWith(day)
    await apiCompleteDay(state, { dayId, reason: 'inactive_timeout' })
    expect(Boolean(state.dayById.get(dayId)?.activeProgramSession?.completedAt)).toBe(isCompleted)
  })
})

describe('deleting', () => {
  test('the lifter’s deletion takes the day’s sets and their entries along, unconditionally', async () => {
    const state = logWith(detailedDay({ exercises: [daySet()] }))
    state.pendingExerciseMutations = [addEntry('set-1'), deleteEntry('gone'), addEntry('kept', 'other')]
    await apiDeleteDay(state, dayId)
    expect([state.days, state.exercises]).toEqual([[], []])
    expect(state.pendingExerciseMutations).toMatchObject([{ exerciseId: 'kept' }])
    expect(state.pendingDayMutations).toEqual([expect.not.objectContaining({ onlyIfEmpty: true })])
  })

  test('work that still knows a day by its first id changes and deletes the day that the backend has', async () => {
    const state = logWith(detailedDay())
    rekeyClientDayId(state, dayId, '812')
    await apiUpdateDay(state, { dayId, note: 'Heavy' })
    expect(dayQueueOf(state)).toEqual(['update 812'])
    await apiDeleteDay(state, dayId)
    expect([dayQueueOf(state), state.days]).toEqual([['delete 812'], []])
  })

  test('a delete that was stored before the day’s new id finds the day after a kill', async () => {
    await apiDeleteDay(logWith(detailedDay()), dayId)
    await storeDayId(dayId, '812')
    const restarted = logWith()
    await hydratePendingDayMutations(restarted)
    expect(dayQueueOf(restarted)).toEqual(['delete 812'])
  })

  test.each([
    [false, ['closed', 'closed-too']],
    [true, ['closed', 'closed-too', 'draft']],
  ])('the clean-up with discardEmptyLiveDrafts %s', (discardEmptyLiveDrafts, deleted) => {
    const closed = (id: string, fields = {}) => detailedDay({ dayId: id, ...closedTiming(), ...fields })
    const state = logWith(
      ...['closed', 'closed-too', '42'].map((id) => closed(id)),
      closed('planned', { pendingDrillIds: [1] }),
      summaryDay({ dayId: 'unknown', ...closedTiming() }),
      detailedDay({ dayId: 'draft' }),
    )
    void deleteEmptyDays(state, { background: true, excludeDayIds: [42, null], discardEmptyLiveDrafts })
    expect(state.pendingDayMutations).toMatchObject(deleted.map((id) => ({ dayId: id, onlyIfEmpty: true })))
    expect(state.days).toHaveLength(6 - deleted.length)
  })

  test('the clean-up leaves a workout that timed out with sets that were typed and not saved', async () => {
    const draft = { draftId: 'typed', confirmedFields: ['load'], createdAt: hoursAgo(20) }
    saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId, drillId: 1, drafts: [draft] })
    const state = logWith(detailedDay({ ...closedTiming(), reopenPendingDrillIds: [1] }))
    await deleteEmptyDays(state)
    expect(state.days).toHaveLength(1)
  })

  test('the clean-up leaves another phone the empty workout that it has just begun', async () => {
    const begunAt = (id: string, registered: string, entryMode = 'live') =>
      detailedDay({ dayId: id, entryMode, registered, lastActivityAt: registered })
    const state = logWith(
      begunAt('new', hoursAgo(0.5)),
      begunAt('typed', hoursAgo(0.5), 'historical'),
      begunAt('old', hoursAgo(2)),
      detailedDay({ dayId: 'ended', ...closedTiming(), lastActivityAt: hoursAgo(0.5) }),
    )
    queuePendingDayCreate(state, createPayload('own', { entryMode: 'historical', registeredAt: hoursAgo(0.1) }))
    expect(state.days).toHaveLength(5)
    await deleteEmptyDays(state, { discardEmptyLiveDrafts: true })
    expect(state.days.map((day) => day.dayId)).toEqual(['new', 'typed'])
  })

  test('a workout whose note was being typed when the app died gets the note, and stays', async () => {
    const state = logWith(detailedDay())
    keptNote(dayNoteId(dayId)).keep('Slept badly')
    await deleteEmptyDays(state, { discardEmptyLiveDrafts: true })
    expect(state.days).toMatchObject([{ dayId, note: 'Slept badly' }])
  })
})
