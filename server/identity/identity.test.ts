import fc from 'fast-check'
import { deleteApp, initializeApp } from 'firebase/app'
import {
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  deleteUser,
  initializeAuth,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithEmailAndPassword,
} from 'firebase/auth'
import { expect, onTestFinished, test, vi } from 'vitest'
import { type LocalServerOptions, startLocalServer } from '../local-server'
import { accountOperations } from './account-operations'
import type { Mail } from './mailbox'

const [email, password] = ['kari@example.com', 'deadlift']

/** A server, and the provider's own web client connected to it. */
async function connect(options: Partial<LocalServerOptions> = {}) {
  const { url, close } = await startLocalServer({ port: 0, dataFile: ':memory:', purpose: 'journeys', ...options })
  const app = initializeApp({ apiKey: 'local' }, url)
  const auth = initializeAuth(app)
  connectAuthEmulator(auth, url, { disableWarnings: true })
  onTestFinished(() => deleteApp(app).then(close))

  const readMails = () => fetch(`${url}/emulator/v1/projects/tovrik-local/oobCodes`)
  const get = (path: string, bearer: string) => fetch(url + path, { headers: { Authorization: `Bearer ${bearer}` } })
  async function links(): Promise<string[]> {
    const { oobCodes }: { oobCodes: Mail[] } = await (await readMails()).json()
    return oobCodes.map(({ oobLink }) => oobLink)
  }
  const lastLink = async () => (await links()).at(-1) ?? ''
  async function answerPopup(address: string) {
    const requestUri = `${url}/?${new URLSearchParams({ id_token: JSON.stringify({ email: address }) })}`
    const operation = `${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp`
    return (await fetch(operation, { method: 'POST', body: JSON.stringify({ requestUri }) })).json()
  }
  return { url, auth, get, readMails, links, lastLink, answerPopup }
}

test('a new account gets a session only once its mailed link was followed, which may be opened twice', async () => {
  const { auth, get, lastLink } = await connect()
  const { user } = await createUserWithEmailAndPassword(auth, email, password)
  await sendEmailVerification(user)
  expect((await get('/refresh_token', await user.getIdToken())).status).toBe(401)

  const link = await lastLink()
  for (const _ of ['once', 'twice']) expect(await (await fetch(link)).text()).toContain('is verified')
  await user.reload()
  expect(user.emailVerified).toBe(true)
  expect((await get('/refresh_token', await user.getIdToken(true))).status).toBe(200)
})

test.each([
  ['auth/email-already-in-use', createUserWithEmailAndPassword, 'KARI@example.com', password],
  ['auth/weak-password', createUserWithEmailAndPassword, 'ola@example.com', 'short'],
  ['auth/invalid-email', createUserWithEmailAndPassword, 'ola\u001b[2J@example.com', password],
  ['auth/wrong-password', signInWithEmailAndPassword, email, 'squatting'],
  ['auth/user-not-found', signInWithEmailAndPassword, 'ola@example.com', password],
])('the client is told %s', async (code, attempt, address, secret) => {
  const { auth } = await connect()
  await createUserWithEmailAndPassword(auth, email, password)
  await expect(attempt(auth, address, secret)).rejects.toMatchObject({ code })
})

test('wrong passwords slow the next guess for their address, also when all come at once, until there is a new one', async () => {
  let now = Date.now()
  const { auth, lastLink } = await connect({ clock: () => now })
  await createUserWithEmailAndPassword(auth, email, password)
  await createUserWithEmailAndPassword(auth, 'ola@example.com', password)
  const codeOf = (address: string, secret: string) =>
    signInWithEmailAndPassword(auth, address, secret).then(
      () => 'signed in',
      (error: { code: string }) => error.code,
    )
  const guesses = await Promise.all(Array.from({ length: 20 }, () => codeOf(email, 'squatting')))
  expect(guesses.filter((code) => code === 'auth/wrong-password')).toHaveLength(4)
  expect(await codeOf(email, password)).toBe('auth/too-many-requests')
  expect(await codeOf('ola@example.com', password)).toBe('signed in')
  now += 60_000
  expect(await codeOf(email, password)).toBe('signed in')

  for (let guess = 0; guess < 4; guess++) expect(await codeOf(email, 'squatting')).toBe('auth/wrong-password')
  expect(await codeOf(email, 'benchpress')).toBe('auth/too-many-requests')
  await sendPasswordResetEmail(auth, email)
  await fetch(await lastLink(), { method: 'POST', body: new URLSearchParams({ newPassword: 'benchpress' }) })
  expect(await codeOf(email, 'benchpress')).toBe('signed in')
})

test.each([
  ['lets in another address', '203.0.113.7', '203.0.113.8', 200],
  ['slows the same address behind invented ones', '203.0.113.7', '198.51.100.1, 203.0.113.7', 400],
  ['lets in another network of IPv6', '2001:db8:0:1::7', '2001:db8::2:0:0:0:7', 200],
  ['slows another address of the same network', '2001:db8:0:1::7', '2001:db8::1:a:b:c:d', 400],
  ['lets in another address of IPv4 in the form of IPv6', '::ffff:203.0.113.7', '::ffff:203.0.113.8', 200],
])('behind a proxy, a count of wrong passwords %s: %s, %s', async (_, guesser, caller, status) => {
  const { url, auth } = await connect({ hostNames: ['diary.example.com'] })
  await createUserWithEmailAndPassword(auth, email, password)
  const signIn = (address: string, secret: string) =>
    fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`, {
      method: 'POST',
      headers: { 'X-Forwarded-For': address },
      body: JSON.stringify({ email, password: secret }),
    })
  await Promise.all(Array.from({ length: 5 }, () => signIn(guesser, 'squatting')))
  expect((await signIn(caller, password)).status).toBe(status)
})

test('behind a proxy, one caller can make a few accounts at once, and others theirs', async () => {
  const { url } = await connect({ hostNames: ['diary.example.com'] })
  const signUp = (caller: string, address: string) =>
    fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signUp`, {
      method: 'POST',
      headers: { 'X-Forwarded-For': caller },
      body: JSON.stringify({ email: address, password }),
    })
  const flood = await Promise.all(
    Array.from({ length: 20 }, (_, place) => signUp('203.0.113.7', `${place}@example.com`)),
  )
  expect(flood.filter(({ ok }) => ok)).toHaveLength(4)
  expect((await signUp('203.0.113.8', email)).status).toBe(200)
})

test('an address gets a few reset mails an hour, and all their links work', async () => {
  let now = Date.now()
  const { auth, links } = await connect({ clock: () => now })
  await createUserWithEmailAndPassword(auth, email, password)
  for (let mail = 0; mail < 20; mail++) await sendPasswordResetEmail(auth, email)
  const sent = await links()
  expect(sent).toHaveLength(5)
  for (const link of sent) expect((await fetch(link)).status).toBe(200)
  now += 3_600_000
  await sendPasswordResetEmail(auth, email)
  expect(await links()).toHaveLength(6)
})

test('a new password ends the old one, its link and every session', async () => {
  const { auth, get, lastLink } = await connect()
  const { user } = await createUserWithEmailAndPassword(auth, email, password)
  await sendEmailVerification(user)
  await fetch(await lastLink())
  const { credential } = await (await get('/refresh_token', await user.getIdToken(true))).json()

  await sendPasswordResetEmail(auth, email)
  const link = await lastLink()
  const choose = (newPassword: string) => fetch(link, { method: 'POST', body: new URLSearchParams({ newPassword }) })
  expect(await (await fetch(link)).text()).toContain('New password')
  expect([(await choose('benchpress')).status, (await choose('intruder')).status]).toEqual([200, 400])

  const refusal = await get('/fetch_day?dayId=d1', credential)
  expect([refusal.status, (await refusal.json()).code]).toEqual([401, 'unauthorized'])
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-token-expired' })
  await expect(signInWithEmailAndPassword(auth, email, password)).rejects.toThrow()
  expect((await signInWithEmailAndPassword(auth, email, 'benchpress')).user.uid).toBe(user.uid)
})

test('ID tokens and reset links expire, while the sign-in lasts', async () => {
  let now = Date.now()
  const { auth, get, lastLink } = await connect({ clock: () => now })
  const { user } = await createUserWithEmailAndPassword(auth, email, password)
  await sendEmailVerification(user)
  await fetch(await lastLink())
  await sendPasswordResetEmail(auth, email)
  const oldToken = await user.getIdToken(true)
  now += 3_600_000
  expect((await fetch(await lastLink())).status).toBe(400)
  expect((await get('/refresh_token', oldToken)).status).toBe(401)
  expect((await get('/refresh_token', await user.getIdToken(true))).status).toBe(200)
})

test('a device that renews its sign-in while the clock is years behind stays signed in', async () => {
  let now = Date.now()
  const { auth } = await connect({ clock: () => now })
  const { user } = await createUserWithEmailAndPassword(auth, email, password)
  const today = now
  for (now of [0, today]) expect(await user.getIdToken(true)).toEqual(expect.any(String))
})

test('the pop-up returns to its own account, and never opens one that began with a password', async () => {
  const { auth, get, lastLink, answerPopup } = await connect()
  await createUserWithEmailAndPassword(auth, email, password)
  expect(await answerPopup('Kari@example.com')).toEqual({ error: { code: 400, message: 'EMAIL_EXISTS' } })
  const { localId, idToken } = await answerPopup('ola@example.com')
  expect(await answerPopup('ola@example.com')).toMatchObject({ localId, isNewUser: false })
  expect((await get('/refresh_token', idToken)).status).toBe(200)

  await sendPasswordResetEmail(auth, 'ola@example.com')
  await fetch(await lastLink(), { method: 'POST', body: new URLSearchParams({ newPassword: 'benchpress' }) })
  expect((await signInWithEmailAndPassword(auth, 'ola@example.com', 'benchpress')).user.uid).toBe(localId)
  expect(await answerPopup('ola@example.com')).toMatchObject({ localId, isNewUser: false })
})

test('the refusal of a credential tells when its account has been deleted, also long after', async () => {
  let now = Date.now()
  const { url, get, answerPopup } = await connect({ clock: () => now })
  const { idToken } = await answerPopup(email)
  const { credential } = await (await get('/refresh_token', idToken)).json()
  const headers = { Authorization: `Bearer ${idToken}` }
  await fetch(`${url}/delete_account`, { method: 'POST', headers, body: '{"confirmation":"DELETE_ACCOUNT"}' })
  now += 90 * 86_400_000
  const codeFor = async (path: string, bearer: string) => (await (await get(path, bearer)).json()).code
  expect(await codeFor('/fetch_day?dayId=d1', credential)).toBe('account_deleted')
  expect(await codeFor('/refresh_token', idToken)).toBe('account_deleted')
  expect(await codeFor('/refresh_token', `${idToken}x`)).toBe('unauthorized')
})

test('an account that the server has lost gets its id again, so phones give the diary back; a deleted one does not', async () => {
  const { localId: lostId } = await (await connect()).answerPopup(email)
  const { url, auth, answerPopup } = await connect()
  const { user: stranger } = await createUserWithEmailAndPassword(auth, email, password)
  await deleteUser(stranger)
  const { localId, idToken } = await answerPopup(email)
  expect(localId).toBe(lostId)

  const headers = { Authorization: `Bearer ${idToken}` }
  await fetch(`${url}/delete_account`, { method: 'POST', headers, body: '{"confirmation":"DELETE_ACCOUNT"}' })
  expect((await answerPopup(email)).localId).not.toBe(lostId)
})

test("a diary's mails are printed, and can't be read over HTTP", async () => {
  const printed = vi.spyOn(console, 'log').mockImplementation(() => {})
  onTestFinished(() => printed.mockRestore())
  const { auth, readMails } = await connect({ purpose: 'diary' })
  await sendEmailVerification((await createUserWithEmailAndPassword(auth, email, password)).user)
  expect(printed).toHaveBeenCalledWith(expect.stringContaining('/emulator/action?mode=verifyEmail'))
  expect((await readMails()).status).toBe(404)
})

test('a malformed body is refused with a reason by every operation', async () => {
  const { url } = await connect()
  const field = fc.constantFrom('email', 'idToken', 'oobCode', 'newPassword', 'requestType', 'requestUri')
  const nearMiss = fc.constantFrom(email, 'a.b.c', 'VERIFY_EMAIL', 'PASSWORD_RESET', '/?id_token={"email":7}', '\ud800')
  const body = fc.oneof(fc.jsonValue(), fc.dictionary(field, fc.oneof(nearMiss, fc.jsonValue({ maxDepth: 1 }))))
  const property = fc.asyncProperty(fc.constantFrom(...accountOperations.keys()), body, async (name, sent) => {
    const operation = `${url}/identitytoolkit.googleapis.com/v1/accounts:${name}`
    const answer = await fetch(operation, { method: 'POST', body: JSON.stringify(sent) })
    expect(await answer.json()).toEqual({ error: { code: 400, message: expect.any(String) } })
  })
  await fc.assert(property, { numRuns: 200 })
}, 30_000)
