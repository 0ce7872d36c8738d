import { reactive, readonly, ref } from 'vue'
import { isNonEmptyText } from '@/domain/basics/unknown-values'

export interface AuthUserIdentity {
  displayName: string
  email: string
  photoUrl: string
}

type Profile = Partial<Record<keyof AuthUserIdentity, string | null>>

const identity = reactive<AuthUserIdentity>({ displayName: '', email: '', photoUrl: '' })

/** The identity provider's signed-in user, live. What is unknown is the empty text. */
export const authUserIdentity: Readonly<AuthUserIdentity> = readonly(identity)

/** False until the provider has answered, which with a stored session is after the first screen shows. */
export const isAuthUserIdentityKnown = ref(false)

/** Takes each field from the first profile that has it. No profiles means that nobody is signed in. */
export function publishAuthUserIdentity(profiles: readonly Profile[]): void {
  for (const field of ['displayName', 'email', 'photoUrl'] as const) {
    const known = profiles.map((profile) => profile[field]).find(isNonEmptyText)
    identity[field] = known?.trim() ?? ''
  }
  isAuthUserIdentityKnown.value = true
}
