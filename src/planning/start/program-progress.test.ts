import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programFixture,
  programSessionFixture,
} from '@/domain/plans/plans.fixture'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { detailedDay, summaryDay } from '@/domain/training-days/training-day.fixture'
import { programLinkedDayOf } from '../programs/linked-day'
import { decideNextProgramSession } from '../programs/next-session'
import { programToContinue, programWithLocalProgress } from './program-local-progress'
import { buildProgramProgress } from './program-progress'
import { startHistoryWithLocalDays } from './program-start-history'

const done = { completedAt: '2026-03-10T11:00:00.000Z' }

/**
 * The day id comes from `number`, and so does the workout number unless `fields` overrides it. Two
 * days can thus belong to one workout. The session is unfinished by default; spread `done` to
 * complete it.
 */
function programDay(number: number, fields: Partial<ActiveProgramSession> = {}, build = detailedDay): TrainingDay {
  const dayId = `d${number}`
  const activeProgramSession: ActiveProgramSession = {
    programId: 'p1',
    sessionId: 'p1_A',
    dayId,
    label: 'A',
    equipmentProfileId: 'gym',
    phase: 'training',
    programDayNumber: number,
    continuedFromDayId: null,
    continuedAt: null,
    continuedFromCompletedSetCount: null,
    originalPlannedSetCount: null,
    completedAt: null,
    exercises: [activeProgramExerciseFixture()],
    ...fields,
  }
  return { ...build({ dayId }), activeProgramSession }
}

/**
 * A day that yields no linked entry is dropped, as `flatMap` flattens the empty array away.
 */
const historyOf = (...days: TrainingDay[]) => days.flatMap((day) => programLinkedDayOf(day) ?? [])

// Columns: case, synchronised days, local days, deleted ids, expected status. Two completed
// workouts end the training phase. In the second row the open local d2 replaces the completed one,
// which leaves one of two; in the third the deletion removes d2 from both sources.
test.each([
  ['the last session, done on this device only', [programDay(1, done)], [programDay(2, done)], [], 'deload_pending'],
  ['a day that was reopened here', [programDay(1, done), programDay(2, done)], [programDay(2)], [], 'active'],
  [
    'a day that waits for its deletion',
    [programDay(1, done), programDay(2, done)],
    [programDay(2, done)],
    ['d2'],
    'active',
  ],
  ['a day of another program', [programDay(1, done)], [programDay(2, { ...done, programId: 'p2' })], [], 'active'],
])('the status of a two-session program with %s', (_, synced, local, deleted, status) => {
  const program = programFixture({ daysPerWeek: 2, durationWeeks: 1 })
  expect(programWithLocalProgress(program, historyOf(...synced), local, new Set(deleted)).status).toBe(status)
})

// The second column lists workouts as program id, day of March and state, parted by commas. The
// third overrides fields of the program `old`.
test.each<[string, string, Partial<ProgramRecord>, string | undefined]>([
  ['the newest while none is trained', '', {}, 'new'],
  ['one with a half-done workout', 'old 02 begun', {}, 'old'],
  ['the one trained since another was left half-done', 'new 06 begun, old 07 done', {}, 'old'],
  ['one made since the last workout', 'old 02 done', {}, 'new'],
  ['none while the one trained last waits for a choice', 'old 07 done', { status: 'deload_pending' }, undefined],
  ['the other after the end of the one trained last', 'old 07 done', { status: 'completed' }, 'new'],
  ['the one trained before one that was deleted', 'old 07 done, deleted 08 begun', {}, 'old'],
])('the home screen goes on with %s', (_, workouts, old, expected) => {
  // Newest first, as `programToContinue` expects. `new` was changed on 5 March, so a workout
  // finished on the 2nd gives way to it, while one from the 7th keeps its own program in front.
  const programs = [
    programFixture({ id: 'new', updatedAt: '2026-03-05T10:00:00.000Z' }),
    programFixture({ id: 'old', updatedAt: '2026-03-01T10:00:00.000Z', ...old }),
  ]
  // An empty string still splits into one entry, with an empty program id. It matches no program,
  // so it counts as no workout at all.
  const begun = workouts.split(', ').map((workout) => {
    const [programId = '', day, state] = workout.split(' ')
    const registered = `2026-03-${day}T10:00:00.000Z`
    const activeProgramSession = { completedAt: state === 'done' ? registered : null }
    return [programId, [{ date: `2026-03-${day}`, registered, activeProgramSession }]] as const
  })
  expect(programToContinue(programs, begun)?.id).toBe(expected)
})

// d1 is a summary and keeps the synchronised `slot`. d2 is detailed, so its empty list wins over
// the synchronised one. d4 has nothing to fall back on and stays null. d4 comes last although it
// is first among the local days, because known days keep their place and new ones are appended.
test('a local day whose sets are not loaded keeps the synchronised ones, and a deleted day leaves the history', () => {
  const synced = historyOf(programDay(1), programDay(2), programDay(3)).map((day) => ({
    ...day,
    completedWorkSetSourceExerciseInstanceIds: ['slot'],
  }))
  const local = [programDay(4, {}, summaryDay), programDay(2), programDay(1, {}, summaryDay)]
  const history = startHistoryWithLocalDays(synced, local, new Set(['d3']))
  expect(history.map((day) => [day.dayId, day.completedWorkSetSourceExerciseInstanceIds])).toEqual([
    ['d1', ['slot']],
    ['d2', []],
    ['d4', null],
  ])
})

/**
 * Gives one letter per segment, the first of its status: c for completed, p for partial, r for
 * remaining.
 */
function progressOf(program: ProgramRecord, days: TrainingDay[]) {
  const sessions = [programSessionFixture()]
  const decision = decideNextProgramSession({ sessions, linkedDays: [], requestedDate: '2026-03-11', startedAt: '' })
  const { segments } = buildProgramProgress({
    program,
    decision,
    linkedDays: historyOf(...days),
    previewOf: () => [],
    translate: (key: string, ..._values: unknown[]) => key,
  })
  return segments.map(({ status }) => status[0]).join('')
}

// In training, workouts 1 to 6 are begun and 1 to 4 done, which makes four completed and two
// partial of twelve. d8 adds nothing, since it shares workout 4 with d4, and d7 belongs to the
// other phase.
test('the progress counts the days of the present phase only', () => {
  const days = [
    // Begins workout 4, but the day that led on from it to the end has gone.
    programDay(8, { programDayNumber: 4 }),
    ...[1, 2, 3, 4].map((number) => programDay(number, done)),
    programDay(5),
    programDay(6),
    programDay(7, { ...done, phase: 'deload' }),
  ]
  const program = programFixture()
  expect(progressOf(program, days)).toBe('ccccpprrrrrr')
  // With 0 planned sessions the total falls back to the days per week, here 3. The one completed
  // session comes from the record, and d7 is the one begun, so none is partial.
  const deload = { ...program.deload, plannedSessions: 0, completedSessions: 1 }
  expect(progressOf({ ...program, status: 'deload_active', deload }, days)).toBe('crr')
})

test('a workout that goes on on another day shows only the exercises that are left', () => {
  const exercises = [1, 2, 3].map((drillId) => programExerciseFixture({ drillId }))
  // Gives the first slots their set counts by position. The keys must have the form that
  // `buildProgramSlotId` makes, or each lookup would miss and count as 0.
  const setsOfSlots = (...sets: number[]) => new Map(sets.map((count, index) => [`program:p1:p1_A:${index}`, count]))
  const { exercises: shown } = buildProgramProgress({
    program: programFixture(),
    decision: {
      kind: 'continue',
      session: programSessionFixture({ exercises }),
      sourceDayId: 'd1',
      programDayNumber: 1,
      completedSetCount: 4,
      originalPlannedSetCount: 6,
      // The third was left out at the start.
      plannedSetsBySourceExerciseInstanceId: setsOfSlots(3, 3),
      completedBySourceExerciseInstanceId: setsOfSlots(3, 1),
    },
    linkedDays: [],
    // Names each preview after its drill id, so that the names tell which exercises were passed
    // on. Drill 1 has 3 of 3 sets done and goes, drill 2 has 1 of 3 and stays, and drill 3 has no
    // planned sets and goes.
    previewOf: (_, items) => items.map(({ drillId }) => ({ name: `${drillId}`, drill: buildTestDrill() })),
    translate: (key: string, ..._values: unknown[]) => key,
  })
  expect(shown.map(({ name }) => name)).toEqual(['2'])
})
