/*
 * Checks the load prescription built from evidence days: the capacity and its band, what the
 * latest workout proves about strength, targets, cases without a prescription, and the view as of
 * an earlier session. Most cases change a few fields of the fixture's day and leave the rest, so
 * an expected 100 means that strength is taken as unchanged.
 */
import { expect, test } from 'vitest'
import { adjustWorkSetRange, buildLoadPrescription, buildLoadPrescriptionAsOf } from './load-prescription'
import { evidenceDate, evidenceDay, evidenceReferenceDate as today } from './prescription.fixture'

// The bands read minimum, centre, maximum. Three recent days leave 3 kg on either side, one old
// day 14.4. Where two days disagree the centre is 97.77, below their plain mean of 100, as the
// newer day says 90.
test.each([
  ['three recent days', [2, 9, 16].map((age) => evidenceDay(age)), 'strong', [97, 100, 103]],
  ['one old day', [evidenceDay(40)], 'tentative', [81.63, 96.03, 110.43]],
  [
    'two days that disagree',
    [evidenceDay(3, { capacityOneRm: 90 }), evidenceDay(10, { capacityOneRm: 110 })],
    'usable',
    [87.95, 97.77, 107.59],
  ],
])('capacity from %s', (_, days, support, band) => {
  const summary = buildLoadPrescription(days, 1, today, 3)
  expect(summary?.capacitySupport).toBe(support)
  expect([summary?.capacityOneRmMin, summary?.capacityOneRm, summary?.capacityOneRmMax]).toEqual(
    band.map((kg) => expect.closeTo(kg)),
  )
})

// Each case alters the workout of 2 days ago and leaves the one of 9 days ago as the fixture has
// it. The asked range is 6 to 10, so 5 repetitions are a miss. Even a proven loss is taken in
// part: an estimate of 84.38 brings the result to 91.3, not all the way down.
test.each([
  ['the asked repetitions with nothing left prove no loss', { rir: 0, capacityOneRm: 93.13 }, 100],
  ['nor a gain at a heavier load', { rir: 0, totalWeightKg: 80, capacityOneRm: 99.33 }, 100],
  ['at a far lighter load they prove what they can', { rir: 0, totalWeightKg: 60, capacityOneRm: 74.5 }, 89.6],
  ['missed repetitions prove a loss', { rir: 0, repetitions: 5, capacityOneRm: 84.38 }, 91.3],
  ['so does the asked reserve at a lighter load', { totalWeightKg: 60, capacityOneRm: 80 }, 88.8],
  ['but not eight or more left', { totalWeightKg: 50, rir: 8, capacityOneRm: 80 }, 100],
])('%s', (_, latest, oneRepMax) => {
  const days = [evidenceDay(2, latest), evidenceDay(9)]
  expect(buildLoadPrescription(days, 1, today, 3, { defaultRepMin: 6, defaultRepMax: 10 })?.evidenceOneRm).toBeCloseTo(
    oneRepMax,
    1,
  )
})

// With no earlier day to compare, the day's own estimate of 93.13 is still raised to 100.
test('a first day with nothing left counts as if it had the asked reserve', () => {
  const first = evidenceDay(2, { rir: 0, capacityOneRm: 93.13 })
  expect(buildLoadPrescription([first], 1, today, 3)?.evidenceOneRm).toBeCloseTo(100)
})

test.each([
  ['with some left earn a little more each time', 2, 4, 104.5],
  ['but no more than three repetitions', 2, 30, 107.5],
  ['with nothing left earn nothing', 0, 4, 100],
])('all the asked repetitions again %s', (_, rir, workouts, oneRepMax) => {
  // Workouts lie 3 days apart, the newest on the reference date.
  const days = Array.from({ length: workouts }, (_, index) => evidenceDay(3 * index, { rir }))
  const evidence = buildLoadPrescription(days, 1, today, 3, { defaultRepMin: 6, defaultRepMax: 8 })?.evidenceOneRm
  // A precision of 0 allows a difference of just under 0.5.
  expect(evidence).toBeCloseTo(oneRepMax, 0)
})

test.each([
  ['as many as the latest workout has shown', { repetitions: 10, capacityOneRm: 106 }, 10],
  ['little more after a hundred, typed for ten', { repetitions: 100, capacityOneRm: 139 }, 13],
  ['no fewer after a weak one', { repetitions: 6, capacityOneRm: 95 }, 7],
])('the body alone asks for %s', (_, latest, targetReps) => {
  // The three older days set the usual level, against which the latest one is judged. A count of
  // 100 therefore lifts the target to 13 and no further.
  const days = [evidenceDay(2, latest), ...[5, 8, 11].map((age) => evidenceDay(age))]
  const body = { calisthenics: true, baseLoad: 75, minimumSuggestedWeight: 75, defaultRepMin: 6, defaultRepMax: 12 }
  expect(buildLoadPrescription(days, 1, today, 3, body)?.setTargets[0]?.targetReps).toBe(targetReps)
})

test('a related drill trained lately softens the decay', () => {
  const summary = buildLoadPrescription([evidenceDay(40)], 1, today, 3, {
    latestRelatedExerciseSessionDate: evidenceDate(10),
  })
  // The same day of age 40 gives 96.03 without the related drill, as in the capacity cases above.
  expect(summary?.capacityOneRm).toBeCloseTo(96.515, 3)
})

test('only the best eight days count, and a contradictory effort target closes on its centre', () => {
  // Ages 0 to 55 in steps of 5. The days differ in age alone, so the best eight are the newest, 0
  // to 35. The stale count of 1 is age 35 and shows that it covers those eight; over all twelve it
  // would be 5. The total still counts every day.
  const days = Array.from({ length: 12 }, (_, index) => evidenceDay(index * 5))
  expect(
    buildLoadPrescription(days, 1, today, 3, { targetRirMin: 4, targetRirMax: 1, targetRirCenter: 2 }),
  ).toMatchObject({
    evidenceDaysAgo: [0, 5, 10, 15, 20, 25, 30, 35],
    totalHistoryDayCount: 12,
    recentEvidenceDayCount14: 3,
    staleEvidenceDayCount35: 1,
    targetRirMin: 2,
    targetRirMax: 2,
  })
})

// Each case spoils one condition and leaves the others valid, so the null can be traced to it. The
// default repetitions are given to show that they alone do not make a prescription.
test.each([
  ['another tracking type', evidenceDay(2), 4, 3],
  ['no usable day', evidenceDay(2, { capacityOneRm: null }), 1, 3],
  ['no default set count', evidenceDay(2), 1, null],
])('no prescription for %s', (_, day, unitId, workSets) => {
  expect(buildLoadPrescription([day], unitId, today, workSets, { defaultRepMin: 6, defaultRepMax: 10 })).toBeNull()
})

// Ages 34 and 35 lie on either side of `staleEvidenceAgeDays`. Low confidence after 2 days cuts
// the range as far as stale evidence does.
test.each([
  [34, 'high', 3, 4],
  [35, 'high', 2, 3],
  [2, 'low', 2, 3],
] as const)('3 to 5 sets after %i days with %s confidence', (age, confidence, workSetMin, workSetMax) => {
  expect(
    adjustWorkSetRange({ workSetMin: 3, workSetMax: 5, source: 'profile_default' }, age, confidence),
  ).toMatchObject({ workSetMin, workSetMax })
})

// The server's total of 30 includes both sessions of the reference date. At 06:00 the session
// itself and the one at 08:00 are taken off, leaving 28; at 12:00 only the session itself is,
// leaving 29.
test.each([
  ['06:00', { evidenceDaysAgo: [7], lastSessionDaysAgo: 7, totalHistoryDayCount: 28 }],
  ['12:00', { evidenceDaysAgo: [0, 7], lastSessionDaysAgo: 0, totalHistoryDayCount: 29 }],
])('a session at %s sees neither itself nor what came after', (time, expected) => {
  const startedAt = `${today}T${time}:00Z`
  const evidence = {
    starterEvidenceDays: [
      evidenceDay(0, { dayId: 'own', sessionStartedAt: startedAt }),
      evidenceDay(0, { dayId: 'morning', sessionStartedAt: `${today}T08:00:00Z` }),
      evidenceDay(7),
    ],
    totalHistoryDayCount: 30,
    latestSessionDate: today,
    latestCapacityObservationDate: today,
  }
  // The reference session carries its start time because the date alone could not place it before
  // or after the one at 08:00.
  const referenceSession = { dayId: 'own', date: today, startedAt }
  expect(buildLoadPrescriptionAsOf(evidence, 1, today, 3, { excludedDayId: 'own', referenceSession })).toMatchObject(
    expected,
  )
})
