import { captureAccountGeneration } from '@/services/account/account-generation'
import { useAuthStore } from '@/services/auth/auth-store'
import { redactedError } from '@/services/errors/describe-error'

/** Another credential of the same account to try a refused request with; null when there is none. */
export async function refreshCredentialAfterAuthFailure(refused: string): Promise<string | null> {
  const isSameAccount = captureAccountGeneration()
  try {
    const fresh = await useAuthStore().attemptSilentRefresh()
    return fresh && fresh !== refused && isSameAccount() ? fresh : null
  } catch (error) {
    console.warn('[TrainingLogStore] credential refresh after auth failure failed', redactedError(error))
    return null
  }
}
