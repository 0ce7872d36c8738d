import { expect, test } from 'vitest'
import { templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { type Account, backendData, callBackend } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import { button, heading, openAsLifter } from '../support/lifter'
import { smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const [benchPress, plank] = [9001000101, 9001008801]

/** A workout of bench press and plank, for a gym that is no more. */
function saveWorkout(account: Account) {
  const noTargets = { repMin: null, repMax: null, targetRir: null }
  return callBackend(account, 'POST', '/create_session_template', {
    templateId: 'monday',
    clientMutationId: 'first',
    name: 'Monday',
    equipmentProfileIds: ['closed'],
    exercises: [
      templateExerciseFixture({ drillId: benchPress }),
      templateExerciseFixture({ drillId: plank, drillLabel: 'Plank', unitId: 5, suggestedMinute: 1, ...noTargets }),
    ],
  })
}

test('a saved workout of a closed gym moves, gets another exercise and a longer one, and is deleted', async () => {
  const { page, account } = await openAsLifter({ device: smallPhone, prepare: saveWorkout })
  const chooseInMenu = async (name: string) => {
    await button(page, 'More').click()
    await page.getByRole('menuitem', { name }).click()
  }
  const savedWorkout = async () => (await backendData(account)).templates?.templates[0]
  const name = page.getByLabel('Workout name')

  await pushRoute(page, '/training/templates/unknown/edit')
  await page.waitForURL('/training/templates')
  await expectGoodPage(page)
  await button(page, 'Monday').click()
  await button(page, 'Edit saved workout').click()
  await expect.poll(() => button(page, 'Save').isDisabled()).toBe(true)
  await page.getByRole('checkbox', { name: 'My gym' }).click()
  await name.fill('Tuesday')
  await button(page, 'Add exercise').click()
  await button(page, /^Squat/).click()
  await button(page, 'Select exercise').first().click()
  await button(page, 'Add exercises (1)').last().click()
  await heading(page, 'Edit saved workout').waitFor()
  await page.reload()
  await heading(page, 'Edit saved workout').waitFor()
  expect(await name.inputValue()).toBe('Tuesday')
  await expectGoodPage(page)

  await button(page, /^Seconds/).click()
  for (const digit of '90') await button(page, digit).click()
  await expectGoodPage(page)
  // The system's back button closes the pad, and not the page with its changes.
  await page.goBack()
  await button(page, 'Save').click()
  await heading(page, 'Tuesday').waitFor()
  await page.getByText('1:30').waitFor()
  await expectGoodPage(page)
  await expect.poll(savedWorkout).toMatchObject({
    name: 'Tuesday',
    equipmentProfileIds: ['default'],
    exercises: [{ drillId: benchPress }, { suggestedMinute: 1, suggestedSecond: 30 }, { sets: 2 }],
  })

  await chooseInMenu('Edit saved workout')
  await page.reload()
  await chooseInMenu('Edit saved workout')
  await button(page, 'Remove').first().press('Enter')
  await page.getByRole('main').locator('button:focus').waitFor()
  await name.fill('Friday')
  await button(page, 'Back').click()
  await heading(page, 'Tuesday').waitFor()
  await page.reload()
  await heading(page, 'Tuesday').waitFor()
  await chooseInMenu('Delete saved workout')
  await button(page, 'Delete').click()
  await page.waitForURL('/training')
  await pushRoute(page, '/training/templates')
  await button(page, 'Create workout').waitFor()
  await expectGoodPage(page)
})
