/*
 * Turns failed API calls into a credential renewal or a sign-in demand, and routes the user by
 * whether a profile exists. runApi wraps an operation and hands its error to handleApiError, which
 * lets a single silent refresh run at a time. After a renewal a window event asks for the sync to
 * be retried; otherwise the credential is cleared. Separately, routeByProfile leads a user with a
 * profile out of onboarding and one without a profile into it, checking again after its wait that
 * the account is still the same.
 */
import { computed } from 'vue'
import { finiteOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { errorStatusOf, isAuthStatus } from '@/services/api/api-error'
import { type AuthUserIdentity, authUserIdentity } from '@/services/auth/auth-user-identity'
import { refreshNativeFirebaseUser } from '@/services/auth/sign-in'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import { retrySyncEvent } from '@/training-log/sync/retry-sync-event'
import type { RootContext } from './root-context'

export type TrainingRootApi = ReturnType<typeof useTrainingRootApi>

const firstWordOf = (text: string) => text.trim().split(/\s+/)[0] ?? ''

/** The first word of the display name, or else a guess from the e-mail address. */
function firstNameOf({ displayName, email }: Pick<AuthUserIdentity, 'displayName' | 'email'>): string {
  // A display name of blanks alone counts as missing and falls through to the e-mail address.
  if (displayName.trim()) return firstWordOf(displayName)
  // Dots, underscores and hyphens become blanks, so the local part "ann_lee.2" turns into "ann lee
  // 2" and gives "Ann". An empty address gives an empty name.
  const word = firstWordOf(email.replace(/@.*/, '').replace(/[._-]+/g, ' '))
  return word.charAt(0).toUpperCase() + word.slice(1)
}

function createApiFailureHandling({ replica }: RootContext) {
  const { authStore } = replica.stores
  // Shared by all calls that go through the handlers of one createApiFailureHandling call, so that
  // several refusals at once start one refresh.
  let isRefreshing = false

  async function refreshSilently(): Promise<void> {
    try {
      if (await authStore.attemptSilentRefresh()) {
        window.dispatchEvent(new CustomEvent(retrySyncEvent, { detail: { explicitRetry: true } }))
        return
      }
      console.warn('[TrainingRoot] Silent refresh failed — requiring sign-in while preserving local data')
    } catch (error) {
      console.warn('[TrainingRoot] Silent refresh error — preserving local data for sign-in', error)
    }
    // Reached when the refresh yields false and also when it throws; only the return after a
    // successful refresh skips it.
    authStore.clearCredential()
  }

  /** True when the error was a refused credential, which is then renewed or given up. Local data stays either way. */
  async function handleApiError(error: unknown): Promise<boolean> {
    // The error's own statusCode is consulted only when errorStatusOf finds no status.
    const status = errorStatusOf(error) ?? finiteOrNull(recordOrEmpty(error).statusCode)
    if (!isAuthStatus(status)) return false
    // A second refusal during a refresh counts as handled, but its caller does not wait for the
    // outcome.
    if (isRefreshing) {
      console.warn('[TrainingRoot] Auth retry already in progress')
      return true
    }
    isRefreshing = true
    console.warn(`[TrainingRoot] API returned ${status} — attempting silent refresh`)
    // Resetting in finally matters: were the flag left set, each later refusal would be reported
    // as handled without a new refresh.
    await refreshSilently().finally(() => (isRefreshing = false))
    return true
  }

  /** The operation's result, or nothing when it fails. */
  async function runApi<Result>(
    label: string,
    operation: () => Promise<Result>,
    { silent = false } = {},
  ): Promise<Result | undefined> {
    try {
      return await operation()
    } catch (error) {
      console.error(`[TrainingRoot] ${label} error:`, error)
      // `silent` drops this warning alone. The error is still logged, and a refused credential is
      // still handled, because handleApiError runs before `silent` is looked at.
      if (!(await handleApiError(error)) && !silent) console.warn(`[TrainingRoot] ${label} failed`)
      return undefined
    }
  }

  return { handleApiError, runApi }
}

export function useTrainingRootApi(root: RootContext) {
  const { replica, router, navigation } = root
  const hasProfile = () => replica.stores.trainingLog.userProfile !== null
  const isOnboarding = () => isRouteNamed(router.currentRoute.value, 'training-onboarding')

  async function redirectCompletedOnboardingToHome(): Promise<boolean> {
    if (!isOnboarding() || !hasProfile()) return false
    await ignoringFailure(navigation.leaveOnboarding())
    return true
  }

  /** Only a finished synchronisation tells for sure that the account has no profile, be it that of an earlier start. */
  async function routeByProfile(): Promise<unknown> {
    if (hasProfile()) return redirectCompletedOnboardingToHome()
    // Taken before the wait, so that the check afterwards can tell whether the account changed
    // meanwhile.
    const isCurrent = replica.captureAccount()
    await refreshNativeFirebaseUser()
    // Profile and route are read anew here, since either may have changed while the user was being
    // refreshed.
    if (isCurrent() && !hasProfile() && !isOnboarding())
      await ignoringFailure(navigation.replaceRouteToOnboardingStep('1'))
  }

  return {
    ...createApiFailureHandling(root),
    redirectCompletedOnboardingToHome,
    routeByProfile,
    onboardingFirstName: computed(() => firstNameOf(authUserIdentity)),
    onboardingProfileImageUrl: computed(() => authUserIdentity.photoUrl),
  }
}
