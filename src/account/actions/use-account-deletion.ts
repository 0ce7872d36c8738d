import { computed, onScopeDispose, ref, watch } from 'vue'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf } from '@/services/api/api-error'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { uidFromCredential } from '@/services/auth/credentials'
import { askForEnd } from '@/services/auth/session-end'
import { cachedFirebaseUid, forcedIdToken } from '@/services/auth/sign-in'
import { noteSignInEnd } from '@/services/auth/sign-in-end'
import { noteDeletionAsked } from '@/services/cache/cache-owner'
import { currentLocale, translate } from '@/services/i18n/translate'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useAccountStores } from '@/training-log/cache/account-stores'
import { wipeAccount } from '@/training-log/cache/account-wipe'

type DeletionError = 'recent-login' | 'failed'
type Outcome = 'deleted' | DeletionError

/**
 * Why there is no fresh token. An earlier try may have deleted the account without an answer. Without a network a new sign-in
 * would lock the user out, and is not asked for.
 */
async function outcomeWithoutToken(uid: string, lastCredential: string): Promise<Outcome> {
  if (isOffline() || (await cachedFirebaseUid()) === uid) return 'failed'
  return (await askForEnd(lastCredential)) === 'accountDeleted' ? 'deleted' : 'recent-login'
}

async function deleteOnBackend(uid: string, idToken: string): Promise<Outcome> {
  await noteDeletionAsked(uid, Date.now())
  try {
    const { success } = await ApiClient.deleteAccount(idToken)
    if (success) return 'deleted'
    await noteDeletionAsked(uid, null)
    return 'failed'
  } catch (error) {
    console.error('[AuthActionView] Failed to delete account', error)
    const status = errorStatusOf(error)
    if (status === null || status >= 500) {
      // The backend may have done it all the same, and then the provider knows.
      return (await forcedIdToken()) ? 'failed' : outcomeWithoutToken(uid, idToken)
    }
    await noteDeletionAsked(uid, null)
    return status === 401 ? 'recent-login' : 'failed'
  }
}

/** Deletes the account once its user has typed the phrase, and then all that the device holds of it. */
export function useAccountDeletion() {
  const stores = useAccountStores()
  const auth = useAuthStore()
  const { replaceRouteToTrainingHome } = useTrainingNavigation()

  const typedText = ref('')
  const isDeleting = ref(false)
  const error = ref<DeletionError | null>(null)
  const accountUid = computed(() => uidFromCredential(auth.credential))
  const phrase = computed(() => translate('settings.deleteAccount'))
  const canDelete = computed(
    () => accountUid.value !== '' && !isDeleting.value && typedText.value.trim() === phrase.value,
  )

  /** Rises when an answer still on its way must show nothing any more. */
  let generation = 0
  function startAnew(): void {
    generation++
    typedText.value = ''
    error.value = null
  }
  watch([currentLocale, accountUid], startAnew, { flush: 'sync' })
  onScopeDispose(startAnew)

  /** The sign-in may have ended with the account; only another user's must be left alone. */
  async function leaveDevice(uid: string): Promise<void> {
    if (accountUid.value !== '' && accountUid.value !== uid) return
    await wipeAccount(stores, { uid }).catch((failure: unknown) => {
      console.error('[AuthActionView] Failed to clear the deleted account', failure)
      // Else what is left would pass for a diary to sign in to again.
      noteSignInEnd(uid, 'accountDeleted')
    })
    // The provider's sign-in is shared by all tabs, and another may have let somebody else in meanwhile.
    const knownUid = await cachedFirebaseUid()
    if (knownUid === null || knownUid === uid) await auth.signOut()
    else auth.clearCredential()
    await ignoringFailure(replaceRouteToTrainingHome())
  }

  /** A confirmed deletion goes on to its end, also when the page has been left. */
  async function deleteAccount(): Promise<void> {
    if (!canDelete.value) return
    const uid = accountUid.value
    isDeleting.value = true
    error.value = null
    const startedIn = generation
    const { credential } = auth
    const idToken = await forcedIdToken()
    let outcome: Outcome | null = null
    if (startedIn === generation) {
      if (!idToken) outcome = await outcomeWithoutToken(uid, credential)
      else outcome = uidFromCredential(idToken) === uid ? await deleteOnBackend(uid, idToken) : 'recent-login'
    }
    typedText.value = ''
    if (outcome === 'deleted') await leaveDevice(uid)
    else if (startedIn === generation) error.value = outcome
    isDeleting.value = false
  }

  return { typedText, isDeleting, error, phrase, canDelete, deleteAccount }
}
