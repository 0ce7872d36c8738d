import { beforeEach, describe, expect, onTestFinished, test } from 'vitest'
import { nextTick } from 'vue'
import { buildTestDrillGroup, muscleRow, testMuscleGroups } from '@/domain/catalog/catalog.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { loadLocale } from '@/services/i18n/message-loading'
import { setCurrentLocale } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  drill,
  ids,
  installCatalogue,
  installLifter,
  type OpenedSelector,
  on,
  openSelector,
  outlineOf,
  search,
} from '../selector.fixture'
import { topMuscleSectionIds } from './browse-sections'
import { groupEntryImageUrl } from './group-entries'
import { injuryWarningLabel } from './injury-labels'
import { useOpenGroup } from './use-open-group'

const listedIds = ({ lists }: OpenedSelector) => lists.alphabetical.map(({ id }) => id)
const countsOf = ({ lists }: OpenedSelector, facet: number) =>
  Object.fromEntries(lists.facets[facet]?.options.map(({ id, count }) => [id, count]) ?? [])

beforeEach(() => {
  localStorage.clear()
  installCatalogue()
  installLifter()
  useDrillSelectorUiStore().setBrowseVisibilityMode('grouped')
})

describe('browsing', () => {
  test.each([
    ['alone: everything of the tab, by name', '', [1, 4, 3, 2, 5]],
    ['for a workout: only what the location allows', 'free=1', [1, 4, 2, 5]],
    ['one group', 'groupId=20', [4]],
    ['without the exercises for a muscle at rest', 'readinessExcludeMuscles=2', [4, 5]],
    ['a plan without locations', 'templateEditor=1', []],
    ['variant swap: similar and available', 'variantsPicker=1&contextDrillId=1', [2]],
  ])('%s', async (_, query, expected) => {
    expect(listedIds(await openSelector(query))).toEqual(expected)
  })

  test('groups stand under their muscle, the chosen muscles first in the order chosen', async () => {
    const selector = await openSelector()
    expect(outlineOf(selector)).toEqual(['muscle-1: 10', 'muscle-3: 20', 'category-4: 30'])
    selector.filters.toggle('muscle', 'muscle-3')
    selector.filters.toggle('muscle', 'muscle-1')
    expect(outlineOf(selector)).toEqual(['muscle-3: 20', 'muscle-1: 10'])
    selector.browse.switchTab('cardio')
    expect([outlineOf(selector), selector.filters.hasOptions]).toEqual([['all-families: 40'], false])
  })

  test('rested muscles lead, and hide no other', async () => {
    expect(outlineOf(await openSelector('readinessMuscles=3'))).toEqual([
      'muscle-3: 20',
      'muscle-1: 10',
      'category-4: 30',
    ])
  })

  test("a session's muscles come by count, then in the fixed order", () => {
    const drills = [3, 3, 12, 12, 1].map((muscle, index) =>
      drill(index + 1, 'Any', { muscleGroups: [muscleRow(muscle)] }),
    )
    expect(topMuscleSectionIds(drills)).toEqual(['muscle-12', 'muscle-3', 'muscle-1'])
  })

  test('a ticked drill stays listed without its equipment, and other ticks rebuild no list', async () => {
    const selector = await openSelector('free=1')
    const before = selector.lists.sections
    selector.selection.tap(ids.bench)
    expect(selector.lists.sections).toBe(before)
    selector.pools.toggleEquipmentAvailability()
    selector.selection.tap(ids.cableBench)
    selector.pools.toggleEquipmentAvailability()
    expect(listedIds(selector)).toContain(ids.cableBench)
  })

  test('the list that visits share follows the equipment, what is hidden and the language', async () => {
    await loadLocale('no')
    const selector = await openSelector('free=1')
    const { lists } = selector
    const labels = () => [lists.sections[0]?.label, lists.sections[0]?.groups?.[0]?.englishName]
    expect(labels()).toEqual(['Chest', 'Horizontal push'])
    const log = useTrainingLogStore()
    const cableGym = normalizeEquipmentProfile({ id: 'home', selectedEquipmentKeys: ['cable'] })
    if (log.userProfile) log.userProfile = { ...log.userProfile, equipmentProfiles: [cableGym] }
    log.setDrillHidden(ids.row, true)
    await setCurrentLocale('no')
    onTestFinished(() => setCurrentLocale('en'))
    expect(listedIds(selector)).toEqual([ids.cableBench, ids.plank])
    expect(labels()).toEqual(['Bryst', 'Horisontal press'])
  })

  test('an open group lists available equipment first; the favourites view hides the rest until asked', async () => {
    useTrainingLogStore().pinnedFavoriteDrillIds = [ids.dumbbellBench]
    const { browse, pools, lists } = await openSelector('free=1')
    const open = useOpenGroup(browse, pools, lists)
    const sectionIds = () => open.value?.sections.map(({ id }) => id)
    pools.showAllFavorites()
    browse.setOpenGroup(10)
    expect(sectionIds()).toEqual(['barbell-10', 'dumbbell-10', 'cable-10'])

    browse.setVisibility('favorites')
    browse.setOpenGroup(10)
    expect([sectionIds(), open.value?.hiddenCount]).toEqual([['dumbbell-10'], 2])
    browse.showAllVariants()
    expect(sectionIds()).toEqual(['dumbbell-10', 'barbell-10', 'cable-10'])
  })

  test('an unknown picture costs a group its image, not the list', () => {
    const representative = drill(1, 'Press', { exerciseImg: 'not-in-this-build' })
    const entry = {
      groupId: 10,
      label: '',
      englishName: null,
      section: { id: 'muscle-1', label: '', rank: 0 },
      representative,
      drills: [],
      favoriteCount: 0,
      availableDrillCount: 0,
    }
    expect(groupEntryImageUrl(entry, buildTestDrillGroup())).toBeNull()
  })

  test.each([
    [[3], null],
    [[1], 'Hits active muscle issue: chest'],
    [[1, 2], 'Hits active muscle issue'],
  ])('injured muscles %j', (injured, label) => {
    expect(injuryWarningLabel([drill(1, 'Press')], new Set(injured), 'en')).toBe(label)
  })

  test('a German muscle keeps its capital letter inside a sentence', async () => {
    await loadLocale('de')
    expect(injuryWarningLabel([drill(1, 'Press')], new Set([1]), 'de')).toMatch(/: Brust$/)
  })
})

describe('searching', () => {
  test.each([
    ['an exact name is a direct match', 'barbell row', 0, ['direct-search-matches: 4', 'muscle-3: 20']],
    ["a group's name is not", 'row', 1, ['muscle-3: 20']],
    ['four namesakes are', 'seal pull', 4, ['direct-search-matches: 100,101,102,103', 'muscle-1: 20']],
    ['five are not', 'seal pull', 5, ['muscle-1: 20']],
    ['punctuation finds nothing', '?!', 0, []],
  ])('%s', async (_, query, namesakes, outline) => {
    const muscleGroups = [muscleRow(query === 'row' ? 3 : 1)]
    installCatalogue(
      Array.from({ length: namesakes }, (_, index) => drill(100 + index, query, { groupId: 20, muscleGroups })),
    )
    const selector = await openSelector()
    await search(selector, query)
    expect(outlineOf(selector)).toEqual(outline)
  })

  test.each([
    ['the other tab has what this one lacks', 'trail run', '', ['other-tab-matches: 6']],
    ['what both have stands below', 'run', '', ['muscle-1: 10', 'other-tab-matches: 6']],
    ['a program takes no conditioning', 'trail run', 'programWizard=1', []],
  ])('%s', async (_, query, route, outline) => {
    installCatalogue([drill(100, 'Running press')])
    const selector = await openSelector(route)
    await search(selector, query)
    expect(outlineOf(selector)).toEqual(outline)
  })

  test.each([
    ['by a muscle at rest', 'row', 'readinessExcludeMuscles=3', true],
    ['by nothing', 'zebra', 'readinessExcludeMuscles=3', false],
  ])('a match that is hidden %s is told from none', async (_, query, route, isHidden) => {
    const selector = await openSelector(route)
    await search(selector, query)
    expect([outlineOf(selector), selector.lists.hasHiddenMatches]).toEqual([[], isHidden])
  })

  test('another tab keeps what was typed', async () => {
    const selector = await openSelector()
    await search(selector, 'trail run')
    selector.browse.switchTab('cardio')
    expect([selector.browse.activeQuery, outlineOf(selector)]).toEqual([
      'trail run',
      ['direct-search-matches: 6', 'all-families: 40'],
    ])
  })

  test('a muscle is found by its name in the drill language, typed in plain letters', async () => {
    useLanguageStore().setDrillLanguage('pl')
    await loadLocale('pl')
    useCatalogStore().muscleGroups = [...testMuscleGroups, { ...muscleGroup(11, 'Calves'), muscleKey: 'legger' }]
    useCatalogStore().drills = [drill(50, 'Heel lift', { groupId: 20, muscleGroups: [muscleRow(11)] })]
    const selector = await openSelector()
    await search(selector, 'lydki')
    expect(outlineOf(selector)).toEqual(['muscle-11: 20'])
  })

  test.each([
    ['core', ['category-4: 30']],
    ['conditioning', ['other-tab-matches: 6']],
  ])('"%s" is what a section or a tab is called', async (query, outline) => {
    const selector = await openSelector()
    await search(selector, query)
    expect(outlineOf(selector)).toEqual(outline)
  })

  test('a muscle means the section that it names before staples that train it a little', async () => {
    installCatalogue([
      drill(100, 'Pullover', { muscleGroups: [muscleRow(1, 80), muscleRow(3, 20)], commonnessLevel: 'staple' }),
      drill(101, 'Seal row', { groupId: 20, muscleGroups: [muscleRow(3)], commonnessLevel: 'niche' }),
    ])
    const selector = await openSelector()
    await search(selector, 'lats')
    expect(outlineOf(selector)).toEqual(['muscle-3: 20', 'muscle-1: 10'])
  })

  test('a muscle is no direct match for an exercise that is called so in another language', async () => {
    useLanguageStore().setDrillLanguage('nl')
    await loadLocale('nl')
    installCatalogue([drill(100, 'Dead bug', { searchAliases: ['billen'] })])
    const selector = await openSelector()
    await search(selector, 'billen')
    expect(outlineOf(selector)).toEqual(['category-4: 30', 'muscle-1: 10'])
  })

  test('a muscle leads to what trains it most, also under a heading without its name', async () => {
    installCatalogue([
      drill(100, 'Push-up', { muscleGroups: [muscleRow(1, 80), muscleRow(6, 20)], commonnessLevel: 'staple' }),
    ])
    const selector = await openSelector()
    await search(selector, 'glutes')
    expect(outlineOf(selector)).toEqual(['category-4: 30', 'muscle-1: 10'])
  })

  test.each([
    ['en', 'arms', ['muscle-4: 20', 'muscle-1: 10']],
    ['it', 'bicipite', ['muscle-4: 20']],
  ] as const)('in %s, "%s" means what is done for muscles with other labels', async (language, query, outline) => {
    useLanguageStore().setDrillLanguage(language)
    await loadLocale(language)
    installCatalogue([
      drill(100, 'One-arm press', { commonnessLevel: 'staple' }),
      drill(101, 'Hammer curl', { groupId: 20, muscleGroups: [muscleRow(4)], commonnessLevel: 'niche' }),
    ])
    const selector = await openSelector()
    await search(selector, query)
    expect(outlineOf(selector)).toEqual(outline)
  })

  test('the group that the query names leads, wherever its muscle stands', async () => {
    installCatalogue([drill(100, 'Press and row')])
    const selector = await openSelector()
    await search(selector, 'row')
    expect(outlineOf(selector)).toEqual(['muscle-3: 20', 'muscle-1: 10'])
  })

  test.each([
    ['chin', 'Machine press', 'Chin-up'],
    ['rows', 'Medicine ball throws', 'High row'],
  ])('"%s" is found inside "%s" after it begins a word of "%s"', async (query, inside, atStart) => {
    const muscleGroups = [muscleRow(3)]
    installCatalogue([
      drill(100, inside, { commonnessLevel: 'staple' }),
      drill(101, atStart, { groupId: 20, muscleGroups, commonnessLevel: 'niche' }),
    ])
    const selector = await openSelector()
    await search(selector, query)
    expect(outlineOf(selector)).toEqual(['muscle-3: 20', 'muscle-1: 10'])
  })

  test('the cap counts groups, not drills', async () => {
    const numbers = Array.from({ length: 120 }, (_, index) => index)
    installCatalogue(numbers.map((index) => drill(100 + index, `Curl ${index}`, { groupId: 100 + (index % 60) })))
    useCatalogStore().drillGroups = numbers.slice(0, 60).map((index) => buildTestDrillGroup({ id: 100 + index }))
    const selector = await openSelector()
    await search(selector, 'curl')
    expect(selector.lists.sections[0]?.groups?.map(({ drills }) => drills.length)).toEqual(Array(50).fill(2))
  })

  test('among favourites all matches follow, and an unstarred drill stays', async () => {
    useTrainingLogStore().pinnedFavoriteDrillIds = [ids.dumbbellBench]
    const selector = await openSelector('free=1')
    selector.browse.setVisibility('favorites')
    await search(selector, 'bench')
    await selector.pools.toggleFavorite(ids.dumbbellBench)
    expect(selector.pools.favoritesCount).toBe(0)
    expect(outlineOf(selector)).toEqual(['favorite-search-matches: 2', 'all-search-matches: 1,2'])
  })
})

describe('filters', () => {
  test('with a query and a muscle chosen the other muscles keep their counts', async () => {
    const selector = await openSelector()
    await search(selector, 'barbell')
    selector.filters.toggle('muscle', 'muscle-3')
    expect(countsOf(selector, 0)).toEqual({ 'muscle-1': 1, 'muscle-2': 2, 'muscle-3': 1 })
    selector.filters.toggle('equipment', 'cable')
    expect(countsOf(selector, 1)).toEqual({ barbell: 1, cable: 0 })
    expect(countsOf(selector, 2)).toEqual({})
  })

  test("the group's movement pattern holds over the drill's own; own equipment is a filter and a heading", async () => {
    const customEquipment = {
      label: 'Sandbag',
      modalityKey: 'other',
      baseEquipmentKey: 'band',
      filterKey: 'custom:sandbag',
    } as const
    installCatalogue([drill(100, 'Bag press', { ...on('band'), system: false, customEquipment })])
    const selector = await openSelector()
    expect(countsOf(selector, 2)).toEqual({ horizontal_push: 4, horizontal_pull: 1 })
    selector.filters.toggle('equipment', 'custom:sandbag')
    expect(listedIds(selector)).toEqual([100])
    selector.browse.setOpenGroup(10)
    const open = useOpenGroup(selector.browse, selector.pools, selector.lists)
    const headings = () => open.value?.sections.map(({ label }) => label)
    expect(headings()).toContain('Sandbag')
    useCatalogStore().upsertDrill(drill(101, 'Band press', on('band')))
    selector.filters.toggle('equipment', 'custom:sandbag')
    selector.browse.setOpenGroup(10)
    expect(headings()).not.toContain('Sandbag')
  })

  test('restored filters wait for the catalogue, and only then lose what is not on offer', async () => {
    const store = useDrillSelectorUiStore()
    store.setBrowseMuscleFilterKeys(['muscle-1', 'muscle-5', 'chest'])
    store.setBrowseEquipmentKeys(['barbell'])
    useCatalogStore().$reset()
    const { browse } = await openSelector()
    expect(browse.filters.muscle).toEqual(['muscle-1', 'muscle-5'])
    installCatalogue()
    await nextTick()
    expect([store.browseMuscleFilterKeys, browse.filters.equipment]).toEqual([['muscle-1'], ['barbell']])
  })
})
