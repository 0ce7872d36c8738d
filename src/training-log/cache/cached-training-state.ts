import { recordOrEmpty } from '@/domain/basics/unknown-values'
import {
  checkRecommendationSnapshotInSteps,
  isReadableRecommendationSnapshot,
  isValidRecommendationSnapshot,
  trustRecommendationSnapshot,
} from '@/domain/plans/snapshot-check'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { untilNothingIsHeld, yieldToInput } from '@/services/after-paint'
import { loadLargeCacheEntry } from '@/services/cache/large-cache'
import type { AccountStores } from './account-stores'
import type { TrainingCacheController } from './training-cache-controller'
import {
  hasReadableDays,
  isValidTrainingCacheRecord,
  recommendationEvidenceCacheKey,
  type TrainingCacheRecord,
  trainingCacheKey,
  trainingCacheSchemaVersion,
} from './training-cache-record'

/** In place of those that the stores hold: another tab may have deleted one. */
export function loadPlans({ programStore, sessionTemplateStore }: AccountStores, record: TrainingCacheRecord): void {
  // The lists come first: a program without them can't be read.
  for (const { id } of record.programs) {
    programStore.setProgramSessions(id, record.programSessionsByProgramId[id] ?? [])
    programStore.setProgramExerciseStates(id, record.programExerciseStatesByProgramId[id] ?? [])
    programStore.setProgramStartHistory(id, record.programStartHistoryByProgramId[id] ?? [])
  }
  programStore.setPrograms(record.programs)
  const templates = record.sessionTemplates.flatMap(({ id }) => record.sessionTemplateDetailsById[id] ?? [])
  sessionTemplateStore.applyClientSync({ templates })
}

/** Before the queued changes of settings are laid over them. */
export function loadSettings({ trainingLog: log }: AccountStores, record: TrainingCacheRecord): void {
  if (record.userProfile) log.applyAuthoritativeUserProfile(record.userProfile)
  if (record.favorites) log.pinnedFavoriteDrillIds = record.favorites
  log.hiddenDrillIds = record.hiddenDrillIds
  log.neverSuggestDrillIds = record.neverSuggestDrillIds
  log.drillNotes = record.drillNotes
  log.settingsRevision = record.settingsRevision ?? 0
  log.lastSettingChanges = record.lastSettingChanges ?? null
}

function loadLog({ trainingLog: log }: AccountStores, record: TrainingCacheRecord, days: readonly TrainingDay[]): void {
  log.hydrateCachedDays(days, record.olderDayIds)
  log.offlineDayRevisions = record.offlineDayRevisions ?? null
  log.setRecoverySummary(record.recoverySummary)
  log.tovrikReadiness = record.tovrikReadiness
  log.markRecommendationStartupManifestUnconfirmed()
  log.recommendationStartupManifest = record.recommendationStartupManifest
}

function snapshotOf(evidence: unknown): unknown {
  const { snapshot, isIntact } = recordOrEmpty(evidence)
  if (isIntact === true) trustRecommendationSnapshot(snapshot)
  return snapshot
}

function loadEvidence({ trainingLog: log }: AccountStores, evidence: unknown): void {
  const snapshot = snapshotOf(evidence)
  if (isReadableRecommendationSnapshot(snapshot)) log.applyHomeRecommendationEvidence(snapshot)
  log.refreshTovrikReadinessPatternRequirements(null, log.days)
}

function loadRecord(
  stores: AccountStores,
  record: TrainingCacheRecord,
  days: readonly TrainingDay[],
  evidence: unknown,
): void {
  loadSettings(stores, record)
  // One that was saved before the first synchronisation can't tell that the account has no plans.
  const knowsPlans = record.offlineDayRevisions || record.programs.length > 0 || record.sessionTemplates.length > 0
  if (knowsPlans) loadPlans(stores, record)
  loadLog(stores, record, days)
  loadEvidence(stores, evidence)
  if (record.drillRecords) stores.recordsStore.hydrateFromCache(record.drillRecords)
}

/** Every day has an entry of its own, or a volume, which outlives the record. The rest comes with the next synchronisation. */
async function loadDaysAlone({ trainingLog: log }: AccountStores, cache: TrainingCacheController): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  cache.dropClientDataManifest()
  const { findUnlistedDays } = await import('./unlisted-days')
  const days = cache.inOwnForm(await findUnlistedDays())
  if (isSameAccount() && days.length > 0) log.hydrateCachedDays(days)
}

async function discardOlderSchema(cache: TrainingCacheController, stored: unknown): Promise<void> {
  await cache.discardInvalidTrainingCache()
  const { cacheSchemaVersion } = recordOrEmpty(stored)
  console.info('[TrainingRoot] Replaced training cache from an older schema', {
    cachedSchemaVersion: typeof cacheSchemaVersion === 'string' ? cacheSchemaVersion : null,
    currentSchemaVersion: trainingCacheSchemaVersion,
  })
}

/** The home screen's first paint needs no evidence. Where the other pages wait for older days, it comes with those. */
async function readLeadingEntries(cache: TrainingCacheController) {
  const stored = await loadLargeCacheEntry(trainingCacheKey)
  cache.noteStoredRecord(stored)
  const record = isValidTrainingCacheRecord(stored) ? stored : null
  if (!record) return { stored, record, days: [], evidence: null }
  const [days, evidence] = await Promise.all([
    cache.loadLeadingDays(record.leadingDayIds),
    record.olderDayIds.length === 0 ? loadLargeCacheEntry(recommendationEvidenceCacheKey) : null,
  ])
  return { stored, record, days, evidence }
}

/**
 * Fills the stores from the caches, but for `completeCachedTrainingState`, and gives the record that it used. One that
 * can't be used is replaced at the next synchronisation.
 */
export async function hydrateCachedTrainingState(
  stores: AccountStores,
  cache: TrainingCacheController,
): Promise<TrainingCacheRecord | null> {
  const isSameAccount = captureAccountGeneration()
  const [{ stored, record, days, evidence }] = await Promise.all([
    readLeadingEntries(cache),
    stores.catalogStore.hydrateFromCacheAsync(),
  ])
  if (!isSameAccount()) return null
  if (!hasReadableDays(stored)) {
    await discardOlderSchema(cache, stored)
    return null
  }
  if (record) {
    try {
      loadRecord(stores, record, days, evidence)
      cache.markTrainingCacheHydrated(record)
      return record
    } catch (error) {
      console.warn('[TrainingRoot] Could not load the training cache', error)
    }
  }
  if (stored !== null) console.warn('[TrainingRoot] Discarded malformed current-schema training cache')
  await loadDaysAlone(stores, cache)
  return null
}

function dropBrokenEvidence({ trainingLog: log }: AccountStores): void {
  const evidence: unknown = log.homeRecommendationEvidence
  if (evidence && !isValidRecommendationSnapshot(evidence)) log.applyHomeRecommendationEvidence(null)
}

async function hydrateEvidence(stores: AccountStores, cache: TrainingCacheController): Promise<void> {
  const { trainingLog: log } = stores
  const dayIds = log.unreadDayIds
  const evidence = await loadLargeCacheEntry(recommendationEvidenceCacheKey)
  await checkRecommendationSnapshotInSteps(snapshotOf(evidence), yieldToInput)
  await untilNothingIsHeld()
  // The log was reset, or filled anew.
  if (log.unreadDayIds !== dayIds || log.homeRecommendationEvidence) return
  loadEvidence(stores, evidence)
  dropBrokenEvidence(stores)
  cache.markEvidenceLoaded()
}

/**
 * What is too slow to do before the home screen shows: the evidence and its hash, and the older days. Those come in one
 * go and last, because their arrival opens the pages that prescribe.
 */
export async function completeCachedTrainingState(
  stores: AccountStores,
  cache: TrainingCacheController,
): Promise<void> {
  const { trainingLog: log } = stores
  if (!log.isReadingHistory) return dropBrokenEvidence(stores)
  const dayIds = log.unreadDayIds
  const [days] = await Promise.all([cache.loadOlderDays(dayIds), hydrateEvidence(stores, cache)])
  await untilNothingIsHeld()
  // Else the log was reset, or filled anew.
  if (log.unreadDayIds !== dayIds) return
  log.addOlderCachedDays(days)
  cache.markDaysLoaded(days)
}
