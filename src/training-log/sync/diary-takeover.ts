import { untilNothingIsHeld } from '@/services/after-paint'
import { takeOverDataMark } from '@/services/api/data-position'
import { readOwnerMark } from '@/services/cache/cache-owner'
import { loadLargeCacheEntry } from '@/services/cache/large-cache'
import { loadPlans, loadSettings } from '../cache/cached-training-state'
import { isValidTrainingCacheRecord, trainingCacheKey } from '../cache/training-cache-record'
import { findUnlistedDays } from '../cache/unlisted-days'
import { distrustDaysWithOrphanedSets } from './local-app-state'
import { hydrateRecordQueues } from './offline-stores'
import type { ReplicaSession } from './replica-session'

/**
 * Fills the stores with what lies on the disk, as a start does, but behind the page in view: all at once, and with the
 * lifter's unsent changes. Rejects when the disk can't be read. Then this tab stores and sends nothing until it can.
 */
export async function takeOverDiary({ stores, cache, captureAccount }: ReplicaSession): Promise<void> {
  const { trainingLog: log } = stores
  const isSameAccount = captureAccount()
  const isInTurn = cache.keeper.captureTurn()
  const isCurrent = () => isSameAccount() && isInTurn() && cache.ownsStorage()

  cache.forgetOwnData()
  const stored = await loadLargeCacheEntry(trainingCacheKey)
  cache.noteStoredRecord(stored)
  const record = isValidTrainingCacheRecord(stored) ? stored : null
  const dayIds = [...(record?.leadingDayIds ?? []), ...(record?.olderDayIds ?? [])]
  const days = record ? await cache.loadOlderDays(dayIds) : cache.inOwnForm(await findUnlistedDays())
  await untilNothingIsHeld()
  await hydrateRecordQueues(stores)
  // Whoever shows a new catalogue lays the queued exercises over it, and those of before may have been renamed since.
  await stores.catalogStore.rereadCatalogCache()
  // Read last, so that it covers all of the above. Without it, a backend that went back could not tell that it did.
  const mark = await readOwnerMark()
  if (!isCurrent()) return
  takeOverDataMark(mark ?? undefined)

  const areQueuesRead = await log.rereadWorkoutQueues(() => {
    if (!isCurrent()) return
    if (!record) {
      // Where the other tab has yet to store its first days, those that this one holds go on.
      if (days.length > 0) log.replaceByStoredDays(days)
      return cache.dropClientDataManifest()
    }
    const damagedIds = new Set(dayIds)
    for (const { dayId } of days) damagedIds.delete(dayId)
    const damaged = log.days.filter(({ dayId }) => damagedIds.has(dayId))
    loadSettings(stores, record)
    log.applyPendingSettingsMutationsOverlay()
    loadPlans(stores, record)
    for (const plans of [stores.programStore, stores.sessionTemplateStore])
      plans.settleUnqueuedPlans(record.unsentPlanIds ?? [])
    log.replaceByStoredDays(days)
    cache.markDaysRead(record)
    log.mergeFetchedDays(damaged, { reapplyPendingMutations: false })
    log.offlineDayRevisions = record.offlineDayRevisions ?? null
    if (record.drillRecords) stores.recordsStore.hydrateFromCache(record.drillRecords)
  })
  if (!areQueuesRead || !isCurrent()) return
  log.updateTimerFromDayExercises(log.lastSetDayId)
  distrustDaysWithOrphanedSets(stores)
  cache.keeper.noteDataRead()
}
