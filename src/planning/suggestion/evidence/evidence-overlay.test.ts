/*
 * Checks how the device's days are laid over the server's snapshot: which days and sets count,
 * from which side, and as of which date. The server's snapshot is itself made by the overlay, from
 * three synced days with four bench sets each. A helper then overlays a changed request and
 * reduces the result to a few numbers, so that a case names just the ones it is about. The last
 * tests cover the seal and the capacity map built on the overlay.
 */
import { expect, test } from 'vitest'
import { plainCopy } from '@/domain/basics/unknown-values'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import { evidenceDate } from '@/domain/prescription/prescription.fixture'
import { touchRecordRevision } from '@/domain/training-days/record-revisions'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { gymCatalog, lifts, sealedSnapshot, suggestionNow, trainedDay } from '../daily-suggestion.fixture'
import { buildDrillCapacityEvidenceMap } from './capacity-evidence-map'
import { type EvidenceOverlayRequest, overlayLocalRecommendationEvidence } from './evidence-overlay'

const { drills } = gymCatalog

/** As the server builds it. */
function snapshotOf(days: TrainingDay[]) {
  // An empty revision index makes the replica complete, so the evidence comes from these days
  // alone and takes nothing from the empty snapshot.
  const request = { snapshot: sealedSnapshot(), drills, days, offlineDayRevisions: {} }
  // The evidence is sealed anew because the overlay's own hashes don't fit it. Spreading it in
  // `sealedSnapshot` also runs its getters, so the snapshot holds plain values.
  return sealedSnapshot(overlayLocalRecommendationEvidence(request, suggestionNow)?.evidence)
}

/**
 * Twelve sets in all. The day 28 days back is still among the recent days and the one 29 days back
 * is not, though its sets count in the drill's totals.
 */
const synced = [trainedDay(3), trainedDay(28), trainedDay(29)]
const snapshot = snapshotOf(synced)

function overlay(changes: Partial<EvidenceOverlayRequest>) {
  // No revision index is given by default, so the replica is incomplete unless a case passes one.
  const evidence = overlayLocalRecommendationEvidence(
    { snapshot, drills, days: [], ...changes },
    suggestionNow,
  )?.evidence
  // The bench is the only drill trained here, so its entry is the first.
  const bench = evidence?.drillEvidence[0]
  return {
    recent: evidence?.recentDays.map(({ dayId }) => dayId),
    listed: bench?.starterEvidenceDays.map(({ dayId }) => dayId),
    workSets: bench?.totalWorkSetCount,
    latest: bench?.latestSessionDate,
    pushSets: evidence?.readinessPatternStats.horizontal_push.workSetCount,
  }
}

const offlineDay = trainedDay(0, lifts.bench, { revision: 0 })
const failedSets = offlineDay.exercises.map((set) => ({ ...set, optimisticSyncStatus: 'failed' as const }))

// Totals follow from 4 sets a day: 12 + 4 = 16 with the offline day, 12 - 4 = 8 after a deletion,
// and 4 when a complete replica holds a single day. The outdated day 28 replaces its own 4 sets,
// so 12 - 4 + 4 stays 12. The day 200 days back adds to the drill's total once it was changed
// here, but not to the push sets.
test.each<[string, Partial<EvidenceOverlayRequest>, Partial<ReturnType<typeof overlay>>]>([
  [
    'days that the server has count once',
    { days: synced },
    { recent: ['day-3', 'day-28'], workSets: 12, pushSets: 12 },
  ],
  [
    'a day logged offline is added everywhere',
    { days: [offlineDay], locallyChangedDayIds: ['day-0'] },
    { recent: ['day-0', 'day-3', 'day-28'], workSets: 16, latest: evidenceDate(0), pushSets: 16 },
  ],
  [
    'failed sets count nowhere',
    { days: [{ ...offlineDay, exercises: failedSets }], locallyChangedDayIds: ['day-0'] },
    { workSets: 12, pushSets: 12 },
  ],
  [
    'a day deleted offline leaves',
    { days: synced.slice(1), deletedDayIds: ['day-3'] },
    { recent: ['day-28'], listed: ['day-28', 'day-29'], workSets: 8, latest: evidenceDate(28) },
  ],
  ['an old day that the server counts without listing it is not added', { days: [trainedDay(200)] }, { workSets: 12 }],
  [
    'unless it was changed here',
    { days: [trainedDay(200)], locallyChangedDayIds: ['day-200'] },
    { workSets: 16, pushSets: 12 },
  ],
  [
    'a complete replica speaks alone',
    { days: [trainedDay(200)], offlineDayRevisions: {} },
    { listed: ['day-200'], workSets: 4, pushSets: 4 },
  ],
  [
    'a deleted day is not missed by a complete replica',
    { days: [trainedDay(28)], offlineDayRevisions: { 'day-3': 1, 'day-28': 1 }, deletedDayIds: ['day-3'] },
    { workSets: 4 },
  ],
  [
    'an outdated day makes the replica incomplete',
    { days: [trainedDay(28)], offlineDayRevisions: { 'day-28': 2 } },
    { workSets: 12 },
  ],
  [
    'an earlier date sees nothing after it',
    { days: synced, offlineDayRevisions: {}, referenceDate: evidenceDate(4) },
    { recent: ['day-28', 'day-29'], latest: evidenceDate(28), pushSets: 8 },
  ],
])('%s', (_, request, expected) => {
  expect(overlay(request)).toMatchObject(expected)
})

// Empty scores are a valid answer from the device. Falling back to the server's scores for them
// would bring back muscles that the day no longer has.
test("the device's copy of a recent day holds, also when it is empty", () => {
  const days = [trainedDay(3, lifts.bench, { muscleScoresV2: {}, revision: 5 })]
  const [latest] =
    overlayLocalRecommendationEvidence({ snapshot, drills, days }, suggestionNow)?.evidence.recentDays ?? []
  expect(latest).toEqual({
    dayId: 'day-3',
    date: evidenceDate(3),
    sourceDayRevision: 5,
    muscleScoresV2: {},
    sessionMuscles: {},
  })
})

// The server's 12 sets and three newer days give 24, and each removed set takes one away. Tallies
// are remembered by record, so a set removed in place shows only after `touchRecordRevision`. The
// latest day and the earlier ones are grouped separately, hence a change to each.
test('a day changed in place is read again once the change is announced, be it the latest or an earlier one', () => {
  const days = [trainedDay(0), trainedDay(1), trainedDay(2)]
  expect(overlay({ days }).workSets).toBe(24)
  const counts = days.map((day) => {
    day.exercises.pop()
    touchRecordRevision(day)
    return overlay({ days }).workSets
  })
  expect(counts).toEqual([23, 22, 21])
})

// Oslo has just gone over to summer time, two hours ahead of UTC, so 22:30 UTC is already 00:30 on
// the next day.
test("today is taken in the snapshot's time zone", () => {
  const overlaid = overlayLocalRecommendationEvidence({ snapshot, drills, days: [] }, '2026-03-29T22:30:00.000Z')
  expect(overlaid?.manifest.referenceDate).toBe('2026-03-30')
})

test('evidence built by the overlay is still intact after its way through JSON', () => {
  expect(isValidRecommendationSnapshot(plainCopy(snapshot))).toBe(true)
})

test('capacity evidence needs an intact snapshot and an unchanged drill', () => {
  // The offline day needs no mark as changed: it is later than the server's latest session, so its
  // sets can't be in the totals yet.
  const capacity = (changes: Partial<EvidenceOverlayRequest>) =>
    buildDrillCapacityEvidenceMap({ snapshot, drills, days: [offlineDay], ...changes }, suggestionNow)
  expect(capacity({}).get(lifts.bench.id)).toMatchObject({
    totalWorkSetCount: 16,
    totalHistoryDayCount: 4,
    referenceDate: evidenceDate(0),
  })
  // Another share of body weight changes what the sets say about strength, so evidence built for
  // the former drill is left out.
  expect(capacity({ drills: [{ ...lifts.bench, percentOwnWeight: 50 }] }).size).toBe(0)
  // The evidence was exchanged without sealing again, so the snapshot is not intact and the map
  // stays empty, even though the device has a day to offer.
  expect(capacity({ snapshot: { ...snapshot, evidence: sealedSnapshot().evidence } }).size).toBe(0)
})
