import { createHmac } from 'node:crypto'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import type { Database } from '../database/database'
import { findIdentity, type Identity, isDeletedAccount } from './identities'
import { isSameSecret, randomText } from './secrets'

export const idTokenLifetimeSeconds = 3600
/** After this the app meets a 401 and gets a new one by itself. */
const sessionLifetimeSeconds = (30 * millisecondsPerDay) / 1000
/** How young an ID token must be for what can't be undone. */
const freshTokenSeconds = 300
const projectId = 'tovrik-local'

interface Claims {
  uid: string
  stamp: string
  iat: number
  exp: number
}

/** The readers give the token's holder, or null when it is forged, expired, of the other kind or was ended. */
export interface Tokens {
  issueIdToken(identity: Identity, signedInAtMs: number): string
  readIdToken(token: string | null | undefined, options?: { mustBeFresh: boolean }): Identity | null
  issueSessionToken(identity: Identity, lifetimeSeconds?: number): string
  readSessionToken(token: string | null): Identity | null
  /** Whether this was a token of either kind, expired or not, of an account that its lifter has deleted. */
  isOfDeletedAccount(token: string | null): boolean
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
const toSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000)

/** Both kinds are head, claims and signature; the signature covers the head, so neither passes for the other. */
const idTokenForm = { head: encode({ alg: 'HS256', typ: 'JWT' }), separator: '.' }
const sessionTokenForm = { head: 'sts1', separator: '~' }
type TokenForm = typeof idTokenForm

function signingSecret(db: Database): string {
  db.run("insert or ignore into secrets values ('tokens', ?)", randomText(32))
  const row = db.one<{ value: string }>("select value from secrets where name = 'tokens'")
  if (!row) throw new Error('The signing secret could not be stored')
  return row.value
}

function providerClaims(identity: Identity, signedInAtMs: number): object {
  return {
    iss: projectId,
    aud: projectId,
    sub: identity.id,
    user_id: identity.id,
    auth_time: toSeconds(signedInAtMs),
    email: identity.email,
    email_verified: identity.emailVerified,
    firebase: { sign_in_provider: identity.provider },
  }
}

export function createTokens(db: Database, clock: () => number): Tokens {
  const secret = signingSecret(db)

  function signed({ head, separator }: TokenForm, body: string): string {
    const text = head + separator + body
    return text + separator + createHmac('sha256', secret).update(text).digest('base64url')
  }

  function issue(form: TokenForm, identity: Identity, lifetimeSeconds: number, moreClaims = {}): string {
    const iat = toSeconds(clock())
    const claims: Claims = { uid: identity.id, stamp: identity.tokenStamp, iat, exp: iat + lifetimeSeconds }
    return signed(form, encode({ ...claims, ...moreClaims }))
  }

  function claimsOf(form: TokenForm, token: string | null | undefined): Claims | null {
    const body = token?.split(form.separator)[1]
    if (!body || !isSameSecret(token, signed(form, body))) return null
    return JSON.parse(Buffer.from(body, 'base64url').toString())
  }

  function read(form: TokenForm, token: string | null | undefined, maxAgeSeconds = Infinity): Identity | null {
    const claims = claimsOf(form, token)
    const now = toSeconds(clock())
    if (!claims || now >= claims.exp || now - claims.iat > maxAgeSeconds) return null
    const identity = findIdentity(db, claims.uid)
    return identity?.tokenStamp === claims.stamp ? identity : null
  }

  return {
    issueIdToken: (identity, signedInAtMs) =>
      issue(idTokenForm, identity, idTokenLifetimeSeconds, providerClaims(identity, signedInAtMs)),
    readIdToken: (token, options) => read(idTokenForm, token, options?.mustBeFresh ? freshTokenSeconds : undefined),
    issueSessionToken: (identity, lifetimeSeconds = sessionLifetimeSeconds) =>
      issue(sessionTokenForm, identity, lifetimeSeconds),
    readSessionToken: (token) => read(sessionTokenForm, token),
    isOfDeletedAccount(token) {
      const claims = claimsOf(sessionTokenForm, token) ?? claimsOf(idTokenForm, token)
      return claims !== null && isDeletedAccount(db, claims.uid)
    },
  }
}
