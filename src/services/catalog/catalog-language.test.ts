/*
 * Tests how the catalogue store takes on the chosen drill language, with the language files mocked
 * and the backend replaced by a stubbed `fetch`. Before each test the store fetches a catalogue of
 * the built-in source, whose texts come from the files; the last test swaps in another source,
 * whose texts come with the backend's answer. A test then changes the language and polls the names
 * a lifter would see, because the store follows the change in a watcher and nothing returned can
 * be awaited. Held files let a test decide when a load ends.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import type { ExerciseTexts } from '@/domain/catalog/exercise-texts'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { drillBaseLabel, drillGroupLabel } from '@/domain/naming/drill-labels'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { clearLargeCacheEntry, loadLargeCacheEntry } from '@/services/cache/large-cache'
import { useAuthStore } from '../auth/auth-store'
import { useLanguageStore } from '../language/language-store'
import { rawCatalog, rawDrill } from './catalog.fixture'
import { useCatalogStore } from './catalog-store'
import { equipmentWordsOf } from './presentation/equipment-metadata'

/**
 * Each language has its own word, so the name shown also tells which file it came from.
 */
const squats = { en: 'Squat', no: 'Knebøy', de: 'Kniebeugen', pl: 'Przysiad' }
type Language = keyof typeof squats

/**
 * Hoisted because `vi.mock` factories are moved above the imports, where an ordinary constant
 * would not be initialised yet.
 */
const files = vi.hoisted(() => ({ arrivals: new Map<string, Promise<void>>(), read: [] as string[] }))

vi.mock('@/locales/exercise-texts/locales', () => ({ exerciseLocales: ['de', 'en', 'no', 'pl'] }))
vi.mock('./exercise-texts', () => ({
  async loadExerciseTexts(language: Language): Promise<ExerciseTexts> {
    // Noted before the wait, so that a file which is still held back already counts as read.
    files.read.push(language)
    // A language that nobody holds has no entry, and awaiting undefined goes on at once.
    await files.arrivals.get(language)
    return {
      drills: { 1: { baseLabel: squats[language], instructions: ['1', '2'] } },
      groups: { 5: { label: squats[language] } },
      labels: { equipment: { barbell: `${language} barbell` } },
    }
  },
}))

/**
 * The source hash is what sends the store to the files. The group has English and Norwegian names
 * only, so a German or Polish one can't come from here.
 */
const builtIn = {
  catalogSourceHash: builtInCatalogSourceHash,
  drills: [rawDrill(1, { groupId: 5, baseLabelEn: 'Squat' })],
  drill_groups: [{ id: 5, translations: { en: { label: 'Squat' }, no: { label: 'Knebøy' } } }],
  metadataLocales: { en: {}, no: {} },
}

/** What the lifter reads: the exercise, its family, and the equipment's words besides. */
function shownNames() {
  // Looks the records up anew on every call, since a change of language replaces them and a
  // restart replaces the store.
  const { getDrillById, getDrillGroupById } = useCatalogStore()
  const { drillLanguage } = useLanguageStore()
  return [drillBaseLabel(getDrillById(1), drillLanguage), drillGroupLabel(getDrillGroupById(5), drillLanguage)]
}

/** The backend gives this answer to every request; the list it returns fills with what it was asked. */
function answerWith(answer: object): string[] {
  const requests: string[] = []
  vi.stubGlobal('fetch', async (url: string) => {
    requests.push(new URL(url).pathname)
    return Response.json(answer)
  })
  return requests
}

/**
 * Keeps a language's file back until the returned function is called. Call it before choosing the
 * language, because the mock looks for the arrival when the load starts. The promise runs its
 * callback at once, so `arrive` is already the real one on return.
 */
function holdFile(language: Language): () => void {
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve
  })
  files.arrivals.set(language, arrival)
  return arrive
}

// The caches are emptied first, so that the fetch starts without a stored catalogue, and then it
// fills them again.
beforeEach(async () => {
  await clearLargeCacheEntry()
  localStorage.clear()
  files.arrivals.clear()
  answerWith(rawCatalog(builtIn))
  await useCatalogStore().fetchCatalog()
})

test('another drill language is in force without the backend, and after a restart without its file', async () => {
  // Replaces the stub of the set-up, so this list holds only requests made from here on. It must
  // still be empty at the end.
  const requests = answerWith({})
  // The lifter's own drill has no entry in the files, so its name has to outlast both changes of
  // language.
  useCatalogStore().upsertDrill(rawDrill(7, { system: false, baseLabelEn: 'My squat' }))
  // Two languages in a row, to show that the second pushes out the texts of the first.
  for (const language of ['pl', 'de'] as const) {
    useLanguageStore().setDrillLanguage(language)
    await expect.poll(shownNames).toEqual([squats[language], squats[language]])
  }
  expect(drillBaseLabel(useCatalogStore().getDrillById(7), 'de')).toBe('My squat')
  expect(equipmentWordsOf('barbell')).toEqual(['de barbell'])
  // English stays, as a stand-in, and no other language takes up room.
  expect(Object.keys(useCatalogStore().getDrillById(1)?.translations ?? {})).toEqual(['en', 'de'])
  // The names change before the copy is stored, so a restart without this wait could read the
  // former copy.
  await expect.poll(async () => JSON.stringify(await loadLargeCacheEntry('catalog'))).toContain('Kniebeugen')

  setActivePinia(createPinia())
  // Forgets the earlier reads, so that only those after the restart count.
  files.read.length = 0
  expect(await useCatalogStore().hydrateFromCacheAsync()).toBe(true)
  expect(shownNames()).toEqual(['Kniebeugen', 'Kniebeugen'])
  expect([files.read, requests]).toEqual([[], []])
})

test("the lifter's own variant is called as its exercise, also once it is renamed or read in detail", async () => {
  answerWith(rawCatalog({ ...builtIn, drill_groups: [{ ...builtIn.drill_groups[0], defaultBaseLabelEn: 'Squat' }] }))
  await useCatalogStore().fetchCatalog(null, { force: true })
  const { upsertDrill, addDrillDetails } = useCatalogStore()
  const paused = { modifierType: 'custom', renderStyle: 'parenthetical', labelEn: 'Paused', labelNo: 'Paused' }
  const sent = rawDrill(7, { system: false, groupId: 5, baseLabelEn: 'Squat', nameModifiers: [paused] })
  const own = upsertDrill(sent)
  // Asks for German explicitly, whatever language is in force, which is why it still serves after
  // the switch back to English.
  const germanName = () => groupedDisplayName(useCatalogStore().getDrillById(own.id) ?? own, 'de')
  useLanguageStore().setDrillLanguage('de')
  await expect.poll(germanName).toBe('Kniebeugen · Paused')
  upsertDrill({ ...useCatalogStore().getDrillById(own.id), nameModifiers: [{ ...paused, labelEn: 'Low' }] })
  expect(germanName()).toBe('Kniebeugen · Low')
  // `addDrillDetails` matches by object identity, so the key must be the record held right now and
  // not `own`, which the rename has replaced. The copy says "Paused" again, which shows that it
  // took the place of "Low".
  addDrillDetails(new Map([[useCatalogStore().getDrillById(own.id) ?? own, sent]]))
  expect(germanName()).toBe('Kniebeugen · Paused')
  // German is still at hand, so the way back reads nothing anew.
  useLanguageStore().setDrillLanguage('en')
  upsertDrill(sent)
  expect(germanName()).toBe('Kniebeugen · Paused')
})

test('the last choice wins, whichever file arrives first', async () => {
  const arrivals = [holdFile('pl'), holdFile('de')]
  const { setDrillLanguage } = useLanguageStore()
  setDrillLanguage('pl')
  // Wait until the Polish load is under way. Two choices in the same tick would reach the watcher
  // as one, and Polish would never be asked for.
  await expect.poll(() => files.read).toContain('pl')
  setDrillLanguage('de')
  await expect.poll(() => files.read).toContain('de')
  // German arrives first. Polish comes last, finds that its language is no longer the chosen one,
  // and is dropped.
  for (const arrive of arrivals.toReversed()) arrive()
  await expect.poll(shownNames).toEqual(['Kniebeugen', 'Kniebeugen'])
  await expect.poll(async () => JSON.stringify(await loadLargeCacheEntry('catalog'))).not.toContain('Przysiad')
})

// The fetch may still install Polish texts after German was chosen. Installing replaces the list
// of drills, which the language watcher follows too, so it notices the missing German and loads
// it.
test('a catalogue that was asked for in the former language takes on the new one', async () => {
  const arrive = holdFile('pl')
  useLanguageStore().setDrillLanguage('pl')
  const fetched = useCatalogStore().fetchCatalog(null, { force: true })
  await expect.poll(() => files.read).toContain('pl')
  useLanguageStore().setDrillLanguage('de')
  arrive()
  await fetched
  await expect.poll(shownNames).toEqual(['Kniebeugen', 'Kniebeugen'])
})

test('a file that arrives after a sign-out leaves nothing behind', async () => {
  const arrive = holdFile('pl')
  useLanguageStore().setDrillLanguage('pl')
  await expect.poll(() => files.read).toContain('pl')
  // The waiting load took its account generation before this, so it now counts as one of a former
  // account.
  raiseAccountGeneration()
  useCatalogStore().$reset()
  await clearLargeCacheEntry()
  arrive()
  // The expected result is that nothing happens, which can't be polled for, so the late load gets
  // a moment to do damage.
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect([useCatalogStore().drills, await loadLargeCacheEntry('catalog')]).toEqual([[], null])
})

test('texts of another source come from the backend, which is asked once for a language', async () => {
  // "Przysiady" differs from the file's "Przysiad", so seeing it proves that the text came from
  // the backend.
  const translations = { en: { baseLabel: 'Squat' }, pl: { baseLabel: 'Przysiady' } }
  const other = rawCatalog({
    ...builtIn,
    catalogSourceHash: 'other',
    systemDrillDetails: [{ id: '1', data: { translations } }],
  })
  answerWith(other)
  await useCatalogStore().fetchCatalog(null, { force: true })
  // Without a signed-in user the store doesn't ask the backend for the texts of another source.
  useAuthStore().credential = 'token'

  const requests = answerWith(other)
  useLanguageStore().setDrillLanguage('pl')
  expect(shownNames()[0]).toBe('Squat')
  // The next choice comes while the catalogue is still being stored.
  await expect.poll(() => shownNames()[0], { interval: 1 }).toBe('Przysiady')
  useLanguageStore().setDrillLanguage('de')
  // One request for Polish and one for German.
  await expect.poll(() => requests).toHaveLength(2)
  // A new list of drills sets off the watcher again. The answer had no German, so the name falls
  // back to English, and a count that stays at 2 shows that German isn't asked for a second time.
  useCatalogStore().upsertDrill(rawDrill(7, { system: false }))
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect([shownNames()[0], requests.length]).toEqual(['Squat', 2])
})
