import { ref, shallowRef } from 'vue'
import { passesAccountEntryGate } from './account-entry'
import { type SessionCredential, uidFromCredential } from './credentials'
import { createSingleFlight } from './single-flight'
import { deleteStoredCredential, loadStoredCredential, saveStoredCredential } from './stored-credential'

export const authClearedEvent = 'auth_cleared'

const refreshIntervalMs = 50 * 60 * 1000

export type CredentialResult = SessionCredential | null

export type AuthSession = ReturnType<typeof createAuthSession>

/** The credential and the immediate changes of it, which the asynchronous parts of the `auth` store build on. */
export function createAuthSession(onRefreshDue: () => void) {
  const state = {
    credential: ref(loadStoredCredential()),
    /** A session exchange is running. */
    refreshing: ref(false),
    refreshIntervalId: shallowRef<ReturnType<typeof setInterval> | null>(null),
    /** An operation that finds another generation after a wait drops its result. */
    authGeneration: ref(0),
    signingOut: ref(false),
    /** Keeps every automatic restore off until the user signs in again. */
    explicitlySignedOut: ref(false),
    /** Through the screens, since the page was loaded. Anyone else was only found in a storage that a crash leaves behind. */
    hasSignedIn: ref(false),
  }
  const flights = {
    initialization: createSingleFlight<void>(),
    exchange: createSingleFlight<CredentialResult>(),
    refresh: createSingleFlight<CredentialResult>(),
    silentRefresh: createSingleFlight<CredentialResult>(),
    ending: createSingleFlight<CredentialResult>(),
  }

  function stopAutoRefresh(): void {
    if (state.refreshIntervalId.value !== null) clearInterval(state.refreshIntervalId.value)
    state.refreshIntervalId.value = null
  }

  function startAutoRefresh(): void {
    stopAutoRefresh()
    state.refreshIntervalId.value = setInterval(onRefreshDue, refreshIntervalMs)
  }

  function dropCredential(): void {
    state.credential.value = ''
    stopAutoRefresh()
    deleteStoredCredential()
  }

  /** Returns the credential now held: null when the value was empty, or refused for a missing account entry. */
  function setCredential(value?: SessionCredential | null): CredentialResult {
    if (value && !passesAccountEntryGate(value)) {
      dropCredential()
      return null
    }
    state.credential.value = value ?? ''
    if (value) state.explicitlySignedOut.value = false
    saveStoredCredential(state.credential.value)
    startAutoRefresh()
    return value || null
  }

  function invalidateAuthRequests(): void {
    state.authGeneration.value += 1
    for (const flight of Object.values(flights)) flight.forget()
    state.refreshing.value = false
  }

  function clearCredential(): null {
    invalidateAuthRequests()
    dropCredential()
    window.dispatchEvent(new Event(authClearedEvent))
    return null
  }

  return {
    state,
    flights,
    actions: { setCredential, clearCredential, invalidateAuthRequests, startAutoRefresh, stopAutoRefresh },
    current: (): CredentialResult => state.credential.value || null,
    isSignedOut: () => state.signingOut.value || state.explicitlySignedOut.value,
    holdsAnotherUser: (uid: string) =>
      state.credential.value !== '' && uidFromCredential(state.credential.value) !== uid,
    /** Call before a wait; the test it gives tells afterwards whether the result must be dropped. */
    watchStaleness() {
      const generation = state.authGeneration.value
      return () => generation !== state.authGeneration.value
    },
  }
}
