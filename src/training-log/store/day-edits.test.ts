/*
 * Checks changes of held days on small logs: the list, the day map and the set indexes must agree
 * afterwards, untouched records must keep their identity, and a note must not count as history.
 * Later tests take a day through closing and reopening, and from a client id to the backend's id.
 * Each test builds its own state, mostly from the shared fixtures.
 */
import { expect, test } from 'vitest'
import { watch } from 'vue'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import { buildExerciseIndexes } from '@/domain/training-days/exercise-indexes'
import { readGlobalRevision } from '@/domain/training-days/record-revisions'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { learnDayId } from '@/services/day-ids'
import { rekeyClientDayId } from '../days/day-rekey'
import { addOlderCachedDays } from '../reads/cached-days'
import { applyDayCompletionPayload, applyDayReopenPayload } from './day-closing'
import { applyDayPatch, editDay, renumberDrillSetsForDay } from './day-edits'
import { dropDay, putDay } from './day-list'
import { getExercisesByDrillId, getPendingExerciseMutationsForDayDrill } from './set-lookups'
import { heldDayIds, logWith, queuedCreateOf, queuedDeleteOf, routeTo } from './training-log.fixture'
import type { TrainingLogState } from './training-log-state'

/**
 * Sets a and old share a drill on different days, while b has a drill of its own. So a change of
 * one day can be seen to leave the other day's entry in a shared drill list alone.
 */
function twoDays() {
  const older = { dayId: 'day-0', date: '2026-03-08' }
  return logWith(
    detailedDay({ exercises: [daySet({ id: 'a' }), daySet({ id: 'b', drillId: 2, setNumber: 2 })] }),
    detailedDay({ ...older, exercises: [daySet({ ...older, id: 'old' })] }),
  )
}

/**
 * Turns each list into a set, so that the order within a drill is not compared; an index that is
 * null counts as empty.
 */
const contentsOf = (index: ReadonlyMap<unknown, readonly object[]> | null) =>
  new Map([...(index ?? [])].map(([key, sets]) => [key, new Set(sets)]))

test.each<[string, (state: TrainingLogState) => unknown]>([
  [
    'a set is added',
    (state) =>
      editDay(state, 'day-0', (day) =>
        day.exercises.push(daySet({ id: 'c', dayId: 'day-0', date: '2026-03-08', setNumber: 5 })),
      ),
  ],
  [
    'a set moves to another drill',
    (state) => editDay(state, 'day-1', (day) => Object.assign(day.exercises[1] ?? {}, { drillId: 3 })),
  ],
  [
    'a set gets the backend’s id',
    (state) => editDay(state, 'day-1', (day) => Object.assign(day.exercises[0] ?? {}, { id: 'z' })),
  ],
  ['a day loses its sets', (state) => applyDayPatch(state, 'day-1', { exercises: [] })],
  [
    'a day is added',
    (state) => putDay(state, detailedDay({ dayId: 'day-2', exercises: [daySet({ id: 'c', dayId: 'day-2' })] })),
  ],
  ['a day is dropped', (state) => dropDay(state, 'day-1')],
])('the indexes hold what a rebuild would after %s', (_, change) => {
  const state = twoDays()
  change(state)
  // The rebuild starts from the changed days alone, so an entry that the step-by-step update left
  // behind or forgot shows up as a difference.
  const rebuilt = buildExerciseIndexes(state.days)
  expect(state.exercises).toEqual(rebuilt.allExercises)
  expect(state.exercisesByDayId).toEqual(rebuilt.byDayId)
  expect(contentsOf(state.exercisesByDrill)).toEqual(contentsOf(rebuilt.byDrill))
  expect(state.exercisesFullCount).toBe(rebuilt.totalExercises)
  expect([...state.dayById.keys()].sort()).toEqual(heldDayIds(state).sort())
})

test('what follows both the list and one of its days hears of a change once, when both have it', () => {
  const state = twoDays()
  const heard: boolean[] = []
  // The getter returns a new array each time, so the synchronous watcher reports every run of it.
  // A state in which only the list or only the map had the new record would add a false, and a
  // second announcement another entry.
  const held = () => [state.days.find(({ dayId }) => dayId === 'day-1'), state.dayById.get('day-1')]
  const stop = watch(held, ([listed, found]) => heard.push(listed === found), { flush: 'sync' })
  editDay(state, 'day-1', (day) => day.exercises.push(daySet({ id: 'c', setNumber: 3 })))
  stop()
  expect(heard).toEqual([true])
})

test('an edit changes no held record, and replaces only what it touched', () => {
  const state = twoDays()
  const [first, second] = state.days[0]?.exercises ?? []
  // Taken before the edit, to show below that the list of drill 1 is still the same array after a
  // set of drill 2 has changed.
  const otherDrill = getExercisesByDrillId(state, 1)
  const day = editDay(state, 'day-1', (draft) => Object.assign(draft.exercises[1] ?? {}, { repetitions: 3 }))
  // The edit worked on a copy: the record read beforehand still has its 10 repetitions, and only
  // the new one has 3.
  expect(second?.repetitions).toBe(10)
  expect(day?.exercises[0]).toBe(first)
  expect(getExercisesByDrillId(state, 1)).toBe(otherDrill)
  expect(getExercisesByDrillId(state, 2)).toMatchObject([{ repetitions: 3 }])
})

test('a day moves with its date; a patch leaves its detail alone; a note is no change of history', () => {
  const state = twoDays()
  // The move from the 8th to the 12th puts day-0 ahead of day-1. The patch's detailLoaded is
  // ignored, because applyDayPatch takes that field from the held day.
  applyDayPatch(state, 'day-0', { date: '2026-03-12', detailLoaded: false })
  expect(state.days).toMatchObject([{ dayId: 'day-0', detailLoaded: true }, { dayId: 'day-1' }])
  // Read after the change of date, so that only the patch of the note could still move it.
  const history = readGlobalRevision()
  applyDayPatch(state, 'day-0', { note: 'Heavy' }, { historyChanged: false })
  expect(readGlobalRevision()).toBe(history)
})

test('renumbering closes gaps and breaks ties by registration', () => {
  // Sets a and b both have number 3, and a was registered later. Number 2 is missing, so c stays
  // 1, b becomes 2 and a stays 3.
  const late = daySet({ id: 'a', setNumber: 3, registered: '2026-03-10T10:50:00.000Z' })
  const state = logWith(
    detailedDay({ exercises: [late, daySet({ id: 'b', setNumber: 3 }), daySet({ id: 'c', setNumber: 1 })] }),
  )
  renumberDrillSetsForDay(state, 'day-1', 1)
  expect(getExercisesByDrillId(state, 1).map((set) => `${set.id}${set.setNumber}`)).toEqual(['c1', 'b2', 'a3'])
})

test('completing parks the pending drills, a replay keeps the timing, and reopening brings them back', () => {
  const { startedAt, closedAt } = closedTiming()
  const state = logWith(detailedDay({ startedAt, endedAt: startedAt, pendingDrillIds: [12], exercises: [daySet()] }))
  const closed = applyDayCompletionPayload(state, { dayId: 'day-1', reason: 'manual', closedAt })
  expect(closed).toMatchObject({ closedAt, closedReason: 'manual', pendingDrillIds: [], reopenPendingDrillIds: [12] })
  // The replay carries a later closing time, which must not replace the first one. It also names
  // the parked drill, since the day's own pending list is empty by now.
  const replay = { dayId: 'day-1', reason: 'manual', closedAt: '2026-03-10T12:00:00.000Z' } as const
  expect(applyDayCompletionPayload(state, { ...replay, reopenPendingDrillIds: [12] })).toEqual(closed)
  const reopened = applyDayReopenPayload(state, { dayId: 'day-1', reopenedAt: '2026-03-10T12:30:00.000Z' })
  expect(reopened).toMatchObject({ closedAt: null, pendingDrillIds: [12], reopenPendingDrillIds: [] })
})

test('after re-keying nothing names the client id, and a held server copy is merged in', () => {
  const dayId = 'client_day_1_a'
  // The client id is also part of the set's instance id, so re-keying has to reach into that text
  // and not just the dayId fields.
  const kept = daySet({ dayId, sourceExerciseInstanceId: freeExerciseInstanceId(dayId, 1) })
  const local = detailedDay({ dayId, revision: 0, exercises: [kept] })
  // The server copy has a note but no loaded detail, so the merged day should take its note from
  // there and its set from the local day.
  const state = logWith(local, { ...detailedDay({ dayId: '812', note: 'From the server' }), detailLoaded: false })
  state.pendingDayMutations = [queuedCreateOf(local)]
  state.pendingExerciseMutations = [queuedDeleteOf(daySet({ id: 'gone', dayId, drillId: 12 }))]
  state.lastSetDayId = dayId
  routeTo(state, dayId)

  rekeyClientDayId(state, dayId, '812')

  expect(state.days).toMatchObject([
    { dayId: '812', note: 'From the server', exercises: [{ id: kept.id, dayId: '812' }] },
  ])
  // Searching the serialised days also finds the old id inside nested fields and longer ids.
  expect(JSON.stringify(state.days)).not.toContain(dayId)
  expect([...(state.exercisesByDayId?.keys() ?? [])]).toEqual(['812'])
  expect(state).toMatchObject({
    lastSetDayId: '812',
    routeContext: { dayId: '812' },
    pendingDayMutations: [{ dayId: '812' }],
  })
  // The day id is given as a number and the drill id as text, the reverse of how the entry holds
  // them, so the lookup must not depend on the type.
  expect(getPendingExerciseMutationsForDayDrill(state, 812, '12')).toHaveLength(1)
})

test('an older day that is cached under its first id joins the day that the backend has made of it', () => {
  const state = logWith(detailedDay({ dayId: '812', revision: 1 }))
  // The link between the two ids must be known before the cached day is added, or nothing would
  // tie it to 812.
  learnDayId('client_day_1_a', '812')
  addOlderCachedDays(state, [detailedDay({ dayId: 'client_day_1_a', revision: 0 })])
  expect(heldDayIds(state)).toEqual(['812'])
})
