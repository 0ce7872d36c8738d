import { describe, expect, test } from 'vitest'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { programExerciseFixture, programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { withProgressionContext } from '@/domain/plans/program-slots'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { evidenceDay } from '@/domain/prescription/prescription.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { capacityEvidenceFixture } from '../programs/capacity-evidence.fixture'
import { initialProgramExerciseStates } from '../programs/program-states'
import { gymLoads } from '../progression/progression.fixture'
import { type ActiveProgramSessionInput, buildActiveProgramSession } from './active-program-session'
import { withPresentLoads } from './present-loads'

const [pressSlot, rowSlot] = ['program:p1:p1_A:0', 'program:p1:p1_A:1'] as const
const session = programSessionFixture({
  exercises: [
    programExerciseFixture({ sets: 4 }),
    programExerciseFixture({ drillId: 2, slotMuscleGroupIds: [2, 3], suggestedLoad: null }),
  ],
})
const states = initialProgramExerciseStates('p1', [session])
const continuedAt = '2026-03-03T17:00:00.000Z'

function start(fields: Partial<ActiveProgramSessionInput> = {}) {
  return buildActiveProgramSession({
    dayId: 'd2',
    equipmentProfileId: 'gym',
    program: programFixture(),
    session,
    exerciseStates: states,
    programDayNumber: 1,
    restMuscleGroupIds: new Set(),
    continuedAt,
    continuation: null,
    loadModelsByDrillId: new Map(),
    ...gymLoads,
    ...fields,
  })
}

test('a training day aims for the next targets, and asks for a load where there is none', () => {
  const progressed = states.map((state) => ({ ...state, nextRepMax: 14, progressionContext: null }))
  const day = start({ exerciseStates: progressed })
  expect(day).toMatchObject({ label: 'Dag 1 Helkropp A', phase: 'training', continuedAt: null })
  expect(day.exercises).toMatchObject([
    {
      sourceExerciseInstanceId: pressSlot,
      sets: 4,
      repMax: 12,
      nextRepMax: 14,
      nextSuggestedWeight: 100,
      loadTargetState: 'authoritative',
    },
    { sourceExerciseInstanceId: rowSlot, nextSuggestedWeight: null, loadTargetState: 'manual_required' },
  ])
  expect(day.exercises[0]?.sourceRevision).not.toBe(start().exercises[0]?.sourceRevision)
})

const dumbbells = { primaryEquipmentKey: 'dumbbell', equipmentKeys: ['dumbbell'] }

describe('after weeks away', () => {
  const assisted: Partial<ProgramSessionExercise> = {
    loadMode: 'assisted',
    primaryEquipmentKey: 'cable',
    equipmentKeys: ['cable'],
  }

  /** The loads of two exercises once the workout is open, by the days since each was last done. */
  function loadsAfter(
    daysAgo: readonly (number | null)[],
    fields: Partial<ProgramSessionExercise> = {},
    input: Partial<ActiveProgramSessionInput> = {},
  ) {
    const exercises = [1, 2].map((drillId) => programExerciseFixture({ drillId, ...fields }))
    const plan = programSessionFixture({ exercises })
    const exerciseStates = initialProgramExerciseStates('p1', [plan]).map((state, index) => {
      const days = daysAgo[index] ?? null
      const done = days === null ? null : new Date(Date.parse(continuedAt) - days * 86_400_000).toISOString()
      return withProgressionContext(state, exercises[index] ?? programExerciseFixture(), done)
    })
    const loadModelsByDrillId = new Map([1, 2].map((id) => [id, { mode: 'assisted', baseLoadKg: 80 } as const]))
    const loadModels = fields.loadMode === 'assisted' ? { loadModelsByDrillId } : {}
    const planned = start({ session: plan, exerciseStates, ...loadModels, ...input })
    const today = detailedDay({ dayId: 'd2', date: '2026-03-03', registered: continuedAt, exercises: [] })
    const opened = withPresentLoads(planned, exerciseStates, today, [today])
    return opened.exercises.map((row) => row.nextSuggestedWeight)
  }

  test.each<[string, (number | null)[], number[]]>([
    ['less than four weeks', [27, 29], [100, 100]],
    ['four weeks to an earlier hour', [27.9, 30], [90, 90]],
    ['what was done since goes on, what was not is lighter', [3, 35], [100, 90]],
    ['what was never done is lighter, too', [35, null], [90, 90]],
    ['who trains once a week was not away', [28, 14], [100, 100]],
    ['half a year', [200, 200], [87.5, 87.5]],
    ['a year', [370, 370], [80, 80]],
  ])('%s', (_, daysAgo, loads) => {
    expect(loadsAfter(daysAgo)).toEqual(loads)
  })

  test('what was trained without the program is no lighter', () => {
    expect(loadsAfter([35, 35], {}, { drillIdsInTraining: new Set([2]) })).toEqual([90, 100])
  })

  test('what was gained without the program counts, and what was lost there does not', () => {
    const loadsWith = (capacityOneRm: number) => {
      const starterEvidenceDays = [2, 5, 9].map((age) => evidenceDay(age, { capacityOneRm }))
      const evidence = new Map([[2, capacityEvidenceFixture({ starterEvidenceDays })]])
      return loadsAfter([35, 35], {}, { drillIdsInTraining: new Set([2]), readCapacityEvidence: () => evidence })
    }
    expect(loadsWith(170)).toEqual([90, 122.5])
    expect(loadsWith(100)).toEqual([90, 100])
  })

  test.each<[string, Partial<ProgramSessionExercise>, number]>([
    ['the next lighter dumbbells', { ...dumbbells, suggestedLoad: 30 }, 25],
    ['no dumbbells that are far lighter', { ...dumbbells, suggestedLoad: 25 }, 25],
    ['a tenth less where the dumbbells end far below', { ...dumbbells, suggestedLoad: 60 }, 54],
    ['more assistance', { ...assisted, suggestedLoad: 20 }, 25],
    ['the same weight on the belt', { loadMode: 'bodyweight', suggestedLoad: 10 }, 10],
  ])('asks for %s', (_, fields, load) => {
    expect(loadsAfter([30, 30], fields)).toEqual([load, load])
  })
})

test.each([
  ['as many as planned', dumbbells, [10, 14, 16], [10, 8, 12]],
  ['a lighter load', dumbbells, [30, 14, 16], [25, 14, 16]],
  ['fewer', dumbbells, [10, 28, 30], [10, 15, 17]],
  [
    'fewer than its light dumbbells were planned for',
    { ...dumbbells, repMin: 26, repMax: 30 },
    [10, 26, 30],
    [10, 12, 20],
  ],
  ['fewer of the body alone', { loadMode: 'bodyweight' }, [0, 28, 30], [0, 15, 17]],
  ['fewer with the belt', { loadMode: 'bodyweight' }, [10, 14, 16], [10, 8, 12]],
] as const)('who had come to more repetitions is asked for %s after weeks away', (_, fields, targets, expected) => {
  const press = programExerciseFixture(fields)
  const [nextSuggestedWeight, nextRepMin, nextRepMax] = targets
  const exerciseStates = states.map((state) =>
    withProgressionContext(
      { ...state, nextSuggestedWeight, nextRepMin, nextRepMax },
      press,
      '2026-01-25T17:00:00.000Z',
    ),
  )
  const plan = { ...session, exercises: [press, ...session.exercises.slice(1)] }
  const [day] = start({ session: plan, exerciseStates }).exercises
  expect([day?.nextSuggestedWeight, day?.nextRepMin, day?.nextRepMax]).toEqual(expected)
})

test('who has earned the next dumbbells elsewhere, while the program rested, gets them with the repetitions of the plan', () => {
  const press = programExerciseFixture(dumbbells)
  const next = { nextSuggestedWeight: 20, nextRepMin: 13, nextRepMax: 15 }
  const exerciseStates = states.map((state) =>
    withProgressionContext({ ...state, ...next }, press, '2026-01-25T17:00:00.000Z'),
  )
  const starterEvidenceDays = [2, 5, 9].map((age) => evidenceDay(age, { capacityOneRm: 36 }))
  const evidence = new Map([[1, capacityEvidenceFixture({ starterEvidenceDays })]])
  const plan = { ...session, exercises: [press, ...session.exercises.slice(1)] }
  const elsewhere = { drillIdsInTraining: new Set([1]), readCapacityEvidence: () => evidence }
  const [day] = start({ session: plan, exerciseStates, ...elsewhere }).exercises
  expect(day).toMatchObject({ nextSuggestedWeight: 25, nextRepMin: 8, nextRepMax: 12 })
})

describe('where the repetitions have outgrown the plan for want of a heavier load', () => {
  const [press = programExerciseFixture()] = session.exercises
  const outgrownOn = (lastDoneAt: string) =>
    states.map((state) =>
      withProgressionContext({ ...state, nextSuggestedWeight: 60, nextRepMin: 18, nextRepMax: 20 }, press, lastDoneAt),
    )
  const outgrown = outgrownOn(continuedAt)
  const evidence = new Map([[1, capacityEvidenceFixture()]])
  const history = { exerciseStates: outgrown, readCapacityEvidence: () => evidence }

  test('a gym that has one asks for it, and the open workout keeps it', () => {
    const day = start(history)
    expect(day.exercises[0]).toMatchObject({ nextSuggestedWeight: 72.5, nextRepMin: 8, nextRepMax: 12 })
    const today = detailedDay({ dayId: 'd2', date: '2026-03-03', registered: continuedAt, exercises: [] })
    expect(withPresentLoads(day, outgrown, today, [today]).exercises[0]).toBe(day.exercises[0])
  })

  test('so does one with heavier loads than the place that a program was made for', () => {
    const light = programExerciseFixture({ repMin: 26, repMax: 30, suggestedLoad: 40 })
    const plan = programSessionFixture({ exercises: [light] })
    const exerciseStates = initialProgramExerciseStates('p1', [plan])
    const [exercise] = start({ ...history, session: plan, exerciseStates }).exercises
    expect(exercise).toMatchObject({ nextSuggestedWeight: 62.5, nextRepMin: 12, nextRepMax: 20 })
  })

  test.each([
    ['', continuedAt, 60],
    [', also after weeks away', '2026-01-25T17:00:00.000Z', 55],
  ])('the place where it ended does not%s', (_, lastDoneAt, nextSuggestedWeight) => {
    const equipmentLoadSettings = buildTestLoadSettings('kg', {
      plateLoadingModeByUnit: { kg: 'limited', lb: 'limited' },
      plateInventory: [17.5, 2.5].map((value) => ({ weight: { value, unit: 'kg' }, quantity: 2 })),
    })
    const [exercise] = start({ ...history, exerciseStates: outgrownOn(lastDoneAt), equipmentLoadSettings }).exercises
    expect(exercise).toMatchObject({ nextSuggestedWeight, nextRepMax: 20 })
  })
})

test('the easier week halves the sets and lightens the load', () => {
  const [press] = start({ program: programFixture({ status: 'deload_active' }) }).exercises
  expect(press).toMatchObject({
    sets: 2,
    plannedSets: 2,
    targetRirMin: 4,
    targetRirMax: 4,
    nextRepMax: 12,
    nextSuggestedWeight: 90,
  })
})

test('the easier week asks for no more repetitions than the body allows', () => {
  const program = programFixture({ status: 'deload_active' })
  const exerciseStates = states.map((state) => ({ ...state, nextRepMin: 2, nextRepMax: 4, progressionContext: null }))
  const [pullUp] = start({ program, exerciseStates }).exercises
  // A drill that takes its place goes by the plan's own.
  expect(pullUp).toMatchObject({ repMin: 8, repMax: 12, nextRepMin: 2, nextRepMax: 4 })
})

test('a continuation carries the sets that were done and drops finished slots', () => {
  const day = start({
    continuation: {
      kind: 'continue',
      session,
      sourceDayId: 'd1',
      programDayNumber: 1,
      completedSetCount: 4,
      originalPlannedSetCount: 6,
      plannedSetsBySourceExerciseInstanceId: new Map([
        [pressSlot, 3],
        [rowSlot, 3],
      ]),
      completedBySourceExerciseInstanceId: new Map([
        [pressSlot, 1],
        [rowSlot, 3],
      ]),
    },
  })
  expect(day).toMatchObject({
    continuedFromDayId: 'd1',
    continuedAt: '2026-03-03T17:00:00.000Z',
    continuedFromCompletedSetCount: 4,
    originalPlannedSetCount: 6,
  })
  expect(day.exercises).toMatchObject([{ drillId: 1, sets: 3, plannedSets: 3, carriedCompletedWorkSetCount: 1 }])
})

test('excluded and resting slots are left out, even all of them', () => {
  const excludedSourceExerciseInstanceIds = new Set([pressSlot])
  expect(start({ excludedSourceExerciseInstanceIds }).exercises).toMatchObject([{ sourceExerciseInstanceId: rowSlot }])
  expect(start({ excludedSourceExerciseInstanceIds, restMuscleGroupIds: new Set([3]) }).exercises).toEqual([])
})

test.each([
  [{ exerciseStates: states.slice(1) }, `Program exercise state is missing for slot ${pressSlot}`],
  [{ exerciseStates: [...states, ...states] }, `Program p1 contains duplicate state for slot ${pressSlot}`],
  [{ program: programFixture({ id: 'p2' }) }, `Program exercise state ${pressSlot} belongs to another program`],
])('broken states throw, case %#', (fields, message) => {
  expect(() => start(fields)).toThrow(message)
})

test.each([
  ['follows the program', '2026-02-24', 100],
  ['stays as planned after a break', '2026-01-24', 90],
])('while the only workout before it is reopened, an open one %s', (_, date, load) => {
  const planned = start()
  const exercises = planned.exercises.map((exercise) => ({ ...exercise, nextSuggestedWeight: 90 }))
  const today = detailedDay({ dayId: 'd2', date: '2026-03-03', registered: continuedAt, exercises: [] })
  const reopened = detailedDay({ dayId: 'd1', date, activeProgramSession: planned })
  const present = withPresentLoads({ ...planned, exercises }, states, today, [today, reopened])
  expect(present.exercises[0]?.nextSuggestedWeight).toBe(load)
})
