/*
 * Checks evidence days from the logged sets, through ordering, retention and local changes, to the
 * repetition and work-set ranges drawn from them. Days are given by age before a fixed reference
 * date, so the expected lists can be read as ages.
 */
import { describe, expect, test } from 'vitest'
import { buildEvidenceDays, type EvidenceSet } from './build-evidence-days'
import { compareEvidenceDays } from './evidence-days'
import { overlayLocalEvidence, retainEvidenceDays } from './evidence-retention'
import { repRangeFromHistory, workSetRangeFromHistory } from './history-ranges'
import { doubtOf, evidenceDate, evidenceDay, evidenceReferenceDate as today } from './prescription.fixture'

/**
 * Sets of the same age share a `dayId` and so fall into one day.
 */
function set(age: number, repetitions: number, value: number, rir: number | null): EvidenceSet {
  return {
    dayId: `day-${age}`,
    date: evidenceDate(age),
    repetitions,
    load: { value, unit: 'kg' },
    addonLoad: null,
    setNumber: 1,
    rir,
    hss: 0,
    anomalyReview: null,
  }
}

// On day-5 the 105 kg set wins although 120 kg was lifted. By `setEvidenceWeight`, leaving out the
// hss factor they share, 6 repetitions at RIR 1 weigh 0.97, 8 at RIR 2 weigh 0.93, and 2 at RIR 1
// only 0.97 * 0.76 = 0.74.
test('a day is judged by its most telling work set', () => {
  const sets = [
    set(5, 5, 60, 10),
    set(5, 8, 100, 2),
    set(5, 6, 105, 1),
    set(5, 2, 120, 1),
    set(3, 8, 60, 10),
    set(2, 8, 0, 2),
    set(1, 8, 100, null),
  ]
  // Array lengths must match too, so day-3 with its lone set at RIR 10 and day-2 without load must
  // be absent. Day-1 stays as a day with one work set, but without figures because its RIR is
  // unknown.
  expect(buildEvidenceDays(sets, new Map([['day-5', 4]]))).toMatchObject([
    { dayId: 'day-1', sourceDayRevision: 0, repetitions: null, capacityOneRm: null, workSetCount: 1 },
    {
      dayId: 'day-5',
      sourceDayRevision: 4,
      repetitions: 6,
      totalWeightKg: 105,
      capacityOneRm: expect.closeTo(126),
      workSetCount: 3,
    },
  ])
})

const doubted: EvidenceSet = { ...set(1, 30, 100, 2), anomalyReview: doubtOf(100, 30) }
test.each<[string, EvidenceSet[], number | null]>([
  ['is no evidence alone', [doubted], null],
  ['gives way to a usual one', [doubted, set(1, 8, 75, 2)], 100],
  ['counts when another agrees', [doubted, { ...doubted, repetitions: 28, anomalyReview: doubtOf(100, 28) }], 185],
  ['counts once it is corrected', [{ ...doubted, repetitions: 8 }], 133],
])('a set that was logged past a doubt about its load %s', (_, sets, oneRepMax) => {
  const [day] = buildEvidenceDays(sets)
  // A doubted set still counts as a work set, even where it gives no capacity.
  expect(day?.workSetCount).toBe(sets.length)
  // The `&&` lets null through unrounded, so the first case can expect null.
  expect(day?.capacityOneRm && Math.round(day.capacityOneRm)).toBe(oneRepMax)
})

test('sessions of one date go by their start, else by the numbers in their ids', () => {
  const at = (dayId: string, sessionStartedAt?: string) => evidenceDay(0, { dayId, sessionStartedAt })
  expect(compareEvidenceDays(at('a', '2026-03-29T18:00:00Z'), at('b', '2026-03-29T08:00:00Z'))).toBeLessThan(0)
  // With a start known on one side only, the times settle nothing and the ids decide. They are
  // compared by number; as plain text, day-10 would sort before day-9.
  expect(compareEvidenceDays(at('day-10', '2026-03-29T18:00:00Z'), at('day-9'))).toBeLessThan(0)
})

describe('retention', () => {
  test('keeps the recent days and the best older ones', () => {
    // Ages 99 to 138, all just past the recent limit. Only the oldest has RIR 0.
    const older = Array.from({ length: 40 }, (_, index) => evidenceDay(99 + index, { rir: index === 39 ? 0 : 2 }))
    const { evidenceDays, totalHistoryDayCount } = retainEvidenceDays(
      [...older, evidenceDay(98), evidenceDay(98)],
      today,
    )
    // Age 98 is kept as recent. Of the older ones eight stay: 138 for its better RIR, then 99 to
    // 105, because equal weights leave the newer day first.
    expect(evidenceDays.map((day) => day.date)).toEqual([98, 99, 100, 101, 102, 103, 104, 105, 138].map(evidenceDate))
    // The repeated day of age 98 counts once, so 40 + 1.
    expect(totalHistoryDayCount).toBe(41)
  })

  test('stops at 256 days without losing the best', () => {
    // Ages run from 0 to 89, so all 300 are recent and exceed the limit by themselves. The day of
    // age 400 must still win a place through the weight of its set, and comes last because the
    // list is newest first.
    const crowd = Array.from({ length: 300 }, (_, index) => evidenceDay(index % 90, { dayId: `crowd-${index}` }))
    const { evidenceDays } = retainEvidenceDays([...crowd, evidenceDay(400, { rir: 0 })], today)
    expect([evidenceDays.length, evidenceDays.at(-1)?.dayId]).toEqual([256, 'day-400'])
  })
})

// Each expected triple holds the total of usable days, the latest session date and the latest
// capacity date. The server lists two of its 40 days, so removing day-2 gives 39. In the last case
// the replacement is dated tomorrow and dropped, yet the server's day-2 goes all the same.
test.each([
  ['an edited day counts once', [evidenceDay(2, { capacityOneRm: 110 })], [40, evidenceDate(2), evidenceDate(2)]],
  ['a deleted day takes its date along', [], [39, evidenceDate(9), evidenceDate(9)]],
  [
    'a day without effort is a session but no observation',
    [evidenceDay(2, { capacityOneRm: null })],
    [39, evidenceDate(2), evidenceDate(9)],
  ],
  [
    'a day moved into the future is not seen',
    [evidenceDay(-1, { dayId: 'day-2' })],
    [39, evidenceDate(9), evidenceDate(9)],
  ],
])('local changes: %s', (_, replacementEvidenceDays, expected) => {
  const server = {
    starterEvidenceDays: [evidenceDay(2), evidenceDay(9)],
    totalHistoryDayCount: 40,
    latestSessionDate: evidenceDate(2),
    latestCapacityObservationDate: evidenceDate(2),
  }
  const merged = overlayLocalEvidence(
    server,
    { replacementEvidenceDays, replacedDayIds: ['day-2'], replacedDates: [evidenceDate(2)] },
    today,
  )
  expect([merged.totalHistoryDayCount, merged.latestSessionDate, merged.latestCapacityObservationDate]).toEqual(
    expected,
  )
})

// For the steady habit the quartiles are 10 and 12, so the low end is 6 * 0.65 + 10 * 0.35 = 7.4,
// rounded to 7, and the high end 10.7 is held at 10. At 21 days the habit's share is 0.35 and 6
// becomes 8; at 22 days it is 0.18 and 6 becomes 7.
test.each([
  ['a steady habit', [10, 12, 12, 12], 7, { defaultRepMin: 6, defaultRepMax: 10 }, [7, 10, 'catalog_history_blend']],
  [
    'a fresh habit pulls harder',
    [12, 12, 12, 12],
    21,
    { defaultRepMin: 6, defaultRepMax: 12 },
    [8, 12, 'catalog_history_blend'],
  ],
  ['than an old one', [12, 12, 12, 12], 22, { defaultRepMin: 6, defaultRepMax: 12 }, [7, 12, 'catalog_history_blend']],
  ['no history', [], 0, { defaultRepMin: 10, defaultRepMax: 6 }, [6, 10, 'catalog']],
  ['no defaults', [5, 8, 40, 50], 7, {}, [5, 30, 'history']],
])('repetition range: %s', (_, counts, daysAgo, defaults, [repMin, repMax, source]) => {
  expect(
    repRangeFromHistory(
      counts.map((reps) => ({ reps, score: 1, daysAgo })),
      defaults,
    ),
  ).toEqual({ repMin, repMax, source })
})

// Without days the range is 3 plus and minus 1. A day of 6 work sets moves the centre to 0.35 * 6
// + 0.65 * 3 = 4.05, rounded to 4.
test.each([
  [[], { workSetMin: 2, workSetMax: 4, source: 'profile_default' }],
  [[evidenceDay(1, { workSetCount: 6 })], { workSetMin: 3, workSetMax: 5, source: 'history_catalog_blend' }],
])('work-set range %#', (days, expected) => {
  expect(workSetRangeFromHistory(days, 1, today, 3)).toEqual(expected)
})
