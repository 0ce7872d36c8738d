import type { Page } from 'playwright-core'

/** Runs in the page. Only the wall clock changes: timers keep their own pace. */
function setWallClock({ aheadMs, standsAtMs }: { aheadMs?: number; standsAtMs?: number }): void {
  const RealDate = new Date().constructor as DateConstructor
  const now = () => standsAtMs ?? RealDate.now() + (aheadMs ?? 0)
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, values, caller) => Reflect.construct(target, values.length > 0 ? values : [now()], caller),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  })
}

/** The driver's own clock can't be taken back. */
async function changeWallClock(page: Page, clock: Parameters<typeof setWallClock>[0]): Promise<void> {
  await page.context().addInitScript(setWallClock, clock)
  await page.evaluate(setWallClock, clock)
}

const wallClock = (page: Page) => page.evaluate(() => Date.now())

/** Moves the page's wall clock, as if the phone had slept that long. */
export async function letTimePass(page: Page, milliseconds: number): Promise<void> {
  await changeWallClock(page, { aheadMs: (await wallClock(page)) + milliseconds - Date.now() })
}

/** The page's wall clock stands still, and moves only by the function that this gives, until `letTimePass`. */
export async function stopTime(page: Page) {
  let standsAtMs = await wallClock(page)
  await changeWallClock(page, { standsAtMs })
  return (milliseconds: number) => {
    standsAtMs += milliseconds
    return changeWallClock(page, { standsAtMs })
  }
}
