import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import { captureClientError } from '@/services/errors/capture-client-error'
import { passesAccountEntryGate } from './account-entry'
import { isLocalIdentity, type SessionCredential } from './credentials'

/** In session storage. A copy in local storage is left over from earlier builds and only ever deleted. */
const credentialStorageKey = 'fendal_auth'
const devLoginSuppressedKey = 'fendal_dev_auto_login_suppressed'

interface StoredAuthCredential {
  credential: SessionCredential
  timestamp: number
}

export function loadStoredCredential(): SessionCredential {
  try {
    localStorage.removeItem(credentialStorageKey)
    const { credential } = recordOrEmpty(JSON.parse(sessionStorage.getItem(credentialStorageKey) ?? '{}'))
    if (typeof credential !== 'string' || credential === '') return ''
    if (!isLocalIdentity(credential) && passesAccountEntryGate(credential)) return credential
    sessionStorage.removeItem(credentialStorageKey)
  } catch (error) {
    // The parser's own message quotes the text that it choked on, which is a piece of the credential.
    const failure = error instanceof SyntaxError ? new SyntaxError('The stored credential is not JSON') : error
    captureClientError(failure, { source: 'auth.storage-load', severity: 'warning' })
  }
  return ''
}

export function saveStoredCredential(credential: SessionCredential): void {
  try {
    if (__LOCAL_SIGN_IN__) localStorage.removeItem(devLoginSuppressedKey)
    const stored: StoredAuthCredential = { credential, timestamp: Date.now() }
    if (isLocalIdentity(credential)) sessionStorage.removeItem(credentialStorageKey)
    else sessionStorage.setItem(credentialStorageKey, JSON.stringify(stored))
  } catch (error) {
    captureClientError(error, { source: 'auth.storage-save', severity: 'warning' })
  }
}

export function deleteStoredCredential(): void {
  writeDeviceSetting(credentialStorageKey, null)
  try {
    sessionStorage.removeItem(credentialStorageKey)
  } catch {
    // A storage that can't be reached gives no credential back either.
  }
}

export function suppressDevAutoLogin(): void {
  if (__LOCAL_SIGN_IN__) writeDeviceSetting(devLoginSuppressedKey, '1')
}

export function isDevAutoLoginSuppressed(): boolean {
  return __LOCAL_SIGN_IN__ && readDeviceSetting(devLoginSuppressedKey) === '1'
}
