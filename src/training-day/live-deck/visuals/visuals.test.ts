import { afterEach, describe, expect, test, vi } from 'vitest'
import { buildTestLoadSettings, buildTestStack } from '@/domain/equipment/equipment.fixture'
import { readTechniqueTipsVisible, useTechniqueTipsStore } from '../stages/effort/technique-tips-store'
import { addedWeightPlates, dumbbellMarkOf } from './load-pictures'
import { kgAndLb, layOutWeightStack, type WeightStackLoad } from './weight-stack-geometry'

const fives = (count: number) => Array.from({ length: count }, (_, index) => 5 * (index + 1))
const stackOf = (weightOptions: number[], selectedWeight: number | null, fields: Partial<WeightStackLoad> = {}) =>
  layOutWeightStack({
    weightOptions,
    selectedWeight,
    weightUnit: 'kg',
    loadSetup: null,
    exactWeightMarkings: null,
    ...fields,
  })

describe('the weight stack', () => {
  test.each([
    ['the middle of three', [10, 20, 30], 20, 10, 57.187, [10, 20, 30]],
    ['a tie takes the lighter', [30, 10, 20], 25, 10, 57.187, [10, 20, 30]],
    ['the heaviest has no mark below', [10, 20, 30], 26, 10, 82.244, [20, 30]],
    ['no weight is the lightest', [10, 20, 30], null, 10, 25.676, [10, 20]],
    ['repeats and negatives are no options', [...fives(10), 5, -5], 50, 10, 82.244, [45, 50]],
    ['an eleventh option', fives(11), 55, 20, 86.499, [50, 55]],
    ['slot 9 of 20', fives(20), 50, 20, 54.848, [45, 50, 55]],
    ['slot 10 shares its hole', fives(20), 55, 20, 54.848, [50, 55, 60]],
    ['no options', [], 20, 10, 25.676, []],
  ])('%s', (_, options, weight, size, pinPosition, markedKg) => {
    const stack = stackOf(options, weight)
    expect(stack).toMatchObject({ size, pinPosition })
    expect(stack.marks.map(({ kg }) => kg)).toEqual(markedKg)
    expect(stack.top + (stack.height * pinPosition) / 100).toBeCloseTo(50)
  })

  test('printed marks win over converted ones', () => {
    const range = (unit: 'kg' | 'lb', step: number) => ({
      minimum: { value: step, unit },
      maximum: { value: step * 10, unit },
      increment: { value: step, unit },
    })
    const loadSetup = buildTestStack({ ...range('kg', 5), secondaryScale: range('lb', 11) })
    const { marks } = stackOf(fives(10), 20, { loadSetup, exactWeightMarkings: [{ value: 45, unit: 'lb' }] })
    expect(marks.map(({ kg, lb }) => [kg, lb])).toEqual([
      [15, 33],
      [20, 45],
      [25, 55],
    ])
    expect(kgAndLb(20, 'kg')?.lb).toBeCloseTo(44.09, 2)
    expect(kgAndLb(-1, 'kg')).toBeNull()
  })
})

test('added weight is the fewest plates, or none when it cannot be made', () => {
  const platesFor = (value: number) => addedWeightPlates({ value, unit: 'kg' }, buildTestLoadSettings(), 'en')
  expect(platesFor(12.5)).toEqual([
    { count: 1, label: '10 kg', relativeSize: 1 },
    { count: 1, label: '2.5 kg', relativeSize: 0.5 },
  ])
  expect(platesFor(0.3)).toEqual([])
})

test("the longer line sizes a dumbbell's mark", () => {
  expect(dumbbellMarkOf('22.5 kg\n\n 50 lbs', 'en')).toEqual({
    lines: [
      { number: '22.5', unit: 'KG' },
      { number: '50', unit: 'LBS' },
    ],
    fontSizePx: 12,
  })
})

describe('technique tips', () => {
  afterEach(() => {
    vi.unstubAllGlobals()
    vi.restoreAllMocks()
    localStorage.clear()
  })

  test('are hidden until chosen, and the choice is kept', () => {
    localStorage.setItem('tovrik.techniqueTips.visible.v1', '1')
    const store = useTechniqueTipsStore()
    expect(store.visible).toBe(false)
    store.setVisible(true)
    expect(readTechniqueTipsVisible()).toBe(true)
  })

  test('work for the visit without storage', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
    vi.stubGlobal('localStorage', undefined)
    const store = useTechniqueTipsStore()
    store.setVisible(true)
    expect(store.visible).toBe(true)
    expect(warn).toHaveBeenCalledTimes(2)
  })
})
