/*
 * Measures what long use costs: the heap after many page changes, and the writes and long tasks of
 * an app left alone. `heapFigures` walks the same tour twice on the real clock and compares the
 * two sizes. `idleFigures` replaces the page's clock and never puts it back, so whatever needs
 * real time on that page has to run before it.
 */
import type { Page } from 'playwright-core'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { dayPath } from './phone'
import { goHome, summaryPath } from './steps'
import { settle } from './stopwatch'

/**
 * The length has to divide 50: five routes go round ten times. Six would go round only eight times
 * and make 48 changes.
 */
const tour = ['/training/all', summaryPath('reference'), dayPath, '/training/drill/select?dayId=today', '/training']

async function megabytesAfterFiftyPages(page: Page): Promise<number> {
  for (const path of Array.from({ length: 50 / tour.length }, () => tour).flat()) {
    await pushRoute(page, path)
    await settle(page)
  }
  const session = await page.context().newCDPSession(page)
  // Collected first, so that the size counts what is still reachable and not garbage awaiting its
  // turn.
  await session.send('HeapProfiler.collectGarbage')
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
}

/**
 * The ratio shows growth even where the size itself is within its goal: 40 MB and then 44 MB gives
 * 1.1.
 */
export async function heapFigures(page: Page): Promise<Figure[]> {
  const first = await megabytesAfterFiftyPages(page)
  const second = await megabytesAfterFiftyPages(page)
  return [
    { name: 'heap after 50 page changes', value: first, goal: 50, unit: 'MB' },
    { name: 'heap after 50 more, against that', value: second / first, goal: 1.05, unit: '×' },
  ]
}

/** Runs in the page. */
function watchIdling() {
  // The caller keeps a handle to this object, so the counters go on changing after the return and
  // are read when the idling is over.
  const seen = { writes: 0, longestTaskMs: 0 }
  const writers = [
    [IDBObjectStore.prototype, ['put', 'add', 'delete', 'clear']],
    [Storage.prototype, ['setItem', 'removeItem', 'clear']],
  ] as const
  // The native methods need their own store as `this`, so it is passed on along with the values.
  function apply(write: () => unknown, store: unknown, values: unknown[]) {
    seen.writes++
    return Reflect.apply(write, store, values)
  }
  for (const [owner, names] of writers)
    for (const name of names) Reflect.set(owner, name, new Proxy(Reflect.get(owner, name), { apply }))
  // Browsers report a long task from 50 ms upwards, so 0 means that no task took so long.
  new PerformanceObserver((tasks) => {
    seen.longestTaskMs = Math.max(seen.longestTaskMs, ...tasks.getEntries().map(({ duration }) => duration))
  }).observe({ type: 'longtask' })
  return seen
}

/** The minutes pass on a replaced clock, which fires every timer that is due. The clock stays replaced. */
export async function idleFigures(page: Page, slowDown: () => Promise<unknown>): Promise<Figure[]> {
  async function idle(seconds: number) {
    // In longer steps the app would give up on its storage, which answers only between them.
    for (let passed = 0; passed < seconds; passed += 2) {
      await page.clock.runFor(2000)
      // This timer is Node's and runs in real time, unlike the two seconds before it, which pass
      // on the page's clock.
      await new Promise((resolve) => setTimeout(resolve, 50))
    }
  }
  await page.clock.install()
  // The reload starts the app anew on the replaced clock, so that its timers hang on that one.
  await page.reload()
  await goHome(page)
  // What follows a start is not idling.
  await idle(120)
  // The slowdown and the counters come after the first two minutes, so nothing of the start is
  // counted.
  await slowDown()
  const watching = await page.evaluateHandle(watchIdling)
  await idle(300)
  const { writes, longestTaskMs } = await watching.jsonValue()
  return [
    { name: 'five idle minutes: writes to storage', value: writes, goal: 0, unit: 'writes' },
    { name: 'five idle minutes: longest task over 50 ms', value: longestTaskMs, goal: 50, unit: 'ms' },
  ]
}
