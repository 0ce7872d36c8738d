import type { Page } from 'playwright-core'
import { systemDrill } from '../../server/history/routines'
import { historySizes } from '../../server/history/seed-history'
import { flightModeCookie } from '../../tests/support/flight-mode'
import { pushRoute } from '../../tests/support/push-route'
import type { DiarySize } from './diaries'
import { button, dayPath, padKey, throttle } from './phone'
import { type Sign, timeLoad, timeRoute, timeRouteSinceLoad, timeTap } from './stopwatch'

export type Step =
  'coldStart' | 'coldLog' | 'key' | 'tick' | 'logSet' | 'day' | 'exercise' | 'selector' | 'log' | 'summary'
export type Note = (step: Step, ms: number) => void

/** Each is something that a lifter sees without scrolling. */
export const signs = {
  home: { css: 'main dt', text: 'Previous 7d' },
  log: { css: '[data-session-day-id]' },
  day: { css: 'main', text: 'Squat' },
  exercise: { css: '[data-deck-setup]' },
  selector: { css: 'main li', text: 'Chest fly' },
  summary: { css: 'main li' },
} satisfies Record<string, Sign>

export const summaryPath = (size: DiarySize) => `/training/summary/seeded_day_${historySizes[size].workouts}`

const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true })
const exerciseCard = (page: Page, name: string) => button(page, new RegExp(`^${name} Barbell`))

export async function goHome(page: Page): Promise<void> {
  await pushRoute(page, '/training')
  await page.getByText(signs.home.text).waitFor()
}

/** Every page but the home screen waits for the start to read the older days. This one is timed nowhere. */
export async function untilHistoryIsRead(page: Page): Promise<void> {
  await page.getByText(signs.home.text).waitFor()
  await pushRoute(page, '/training/explanations')
  await goHome(page)
}

async function tickAndUntick(page: Page, note: Note): Promise<void> {
  await button(page, /^Bench press Horizontal/).click()
  const row = `[data-drill-id="${systemDrill('dumbbell_bench_press').id}"]`
  for (const face of ['.bg-primary-fill', '.bg-key']) {
    const sign = { css: `${row} > button:last-of-type > ${face}` }
    note('tick', await timeTap(page.locator(`${row} > button`).last(), sign))
  }
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

/** From the home screen through each page once, and home again. */
export async function openPages(page: Page, size: DiarySize, note: Note): Promise<void> {
  note('log', await timeTap(tab(page, 'Log'), signs.log))
  note('summary', await timeRoute(page, summaryPath(size), signs.summary))
  await goHome(page)
  note('day', await timeTap(button(page, /^(Continue workout|Workout in progress)/), signs.day))
  note('exercise', await timeTap(exerciseCard(page, 'Bench press'), signs.exercise))
  await page.goBack()
  note('selector', await timeTap(button(page, 'Customize workout'), signs.selector))
  await tickAndUntick(page, note)
  await goHome(page)
}

/** The summary opens before its set is there, so the sign is that set's row. A doubted load is logged, but not timed. */
async function timeLogSet(page: Page, setNumber: number, note: Note): Promise<void> {
  const row = `[data-deck-stage="summary"] [data-set-number="${setNumber}"]`
  const ms = await timeTap(button(page, 'Log set'), { css: `${row}, [role="dialog"]` })
  const useAnyway = button(page, 'Use anyway')
  if (await useAnyway.isVisible()) await useAnyway.click()
  else note('logSet', ms)
  await page.locator(row).waitFor()
}

/** Steps that are not timed use the mouse: taps in quick succession count as a double press, which the deck ignores. */
export async function logSet(page: Page, setNumber: number, note: Note): Promise<void> {
  const key = (name: string) => padKey(page, name)
  const endRest = button(page, 'Log reps').last()
  await button(page, /^Choose \d/).click()
  await button(page, 'Equipment ready').click()
  await key('Next').or(endRest).first().waitFor()
  if (!(await key('Next').isVisible())) await endRest.click()
  for (const digit of ['7', '9']) {
    if (digit === '9') await key('Clear').click()
    const sign = { css: '[data-deck-stage="repetitions"] button:not(fieldset *)', text: digit }
    note('key', await timeTap(key(digit), sign, 'pointerdown'))
  }
  await key('Next').click()
  // For a moment after that key the app cancels every release.
  await page.waitForFunction(() => document.dispatchEvent(new PointerEvent('pointerup', { cancelable: true })))
  await button(page, /^RIR 2\b/).click()
  await timeLogSet(page, setNumber, note)
}

export async function logSets(page: Page, exercise: string, count: number, note: Note): Promise<void> {
  await pushRoute(page, dayPath)
  await exerciseCard(page, exercise).click()
  await button(page, 'Start exercise without warm-up').click()
  for (let done = 0; done < count; done++) {
    if (done > 0) await button(page, /^(Continue to next set|Add an extra set)$/).click()
    await logSet(page, done + 1, note)
  }
  await button(page, 'Finish exercise').click()
  await page.waitForURL(dayPath)
  await goHome(page)
}

/** Closes the app, and opens it again and again in a new tab without a network. */
export async function startCold(page: Page, rate: number, count: number, note: Note): Promise<void> {
  const context = page.context()
  await context.addCookies([{ name: flightModeCookie, value: 'on', url: new URL(page.url()).origin }])
  await page.close()
  await context.setOffline(true)
  for (let done = 0; done < count; done++) {
    const opened = await context.newPage()
    // To a page that is loaded while the network is cut, Chromium claims a connection.
    await opened.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }))
    await throttle(opened, rate)
    note('coldStart', await timeLoad(opened, '/training', signs.home))
    note('coldLog', await timeRouteSinceLoad(opened, '/training/all', signs.log))
    await opened.close()
  }
  await context.clearCookies({ name: flightModeCookie })
  await context.setOffline(false)
}
