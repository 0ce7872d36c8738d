import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { saveLargeCacheEntry, writeLargeCacheBatch } from '@/services/cache/large-cache'
import {
  isOnboardingCompleted,
  readLocalCacheValue,
  removeLocalCacheValue,
  setOnboardingCompleted,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { type CachedDayIds, splitLeadingDays } from '../getters/leading-days'
import type { AccountStores } from './account-stores'
import type { DayArchive } from './day-archive'
import { bindDays, renewEntries } from './day-entries'
import type { CacheWrite } from './saved-value'
import {
  type RecommendationEvidenceCacheEntry,
  recommendationEvidenceCacheKey,
  type TrainingCacheRecord,
  trainingCacheSchemaVersion,
} from './training-cache-record'
import { createTrainingRecordWriter } from './training-record-writer'

/** "1" while the last save of the training cache has succeeded. */
export const trainingCachePresentKey = 'training-cache-present'

function collectRecord(stores: AccountStores, dayIds: CachedDayIds): TrainingCacheRecord {
  const { trainingLog: log, recordsStore, programStore, sessionTemplateStore } = stores
  const holdsRecords = recordsStore.hasLoaded || Object.keys(recordsStore.records).length > 0
  return {
    cacheSchemaVersion: trainingCacheSchemaVersion,
    offlineDayRevisions: log.offlineDayRevisions,
    leadingDayIds: dayIds.leadingDayIds,
    olderDayIds: dayIds.olderDayIds,
    recoverySummary: log.recoverySummary,
    tovrikReadiness: log.tovrikReadiness,
    recommendationStartupManifest: log.recommendationStartupManifest,
    drillRecords: holdsRecords ? recordsStore.records : null,
    favorites: log.pinnedFavoriteDrillIds,
    hiddenDrillIds: log.hiddenDrillIds,
    neverSuggestDrillIds: log.neverSuggestDrillIds,
    drillNotes: log.drillNotes,
    settingsRevision: log.settingsRevision,
    lastSettingChanges: log.lastSettingChanges,
    userProfile: log.userProfile,
    programs: programStore.programs,
    programSessionsByProgramId: programStore.sessionsByProgramId,
    programExerciseStatesByProgramId: programStore.exerciseStatesByProgramId,
    programStartHistoryByProgramId: programStore.startHistoryByProgramId,
    sessionTemplates: sessionTemplateStore.templates,
    sessionTemplateDetailsById: sessionTemplateStore.templateDetailsById,
    unsentPlanIds: [...programStore.listUnsentPlanIds(), ...sessionTemplateStore.listUnsentPlanIds()],
  }
}

/** A day or a plan that is cached without its create would take sets and edits that can never be sent. */
async function ensureCreatesStored({ trainingLog, programStore, sessionTemplateStore }: AccountStores) {
  const writes = [
    trainingLog.ensureDayQueueStored(),
    programStore.ensureQueueStored(),
    sessionTemplateStore.ensureQueueStored(),
  ]
  return (await Promise.all(writes)).every(Boolean)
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

/** All or nothing, so that the record never names a day or a revision that the archive lacks. */
async function writeTogether(writes: readonly CacheWrite[], isCurrent: () => boolean): Promise<boolean> {
  const puts = new Map(writes.flatMap((write) => [...write.puts]))
  const deletes = writes.flatMap((write) => write.deletes)
  const isStored = puts.size + deletes.length === 0 || (await writeLargeCacheBatch(puts, deletes, isCurrent))
  if (!isStored || !isCurrent()) return false
  for (const write of writes) write.onStored()
  return true
}

/**
 * `claimStorage` is asked before anything is written: false when the storage is not this account's, or another tab keeps
 * it, which `isKeeper` tells again before each write.
 */
export function createTrainingCacheSave(
  stores: AccountStores,
  archive: DayArchive,
  claimStorage: () => boolean,
  isKeeper: () => boolean,
) {
  const { trainingLog: log } = stores
  const writer = createTrainingRecordWriter()
  let generation = 0
  let savedEvidence: RecommendationSnapshot | null = null
  /** The log gets a new list at every change of a day. While it has the same, the clock alone causes no write. */
  let split: { of: readonly TrainingDay[]; dayIds: CachedDayIds } | null = null
  /** The days that the stored record names. */
  let storedIds: CachedDayIds | null = null

  function captureGeneration(): () => boolean {
    const captured = generation
    return () => captured === generation && isKeeper()
  }

  function listDayIds(): CachedDayIds {
    if (split?.of !== log.days) split = { of: log.days, dayIds: splitLeadingDays(log.days, Date.now()) }
    return split.dayIds
  }

  async function writeRecordAndArchive(isCurrent: () => boolean): Promise<boolean> {
    if (!archive.knowsStoredIds()) await archive.learnStoredIds()
    if (!(await ensureCreatesStored(stores)) || !isCurrent() || log.isReadingHistory) return false
    const dayIds = listDayIds()
    const record = collectRecord(stores, dayIds)
    const isSaved = await writeTogether([writer.planWrite(record), archive.planWrite(log.days)], isCurrent)
    if (!isSaved) return false
    storedIds = dayIds
    log.storeRequeuedSets()
    noteGoodSave(record.userProfile)
    return true
  }

  async function saveOnce(): Promise<boolean> {
    const isCurrent = captureGeneration()
    try {
      if (log.isReadingHistory) await log.untilHistoryIsRead()
      if (!isCurrent() || !claimStorage()) return false
      if (await writeRecordAndArchive(isCurrent)) return true
      if (!isCurrent()) return false
      removeLocalCacheValue(trainingCachePresentKey)
      console.warn('[TrainingRoot] training cache save failed')
    } catch (error) {
      console.warn('[TrainingRoot] training cache save failed', error)
    }
    return false
  }

  const saveTrainingCache = coalesceSaves(saveOnce)

  async function saveRecommendationEvidence(): Promise<boolean> {
    if (!claimStorage()) return false
    const snapshot = log.homeRecommendationEvidence
    if (!snapshot || snapshot === savedEvidence) return true
    const isCurrent = captureGeneration()
    const entry: RecommendationEvidenceCacheEntry = {
      snapshot,
      savedAtMs: Date.now(),
      isIntact: isValidRecommendationSnapshot(snapshot),
    }
    const isSaved = await saveLargeCacheEntry(recommendationEvidenceCacheKey, entry)
    if (isSaved && isCurrent()) savedEvidence = snapshot
    return isSaved
  }

  /** Only makes the next start faster. */
  async function bindOlderDays(): Promise<void> {
    const isSameGeneration = captureGeneration()
    const isCurrent = () => isSameGeneration() && claimStorage()
    // The record first: an earlier build that is started again must see that it can't read the days.
    if (archive.outdatedKeys.size > 0 && !(await saveTrainingCache())) return
    if (storedIds) await bindDays(storedIds.olderDayIds, isCurrent)
    await renewEntries(archive.outdatedKeys, isCurrent)
  }

  /** The log holds the days that this record names as they were read. */
  function markDaysRead(record: TrainingCacheRecord): void {
    archive.markStoredIds([...record.leadingDayIds, ...record.olderDayIds])
    archive.markLoaded(log.days)
    storedIds = record
  }

  function markEvidenceLoaded(): void {
    savedEvidence = log.homeRecommendationEvidence
  }

  /** What is stored is no longer known: the next save writes everything. */
  function forget(): void {
    writer.forget()
    archive.forget()
    savedEvidence = null
    storedIds = null
  }

  return {
    saveTrainingCache,
    saveRecommendationEvidence,
    bindOlderDays,
    /** The stores have just been filled from this record, so there is nothing to save yet. The queues come later. */
    markHydrated(record: TrainingCacheRecord): void {
      const { cacheSchemaVersion, unsentPlanIds } = record
      writer.markStored({ ...collectRecord(stores, record), cacheSchemaVersion, unsentPlanIds })
      markDaysRead(record)
      markEvidenceLoaded()
    },
    markDaysRead,
    markEvidenceLoaded,
    forget,
    /** Saves that are under way write nothing more. */
    stop(): void {
      generation += 1
      forget()
    },
  }
}
