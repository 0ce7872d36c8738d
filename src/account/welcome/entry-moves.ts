import { signOutFirebase } from '@/services/auth/sign-in'
import { redactedError } from '@/services/errors/describe-error'
import type { WelcomeEntryIntent } from './entry-intent'
import { clearedMessages, clearedPasswords, type EntryState, initialEntryState, welcomeBackTarget } from './entry-state'

/** The ways from one panel of the account entry to another. None is taken while a request runs. */
export function createEntryMoves(state: EntryState) {
  function move(changes: Partial<EntryState>) {
    if (!state.busy) Object.assign(state, clearedMessages, changes)
  }

  function enter(intent: WelcomeEntryIntent) {
    if (state.screen !== 'welcome') return
    move({ intent, screen: 'account', emailAuthView: 'chooser', ageGatePassed: false, isUnderAge: false })
  }

  function confirmAge() {
    if (!state.isUnderAge) move({ ageGatePassed: true })
  }

  function declareUnderAge() {
    if (!state.ageGatePassed) move({ isUnderAge: true })
  }

  function chooseEmail() {
    if (!state.ageGatePassed) return
    move({ emailAuthView: 'form', mode: state.intent === 'start' ? 'create' : 'signIn', ...clearedPasswords })
  }

  function switchMode() {
    const creates = state.mode === 'signIn'
    move({ mode: creates ? 'create' : 'signIn', intent: creates ? 'start' : 'login', ...clearedPasswords })
  }

  /** An unverified account stays signed in with the provider only for as long as its panel shows. */
  async function clearPendingIdentity() {
    state.busy = true
    await signOutFirebase().catch((error: unknown) => {
      console.warn('[WelcomeStep] Failed to clear pending email identity:', redactedError(error))
    })
    Object.assign(state, { busy: false, pendingEmail: '' })
  }

  async function goBack() {
    if (state.busy) return
    move({ isUnderAge: false })
    const { screen, emailAuthView, clearPendingEmailIdentity, resetAgeGate } = welcomeBackTarget(state)
    if (clearPendingEmailIdentity) await clearPendingIdentity()
    move({ screen, emailAuthView, ageGatePassed: state.ageGatePassed && !resetAgeGate, ...clearedPasswords })
  }

  async function close() {
    if (state.busy) return
    if (state.emailAuthView === 'verify') await clearPendingIdentity()
    move({ ...initialEntryState(null), googleAttempt: state.googleAttempt + 1 })
  }

  /** For when the screen goes: a sign-in that is still under way must not complete. */
  function abandon() {
    state.googleAttempt++
    state.ageGatePassed = false
  }

  return { enter, confirmAge, declareUnderAge, chooseEmail, switchMode, goBack, close, abandon }
}
