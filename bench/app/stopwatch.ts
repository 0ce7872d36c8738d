import { setTimeout as wait } from 'node:timers/promises'
import type { CDPSession, Locator, Page } from 'playwright-core'
import { pushRoute } from '../../tests/support/push-route'

/** How a screen is known to stand: a visible element of that selector, holding that text. */
export interface Sign {
  css: string
  text?: string
}

/** What starts the clock: an input event, the call itself, or the request for the document. */
type Start = 'click' | 'pointerdown' | 'keydown' | 'now' | 'navigation'

/**
 * Runs in the page, so that the driver's own delays are not counted. Those of the page are: the time begins as the
 * finger lands, or lifts where the app acts on a click, and ends when the frame that shows the sign has been painted.
 */
function watch({ css, text = '', start }: Sign & { start: Start }) {
  let startMs = start === 'navigation' ? 0 : start === 'now' ? performance.now() : null
  if (startMs === null) addEventListener(start, (event) => (startMs = event.timeStamp), { capture: true, once: true })
  const isShown = () =>
    [...document.querySelectorAll(css)].some(
      (element) => element.textContent.includes(text) && !element.closest('[inert]') && element.checkVisibility(),
    )
  const elapsed = new Promise<number>((resolve, reject) => {
    if (start !== 'navigation' && isShown()) return reject(new Error(`${css} "${text}" showed beforehand.`))
    const timeLimit = setTimeout(() => reject(new Error(`${css} "${text}" never showed.`)), 20_000)
    let isDue = false
    // Only in a frame that draws a change: asking for each would have the browser draw many more, which take their time.
    const changes = new MutationObserver(() => {
      if (!isDue) requestAnimationFrame(look)
      isDue = true
    })
    function look() {
      isDue = false
      if (!isShown()) return
      const fromMs = startMs
      changes.disconnect()
      clearTimeout(timeLimit)
      if (fromMs === null) return reject(new Error(`${css} "${text}" showed before the ${start}.`))
      const end = () => resolve(performance.now() - fromMs)
      // The first task after the frame. A plain one may queue behind what the app has put off until after the paint, and
      // while a finger is down the browser holds back all tasks but messages.
      void scheduler.postTask(end, { priority: 'user-blocking' })
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = end
      port2.postMessage(null)
    }
    changes.observe(document, { subtree: true, childList: true, characterData: true, attributes: true })
  })
  return { elapsed }
}

/** Lets the work of the step before end, as it does while a lifter moves a finger. */
export async function settle(page: Page): Promise<void> {
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2000 })))
}

/** Runs in the page. Null while the element can't be pressed; what lies on top of it is scrolled away. */
async function findSpot(element: Element) {
  const { x, y, width, height } = element.getBoundingClientRect()
  const middle = { x: x + width / 2, y: y + height / 2 }
  const isOnTop = element.contains(document.elementFromPoint(middle.x, middle.y))
  if (isOnTop && !element.matches(':disabled')) return middle
  if (!isOnTop) element.scrollIntoView({ block: 'center', behavior: 'instant' })
  await new Promise(requestAnimationFrame)
  return null
}

async function reach(target: Locator): Promise<{ x: number; y: number }> {
  for (const startMs = performance.now(); performance.now() - startMs < 20_000; ) {
    const spot = await target.evaluate(findSpot)
    if (spot) return spot
  }
  throw new Error(`No finger reaches ${target}.`)
}

/** A quick tap. Lifted at once, as by the driver's own taps, the finger would add its release to what is timed. */
const touchMs = 80

/** One for each page, and kept: a session that ends also ends the page's throttling. */
const fingers = new WeakMap<Page, Promise<CDPSession>>()

function fingerOn(page: Page): Promise<CDPSession> {
  const finger = fingers.get(page) ?? page.context().newCDPSession(page)
  fingers.set(page, finger)
  return finger
}

async function touch(target: Locator): Promise<void> {
  const session = await fingerOn(target.page())
  const finger = await reach(target)
  // It is answered once the page has dealt with it. Waiting for that could make a long press of the tap.
  const landing = session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] })
  await wait(touchMs)
  await Promise.all([landing, session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })])
}

/** Two taps that follow each other faster, on one spot, count as a double tap. */
const shortestPauseMs = 400
let lastTapMs = Number.NEGATIVE_INFINITY

export async function timeTap(target: Locator, sign: Sign, start: Start = 'click'): Promise<number> {
  await reach(target)
  await wait(Math.max(0, lastTapMs + shortestPauseMs - performance.now()))
  await settle(target.page())
  const watching = await target.page().evaluateHandle(watch, { ...sign, start })
  await touch(target)
  lastTapMs = performance.now()
  return watching.evaluate(({ elapsed }) => elapsed)
}

export async function timeTyping(page: Page, key: string, sign: Sign): Promise<number> {
  await settle(page)
  const watching = await page.evaluateHandle(watch, { ...sign, start: 'keydown' as const })
  await page.keyboard.press(key)
  return watching.evaluate(({ elapsed }) => elapsed)
}

export async function timeRoute(page: Page, path: string, sign: Sign): Promise<number> {
  await settle(page)
  const watching = await page.evaluateHandle(watch, { ...sign, start: 'navigation' as const })
  const startMs = await pushRoute(page, path)
  return (await watching.evaluate(({ elapsed }) => elapsed)) - startMs
}

/** Changes the page at once, and gives the time since the request for the document. */
export async function timeRouteSinceLoad(page: Page, path: string, sign: Sign): Promise<number> {
  const watching = await page.evaluateHandle(watch, { ...sign, start: 'navigation' as const })
  await pushRoute(page, path)
  return watching.evaluate(({ elapsed }) => elapsed)
}

export async function timeLoad(page: Page, path: string, sign: Sign): Promise<number> {
  await page.addInitScript(`window.loading = (${watch})(${JSON.stringify({ ...sign, start: 'navigation' })})`)
  await page.goto(path, { waitUntil: 'commit' })
  // Any of the driver's waits would first have the page compile the driver's own script, in the middle of the start.
  return page.evaluate<number>('window.loading.elapsed')
}
