import { expect, test } from 'vitest'
import { distinct } from '@/domain/basics/lists'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { createBackend } from '../backend'
import { runChange } from '../calls/revisions'
import { storedPrograms, storedTemplates } from '../plans/plan-store'
import { withComparisons } from '../training/figures/day-comparisons'
import { readScoringContext } from '../training/figures/day-scores'
import { earlierTrainingOf } from '../training/figures/earlier-training'
import { deleteDay } from '../training/save-day'
import { listDayIds } from '../training/store/day-lists'
import { requireDay } from '../training/store/day-store'
import { systemDrill } from './routines'
import { historySizes } from './seed-history'
import { createSeededAccount } from './seeded-account'

function seeded(seed: number, purpose: 'diary' | 'journeys' = 'diary') {
  const backend = createBackend({ dataFile: ':memory:', purpose, clock: () => Date.parse('2026-03-30T10:00:00Z') })
  const { userId, bearer } = createSeededAccount(backend, { email: 'kari@example.com' }, { size: 'month', seed })
  const scope = { db: backend.db, userId }
  const days = listDayIds(scope).dayIds.map((dayId) => requireDay(scope, dayId))
  const seedAgain = () => backend.answer({ method: 'POST', path: '/seed_history', bearer, input: { size: 'month' } })
  return { scope, days, seedAgain }
}

test('a history ends yesterday and holds all that a diary can', () => {
  const { scope, days } = seeded(1)
  const sets = days.flatMap((day) => normalizeTrainingDay(day).exercises)
  expect([days.length, sets.length]).toEqual([historySizes.month.workouts, historySizes.month.sets])
  expect(days[0]?.date).toBe('2026-03-29')
  expect(days.filter((day) => !day.closedAt || !day.daySummary || day.v2Sets.length === 0)).toEqual([])
  expect(distinct(sets.map((set) => set.unitId)).sort()).toEqual([1, 2, 3, 4, 5, 6])
  expect(days.some((day) => day.supersets?.length)).toBe(true)

  const deadlifts = sets.filter((set) => set.drillId === systemDrill('barbell_deadlift').id && !isWarmupSet(set))
  expect(deadlifts[0]?.load?.value).toBeGreaterThan(deadlifts.at(-1)?.load?.value ?? Infinity)
  expect(storedPrograms.list(scope)).toMatchObject([{ program: { status: 'active' } }])
  expect(storedTemplates.list(scope)).toHaveLength(2)
  expect(days[1]?.activeProgramSession?.exercises.filter((planned) => planned.nextSuggestedWeight === null)).toEqual([])
})

test('the seed decides the history', () => {
  expect(seeded(7).days).toEqual(seeded(7).days)
  expect(seeded(7).days).not.toEqual(seeded(8).days)
})

test("only the journeys' server seeds on request, and never over a diary", () => {
  expect([seeded(1).seedAgain().status, seeded(1, 'journeys').seedAgain().status]).toEqual([404, 409])
})

test('after a day in the midst is deleted, the later ones have the comparisons that they would be given anew', () => {
  const { scope } = seeded(1)
  const call = { ...scope, nowMs: Date.parse('2026-03-30T10:00:00Z'), nowIso: '2026-03-30T10:00:00.000Z' }
  runChange(call, (change) => {
    deleteDay(change, 'seeded_day_5')
    const kept = listDayIds(scope).dayIds.map((dayId) => requireDay(scope, dayId))
    expect(kept.filter((day) => day.revision === change.revise('training')).length).toBeGreaterThan(5)
    for (const day of kept) {
      const anew = withComparisons(day, readScoringContext(change), earlierTrainingOf(change, day))
      expect(day.drillProgress, day.dayId).toEqual(anew.drillProgress)
      expect(day.v2Weekly, day.dayId).toMatchObject(anew.v2Weekly)
    }
  })
})
