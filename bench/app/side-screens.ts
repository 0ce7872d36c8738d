/*
 * Times the screens around the workout: log, exercise pages, selector, guide, wizards, statistics,
 * body, profile and muscle status. Each visit is a function that takes the page and a `note`,
 * brings up what it needs untimed, and times single taps, keys or route changes by the sign that
 * shows they are done. `sideScreenFigures` runs the visits in rounds, going home after each, and
 * makes a row for each goal. A visit has to close its dialogs itself, or the next would start
 * behind one.
 */
import { setTimeout as delay } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import { systemDrill } from '../../server/history/routines'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { button, dayPath, padKey } from './phone'
import { goHome, signs } from './steps'
import { settle, timeRoute, timeTap, timeTyping } from './stopwatch'
import { nextFrameMs, noteIn, timeFigure } from './table'

/**
 * Milliseconds, by the name under which the visits note their times. Several visits note one name
 * more than once a round, so rows differ in how many samples they have.
 */
const goals = {
  'going back to the home screen': 100,
  'another month in the log': 50,
  "opening an exercise's page": 100,
  "another mode of an exercise's graph": 50,
  'a filter in the selector': nextFrameMs,
  'a key in the guide': nextFrameMs,
  'a step of the wizard': 100,
  "a key on a location's keypad": nextFrameMs,
  'opening the progress tab': 100,
  'opening a ranking of exercises': 100,
  'another period of a ranking': 50,
  'opening the eight-week score': 100,
  'opening the graph of all workouts': 100,
  'another period of the graph': 50,
  'opening the records': 100,
  "a key in the records' search": nextFrameMs,
  'opening the graph of all body weights': 100,
  'another period of the body weights': 50,
  'another grouping of the body weights': 50,
  'the longest task while the body weights scroll': 50,
  "a key on a body weight's keypad": nextFrameMs,
  "a key on a measurement's keypad": nextFrameMs,
  'opening the profile': 100,
  'a choice in the profile': 100,
  'opening what Tovrik lacks': 100,
  'opening the muscle load': 100,
  'from the muscle load to the recovery': 50,
  "script for a second of the workout's clock": 1,
}
type Note = (step: keyof typeof goals, ms: number) => void

/**
 * The sign that a choice on the page itself has taken effect; choices inside a dialog have signs
 * of their own.
 */
const pressed = (text: string) => ({ css: 'main button[aria-pressed="true"]', text })

async function turnMonth(page: Page, note: Note): Promise<void> {
  await pushRoute(page, '/training/all')
  // Day 0 is the last day of the month before: on 15 March it gives a day in February, and so
  // 'February'. It is worked out in the page, so that the page's own clock and time zone decide.
  const text = await page.evaluate(() => new Date(new Date().setDate(0)).toLocaleDateString('en-US', { month: 'long' }))
  note('another month in the log', await timeTap(button(page, 'Previous month'), { css: 'main h2', text }))
  // The way back from the log is itself the sample, so this visit is already home when the round
  // goes there.
  note('going back to the home screen', await timeRoute(page, '/training', signs.home))
}

async function readAboutExercise(page: Page, note: Note): Promise<void> {
  const path = `/training/drill/${systemDrill('barbell_bench_press').id}/info`
  note("opening an exercise's page", await timeRoute(page, path, { css: 'main ol li' }))
  // Brings up the graph untimed, so that the samples hold only the change from one mode to
  // another.
  await button(page, 'Progress').first().click()
  for (const mode of ['Relative', '1RM'])
    note("another mode of an exercise's graph", await timeTap(button(page, mode), pressed(mode)))
}

async function filterSelector(page: Page, note: Note): Promise<void> {
  await pushRoute(page, '/training/drill/select?dayId=today')
  await button(page, 'Filter').click()
  const tile = page.getByRole('dialog').getByRole('button', { name: /^Chest/ })
  // The first tap turns the filter on and the action reads '(1)'; the second turns it off and it
  // reads '(0)'. So the filter ends as it began, and the next round finds the same start.
  for (const text of ['(1)', '(0)'])
    note('a filter in the selector', await timeTap(tile, { css: '[role="dialog"] .ui-action', text }))
  await page.keyboard.press('Escape')
  // Pressing Escape only begins the closing, so the visit waits until the dialog has left the
  // page.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

/** The key that turns no results into a list. */
async function searchGuide(page: Page, note: Note): Promise<void> {
  await pushRoute(page, '/training/exercise-guide')
  // 'url' finds nothing. With the caret moved to the front, typing 'c' makes it 'curl', so the one
  // timed key has to draw a whole list.
  await page.getByRole('searchbox').fill('url')
  await page.getByText('No results for').waitFor()
  await page.keyboard.press('Home')
  note('a key in the guide', await timeTyping(page, 'c', { css: 'main section button img' }))
}

async function beginOwnExercise(page: Page, note: Note): Promise<void> {
  await pushRoute(page, '/training/drill/new/1')
  // The dot asks for at least one more character, so a button named just 'Strength' does not
  // match.
  note('a step of the wizard', await timeTap(button(page, /^Strength ./), { css: 'input[enterkeyhint="next"]' }))
  // The name is filled in untimed; the sample that follows is the Enter key, which leads on to the
  // next step.
  await page.getByLabel('What is the exercise called?').fill('Zeppelin')
  note('a step of the wizard', await timeTyping(page, 'Enter', { css: 'main button', text: 'Bodyweight stations' }))
  const movements = { css: 'main button', text: 'Vertical pull' }
  // The third sample of a step in this visit. The wizard is left here, and the exercise is not
  // finished.
  note('a step of the wizard', await timeTap(button(page, /^Bodyweight stations/), movements))
}

/**
 * Opens a form over the list of plates, types one digit and cancels, so no plate is added and each
 * round meets the same list.
 */
async function enterPlate(page: Page, note: Note): Promise<void> {
  await pushRoute(page, '/training/equipment/default')
  await button(page, /^Available weight plates/).click()
  await button(page, 'Add weight plate').click()
  const sign = { css: '[data-touch-input-field]', text: '7' }
  // Sent as `pointerdown`, as in the other keypad samples here; the remaining taps use the default
  // of `timeTap`.
  note("a key on a location's keypad", await timeTap(padKey(page, '7'), sign, 'pointerdown'))
  // The last one in the document, as buttons of the same name may stand before it. Cancel leaves
  // the form, and Escape then closes the dialog beneath.
  await button(page, 'Cancel').last().click()
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

async function readStatistics(page: Page, note: Note): Promise<void> {
  note('opening the progress tab', await timeRoute(page, '/training/stats', { css: 'main li', text: 'work sets' }))
  // Each ranking has its own text to wait for, as one lists work sets and the other percentages.
  for (const [path, text] of [
    ['most-trained', 'work sets'],
    ['exercise-progress', '%'],
  ] as const) {
    const row = { css: 'main li button', text }
    note('opening a ranking of exercises', await timeRoute(page, `/training/${path}`, row))
    await button(page, 'Graph options').click()
    // Two periods in turn, so the second tap is sure to change the choice that the first one made.
    for (const period of ['3 years', '180 days']) {
      const sign = { css: '[role="dialog"] button[aria-pressed="true"]', text: period }
      note('another period of a ranking', await timeTap(button(page, period), sign))
    }
    await page.keyboard.press('Escape')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
}

async function readGraphAndRecords(page: Page, note: Note): Promise<void> {
  const muscle = { css: 'main li h3' }
  note('opening the eight-week score', await timeRoute(page, '/training/muscle-score-8w', muscle))
  await pushRoute(page, '/training/graph')
  await button(page, 'Graph options').click()
  // 'All' comes last, as the row for opening the graph of all workouts counts on that choice when
  // the graph is opened again below.
  for (const period of ['3 years', 'All']) {
    const sign = { css: '[role="dialog"] button[aria-pressed="true"]', text: period }
    note('another period of the graph', await timeTap(button(page, period), sign))
  }
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // From the graph itself there would be nothing to open; going home first makes the next step a
  // real opening.
  await goHome(page)
  note('opening the graph of all workouts', await timeRoute(page, '/training/graph', { css: 'main svg text' }))

  const record = { css: 'main li h3' }
  note('opening the records', await timeRoute(page, '/training/records', record))
  // 'xpress' matches no record. With the caret at the front, Delete takes away the 'x' and leaves
  // 'press', so one key brings the list back.
  await page.getByRole('searchbox').fill('xpress')
  await page.getByText('No personal bests match this filter.').waitFor()
  await page.keyboard.press('Home')
  note("a key in the records' search", await timeTyping(page, 'Delete', record))
}

/** Along the whole graph; 0 when no task took 50 ms. */
function longestTaskWhileScrolling(page: Page): Promise<number> {
  // Runs in the page, where the scrolling and the observer share one thread and no driver call
  // comes between the frames.
  return page.getByRole('region', { name: 'Body weight' }).evaluate(async (graph) => {
    // The 0 is there for a scroll without long tasks, for which `Math.max()` of nothing would give
    // -Infinity.
    const durations = [0]
    const note = (tasks: PerformanceEntryList) => durations.push(...tasks.map(({ duration }) => duration))
    const observer = new PerformanceObserver((tasks) => note(tasks.getEntries()))
    observer.observe({ type: 'longtask' })
    // Goes leftwards from where the graph stands, one step a frame. The browser stops at 0, so the
    // loop ends: from 700 it goes to 400, 100 and 0.
    while (graph.scrollLeft > 0) {
      graph.scrollLeft -= 300
      await new Promise(requestAnimationFrame)
    }
    // Takes the entries that were recorded but not yet handed to the callback; `disconnect` would
    // drop them.
    note(observer.takeRecords())
    observer.disconnect()
    return Math.max(...durations)
  })
}

async function readBody(page: Page, note: Note): Promise<void> {
  const dialog = page.getByRole('dialog')
  const chosen = (text: string) => ({ css: '[role="dialog"] button[aria-pressed="true"]', text })
  await pushRoute(page, '/training/body/weight/graph')
  await button(page, 'Graph options').click()
  // As with the workouts, 'All' is chosen last, and 'Per measurement' after it, before the whole
  // graph is opened from the home screen.
  for (const period of ['3 years', 'All'])
    note('another period of the body weights', await timeTap(button(page, period), chosen(period)))
  for (const grouping of ['Per week', 'Per measurement'])
    note('another grouping of the body weights', await timeTap(button(page, grouping), chosen(grouping)))
  await page.keyboard.press('Escape')
  await dialog.waitFor({ state: 'detached' })
  await goHome(page)
  // Text inside the drawing, so the time runs until the graph has its labels and not just its
  // frame.
  const graph = { css: 'main section svg text' }
  note('opening the graph of all body weights', await timeRoute(page, '/training/body/weight/graph', graph))
  note('the longest task while the body weights scroll', await longestTaskWhileScrolling(page))

  // The field's text runs the label and the value together, so after the key '1' the sign is
  // 'Weight1' or 'Waist1'.
  const typed = (label: string) => ({ css: '[data-touch-input-field]', text: `${label}1` })
  await page.locator('main li button').first().click()
  note("a key on a body weight's keypad", await timeTap(padKey(page, '1'), typed('Weight'), 'pointerdown'))
  // Cancelled here and below, so that no round changes the diary that the next one measures.
  await button(page, 'Cancel').last().click()
  await dialog.waitFor({ state: 'detached' })
  await pushRoute(page, '/training/body')
  await button(page, 'Log Waist').click()
  note("a key on a measurement's keypad", await timeTap(padKey(page, '1'), typed('Waist'), 'pointerdown'))
  await button(page, 'Cancel').last().click()
  await dialog.waitFor({ state: 'detached' })
}

async function changeProfile(page: Page, note: Note): Promise<void> {
  const groups = { css: 'main section button', text: 'Your training' }
  note('opening the profile', await timeRoute(page, '/training/profile', groups))
  await button(page, /^Your training/).click()
  // Pounds first and kilograms last, so the account ends in kilograms, the unit in which today's
  // workout was begun.
  for (const name of ['lbs', 'kg']) {
    await button(page, /^Preferred weight unit/).click()
    // Vue sets this class when the dialog starts to leave, so the sample ends as the closing
    // begins. The rest of it is awaited below, outside the measure.
    const closing = { css: '.ui-overlay-leave-active' }
    note('a choice in the profile', await timeTap(page.getByRole('menuitemcheckbox', { name }), closing))
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  const summary = { css: 'main h2', text: 'The foundation for your suggestions' }
  note('opening what Tovrik lacks', await timeRoute(page, '/training/profile-completeness', summary))
}

async function readMuscleStatus(page: Page, note: Note): Promise<void> {
  const card = { css: 'main li', text: 'Set eq.' }
  note('opening the muscle load', await timeRoute(page, '/training/muscle-load', card))
  // Starts on the muscle load that was opened just above; the heading belongs to the recovery, so
  // it marks the change.
  const recovered = { css: 'main h2', text: 'Readiness split' }
  note('from the muscle load to the recovery', await timeTap(button(page, 'Recovery'), recovered))
}

async function watchClock(page: Page, note: Note): Promise<void> {
  await pushRoute(page, dayPath)
  // The button shows that the workout is there; settling then keeps the work of opening it out of
  // the first second.
  await button(page, 'Customize workout').waitFor()
  await settle(page)
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  async function scriptMs() {
    const { metrics } = await session.send('Performance.getMetrics')
    // Chromium counts this in seconds since the page's start, so the value is turned into
    // milliseconds and only differences mean anything: 1.2340 and then 1.2352 is 1.2 ms. Should
    // the metric be missing, NaN shows up in the row where a 0 would pass for a good result.
    return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? Number.NaN)
  }
  // Five separate seconds give five samples, so a single busy one stands out instead of vanishing
  // in a sum.
  for (let second = 0; second < 5; second++) {
    const before = await scriptMs()
    // Waits in Node and not in the page, where a timer would add script of its own to the count.
    await delay(1000)
    note("script for a second of the workout's clock", (await scriptMs()) - before)
  }
  await session.detach()
}

/** The screens beside the workout's own, unthrottled. Begins and ends on the home screen. */
export async function sideScreenFigures(page: Page, rounds: number): Promise<Figure[]> {
  const samples: Record<string, number[]> = {}
  const note: Note = noteIn(samples)
  const visits = [
    turnMonth,
    readAboutExercise,
    filterSelector,
    searchGuide,
    beginOwnExercise,
    enterPlate,
    readStatistics,
    readGraphAndRecords,
    readBody,
    changeProfile,
    readMuscleStatus,
  ]
  // With three rounds the eleven visits run 33 times, in the same order each round. The clock is
  // watched once at the end, since that visit takes its five samples by itself.
  for (const visit of [...Array.from({ length: rounds }, () => visits).flat(), watchClock]) {
    await visit(page, note)
    await goHome(page)
  }
  // Looks the samples up by the goal's name, so the rows follow the order of `goals` and not that
  // of the visits.
  return Object.entries(goals).map(([name, goal]) => timeFigure(`unthrottled: ${name}`, goal, samples[name]))
}
