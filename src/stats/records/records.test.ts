/*
 * Checks the records page from its stores up to the state it shows: which drills are listed and
 * found, which sets count as records, and when the backend is asked. The stores are filled
 * directly, and the composables run without a mounted component. Several tests set
 * `offlineDayRevisions` from null to an object, which moves the figures from what the backend sent
 * to what the logged days say. Network behaviour is driven through spies on `navigator.onLine` and
 * `ApiClient.fetchAll`.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { createApp, effectScope, nextTick } from 'vue'
import { buildTestDrill, testMuscleGroups } from '@/domain/catalog/catalog.fixture'
import type { RecordRow } from '@/domain/drill-insights/record-runtime'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { ApiClient } from '@/services/api/api-client'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useRecordsStore } from '@/services/records/records-store'
import { useDrillRecords } from '@/training-log/records/use-drill-records'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useFoundRecordRows, useRecordRows } from './use-record-rows'
import { useRecordsChoice } from './use-records-choice'
import { useRecordsLoading } from './use-records-loading'

const history = { historyDayCount: 3, historySetCount: 12 }
/**
 * Lifts built here differ only in `oneRm`, so that value alone ranks them. `drillId` stays 1 even
 * when a lift is filed under another drill: the key in `loadFromApi` is what names the drill.
 */
const lift = (oneRm: number): RecordRow => ({
  ...history,
  drillId: 1,
  dayId: 'day-1',
  date: '2026-03-10',
  reps: 5,
  weight: 50,
  oneRm,
})

beforeEach(() => {
  // Each drill gets a name in both languages, since the search must find it by either. With the
  // fixture's defaults the first three land in the push list; the pattern given to the squat puts
  // it in legs.
  const named = (id: number, en: string, no: string, fields = {}) =>
    buildTestDrill({ id, groupedDisplayNameEn: en, groupedDisplayNameNo: no, ...fields })
  const catalog = useCatalogStore()
  catalog.muscleGroups = testMuscleGroups
  catalog.drills = [
    named(1, 'Shoulder press', 'Skulderpress'),
    named(2, 'Bench press', 'Benkpress', { searchAliases: ['Flat press'] }),
    named(3, 'Incline press', 'Skråbenk'),
    named(4, 'Squat', 'Knebøy', { movementPattern: 'squat' }),
  ]
  // Vitest runs a function returned from `beforeEach` after the test, so no spy on the network,
  // the console or the API client reaches the next one.
  return () => void vi.restoreAllMocks()
})

test.each([
  ['push', '', [3, 2, 1]],
  ['push', ' benkpress ', [2]],
  ['push', 'flat', [2]],
  ['push', 'squat', []],
  ['legs', 'knebøy', [4]],
] as const)('the list "%s" searched for "%s"', (bucket, search, expected) => {
  // Six lifts, 60 down to 10, so that the cut to the best three shows: 60, 50 and 40 stay.
  const sixLifts = [6, 5, 4, 3, 2, 1].map((step) => lift(step * 10))
  // 9 is unknown to the catalogue, and 5 has no lift.
  useRecordsStore().loadFromApi({ 1: [lift(60)], 2: sixLifts, 3: [lift(90)], 4: [lift(99)], 5: [], 9: [lift(99)] })
  const rows = useRecordRows()
  // Drill 3 leads with 90. Drills 2 and 1 tie at 60, and the name puts the bench press before the
  // shoulder press. Searching push for "squat" finds nothing, because the search stays within the
  // chosen list.
  expect(useFoundRecordRows(() => rows.value, { bucket, search }).value.map(({ drill }) => drill.id)).toEqual(expected)
  expect(rows.value.find(({ drill }) => drill.id === 2)).toMatchObject({
    totalSets: 12,
    topLifts: [{ oneRm: 60 }, { oneRm: 50 }, { oneRm: 40 }],
  })
})

test('who has only trained legs is not shown an empty list first', () => {
  // `inject` needs an app context outside a component. No page is provided in it, so each call
  // starts a new choice instead of finding a remembered one.
  const openedWith = (...buckets: ('push' | 'pull' | 'legs')[]) =>
    createApp({}).runWithContext(() => useRecordsChoice(buckets.map((bucket) => ({ bucket }))).bucket)
  // With both lists filled, push wins although legs is passed first: the order of `recordBuckets`
  // decides, not the order of the rows.
  expect([openedWith('legs'), openedWith('legs', 'push')]).toEqual(['legs', 'push'])
})

test('a set that waits to be sent is in the list of a device that holds every day', () => {
  const log = useTrainingLogStore()
  const sets = [
    daySet({ repetitions: 5 }),
    daySet({ id: 'lighter', repetitions: 4 }),
    daySet({ id: 'warm-up', rir: 10 }),
  ]
  log.days = [detailedDay({ exercises: sets })]
  useRecordsStore().loadFromApi({ 1: [lift(60)] })
  const rows = useRecordRows()
  // Until the device holds the whole history, the backend's count of 12 stands and the three local
  // sets do not show.
  expect(rows.value[0]).toMatchObject({ totalSets: 12 })
  log.offlineDayRevisions = {}
  // All three sets count towards the total, but only the best of them is a lift: `toMatchObject`
  // also compares the length of an array, so a second lift would fail here.
  expect(rows.value).toMatchObject([{ totalSets: 3, topLifts: [{ dayId: 'day-1', reps: 5, weight: 50 }] }])
})

test('a set without a verdict is a record if no earlier day matches it', () => {
  const log = useTrainingLogStore()
  const earlier = daySet({ id: 'earlier', dayId: 'day-0', repetitions: 8 })
  // The default set beats the 8 repetitions of the earlier day, and 7 do not. The third is the
  // first set of its drill, and with nothing before it to beat it is no record.
  const [record, fewer, firstOfDrill] = [{}, { repetitions: 7 }, { drillId: 2 }].map((fields) => daySet(fields))
  log.offlineDayRevisions = {}
  log.days = [
    detailedDay({ exercises: [record, fewer, firstOfDrill] }),
    detailedDay({ dayId: 'day-0', date: '2026-03-01', exercises: [earlier] }),
  ]
  const { isRecord } = useDrillRecords()
  expect([record, fewer, firstOfDrill].map((set) => set && isRecord(set))).toEqual([true, false, false])
})

test('a verdict gives way once the workouts before the set have changed', () => {
  const log = useTrainingLogStore()
  // Each verdict contradicts the earlier day below: "missed" is denied a record although only one
  // repetition precedes it, and "outdone" holds one although an equal set does.
  const [missed, outdone] = [
    daySet({ id: 'missed', drillId: 1, personalRecord: false }),
    daySet({ id: 'outdone', drillId: 2, personalRecord: true }),
  ]
  const earlier = [
    daySet({ id: 'corrected', dayId: 'day-0', drillId: 1, repetitions: 1 }),
    daySet({ id: 'written-down', dayId: 'day-0', drillId: 2 }),
  ]
  log.days = [
    detailedDay({ exercises: [missed, outdone] }),
    detailedDay({ dayId: 'day-0', date: '2026-03-01', exercises: earlier }),
  ]
  const { isRecord } = useDrillRecords()
  // With the revisions still unset, the stored verdicts are taken as they are.
  expect([missed, outdone].map(isRecord)).toEqual([false, true])
  log.offlineDayRevisions = {}
  // Now the days themselves decide, and both answers flip. Equalling an earlier set is not enough
  // for a record.
  expect([missed, outdone].map(isRecord)).toEqual([true, false])
})

/** The page as it stands, with a phone whose network can be cut. */
function openPage() {
  const connection = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true)
  const scope = effectScope()
  // Stopping the scope ends the watcher of `useRecordsLoading`; otherwise a page from one test
  // would still react to the network events of the next.
  onTestFinished(() => scope.stop())
  const state = scope.run(() => {
    const rows = useRecordRows()
    return useRecordsLoading(() => rows.value.length > 0)
  })
  const setOnline = (isOnline: boolean) => {
    // The value changes before the event goes out, so a listener that reads `navigator.onLine`
    // finds the new state. The returned tick gives watchers time to run.
    connection.mockReturnValue(isOnline)
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
    return nextTick()
  }
  return { read: () => state?.value, setOnline }
}

test('a failed request is owned up to, and repeated when the network returns', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  // Only the first request is rejected; the answer for the second is set further down, before the
  // network returns.
  const request = vi.spyOn(ApiClient, 'fetchAll').mockRejectedValueOnce(new Error('503'))
  useAuthStore().credential = 'token'
  const { read, setOnline } = openPage()
  expect(read()).toBe('loading')
  await vi.waitFor(() => expect(read()).toBe('unavailable'))
  // Going offline turns the watched credential into an empty string, so coming back is a change
  // and starts a new load. Without this step the watcher would see the same token and stay quiet.
  await setOnline(false)
  request.mockResolvedValue({ drill_records: { 1: [lift(60)] } })
  await setOnline(true)
  await vi.waitFor(() => expect(read()).toBe('held'))
})

test('an empty list is asked for anew on each visit, and one that holds something is not', async () => {
  const request = vi.spyOn(ApiClient, 'fetchAll').mockResolvedValue({ drill_records: {} })
  useAuthStore().credential = 'token'
  const records = useRecordsStore()
  // The store now counts as loaded but has no rows, which is the case where the page must ask
  // again before it may say "none".
  records.loadFromApi({})
  const { read } = openPage()
  expect(read()).toBe('loading')
  await vi.waitFor(() => expect(read()).toBe('none'))
  records.loadFromApi({ 1: [lift(60)] })
  expect(openPage().read()).toBe('held')
  // The one request belongs to the first visit. The second page found rows in a loaded store and
  // sent nothing.
  expect(request).toHaveBeenCalledTimes(1)
})
