import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import {
  at,
  dayPayload,
  dumbbellBench,
  kg,
  programPayload,
  programStart,
  setPayload,
  slotOf,
} from '../backend/training.fixture'
import { scrollsSideways, seriousViolations } from '../support/accessibility'
import { type Account, backendData, callBackend } from '../support/accounts'
import { button, heading, type LifterOptions, openAsLifter, waitForTrainingHome } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

type SetFields = Partial<AddExerciseRequest>

const running = 9_001_010_401
const dumbbells = {
  drillId: dumbbellBench,
  sourceExerciseInstanceId: 'free:dumbbells',
  dumbbellCount: 2,
  load: kg(60),
  setNumber: 1,
}

const post = (account: Account, path: string, body: object) => callBackend(account, 'POST', path, body)

async function logAndFinish(account: Account, day: number, sets: SetFields[]) {
  for (const [index, set] of sets.entries())
    await post(account, '/add_exercise', setPayload(day, index + 1, { registeredAt: at(day, 1 + index * 12), ...set }))
  await post(account, '/complete_day', {
    dayId: `d${day}`,
    reason: 'manual',
    closedAt: at(day, 50),
    timingLockedAt: at(day, 50),
  })
}

async function freeWorkout(account: Account, day: number, sets: SetFields[]) {
  await post(account, '/add_day', dayPayload(day))
  await logAndFinish(account, day, sets)
}

async function twoBenchWorkouts(account: Account) {
  await freeWorkout(account, 1, [{}, {}])
  await freeWorkout(account, 4, [
    { rir: 10, load: kg(60) },
    { load: kg(105) },
    { load: kg(105) },
    { load: kg(105), repetitions: 6 },
    dumbbells,
  ])
}

async function openSummary(dayId: string, options: LifterOptions = {}) {
  const lifter = await openAsLifter({ ...options, device: { serviceWorkers: 'block' } })
  await pushRoute(lifter.page, `/training/summary/${dayId}`)
  return lifter
}

test('a finished workout shows its figures, its muscles and each exercise against the time before', async () => {
  const { page } = await openSummary('d4', { prepare: twoBenchWorkouts })
  const cards = page.getByRole('article')
  await cards.first().getByText('+74%').waitFor()
  await heading(page, /free workout/).waitFor()
  expect(await page.getByRole('main').innerText()).toMatch(
    /duration\s+\d+ min\s+exercises\s+2\s+sets\s+5\s+total volume\s+3\.27 tonnes/i,
  )
  await page.getByRole('main').locator('img[src^="/workout-comparisons/"]').first().waitFor()
  await page.getByRole('listitem').filter({ hasText: 'Chest' }).first().waitFor()
  await page.getByText('Exercise by exercise').waitFor()

  expect(await cards.count()).toBe(2)
  expect(await cards.first().innerText()).toMatch(
    /New record\s+105 kg × 8 reps\s+work sets\s+3\s+\+1\s+Reps\s+22\s+\+6\s+Volume\s+2,790 kg\s+\+74%/i,
  )
  expect(await cards.last().innerText()).not.toMatch(/[+%]/)
  expect(await seriousViolations(page)).toEqual([])

  await button(page, 'Back to home screen').click()
  await waitForTrainingHome(page)
})

test('an unknown workout shows the load error and the way home', async () => {
  const { page } = await openSummary('nowhere')
  await page.getByText('Could not load the summary right now.').waitFor()
  expect(await button(page, 'Add to saved workouts').count()).toBe(0)
  await button(page, 'Back to home screen').click()
  await waitForTrainingHome(page)
})

test('an empty closed day is deleted and leads home', async () => {
  const { page, account } = await openAsLifter()
  await post(account, '/add_day', dayPayload(1, { entryMode: 'historical' }))
  await logAndFinish(account, 1, [])
  await page.goto('/training/summary/d1')
  await waitForTrainingHome(page)
  await expect.poll(async () => JSON.stringify(await backendData(account))).not.toContain('"dayId":"d1"')
})

test('a run alone is titled "Summary", and its faster pace is green', async () => {
  const run = (minute: number): SetFields => ({
    drillId: running,
    unitId: 2,
    sourceExerciseInstanceId: 'free:run',
    meter: 5000,
    minute,
    second: 0,
    repetitions: null,
    load: null,
    rir: null,
  })
  const { page } = await openSummary('d4', {
    async prepare(account) {
      await freeWorkout(account, 1, [run(30)])
      await freeWorkout(account, 4, [run(25)])
    },
  })
  const results = page.getByRole('region', { name: 'Activity results' })
  await results.locator('.text-positive', { hasText: '1:00' }).waitFor()
  await heading(page, 'Summary').waitFor()
  expect(await results.innerText()).toMatch(/5 km[\s\S]*25 min[\s\S]*5:00/)
  expect(await page.getByText('Muscle score').count()).toBe(0)
})

test('a program workout shows its progression, and only the last one the finale', async () => {
  const { page } = await openSummary('d1', {
    async prepare(account) {
      await post(account, '/create_program', {
        ...programPayload,
        program: { ...programPayload.program, equipmentProfileIds: ['default'] },
      })
      for (const [day, key, load] of [
        [1, 'A', 100],
        [4, 'B', 110],
      ] as const) {
        const set = { sourceExerciseInstanceId: slotOf(key), repetitions: 12, load: kg(load) }
        await post(account, '/start_program_session', {
          ...programStart(day, key, { equipmentProfileId: 'default' }),
          equipmentProfileId: 'default',
        })
        for (const number of [1, 2]) await post(account, '/add_exercise', setPayload(day, number, set))
        await post(account, '/complete_program_session', {
          dayId: `d${day}`,
          programId: 'p1',
          sessionId: `p1_${key}`,
          completedAt: at(day, 50),
        })
        await logAndFinish(account, day, [])
      }
    },
  })
  const deloadNote = page.getByText('Your easier week is ready when you are.')
  await page
    .getByRole('region', { name: 'Next progression' })
    .getByText(/^to 10[\d.]+ kg$/)
    .waitFor()
  await heading(page, 'Program workout completed').waitFor()
  expect(await page.getByRole('main').innerText()).toMatch(/1 of 2[\s\S]*100% complete/)
  expect(await deloadNote.count()).toBe(0)

  await pushRoute(page, '/training/summary/d4')
  await deloadNote.waitFor()
  await page.getByText('100 kg × 12 reps').waitFor()
  expect(await page.getByText('Next progression').count()).toBe(0)
})

/** The figures and values that take more than one line or reach out of their card. */
function brokenValues(page: Page): Promise<(string | null)[]> {
  return page.locator('main :is(.fig, dd > span)').evaluateAll((values) =>
    values
      .filter((value) => {
        const box = value.getBoundingClientRect()
        const room = (value.parentElement ?? value).getBoundingClientRect()
        const overflows = box.right > room.right + 1 || value.scrollWidth > box.width + 1
        return (
          overflows || (value.textContent?.trim().includes(' ') && getComputedStyle(value).textWrapMode !== 'nowrap')
        )
      })
      .map((value) => value.textContent),
  )
}

test.each(['en-US', 'nb-NO'])(
  'with reduced motion the score stands at once, and nothing wraps at 360 px in %s',
  async (locale) => {
    const { page } = await openAsLifter({ prepare: twoBenchWorkouts, device: { ...smallPhone, locale } })
    await page.addInitScript(() => {
      new MutationObserver(() => {
        const score = document.querySelector('[data-total-score]')?.textContent
        if (score) sessionStorage.firstScore ??= score
      }).observe(document, { subtree: true, childList: true })
    })
    await page.goto('/training/summary/d4')
    await page.getByRole('article').nth(1).waitFor()
    await page.evaluate(() => document.fonts.ready)

    const score = await page.locator('[data-total-score]').innerText()
    expect(score).toMatch(/^[1-9]/)
    expect(await page.evaluate(() => sessionStorage.firstScore)).toBe(score)
    expect(await brokenValues(page)).toEqual([])
    expect(await scrollsSideways(page)).toBe(false)
  },
)
