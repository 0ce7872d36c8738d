import { describe, expect, test } from 'vitest'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programSessionFixture,
} from '@/domain/plans/plans.fixture'
import type { ProgramExerciseState } from '@/domain/plans/program-types'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { initialProgramExerciseStates } from '../programs/program-states'
import { gymLoads, performedSets } from './progression.fixture'
import { applyProgramSessionCompletion, type ProgramSessionCompletionInput } from './session-completion'
import { sessionWorkOf } from './session-work'
import { buildProgramPerformances } from './slot-performance'
import { mergeProgramExerciseStates, upToDateProgramStates } from './slot-states'

const press = programExerciseFixture()
const session = programSessionFixture({ exercises: [press, programExerciseFixture({ drillId: 2 })] })
const twin = programSessionFixture({ id: 'p1_B', sessionKey: 'B' })
const lighter = programSessionFixture({ id: 'p1_C', sessionKey: 'C', exercises: [{ ...press, repMax: 15 }] })
const sessions = [session, twin, lighter]
const states = initialProgramExerciseStates('p1', sessions)
const completedAt = '2026-03-02T18:00:00.000Z'

function complete(fields: Partial<ProgramSessionCompletionInput> = {}) {
  const input = {
    ...gymLoads,
    program: { id: 'p1' },
    session,
    sessions,
    performances: performedSets(100, [12, 12, 12]),
    existingStates: states,
    dayId: 'd1',
    completedAt,
  }
  return applyProgramSessionCompletion({ ...input, ...fields }).updatedStates
}

const nextWeights = (list: ProgramExerciseState[]) => list.map((state) => state.nextSuggestedWeight)

describe('completing a session', () => {
  const advanced = () => mergeProgramExerciseStates(states, complete())

  test('advances the trained slot and its equal in another session, and that survives the next read', () => {
    expect(complete()).toMatchObject([
      {
        sessionId: 'p1_A',
        lastWeight: 100,
        lastReps: 12,
        lastRir: 2,
        completedSets: 3,
        completedSessions: 1,
        lastAdjustedDayId: 'd1',
      },
      { sessionId: 'p1_B', completedSets: 0 },
      { sessionId: 'p1_C' },
    ])
    expect(nextWeights(upToDateProgramStates(advanced(), sessions))).toEqual([102.5, 100, 102.5, 100])
  })

  test.each([{}, { dayId: 'd0', completedAt: '2026-03-01T18:00:00.000Z' }])(
    'a repeated or older completion changes nothing: %o',
    (fields) => {
      expect(complete({ existingStates: advanced(), ...fields })).toEqual(complete())
    },
  )

  test('an exercise removed during the workout does not hold back those after it', () => {
    const completedExercises = [{ drillId: 9, repMax: 15 }, {}].map(activeProgramExerciseFixture)
    expect(nextWeights(complete({ completedExercises }))).toEqual([102.5, 102.5, 100])
  })

  const planned = activeProgramExerciseFixture({ sets: 3 })
  const pressDay = (repetitions: number[], exercises = [planned]) =>
    detailedDay({
      activeProgramSession: { exercises },
      exercises: repetitions.map((reps, index) => loggedSetFixture({ setNumber: index + 1, repetitions: reps })),
    })

  test('an exercise is judged by the loads of the place where it was done, though the workout went on elsewhere', () => {
    const work = sessionWorkOf(sessions, pressDay([]), [pressDay([12, 12, 12])], () => gymLoads.equipmentLoadSettings)
    const elsewhere = { ...work, equipmentLoadSettings: emptyEquipmentLoadSettings }
    expect(nextWeights(complete(elsewhere))).toEqual(nextWeights(complete()))
  })

  test('an exercise for which another has stood in is judged by its own targets', () => {
    const standIn = { ...planned, drillId: 9, sets: 1, targetRirMin: 0, nextSuggestedWeight: null }
    const day = pressDay([5, 5], [standIn, { ...planned, sets: 2 }])
    const work = sessionWorkOf(sessions, day, [], () => gymLoads.equipmentLoadSettings)
    expect(nextWeights(complete(work))).toEqual([95, 95, 100])
  })

  test('who has done all the planned sets moves on, though the program asks for more since', () => {
    const edited = { ...session, exercises: [{ ...press, sets: 4 }] }
    const completedExercises = [activeProgramExerciseFixture({ sets: 3 })]
    expect(nextWeights(complete({ session: edited, completedExercises }))).toEqual([102.5, 102.5, 100])
  })

  test('unequal sets with less than the program had planned are no reason to go back to its load', () => {
    const completedExercises = [activeProgramExerciseFixture({ sets: 3, nextSuggestedWeight: 90 })]
    const performances = [90, 85, 85].flatMap((kg, place) => performedSets(kg, [8, 8, 8])[place] ?? [])
    expect(nextWeights(complete({ completedExercises, performances }))).toEqual([90, 90, 100])
  })

  test.each([
    ['lost it', []],
    ['given it other targets', [{ ...press, repMax: 10 }]],
  ])('an exercise goes on in the other sessions when its own has %s since', (_, exercises) => {
    const edited = { ...session, exercises }
    const plan = [edited, twin, lighter]
    const existingStates = initialProgramExerciseStates('p1', plan)
    const completedExercises = [activeProgramExerciseFixture({ sets: 3 })]
    const updated = complete({ session: edited, sessions: plan, existingStates, completedExercises })
    expect(nextWeights(updated).slice(-2)).toEqual([102.5, 100])
  })

  test('the later of two equal slots leads', () => {
    const later = {
      session: twin,
      dayId: 'd2',
      completedAt: '2026-03-04T18:00:00.000Z',
      performances: performedSets(102.5, [12, 12, 12]),
    }
    expect(nextWeights(complete({ ...later, existingStates: advanced() }))).toEqual([105, 105, 100])
  })

  test.each<[string, Partial<ProgramSessionCompletionInput>, Partial<ProgramExerciseState>]>([
    ['a set short', { performances: performedSets(100, [12, 12]) }, { completedSets: 2, completedSessions: 0 }],
    [
      'a replacement drill',
      { performances: performedSets(40, [12, 12, 12, 12], { drillId: 9 }) },
      { completedSets: 3, completedSessions: 1, lastWeight: null },
    ],
    [
      'targets edited since the start',
      { completedExercises: [activeProgramExerciseFixture({ repMax: 10 })] },
      { completedSets: 3, lastWeight: 100 },
    ],
  ])('%s counts, but moves no load', (_, fields, expected) => {
    expect(complete(fields)[0]).toMatchObject({ ...expected, nextSuggestedWeight: 100, lastCompletedAt: completedAt })
  })

  test.each([
    [{ program: { id: 'p2' } }, 'Program session p1_A belongs to another program'],
    [{ sessions: [twin] }, 'Program session p1_A is missing from the current sessions'],
    [{ session: { ...session, exercises: [press, press] } }, 'Program session p1_A contains duplicate drill 1'],
    [{ existingStates: states.slice(1) }, 'Program exercise state is missing for slot program:p1:p1_A:0'],
  ])('broken records throw, case %#', (fields, message) => {
    expect(() => complete(fields)).toThrow(message)
  })
})

describe('reading states', () => {
  test('new slot targets, or next targets changed by hand, reset the slot', () => {
    const edited = { ...twin, exercises: [{ ...press, repMin: 10, repMax: 15 }] }
    expect(upToDateProgramStates(states, [edited])[2]).toMatchObject({
      nextSuggestedWeight: null,
      nextRepMin: 10,
      nextRepMax: 15,
    })
    const tampered = states.map((state) => ({ ...state, nextSuggestedWeight: 200 }))
    expect(nextWeights(upToDateProgramStates(tampered, [twin]))).toEqual([200, 200, null, 200])
  })

  test('a state without a context keeps its targets only when its drill has a single set of them', () => {
    const old = states.map((state) => ({ ...state, progressionContext: null, lastCompletedAt: completedAt }))
    const read = upToDateProgramStates(old, sessions)
    expect(nextWeights(read)).toEqual([null, 100, null, null])
    expect(read[1]?.progressionContext?.lastProgressedAt).toBe(completedAt)
  })

  test('a broken context throws', () => {
    const broken = states.map((state) => ({
      ...state,
      progressionContext: state.progressionContext && { ...state.progressionContext, targetRirMin: 9 },
    }))
    expect(() => upToDateProgramStates(broken, sessions)).toThrow('Invalid program progression context')
  })
})

test('merging sorts, and refuses repeated and unknown slots', () => {
  expect(mergeProgramExerciseStates(states.toReversed(), [])).toEqual(states)
  expect(() => mergeProgramExerciseStates([...states, ...states], [])).toThrow(
    'Existing program exercise states contain duplicate slot',
  )
  expect(() => mergeProgramExerciseStates(states.slice(1), states)).toThrow('references unknown slot program:p1:p1_A:0')
})

test('performances are the work sets, with the load that was entered and the drill that was planned', () => {
  const sets = [
    loggedSetFixture({ setNumber: 1, rir: 10 }),
    loggedSetFixture({ setNumber: 1, assistanceLoad: kgLoad(30) }),
    loggedSetFixture({ setNumber: 2, drillId: 9, sourceExerciseInstanceId: 'swap' }),
  ]
  expect(
    buildProgramPerformances(
      sets,
      [{ drillId: 1, loadMode: 'assisted' }],
      [{ sourceExerciseInstanceId: 'swap', plannedDrillId: 1 }],
    ),
  ).toMatchObject([
    { drillId: 1, plannedDrillId: 1, setIndex: 0, actualWeight: 30 },
    { drillId: 9, plannedDrillId: 1, setIndex: 1, actualWeight: 100 },
  ])
  expect(() => buildProgramPerformances([loggedSetFixture({ setNumber: 0 })], [])).toThrow('invalid setNumber 0')
})

test('the load of an exercise that its session has lost since is read as another session reads it', () => {
  const day = detailedDay({ exercises: [loggedSetFixture({ assistanceLoad: kgLoad(30) })] })
  const sessionsSince = [{ exercises: [] }, { exercises: [programExerciseFixture({ loadMode: 'assisted' })] }]
  expect(sessionWorkOf(sessionsSince, day, [], () => emptyEquipmentLoadSettings).performances).toMatchObject([
    { actualWeight: 30 },
  ])
})
