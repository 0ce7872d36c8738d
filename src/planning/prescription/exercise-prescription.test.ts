import { describe, expect, test } from 'vitest'
import { buildTestDrill, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from '@/domain/equipment/equipment.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { doubtOf, evidenceDay } from '@/domain/prescription/prescription.fixture'
import { easiestWorkRir } from '@/domain/sets/rir-scale'
import { resolveAllowedWorkSteps } from './allowed-work-steps'
import { buildCapacityState } from './capacity-state'
import { buildExercisePrescription } from './exercise-prescription'
import {
  assistedPullUp,
  enteredLoads,
  freeSource,
  injuredAs,
  observedSet,
  prescriptionFixture,
  prescriptionInput,
  programSource,
  pullUp,
  setTargetsOf,
  steadyHistory,
  templateSource,
} from './prescription.fixture'
import type { DayObservation, ExercisePrescriptionInput, PrescriptionSource } from './prescription-input-types'
import { buildFrozenAnchor } from './targets/frozen-anchor'

type Fields = Partial<ExercisePrescriptionInput>

const plank = buildTestDrill({ unitId: 5 })
const firstHistory = { evidenceDays: [evidenceDay(3)], totalHistoryDayCount: 1 }
const longAgo = { evidenceDays: [60, 63, 66].map((age) => evidenceDay(age)), totalHistoryDayCount: 3 }
const anchorOf = (fields: Fields) => buildFrozenAnchor(prescriptionFixture(fields), 'today', 'materialized')
const threeFreeSets = freeSource({
  suggestedWeight: 75,
  setTargets: setTargetsOf([8, 75, 75], [8, 75, 75], [8, 75, 75]),
})

describe('the target from the plan', () => {
  test.each<[string, Fields, (number | null)[] | null]>([
    ['a load that the bar can make', {}, [100, 100, 100]],
    ['a load between two', { source: programSource({ nextSuggestedWeight: 101 }) }, [100, 100, 100]],
    [
      'a window, from inside',
      { source: templateSource({ suggestedWeight: 63, suggestedWeightMin: 61, suggestedWeightMax: 69 }) },
      [62.5, 62.5, 67.5],
    ],
    ["a program's add-on", { drill: pullUp, source: programSource({ nextSuggestedWeight: 7 }) }, [7, 7, 7]],
    [
      "a saved workout's body and add-on",
      { drill: pullUp, source: templateSource({ suggestedWeight: 90 }) },
      [10, 10, 10],
    ],
    [
      'no add-on without a body weight',
      { drill: pullUp, ownWeight: null, source: templateSource({ suggestedWeight: 90 }) },
      null,
    ],
    [
      "a program's assistance",
      { drill: assistedPullUp, source: programSource({ nextSuggestedWeight: 30 }) },
      [30, 30, 30],
    ],
    [
      "a suggestion's effective loads as assistance",
      {
        drill: assistedPullUp,
        source: freeSource({ suggestedWeight: 45, suggestedWeightMin: 40, suggestedWeightMax: 50 }),
      },
      [30, 35, 40],
    ],
  ])('%s', (_, fields, loads) => {
    expect(enteredLoads(prescriptionFixture(fields).baseTarget.load)).toEqual(loads)
  })

  test('repetitions make up for a load that the equipment lacks', () => {
    const drill = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
    const { baseTarget, reasonCodes } = prescriptionFixture({
      drill,
      source: programSource({ nextSuggestedWeight: 22 }),
    })
    expect(enteredLoads(baseTarget.load)).toEqual([20, 20, 20])
    expect(baseTarget.repMin).toBeGreaterThan(8)
    expect(reasonCodes).toEqual(
      expect.arrayContaining(['source_load_snapped_to_equipment', 'source_reps_adjusted_to_equipment']),
    )
  })

  test.each([
    ['a load as heavy as the planned one takes as many', 79, 80, [8, 12]],
    ['the end of a stack that is far too light, the most that is asked for', 300, 100, [30, 30]],
  ])('%s', (_, plannedKg, kg, [repMin, repMax]) => {
    const drill = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
    const { baseTarget } = prescriptionFixture({ drill, source: programSource({ nextSuggestedWeight: plannedKg }) })
    expect(enteredLoads(baseTarget.load)).toEqual([kg, kg, kg])
    expect(baseTarget).toMatchObject({ repMin, repMax })
  })

  test('one load between two that are far apart is replaced by one of them', () => {
    const drill = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
    const source = programSource({ nextSuggestedWeight: 12.5, nextRepMin: 12, nextRepMax: 14 })
    const { baseTarget } = prescriptionFixture({ drill, source })
    expect(enteredLoads(baseTarget.load)).toEqual([15, 15, 15])
    expect(baseTarget).toMatchObject({ repMin: 6, repMax: 6 })
  })

  test.each([2, 3.75])('no load is asked for where the lightest is far heavier than %s kg', (nextSuggestedWeight) => {
    const drill = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
    const { baseTarget } = prescriptionFixture({ drill, source: programSource({ nextSuggestedWeight }) })
    expect(baseTarget).toMatchObject({ load: null, repMin: 8, repMax: 12 })
  })

  test.each([90, 110, 140])('who hangs none of %s kg on their body today gets more repetitions instead', (kg) => {
    const { baseTarget } = prescriptionFixture({
      drill: pullUp,
      source: templateSource({ suggestedWeight: kg }),
      optionalLoadMode: 'none',
    })
    expect(enteredLoads(baseTarget.load)).toEqual([0, 0, 0])
    expect(baseTarget.repMin).toBeGreaterThan(8)
  })

  test('carried sets are not planned again, and valid set targets go before the set count', () => {
    expect(
      prescriptionFixture({ source: programSource({ sets: 4, carriedCompletedWorkSetCount: 2 }) })
        .remainingWorkSetCount,
    ).toBe(2)
    const source = freeSource({ sets: 5, setTargets: setTargetsOf([8, 60, 60], [12, 50, 50], [10, 0, 55]) })
    expect(prescriptionFixture({ source }).baseTarget).toMatchObject({ plannedWorkSetCount: 2, repMin: 8, repMax: 12 })
  })

  test.each<[string, Fields]>([
    ['the program asks for it', { source: programSource({ loadTargetState: 'manual_required' }) }],
    [
      'a band assists',
      { drill: { ...pullUp, loadModifier: 'band_assisted' }, source: freeSource({ suggestedWeight: 60 }) },
    ],
  ])('the start load is manual when %s', (_, fields) => {
    expect(prescriptionFixture(fields)).toMatchObject({
      baseTarget: { manualStartLoadRequired: true },
      suggestionBasis: { loadGuidance: 'manual' },
      confidence: 'low',
    })
  })

  test('capacity gives a program the loads that it lacks, also for assisted drills and in a deload', () => {
    const unloaded = programSource({ nextSuggestedWeight: null, loadTargetState: 'manual_required' })
    const switched = prescriptionFixture({ ...steadyHistory, source: unloaded })
    expect(switched.baseTarget.manualStartLoadRequired).toBe(false)
    expect(enteredLoads(switched.baseTarget.load)).toEqual([72.5, 72.5, 72.5])
    const assisted = prescriptionFixture({
      ...steadyHistory,
      drill: assistedPullUp,
      ownWeight: inKg(100),
      source: unloaded,
    })
    expect(assisted.reasonCodes).toContain('program_load_from_capacity')
    expect(assisted.baseTarget).toMatchObject({ manualStartLoadRequired: false, load: { suggestedAssistanceKg: 30 } })

    const deload = (nextSuggestedWeight: number | null) =>
      prescriptionFixture({
        ...steadyHistory,
        source: programSource({ targetRirMin: 4, targetRirMax: 4, nextSuggestedWeight }, 'deload'),
      })
    expect(deload(null).reasonCodes).toContain('deload_load_from_capacity')
    expect(enteredLoads(deload(null).baseTarget.load)).toEqual([67.5, 67.5, 67.5])
    expect(enteredLoads(deload(65).baseTarget.load)).toEqual([65, 65, 65])
  })

  const dumbbellPress = buildTestDrill({ equipmentDetails: [equipmentRow('dumbbell')], defaultEquipmentCount: 2 })
  const cablePulldown = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
  const coarseStack = buildTestStack({ minimum: inKg(40), increment: inKg(40) })
  test.each<[string, Fields, number | null, [number, number]]>([
    ['what a steady history supports', {}, 72.5, [8, 12]],
    ['something more careful after one workout', firstHistory, 70, [8, 12]],
    ['the heaviest dumbbells, and more repetitions', { drill: dumbbellPress }, 60, [16, 20]],
    [
      'fewer repetitions where the next lighter weight allows far too many',
      { drill: cablePulldown, equipmentLoadSettings: buildTestLoadSettings('kg', { setups: [coarseStack] }) },
      80,
      [4, 8],
    ],
    ['the body alone, however few pull-ups are possible', { drill: pullUp }, 0, [8, 12]],
    ['nothing for an exercise that was never done', { evidenceDays: [], totalHistoryDayCount: 0 }, null, [8, 12]],
  ])('a saved workout without loads gets %s', (_, fields, kg, [repMin, repMax]) => {
    const source = templateSource({ loadTargetState: 'manual_required' })
    const { baseTarget } = prescriptionFixture({ ...steadyHistory, source, ...fields })
    expect(enteredLoads(baseTarget.load)?.[1] ?? null).toBe(kg)
    expect(baseTarget).toMatchObject({ repMin, repMax, manualStartLoadRequired: kg === null })
  })

  const toFailure = { rir: 0, capacityOneRm: 93 }
  const failingHistory: Fields = {
    evidenceDays: [3, 6, 9, 12].map((age) => evidenceDay(age, age === 12 ? {} : toFailure)),
    totalHistoryDayCount: 4,
  }
  const assistedHistory: Fields = { ...steadyHistory, drill: assistedPullUp, ownWeight: inKg(100) }
  test.each<[string, Fields, Partial<SessionTemplateExercise>, number]>([
    ['more than the saved 50 kg from who has grown stronger', steadyHistory, { suggestedWeight: 50 }, 72.5],
    ['little less than that after two months away', longAgo, { suggestedWeight: 50 }, 67.5],
    ['the saved 50 kg after a single workout', firstHistory, { suggestedWeight: 50 }, 50],
    ['the saved 50 kg where no reserve was saved', steadyHistory, { suggestedWeight: 50, targetRir: null }, 50],
    [
      'the saved 70 kg where no reserve is asked and none was left',
      failingHistory,
      { suggestedWeight: 70, targetRir: 0 },
      70,
    ],
    ['the saved 80 kg that allow the fewest repetitions', steadyHistory, { suggestedWeight: 80 }, 80],
    ['less than the saved 100 kg that allow one repetition', steadyHistory, { suggestedWeight: 100 }, 72.5],
    ['less than the saved 50 kg of help from who has grown stronger', assistedHistory, { suggestedWeight: 50 }, 30],
    ['the saved 20 kg of help that allow the fewest repetitions', assistedHistory, { suggestedWeight: 20 }, 20],
    ['more than the saved 5 kg of help that allow one repetition', assistedHistory, { suggestedWeight: 5 }, 30],
  ])('a saved workout asks for %s', (_, history, saved, kg) => {
    const { baseTarget } = prescriptionFixture({ ...history, source: templateSource(saved) })
    expect(enteredLoads(baseTarget.load)).toEqual([kg, kg, kg])
  })

  test("a saved workout's timed and carried rounds", () => {
    const timed = prescriptionFixture({
      drill: plank,
      source: templateSource({ unitId: 5, suggestedMinute: 2, suggestedSecond: 30 }),
    })
    expect(timed.remainingWorkSteps[0]).toMatchObject({
      durationSeconds: 150,
      repMin: null,
      targetRirMin: null,
      load: null,
    })
    expect(timed.remainingWarmupSteps).toEqual([])

    const drill = buildTestDrill({ unitId: 3, equipmentDetails: [equipmentRow('dumbbell')], defaultEquipmentCount: 2 })
    const carry = (suggestedWeight: number) =>
      prescriptionFixture({ drill, source: templateSource({ unitId: 3, suggestedMeter: 40, suggestedWeight }) })
        .baseTarget
    expect(carry(50)).toMatchObject({ distanceMeters: 40, load: { suggestedLoggedLoadKg: 50, equipmentCount: 2 } })
    expect(carry(51)).toMatchObject({ load: null, manualStartLoadRequired: true })
  })

  test.each<[string, Fields]>([
    ['the drill is tracked otherwise than planned', { drill: buildTestDrill({ unitId: 4 }) }],
    ['a timed drill is in a program', { drill: plank, source: programSource({ unitId: 5 }) }],
    ['there are 31 rounds', { drill: plank, source: templateSource({ unitId: 5, sets: 31 }) }],
    ['no repetitions are planned', { source: freeSource({ repMin: null }) }],
  ])('there is none when %s', (_, fields) => {
    expect(buildExercisePrescription(prescriptionInput(fields))).toBeNull()
  })
})

test.each<[Fields, string]>([
  [{}, 'ready'],
  [{ sourceFreshness: 'cached' }, 'stale'],
  [{ sourceFreshness: 'cached', allowCachedCapacityEvidence: true }, 'ready'],
  [{ evidenceState: 'invalid', evidenceDays: null }, 'invalid'],
  [{ dayObservationState: 'missing' }, 'missing'],
  [{ evidenceDays: [], currentDayExercises: [observedSet(1, { syncState: 'failed' })] }, 'insufficient_history'],
  [
    {
      evidenceDays: [],
      totalHistoryDayCount: 0,
      currentDayExercises: [observedSet(1, { sourceExerciseInstanceId: 'other' })],
    },
    'tentative',
  ],
])('capacity, case %#', (fields, state) => {
  expect(buildCapacityState(prescriptionInput({ ...steadyHistory, ...fields })).state).toBe(state)
})

describe('safety and anchors', () => {
  test.each<[string, Fields, number]>([
    ['less weight', {}, 60],
    ['more assistance', { drill: assistedPullUp, source: programSource({ nextSuggestedWeight: 30 }) }, 45],
  ])('a reload is one easy set with %s', (_, fields, kg) => {
    const { remainingWorkSteps } = prescriptionFixture({ ...fields, injuryContext: injuredAs('reload') })
    expect(remainingWorkSteps).toMatchObject([{ targetRirMin: 5, targetRirMax: 7 }])
    expect(enteredLoads(remainingWorkSteps[0]?.load)).toEqual([kg, kg, kg])
  })

  test.each<[Fields, string, string]>([
    [{ injuryContext: injuredAs('rest'), frozenAnchor: anchorOf({}) }, 'blocked', 'injury_rest_blocked'],
    [{ injuryContext: { ...injuredAs('clear'), state: 'missing' } }, 'blocked', 'injury_context_missing'],
    [{ dayObservationState: 'missing' }, 'target_only', 'day_context_missing'],
  ])('no steps are given, case %#', (fields, projectionState, code) => {
    const prescription = prescriptionFixture({ source: threeFreeSets, ...fields })
    expect(prescription).toMatchObject({
      projectionState,
      remainingWorkSteps: [],
      remainingWarmupSteps: [],
      continuationWorkStep: null,
    })
    expect(prescription.reasonCodes).toContain(code)
    expect(resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: 4 }).remainingWorkSteps).toEqual([])
  })

  test('an anchor holds the target, and a ceiling that the injury no longer asks for', () => {
    const frozenAnchor = anchorOf({ injuryContext: injuredAs('reload') })
    const source = programSource({ nextSuggestedWeight: 120 })
    const held = prescriptionFixture({ source, frozenAnchor })
    expect(held).toMatchObject({
      baseTargetId: frozenAnchor.baseTargetId,
      effectiveTarget: frozenAnchor.effectiveTarget,
    })
    expect(held.safety).toMatchObject({ state: 'reload_adjusted', reusedFrozenSafetyCeiling: true })
    expect(held.reasonCodes).toEqual(expect.arrayContaining(['target_frozen', 'frozen_safety_ceiling_retained']))

    for (const foreign of [
      { dayId: 'yesterday' },
      { targetEngineVersion: 'v10' },
      { sourceExerciseInstanceId: 'other' },
    ]) {
      expect(prescriptionFixture({ source, frozenAnchor: { ...frozenAnchor, ...foreign } })).toEqual(
        prescriptionFixture({ source }),
      )
    }
  })
})

describe('the steps as sets are logged', () => {
  test('only performed work sets of this instance count, but any performed set changes the projection', () => {
    const others = [observedSet(1, { rir: 10 }), observedSet(2, { sourceExerciseInstanceId: 'other' })]
    const failed = observedSet(3, { syncState: 'failed' })
    const after = prescriptionFixture({ currentDayExercises: [...others, failed, observedSet(4)] })
    expect(after.remainingWorkSteps.map((step) => step.id)).toEqual(['work:2', 'work:3'])
    expect(enteredLoads(after.remainingWorkSteps[0]?.load)).toEqual([100, 100, 100])

    const idWith = (...currentDayExercises: typeof others) => prescriptionFixture({ currentDayExercises }).projectionId
    expect(idWith(failed)).toBe(idWith())
    expect(idWith(...others)).not.toBe(idWith())
    expect(idWith(...others)).toBe(idWith(...[...others].reverse()))
  })

  test('each set target is a step of its own', () => {
    const source = freeSource({ setTargets: setTargetsOf([5, 100, 110], [10, 80, 80]) })
    const loads = prescriptionFixture({ source }).remainingWorkSteps.map((step) => enteredLoads(step.load))
    expect(loads).toEqual([
      [100, 105, 110],
      [80, 80, 80],
    ])
  })

  test.each([
    ['stays after a set as planned', [observedSet(1)], 75],
    ['rises after a stronger set', [observedSet(1, { load: inKg(90) })], 90],
    [
      'goes by the latest set that was hard',
      [observedSet(1, { load: inKg(60) }), observedSet(2, { load: inKg(60), repetitions: 5, rir: 6 })],
      60,
    ],
    ['stays after a light set to warm up', [observedSet(1, { load: inKg(40), repetitions: 10, rir: 6 })], 75],
    [
      'rises after an easy set that shows more than was known',
      [observedSet(1, { load: inKg(80), repetitions: 6, rir: 6 })],
      80,
    ],
  ])("a free session's load %s", (_, currentDayExercises, kg) => {
    const { remainingWorkSteps, reasonCodes } = prescriptionFixture({
      ...steadyHistory,
      source: threeFreeSets,
      currentDayExercises,
    })
    const [next] = remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([kg, kg, kg])
    expect(next?.repMin).toBeLessThanOrEqual(8)
    expect(next?.repMax).toBeGreaterThanOrEqual(8)
    expect(reasonCodes.includes('in_session_load_adjusted')).toBe(kg !== 75)
  })

  test.each([
    [70, 75],
    [65, 65],
  ])('a light set to warm up leaves %i to %i kg as planned', (minimumKg, maximumKg) => {
    const { plannedWorkSteps, remainingWorkSteps } = prescriptionFixture({
      ...steadyHistory,
      source: freeSource({ setTargets: setTargetsOf([8, minimumKg, maximumKg], [8, minimumKg, maximumKg]) }),
      currentDayExercises: [observedSet(1, { load: inKg(60), repetitions: 10, rir: 6 })],
    })
    expect(remainingWorkSteps).toEqual(plannedWorkSteps.slice(1))
  })

  test.each([
    ['and one without a reserve', { rir: null }],
    ['and a heavier one', { load: inKg(50), repetitions: 10, rir: 6 }],
  ])('after weeks away, a light set to warm up %s take nothing off the plan', (_, second) => {
    const light = observedSet(1, { load: inKg(40), repetitions: 10, rir: 6 })
    const currentDayExercises = [light, observedSet(2, second)]
    const [next] = prescriptionFixture({ ...longAgo, source: threeFreeSets, currentDayExercises }).remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([75, 75, 75])
  })

  test.each([
    ['broken off', { repetitions: 4, rir: null }],
    ['short and very easy', { repetitions: 5, rir: 6 }],
  ])('where no load was planned, it stays the same after a set that was %s', (_, second) => {
    const [next] = prescriptionFixture({
      source: freeSource({ sets: 3 }),
      currentDayExercises: [observedSet(1, { repetitions: 10 }), observedSet(2, second)],
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([75, 75, 75])
  })

  test.each([
    ['the usual range', 10, [8, 12]],
    ['a narrow one around what is possible', 5, [4, 6]],
    ['a higher one', 18, [16, 20]],
  ])('without a planned load, the next set asks for %s', (_, repetitions, range) => {
    const [next] = prescriptionFixture({
      drill: pullUp,
      source: freeSource({ sets: 3 }),
      currentDayExercises: [observedSet(1, { load: inKg(80), repetitions, rir: 2 })],
    }).remainingWorkSteps
    expect([next?.repMin, next?.repMax]).toEqual(range)
  })

  test('where the heaviest there is allows a single repetition more than usual, that one is in the range', () => {
    const source = freeSource({ setTargets: setTargetsOf([13, 75, 75]) })
    const evidenceDays = [evidenceDay(2, { repetitions: 15, capacityOneRm: 117.5 })]
    const [first] = prescriptionFixture({ source, evidenceDays }).remainingWorkSteps
    expect([first?.repMin, first?.repMax]).toEqual([11, 15])
  })

  test('without capacity a free set has the usual range of the exercise, unless it asks for fewer or more', () => {
    const source = freeSource({ setTargets: setTargetsOf([3, 75, 75], [10, 75, 75], [20, 40, 40]) })
    const ranges = prescriptionFixture({ source }).remainingWorkSteps.map(({ repMin, repMax }) => [repMin, repMax])
    expect(ranges).toEqual([
      [2, 4],
      [8, 12],
      [18, 22],
    ])
  })

  test.each<[string, Fields, [number, number, number], number[]]>([
    ['one session says too little to change the usual range', firstHistory, [10, 70, 70], [8, 12]],
    ['a steady history narrows it', steadyHistory, [9, 72.5, 72.5], [8, 10]],
    ['fewer are possible where the set asks for far fewer', steadyHistory, [4, 85, 85], [3, 5]],
    ['around few repetitions it is a narrow one', firstHistory, [5, 77.5, 77.5], [4, 6]],
  ])('the range at a load: %s', (_, history, setTarget, range) => {
    const source = freeSource({ setTargets: setTargetsOf(setTarget) })
    const [step] = prescriptionFixture({ ...history, source }).plannedWorkSteps
    expect([step?.repMin, step?.repMax]).toEqual(range)
  })

  test.each([
    ['without capacity', {}],
    ['after one workout', firstHistory],
  ])('%s the heavier set of a ramp already asks for fewer', (_, history) => {
    const source = freeSource({ setTargets: setTargetsOf([10, 70, 70], [8, 75, 75]) })
    const { plannedWorkSteps } = prescriptionFixture({ ...history, source })
    expect(plannedWorkSteps.map(({ repMin, repMax }) => [repMin, repMax])).toEqual([
      [8, 12],
      [8, 10],
    ])
  })

  test('a stronger assisted set leads to less assistance', () => {
    const source = freeSource({ setTargets: setTargetsOf([8, 45, 45], [8, 45, 45]) })
    const prescription = prescriptionFixture({
      drill: assistedPullUp,
      source,
      currentDayExercises: [observedSet(1, { load: inKg(60) })],
    })
    expect(enteredLoads(prescription.plannedWorkSteps[1]?.load)).toEqual([35, 35, 35])
    expect(enteredLoads(prescription.remainingWorkSteps[0]?.load)).toEqual([20, 20, 20])
  })

  test('after an assistance of 50 lb a single one is suggested', () => {
    const [next] = prescriptionFixture({
      drill: assistedPullUp,
      source: freeSource({ suggestedWeight: null }),
      equipmentLoadSettings: buildTestLoadSettings('lb'),
      preferredWeightUnit: 'lb',
      currentDayExercises: [observedSet(1, { load: inKg(57.3) })],
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)?.map((kg) => Math.round((kg ?? 0) * 100))).toEqual([2268, 2268, 2268])
  })

  test.each([
    ['falls once', [8], 67.5],
    ['stays then', [8, 8], 67.5],
    ['falls again with missed repetitions', [8, 4], 52.5],
  ])('after sets with "0 left" the load %s', (_, sets, kg) => {
    const [next] = prescriptionFixture({
      ...steadyHistory,
      source: freeSource({ setTargets: setTargetsOf([8, 75, 75], [8, 75, 75], [8, 75, 75]) }),
      currentDayExercises: sets.map((repetitions, index) =>
        observedSet(index + 1, { load: inKg(75 - 7.5 * index), repetitions, rir: 0 }),
      ),
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)?.[1]).toBe(kg)
  })

  test.each([10, 20])(
    'after a far weaker set of %i kg, the next pin of the stack is not too heavy for the plan',
    (kg) => {
      const [next] = prescriptionFixture({
        ...steadyHistory,
        drill: buildTestDrill({ equipmentDetails: [equipmentRow('cable')] }),
        source: freeSource({ setTargets: setTargetsOf([9, 70, 70], [6, 75, 75]) }),
        currentDayExercises: [observedSet(1, { load: inKg(kg) })],
      }).remainingWorkSteps
      expect(enteredLoads(next?.load)).toEqual([kg, kg, kg])
    },
  )

  test.each<[string, [number, number, number], Partial<DayObservation>, number]>([
    ['the pin above, too heavy for the plan', [6, 10, 10], { load: inKg(10), repetitions: 15, rir: 3 }, 10],
    ['the pin below, at half the weight', [14, 10, 10], { load: inKg(10), repetitions: 13, rir: 0 }, 10],
    ['the planned pin, for far more repetitions', [12, 35, 35], { load: inKg(40), repetitions: 9 }, 40],
  ])('between the pins of a stack, not %s', (_, setTarget, done, kg) => {
    const [next] = prescriptionFixture({
      drill: buildTestDrill({ equipmentDetails: [equipmentRow('cable')] }),
      source: freeSource({ setTargets: setTargetsOf(setTarget, setTarget) }),
      currentDayExercises: [observedSet(1, done)],
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([kg, kg, kg])
  })

  const stack = buildTestDrill({ equipmentDetails: [equipmentRow('cable')] })
  test.each([
    ['the next lower pin', 60, [60], 55],
    ['that pin again, however often it is said', 60, [60, 55, 55], 55],
    ['the same pin where the next one is far lighter', 20, [20], 20],
  ])('sets with "0 left" instead of one lead to %s', (_, plannedKg, doneKg, kg) => {
    const prescription = prescriptionFixture({
      drill: stack,
      source: freeSource({
        repMin: 10,
        repMax: 15,
        targetRir: 1,
        setTargets: setTargetsOf([10, plannedKg, plannedKg]),
      }),
      currentDayExercises: doneKg.map((done, index) =>
        observedSet(index + 1, { load: inKg(done), repetitions: 10, rir: 0 }),
      ),
    })
    const { load, repMin, repMax } = prescription.continuationWorkStep ?? {}
    expect([enteredLoads(load)?.[1], repMin, repMax]).toEqual([kg, 10, 15])
  })

  test.each<[string, Partial<DayObservation>[], number]>([
    ['the planned weight as long as that allows the usual repetitions', [{ repetitions: 12, rir: 1 }], 80],
    ['the one in hand where only that does', [{ repetitions: 10, rir: 1 }], 75],
    ['one for the middle of the range where neither does', [{ rir: 0 }], 65],
    [
      'no lighter one after a few easy repetitions',
      [
        { repetitions: 10, rir: 1 },
        { load: inKg(50), repetitions: 10, rir: 6 },
      ],
      75,
    ],
    [
      'the planned one again once a lighter one has left more than asked',
      [
        { load: inKg(80), repetitions: 8, rir: 0 },
        { repetitions: 9, rir: 4 },
      ],
      80,
    ],
  ])('where 80 kg were planned, the next set gets %s', (_, sets, kg) => {
    const [next] = prescriptionFixture({
      drill: stack,
      source: freeSource({ setTargets: setTargetsOf([8, 80, 80], [8, 80, 80], [8, 80, 80]) }),
      currentDayExercises: sets.map((set, index) => observedSet(index + 1, set)),
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)?.[1]).toBe(kg)
  })

  test('two repetitions short of what is asked, the pin stays where the one below allows far more', () => {
    const setTargets = setTargetsOf([11, 30, 30], [11, 30, 30])
    const [next] = prescriptionFixture({
      drill: stack,
      source: freeSource({ repMin: 10, repMax: 15, targetRir: 1, setTargets }),
      currentDayExercises: [observedSet(1, { load: inKg(30) })],
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([30, 30, 30])
  })

  test('the next pin is not taken for fewer repetitions than asked, as long as this one allows them', () => {
    const [next] = prescriptionFixture({
      drill: stack,
      source: freeSource({ setTargets: setTargetsOf([10, 75, 75], [8, 80, 80]) }),
      currentDayExercises: [observedSet(1, { repetitions: 10 })],
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)).toEqual([75, 75, 75])
  })

  test('at the end of a stack, where more than usual was asked, the usual repetitions are no reason for less weight', () => {
    const setTarget: [number, number, number] = [16, 100, 100]
    const [next] = prescriptionFixture({
      drill: stack,
      source: freeSource({ setTargets: setTargetsOf(setTarget, setTarget, setTarget) }),
      currentDayExercises: [16, 12].map((repetitions, index) =>
        observedSet(index + 1, { load: inKg(100), repetitions }),
      ),
    }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([100, 8, 12])
  })

  const withoutLoad = { nextSuggestedWeight: null, suggestedWeight: null, loadTargetState: 'manual_required' } as const
  test.each<[string, Fields, Partial<DayObservation>, [number, number, number]]>([
    ['a program goes on with what was right', { source: programSource(withoutLoad) }, {}, [75, 8, 12]],
    [
      'also where history speaks for less',
      { ...steadyHistory, source: programSource(withoutLoad) },
      { load: inKg(80) },
      [80, 8, 12],
    ],
    [
      'also for an assistance, where history asks for less',
      { ...steadyHistory, drill: assistedPullUp, source: programSource(withoutLoad) },
      { load: inKg(60) },
      [20, 8, 12],
    ],
    [
      'any repetitions of those asked for are right',
      { ...steadyHistory, source: programSource(withoutLoad) },
      { load: inKg(72.5), repetitions: 12 },
      [72.5, 8, 12],
    ],
    ['any reserve of those asked for is right', { source: programSource(withoutLoad) }, { rir: 1 }, [75, 8, 12]],
    ['a saved workout gets lighter', { source: templateSource(withoutLoad) }, { rir: 0 }, [67.5, 8, 12]],
    [
      'the next pin is too heavy for what was too easy',
      { drill: stack, source: programSource(withoutLoad) },
      { load: inKg(40), repetitions: 10, rir: 4 },
      [40, 8, 12],
    ],
    [
      'the next pin is taken once it fits the repetitions that this one has outgrown',
      { drill: stack, source: programSource(withoutLoad) },
      { load: inKg(35), repetitions: 12, rir: 4 },
      [40, 8, 12],
    ],
    [
      'six pull-ups ask for no eight',
      { drill: pullUp, source: programSource(withoutLoad) },
      { load: null, repetitions: 6, rir: 1 },
      [0, 4, 6],
    ],
  ])('after the first set of an exercise whose load no plan knew, %s', (_, fields, done, next) => {
    // Another phone, which first sees the exercise after that set, has no anchor.
    for (const frozenAnchor of [anchorOf(fields), null]) {
      const prescription = prescriptionFixture({ ...fields, frozenAnchor, currentDayExercises: [observedSet(1, done)] })
      const { remainingWorkSteps } = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: 4 })
      const asked = remainingWorkSteps.map(({ load, repMin, repMax }) => [enteredLoads(load)?.[1], repMin, repMax])
      expect(asked).toEqual([next, next, next])
    }
  })

  const easy = { load: inKg(100), repetitions: 12, rir: 10 }
  const poundPlates = buildTestLoadSettings('lb', { setups: [{ ...buildTestBar(), plateUnit: 'lb' }] })
  test.each<[string, Fields, Partial<DayObservation>[], [number | null, number, number]]>([
    ['raises a free session', { source: threeFreeSets }, [{ rir: 10 }], [82.5, 9, 9]],
    ['raises a program', {}, [easy], [120, 8, 12]],
    [
      'raises it at a metric bar with pound plates, where 134.0925 lb were logged as 134.09',
      { equipmentLoadSettings: poundPlates, source: programSource({ nextSuggestedWeight: 60.82 }) },
      [{ ...easy, load: inLb(134.09) }],
      [72.163123, 8, 12],
    ],
    ['raises a saved workout', { source: templateSource({ suggestedWeight: 100 }) }, [easy], [120, 8, 12]],
    ['raises it from the third set on', {}, [{ load: inKg(100) }, { load: inKg(100) }, easy], [120, 8, 12]],
    [
      'counts on what is known already',
      { ...steadyHistory, source: programSource({ nextSuggestedWeight: 50 }) },
      [{ ...easy, load: inKg(50) }],
      [75, 8, 12],
    ],
    ['leaves the rest to a harder set', {}, [easy, { load: inKg(120), repetitions: 6, rir: 0 }], [100, 8, 12]],
    [
      'leads back towards the plan after a failed one',
      {},
      [
        { load: inKg(100), repetitions: 3, rir: 0 },
        { ...easy, load: inKg(80) },
      ],
      [95, 8, 12],
    ],
    ['gives more repetitions at the end of a stack', { drill: stack }, [easy], [100, 16, 20]],
    ['gives two more if that is what it has proven', { drill: stack }, [{ ...easy, repetitions: 6 }], [100, 10, 14]],
    ['is a warm-up at a lower weight', {}, [{ ...easy, load: inKg(95) }], [100, 8, 12]],
    ['is a warm-up with half the repetitions', {}, [{ ...easy, repetitions: 4 }], [100, 8, 12]],
    ['proves nothing where no load was planned', { source: freeSource() }, [easy], [null, 8, 12]],
    [
      'proves more there after a set that was work with less weight',
      { source: freeSource() },
      [
        { load: inKg(92.5), repetitions: 10, rir: 6 },
        { ...easy, load: inKg(95), repetitions: 10 },
      ],
      [107.5, 8, 12],
    ],
    ['gives more repetitions there once the stack ends', { source: freeSource(), drill: stack }, [easy], [100, 16, 20]],
    [
      'changes nothing in an easier week',
      { source: programSource({ targetRirMin: 4, targetRirMax: 4, nextSuggestedWeight: 100 }, 'deload') },
      [{ ...easy, rir: easiestWorkRir }],
      [100, 8, 12],
    ],
    [
      'leaves on the body what hung there',
      { drill: pullUp, optionalLoadMode: 'manual', source: programSource({ nextSuggestedWeight: 40 }) },
      [{ ...easy, load: inKg(80), addonLoad: inKg(40) }],
      [40, 16, 20],
    ],
    ['moves nothing during a reload', { injuryContext: injuredAs('reload') }, [easy], [60, 8, 12]],
  ])('a set with eight or more left %s', (_, fields, sets, [kg, ...range]) => {
    const prescription = prescriptionFixture({
      ...fields,
      currentDayExercises: sets.map((set, index) => observedSet(index + 1, set)),
    })
    const [next] = prescription.remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1] ?? null, next?.repMin, next?.repMax]).toEqual([kg, ...range])
  })

  test.each([
    ['less weight than planned will do', 55, 10, 4, 55],
    ['more of it changes nothing', 80, 10, 4, 67.5],
    ['it falls where it left too little', 67.5, 6, 0, 52.5],
    ['a light set to warm up changes nothing', 40, 10, 6, 67.5],
  ])('in an easier week %s', (_, doneKg, repetitions, rir, kg) => {
    for (const nextSuggestedWeight of [67.5, null]) {
      const targets = { targetRirMin: 4, targetRirMax: 4, nextSuggestedWeight }
      const [next] = prescriptionFixture({
        ...steadyHistory,
        source: programSource(targets, 'deload'),
        currentDayExercises: [observedSet(1, { load: inKg(doneKg), repetitions, rir })],
      }).remainingWorkSteps
      expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([kg, 8, 12])
    }
  })

  const heavy = { nextSuggestedWeight: 107.5, nextRepMin: 4, nextRepMax: 6 }
  const failed = { load: inKg(107.5), repetitions: 2, rir: 0 }
  test.each<[string, PrescriptionSource, Partial<DayObservation>[], number]>([
    ['a failed set makes a program lighter', programSource(heavy), [failed], 92.5],
    [
      'a failed set makes a saved workout lighter',
      templateSource({ suggestedWeight: 107.5, repMin: 4, repMax: 6 }),
      [failed],
      92.5,
    ],
    [
      'a set that then goes as asked keeps its weight',
      programSource(heavy),
      [failed, { load: inKg(92.5), repetitions: 4, rir: 1 }],
      92.5,
    ],
    ['a tired last repetition changes nothing', programSource(heavy), [{ ...failed, repetitions: 3 }], 107.5],
    ['nor does a set that was broken off', programSource(heavy), [{ ...failed, rir: null }], 107.5],
    ['nor a failure at far more than planned', programSource(heavy), [{ ...failed, load: inKg(130) }], 107.5],
    [
      'a better set leads back to the plan, not beyond it',
      programSource(heavy),
      [failed, { load: inKg(107.5), repetitions: 6, rir: 4 }],
      107.5,
    ],
  ])('of 4 to 6 repetitions at 107.5 kg: %s', (_, source, sets, kg) => {
    const currentDayExercises = sets.map((set, index) => observedSet(index + 1, set))
    const [next] = prescriptionFixture({ source, currentDayExercises }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([kg, 4, 6])
  })

  test.each([
    [2, 5, 100],
    [2, 4, 80],
    [1, 4, 82.5],
  ])(
    'instead of 6 to 10 repetitions with %i left, %i with none left lead to %f kg',
    (targetRirMin, repetitions, kg) => {
      const targets = { nextRepMin: 6, nextRepMax: 10, targetRirMin, targetRirMax: targetRirMin + 2 }
      const [next] = prescriptionFixture({
        source: programSource({ nextSuggestedWeight: 100, ...targets }),
        currentDayExercises: [observedSet(1, { load: inKg(100), repetitions, rir: 0 })],
      }).remainingWorkSteps
      expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([kg, 6, 10])
    },
  )

  test('a failed set of the body alone changes no plan, for nothing lighter exists', () => {
    const [next] = prescriptionFixture({
      drill: pullUp,
      source: programSource({ nextSuggestedWeight: 0 }),
      currentDayExercises: [observedSet(1, { load: inKg(80), repetitions: 3, rir: 0 })],
    }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([0, 8, 12])
  })

  test('thirty repetitions of a warm-up take no work set away, and the warming up goes on', () => {
    const prescription = prescriptionFixture({
      ...steadyHistory,
      source: programSource({ nextSuggestedWeight: 82.5 }),
      currentDayExercises: [observedSet(1, { load: inKg(20), repetitions: 30, rir: 10 })],
    })
    expect(prescription.completedWorkSetCount).toBe(0)
    expect(prescription.remainingWarmupSteps.map(({ load }) => enteredLoads(load)?.[1])).toEqual([50, 65])
  })

  test.each([
    [40, 44],
    [25, 35],
  ])('who has saved %s to %s repetitions of the body alone is asked for these in every set', (repMin, repMax) => {
    const { remainingWorkSteps } = prescriptionFixture({
      evidenceDays: [3, 6, 9].map((age) => evidenceDay(age, { capacityOneRm: 150 })),
      drill: pullUp,
      source: templateSource({ repMin, repMax }),
      currentDayExercises: [observedSet(1, { load: inKg(80), repetitions: repMax, rir: 10 })],
    })
    expect(remainingWorkSteps).toMatchObject([
      { repMin, repMax },
      { repMin, repMax },
    ])
  })

  test('thirty repetitions of the body alone are the most that is asked for', () => {
    const [next] = prescriptionFixture({
      drill: pullUp,
      source: programSource({ nextSuggestedWeight: null, nextRepMin: 15, nextRepMax: 20 }),
      currentDayExercises: [observedSet(1, { load: inKg(80), repetitions: 30, rir: 10 })],
    }).remainingWorkSteps
    expect([next?.repMin, next?.repMax]).toEqual([25, 30])
  })

  test('who can do more than thirty of them is asked for thirty again', () => {
    const done = { load: inKg(80), repetitions: 30, rir: 6 }
    // Five grams short of thirty-one, which is within the tolerance.
    const capacityOneRm = (80 - 0.005) / 0.54069
    const [next] = prescriptionFixture({
      drill: pullUp,
      source: freeSource({ suggestedWeight: 80, setTargets: setTargetsOf([30, 80, 80], [30, 80, 80]) }),
      evidenceDays: [3, 6, 9].map((age) => evidenceDay(age, { repetitions: 30, capacityOneRm })),
      totalHistoryDayCount: 3,
      currentDayExercises: [observedSet(1, done)],
    }).remainingWorkSteps
    expect(next).toMatchObject({ setNumber: 2, repMin: 26, repMax: 30 })
  })

  const doubted = { load: inKg(100), repetitions: 30, anomalyReview: doubtOf(100, 30) }
  test.each([
    ['alone', [doubted], 75],
    ['beside a usual one', [doubted, {}], 75],
    ['with another like it', [doubted, doubted], 132.5],
  ])('a set that was logged past a doubt, %s', (_, sets, kg) => {
    const [next] = prescriptionFixture({
      ...steadyHistory,
      source: threeFreeSets,
      currentDayExercises: sets.map((set, index) => observedSet(index + 1, set)),
    }).remainingWorkSteps
    expect(enteredLoads(next?.load)?.[1]).toBe(kg)
  })

  test('a further set of an outgrown program asks for what the last one did', () => {
    const done = [easy, ...[2, 3, 4].map(() => ({ load: inKg(120), repetitions: 10 }))]
    const prescription = prescriptionFixture({
      currentDayExercises: done.map((set, index) => observedSet(index + 1, set)),
    })
    const { remainingWorkSteps } = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: 4 })
    expect(remainingWorkSteps).toMatchObject([{ setNumber: 4, load: { suggestedLoggedLoadKg: 120 } }])
  })

  const weightedPullUp: Fields = {
    ...steadyHistory,
    drill: pullUp,
    ownWeight: inKg(62.5),
    optionalLoadMode: 'manual',
    lastAddedLoad: inKg(12.5),
  }

  test.each([
    ['is suggested again', 8, 8, 12.5, 8],
    ['stays for two repetitions less', 8, 6, 12.5, 5],
    ['stays for four of six', 6, 4, 12.5, 3],
    ['comes off after a failed set', 8, 2, 0, 5],
  ])('a weight that was added to the body by hand %s', (_, asked, repetitions, addedKg, repMin) => {
    const prescription = prescriptionFixture({
      drill: pullUp,
      source: freeSource({ sets: 3, repMin: asked }),
      optionalLoadMode: 'manual',
      currentDayExercises: [observedSet(1, { load: inKg(80), addonLoad: inKg(12.5), repetitions })],
    })
    const [next] = prescription.remainingWorkSteps
    expect([enteredLoads(next?.load), next?.repMin]).toEqual([[addedKg, addedKg, addedKg], repMin])
  })

  test('once it was taken off, the next set has more repetitions of the body alone', () => {
    const [next] = prescriptionFixture({
      drill: pullUp,
      source: freeSource(),
      optionalLoadMode: 'none',
      currentDayExercises: [observedSet(1, { load: inKg(80), addonLoad: inKg(20) })],
    }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([0, 16, 20])
  })

  const open = { nextSuggestedWeight: 0, loadTargetState: 'authoritative' } as const
  const longAgo = { evidenceDays: [120, 123, 126, 129].map((age) => evidenceDay(age)), totalHistoryDayCount: 4 }
  const unknown = { evidenceDays: [], totalHistoryDayCount: 0 }
  const outgrown: Fields = { source: programSource(open), lastAddedLoad: inKg(2.5) }
  const afterWeakDay = [evidenceDay(1, { repetitions: 5, capacityOneRm: 88 }), ...steadyHistory.evidenceDays]
  const away = [36, 39, 42, 45].map((age) => evidenceDay(age, { capacityOneRm: 110 }))
  test.each<[string, Fields, (number | undefined)[]]>([
    ['a free session', { source: freeSource({ setTargets: setTargetsOf([15, 62.5, 62.5]) }) }, [12.5, 8, 9]],
    ['a saved workout without loads', { source: templateSource({ repMin: 6, repMax: 10 }) }, [12.5, 6, 10]],
    ['a program that knows no more than the body', { source: programSource(open) }, [12.5, 8, 12]],
    [
      'a program that has gone on to more',
      { source: programSource({ ...open, nextSuggestedWeight: 15 }) },
      [15, 8, 12],
    ],
    ['a saved workout that asks for the body', { source: templateSource({ suggestedWeight: 62.5 }) }, [0, 8, 12]],
    ['left to the deck for who reports no RIR', { ...unknown, source: programSource(open) }, [undefined, 8, 12]],
    ['less after a long break', { ...longAgo, source: programSource(open) }, [5, 8, 12]],
    ['less than was ever possible', { source: programSource(open), lastAddedLoad: inKg(40) }, [12.5, 8, 12]],
    ['a plate more for who has outgrown it', outgrown, [5, 8, 12]],
    ['the same after a weak workout', { ...outgrown, evidenceDays: afterWeakDay }, [2.5, 8, 12]],
    ['the same after some weeks away', { ...outgrown, evidenceDays: away }, [2.5, 14, 18]],
    ['the same where there are no plates', { ...outgrown, equipmentLoadSettings: null }, [2.5, 12, 16]],
    ['but the same kettlebell again', { source: programSource(open), lastAddedLoad: inKg(4) }, [4, 8, 12]],
  ])('the weight that hung on the body the last time is suggested from the first set on: %s', (_, fields, expected) => {
    const [first] = prescriptionFixture({ ...weightedPullUp, ...fields }).remainingWorkSteps
    expect([enteredLoads(first?.load)?.[1], first?.repMin, first?.repMax]).toEqual(expected)
  })

  test('an easy set with it changes nothing about what the next one is held against', () => {
    const done = { load: inKg(62.5), addonLoad: inKg(5), repetitions: 12 }
    const { plannedWorkSteps, remainingWorkSteps } = prescriptionFixture({
      ...weightedPullUp,
      ...longAgo,
      source: programSource(open),
      currentDayExercises: [observedSet(1, { ...done, rir: 6 }), observedSet(2, { ...done, rir: 10 })],
    })
    expect(enteredLoads(plannedWorkSteps[0]?.load)?.[1]).toBe(5)
    expect(remainingWorkSteps[0]).toMatchObject({ repMin: 16, repMax: 20 })
  })

  test('the body alone warms up for what hangs on it', () => {
    const { remainingWarmupSteps } = prescriptionFixture({ ...weightedPullUp, source: programSource(open) })
    expect(remainingWarmupSteps.map(({ targetReps, load }) => [targetReps, enteredLoads(load)?.[1]])).toEqual([
      [4, 0],
      [2, 0],
    ])
  })

  test.each<[string, Fields]>([
    ['a saved workout', { source: templateSource({ repMin: 8, repMax: 12 }) }],
    ['a saved workout, at the first RIR ever,', { ...unknown, source: templateSource({ repMin: 8, repMax: 12 }) }],
    ['a program', { source: programSource(open) }],
  ])('%s that names no added weight goes on with what hangs there today', (_, fields) => {
    const done = observedSet(1, { load: inKg(62.5), addonLoad: inKg(10) })
    const [next] = prescriptionFixture({ ...weightedPullUp, ...fields, currentDayExercises: [done] }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([10, 8, 12])
  })

  test('the first weight on the body stays there, although far more repetitions were asked of the body alone', () => {
    const [next] = prescriptionFixture({
      ...weightedPullUp,
      lastAddedLoad: null,
      source: freeSource({ setTargets: setTargetsOf([15, 62.5, 62.5], [15, 62.5, 62.5]) }),
      currentDayExercises: [observedSet(1, { load: inKg(62.5), addonLoad: inKg(12.5) })],
    }).remainingWorkSteps
    expect([enteredLoads(next?.load)?.[1], next?.repMin, next?.repMax]).toEqual([12.5, 8, 9])
  })

  test('a finished free session goes on from its last step', () => {
    const prescription = prescriptionFixture({
      source: threeFreeSets,
      currentDayExercises: [1, 2, 3].map((n) => observedSet(n)),
    })
    expect(prescription).toMatchObject({ remainingWorkSetCount: 0, continuationWorkStep: { id: 'work:4' } })
    const { remainingWorkSteps } = resolveAllowedWorkSteps({ prescription, requestedWorkSetCount: 5 })
    expect(remainingWorkSteps).toMatchObject(
      [4, 5].map((setNumber) => ({ setNumber, load: { suggestedLoggedLoadKg: 75 } })),
    )
  })

  test.each<[string, Fields, number | null, number, number[]]>([
    ['as planned', {}, null, 3, [1, 2, 3]],
    ['more than planned', {}, 5, 5, [1, 2, 3, 4, 5]],
    ['fewer than are done', { currentDayExercises: [observedSet(1), observedSet(2)] }, 1, 2, []],
    ['more than a reload bears', { injuryContext: injuredAs('reload') }, 4, 1, [1]],
  ])('asking for sets: %s', (_, fields, requestedWorkSetCount, allowedWorkSetCount, setNumbers) => {
    expect(resolveAllowedWorkSteps({ prescription: prescriptionFixture(fields), requestedWorkSetCount })).toMatchObject(
      {
        allowedWorkSetCount,
        remainingWorkSteps: setNumbers.map((setNumber) => ({ id: `work:${setNumber}`, repMin: 8 })),
      },
    )
  })

  test('an optional set is not planned, and brings its own load to who asks for one more', () => {
    const source = freeSource({ sets: 2, setTargets: setTargetsOf([8, 75, 75], [8, 75, 75], [7, 80, 80]) })
    const prescription = prescriptionFixture({ source })
    const kgOfSets = (requestedWorkSetCount: number | null) =>
      resolveAllowedWorkSteps({ prescription, requestedWorkSetCount }).remainingWorkSteps.map(
        ({ load }) => enteredLoads(load)?.[2],
      )
    expect([kgOfSets(null), kgOfSets(3)]).toEqual([
      [75, 75],
      [75, 75, 80],
    ])
  })

  test('sets beyond a plan of unlike steps are empty', () => {
    const uniform = prescriptionFixture()
    const plannedWorkSteps = uniform.plannedWorkSteps.map((step) => ({ ...step, repMin: step.setNumber }))
    const allowed = resolveAllowedWorkSteps({
      prescription: { ...uniform, plannedWorkSteps },
      requestedWorkSetCount: 4,
    })
    expect(allowed.remainingWorkSteps[3]).toMatchObject({ id: 'work:4', repMin: null, load: null })
  })
})
