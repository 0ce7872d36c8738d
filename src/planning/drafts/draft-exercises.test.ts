/*
 * Checks how a catalog drill turns into an exercise of a program draft or of a saved workout, and
 * two questions asked of a draft: whether a shown exercise still needs a starting load, and
 * whether an archived drill is being added.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { programExerciseFixture, programSessionFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { buildProgramDrillExercise, emptyProgramSlotExercise } from './program-draft-exercises'
import { findArchivedDrillAddition, programNeedsCalibration } from './program-draft-sessions'
import { buildTemplateExercise } from './template-draft-exercises'

// The empty slot carries 3 sets, but its action is "add", so set counts come from the drill's
// defaults. Unit 2 has none and ends at 1 set without a range.
test.each<[Partial<DrillRecord>, object]>([
  [{ restProfileKey: 'heavy_lower' }, { sets: 2, repMin: 6, repMax: 10 }],
  [{ restProfileKey: 'isolation' }, { sets: 3, repMin: 10, repMax: 20 }],
  [{ unitId: 2 }, { sets: 1, repMin: null, repMax: null }],
])('a drill with %j is added to a program as %j', (fields, targets) => {
  const exercise = buildProgramDrillExercise(buildTestDrill(fields), 'hypertrophy', emptyProgramSlotExercise())
  expect(exercise).toMatchObject({
    ...targets,
    priority: 3,
    targetRirMin: 1,
    targetRirMax: 3,
    equipmentKeys: ['barbell'],
  })
})

// Slot keys count past added exercises: in the second row the exercise without a load is the first
// main slot, hence "A:0" and hidden. In the first row it is "A:1" and still shown.
test.each<[string, Partial<ProgramSessionExercise>[], boolean]>([
  ['a shown slot', [{}, { suggestedLoad: null }], true],
  ['a hidden slot behind an added exercise', [{ action: 'add' }, { suggestedLoad: null }], false],
  ['an added exercise', [{ action: 'add', suggestedLoad: null }], true],
  ['a bodyweight exercise', [{}, { loadMode: 'bodyweight', suggestedLoad: null }], false],
])('calibration for %s without a load', (_, exercises, expected) => {
  const sessions = [programSessionFixture({ exercises: exercises.map(programExerciseFixture) })]
  expect(programNeedsCalibration({ sessions }, ['A:0'])).toBe(expected)
})

// Ids may arrive as text or numbers. Of 12, 3 and 7, the first is archived but allowed and the
// second isn't archived, which leaves 7.
test('an archived drill is refused unless the plan had it already', () => {
  expect(findArchivedDrillAddition(['12', 3, '7'], [7, 12], ['12'])).toBe(7)
  expect(findArchivedDrillAddition([3], [7])).toBeNull()
})

test.each<[DrillRecord['unitId'], object]>([
  [1, { repMin: 8, repMax: 12, targetRir: 2, suggestedWeight: 20 }],
  [2, { suggestedMeter: 400, suggestedMinute: 2 }],
  [3, { suggestedWeight: 20, suggestedMeter: 400, suggestedMinute: 2 }],
  [4, { suggestedRepetitions: 8 }],
  [5, { suggestedMinute: 2 }],
  [6, { suggestedRepetitions: 8, suggestedWeight: 20, suggestedMinute: 2 }],
])('a saved workout’s drill of unit %i keeps only %j', (unitId, targets) => {
  const source = templateExerciseFixture({ suggestedWeight: 20, suggestedMeter: 400, suggestedMinute: 2 })
  const exercise = buildTemplateExercise(source, { ...buildTestDrill(), unitId }, 'Carry')
  // With nulls dropped, the exact comparison also fails when a target foreign to the unit is left
  // behind.
  const given = Object.fromEntries(Object.entries(exercise).filter(([, value]) => value !== null))
  expect(given).toEqual({ drillId: 1, drillLabel: 'Carry', unitId, sets: 3, ...targets })
})
