// What the selector, the guide and the wizard work out for 500 exercises. `app` times the screens themselves.
import './device-globals'
import { createPinia, setActivePinia } from 'pinia'
import { shallowRef } from 'vue'
import { rankSimilarDrills } from '@/domain/drill-matching/drill-similarity'
import { deriveWeighedInsights } from '@/drills/detail/statistics/weighed-insights'
import { setMuscleScore } from '@/drills/editor/muscles/muscle-edits'
import { useGroupMatches } from '@/drills/editor/naming/use-group-matches'
import { useEditorDraft } from '@/drills/editor/state/use-editor-draft'
import { useEditorSetting } from '@/drills/editor/state/use-editor-setting'
import { useFinderAnswers } from '@/drills/finder/use-finder-answers'
import { parseGuidePlace } from '@/drills/guide/browse/guide-query'
import { useGuideBrowse } from '@/drills/guide/browse/use-guide-browse'
import { installSystemCatalogue } from '@/drills/guide/guide.fixture'
import { useGuideMaterial } from '@/drills/guide/use-guide-material'
import { buildBrowseSections } from '@/drills/selector/lists/browse-sections'
import { useDrillListingStore } from '@/drills/selector/lists/drill-listing-store'
import { buildFacets } from '@/drills/selector/lists/facets'
import { buildGroupEntries } from '@/drills/selector/lists/group-entries'
import { filterDrillList, type ListCriteria, noFilters } from '@/drills/selector/lists/list-filter'
import { withAvailability } from '@/drills/selector/lists/listed-drills'
import { rankSearchResults, scoreDrills } from '@/drills/selector/lists/search-index'
import { buildMuscleOptions } from '@/drills/selector/state/filter-options'
import { nextPaint } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { setCurrentLocale } from '@/services/i18n/translate'
import { inTurn } from '../server/history/seeded-random'
import { type Figure, slowest, timed } from './figures'
import { dayCount, drillCount, referenceDay } from './reference-days'

/** The field's text after each key, from the second on. */
const keystrokes = ['shoulders', 'cable row', 'bench press'].flatMap((text) =>
  Array.from({ length: text.length - 1 }, (_, index) => text.slice(0, index + 2)),
)

/** The exercises that ship, and namesakes with a number. */
function installLargeCatalogue() {
  // The shipped drills are read before the list is replaced, as the copies are built from them.
  const catalog = installSystemCatalogue()
  const shipped = catalog.drills
  catalog.drills = Array.from({ length: drillCount }, (_, index) => {
    const drill = inTurn(shipped, index)
    if (index < shipped.length) return drill
    // A copy at index 450 gets the id 1,000,450 and 450 at the end of both names. The index keeps
    // copies apart from one another, and the high ids are meant to stay clear of the shipped ones.
    const [baseLabelEn, baseLabelNo] = [`${drill.baseLabelEn} ${index}`, `${drill.baseLabelNo} ${index}`]
    return { ...drill, id: 1_000_000 + index, baseLabelEn, baseLabelNo }
  })
}

/**
 * Works on one list of items in which each drill counts as available. The figures are made in the
 * order of the returned array, and some rely on what an earlier one has prepared.
 */
function measureSelector(): Figure[] {
  const { drills } = useCatalogStore()
  const listing = useDrillListingStore()
  const items = listing.described.map((item) => withAvailability(item, true))
  const context = { favoriteIds: new Set<number>(), drillLanguage: 'en' } as const
  const muscle = buildMuscleOptions(items, { language: 'en', bodyVariant: 'male' })

  // Does the work of one filter change: counting the facets, then filtering, grouping and dividing
  // into sections. An empty list of muscles stands for no muscle filter.
  function filterBy(muscleIds: string[]) {
    const criteria: ListCriteria = {
      tab: 'strength',
      groupId: null,
      weightAndRepsOnly: false,
      filters: { ...noFilters, muscle: muscleIds },
      slot: null,
      slotMode: 'all',
      restingMuscleGroupIds: [],
    }
    // The result is dropped, since only the time it takes matters here.
    buildFacets(items, criteria, { muscle, equipment: [], movement: [] })
    return buildBrowseSections(buildGroupEntries(filterDrillList(items, criteria), context, true), muscleIds, 'en')
  }
  const search = (query: string) => rankSearchResults(items, scoreDrills(items, listing.searchIndex, query))

  // One run outside the timing, so that the slowest change below is not simply the very first
  // call.
  filterBy([])
  // Indexing comes before the queries because they read the search index. The filter changes take
  // each muscle alone and end with none. Ranking at first gets a single drill, so it is one run;
  // the next figure ranks another drill against the same list, and would lose its meaning if it
  // came earlier.
  return [
    timed('selector: indexing, when the search field is tapped', 50, listing.prepareSearch, 1),
    slowest('selector: a query, the slowest', 5, keystrokes, search),
    slowest('selector: a filter change, the slowest', 16, [...muscle.map(({ id }) => [id]), []], filterBy),
    slowest('ranking similar exercises, at first', 5, drills.slice(0, 1), (drill) => rankSimilarDrills(drill, drills)),
    timed('ranking similar exercises again', 5, () => rankSimilarDrills(inTurn(drills, 1), drills)),
  ]
}

/**
 * Drives the guide through its place, as a changed address would, and the finder through its
 * answers. Both share the same material.
 */
async function measureGuide(): Promise<Figure[]> {
  const material = useGuideMaterial()
  const place = shallowRef(parseGuidePlace({}))
  const guide = useGuideBrowse(material, () => place.value)
  await nextPaint()
  // Vue works out a computed value only when it is read, so reading the sections inside the timed
  // function brings that work into the time. Setting the place alone would leave it out.
  const typing = slowest('guide: a keystroke, the slowest', 16, keystrokes, (guideSearch) => {
    place.value = parseGuidePlace({ guideSearch })
    return guide.groupSections.value
  })

  const finder = useFinderAnswers(material)
  // Without a question at the start, the turns would time nothing but resets.
  if (!finder.question.value) throw new Error('The finder asks nothing')
  const turns = Array.from({ length: 20 }, (_, turn) => turn)
  // Twenty turns go on from one another instead of starting afresh. Each picks a choice by its
  // turn number; once no question is left, the next turn times a reset, and the one after it can
  // answer again.
  const answering = slowest('finder: an answer, the slowest', 16, turns, (turn) => {
    if (finder.question.value) finder.answer(inTurn(finder.question.value.choices, turn).id)
    else finder.reset()
    return finder.question.value
  })
  return [typing, answering]
}

/**
 * The draft, its setting and the matches are set up once, and each keystroke patches that same
 * draft. The slider then moves on the draft that typing has left behind.
 */
async function measureWizard(): Promise<Figure[]> {
  const props = { mode: 'create', initialCreateWizardBucket: 'strength' } as const
  const setting = useEditorSetting(props)
  const { draft, patch, replace } = useEditorDraft(props, setting)
  const matches = useGroupMatches(draft, setting, () => true)
  await nextPaint()
  const typing = slowest('wizard: a keystroke, the slowest', 5, keystrokes, (createGroupSearchQuery) => {
    patch({ createGroupSearchQuery })
    return matches.value
  })
  // The last keystroke completes the text bench press, which must match something. Otherwise the
  // figure might describe a search through nothing.
  if (matches.value.length === 0) throw new Error('The wizard found no exercise')
  // The score goes up before each move, 1 and then 2, so no move repeats the value before it.
  let score = 0
  return [typing, timed('wizard: a move of a slider', 4, () => replace(setMuscleScore(draft.value, 1, ++score)))]
}

/**
 * Builds the days from age 0 upwards and keeps at most 2000 entries of drill 1. The first figure's
 * name carries the number really found, which may be lower.
 */
function measureStatistics(): Figure[] {
  const days = Array.from({ length: dayCount }, (_, age) => referenceDay(age))
  const exercises = days.flatMap((day) => day.exercises.filter(({ drillId }) => drillId === 1)).slice(0, 2000)
  // The map holds all the generated days, also those from which no entry was kept. Today is the
  // date of the day with age 0, so the result does not depend on the clock.
  const input = {
    drill: { id: 1, unitId: 1, calisthenics: false } as const,
    exercises,
    daysById: new Map(days.map((day) => [day.dayId, day])),
    recordRuntime: null,
    today: inTurn(days, 0).date,
  }
  // Each call makes a new input object, but the exercises and the map of days inside it remain the
  // same ones.
  const build = (perType: 'session' | 'week' | 'month') => deriveWeighedInsights({ ...input, params: { perType } })
  // The order matters: the first figure must be the first build of all, the second repeats it
  // unchanged, and the third goes through the other modes and back to sessions.
  return [
    slowest(`statistics of ${exercises.length} sets, at first`, 20, ['session'] as const, build),
    timed('statistics again', 20, () => build('session')),
    slowest('statistics: a change of mode, the slowest', 50, ['week', 'month', 'session'] as const, build),
  ]
}

/**
 * Pinia must be active before a store is used outside a component, and the large catalogue must be
 * in place before the selector reads it. The groups then run one after another, so that none adds
 * its work to the times of the next.
 */
export async function measure(): Promise<Figure[]> {
  setActivePinia(createPinia())
  await setCurrentLocale('en')
  installLargeCatalogue()
  return [...measureSelector(), ...(await measureGuide()), ...(await measureWizard()), ...measureStatistics()]
}
