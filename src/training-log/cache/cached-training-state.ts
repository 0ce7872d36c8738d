import { recordOrEmpty } from '@/domain/basics/unknown-values'
import { isReadableRecommendationSnapshot, isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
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

const daysPerRead = 64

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

function loadLog({ trainingLog: log }: AccountStores, record: TrainingCacheRecord, days: unknown[]): void {
  log.hydrateCachedDays(days, record.olderDayIds)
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

function loadRecord(stores: AccountStores, record: TrainingCacheRecord, days: unknown[], evidence: unknown): void {
  const { trainingLog: log } = stores
  if (record.userProfile) log.applyAuthoritativeUserProfile(record.userProfile)
  loadPlans(stores, record)
  loadLog(stores, record, days)
  const { snapshot } = recordOrEmpty(evidence)
  if (isReadableRecommendationSnapshot(snapshot)) log.applyHomeRecommendationEvidence(snapshot)
  log.refreshTovrikReadinessPatternRequirements(null, log.days)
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

async function readRecordWithLeadingDays(cache: TrainingCacheController) {
  const stored = await loadLargeCacheEntry(trainingCacheKey)
  return { stored, days: isValidTrainingCacheRecord(stored) ? await cache.loadDays(stored.leadingDayIds) : [] }
}

/**
 * Fills the stores from the caches, but for `completeCachedTrainingState`. A record that can't be used is replaced at the next
 * synchronisation.
 */
export async function hydrateCachedTrainingState(stores: AccountStores, cache: TrainingCacheController): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  const [{ stored, days }, evidence] = await Promise.all([
    readRecordWithLeadingDays(cache),
    loadLargeCacheEntry(recommendationEvidenceCacheKey),
    stores.catalogStore.hydrateFromCacheAsync(),
  ])
  if (!isSameAccount()) return
  if (stored === null) return cache.dropClientDataManifest()
  if (isValidTrainingCacheRecord(stored)) {
    try {
      loadRecord(stores, stored, days, evidence)
      return cache.markTrainingCacheHydrated(stored)
    } catch (error) {
      console.warn('[TrainingRoot] Could not load the training cache', error)
    }
  }
  await cache.discardInvalidTrainingCache()
  logDiscardedRecord(stored)
}

/** Reads the days that the start has left, a few at a time so that the screen stays alive, and adds them in one go. */
async function hydrateOlderDays({ trainingLog: log }: AccountStores, cache: TrainingCacheController): Promise<void> {
  const dayIds = log.unreadDayIds
  const readFrom = (start: number) => cache.loadDays(dayIds.slice(start, start + daysPerRead))
  const days: TrainingDay[] = []
  let reading = readFrom(0)
  for (let start = 0; start < dayIds.length; start += daysPerRead) {
    const current = reading
    // The storage fetches the next days while these are worked on.
    reading = readFrom(start + daysPerRead)
    const copies = await current
    // The log was reset, or filled anew.
    if (log.unreadDayIds !== dayIds) return
    days.push(...log.prepareCachedDays(copies))
  }
  log.addOlderCachedDays(days)
  cache.markDaysLoaded(days)
}

/** What is too slow to do before the home screen shows: hashing the evidence, and reading the older days. */
export async function completeCachedTrainingState(
  stores: AccountStores,
  cache: TrainingCacheController,
): Promise<void> {
  const { trainingLog: log } = stores
  const evidence: unknown = log.homeRecommendationEvidence
  if (evidence && !isValidRecommendationSnapshot(evidence)) log.applyHomeRecommendationEvidence(null)
  if (log.isReadingHistory) await hydrateOlderDays(stores, cache)
}
