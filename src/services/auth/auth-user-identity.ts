import { reactive, readonly, ref } from 'vue'
import { isNonEmptyText, textOrNull } from '@/domain/basics/unknown-values'
import { storedProviderUser } from './provider/stored-user'

export interface AuthUserIdentity {
  displayName: string
  email: string
  photoUrl: string
}

type Profile = Partial<Record<keyof AuthUserIdentity, string | null>>

// The provider answers only after the first screen shows, which would have no face until then.
const stored = storedProviderUser()
const identity = reactive<AuthUserIdentity>({
  displayName: textOrNull(stored.displayName) ?? '',
  email: textOrNull(stored.email) ?? '',
  photoUrl: textOrNull(stored.photoURL) ?? '',
})

/** The identity provider's signed-in user, live. What is unknown is the empty text. */
export const authUserIdentity: Readonly<AuthUserIdentity> = readonly(identity)

/** False until the provider has answered, unless the device remembers its last answer. */
export const isAuthUserIdentityKnown = ref(identity.email !== '')

/** Takes each field from the first profile that has it. No profiles means that nobody is signed in. */
export function publishAuthUserIdentity(profiles: readonly Profile[]): void {
  for (const field of ['displayName', 'email', 'photoUrl'] as const) {
    const known = profiles.map((profile) => profile[field]).find(isNonEmptyText)
    identity[field] = known?.trim() ?? ''
  }
  isAuthUserIdentityKnown.value = true
}
