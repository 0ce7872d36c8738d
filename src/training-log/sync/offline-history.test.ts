/*
 * Runs downloadOfflineHistory on thirty in-memory days and checks its batches, the days it merges
 * and its failures. The helper returns the promise beside live records that the callbacks go on
 * filling, so the tests await the result before they read them.
 */
import { expect, test } from 'vitest'
import { downloadOfflineHistory, type OfflineHistoryOptions } from './offline-history'

type Options = OfflineHistoryOptions<{ dayId: string }>

function downloadThirtyDays(changes: Partial<Options> = {}) {
  const held = new Set<string>()
  // The revision equals the one in the index, so only the unloaded detail makes a day stale.
  const shown = new Map(Array.from({ length: 30 }, (_, day) => [`d${day}`, { detailLoaded: false, revision: 1 }]))
  const seen = { held, shown, batchSizes: [] as number[], remaining: [] as number[] }
  const result = downloadOfflineHistory({
    index: Object.fromEntries(Array.from({ length: 30 }, (_, day) => [`d${day}`, 1])),
    getDay: (dayId) => shown.get(dayId),
    async fetchDays(dayIds) {
      seen.batchSizes.push(dayIds.length)
      return dayIds.map((dayId) => ({ dayId }))
    },
    mergeDays(days) {
      for (const { dayId } of days) {
        held.add(dayId)
        shown.set(dayId, { detailLoaded: true, revision: 1 })
      }
    },
    yieldToUi: async () => {},
    isProtected: () => false,
    isCurrent: () => true,
    persist: async () => true,
    progress: (count) => seen.remaining.push(count),
    ...changes,
  })
  return { ...seen, result }
}

test('downloads twelve days at a time', async () => {
  const { result, batchSizes, remaining } = downloadThirtyDays()
  await result
  expect([batchSizes, remaining]).toEqual([
    [12, 12, 6],
    [30, 18, 6, 0],
  ])
})

test('leaves a day alone that has, or during its download gets, unsent changes', async () => {
  const { result, batchSizes, held } = downloadThirtyDays({
    // Batches are cut before protected days are filtered out, so the first asks for 11. d1 is
    // asked for, then dropped before the merge: 30 - 2 = 28 held. Reading batchSizes here works
    // because the download awaits yieldToUi first.
    isProtected: (dayId): boolean => dayId === 'd0' || (dayId === 'd1' && batchSizes.length > 0),
  })
  await result
  expect([batchSizes, held.size]).toEqual([[11, 12, 6], 28])
})

test('leaves a day alone that is changed or deleted, and sent, during its download', async () => {
  const { result, held, shown } = downloadThirtyDays({
    async fetchDays(dayIds) {
      shown.delete('d0')
      // An equal but new object: the download compares by identity, so this counts as a change.
      if (dayIds.includes('d1')) shown.set('d1', { detailLoaded: false, revision: 1 })
      return dayIds.map((dayId) => ({ dayId }))
    },
  })
  await result
  expect([held.size, held.has('d0'), held.has('d1')]).toEqual([28, false, false])
})

// The repeated day still gives twelve entries and passes the length check; the comparison of ids
// rejects it.
test.each<[string, Partial<Options>, string]>([
  ['a missing day', { fetchDays: async (ids) => ids.slice(1).map((dayId) => ({ dayId })) }, 'did not contain'],
  ['a repeated day', { fetchDays: async (ids) => ids.map(() => ({ dayId: 'd0' })) }, 'did not contain'],
  ['a failed save', { persist: async () => false }, 'could not be saved'],
])('fails on %s', async (_, changes, message) => {
  await expect(downloadThirtyDays(changes).result).rejects.toThrow(message)
})
