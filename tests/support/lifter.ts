import { randomUUID } from 'node:crypto'
import type { Pinia } from 'pinia'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { bodyMetricKeys } from '@/domain/health/body-metric'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { WeightUnit } from '@/domain/units/load-value'
import { buildSettings } from '@/services/build-settings'
import { type Preset, presetLocation } from '../../server/history/preset-location'
import {
  type Account,
  accountOf,
  callBackend,
  createAccount,
  followVerificationMail,
  newEmail,
  password,
  renewIdToken,
} from './accounts'
import { openPhone, type PhoneOptions } from './phone'

export interface LifterOptions {
  /** One that is not onboarded yet; a new one unless given. */
  account?: Account
  /** The first training location; "full_gym" unless given. */
  preset?: Preset
  unit?: WeightUnit
  /** Laid over the profile: an intermediate male lifter of 80 kg. */
  profile?: Partial<UserProfilePayload>
  /** Runs before the phone opens, to put history or plans on the backend. */
  prepare?: (account: Account) => Promise<unknown>
  /** `smallPhone`, `desktop`, a locale, `hasApp` and the like. */
  device?: PhoneOptions
}

export interface Lifter {
  page: Page
  account: Account
}

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
/** Also presses a button that comes up locked while something is being stored, but not before it can take the press. */
export const pressEnter = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true, disabled: false }).press('Enter')
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true })

/** Resolves when the tabs show at "/training", in any language, and the device holds the profile. */
export async function waitForTrainingHome(page: Page): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { pressed: true }).first().waitFor()
  const isHome = () => location.pathname === '/training' && localStorage.getItem('korvu-onboarding-completed') !== null
  // To wait in the page itself, the driver would load its whole library there a second time.
  await expect.poll(() => page.evaluate(isHome)).toBe(true)
}

/** Resolves when the phone has downloaded the account's whole history. The measurements come last. */
export async function untilHistoryIsDownloaded(page: Page): Promise<void> {
  const countCompleteMetrics = () => {
    type Root = Element & { __vue_app__?: { config: { globalProperties: { $pinia: Pinia } } } }
    const app = document.querySelector<Root>('#app')?.__vue_app__
    return app?.config.globalProperties.$pinia.state.value.bodyMetrics?.completeHistoryMetricKeys.length
  }
  await expect.poll(() => page.evaluate(countCompleteMetrics), { interval: 250 }).toBe(bodyMetricKeys.length)
}

function firstProfile({ preset = 'full_gym', unit = 'kg', profile }: LifterOptions): UserProfilePayload {
  const first = {
    ...presetLocation(preset, unit),
    id: 'default',
    name: preset === 'no_equipment' ? 'Bodyweight only' : 'My gym',
  }
  const second = { ...presetLocation('no_equipment', unit), id: 'bodyweight', name: 'Bodyweight only' }
  return {
    bodyVariant: 'male',
    birthYear: null,
    ownWeight: { value: 80, unit: 'kg' },
    preferredWeightUnit: unit,
    weightDisplayMode: 'per_item',
    experienceLevel: 'intermediate',
    equipmentProfiles: preset === 'no_equipment' ? [first] : [first, second],
    defaultEquipmentProfileId: first.id,
    timeZone: 'Europe/Oslo',
    clientMutationId: randomUUID(),
    ...profile,
  }
}

/**
 * What a sign-in leaves in local storage: the provider's user, the record of the age gate, and whose diary the device holds.
 * Without the last, each journey would fetch and draw the landing before its start.
 */
async function signedInStorage({ email, userId, refreshToken }: Account): Promise<Record<string, string>> {
  const now = new Date().toISOString()
  const records = {
    [`firebase:authUser:${buildSettings.identityProvider.apiKey}:[DEFAULT]`]: {
      uid: userId,
      email,
      emailVerified: true,
      isAnonymous: false,
      stsTokenManager: {
        accessToken: await renewIdToken(refreshToken),
        refreshToken,
        expirationTime: Date.now() + 3_000_000,
      },
    },
    [`tovrik-account-entry-verified-v1:${userId}`]: {
      minimumAge: 16,
      ageVerifiedAt: now,
      disclosureVersion: '2026-09-19',
      disclosureAcknowledgedAt: now,
    },
  }
  return {
    ...Object.fromEntries(Object.entries(records).map(([key, value]) => [key, JSON.stringify(value)])),
    'tovrik-provider-user': userId,
    'korvu-cache-uid': userId,
  }
}

/** A phone that is signed in to the account and has just opened "/training"; it waits for nothing. */
export async function openSignedIn(account: Account, device: PhoneOptions = {}): Promise<Page> {
  const localStorage = { ...(await signedInStorage(account)), ...device.localStorage }
  return openPhone('/training', { ...device, localStorage })
}

/** One more phone of an onboarded account, standing on the training home. */
async function openAnotherPhone(account: Account, device: PhoneOptions = {}): Promise<Page> {
  const page = await openSignedIn(account, device)
  await waitForTrainingHome(page)
  if (device.hasApp) await untilHistoryIsDownloaded(page)
  return page
}

/** A new, onboarded account on a phone of its own that stands on the training home. No screen is passed on the way. */
export async function openAsLifter(options: LifterOptions = {}): Promise<Lifter> {
  const account = options.account ?? (await createAccount())
  await callBackend(account, 'POST', '/save_user_profile', firstProfile(options))
  await options.prepare?.(account)
  return { page: await openAnotherPhone(account, options.device), account }
}

/** In a browser the landing has a waiting list in the place of its "Get started", so a newcomer opens this. */
export const signUpAddress = '/training?entry=start'

export const signInLink = (page: Page) => page.getByRole('link', { name: 'Sign in', exact: true })

/** Where everybody stands who is signed out. */
export const waitForLanding = (page: Page) => signInLink(page).waitFor()

/** From the age gate on. */
export async function openEmailForm(page: Page): Promise<void> {
  await button(page, 'I am 16 or older').click()
  await button(page, 'Continue with email').click()
}

/** From the landing on. */
export async function openSignInForm(page: Page): Promise<void> {
  await signInLink(page).click()
  await openEmailForm(page)
}

/** As a lifter does whose changes have all been sent. */
export async function logOut(page: Page): Promise<void> {
  await button(page, 'Profile image').click()
  await button(page, /^Account/).click()
  await button(page, 'Sign out').click()
  await waitForLanding(page)
}

/** Types into the field that has the number pad open, key by key. */
export async function tapDigits(page: Page, digits: string): Promise<void> {
  for (const digit of digits) await button(page, digit).click()
}

async function nextFrom(page: Page, question: string): Promise<void> {
  await heading(page, question).waitFor()
  await button(page, 'Next').click()
}

/** On a phone, from the first step to the last, where "Get started" is left to the caller. Answers as `openAsLifter`. */
export async function answerOnboarding(page: Page): Promise<void> {
  await button(page, 'Start setup').click()
  await button(page, /Intermediate/).click()
  await button(page, 'Full gym').click()
  await nextFrom(page, 'Name your training location')
  await nextFrom(page, 'Which weight unit do you prefer?')
  await button(page, /Male figure/).click()
  await button(page, /^Body weight/).click()
  await tapDigits(page, '80')
  await button(page, 'Next').click()
  await heading(page, /Your basic setup is ready/).waitFor()
}

/** The way of a real newcomer on a phone: sign-up, verification mail, onboarding, training home. */
export async function signUpThroughScreens(device: PhoneOptions = {}): Promise<Lifter> {
  const email = newEmail()
  const page = await openPhone(signUpAddress, device)
  await openEmailForm(page)
  await page.getByLabel('Email address').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.getByLabel('Repeat password').fill(password)
  await button(page, 'Create account').click()
  await page.getByText('The verification email has been sent.').waitFor()
  await followVerificationMail(email)
  await button(page, 'I have verified my email').click()
  await answerOnboarding(page)
  await button(page, 'Get started').click()
  await waitForTrainingHome(page)
  return { page, account: await accountOf(email) }
}
