/*
 * Checks that a day's figures survive storage as packed texts, are parsed no sooner than they are
 * read, and give way to a replacement. The days pass through real JSON and normalising, as
 * `readBack` does both before it restores the figures.
 */
import { expect, test, vi } from 'vitest'
import { isReactive, reactive } from 'vue'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { keepUnobserved } from './day-list'
import { recoveringMusclesOf, restorePackedFigures, toStoredDayJson } from './packed-figures'

const scoreOf = (muscle: string, primary: number) => ({
  muscle,
  sessionHardSetEquivalentByRole: { primary, secondary: 0, stabilizer: 0 },
  sessionWork: { performance: { 7: { reps: 5, rir: null } } },
  notes: ['A "quoted" – note', [-1, 0], {}],
})

const newDay = () =>
  normalizeTrainingDay({
    ...detailedDay(),
    muscleScoresV2: { bryst: scoreOf('bryst', 3), legger: scoreOf('legger', 0.1) },
    drillProgress: [{ drillId: 7, dayTrend: undefined }, { drillId: 8 }],
    equipmentProfileSnapshot: null,
  })

const readBack = (json: string) => restorePackedFigures(normalizeTrainingDay(JSON.parse(json)))

test('a day comes back as it was stored, also through a second round', () => {
  const once = readBack(toStoredDayJson(newDay()))
  // Spreading the day runs its getters, so the comparison sees plain values.
  expect({ ...readBack(toStoredDayJson(once)) }).toEqual(newDay())
})

test('a figure is parsed only when it is read, and then stays one unobserved record', () => {
  const day = readBack(toStoredDayJson(newDay()))
  // The spy comes after `readBack`, which itself calls `JSON.parse`. The muscles come from the
  // list kept beside the texts.
  const parse = vi.spyOn(JSON, 'parse')
  keepUnobserved(day)
  expect(recoveringMusclesOf(day)).toEqual(['bryst'])
  expect(parse).not.toHaveBeenCalled()

  // The first read replaces the getter with the parsed value; otherwise two reads would give two
  // objects.
  expect(day.muscleScoresV2).toBe(day.muscleScoresV2)
  expect(isReactive(reactive({ scores: day.muscleScoresV2 }).scores)).toBe(false)
  parse.mockRestore()
})

test('a figure that is replaced before it was read stays replaced', () => {
  const day = readBack(toStoredDayJson(newDay()))
  // The setter also discards the packed text, so the muscles are derived from the empty scores and
  // no longer from the stored list.
  day.muscleScoresV2 = {}
  expect([recoveringMusclesOf(day), readBack(toStoredDayJson(day)).muscleScoresV2]).toEqual([[], {}])
})
