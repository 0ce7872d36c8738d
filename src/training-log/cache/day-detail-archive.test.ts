/*
 * Checks the archive that keeps one entry for each detailed day and an index of their ids. The
 * tests save through one or more archives and read the result back from the storage, also after a
 * reset in mid-save and from index entries of other forms.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { touchRecordRevision } from '@/domain/days/record-revisions'
import { detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { clearLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { createDayDetailArchive, loadOfflineDayDetails } from './day-detail-archive'

const indexKey = 'training-active-day-detail'
const day = (dayId: string) => detailedDay({ dayId })
const archivedIds = async () => (await loadOfflineDayDetails()).map(({ dayId }) => dayId)

beforeEach(() => clearLargeCacheEntry())

test('writes only the days that differ, also one changed in place', async () => {
  const archive = createDayDetailArchive()
  const [kept, touched] = [day('kept'), day('touched')]
  await archive.save([kept, touched, day('equal'), day('edited')])
  // Set up after the first save, whose writes would otherwise be counted too. The index is put
  // last, after the days that differ.
  const put = vi.spyOn(IDBObjectStore.prototype, 'put')
  touched.note = 'Heavy'
  touchRecordRevision(touched)
  await archive.save([kept, touched, day('equal'), { ...day('edited'), note: 'Light' }])
  expect(put.mock.calls.map(([, key]) => key)).toEqual([
    'training-day-detail:touched',
    'training-day-detail:edited',
    indexKey,
  ])
  put.mockRestore()
})

test.each([
  [false, ['b']],
  [true, ['a', 'b']],
])('a day without its sets leaves the archive, unless other days are kept (%s)', async (keepsOtherDays, ids) => {
  await createDayDetailArchive().save([day('a')])
  // A second archive knows of `a` only through the stored index. The summary is filtered out
  // before the comparison, so `a` counts as gone unless `keepsOtherDays` carries it over.
  await createDayDetailArchive().save([summaryDay({ dayId: 'a' }), day('b')], { keepsOtherDays })
  expect(await archivedIds()).toEqual(ids)
})

test('a save that a reset overtakes writes nothing', async () => {
  const archive = createDayDetailArchive()
  // Not awaited: the save is still reading the index when the reset makes it outdated, so it stops
  // before it writes.
  const save = archive.save([day('a')])
  archive.reset()
  expect([await save, await archivedIds()]).toEqual([false, []])
})

test.each([
  [
    'the older form is migrated',
    { daysById: { a: day('a'), s: summaryDay({ dayId: 's' }) }, day: day('b') },
    ['a', 'b'],
  ],
  ['an unknown version is empty', { version: 2, dayIds: ['a'] }, []],
])('%s', async (_, stored, ids) => {
  await saveLargeCacheEntry(indexKey, stored)
  // The first read moves the older form into entries of their own, without the summary `s`; the
  // second has to find the same days through the new index.
  expect(await archivedIds()).toEqual(ids)
  expect(await archivedIds()).toEqual(ids)
})
