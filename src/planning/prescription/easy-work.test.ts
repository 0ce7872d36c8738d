import { expect, test } from 'vitest'
import { easiestWorkRir, warmupRir } from '@/domain/sets/rir-scale'
import { storedRirOf } from './easy-work'
import { assistedPullUp, injuredAs, prescriptionFixture, programSource, pullUp } from './prescription.fixture'
import type { ExercisePrescriptionInput } from './prescription-input-types'

const easierWeek = (nextSuggestedWeight: number | null) => programSource({ nextSuggestedWeight }, 'deload')

test.each<[string, Partial<ExercisePrescriptionInput>, effectiveKg: number, repetitions: number, stored: number]>([
  ['as an easier week asks for it', { source: easierWeek(90) }, 90, 8, easiestWorkRir],
  ['lighter than that', { source: easierWeek(90) }, 60, 8, warmupRir],
  ['shorter than that', { source: easierWeek(90) }, 90, 5, warmupRir],
  ['with a load of their own choice', { source: easierWeek(null) }, 30, 8, easiestWorkRir],
  ['with the body alone', { source: easierWeek(0), drill: pullUp }, 80, 8, easiestWorkRir],
  ['with the asked assistance', { source: easierWeek(30), drill: assistedPullUp }, 50, 8, easiestWorkRir],
  ['with more assistance', { source: easierWeek(30), drill: assistedPullUp }, 30, 8, warmupRir],
  ['as an injury allows it', { injuryContext: injuredAs('reload') }, 60, 8, easiestWorkRir],
  [
    'as the plan asks for it',
    { source: programSource({ targetRirMin: 8, targetRirMax: 10, nextSuggestedWeight: 90 }) },
    90,
    8,
    easiestWorkRir,
  ],
  ['in any other week', {}, 100, 8, warmupRir],
])('a set that left eight or more, %s', (_, fields, effectiveKg, repetitions, stored) => {
  expect(storedRirOf({ rir: warmupRir, effectiveKg, repetitions }, prescriptionFixture(fields).easyWork)).toBe(stored)
})
