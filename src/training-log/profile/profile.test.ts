/*
 * Follows profile changes from the call to the state, the queue and the disk, with the large cache
 * made to fail where a test needs it. Saves show in the state at once, and their localPersistence
 * tells later whether they were stored, so the tests look at the state both before and after
 * awaiting it. The other tests cover the completion of locations, the startup manifest and the
 * readiness record. They start from logWithProfile, whose queue is empty.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { buildTovrikReadiness } from '@/domain/muscles/readiness'
import type { UserProfile } from '@/domain/profile/user-profile'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { clearLargeCacheExceptPrefixes } from '@/services/cache/large-cache'
import { readLocalCacheValue } from '@/services/cache/local-cache'
import { pendingMutationQueuedEvent } from '@/services/queues/client-mutation'
import { failLargeCache, planLargeCacheWrites } from '@/services/queues/queue-journal.fixture'
import { setDrillHidden } from '../preferences/drill-preferences'
import { applyServerSettings } from '../reads/server-settings'
import type { TrainingLogState } from '../store/training-log-state'
import { applyAuthoritativeUserProfile, applyLocalProfileOwnWeight, bodyFigureCacheKey } from './apply-profile'
import { lifter, logWithProfile } from './profile.fixture'
import { refreshTovrikReadinessPatternRequirements } from './readiness'
import { saveUserProfile } from './save-profile'
import { reconcileRecommendationStartupManifest } from './startup-manifest'
import { confirmEquipmentTypeReview, updateEquipmentProfile } from './training-locations'

// No prefix is spared, so a queue stored by one test can't turn up in the next.
beforeEach(() => clearLargeCacheExceptPrefixes([]))

describe('saving', () => {
  test('two saves that can’t be stored fall back to the last one that was', async () => {
    const state = logWithProfile()
    // Storage starts to fail once the first mutation is announced, so the write of 170 gets
    // through and those of 171 and 172 do not.
    window.addEventListener(pendingMutationQueuedEvent, () => failLargeCache('put'), { once: true })
    // Made without waiting in between, so each save replaces the queue entry of the one before.
    // The save of 172 replaces that of 171, whose own last stored entry is 170. That is why the
    // fallback is 170 and not 171, which was only ever in memory.
    const saves = [170, 171, 172].map((height) => saveUserProfile(state, { ...lifter, height }))
    expect(state.userProfile?.height).toBe(172)
    expect(await Promise.all(saves.map((save) => save.localPersistence))).toEqual([true, false, false])
    expect(state.userProfile?.height).toBe(170)
    expect(state.pendingSettingsMutations).toMatchObject([{ payload: { height: 170 } }])
  })

  test('a save whose own write fails counts as stored, and stays, when the next write holds it', async () => {
    const state = logWithProfile()
    // Only the save's own write is to fail. Hiding a drill then writes the same queue again with
    // the profile entry still in it, and that makes the save a stored one.
    planLargeCacheWrites(false)
    const { localPersistence } = saveUserProfile(state, { ...lifter, height: 171 })
    setDrillHidden(state, 9, true)
    expect(await localPersistence).toBe(true)
    expect(state.userProfile?.height).toBe(171)
    expect(state.pendingSettingsMutations).toMatchObject([{ payload: { height: 171 } }, { drillIds: [9] }])
  })

  // Each case has a name, something that happens between the save and its failure, and the fields
  // which that event itself changes. Those fields have to survive when the save is undone.
  test.each<[string, (state: TrainingLogState) => void, Partial<UserProfile>]>([
    [
      'a newer body weight',
      (state) => applyLocalProfileOwnWeight(state, { value: 80, unit: 'kg' }),
      { ownWeight: { value: 80, unit: 'kg' } },
    ],
    ['a synchronisation', (state) => applyServerSettings(state, { userProfile: state.userProfile }), {}],
  ])('only the change itself is undone when it can’t be stored, also after %s', async (_, interrupt, since) => {
    const state = logWithProfile()
    // Taken before the save, so it has the old height. Putting back the whole former profile would
    // lose the new weight of 80 kg in the first case.
    const expected = { ...state.userProfile, ...since }
    failLargeCache('put')
    const { localPersistence } = saveUserProfile(state, { ...lifter, height: 171 })
    interrupt(state)
    expect(await localPersistence).toBe(false)
    expect(state.userProfile).toEqual(expected)
    // The current weight is held beside the profile as well, and the two must still agree after
    // the undoing.
    expect(state.currentOwnWeight).toBe(expected.ownWeight?.value ?? null)
    expect(state.pendingSettingsMutations).toEqual([])
  })

  // The held level is beginner. Saving beginner again keeps the date given, while advanced differs
  // from the held level and clears the snooze, although the same payload gives a date.
  test.each([
    ['beginner', '2026-06-01'],
    ['advanced', null],
  ] as const)('the level %s leaves the snooze %s', (experienceLevel, snooze) => {
    const state = logWithProfile()
    const { profile } = saveUserProfile(state, {
      ...lifter,
      experienceLevel,
      experienceLevelReviewSnoozedUntil: '2026-06-01',
    })
    expect(profile.experienceLevelReviewSnoozedUntil).toBe(snooze)
  })

  test('new equipment brings its companions and loads and ends the review; a new name does not', async () => {
    const state = logWithProfile()
    const home = () => state.userProfile?.equipmentProfiles[0]
    // An undefined value counts as not given. If it were spread over the location, it would wipe
    // the selected equipment, and the review would end with it.
    updateEquipmentProfile(state, 'home', { name: 'Garage', selectedEquipmentKeys: undefined })
    expect(home()).toMatchObject({ name: 'Garage', reviewedAt: expect.any(String) })
    // The band and the bench make way for a barbell. Being new, it brings weight plates and
    // default loads, and as the location's equipment now differs from what is stored, reviewedAt
    // becomes null.
    updateEquipmentProfile(state, 'home', { selectedEquipmentKeys: ['barbell'] })
    expect(home()?.selectedEquipmentKeys).toEqual(expect.arrayContaining(['barbell', 'weight_plate']))
    expect(home()?.equipmentLoadSettings).not.toEqual(emptyEquipmentLoadSettings)
    expect(home()?.reviewedAt).toBeNull()

    // The cable is not selected at this location, so nothing is saved and the answer is false. The
    // weight plates are selected, though only as the barbell's companion, and confirming them also
    // marks the plates section.
    expect(await confirmEquipmentTypeReview(state, 'home', 'cable', emptyEquipmentLoadSettings)).toBe(false)
    expect(await confirmEquipmentTypeReview(state, 'home', 'weight_plate', emptyEquipmentLoadSettings)).toBe(true)
    expect(home()).toMatchObject({ reviewedEquipmentKeys: ['weight_plate'], reviewedSections: ['plates'] })
  })
})

test('a copied location has no companion that the original lacks', () => {
  const state = logWithProfile()
  updateEquipmentProfile(state, 'home', { selectedEquipmentKeys: ['barbell'] })
  // The barbell is already stored by now, so it is not new and brings nothing back: the location
  // keeps exactly these two keys.
  updateEquipmentProfile(state, 'home', { selectedEquipmentKeys: ['barbell', 'weight_plate'] })
  const originals = state.userProfile?.equipmentProfiles ?? []
  // The copy's id has no stored location. Its own keys are then taken as those it had before, so
  // its barbell doesn't count as newly selected and adds no companions.
  const copies = originals.map((location) => ({ ...location, id: 'copy' }))
  saveUserProfile(state, { ...lifter, equipmentProfiles: [...originals, ...copies] })
  expect(state.userProfile?.equipmentProfiles.map(({ selectedEquipmentKeys }) => selectedEquipmentKeys)).toEqual([
    ['barbell', 'weight_plate'],
    ['barbell', 'weight_plate'],
  ])
})

test('a choice whose setup another device has deleted keeps no change from being saved', () => {
  const state = logWithProfile()
  const choice = { scopeKind: 'group', scopeId: 10, equipmentKey: 'barbell', setupId: 'deleted' } as const
  const [home] = state.userProfile?.equipmentProfiles ?? []
  // Pushed straight into the held profile, since a save would drop the choice before it could get
  // there.
  home?.equipmentLoadSettings.setupSelections.push(choice)
  // Even a mere change of name passes the load settings through the completion, which removes the
  // choice that points to a missing setup.
  updateEquipmentProfile(state, 'home', { name: 'Cellar' })
  expect(state.userProfile?.equipmentProfiles[0]).toMatchObject({
    name: 'Cellar',
    equipmentLoadSettings: { setupSelections: [] },
  })
})

test('a location that was archived in the middle of a workout there takes its changes itself', () => {
  const state = logWithProfile()
  const equipmentProfiles = [
    normalizeEquipmentProfile({ id: 'home', name: 'Home' }),
    normalizeEquipmentProfile({ id: 'gym', name: 'Gym', archivedAt: '2026-03-10T10:00:00.000Z' }),
  ]
  saveUserProfile(state, { ...lifter, equipmentProfiles })
  // The id is looked up among all locations, archived ones included, before the default is
  // considered. Otherwise the new name would land on "home".
  updateEquipmentProfile(state, 'gym', { name: 'Cellar' })
  expect(state.userProfile?.equipmentProfiles).toMatchObject([{ name: 'Home' }, { name: 'Cellar' }])
})

test('the body figure is remembered, and a profile with an unknown training mode changes nothing', () => {
  const state = logWithProfile()
  const held = state.userProfile
  // The type forbids a null mode, hence the cast. The other body variant would give away a figure
  // that was remembered before the profile had been checked.
  const broken = { ...held, bodyVariant: 'male', defaultFreeTrainingMode: null } as unknown as UserProfile
  expect(() => applyAuthoritativeUserProfile(state, broken)).toThrow('Invalid defaultFreeTrainingMode')
  expect(state.userProfile).toBe(held)
  expect(readLocalCacheValue(bodyFigureCacheKey)).toBe('female')
  // Without a profile there is no figure to remember, so the cached one is removed.
  applyAuthoritativeUserProfile(state, null)
  expect(readLocalCacheValue(bodyFigureCacheKey)).toBeNull()
})

// The change is laid over a second arrival of the snapshot. Revision 10 is below the 12 already
// known, and 2026-03-09 is not the date held, so both call for a refresh; the same snapshot does
// not.
test.each([
  ['the same snapshot', {}, false],
  ['an older revision', { builtFromSourceMutationRevision: 10 }, true],
  ['another date', { referenceDate: '2026-03-09' }, true],
])('after %s the manifest keeps its revision', (_, change, requiresRefresh) => {
  const state = logWithProfile()
  const snapshot = {
    snapshotKey: 'a',
    builtFromSourceMutationRevision: 12,
    repairEpoch: 1,
    referenceDate: '2026-03-10',
    timeZone: 'UTC',
    schemaVersion: 3,
  }
  reconcileRecommendationStartupManifest(state, snapshot, false)
  reconcileRecommendationStartupManifest(state, { ...snapshot, ...change }, false)
  expect(state.recommendationStartupManifest).toMatchObject({ sourceMutationRevision: 12, requiresRefresh })
})

test('readiness counts favourites that are not hidden, and work that the backend has yet to see', () => {
  const state = logWithProfile()
  const nothing = {
    ownWeightRegistered: false,
    heightRegistered: false,
    birthYearRegistered: false,
    experienceLevelRegistered: false,
    prioritizedMuscleGroupsConfirmed: false,
  }
  // The record starts from flags that are all false and no pattern counts, so the counts below
  // come from the refresh.
  state.tovrikReadiness = buildTovrikReadiness(nothing, 0)
  // Drill 2, the deadlift, is both pinned and hidden, which leaves the bench press as the only
  // favourite: 1 for horizontal_push and 0 for hinge.
  state.pinnedFavoriteDrillIds = [1, 2]
  state.hiddenDrillIds = [2]
  // The failed set is the only one for the deadlift, so hinge stays at 0 work sets.
  const day = detailedDay({ exercises: [daySet(), daySet({ id: 'lost', drillId: 2, optimisticSyncStatus: 'failed' })] })
  // No drill in the catalogue is a squat, so that pattern gets its work set from the argument
  // alone.
  refreshTovrikReadinessPatternRequirements(state, 'squat', [day])
  const readiness = state.tovrikReadiness
  expect(readiness.patterns).toMatchObject({
    horizontal_push: { favoriteDrillCount: 1, workSetCount: 1 },
    hinge: { favoriteDrillCount: 0, workSetCount: 0 },
    squat: { workSetCount: 1 },
  })
  // Nothing is new this time, and the counts of the held record serve as the base, so the very
  // same object has to stay.
  refreshTovrikReadinessPatternRequirements(state)
  expect(state.tovrikReadiness).toBe(readiness)
})
