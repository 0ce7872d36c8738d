import { describe, expect, test } from 'vitest'
import { equipmentRow, muscleRow, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { setTargetFixture, suggestedExerciseFixture } from '@/domain/plans/suggestion.fixture'
import { validateFreeSessionSuggestion } from '@/domain/plans/suggestion-check'
import type { FreeSessionSuggestion, SuggestedExercise } from '@/domain/plans/suggestion-types'
import {
  gymCatalog,
  liftDrill,
  lifts,
  suggestionMuscleModel as muscleModel,
  suggestionNow,
} from '../daily-suggestion.fixture'
import type { SuggestionInput } from './candidates'
import { topUpMuscleCoverage } from './coverage'
import { buildFreeSessionSuggestion } from './free-session-suggestion'
import { recoveryOf } from './recovery.fixture'
import { buildSingleDrillSuggestion } from './suggested-exercise'

const { chest, triceps, lats, biceps, quads, glutes } = testMuscleIds
const { bench, squat, curl } = lifts

function suggest(changes: Partial<SuggestionInput> = {}): FreeSessionSuggestion {
  const suggestion = buildFreeSessionSuggestion(
    { ...gymCatalog, muscleModel, selectedEquipmentKeys: ['barbell'], ...changes },
    suggestionNow,
  )
  expect(validateFreeSessionSuggestion(suggestion)).toBe(suggestion)
  return suggestion
}

const pickedIds = (changes: Partial<SuggestionInput>) => suggest(changes).exercises.map(({ drillId }) => drillId)
/** From before a long break. */
const withLoads = (...drillIds: number[]) =>
  drillIds.map((drillId) => ({ drillId, suggestedWeight: 50, lastUsedDaysAgo: 28 }))
const doneLately = ({ id }: DrillRecord, targetReps: number) => ({
  drillId: id,
  lastUsedDaysAgo: 7,
  setTargets: [setTargetFixture({ targetReps })],
})

describe('picking', () => {
  test('a new lifter gets the main movements in their order', () => {
    expect(suggest()).toMatchObject({
      suggestionId: 'free:2026-03-29:2-3-1-4',
      mode: 'partial_ready',
      sourceFreshness: 'cached',
      targetMuscles: [],
      targetMuscleGroups: [chest, lats, quads, glutes],
      warnings: [],
    })
  })

  test.each([
    [2, 3],
    [4.5, 5],
    [9, 6],
    [NaN, 4],
  ])('%d exercises asked for gives %d', (targetExerciseCount, count) => {
    expect(pickedIds({ targetExerciseCount })).toHaveLength(count)
  })

  test.each<[string, Partial<DrillRecord>, Partial<SuggestionInput>, boolean]>([
    ['counted in repetitions only', { unitId: 4 }, {}, false],
    ['never to be suggested', {}, { neverSuggestDrillIds: [1] }, false],
    ['beside the priorities', {}, { prioritizedMuscleGroupIds: [quads] }, false],
    ['on a resting injury', {}, { activeInjuryMuscleGroupIds: [chest] }, false],
    ['a mere variant', { selectorVariantOnly: true }, {}, false],
    ['a favourite variant', { selectorVariantOnly: true }, { favoriteDrillIds: [1] }, true],
    ['thrown', { movementPattern: 'throw' }, {}, false],
    ['thrown, and a favourite', { movementPattern: 'throw' }, { favoriteDrillIds: [1] }, true],
    ['niche', { commonnessLevel: 'niche' }, { favoriteDrillIds: [1] }, false],
    ['ungraded, for a beginner', { difficulty: null }, {}, false],
    ['ungraded, for an intermediate', { difficulty: null }, { experienceLevel: 'intermediate' }, true],
    ['no strength drill', { categoryId: 7 }, {}, false],
    ['without its equipment', { equipmentDetails: [equipmentRow('cable')] }, {}, false],
    ['without a safe load', {}, { drillHistory: [{ drillId: 1, historyStatus: 'has_history_no_safe_load' }] }, false],
    ['freshly trained', {}, { recoverySummary: recoveryOf({ chest: 'fresh' }) }, false],
  ])('a drill that is %s', (_, drill, input, isPicked) => {
    expect(pickedIds({ drills: [liftDrill(1, 'horizontal_push', chest, drill)], ...input })).toEqual(
      isPicked ? [1] : [],
    )
  })

  test('without candidates it recommends rest', () => {
    expect(suggest({ drills: [bench], recoverySummary: recoveryOf({ chest: 'fresh' }) })).toMatchObject({
      suggestionId: 'free:2026-03-29:',
      mode: 'rest_recommended',
      warnings: ['no_candidates', 'no_recovered_targets'],
      summaryReasonCodes: ['recovery_blocked_filtered'],
      blockedMuscles: ['chest'],
      muscleCoverage: { status: 'complete', targets: [] },
    })
  })

  test('a family and a movement are used once, but isolation may repeat', () => {
    const others = [liftDrill(7, 'squat', glutes), liftDrill(8, 'hinge', glutes, { groupId: squat.groupId })]
    expect(pickedIds({ drills: [squat, curl, lifts.extension, ...others] })).toEqual([2, 5, 6])
  })

  test('a muscle gets a second isolation exercise only where no other is left', () => {
    const drills = [squat, lifts.row, ...[7, 8].map((id) => liftDrill(id, 'isolation', biceps))]
    expect(pickedIds({ drills })).toEqual([2, 4, 7, 8])
    expect(pickedIds({ drills: [...drills, liftDrill(9, 'isolation', triceps)] })).toEqual([2, 4, 7, 9])
  })

  test('drills with a known load come before the order of movements', () => {
    expect(pickedIds({ drillHistory: withLoads(4, 5) })).toEqual([4, 2, 3, 5])
  })

  test('recovered muscles are covered first and become the targets', () => {
    expect(
      suggest({ recoverySummary: recoveryOf({ triceps: 'recovered', biceps: 'recovered', quads: 'possible' }) }),
    ).toMatchObject({
      suggestionId: 'free:2026-03-29:2-3-5-6',
      targetMuscles: ['biceps', 'triceps'],
      targetMuscleGroups: [triceps, biceps],
      cautionMuscles: ['quads'],
    })
  })

  test('a new drill does not cover a muscle in place of its familiar twin, unless it is a favourite', () => {
    const twin = liftDrill(7, 'horizontal_push', triceps, { groupId: bench.groupId })
    const input = {
      drills: [bench, twin],
      drillHistory: withLoads(7),
      recoverySummary: recoveryOf({ chest: 'recovered' }),
    }
    expect(pickedIds(input)).toEqual([7])
    expect(pickedIds({ ...input, favoriteDrillIds: [1] })).toEqual([1])
  })

  const restedBut = (muscle: string) =>
    recoveryOf({ chest: 'recovered', lats: 'recovered', quads: 'recovered', [muscle]: 'possible' })
  test.each<[string, (number | null)[], Partial<SuggestionInput>, number[]]>([
    ['after two weeks', [14, 13], {}, [curl.id]],
    ['the one that waited longest', [15, 20], {}, [lifts.extension.id]],
    ['before all the one never trained', [null, 27], {}, [curl.id]],
    ['and the next after four weeks, should the lifter always skip the first', [null, 28], {}, [5, 6]],
    ['also when no RIR tells of recovery', [14, 13], { recoverySummary: null }, [curl.id]],
    ['not while it is tired', [14, 13], { recoverySummary: restedBut('biceps') }, []],
    ['not in the first workout after a long break', [28, 28], { drillHistory: withLoads(1, 2, 4, 5, 6) }, []],
    ['not before', [13, 13], {}, []],
  ])('a neglected muscle gets a drill of its own: %s', (_, daysAgo, input, drillIds) => {
    const drillHistory = [
      ...withLoads(1, 2, 4).map((history) => ({ ...history, lastUsedDaysAgo: 3 })),
      ...daysAgo.map((days, index) => ({ drillId: 5 + index, lastUsedDaysAgo: days })),
    ]
    // The tired glutes only help.
    const helpedCurl = { ...curl, muscleGroups: [...curl.muscleGroups, muscleRow(glutes, 40, 'secondary')] }
    const drills = [bench, squat, lifts.row, helpedCurl, lifts.extension]
    const recoverySummary = restedBut('glutes')
    const picked = pickedIds({ drills, drillHistory, recoverySummary, targetExerciseCount: 3, ...input })
    expect(picked.filter((id) => id === curl.id || id === lifts.extension.id)).toEqual(drillIds)
  })

  test('a neglected muscle gets its usual exercise, and one that takes the place of the bench press only for want of others', () => {
    const dip = liftDrill(7, 'horizontal_push', triceps, { onboardingPriority: 1 })
    const benchDip = liftDrill(8, 'isolation', triceps, { onboardingPriority: 1, commonnessLevel: 'common' })
    const drillHistory = withLoads(bench.id).map((history) => ({ ...history, lastUsedDaysAgo: 3 }))
    const firstTwo = (...others: DrillRecord[]) => pickedIds({ drills: [bench, ...others], drillHistory }).slice(0, 2)
    expect(firstTwo(dip, benchDip, lifts.extension)).toEqual([bench.id, lifts.extension.id])
    expect(firstTwo(dip, benchDip)).toEqual([bench.id, benchDip.id])
    expect(firstTwo(dip)).toEqual([dip.id])
  })

  test('who finds a squat with weight too easy gets none without it', () => {
    const unloaded = liftDrill(7, 'squat', quads, { groupId: squat.groupId, calisthenics: true, equipmentDetails: [] })
    const drillHistory = [doneLately(squat, 19)]
    expect(pickedIds({ drills: [squat, unloaded, liftDrill(8, 'squat', quads)], drillHistory })).toEqual([8])
    expect(pickedIds({ drills: [squat, unloaded], drillHistory })).toEqual([squat.id])
  })

  test.each([
    ['ten dips gets no fifteen push-ups', 10, 8],
    ['two dips gets push-ups', 2, 7],
  ])('who does %s', (_, dips, drillId) => {
    const pushUp = liftDrill(7, 'horizontal_push', chest, { calisthenics: true, equipmentDetails: [] })
    const dip = liftDrill(8, 'horizontal_push', chest, { commonnessLevel: 'common' })
    const drillHistory = [doneLately(pushUp, 15), doneLately(dip, dips)]
    expect(pickedIds({ drills: [pushUp, dip], drillHistory })).toEqual([drillId])
  })

  const bodyweightPress = (id: number, muscle: number, percentOwnWeight: number, changes: Partial<DrillRecord> = {}) =>
    liftDrill(id, 'horizontal_push', muscle, { calisthenics: true, equipmentDetails: [], percentOwnWeight, ...changes })
  const pushUp = bodyweightPress(7, chest, 65)

  test.each([
    ['ten push-ups gets triceps work beside them', 10, [pushUp.id, 9]],
    ['fifteen push-ups gets a harder press in their place', 15, [8, 9]],
  ])('who does %s', (_, pushUps, drillIds) => {
    const diamondPushUp = bodyweightPress(8, triceps, 65, { commonnessLevel: 'common', onboardingPriority: 1 })
    const benchDip = liftDrill(9, 'isolation', triceps, { commonnessLevel: 'common' })
    const drills = [pushUp, diamondPushUp, benchDip]
    expect(pickedIds({ drills, drillHistory: [doneLately(pushUp, pushUps)] })).toEqual(drillIds)
  })

  const inclinePushUp = bodyweightPress(8, chest, 48)

  test('who can do neither push-ups nor easier ones practises the easier ones', () => {
    const drillHistory = [doneLately(pushUp, 1), doneLately(inclinePushUp, 1)]
    expect(pickedIds({ drills: [pushUp, inclinePushUp], drillHistory })).toEqual([inclinePushUp.id])
  })

  test('who finds push-ups too easy gets no easier ones', () => {
    const floorPress = liftDrill(9, 'horizontal_push', chest, { commonnessLevel: 'common' })
    const drillHistory = [doneLately(pushUp, 20)]
    expect(pickedIds({ drills: [pushUp, inclinePushUp, floorPress], drillHistory })).toEqual([floorPress.id])
    expect(pickedIds({ drills: [pushUp, inclinePushUp], drillHistory })).toEqual([pushUp.id])
  })

  test.each([
    ['twenty leg presses come before', 20, [2, 7]],
    ['thirty give way to', 30, [7]],
  ])('where no heavier leg press is to be had, %s leg extensions', (_, repetitions, drillIds) => {
    const drills = [squat, liftDrill(7, 'isolation', quads)]
    expect(pickedIds({ drills, drillHistory: [doneLately(squat, repetitions)] })).toEqual(drillIds)
  })

  const allRecovered = recoveryOf({ chest: 'recovered', glutes: 'recovered', lats: 'recovered', quads: 'recovered' })
  test.each<[string, number[], Partial<SuggestionInput>]>([
    ['every few days', [2, 9, 3, 5], {}],
    ['once a week, when every muscle has recovered', [7, 13, 7, 12], { recoverySummary: allRecovered }],
  ])('the movements take turns for who trains %s', (_, daysAgo, input) => {
    const drillHistory = daysAgo.map((lastUsedDaysAgo, index) => ({ drillId: 1 + index, lastUsedDaysAgo }))
    const drills = [bench, squat, lifts.deadlift, lifts.row]
    expect(pickedIds({ drills, drillHistory, targetExerciseCount: 3, ...input })).toEqual([2, 4, 3])
  })

  test('large muscles are targets before small ones', () => {
    const small = { ...muscleModel, [biceps]: { ...muscleModel[biceps], stimulusAreaRole: 'secondary_area' } }
    const recoverySummary = recoveryOf({ biceps: 'recovered', triceps: 'recovered' })
    expect(suggest({ muscleModel: small as typeof muscleModel, recoverySummary }).targetMuscles).toEqual([
      'triceps',
      'biceps',
    ])
  })

  test.each([
    ['too hard', 3, 7, 7],
    ['hard', 4, 7, 1],
    ['easy', 18, 7, 1],
    ['too easy', 19, 7, 7],
    ['too easy two months ago', 19, 56, 1],
  ])(
    'a drill that is %s gives way to another for its muscle, if there is one',
    (_, targetReps, lastUsedDaysAgo, id) => {
      const drillHistory = [{ drillId: 1, lastUsedDaysAgo, setTargets: [setTargetFixture({ targetReps })] }]
      expect(pickedIds({ drills: [bench, liftDrill(7, 'horizontal_push', chest)], drillHistory })).toEqual([id])
      expect(pickedIds({ drills: [bench], drillHistory })).toEqual([1])
    },
  )

  test('eighty better drills for one muscle leave room for the best of another', () => {
    const presses = Array.from({ length: 80 }, (_, index) => liftDrill(100 + index, 'horizontal_push', chest))
    const drillHistory = withLoads(...presses.map(({ id }) => id))
    expect(pickedIds({ drills: [curl, ...presses], drillHistory })).toEqual([100, curl.id])
  })

  test('prioritised muscles are the targets as far as they are trained', () => {
    expect(suggest({ drills: [bench, squat, curl], prioritizedMuscleGroupIds: [quads, lats, chest] })).toMatchObject({
      targetMuscles: ['quads', 'chest'],
      targetMuscleGroups: [chest, quads],
      warnings: ['limited_candidates'],
    })
  })

  test('while the prioritised muscles rest, others are trained', () => {
    const input = { drills: [bench, squat], prioritizedMuscleGroupIds: [quads] }
    expect(pickedIds(input)).toEqual([squat.id])
    expect(pickedIds({ ...input, recoverySummary: recoveryOf({ quads: 'fresh' }) })).toEqual([bench.id])
  })

  test('isolation work for another muscle serves a priority only as a favourite, or in a workout that would be too short', () => {
    const withBiceps = { muscleGroups: [muscleRow(lats, 80), muscleRow(biceps, 20, 'secondary')] }
    const drills = [curl, { ...lifts.row, ...withBiceps }, liftDrill(7, 'isolation', lats, withBiceps)]
    const input = { prioritizedMuscleGroupIds: [biceps], drillHistory: withLoads(7) }
    const enough = { ...input, drills: [...drills, liftDrill(8, 'isolation', biceps)] }
    expect(pickedIds(enough)).toEqual([4, 5, 8])
    expect(pickedIds({ ...enough, favoriteDrillIds: [7] })).toContain(7)
    expect(pickedIds({ ...input, drills })).toEqual([4, 5, 7])
  })

  test('an injury in reload gets light work first, even on a blocked muscle', () => {
    const setTargets = [3, 4, 5].map((setNumber) => setTargetFixture({ setNumber, optional: true }))
    const { exercises } = suggest({
      reloadInjuryMuscleGroupIds: [biceps],
      recoverySummary: recoveryOf({ biceps: 'fresh' }),
      drillHistory: [{ drillId: curl.id, setTargets }],
    })
    expect(exercises[0]).toMatchObject({
      drillId: curl.id,
      sets: 2,
      repMin: 7,
      repMax: 11,
      targetRir: 5,
      recoveryStatus: 'caution',
      confidence: 'low',
      setTargets: [
        { setNumber: 1, optional: false },
        { setNumber: 2, optional: false },
      ],
    })
  })

  test('an exercise is worth two sets, also where its history is too young for more than one', () => {
    const drillHistory = [{ drillId: bench.id, setTargets: [setTargetFixture({ targetReps: 8 })] }]
    const { exercises } = suggest({ drills: [bench], drillHistory, recoverySummary: recoveryOf({ chest: 'possible' }) })
    expect(exercises).toMatchObject([{ sets: 2, setTargets: [{ targetReps: 8 }, { setNumber: 2, targetReps: 8 }] }])
  })

  const tired = recoveryOf({ chest: 'possible' })
  test.each<[string, Partial<SuggestionInput>]>([
    ['ready_workout', { drillHistory: withLoads(1, 2, 3, 4) }],
    ['partial_ready', { drillHistory: withLoads(1, 2, 3) }],
    ['recovery_limited', { recoverySummary: tired }],
    ['recovery_limited', { drills: [bench, squat] }],
    ['rest_recommended', { drills: [bench, squat], recoverySummary: tired }],
  ])('the mode %s', (mode, input) => {
    expect(suggest(input).mode).toBe(mode)
  })
})

describe('coverage', () => {
  const incline = liftDrill(7, 'vertical_push', chest)
  const planned = (drillId: number, changes: Partial<SuggestedExercise> = {}) =>
    suggestedExerciseFixture({ drillId, sets: 1, ...changes })
  function topUp(exercises: SuggestedExercise[], drills: DrillRecord[], targets: number[]) {
    return topUpMuscleCoverage({
      exercises,
      drills,
      targetMuscleGroupIds: targets,
      lifter: { trainingLevel: 'intermediate', birthYear: null },
      muscleModel,
      now: suggestionNow,
      mostSets: 4,
    })
  }

  test('of two equal exercises the earlier gets the sets, its optional set first', () => {
    const setTargets = [setTargetFixture(), setTargetFixture({ setNumber: 2, optional: true })]
    const { exercises, coverage } = topUp([planned(1, { setTargets }), planned(7)], [bench, incline], [chest, quads])
    expect(exercises.map(({ sets }) => sets)).toEqual([2, 1])
    expect(exercises[0]?.setTargets.map(({ optional }) => optional)).toEqual([false, false])
    expect(coverage).toMatchObject({ status: 'complete', targets: [{ muscle: 'chest', adequate: true }] })
  })

  test.each<[string, (number | null)[], number | null, number]>([
    ['27 days away', [27], null, 4],
    ['28 days away', [28], null, 2],
    ['the same with something done today', [28, 0], null, 2],
    ['in training, with the usual done again today', [28, 0], 3, 4],
    ['a first day', [null, 0], null, 4],
  ])('%s: the sets of an exercise', (_, daysAgo, previousWorkoutDaysAgo, sets) => {
    const press = { ...bench, muscleGroups: [muscleRow(chest, 100, 'secondary')] }
    const drillHistory = daysAgo.map((lastUsedDaysAgo, index) => ({
      drillId: index === 0 ? press.id : curl.id,
      lastUsedDaysAgo,
      setTargets: [setTargetFixture()],
    }))
    expect(suggest({ drills: [press], drillHistory, previousWorkoutDaysAgo }).exercises).toMatchObject([{ sets }])
    const drillHistoryOfOthers = drillHistory.map((summary) => ({ ...summary, drillId: summary.drillId + 100 }))
    const withNewDrill = suggest({ drills: [press], drillHistory: drillHistoryOfOthers, previousWorkoutDaysAgo })
    expect(withNewDrill.exercises).toMatchObject([{ sets }])
  })

  test('it stops at four sets an exercise and eight in all, and spares tired muscles', () => {
    const muscles = [chest, lats, quads, glutes]
    const drills = muscles.map((id) => liftDrill(id, null, id, { muscleGroups: [muscleRow(id, 100, 'secondary')] }))
    const exercises = muscles.map((id) => planned(id, { recoveryStatus: id === chest ? 'caution' : 'allowed' }))
    const result = topUp(exercises, drills, muscles)
    expect(result.exercises.map(({ sets }) => sets)).toEqual([1, 4, 4, 3])
    expect(result.coverage.insufficientMuscleGroupIds).toEqual(muscles)
  })
})

test('one drill is prescribed by its defaults, unless it counts no weight', () => {
  expect(buildSingleDrillSuggestion(curl, null)).toMatchObject({
    sets: 3,
    repMin: 10,
    repMax: 15,
    targetRir: 1,
    reasonCodes: [],
  })
  expect(buildSingleDrillSuggestion({ ...curl, unitId: 4 }, null)).toBeNull()
})
