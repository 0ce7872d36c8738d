import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { noMessages } from '@/locales/no/messages'
import { presetLocation } from '../../server/history/preset-location'
import { dumbbellBench, kg } from '../backend/training.fixture'
import { addWorkout } from '../home/history.fixture'
import { type Account, backendData } from '../support/accounts'
import { expectGoodPage } from '../support/good-page'
import { button, heading, openAsLifter, waitForTrainingHome } from '../support/lifter'
import { goOffline, goOnline, norwegianWithApp, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'

const savedWorkouts = async (account: Account) => (await backendData(account)).templates
const pressTwice = (target: HTMLElement) => [target.click(), target.click()]

test('in Norwegian and without network a suggested workout is changed, survives a kill, is saved and started', async () => {
  const { common, drill, session } = noMessages
  const { page, account } = await openAsLifter({ device: { ...smallPhone, ...norwegianWithApp } })
  await goOffline(page)
  await pushRoute(page, '/training/templates/new/5')
  await heading(page, session.templateWizardChooseType).waitFor()
  await expectGoodPage(page)
  await button(page, new RegExp(`^${session.templateKindPush}`)).click()
  await button(page, common.next).click()
  await heading(page, session.trainingLocationsStepTitle).and(page.locator(':focus')).waitFor()
  await button(page, common.next).click()
  await button(page, /^45 min/).click()
  await expectGoodPage(page)
  await button(page, common.next).click()

  await page.getByRole('switch').nth(1).click()
  await page.getByRole('switch').nth(2).click()
  await expectGoodPage(page)
  await button(page, session.chooseAnotherExercise).first().click()
  await button(page, 'OK').click()
  await page.goBack()
  await button(page, new RegExp(`^${common.info}: `))
    .first()
    .click()
  await page.waitForURL(/info/)
  expect(await button(page, drill.changeExercise).count()).toBe(0)
  await page.goBack()
  await button(page, session.chooseAnotherExercise).first().click()
  await button(page, /^Armhevinger/).click()
  await button(page, drill.selectExerciseAction).first().click()
  await button(page, session.addExerciseToTemplate).click()
  await button(page, 'OK').click()
  await button(page, /^Knebøy/).click()
  await button(page, drill.selectExerciseAction).first().click()
  await button(page, `${drill.addExercises} (1)`).last().click()
  await button(page, /^Fjern Knebøy/).waitFor()
  await button(page, common.next).click()
  await heading(page, session.templateWizardSuggestionsTitle).waitFor()
  await expectGoodPage(page)
  const cards = (shown: Page) => shown.locator('main article .ui-row-title').allTextContents()
  const chosen = await cards(page)
  expect(chosen.slice(0, 2)).toEqual(['Knebøy', 'Armhevinger'])

  const restarted = await page.context().newPage()
  await page.close()
  await restarted.goto('/training/templates/new/5')
  await heading(restarted, session.templateWizardSuggestionsTitle).waitFor()
  await expect.poll(() => cards(restarted)).toEqual(chosen)
  await button(restarted, common.next).click()
  const name = await restarted.getByLabel(session.templateName).inputValue()
  expect(name).toMatch(/^Push \(\d+ min\)$/)
  await expectGoodPage(restarted)
  await button(restarted, session.saveAsTemplate).evaluate(pressTwice)
  await waitForTrainingHome(restarted)

  await button(restarted, session.startNewSession).click()
  const sheetButton = (label: string) => restarted.getByRole('dialog').getByRole('button', { name: label })
  await sheetButton('My gym').click()
  await sheetButton(name).click()
  await button(restarted, session.startPreviewStart).click()
  await button(restarted, /^Armhevinger/).waitFor()

  await goOnline(restarted)
  await expect.poll(async () => (await savedWorkouts(account))?.templates.length).toBe(1)
})

test('a finished workout is saved, and comes back with the loads and times that were done', async () => {
  const sets = [
    { drillId: 9_001_000_802, load: null, assistanceLoad: kg(20) },
    { drillId: 9_001_000_803, load: null, addonLoad: kg(10) },
    { drillId: dumbbellBench, load: kg(44), dumbbellCount: 2 },
    { drillId: 9_001_008_801, load: null, repetitions: null, rir: null, second: 45 },
  ]
  const gym = { ...presetLocation('full_gym'), id: 'default', name: 'My gym' }
  const { setups, ...loads } = gym.equipmentLoadSettings
  const help = { equipmentKey: 'assisted_machine', kind: 'selectable_values' as const, values: [kg(15), kg(20)] }
  const equipmentLoadSettings = { ...loads, setups: [...setups, { ...help, id: 'help', revision: 1, label: null }] }
  const { page } = await openAsLifter({
    profile: { equipmentProfiles: [{ ...gym, equipmentLoadSettings }] },
    prepare: (account) => addWorkout(account, { dayId: 'done', hoursAgo: 30, sets }),
  })
  await pushRoute(page, '/training/summary/done')
  await button(page, 'Add to saved workouts').click()
  await heading(page, 'Where are you training?').waitFor()
  for (const title of ['Choose exercises', 'Review this workout', 'What should the workout be called?']) {
    await button(page, 'Next').click()
    await heading(page, title).waitFor()
    await expectGoodPage(page)
  }
  await page.getByLabel('Workout name').fill('Monday')
  await button(page, 'Save workout').click()
  await waitForTrainingHome(page)

  await button(page, 'Start new workout').click()
  const inSheet = (name: string) => page.getByRole('dialog').getByRole('button', { name })
  await inSheet('My gym').click()
  await inSheet('Monday').click()
  await button(page, 'Start workout').click()
  await page.waitForURL(/\/training\/day\//)
  for (const target of ['BW −20 kg', 'BW +10 kg', '2×22 kg', '0:45']) await page.getByText(target).first().waitFor()
})
