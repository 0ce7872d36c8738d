/*
 * Times the making of a saved workout, from its first page to the suggested exercises. Each round
 * walks through the same pages, notes its taps under the names in the goals, and returns to the
 * home screen for the next round. The medians and 95th percentiles are worked out once the rounds
 * are over.
 */
import type { Page } from 'playwright-core'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { button } from './phone'
import { goHome } from './steps'
import { timeTap } from './stopwatch'
import { nextFrameMs, noteIn, timeFigure } from './table'

/**
 * These keys are also the names that Note accepts, so renaming one means renaming it in
 * makeWorkout.
 */
const goals = {
  'a step of a new saved workout': 100,
  'suggesting the exercises of a saved workout': 300,
  'a switch among the suggested exercises': nextFrameMs,
  'another of the suggested exercises': nextFrameMs,
}
type Note = (step: keyof typeof goals, ms: number) => void

async function makeWorkout(page: Page, note: Note): Promise<void> {
  const titled = (text: string) => ({ css: 'main h2', text })
  // The tap is rejected if the awaited heading shows beforehand, so the page must still be at the
  // step before.
  const next = (text: string) => timeTap(button(page, 'Next'), titled(text))
  await pushRoute(page, '/training/templates/new/1')
  await button(page, /^Push/).click()
  note('a step of a new saved workout', await next('Where are you training?'))
  note('a step of a new saved workout', await next('How long should the workout be?'))
  await button(page, /^90 min/).click()
  const suggested = { css: 'main section [role="switch"]' }
  note('suggesting the exercises of a saved workout', await timeTap(button(page, 'Next'), suggested))

  const slots = page.locator('main section')
  // No switch may be off before the tap, or the sign would already show and the timing would fail.
  const switchedOff = { css: 'main [role="switch"][aria-checked="false"]' }
  note('a switch among the suggested exercises', await timeTap(slots.first().getByRole('switch'), switchedOff))
  const second = 'main section:nth-of-type(2) > div:nth-child(3)'
  // Likewise, none of these buttons may be pressed yet.
  const chosen = { css: `${second} button[aria-pressed="true"]` }
  note('another of the suggested exercises', await timeTap(page.locator(`${second} button`).last(), chosen))
  note('a step of a new saved workout', await next('Exercise suggestions'))
  await button(page, 'Close').click()
}

/** Making a saved workout, unthrottled. Begins and ends on the home screen. */
export async function workoutFigures(page: Page, rounds: number): Promise<Figure[]> {
  // Three notes a round go to the steps, one to each other name: 5 rounds give 15 and 5.
  const samples: Record<string, number[]> = {}
  for (let round = 0; round < rounds; round++) {
    await makeWorkout(page, noteIn(samples))
    await goHome(page)
  }
  return Object.entries(goals).map(([name, goal]) => timeFigure(`unthrottled: ${name}`, goal, samples[name]))
}
