import { expect, test } from 'vitest'
import { loadApp } from './app/app-bundle'
import { live } from './life'
import { planLife } from './life-plan'
import { reportOnSeed } from './shrink'

const startApp = await loadApp()

// Together they hold every kind of workout, both accounts and an older history. Several each fail when the queues drop
// a change on 426, when a workout gives way to the backend's draft, or when a confirmed set stays "pending".
const seeds = [11, 13, 17, 19, 24]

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
