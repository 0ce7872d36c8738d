import { describe, expect, test } from 'vitest'
import { parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { closedTiming, dayCopy, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { goOffline, recordEvents, replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { saveTypedRecord } from '@/services/cache/typed-records'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { apiCompleteDay } from '../days/complete-and-reopen'
import { queuePendingDayCreate, queuePendingProgramDayCreate } from '../days/day-creation'
import { dayQueueOf, startWithEmptyQueues } from '../days/day-queue.fixture'
import { apiDeleteDay } from '../days/day-removal'
import { apiUpdateDay } from '../days/day-update'
import { liveDayDraftConflictEvent } from '../days/draft-conflict-event'
import { deleteDayIfEmpty } from '../days/empty-days'
import { addEntry, createPayload, deleteEntry, programStart, runningSession } from '../queues/queue-entries.fixture'
import { applyDayPatch } from '../store/day-edits'
import { persistPendingDayMutations } from '../store/log-queues'
import { heldDayIds, logWith } from '../store/training-log.fixture'
import { resetTrainingLogState, type TrainingLogState } from '../store/training-log-state'
import { typedSetsKeyPrefix } from '../store/typed-sets'
import { retryPendingDayMutations } from './day-retry'
import { showDayRemovedNotice } from './save-refused-notice'

type Answer = [status: number, body: object]
type Answers = Record<string, Answer | (() => Answer | Promise<Answer>)>

const ok = (body = {}): Answer => [200, { success: true, ...body }]
const pass = (state: TrainingLogState, force = false) => retryPendingDayMutations(state, 't', { force })
const toasts = () => useNotificationStore().notifications.map(({ message }) => message)

/** Answers by path, and gives the requests that it has received. */
async function backend(answers: Answers) {
  const requests: { path: string; body: Record<string, unknown> }[] = []
  await serveOnLoopback(({ url, body }, response) => {
    const path = /\/\w+(?=\?|$)/.exec(url)?.[0] ?? url
    requests.push({ path, body: recordOrEmpty(parseJsonOrNull(body)) })
    const answer = answers[path] ?? [503, {}]
    void Promise.resolve(Array.isArray(answer) ? answer : answer()).then((given) => replyJson(response, ...given))
  })
  return requests
}

function logSet(state: TrainingLogState, dayId: string): void {
  const set = daySet({ id: `set-of-${dayId}`, dayId })
  applyDayPatch(state, dayId, { startedAt: set.registered, endedAt: set.registered, exercises: [set] })
  state.pendingExerciseMutations = [...state.pendingExerciseMutations, addEntry(`set-of-${dayId}`, dayId)]
}

function logWithNewDay(): TrainingLogState {
  const state = logWith()
  queuePendingDayCreate(state, createPayload('new'))
  return state
}

startWithEmptyQueues()

describe('the pass', () => {
  test.each([401, 403, 408, 425, 426, 429, 503])(
    '%i keeps the workout, for a resend as the same mutation',
    async (status) => {
      const requests = await backend({ '/add_day': [status, {}] })
      const state = logWithNewDay()
      await pass(state)
      await pass(state)
      expect(requests).toHaveLength(1)
      await pass(state, true)
      expect(requests[1]).toEqual(requests[0])
      expect([heldDayIds(state), dayQueueOf(state), toasts()]).toEqual([['new'], ['create new'], []])
    },
  )

  test.each([
    ['offline', goOffline],
    ['while the stamp cannot be stored', () => failLargeCache('put')],
  ])('sends nothing %s', async (_, obstruct) => {
    const requests = await backend({})
    const state = logWithNewDay()
    await persistPendingDayMutations(state)
    obstruct()
    await pass(state)
    expect([requests, state.retryingPendingDayMutations]).toEqual([[], false])
  })

  test.each([ok({ day: dayCopy({ dayId: 'new' }) }), [422, {}] satisfies Answer])(
    'an answer of %i after a sign-out leaves no trace',
    async (...answer) => {
      const state = logWithNewDay()
      await backend({
        '/add_day': () => {
          resetTrainingLogState(state)
          return answer
        },
      })
      await pass(state)
      expect([state.days, toasts()]).toEqual([[], []])
    },
  )

  test('a completion waits for the day’s sets, and takes over the backend’s closing', async () => {
    const requests = await backend({ '/complete_day': ok({ ...closedTiming(), reopenPendingDrillIds: [5] }) })
    const state = logWith(detailedDay())
    logSet(state, 'day-1')
    await apiCompleteDay(state, { dayId: 'day-1' })
    await pass(state)
    expect(requests).toEqual([])
    state.pendingExerciseMutations = [{ ...addEntry('a'), state: 'acknowledged_awaiting_projection' }]
    await pass(state)
    expect([dayQueueOf(state), state.days[0]?.reopenPendingDrillIds]).toEqual([[], [5]])
  })

  test('a clean-up sends its flag, after the deletes that emptied the day', async () => {
    const requests = await backend({ '/delete_day': [200, { ok: true }] })
    const state = logWith(detailedDay(closedTiming()))
    state.pendingExerciseMutations = [deleteEntry('set-1')]
    await deleteDayIfEmpty(state, 'day-1')
    await pass(state)
    expect([requests.length, state.pendingExerciseMutations.length]).toEqual([0, 1])
    state.pendingExerciseMutations = []
    await pass(state)
    expect(requests).toMatchObject([{ body: { dayId: 'day-1', onlyIfEmpty: true } }])
    expect(dayQueueOf(state)).toEqual([])
  })
})

describe('a create', () => {
  test('confirmed under another id moves the workout and all that is queued for it', async () => {
    const requests = await backend({ '/add_day': ok({ day: dayCopy({ dayId: '812', revision: 4 }) }) })
    const state = logWithNewDay()
    logSet(state, 'new')
    await apiUpdateDay(state, { dayId: 'new', note: 'Heavy' })
    await pass(state)
    expect(requests).toHaveLength(1)
    expect(state.days).toMatchObject([
      { dayId: '812', note: 'Heavy', startedAt: daySet().registered, exercises: [{ dayId: '812' }] },
    ])
    expect(state.pendingDayMutations).toMatchObject([
      { attemptCount: 0, payload: { dayId: '812', expectedRevision: 4 } },
    ])
    expect(state.pendingExerciseMutations).toMatchObject([{ payload: { dayId: '812' } }])
  })

  test.each<[string, Answers]>([
    ['by its answer', { '/add_day': ok({ day: dayCopy({ dayId: 'new', revision: 4 }) }) }],
    [
      'as the live draft that the backend holds',
      {
        '/add_day': [409, { code: 'live_day_draft_exists', draftDayId: 'new' }],
        '/fetch_day': [200, { day: dayCopy({ dayId: 'new', revision: 4 }) }],
      },
    ],
  ])('confirmed %s stays queued until the disk knows, or a kill would cost the new workout', async (_, answers) => {
    await backend(answers)
    const state = logWithNewDay()
    const saves: unknown[] = []
    const saveReplica = async () => saves.push([state.days[0]?.revision, dayQueueOf(state)])
    await retryPendingDayMutations(state, 't', { saveReplica })
    expect(saves.at(-1)).toEqual([4, ['create new']])
    expect(dayQueueOf(state)).toEqual([])
  })

  test('confirmed under another id has the workout deleted there when it was deleted here meanwhile', async () => {
    const state = logWithNewDay()
    const requests = await backend({
      async '/add_day'() {
        await apiDeleteDay(state, 'new')
        return ok({ day: dayCopy({ dayId: '812' }) })
      },
      '/delete_day': ok(),
    })
    await pass(state)
    await pass(state)
    expect(state.days).toEqual([])
    expect(requests).toMatchObject([{ path: '/add_day' }, { path: '/delete_day', body: { dayId: '812' } }])
  })

  test('of a program session sends the day’s own session, and completes the day that the backend names', async () => {
    const activeProgramSession = runningSession('new', { label: 'As trained' })
    const sourceCompletedAt = '2026-03-09T11:00:00.000Z'
    const day = dayCopy({ dayId: 'new', activeProgramSession })
    const requests = await backend({
      '/start_program_session': ok({ day, completedSourceDayId: 'day-1', sourceCompletedAt }),
    })
    const state = logWith(detailedDay({ ...closedTiming(), activeProgramSession: runningSession('day-1') }))
    queuePendingProgramDayCreate(state, createPayload('new', { activeProgramSession }), programStart('new'))
    await pass(state)
    expect(requests).toMatchObject([{ body: { activeProgramSession } }])
    expect(state.dayById.get('day-1')?.activeProgramSession?.completedAt).toBe(sourceCompletedAt)
  })

  test.each<[string, Answer, boolean]>([
    ['without sets', [409, { code: 'live_day_draft_exists' }], false],
    ['that was deleted elsewhere', [404, { code: 'day_not_found' }], true],
  ])('refused for a workout %s takes that and all its changes along, with one toast', async (_, answer, hasSet) => {
    await backend({ '/add_day': answer })
    const state = logWithNewDay()
    if (hasSet) logSet(state, 'new')
    await apiCompleteDay(state, { dayId: 'new' })
    await pass(state)
    expect([state.days, state.pendingDayMutations, state.pendingExerciseMutations]).toEqual([[], [], []])
    expect(toasts()).toEqual(['Could not save right now.'])
  })
})

describe('a create that meets the backend’s live draft', () => {
  const conflict: Answer = [409, { code: 'live_day_draft_exists', draftDayId: 'day-1' }]
  const draft: Answer = [200, { day: dayCopy() }]

  test('gives way while it has no sets', async () => {
    await backend({ '/add_day': conflict, '/fetch_day': draft })
    const conflicts = recordEvents(liveDayDraftConflictEvent)
    const state = logWithNewDay()
    await pass(state)
    expect([heldDayIds(state), dayQueueOf(state), conflicts.length]).toEqual([['day-1'], [], 1])
  })

  test.each<[string, Answer, string]>([
    ['displaces an empty one', [200, { day: dayCopy({ detailLoaded: true }) }], 'new'],
    ['gives way to another plan', [200, { day: dayCopy({ detailLoaded: true, pendingDrillIds: [2] }) }], 'day-1'],
    ['waits for one that cannot be read', [503, {}], 'new'],
  ])('with a plan and no sets %s', async (_, read, kept) => {
    const answers: Answers = { '/add_day': conflict, '/fetch_day': read, '/delete_day': ok() }
    await backend(answers)
    const state = logWith()
    queuePendingDayCreate(state, createPayload('new', { pendingDrillIds: [1] }))
    await pass(state)
    answers['/add_day'] = ok({ day: dayCopy({ dayId: 'new', pendingDrillIds: [1] }) })
    await pass(state, true)
    await pass(state, true)
    expect([heldDayIds(state), dayQueueOf(state)]).toEqual([[kept], []])
  })

  test('leaves its notes to the workout that it gives way to', async () => {
    const noted = { detailLoaded: true, pendingDrillIds: [2], note: 'Slept badly' }
    const requests = await backend({ '/add_day': conflict, '/fetch_day': [200, { day: dayCopy(noted) }] })
    const state = logWithNewDay()
    await apiUpdateDay(state, { dayId: 'new', note: 'Sore', drillNotes: { 1: 'Low bench' } })
    await pass(state)
    await pass(state)
    const update = { dayId: 'day-1', note: 'Slept badly\nSore\nLow bench' }
    expect([state.days, requests.at(-1)]).toMatchObject([[update], { path: '/update_day', body: update }])
  })

  test.each(['read', 'stored'])('displaces a draft once its notes are %s', async (step) => {
    const noted: Answer = [200, { day: dayCopy({ note: 'Sore', drillNotes: { 1: 'Low bench' } }) }]
    let mendStorage = () => {}
    const answers: Answers = {
      '/add_day': conflict,
      '/fetch_day': () => {
        if (step === 'read') return [503, {}]
        mendStorage = failLargeCache('put')
        return noted
      },
    }
    await backend(answers)
    const state = logWithNewDay()
    logSet(state, 'new')
    // As if the app had died after an earlier try.
    await apiUpdateDay(state, { dayId: 'new', note: 'Sore' })
    await pass(state).catch(() => {})
    mendStorage()
    answers['/fetch_day'] = noted
    await pass(state, true)
    expect(state.days).toMatchObject([{ dayId: 'new', note: 'Sore\nLow bench' }])
  })

  test('displaces a draft that no other try could read', async () => {
    await backend({ '/add_day': conflict, '/fetch_day': [200, { day: dayCopy({ ownWeight: 0 }) }] })
    const state = logWithNewDay()
    logSet(state, 'new')
    await pass(state)
    expect(dayQueueOf(state)).toContain('delete day-1')
  })

  test.each(['before', 'while the draft is read'])('displaces the draft when a set is logged %s', async (moment) => {
    const state = logWithNewDay()
    if (moment === 'before') logSet(state, 'new')
    const answers: Answers = {
      '/add_day': conflict,
      '/delete_day': ok(),
      '/fetch_day': () => {
        logSet(state, 'new')
        return draft
      },
    }
    const requests = await backend(answers)
    await pass(state)
    answers['/add_day'] = ok({ day: dayCopy({ dayId: 'new' }) })
    await pass(state)
    await pass(state)
    // With a note from after the read, the backend keeps it.
    const deletion = { dayId: 'day-1', onlyIfEmpty: true, expectedRevision: 1 }
    expect(requests.slice(-2)).toMatchObject([{ body: deletion }, { path: '/add_day' }])
    expect([heldDayIds(state), dayQueueOf(state), state.exercisesFullCount]).toEqual([['new'], [], 1])
  })

  test('displaces the draft while the first set is being typed', async () => {
    const answers: Answers = { '/add_day': conflict, '/fetch_day': draft, '/delete_day': ok() }
    await backend(answers)
    const state = logWith()
    queuePendingDayCreate(state, createPayload('new', { pendingDrillIds: [1] }))
    const typed = { draftId: 'first', confirmedFields: ['load'], createdAt: '' }
    saveTypedRecord(`${typedSetsKeyPrefix}press`, { dayId: 'new', drillId: 1, drafts: [typed] })
    await pass(state)
    expect(heldDayIds(state)).toEqual(['new'])
  })

  test('starts as a past workout when it was made one', async () => {
    const answers: Answers = { '/add_day': conflict, '/fetch_day': draft, '/update_day': [503, {}] }
    const requests = await backend(answers)
    const state = logWithNewDay()
    await apiUpdateDay(state, { dayId: 'new', entryMode: 'historical', startedAt: daySet().registered, note: 'Sore' })
    await pass(state)
    answers['/add_day'] = ok({ day: dayCopy({ dayId: 'new', entryMode: 'historical' }) })
    await pass(state)
    expect(requests.slice(0, 2)).toMatchObject([{ body: { entryMode: 'live' } }, { body: { entryMode: 'historical' } }])
    expect(state.days).toMatchObject([{ dayId: 'new', note: 'Sore' }])
  })

  test('waits when the draft is an earlier workout whose sets are still queued here', async () => {
    const requests = await backend({ '/add_day': conflict })
    const state = logWith(detailedDay())
    logSet(state, 'day-1')
    queuePendingDayCreate(state, createPayload('new'))
    logSet(state, 'new')
    await pass(state)
    await pass(state, true)
    expect([requests.length, state.exercisesFullCount, dayQueueOf(state)]).toEqual([1, 2, ['create new']])
    state.pendingExerciseMutations = state.pendingExerciseMutations.slice(1)
    await pass(state)
    expect(requests[1]).toMatchObject({ path: '/add_day' })
  })
})

describe('an update', () => {
  async function logWithNote(): Promise<TrainingLogState> {
    const state = logWith(detailedDay())
    await apiUpdateDay(state, { dayId: 'day-1', note: 'Mine' })
    return state
  }

  test('answered while the user typed on is rebased, not cleared', async () => {
    const state = await logWithNote()
    await backend({
      '/update_day': () => apiUpdateDay(state, { dayId: 'day-1', note: 'Mine too' }).then(() => ok({ revision: 2 })),
    })
    await pass(state)
    expect(state.pendingDayMutations).toMatchObject([{ payload: { note: 'Mine too', expectedRevision: 2 } }])
    expect(state.days).toMatchObject([{ note: 'Mine too', revision: 2 }])
  })

  test('stays queued until the disk knows its revision, or an earlier answer could undo it after a kill', async () => {
    await backend({ '/update_day': ok({ revision: 2 }) })
    const state = await logWithNote()
    const saves: unknown[] = []
    const saveReplica = async () => saves.push([state.days[0]?.revision, dayQueueOf(state)])
    await retryPendingDayMutations(state, 't', { saveReplica })
    expect(saves.at(-1)).toEqual([2, ['update day-1']])
    expect(dayQueueOf(state)).toEqual([])
  })

  test.each<[string, Answer, number, number, number]>([
    ['a day that cannot be read', [503, {}], 5, 5, 0],
    ['a read that lags behind', [200, { day: dayCopy({ revision: 3, note: 'Theirs' }) }], 5, 5, 0],
    ['a read that is ahead', [200, { day: dayCopy({ revision: 7, note: 'Theirs' }) }], 5, 7, 0],
    ['a base that has not moved', [200, { day: dayCopy() }], 1, 1, 1],
  ])('in conflict, with %s', async (_, read, currentRevision, expectedRevision, attemptCount) => {
    await backend({ '/update_day': [412, { currentRevision }], '/fetch_day': read })
    const state = await logWithNote()
    const signals = recordEvents(pendingMutationQueuedEvent)
    await pass(state)
    expect(state.pendingDayMutations).toMatchObject([{ attemptCount, payload: { expectedRevision } }])
    expect([state.days[0]?.note, signals.length]).toEqual(['Mine', 1 - attemptCount])
  })

  test('in conflict, keeps what another phone noted on the other exercises', async () => {
    const theirs = dayCopy({ revision: 5, drillNotes: { 1: 'Old', 3: 'Theirs' } })
    const answers: Answers = { '/update_day': [412, { currentRevision: 5 }], '/fetch_day': [200, { day: theirs }] }
    const requests = await backend(answers)
    const state = logWith(detailedDay({ drillNotes: { 1: 'Old' } }))
    await apiUpdateDay(state, { dayId: 'day-1', drillNotes: {}, notedDrillIds: [1] })
    await apiUpdateDay(state, { dayId: 'day-1', drillNotes: { 2: 'Mine' }, notedDrillIds: [2] })
    await pass(state)
    expect(state.days[0]?.drillNotes).toEqual({ 2: 'Mine', 3: 'Theirs' })
    answers['/update_day'] = ok({ revision: 6 })
    await pass(state)
    expect(requests.at(-1)?.body).toMatchObject({ notedDrillIds: [1, 2], drillNotes: { 2: 'Mine' } })
  })

  test('refused for good gives way to the backend’s copy, and a later one still goes out', async () => {
    const answers: Answers = { '/fetch_day': [200, { day: dayCopy({ note: 'Theirs' }) }] }
    const requests = await backend(answers)
    const state = await logWithNote()
    await pass(state)
    await apiUpdateDay(state, { dayId: 'day-1', pendingDrillIds: [12] })
    answers['/update_day'] = () => (requests.length < 3 ? [422, {}] : ok({ revision: 2 }))
    await pass(state, true)
    expect(state.days).toMatchObject([{ note: 'Theirs', pendingDrillIds: [12] }])
    expect(requests.at(-1)?.body).toEqual(expect.not.objectContaining({ note: 'Mine' }))
    expect([dayQueueOf(state), toasts().length]).toEqual([[], 1])
  })

  test('refused for a day that another device has deleted says so, once, and lets the day go', async () => {
    await backend({ '/update_day': [404, {}], '/fetch_day': [404, {}] })
    const state = await logWithNote()
    showDayRemovedNotice()
    await pass(state)
    expect([state.days, dayQueueOf(state)]).toEqual([[], []])
    expect(toasts()).toEqual(['This was removed on another device and can no longer be changed.'])
    expect(useNotificationStore().notifications[0]?.occurrenceCount).toBe(1)
  })

  test('stays queued when its confirmed weighing cannot be stored', async () => {
    const bodyweightEntry = { id: 'w', metricKey: 'bodyweight', value: 80, measuredAt: '2026-03-10T10:00:00.000Z' }
    await backend({
      '/update_day': () => {
        failLargeCache('put')
        return ok({ revision: 2, bodyweightEntry })
      },
    })
    const state = await logWithNote()
    await pass(state)
    expect(dayQueueOf(state)).toEqual(['update day-1'])
    expect(console.warn).toHaveBeenCalledWith(
      expect.anything(),
      new Error('Bodyweight confirmation could not be stored locally'),
    )
  })
})
