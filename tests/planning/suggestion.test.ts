/*
 * Asks for a single suggested workout from the shipped catalogue and checks which exercises it
 * holds. suggestAt fills in a lifter without workouts or choices, and each test overrides what
 * matters to it, such as the days trained, the drills or the profile. Past workouts come from
 * trainedDay, or from doneAsSuggested, which turns a suggestion into a scored day so that a second
 * one can follow it. A suggestion names drills by id, so the tests go back to the catalogue for
 * keys and categories.
 */
import { expect, test } from 'vitest'
import { distinct } from '@/domain/basics/lists'
import { lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import { inKg } from '@/domain/equipment/equipment.fixture'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import { evidenceDate } from '@/domain/prescription/prescription.fixture'
import { scoreDay } from '@/domain/training-days/score-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { gymLifter, sealedSnapshot, suggestionNow, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { buildLocalSuggestion, type LocalSuggestionRequest } from '@/planning/suggestion/local-suggestion'
import { presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue, trainingPlaces } from './shipped-catalogue.fixture'

const loadedPlaces = ['full_gym', 'small_gym', 'home_barbell'] as const
/**
 * full_gym stands in both lists, so six entries become five places.
 */
const places = distinct([...trainingPlaces, ...loadedPlaces])
/**
 * One profile holds the equipment of each place, so that a test can switch place by id alone.
 */
const profile = { ...gymLifter, equipmentProfiles: places.map((place) => presetLocation(place)) }
const noChoices = {
  favoriteDrillIds: [],
  neverSuggestDrillIds: [],
  restInjuryMuscleGroupIds: [],
  reloadInjuryMuscleGroupIds: [],
}

/**
 * The log is spread last and therefore wins over any default, the catalogue's drills included. The
 * result is undefined if no suggestion could be built, hence the optional chaining in the tests.
 */
function suggestAt(equipmentProfileId: string, log: Partial<LocalSuggestionRequest> = {}) {
  const request = {
    ...shippedCatalogue,
    ...noChoices,
    profile,
    equipmentProfileId,
    snapshot: sealedSnapshot(),
    days: [],
    ...log,
  }
  return buildLocalSuggestion(request, suggestionNow)?.suggestion
}

test.each(trainingPlaces)('%s gives a beginner four exercises that can be stored', (place) => {
  // The length is read from what the validator returns, so a suggestion that it does not pass on
  // fails here too.
  expect(validateFreeSessionSuggestion(suggestAt(place))?.exercises).toHaveLength(4)
})

test.each(loadedPlaces)('at a %s, a beginner begins with nothing that takes the whole body', (place) => {
  const drillIds = suggestAt(place)?.exercises.map(({ drillId }) => drillId) ?? []
  // Checked first, because an empty workout would also hold no calisthenics and pass the test
  // below.
  expect(drillIds).toHaveLength(4)
  const ownWeight = shippedCatalogue.drills.filter(({ id, calisthenics }) => calisthenics && drillIds.includes(id))
  // Comparing keys instead of a count makes a failure name the drills that should not be there.
  expect(ownWeight.map(({ key }) => key)).toEqual([])
})

test('who owns kettlebells squats with one from the first workout on', () => {
  // Starts from the place without equipment and adds kettlebells. The new id has to equal the one
  // passed to suggestAt, since the profile below lists this place alone.
  const withBells = { ...presetLocation('no_equipment'), id: 'bells', selectedEquipmentKeys: ['kettlebell'] }
  const workout = suggestAt('bells', { profile: { ...profile, equipmentProfiles: [withBells] } })
  const squat = workout?.exercises.find(({ movementPattern }) => movementPattern === 'squat')
  expect(shippedCatalogue.drills.find(({ id }) => id === squat?.drillId)?.key).toBe('kettlebell_goblet_squat')
})

test.each([
  [/_(floor_press|push_up)$/, 'dumbbells_home', 'dumbbell_floor_press'],
  [/_(floor_press|push_up)$/, 'no_equipment', 'bodyweight_incline_push_up'],
  [/_lunge$/, 'dumbbells_home', 'dumbbell_reverse_lunge'],
  [/_lunge$/, 'no_equipment', 'bodyweight_lunge'],
])('of %s, a beginner at %s gets %s', (keys, place, key) => {
  // With the catalogue cut down to one family of exercises, the test sees which variant is
  // preferred and nothing else competes for the place.
  const drills = shippedCatalogue.drills.filter((drill) => keys.test(drill.key))
  const drillIds = suggestAt(place, { drills })?.exercises.map(({ drillId }) => drillId)
  // The whole workout is compared, so a second variant of the same family would fail as well.
  expect(drillIds).toEqual(drills.filter((drill) => drill.key === key).map(({ id }) => id))
})

/** Two days ago, ten repetitions at 40 kg for every set of that workout. */
function doneAsSuggested(workout: FreeSessionSuggestion | null | undefined): TrainingDay {
  const day = { dayId: 'first', date: evidenceDate(2) }
  // One entry for each set: three sets of A and two of B become A, A, A, B, B, which then get the
  // ids set-0 to set-4. Without a workout the day has no sets.
  const planned = workout?.exercises.flatMap(({ drillId, sets }) => Array.from({ length: sets }, () => drillId)) ?? []
  const exercises = planned.map((drillId, index) => daySet({ ...day, id: `set-${index}`, drillId, load: inKg(40) }))
  const done = { ...detailedDay(day), exercises }
  const scores = scoreDay({
    day: done,
    drillsById: new Map(shippedCatalogue.drills.map((drill) => [drill.id, drill])),
    muscleModel: buildMuscleModel(shippedCatalogue.muscleGroups),
    profile,
    drillEvidence: [],
    history: null,
    currentYear: 2026,
  })
  // scoreDay is given the finished day and returns the scores apart from it, so they are merged in
  // afterwards.
  return { ...done, ...scores }
}

test.each([
  ['full_gym', false],
  ['dumbbells_home', false],
  ['no_equipment', true],
] as const)('the first two workouts at %s have a row under the dining table: %s', (place, hasTableRow) => {
  // The first workout is suggested without any history, the second with the first one done two
  // days earlier.
  const first = suggestAt(place)
  const second = suggestAt(place, { days: [doneAsSuggested(first)] })
  // Both workouts are pooled: the row may come in either of them, and where false is expected it
  // must be in neither.
  const drillIds = [first, second].flatMap((workout) => workout?.exercises.map(({ drillId }) => drillId))
  const tableRow = shippedCatalogue.drills.find(({ key }) => key === 'bodyweight_table_row')
  expect(drillIds.includes(tableRow?.id)).toBe(hasTableRow)
})

test.each([
  ['a beginner starts with the hands raised', 'beginner', 0, 'bodyweight_incline_push_up'],
  ['a beginner who does twenty like that gets down to the floor', 'beginner', 20, 'bodyweight_push_up'],
  ['a trained lifter starts on the floor', 'intermediate', 0, 'bodyweight_push_up'],
] as const)('push-ups: %s', (_, experienceLevel, repetitions, key) => {
  const drills = shippedCatalogue.drills.filter((drill) => drill.key.endsWith('_push_up'))
  const raised = drills.find((drill) => drill.key === 'bodyweight_incline_push_up')
  // The earlier workout, six days back, is of the raised push-up, so the repetitions below are
  // evidence for that variant and not for the one on the floor.
  const day = trainedDay(6, raised, { muscleScoresV2: {} }, buildMuscleModel(shippedCatalogue.muscleGroups))
  const exercises = day.exercises.map((set) => ({ ...set, repetitions, load: inKg(38) }))
  // Zero repetitions stand for no history at all, not for a workout with empty sets.
  const days = repetitions > 0 ? [{ ...day, exercises }] : []
  const workout = suggestAt('no_equipment', { drills, days, profile: { ...profile, experienceLevel } })
  const press = workout?.exercises.find(({ movementPattern }) => movementPattern === 'horizontal_push')
  expect(drills.find(({ id }) => id === press?.drillId)?.key).toBe(key)
})

test.each([
  [2, 0],
  [3, 1],
])('%d days after a light deadlift, the workout has another of any kind: %d', (age, count) => {
  // Just weighted deadlifts are left to choose from, so the number of exercises is the number of
  // deadlifts.
  const drills = shippedCatalogue.drills.filter(({ key, calisthenics }) => key.endsWith('_deadlift') && !calisthenics)
  const done = drills.find(({ key }) => key === 'dumbbell_romanian_deadlift')
  const day = trainedDay(age, done, { muscleScoresV2: {} }, buildMuscleModel(shippedCatalogue.muscleGroups))
  // No suggestion counts as zero exercises, so the two-day row accepts a missing workout as well
  // as an empty one.
  expect(suggestAt('dumbbells_home', { drills, days: [day] })?.exercises ?? []).toHaveLength(count)
})

test('two days after deadlifts, who has a barbell is asked for hip thrusts and not for bridges', () => {
  const done = shippedCatalogue.drills.find(({ key }) => key === 'barbell_deadlift')
  const days = [trainedDay(2, done, {}, buildMuscleModel(shippedCatalogue.muscleGroups))]
  // The shared profile is kept apart from the level, which is raised to intermediate for this
  // case.
  const workout = suggestAt('full_gym', { days, profile: { ...profile, experienceLevel: 'intermediate' } })
  const hinge = workout?.exercises.find(({ movementPattern }) => movementPattern === 'hinge')
  expect(shippedCatalogue.drills.find(({ id }) => id === hinge?.drillId)?.key).toBe('barbell_hip_thrust')
})

test.each([
  ['on four days of the last week gets a workout for the half that has waited longer', [7, 6, 4, 3], ['lower']],
  ['on as many, with calf raises since, still gets it', [7, 6, 4, 3, 2], ['lower']],
  ['less often gets one for all of the body', [8, 6, 4, 3], ['lower', 'upper']],
])('who has trained %s', (_, ages, halves) => {
  const drillOf = (key: string) => shippedCatalogue.drills.find((drill) => drill.key === key)
  const muscleModel = buildMuscleModel(shippedCatalogue.muscleGroups)
  const done = ['barbell_squat', 'barbell_bench_press', 'barbell_squat', 'barbell_bench_press', 'bodyweight_calf_raise']
  // Ages and exercises are paired by position. [7, 6, 4, 3] means squats 7 and 4 days ago and
  // bench presses 6 and 3 days ago, so the legs have waited longer. A fifth age adds calf raises.
  // Starting with 8 instead of 7 leaves just three of the days within the last week.
  const days = ages.map((age, index) => trainedDay(age, drillOf(done[index] ?? ''), {}, muscleModel))
  const exercises = suggestAt('full_gym', { days })?.exercises ?? []
  const categoryIds = exercises.map(
    ({ drillId }) => shippedCatalogue.drills.find(({ id }) => id === drillId)?.categoryId,
  )
  expect(exercises).toHaveLength(4)
  // Both halves are checked for presence and for absence: with ['lower'] expected, a single
  // upper-body exercise fails the test.
  expect(categoryIds.includes(lowerBodyCategoryId)).toBe(halves.includes('lower'))
  expect(categoryIds.includes(upperBodyCategoryId)).toBe(halves.includes('upper'))
})

test("a chest workout takes the press out of today's suggestion, and deleting it brings the press back", () => {
  // Called without a log it gives the suggestion for a lifter with no workouts, against which the
  // later calls are compared.
  const suggestedPress = (log?: Partial<LocalSuggestionRequest>) =>
    suggestAt('full_gym', log)?.exercises.find(({ movementPattern }) => movementPattern === 'horizontal_push')?.drillId
  const press = shippedCatalogue.drills.find(({ id }) => id === suggestedPress())
  // Without this, the final comparison could pass with undefined on both sides.
  expect(press).toBeDefined()

  const day = trainedDay(0, press, { revision: 0 }, buildMuscleModel(shippedCatalogue.muscleGroups))
  const log = { days: [day], locallyChangedDayIds: [day.dayId] }
  expect(suggestedPress(log)).toBeUndefined()
  // The day stays in the list and is merely named as deleted as well, so the deletion has to
  // outweigh its presence.
  expect(suggestedPress({ ...log, deletedDayIds: [day.dayId] })).toBe(press?.id)
})
