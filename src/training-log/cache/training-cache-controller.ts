import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { onAccountBoundary } from '@/services/account/account-generation'
import { type SessionCredential, uidFromCredential } from '@/services/auth/credentials'
import { lastSignInEnd } from '@/services/auth/sign-in-end'
import { isDeletionAsked, readOwnerMark } from '@/services/cache/cache-owner'
import { clearLargeCacheIfJournalsEmpty } from '@/services/cache/clear-if-journals-empty'
import {
  clearLargeCacheExceptPrefixes,
  journalKeyPrefix,
  listLargeCacheKeys,
  writeLargeCacheBatch,
} from '@/services/cache/large-cache'
import {
  cacheOwnerKey,
  clearAccountLocalCache,
  readLocalCacheValue,
  removeLocalCacheValue,
  writeLocalCacheValue,
} from '@/services/cache/local-cache'
import { type OwnerMark, writeFor } from '@/services/cache/owner-mark'
import { type AccountStores, resetStoresForAccountBoundary } from './account-stores'
import { wipeAccount } from './account-wipe'
import { createCacheEpoch } from './cache-epoch'
import { createDayArchive } from './day-archive'
import { createDiaryKeeper } from './diary-keeper'
import { createReplicaCursor } from './replica-cursor'
import { isOfLaterRelease, trainingCacheKey } from './training-cache-record'
import { createTrainingCacheSave, trainingCachePresentKey } from './training-cache-save'

export interface TrainingCacheHooks {
  /** Another account's changes are still queued on the device. They keep the new one out, whose credential this is. */
  onAccountSwitchBlocked?: (credential: SessionCredential) => void
  replaceRouteToTrainingHome?: () => Promise<unknown>
}

export type TrainingCacheController = ReturnType<typeof useTrainingCacheController>

const readLocalOwner = () => readLocalCacheValue(cacheOwnerKey)

/** Owns what the device keeps of the account's training between runs, and decides when it must go. */
export function useTrainingCacheController(stores: AccountStores, hooks: TrainingCacheHooks = {}) {
  const { authStore } = stores
  const archive = createDayArchive()
  const keeper = createDiaryKeeper()
  const saves = createTrainingCacheSave(stores, archive, claimStorage, keeper.isKeeper)
  const cursor = createReplicaCursor(keeper, saves.forget)
  /** The user whose data the stores hold. Without one, nothing is saved. */
  let owner = ''
  /** The stored diary is a later release's, and stays as it is for now. */
  let isKeptForLaterRelease = false

  for (const store of [stores.trainingLog, stores.programStore, stores.sessionTemplateStore])
    store.isDiaryKeeper = keeper.isKeeper
  onAccountBoundary(() => {
    owner = ''
    saves.stop()
  })

  /** Another tab may have signed out, or somebody else in. */
  const ownsStorage = () => owner !== '' && readLocalOwner() === owner

  /**
   * A browser may clear the site's data while the app is open, and then nothing says whose it is. A sign-out leaves a mark that
   * names nobody.
   */
  async function reclaimClearedStorage(): Promise<void> {
    const uid = owner
    const isCleared = () => uid !== '' && owner === uid && readLocalOwner() === null
    if (!isCleared()) return
    const mark = await readOwnerMark()
    if (isCleared() && (mark === null || mark.uid === uid)) writeLocalCacheValue(cacheOwnerKey, uid)
  }

  function claimStorage(): boolean {
    if (!ownsStorage() || isKeptForLaterRelease) return false
    if (keeper.isKeeper()) cursor.followOtherTabs()
    else cursor.doubtRecords()
    return keeper.isKeeper()
  }

  /** Call before the stores are filled anew with what another tab has stored. */
  function forgetOwnData(): void {
    saves.stop()
    cursor.takeOver()
  }

  function disownCaches(): void {
    saves.stop()
    cursor.drop()
  }

  async function clearOtherAccount(): Promise<void> {
    owner = ''
    writeFor(null)
    saves.stop()
    if (!(await clearLargeCacheIfJournalsEmpty())) {
      const { credential } = authStore
      authStore.holdBack()
      hooks.onAccountSwitchBlocked?.(credential)
      throw new Error('Account switch blocked: local changes must be synced or explicitly discarded first')
    }
    clearAccountLocalCache()
    resetStoresForAccountBoundary(stores, { resetCatalog: true })
    // A catalogue saved behind the first clearing would hand the former user's own drills to the next.
    await clearLargeCacheExceptPrefixes([journalKeyPrefix])
  }

  /** The data may be opened, and written, from here on. */
  function openFor(uid: string, mark: OwnerMark | null): void {
    writeLocalCacheValue(cacheOwnerKey, uid)
    if (readLocalOwner() !== uid) throw new Error('The owner of the local data could not be stored')
    writeFor(uid)
    owner = uid
    keeper.takeTurn()
    keeper.noteDataRead()
    cursor.adopt(mark)
  }

  async function validateCacheOwnership(): Promise<void> {
    const uid = uidFromCredential(authStore.credential)
    const isStillCurrent = () => uid !== '' && uid === uidFromCredential(authStore.credential)
    const mark = await readOwnerMark()
    if (!isStillCurrent()) return
    // After a crash local storage may speak of an earlier time, and hold another account's drafts.
    if (mark && readLocalOwner() !== mark.uid) clearAccountLocalCache()
    const storedUid = mark ? mark.uid : readLocalOwner()
    if (storedUid === null || storedUid === uid) return openFor(uid, mark)
    // It may even bring back somebody who has signed out since, or given way to another.
    if (mark && !authStore.hasSignedIn) return authStore.signOut()
    await clearOtherAccount()
    if (isStillCurrent()) openFor(uid, null)
  }

  /** The cursor goes too: it would vouch for a profile and plans that the device no longer has. */
  async function discardInvalidTrainingCache(): Promise<void> {
    disownCaches()
    removeLocalCacheValue(trainingCachePresentKey)
    // Days have lain under several keys, which all begin so.
    const dayKeys = (await listLargeCacheKeys()).filter((key) => key.startsWith('training-day'))
    const isCleared = await writeLargeCacheBatch(new Map(), [trainingCacheKey, ...dayKeys])
    if (!isCleared) throw new Error('Could not clear offline history')
  }

  /** Call with the record that was read, before its days are. */
  function noteStoredRecord(stored: unknown): void {
    isKeptForLaterRelease = isOfLaterRelease(stored)
    if (isKeptForLaterRelease) cursor.drop()
  }

  /** Call once the backend has given everything that the cursor doesn't vouch for. */
  function replaceLaterDiary(): void {
    if (!isKeptForLaterRelease) return
    isKeptForLaterRelease = false
    saves.forget()
  }

  const inOwnForm = (days: TrainingDay[]) => (isKeptForLaterRelease ? days.map(normalizeTrainingDay) : days)

  /** The cursor would vouch for a day that is damaged, so it goes with it. */
  const withAllOrNoCursor =
    (load: (dayIds: readonly string[]) => Promise<TrainingDay[]>) =>
    async (dayIds: readonly string[]): Promise<TrainingDay[]> => {
      const days = await load(dayIds)
      if (days.length < dayIds.length) cursor.drop()
      return inOwnForm(days)
    }

  function applyLoggedOutUi(): void {
    stores.modeStore.clearExercise()
    hooks.replaceRouteToTrainingHome?.().catch(() => {})
  }

  /** The stored data and the queues stay, for the same account's next sign-in; unless its user has deleted it here. */
  async function onAuthCleared(): Promise<void> {
    const uid = owner
    resetStoresForAccountBoundary(stores, { resetCatalog: true })
    applyLoggedOutUi()
    if (!uid || lastSignInEnd() !== 'accountDeleted' || !(await isDeletionAsked(uid))) return
    await wipeAccount(stores, { uid }).catch((error: unknown) =>
      console.error('[TrainingRoot] Failed to clear the deleted account', error),
    )
  }

  async function leaveAccount(): Promise<void> {
    await authStore.signOut()
    applyLoggedOutUi()
  }

  /**
   * The lifter was told that signing out had failed, but the diary has gone from the disk since, which takes no more of
   * it. While it hung, nothing could be stored that would be lost now.
   */
  function finishLateLogout(): void {
    if (!ownsStorage()) return
    resetStoresForAccountBoundary(stores, { resetCatalog: true })
    clearAccountLocalCache()
    void leaveAccount()
  }

  /** Deletes everything of the account from the device, unsent changes included; also when it is signed out already. */
  async function discardAccount(): Promise<void> {
    const uid = owner || ((await readOwnerMark())?.uid ?? readLocalOwner() ?? '')
    await wipeAccount(stores, { uid, onLateDeletion: finishLateLogout })
  }

  async function logout(): Promise<void> {
    await discardAccount()
    await leaveAccount()
  }

  return {
    ...createCacheEpoch(disownCaches),
    validateCacheOwnership,
    keeper,
    ownsStorage,
    reclaimClearedStorage,
    forgetOwnData,
    applyLoggedOutUi,
    onAuthCleared,
    getClientDataManifestCursor: cursor.read,
    commitClientDataManifest: cursor.commit,
    invalidateClientDataIdentity: cursor.invalidateIdentity,
    dropClientDataManifest: cursor.drop,
    discardInvalidTrainingCache,
    noteStoredRecord,
    replaceLaterDiary,
    isKeptForLaterRelease: () => isKeptForLaterRelease,
    inOwnForm,
    saveTrainingCache: saves.saveTrainingCache,
    saveRecommendationEvidence: saves.saveRecommendationEvidence,
    bindOlderDays: saves.bindOlderDays,
    markTrainingCacheHydrated: saves.markHydrated,
    markDaysRead: saves.markDaysRead,
    markEvidenceLoaded: saves.markEvidenceLoaded,
    loadLeadingDays: withAllOrNoCursor(archive.loadLeading),
    loadOlderDays: withAllOrNoCursor(archive.loadOlder),
    markDaysLoaded: archive.markLoaded,
    discardAccount,
    logout,
  }
}
