/*
 * Pins down the limits at which an age changes its unit, the order of the recovery rows and the
 * choice between several injuries of one muscle.
 */
import { expect, test } from 'vitest'
import { testMuscleGroups } from '../catalog/catalog.fixture'
import type { Injury } from '../health/injury'
import type { RecoveryStatus } from '../muscles/recovery'
import { hoursSinceInjury, recoveryAge, sortRecoveryRows } from './recovery-rows'

// Rounding comes before the limits: 683 hours are 28.46 days and stay 28 days, while 684 are 28.5,
// round to 29 and so read as one month.
test.each([
  [null, null, 'hours'],
  [0.4, 0, 'hours'],
  [72.4, 72, 'hours'],
  [73, 3, 'days'],
  [683, 28, 'days'],
  [684, 1, 'mo'],
  [2160, 3, 'mo'],
])('%s hours since the load read as %s %s', (hours, value, unit) => {
  const keys = { hours: 'recoveryHoursAgoShort', days: 'recoveryDaysAgoShort', mo: 'recoveryMonthsAgoShort' }
  expect(recoveryAge(hours)).toEqual({ value, unitKey: `hypertrophy.${keys[unit as keyof typeof keys]}` })
})

// Status outweighs score, so Abs with 99 stands behind Chest with 5. Lats and Øvre rygg tie at 10
// and fall to the name, where Norwegian sorts Ø after Z.
test('injured muscles come first, then the least recovered, hardest trained and by name', () => {
  const row = (name: string, status: RecoveryStatus, lastNormalizedScore: number | null = null, isInjured = false) => ({
    name,
    muscleKey: name,
    status,
    lastNormalizedScore,
    isInjured,
    hoursSince: null,
  })
  const rows = [
    row('Neck', 'not_trained'),
    row('Øvre rygg', 'fresh', 10),
    row('Lats', 'fresh', 10),
    row('Quads', 'fresh', 90),
    row('Abs', 'recovered', 99),
    row('Chest', 'possible', 5),
    row('Calves', 'recovered', 1, true),
  ]
  const names = sortRecoveryRows(rows, 'no').map(({ name }) => name)
  expect(names).toEqual(['Calves', 'Quads', 'Lats', 'Øvre rygg', 'Chest', 'Abs', 'Neck'])
})

// The second injury falls back to its start, 216 hours ago, and loses to the 12 hours of the
// first. The id 9999 belongs to no muscle group and must leave no entry.
test('a muscle with two injuries goes by the one that hurt last', () => {
  const [chest] = testMuscleGroups
  const injury = (changes: Partial<Injury>) =>
    ({ muscleGroupIds: [chest?.id, 9999], startedAt: '2026-03-01T00:00:00Z', lastPainAt: null, ...changes }) as Injury
  const hours = hoursSinceInjury(
    [injury({ lastPainAt: '2026-03-09T12:00:00Z' }), injury({})],
    testMuscleGroups,
    Date.parse('2026-03-10T00:00:00Z'),
  )
  expect([...hours]).toEqual([[chest?.muscleKey, 12]])
})
