import { normalizeBodyweightKg, parseOwnWeight } from '@/domain/units/body-weight'
import { ApiClient } from '@/services/api/api-client'
import { isOffline } from '@/services/api/network-status'
import { uidFromCredential } from '@/services/auth/credentials'
import { translate } from '@/services/i18n/translate'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useAccountStores } from '@/training-log/cache/account-stores'
import { wipeAccount } from '@/training-log/cache/account-wipe'
import { DestructiveActionBlockedError, ensureNoPendingMutations } from '@/training-log/sync/destructive-action-guard'
import { convertEnteredWeight } from '../onboarding/onboarding-draft'
import { useOnboardingWizardStore } from '../onboarding/onboarding-wizard-store'

const failureNoticeMs = 7000

function failureText(error: unknown): string {
  if (!(error instanceof DestructiveActionBlockedError)) return translate('authActions.clearError')
  const { count } = error
  return translate('authActions.clearPendingError', { count }, count)
}

/** Begins anew with the onboarding. The workouts, the own exercises and the sign-in stay. */
export function useProfileReset() {
  const stores = useAccountStores()
  const { authStore, trainingLog: log, bodyMetricsStore, notificationStore } = stores
  const draft = useOnboardingWizardStore()
  const go = useTrainingNavigation()

  async function resetOnBackend() {
    const credential = authStore.credential || (await authStore.refreshCredential()) || ''
    const unit = log.userProfile?.preferredWeightUnit ?? 'kg'
    const knownWeight = log.userProfile?.ownWeight ?? bodyMetricsStore.latestForMetric('bodyweight')?.value
    await ensureNoPendingMutations(stores, credential, !isOffline())
    const { ownWeight } = await ApiClient.resetUserProfile(credential, { clearPlanning: true })
    return { credential, unit, weight: ownWeight ?? knownWeight }
  }

  /** The answer may take long, and whoever has left the page meanwhile may have logged a set. */
  async function emptyDevice(credential: string): Promise<void> {
    try {
      await ensureNoPendingMutations(stores, credential, !isOffline())
      await wipeAccount(stores, { uid: uidFromCredential(credential), staysSignedIn: true })
    } catch (error) {
      // The next synchronisation replaces what is left.
      console.error('[AuthActionView] Failed to clear the reset account', error)
    }
  }

  async function beginOnboarding({ credential, unit, weight }: Awaited<ReturnType<typeof resetOnBackend>>) {
    await emptyDevice(credential)
    log.applyLocalProfileOwnWeight(parseOwnWeight(weight))
    // The log loses the weight again with the first synchronisation, which brings no profile.
    draft.initializePreferredWeightUnit(unit)
    draft.ownWeight = convertEnteredWeight(normalizeBodyweightKg(weight), 'kg', unit)
    await ignoringFailure(go.replaceRouteToOnboardingStep('1'))
  }

  async function stayAsBefore(error: unknown): Promise<void> {
    console.error('[AuthActionView] Failed to clear profile', error)
    notificationStore.show(failureText(error), 'error', failureNoticeMs)
    await ignoringFailure(go.replaceRouteToTrainingHome())
  }

  /** Once begun it goes on to its end, also when the page has been left. */
  const resetProfile = (): Promise<void> => resetOnBackend().then(beginOnboarding, stayAsBefore)

  return { resetProfile }
}
