import { expect, test } from 'vitest'
import { loggedSetFixture } from '../logged-set.fixture'
import { parseHexColor, scoreRampColor } from './score-ramp'
import { roundedSetHss, v2SetsByExerciseId } from './set-scores'

test.each([
  [-5, [247, 215, 168]],
  [25, [243, 197, 142]],
  [50, [236, 169, 105]],
  [75, [226, 132, 64]],
  [140, [199, 91, 36]],
])('the ramp at %d', (score, figure) => {
  expect(Object.values(parseHexColor(scoreRampColor(score, undefined, undefined, 1.28)))).toEqual(figure)
})

test('the hue goes the short way, and an unreadable colour is black', () => {
  expect(scoreRampColor(50, '#ff0000', '#0000ff', 1)).toBe('#ff00ff')
  expect(parseHexColor('#fff')).toEqual({ r: 0, g: 0, b: 0 })
})

test('a warm-up has no score, and a set takes the last score that names it', () => {
  const set = loggedSetFixture()
  const v2Sets = [
    { sourceExerciseId: 'set', hss: 1 },
    { sourceExerciseId: 'set', hss: 12.5 },
  ]
  expect(roundedSetHss(set, v2SetsByExerciseId({ exercises: [set], v2Sets })?.get('set'))).toBe(13)
  expect(roundedSetHss({ ...set, rir: 10 })).toBeNull()
  expect(v2SetsByExerciseId({ exercises: [{ id: 'other' }], v2Sets })).toBeNull()
})
