import type { Translate } from '@/locales/message-types'
import { legalRecord } from '@/services/auth/legal-record'
import type { SignInEnd } from '@/services/auth/sign-in-end'
import type { CredentialsForm } from './credentials-form'
import type { WelcomeEntryIntent } from './entry-intent'
import type { SignInErrorKind } from './sign-in-errors'

type EntryInfoMessage =
  | 'login.verificationSent'
  | 'login.verificationSentAgain'
  | 'login.verificationRequired'
  | 'login.passwordResetSent'
  | 'login.signInEnded'
  | 'login.accountDeleted'

export interface WelcomePlace {
  screen: 'welcome' | 'account'
  emailAuthView: 'chooser' | 'form' | 'verify'
  ageGatePassed: boolean
}

/** Messages are kept by name, not as text, so that they follow a change of language. */
export interface EntryState extends WelcomePlace, CredentialsForm {
  intent: WelcomeEntryIntent
  isUnderAge: boolean
  busy: boolean
  error: SignInErrorKind | null
  info: EntryInfoMessage | null
  /** The address that waits to be verified. */
  pendingEmail: string
  /** Counts up when a Google sign-in starts or is abandoned; an attempt that no longer has the count is ignored. */
  googleAttempt: number
}

export const clearedMessages = { error: null, info: null } as const
export const clearedPasswords = { password: '', passwordConfirmation: '' } as const

export function initialEntryState(intent: WelcomeEntryIntent | null): EntryState {
  return {
    screen: intent ? 'account' : 'welcome',
    intent: intent ?? 'start',
    emailAuthView: 'chooser',
    mode: 'signIn',
    ageGatePassed: false,
    isUnderAge: false,
    busy: false,
    email: '',
    pendingEmail: '',
    googleAttempt: 0,
    ...clearedMessages,
    ...clearedPasswords,
  }
}

/** The entry opens by itself for a lifter whose sign-in has ended without their doing, and tells why they are here. */
const greetings: Record<SignInEnd, Pick<EntryState, 'intent' | 'info'>> = {
  ended: { intent: 'login', info: 'login.signInEnded' },
  accountDeleted: { intent: 'start', info: 'login.accountDeleted' },
}

export function firstEntryState(intent: WelcomeEntryIntent | null, signInEnd: SignInEnd | null): EntryState {
  if (!signInEnd) return initialEntryState(intent)
  const greeting = greetings[signInEnd]
  return { ...initialEntryState(intent ?? greeting.intent), info: greeting.info }
}

export interface WelcomeBackTarget extends Omit<WelcomePlace, 'ageGatePassed'> {
  clearPendingEmailIdentity: boolean
  resetAgeGate: boolean
}

/** Back goes from a form to the chooser, from there to the age gate, and from there to the landing. */
export function welcomeBackTarget({ screen, emailAuthView, ageGatePassed }: WelcomePlace): WelcomeBackTarget {
  const isInEmailFlow = screen === 'account' && emailAuthView !== 'chooser'
  return {
    screen: isInEmailFlow || ageGatePassed ? screen : 'welcome',
    emailAuthView: 'chooser',
    clearPendingEmailIdentity: isInEmailFlow && emailAuthView === 'verify',
    resetAgeGate: !isInEmailFlow,
  }
}

export type EntryPanel = 'underAge' | 'ageGate' | WelcomePlace['emailAuthView']

export function entryPanelOf(state: EntryState): EntryPanel {
  if (state.isUnderAge) return 'underAge'
  return state.ageGatePassed ? state.emailAuthView : 'ageGate'
}

export function entryHeadingOf(state: EntryState, translate: Translate): { title: string; description?: string } {
  const age = { minimumAge: legalRecord.minimumAge }
  switch (entryPanelOf(state)) {
    case 'underAge':
      return { title: translate('login.ageGateUnder', age), description: translate('login.ageGateUnderage', age) }
    case 'ageGate':
      return { title: translate('login.ageGateTitle'), description: translate('login.ageGateUnderage', age) }
    case 'verify':
      return {
        title: translate('login.verifyEmailTitle'),
        description: translate('login.verifyEmailSubtitle', { email: state.pendingEmail }),
      }
    case 'form':
      return { title: translate(state.mode === 'create' ? 'login.createAccountTab' : 'login.signInTab') }
    case 'chooser':
      return { title: translate('login.accountEntryTitle') }
  }
}
