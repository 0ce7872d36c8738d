import { describe, expect, test } from 'vitest'
import { canonicalHash } from '@/domain/basics/canonical-hash'
import { parsePlannedExercises } from '@/domain/plans/free-segments'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import {
  activeProgramExerciseFixture,
  freeSegmentFixture,
  templateExerciseFixture,
  templateFixture,
} from '@/domain/plans/plans.fixture'
import { setTargetFixture } from '@/domain/plans/suggestion.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { UnitId } from '@/domain/units/tracking-types'
import { buildActiveTemplateSession } from './active-template-session'
import {
  continueFreeSegmentWithDrill,
  continueProgramExerciseWithDrill,
  replaceProgramSessionDrill,
  replaceTemplateSessionDrill,
} from './drill-replacement'

const slot = 'program:p1:p1_A:0'
const press = activeProgramExerciseFixture()
const row = activeProgramExerciseFixture({ sourceExerciseInstanceId: 'program:p1:p1_A:1', drillId: 2 })

function drill(id: number, unitId: UnitId = 1) {
  return {
    replacementDrill: { id, unitId, restProfileKey: 'isolation', movementPattern: null },
    replacementLabel: `Drill ${id}`,
  }
}

function succeeded<Result extends { ok: boolean }>(result: Result) {
  expect(result).toMatchObject({ ok: true })
  return result as Extract<Result, { ok: true }>
}

describe('swapping', () => {
  const swap = (fields: object) =>
    replaceProgramSessionDrill({
      exercises: [press, row],
      sourceExerciseInstanceId: slot,
      sourceDrillId: 1,
      ...drill(9),
      ...fields,
    })

  test("a program slot keeps its plan and drops the old drill's load and RIR", () => {
    const replaced = {
      ...press,
      drillId: 9,
      drillLabel: 'Drill 9',
      targetRirMin: 0,
      targetRirMax: 2,
      nextSuggestedWeight: null,
      loadTargetState: 'manual_required',
    }
    const sourceRevision = canonicalHash({ ...replaced, sourceRevision: '' })
    expect(succeeded(swap({})).exercises).toEqual([{ ...replaced, sourceRevision }, row])
  })

  test("an easier week keeps its RIR, or its load would be a training week's", () => {
    const easier = { targetRirMin: 4, targetRirMax: 4 }
    expect(succeeded(swap({ exercises: [{ ...press, ...easier }] })).exercises).toMatchObject([easier])
  })

  test.each([
    [{ sourceExerciseInstanceId: 'gone' }, 'source_not_found'],
    [{ sourceDrillId: 2 }, 'source_drill_mismatch'],
    [drill(2), 'duplicate_replacement_drill'],
  ])('%j conflicts', (fields, error) => {
    expect(swap(fields)).toEqual({ ok: false, error })
  })

  test('a program takes only strength drills', () => {
    expect(() => swap(drill(9, 5))).toThrow('Replacement drill 9 has no strength RIR target')
  })

  function swapSaved(planned: Partial<SessionTemplateExercise>, next: ReturnType<typeof drill>) {
    const template = templateFixture({ exercises: [templateExerciseFixture(planned)] })
    const { exercises } = buildActiveTemplateSession({ dayId: 'd1', equipmentProfileId: 'gym', template })
    const slotOfSaved = { sourceExerciseInstanceId: 'template:t1:0', sourceDrillId: 1 }
    return succeeded(replaceTemplateSessionDrill({ exercises, ...slotOfSaved, ...next })).replacement
  }

  test('a saved workout loses every load of the old drill, and what carried it', () => {
    const loads = { suggestedWeight: 50, suggestedWeightMax: 55, setTargets: [setTargetFixture()] }
    expect(swapSaved({ ...loads, optionalLoadEquipmentKey: 'dip_belt' }, drill(9, 4))).toMatchObject({
      unitId: 4,
      plannedDrillId: 1,
      repMax: 12,
      suggestedWeight: null,
      suggestedWeightMax: null,
      optionalLoadEquipmentKey: null,
      setTargets: [],
      loadTargetState: 'manual_required',
    })
  })

  test('a lift that takes the place of a round gets repetitions to aim for', () => {
    const round = { unitId: 5, repMin: null, repMax: null, targetRir: null, suggestedMinute: 1 } as const
    expect(swapSaved(round, drill(9))).toMatchObject({ sets: 3, repMin: 10, repMax: 15, targetRir: 1 })
  })
})

describe('continuing', () => {
  function split(
    exercises: ActiveProgramExercise[],
    completedWorkSetCount: number,
    drillId: number,
    sourceExerciseInstanceId = slot,
  ) {
    return continueProgramExerciseWithDrill({
      exercises,
      sourceExerciseInstanceId,
      completedWorkSetCount,
      ...drill(drillId),
    })
  }

  test('twice makes one chain whose sets add up to the plan', () => {
    const once = succeeded(split([press, row], 1, 8))
    const { exercises } = succeeded(split(once.exercises, 1, 9, `${slot}:replacement:1`))
    expect(exercises).toMatchObject([
      { sourceExerciseInstanceId: slot, drillId: 1, sets: 1, nextSuggestedWeight: 100 },
      {
        sourceExerciseInstanceId: `${slot}:replacement:1`,
        drillId: 8,
        sets: 1,
        continuedFromSourceExerciseInstanceId: slot,
      },
      { sourceExerciseInstanceId: `${slot}:replacement:2`, drillId: 9, sets: 2, nextSuggestedWeight: null },
      row,
    ])
    expect(parsePlannedExercises(exercises)).not.toBeNull()
    expect(once.source.sourceRevision).not.toBe(press.sourceRevision)
  })

  const carried = [{ ...press, carriedCompletedWorkSetCount: 2 }]

  test('sets carried from an earlier day stay with the source', () => {
    expect(split(carried, 1, 9)).toMatchObject({
      source: { sets: 3, carriedCompletedWorkSetCount: 2 },
      continuation: { sets: 1, carriedCompletedWorkSetCount: 0 },
    })
  })

  test.each([
    [2, 9, 'no_remaining_sets'],
    [-1, 9, 'invalid_completed_set_count'],
    [0.5, 9, 'invalid_completed_set_count'],
    [1, 1, 'duplicate_replacement_drill'],
  ])('after %d sets with drill %d: %s', (done, drillId, error) => {
    expect(split(carried, done, drillId)).toEqual({ ok: false, error })
  })

  test.each([
    ['planned', 3, [1, 2]],
    ['open-ended', null, [null, null]],
  ])('a %s free segment that is not listed yet splits into a sound chain', (_, sets, expected) => {
    const source = freeSegmentFixture({ plannedSets: sets, sets })
    const { exercises } = succeeded(
      continueFreeSegmentWithDrill({ exercises: [], source, completedWorkSetCount: 1, ...drill(9) }),
    )
    expect(parsePlannedExercises(exercises)?.map((segment) => segment.sets)).toEqual(expected)
  })
})
