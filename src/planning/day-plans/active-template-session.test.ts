import { expect, test } from 'vitest'
import { templateExerciseFixture, templateFixture } from '@/domain/plans/plans.fixture'
import { setTargetFixture } from '@/domain/plans/suggestion.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { buildActiveTemplateSession } from './active-template-session'

function start(...exercises: Partial<SessionTemplateExercise>[]) {
  const template = templateFixture({ exercises: exercises.map(templateExerciseFixture) })
  return buildActiveTemplateSession({ dayId: 'd1', equipmentProfileId: 'gym', template }).exercises
}

test('an instance is named by its place, and its revision follows its targets', () => {
  const [first, second] = start({}, { drillId: 2, sets: 5 })
  expect(second).toMatchObject({ sourceExerciseInstanceId: 'template:t1:1', plannedDrillId: 2, plannedSets: 5 })
  expect(start({})[0]?.sourceRevision).toBe(first?.sourceRevision)
  expect(start({ repMax: 10 })[0]?.sourceRevision).not.toBe(first?.sourceRevision)
})

test.each([
  ['no load', {}, 'manual_required'],
  ['a load of nothing', { suggestedWeight: 0 }, 'authoritative'],
  ['loads only in the set targets', { setTargets: [setTargetFixture()] }, 'authoritative'],
  ['set targets without loads', { setTargets: [setTargetFixture({ suggestedWeightMax: NaN })] }, 'manual_required'],
])('an exercise with %s', (_, fields, state) => {
  expect(start(fields)[0]?.loadTargetState).toBe(state)
})
