import { expect, test } from 'vitest'
import { buildProgramSessions } from '@/planning/program-generator/session-builder'
import { inputForWish, type ProgramWish } from './program-promises'

const threeDays: ProgramWish = {
  place: 'full_gym',
  level: 'intermediate',
  split: 'full_body',
  daysPerWeek: 3,
  minutes: 60,
  objective: 'hypertrophy',
  focus: null,
  priority: null,
}

function exercisesFor(wish: Partial<ProgramWish>) {
  const input = inputForWish({ ...threeDays, ...wish })
  return buildProgramSessions(input, '2026-03-29T12:00:00.000Z').flatMap(({ exercises }) => exercises)
}

test.each(['Squat · Barbell', 'Overhead press · Dumbbells'])(
  'a trained lifter who wants bigger muscles gets: %s',
  (name) => {
    const names = exercisesFor({ split: 'upper_lower', daysPerWeek: 4 }).map(({ drillLabel }) => drillLabel)
    expect(names).toContain(name)
  },
)
