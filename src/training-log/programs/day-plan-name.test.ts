import { expect, test } from 'vitest'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { runningSession } from '../queues/queue-entries.fixture'
import { dayPlanName } from './day-plan-name'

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
