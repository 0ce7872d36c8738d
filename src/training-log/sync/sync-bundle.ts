import { isNewerRecommendationSnapshot, isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { ClientDataManifest } from '@/domain/sync/client-data-manifest'
import type { ClientSyncBundle } from '@/domain/sync/sync-client'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { AccountStores } from '../cache/account-stores'
import { applyClientSyncCore, applyClientSyncHome } from '../reads/sync-bundles'
import { absorbAcknowledgedExerciseMutations } from '../sets/queue/absorb-sets'
import type { ReplicaSession } from './replica-session'

/** Hands each part to its store, all in one go. Gives the writes that this has started. */
export function applySyncBundle(
  stores: AccountStores,
  bundle: ClientSyncBundle,
  refreshPending: boolean,
  shownWhenAsked: TrainingDay | null,
): Promise<boolean>[] {
  const { trainingLog: log } = stores
  const state = log.sharedState()
  if (bundle.core) applyClientSyncCore(state, bundle.core)
  if (bundle.home) applyClientSyncHome(state, bundle.home, { delta: bundle.homeIsDelta === true, shownWhenAsked })
  // Another phone may have logged the set that the lifter rests after.
  log.updateTimerFromDayExercises(log.lastSetDayId)
  if (bundle.programs) stores.programStore.applyClientSync(bundle.programs)
  if (bundle.templates) stores.sessionTemplateStore.applyClientSync(bundle.templates)

  const writes: Promise<boolean>[] = []
  if (bundle.bodyMetrics) writes.push(stores.bodyMetricsStore.applyClientSync(bundle.bodyMetrics))
  if (bundle.injuries) writes.push(stores.injuryStore.applyClientSync(bundle.injuries))

  const snapshot = bundle.recommendationSnapshot
  if (isValidRecommendationSnapshot(snapshot)) {
    log.reconcileRecommendationStartupManifest(snapshot.manifest, refreshPending)
    if (isNewerRecommendationSnapshot(log.homeRecommendationEvidence, snapshot))
      log.applyHomeRecommendationEvidence(snapshot)
  }
  return writes
}

/** An acknowledged set leaves its queue only when the replica that holds it is on the disk. Rejects when it is not. */
export async function commitReplicaDurably(
  { stores, cache }: ReplicaSession,
  manifest: ClientDataManifest,
  writes: readonly Promise<boolean>[],
  requireCurrent: () => void,
): Promise<void> {
  stores.trainingLog.settingsRevision = manifest.domainRevisions.core
  cache.replaceLaterDiary()
  const results = await Promise.all([cache.saveTrainingCache(), ...writes])
  requireCurrent()
  // Afterwards, so that serialising the evidence does not lengthen the task that applied the reply.
  results.push(await cache.saveRecommendationEvidence())
  requireCurrent()
  if (!results.every(Boolean)) throw new Error('Client replica domains could not be persisted before journal cleanup')
  const isAbsorbed = await absorbAcknowledgedExerciseMutations(
    stores.trainingLog.sharedState(),
    manifest.domainRevisions.training,
  )
  requireCurrent()
  if (!isAbsorbed) throw new Error('Acknowledged exercise journal could not be persisted before manifest commit')
  // The absorbed sets are marked as synced now.
  void cache.saveTrainingCache()
}
