import { buildSettings } from '@/services/build-settings'

/** Whether the owner's tools are shown. The e-mail address decides, and with `allowOwnerUid` the user id may too. */
export function isOwnerAccount(
  account: { email?: string | null; uid?: string | null },
  { allowOwnerUid = false } = {},
): boolean {
  const email = account.email?.trim().toLowerCase()
  const uid = account.uid?.trim()
  if (allowOwnerUid && uid && buildSettings.ownerUserIds.includes(uid)) return true
  return Boolean(email) && buildSettings.ownerEmails.some((owner) => owner.toLowerCase() === email)
}
