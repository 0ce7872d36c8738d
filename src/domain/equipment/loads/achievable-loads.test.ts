/*
 * Pins down how a wanted weight in kilograms becomes one that the equipment can make: rounding,
 * stepping to neighbours, filtering quick choices and picking inside a window. The contexts built
 * at the top are shared by the tests, which spread them into new objects for variations. Expected
 * values follow from the fixture's bars, plates and stacks, so changing a fixture moves them.
 */
import { describe, expect, test } from 'vitest'
import { testEquipmentCatalog } from '../../catalog/catalog.fixture'
import { buildTestBar, buildTestLoadSettings, buildTestStack, inKg, inLb } from '../equipment.fixture'
import type { EquipmentLoadSettings } from '../load-settings'
import { kgOrZero } from '../plates/plate-weights'
import { roundToAchievableLoad } from './achievable-loads'
import { filterAchievableLoads, findNeighbourLoads, listAdjacentLoads, minimumAchievableLoad } from './load-choices'
import type { LoadContext } from './load-context'
import { pickAchievableLoad, pickAchievableLoadByMode, roundLoadAtLeast } from './load-picking'

function on(equipmentKey: string, settings: Partial<EquipmentLoadSettings> = {}): LoadContext {
  return {
    equipmentKey,
    equipmentCatalog: testEquipmentCatalog,
    equipmentLoadSettings: buildTestLoadSettings('kg', settings),
  }
}

/**
 * The key is passed on with its spaces and capital, so every expectation on this bar also requires
 * lookups to normalize it.
 */
const bar = on(' Barbell ')
const stack = on('cable')
/**
 * The maximum is off the regular grid: 4.5 + 13 × 6.8 = 92.9, and another full step would give
 * 99.7, so the last step to 97 is only 4.1.
 */
const poundStack = on('cable', {
  setups: [buildTestStack({ minimum: inKg(4.5), maximum: inKg(97), increment: inKg(6.8) })],
})
const dumbbells = { ...on('dumbbell'), defaultEquipmentCount: 2 }
const bodyOnly = { calisthenics: true, baseLoad: 70 }
const belt = { ...on('weight_plate'), ...bodyOnly }
/**
 * Plates go on in pairs, so the third 10 stays unused: 20 + 2 × (20 + 20 + 10) = 120 is the
 * heaviest load.
 */
const homeBar = on('barbell', {
  plateLoadingModeByUnit: { kg: 'limited', lb: 'unlimited' },
  plateInventory: [
    { weight: inKg(10), quantity: 3 },
    { weight: inKg(20), quantity: 4 },
  ],
})

describe('rounding', () => {
  // Out of range, the nearest end wins over the mode: 19 "down" still gives the empty bar. A tie
  // such as 61.25 goes up.
  test.each([
    ['a bar', bar, 61, 'nearest', 60],
    ['half a step', bar, 61.25, 'nearest', 62.5],
    ['just above a load', bar, 60.1, 'up', 62.5],
    ['below the bar', bar, 19, 'down', 20],
    ['beyond the plates', homeBar, 130, 'up', 120],
    ['a pair of dumbbells', dumbbells, 24, 'nearest', 25],
    ['a sandbag filed under them', { ...dumbbells, defaultEquipmentCount: 1, variantFamilyId: 7 }, 26, 'nearest', 26],
    ['beyond the stack', stack, 102, 'up', 100],
    ['a last step that is shorter', poundStack, 95.5, 'nearest', 97],
    ['just below the last weight', poundStack, 96.9, 'down', 92.9],
    ['the body alone', bodyOnly, 90, 'up', 70],
    ['a plate on a belt', belt, 81, 'nearest', 80],
    ['a plate-loaded machine', on('plate_loaded_machine'), 41, 'nearest', 40],
    [
      'the same for who counts in pounds',
      { ...on('plate_loaded_machine'), preferredWeightUnit: 'lb' },
      41,
      'nearest',
      40,
    ],
    ['a machine without a setup', on('machine'), 40, 'nearest', null],
    ['no load', bar, 0, 'up', null],
  ] as const)('%s', (_, context, load, mode, expected) => {
    expect(roundToAchievableLoad(load, context, mode)).toBe(expected)
  })

  test.each([
    ['barbell', Array.from({ length: 92 }, (_, step) => 45 + 5 * step)],
    ['cable', Array.from({ length: 20 }, (_, step) => 10 + 10 * step)],
    ['dumbbell', [10, 15, 20, 25, 30, 40, 50, 60]],
  ])('a pound load that the %s makes stays where it is', (key, pounds) => {
    const context = on(key, buildTestLoadSettings('lb'))
    for (const load of pounds.map((value) => kgOrZero(inLb(value)))) {
      const rounded = roundToAchievableLoad(load, context)
      expect(rounded).toBeCloseTo(load, 5)
      // Feeding the rounded result back in must change nothing, and the tiny error of a pound
      // conversion must not push "up" or "down" to the next step.
      for (const given of [load, rounded]) {
        const results = [
          roundToAchievableLoad(given, context, 'up'),
          roundToAchievableLoad(given, context, 'down'),
          roundLoadAtLeast(1, given, context),
        ]
        expect(results).toEqual([rounded, rounded, rounded])
      }
    }
  })

  // The second argument is the minimum: 60 is nearest to 60.5 but lies below it, so the next load
  // up is taken.
  test('a minimum is never undercut', () => {
    expect(roundLoadAtLeast(55, 60.5, bar)).toBe(62.5)
  })

  test('drills that share a location get the ladders of their own bars', () => {
    const twoBars = on('barbell', {
      setups: [buildTestBar(), buildTestBar(inKg(15), 'light')],
      setupSelections: [{ scopeKind: 'group', scopeId: 2, equipmentKey: 'barbell', setupId: 'light' }],
    })
    // Group 1 has no selection and gets the 20 kg bar; group 2 selects the 15 kg one.
    expect([1, 2].map((groupId) => minimumAchievableLoad({ ...twoBars, groupId }))).toEqual([20, 15])
    expect([bodyOnly, dumbbells, on('band')].map(minimumAchievableLoad)).toEqual([70, 10, null])
  })
})

describe('neighbouring loads', () => {
  test.each([
    [60, bar, 57.5, 62.5],
    [0, bar, null, 20],
    [0, on('plate_loaded_machine'), null, 2.5],
    [100, stack, 95, null],
    [70, belt, null, 71.25],
    [71.25, belt, 70, 72.5],
  ])('of %s kg', (load, context, previous, next) => {
    expect(findNeighbourLoads(load, context)).toEqual({ previous, next })
  })

  // With 20s and 25s a side carries 0, 20, 25, 40, 45, 50 or 60. Neighbours are listed nearest
  // first, and the list is shorter than the limit when the loads run out.
  test('follow the gaps that the plates leave', () => {
    const bigPlates = on('barbell', { plateWeights: [inKg(20), inKg(25)] })
    expect(listAdjacentLoads(70, bigPlates, 4)).toEqual({ previous: [60, 20], next: [100, 110, 120, 140] })
    expect(listAdjacentLoads(20, homeBar, 9).next).toEqual([40, 60, 80, 100, 120])
  })

  // 67.5 drops out because its 23.75 a side needs both 1.25 and 2.5 on top of a 20.
  test('quick choices take at most one small plate a side', () => {
    expect(filterAchievableLoads([0, 60, 62.5, 65, 67.5, 70], bar)).toEqual([0, 60, 62.5, 65, 70])
    expect(filterAchievableLoads([7], stack)).toEqual([7])
  })
})

describe('picking within a window', () => {
  // The bounds may come in either order. Unlike in rounding, the tie at 61.25 goes to the lower
  // load.
  test.each([
    [61, 58, 64, 60],
    [61, 64, 60.5, 62.5],
    [61.25, 60, 62.5, 60],
    [61, 60.5, 62, null],
    [61, NaN, 64, null],
  ])('%s kg between %s and %s', (target, low, high, expected) => {
    expect(pickAchievableLoad(target, low, high, bar)).toBe(expected)
  })

  // The load is body weight minus assistance: a target of 50 wants 28 of help, and 25 gives 53
  // while 30 gives 48, below the window.
  test('an assisted drill picks among the assistances', () => {
    const model = { mode: 'assisted', baseLoadKg: 78 } as const
    expect(pickAchievableLoadByMode(50, 49, 54, stack, model)).toBe(53)
    expect(pickAchievableLoadByMode(50, 49, 52, stack, model)).toBeNull()
    expect(pickAchievableLoadByMode(90, 50, 110, stack, model)).toBe(73)
    const poundStack = on('cable', buildTestLoadSettings('lb'))
    // 50 lb of help leaves about 55.32, slightly over the 55.3 limit, yet it must still count as
    // inside.
    expect(pickAchievableLoadByMode(54, 45, 55.3, poundStack, model)).toBe(55.3)
  })
})
