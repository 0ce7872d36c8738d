import { expect, test } from 'vitest'
import { buildTestLoadSettings, inLb } from '@/domain/equipment/equipment.fixture'
import { programExerciseFixture } from '@/domain/plans/plans.fixture'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { loadValueToKg } from '@/domain/units/load-value'
import { gymLoads, performedSets } from './progression.fixture'
import { type AdviceContext, adviseProgression } from './progression-advice'
import { summarizeSlotPerformance } from './slot-performance'

type Fields = Partial<ProgramSessionExercise>

function advise(fields: Fields, sets: ProgramPerformance[], context: AdviceContext = {}) {
  const exercise = programExerciseFixture(fields)
  const advice = adviseProgression(exercise, summarizeSlotPerformance(exercise, sets), {
    ...gymLoads,
    baseRepMin: 8,
    baseRepMax: 12,
    plannedWeight: exercise.primaryEquipmentKey === 'barbell' ? 98 : null,
    ...context,
  })
  return [advice.action, advice.suggestedWeight, advice.suggestedRepMin, advice.suggestedRepMax]
}

const all = (weight: number | null, reps: number) => performedSets(weight, [reps, reps, reps])
const withThird = (fields: Partial<ProgramPerformance>) => [
  ...performedSets(100, [12, 12]),
  ...performedSets(100, [12], { setIndex: 2, ...fields }),
]
const heavierThanPlanned = (reps: [number, number, number]) =>
  reps.flatMap((count, setIndex) => performedSets(107.5 - 2.5 * setIndex, [count], { setIndex }))
const thenAt = (weight: number, after: ProgramPerformance[]) => [
  ...after,
  ...performedSets(weight, [10], { setIndex: after.length }),
]
const cable: Fields = { primaryEquipmentKey: 'cable' }
const assisted: Fields = { ...cable, loadMode: 'assisted' }
const bodyweight: Fields = { loadMode: 'bodyweight', primaryEquipmentKey: null, equipmentKeys: [] }
const atCeiling: Fields = { repMin: 28, repMax: 30 }

test.each<[string, Fields, ProgramPerformance[], unknown[]]>([
  ['every set at the top', {}, all(100, 12), ['increase_weight', 102.5, 8, 12]],
  ['the same above 100 kg', {}, all(102.5, 12), ['increase_weight', 105, 8, 12]],
  ['the same without an RIR', {}, withThird({ actualRir: null }), ['increase_weight', 102.5, 8, 12]],
  ['the same to failure', {}, withThird({ actualRir: 0 }), ['keep_as_planned', 100, 8, 12]],
  [
    'more than that to failure',
    {},
    performedSets(100, [15, 14, 13], { actualRir: 0 }),
    ['increase_weight', 102.5, 8, 12],
  ],
  ['a set below the range', {}, performedSets(97.5, [12, 12, 7]), ['decrease_weight', 92.5, 8, 12]],
  ['inside the range', {}, all(100, 10), ['keep_as_planned', 100, 8, 12]],
  [
    'more than planned, too much for the last sets',
    {},
    performedSets(110, [9, 7, 6]),
    ['decrease_weight', 102.5, 8, 12],
  ],
  ['far more than planned', {}, performedSets(120, [6, 5, 4]), ['keep_as_planned', 97.5, 8, 12]],
  ['a set short', {}, performedSets(100, [12, 12]), ['keep_as_planned', 100, 8, 12]],
  ['a poor set beyond the plan', {}, performedSets(100, [12, 12, 12, 3]), ['increase_weight', 102.5, 8, 12]],
  [
    'a set without a place',
    {},
    [...performedSets(20, [1], { setIndex: -1 }), ...all(100, 12)],
    ['increase_weight', 102.5, 8, 12],
  ],
  ['heavier until the last set', {}, withThird({ actualWeight: 95 }), ['keep_as_planned', 100, 8, 12]],
  ['heavier only once', {}, thenAt(95, thenAt(95, performedSets(100, [12]))), ['keep_as_planned', 97.5, 8, 12]],
  [
    'heavier once the planned weight was too easy',
    {},
    thenAt(102.5, thenAt(102.5, performedSets(97.5, [12]))),
    ['keep_as_planned', 102.5, 8, 12],
  ],
  ['heavier for the last set alone', {}, thenAt(125, performedSets(97.5, [12, 12])), ['keep_as_planned', 97.5, 8, 12]],
  ['mixed weights, all heavier', {}, heavierThanPlanned([10, 9, 8]), ['keep_as_planned', 102.5, 8, 12]],
  ['too heavy for the repetitions', {}, heavierThanPlanned([10, 9, 7]), ['keep_as_planned', 97.5, 8, 12]],
  [
    'lighter after a miss at the planned weight',
    {},
    thenAt(85, performedSets(97.5, [9, 4])),
    ['decrease_weight', 92.5, 8, 12],
  ],
  ['lighter after a miss at less than planned', {}, thenAt(80, performedSets(95, [4])), ['decrease_weight', 90, 8, 12]],
  [
    'lighter after a miss at more than planned',
    {},
    thenAt(97.5, performedSets(110, [4])),
    ['keep_as_planned', 97.5, 8, 12],
  ],
  ['heavier after a miss', {}, thenAt(105, performedSets(97.5, [7])), ['keep_as_planned', 97.5, 8, 12]],
  [
    'heavier instead of more',
    { repMin: 14, repMax: 16 },
    heavierThanPlanned([10, 9, 8]),
    ['keep_as_planned', 102.5, 8, 12],
  ],
  [
    'far less than planned, as after an injury',
    {},
    performedSets(40, [12, 12, 12], { actualRir: 6 }),
    ['increase_weight', 42.5, 8, 12],
  ],
  ['mixed setups', {}, withThird({ equipmentLoadSetupId: 'other' }), ['keep_as_planned', 97.5, 8, 12]],
  ['weights that differ by grams', {}, withThird({ actualWeight: 99.996 }), ['increase_weight', 102.5, 8, 12]],
  ['a step of exactly an eighth', cable, all(40, 12), ['increase_weight', 45, 8, 12]],
  ['a weight between two steps', cable, all(41, 12), ['increase_weight', 45, 8, 12]],
  ['an assistance between two steps', assisted, all(49, 12), ['decrease_weight', 45, 8, 12]],
  [
    'a fair step from a range raised where the weights ended',
    { ...cable, repMin: 12, repMax: 14 },
    all(40, 14),
    ['increase_weight', 45, 8, 12],
  ],
  ['a step too large for 30 repetitions', cable, all(5, 12), ['increase_reps', 5, 12, 14]],
  ['the same at the ceiling', { ...cable, ...atCeiling }, all(5, 30), ['increase_weight', 10, 8, 12]],
  [
    'a miss where the next lighter load is half as heavy',
    cable,
    performedSets(10, [8, 6, 5]),
    ['keep_as_planned', 10, 8, 12],
  ],
  ['far too few there', cable, all(10, 6), ['decrease_weight', 5, 8, 12]],
  ['a miss in a raised range', { ...cable, repMin: 16, repMax: 18 }, all(20, 15), ['keep_as_planned', 20, 14, 16]],
  [
    'a miss at the end of the stack',
    { ...cable, repMin: 16, repMax: 18 },
    all(100, 15),
    ['keep_as_planned', 100, 14, 16],
  ],
  ['the end of the stack', cable, all(100, 12), ['increase_reps', 100, 12, 14]],
  ['the same at the ceiling', { ...cable, ...atCeiling }, all(100, 30), ['keep_as_planned', 100, 28, 30]],
  ['less assistance', assisted, all(50, 12), ['decrease_weight', 45, 8, 12]],
  ['the same where that is a quarter less', assisted, all(20, 12), ['decrease_weight', 15, 8, 12]],
  [
    'the same from a raised range',
    { ...assisted, repMin: 12, repMax: 14 },
    all(20, 14),
    ['decrease_weight', 15, 8, 12],
  ],
  ['more assistance after a miss', assisted, all(50, 7), ['increase_weight', 55, 8, 12]],
  ['the same where that is far more', assisted, performedSets(20, [8, 4, 3]), ['increase_weight', 25, 8, 12]],
  ['the body alone', { ...bodyweight, repMin: 15, repMax: 17 }, all(0, 17), ['increase_reps', 0, 17, 19]],
  ['far more than was asked of the body alone', bodyweight, all(0, 21), ['increase_reps', 0, 21, 23]],
  [
    'a raised range of it after a miss',
    { ...bodyweight, repMin: 19, repMax: 21 },
    all(0, 18),
    ['keep_as_planned', 0, 16, 18],
  ],
  ['the body alone where it is too heavy', bodyweight, performedSets(0, [4, 3, 2]), ['keep_as_planned', 0, 2, 4]],
  ['a band that is', { loadMode: 'repetitions' }, performedSets(null, [4, 3, 2]), ['keep_as_planned', null, 2, 4]],
  [
    'the body alone where only the last set was',
    bodyweight,
    performedSets(0, [14, 9, 7]),
    ['keep_as_planned', 0, 8, 12],
  ],
  [
    'a lowered range of it once all sets reach its end',
    { ...bodyweight, repMin: 2, repMax: 4 },
    all(0, 4),
    ['increase_reps', 0, 4, 6],
  ],
  ['weight on the body after a miss', bodyweight, all(10, 7), ['keep_as_planned', 10, 8, 12]],
  ['weight on the body', bodyweight, all(10, 12), ['increase_weight', 12.5, 8, 12]],
  [
    'the same with more repetitions',
    { ...bodyweight, repMin: 14, repMax: 16 },
    all(10, 16),
    ['increase_weight', 12.5, 8, 12],
  ],
  ['a kettlebell on the body', bodyweight, all(12, 12), ['increase_reps', 12, 12, 14]],
  ['repetitions only', { loadMode: 'repetitions' }, all(null, 12), ['increase_reps', null, 12, 14]],
])('%s (case %#)', (_, fields, sets, advice) => {
  expect(advise(fields, sets)).toEqual(advice)
})

test('more assistance within the workout hides no miss', () => {
  const sets = thenAt(70, performedSets(50, [4]))
  expect(advise(assisted, sets, { plannedWeight: 50 })).toEqual(['increase_weight', 55, 8, 12])
  expect(advise(assisted, sets, { plannedWeight: 45 })).toEqual(['increase_weight', 55, 8, 12])
  expect(advise(assisted, sets, { plannedWeight: 60 })).toEqual(['keep_as_planned', 60, 8, 12])
})

test.each<[string, Fields, ProgramPerformance[], number | null, unknown[]]>([
  [
    'the next load instead of more repetitions',
    { ...cable, repMin: 14, repMax: 16 },
    performedSets(25, [10, 10, 9]),
    20,
    ['keep_as_planned', 25, 8, 12],
  ],
  [
    'the planned load as the pounds of another gym have it',
    { ...cable, repMin: 18, repMax: 20 },
    all(10.14, 20),
    10,
    ['increase_reps', 10, 20, 22],
  ],
  [
    'the lowered range of the body alone after a mere try with more',
    { ...bodyweight, repMin: 4, repMax: 6 },
    all(5, 4),
    0,
    ['keep_as_planned', 0, 4, 6],
  ],
  [
    'far less assistance after an easy set',
    assisted,
    thenAt(20, thenAt(20, performedSets(50, [12]))),
    50,
    ['keep_as_planned', 20, 8, 12],
  ],
  [
    'what was found for an exercise without a known load',
    {},
    thenAt(80, thenAt(80, performedSets(100, [5]))),
    null,
    ['keep_as_planned', null, 8, 12],
  ],
])('%s', (_, fields, sets, plannedWeight, advice) => {
  expect(advise(fields, sets, { plannedWeight })).toEqual(advice)
})

test('a large step is earned with repetitions, and then taken in the base range', () => {
  const afterAll = (repMax: number) => advise({ ...cable, repMin: repMax - 2, repMax }, all(20, repMax))
  expect(advise(cable, all(20, 12))).toEqual(['increase_reps', 20, 12, 14])
  expect(afterAll(14)).toEqual(['increase_reps', 20, 14, 16])
  expect(afterAll(18)).toEqual(['increase_weight', 25, 8, 12])
})

test('an eighth is a fair step in pounds too', () => {
  const pounds = {
    equipmentLoadSettings: buildTestLoadSettings('lb'),
    preferredWeightUnit: 'lb',
    baseRepMin: 12,
  } as const
  const [action, weight] = advise(cable, all(loadValueToKg(inLb(80)), 12), pounds)
  expect([action, weight]).toEqual(['increase_weight', expect.closeTo(Number(loadValueToKg(inLb(90))), 4)])
})

test.each([
  [20, 25],
  [40, 45],
])('a plan that began with many repetitions, as the weights ended at %s kg, asks for fewer with %s kg', (kg, next) => {
  const plan = { baseRepMin: 26, baseRepMax: 30, plannedWeight: kg }
  const advice = advise({ ...cable, repMin: 26, repMax: 30 }, all(kg, 30), plan)
  expect(advice).toEqual(['increase_weight', next, 12, 20])
})

test('a miss in such a plan is followed by fewer repetitions', () => {
  const plan = { baseRepMin: 26, baseRepMax: 30 }
  expect(advise({ ...cable, repMin: 26, repMax: 30 }, all(20, 25), plan)).toEqual(['keep_as_planned', 20, 24, 26])
})

test.each([
  ['all that a lighter one was asked for earns the next load', 52, 50, [13, 13, 13], 55],
  ["the plan's own repetitions are not all that it was asked for", 52, 50, [12, 12, 12], 52],
  ['all that a heavier one was asked for earns it', 48, 50, [10, 10, 10], 50],
  ["the plan's own repetitions with a heavier one earn the one after it", 48, 50, [12, 12, 12], 55],
  ['fewer than the plan asks for are enough with a heavier one', 48, 50, [7, 7, 7], 48],
  ['too few with a heavier one lead to the next lighter', 48, 50, [4, 4, 4], 45],
  ['a far too light one proves nothing', 150, 100, [30, 30, 30], 150],
  ['the lightest one, though too heavy, does not take its place', 4.4, 5, [3, 3, 3], 4.4],
  ['the lighter of two that are equally far keeps the load', 52.5, 50, [12, 12, 12], 52.5],
])('where a gym lacks the planned load, %s', (_, plannedWeight, kg, repetitions, next) => {
  expect(advise(cable, performedSets(kg, repetitions), { plannedWeight }).slice(1)).toEqual([next, 8, 12])
})

test('sets to failure beyond what a lighter one was asked for earn the next load there, too', () => {
  const sets = performedSets(50, [17, 16, 15], { actualRir: 0 })
  expect(advise(cable, sets, { plannedWeight: 52 })).toEqual(['increase_weight', 55, 8, 12])
})

test('all that a third more was asked for is progress, though it allows none of the fewest repetitions', () => {
  const raise = { ...cable, repMin: 10, repMax: 15, targetRirMin: 0, targetRirMax: 2 }
  const plan = { baseRepMin: 10, baseRepMax: 15, plannedWeight: 3.75 }
  expect(advise(raise, all(5, 4), plan)).toEqual(['increase_reps', 3.75, 15, 17])
})

test.each([
  ['where all loads are too light', 130, thenAt(90, performedSets(100, [22, 20])), 130],
  ['where the nearest is heavier', 22.5, thenAt(15, performedSets(20, [15, 13])), 22.5],
  ['after a failure with the nearest', 48, thenAt(45, performedSets(50, [4])), 45],
  ['after heavier ones that were done', 22.5, thenAt(20, performedSets(25, [10, 9])), 25],
])('a lighter last set in such a gym, %s', (_, plannedWeight, sets, next) => {
  expect(advise(cable, sets, { plannedWeight })[1]).toBe(next)
})

test('who trains only where the planned load is missing comes to the next one', () => {
  let [weight, repMin, repMax] = [12, 8, 12]
  for (let workout = 0; workout < 15 && weight !== 15; workout++) {
    const advice = advise({ ...cable, repMin, repMax }, all(10, 30), { plannedWeight: weight })
    ;[weight, repMin, repMax] = advice.slice(1) as [number, number, number]
  }
  expect([weight, repMin, repMax]).toEqual([15, 8, 12])
})
