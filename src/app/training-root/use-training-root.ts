/*
 * Assembles the replica, navigation, start-up, sign-in and sign-out into one session and exposes
 * it to the screens through provide. The replica is created first, and most of the other pieces
 * receive it directly or inside the root context. Its callbacks reach pieces that are declared
 * further down, so they rely on being called only after the setup has got that far. Setup merely
 * prepares the start; the mount marks the replica as mounted and then runs it. Commits of the
 * replica flow back into routing by profile, and queue events on the window become notices.
 */
import { computed, onMounted, onScopeDispose, provide, watch } from 'vue'
import { useRouter } from 'vue-router'
import { whenIdle } from '@/services/after-paint'
import { lastSignInEnd } from '@/services/auth/sign-in-end'
import { useDateLabelRenewal } from '@/services/i18n/date-labels'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { unstoredChangeEvent } from '@/services/queues/queue-journal'
import { unreadableQueueEvent } from '@/services/queues/stored-queue'
import { useEventListener } from '@/services/scoped-effects'
import { useNativeShell } from '@/shell/native/use-native-shell'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { reloadOnceReachable } from '@/shell/routes/on-demand-pieces'
import { type TrainingShellContext, trainingShellKey } from '@/shell/training-shell'
import { type DeviceReplica, useDeviceReplica } from '@/training-log/sync/device-replica'
import { listSyncDiagnostics } from '@/training-log/sync/sync-diagnostics'
import { clientReplicaSyncStatusKey } from '@/ui/status/client-replica-sync-status'
import { startupLoaderReadyEvent } from '../start-up/bootstrap-loader'
import { createAccountOpening } from './account-opening'
import { useTrainingActions } from './actions/use-training-actions'
import { startTrainingRoot } from './cold-start'
import type { RootContext } from './root-context'
import { useRoutedDataLoader } from './routed-data/use-routed-data-loader'
import { useCredentialBootstrap } from './use-credential-bootstrap'
import { useDayRouteFollowing } from './use-day-route-following'
import { useForgottenSets } from './use-forgotten-sets'
import { useGuardedLogout } from './use-guarded-logout'
import { useInactivityAutoClose } from './use-inactivity-auto-close'
import { useReturnAfterSignIn } from './use-return-after-sign-in'
import { useStartupRunner } from './use-startup-runner'
import { useSyncPresentation } from './use-sync-presentation'
import { useSyncTriggers } from './use-sync-triggers'
import { type TrainingRootApi, useTrainingRootApi } from './use-training-root-api'
import { opensOnLeadingDays, useWholeHistoryGuard } from './use-whole-history-guard'

declare global {
  interface Window {
    /** Signs out and deletes the device's data at once, whatever is unsent. */
    __app_logout?: () => Promise<void>
    __get_sync_diagnostics?: typeof listSyncDiagnostics
  }
}

type SignOut = Pick<TrainingShellContext, 'logout' | 'isSigningOut'>

function useShellContext(
  root: RootContext,
  api: TrainingRootApi,
  { logout, isSigningOut }: SignOut,
): TrainingShellContext {
  const { replica } = root
  return {
    ...useTrainingActions(root, api),
    credential: replica.credential,
    idToken: replica.credential,
    clientReplicaSyncPresentation: useSyncPresentation(replica),
    getCurrentDay: computed(() => replica.stores.trainingLog.getCurrentDay),
    onboardingFirstName: api.onboardingFirstName,
    onboardingProfileImageUrl: api.onboardingProfileImageUrl,
    retryClientReplicaSync: replica.retryClientReplicaSync,
    refreshDayFromBackend: replica.refreshDayFromBackend,
    async synchronizeClientReplica() {
      // An explicit request, marked as such for the replica. Its status 'synced' is passed on to
      // the screens as 'updated'; every other status goes through unchanged, as does the pending
      // flag.
      const { status, recommendationRefreshPending } = await replica.synchronizeClientReplica({ explicitRetry: true })
      return { status: status === 'synced' ? 'updated' : status, recommendationRefreshPending }
    },
    logout,
    isSigningOut,
  }
}

/** Only a workout is compared with them. Should this fail, the summary fetches its picture when it shows it. */
function preloadPictures(): void {
  import('./comparison-pictures').then((pictures) => pictures.preloadWorkoutComparisonPictures()).catch(() => {})
}

/** Nobody who trains needs it. Should this fail, the next start offers it again. */
function installPerfSwitch(): void {
  import('@/services/api/perf-switch').then((perf) => perf.installPerfDebugTools()).catch(() => {})
}

/** The former account may be gone for good, so there is a way out. The notice stays until an account opens. */
function explainBlockedSwitch({ isAccountReady }: DeviceReplica, discard: () => unknown): void {
  const notices = useNotificationStore()
  // How the last sign-in ended decides the wording only. The action to discard local changes is
  // offered in both cases.
  const isFormerDeleted = lastSignInEnd() === 'accountDeleted'
  const explanation = translate(isFormerDeleted ? 'sync.formerAccountDeleted' : 'sync.accountSwitchBlocked')
  const id = notices.show(explanation, 'warning', 0, {
    action: { label: translate('sync.discardLocalChanges'), run: discard },
  })
  watch(isAccountReady, () => notices.dismiss(id), { once: true })
}

/** It stays until it is dismissed: nothing else tells the lifter what may be missing. */
function reportUnreadableChanges(): void {
  useNotificationStore().show(translate('sync.unreadableChanges'), 'warning', 0)
}

function reportUnstoredChanges(): void {
  useNotificationStore().show(translate('sync.unstoredChanges'), 'warning', 10_000)
}

/** Puts the session of use together, provides its context to the screens, and starts it at the mount. */
export function useTrainingRoot() {
  const router = useRouter()
  const navigation = useTrainingNavigation()
  useNativeShell(router)
  // The callbacks below close over `replica`, `signOut`, `loggedIn` and `api`, which are constants
  // without a value yet at this point. Calling one of them synchronously from within
  // useDeviceReplica would throw a ReferenceError, so they must stay deferred.
  const replica = useDeviceReplica({
    // Discarding the former account takes a continuation: `loggedIn` with the credential whose
    // switch was blocked. The credential is captured here, so the notice's button acts for that
    // very sign-in.
    onAccountSwitchBlocked: (credential) =>
      explainBlockedSwitch(replica, () => signOut.discardFormerAccount(() => loggedIn(credential))),
    replaceRouteToTrainingHome: navigation.replaceRouteToTrainingHome,
    // Each commit may have brought the profile or shown that there is none, so the route is
    // decided again after it.
    onCommitted: (): Promise<unknown> => api.routeByProfile(),
    onFailed: reloadOnceReachable,
  })
  const root: RootContext = { replica, router, navigation }
  const api = useTrainingRootApi(root)
  const opening = createAccountOpening(replica)
  useReturnAfterSignIn(root)
  // A function rather than a value, because the route at setup may differ from the one that is
  // current when the start asks.
  const mayShowEarly = () => opensOnLeadingDays(router.currentRoute.value)
  // Only prepares the run. The callback is handed over here, and the mount hook below calls
  // `startup.run()`.
  const startup = useStartupRunner(() => startTrainingRoot(replica, api, opening, mayShowEarly))
  // Needs both the opening and the runner, hence its place after them. The `loggedIn` it yields is
  // also what the blocked-switch callback above calls.
  const { loggedIn, signInEnd } = useCredentialBootstrap(replica, opening, startup)
  const signOut = useGuardedLogout(replica)

  const isWaitingForHistory = useWholeHistoryGuard(root)
  useDayRouteFollowing(root)
  useRoutedDataLoader(root, api)
  // The auto-close is set up first, as the argument is evaluated before the call, and its result
  // is handed to the sync triggers.
  useSyncTriggers(replica, useInactivityAutoClose(replica))
  useDateLabelRenewal()
  useEventListener(window, unreadableQueueEvent, reportUnreadableChanges)
  useEventListener(window, unstoredChangeEvent, reportUnstoredChanges)

  const shell = useShellContext(root, api, signOut)
  // One object serves both keys, so a component that injects only the sync status reads the same
  // state as the screens that inject the whole shell.
  provide(trainingShellKey, shell)
  provide(clientReplicaSyncStatusKey, shell)
  useForgottenSets(replica, shell)

  onMounted(() => {
    window.dispatchEvent(new Event(startupLoaderReadyEvent))
    // Set before `startup.run()` below, so the start already finds the replica marked as mounted.
    // Keep this order when adding steps to the hook.
    replica.isMounted.value = true
    // This is the cache's own logout and not the guarded one from `signOut`, which the shell
    // offers to the screens.
    window.__app_logout = replica.cache.logout
    window.__get_sync_diagnostics = listSyncDiagnostics
    whenIdle(installPerfSwitch)
    // Deliberately not awaited: the mount hook finishes while the start goes on.
    void startup.run()
  })
  // Yields a boolean, so the watcher below reacts to a change between no workout and some, not to
  // each further day. With `once` it stops after the first such change, and the pictures are
  // requested a single time.
  const holdsWorkout = () => replica.appReady.value && replica.stores.trainingLog.days.length > 0
  watch(holdsWorkout, () => whenIdle(preloadPictures), { once: true })
  // The global would otherwise keep a reference to this replica's logout after the scope has
  // ended.
  onScopeDispose(() => delete window.__app_logout)

  return { replica, shell, startup, signOut, loggedIn, signInEnd, isWaitingForHistory }
}
