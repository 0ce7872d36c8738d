import { expect, test } from 'vitest'
import { loadApp } from './app/app-bundle'
import { live } from './life'
import { planLife, type Theme } from './life-plan'
import { reportOnLife } from './shrink'

const startApp = await loadApp()

/**
 * Each theme's lives fail once the app waits for storage that never answers, believes local storage about whose data it
 * holds, sends whole settings without what they were based on, has a tab send what another has replaced, forgets in a crash
 * how far the server's data had come, doesn't know how new its settings are, takes a stranger at the server's address at
 * its word, lets the next start delete its caches once a reset of them has failed, keeps a set in the queue alone after a
 * crash, or clears away a workout with its note. The others hold every kind of workout and every other fault.
 */
const lives: [Theme | undefined, number[]][] = [
  ['hangingStorage', [1, 2]],
  ['changeOfHands', [2, 9]],
  ['sharedSettings', [2, 4]],
  ['twoTabs', [11]],
  ['olderCopies', [1]],
  ['returnedRecords', [1]],
  ['strangers', [1]],
  ['newCaches', [56]],
  ['damagedStorage', [43]],
  ['workoutsWithoutSets', [37]],
  [undefined, [7, 77]],
]

// The time limit is for shrinking a failure.
test.each(lives.flatMap(([theme, seeds]) => seeds.map((seed) => ({ theme, seed, about: theme ?? 'everything' }))))(
  'every promise holds through the life of seed $seed, about $about',
  { timeout: 240_000 },
  async (life) => {
    const report = await reportOnLife(startApp, life)
    if (report) expect.fail(report)
  },
)

test('a seed has one history, down to every request and write', async () => {
  const plan = planLife({ seed: 2 })
  const shortLife = { ...plan, steps: plan.steps.slice(0, 60) }
  const histories: string[][] = [[], []]
  for (const lines of histories) await live(startApp, shortLife, (line) => lines.push(line))
  expect(histories[0]?.length).toBeGreaterThan(300)
  expect(histories[1]).toEqual(histories[0])
})
