/*
 * Checks both directions of the route context: how a route is parsed into a context, and how that
 * context is written into the query of the next route. The parsing rows list the fields they care
 * about and ignore the rest. The writing rows go from search string to context and back, so they
 * exercise parser and writer together.
 */
import { expect, test } from 'vitest'
import { parseTrainingRouteContext, type RouteSnapshot } from './training-route-context'
import { buildTrainingRouteQuery, exerciseGuideQuery, type TrainingRouteQueryOverrides } from './training-route-query'

// Numbers must be plain positive decimals: "0x10" becomes null, and the muscle list drops "abc",
// 0, -3 and the second 12. A path param beats a query value of the same name.
test.each<[RouteSnapshot, object]>([
  [{ query: { groupId: ' 12 ', seedDrillId: '0x10' } }, { selectorGroupId: 12, seedDrillId: null }],
  [{ query: { readinessMuscles: '12,abc, 12,0,-3,4' } }, { readinessMuscleGroupIds: [12, 4] }],
  [{ query: { dayId: ['a', 'b'] } }, { dayId: 'a' }],
  [{ params: { dayId: 'p' }, query: { dayId: 'q' } }, { dayId: 'p' }],
  [
    { query: { programSelectorMode: 'Add', programReturnStep: '4' } },
    { programWizardSelectorMode: null, programWizardReturnStep: null },
  ],
  [{ name: 'training-historical-session-new' }, { historicalEntry: true }],
  [
    { name: 'training-equipment-detail', query: { exerciseGuideGroup: '1.5' } },
    { equipmentLanding: true, exerciseGuideGroupId: null },
  ],
])('%j reads as %j', (route, context) => {
  expect(parseTrainingRouteContext(route)).toMatchObject(context)
})

/**
 * The zero in contextDrillId matters: it must survive, although empty values are left out.
 */
const everyCarriedKey = [
  'origin=list&dayId=d&programId=p&free=1&history=1&sessionDate=2026-01-02&sessionWeight=80&equipmentProfileId=e',
  'contextDrillId=0&createBucket=cardio&templateEditor=1&templateReplace=1&templateReturnStep=2&sourceDayId=s',
  'programWizard=1&programSelectorMode=add&programSessionKey=B&programReplaceDrillId=7&programReturnStep=5',
  'programSlotFilter=1&programSlotCategoryId=3&programSlotMuscles=1,2&programSlotMovements=push&programSlotExcluded=9',
  'variantsPicker=1&equipmentLanding=1&onboardingExplore=1&exerciseGuideGroup=4&exerciseFinderReturn=1',
  'readinessMuscles=5&readinessExcludeMuscles=6&drillFlow=1',
].join('&')

// The first row feeds the keys in reverse, so the order can't come from the input.
test.each<[string, string, TrainingRouteQueryOverrides, string]>([
  ['carries every key in its fixed order', everyCarriedKey.split('&').reverse().join('&'), {}, everyCarriedKey],
  ['drops what belongs to one page', 'origin=home&groupId=3&section=bars&programSessionKey=A', {}, ''],
  [
    'an empty override removes',
    'dayId=d&free=1&readinessMuscles=1',
    { dayIdOverride: undefined, readinessMuscleGroupIds: null },
    'free=1',
  ],
  [
    'an override replaces',
    'dayId=d&free=1',
    { dayIdOverride: 'e', freeSession: false, selectorGroupId: 3 },
    'dayId=e&groupId=3',
  ],
])('%s', (_, search, overrides, expected) => {
  // URLSearchParams encodes the comma in "1,2" as %2C, hence the decoding before the comparison.
  const query = buildTrainingRouteQuery({ query: Object.fromEntries(new URLSearchParams(search)) }, overrides)
  expect(decodeURIComponent(new URLSearchParams(query).toString())).toBe(expected)
})

test('leaving a drill flow route marks the next one', () => {
  expect(buildTrainingRouteQuery({ name: 'training-drill-search' })).toEqual({ drillFlow: '1' })
})

// The guide itself is no page to return to, and undefined stands for no query at all.
test.each([
  ['/training', { exerciseGuideFrom: '/training' }],
  ['/training/exercise-guide/3', undefined],
  ['/privacy', undefined],
])('the guide opened from %s', (path, query) => {
  expect(exerciseGuideQuery(path)).toEqual(query)
})
