/*
 * Runs changes of settings against a test backend and the device's cache, and checks what is
 * shown, queued and sent. A restart is played by a reset or new state, followed by
 * `hydratePendingSettingsMutations`, which brings back the stored queue and its changes. States
 * within a test share the cache, so two of them can stand for two tabs.
 */
import { beforeEach, expect, test } from 'vitest'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { clearLargeCacheExceptPrefixes } from '@/services/cache/large-cache'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import type { RetryOptions } from '@/services/queues/retry-pass'
import { startBackend } from '../../../tests/support/backend'
import { applyUserProfilePayload } from '../profile/apply-profile'
import { lifter } from '../profile/profile.fixture'
import { saveUserProfile } from '../profile/save-profile'
import { hydratePendingSettingsMutations } from '../queue-actions'
import { retryPendingSettingsMutations } from '../sending/settings-retry'
import { createTrainingLogState, resetTrainingLogState } from '../store/training-log-state'
import {
  setDrillHidden,
  setDrillNeverSuggested,
  setDrillNote,
  setPinnedFavorites,
  togglePinnedFavorite,
} from './drill-preferences'

// No prefix is spared, so a queue stored by one test can't turn up in the next.
beforeEach(() => clearLargeCacheExceptPrefixes([]))

async function connectedLog() {
  const backend = await startBackend()
  const { credential } = backend.createAccount()
  const state = createTrainingLogState()
  // The caller's options come last, so a test can still override `force`.
  const flush = (options?: RetryOptions) =>
    retryPendingSettingsMutations(state, credential, { force: true, ...options })
  return { backend, state, flush }
}

test('settings changed offline survive a restart and are sent once each', async () => {
  const { backend, state, flush } = await connectedLog()
  // 0 and 2.5 are no drill ids and change nothing; '3' and 3 are the same drill, which leaves [3,
  // 9].
  for (const id of [9, '3', 3, 0, 2.5]) setDrillHidden(state, id, true)
  await setDrillNote(state, 4, ` ${'x'.repeat(2500)}`)
  await setDrillNote(state, 5, 'Seat on 4')
  // The blank text removes the note, so only drill 4 has one in the end.
  await setDrillNote(state, 5, '  ')
  saveUserProfile(state, { ...lifter, equipmentProfiles: [] })
  await setDrillNeverSuggested(state, 7, true)
  await setPinnedFavorites(state, [5, 3, 8])
  await togglePinnedFavorite(state, 8)
  const expected = {
    pinnedFavoriteDrillIds: [5, 3],
    hiddenDrillIds: [3, 9],
    neverSuggestDrillIds: [7],
    userProfile: lifter,
  }

  // Empties the state but not the stored queue, from which the next line must bring everything
  // back.
  resetTrainingLogState(state)
  await hydratePendingSettingsMutations(state)
  expect(state).toMatchObject(expected)
  await flush()
  expect(state).toMatchObject({ ...expected, pendingSettingsMutations: [] })
  expect(state.drillNotes).toEqual({ 4: 'x'.repeat(2000) })
  expect(state.userProfile?.onboardingCompletedAt).toBeTruthy()
  // Three lists, the profile and the notes of drills 4 and 5 make six. The two changes of note 5
  // go as one request, as do those of the favourites.
  expect(backend.requestedPaths).toHaveLength(6)
})

test('a setting is in the stored diary before it is sent, or a kill after the answer would hide it', async () => {
  const { backend, state, flush } = await connectedLog()
  setDrillHidden(state, 9, true)
  const saves: unknown[] = []
  // Records what is held and what has been requested at the moment of saving. A lone 9 means that
  // the setting was there and no request had gone out.
  await flush({ saveReplica: async () => saves.push([...state.hiddenDrillIds, ...backend.requestedPaths]) })
  expect(saves).toEqual([[9]])
})

test('a tab shows what another has changed beside its own changes, though neither knew of the other’s', async () => {
  const tabs = [createTrainingLogState(), createTrainingLogState()] as const
  const known = payloadOfProfile(applyUserProfilePayload(tabs[0], lifter))
  applyUserProfilePayload(tabs[1], lifter)
  await saveUserProfile(tabs[0], { ...known, height: 161 }).localPersistence
  await setPinnedFavorites(tabs[0], [5])
  // This payload still has the old height, as the second tab has not seen the 161. Only the
  // display mode differs from what the tab started with, so only that may win.
  await saveUserProfile(tabs[1], { ...known, weightDisplayMode: 'total' }).localPersistence
  await setPinnedFavorites(tabs[1], [3])
  for (const state of tabs) {
    await hydratePendingSettingsMutations(state)
    expect(state.userProfile).toMatchObject({ height: 161, weightDisplayMode: 'total' })
    // Compared as sets, because the order in which the two tabs' favourites are joined doesn't
    // matter here.
    expect(new Set(state.pinnedFavoriteDrillIds)).toEqual(new Set([3, 5]))
  }
})

test('a setting that was changed back is shown so, also over a copy that was stored in between', async () => {
  const state = createTrainingLogState()
  const known = payloadOfProfile(applyUserProfilePayload(state, lifter))
  await setPinnedFavorites(state, [5])
  await saveUserProfile(state, { ...known, height: 161 }).localPersistence
  const stored = { userProfile: state.userProfile, pinnedFavoriteDrillIds: [5] }
  // Back to the start. Were the two changes to cancel out and leave nothing queued, the copy taken
  // above would bring back 161 and [5].
  await setPinnedFavorites(state, [])
  await saveUserProfile(state, known).localPersistence

  const restarted = Object.assign(createTrainingLogState(), stored)
  await hydratePendingSettingsMutations(restarted)
  expect(restarted).toMatchObject({ userProfile: { height: known.height }, pinnedFavoriteDrillIds: [] })
})

test('lists and notes that can’t be stored are undone, back to the entry queued before them', async () => {
  const state = createTrainingLogState()
  await setPinnedFavorites(state, [5])
  await setDrillNote(state, 5, 'Seat on 4')
  // Only what was queued above is stored; each save from here on fails.
  failLargeCache('put')
  const failure = 'Could not save favorite preference locally'
  // Both toggles start before either fails. Undone in the wrong order, they would leave [5, 3]
  // instead of [5].
  await Promise.all([3, 4].map((id) => expect(togglePinnedFavorite(state, id)).rejects.toThrow(failure)))
  await expect(setDrillNeverSuggested(state, 3, true)).rejects.toThrow('daily workout preference')
  await expect(setDrillNote(state, 5, 'Seat on 5')).rejects.toThrow('the note')
  expect(state).toMatchObject({
    pinnedFavoriteDrillIds: [5],
    neverSuggestDrillIds: [],
    drillNotes: { 5: 'Seat on 4' },
    pendingSettingsMutations: [{ drillIds: [5] }, { note: 'Seat on 4' }],
  })
})

test('a reply changes nothing after a newer change, or in the next account', async () => {
  const { backend, state, flush } = await connectedLog()
  await setPinnedFavorites(state, [5, 3])
  for (const [interrupt, favorites] of [
    [() => setPinnedFavorites(state, [3]), [3]],
    [() => resetTrainingLogState(state), []],
  ] as const) {
    const answer = backend.holdNextAnswer('/set_favorite_drills')
    // The second round needs no change of its own: it sends the [3] that the first leaves queued.
    const pass = flush()
    // The request must have reached the backend before the interruption, or the newer change could
    // still be merged into the entry being sent.
    await answer.arrived
    await interrupt()
    answer.release()
    await pass
    expect(state.pinnedFavoriteDrillIds).toEqual(favorites)
    // The lengths happen to match: the newer change waits as one entry for one favourite, and a
    // reset leaves neither.
    expect(state.pendingSettingsMutations).toHaveLength(favorites.length)
  }
})

// 422 and 409 count as final, so the entry is dropped. The others can pass once the user has
// signed in, updated the app or waited, so it stays.
test.each([
  [422, 0],
  [409, 0],
  [401, 1],
  [426, 1],
  [429, 1],
  [503, 1],
])('a profile answered with %i leaves %i queued, and only a dropped one is told of', async (status, queued) => {
  const { backend, state, flush } = await connectedLog()
  await saveUserProfile(state, lifter).localPersistence
  backend.failNext('/save_user_profile', status)
  await flush()
  expect(state.pendingSettingsMutations).toHaveLength(queued)
  // A profile that stays queued will be tried again, so a notice would come too early.
  const isTold = useNotificationStore().notifications.some(({ message }) => message === 'Could not save right now.')
  expect(isTold).toBe(queued === 0)
})
