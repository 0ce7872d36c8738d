import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, muscleRow, testMuscleIds } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildTestLoadSettings, inKg } from '@/domain/equipment/equipment.fixture'
import {
  assistedPullUp,
  enteredLoads,
  observedSet,
  prescriptionFixture,
  programSource,
  pullUp,
} from '../prescription.fixture'
import type { DayObservation, ExercisePrescriptionInput } from '../prescription-input-types'
import { buildDayDrillContext } from './warmup-context'

type Fields = Partial<ExercisePrescriptionInput>

const at = (nextSuggestedWeight: number | null) => programSource({ nextSuggestedWeight })
const pushdown = buildTestDrill({
  machine: true,
  movementPattern: 'isolation',
  warmupProfileKey: 'machine_ramp',
  equipmentDetails: [equipmentRow('cable')],
})
const dumbbellPress = buildTestDrill({
  warmupProfileKey: 'dumbbell_ramp',
  equipmentDetails: [equipmentRow('dumbbell')],
  defaultEquipmentCount: 2,
})

const gymWithDumbbells = (...kg: number[]) =>
  buildTestLoadSettings('kg', {
    setups: [
      {
        id: 'rack',
        revision: 1,
        equipmentKey: 'dumbbell',
        label: null,
        kind: 'selectable_values',
        values: kg.map(inKg),
      },
    ],
  })

function rampOf(fields: Fields): string[] {
  return prescriptionFixture(fields).remainingWarmupSteps.map(
    ({ setNumber, targetReps, load }) => `${setNumber}: ${targetReps} × ${enteredLoads(load)?.[1] ?? '?'}`,
  )
}

test.each<[string, Fields, string[]]>([
  ['a heavy bar', {}, ['1: 8 × 40', '2: 4 × 60', '3: 1 × 80']],
  ['a light bar', { source: at(30) }, ['1: 8 × 20']],
  ['one that the bar is nearly all of', { source: at(25) }, ['1: 4 × 20']],
  ['the empty bar, with nothing lighter', { source: at(20) }, []],
  ['no work load', { source: at(null) }, ['1: 8 × ?']],
  [
    'one warm-up done',
    { currentDayExercises: [observedSet(1, { rir: 10, load: inKg(40) })] },
    ['2: 4 × 60', '3: 1 × 80'],
  ],
  ['a heavier one done', { currentDayExercises: [observedSet(1, { rir: 10 })] }, ['3: 1 × 80']],
  ['the work load was too easy', { currentDayExercises: [observedSet(1, { rir: 10, load: inKg(100) })] }, []],
  ['a work set done', { currentDayExercises: [observedSet(1, { sourceExerciseInstanceId: 'other' })] }, []],
  ['a pair of dumbbells', { drill: dumbbellPress, source: at(50) }, ['1: 8 × 20', '2: 4 × 30']],
  [
    'the only pair of dumbbells, before its first workout',
    { drill: dumbbellPress, source: at(null), equipmentLoadSettings: gymWithDumbbells(10) },
    [],
  ],
  [
    'two pairs of them',
    { drill: dumbbellPress, source: at(null), equipmentLoadSettings: gymWithDumbbells(5, 10) },
    ['1: 8 × ?'],
  ],
  ['isolation on a machine', { drill: pushdown, source: at(55) }, ['1: 8 × 25']],
  ['a light add-on', { drill: pullUp, source: at(3) }, ['1: 2 × 0']],
  [
    'a light add-on for few repetitions',
    { drill: pullUp, source: programSource({ nextSuggestedWeight: 3, nextRepMin: 5, nextRepMax: 8 }) },
    [],
  ],
  ['the body alone, which can be no lighter', { drill: { ...pullUp, warmupProfileKey: 'minimal' }, source: at(0) }, []],
  ['the same before its first workout', { drill: { ...pullUp, warmupProfileKey: 'minimal' }, source: at(null) }, []],
  [
    'an add-on that nobody knows yet',
    { drill: { ...pullUp, warmupProfileKey: 'bodyweight_push' }, source: at(null) },
    ['1: 2 × 0'],
  ],
  ['a heavy add-on', { drill: pullUp, source: at(20) }, ['1: 4 × 0', '2: 2 × 0']],
  [
    'assistance, of which a warm-up has more',
    { drill: { ...assistedPullUp, machine: true }, source: at(30) },
    ['1: 8 × 55'],
  ],
])('%s', (_, fields, ramp) => {
  expect(rampOf(fields)).toEqual(ramp)
})

const { chest, quads } = testMuscleIds
const fullRamp = ['1: 8 × 40', '2: 4 × 60', '3: 1 × 80']
const squat = buildTestDrill({ id: 2, groupId: 2, movementPattern: 'squat', muscleGroups: [muscleRow(quads)] })

test.each<[string, Partial<DrillRecord>, Partial<DayObservation>, number | null, string[]]>([
  ['the same family', { groupId: 10 }, {}, 100, []],
  ['the same pattern', { movementPattern: 'horizontal_push' }, {}, 100, []],
  ['enough of the same muscles', { muscleGroups: [muscleRow(chest, 22)] }, {}, 77.5, []],
  ['the same, before a heavy bar', { muscleGroups: [muscleRow(chest, 22)] }, {}, 100, ['1: 4 × 55']],
  ['the same, before a bar of unknown weight', { muscleGroups: [muscleRow(chest, 22)] }, {}, null, ['1: 5 × ?']],
  ['too little of them', { muscleGroups: [muscleRow(chest, 21)] }, {}, 100, fullRamp],
  ['only a warm-up', { groupId: 10 }, { rir: 10 }, 100, fullRamp],
  ['a failed set', { groupId: 10 }, { syncState: 'failed' }, 100, fullRamp],
  ['an unloaded set', { groupId: 10 }, { load: inKg(0) }, 100, fullRamp],
])('earlier work of another drill: %s', (_, drill, set, kg, ramp) => {
  const fields = {
    source: at(kg),
    currentDayExercises: [observedSet(1, { drillId: squat.id, ...set })],
    currentDayDrillContexts: [buildDayDrillContext({ ...squat, ...drill })],
  }
  expect(rampOf(fields)).toEqual(ramp)
  const reason = ramp.length > 0 ? 'first_loaded_pattern_today' : 'relevant_work_already_started'
  expect(prescriptionFixture(fields).reasonCodes).toContain(`warmup:${reason}`)
})
