/*
 * Checks the plate solvers in two ways: against loadings written out by hand, and against a
 * brute-force list of everything that fits on one end. The results of the solvers are flattened to
 * plain lists of marked weights, one entry a plate, so that both sides can be compared as arrays.
 * Order matters throughout, as the best loading has to come first.
 */
import { describe, expect, test } from 'vitest'
import { sumOf } from '../../basics/numbers'
import type { LoadValue } from '../../units/load-value'
import { buildTestBar, buildTestLoadSettings, inKg, inLb } from '../equipment.fixture'
import type { EquipmentLoadSettings } from '../load-settings'
import { findFewestPlates } from './fewest-plates'
import { type PlateCombination, solveBarPlateCombinations, solvePlateCombinations } from './plate-solver'
import { kgOrZero } from './plate-weights'

const gym = buildTestLoadSettings()
const poundGym = buildTestLoadSettings('lb')
/**
 * Quantities count single plates, so a bar gets half of them a side, rounded down: seven of 5 kg
 * give three and three of 20 kg give one.
 */
const homeGym = buildTestLoadSettings('kg', {
  plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' },
  plateInventory: [
    ...[
      [1.25, 4],
      [2, 2],
      [5, 7],
      [10, 4],
      [20, 3],
    ].map(([value = 0, quantity = 0]) => ({ weight: inKg(value), quantity })),
    { weight: inLb(45), quantity: 4 },
  ],
})

const markings = ({ plates }: PlateCombination) =>
  plates.flatMap((plate) => Array<number>(plate.countPerEnd).fill(plate.markedWeight.value))

/**
 * The bar comes in the unit of the target, 45 lb or 20 kg, and the target includes it.
 */
function loadBar(target: LoadValue, settings: EquipmentLoadSettings, maxPlatesPerEnd = 10): number[][] {
  const setup = buildTestBar(target.unit === 'lb' ? inLb(45) : inKg(20))
  const plateLoading = { geometry: 'double_ended', maxPlatesPerEnd }
  return solveBarPlateCombinations({
    targetWeightKg: kgOrZero(target),
    equipmentKey: 'barbell',
    plateLoading,
    setup,
    settings,
  }).map(markings)
}

/** Every way to put these plates (heaviest first, one entry a plate) on one end, best first. */
function everyLoading(plates: number[], maxPlates: number): number[][] {
  const extend = (loaded: number[], from: number): number[][] => [
    loaded,
    ...plates.flatMap((plate, index) => {
      // Of equal plates side by side only the first may start a branch, or the same loading would
      // be listed twice. With 10, 10 the second is skipped at the top, but is taken after the
      // first, where it equals `from`.
      const isNext = index === from || (index > from && plates[index - 1] !== plate)
      return isNext && loaded.length < maxPlates ? extend([...loaded, plate], index + 1) : []
    }),
  ]
  // The sort is stable, so loadings of equal length stay in the order of the recursion, heavier
  // plates first, which is the solver's own tie-break.
  return extend([], 0).sort((first, second) => first.length - second.length)
}

describe('loading a bar', () => {
  test.each([
    [
      '100 kg',
      inKg(100),
      gym,
      [
        [25, 15],
        [20, 20],
        [25, 10, 5],
      ],
    ],
    ['the empty bar', inKg(20.04), gym, [[]]],
    ['less than the bar', inKg(19.9), gym, []],
    ['between two loads', inKg(101), gym, []],
    [
      '225 lb',
      inLb(225),
      poundGym,
      [
        [45, 45],
        [45, 35, 10],
        [45, 35, 5, 5],
      ],
    ],
  ])('%s', (_, target, settings, expected) => {
    expect(loadBar(target, settings)).toEqual(expected)
  })

  // Ten of each size act as an endless supply, because the loadings compared here stop at seven
  // plates.
  const tenOfEach = (sizes: number[]) => sizes.flatMap((size) => Array<number>(10).fill(size))

  test.each([
    ['kilogram plates', gym, tenOfEach([25, 20, 15, 10, 5, 2.5, 1.25]), inKg, 20, 300, 2.5],
    ['pound plates', poundGym, tenOfEach([45, 35, 25, 10, 5, 2.5]), inLb, 45, 500, 5],
    ['counted plates', homeGym, [20, 10, 10, 5, 5, 5, 2, 1.25, 1.25], inKg, 20, 150, 0.5],
  ])('agrees with trying everything: %s', (_, settings, plates, toLoad, bar, heaviest, step) => {
    const loadings = everyLoading(plates, 7).map((loading) => ({
      loading,
      total: bar + 2 * sumOf(loading, (plate) => plate),
    }))
    for (let target = bar; target <= heaviest; target += step) {
      // Plates and steps are multiples of a quarter, which floating point holds exactly, so `===`
      // is enough. A target that no loading hits expects an empty list.
      const best = loadings.filter(({ total }) => total === target).slice(0, 3)
      expect(loadBar(toLoad(target), settings, 7), `at ${target}`).toEqual(best.map(({ loading }) => loading))
    }
  })
})

test('a machine takes plates of both units unless one is asked for', () => {
  const query = { targetWeightKg: 20 + kgOrZero(inLb(45)), geometry: 'single_ended', settings: homeGym }
  expect(solvePlateCombinations(query).map(markings)).toEqual([
    [45, 20],
    [45, 10, 10],
    [45, 10, 5, 5],
  ])
  // The target is about 40.41 kg. Kilogram plates here add up in quarters of a kilogram, so the
  // nearest conceivable sum, 40.5, is still outside the tolerance.
  expect(solvePlateCombinations({ ...query, weightUnit: 'kg' })).toEqual([])
})

// Zero needs no plates and gives an empty list, but 0.04 kg gives null, as an empty stack doesn't
// count as near. For 30 kg, 15 + 15 is found before 20 + 10 and 25 + 5 and stays.
test.each([
  [inKg(27.5), gym, [25, 2.5]],
  [inKg(30), gym, [15, 15]],
  [inKg(0), gym, []],
  [inKg(0.04), gym, undefined],
  [inKg(80), homeGym, [20, 20, 20, 10, 10]],
  [inLb(90), poundGym, [45, 45]],
])('the fewest plates for %j', (target, settings, expected) => {
  const found = findFewestPlates({ targetWeightKg: kgOrZero(target), settings })
  expect(found?.plates.flatMap((plate) => Array<number>(plate.count).fill(plate.markedWeight.value))).toEqual(expected)
})
