/*
 * Assembles the auth store from its parts, which share one session object holding the state, the
 * running requests and the basic changes. Restoring builds on exchanging and ending, and starting
 * builds on them all, so the order of creation matters. The store itself adds the two ways of
 * signing out.
 */
import { defineStore } from 'pinia'
import { computed, onScopeDispose } from 'vue'
import { setCredentialRefresher } from '@/services/api/network-credential'
import { redactedError } from '@/services/errors/describe-error'
import { createAuthSession } from './auth-session'
import { createSessionEnd } from './session-end'
import { createSessionExchange } from './session-exchange'
import { createSessionRestore } from './session-restore'
import { createSessionStart } from './session-start'
import { signOutFirebase } from './sign-in'
import { suppressDevAutoLogin } from './stored-credential'

/** Holds, exchanges, refreshes and clears the credential that every backend call carries. */
export const useAuthStore = defineStore('auth', () => {
  // `restore` is assigned further down; the arrow function reads it only when the timer fires.
  const session = createAuthSession((): void => void restore.refreshCredential())
  const exchange = createSessionExchange(session)
  const endSession = createSessionEnd(session)
  const restore = createSessionRestore(session, exchange, endSession)
  const start = createSessionStart(session, exchange, restore, { signOut, endSession })
  const { state, actions } = session

  setCredentialRefresher(restore.refreshCredential)
  onScopeDispose(actions.stopAutoRefresh)

  async function signOut(): Promise<void> {
    // Both flags are set before the wait, so that `isSignedOut` holds throughout it.
    state.signingOut.value = true
    state.explicitlySignedOut.value = true
    state.hasSignedIn.value = false
    actions.invalidateAuthRequests()
    actions.stopAutoRefresh()
    suppressDevAutoLogin()
    try {
      await signOutFirebase()
    } catch (error) {
      // A provider failure is only logged, so the credential is still cleared below.
      console.warn('[authStore] Firebase sign-out failed:', redactedError(error))
    }
    // Raises the generation again, which also drops work begun during the wait.
    actions.clearCredential()
    state.signingOut.value = false
  }

  /** Signs out on this page only. The provider goes on knowing the user, who may be let in after all. */
  function holdBack(): void {
    state.explicitlySignedOut.value = true
    actions.clearCredential()
  }

  const isAuthenticated = computed(() => state.credential.value !== '')

  const signOuts = { signOut, holdBack, suppressDevAutoLogin }
  return { ...state, isAuthenticated, ...actions, ...exchange, ...restore, ...start, ...signOuts }
})
