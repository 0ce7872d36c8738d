/*
 * Checks the names that dayPlanName gives to program workouts, using the programs, sessions and
 * start history put into the programs store. With a history, the number shown follows a workout's
 * place among those that remain, so it can differ from its programDayNumber.
 */
import { expect, test } from 'vitest'
import { isPresent } from '@/domain/basics/lists'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import type { ProgramPhase } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { programLinkedDayOf } from '@/planning/programs/linked-day'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { runningSession } from '../queues/queue-entries.fixture'
import { dayPlanName } from './day-plan-name'

// Without a day number, the one in the label serves, as in "Dag 4"; "Push" has none, which leaves
// a bare "Day". In the easier week, 26 is the second workout after 24 of training, and 40 is held
// at the last, 3. Once the program is gone, there is nothing to count against.
test.each<[string, Partial<ActiveProgramSession>]>([
  ['Day 3 · Full body', { programDayNumber: 3 }],
  ['Day 4', { programDayNumber: null, label: 'Dag 4', sessionId: 'gone' }],
  ['Day', { programDayNumber: null, label: 'Push', sessionId: 'gone' }],
  ['Easier workout 2 of 3', { programDayNumber: 26, phase: 'deload' }],
  ['Easier workout 3 of 3', { programDayNumber: 40, phase: 'deload' }],
  ['Easier workout', { programDayNumber: 26, phase: 'deload', programId: 'deleted' }],
])('a program workout is called "%s"', (name, fields) => {
  const programs = useProgramsStore()
  programs.upsertProgram(programFixture({ durationWeeks: 8 }))
  programs.setProgramSessions('p1', [programSessionFixture()])
  const day = detailedDay({ sessionMode: 'program', activeProgramSession: runningSession('d', fields) })
  expect(dayPlanName(day)).toBe(name)
})

/**
 * The number also makes the id, so a day built twice with one number is the same workout in the
 * history and in the call.
 */
const programDay = (phase: ProgramPhase, programDayNumber: number) =>
  detailedDay({
    dayId: `d${programDayNumber}`,
    sessionMode: 'program',
    activeProgramSession: runningSession(`d${programDayNumber}`, { phase, programDayNumber }),
  })

test('a deleted workout leaves no gap in the numbers of those after it', () => {
  const programs = useProgramsStore()
  programs.upsertProgram(programFixture())
  // Number 3 is missing, so 4 is shown as Day 3. The workout with number 5 is not in the history
  // yet and comes next, as Day 4.
  const history = [1, 2, 4].map((number) => programDay('training', number))
  programs.setProgramStartHistory('p1', history.map(programLinkedDayOf).filter(isPresent))
  const upToNext = [...history, programDay('training', 5)]
  expect(upToNext.map(dayPlanName)).toEqual(['Day 1', 'Day 2', 'Day 3', 'Day 4'])
})

test('the easier week begins with its first workout, also where deleted ones have left gaps', () => {
  const programs = useProgramsStore()
  programs.upsertProgram(programFixture({ durationWeeks: 8 }))
  // Replaces the history first, then names each number as a workout of the easier week.
  const namesAfter = (history: TrainingDay[], ...numbers: number[]) => {
    programs.setProgramStartHistory('p1', history.map(programLinkedDayOf).filter(isPresent))
    return numbers.map((number) => dayPlanName(programDay('deload', number)))
  }
  // Training ran on to 26, past the planned 24, so the easier week starts at 27 and not at 25.
  const training = programDay('training', 26)
  expect(namesAfter([training], 27)).toEqual(['Easier workout 1 of 3'])
  expect(namesAfter([training, programDay('deload', 27)], 27, 28)).toEqual([
    'Easier workout 1 of 3',
    'Easier workout 2 of 3',
  ])
  // The last training workout left is 23. The easier week is under way, so it is counted from 24,
  // though by length alone that would still be training.
  const lastDeleted = [1, 2, 23].map((number) => programDay('training', number))
  programs.upsertProgram(programFixture({ durationWeeks: 8, status: 'deload_active' }))
  expect(namesAfter(lastDeleted, 24, 25)).toEqual(['Easier workout 1 of 3', 'Easier workout 2 of 3'])
  // With 26 deleted, 27 is the second easier workout left, and 28 follows it as the third.
  const withGap = [25, 27].map((number) => programDay('deload', number))
  expect(namesAfter(withGap, 27, 28)).toEqual(['Easier workout 2 of 3', 'Easier workout 3 of 3'])
})
