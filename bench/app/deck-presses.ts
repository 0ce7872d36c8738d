/*
 * Times the script behind presses on the workout page, and what ten held statistics do to logging
 * a set. `pressEach` dispatches events inside the page, so the driver's round trips stay out of
 * those times, while `timeFourSets` goes through `logSets` and takes the driver's taps into its
 * whole. `deckFigures` runs the held statistics first and then the presses on a deck of 800
 * weights. Both parts turn their times into rows with `timeFigure`.
 */
import type { Pinia } from 'pinia'
import type { Locator, Page } from 'playwright-core'
import type { DrillInsights } from '@/domain/drill-insights/drill-insights-types'
import { buildLocalDrillInsights } from '@/domain/drill-insights/local-drill-insights'
import type { useDrillInsightsStore } from '@/training-log/insights/drill-insights-store'
import { systemDrill } from '../../server/history/routines'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { button, dayPath, padKey } from './phone'
import { logSets } from './steps'
import { settle } from './stopwatch'
import { noteIn, type Samples, timeFigure } from './table'

const chestPressMachine = 9_001_000_301
const pressGoalMs = 16

/**
 * `writes` counts calls of `setItem`; `removeItem` and `clear` go uncounted.
 */
interface Press {
  ms: number
  writes: number
}

/** Runs in the page: the press's handlers and the rendering that they set off, and its writes to local storage. */
async function pressAndRender(control: Element, type: 'click' | 'pointerdown'): Promise<Press> {
  // Playwright sends this function to the page as source text, so it can use nothing from this
  // module, only its arguments and the page's globals.
  const { setItem } = Storage.prototype
  let writes = 0
  // A plain function, since `this` has to be the storage that was called. It goes on the prototype
  // because assigning `localStorage.setItem` would store an item of that name instead of replacing
  // the method.
  Storage.prototype.setItem = function (key, value) {
    writes++
    setItem.call(this, key, value)
  }
  const startMs = performance.now()
  // Listeners run before `dispatchEvent` returns, so their time falls within the measure. Without
  // `bubbles`, listeners on ancestors would hear nothing.
  control.dispatchEvent(new PointerEvent(type, { bubbles: true, detail: 1 }))
  // Each of a press's renders waits for the one before it, all within this task.
  for (let turn = 0; turn < 50; turn++) await Promise.resolve()
  // The turns above are microtasks, so no timer and no paint comes in between: the time is that of
  // the script and leaves the later frame out.
  const ms = performance.now() - startMs
  // Without this the next press would wrap the wrapper, and every further press would carry one
  // more layer in its time.
  Storage.prototype.setItem = setItem
  return { ms, writes }
}

/**
 * Presses one after another, each on a settled page, so that what the last press left behind is
 * not charged to the next. A locator is looked up again at each press, so the same one may stand
 * in the list several times though the app redraws its button.
 */
async function pressEach(controls: readonly Locator[], type: 'click' | 'pointerdown'): Promise<Press[]> {
  const presses: Press[] = []
  for (const control of controls) {
    await settle(control.page())
    presses.push(await control.evaluate(pressAndRender, type))
  }
  return presses
}

/**
 * `dispatchEvent` gives false when a listener cancels the event, so the wait below sends a release
 * at each poll until one goes through uncancelled. Without it the tap that follows could be lost.
 */
async function advance(page: Page, name: string): Promise<void> {
  await padKey(page, name).click()
  // For a moment after that key the app cancels every release.
  await page.waitForFunction(() => document.dispatchEvent(new PointerEvent('pointerup', { cancelable: true })))
}

/**
 * Sets the machine up from 1 to 800 in steps of 1, which makes (800 - 1) / 1 + 1 = 800 weights,
 * and starts the first set.
 */
async function startOnEightHundredWeights(page: Page): Promise<void> {
  await pushRoute(page, `${dayPath}/drill/${chestPressMachine}/log`)
  await page.locator('[data-deck-setup]').getByRole('button').last().click()
  await button(page, 'Change').click()
  // The fields are filled in the order written here, and each digit is a tap of its own: '800'
  // takes 8, 0, 0 and then the key that confirms.
  for (const [field, digits] of Object.entries({ 'Lowest weight': '1', 'Highest weight': '800', 'Weight step': '1' })) {
    await button(page, new RegExp(`^${field}`)).click()
    for (const digit of digits) await padKey(page, digit).click()
    await advance(page, 'Use on this field')
  }
  await button(page, 'Confirm setup').click()
  await button(page, 'Save').click()
  // Either name will do, as the exercise may begin with a warm-up or with a work set.
  await button(page, /^Start (warm-up|work) set/).click()
}

async function pressFigures(page: Page): Promise<Figure[]> {
  await startOnEightHundredWeights(page)
  // Nine different places, so that no pick repeats the one before it.
  const choices = Array.from({ length: 9 }, (_, place) => page.locator('.deck-weights button').nth(place))
  const picks = await pressEach(choices, 'click')
  const turns = await pressEach(Array(9).fill(button(page, /Next weight range$/)), 'click')
  await button(page, 'Equipment ready').click()
  await button(page, 'Log reps').last().click()
  // Four times three keys make twelve presses. They are sent as `pointerdown`, unlike the weights,
  // which get a `click`.
  const typed = Array.from({ length: 4 }, () => ['1', '2', 'Clear']).flat()
  const keys = await pressEach(
    typed.map((name) => padKey(page, name)),
    'pointerdown',
  )

  const figureOf = (name: string, presses: Press[]) =>
    timeFigure(
      name,
      pressGoalMs,
      presses.map(({ ms }) => ms),
    )
  // The writes are those of the worst key press: one press with two writes shows as 2, however few
  // the other eleven make.
  return [
    figureOf('script of a pick among 800 weights', picks),
    figureOf('script of a page turn among them', turns),
    figureOf('script of a key press', keys),
    { name: '  its writes to storage', value: Math.max(...keys.map(({ writes }) => writes)), goal: 1, unit: 'writes' },
  ]
}

/** Runs in the page. */
function holdTenRequests({ drillId, insights }: { drillId: number; insights: DrillInsights }): void {
  // `_s` is Pinia's internal map of stores by id, which its public type leaves out; `__vue_app__`
  // is what Vue sets on the element it mounts on.
  type Stores = Pinia & { _s: Map<string, ReturnType<typeof useDrillInsightsStore>> }
  type Root = Element & { __vue_app__: { config: { globalProperties: { $pinia: Stores } } } }
  const store = document.querySelector<Root>('#app')?.__vue_app__.config.globalProperties.$pinia._s.get('drillInsights')
  // Pinia makes a store at its first use, so the map may lack this one. Going on would time the
  // sets with nothing held and still report a figure.
  if (!store) throw new Error('The app holds no statistics.')
  // Nothing is seeded until the first press. The listener sits on the window in the capture phase,
  // so it runs ahead of handlers on the elements, and all ten weights from 10 to 100 are back
  // before the app handles each press.
  const hold = () => {
    for (let weight = 10; weight <= 100; weight += 10) store.seedInsights(drillId, { perWeight: `${weight}` }, insights)
  }
  // The app may let go of them after a set.
  addEventListener('pointerdown', hold, { capture: true })
}

/** The whole includes the driver's taps, which wait for whatever the app does behind the paint. */
async function timeFourSets(page: Page, exercise: string) {
  const samples: Samples = {}
  const startMs = performance.now()
  await logSets(page, exercise, 4, noteIn(samples))
  return { presses: samples.logSet, wholeMs: performance.now() - startMs }
}

async function heldRequestFigures(page: Page): Promise<Figure[]> {
  // The plain sets come first, because the listener that `holdTenRequests` adds stays on the page
  // afterwards. The second row is a ratio: 8.8 s held against 8 s plain gives 1.1.
  const plain = await timeFourSets(page, 'Squat')
  const drill = systemDrill('barbell_bench_press')
  const noSets = { exercises: [], daysById: new Map(), params: {}, recordRuntime: null, today: '2026-01-01' }
  await page.evaluate(holdTenRequests, { drillId: drill.id, insights: buildLocalDrillInsights({ drill, ...noSets }) })
  const held = await timeFourSets(page, 'Bench press')
  return [
    timeFigure('"Log set" to the set, with ten requests for statistics held', 100, held.presses),
    { name: '  four whole sets, against none held', value: held.wholeMs / plain.wholeMs, goal: 1.1, unit: '×' },
  ]
}

export async function deckFigures(page: Page): Promise<Figure[]> {
  // In this order: once the location's equipment is edited, every exercise asks to have its own reviewed.
  return [...(await heldRequestFigures(page)), ...(await pressFigures(page))]
}
