import type { Page } from 'playwright-core'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { dayPayload, kg, setPayload } from '../backend/training.fixture'
import { type Account, callBackend } from './accounts'
import { button, type Lifter, type LifterOptions, openAsLifter } from './lifter'
import { pushRoute } from './push-route'

/** The day that `openWorkout` starts. */
export const workoutId = 'd9'
export const workoutPath = `/training/day/${workoutId}`

export interface WorkoutOptions extends LifterOptions {
  /** The exercises that wait in today's workout. */
  drillIds: number[]
  /** Kilograms by drill: three sets of eight were done with them five days ago, so there are suggestions. */
  lifted?: Record<number, number>
}

/** When something was registered, as a day or a set of the backend takes it. */
export function minutesAgo(minutes: number) {
  const instant = new Date(Date.now() - minutes * 60_000)
  return { registeredAt: instant.toISOString(), date: instant.toLocaleDateString('sv', { timeZone: 'Europe/Oslo' }) }
}

async function addEarlierWorkout(account: Account, lifted: Record<number, number>): Promise<void> {
  const startedMinutesAgo = 5 * 24 * 60
  const sets = Object.entries(lifted).flatMap(([id, weight]) =>
    [1, 2, 3].map((setNumber) => ({
      drillId: Number(id),
      sourceExerciseInstanceId: `free:${id}`,
      load: kg(weight),
      setNumber,
    })),
  )
  await callBackend(account, 'POST', '/add_day', dayPayload(1, minutesAgo(startedMinutesAgo)))
  for (const [index, set] of sets.entries()) {
    const { registeredAt } = minutesAgo(startedMinutesAgo - 3 * (index + 1))
    await callBackend(account, 'POST', '/add_exercise', setPayload(1, index + 1, { ...set, registeredAt }))
  }
}

/** A lifter whose live workout began five minutes ago and has no sets yet. The phone stands on the training home. */
export function openWorkout({ drillIds, lifted, prepare, ...options }: WorkoutOptions): Promise<Lifter> {
  return openAsLifter({
    ...options,
    async prepare(account) {
      if (lifted) await addEarlierWorkout(account, lifted)
      const today = { ...minutesAgo(5), dayId: workoutId, pendingDrillIds: drillIds }
      await callBackend(account, 'POST', '/add_day', dayPayload(9, today))
      await prepare?.(account)
    },
  })
}

/** Goes on to the exercise's page, where the deck is not started yet. Loading it anew would compile the app once more. */
export async function openExercise(page: Page, drillId: number): Promise<void> {
  await pushRoute(page, `${workoutPath}/drill/${drillId}/log`)
}

export const deckStage = (page: Page, stage: 'weight' | 'duration' | 'repetitions' | 'distance' | 'rir' | 'summary') =>
  page.locator(`[data-deck-stage="${stage}"]`)

const keypad = (page: Page) => page.locator('[data-touch-keyboard]')

/** Taps the keys of the open keypad, then its advance key, and waits until the screen takes taps again. */
export async function enterOnKeypad(page: Page, digits: string, advance: string | RegExp = 'Next'): Promise<void> {
  for (const name of [...digits, advance]) await keypad(page).getByRole('button', { name, exact: true }).click()
  await ghostTapGuardEnded(page)
}

/** For a moment after an advance key the app cancels every release there, lest the finger hit what came up under it. */
export async function ghostTapGuardEnded(page: Page): Promise<void> {
  await page.waitForFunction(() => document.dispatchEvent(new PointerEvent('pointerup', { cancelable: true })))
}

/** Passes the weight stage with a choice of the visible page ("82.5 kg"), or else with the suggested weight. */
export async function chooseWeight(page: Page, choice?: string): Promise<void> {
  await button(page, choice ?? /^Choose \d/).click()
  await button(page, 'Equipment ready').click()
}

/** Passes the repetitions stage; while a rest counts, its timer stands in the keypad's place. */
export async function enterRepetitions(page: Page, repetitions: number): Promise<void> {
  await deckStage(page, 'repetitions').waitFor()
  if (await page.locator('[data-rest-state="counting"]').count()) await button(page, 'Log reps').last().click()
  await enterOnKeypad(page, String(repetitions))
}

export async function chooseRir(page: Page, rir: number): Promise<void> {
  await button(page, new RegExp(`^RIR ${rir}\\b`)).click()
}

/** One set from the weight stage to its summary. */
export async function logSet(page: Page, set: { weight?: string; repetitions: number; rir: number }): Promise<void> {
  await chooseWeight(page, set.weight)
  await enterRepetitions(page, set.repetitions)
  await chooseRir(page, set.rir)
  await button(page, 'Log set').click()
  await deckStage(page, 'summary').waitFor()
}

/** The sets of the day that have reached the backend, in the order in which they were done. */
export async function setsOnBackend(account: Account, dayId = workoutId): Promise<LoggedSet[]> {
  const { day } = await callBackend<{ day: { exercises: LoggedSet[] } }>(account, 'GET', `/fetch_day?dayId=${dayId}`)
  return day.exercises.toSorted((a, b) => (a.registered ?? '').localeCompare(b.registered ?? ''))
}
