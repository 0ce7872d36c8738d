import { expect, test } from 'vitest'
import { bench, dumbbellBench } from '../backend/training.fixture'
import { button, waitForTrainingHome } from '../support/lifter'
import { goOffline, goOnline } from '../support/phone'
import {
  chooseRir,
  chooseWeight,
  deckStage,
  enterRepetitions,
  logSet,
  openExercise,
  openWorkout,
  setsOnBackend,
} from '../support/workout'

test('a set that is logged in another tab, without a network, leaves the one in hand as it was', async () => {
  const { page, account } = await openWorkout({
    device: { hasApp: true },
    drillIds: [bench, dumbbellBench],
    lifted: { [bench]: 82.5, [dumbbellBench]: 30 },
  })
  await openExercise(page, bench)
  await button(page, 'Start exercise without warm-up').click()
  await chooseWeight(page, '77.5 kg')
  await deckStage(page, 'repetitions').waitFor()

  const otherTab = await page.context().newPage()
  await otherTab.goto('/training')
  await waitForTrainingHome(otherTab)
  await goOffline(otherTab)
  await openExercise(otherTab, dumbbellBench)
  await button(otherTab, 'Start exercise without warm-up').click()
  await logSet(otherTab, { repetitions: 8, rir: 2 })

  async function showsRestAfterReturn(): Promise<boolean> {
    await page.evaluate(() => dispatchEvent(new Event('focus')))
    return page.locator('[data-workout-rest-timer]').isVisible()
  }
  // The other tab's set has begun a rest, which this one shows as soon as it has caught up. The driver has both tabs believe
  // that they are in use, so the other takes the diary back if it stores the set only after the return.
  await expect.poll(showsRestAfterReturn, { interval: 500 }).toBe(true)
  await enterRepetitions(page, 7)
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await deckStage(page, 'summary').waitFor()
  expect(await setsOnBackend(account)).toEqual([])

  await goOnline(page)
  await expect
    .poll(() => setsOnBackend(account))
    .toMatchObject([
      { drillId: dumbbellBench, repetitions: 8 },
      { drillId: bench, repetitions: 7 },
    ])
})
