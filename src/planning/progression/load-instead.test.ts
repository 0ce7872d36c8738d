import { expect, test } from 'vitest'
import { programExerciseFixture } from '@/domain/plans/plans.fixture'
import { adviseFromPlan } from './load-instead'
import { gymLoads, performedSets } from './progression.fixture'
import type { ProgressionAdvice } from './progression-advice'
import { summarizeSlotPerformance } from './slot-performance'

/** For 8 to 12 repetitions, on a stack from 5 to 100 kg by 5. */
const exercise = programExerciseFixture({ primaryEquipmentKey: 'cable', equipmentKeys: ['cable'] })

test.each([
  ['all that a lighter one was asked for earns the next load', 52, 50, 13, 55],
  ["the plan's own repetitions are not all that it was asked for", 52, 50, 12, 52],
  ['too few with a lighter one change nothing', 52, 50, 7, 52],
  ['all that a heavier one was asked for earns it', 48, 50, 10, 50],
  ["the plan's own repetitions with a heavier one earn the one after it", 48, 50, 12, 55],
  ['fewer than the plan asks for are enough with a heavier one', 48, 50, 7, 48],
  ['too few with a heavier one lead to the next lighter', 48, 50, 4, 45],
  ['a far too light one proves nothing', 150, 100, 30, 150],
  ['the lightest one, though too heavy, does not take its place', 4.4, 5, 3, 4.4],
  ['the lightest one, far too heavy, does not either', 3.75, 5, 5, 3.75],
  ['the lighter of two that are equally far keeps the load', 52.5, 50, 12, 52.5],
])('where a gym lacks the planned load, %s', (_, plannedWeight, kg, repetitions, next) => {
  const summary = summarizeSlotPerformance(exercise, performedSets(kg, [repetitions, repetitions, repetitions]))
  expect(adviseFromPlan(exercise, summary, { ...gymLoads, plannedWeight })).toMatchObject({
    suggestedWeight: next,
    suggestedRepMin: 8,
    suggestedRepMax: 12,
  })
})

test('all that a third more was asked for is progress, though it allows none of the fewest repetitions', () => {
  const raise = { ...exercise, repMin: 10, repMax: 15, targetRirMin: 0, targetRirMax: 2 }
  const summary = summarizeSlotPerformance(raise, performedSets(5, [4, 4, 4]))
  const context = { ...gymLoads, baseRepMin: 10, baseRepMax: 15, plannedWeight: 3.75 }
  expect(adviseFromPlan(raise, summary, context)).toMatchObject({ action: 'increase_reps', suggestedWeight: 3.75 })
})

const others = (kg: number, repetitions: number[], rir?: number) =>
  performedSets(kg, repetitions, rir === undefined ? {} : { actualRir: rir })

test.each([
  ['a lighter last set where all loads are too light', 130, [...others(100, [22, 20]), ...others(90, [20])], 130],
  ['a lighter last set where the nearest is heavier', 22.5, [...others(20, [15, 13]), ...others(15, [15])], 22.5],
  ['a light day there', 22.5, others(15, [10, 10, 10], 6), 22.5],
  ['sets to failure beyond what a lighter one was asked for', 52, others(50, [17, 16, 15], 0), 55],
  ['a heavier one that was done', 22.5, [...others(25, [10, 9]), ...others(20, [12])], 25],
])('the program goes on after %s', (_, plannedWeight, sets, next) => {
  const summary = summarizeSlotPerformance(exercise, sets)
  expect(adviseFromPlan(exercise, summary, { ...gymLoads, plannedWeight }).suggestedWeight).toBe(next)
})

test('who trains only where the planned load is missing comes to the next one', () => {
  let next = { suggestedWeight: 12, suggestedRepMin: 8, suggestedRepMax: 12 } as ProgressionAdvice
  for (let workout = 0; workout < 15 && next.suggestedWeight !== 15; workout++) {
    const target = { ...exercise, repMin: next.suggestedRepMin, repMax: next.suggestedRepMax }
    const summary = summarizeSlotPerformance(target, performedSets(10, [30, 30, 30]))
    const context = { ...gymLoads, baseRepMin: 8, baseRepMax: 12, plannedWeight: next.suggestedWeight }
    next = adviseFromPlan(target, summary, context)
  }
  expect(next).toMatchObject({ suggestedWeight: 15, suggestedRepMin: 8, suggestedRepMax: 12 })
})
