/*
 * Checks what becomes of exercise progression when a program is edited or restarted. One completed
 * session is played through once at load time, and its merged result, `trained`, is the common
 * starting point of the edit and restart tests. Each of them changes the exercise list and looks
 * at which loads, counts and ids survive.
 */
import { expect, test } from 'vitest'
import { programExerciseFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { gymLoads, performedSets } from '../progression/progression.fixture'
import { applyProgramSessionCompletion } from '../progression/session-completion'
import { mergeProgramExerciseStates } from '../progression/slot-states'
import {
  carryProgressionToRestart,
  initialProgramExerciseStates,
  reconcileProgramExerciseStates,
} from './program-states'

/**
 * Comes first in the session, so the press sits at index 1 and has to move when the row is
 * removed.
 */
const row = programExerciseFixture({ drillId: 2, suggestedLoad: 60 })
const press = programExerciseFixture()
const session = programSessionFixture({ exercises: [row, press] })
const completedAt = '2026-03-02T18:00:00.000Z'
const existingStates = initialProgramExerciseStates('p1', [session])
const { updatedStates } = applyProgramSessionCompletion({
  ...gymLoads,
  program: { id: 'p1' },
  session,
  performances: performedSets(100, [12, 12, 12]),
  existingStates,
  dayId: 'd1',
  completedAt,
})
const trained = mergeProgramExerciseStates(existingStates, updatedStates)

/**
 * Passes the session as it was before the edit too, so the trained states are read against the
 * exercises they were made for.
 */
const edit = (exercises: ProgramSessionExercise[]) =>
  reconcileProgramExerciseStates('p1', [{ ...session, exercises }], trained, [session])

test('removing an exercise leaves the progression of those after it', () => {
  // The press was at index 1; it takes the id of index 0 but keeps its 102.5 and its one session.
  const id = 'program:p1:p1_A:0'
  expect(edit([press])).toMatchObject([
    { id, sourceExerciseInstanceId: id, sourceIndex: 0, drillId: 1, nextSuggestedWeight: 102.5, completedSessions: 1 },
  ])
})

// Drill 3 has no earlier state in this session, so it gets its own suggested 20, not the row's 60.
// The press is still the same drill, so only its load is dropped.
test('a new drill starts afresh, and new targets drop the load but not the counts', () => {
  expect(
    edit([
      { ...row, drillId: 3, suggestedLoad: 20 },
      { ...press, repMax: 10 },
    ]),
  ).toMatchObject([
    { drillId: 3, nextSuggestedWeight: 20 },
    { drillId: 1, nextSuggestedWeight: null, nextRepMax: 10, completedSessions: 1 },
  ])
})

test('a restart carries the load of an unchanged slot and counts from zero', () => {
  // Index 1 picks the press. The new session has another id but the same `sessionKey`, which links
  // it to the old one.
  const restart = (exercises: ProgramSessionExercise[]) =>
    carryProgressionToRestart('p2', [{ ...session, id: 'p2_A', programId: 'p2', exercises }], [session], trained)[1]
  expect(restart([row, press])).toMatchObject({
    id: 'program:p2:p2_A:1',
    nextSuggestedWeight: 102.5,
    lastReps: 12,
    completedSessions: 0,
    lastAdjustedDayId: null,
    progressionContext: { lastProgressedAt: completedAt },
  })
  // Unlike an edit, which leaves the load null, a restart with changed targets falls back to the
  // exercise's own suggested 100.
  expect(restart([row, { ...press, repMax: 10 }])).toMatchObject({ nextSuggestedWeight: 100, lastReps: null })
})

test('records that make no program throw', () => {
  expect(() => initialProgramExerciseStates('p1', [])).toThrow('programs.withoutSessions')
  // Progression is looked up by session and drill, so a drill may occur only once in a session.
  expect(() => edit([press, press])).toThrow('Program session p1_A contains duplicate drills')
  expect(() => reconcileProgramExerciseStates('p2', [session], trained)).toThrow('belongs to another program')
})
