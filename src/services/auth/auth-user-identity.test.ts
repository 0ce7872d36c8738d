/*
 * Checks that the identity is filled from the provider's entry in local storage.
 */
import { expect, test, vi } from 'vitest'
import { buildSettings } from '@/services/build-settings'

test('a start knows the face of the stored sign-in before the provider answers', async () => {
  const user = { uid: 'kim', email: 'kim@example.com', photoURL: 'https://example.com/kim.webp' }
  localStorage.setItem(`firebase:authUser:${buildSettings.identityProvider.apiKey}:[DEFAULT]`, JSON.stringify(user))
  // The entry is read once, while the module is evaluated, so the import must follow both the
  // storage write and this reset.
  vi.resetModules()
  const { authUserIdentity, isAuthUserIdentityKnown } = await import('./auth-user-identity')
  expect(isAuthUserIdentityKnown.value).toBe(true)
  expect(authUserIdentity).toEqual({ displayName: '', email: user.email, photoUrl: user.photoURL })
})
