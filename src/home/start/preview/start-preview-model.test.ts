/*
 * Builds previews of a suggested workout and checks how its prescriptions are worded and what is
 * said before the catalogue is loaded. The null location makes the exercises unavailable but
 * leaves their text alone.
 */
import { expect, test } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { setTargetFixture, suggestionFixture } from '@/domain/plans/suggestion.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { buildWorkoutStartPreview } from './start-preview-model'

function previewOf(exercises: readonly SessionTemplateExercise[]) {
  const target = { kind: 'suggestion', suggestion: suggestionFixture(), exercises } as const
  return buildWorkoutStartPreview(target, { location: null, date: '2026-03-10', ownWeightKg: 80 })
}

test.each([
  ["a newcomer's has the range of every set", {}, ['3 sets · 6–12 reps', '3 sets · 6–12 reps']],
  ['one from the diary leaves the repetitions to its sets', { setTargets: [setTargetFixture()] }, ['3 sets', '3 sets']],
])('of the suggested workouts, %s', (_, known, prescriptions) => {
  // Without this flag the model gives an error and no exercises.
  useCatalogStore().isLoaded = true
  const exercise = templateExerciseFixture({ sets: 3, repMin: 6, repMax: 12 })
  // The first exercise alone gets set targets, yet both are expected to lose their range: one is
  // enough to switch the whole workout.
  const exercises = [{ ...exercise, ...known }, exercise]
  const preview = previewOf(exercises)
  expect(preview?.exercises.map(({ prescription }) => prescription)).toEqual(prescriptions)
})

// Relies on a catalogue store that starts unloaded, and on the flag of the test above not carrying
// over.
test('before the exercises have come, a workout is said not to load, and no equipment to be missing', () => {
  const preview = previewOf([templateExerciseFixture()])
  expect(preview).toMatchObject({
    exercises: [],
    preparationError: 'The workout could not be loaded. Try again later.',
  })
})
