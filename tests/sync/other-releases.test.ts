/*
 * Checks that what the phone has stored survives a change of release in either direction. One test
 * writes entries as an earlier release stored them, the others stamp current entries with a later
 * cacheSchemaVersion, and the app is then opened offline so that only stored data can fill it.
 * Entries of a later form must stay untouched until a sync has brought the backend's data, and
 * only then may they be replaced. Sets and exercises added in between have to survive that wait.
 */
import { expect, test } from 'vitest'
import { toRecordColumns } from '@/domain/basics/to-record-columns'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { loadLargeCacheEntry, saveLargeCacheEntry, writeLargeCacheBatch } from '@/services/cache/large-cache'
import { ownDrillDraft } from '../backend/account.fixture'
import { bench, setPayload } from '../backend/training.fixture'
import { newPhone, startGym, syncUntilSettled } from './device.fixture'

/** As days were stored while each still held the backend's figures. */
const withFigures = (days: readonly TrainingDay[]) =>
  JSON.stringify(
    toRecordColumns(
      days.map((day) => ({
        ...day,
        v2Weekly: { bryst: { weeklySetEquivalent: 3 } },
        drillProgress: [{ drillId: bench, todayHSS: 10 }],
        daySummary: { metrics: [{ key: 'total_load_kg', value: 800 }], topDrills: [] },
      })),
    ),
  )

test('days that were stored with their figures come back without them, and are bound so once for all', async () => {
  const gym = await startGym()
  for (let day = 1; day <= 12; day++) await gym.trainElsewhere(day, day)
  const before = await gym.openSynced()
  for (const { dayId } of before.log.days) await before.log.apiCompleteDay({ dayId, reason: 'inactive_timeout' })
  await syncUntilSettled(before)
  const days = before.log.days
  const [record, volumeKey] = [await loadLargeCacheEntry('training'), 'training-days:000001:d2:1']
  // The days run from newest to oldest, so the first ten, d12 to d3, get an entry each, and
  // slice(10) puts d2 and d1 together into the volume.
  const entries = new Map(days.slice(0, 10).map((day) => [`training-day:${day.dayId}`, withFigures([day])]))
  entries.set(volumeKey, withFigures(days.slice(10)))
  entries.set('training', JSON.stringify({ ...Object(record), cacheSchemaVersion: '2026-12-27-days-in-columns-10' }))
  await writeLargeCacheBatch(entries, ['training-day:d2', 'training-day:d1'])

  gym.setOnline(false)
  const { log, cache } = await gym.openTab()
  // The one figure that stays is the load: total_load_kg of 800 in the summary has to read back as
  // a totalLoadKg of 800 in cardMetrics.
  const withLoad = days.map((day) => ({ ...day, cardMetrics: { ...day.cardMetrics, totalLoadKg: 800 } }))
  expect(log.days).toEqual(withLoad)
  await cache.bindOlderDays()
  // One volume and one single day stand for both ways of storing. The tab opened afterwards shows
  // that the load outlives the summary it came from.
  for (const key of [volumeKey, 'training-day:d12'])
    expect(await loadLargeCacheEntry(key)).not.toHaveProperty('model.daySummary')
  expect((await gym.openTab()).log.days).toEqual(withLoad)
})

test.each<[string, object, string[]]>([
  ['this release can read', {}, ['d3: 7', 'd2: 6', 'd1: 5']],
  ['has days of its own form only', { leadingDayIds: { columns: [] } }, ['d3: 7', 'd2: 6', 'd1: 5']],
])(
  'a diary that a later release has stored, and %s, opens offline, takes sets and stays as it is',
  async (_, fields, diary) => {
    const gym = await startGym()
    for (let day = 1; day <= 2; day++) await gym.trainElsewhere(day, day + 4)
    const phone = newPhone()
    const later = await gym.openSynced(phone)
    await later.train(3, { repetitions: 7 })
    await later.cache.saveTrainingCache()
    // Rewrites an entry as the app has just stored it, with only the version and the given fields
    // changed, and returns what it wrote so that the test can compare the stored entry with it
    // later.
    const inLaterForm = async (key: string, changes: object) => {
      const record = {
        ...Object(await loadLargeCacheEntry(key)),
        cacheSchemaVersion: '2027-01-04-later-12',
        ...changes,
      }
      await saveLargeCacheEntry(key, record)
      return record
    }
    const records = [await inLaterForm('training', fields), await inLaterForm('catalog', {})]
    await later.kill()

    gym.setOnline(false)
    const app = await gym.open(phone)
    expect(app.diary()).toEqual(diary)
    expect(app.stores.catalogStore.getDrillById(bench)).not.toBeNull()
    await app.log.addExercise(setPayload(3, 2, { repetitions: 8 }))
    await app.cache.saveTrainingCache()
    await app.cache.bindOlderDays()
    await app.kill()

    const restarted = await gym.open(phone)
    expect(restarted.diary()).toEqual(['d3: 7 8', ...diary.slice(1)])
    // Neither the new set, nor the save, nor the binding may have touched these two entries, so
    // the set with 8 repetitions must have been kept elsewhere in storage.
    expect([await loadLargeCacheEntry('training'), await loadLargeCacheEntry('catalog')]).toEqual(records)

    // The backend gives everything anew, and only then this release stores it in its own form.
    gym.setOnline(true)
    expect(await restarted.sync()).toBe('synced')
    expect(await gym.repetitionsOnServer(3)).toEqual([7, 8])
    await restarted.kill()
    // Offline again, so that the diary and the profile can only come from what was stored after
    // the sync.
    gym.setOnline(false)
    const again = await gym.open(phone)
    expect(again.diary()).toEqual(['d3: 7 8', ...diary.slice(1)])
    expect(again.log.userProfile).not.toBeNull()
    const { cacheSchemaVersion } = Object(records[0])
    for (const key of ['training', 'catalog'])
      expect(await loadLargeCacheEntry(key)).not.toMatchObject({ cacheSchemaVersion })
  },
)

// An inner array would be spread into separate arguments, so each list is wrapped in an object,
// which also lets the title use $keys.
test.each([['catalog'], ['catalog', 'training']].map((keys) => ({ keys })))(
  'an own exercise goes out and stays, though a later release has stored $keys',
  async ({ keys }) => {
    const gym = await startGym()
    const phone = newPhone()
    const later = await gym.openSynced(phone)
    for (const key of keys) {
      const record = { ...Object(await loadLargeCacheEntry(key)), cacheSchemaVersion: '2027-01-04-later-12' }
      await saveLargeCacheEntry(key, record)
    }
    await later.kill()
    gym.setOnline(false)
    const app = await gym.open(phone)
    const own = await app.log.addNewDrill(ownDrillDraft)
    gym.setOnline(true)
    expect(await app.sync()).toBe('synced')
    expect(app.log.pendingDrillMutations).toEqual([])
    await app.kill()
    gym.setOnline(false)
    // The exercise is no longer pending and the backend is out of reach, so it must have been
    // stored with the catalog data itself.
    expect((await gym.open(phone)).stores.catalogStore.getDrillById(own?.id)).toMatchObject({
      label: own?.label,
      timeEstimateProfile: own?.timeEstimateProfile,
    })
  },
)
