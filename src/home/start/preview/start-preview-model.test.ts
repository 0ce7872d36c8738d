import { expect, test } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { setTargetFixture, suggestionFixture } from '@/domain/plans/suggestion.fixture'
import { buildWorkoutStartPreview } from './start-preview-model'

test.each([
  ["a newcomer's has the range of every set", {}, ['3 sets · 6–12 reps', '3 sets · 6–12 reps']],
  ['one from the diary leaves the repetitions to its sets', { setTargets: [setTargetFixture()] }, ['3 sets', '3 sets']],
])('of the suggested workouts, %s', (_, known, prescriptions) => {
  const exercise = templateExerciseFixture({ sets: 3, repMin: 6, repMax: 12 })
  const exercises = [{ ...exercise, ...known }, exercise]
  const target = { kind: 'suggestion', suggestion: suggestionFixture(), exercises } as const
  const preview = buildWorkoutStartPreview(target, { location: null, date: '2026-03-10', ownWeightKg: 80 })
  expect(preview?.exercises.map(({ prescription }) => prescription)).toEqual(prescriptions)
})
