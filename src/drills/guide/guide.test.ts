/*
 * Tests the guide through its address: each test opens a query string, then reads what the
 * composables make of it. openGuide fills the catalogue store before it navigates, and sets up the
 * guide, the browse state and the finder within one app so that they share one route. Their values
 * are computed, so a test can change a store afterwards and read the new result without opening
 * the guide again.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useFinder } from '../finder/use-finder'
import { guideViewTitle } from './browse/guide-headings'
import { useGuideBrowse } from './browse/use-guide-browse'
import { installSystemCatalogue } from './guide.fixture'
import { useGuideMaterial } from './use-guide-material'
import { useGuideRoute } from './use-guide-route'

async function openGuide(query = '') {
  const catalog = installSystemCatalogue()
  const app = await openAt(`/training/exercise-guide?${query}`)
  return app.setUp(() => {
    const material = useGuideMaterial()
    const guide = useGuideRoute()
    const browse = useGuideBrowse(material, () => guide.place.value)
    const shown = () => browse.groupSections.value.flatMap(({ entries }) => entries)
    return { app, catalog, guide, browse, shown, finder: useFinder(material, guide) }
  })
}

test.each([
  ['guideView=nonsense&guideFilter=3&exerciseGuideGroup=x', 'start', []],
  ['guideView=search', 'nothing', ['Search']],
  ['guideView=muscle&guideFilter=chest', 'options', ['Muscle group']],
  ['guideView=movement&guideFilter=wiggle', 'options', ['Movement']],
  ['guideView=equipment&guideFilter=anvil', 'groups', ['Equipment']],
  ['guideView=bodyPosition&guideFilter=bench&guideFilter=upright', 'groups', ['Body position', 'On a bench']],
])('%s shows %s', async (query, content, crumbs) => {
  // An unknown filter falls back to the page of its view, with no crumb of its own. The repeated
  // guideFilter reaches the route as an array, and the crumb expected is that of bench, its first
  // value.
  const { browse } = await openGuide(query)
  expect(browse.content.value).toBe(content)
  expect(browse.crumbs.value.slice(1).map(({ label }) => label)).toEqual(crumbs)
})

test.each(['strength', 'conditioning'] as const)(
  'the page of all %s exercises heads them with its own name',
  async (view) => {
    const { browse } = await openGuide(`guideView=${view}`)
    expect(browse.groupSections.value.map(({ label }) => label)).toEqual([guideViewTitle(view)])
  },
)

test.each([
  ['needs both words', 'zebra+stripes', 1],
  ['is not content with one', 'zebra+spots', 0],
  ['for equipment looks at names alone', 'kettlebell', 0],
])('a search %s', async (_, search, count) => {
  const { catalog, shown } = await openGuide(`guideSearch=${search}`)
  const translations = { en: { label: 'Zebra', desc: 'Stripes, but no kettlebell' } }
  // With a single drill left, a match can give one entry at most, although all groups get the same
  // words. The arrays are replaced and not edited, since the payload behind them is shared by the
  // tests.
  const bench = catalog.drills.filter(({ key }) => key === 'barbell_bench_press')
  catalog.drills = bench
  catalog.drillGroups = catalog.drillGroups.map((group) => ({ ...group, translations }))
  expect(shown()).toHaveLength(count)
})

test('an archived exercise leaves the guide and the finder until it is restored', async () => {
  const { catalog, shown, finder } = await openGuide('guideView=equipment&guideFilter=barbell')
  const id = catalog.drills.find(({ key }) => key === 'barbell_bench_press')?.id ?? 0
  // Two answers, the guide's first and the finder's second, so one comparison shows that both
  // follow the same hidden ids.
  const presence = () =>
    [shown().flatMap(({ drills }) => drills), finder.candidates.value].map((drills) =>
      drills.some((drill) => drill.id === id),
    )
  const log = useTrainingLogStore()
  log.hiddenDrillIds = [id]
  expect(presence()).toEqual([false, false])
  log.hiddenDrillIds = []
  expect(presence()).toEqual([true, true])
})

test.each([
  ['guideView=muscle&guideFilter=3&exerciseGuideGroup=9', '/training/exercise-guide?guideView=muscle&guideFilter=3'],
  ['guideView=muscle&guideFilter=3', '/training/exercise-guide?guideView=muscle'],
  ['guideView=muscle&guideSearch=row', '/training/exercise-guide'],
  ['exerciseGuideFrom=/training/stats', '/training/stats'],
  ['exerciseGuideFrom=/training/exercise-guide', '/training'],
  ['exerciseGuideFrom=//elsewhere.example', '/training'],
])('without a history, back from %s leads to %s', async (query, path) => {
  // One step back undoes one level: the group, then the filter, then the view or the search. Only
  // at the guide's root does exerciseGuideFrom count, and an origin that is the guide itself or
  // starts with two slashes gives way to /training.
  const { app, guide } = await openGuide(query)
  await guide.goBackInGuide()
  expect(app.route().fullPath).toBe(path)
})

test('a result that cannot be opened leaves the finder as it was', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  // Registered before anything can fail, so that console.warn comes back even when an expectation
  // throws.
  onTestFinished(() => warn.mockRestore())
  const { app, finder } = await openGuide()
  // The guard returns false for the exercise page alone, which makes the router cancel that
  // navigation and leaves the address without a query.
  app.router.beforeEach((to) => to.name !== 'training-drill-info')
  finder.openFresh()
  finder.answer('cable')
  await finder.openFinderResult(1)
  expect([finder.isOpen.value, finder.answers.value.length, app.route().query]).toEqual([true, 1, {}])
  expect(warn).toHaveBeenCalledWith('[ExerciseGuideScreen] Failed to open finder result', expect.anything())
})
