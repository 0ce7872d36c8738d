/*
 * Takes lifters through making, editing, repeating and deleting programs in a browser, with the
 * backend behind it. The tests press buttons by their visible names and wait for a heading, button
 * or address before the next step, because the page changes in its own time. What the server has
 * stored is read through programsOf, polled where a save may still be on its way. The last two
 * tests put their program straight into the backend, since they begin with one whose gym is
 * archived.
 */
import { expect, test } from 'vitest'
import { noMessages } from '@/locales/no/messages'
import { springProgram } from '../home/plans.fixture'
import { type Account, backendData, callBackend, createAccount, seedAccount } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import { button, heading, openAsLifter, openSignedIn, waitForTrainingHome } from '../support/lifter'
import { goOffline, goOnline, norwegianWithApp, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

/**
 * Fetches anew on each call, so polling it shows changes as they reach the backend.
 */
const programsOf = async (account: Account) => (await backendData(account)).programs
/**
 * Both clicks happen inside one call in the page, with nothing awaited between them, so the second
 * lands before the test could wait for any result of the first.
 */
const pressTwice = (target: HTMLElement) => [target.click(), target.click()]

test('in Norwegian and without network a newcomer makes a program of just the exercises they want', async () => {
  const { common, drill, session } = noMessages
  const { page, account } = await openAsLifter({ device: { ...smallPhone, ...norwegianWithApp } })
  // Leaves home scrolled down, which gives the later check on the position of the new program its
  // meaning.
  await button(page, session.homeActionPrograms).scrollIntoViewIfNeeded()
  // The network stays off until goOnline near the end, so the wizard, the reload, the saving and
  // the start of the workout all have to manage without it.
  await goOffline(page)
  await pushRoute(page, '/training/program/new/6?origin=list')
  await heading(page, session.programWizardStepType).waitFor()
  await expectGoodPage(page)
  await button(page, common.next).click()
  await button(page, session.generateProgramPreview).click()
  await heading(page, session.programWizardStepExercises).waitFor()
  await expectGoodPage(page)

  await page.getByRole('switch').first().click()
  // One exercise is exchanged for Armhevinger, and below Benkpress is added; both go through the
  // exercise selector and have to find their way back into the draft.
  await button(page, session.chooseAnotherExercise).first().click()
  await button(page, 'OK').click()
  await button(page, /^Armhevinger/).click()
  await button(page, drill.selectExerciseAction).first().click()
  await button(page, session.addExerciseToProgram).first().click()
  await button(page, 'OK').click()
  await button(page, /^Benkpress/).click()
  await button(page, drill.selectExerciseAction).first().click()
  await button(page, `${drill.addExercises} (1)`).last().click()
  // The edited draft has to outlive a reload, still offline. The button for removing Benkpress
  // shows that it did.
  await page.reload()
  await button(page, 'Fjern Benkpress').waitFor()

  // Goes back two steps, in the order in which they appear, to reach the choice of type.
  for (const step of [session.trainingLocationsStepTitle, session.programWizardStepType]) {
    await button(page, common.goBack).click()
    await heading(page, step).waitFor()
  }
  await button(page, new RegExp(`^${session.programTypeUpperLower}`)).click()
  await expectGoodPage(page)
  // Choosing another type can be called off here. The draft must then keep its exercises, which
  // the wait for Benkpress after the way forward confirms.
  await button(page, common.cancel).click()
  for (const step of [session.trainingLocationsStepTitle, session.programWizardStepExercises]) {
    await button(page, common.next).click()
    await heading(page, step).waitFor()
  }
  await button(page, 'Fjern Benkpress').waitFor()

  await button(page, common.next).click()
  await heading(page, session.programWizardStepPreview).waitFor()
  await expectGoodPage(page)
  await button(page, common.next).click()
  // Pressed twice on purpose; the count at the end of the test must still be one program.
  await button(page, session.saveProgram).evaluate(pressTwice)
  await page.waitForURL('/training')
  const newProgram = button(page, new RegExp(`^${session.homeTrainingFocusProgramCta}`))
  // Home was left at its end, where the new program would not be seen.
  await expect.poll(() => newProgram.evaluate((card) => card.getBoundingClientRect().top)).toBeGreaterThan(0)
  await newProgram.click()
  await button(page, session.startPreviewStart).click()
  await page.waitForURL(/\/training\/day\//)
  for (const exercise of [/^Armhevinger/, /^Enarms roing/, /^Benkpress/]) await button(page, exercise).waitFor()
  // count() does not wait, so it is read after the three exercises above have appeared. On a page
  // still loading, the absence would prove nothing.
  expect(await button(page, /^Knebøy/).count()).toBe(0)

  await goOnline(page)
  // The program was saved offline, so it reaches the backend some time after the network returns.
  await expect.poll(async () => (await programsOf(account))?.programs.length).toBe(1)
})

test('a program is edited across the selector, ends with an easier week, goes round again and is deleted', async () => {
  const account = await createAccount()
  await seedAccount(account)
  const page = await openSignedIn(account)
  await waitForTrainingHome(page)
  const chooseInMenu = async (name: string) => {
    await button(page, 'Menu').click()
    await page.getByRole('menuitem', { name }).click()
  }
  // Requires the name to end in Guide as well, which the looser pattern used in the selector does
  // not.
  const inclinePress = button(page, /^Incline press.*Guide$/)

  await pushRoute(page, '/training/program/list')
  await button(page, /Upper and lower/).click()
  await chooseInMenu('Edit training program')
  await page.getByLabel('Program name').fill('Winter')
  await button(page, 'Switch exercise').first().click()
  await button(page, 'OK').click()
  await button(page, /^Incline press/).click()
  await button(page, 'Select exercise').first().click()
  // Leaves the editor for another page and returns, then reloads. The exchanged exercise and the
  // new name, neither saved yet, have to survive both.
  await inclinePress.click()
  await page.waitForURL(/info/)
  await page.goBack()
  await inclinePress.waitFor()
  await page.reload()
  await inclinePress.waitFor()
  expect(await page.getByLabel('Program name').inputValue()).toBe('Winter')
  await expectGoodPage(page)
  await button(page, 'Go back').click()
  // Waiting for the old name shows that the program page is there before the count below, and that
  // the unsaved name was not taken over.
  await heading(page, 'Upper and lower').waitFor()
  expect(await page.locator('main').getByText('Incline press').count()).toBe(0)

  // Gathers the next suggested weights of all programs in one flat list, so that a change to any
  // of them shows in the comparison.
  const nextWeights = async () =>
    Object.values((await programsOf(account))?.exerciseStatesByProgramId ?? {})
      .flat()
      .map((state) => state.nextSuggestedWeight)
  const weightsBefore = await nextWeights()
  await chooseInMenu('Edit training program')
  await page.getByLabel('Program name').fill('Winter')
  await button(page, 'Save changes').click()
  await button(page, /Winter/).waitFor()
  // The weights may be compared once the new name has arrived; read earlier, they could still be
  // those from before the save.
  await expect.poll(async () => (await programsOf(account))?.programs[0]?.name).toBe('Winter')
  expect(await nextWeights()).toEqual(weightsBefore)

  const programId = (await programsOf(account))?.programs[0]?.id
  // Sets the status directly, which spares the test the workouts that would otherwise lead up to
  // the easier week.
  await callBackend(account, 'PUT', '/update_program', { programId, status: 'deload_pending' })
  await page.goto('/training')
  await button(page, /Your easier week/).click()
  // Waits for a weight such as 42.5 kg, so the page is checked with its numbers in place.
  await page
    .getByText(/^[\d.]+ kg$/)
    .first()
    .waitFor()
  await expectGoodPage(page)
  await button(page, 'Start easier week').click()
  await button(page, 'Start workout').waitFor()

  await pushRoute(page, `/training/program/${programId}/edit?origin=list`)
  await chooseInMenu('Finish easier week')
  // Another double press: the list below must show two programs named Winter, the completed one
  // and its new round, and not a third.
  await button(page, 'Restart').evaluate(pressTwice)
  await button(page, 'Start workout').waitFor()
  await pushRoute(page, '/training/program/list')
  expect(await button(page, /Winter/).count()).toBe(2)
  await expectGoodPage(page)
  await button(page, /Completed/).click()
  await chooseInMenu('Delete program')
  await button(page, 'Delete program').click()
  await heading(page, 'Programs').waitFor()
  // Deleting the completed round must leave the new one in place.
  expect(await button(page, /Winter/).count()).toBe(1)
})

test('once its gym is archived, a program leads from home to the choice of another', async () => {
  const program = { ...springProgram(['archived']), clientMutationId: 'first' }
  const { page } = await openAsLifter({
    device: smallPhone,
    // Sent to the backend as the account is prepared, so the program does not pass through the
    // wizard.
    prepare: (account) => callBackend(account, 'POST', '/create_program', program),
  })
  await button(page, /^Start program workout/).click()
  // Starting does not lead to a workout yet: the gym has to be chosen and saved in the editor
  // first, and after that the same program can be started.
  await button(page, 'Edit training program').click()
  await page.getByRole('checkbox', { name: 'My gym' }).click()
  await button(page, 'Save changes').click()
  await button(page, /Spring/).click()
  await button(page, 'Start workout').click()
  await page.getByText('Day 1').waitFor()
  await button(page, 'Start workout').click()
  await page.waitForURL(/\/training\/day\//)
})

test('an easier week can be skipped though the gym of the program is archived', async () => {
  // Taken apart so that the status alone can be changed; the rest of the fixture is sent as it is.
  const { program, ...others } = springProgram(['archived'])
  const finished = { ...others, program: { ...program, status: 'deload_pending' }, clientMutationId: 'first' }
  const { page } = await openAsLifter({
    device: smallPhone,
    prepare: (account) => callBackend(account, 'POST', '/create_program', finished),
  })
  await button(page, /Your easier week/).click()
  // The offer to edit the program is present, but the test goes past it: skipping must work
  // without choosing a gym.
  await button(page, 'Edit training program').waitFor()
  await expectGoodPage(page)
  await button(page, 'Skip').click()
  // The offer to restart shows that the easier week was closed.
  await button(page, 'Restart').waitFor()
})
