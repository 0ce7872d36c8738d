import { expect, test } from 'vitest'
import { loadApp } from './app/app-bundle'
import { live } from './life'
import { planLife } from './life-plan'
import { reportOnSeed } from './shrink'

const startApp = await loadApp()

// Each of these has found a fault.
const seeds = [122036, 143041, 153054, 161046]

// The time limit is for shrinking a failure.
test.each(seeds)('every promise holds through the life of seed %i', { timeout: 240_000 }, async (seed) => {
  const report = await reportOnSeed(startApp, seed)
  if (report) expect.fail(report)
})

test('a seed has one history, down to every request and write', async () => {
  const plan = planLife(2)
  const shortLife = { ...plan, steps: plan.steps.slice(0, 60) }
  const histories: string[][] = [[], []]
  for (const lines of histories) await live(startApp, shortLife, (line) => lines.push(line))
  expect(histories[0]?.length).toBeGreaterThan(300)
  expect(histories[1]).toEqual(histories[0])
})
