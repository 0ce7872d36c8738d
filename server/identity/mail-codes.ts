import { millisecondsPerDay, millisecondsPerHour } from '@/domain/basics/calendar-dates'
import { findIdentity, type Identity, markEmailVerified, replacePassword } from './identities'
import { type IdentityService, refuse } from './identity-service'
import type { MailPurpose } from './mailbox'
import { hashNewPassword } from './password-rules'
import { fingerprintOf, randomText } from './secrets'

export const mailLinkPath = '/emulator/action'

const links: Record<MailPurpose, { mode: string; lifetimeMs: number }> = {
  VERIFY_EMAIL: { mode: 'verifyEmail', lifetimeMs: 3 * millisecondsPerDay },
  PASSWORD_RESET: { mode: 'resetPassword', lifetimeMs: millisecondsPerHour },
}

const mailsPerHour = 5

/** True when the links of the last hour, which all still work, must do. */
export function hasEnoughMails({ db, clock }: IdentityService, { id }: Identity, purpose: MailPurpose): boolean {
  const row = db.one<{ count: number }>(
    'select count(*) as count from mail_codes where identity_id = ? and purpose = ? and expires_at > ?',
    id,
    purpose,
    clock() + links[purpose].lifetimeMs - millisecondsPerHour,
  )
  return (row?.count ?? 0) >= mailsPerHour
}

export function mailCode(service: IdentityService, identity: Identity, purpose: MailPurpose, origin: string): void {
  const { db, mailbox, clock } = service
  const { mode, lifetimeMs } = links[purpose]
  const email = identity.email ?? refuse('MISSING_EMAIL')
  const oobCode = randomText(32)
  db.transaction(() => {
    db.run('delete from mail_codes where identity_id = ? and expires_at <= ?', identity.id, clock())
    db.run(
      'insert into mail_codes values (?, ?, ?, ?)',
      fingerprintOf(oobCode),
      identity.id,
      purpose,
      clock() + lifetimeMs,
    )
  })
  const oobLink = `${origin}${mailLinkPath}?${new URLSearchParams({ mode, oobCode })}`
  mailbox.deliver({ requestType: purpose, email, oobCode, oobLink })
}

/** Whom the code was mailed to. Asking does not use it up. */
export function holderOfCode({ db, clock }: IdentityService, code: string, purpose: MailPurpose): Identity {
  const row = db.one<{ identityId: string }>(
    'select identity_id as identityId from mail_codes where code_hash = ? and purpose = ? and expires_at > ?',
    fingerprintOf(code),
    purpose,
    clock(),
  )
  return (row && findIdentity(db, row.identityId)) ?? refuse('INVALID_OOB_CODE')
}

/** The link works again until it expires: whoever opens it twice is told the same. */
export function verifyEmailWithCode(service: IdentityService, code: string): Identity {
  const identity = holderOfCode(service, code, 'VERIFY_EMAIL')
  markEmailVerified(service.db, identity.id)
  return identity
}

export async function resetPasswordWithCode(service: IdentityService, code: string, password: string) {
  const { db, guessLimit } = service
  const passwordHash = await hashNewPassword(password)
  return db.transaction(() => {
    const identity = holderOfCode(service, code, 'PASSWORD_RESET')
    replacePassword(db, identity.id, passwordHash)
    // The link reached its reader, which proves the address as well.
    markEmailVerified(db, identity.id)
    guessLimit.forgetAll(identity.id)
    return identity
  })
}
