import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import { loadLargeCacheEntry, saveLargeCacheEntry } from '@/services/cache/large-cache'
import {
  isOnboardingCompleted,
  readLocalCacheValue,
  removeLocalCacheValue,
  setOnboardingCompleted,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import type { AccountStores } from './account-stores'
import type { DayDetailArchive } from './day-detail-archive'
import {
  isValidTrainingCacheRecord,
  mergeCachedDaySummaries,
  type RecommendationEvidenceCacheEntry,
  recommendationEvidenceCacheKey,
  type TrainingCacheRecord,
  trainingCacheKey,
  trainingCacheSchemaVersion,
} from './training-cache-record'
import { createTrainingRecordWriter } from './training-record-writer'

/** "1" while the last save of the training cache has succeeded. */
export const trainingCachePresentKey = 'training-cache-present'

/** `previous` fills in for what the stores have not read yet. */
function collectRecord(stores: AccountStores, previous: TrainingCacheRecord | null): TrainingCacheRecord {
  const { trainingLog: log, recordsStore, programStore, sessionTemplateStore } = stores
  const holdsRecords = recordsStore.hasLoaded || Object.keys(recordsStore.records).length > 0
  return {
    cacheSchemaVersion: trainingCacheSchemaVersion,
    offlineDayRevisions: log.offlineDayRevisions,
    days: previous ? mergeCachedDaySummaries(previous.days, log.days) : log.days,
    recoverySummary: log.recoverySummary ?? previous?.recoverySummary ?? null,
    tovrikReadiness: log.tovrikReadiness ?? previous?.tovrikReadiness ?? null,
    recommendationStartupManifest: log.recommendationStartupManifest ?? previous?.recommendationStartupManifest ?? null,
    drillRecords: holdsRecords ? recordsStore.records : (previous?.drillRecords ?? null),
    favorites: log.pinnedFavoriteDrillIds,
    hiddenDrillIds: log.hiddenDrillIds,
    neverSuggestDrillIds: log.neverSuggestDrillIds,
    drillNotes: log.drillNotes,
    userProfile: log.userProfile,
    programs: programStore.programs,
    programSessionsByProgramId: programStore.sessionsByProgramId,
    programExerciseStatesByProgramId: programStore.exerciseStatesByProgramId,
    programStartHistoryByProgramId: programStore.startHistoryByProgramId,
    sessionTemplates: sessionTemplateStore.templates,
    sessionTemplateDetailsById: sessionTemplateStore.templateDetailsById,
  }
}

function noteGoodSave(profile: UserProfile | null): void {
  // A profile from before the field existed counts as onboarded.
  const isOnboarded =
    profile !== null && (profile.onboardingCompletedAt === undefined || Boolean(profile.onboardingCompletedAt))
  if (isOnboarded !== isOnboardingCompleted()) setOnboardingCompleted(isOnboarded)
  if (readLocalCacheValue(trainingCachePresentKey) !== '1') writeLocalCacheValue(trainingCachePresentKey, '1')
}

/** Saves never overlap, and each call is answered by a save that began after it. A failure answers all who wait. */
function coalesceSaves(saveOnce: () => Promise<boolean>): () => Promise<boolean> {
  let running: Promise<boolean> | null = null
  let following: Promise<boolean> | null = null

  function start(): Promise<boolean> {
    running = saveOnce().finally(() => (running = null))
    return running
  }

  return () => {
    if (following !== null) return following
    if (!running) return start()
    following = running.then((isSaved) => {
      following = null
      return isSaved && start()
    })
    return following
  }
}

/** `claimStorage` is asked before anything is written: false when the storage is not this account's. */
export function createTrainingCacheSave(stores: AccountStores, archive: DayDetailArchive, claimStorage: () => boolean) {
  const { trainingLog: log } = stores
  const writer = createTrainingRecordWriter()
  let savedEvidence: RecommendationSnapshot | null = null

  async function writeRecordAndArchive(isCurrent: () => boolean): Promise<boolean> {
    const stored = log.hasFetchedDays ? null : await loadLargeCacheEntry(trainingCacheKey)
    if (!isCurrent()) return false
    const previous = !log.hasFetchedDays && isValidTrainingCacheRecord(stored) ? stored : null
    const record = collectRecord(stores, previous)
    const writes = await Promise.all([
      writer.write(record, isCurrent),
      archive.save(log.days, { keepsOtherDays: !log.hasFetchedDays }),
    ])
    const isSaved = writes.every(Boolean) && isCurrent()
    if (isSaved) noteGoodSave(record.userProfile)
    return isSaved
  }

  async function saveOnce(): Promise<boolean> {
    const isCurrent = archive.captureGeneration()
    try {
      if (!claimStorage()) return false
      if (await writeRecordAndArchive(isCurrent)) return true
      if (!isCurrent()) return false
      removeLocalCacheValue(trainingCachePresentKey)
      console.warn('[TrainingRoot] training cache save failed')
    } catch (error) {
      console.warn('[TrainingRoot] training cache save failed', error)
    }
    return false
  }

  async function saveRecommendationEvidence(): Promise<boolean> {
    if (!claimStorage()) return false
    const snapshot = log.homeRecommendationEvidence
    if (!snapshot || snapshot === savedEvidence) return true
    const isCurrent = archive.captureGeneration()
    const entry: RecommendationEvidenceCacheEntry = { snapshot, savedAtMs: Date.now() }
    const isSaved = await saveLargeCacheEntry(recommendationEvidenceCacheKey, entry)
    if (isSaved && isCurrent()) savedEvidence = snapshot
    return isSaved
  }

  return {
    saveTrainingCache: coalesceSaves(saveOnce),
    saveRecommendationEvidence,
    /** The stores have just been filled from the cache, so there is nothing to save yet. */
    markHydrated(): void {
      writer.markStored(collectRecord(stores, null))
      archive.markLoadedAs(log.days)
      savedEvidence = log.homeRecommendationEvidence
    },
    /** What is stored is no longer known: the next save writes everything. */
    forget(): void {
      writer.forget()
      archive.forget()
      savedEvidence = null
    },
  }
}
