import { expect, test } from 'vitest'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ActiveTemplateExercise } from '@/domain/plans/planned-exercise-types'
import { activeProgramExerciseFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { assistedPullUp, pullUp } from '@/planning/prescription/prescription.fixture'
import { lifts } from '@/planning/suggestion/daily-suggestion.fixture'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { countGuidedSets, isValidGuidedSession } from './guided-session'
import { guidedPlannedSet, guidedWeightLabel, type PlannedRowSetting } from './planned-row'

const setting: PlannedRowSetting = {
  preferredWeightUnit: 'kg',
  profileWeightDisplayMode: null,
  equipmentLoadSettings: null,
  equipmentCatalog: null,
  language: 'en',
  ownWeight: { value: 80, unit: 'kg' },
}

function savedExercise(fields: Partial<SessionTemplateExercise>): ActiveTemplateExercise {
  const { nextSuggestedWeight: _, ...instance } = activeProgramExerciseFixture()
  return { ...instance, ...templateExerciseFixture(fields) }
}

test('carried sets, warm-ups and sets beyond the plan do not count', () => {
  const exercises = [
    activeProgramExerciseFixture({ sourceExerciseInstanceId: 'a', sets: 4, carriedCompletedWorkSetCount: 1 }),
    activeProgramExerciseFixture({ sourceExerciseInstanceId: 'b', sets: 1 }),
  ]
  const logged = [
    ['a', 10],
    ['a', 2],
    ['b', 2],
    ['b', 2],
    ['other', 2],
  ] as const
  const sets = logged.map(([sourceExerciseInstanceId, rir]) => daySet({ sourceExerciseInstanceId, rir }))
  expect(countGuidedSets(exercises, (exercise) => plannedSetsLeft(exercise, sets))).toEqual({
    total: 4,
    completed: 2,
    remaining: 2,
  })
})

test.each([
  [true, {}],
  [false, { exercises: [] }],
  [false, { sessionId: '' }],
  [false, { exercises: [activeProgramExerciseFixture({ sourceRevision: ' ' })] }],
  [false, { exercises: [activeProgramExerciseFixture({ sets: 0 })] }],
  [true, { exercises: [activeProgramExerciseFixture({ sets: 0 }), activeProgramExerciseFixture()] }],
])('a session is valid: %s with %j', (isValid, fields) => {
  expect(isValidGuidedSession(runningSession('d', fields))).toBe(isValid)
})

test.each([
  [{ targetRir: 0 }, { detailLabel: '8–12', targetRirLabel: 'RIR 0', weightLabelKind: 'start_weight' }],
  [
    { repMin: null, repMax: null, suggestedRepetitions: 5 },
    { detailLabel: '5 reps', targetRirLabel: 'RIR 2' },
  ],
  [
    { unitId: 5, suggestedSecond: 95, targetRir: null },
    { detailLabel: '1:35', repetitionRangeLabel: '', targetRirLabel: null },
  ],
  [
    { unitId: 2, suggestedMeter: 400 },
    { detailLabel: '400 m', repetitionRangeLabel: '' },
  ],
  [{ repMin: null, repMax: null }, { detailLabel: 'Saved workout' }],
] as const)('the row of a saved exercise with %j', (fields, row) => {
  expect(guidedPlannedSet(savedExercise(fields), 3, lifts.bench, setting)).toMatchObject(row)
})

test('a program exercise without a load is still a program exercise', () => {
  const row = guidedPlannedSet(
    activeProgramExerciseFixture({ nextSuggestedWeight: null, nextRepMin: 10 }),
    3,
    pullUp,
    setting,
  )
  expect(row).toMatchObject({
    setCount: 3,
    weightLabel: null,
    weightLabelKind: 'bodyweight',
    detailLabel: '10–12 reps',
    targetRirLabel: 'RIR 2',
  })
})

test('an assisted exercise without a load is not done with the whole body', () => {
  const row = guidedPlannedSet(activeProgramExerciseFixture({ nextSuggestedWeight: null }), 3, assistedPullUp, setting)
  expect(row.weightLabelKind).toBe('start_assistance')
})

test.each<[string | null, DrillRecord, Partial<PlannedRowSetting>]>([
  ['100 kg', lifts.bench, {}],
  ['220.5 lbs', lifts.bench, { preferredWeightUnit: 'lb' }],
  ['BW −100 kg', assistedPullUp, {}],
  ['BW +20 kg', pullUp, {}],
  [null, pullUp, { ownWeight: null }],
])('a planned load of 100 kg reads %s', (label, drill, changes) => {
  expect(guidedWeightLabel(savedExercise({ suggestedWeight: 100 }), drill, { ...setting, ...changes })).toBe(label)
})
