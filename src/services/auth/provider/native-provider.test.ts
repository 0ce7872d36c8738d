/*
 * Runs the native provider over a fake plugin, whose methods a test can override to fail or answer
 * differently. Fake timers let the waits between token requests pass at once.
 */
import type { FirebaseAuthenticationPlugin } from '@capacitor-firebase/authentication'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { goOffline } from '@/services/api/loopback-backend.fixture'
import { authUserIdentity } from '../auth-user-identity'
import { createNativeProvider } from './native-provider'

/**
 * The spaces show that the address is trimmed, and the name is found only in the linked account.
 */
const ada = { uid: 'ada', email: ' ada@example.com ', emailVerified: true, providerData: [{ displayName: 'Ada L' }] }
const fail = () => Promise.reject(new Error('No'))

function providerWith(overrides: Partial<Record<keyof FirebaseAuthenticationPlugin, unknown>> = {}) {
  const plugin: unknown = {
    addListener: async () => ({ remove: async () => {} }),
    getCurrentUser: async () => ({ user: ada }),
    // The text of the token tells whether a refresh was forced.
    getIdToken: async ({ forceRefresh }: { forceRefresh: boolean }) => ({ token: forceRefresh ? 'forced' : 'held' }),
    signInWithEmailAndPassword: async () => ({ user: ada }),
    ...overrides,
  }
  return createNativeProvider(plugin as FirebaseAuthenticationPlugin)
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})

afterEach(() => {
  vi.useRealTimers()
})

// The account's own address wins over the typed one.
test('a verified user gets a forced token, and their profile is filled from the linked accounts', async () => {
  const result = await providerWith().signIn('typed@example.com', 'secret')
  expect(result).toEqual({ token: 'forced', email: 'ada@example.com', needsEmailVerification: false })
  expect(authUserIdentity).toEqual({ displayName: 'Ada L', email: 'ada@example.com', photoUrl: '' })
})

// The null token follows from the unverified address, not from the failed mail, which shows only
// in `verificationEmailSent`.
test('a sign-up stands although its mail fails, and gives no token', async () => {
  const provider = providerWith({
    createUserWithEmailAndPassword: async () => ({ user: { ...ada, emailVerified: false } }),
    sendEmailVerification: fail,
  })
  expect(await provider.signUp('ada@example.com', 'secret')).toMatchObject({
    token: null,
    needsEmailVerification: true,
    verificationEmailSent: false,
  })
})

test('a token that never comes is asked for eight times over 4550 ms', async () => {
  const getIdToken = vi.fn(async () => ({ token: '' }))
  // Fake timers move `Date.now` as well, so the difference is the sum of the waits.
  const startedAt = Date.now()
  const signIn = providerWith({ getIdToken }).signIn('ada@example.com', 'secret')
  await vi.runAllTimersAsync()
  expect([(await signIn).token, getIdToken.mock.calls.length, Date.now() - startedAt]).toEqual([null, 8, 4550])
})

test('going offline ends the retries', async () => {
  const signIn = providerWith({ getIdToken: fail }).signIn('ada@example.com', 'secret')
  // 300 ms is well within the 4550 ms of retries, so one is still pending. The timer count of 0
  // proves that it was cancelled.
  await vi.advanceTimersByTimeAsync(300)
  goOffline()
  await expect(signIn).rejects.toThrow('Network connection lost')
  expect(vi.getTimerCount()).toBe(0)
})

// "held" rather than "forced" shows that the fallback asks without a refresh.
test('a failed Google sign-in falls back on the token that the plugin holds', async () => {
  expect(await providerWith({ signInWithGoogle: fail }).signInWithGoogle()).toBe('held')
})
