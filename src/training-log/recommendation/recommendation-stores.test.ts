/*
 * Runs the home recommendation and the local evidence against log and catalog stores that
 * `beforeEach` fills with a ready profile, an intact snapshot and a clock held at `suggestionNow`.
 * The tests assign log state directly and read the result again. The home tests look at what is
 * suggested, how fresh it counts as and when it is computed anew. Those of the evidence mostly
 * compare object identity, because a kept record is what spares another overlay.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { evidenceDate } from '@/domain/prescription/prescription.fixture'
import type { RecommendationStartupManifest } from '@/domain/profile/recommendation-startup-manifest'
import { daySet } from '@/domain/training-days/training-day.fixture'
import {
  gymCatalog,
  gymLifter,
  lifts,
  sealedSnapshot,
  suggestionNow,
  trainedDay,
} from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { PendingDayMutation } from '../queues/queue-entries'
import { queuedDeleteOf } from '../store/training-log.fixture'
import { useTrainingLogStore } from '../training-log-store'
import { useHomeRecommendationStore } from './home-recommendation-store'
import { useLocalRecommendationStore } from './local-recommendation-store'

const startMs = Date.parse(suggestionNow)
const minutes = (count: number) => count * 60_000
const snapshot = sealedSnapshot()
/**
 * A status with nothing outstanding: the published key is the held snapshot's own and both
 * revisions are 1. Tests of freshness and withholding depart from here.
 */
const published: RecommendationStartupManifest = {
  ...snapshot.manifest,
  recommendationProfileReady: true,
  publishedSnapshotKey: snapshot.manifest.snapshotKey,
  sourceMutationRevision: 1,
  publishedFromSourceMutationRevision: 1,
  requiresRefresh: false,
  refreshPending: false,
  currentReferenceDate: snapshot.manifest.referenceDate,
}

const unsent = { dayId: 'day-0', queuedAtMs: 1, lastAttemptAtMs: null, attemptCount: 0 }
const queuedDayDelete: PendingDayMutation = { ...unsent, kind: 'delete', clientMutationId: 'delete' }
function queuedUpdate(fields: Partial<DayUpdatePayload>): PendingDayMutation {
  return { ...unsent, kind: 'update', payload: { ...fields, dayId: unsent.dayId, clientMutationId: 'update' } }
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: startMs })
  Object.assign(useCatalogStore(), gymCatalog)
  Object.assign(useTrainingLogStore(), {
    userProfile: gymLifter,
    homeRecommendationEvidence: snapshot,
    recommendationStartupManifest: published,
    recommendationStartupManifestServerConfirmed: true,
  })
})

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('the home recommendation', () => {
  beforeEach(() => useHomeRecommendationStore().loadPlanner())

  const suggestion = () => useHomeRecommendationStore().output?.suggestion
  const suggestedIds = () => suggestion()?.exercises.map(({ drillId }) => drillId)

  // The queued delete leaves `day-0` in `log.days`, so bench can come back only because the queue
  // is read as well.
  test('follows the days, the queued deletions and the hidden drills', () => {
    const log = useTrainingLogStore()
    log.days = [trainedDay(0)]
    expect(suggestedIds()).not.toContain(lifts.bench.id)
    log.pendingDayMutations = [queuedDayDelete]
    expect(suggestedIds()).toContain(lifts.bench.id)
    log.hiddenDrillIds = [lifts.bench.id]
    expect(suggestedIds()).not.toContain(lifts.bench.id)
  })

  test.each([
    [
      'the profile is not ready',
      { recommendationStartupManifest: { ...published, recommendationProfileReady: false } },
      true,
    ],
    ['the snapshot is damaged', { homeRecommendationEvidence: { ...snapshot, evidence: {} } }, true],
    ['no status is known', { recommendationStartupManifest: null }, false],
  ])('when %s, it is withheld or not', (_, state, isWithheld) => {
    Object.assign(useTrainingLogStore(), state)
    expect(useHomeRecommendationStore().output === null).toBe(isWithheld)
  })

  // One id in `unreadDayIds` is enough to hold both back, and emptying the list is enough to
  // release them.
  test('waits for the days that a start has yet to read, as the evidence does', () => {
    const made = () => [suggestion(), useLocalRecommendationStore().evidenceForDate()].map(Boolean)
    useTrainingLogStore().unreadDayIds = ['older']
    expect(made()).toEqual([false, false])
    useTrainingLogStore().unreadDayIds = []
    expect(made()).toEqual([true, true])
  })

  // The changes add up from step to step. Unconfirmed while online gives partial, and the same
  // state offline gives cached; a queued set then outweighs being offline and gives partial again.
  test('is fresh only when confirmed, online and with nothing queued', () => {
    const log = useTrainingLogStore()
    expect(suggestion()?.sourceFreshness).toBe('fresh')
    log.recommendationStartupManifestServerConfirmed = false
    expect(suggestion()?.sourceFreshness).toBe('partial')
    vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
    useHomeRecommendationStore().refreshClock()
    expect(suggestion()?.sourceFreshness).toBe('cached')
    log.pendingExerciseMutations = [queuedDeleteOf(daySet())]
    expect(suggestion()?.sourceFreshness).toBe('partial')
  })

  // A remembered output holds for less than 120 minutes: 119 keeps it, 120 doesn't. The third row
  // waits only 11, but 21:50 plus 11 is 22:01 UTC, already the next day in a zone two hours ahead.
  // The later time is handed to `refreshClock`, while `Date.now()` itself stays put.
  test.each([
    ['10:00', 119, false],
    ['10:00', 120, true],
    ['21:50', 11, true],
  ])('remembered at %s UTC, after %d minutes it is computed again: %s', (time, waited, isRecomputed) => {
    vi.setSystemTime(`2026-03-29T${time}:00Z`)
    const home = useHomeRecommendationStore()
    home.rememberOutput(home.output)
    home.refreshClock(Date.now() + minutes(waited))
    expect(home.output !== home.cachedOutput).toBe(isRecomputed)
  })

  // 500 minutes is well past the 120 that renew a remembered output. With nothing remembered,
  // `toBe` wants the very same object back.
  test('a reset forgets what was shown, and the clock then changes nothing', () => {
    const home = useHomeRecommendationStore()
    home.rememberOutput(home.output)
    home.reset()
    const { output } = home
    home.refreshClock(startMs + minutes(500))
    expect(home.cachedOutput).toBeNull()
    expect(home.output).toBe(output)
  })

  // The same day is logged twice. Without exercises it doesn't count and the location stays `gym`;
  // with its set it moves the location to `cellar`.
  test('is made for the location of the latest workouts with content', () => {
    const log = useTrainingLogStore()
    const cellar = { ...noEquipmentProfile, id: 'cellar' }
    const equipmentProfileSnapshot = {
      ...cellar,
      sourceProfileId: 'cellar',
      sourceProfileName: '',
      capturedAt: suggestionNow,
    }
    const day = trainedDay(5, lifts.bench, { startedAt: suggestionNow, equipmentProfileSnapshot })
    log.userProfile = { ...gymLifter, equipmentProfiles: [...gymLifter.equipmentProfiles, cellar] }
    log.days = [{ ...day, exercises: [] }]
    expect(useHomeRecommendationStore().equipmentProfile?.id).toBe('gym')
    log.days = [day]
    expect(useHomeRecommendationStore().equipmentProfile?.id).toBe('cellar')
  })

  // A missing profile weight falls back to `currentOwnWeight`, here 70. A weight of 1 kg gives
  // null and not 70, so an unusable value isn't replaced by the fallback.
  test.each([
    [{ value: 176.4, unit: 'lb' } as const, 80],
    [null, 70],
    [{ value: 1, unit: 'kg' } as const, null],
  ])('takes the profile weight %j as %j kg', (ownWeight, kilograms) => {
    Object.assign(useTrainingLogStore(), { userProfile: { ...gymLifter, ownWeight }, currentOwnWeight: 70 })
    expect(useHomeRecommendationStore().currentBodyweightKg).toBe(kilograms)
  })
})

describe('the evidence for a date', () => {
  // Four ages fill the map, and the fifth date pushes out today, though today was asked for again
  // just before: a hit doesn't move an entry back. Yesterday has to be checked first, since asking
  // for today anew pushes yesterday out in turn.
  test('is kept for four dates, the first asked for going first', () => {
    const local = useLocalRecommendationStore()
    const [today, yesterday] = [0, 1, 2, 3].map((age) => local.evidenceForDate(evidenceDate(age)))
    expect(local.evidenceForDate()).toBe(today)
    local.evidenceForDate(evidenceDate(4))
    expect(local.evidenceForDate(evidenceDate(1))).toBe(yesterday)
    expect(local.evidenceForDate()).not.toBe(today)
  })

  // A note is filtered out by `changesEvidence`, and a stamped attempt yields the same day ids, so
  // the record is kept. A queued date adds `day-0` to the changed days, and a new day alters the
  // list of days. A reset alters no input, but its count alone starts a context with an empty
  // `byDate`.
  test.each<[string, () => unknown, boolean]>([
    ['a queued note', () => (useTrainingLogStore().pendingDayMutations = [queuedUpdate({ note: 'Heavy' })]), true],
    [
      'a stamped attempt',
      () => (useTrainingLogStore().pendingExerciseMutations = [{ ...queuedDeleteOf(daySet()), attemptCount: 1 }]),
      true,
    ],
    [
      'a queued date',
      () => (useTrainingLogStore().pendingDayMutations = [queuedUpdate({ date: evidenceDate(1) })]),
      false,
    ],
    ['a new day', () => (useTrainingLogStore().days = [trainedDay(0)]), false],
    ['a reset', () => useLocalRecommendationStore().reset(), false],
  ])('after %s', (_, change, isKept) => {
    // Queued before the first reading, so that the stamped attempt differs in `attemptCount` alone
    // and brings no newly changed day.
    useTrainingLogStore().pendingExerciseMutations = [queuedDeleteOf(daySet())]
    const before = useLocalRecommendationStore().evidenceForDate()
    change()
    expect(useLocalRecommendationStore().evidenceForDate() === before).toBe(isKept)
  })

  // With `{}` the replica counts as complete, so the changed day ids are emptied and the context
  // stays. With null the queued set's day remains listed and the evidence is laid anew.
  test.each([
    ['whole', {}, true],
    ['partial', null, false],
  ])('beside a %s history, after a set was queued', (_, offlineDayRevisions, isKept) => {
    Object.assign(useTrainingLogStore(), { offlineDayRevisions })
    const before = useLocalRecommendationStore().evidenceForDate()
    useTrainingLogStore().pendingExerciseMutations = [queuedDeleteOf(daySet())]
    expect(useLocalRecommendationStore().evidenceForDate() === before).toBe(isKept)
  })
  // `day-0` is left out before the log has it, so its id is among the deleted from the start. Its
  // arrival and its queued set then change neither the list of other days nor the changed ids.
  // `day-5` is another day and does count.
  test('beside a day, is that of the others, and the same through each set that the day gets', () => {
    const log = useTrainingLogStore()
    const earlier = trainedDay(3)
    const evidence = () => useLocalRecommendationStore().evidenceForDate(null, 'day-0')
    const listed = () =>
      evidence()
        ?.findDrillEvidence(lifts.bench.id)
        ?.starterEvidenceDays.map(({ dayId }) => dayId)
    log.days = [earlier]
    const before = evidence()
    log.days = [trainedDay(0), earlier]
    log.pendingExerciseMutations = [queuedDeleteOf(daySet({ dayId: 'day-0' }))]
    expect(evidence()).toBe(before)
    expect(listed()).toEqual(['day-3'])
    log.days = [trainedDay(0), earlier, trainedDay(5)]
    expect(listed()).toEqual(['day-3', 'day-5'])
  })
})
