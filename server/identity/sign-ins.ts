import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { findIdentity, type Identity } from './identities'
import { type IdentityService, refuse } from './identity-service'
import { fingerprintOf, randomText } from './secrets'
import { idTokenLifetimeSeconds } from './tokens'

/** A device stays signed in until it has been silent for this long. */
const refreshTokenLifetimeMs = 365 * millisecondsPerDay
const expiresIn = String(idTokenLifetimeSeconds)

export function startSignIn({ db, tokens, clock }: IdentityService, identity: Identity) {
  const now = clock()
  const refreshToken = randomText(32)
  db.transaction(() => {
    db.run('delete from refresh_tokens where identity_id = ? and expires_at <= ?', identity.id, now)
    db.run(
      'insert into refresh_tokens values (?, ?, ?, ?)',
      fingerprintOf(refreshToken),
      identity.id,
      now,
      now + refreshTokenLifetimeMs,
    )
  })
  const idToken = tokens.issueIdToken(identity, now)
  return { localId: identity.id, email: identity.email, idToken, refreshToken, expiresIn }
}

export function renewSignIn({ db, tokens, clock }: IdentityService, refreshToken: string) {
  const now = clock()
  const tokenHash = fingerprintOf(refreshToken)
  const signIn = db.one<{ identityId: string; signedInAt: number }>(
    `select identity_id as identityId, signed_in_at as signedInAt from refresh_tokens
     where token_hash = ? and expires_at > ?`,
    tokenHash,
    now,
  )
  const identity = signIn && findIdentity(db, signIn.identityId)
  // Of all codes, this one makes the web client forget its user.
  if (!identity) refuse('TOKEN_EXPIRED')
  // Never earlier: until the network sets it, this machine's clock may be years behind.
  db.run(
    'update refresh_tokens set expires_at = max(expires_at, ?) where token_hash = ?',
    now + refreshTokenLifetimeMs,
    tokenHash,
  )
  const idToken = tokens.issueIdToken(identity, signIn.signedInAt)
  return { access_token: idToken, id_token: idToken, refresh_token: refreshToken, expires_in: expiresIn }
}
