import { checkRecommendationSnapshotInSteps } from '@/domain/plans/snapshot-check'
import type { ClientDataManifest } from '@/domain/sync/client-data-manifest'
import type { SyncClientRequest, SyncClientResponse } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { yieldToInput } from '@/services/after-paint'
import { ApiClient } from '@/services/api/api-client'
import { dataLostSince } from '@/services/api/data-position'
import { unansweredOf } from '@/services/queues/answered-changes'
import { countSends } from '@/services/queues/retry-pass'
import { withSettingsUnknown } from '../cache/replica-cursor'
import { targetDayIdOf } from '../queues/queue-entries'
import type { FlushReplicaMutations } from './flush-cycle'
import type { ReplicaSession } from './replica-session'
import { applySyncBundle, commitReplicaDurably } from './sync-bundle'
import { buildSyncRequest } from './sync-request'

const replicaSyncMaxRounds = 10
export const projectionWaitMs = 100
export const pendingEntriesWaitMs = 750

export interface SyncRun {
  session: ReplicaSession
  flush: FlushReplicaMutations
  /** Throws when the account has changed, the session has ended or another tab has the turn. Called after every wait. */
  requireCurrent: () => void
  showSyncing: () => void
}

/** Writes that would not go out block a run: before its first round ("commit"), or within one ("refresh"). */
export type RoundsOutcome = { committed: ClientDataManifest } | { blockedAt: 'commit' | 'refresh' }

async function pause(run: SyncRun, durationMs: number): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, durationMs))
  run.requireCurrent()
}

async function refreshCatalog({ session, requireCurrent }: SyncRun): Promise<void> {
  await session.advancePhase('catalog')
  requireCurrent()
  await session.stores.catalogStore.fetchCatalog()
  requireCurrent()
  session.stores.trainingLog.refreshTovrikReadinessPatternRequirements()
}

/**
 * Whether the reply would take a new set or a note along with its day, which another device has cleared as empty. Sent first,
 * they bring the day back.
 */
function dropsUnsentChange({ session }: SyncRun, { bundle }: SyncClientResponse): boolean {
  const { pendingExerciseMutations, pendingDayMutations } = session.stores.trainingLog
  const newSets = pendingExerciseMutations.filter((entry) => entry.kind === 'add' && entry.state === 'pending')
  const updates = unansweredOf(pendingDayMutations).filter((entry) => entry.kind === 'update')
  const changedDayIds = [...newSets.map(targetDayIdOf), ...updates.map(({ dayId }) => dayId)]
  return changedDayIds.some((dayId) => bundle?.home?.deletedDayIds?.includes(dayId))
}

/** Applies a reply and stores what it brought. Gives the cursor that it leads to. */
async function takeReply(
  run: SyncRun,
  reply: SyncClientResponse,
  shownWhenAsked: TrainingDay | null,
): Promise<ClientDataManifest> {
  const { session, requireCurrent } = run
  const { manifest, bundle } = reply
  if (!manifest) throw new Error('The synchronization reply has no manifest')
  if (!reply.unchanged) run.showSyncing()
  const writes = bundle ? applySyncBundle(session.stores, bundle, reply.refreshPending, shownWhenAsked) : []
  if (bundle?.catalogRequired) await refreshCatalog(run)
  await session.advancePhase('saving')
  requireCurrent()
  await commitReplicaDurably(session, manifest, writes, requireCurrent)
  return manifest
}

/** Null when the backend has lost data, and answers only once it has them back: the next round begins with that. */
function unlessDataAreLost<Reply>(reply: Promise<Reply>): Promise<Reply | null> {
  return reply.catch((error: unknown) => {
    if (dataLostSince() === null) throw error
    return null
  })
}

async function askForChanges(run: SyncRun, request: SyncClientRequest): Promise<SyncClientResponse | null> {
  const reply = await unlessDataAreLost(ApiClient.syncClient(run.session.credential.value, request))
  run.requireCurrent()
  // Each logged set brings a new snapshot, just when the lifter types the next one.
  await checkRecommendationSnapshotInSteps(reply?.bundle?.recommendationSnapshot, yieldToInput)
  run.requireCurrent()
  return reply
}

/** False when some would not go out. */
async function sendAllWrites({ session, flush, requireCurrent }: SyncRun): Promise<boolean> {
  await flush({ force: true })
  requireCurrent()
  return session.countPendingWrites() === 0
}

/**
 * While a later release's diary lies on the disk, no change can be settled there. So the backend first gives all that this
 * release needs for one of its own.
 */
async function replaceLaterDiary(run: SyncRun): Promise<void> {
  const { stores } = run.session
  const shownWhenAsked = stores.trainingLog.getDayById(stores.trainingLog.routeContext.dayId)
  const reply = await askForChanges(run, buildSyncRequest(stores, null, false))
  if (reply && !reply.retryRequired && !dropsUnsentChange(run, reply)) await takeReply(run, reply, shownWhenAsked)
}

/** Sends the queues and asks for changes until the device and the backend agree. Only then does the cursor move. */
export async function runSyncRounds(run: SyncRun): Promise<RoundsOutcome> {
  const { session, requireCurrent } = run
  const { stores, cache } = session
  if (cache.isKeptForLaterRelease()) await replaceLaterDiary(run)
  if (!(await sendAllWrites(run))) return { blockedAt: 'commit' }
  let cursor = cache.getClientDataManifestCursor()
  let settingChangeCount = stores.trainingLog.settingChangeCount
  let hasEpochChanged = false

  for (let round = 0; round < replicaSyncMaxRounds; round++) {
    if (!(await sendAllWrites(run))) return { blockedAt: 'refresh' }
    // Also after giving back what the backend had lost: it may have older plans and settings than the cursor says.
    if (stores.trainingLog.offlineDayRevisions === null) cursor = null
    const shownWhenAsked = stores.trainingLog.getDayById(stores.trainingLog.routeContext.dayId)
    const sendsWhenAsked = countSends()
    const reply = await askForChanges(run, buildSyncRequest(stores, cursor, hasEpochChanged))
    if (!reply) continue
    const wereCachesReset = await cache.handleRuntimeCacheEpoch(reply.clientCacheEpoch)
    requireCurrent()
    if (wereCachesReset) {
      run.showSyncing()
      cursor = null
      hasEpochChanged = true
      continue
    }
    stores.trainingLog.recommendationStartupManifest = reply.recommendationStartupManifest ?? null
    if (reply.retryRequired) {
      await pause(run, projectionWaitMs)
      continue
    }
    // The reply doesn't know what was sent while it was on its way, and would undo that here.
    if (countSends() !== sendsWhenAsked || dropsUnsentChange(run, reply)) continue
    cursor = await unlessDataAreLost(takeReply(run, reply, shownWhenAsked))
    if (!cursor) continue
    if (settingChangeCount !== stores.trainingLog.settingChangeCount) {
      settingChangeCount = stores.trainingLog.settingChangeCount
      cursor = withSettingsUnknown(cursor)
    } else if (session.countPendingEntries() === 0) {
      cache.commitClientDataManifest(cursor)
      return { committed: cursor }
    }
    await pause(run, pendingEntriesWaitMs)
  }
  throw new Error('Backend data did not reach a stable client-replica revision while synchronizing')
}
