import { buildSettings } from '@/services/build-settings'

export interface LegalRecord {
  /** "draft" puts a notice on the legal pages. */
  status: 'approved' | 'draft'
  entityName: string
  privacyEmail: string
  lastUpdated: string
  minimumAge: number
  /** A new version asks every user to confirm their age again. */
  accountEntryDisclosureVersion: string
}

export const legalRecord: Readonly<LegalRecord> = {
  status: 'approved',
  entityName: buildSettings.controllerName,
  privacyEmail: buildSettings.privacyEmail,
  lastUpdated: '2027-01-01',
  minimumAge: 16,
  accountEntryDisclosureVersion: '2026-09-19',
}

export const privacyPolicyUrl = new URL('/privacy', buildSettings.publicWebOrigin || location.origin).href
