/*
 * Times the choosing, opening and editing of a saved workout in an account that holds many of
 * them. `addWorkouts` creates them through the backend once and waits until the page lists the
 * last. Each round of `savedWorkoutFigures` then has `visitWorkout` go from the list to the
 * workout, its editor and one stepper, and returns to the home screen. The steps depend on one
 * another, as each starts on the screen that the one before it opened.
 */
import { randomUUID } from 'node:crypto'
import type { Page } from 'playwright-core'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { button, callAsLifter } from './phone'
import { goHome } from './steps'
import { timeRoute, timeTap } from './stopwatch'
import { nextFrameMs, noteIn, timeFigure } from './table'

/**
 * The numbers are milliseconds, and each key must be noted at least once a round for its row to
 * have samples.
 */
const goals = {
  'the list of 50 saved workouts': 100,
  "a saved workout's page": 100,
  'opening twelve exercises for editing': 100,
  "a stepper of a saved workout's exercise": nextFrameMs,
}
type Note = (step: keyof typeof goals, ms: number) => void

const workoutCount = 50
/**
 * Also the number in the name of the editing goal; the two have to change together.
 */
const exerciseCount = 12

async function addWorkouts(page: Page): Promise<void> {
  const create = await callAsLifter(new URL(page.url()).origin, 'reference')
  // All the workouts get the same first twelve exercises of this unit, so it makes no difference
  // to the load which one is opened.
  const drills = systemCatalogue().describedDrills.filter(({ unitId }) => unitId === 1)
  const exercises = drills.slice(0, exerciseCount).map(({ id: drillId }) => templateExerciseFixture({ drillId }))
  // Counts from 1 so that the last is named 'Workout 50', the name that the wait below and
  // `visitWorkout` look for.
  for (let count = 1; count <= workoutCount; count++) {
    const workout = { name: `Workout ${count}`, exercises, equipmentProfileIds: ['default'] }
    await create('/create_session_template', { ...workout, clientMutationId: randomUUID() })
  }
  // The page knows nothing yet of what was created through the backend, so it is sent to the list
  // and told to sync.
  await pushRoute(page, '/training/templates')
  await page.evaluate(() => dispatchEvent(new CustomEvent('korvu:retry-sync', { detail: { explicitRetry: true } })))
  // The last one created is the one awaited, since the visits open it.
  await button(page, `Workout ${workoutCount}`).waitFor()
}

async function visitWorkout(page: Page, note: Note): Promise<void> {
  const card = { css: 'main button', text: `Workout ${workoutCount}` }
  note('the list of 50 saved workouts', await timeRoute(page, '/training/templates', card))
  const opening = await timeTap(button(page, `Workout ${workoutCount}`), { css: 'main article' })
  note("a saved workout's page", opening)
  // The menu is opened outside the measure, so the time for editing runs from the tap on its item
  // to the first exercise's count of sets.
  await button(page, 'More').click()
  const edit = page.getByRole('menuitem', { name: 'Edit saved workout' })
  const sets = 'main article:first-of-type [role="group"]:first-child output'
  note('opening twelve exercises for editing', await timeTap(edit, { css: sets }))
  // Read afresh in each round, so the sign is right whether or not the last round's change was
  // kept: 3 waits for '4', and 4 for '5'.
  const more = { css: sets, text: String(Number(await page.locator(sets).textContent()) + 1) }
  note("a stepper of a saved workout's exercise", await timeTap(button(page, 'More work sets').first(), more))
  await button(page, 'Back').click()
}

/** Choosing, reading and changing saved workouts, unthrottled. Begins and ends on the home screen. */
export async function savedWorkoutFigures(page: Page, rounds: number): Promise<Figure[]> {
  const samples: Record<string, number[]> = {}
  await addWorkouts(page)
  await goHome(page)
  for (let round = 0; round < rounds; round++) {
    await visitWorkout(page, noteIn(samples))
    // Without this the next round would not open the list from another screen.
    await goHome(page)
  }
  return Object.entries(goals).map(([name, goal]) => timeFigure(`unthrottled: ${name}`, goal, samples[name]))
}
