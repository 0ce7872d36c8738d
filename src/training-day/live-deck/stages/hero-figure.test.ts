import { expect, test } from 'vitest'
import { heroFigureOf } from './hero-figure'

test.each([
  ['82.5 kg', '', '82.5', 'kg'],
  ['1\u00a0002,5 kg', '', '1\u00a0002,5', 'kg'],
  ['2 × 20–22.5 lbs', '2 ×', '20–22.5', 'lbs'],
  ['BW −15 kg', 'BW −', '15', 'kg'],
  ['BW +2 × 5 kg', 'BW +2 ×', '5', 'kg'],
  ['BW', '', 'BW', ''],
])('the large part of "%s"', (label, lead, figure, unit) => {
  expect(heroFigureOf(label)).toEqual({ lead, figure, unit })
})
