/*
 * Checks with Vitest the rules that muscle data must pass and the numbers that hard-set scoring
 * yields. The model tests spoil one group or link at a time and expect a throw that names it. The
 * rest compare ordered lists, cleaned ids and scores worked out for ten repetitions at 100 kg.
 */
import { describe, expect, test } from 'vitest'
import type { MuscleGroupRecord } from '../catalog/muscle-group-record'
import { resolveSetHss, scoreSetHss } from './hard-set-score'
import { buildMuscleModel, resolveScoredMuscles } from './muscle-model'
import { listVisibleMuscleGroups, normalizeMuscleGroupIdList } from './muscle-visibility'
import { muscleGroup, sampleMuscleModel } from './muscles.fixture'

/**
 * Varies nothing but the upper bounds, so a refusal can come from these alone. With no arguments
 * the list is empty and has no open last band, which is refused too.
 */
const bands = (...maxima: (number | null)[]): Partial<MuscleGroupRecord> => ({
  weeklyThresholds: maxima.map((maxWeeklySetEquivalent) => ({
    weeklyStatus: 'likely_understimulated',
    maxWeeklySetEquivalent,
    sortOrder: 0,
  })),
})

describe('the muscle model', () => {
  // The changes are spread over a complete group, so an explicit undefined does replace the sound
  // value.
  test.each<[string, Partial<MuscleGroupRecord>]>([
    ['no bands', bands()],
    ['a closed last band', bands(4, 10)],
    ['an open middle band', bands(4, null, null)],
    ['no session capacity', { sessionSmax: 0 }],
    ['no fatigue profile', { fatigueProfileKey: null }],
    ['no word on scoring', { scoringEnabled: undefined }],
  ])('is refused whole for a group with %s', (_, changes) => {
    // The first group is sound: one bad group is enough to refuse the whole map.
    expect(() => buildMuscleModel([muscleGroup(1, 'chest'), muscleGroup(2, 'back', changes)])).toThrow(
      'Incomplete catalog muscle model: 2 (back)',
    )
  })

  // A key of blanks counts as none, and identity is tested before completeness, hence the other
  // message.
  test('is refused for a group without a key', () => {
    expect(() => buildMuscleModel([muscleGroup(4, ' ')])).toThrow('Invalid catalog muscle identity: 4')
  })

  // Muscle 3 is not scored, yet its factor of 1.2 still throws, because links are validated before
  // unscored muscles are dropped.
  test.each([
    [3, 1.2, 'Muscle group 3 requires stimulusFactor between 0 and 1'],
    [9, 1, 'Missing catalog muscle model: 9'],
  ])('refuses a link to muscle %i with factor %d', (muscleGroupId, stimulusFactor, message) => {
    expect(() => resolveScoredMuscles([{ muscleGroupId, stimulusFactor }], sampleMuscleModel)).toThrow(message)
  })
})

test('visible groups keep the catalogue order, and special ones come only on request', () => {
  // Positions are 0 for 'unsorted', 4 for 'asked', the id 5 for 'byId' because NaN is no position,
  // and 6 for 'sixth'. Naming 'hidden' does not reveal it.
  const groups = [
    muscleGroup(1, 'sixth', { sortOrder: 6 }),
    muscleGroup(5, 'byId', { sortOrder: NaN }),
    muscleGroup(2, 'asked', { sortOrder: 4, stimulusAreaRole: 'special' }),
    muscleGroup(3, 'special', { stimulusAreaRole: 'special' }),
    muscleGroup(4, 'hidden', { stimulusAreaRole: 'hidden' }),
    muscleGroup(9, 'unsorted'),
  ]
  expect(listVisibleMuscleGroups(groups, new Set(['asked', 'hidden'])).map((group) => group.muscleKey)).toEqual([
    'unsorted',
    'asked',
    'byId',
    'sixth',
  ])
})

test('an id list keeps distinct positive whole numbers', () => {
  expect(normalizeMuscleGroupIdList([3, '2', 3, -1, 2.5, 0, 10, 1])).toEqual([1, 2, 3, 10])
})

describe('the hard-set score', () => {
  // At 100 kg the volume is 1000 and the relative intensity 100 / 133.33 = 0.75. Two in reserve
  // give 750 × 0.8 ** 1.7 = 513.23; ten are clamped to nine, giving 750 × 0.1 ** 1.7 = 14.96.
  test.each([
    ['a work set', 1, 2, 513.23, 133.33],
    ['a warm-up, as nine in reserve', 1, 10, 14.96, 133.33],
    ['no effort given', 1, null, 0, 133.33],
    ['another tracking type', 4, 2, 0, 0],
  ])('%s', (_, unitId, rir, hss, oneRm) => {
    expect(scoreSetHss({ unitId, repetitions: 10, totalWeightKg: 100, rir })).toMatchObject({
      hss,
      performedOneRm: expect.closeTo(oneRm),
    })
  })

  // A stored score of 0 is not positive, so the next source is tried. A warm-up gives 0 before any
  // stored score is read.
  test.each([
    ["the day's score first, as its set keeps it", 2, 12.5, 220.45, 221],
    ["then the set's own", 2, 12.5, 0, 13],
    ['then a fresh one', 2, 0, 0, 513],
    ['nothing for a warm-up', 10, 12.5, 40, 0],
  ])('shows %s', (_, rir, hss, dayHss, shown) => {
    // The 80 and 20 kg add up to the 100 kg of the cases above, so the fresh score is 513.23,
    // shown as 513.
    const set = {
      unitId: 1,
      rir,
      hss,
      repetitions: 10,
      load: { value: 80, unit: 'kg' },
      addonLoad: { value: 20, unit: 'kg' },
    } as const
    expect(resolveSetHss(set, { hss: dayHss })).toBeCloseTo(shown)
  })
})
