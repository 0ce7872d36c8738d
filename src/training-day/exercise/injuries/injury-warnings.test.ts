import { expect, test } from 'vitest'
import { muscleRow } from '@/domain/catalog/catalog.fixture'
import type { Injury } from '@/domain/health/injury'
import { muscleGroup } from '@/domain/muscles/muscles.fixture'
import { fullRestText, injuredMusclesOf } from './injury-warnings'

const groups = ['Chest', 'Triceps', 'Shoulders'].map((label, index) => ({ ...muscleGroup(index + 1, label), label }))
const drill = { muscleGroups: [muscleRow(2, 10), muscleRow(1, 60), muscleRow(3, 30)] }
const nowMs = Date.UTC(2026, 2, 10)

function hurt(muscleGroupId: number, hoursAgo: number): Injury {
  const at = new Date(nowMs - hoursAgo * 3_600_000).toISOString()
  const unset = { severity: null, bodyAreaKey: null, side: null, note: null, resolvedAt: null, lastPainAt: null }
  return {
    ...unset,
    id: 'i',
    status: 'rest',
    muscleGroupIds: [muscleGroupId],
    startedAt: at,
    createdAt: at,
    updatedAt: at,
  }
}

test.each([
  ['another muscle', [hurt(9, 1)], /^$/],
  ['its last hour', [hurt(1, 47.5), hurt(9, 1)], /^Chest is .* one more hour/],
  ['the longest rest of two', [hurt(2, 10), hurt(1, 40)], /^Chest and triceps is .* 38 more hours/],
  ['three, long ago', [hurt(1, 50), hurt(2, 50), hurt(3, 50)], /^Chest, shoulders and more is .* Choose another/],
])('full rest for %s', (_, injuries, expected) => {
  const muscles = injuredMusclesOf(drill, new Set(injuries.flatMap((injury) => injury.muscleGroupIds)), groups)
  expect(fullRestText(muscles, injuries, 'en', nowMs)).toMatch(expected)
})
