/*
 * Tests the catalogue store from end to end: fetching, caching, restarts, the user's own drills
 * and changes of account. Only the network and the built-in texts are replaced, so the tests go
 * through the store's own reading, merging and storing. A typical one loads a catalogue with
 * `loadedStore`, changes the cache or the next answers, perhaps calls `restart` for an empty
 * memory over the same cache, and then looks at the store and at the requests made.
 */
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { isReactive, watch } from 'vue'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { clearLargeCacheEntry, listLargeCacheKeys, saveLargeCacheEntry } from '@/services/cache/large-cache'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import { rawCatalog, rawDrill, rawEquipmentCatalog } from './catalog.fixture'
import { useCatalogStore } from './catalog-store'

vi.mock('./exercise-texts', () => ({
  loadExerciseTexts: async () => ({ drills: { 1: { desc: 'Built in.' } }, groups: {}, labels: {} }),
}))

/**
 * Stands for an answer with status 304 in the lists given to `answerWith`.
 */
const unchanged = null
/**
 * The fixture's default equipment has no sled, so a drill on one needs a wider equipment
 * catalogue.
 */
const onSled = { equipmentDetails: [{ equipmentKey: 'sled', role: 'primary' }] }
const drillIds = () => useCatalogStore().drills.map((drill) => drill.id)

/** The backend gives these answers in turn; the list it returns fills with what it was asked. */
function answerWith(...answers: unknown[]): URL[] {
  const requests: URL[] = []
  vi.stubGlobal('fetch', async (url: string) => {
    requests.push(new URL(url))
    // The turn is taken when the request is made, not when the answer arrives. An answer may be a
    // promise, which lets a test delay it.
    const answer = await answers.shift()
    // A 304 response may not have a body, so it can't go through `Response.json`.
    return answer === unchanged ? new Response(null, { status: 304 }) : Response.json(answer)
  })
  return requests
}

/**
 * Goes through a real fetch, so the catalogue is in the cache afterwards as well as in memory.
 */
async function loadedStore(fields = {}) {
  answerWith(rawCatalog(fields))
  await useCatalogStore().fetchCatalog()
  return useCatalogStore()
}

/**
 * A new Pinia has empty stores, while the caches stay as they are.
 */
function restart() {
  setActivePinia(createPinia())
  return useCatalogStore()
}

// `fetchCatalog` logs its failures, which several tests provoke. The spy on warnings is also
// checked by one of them.
beforeEach(async () => {
  await clearLargeCacheEntry()
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})

// Also gives back `indexedDB`, which one test takes away.
afterEach(() => vi.unstubAllGlobals())

test('after a restart the catalogue comes from the cache, and its version is offered to the backend', async () => {
  await loadedStore()
  const store = restart()
  const requests = answerWith(unchanged)
  await store.ensureCatalogLoaded()
  expect(store.getDrillById(1)?.fulldesc).toBe('Sit down, stand up.')
  expect(isReactive(store.getDrillById(1))).toBe(false)
  // Both calls run at the same time and share one request. The first decides its version, so the
  // `force` of the second has no effect and "v1" is sent once. Loading from the cache added no
  // request of its own.
  expect(await Promise.all([store.fetchCatalog(), store.fetchCatalog(null, { force: true })])).toEqual([null, null])
  expect(requests.map((url) => url.searchParams.get('v'))).toEqual(['v1'])
})

test('a catalogue of the built-in source takes the built-in texts', async () => {
  // The payload brings no details, so the text can only be the built-in one.
  const store = await loadedStore({ catalogSourceHash: builtInCatalogSourceHash, systemDrillDetails: undefined })
  expect(store.getDrillById(1)?.fulldesc).toBe('Built in.')
})

test('a catalogue comes back from the cache as it was, and is not taken for another one', async () => {
  // Super categories have no normaliser, so even a field of unknown shape must come back
  // unchanged.
  const store = await loadedStore({ super_categories: [{ id: 5, unknown: [{}, null] }], drill_groups: [{ id: 3 }] })
  store.upsertDrill(rawDrill(7, { system: false, updatedAt: '2026-12-01T10:00:00.000Z' }), { detailed: true })
  await store.persistCatalogCache()
  const { drills } = store
  await store.rereadCatalogCache()
  // The same array and not just an equal one: a copy that matches what is held must not replace
  // it, or everything that watches the drills would run again.
  expect(store.drills).toBe(drills)
  const restarted = restart()
  await restarted.hydrateFromCacheAsync()
  expect(restarted.$state).toEqual(store.$state)

  // An emptied cache is no reason to unload the catalogue in memory.
  await clearLargeCacheEntry()
  await restarted.rereadCatalogCache()
  expect(restarted.isLoaded).toBe(true)
  expect(console.warn).not.toHaveBeenCalled()
})

/** As earlier builds stored the catalogue. */
const formerRecord = (fault = {}) => ({
  ...useCatalogStore().$state,
  cacheSchemaVersion: '2026-08-01-exercise-finder-metadata-1',
  ...fault,
})

test.each([
  ['of an older build', { cacheSchemaVersion: 'old' }],
  ['with stale time estimates', { drills: [rawDrill(1, { timeEstimateProfile: null })] }],
  ['with unknown equipment', { drills: [rawDrill(1, onSled)] }],
  ['with a broken drill', { drills: [{ id: 1 }] }],
])('a cached copy %s is thrown away', async (_, fault) => {
  // Fills the state that `formerRecord` copies. The faulty record then overwrites the good one in
  // the cache.
  await loadedStore()
  await saveLargeCacheEntry('catalog', formerRecord(fault))
  expect(await restart().hydrateFromCacheAsync()).toBe(false)
  // Nothing may reach the memory, and the entry itself must be gone, so that it isn't tried again
  // at the next start.
  expect([drillIds(), await listLargeCacheKeys()]).toEqual([[], []])
})

test("a copy of an earlier build is used, and the lifter's own equipment has weights of its own there too", async () => {
  const store = await loadedStore()
  const customEquipment = {
    label: 'Sandbag',
    modalityKey: 'free_weights',
    baseEquipmentKey: 'barbell',
    filterKey: 'bag',
  }
  // Normalising gives the drill its variant family, which the comparison at the end expects back.
  const ownDrill = store.upsertDrill(rawDrill(7, { system: false, customEquipment }))
  // Puts the own drill back to how older copies hold it, with no family. Reading must restore that
  // for drill 7 but leave drill 1 at null, as it has no custom equipment.
  const drills = [...store.drills.slice(0, 1), { ...ownDrill, variantFamilyId: null }]
  await saveLargeCacheEntry('catalog', formerRecord({ drills }))
  expect(await restart().hydrateFromCacheAsync()).toBe(true)
  expect(useCatalogStore().drills).toMatchObject([{ id: 1, variantFamilyId: null }, ownDrill])
})

test('a legacy copy moves to the large cache', async () => {
  await loadedStore()
  // Written while the loaded store is still active, because `formerRecord` copies its state.
  // Clearing the large cache then leaves the legacy copy as the only one.
  saveLocalCacheJson('catalog', formerRecord())
  await clearLargeCacheEntry()
  expect(await restart().hydrateFromCacheAsync()).toBe(true)
  expect([loadLocalCacheJson('catalog'), await listLargeCacheKeys()]).toEqual([null, ['catalog']])
})

test.each([
  ['Catalog source-1 is missing matching details for drill 2', { drills: [rawDrill(2)] }],
  ['Fetched catalog is missing equipment metadata', { drills: [rawDrill(1, onSled)] }],
])('"%s" leaves the held catalogue in use', async (message, fault) => {
  const store = await loadedStore()
  // The failing answer has a version of its own, so a store still at "v1" shows that no part of it
  // was installed.
  answerWith(rawCatalog({ ...fault, catalogVersion: 'v2' }))
  await expect(store.fetchCatalog()).rejects.toThrow(message)
  expect([store.isLoaded, store.catalogVersion]).toEqual([true, 'v1'])
})

test('"unchanged" with nothing held, and a catalogue that cannot be stored, are failures', async () => {
  // The first fetch gets "unchanged" while memory and cache are both empty; the second gets a good
  // catalogue.
  answerWith(unchanged, rawCatalog())
  await expect(useCatalogStore().fetchCatalog()).rejects.toThrow('no usable local catalog')
  // Without IndexedDB the catalogue can't be stored. It is installed before that, so drill 1 is in
  // use although the fetch failed.
  vi.stubGlobal('indexedDB', undefined)
  await expect(useCatalogStore().fetchCatalog()).rejects.toThrow('could not be persisted')
  expect(drillIds()).toEqual([1])
})

test('own drills survive a refresh, unless their equipment is gone', async () => {
  const store = await loadedStore({ equipmentCatalog: rawEquipmentCatalog('barbell', 'sled') })
  store.upsertDrill(rawDrill(7, { system: false, fulldesc: 'Mine' }), { detailed: true })
  store.upsertDrill(rawDrill(8, { system: false, ...onSled }), { detailed: true })
  // The second catalogue knows no sled, so drill 8 goes, along with its mark as detailed. Drill 7
  // is kept with both.
  await loadedStore()
  expect([drillIds(), store.detailedDrillIds]).toEqual([[1, 7], [7]])
})

test('details come as one new list, and never over a drill that has changed meanwhile', async () => {
  const store = await loadedStore()
  // Each key is the very record that `upsertDrill` put in the list, as details are matched by
  // identity.
  const copies = new Map(
    [7, 8].map((id) => [store.upsertDrill(rawDrill(id, { system: false })), rawDrill(id, { fulldesc: 'Stand up.' })]),
  )
  // Puts a new record in the place of drill 8, so its copy no longer finds the one it was made
  // for.
  store.upsertDrill(rawDrill(8, { system: false, baseLabelEn: 'Renamed' }))
  const noteList = vi.fn()
  // A synchronous watcher runs on every assignment. The default one would merge several into one
  // call and hide them.
  watch(() => store.drills, noteList, { flush: 'sync' })
  store.addDrillDetails(copies)
  expect(noteList).toHaveBeenCalledOnce()
  expect([7, 8].map((id) => store.hasDrillDetail(id))).toEqual([true, false])
  expect(store.getDrillById(8)?.baseLabelEn).toBe('Renamed')
})

test('answers for a former account change nothing and are not shared with the next', async () => {
  const store = useCatalogStore()
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve
  })
  const formerDrill = rawDrill(7, { system: false })
  // Both answers wait for the same arrival, so they are still on their way when the account
  // changes.
  const late = [rawCatalog({ drills: [formerDrill] }), { drill: formerDrill }].map((answer) =>
    arrival.then(() => answer),
  )
  const requests = answerWith(...late, rawCatalog())
  const former = Promise.all([store.fetchCatalog(), store.fetchDrill(7)])
  // Both requests must be out first, so that they belong to the former account and have taken the
  // two late answers.
  await expect.poll(() => requests.length).toBe(2)
  raiseAccountGeneration()
  store.$reset()
  // Ends while the former fetch is still waiting, which it could not do if it shared that one.
  await store.fetchCatalog()
  arrive()
  expect(await former).toEqual([null, null])
  expect(drillIds()).toEqual([1])
})

test('a drill is fetched once, with the catalogue when its equipment is new', async () => {
  const store = await loadedStore()
  const wider = rawCatalog({ equipmentCatalog: rawEquipmentCatalog('barbell', 'sled') })
  // The held equipment has no sled, so the answer for drill 7 calls for the wider catalogue as
  // well.
  const requests = answerWith({ drill: rawDrill(7, { system: false, ...onSled }) }, wider)
  // The two calls for 7 share a request, 1 is already held, and 0 and -1 give nothing without
  // asking the backend.
  const drills = await Promise.all([7, 7, 1, 0, -1].map((id) => store.fetchDrill(id)))
  await store.fetchDrill(7)
  expect(drills.map((drill) => drill?.id)).toEqual([7, 7, 1, undefined, undefined])
  expect(requests.map((url) => url.pathname)).toEqual(['/fetch_drill', '/fetch_catalog'])
})

test('a system drill of another source is taken from the renewed catalogue', async () => {
  const store = await loadedStore({ catalogSourceHash: null })
  // The answer names a source that the held catalogue doesn't have, so the catalogue is fetched
  // anew and its text wins over the one in the answer.
  answerWith({ drill: rawDrill(1, { fulldesc: 'From the answer' }), catalogSourceHash: 'source-1' }, rawCatalog())
  expect((await store.fetchDrill(1))?.fulldesc).toBe('Sit down, stand up.')
})
