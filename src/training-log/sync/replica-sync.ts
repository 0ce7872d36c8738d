import { watch } from 'vue'
import type { ClientDataManifest } from '@/domain/sync/client-data-manifest'
import { createSharedRequests } from '@/services/account/shared-requests'
import { isBackendOutOfReach, isOffline } from '@/services/api/network-status'
import { unrecordedChangeEvent } from '@/services/queues/queue-journal'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { unreadableQueueEvent } from '@/services/queues/stored-queue'
import { useEventListener } from '@/services/scoped-effects'
import { withSettingsUnknown } from '../cache/replica-cursor'
import type { FlushReplicaMutations } from './flush-cycle'
import { hydratePendingMutationQueues } from './offline-stores'
import type { ReplicaSession } from './replica-session'
import type { SyncRun } from './sync-rounds'
import { createSyncScheduler } from './sync-scheduler'
import { createSyncStatus, type ReplicaSyncStatus } from './sync-status'

export interface ReplicaSyncOptions {
  /** The user or a recovery asked for this run: an earlier failure doesn't hold it back. */
  explicitRetry?: boolean
  /** A timer or an event started it. */
  background?: boolean
}

export interface ReplicaSyncResult {
  status: ReplicaSyncStatus
  /** Synchronised, but the backend is still building the recommendation. */
  recommendationRefreshPending: boolean
}

export interface ReplicaSyncHooks {
  /** The cursor has moved. The run waits for this before it lets the content show. */
  onCommitted?: () => Promise<unknown>
  /** A run has ended as "synced". */
  onSynced?: () => unknown
  /** A run has ended by this error. */
  onFailed?: (error: unknown) => unknown
}

export type ReplicaSync = ReturnType<typeof createReplicaSync>

const resultOf = (status: ReplicaSyncStatus): ReplicaSyncResult => ({ status, recommendationRefreshPending: false })

/** Keeps the device and the backend in step: one run at a time, whose result all its callers share. */
export function createReplicaSync(session: ReplicaSession, hooks: ReplicaSyncHooks = {}) {
  const { stores, cache } = session
  const { keeper } = cache
  const flights = createSharedRequests<ReplicaSyncResult>()
  const takeovers = createSharedRequests<void>()
  const isRunning = () => flights.running(undefined) !== null
  const scheduler = createSyncScheduler(session, isRunning, async (force): Promise<void> => {
    // The run that follows flushes again, and reports what fails.
    await flushReplicaMutations({ force }).catch(() => {})
    await synchronizeClientReplica({ background: true })
  })
  const status = createSyncStatus(session, scheduler.scheduleReplicaSync)
  const { replicaSyncState } = status

  let flushCycle: FlushReplicaMutations | undefined
  /** Like all that sends, it comes after the home screen. */
  async function flushQueues(options?: RetryOptions): Promise<void> {
    const { createFlushCycle } = await import('./flush-cycle')
    flushCycle ??= createFlushCycle(session, scheduler.isRunDue)
    await flushCycle(options)
  }

  async function flushReplicaMutations(options?: RetryOptions): Promise<void> {
    if (keeper.isKeeper()) await flushQueues(options)
  }

  async function readDiaryAnew(): Promise<void> {
    await stores.trainingLog.untilHistoryIsRead()
    const { takeOverDiary } = await import('./diary-takeover')
    await takeOverDiary(session)
  }

  /** Where another tab has kept the diary, this one goes on from what that has stored. Rejects when it can't be read. */
  async function catchUpWithOtherTabs(): Promise<void> {
    const isCurrent = session.captureAccount()
    while (isCurrent() && cache.ownsStorage() && keeper.hasTurn() && !keeper.isKeeper())
      await takeovers.share(undefined, readDiaryAnew)
  }

  /** At once: the code that reads the diary anew may have gone with the storage, and only a reload would fetch it. */
  async function takeBackClearedStorage(): Promise<void> {
    await cache.reclaimClearedStorage()
    if (cache.ownsStorage()) await hydratePendingMutationQueues(stores)
  }

  /** Call when the lifter has come to this tab, or has changed something in it. Resolves once it shows what is stored. */
  async function takeTurn(): Promise<void> {
    if (!session.isAccountReady.value) return
    if (!cache.ownsStorage()) await takeBackClearedStorage()
    if (!cache.ownsStorage()) return
    keeper.takeTurn()
    await catchUpWithOtherTabs()
  }

  watch(session.countPendingEntries, (count) => {
    if (count > 0) cache.invalidateClientDataIdentity()
  })

  watch(
    () => stores.trainingLog.settingChangeCount,
    () => {
      const cursor = cache.getClientDataManifestCursor()
      if (cursor) cache.commitClientDataManifest(withSettingsUnknown(cursor))
    },
  )

  // Were the app to die now, the caches might keep what the backend never hears of. Only a full reply would undo it.
  for (const event of [unrecordedChangeEvent, unreadableQueueEvent])
    useEventListener(window, event, cache.dropClientDataManifest)

  async function finishCommitted(run: SyncRun, manifest: ClientDataManifest): Promise<ReplicaSyncResult> {
    run.requireCurrent()
    status.clearStickySyncFailure()
    stores.trainingLog.confirmRecommendationStartupManifestFromServer()
    stores.injuryStore.hasLoadedFromBackend = stores.injuryStore.hasLoaded
    await hooks.onCommitted?.()
    run.requireCurrent()
    const recommendationRefreshPending = manifest.recommendationProfileReady && !manifest.recommendationReady
    if (recommendationRefreshPending) scheduler.scheduleRecommendationPoll()
    else scheduler.cancelRecommendationPoll()
    return { status: 'synced', recommendationRefreshPending }
  }

  async function attempt(options: ReplicaSyncOptions, isCurrent: () => boolean): Promise<ReplicaSyncResult> {
    const isInTurn = keeper.captureTurn()
    const run: SyncRun = {
      session,
      flush: flushQueues,
      showSyncing: () => (replicaSyncState.value = 'syncing'),
      requireCurrent() {
        if (!isCurrent()) throw new Error('The synchronization has outlived its account')
        if (!isInTurn()) throw new Error('Another tab has taken over the stored diary')
      },
    }
    try {
      run.requireCurrent()
      await stores.trainingLog.untilHistoryIsRead()
      await catchUpWithOtherTabs()
      await session.advancePhase('training')
      run.requireCurrent()
      // What the lifter was told stays until a run succeeds, and doesn't come and go with each new try.
      if (options.explicitRetry || (replicaSyncState.value !== 'idle' && !options.background)) run.showSyncing()
      const { runSyncRounds } = await import('./sync-rounds')
      run.requireCurrent()
      const outcome = await runSyncRounds(run)
      if ('committed' in outcome) return await finishCommitted(run, outcome.committed)
      // What was changed during the run had no turn yet, and is not stuck: the next run is due. Where nobody answers, a run
      // lasts so long that the next is always due.
      if (scheduler.isRunDue() && !isBackendOutOfReach()) return resultOf('deferred')
      return resultOf(status.deferForPendingWrites(outcome.blockedAt))
    } catch (error) {
      // The other tab has read the queues since, and sends what waits in them.
      if (!isInTurn()) return resultOf('deferred')
      hooks.onFailed?.(error)
      return resultOf(isCurrent() ? status.classifyFailure(error, options.background === true) : 'deferred')
    }
  }

  async function runOnce(options: ReplicaSyncOptions): Promise<ReplicaSyncResult> {
    const isCurrent = session.captureAccount()
    const result = await attempt(options, isCurrent)
    if (!isCurrent()) return resultOf('deferred')
    const isStillBlocked = replicaSyncState.value === 'blocked' && session.countPendingWrites() > 0
    if (result.status !== 'failed' && !isStillBlocked) replicaSyncState.value = 'idle'
    session.appReady.value = true
    if (result.status === 'synced') hooks.onSynced?.()
    return result
  }

  /** Never rejects: how the run went is its result. */
  async function synchronizeClientReplica(options: ReplicaSyncOptions = {}): Promise<ReplicaSyncResult> {
    if (!session.isAccountReady.value) return resultOf('failed')
    if (isOffline()) return resultOf('offline')
    if (options.explicitRetry) {
      // A recovery also runs in a tab that the lifter has left.
      if (document.hasFocus()) keeper.takeTurn()
      status.liftStickyFailure()
    }
    if (!keeper.hasTurn()) return resultOf('deferred')
    if (status.isFailureSticky()) return resultOf('failed')
    return flights.share(undefined, () => runOnce(options))
  }

  return {
    replicaSyncState,
    takeTurn,
    synchronizeClientReplica,
    flushReplicaMutations,
    scheduleReplicaSync: scheduler.scheduleReplicaSync,
    clearStickySyncFailure: status.clearStickySyncFailure,
    noteOffline: status.noteOffline,
  }
}
