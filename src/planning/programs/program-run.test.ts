/*
 * Checks how a program run is read back from its linked days: how many sessions count, when the
 * status moves on, which workout comes next and on which date. The builders `day` and `unfinished`
 * make those days, and the tables override single fields to set up a case. The current date, start
 * time and time zone are passed in as fixed values, so the expected dates hold whenever the tests
 * run. Counting and status come first, then the choice of the next session, then the calendar.
 */
import { describe, expect, test } from 'vitest'
import { programExerciseFixture, programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import type {
  ContinueProgramSessionDecision,
  LinkedProgramSession,
  ProgramLinkedDay,
} from '@/domain/plans/program-run-types'
import type { ProgramRecord } from '@/domain/plans/program-types'
import { withProgramEdits } from '../records/program-records'
import { decideNextProgramSession } from './next-session'
import { nextProgramSessionDate } from './program-schedule'
import {
  advanceProgramStatus,
  completionEntryOf,
  countCompletedProgramSessions,
  totalProgramSessions,
} from './program-status'
import { listUpcomingProgramSessions } from './upcoming-sessions'

/**
 * Out of order, so the expected A, B, C rotation cannot come from the array order alone. Id and
 * key are the same letter, which lets `day` point to a session with a letter of 'ABC'.
 */
const sessions = ['C', 'A', 'B'].map((sessionKey) => programSessionFixture({ id: sessionKey, sessionKey }))
/**
 * One week makes three training sessions here: the status test below stays active after two and
 * ends training after the third.
 */
const program = programFixture({ durationWeeks: 1 })
/**
 * Takes a single digit, because the zero before it is fixed. 18:00 UTC is 19:00 in Oslo in early
 * March, so the UTC date and the local one agree.
 */
const evening = (dayOfMonth: number) => `2026-03-0${dayOfMonth}T18:00:00.000Z`

/** Program day `n`, completed on the evening of `n` March. */
function day(
  n: number,
  session: Partial<LinkedProgramSession> = {},
  fields: Partial<ProgramLinkedDay> = {},
): ProgramLinkedDay {
  const at = evening(n)
  // One of the four sets is carried in, so three more finish the exercise: `unfinished(n, 2)`
  // stands at 3 of 4, `unfinished(n, 3)` at 4 of 4.
  const exercises = [{ plannedSourceExerciseInstanceId: 'slot', sets: 4, carriedCompletedWorkSetCount: 1 }]
  // `session` is merged into the program session, while `fields` comes last and replaces whole
  // top-level fields. The letter follows `n` and repeats after three days: day 4 gives 3 % 3 = 0,
  // so A again. Overriding `programDayNumber` alone therefore leaves the session as it was.
  return {
    dayId: `d${n}`,
    date: at.slice(0, 10),
    registered: at,
    endedAt: at,
    closedAt: at,
    activeProgramSession: {
      sessionId: 'ABC'.charAt((n - 1) % 3),
      phase: 'training',
      programDayNumber: n,
      continuedFromDayId: null,
      completedAt: at,
      exercises,
      ...session,
    },
    completedWorkSetSourceExerciseInstanceIds: [],
    ...fields,
  }
}

/**
 * Clears only `completedAt`, so the day has still ended unless `open` is passed too. The list
 * holds one slot id per work set done; null means the sets are unknown, which is not the same as
 * an empty list.
 */
const unfinished = (n: number, workSets: number | null, fields: Partial<ProgramLinkedDay> = {}) =>
  day(
    n,
    { completedAt: null },
    { completedWorkSetSourceExerciseInstanceIds: workSets === null ? null : Array(workSets).fill('slot'), ...fields },
  )
const open = { endedAt: null, closedAt: null }
/**
 * Day 2 takes up what day 1 began: the same session and program day number, with a completion time
 * of its own.
 */
const continuation = day(2, { sessionId: 'A', programDayNumber: 1, continuedFromDayId: 'd1' })

describe('status', () => {
  test('the total is whole rotations', () => {
    // 3 × 5 = 15 sessions would stop inside a rotation and become 16; below, 5 × 8 = 40 becomes
    // 42.
    expect(totalProgramSessions({ type: 'upper_lower', daysPerWeek: 3, durationWeeks: 5 })).toBe(16)
    expect(totalProgramSessions({ type: 'push_pull_legs', daysPerWeek: 5, durationWeeks: 8 })).toBe(42)
  })

  test('a program day counts once; unfinished days not at all', () => {
    // Days 1 and 3 share program day 1 and count as one. Day 4 has number 4 but continues the
    // completed d3, so it drops out of both the count and the latest time, which stays at 3 March.
    const days = [day(1), day(3, { programDayNumber: 1 }), day(4, { continuedFromDayId: 'd3' }), unfinished(5, 2)]
    expect(countCompletedProgramSessions(days.map(completionEntryOf))).toEqual({
      trainingSessions: 1,
      deloadSessions: 0,
      latestCompletedAt: evening(3),
    })
  })

  // The continuation is dropped only when its source is among the completed entries. With the
  // source deleted or unfinished it has to stand for the session itself, or the count would fall
  // to 0.
  test.each([
    ['was deleted', []],
    ['is not completed yet', [unfinished(1, 1)]],
    ['is completed too', [day(1)]],
  ])('a session that ran over two days counts once when the first of them %s', (_, firstDay) => {
    const days = [...firstDay, continuation]
    expect(countCompletedProgramSessions(days.map(completionEntryOf))).toMatchObject({ trainingSessions: 1 })
  })

  // A continuation is dropped only for a completed source of the same phase. Here the source is
  // training and the continuation is deload, so each adds one to its own phase.
  test('an easier workout that takes up what training left undone counts too', () => {
    const days = [
      day(1),
      { ...continuation, activeProgramSession: { ...continuation.activeProgramSession, phase: 'deload' as const } },
    ]
    expect(countCompletedProgramSessions(days.map(completionEntryOf))).toMatchObject({
      trainingSessions: 1,
      deloadSessions: 1,
    })
  })

  test.each([
    ['longer', 6, 'active'],
    ['no longer', 4, 'deload_pending'],
  ])('a program at its end that is made %s', (_, durationWeeks, status) => {
    // Training has ended at four weeks, so six weeks leave sessions to do and the status goes back
    // to active, while an unchanged length keeps the choice pending.
    const ended = programFixture({ status: 'deload_pending', durationWeeks: 4 })
    expect(withProgramEdits(ended, { programId: ended.id, durationWeeks }).status).toBe(status)
  })

  test('a program goes through training, the choice and the easier week', () => {
    // Days 1 to 3 are training and 4 to 6 the easier week. `after` passes null as the completion
    // time, so each timestamp must come from the entries.
    const entries = [1, 2, 3, 4, 5, 6].map((n) => completionEntryOf(day(n, { phase: n > 3 ? 'deload' : 'training' })))
    const after = (from: ProgramRecord, days: number) => advanceProgramStatus(from, entries.slice(0, days), null)
    // `toBe` checks identity: without a change the same object comes back, so callers can compare
    // references.
    expect(after(program, 2)).toBe(program)
    const pending = after(program, 3)
    expect(pending).toMatchObject({ status: 'deload_pending', trainingCompletedAt: evening(3), updatedAt: evening(3) })
    expect(after(pending, 3)).toBe(pending)
    // The status is set by hand, because advancing ends a phase but does not start the easier
    // week. Two of three easier sessions then update the count without completing the program.
    const easing = after({ ...pending, status: 'deload_active' }, 5)
    expect(easing).toMatchObject({ status: 'deload_active', completedAt: null, deload: { completedSessions: 2 } })
    expect(after(easing, 6)).toMatchObject({
      status: 'completed',
      trainingCompletedAt: evening(3),
      completedAt: evening(6),
      deload: { completedSessions: 3, completedAt: evening(6) },
    })
    // With no entries the count falls from 2 to 0, which is a change, but there is no time left to
    // date it with.
    expect(() => after(easing, 0)).toThrow('Program p1 has no completion timestamp')
  })
})

describe('the next workout, asked for on 5 March', () => {
  const decide = (linkedDays: ProgramLinkedDay[]) =>
    decideNextProgramSession({ sessions, linkedDays, requestedDate: '2026-03-05', startedAt: evening(5) })

  // Session and number are settled separately. With d3 on number 3 and d4 on session A with number
  // 2, the next session is B, after the later day's A, but its number is 4, one above the highest.
  // For unfinished days the sets decide: 1 carried + 2 done = 3 of 4 means continue, 4 of 4 means
  // start the next and complete the source. That source is dated by its own end, or by the new
  // start when it never ended. A day of today is reopened even with all sets done.
  test.each<[string, ProgramLinkedDay[], string, object]>([
    ['no day yet', [], 'A', { kind: 'start', programDayNumber: 1 }],
    [
      'the end of the rotation',
      [day(1), day(3), day(2)],
      'A',
      { kind: 'start', programDayNumber: 4, completeSourceDayId: null },
    ],
    ['an earlier day that was deleted', [day(2), day(3)], 'A', { kind: 'start', programDayNumber: 4 }],
    [
      'a day that two phones began without a connection',
      [day(1), day(2), day(3, { sessionId: 'B', programDayNumber: 2 })],
      'C',
      { kind: 'start', programDayNumber: 3 },
    ],
    [
      'a day from a clock that was a year ahead',
      [day(1), day(2, {}, { registered: '2027-03-02T18:00:00.000Z' }), day(3)],
      'A',
      { kind: 'start', programDayNumber: 4 },
    ],
    [
      'a day from a phone that knew of fewer',
      [day(3), day(4, { programDayNumber: 2 })],
      'B',
      { kind: 'start', programDayNumber: 4 },
    ],
    ['a completed continuation', [unfinished(1, 1), continuation], 'B', { kind: 'start', programDayNumber: 2 }],
    ['today unfinished, with all sets done', [unfinished(5, 3)], 'B', { kind: 'reopen', dayId: 'd5' }],
    [
      'an earlier day with sets left',
      [unfinished(1, 2)],
      'A',
      { kind: 'continue', sourceDayId: 'd1', programDayNumber: 1, completedSetCount: 3, originalPlannedSetCount: 4 },
    ],
    [
      'an earlier day that was to continue another, and has no sets',
      [unfinished(1, 2), day(2, { ...continuation.activeProgramSession, completedAt: null })],
      'A',
      { kind: 'continue', sourceDayId: 'd1', programDayNumber: 1 },
    ],
    [
      'an earlier day with none left',
      [unfinished(1, 3)],
      'B',
      { kind: 'start', completeSourceDayId: 'd1', sourceCompletedAt: evening(1) },
    ],
    ['the same, never ended', [unfinished(1, 3, open)], 'B', { kind: 'start', sourceCompletedAt: evening(5) }],
  ])('%s', (_, days, id, expected) => {
    // Matches only the fields a row names, so `completeSourceDayId` and the set counts are checked
    // just where they appear.
    expect(decide(days)).toMatchObject({ ...expected, session: { id } })
  })

  // Progress follows the drill, not the slot. With drill 1 gone, drill 3 moves from index 2 to 1
  // and still has its 3 sets to do, although slot 1 used to belong to the finished drill 2. Once
  // drill 3 is gone too, nothing is left and the next session starts.
  test.each<[string, number[], object]>([
    ['the same exercises', [1, 2, 3], { kind: 'continue', left: [['program:p1:A:2', 3]] }],
    ['the first one gone', [2, 3], { kind: 'continue', left: [['program:p1:A:1', 3]] }],
    ['the last one replaced', [1, 2, 4], { kind: 'continue', left: [['program:p1:A:2', 3]] }],
    ['the last one gone', [1, 2], { kind: 'start', left: undefined }],
  ])('a workout that lacks its last exercise, in a session with %s', (_, drillIds, expected) => {
    const slotOf = (drillId: number) => `program:p1:A:${drillId - 1}`
    // Drills 1 and 2 are finished through carried sets alone, and drill 3 has none.
    const planned = [1, 2, 3].map((plannedDrillId) => ({
      plannedSourceExerciseInstanceId: slotOf(plannedDrillId),
      plannedDrillId,
      sets: 3,
      carriedCompletedWorkSetCount: plannedDrillId === 3 ? 0 : 3,
    }))
    const exercises = drillIds.map((drillId) => programExerciseFixture({ drillId }))
    const decision = decideNextProgramSession({
      sessions: [programSessionFixture({ id: 'A', exercises }), programSessionFixture({ id: 'B', sessionKey: 'B' })],
      linkedDays: [day(1, { completedAt: null, exercises: planned })],
      requestedDate: '2026-03-05',
      startedAt: evening(5),
    })
    // Keeps the slots without a single completed set, paired with their planned sets. That equals
    // what is left only because each drill here is either full or untouched.
    const left =
      decision.kind === 'continue'
        ? [...decision.plannedSetsBySourceExerciseInstanceId].filter(
            ([slotId]) => !decision.completedBySourceExerciseInstanceId.get(slotId),
          )
        : undefined
    expect({ kind: decision.kind, left }).toEqual(expected)
  })

  test.each([
    ['has lost its first exercise since', [2, 3], ['2: 1 of 3', '3: 0 of 3']],
    ['has another first exercise since', [9, 2, 3], ['9: 3 of 3', '2: 1 of 3', '3: 0 of 3']],
  ])('each exercise goes on with its own sets when the program %s', (_, drillIds, expected) => {
    const slotId = (index: number) => `program:p1:A:${index}`
    const exercises = [1, 2, 3].map((plannedDrillId, index) => ({
      plannedSourceExerciseInstanceId: slotId(index),
      plannedDrillId,
      sets: 3,
      carriedCompletedWorkSetCount: 0,
    }))
    // Three sets for drill 1, one for drill 2 and none for drill 3. Drill 9, put in the place of
    // drill 1, takes over that place's 3 sets, while drills 2 and 3 keep theirs at whatever index
    // they now have.
    const workSets = [0, 0, 0, 1].map(slotId)
    const decision = decideNextProgramSession({
      sessions: [
        programSessionFixture({ id: 'A', exercises: drillIds.map((drillId) => programExerciseFixture({ drillId })) }),
      ],
      linkedDays: [day(1, { completedAt: null, exercises }, { completedWorkSetSourceExerciseInstanceIds: workSets })],
      requestedDate: '2026-03-05',
      startedAt: evening(5),
    })
    // The cast checks nothing at run time; the lookups below need a decision that really carries
    // both maps.
    const { plannedSetsBySourceExerciseInstanceId: planned, completedBySourceExerciseInstanceId: done } =
      decision as ContinueProgramSessionDecision
    expect(drillIds.map((id, index) => `${id}: ${done.get(slotId(index))} of ${planned.get(slotId(index))}`)).toEqual(
      expected,
    )
  })

  // Each day has one defect: an unreadable time, an unknown session or unknown sets. Damaged
  // records must throw rather than lead to a guessed workout.
  test.each([
    [day(1, {}, { registered: 'soon' }), 'Program day d1 has invalid registered timestamp'],
    [day(1, { sessionId: 'Z' }), 'Program session Z no longer exists'],
    [unfinished(1, null), 'Program day d1 is missing complete set detail'],
  ])('a broken day throws, case %#', (broken, message) => {
    expect(() => decide([broken])).toThrow(message)
  })
})

describe('the schedule on 4 March in Oslo', () => {
  const today = { currentDate: '2026-03-04', timeZone: 'Europe/Oslo' }

  // At three days a week the rounded offsets are 0, 2, 5, 7, 9, so day 1 is followed after 2 days,
  // day 2 after 3 and day 4 after 2. Day 1 on 1 March gives 3 March, which is past and becomes
  // today. An end at 23:30 UTC on 2 March is already 3 March in Oslo, hence 6 March.
  test.each<[string, ProgramLinkedDay[], string | null]>([
    ['no day yet', [], '2026-03-04'],
    ['overdue', [day(1)], '2026-03-04'],
    ['three days after day 2', [day(1), day(2)], '2026-03-05'],
    ['ended after local midnight', [day(2, {}, { endedAt: '2026-03-02T23:30:00.000Z' })], '2026-03-06'],
    ['an open day without work', [day(2), unfinished(4, 0, open)], '2026-03-05'],
    ['an open day with work', [day(2), unfinished(4, 1, open)], '2026-03-06'],
    ['an open day with unknown sets', [unfinished(4, null, open)], null],
    ['a day in the future', [unfinished(5, 1, open)], null],
  ])('due date: %s', (_, linkedDays, dueDate) => {
    expect(nextProgramSessionDate({ ...today, daysPerWeek: 3, linkedDays })).toBe(dueDate)
  })

  // Each later row counts on from the date of the row before: B2 on the 4th plus 3 days gives C3
  // on the 7th. The easier week keeps the numbering, so after day 3 on 3 March come A4 on the 5th,
  // B5 on the 7th and C6 on the 10th. An empty list means nothing can be planned yet, null that
  // the days do not tell.
  test.each<[string, ProgramLinkedDay[], Partial<ProgramRecord>, string[] | null]>([
    ['after day 1', [day(1)], {}, ['04 B2 training', '07 C3 training']],
    ['a day to continue', [day(1), unfinished(2, 1)], {}, ['05 B2 training continued', '08 C3 training']],
    ['a day done but not completed', [day(1), unfinished(2, 3)], {}, ['05 C3 training']],
    [
      'the easier week',
      [day(1), day(2), day(3)],
      { status: 'deload_active' },
      ['05 A4 deload', '07 B5 deload', '10 C6 deload'],
    ],
    ['waiting for the choice', [day(1)], { status: 'deload_pending' }, []],
    ['a day still open', [day(1), unfinished(2, 1, open)], {}, []],
    ['unknown sets', [day(1), unfinished(2, null)], {}, null],
  ])('upcoming: %s', (_, linkedDays, fields, expected) => {
    const rows = listUpcomingProgramSessions({ ...today, program: { ...program, ...fields }, sessions, linkedDays })
    const lines = rows?.map(
      (row) =>
        `${row.date.slice(8)} ${row.session.sessionKey}${row.programDayNumber} ${row.phase}${row.isContinuation ? ' continued' : ''}`,
    )
    // Optional chaining turns a null result into undefined, so it is put back to null to stay
    // distinct from an empty list.
    expect(lines ?? null).toEqual(expected)
  })
})
