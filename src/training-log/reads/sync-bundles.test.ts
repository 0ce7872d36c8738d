/*
 * Checks how the core and home parts of a sync bundle are reconciled with what the device already
 * holds. Each test builds a log state, adds queued changes or a day on screen where needed,
 * applies a bundle and compares the days, revision index and queues that result. A full home
 * replaces the list except for days that know more, while a delta changes only what it names. The
 * last test covers the order of days after a start from the cache.
 */
import { expect, test, vi } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayCopy, daySet, detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { useNotificationStore } from '@/services/notifications/notification-store'
import {
  heldDayIds,
  logWith,
  queuedCreateOf,
  queuedDeleteOf,
  queuedFavorites,
  routeTo,
} from '../store/training-log.fixture'
import { hydrateCachedDays } from './cached-days'
import { mergeFetchedDays } from './day-copies'
import { applyClientSyncCore, applyClientSyncHome } from './sync-bundles'

const withSet = (revision: number) => detailedDay({ revision, exercises: [daySet()] })
const summary = (revision: number) => summaryDay({ revision })
/**
 * Revision and number of sets together show whether a day was replaced, merged or stripped of its
 * sets.
 */
const outline = (day: TrainingDay) => `revision ${day.revision}, ${day.exercises.length} sets`

// Each row gives the held day, the days sent, the revision listed for day-1 (null lists nothing)
// and the days expected. In the fourth row the summary brings revision 6, while the set loaded at
// revision 5 stays until a newer read.
test.each<[string, TrainingDay, TrainingDay[], number | null, string[]]>([
  ['drops a summary that it does not send', summary(5), [], 5, []],
  ['keeps sets of the revision it names', withSet(5), [], 5, ['revision 5, 1 sets']],
  ['keeps them under its summary', withSet(5), [summary(5)], 5, ['revision 5, 1 sets']],
  ['keeps older sets until they are read again', withSet(5), [summary(6)], 6, ['revision 6, 1 sets']],
  ['does not set back a day that is ahead', withSet(7), [summary(5)], 5, ['revision 7, 1 sets']],
  ['drops a day that it no longer lists', withSet(5), [], null, []],
])('a full home %s', (_, held, days, listed, expected) => {
  const state = logWith(held)
  applyClientSyncHome(state, { days, offlineDayRevisions: listed ? { 'day-1': listed } : {} })
  expect(state.days.map(outline)).toEqual(expected)
  // The index never falls below the held day: listed at 5 but held at 7, the entry becomes 7. An
  // unlisted day gets no entry, even though it was held at 5.
  expect(state.offlineDayRevisions?.['day-1']).toBe(listed ? Math.max(listed, held.revision) : undefined)
})

test('a full home keeps an unsent day, and the sets of a day that it does not send', () => {
  const unsent = detailedDay({
    dayId: 'client_day_1',
    revision: 0,
    date: '2026-03-11',
    exercises: [daySet({ id: 'new', dayId: 'client_day_1' })],
  })
  const state = logWith(unsent, withSet(5))
  state.pendingDayMutations = [queuedCreateOf(unsent)]
  routeTo(state, 'day-1')
  // The index lists day-1 at 6 without sending it, so the copy at revision 5 is kept for its sets
  // and keeps its own revision.
  applyClientSyncHome(state, { days: [], offlineDayRevisions: { 'day-1': 6 }, hasMore: true })
  expect(state.days.map(outline)).toEqual(['revision 0, 1 sets', 'revision 5, 1 sets'])
  expect(state).toMatchObject({ hasFetchedDays: true, exercisesByDrill: null })
})

test.each([
  ['goes when the backend had confirmed it before', 5, []],
  ['stays when it was confirmed only while the home was on its way', 0, ['day-1']],
])('a day on screen that a full home does not list %s', (_, revisionWhenAsked, expected) => {
  const state = logWith(withSet(5))
  routeTo(state, 'day-1')
  // Revision 5 at the time of asking proves that the backend once had the day, so its absence
  // means a deletion. Revision 0 proves nothing, and the day on screen stays.
  applyClientSyncHome(state, { days: [], offlineDayRevisions: {} }, { shownWhenAsked: withSet(revisionWhenAsked) })
  expect(heldDayIds(state)).toEqual(expected)
})

test('a delta touches only the days it names, and queued changes stay on top', () => {
  const doomed = daySet({ id: 'doomed', dayId: 'deleted' })
  const state = logWith(
    summaryDay({ dayId: 'other' }),
    detailedDay({ dayId: 'deleted', exercises: [doomed] }),
    withSet(1),
  )
  state.offlineDayRevisions = { other: 1, deleted: 1, 'day-1': 1 }
  // One queued deletion belongs to the day that the delta removes and goes with it. The other is
  // laid over the new copy of day-1, which therefore shows revision 2 with no sets.
  state.pendingExerciseMutations = [queuedDeleteOf(doomed), queuedDeleteOf(daySet())]
  applyClientSyncHome(state, { days: [withSet(2)], deletedDayIds: ['deleted'] }, { delta: true })
  expect(state.days.map(outline)).toEqual(['revision 1, 0 sets', 'revision 2, 0 sets'])
  expect(state.offlineDayRevisions).toEqual({ other: 1, 'day-1': 2 })
  expect(state).toMatchObject({ exercises: [], pendingExerciseMutations: [{ dayId: 'day-1' }] })
})

test('a broken day is told once and skipped, and its error goes when it arrives sound', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const state = logWith()
  // A function, so that both rounds get fresh objects and the second cannot profit from changes
  // made to the first.
  const brokenHome = () => ({
    days: [{ ...summary(1), ownWeight: { value: 1, unit: 'kg' } as const }, summaryDay({ dayId: 'sound' })],
  })
  applyClientSyncHome(state, brokenHome())
  applyClientSyncHome(state, brokenHome())
  expect(heldDayIds(state)).toEqual(['sound'])
  expect(state.dayLoadErrors).toMatchObject({ 'day-1': { reason: 'invalid_own_weight' } })
  expect(useNotificationStore().notifications).toMatchObject([{ type: 'error', occurrenceCount: 1 }])
  applyClientSyncHome(state, { days: [summary(2)] })
  expect(state.dayLoadErrors).toEqual({})
})

test('the core part leaves queued settings and notes as the device has them', () => {
  const state = logWith()
  const favorites = queuedFavorites([9])
  // Only favorites and the note of drill 1 are queued. Hidden drills therefore follow the backend,
  // and so does the note of drill 2.
  state.pinnedFavoriteDrillIds = [9]
  state.pendingSettingsMutations = [favorites, { ...favorites, kind: 'drillNote', drillId: 1, note: 'Mine' }]
  const drillNotes = { 1: 'Old', 2: 'Theirs' }
  applyClientSyncCore(state, {
    favoriteDrillIds: [1],
    hiddenDrillIds: [2],
    neverSuggestDrillIds: [],
    drillNotes,
    userProfile: null,
  })
  expect(state).toMatchObject({
    pinnedFavoriteDrillIds: [9],
    hiddenDrillIds: [2],
    drillNotes: { 1: 'Mine', 2: 'Theirs' },
  })
})

test('a cold start keeps the cached order behind an unsent day, and the first merge sorts it', () => {
  const unsent = detailedDay({ dayId: 'client_day_1', date: '2026-03-01' })
  const state = logWith(unsent, summaryDay({ dayId: 'stale' }))
  state.pendingDayMutations = [queuedCreateOf(unsent)]
  hydrateCachedDays(state, [detailedDay({ dayId: '9' }), detailedDay({ dayId: '10' })])
  expect(heldDayIds(state)).toEqual(['client_day_1', '9', '10'])
  // Merging a single day sorts the whole list. Day 10 comes before day 9, which comparing the ids
  // as text, highest first, would turn round.
  mergeFetchedDays(state, [dayCopy({ dayId: '9' })])
  expect(heldDayIds(state)).toEqual(['10', '9', 'client_day_1'])
})
