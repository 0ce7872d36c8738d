/*
 * Creates exercises through the wizard as a lifter would, once offline for use in a workout and
 * once online with a variant that is renamed later. Small helpers wait for a step, a message or a
 * pressed choice, so that each answer is given on the page it belongs to. What was made is checked
 * twice: on the page, and in the catalogue that the backend returns for the account. The offline
 * test ends by reconnecting, since its exercise and its set have to arrive together.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { bench } from '../backend/training.fixture'
import { seriousViolations } from '../support/accessibility'
import { type Account, callBackend } from '../support/accounts'
import { button, heading, openAsLifter } from '../support/lifter'
import { goOffline, goOnline } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { chooseRir, deckStage, enterRepetitions, openWorkout, setsOnBackend, workoutPath } from '../support/workout'

/**
 * The step is part of the address, which is also why the browser's back and forward buttons move
 * through the wizard.
 */
const onStep = (page: Page, step: number) => page.waitForURL(new RegExp(`/drill/new/${step}`))
const message = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text }).waitFor()
const pressed = (page: Page, name: RegExp) => page.getByRole('button', { name, pressed: true }).waitFor()

async function ownDrills(account: Account): Promise<DrillRecord[]> {
  // Asks the backend directly, past whatever the device holds, so a drill found here has really
  // been sent.
  const { drills } = await callBackend<{ drills: DrillRecord[] }>(account, 'GET', '/fetch_catalog')
  return drills.filter((drill) => !drill.system)
}

async function openWizard(page: Page, type: 'Strength' | 'Conditioning') {
  await page.getByRole('heading', { name: 'Select exercise' }).waitFor()
  await button(page, 'Menu').click()
  await page.getByText('Create new exercise').click()
  // The pattern asks for a space and more text after the type, which picks the card with its
  // description and not a button that bears the bare name.
  await button(page, new RegExp(`^${type} .`)).click()
  await onStep(page, 2)
}

async function enterName(page: Page, name: string) {
  // `fill` replaces what stood there, so a refused name can be corrected by calling this again.
  await page.getByLabel('What is the exercise called?').fill(name)
  await page.keyboard.press('Enter')
}

test('offline, seven steps make an exercise that takes a set; wrong answers stop, and history keeps the right ones', async () => {
  const { page, account } = await openWorkout({ device: { hasApp: true }, drillIds: [bench] })
  await pushRoute(page, workoutPath)
  await button(page, 'Customize workout').click()
  await goOffline(page)
  await openWizard(page, 'Strength')
  await enterName(page, 'Z')
  await message(page, 'Type at least two letters')
  await enterName(page, 'Zeppelin (low)')
  await button(page, /^Bodyweight stations/).click()
  await button(page, /^Vertical pull/).click()
  await button(page, 'Pull-up bar').click()
  // One above the upper limit. The 90 entered afterwards is the value the backend has to show at
  // the end.
  await page.getByLabel('Share of body weight').fill('101')
  await button(page, 'Next').click()
  await message(page, 'Must be between 10 and 100')
  await page.getByLabel('Share of body weight').fill('90')
  expect(await seriousViolations(page)).toEqual([])

  // Back and forward without answering: the movement and the equipment have to be marked as chosen
  // on their steps.
  await page.goBack()
  await pressed(page, /^Vertical pull/)
  await page.goForward()
  await pressed(page, /^Pull-up bar/)
  await button(page, 'Next').click()
  for (const muscle of ['upper back', 'biceps']) await button(page, `Remove ${muscle}`).click()
  // With the two other muscles removed one slider is left. At its lowest value the exercise has no
  // primary muscle, so the step is refused until Lats is chosen, which then holds 100 percent
  // alone.
  await page.getByRole('slider').press('Home')
  await button(page, 'Next').click()
  await message(page, 'Choose a primary muscle first')
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Lats').click()
  await button(page, 'Next').click()
  await onStep(page, 7)
  // A double click, as an impatient finger does it. The backend must list a single own exercise
  // later.
  await button(page, 'Save & select').dblclick()

  await page.waitForURL(/drill\/select/)
  await page.getByRole('dialog').getByText('Zeppelin (low)').first().waitFor()
  await page.keyboard.press('Escape')
  // Looks at the order of the page: the new exercise has to stand below the heading of its primary
  // muscle and before the next group. The `s` flag lets the pattern span the lines of the
  // snapshot.
  await expect
    .poll(() => page.locator('body').ariaSnapshot())
    .toMatch(/heading "Lats".*Zeppelin \(low\) Vertical pull.*heading "Biceps"/s)
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await button(page, /^Update workout/).click()
  await page.waitForURL(/\/day\/d9/)
  await button(page, /Zeppelin/)
    .first()
    .click()
  await page.getByRole('radio', { name: 'No' }).click()
  await page.getByRole('dialog').getByRole('button').last().click()
  await button(page, 'Start work set 1').click()
  await enterRepetitions(page, 8)
  await chooseRir(page, 2)
  await button(page, 'Log set').click()
  await deckStage(page, 'summary').waitFor()
  // Still offline, so the exercise and the logged set have to come back from the device.
  await page.reload()
  await heading(page, 'Zeppelin (low)').first().waitFor()
  await page.getByRole('status').filter({ hasText: 'Offline', visible: true }).waitFor()
  // The exercise was made on the device, so its id is known to the test only from the address of
  // the open workout.
  await page.goto(`/training/drill/${/drill\/(\d+)/.exec(page.url())?.[1]}/info?tab=history`)
  await page.getByText('Today', { exact: true }).waitFor()
  // Sooner than the half-minute retry pass: the returning connection alone must send the changes.
  await Promise.all([page.waitForRequest('**/add_drill', { timeout: 20_000 }), goOnline(page)])
  // Polled, because the request seen above may not be answered yet. The list has one entry, which
  // also rules out a second copy from the double click.
  await expect
    .poll(() => ownDrills(account))
    .toMatchObject([
      {
        desc: 'Zeppelin (low)',
        movementPattern: 'vertical_pull',
        percentOwnWeight: 90,
        muscleGroups: [{ muscleGroupId: 16, percentage: 100 }],
      },
    ])
  const [drill] = await ownDrills(account)
  // The set was logged before the backend knew the exercise. It has to arrive with the id under
  // which the exercise is stored there.
  await expect.poll(() => setsOnBackend(account)).toMatchObject([{ drillId: drill?.id, rir: 2 }])
})

test('conditioning takes four steps and leaves the next exercise its muscles; a variant is named as previewed, and renamed alone', async () => {
  const { page, account } = await openAsLifter()
  await page.goto('/training/drill/select')
  await button(page, 'OK').click()
  await openWizard(page, 'Conditioning')
  await enterName(page, 'Zorbing')
  await button(page, /^Time only/).click()
  await onStep(page, 4)
  await button(page, 'Create and save as favorite').click()
  await page.getByRole('dialog').getByText('Zorbing').first().waitFor()
  await page.keyboard.press('Escape')

  await openWizard(page, 'Strength')
  await enterName(page, 'Zigzag')
  await button(page, /^Free weights/).click()
  await button(page, /^Squat/).click()
  await button(page, 'Barbell').click()
  await button(page, 'Next').click()
  // A slider shows that this exercise was given muscles, although the conditioning one made just
  // before was never asked for them.
  await page.getByRole('slider').first().waitFor()
  await button(page, 'Go back').click()
  await onStep(page, 5)
  // A reload drops the unfinished answers. The wizard then returns to step 1, since step 5 would
  // have nothing to build on.
  await page.reload()
  await heading(page, 'Choose type').waitFor()
  await onStep(page, 1)

  await button(page, /^Strength ./).click()
  // The name belongs to an exercise group that exists, so it is not accepted as a new one: a card
  // has to be chosen, and the rest becomes a variant of it.
  await enterName(page, 'bench press')
  await message(page, 'Choose one of the cards before continuing')
  await button(page, /^Bench press/)
    .first()
    .click()
  await button(page, 'Next').click()
  // Typed with parentheses, which the display name leaves out before it adds the equipment: "Low
  // pins · Barbell".
  await page.getByLabel('What makes this variant different?').fill('(Low pins)')
  await page.getByRole('region', { name: 'Display name' }).getByText('Low pins · Barbell').waitFor()
  expect(await seriousViolations(page)).toEqual([])
  await button(page, 'Save variant').click()
  await page.waitForURL(/drill\/select/)
  await page
    .getByRole('dialog')
    .getByText(/Low pins/)
    .first()
    .waitFor()

  // Two own exercises, the conditioning one and the variant; the one given up at the reload must
  // not be there. The wait also makes sure that the variant can be read next.
  await expect.poll(async () => (await ownDrills(account)).length).toBe(2)
  // Found by its base label, which the renaming below leaves alone, so the same lookup works
  // before and after.
  const storedVariant = async () => (await ownDrills(account)).find(({ baseLabelEn }) => baseLabelEn === 'Bench press')
  const variant = await storedVariant()
  await page.goto(`/training/drill/${variant?.id}/edit`)
  expect(await page.getByLabel('Exercise name').inputValue()).toBe('Bench press')
  await page.getByLabel('Variant name').fill('High pins')
  await button(page, 'Save').click()
  // Compares the whole record, not a part of it. Everything outside the name and the time of the
  // change has to equal what was stored before, so an edit that touches the muscles or the
  // equipment would fail here.
  await expect.poll(storedVariant).toEqual({
    ...variant,
    updatedAt: expect.any(String),
    ...Object.fromEntries(['label', 'desc', 'shortdesc'].map((field) => [field, 'Bench press · High pins'])),
    groupedDisplayNameEn: 'Bench press · High pins',
    groupedDisplayNameNo: 'Benkpress · High pins',
    nameModifiers: [expect.objectContaining({ labelEn: 'High pins', labelNo: 'High pins' })],
  })

  await page.goto(`/training/drill/${variant?.id}/info?tab=details`)
  await button(page, /^Variant of/).click()
  // The link leads to the exercise the variant was made from and keeps the open tab.
  await page.waitForURL(new RegExp(`/drill/${bench}/info\\?tab=details`))
})
