/*
 * Checks the archive of days against a storage in memory: what a save writes and deletes, and what
 * a later start reads back. Days are saved, some are bound into volumes behind the archive's back,
 * and a new archive then reloads them as a start would. The ids passed to a reload stand in for
 * the record that lists the days, so a test decides by them which days count as stored.
 */
import { IDBFactory } from 'fake-indexeddb'
import { beforeEach, expect, test, vi } from 'vitest'
import { touchRecordRevision } from '@/domain/training-days/record-revisions'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { listLargeCacheKeys, writeLargeCacheBatch } from '@/services/cache/large-cache'
import { rememberDeletion } from '@/services/deleted-records'
import { createDayArchive, type DayArchive } from './day-archive'
import { bindDays } from './day-entries'
import { findUnlistedDays } from './unlisted-days'

beforeEach(() => void vi.stubGlobal('indexedDB', new IDBFactory()))

const day = (dayId: string) => detailedDay({ dayId, exercises: [daySet({ id: `set-${dayId}`, dayId })] })
const idsOf = (days: readonly TrainingDay[]) => days.map(({ dayId }) => dayId)
const volumeKeys = async () => (await listLargeCacheKeys()).filter((key) => key.startsWith('training-days:'))

/**
 * The archive takes the days as saved only at `onStored`, so that comes after the batch.
 */
async function save(archive: DayArchive, days: readonly TrainingDay[]): Promise<void> {
  const write = archive.planWrite(days)
  await writeLargeCacheBatch(write.puts, write.deletes)
  write.onStored()
}

/** As the next start finds them. */
async function reload(days: readonly TrainingDay[], leadingCount = 1) {
  const archive = createDayArchive()
  const leading = await archive.loadLeading(idsOf(days).slice(0, leadingCount))
  // Has to precede both `markLoaded`, which passes over ids that the archive doesn't hold, and
  // `loadOlder`, which notes the spent volumes on the list of ids that it finds.
  archive.markStoredIds(idsOf(days))
  archive.markLoaded(leading)
  const older = await archive.loadOlder(idsOf(days).slice(leadingCount))
  archive.markLoaded(older)
  return { archive, loaded: [...leading, ...older] }
}

test('writes only the days that differ, also one changed in place, and deletes those no longer held', () => {
  const archive = createDayArchive()
  const [same, touched] = [day('same'), day('touched')]
  // Nothing reaches the storage here: `onStored` alone makes the plan the state that the next one
  // is compared with.
  archive.planWrite([same, touched, day('equal'), day('edited'), day('gone')]).onStored()
  touched.note = 'Heavy'
  touchRecordRevision(touched)
  const { puts, deletes } = archive.planWrite([same, touched, day('equal'), { ...day('edited'), note: 'Light' }])
  expect([...puts.keys()]).toEqual(['training-day:touched', 'training-day:edited'])
  expect(deletes).toEqual(['training-day:gone'])
})

test('bound days come back as they were last saved, wherever they lie, and without the deleted ones', async () => {
  const archive = createDayArchive()
  const days = Array.from({ length: 100 }, (_, place) => day(`d${place}`))
  await save(archive, days)
  await bindDays(idsOf(days), () => true)
  // Binding takes 48 days at a time from the end: d52 to d99, then d4 to d51. The four left are
  // fewer than 16 and keep their own entries, so 2 volumes and 4 entries make 6 keys.
  expect([(await volumeKeys()).length, (await listLargeCacheKeys()).length]).toEqual([2, 6])

  // d0 is dropped and d1 to d50 change. Those get own entries, while old copies of d4 to d50
  // remain in a volume.
  const changed = days.slice(1).map((held, place) => (place < 50 ? { ...held, note: 'Heavy' } : held))
  await save(archive, changed)
  expect((await reload(changed)).loaded).toEqual(changed)
  // Now d3 to d50 go into a third volume, which has to win over the older one that also holds most
  // of them.
  await bindDays(idsOf(changed), () => true)
  expect((await reload(changed)).loaded).toEqual(changed)
})

test('a bound day that leads again gets an entry of its own, and is never without a copy', async () => {
  const days = Array.from({ length: 17 }, (_, place) => day(`d${place}`))
  await save(createDayArchive(), days)
  // Sixteen days are just enough for a volume, so only d0 keeps its own entry.
  await bindDays(idsOf(days).slice(1), () => true)
  // d1 leads but lies in the volume. `markLoaded` leaves it unmarked, so the next save writes it
  // although it hasn't changed.
  const { archive, loaded } = await reload(days.slice(1))
  await save(archive, [...loaded])
  expect(await listLargeCacheKeys()).toContain('training-day:d1')
  await save((await reload(days.slice(1))).archive, days.slice(1, 2))
  expect((await reload(days.slice(1, 2))).loaded).toEqual(days.slice(1, 2))
})

test('a volume goes when all its days have changed', async () => {
  const days = Array.from({ length: 48 }, (_, place) => day(`d${place}`))
  await save(createDayArchive(), days)
  await bindDays(idsOf(days), () => true)
  const changed = days.map((held) => ({ ...held, note: 'Heavy' }))
  // A new archive doesn't know what is stored, so it writes all 48 days and deletes nothing. The
  // volume is left with outdated copies only.
  await save(createDayArchive(), changed)

  const { archive } = await reload(changed)
  // The reload found the volume spent, and this save deletes it along with the entry of d0.
  await save(archive, changed.slice(1))
  expect(await volumeKeys()).toHaveLength(0)
})

test('days that were to be written anew stay bound when the log is filled from the storage instead', async () => {
  const days = Array.from({ length: 48 }, (_, place) => day(`d${place}`))
  const archive = createDayArchive()
  await save(archive, days)
  await bindDays(idsOf(days), () => true)
  // `learnStoredIds` lists the volume as spent, for a save that writes every day anew.
  // `markStoredIds` has to clear that list again, or the save below would delete the only copies.
  archive.forget()
  await archive.learnStoredIds()
  archive.markStoredIds(idsOf(days))
  archive.markLoaded(days)
  await save(archive, days.slice(1))
  expect((await reload(days)).loaded).toEqual(days)
})

test('without the record that names them, all days but the deleted are found as they were last saved', async () => {
  const days = Array.from({ length: 20 }, (_, place) => day(`d${19 - place}`))
  await save(createDayArchive(), days)
  await bindDays(idsOf(days).slice(1), () => true)
  const { archive, loaded } = await reload(days)
  const changed = loaded
    .filter(({ dayId }) => dayId !== 'd7')
    .map((held, place) => (place < 5 ? { ...held, note: 'Heavy' } : held))
  // Deletes only the key of d7's own entry. Its copy stays in the volume, which other days still
  // need, so the remembered deletion has to keep it out.
  await save(archive, changed)
  await rememberDeletion('day', 'd7')
  expect(await findUnlistedDays()).toEqual(changed)
})
