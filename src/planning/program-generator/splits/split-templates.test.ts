import { expect, test } from 'vitest'
import { generatorNow, muscle, programMuscleGroups } from '../generator.fixture'
import type { LifterFacts } from '../program-profile'
import { resolveProgramGoalPreset } from './goal-presets'
import {
  applyPrioritizedMuscleSlots,
  buildSplitTemplates,
  recommendProgramSplit,
  type SplitRequest,
} from './split-templates'

const seasoned: LifterFacts = { experienceLevel: 'intermediate', birthYear: 1982 }
const sixDays: SplitRequest = {
  type: 'push_pull_legs',
  daysPerWeek: 6,
  focusMuscleGroupId: null,
  muscleGroups: programMuscleGroups,
}
const balanced = resolveProgramGoalPreset('balanced', 60, null)

test.each<[number, LifterFacts | null, number, string]>([
  [3, seasoned, 60, 'full_body'],
  [4, seasoned, 60, 'upper_lower'],
  [5, seasoned, 60, 'push_pull_legs'],
  [5, { experienceLevel: 'advanced' }, 60, 'push_pull_legs'],
  [5, seasoned, 45, 'upper_lower'],
  [5, { ...seasoned, birthYear: 1981 }, 60, 'upper_lower'],
  [5, null, 60, 'upper_lower'],
])('%i days, %o, %i minutes: %s', (days, profile, minutes, split) => {
  expect(recommendProgramSplit(days, profile, minutes, generatorNow)).toBe(split)
})

test.each([
  [45, 30, '33222'],
  [60, 30, '333333'],
  [75, null, '3333333'],
  [60, 50, '33222'],
  [75, 50, '33333'],
  [90, 50, '333333'],
  [90, 60, '33333'],
])('hypertrophy in %i minutes at age %s gives the sets %s', (minutes, age, sets) => {
  const [push] = buildSplitTemplates(sixDays, resolveProgramGoalPreset('hypertrophy', minutes, age))
  expect(push?.slots.map((slot) => slot.sets).join('')).toBe(sets)
})

test.each([
  ['upper_lower', muscle.chest, 'AC'],
  ['upper_lower', muscle.abs, 'ABCD'],
  ['full_body', muscle.quads, 'AB'],
  ['upper_lower', 999, ''],
] as const)('%s with focus on muscle %i gets a focus slot in "%s"', (type, focusId, keys) => {
  const focused = buildSplitTemplates(
    { type, daysPerWeek: 2, focusMuscleGroupId: focusId, muscleGroups: programMuscleGroups },
    resolveProgramGoalPreset('muscle_focus', 60, null),
  ).filter(({ slots }) => slots.at(-1)?.label === 'Fokusmuskel')
  expect(focused.map(({ key }) => key).join('')).toBe(keys)
})

test.each([
  [59, 30, 0],
  [60, 30, 1],
  [75, null, 2],
  [90, 45, 0],
])('a balanced program in %i minutes at age %s has %i extra slots', (minutes, age, count) => {
  const templates = buildSplitTemplates(sixDays, resolveProgramGoalPreset('balanced', minutes, age))
  const extras = templates.map(({ slots }) => slots.slice(5))
  expect(extras.map(({ length }) => length)).toEqual(Array.from({ length: 6 }, () => count))
  for (const [day, muscleIds] of [
    [0, [muscle.chest, muscle.shoulders]],
    [1, [muscle.upperBack, muscle.lats]],
  ] as const)
    for (const { muscleGroupIds } of extras[day] ?? []) expect(muscleGroupIds).toEqual(muscleIds)
})

test.each([
  [44, [muscle.calves, muscle.abs]],
  [45, []],
])('at age %i, what is extra in a full-body workout is for arms, shoulders and %j', (age, others) => {
  const preset = resolveProgramGoalPreset('hypertrophy', 90, age)
  const [workout] = buildSplitTemplates({ ...sixDays, type: 'full_body' }, preset)
  expect(workout?.slots.at(-1)?.muscleGroupIds).toEqual([muscle.biceps, muscle.triceps, muscle.shoulders, ...others])
})

test('a prioritised muscle opens the last isolation slot of the sessions that train it', () => {
  const templates = applyPrioritizedMuscleSlots(buildSplitTemplates(sixDays, balanced), [muscle.lats])
  expect(
    templates.filter(({ slots }) => slots.some((slot) => slot.allowsMuscleChoice)).map(({ label }) => label),
  ).toEqual(['Pull 1', 'Pull 2'])
  expect(templates[1]?.slots[5]).toMatchObject({
    label: 'Tilleggsøvelse',
    priority: 3,
    muscleGroupIds: expect.arrayContaining([muscle.lats]),
    movementPatterns: ['vertical_pull', 'horizontal_pull', 'hinge', 'isolation'],
  })
})

test('a full-body session has room for any prioritised muscle', () => {
  const twoDays: SplitRequest = { ...sixDays, type: 'full_body', daysPerWeek: 2 }
  const templates = applyPrioritizedMuscleSlots(buildSplitTemplates(twoDays, balanced), [muscle.calves])
  expect(templates.map(({ slots }) => slots.at(-1)?.muscleGroupIds.includes(muscle.calves))).toEqual([true, true])
})

test('a catalogue without one of the muscles throws', () => {
  const muscleGroups = programMuscleGroups.slice(1)
  expect(() => buildSplitTemplates({ ...sixDays, muscleGroups }, balanced)).toThrow(
    'Program generator is missing catalog muscle metadata for bryst.',
  )
})
