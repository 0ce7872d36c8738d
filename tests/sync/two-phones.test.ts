/*
 * Changes one account from two devices, or from one device and plain backend requests, and checks
 * that neither side undoes the other. The tests bring a device to a known state, let it drift from
 * the backend through unsent edits, lost answers, refusals or blocked storage, then synchronise
 * and compare both sides. Killing an app and opening the same phone again sends the waiting
 * changes through the device's storage. Order matters: what reaches the backend first is the state
 * onto which the later changes are laid.
 */
import { expect, test } from 'vitest'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { ApiClient } from '@/services/api/api-client'
import { runExclusively } from '@/services/cache/large-cache-order'
import { planLargeCacheWrites } from '@/services/queues/queue-journal.fixture'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { updateEquipmentProfile } from '@/training-log/profile/training-locations'
import { readPreferences } from '../../server/account/preferences'
import { readProfile } from '../../server/account/profile/profile-store'
import { ownDrillDraft, ownDrillId, ownDrillUpdate } from '../backend/account.fixture'
import { at, bench, dumbbellBench, setPayload } from '../backend/training.fixture'
import {
  type App,
  type Gym,
  newPhone,
  openWithWorkout,
  pickUp,
  startGym,
  stopTimers,
  syncUntilSettled,
} from './device.fixture'
import { mountRoot, until } from './root.fixture'

const location = (id: string) => normalizeEquipmentProfile({ id, name: id, selectedEquipmentKeys: ['resistance_band'] })

/**
 * Hands back the local persistence only, or nothing if the log builds no payload. Awaiting it does
 * not wait for the backend, so a test that needs the change to arrive there calls sync or a flush
 * afterwards.
 */
const change = ({ log }: App, changes: Parameters<App['log']['buildUserProfilePayload']>[0]) => {
  const payload = log.buildUserProfilePayload(changes)
  return payload && saveUserProfile(log.sharedState(), payload).localPersistence
}

test('settings changed on two phones are all kept, also when choosing where to train sends them again', async () => {
  stopTimers()
  const gym = await startGym()
  const [here, there] = [newPhone(), newPhone()]
  const first = await gym.openSynced(here)
  await change(first, { equipmentProfiles: ['home', 'gym'].map(location) })
  await first.log.setPinnedFavorites([1, 2])
  await first.sync()
  await first.kill()
  await (await gym.openSynced(there)).kill()

  const offline = await gym.open(here)
  // The test calls no sync before the kill, so these changes have to outlast the restart and are
  // sent after those of the other phone.
  await change(offline, { defaultEquipmentProfileId: 'gym' })
  await change(offline, { birthYear: 1991 })
  updateEquipmentProfile(offline.log.sharedState(), 'gym', { name: 'Cellar' })
  // From [1, 2] these toggles make [2, 3]. The other phone makes [1, 2, 4] of the same base and
  // sends it first. Laid over that, the addition of 3 and the removal of 1 give [2, 4, 3], whereas
  // sending the whole list would lose 4.
  await offline.log.togglePinnedFavorite(3)
  await offline.log.togglePinnedFavorite(1)
  offline.log.setDrillHidden(9, true)
  await offline.kill()

  const other = await gym.open(there)
  await change(other, { preferredWeightUnit: 'lb', experienceLevel: 'advanced', prioritizedMuscleGroupIds: [4] })
  // Both phones edit the place 'gym', one its name and the other its equipment, so the merge has
  // to go field by field within a place.
  updateEquipmentProfile(other.log.sharedState(), 'gym', { selectedEquipmentKeys: ['resistance_band', 'barbell'] })
  await other.log.togglePinnedFavorite(4)
  other.log.setDrillHidden(8, true)
  await other.log.setDrillNeverSuggested(7, true)
  await other.sync()
  await other.kill()

  const back = await gym.open(here)
  expect(await back.sync()).toBe('synced')
  const profile = {
    birthYear: 1991,
    preferredWeightUnit: 'lb',
    experienceLevel: 'advanced',
    prioritizedMuscleGroupIds: [4],
    defaultEquipmentProfileId: 'gym',
    equipmentProfiles: [
      { id: 'home' },
      { id: 'gym', name: 'Cellar', selectedEquipmentKeys: expect.arrayContaining(['resistance_band', 'barbell']) },
    ],
  }
  // An array must match in length here, so a place that was doubled or dropped would fail, while
  // fields that are not named may hold anything.
  expect([readProfile(gym.lifter), back.log.userProfile]).toMatchObject([profile, profile])
  expect(readPreferences(gym.lifter)).toMatchObject({
    favoriteDrillIds: [2, 4, 3],
    hiddenDrillIds: [8, 9],
    neverSuggestDrillIds: [7],
  })
  expect(back.log.pinnedFavoriteDrillIds).toEqual([2, 4, 3])
})

test('an introduction that ends late undoes nothing of the one that was finished on another phone', async () => {
  stopTimers()
  const gym = await startGym()
  gym.backend.send('POST', '/reset_user_profile', gym.lifter.credential, {})
  const [here, there] = [newPhone(), newPhone()]
  const answer = ({ log }: App, changes: Partial<UserProfilePayload>) =>
    saveUserProfile(log.sharedState(), { bodyVariant: 'male', birthYear: null, ...changes }).localPersistence
  const late = await gym.openSynced(here)
  await answer(late, { experienceLevel: 'beginner', equipmentProfiles: [location('default')] })
  // Made after the introduction, and the one thing of this phone that must win. 'beginner' and the
  // single place give way to 'advanced' and two places, which reach the backend first, while 1991
  // fills the birth year that the other phone sent as null.
  await change(late, { birthYear: 1991 })
  await late.kill()

  const other = await gym.openSynced(there)
  await answer(other, { experienceLevel: 'advanced', equipmentProfiles: ['default', 'gym'].map(location) })
  await other.sync()
  await other.kill()

  const back = await gym.open(here)
  expect(await back.sync()).toBe('synced')
  const profile = {
    experienceLevel: 'advanced',
    birthYear: 1991,
    equipmentProfiles: [{ id: 'default' }, { id: 'gym' }],
  }
  expect([readProfile(gym.lifter), back.log.userProfile]).toMatchObject([profile, profile])
})

test('a setting that was sent without an answer does not undo another phone’s, nor does it keep an undone one', async () => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  // An unanswered round loses the answers on both paths, so the phone cannot tell whether its
  // changes have arrived.
  const send = async (isAnswered: boolean) => {
    if (!isAnswered) for (const path of ['/save_user_profile', '/set_favorite_drills']) gym.backend.loseNextAnswer(path)
    await app.flushReplicaMutations({ force: true })
  }
  await change(app, { birthYear: 1991, height: 170 })
  await app.log.togglePinnedFavorite(1)
  await send(false)
  const elsewhere = { bodyVariant: 'female', birthYear: 1991, height: 180 } as const
  gym.backend.send('POST', '/save_user_profile', gym.lifter.credential, elsewhere)
  gym.backend.send('POST', '/set_favorite_drills', gym.lifter.credential, { drillIds: [5] })

  // These new changes join the unanswered ones but must not revive them. Laying the first round
  // over the backend's state again would bring back height 170 in place of 180, and the favourite
  // 1 beside 5 and 2.
  await change(app, { birthYear: 1990 })
  await app.log.togglePinnedFavorite(2)
  await send(true)
  expect(await app.sync()).toBe('synced')
  expect(readProfile(gym.lifter)).toMatchObject({ birthYear: 1990, height: 180 })
  expect([readPreferences(gym.lifter).favoriteDrillIds, app.log.pinnedFavoriteDrillIds]).toEqual([
    [5, 2],
    [5, 2],
  ])
})

test.each<[string, (app: App) => unknown]>([
  ['/set_favorite_drills', ({ log }) => log.togglePinnedFavorite(bench)],
  ['/set_hidden_drills', ({ log }) => log.setDrillHidden(bench, true)],
  ['/set_drill_note', ({ log }) => log.setDrillNote(bench, 'Seat on 4')],
  ['/save_user_profile', (app) => change(app, { height: 170 })],
])('what %s has refused shows again as the backend has it', async (path, changeSetting) => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  const { log } = app
  const settings = () => [log.pinnedFavoriteDrillIds, log.hiddenDrillIds, log.drillNotes, log.userProfile?.height]
  const before = settings()
  gym.backend.failNext(path, 400)
  await changeSetting(app)
  // Shows that the change was visible before the backend refused it; otherwise a change without
  // effect would pass the last check too.
  expect(settings()).not.toEqual(before)
  await syncUntilSettled(app)
  expect(settings()).toEqual(before)
})

test('a favourite from another phone arrives, though one that was chosen just then could not be stored', async () => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  const elsewhere = { drillIds: [dumbbellBench] }
  for (const path of ['/set_favorite_drills', '/set_hidden_drills'])
    gym.backend.send('POST', path, gym.lifter.credential, elsewhere)
  let freeStorage = () => {}
  const answer = gym.backend.holdNextAnswer('/sync_client')
  const syncing = app.sync()
  await answer.arrived
  // Not awaited, since this turn lasts until freeStorage is called. Meanwhile the toggle below
  // cannot finish storing its choice, as it has to wait for its own turn.
  void runExclusively(() => new Promise((resolve) => (freeStorage = () => resolve(true))))
  const choosing = app.log.togglePinnedFavorite(bench)
  answer.release()
  // The hidden list tells that the answer has been applied, because the favourites are in dispute
  // at this moment. Only then is the write made to fail, so that undoing the toggle has to spare a
  // favourite that arrived in the meantime.
  await expect.poll(() => app.log.hiddenDrillIds).toEqual([dumbbellBench])
  planLargeCacheWrites(false)
  freeStorage()
  await expect(choosing).rejects.toThrow('Could not save')
  expect(await syncing).toBe('synced')
  expect(app.log.pinnedFavoriteDrillIds).toEqual([dumbbellBench])
})

test('an exercise gets its later name from another phone, though its earlier one was sent without an answer', async () => {
  stopTimers()
  const gym = await startGym()
  const app = await gym.openSynced()
  const { catalogStore } = app.stores
  await app.log.addNewDrill(ownDrillDraft)
  await syncUntilSettled(app)
  const drill = catalogStore.getDrillById(ownDrillId)
  if (drill) await app.log.apiUpdateDrills(null, [{ ...drill, desc: 'Board press' }])
  gym.backend.loseNextAnswer('/update_drills')
  await app.flushReplicaMutations()
  gym.backend.send('PUT', '/update_drills', gym.lifter.credential, { drills: [ownDrillUpdate] })
  // Over what it brings, the phone lays its unanswered edit.
  await catalogStore.fetchCatalog(null, { force: true })
  await syncUntilSettled(app)
  expect(catalogStore.getDrillById(ownDrillId)?.label).toBe(ownDrillUpdate.desc)
})

test('a set logged offline stands behind the earlier ones from another phone, which keep their chosen order', async () => {
  stopTimers()
  const gym = await startGym()
  await gym.trainElsewhere(1, 1)
  const app = await gym.openSynced()
  await app.log.addExercise(setPayload(1, 6, { repetitions: 6 }))
  await app.log.addExercise(setPayload(1, 3, { repetitions: 3 }))
  // Pairs the place in the workout with the repetitions, which equal the number a set was logged
  // under and so tell which set it is.
  const shown = () => app.log.getDayById('d1')?.exercises.map((set) => [set.setNumber, set.repetitions])
  expect(shown()).toEqual([[1, 1], [2, 3], [3, 6]]) // biome-ignore format: one line

  const { credential } = gym.lifter
  for (const number of [2, 4, 5])
    await ApiClient.addExercise(credential, setPayload(1, number, { repetitions: number }))
  // Names just two of the sets. 5 and 1 go to the front, and the others follow by number, with the
  // phone's own 3 and 6 among them: 5, 1, 2, 3, 4, 6.
  await ApiClient.reorderExerciseSets(credential, { dayId: 'd1', drillId: bench, exerciseIds: ['d1-5', 'd1-1'] })
  await syncUntilSettled(app)
  expect(await gym.repetitionsOnServer(1)).toEqual([5, 1, 2, 3, 4, 6])
  expect(shown()).toEqual([5, 1, 2, 3, 4, 6].map((repetitions, index) => [index + 1, repetitions]))
})

test.each<[string, (gym: Gym) => Promise<unknown>]>([
  ['on another phone', (gym) => gym.trainElsewhere(1, 1, 2)],
  [
    'in another tab, without a network',
    async (gym) => {
      const { log } = await gym.openTab()
      gym.setOnline(false)
      await log.addExercise(setPayload(1, 2))
    },
  ],
])('the rest begins anew with a set that the lifter logs %s', async (_, logSecondSet) => {
  const { gym, app } = await openWithWorkout(1)
  app.log.updateTimerFromDayExercises('d1')
  await logSecondSet(gym)
  // Another tab's set is found in the shared storage on the turn, another phone's comes with the
  // synchronisation, so the test does both.
  await app.takeTurn()
  await app.sync()
  expect(app.log.lastSetTimestamp).toBe(Date.parse(at(1, 2)))
})

test('a phone with a fast clock does not end the workout that goes on elsewhere, and asks only once', async () => {
  const gym = await startGym()
  await gym.trainElsewhere(20, 5)
  const phone = newPhone()
  await (await gym.openSynced(phone)).kill()
  pickUp(phone)
  gym.backend.signIn(gym.lifter)
  const completions = () => gym.backend.requestedPaths.filter((path) => path === '/complete_day')

  const root = await mountRoot()
  await until(completions).toHaveLength(1)
  await until(() => root.replica.countPendingEntries()).toBe(0)
  await gym.trainElsewhere(20, 5, 6)
  // A synchronisation that the refusal has begun may have missed the new set, and the next would only join it.
  await until(async () => {
    await root.shell.synchronizeClientReplica()
    return root.log.getDayById('d20')?.exercises
  }).toHaveLength(2)
  const { day } = await ApiClient.fetchDay(gym.lifter.credential, 'd20')
  expect([day, root.log.getDayById('d20')]).toMatchObject([{ closedAt: null }, { closedAt: null }])
  // Checked last, when at least one more synchronisation has passed in which a second request
  // could have gone out.
  expect(completions()).toHaveLength(1)
})
