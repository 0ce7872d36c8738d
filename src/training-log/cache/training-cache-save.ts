import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { readLargeCacheEntry, saveLargeCacheEntry, writeLargeCacheBatch } from '@/services/cache/large-cache'
import {
  isOnboardingCompleted,
  readLocalCacheValue,
  removeLocalCacheValue,
  setOnboardingCompleted,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import type { AccountStores } from './account-stores'
import type { DayArchive } from './day-archive'
import { type CachedDayIds, splitLeadingDays } from './leading-days'
import type { CacheWrite } from './saved-value'
import {
  isValidTrainingCacheRecord,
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
function collectRecord(
  stores: AccountStores,
  dayIds: CachedDayIds,
  previous: TrainingCacheRecord | null,
): TrainingCacheRecord {
  const { trainingLog: log, recordsStore, programStore, sessionTemplateStore } = stores
  const holdsRecords = recordsStore.hasLoaded || Object.keys(recordsStore.records).length > 0
  return {
    cacheSchemaVersion: trainingCacheSchemaVersion,
    offlineDayRevisions: log.offlineDayRevisions,
    leadingDayIds: dayIds.leadingDayIds,
    olderDayIds: dayIds.olderDayIds,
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

/** `claimStorage` is asked before anything is written: false when the storage is not this account's. */
export function createTrainingCacheSave(stores: AccountStores, archive: DayArchive, claimStorage: () => boolean) {
  const { trainingLog: log } = stores
  const writer = createTrainingRecordWriter()
  let generation = 0
  let savedEvidence: RecommendationSnapshot | null = null
  /** The log gets a new list at every change of a day. While it has the same, the clock alone causes no write. */
  let split: { of: readonly TrainingDay[]; dayIds: CachedDayIds } | null = null
  /** The days that the stored record names, and those that it named when the older ones were last packed. */
  let storedIds: CachedDayIds | null = null
  let idsWhenPacked: CachedDayIds | null = null

  function captureGeneration(): () => boolean {
    const captured = generation
    return () => captured === generation
  }

  /** The stored days that the log lacks only because it has not read them. */
  function listKeptIds(previous: TrainingCacheRecord | null): string[] {
    const unread = previous
      ? [...previous.leadingDayIds, ...previous.olderDayIds]
      : archive.listUnreadableIds().filter((dayId) => log.offlineDayRevisions?.[dayId] !== undefined)
    return unread.filter((dayId) => !log.dayById.has(dayId))
  }

  function listDayIds(keptIds: readonly string[]): CachedDayIds {
    if (split?.of !== log.days) split = { of: log.days, dayIds: splitLeadingDays(log.days, Date.now()) }
    const { dayIds } = split
    return keptIds.length > 0 ? { ...dayIds, olderDayIds: [...dayIds.olderDayIds, ...keptIds] } : dayIds
  }

  async function writeRecordAndArchive(isCurrent: () => boolean): Promise<boolean> {
    const read = log.hasFetchedDays ? null : await readLargeCacheEntry(trainingCacheKey)
    // Taken for an empty one, it would cost the device every stored day.
    if (read?.status === 'unreadable') return false
    const stored = read?.status === 'found' ? read.value : null
    if (!archive.knowsStoredIds()) await archive.learnStoredIds()
    if (!(await ensureCreatesStored(stores)) || !isCurrent() || log.isReadingCache) return false
    const previous = !log.hasFetchedDays && isValidTrainingCacheRecord(stored) ? stored : null
    const keptIds = listKeptIds(previous)
    const dayIds = listDayIds(keptIds)
    const record = collectRecord(stores, dayIds, previous)
    const isSaved = await writeTogether([writer.planWrite(record), archive.planWrite(log.days, keptIds)], isCurrent)
    if (!isSaved) return false
    storedIds = dayIds
    noteGoodSave(record.userProfile)
    return true
  }

  async function saveOnce(): Promise<boolean> {
    const isCurrent = captureGeneration()
    try {
      if (log.isReadingCache) await log.untilCacheIsRead()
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

  async function saveRecommendationEvidence(): Promise<boolean> {
    if (!claimStorage()) return false
    const snapshot = log.homeRecommendationEvidence
    if (!snapshot || snapshot === savedEvidence) return true
    const isCurrent = captureGeneration()
    const entry: RecommendationEvidenceCacheEntry = { snapshot, savedAtMs: Date.now() }
    const isSaved = await saveLargeCacheEntry(recommendationEvidenceCacheKey, entry)
    if (isSaved && isCurrent()) savedEvidence = snapshot
    return isSaved
  }

  /** Only makes the next start faster. What it leaves undone, the next call does. */
  async function packOlderDays(): Promise<void> {
    const dayIds = storedIds
    if (!dayIds || dayIds === idsWhenPacked || dayIds.olderDayIds.length === 0) return
    try {
      const { packDays } = await import('./day-packing')
      const latestIds = () => (claimStorage() ? storedIds : null)
      if (await packDays(dayIds.olderDayIds, latestIds)) idsWhenPacked = dayIds
    } catch (error) {
      console.warn('[TrainingRoot] Could not pack the older days', error)
    }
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
    idsWhenPacked = null
  }

  return {
    saveTrainingCache: coalesceSaves(saveOnce),
    saveRecommendationEvidence,
    packOlderDays,
    /** The stores have just been filled from this record, so there is nothing to save yet. */
    markHydrated(record: TrainingCacheRecord): void {
      writer.markStored(collectRecord(stores, record, null))
      archive.markStoredIds([...record.leadingDayIds, ...record.olderDayIds])
      archive.markLoaded(log.days)
      storedIds = record
      markEvidenceLoaded()
    },
    markEvidenceLoaded,
    forget,
    /** Saves that are under way write nothing more. */
    stop(): void {
      generation += 1
      forget()
    },
  }
}
