import { describe, expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '../catalog/catalog.fixture'
import { normalizeBodyweightKg, parseOwnWeight, requireOwnWeightKg } from './body-weight'
import { buildLoadModel, convertLoadSpace, type LoadModel, loggedLoadForMode, resolveLoadMode } from './load-modes'
import { parseLoadValue, totalLoadKg } from './load-value'
import { formatNumber } from './number-format'
import { formatPercent, formatPercentChange } from './percent-format'
import { formatRange } from './range-format'
import { displayModeDivisor } from './weight-display'
import { convertDisplayedWeight, drillAsEntered } from './weight-display-choice'
import { formatBodyweight, formatWeight, formatWeightExact } from './weight-format'

describe('load values', () => {
  test.each([
    [{ value: '20', unit: 'kg' }, null],
    [{ value: -1, unit: 'kg' }, null],
    [{ value: 20, unit: 'stone' }, null],
    [
      { value: 0, unit: 'lb' },
      { value: 0, unit: 'lb' },
    ],
  ])('%j is read as %j', (raw, load) => expect(parseLoadValue(raw)).toEqual(load))

  test('a total mixes units and is spoilt by a negative part', () => {
    expect(totalLoadKg({ load: { value: 20, unit: 'kg' }, addonLoad: { value: 10, unit: 'lb' } })).toBeCloseTo(
      24.5359237,
      7,
    )
    expect(totalLoadKg({ load: { value: -5, unit: 'kg' } })).toBeNaN()
  })
})

describe('body weight', () => {
  test.each([
    [81.55, null],
    ['81.5', { value: 81.5, unit: 'kg' }],
    [{ value: 180, unit: 'lb' }, null],
    [{ value: '', unit: 'kg' }, null],
    [2.9, null],
    [816, { value: 816, unit: 'kg' }],
  ])('a stored %j is %j', (raw, weight) => expect(parseOwnWeight(raw)).toEqual(weight))

  test('an entered weight is rounded where a stored one is refused', () => {
    expect(normalizeBodyweightKg(80.04)).toBe(80)
    expect(normalizeBodyweightKg({ value: 180, unit: 'lb' })).toBe(81.6)
    expect(() => requireOwnWeightKg(80.04, 'Day 7')).toThrow('Day 7: invalid ownWeight')
  })

  test('whole pounds are read back as they were entered', () => {
    const readBack = (value: number) => formatBodyweight(normalizeBodyweightKg({ value, unit: 'lb' }) ?? 0, 'lb', 'en')
    for (let pounds = 60; pounds < 400; pounds++) expect(readBack(pounds)).toBe(`${pounds} lbs`)
  })
})

describe('load modes', () => {
  test.each([
    [{ unitId: 1, calisthenics: true, loadModifier: 'assisted' }, 'assisted'],
    [{ unitId: 1, calisthenics: true, loadModifier: 'band_assisted' }, 'repetitions'],
    [{ unitId: 1, calisthenics: true }, 'bodyweight'],
    [{ unitId: 6, calisthenics: true }, 'timed'],
    [{ unitId: 6, loadModifier: 'weighted' }, 'weight'],
    [{ unitId: 3 }, 'weight'],
  ])('%j is %s', (drill, mode) => expect(resolveLoadMode(drill)).toBe(mode))

  test('the body-weight share lands on a half kilogram', () => {
    expect(buildLoadModel({ calisthenics: true, percentOwnWeight: 65 }, 81).baseLoadKg).toBe(52.5)
    expect(buildLoadModel({ calisthenics: true, percentOwnWeight: 0 }, 81).baseLoadKg).toBeNull()
  })

  test.each<[number, 'input' | 'effective', LoadModel, number | null]>([
    [10, 'input', { mode: 'bodyweight', baseLoadKg: 60 }, 70],
    [50, 'effective', { mode: 'bodyweight', baseLoadKg: 60 }, 0],
    [25, 'input', { mode: 'assisted', baseLoadKg: 60.5 }, 35.5],
    [70, 'input', { mode: 'assisted', baseLoadKg: 60.5 }, 0],
    [70, 'effective', { mode: 'assisted', baseLoadKg: 80, assistanceRatio: 0.5 }, 20],
    [20, 'input', { mode: 'assisted', baseLoadKg: 80, assistanceRatio: 0.5 }, 70],
    [20, 'input', { mode: 'assisted', baseLoadKg: 80, assistanceRatio: 0 }, null],
    [10, 'input', { mode: 'bodyweight', baseLoadKg: null }, null],
    [10, 'input', { mode: 'timed', baseLoadKg: null }, null],
  ])('%d kg of %s load under %j is %s in the other space', (kg, from, model, converted) => {
    expect(convertLoadSpace(kg, from, from === 'input' ? 'effective' : 'input', model)).toBe(converted)
  })

  test('no addon is a load of 0, no load is none', () => {
    expect([loggedLoadForMode({}, 'bodyweight'), loggedLoadForMode({}, 'weight')]).toEqual([0, null])
  })
})

describe('display', () => {
  test.each([
    [formatWeight(100, 'lb', 'en'), '220.5 lbs'],
    [formatWeight(100, 'lb', 'en', { roundToQuarter: false }), '220.46 lbs'],
    [formatWeight(31.7, 'kg', 'no'), '31,7 kg'],
    [formatWeight(31.751466, 'lb', 'en'), '70 lbs'],
    [formatWeight(31.751466, 'kg', 'en'), '31.75 kg'],
    [formatWeight(null, 'kg', 'en'), ''],
    [formatWeightExact(20, 'kg', 'en'), '20.00 kg'],
    [formatNumber(-2.5, 'en', { maximumFractionDigits: 0 }), '-2'],
    [formatNumber(-0.001, 'en'), '0'],
    [formatPercent(64, 'en'), '64%'],
    [formatPercent(64, 'no'), '64\u00a0%'],
    [formatPercentChange(-7.46, 'en'), '−7.5%'],
    [formatPercentChange(12.34, 'it'), '+12%'],
    [formatPercentChange(-0.04, 'en'), '0%'],
    [formatRange(57.5, 60, 'de'), '57,5–60'],
    [formatRange(6, 6, 'en'), '6'],
    [formatRange(null, 10, 'en'), '10'],
  ])('%s', (text, expected) => expect(text).toBe(expected))

  test.each([
    ['dumbbell', 'total'],
    ['machine', 'per_item'],
  ])('for a lifter who enters totals, a pair on a %s reads in mode %s', (equipmentKey, mode) => {
    const drill = buildTestDrill({ weightDisplayMode: 'per_item', equipmentDetails: [equipmentRow(equipmentKey)] })
    expect(drillAsEntered(drill, 'total', testEquipmentCatalog)?.weightDisplayMode).toBe(mode)
  })

  test('only a whole number of items divides a load', () => {
    expect([2, 2.5, 0].map((count) => displayModeDivisor('per_item', count))).toEqual([2, 1, 1])
    expect(convertDisplayedWeight(20, 'per_item', 'total', 2)).toBe(40)
  })
})
