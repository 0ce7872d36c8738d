/*
 * Pins down how a day is read, repaired, merged, created, ordered and summarised. Raw copies from
 * the fixture go through `normalizeTrainingDay`, which throws for some faults and repairs others;
 * the merge, index and metrics tests start from days that were normalised this way. A day that was
 * created locally or given new scores is copied and normalised once more, to show that it reads
 * back the same.
 */
import { describe, expect, test } from 'vitest'
import { plainCopy } from '../basics/unknown-values'
import { suggestedExerciseFixture, suggestionFixture } from '../plans/suggestion.fixture'
import { createLocalTrainingDay } from './create-local-training-day'
import { buildDayCardMetrics } from './day-card-metrics'
import { compareDaysLatestFirst } from './day-list-order'
import { classifyDayLoadError, contractLoadError } from './day-load-error'
import { buildExerciseIndexes } from './exercise-indexes'
import { mergeTrainingDay } from './merge-training-day'
import { normalizeTrainingDay } from './normalize-training-day'
import { applyServerMuscleScores } from './stored-scores'
import type { DayCreatePayload, DaySetScore } from './training-day'
import { closedTiming, dayCopy, daySet, detailedDay, summaryDay } from './training-day.fixture'

/**
 * The set id is the default one of `daySet`, which is how a score finds its set.
 */
const setScore = (hss: number): DaySetScore => ({
  sourceExerciseId: 'set-1',
  exerciseId: 1,
  setIndex: 1,
  hss,
  effortCategory: 'hard',
  confidenceLabel: 'high',
  flags: [],
})
/**
 * The foreign `dayId` lets the tests see that a day takes the session over under its own id.
 */
const template = {
  templateId: 't',
  dayId: 'other',
  label: 'Push',
  equipmentProfileId: 'gym',
  completedAt: null,
  exercises: [],
}

/**
 * Gives null for a copy that is accepted, so one helper serves both outcomes. A thrown error is
 * turned into the load error together with the raw copy, as there is no normalised day to take the
 * id and revision from.
 */
function loadErrorOf(copy: unknown) {
  try {
    normalizeTrainingDay(copy)
    return null
  } catch (error) {
    return contractLoadError(copy, error)
  }
}

describe('normalizeTrainingDay', () => {
  // The second case has two faults, a weight of 80.05 and an unknown entry mode, and fixes which
  // of them is reported. The last one has a set with nothing but an id, and gets the general code
  // as its reason too.
  test.each([
    [{ ownWeight: 2.5 }, 'invalid_own_weight'],
    [{ ownWeight: 80.05, entryMode: 'later' }, 'invalid_own_weight'],
    [{ closedAt: '2026-03-10T11:00:00Z' }, 'invalid_lifecycle'],
    [{ trainingGuidance: { defaultMode: 'wild' } }, 'invalid_training_guidance'],
    [{ supersets: null }, 'invalid_supersets'],
    [{ freeSessionSource: 'suggestion', freeSessionSuggestion: {} }, 'invalid_free_session_suggestion'],
    [{ exercises: [{ id: 'set-1' }] }, 'invalid_day_contract'],
  ])('refuses %j as %s', (fields, reason) => {
    expect(loadErrorOf(dayCopy(fields))).toEqual({
      dayId: 'day-1',
      code: 'invalid_day_contract',
      reason,
      retryable: false,
      revision: 1,
    })
  })

  // These faults are mended instead of refused. Among the pending drills, '12' and 12 become one
  // id while -3 and 4.5 are dropped, which leaves 12 and 7. A time at +01:00 is rewritten in UTC,
  // 10:00 becoming 09:00, and the unknown field `extra` survives.
  test.each([
    [
      { ownWeight: '80', revision: -2, note: '  ' },
      { ownWeight: { value: 80, unit: 'kg' }, revision: 0, note: null },
    ],
    [{ pendingDrillIds: ['12', 12, -3, 4.5, 7] }, { pendingDrillIds: [12, 7] }],
    [
      { registered: '2026-03-10T10:00:00+01:00', extra: 1 },
      { registered: '2026-03-10T09:00:00.000Z', extra: 1 },
    ],
    [
      { activeTemplateSession: template, freeSessionSource: 'suggestion' },
      { sessionMode: 'template', freeSessionSource: null },
    ],
    [
      { freeSessionSuggestion: {}, freeSessionExerciseSegments: 7 },
      { freeSessionSource: 'manual', freeSessionSuggestion: null, freeSessionExerciseSegments: [] },
    ],
    [
      { exercises: [daySet()], revision: 4 },
      { detailLoaded: true, detailRevision: 4 },
    ],
    [
      { exercises: [daySet()], v2Sets: [setScore(1)], detailLoaded: false },
      { exercises: [], v2Sets: [] },
    ],
  ])('repairs case %#', (fields, expected) => {
    expect(normalizeTrainingDay(dayCopy(fields))).toMatchObject(expected)
  })

  test('a suggested day needs set targets wherever its suggestion names a weight', () => {
    const suggested = (exercise = suggestedExerciseFixture()) =>
      dayCopy({ freeSessionSource: 'suggestion', freeSessionSuggestion: suggestionFixture({ exercises: [exercise] }) })
    // The unchanged fixture has to pass first, so that the refusal below can only come from the
    // empty set targets.
    expect(loadErrorOf(suggested())).toBeNull()
    expect(loadErrorOf(suggested(suggestedExerciseFixture({ setTargets: [] })))?.reason).toBe(
      'invalid_free_session_suggestion',
    )
  })

  test('keeps only notes and rest times of real drills', () => {
    // Drill 4 has a blank note and `x` is no drill id, so both go. The rest time '45' is text and
    // becomes null, not 45.
    const day = detailedDay({
      drillNotes: { 3: ' slow ', 4: ' ', x: 'lost' },
      guidedDrillPreload: { 3: { recommendedWorkRestSeconds: 90, recommendedWarmupRestSeconds: '45' }, x: {}, 5: null },
    })
    expect(day.drillNotes).toEqual({ 3: 'slow' })
    expect(day.guidedDrillPreload).toEqual({
      3: { drillId: 3, recommendedWorkRestSeconds: 90, recommendedWarmupRestSeconds: null },
    })
  })

  test('the latest scores of the backend reach the sets and survive the cache', () => {
    // The second score names no set and is dropped, which leaves one. The first reaches its set
    // rounded to one decimal, 12.35 as 12.4.
    const day = detailedDay({
      exercises: [daySet()],
      muscleScoresRaw: { _v2: { sets: [setScore(12.35), { hss: 1 }] } },
    })
    expect([day.exercises[0]?.hss, day.v2Sets.length]).toEqual([12.4, 1])
    applyServerMuscleScores(day, { _v2: { sets: [setScore(20)] } })
    // The day was changed in place just before, so the copy must read back with 20 and not return
    // to the scores it was first built from.
    expect(normalizeTrainingDay(plainCopy(day))).toEqual(day)
    expect(day.exercises[0]?.hss).toBe(20)
  })
})

describe('mergeTrainingDay', () => {
  const cardMetrics = { durationMinutes: 5, exerciseCount: 1, workSetCount: 1, warmupSetCount: 0 }
  // A function, so that each test gets a fresh day and none sees changes made by another.
  const stored = () =>
    detailedDay({
      revision: 7,
      exercises: [daySet()],
      v2Sets: [setScore(9)],
      cardMetrics,
      activeTemplateSession: template,
    })

  test('a lower revision changes nothing', () => {
    const day = stored()
    // Compares by identity: the stored object itself comes back, not an equal copy.
    expect(mergeTrainingDay(day, detailedDay({ revision: 6 }))).toBe(day)
  })

  test('a summary brings its fields, and leaves the sets at their own revision', () => {
    const day = stored()
    // The sets stay at revision 7 while the day moves to 8, and that gap is what `listStaleDayIds`
    // goes by. The summary mentions neither card metrics nor a session, so the stored ones remain.
    const merged = mergeTrainingDay(day, summaryDay({ revision: 8, note: 'new' }))
    expect(merged).toMatchObject({
      revision: 8,
      detailRevision: 7,
      detailLoaded: true,
      note: 'new',
      cardMetrics,
      v2Sets: [setScore(9)],
      activeTemplateSession: { dayId: 'day-1' },
    })
    expect(merged.exercises[0]).toBe(day.exercises[0])
  })

  test('a detailed copy of the same revision replaces the sets, and a null removes the session', () => {
    // An equal revision is enough for a detailed copy to win, and its empty list of sets is taken
    // at its word.
    const merged = mergeTrainingDay(stored(), detailedDay({ revision: 7, activeTemplateSession: null }))
    expect(merged).toMatchObject({ exercises: [], v2Sets: [], activeTemplateSession: null })
  })

  test('a start that is no longer the lifter’s own is not shown as such', () => {
    const day = { ...stored(), startTimeSource: 'manual' as const }
    // The key itself has to be gone; `startTimeSource` left behind as undefined would fail here.
    expect(mergeTrainingDay(day, summaryDay({ revision: 8 }))).not.toHaveProperty('startTimeSource')
  })
})

describe('createLocalTrainingDay', () => {
  const payload: DayCreatePayload = {
    dayId: 'client_day_1',
    entryMode: 'live',
    registeredAt: '2026-03-02T10:00:00Z',
    date: '2026-03-02',
    ownWeight: { value: 80, unit: 'kg' },
  }
  const freeGuidance = { defaultMode: 'free', drillOverrides: { 3: 'suggested' } } as const

  // Guidance stays 'free' only on a free day: with a template it turns to 'suggested'. An explicit
  // free mode drops the template. The historical start, 23:30 UTC on the 27th, gives the 28th,
  // which holds in a time zone at least half an hour ahead of UTC, and replaces the date of the
  // payload.
  test.each<[Partial<DayCreatePayload>, object]>([
    [
      { trainingGuidance: freeGuidance },
      {
        sessionMode: 'free',
        freeSessionSource: 'manual',
        trainingGuidance: { defaultMode: 'free' },
      },
    ],
    [
      { activeTemplateSession: template, trainingGuidance: freeGuidance },
      {
        activeTemplateSession: { dayId: 'client_day_1' },
        trainingGuidance: { defaultMode: 'suggested' },
      },
    ],
    [{ activeTemplateSession: template, sessionMode: 'free' }, { activeTemplateSession: null }],
    [
      { entryMode: 'historical', startedAt: '2026-02-27T23:30:00Z' },
      { date: '2026-02-28', startTimeSource: 'manual' },
    ],
  ])('makes a valid day in case %#', (fields, expected) => {
    const day = createLocalTrainingDay({ ...payload, ...fields }, null)
    expect(day).toMatchObject(expected)
    // A local day has revision 0, so reading it back adds a `detailRevision` of 0.
    expect(normalizeTrainingDay(plainCopy(day))).toEqual({ ...day, detailRevision: 0 })
  })

  test.each<Partial<DayCreatePayload>>([{ dayId: '' }, { freeSessionSource: 'suggestion' }])(
    'gives no day for %j',
    (fields) => {
      expect(createLocalTrainingDay({ ...payload, ...fields }, null)).toBeNull()
    },
  )
})

test('days are listed by date, start and the number in their id, and their sets are indexed', () => {
  // The sets come without day id and date, so the ids expected below have to be filled in from the
  // day.
  const day = (dayId: string, fields = {}) =>
    detailedDay({ dayId, exercises: [daySet({ id: dayId, dayId: '', date: '' })], ...fields })
  const days = [day('d9'), day('old', { date: '2026-03-09' }), day('d10'), day('a-late', closedTiming())].sort(
    compareDaysLatestFirst,
  )
  const indexes = buildExerciseIndexes(days)
  // 'a-late' leads as the one day with a start, and 'd10' precedes 'd9' because their numbers are
  // compared; as text, 'd9' would come first.
  expect(indexes.byDrill.get(1)?.map((set) => set.dayId)).toEqual(['a-late', 'd10', 'd9', 'old'])
  // The flat list begins with the oldest day, unlike the list by drill, and shares its set objects
  // with the index by day.
  expect(indexes.allExercises[0]).toBe(indexes.byDayId.get('old')?.[0])
})

// Null means that the failure is not a load error of this day. The status counts as well as the
// code: the same contract code is recognised with 422 but not with 409.
test.each([
  [{ status: 500 }, { code: 'day_load_failed', reason: 'day_load_failed' }],
  [
    { status: 503, data: { code: 'busy' } },
    { code: 'day_load_failed', reason: 'busy' },
  ],
  [
    { status: 422, data: { code: 'invalid_day_contract', reason: 'why' } },
    { code: 'invalid_day_contract', reason: 'why' },
  ],
  [{ status: 409, data: { code: 'invalid_day_contract' } }, null],
  [{ status: 404 }, null],
  [new TypeError('Failed to fetch'), null],
])('the failed read %j is the load error %j', (error, expected) => {
  expect(classifyDayLoadError(error, 'day-1', 3)).toEqual(
    expected && { ...expected, dayId: 'day-1', retryable: false, revision: 3 },
  )
})

test('card metrics tell strength from activity', () => {
  // The first two sets differ only in RIR, and the one with 10 counts as the warm-up. The third is
  // timed, so its 90 seconds go under its unit and its drill is left out of the strength count.
  const exercises = [daySet({ rir: 10 }), daySet(), daySet({ drillId: 2, unitId: 5, rir: null, second: 90 })]
  expect(buildDayCardMetrics(detailedDay({ exercises }))).toEqual({
    durationMinutes: 30,
    exerciseCount: 2,
    workSetCount: 2,
    warmupSetCount: 1,
    strengthExerciseCount: 1,
    activityDurationSeconds: { 5: 90 },
  })
})
