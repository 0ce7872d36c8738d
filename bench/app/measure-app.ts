import type { Browser, Page } from 'playwright-core'
import { launchChromium } from '../../tests/support/chromium'
import type { Figure } from '../figures'
import type { DiarySize } from './diaries'
import { heapFigures, idleFigures } from './endurance'
import { openPhone, throttle } from './phone'
import { programFigures } from './program-pages'
import { savedWorkoutFigures } from './saved-workout-pages'
import { sideScreenFigures } from './side-screens'
import { logSets, openPages, startCold, untilHistoryIsRead } from './steps'
import { noteIn, type Samples, timeFigures } from './table'
import { workoutFigures } from './workout-pages'

const slowdown = 4
/** Single times differ by a third, as a step may just miss a frame. */
const rounds = 8
/** As many as an exercise has: each one more is a further row to draw. */
const setsOfExercise = 4

async function timeRounds(page: Page, size: DiarySize, exercises: readonly string[]): Promise<Samples> {
  const samples: Samples = {}
  for (let round = 0; round < rounds; round++) await openPages(page, size, noteIn(samples))
  for (const exercise of exercises) await logSets(page, exercise, setsOfExercise, noteIn(samples))
  return samples
}

/** The first round opens each page for the first time, so that is what the 95th percentile mostly shows. */
async function timeThrottled(browser: Browser, url: string, size: DiarySize) {
  const first = await openPhone(browser, url, size)
  const context = first.context()
  const starts: Samples = {}
  await startCold(first, slowdown, rounds, noteIn(starts))
  const page = await context.newPage()
  const setRate = await throttle(page, slowdown)
  await page.goto('/training')
  await untilHistoryIsRead(page)
  const samples = { ...starts, ...(await timeRounds(page, size, ['Bench press', 'Bent-over row'])) }
  return { page, setRate, samples }
}

/** Drives the app that `url` serves; its backend holds the accounts of `writeDiaries`. */
export async function measureApp(url: string): Promise<Figure[]> {
  const browser = await launchChromium()
  try {
    const short = await timeThrottled(browser, url, 'tenWorkouts')
    await short.page.context().close()
    const { page, setRate, samples: throttled } = await timeThrottled(browser, url, 'reference')
    await setRate(1)
    const unthrottled = await timeRounds(page, 'reference', ['Squat'])
    return [
      ...timeFigures({ throttled, unthrottled }, short.samples),
      ...(await heapFigures(page)),
      ...(await sideScreenFigures(page, 3)),
      ...(await programFigures(page, 3)),
      ...(await workoutFigures(page, 3)),
      ...(await savedWorkoutFigures(page, 3)),
      ...(await idleFigures(page, () => setRate(slowdown))),
    ]
  } finally {
    await browser.close()
  }
}
