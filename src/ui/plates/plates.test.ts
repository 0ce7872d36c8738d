import { expect, test } from 'vitest'
import { layOutBar } from './bar-layout'
import { countedPlatesOf, isOutOfReach, type PlateGuide, plateGuideTotal } from './plate-guide'
import { barbellGuide } from './plate-guide.fixture'

test.each<[string, Partial<PlateGuide>, number, string]>([
  ['both ends, in two units', {}, 60, '60 kg · 132.25 lbs'],
  ['a bar in pounds', { weightUnit: 'lb', weightUnitLabel: 'lbs' }, 132.28, '132.25 lbs'],
  ['one end', { singleEnded: true, profileWeightUnit: 'kg' }, 40, '40 kg'],
  ['no plates to choose from', { plateOptions: [], profileWeightUnit: 'kg' }, 20, '20 kg'],
  ['a bar without a weight', { barWeightKg: Number.NaN }, 0, '0 kg · 0 lbs'],
])('the total of %s', (_, changes, value, line) => {
  const guide = { ...barbellGuide, ...changes }
  expect(plateGuideTotal(guide, countedPlatesOf(guide), 'en')).toMatchObject({ value, line })
})

test.each<[string, Partial<PlateGuide>, boolean]>([
  ['a weight with plates', {}, false],
  ['the empty bar', { plates: [], totalValue: '20 kg' }, false],
  ['a weight between two steps', { plates: [], totalValue: '61 kg' }, true],
])('the guide tells whether %s is out of reach', (_, changes, expected) => {
  expect(isOutOfReach({ ...barbellGuide, ...changes }, 'en')).toBe(expected)
})

test.each([
  [0, '12.2%', '75.6%'],
  [2, '17.24%', '65.52%'],
  [9, '29%', '42%'],
])('with %i plates the bar starts at %s and is %s wide', (count, left, width) => {
  const { barStyle } = layOutBar('standard_bar', [{ label: '', count, relativeSize: 1 }], 'compact')
  expect(barStyle).toMatchObject({ left, width })
})

test('the first plate sits against both collars, but at the outer end of a landmine', () => {
  const groups = [
    { label: '20', count: 1, relativeSize: 1 },
    { label: '10', count: 1, relativeSize: 0.5 },
  ]
  const at = (start: number, places: number) => `calc(${start}% + calc(${places} * var(--plate-stack-step)))`

  expect(layOutBar('standard_bar', groups, 'compact').plates).toMatchObject([
    { label: '20', style: { right: at(70.67, 0), height: '78%' } },
    { label: '10', style: { right: at(70.67, 1), height: '58%' } },
    { label: '20', style: { left: at(70.67, 0) } },
    { label: '10', style: { left: at(70.67, 1) } },
  ])
  expect(layOutBar('landmine', groups, 'natural').plates).toMatchObject([
    { label: '20', style: { left: at(28.5, 1), height: '94%' } },
    { label: '10', style: { left: at(28.5, 0), height: '76%' } },
  ])
})
