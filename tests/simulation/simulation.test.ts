import { expect, test } from 'vitest'
import { loadApp } from './app/app-bundle'
import { live } from './life'
import { planLife } from './life-plan'
import { reportOnSeed } from './shrink'

const startApp = await loadApp()

// Most of these have found a fault.
const seeds = [2, 5, 8, 11, 26, 40, 47, 1007, 1103, 1203]

// The time limit is for shrinking a failure.
test.each(seeds)('every promise holds through the life of seed %i', { timeout: 240_000 }, async (seed) => {
  const report = await reportOnSeed(startApp, seed)
  if (report) expect.fail(report)
})

test('a seed has one history, down to every request and write', async () => {
  const histories: string[][] = [[], []]
  for (const lines of histories) await live(startApp, planLife(2), (line) => lines.push(line))
  expect(histories[0]?.length).toBeGreaterThan(1000)
  expect(histories[1]).toEqual(histories[0])
})
