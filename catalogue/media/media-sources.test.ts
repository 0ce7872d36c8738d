/*
 * Checks that the pictures, sounds and films the app refers to exist, either among the sources
 * that the build renders or as files in `public`. Both lists are gathered once at the top and
 * joined in `shipped`. Most tests then collect paths from one place, such as the catalogue, the
 * source text or the app's tables, and expect `missingOf` to return none. The last ones check for
 * duplicate paths and for size. Folders are read relative to the working directory, so the tests
 * have to run from the root of the project.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { suggestedTemplateKinds } from '@/domain/plans/template-draft-types'
import { comparisonImagePath, workoutComparisonObjects } from '@/domain/sets/volume/weight-comparison'
import { muscleKeysByFilterSide } from '@/services/catalog/presentation/muscle-filter-sides'
import { buildCatalogue } from '../build-catalogue'
import { mediaSources } from './media-sources'

/**
 * Makes names look like the paths of addresses: a leading slash, and forward slashes on Windows
 * too.
 */
const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `/${file.replaceAll('\\', '/')}`)

const sources = mediaSources()
const rendered = sources.map(({ path }) => path)
const committed = filesIn('public')
const shipped = new Set([...rendered, ...committed])

/** The app asks for every built-in picture as WebP, whatever its name says. */
function missingOf(addresses: readonly (string | null)[]): string[] {
  // An empty list fails at once. Otherwise a pattern that no longer matches anything would let its
  // test pass without checking a single path.
  expect(addresses).not.toEqual([])
  return addresses
    .map((address) => new URL(String(address), 'https://tovrik.test').pathname)
    .filter((path) => !shipped.has(path) && !shipped.has(path.replace(/\.png$/, '.webp')))
}

/**
 * The slash has to follow a quote or a bracket directly, so both "/img/a.webp" and
 * url(/img/a.webp) are found, but a path inside an absolute address or one put together from
 * variables is not.
 */
const pathsIn = (text: string) => text.match(/(?<=["'(])\/[\w/-]+\.(?:webp|png|wav|mp4)/g) ?? []

// The app's tables hold absolute addresses, made as they are imported.
beforeAll(() => void vi.stubGlobal('location', new URL('https://tovrik.test')))
afterAll(() => void vi.unstubAllGlobals())

test('every picture that the catalogue names ships', () => {
  expect(missingOf(pathsIn(JSON.stringify(buildCatalogue())))).toEqual([])
})

test('every path that is written out in the app ships', () => {
  // The lookbehind leaves out names such as `film.test.ts`, whose paths may be made up, and keeps
  // `film.ts`.
  const code = filesIn('src').filter((file) => /(?<!\.(test|fixture|gallery))\.(ts|vue|css)$/.test(file))
  const files = ['index.html', ...code.map((file) => `src${file}`)]
  expect(missingOf(files.flatMap((file) => pathsIn(readFileSync(file, 'utf8'))))).toEqual([])
})

test('every artwork key of the app has its file', async () => {
  // Imported here and not at the top, because these modules build their addresses as they load and
  // `location` is stubbed only in `beforeAll`.
  const { uiArtworkByKey } = await import('@/services/catalog/media-url')
  const { muscleFilterIconUrl } = await import('@/services/catalog/presentation/muscle-filter-pictures')
  const patterns = await import('@/services/catalog/presentation/catalog-pictures')
  const onboarding = await import('@/account/onboarding/pictures/onboarding-media')
  const { manualSections } = await import('@/account/explanations/manual-content')

  const named = [
    ...Object.values(uiArtworkByKey),
    ...Object.values(onboarding).flatMap((entry) => (typeof entry === 'string' ? entry : Object.values(entry))),
    ...manualSections
      .flatMap(({ explanations }) => explanations)
      .flatMap((explanation) => ('film' in explanation ? Object.values(explanation.film) : [])),
    ...Object.keys(patterns.movementPatternImageFiles).flatMap((pattern) => [
      patterns.movementPatternImageUrl(pattern),
      patterns.movementPatternCardUrl(pattern),
    ]),
    ...Object.values(muscleKeysByFilterSide)
      .flat()
      .flatMap((muscle) => [muscleFilterIconUrl(muscle, 'male'), muscleFilterIconUrl(muscle, 'female')]),
    ...workoutComparisonObjects.map(({ key }) => comparisonImagePath(key)),
  ]
  expect(missingOf(named)).toEqual([])
})

test('every card of the exercise editor has its picture', () => {
  const steps = ['steps/bucket-step.vue', 'rules/tracking-options.ts']
  const code = steps.map((file) => readFileSync(`src/drills/editor/${file}`, 'utf8')).join('')
  // Reads the names from the source text, so it depends on the spelling `picture: '` with a single
  // quote.
  const names = code.match(/(?<=picture: ')[\w-]+/g) ?? []
  expect(missingOf(names.map((name) => `/app-media/ui/${name}.webp`))).toEqual([])
})

test('every type of program and kind of saved workout has a picture by day and by night', async () => {
  const { programTypePicture, workoutKindPicture } = await import('@/plans/plan-pictures')
  const pictures = [true, false].flatMap((isDark) => [
    ...(['full_body', 'upper_lower', 'push_pull_legs'] as const).map((type) => programTypePicture(type, isDark)),
    ...(['custom', ...suggestedTemplateKinds] as const).map((kind) => workoutKindPicture(kind, isDark)),
  ])
  expect(missingOf(pictures)).toEqual([])
})

test('no two files claim one path', () => {
  // The set drops repeats, so the sizes agree only if no path occurs twice, within one list or
  // across both.
  expect(shipped.size).toBe(rendered.length + committed.length)
})

test.each(['/img/equipment/air_bike.webp', '/app-media/ui/muscle-filters/female-back-rompe.webp'])(
  'the busiest picture of its list, %s, weighs under 6 kB',
  async (path) => {
    // If no source has this path, the length is undefined and the comparison fails, so a renamed
    // picture can't slip through.
    expect((await sources.find((source) => source.path === path)?.render())?.length).toBeLessThan(6_000)
  },
)

test('a film weighs under 300 kB', () => {
  const films = committed.filter((path) => path.endsWith('.mp4'))
  expect(films.filter((path) => statSync(`public${path}`).size >= 300_000)).toEqual([])
})
