/*
 * Changes an account through ApiClient and then looks at the result in the server's own stores, so
 * it sees what is kept and not only what a reply claims. The profile and the measurements are tied
 * together, as a body weight that is saved, edited or deleted may change the weight in the
 * profile. Tests that depend on time set the backend's clock or pass measuring times, and the
 * order of those times, not the order of saving, decides which weight counts.
 */
import { expect, test } from 'vitest'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { ApiClient } from '@/services/api/api-client'
import { readBodyMetricsPart, readTrainingBodyweight } from '../../server/account/health/body-metric-store'
import { readInjuries } from '../../server/account/health/injuries'
import { readPreferences } from '../../server/account/preferences'
import { readProfile } from '../../server/account/profile/profile-store'
import { readRevisions } from '../../server/calls/revisions'
import { startBackend } from '../support/backend'
import { onboardingPayload } from './account.fixture'

/**
 * Tests rely on monday being the earlier of the two.
 */
const [monday, tuesday] = ['2026-03-02T08:00:00.000Z', '2026-03-03T08:00:00.000Z']

test('the first save completes onboarding, and flags become times that later saves keep', async () => {
  const backend = await startBackend()
  const { credential } = backend.createAccount()
  // Both saves send these as true. The profile has to keep the time of the first, monday, so
  // repeating a flag doesn't move it.
  const flags = { confirmPrioritizedMuscleGroups: true, acknowledgeTovrikReadinessCompletion: true }
  backend.setNow(monday)
  await ApiClient.saveUserProfile(credential, {
    ...onboardingPayload,
    ...flags,
    height: 170,
    equipmentProfiles: ['home', 'gym'].map((id) => normalizeEquipmentProfile({ id })),
    experienceLevelReviewSnoozedUntil: tuesday,
  })
  backend.setNow(tuesday)
  // Leaving out and sending null differ: height is left out and stays 170, while ownWeight is null
  // and gets cleared. The time zone doesn't exist and isn't taken over. Only gym is confirmed, so
  // home stays unreviewed.
  const { profile } = await ApiClient.saveUserProfile(credential, {
    ...onboardingPayload,
    ...flags,
    ownWeight: null,
    experienceLevel: 'advanced',
    timeZone: 'Mars/Olympus',
    confirmEquipmentProfileId: 'gym',
  })
  expect(profile).toMatchObject({
    onboardingCompletedAt: monday,
    prioritizedMuscleGroupsConfirmedAt: monday,
    tovrikReadinessCompletionAcknowledgedAt: monday,
    equipmentProfiles: [{ reviewedAt: null }, { reviewedAt: tuesday }],
    defaultEquipmentProfileId: 'home',
    defaultFreeTrainingMode: 'suggested',
    experienceLevelReviewSnoozedUntil: null,
    height: 170,
    ownWeight: null,
    timeZone: 'America/Chicago',
  })
})

test('a phone gives back what the onboarding of an account that the server had lost did not ask', async () => {
  const backend = await startBackend()
  // The loss comes before the account and its onboarding, so the server has only those answers
  // when the phone gives its records back.
  backend.loseData()
  const account = backend.createAccount()
  await ApiClient.saveUserProfile(account.credential, onboardingPayload)
  const gym = normalizeEquipmentProfile({ name: 'Gym', selectedEquipmentKeys: ['barbell'] })
  const unasked = {
    height: 170,
    prioritizedMuscleGroupIds: [3],
    weightDisplayMode: 'total',
    equipmentProfiles: [gym],
  } as const satisfies Partial<UserProfilePayload>
  const lists = { favoriteDrillIds: [], hiddenDrillIds: [], neverSuggestDrillIds: [], drillNotes: {} }
  const plans = { programs: [], templates: [] }
  // The phone's profile contradicts the onboarding twice, with 60 kg against 70 and advanced
  // against beginner. The answers just given win, and the phone fills in only what wasn't asked.
  await ApiClient.restoreRecords(account.credential, {
    ...{ lostSince: 0, deletions: [], drills: [], bodyMetrics: [], injuries: [], ...plans },
    settings: {
      ...{ ...lists, revision: 1, lastChanges: { profile: 1 } },
      profile: { ...onboardingPayload, ...unasked, ownWeight: { value: 60, unit: 'kg' }, experienceLevel: 'advanced' },
    },
  })
  expect(readProfile(account)).toMatchObject({ ...unasked, ownWeight: { value: 70 }, experienceLevel: 'beginner' })
})

test('a reset removes the profile, tells its weight and keeps the preferences', async () => {
  const account = (await startBackend()).createAccount()
  const { credential } = account
  await ApiClient.saveUserProfile(credential, onboardingPayload)
  // The second 5 is dropped, and the order of first mention is kept.
  expect(await ApiClient.setFavoriteDrills(credential, [5, 3, 5])).toMatchObject({ drillIds: [5, 3] })
  await ApiClient.setHiddenDrills(credential, [4])
  await ApiClient.setNeverSuggestDrills(credential, [6])
  expect(await ApiClient.setDrillNote(credential, 5, 'Seat 4')).toMatchObject({ note: 'Seat 4' })
  await ApiClient.setDrillNote(credential, 3, 'Gone soon')
  // An empty note removes the entry, so drill 3 is absent from drillNotes below instead of holding
  // an empty text.
  expect(await ApiClient.setDrillNote(credential, 3, '')).toMatchObject({ note: null })

  const reply = await ApiClient.resetUserProfile(credential, { clearPlanning: true })
  // The reply carries the weight of the removed profile, which can't be read from the profile
  // afterwards.
  expect(reply).toEqual({ ownWeight: { value: 70, unit: 'kg' } })
  expect(readProfile(account)).toBeNull()
  expect(readPreferences(account)).toEqual({
    favoriteDrillIds: [5, 3],
    hiddenDrillIds: [4],
    neverSuggestDrillIds: [6],
    drillNotes: { 5: 'Seat 4' },
  })
})

test('the profile follows the newest body weight, not the one saved last', async () => {
  const account = (await startBackend()).createAccount()
  const { credential } = account
  const weigh = (id: string, value: number, measuredAt: string) =>
    ({ id, metricKey: 'bodyweight', value, measuredAt }) as const
  const profileWeight = () => readProfile(account)?.ownWeight?.value
  await ApiClient.saveUserProfile(credential, onboardingPayload)

  await ApiClient.saveBodyMetric(credential, weigh('new', 72, tuesday))
  // The profile took revision 1 and the weighing 2. The weighing moves core along with health,
  // because it changes the weight in the profile.
  expect(readRevisions(account).domainRevisions).toMatchObject({ core: 2, health: 2 })
  // Saved later but measured a day earlier, so the profile stays at 72.
  await ApiClient.saveBodyMetric(credential, weigh('old', 71, monday))
  expect(profileWeight()).toBe(72)
  // The edit moves this entry from 2 March to 4 March, past the one of 3 March, which makes it the
  // newest.
  await ApiClient.updateBodyMetric(credential, weigh('old', 171, '2026-03-04T08:00:00Z'))
  expect(profileWeight()).toBe(171)
  // With the newest entry gone the profile falls back to the one before, 72, and doesn't hold on
  // to 171.
  await ApiClient.deleteBodyMetric(credential, { id: 'old' })
  expect(profileWeight()).toBe(72)
})

test('an edit keeps what it leaves out, and a deleted measurement never comes back', async () => {
  const account = (await startBackend()).createAccount()
  const { credential } = account
  const waist = { id: 'waist-1', metricKey: 'waist', value: 80 } as const
  await ApiClient.saveBodyMetric(credential, { ...waist, measuredAt: monday, note: 'Morning' })
  // The measuring time and the note are left out here and have to survive.
  const { entry } = await ApiClient.updateBodyMetric(credential, { ...waist, value: 79 })
  expect(entry).toMatchObject({ id: 'waist-1', unit: 'cm', value: 79, measuredAt: monday, note: 'Morning' })
  // The second argument is a revision, and only entries changed after it are returned. The save
  // took 1 and the edit 2, so asking from 1 gives the edited entry and asking from 2 gives none.
  expect(readBodyMetricsPart(account, 1)).toMatchObject({ entries: [entry], latestByMetricKey: { waist: entry } })
  expect(readBodyMetricsPart(account, 2).entries).toEqual([])

  await ApiClient.deleteBodyMetric(credential, { id: waist.id })
  // Saving under a deleted id isn't refused but stores nothing, so a save that arrives late can't
  // revive the measurement. An edit of it gets a 404.
  await ApiClient.saveBodyMetric(credential, waist)
  await expect(ApiClient.updateBodyMetric(credential, waist)).rejects.toMatchObject({ status: 404 })
  expect(readBodyMetricsPart(account)).toMatchObject({ entries: [], latestByMetricKey: { waist: null } })
})

test('a workout keeps one weighing', async () => {
  const account = (await startBackend()).createAccount()
  for (const value of [70, 71]) {
    // No id is sent, so the day is what ties the weighings together, and 71 takes the place of 70.
    await ApiClient.saveBodyMetric(account.credential, { metricKey: 'bodyweight', value, contextDayId: 'day-1' })
  }
  expect(readBodyMetricsPart(account).entries).toEqual([readTrainingBodyweight(account, 'day-1')])
  expect(readTrainingBodyweight(account, 'day-1')?.value).toBe(71)
})

test('the pages of a history hold each entry once, also across entries of the same moment', async () => {
  const { credential } = (await startBackend()).createAccount()
  // Three entries share one moment, so the time alone can't order them or mark where a page ends.
  // The id with a colon matters because the cursor in every-read.test.ts has a colon too, after
  // its number.
  for (const [id, measuredAt] of Object.entries({ a: monday, 'b:1': monday, c: monday, d: tuesday })) {
    await ApiClient.saveBodyMetric(credential, { id, measuredAt, metricKey: 'neck', value: 38 })
  }
  // The order is newest first and then by id downwards. This page holds d, c and b:1, so its
  // cursor points into the middle of Monday's entries, and the next page has to go on with a.
  const first = await ApiClient.fetchBodyMetricHistory(credential, 'neck', { pageSize: 3 })
  const second = await ApiClient.fetchBodyMetricHistory(credential, 'neck', { pageSize: 1, cursor: first.nextCursor })
  expect([...first.entries, ...second.entries].map((entry) => entry.id)).toEqual(['d', 'c', 'b:1', 'a'])
  // The last page is exactly full, with one entry for a size of 1, and still has to say that
  // nothing follows.
  expect([first.hasMore, second.hasMore, second.nextCursor]).toEqual([true, false, null])
})

test('an injury is saved, resolved and deleted', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  backend.setNow(monday)
  await ApiClient.saveInjuryFromPain(account.credential, { id: 'knee', muscleGroupIds: [8], note: 'Left' })
  // Only the status is sent. The muscle groups and the note stay, and resolvedAt comes from the
  // backend's clock.
  await ApiClient.updateInjury(account.credential, { id: 'knee', status: 'resolved' })
  expect(readInjuries(account)).toMatchObject([{ muscleGroupIds: [8], note: 'Left', resolvedAt: monday }])
  await ApiClient.deleteInjury(account.credential, { id: 'knee' })
  expect(readInjuries(account)).toEqual([])
})
