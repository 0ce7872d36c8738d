import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { flattenMessages } from '@/locales/message-format'
import type { MessageKey } from '@/locales/message-types'
import { localeMessageRegistry } from '@/locales/registry'
import { bench, dayPayload } from '../backend/training.fixture'
import { scrollsSideways } from '../support/accessibility'
import { type Account, callBackend, createAccount, seedAccount } from '../support/accounts'
import { cutLabels } from '../support/cut-labels'
import { button, openSignedIn, waitForTrainingHome } from '../support/lifter'
import { endVisit, openPhone, smallPhone } from '../support/phone'
import { pushRoute } from '../support/push-route'
import { minutesAgo, workoutId, workoutPath } from '../support/workout'

/** Each with a text that it shows once its content is there. */
const mainPages: readonly (readonly [path: string, text: MessageKey])[] = [
  ['/training/all', 'day.notStarted'],
  ['/training/stats', 'stats.recordsTitle'],
  ['/training/muscle-load', 'hypertrophy.muscleLoad14dTitle'],
  ['/training/recovery', 'hypertrophy.recoveryHelpStatusTitle'],
  ['/training/records', 'records.bestRecordsTitle'],
  [workoutPath, 'day.changeExercises'],
  [`${workoutPath}/drill/${bench}/log`, 'drill.workSetTargetLabel'],
  // The newest follows a program, and so has the most figures.
  ['/training/summary/seeded_day_16', 'day.summary.totalVolumeLabel'],
  ['/training/day/seeded_day_3', 'day.summary.totalVolumeLabel'],
  ['/training/drill/select', 'muscleGroups.chest'],
  ['/training/exercise-guide', 'drill.guideExploreMuscles'],
  ['/training/equipment', 'drill.trainingLocationNew'],
  ['/training/program/list', 'session.newProgramShort'],
  ['/training/program/new/1', 'session.programDaysPerWeekLabel'],
  ['/training/templates/new/1', 'session.templateWizardCustomTitle'],
  ['/training/profile', 'profileSnapshot.groups.app'],
]

/** Those with the longest words, and the app's first. */
const languages = ['no', 'de', 'fi', 'nl', 'pl'] as const

let account: Account

beforeAll(async () => {
  account = await createAccount()
  await seedAccount(account)
  const today = { ...minutesAgo(5), dayId: workoutId, pendingDrillIds: [bench] }
  await callBackend(account, 'POST', '/add_day', dayPayload(9, today))
})

test.each(languages)('a small phone set to %s shows every label whole', async (language) => {
  const texts = flattenMessages((await localeMessageRegistry[language]?.()) ?? {})
  const textOf = (key: MessageKey) => texts.get(key) ?? key
  const device = { ...smallPhone, locale: language }

  async function expectWholeLabels(page: Page, text: MessageKey) {
    await page.getByText(textOf(text)).filter({ visible: true }).first().waitFor()
    const place = new URL(page.url()).pathname
    expect.soft(await scrollsSideways(page), `${place} scrolls sideways`).toBe(false)
    expect.soft(await cutLabels(page, { wholeWords: true }), `${place} cuts labels`).toEqual([])
  }

  const visitor = await openPhone('/', device)
  await expectWholeLabels(visitor, 'login.signInButton')
  await endVisit(visitor)

  const newcomer = await openSignedIn(await createAccount(), device)
  await button(newcomer, textOf('onboarding.welcome.nextButton')).click()
  await expectWholeLabels(newcomer, 'onboarding.experience.intermediate')
  await endVisit(newcomer)

  const page = await openSignedIn(account, device)
  await waitForTrainingHome(page)
  await expectWholeLabels(page, 'status.muscleStatusTitle')
  for (const [path, text] of mainPages) {
    await pushRoute(page, path)
    await expectWholeLabels(page, text)
  }
})
