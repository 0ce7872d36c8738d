/*
 * These tests run the real auth store against a loopback backend, with the provider-facing sign-in
 * module replaced by an object whose fields each test sets. Every test starts with ada known to
 * the provider and with account entries for ada and bob, because the store refuses a credential
 * whose user has none. A test then changes storage, the provider's fields or the backend's answer,
 * and compares the credential held, the events heard and the requests received. A new Pinia plays
 * a page reload: the store is rebuilt while browser storage stays.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { goOffline, recordEvents, replyJson, serveOnLoopback } from '../api/loopback-backend.fixture'
import { apiGet } from '../api/transport'
import { clearCacheOf } from '../cache/cache-owner'
import { cacheOwnerKey, writeLocalCacheValue } from '../cache/local-cache'
import { hasAccountEntry, recordAccountEntry } from './account-entry'
import { useAuthStore } from './auth-store'
import { uidFromCredential } from './credentials'
import type { IdTokenListener } from './provider/identity-provider'
import { rememberProviderUid } from './provider/remembered-user'
import { lastSignInEnd } from './sign-in-end'

// The provider's web client needs a real browser; the journeys drive it.
const provider = vi.hoisted(() => ({
  idToken: null as string | null,
  lastIdToken: null as string | null,
  listener: (() => {}) as IdTokenListener,
}))
// Vitest moves this call above the imports, so the object it uses has to come from `vi.hoisted`.
// The functions read its fields when called, which lets a test change the provider's answer
// halfway through.
vi.mock('./sign-in', () => ({
  forcedIdToken: async () => provider.idToken,
  firstIdToken: async () => provider.idToken,
  lastIdToken: async () => provider.lastIdToken,
  cachedFirebaseUid: async () => uidFromCredential(provider.idToken) || null,
  redirectSignInToken: async () => null,
  async signOutFirebase() {
    provider.idToken = null
  },
  // Nothing fires by itself: a provider event happens when a test calls `provider.listener`. The
  // newest subscription replaces the one before.
  onIdTokenChange(listener: IdTokenListener) {
    provider.listener = listener
    return () => {}
  },
}))

const encode = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url')
const idTokenOf = (uid: string) => `head.${encode({ sub: uid })}.signature`
/**
 * The uid is read from the middle of exactly three parts split at "~", as an ID token's is from
 * the middle of three split at dots.
 */
const sessionOf = (uid: string) => `sts1~${encode({ uid })}~signature`

const serveSessions = (status = 200) =>
  serveOnLoopback(({ headers }, response) => {
    // The session belongs to whoever the bearer names, so a mixed-up user would show in the
    // result. `slice(7)` cuts off "Bearer ".
    replyJson(response, status, { credential: sessionOf(uidFromCredential(headers.authorization?.slice(7))) })
  })

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  provider.idToken = idTokenOf('ada')
  // A bare uid has none of the credential forms and so counts as its own uid. The age and version
  // equal those in `legalRecord`; an older version would be refused.
  for (const uid of ['ada', 'bob']) recordAccountEntry(uid, 16, '2026-09-19')
})

// In the first row ">>>" and "???" encode to "Pj4-" and "Pz8_", the two characters that must be
// mapped back before `atob`, and "Å" needs UTF-8 decoding. The last three rows give the empty
// text: a malformed escape throws, "sts1~one" has two parts instead of three, and "!" is not
// base64.
test.each([
  [idTokenOf('Åse>>>???'), 'Åse>>>???'],
  [`head.${encode({ user_id: 'ada' })}.`, 'ada'],
  [sessionOf('ada'), 'ada'],
  ['local-user~a%20b', 'a b'],
  ['local-user~%', ''],
  ['sts1~one', ''],
  ['head.!.signature', ''],
])('%s belongs to "%s"', (credential, uid) => {
  expect(uidFromCredential(credential)).toBe(uid)
})

describe('the account-entry gate', () => {
  // The confirmed age may exceed the minimum of 16, but the version must match exactly. A uid for
  // each age keeps a row from finding another's entry in memory.
  test.each([
    [18, '2026-09-19', true],
    [15, '2026-09-19', false],
    [16, '2025-01-01', false],
  ])('a stored entry of age %i and version %s passes: %s', (minimumAge, disclosureVersion, passes) => {
    const [uid, time] = [`user-${minimumAge}`, '2026-10-01T10:00:00Z']
    const entry = { minimumAge, disclosureVersion, ageVerifiedAt: time, disclosureAcknowledgedAt: time }
    localStorage.setItem(`tovrik-account-entry-verified-v1:${uid}`, JSON.stringify(entry))
    expect(hasAccountEntry(uid)).toBe(passes)
  })

  // Ada has an account entry, so the second row is turned down for being a local identity and not
  // for its user.
  test.each([sessionOf('stranger'), 'local-user~ada'])('%s is not restored from storage', (credential) => {
    sessionStorage.setItem('fendal_auth', JSON.stringify({ credential }))
    expect([useAuthStore().credential, sessionStorage.getItem('fendal_auth')]).toEqual(['', null])
  })

  // A refusal only drops the credential; the event comes from `clearCredential`, which
  // `setCredential` does not call.
  test('refuses a stranger without announcing a sign-out', () => {
    const heard = recordEvents('auth_cleared')
    useAuthStore().setCredential(sessionOf('stranger'))
    expect([useAuthStore().credential, heard]).toEqual(['', []])
  })
})

describe('the exchange', () => {
  test('is shared for one user, and its session survives a reload', async () => {
    const received = await serveSessions()
    const auth = useAuthStore()
    await Promise.all([auth.establishSession(idTokenOf('ada')), auth.establishSession(idTokenOf('ada'))])
    setActivePinia(createPinia())
    expect([useAuthStore().credential, received.length, auth.refreshing]).toEqual([sessionOf('ada'), 1, false])
  })

  // Ada's exchange is still waiting when bob's begins, so her late answer must give null and leave
  // bob's session in place.
  test('drops the answer for a former user', async () => {
    await serveSessions()
    const auth = useAuthStore()
    const results = await Promise.all([
      auth.establishSession(idTokenOf('ada')),
      auth.establishSession(idTokenOf('bob')),
    ])
    expect([...results, auth.credential]).toEqual([null, sessionOf('bob'), sessionOf('bob')])
  })

  // A server error leaves the ID token in use, whereas a 401 clears it and announces the sign-out.
  test.each([
    [500, idTokenOf('ada'), []],
    [401, '', ['auth_cleared']],
  ])('answered with %i', async (status, credential, events) => {
    await serveSessions(status)
    const heard = recordEvents('auth_cleared')
    await useAuthStore().establishSession(idTokenOf('ada'))
    expect([useAuthStore().credential, heard]).toEqual([credential, events])
  })
})

describe('restoring', () => {
  test('a start offline gives a local identity that is neither stored nor lost', async () => {
    goOffline()
    const auth = useAuthStore()
    await auth.initialize()
    // As when the browser clears the site's data.
    provider.listener(null)
    // The listener returns nothing to await, so one timer turn lets the work it started go on
    // before the check.
    await new Promise((resolve) => setTimeout(resolve))
    expect([await auth.refreshCredential(), sessionStorage.getItem('fendal_auth')]).toEqual(['local-user~ada', null])
  })

  // The remembered user must also own the local cache and have an account entry. The last row
  // agrees on the owner but fails for want of an entry.
  test.each([
    ['ada', 'ada', 'local-user~ada'],
    [null, 'ada', ''],
    ['bob', 'ada', ''],
    ['stranger', 'stranger', ''],
  ])('with %s remembered and the diary of %s, the start begins with "%s"', (remembered, owner, credential) => {
    rememberProviderUid(remembered)
    writeLocalCacheValue(cacheOwnerKey, owner)
    useAuthStore().resumeRememberedUser()
    expect(useAuthStore().credential).toBe(credential)
  })

  test('calls that carry the local identity share one exchange', async () => {
    const received = await serveSessions()
    const auth = useAuthStore()
    await auth.initialize()
    await Promise.all([apiGet('/a', [], auth.credential), apiGet('/a', [], auth.credential)])
    // The local identity itself is never sent: one request trades the ID token for a session, then
    // both calls carry that session.
    expect(received.map(({ headers }) => headers.authorization?.slice(7))).toEqual([
      idTokenOf('ada'),
      sessionOf('ada'),
      sessionOf('ada'),
    ])
  })

  test.each([null, idTokenOf('bob')])('signs out when the provider has lost the user (%s)', async (idToken) => {
    const auth = useAuthStore()
    await auth.initialize()
    provider.idToken = idToken
    expect([await auth.refreshCredential(), auth.credential]).toEqual([null, ''])
  })

  // Both answers are a 401, so only the code in the body separates a deleted account from a
  // sign-in that has merely ended.
  test.each([
    ['account_deleted', 'accountDeleted'],
    ['unauthorized', 'ended'],
  ])('when the provider has lost the user, the backend’s "%s" tells why', async (code, signInEnd) => {
    const received = await serveOnLoopback((_, response) => replyJson(response, 401, { success: false, code }))
    writeLocalCacheValue(cacheOwnerKey, 'ada')
    const auth = useAuthStore()
    await auth.initialize()
    // The current token is gone but the one held at the start remains, and with it the backend can
    // still be asked for the reason.
    Object.assign(provider, { idToken: null, lastIdToken: idTokenOf('ada') })
    provider.listener(null)
    await expect.poll(() => auth.credential).toBe('')
    expect([lastSignInEnd(), received.length]).toEqual([signInEnd, 1])
  })

  test('a provider whose data the browser has cleared signs nobody out while the backend is out of reach', async () => {
    const auth = useAuthStore()
    await auth.initialize()
    Object.assign(provider, { idToken: null, lastIdToken: idTokenOf('ada') })
    provider.listener(null)
    expect([await auth.refreshCredential(), auth.credential]).toEqual(['local-user~ada', 'local-user~ada'])
    // Unless the backend has just refused its own session.
    auth.setCredential(sessionOf('ada'))
    expect([await auth.attemptSilentRefresh(), auth.credential]).toEqual([null, ''])
  })

  test('who signs in again while the backend is asked why the sign-in has ended stays so', async () => {
    const auth = useAuthStore()
    const received = await serveOnLoopback((_, response) => {
      // Signing in before the reply goes out puts the new session inside the wait, so the 401 that
      // follows concerns a superseded state and must not clear it.
      auth.setCredential(sessionOf('ada'))
      replyJson(response, 401, {})
    })
    await auth.initialize()
    Object.assign(provider, { idToken: null, lastIdToken: idTokenOf('ada') })
    expect(await auth.attemptSilentRefresh()).toBe(sessionOf('ada'))
    expect([auth.credential, received.length]).toEqual([sessionOf('ada'), 1])
  })

  // Neither a lost user nor another user's token may replace a session token, which is not
  // refreshed or exchanged.
  test('the provider’s events never touch a server session', async () => {
    const auth = useAuthStore()
    auth.setCredential(sessionOf('ada'))
    await auth.initialize()
    provider.listener(null)
    provider.listener(idTokenOf('bob'))
    expect([auth.credential, auth.refreshing]).toEqual([sessionOf('ada'), false])
  })

  test('after a sign-out only an explicit sign-in brings the user back', async () => {
    await serveSessions()
    const auth = useAuthStore()
    await auth.initialize()
    // The sign-out starts while the exchange is running and makes its result stale; otherwise the
    // late session would sign ada in again.
    await Promise.all([auth.establishSession(idTokenOf('ada')), auth.signOut()])
    provider.listener(idTokenOf('ada'))
    // These are the automatic ways back, and each must respect the explicit sign-out. Only the
    // exchange asked for below lifts it.
    await Promise.all([auth.initialize(), auth.refreshCredential(), auth.attemptSilentRefresh()])
    expect([auth.credential, auth.refreshing, auth.refreshIntervalId]).toEqual(['', false, null])
    expect(await auth.establishSession(idTokenOf('ada'))).toBe(sessionOf('ada'))
  })

  test('a start does not bring back whom only the provider remembers, as after a crash', async () => {
    await serveSessions()
    await clearCacheOf('ada')
    const auth = useAuthStore()
    await auth.initialize()
    provider.listener(idTokenOf('ada'))
    // The start also signs the provider out, hence the null token.
    expect([auth.credential, provider.idToken]).toEqual(['', null])
    await auth.establishSession(idTokenOf('ada'))

    // After the explicit sign-in, a reload with empty session storage may take ada from the
    // provider alone.
    setActivePinia(createPinia())
    sessionStorage.clear()
    provider.idToken = idTokenOf('ada')
    await useAuthStore().initialize()
    expect(uidFromCredential(useAuthStore().credential)).toBe('ada')
  })
})
