import { expect, test } from 'vitest'
import type { TrainingGuidance } from './day-plan-types'
import { defaultTrainingGuidance, parseDefaultFreeTrainingMode, parseTrainingGuidance } from './training-guidance'
import { resolveTrainingMode, updateTrainingGuidance } from './training-mode'

const trainingGuidance: TrainingGuidance = { defaultMode: 'suggested', drillOverrides: { 7: 'free' } }

test.each([
  [trainingGuidance, trainingGuidance],
  [undefined, null],
  [{ ...trainingGuidance, extra: 1 }, 'invalid'],
  [{ defaultMode: 'free' }, 'invalid'],
  [{ defaultMode: 'free', drillOverrides: { '07': 'free' } }, 'invalid'],
  [{ defaultMode: 'free', drillOverrides: { 7: 'guided' } }, 'invalid'],
])('reads %j', (value, expected) => {
  expect(parseTrainingGuidance(value)).toEqual(expected)
})

test.each([
  ['a past program workout', { entryMode: 'historical', sessionMode: 'program' }, 7, 'free'],
  ['a planned day, despite an override', { sessionMode: 'template', trainingGuidance }, 7, 'suggested'],
  ['an overridden drill', { trainingGuidance }, 7, 'free'],
  ['another drill', { trainingGuidance }, 8, 'suggested'],
  ['a suggested workout without guidance', { freeSessionSource: 'suggestion' }, undefined, 'suggested'],
  ['a manual workout without guidance', { freeSessionSource: 'manual' }, undefined, 'free'],
] as const)('the mode of %s', (_, day, drillId, mode) => {
  expect(resolveTrainingMode(day, drillId)).toBe(mode)
})

test("an override outlives a change of the day's mode, and goes when its drill is set to that mode", () => {
  const freed = updateTrainingGuidance({ trainingGuidance }, 'free')
  expect(updateTrainingGuidance({ trainingGuidance: freed }, 'free', 7)).toEqual({
    defaultMode: 'free',
    drillOverrides: {},
  })
  expect(updateTrainingGuidance({ trainingGuidance: freed }, 'suggested', 8).drillOverrides).toEqual({
    7: 'free',
    8: 'suggested',
  })
  expect(freed).toEqual({ defaultMode: 'free', drillOverrides: { 7: 'free' } })
})

test('impossible choices throw', () => {
  expect(() => updateTrainingGuidance({ sessionMode: 'program' }, 'free')).toThrow(
    'Program and template days follow their plan',
  )
  expect(() => updateTrainingGuidance({}, 'free', 0)).toThrow('Invalid guidance drill ID')
  expect(() => parseDefaultFreeTrainingMode(null)).toThrow('Invalid defaultFreeTrainingMode')
})

test("only a free day starts in the profile's mode", () => {
  expect(defaultTrainingGuidance({ sessionMode: 'free' }, 'free').defaultMode).toBe('free')
  expect(defaultTrainingGuidance({ sessionMode: 'program' }, 'free').defaultMode).toBe('suggested')
})
