import { expect, test } from 'vitest'
import { daySet } from '@/domain/training-days/training-day.fixture'
import { buildWorkStep } from '@/planning/prescription/allowed-work-steps'
import type { ExercisePrescription, WorkSetGoal } from '@/planning/prescription/prescription-types'
import { translate } from '@/services/i18n/translate'
import { testLoggerPrescription, testStepLoad } from '@/training-day/set-logger/core/logger.fixture'
import { loggedRowKey } from '@/training-day/set-logger/rows/logger-rows'
import type { SetLoggerRow } from '@/training-day/set-logger/rows/row-types'
import { buildGoalExplanation, type GoalExplanationInput, missingLoadExplanation } from './goal-explanation'

type Plan = Partial<ExercisePrescription>

function explain(plan: Plan = {}, goal: Partial<WorkSetGoal> = {}, input: Partial<GoalExplanationInput> = {}) {
  const step = buildWorkStep(1, {
    repMin: 6,
    repMax: 8,
    targetRirMin: 1,
    targetRirMax: 2,
    load: testStepLoad(80),
    ...goal,
  })
  const prescription = testLoggerPrescription({ remainingWorkSteps: [step], ...plan })
  return buildGoalExplanation({
    rirGuidanceKey: null,
    prescription,
    rows: [],
    beforeExerciseStart: true,
    supportsLoad: true,
    suggestionsActive: true,
    showCompletion: false,
    blockedExplanation: null,
    missingLoadExplanation: missingLoadExplanation(prescription, translate),
    deload: false,
    translate,
    ...input,
  })
}

const noRir = { targetRirMin: null, targetRirMax: null }

test.each<[string, Plan, Partial<WorkSetGoal>, RegExp]>([
  ['history', {}, {}, /based on previous sets/],
  ['an easy target', {}, { targetRirMin: 3, targetRirMax: 5 }, /as a starting point/],
  ['no RIR, before a missing load', {}, { ...noRir, load: null }, /as a starting point/],
  ['no load yet', {}, { load: null }, /Choose a starting weight/],
  ['no load after a set', { completedWorkSetCount: 1 }, { load: null }, /as a starting point/],
  ['adjusted', { completedWorkSetCount: 1, reasonCodes: ['in_session_load_adjusted'] }, {}, /has been adjusted/],
  ['little history', { confidence: 'low' }, {}, /little history/],
  ['little history after a set', { confidence: 'low', completedWorkSetCount: 1 }, {}, /based on previous sets/],
  ['a saved workout', { source: 'template' }, {}, /your saved workout/],
  ['a program', { source: 'program' }, {}, /your program/],
])('the source: %s', (_, plan, goal, text) => {
  expect(explain(plan, goal).explanation).toMatch(text)
})

test.each<[Partial<WorkSetGoal>, RegExp, RegExp]>([
  [{ targetRirMin: 1, targetRirMax: 1 }, /have 1 repetition with/, /is an estimate/],
  [{ targetRirMin: 1, targetRirMax: 3 }, /have 2 repetitions with/, /RIR 1–3 is the target range/],
  [noRir, /^$/, /^$/],
])('the effort of %o', (goal, instruction, target) => {
  expect(explain({}, goal).rirInstruction).toMatch(instruction)
  expect(explain({}, goal).rirTargetExplanation).toMatch(target)
})

test.each<[Plan, RegExp]>([
  [{ reasonCodes: ['source_load_snapped_to_equipment', 'machine_load_setup_missing'] }, /load steps/],
  [{ reasonCodes: ['source_load_snapped_to_equipment'] }, /None of the loads you entered/],
  [{ source: 'template' }, /does not include a specific load/],
])('a missing load with %o', (plan, text) => {
  expect(explain(plan, { load: null }).loadExplanation).toMatch(text)
  expect(explain(plan, { load: null }, { supportsLoad: false }).loadExplanation).toBe('')
})

test('only a program outside its deload tells of progression', () => {
  expect(explain({ source: 'program' }).progressionExplanation).toHaveLength(3)
  expect(explain({ source: 'program' }, {}, { deload: true })).toMatchObject({
    explanation: expect.stringMatching(/easier workout/),
    progressionExplanation: [],
  })
})

test('the warm-up is announced as the start until a set is logged', () => {
  const after = (syncState: 'failed' | 'synced') => {
    const rows: SetLoggerRow[] = [{ rowType: 'logged', key: loggedRowKey('a'), exercise: daySet(), syncState }]
    return explain({}, {}, { rows }).warmupExplanation
  }
  expect(after('failed')).toMatch(/recommended.*You begin with warm-up sets/)
  expect(after('synced')).toMatch(/before your work sets\.$/)
  expect(after('synced')).not.toMatch(/You begin/)
  expect(explain({}, {}, { warmupAvailable: false }).warmupExplanation).toBe('')
})

test('a block is all that is said', () => {
  const texts = Object.values(explain({}, {}, { blockedExplanation: 'Rest.', showCompletion: true })).flat()
  expect(texts.filter(Boolean)).toEqual(['Rest.'])
})
