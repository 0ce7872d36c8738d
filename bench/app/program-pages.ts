/*
 * Times the reading of a long list of programs and the making of a new one. `addPrograms` fills
 * the account through the backend once; then each round runs `readPrograms` and `makeProgram`,
 * with a return to the home screen after each. The visits note their times by step name into one
 * shared record, from which `programFigures` makes a row for each goal.
 */
import { randomUUID } from 'node:crypto'
import type { Page } from 'playwright-core'
import { pushRoute } from '../../tests/support/push-route'
import type { Figure } from '../figures'
import { button, callAsLifter } from './phone'
import { goHome } from './steps'
import { timeRoute, timeTap } from './stopwatch'
import { nextFrameMs, noteIn, timeFigure } from './table'

/**
 * The keys are both the names of the rows and the steps that `Note` accepts, so a misspelt step
 * does not compile. The rows come out in this order.
 */
const goals = {
  'the list of 30 programs': 100,
  "a program's page": 100,
  'a step of a new program': 100,
  'drafting six workouts, evidence included': 300,
  'a switch among the exercises': nextFrameMs,
  'another choice of exercise': nextFrameMs,
  'a stepper among the targets': nextFrameMs,
}
type Note = (step: keyof typeof goals, ms: number) => void

/**
 * Counts the program that the account starts with: `addPrograms` makes 29 more, numbered 1 to 29.
 */
const programCount = 30

/** The account's program goes round again, time after time. */
async function addPrograms(page: Page): Promise<void> {
  const restart = await callAsLifter(new URL(page.url()).origin, 'reference')
  for (let count = 1; count < programCount; count++) {
    const ids = { newProgramId: `program-${count}`, clientMutationId: randomUUID() }
    await restart('/restart_program', { programId: 'seeded_program', ...ids })
  }
  // The programs were made past the page, which has to be told to sync. The wait for the card at
  // place 29, counted from zero, ends when all thirty are listed.
  await pushRoute(page, '/training/program/list')
  await page.evaluate(() => dispatchEvent(new CustomEvent('korvu:retry-sync', { detail: { explicitRetry: true } })))
  await page
    .locator('main section button')
    .nth(programCount - 1)
    .waitFor()
}

async function readPrograms(page: Page, note: Note): Promise<void> {
  const card = { css: 'main section button', text: 'Upper and lower' }
  note('the list of 30 programs', await timeRoute(page, '/training/program/list', card))
  // Starts from the list that the step before has opened, so the order of the two matters.
  note("a program's page", await timeTap(page.locator('main section button').first(), { css: 'main article' }))
}

/**
 * Walks the wizard from its first page to the summary. One round gives five samples of a step:
 * three before the draft, then the review and the summary.
 */
async function makeProgram(page: Page, note: Note): Promise<void> {
  const titled = (text: string) => ({ css: 'main h2', text })
  // Times from the tap on 'Next' until a heading with the given text is there, so the titles have
  // to come in the wizard's own order.
  const next = (text: string) => timeTap(button(page, 'Next'), titled(text))
  await pushRoute(page, '/training/program/new/1')
  // Six workouts, as the name of the drafting row says.
  await page.getByLabel('Workouts per week').selectOption('6')
  for (const title of ['Goal', 'Program type', 'Where are you training?'])
    note('a step of a new program', await next(title))
  const drafting = await timeTap(button(page, 'Create program draft'), titled('Choose exercises'))
  note('drafting six workouts, evidence included', drafting)

  const slots = page.locator('main section section')
  // Matches a switch that is off anywhere in the page, so it tells of this tap only while all of
  // them start on.
  const switchedOff = { css: 'main [role="switch"][aria-checked="false"]' }
  note('a switch among the exercises', await timeTap(slots.first().getByRole('switch'), switchedOff))
  // Restricts both the tap and its sign to the second exercise slot, away from the first, whose
  // switch has just been turned off.
  const second = 'main section section:nth-of-type(2) > div:nth-child(3)'
  const chosen = { css: `${second} button[aria-pressed="true"]` }
  note('another choice of exercise', await timeTap(page.locator(`${second} button`).last(), chosen))

  note('a step of a new program', await next('Review your program'))
  const sets = 'main section:first-of-type article:first-of-type [role="group"]:first-child output'
  // Reads the count before the tap and waits for the next one: at 3 sets the sign is '4', which
  // the old number cannot satisfy.
  const more = { css: sets, text: String(Number(await page.locator(sets).textContent()) + 1) }
  note('a stepper among the targets', await timeTap(button(page, 'More work sets').first(), more))
  note('a step of a new program', await next('Name and summary'))
  await button(page, 'Close').click()
}

/** Choosing, reading and making programs, unthrottled. Begins and ends on the home screen. */
export async function programFigures(page: Page, rounds: number): Promise<Figure[]> {
  const samples: Record<string, number[]> = {}
  await addPrograms(page)
  await goHome(page)
  for (let round = 0; round < rounds; round++) {
    // Going home after each visit means that every list and wizard is opened anew and not found
    // already drawn.
    for (const visit of [readPrograms, makeProgram]) {
      await visit(page, noteIn(samples))
      await goHome(page)
    }
  }
  return Object.entries(goals).map(([name, goal]) => timeFigure(`unthrottled: ${name}`, goal, samples[name]))
}
