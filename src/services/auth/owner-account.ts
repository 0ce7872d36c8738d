import { buildSettings } from '@/services/build-settings'

/** Whether the owner's tools are shown. Only the e-mail address decides. */
export function isOwnerAccount(account: { email?: string | null; uid?: string | null }): boolean {
  const email = account.email?.trim().toLowerCase()
  return Boolean(email) && buildSettings.ownerEmails.some((owner) => owner.toLowerCase() === email)
}
