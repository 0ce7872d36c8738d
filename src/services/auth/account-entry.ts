import {
  finiteOrNull,
  isNonEmptyText,
  isWholeNumber,
  parseJsonOrNull,
  recordOrEmpty,
} from '@/domain/basics/unknown-values'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import { type SessionCredential, uidFromCredential } from './credentials'
import { legalRecord } from './legal-record'

/** That a user confirmed their age and saw the disclosure on this device. It outlives sign-out and deletion. */
interface AccountEntryVerification {
  minimumAge: number
  ageVerifiedAt: string
  disclosureVersion: string
  disclosureAcknowledgedAt: string
}

/** Keeps the user signed in for this visit when local storage refuses. */
const entriesInMemory = new Map<string, unknown>()

const storageKeyPrefix = 'tovrik-account-entry-verified-v1:'
const storageKeyOf = (uid: string) => storageKeyPrefix + uid

function isUsableRequest(uid: string, minimumAge: number, disclosureVersion: string): boolean {
  return uid !== '' && isWholeNumber(minimumAge) && minimumAge >= 0 && isNonEmptyText(disclosureVersion)
}

function isValidEntry(value: unknown, minimumAge: number, disclosureVersion: string): boolean {
  const entry = recordOrEmpty(value)
  const confirmedAge = finiteOrNull(entry.minimumAge)
  return (
    isWholeNumber(confirmedAge) &&
    confirmedAge >= minimumAge &&
    entry.disclosureVersion === disclosureVersion &&
    [entry.ageVerifiedAt, entry.disclosureAcknowledgedAt].every(
      (time) => typeof time === 'string' && !Number.isNaN(Date.parse(time)),
    )
  )
}

export function recordAccountEntry(
  credential: SessionCredential,
  minimumAge: number,
  disclosureVersion: string,
): boolean {
  const uid = uidFromCredential(credential)
  if (!isUsableRequest(uid, minimumAge, disclosureVersion)) return false
  const now = new Date().toISOString()
  const entry: AccountEntryVerification = {
    minimumAge,
    ageVerifiedAt: now,
    disclosureVersion,
    disclosureAcknowledgedAt: now,
  }
  entriesInMemory.set(uid, entry)
  writeDeviceSetting(storageKeyOf(uid), JSON.stringify(entry))
  return true
}

export function hasAccountEntry(
  uid: string,
  minimumAge = legalRecord.minimumAge,
  disclosureVersion = legalRecord.accountEntryDisclosureVersion,
): boolean {
  if (!isUsableRequest(uid, minimumAge, disclosureVersion)) return false
  if (isValidEntry(entriesInMemory.get(uid), minimumAge, disclosureVersion)) return true
  const stored = parseJsonOrNull(readDeviceSetting(storageKeyOf(uid)))
  if (!isValidEntry(stored, minimumAge, disclosureVersion)) return false
  entriesInMemory.set(uid, stored)
  return true
}

/** No credential is accepted before its user has made the account entry on this device. */
export function passesAccountEntryGate(credential: SessionCredential): boolean {
  return hasAccountEntry(uidFromCredential(credential))
}

/** False on a device where nobody has ever signed in: whomever the identity provider knows there would be refused. */
export function hasAnyAccountEntry(): boolean {
  try {
    return entriesInMemory.size > 0 || Object.keys(localStorage).some((key) => key.startsWith(storageKeyPrefix))
  } catch {
    return false
  }
}
