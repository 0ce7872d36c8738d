/*
 * Runs the records store through its own calls: loading a raw map, merging into it, and fetching
 * with a stubbed `fetch`. The rankings are checked through the store too, so normalising and
 * sorting are covered along with it.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { useRecordsStore } from './records-store'

const row = (reps: number, weight: number, date = '2026-01-01') => ({ reps, weight, oneRm: weight + reps, date })

afterEach(() => vi.unstubAllGlobals())

test('the rows of a drill are ranked three ways', () => {
  const store = useRecordsStore()
  const fives = [60, 90, 70, 80, 50].map((weight) => row(5, weight))
  // The second row of 90 differs from the first only in its date, to bring about a full tie. The
  // row of 0 reps must get no list of its own.
  const rows = [...fives, row(5, 90, '2026-02-01'), { ...row(8, 40), historyDayCount: 3 }, row(0, 10)]
  store.loadFromApi({ 12: rows, 0: rows, '-3': rows, abc: rows })
  const runtime = store.getRuntime(12)
  expect(Object.keys(store.records)).toEqual(['12'])
  expect(Object.keys(runtime?.topByReps ?? {})).toEqual(['5', '8'])
  // Six rows have 5 reps and five are kept, so the 50 drops out.
  expect(runtime?.topByReps[5]?.map((record) => record.weight)).toEqual([90, 90, 80, 70, 60])
  expect(runtime?.topOneRm[0]).toMatchObject({ drillId: 12, date: '2026-02-01' })
  expect(runtime?.topRepetitions[0]?.reps).toBe(8)
  expect(runtime).toMatchObject({ historyDayCount: 3, hasMinimumHistory: true })
})

test('a merge touches only the drills it names', () => {
  const store = useRecordsStore()
  store.loadFromApi({ 1: [row(5, 50)], 2: [row(5, 60)] })
  const untouched = store.getRuntime(2)
  store.mergeRecords({ 1: [] })
  expect(store.getRuntime(1)).toBeNull()
  // The same object, not just an equal one: the merge keeps the row list of drill 2, and the
  // runtime is cached by that list.
  expect(store.getRuntime(2)).toBe(untouched)
})

test('callers share one request, but never across accounts', async () => {
  const store = useRecordsStore()
  const fetch = vi.fn(async (_: unknown, { headers }: RequestInit) => {
    const isFormer = new Headers(headers).get('Authorization')?.endsWith('former')
    return Response.json({ favorite_drill_ids: [], drill_records: { [isFormer ? 1 : 2]: [row(5, 50)] } })
  })
  vi.stubGlobal('fetch', fetch)
  const former = store.ensureLoaded('former')
  // Raised while the first request is under way, so its reply for drill 1 must not reach the
  // store.
  raiseAccountGeneration()
  await former
  expect([store.records, store.hasLoaded]).toEqual([{}, false])
  await Promise.all([store.ensureLoaded(''), store.ensureLoaded('next'), store.ensureLoaded('next')])
  await store.ensureLoaded('next')
  expect(Object.keys(store.records)).toEqual(['2'])
  // One call for `former` and one that both `next` calls share. The empty credential asks for
  // nothing, and the last call finds the records loaded.
  expect(fetch).toHaveBeenCalledTimes(2)
})
