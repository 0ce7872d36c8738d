import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { loadLargeCacheEntry } from '@/services/cache/large-cache'
import type { AccountStores } from './account-stores'
import type { TrainingCacheController } from './training-cache-controller'
import {
  isValidTrainingCacheRecord,
  recommendationEvidenceCacheKey,
  type TrainingCacheRecord,
  trainingCacheKey,
  trainingCacheSchemaVersion,
} from './training-cache-record'

function loadPlans({ programStore, sessionTemplateStore }: AccountStores, record: TrainingCacheRecord): void {
  // The lists come first: a program without them can't be read.
  for (const { id } of record.programs) {
    programStore.setProgramSessions(id, record.programSessionsByProgramId[id] ?? [])
    programStore.setProgramExerciseStates(id, record.programExerciseStatesByProgramId[id] ?? [])
    programStore.setProgramStartHistory(id, record.programStartHistoryByProgramId[id] ?? [])
  }
  programStore.setPrograms(record.programs)
  sessionTemplateStore.setTemplates(record.sessionTemplates)
  sessionTemplateStore.setTemplateDetails(Object.values(record.sessionTemplateDetailsById))
}

function loadLog({ trainingLog: log }: AccountStores, record: TrainingCacheRecord): void {
  log.hydrateCachedDays(record.days)
  log.offlineDayRevisions = record.offlineDayRevisions ?? null
  log.setRecoverySummary(record.recoverySummary)
  log.tovrikReadiness = record.tovrikReadiness
  if (record.favorites) log.pinnedFavoriteDrillIds = record.favorites
  log.hiddenDrillIds = record.hiddenDrillIds
  log.neverSuggestDrillIds = record.neverSuggestDrillIds
  log.drillNotes = record.drillNotes
  log.markRecommendationStartupManifestUnconfirmed()
  log.recommendationStartupManifest = record.recommendationStartupManifest
}

function loadRecord(
  stores: AccountStores,
  record: TrainingCacheRecord,
  details: TrainingDay[],
  evidence: unknown,
): void {
  const { trainingLog: log } = stores
  if (record.userProfile) log.applyAuthoritativeUserProfile(record.userProfile)
  loadPlans(stores, record)
  loadLog(stores, record)
  const { snapshot } = recordOrEmpty(evidence)
  if (isValidRecommendationSnapshot(snapshot)) log.applyHomeRecommendationEvidence(snapshot)
  log.mergeFetchedDays(details.filter((day) => log.dayById.has(String(day.dayId))))
  if (record.drillRecords) stores.recordsStore.hydrateFromCache(record.drillRecords)
}

function logDiscardedRecord(stored: unknown): void {
  const { cacheSchemaVersion } = recordOrEmpty(stored)
  if (cacheSchemaVersion === trainingCacheSchemaVersion) {
    console.warn('[TrainingRoot] Discarded malformed current-schema training cache', { cacheSchemaVersion })
  } else {
    console.info('[TrainingRoot] Replaced training cache from an older schema', {
      cachedSchemaVersion: typeof cacheSchemaVersion === 'string' ? cacheSchemaVersion : null,
      currentSchemaVersion: trainingCacheSchemaVersion,
    })
  }
}

/** Fills the stores from the caches. A record that can't be used is replaced at the next synchronisation. */
export async function hydrateCachedTrainingState(stores: AccountStores, cache: TrainingCacheController): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  const [stored, details, evidence] = await Promise.all([
    loadLargeCacheEntry(trainingCacheKey),
    cache.loadDayDetails(),
    loadLargeCacheEntry(recommendationEvidenceCacheKey),
    stores.catalogStore.hydrateFromCacheAsync(),
  ])
  if (!isSameAccount()) return
  if (stored === null) return cache.dropClientDataManifest()
  if (isValidTrainingCacheRecord(stored)) {
    try {
      loadRecord(stores, stored, details, evidence)
      return cache.markTrainingCacheHydrated()
    } catch (error) {
      console.warn('[TrainingRoot] Could not load the training cache', error)
    }
  }
  await cache.discardInvalidTrainingCache()
  logDiscardedRecord(stored)
}
