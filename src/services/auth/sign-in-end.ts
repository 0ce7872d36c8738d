import { readDeviceSetting, writeDeviceSetting } from '../cache/device-settings'
import { cacheOwnerStorageKey } from '../cache/local-cache'

export type SignInEnd = 'ended' | 'accountDeleted'

/** The name makes it part of the account's data on this device, with which it goes. */
const accountDeletedKey = 'korvu-account-deleted'

/** Of a user without a diary here there is nothing to remember. */
export function noteSignInEnd(uid: string, end: SignInEnd): void {
  if (readDeviceSetting(cacheOwnerStorageKey) !== uid) return
  writeDeviceSetting(accountDeletedKey, end === 'accountDeleted' ? '1' : null)
}

/** Why nobody is signed in where a diary lies on the device. Null without one: a sign-out takes it along. */
export function lastSignInEnd(): SignInEnd | null {
  if (readDeviceSetting(cacheOwnerStorageKey) === null) return null
  return readDeviceSetting(accountDeletedKey) === '1' ? 'accountDeleted' : 'ended'
}
