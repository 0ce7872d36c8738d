import { expect, test } from 'vitest'
import { programFixture } from '@/domain/plans/plans.fixture'
import { parseProgramDayNumber, programSessionName } from './program-day'
import { programDayProgress } from './program-day-progress'

const base = programFixture({ type: 'full_body', daysPerWeek: 3, durationWeeks: 8 })
const program = { ...base, deload: { ...base.deload, plannedSessions: 3 } }
const trained = { program, linkedDays: [] }

test.each([
  ['training', 3, { current: 3, total: 24 }],
  ['training', 0, null],
  ['training', 25, null],
  ['deload', 25, { current: 1, total: 3 }],
  ['deload', 24, null],
  ['deload', 28, null],
] as const)('%s day %i', (phase, programDayNumber, progress) => {
  expect(programDayProgress({ programId: program.id, phase, programDayNumber }, trained)).toEqual(progress)
  expect(programDayProgress({ programId: 'another', phase, programDayNumber }, trained)).toBeNull()
})

test.each([
  ['DAG 12 A', 12],
  ['Fullkropp B', 2],
  ['Mandag 3', null],
  ['Push G', null],
  ['Overkropp og mage', null],
])('the label "%s" names day %s', (label, day) => {
  expect(parseProgramDayNumber(label)).toBe(day)
})

test.each([
  ['Overkropp B', 1, 'drill.upperBody'],
  ['Dag 2', 3, 'drill.fullBody'],
  ['Push 1', 1, 'Push 1'],
  ['Helkropp A', null, 'Helkropp A'],
])('the session "%s" of category %s is called %s', (label, categoryId, name) => {
  expect(programSessionName({ label, categoryId }, (key: string, ..._values: unknown[]) => key)).toBe(name)
})
