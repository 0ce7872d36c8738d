/*
 * Follows sets through their whole life on the backend: logging, editing, reordering, moving to
 * another drill and deletion, with the records, scores and summaries that depend on them. Each
 * test takes a lifter from startLifter, trains some days in March 2026 and then compares replies
 * or re-read days. Set ids such as "d3-1" name the day and the set's number at logging, so they
 * show where a set ended up after renumbering. One test repeats the backend's sums with the app's
 * own functions, which ties the two sides together.
 */
import { expect, test } from 'vitest'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { toFiguredDay } from '@/domain/summary/figured-day'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { scoreDay } from '@/domain/training-days/score-day'
import { toDayMuscleScores } from '@/domain/training-days/stored-scores'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { ApiClient } from '@/services/api/api-client'
import { readUserCatalogue } from '../../server/account/catalogue/user-catalogue'
import { onboardingPayload } from './account.fixture'
import { startLifter } from './backend-lifter.fixture'
import { at, bench, dumbbellBench, kg, setPayload } from './training.fixture'

/**
 * Gives "number:id" for each set, as in "1:d1-3", so that one comparison covers both the order and
 * the numbering.
 */
const numbersOf = (day: TrainingDay) => day.exercises.map((set) => `${set.setNumber}:${set.id}`)

test('a logged set is answered with everything that follows from it', async () => {
  const { credential, train, addSet } = await startLifter()
  // The first set is a warm-up by its rir of 10. It is left out of the previous session's figures
  // below, 2 sets and 8 + 5 = 13 repetitions, but is part of the history count of 4 sets: 3 here
  // and 1 on day 3.
  await train(1, { rir: 10, load: kg(60) }, {}, { repetitions: 5, load: kg(110) })
  await train(3)
  await ApiClient.updateDay(credential, { dayId: 'd3', pendingDrillIds: [bench, dumbbellBench] })
  const reply = await addSet(3, 1, { repetitions: 9 })

  // The volume is 9 × 100 kg = 900. The day starts and ends at minute 1 because its single set was
  // registered then.
  expect(reply).toMatchObject({
    id: 'd3-1',
    revision: 1,
    personalRecord: true,
    ownWeight: kg(80),
    sourceMutationRevision: 8,
    dayRevision: 8,
    updatedExercises: [{ id: 'd3-1', setNumber: 1 }],
    dayState: { dayId: 'd3', startedAt: at(3, 1), endedAt: at(3, 1) },
    cardMetrics: { exerciseCount: 1, workSetCount: 1 },
    guidedDrillPreload: { [bench]: { recommendedWorkRestSeconds: 120, recommendedWarmupRestSeconds: 60 } },
    drillProgress: [{ todayVolumeKg: 900, previousSessionSetCount: 2, previousSessionRepCount: 13, periodTrend: null }],
    muscleScores: { _v2: { sets: [{ sourceExerciseId: 'd3-1' }] } },
  })
  // A record stays listed while no other set matches it in both repetitions and weight. 9 × 100 kg
  // therefore displaces 8 × 100 kg, while 5 × 110 kg stays for its greater weight.
  expect(reply.drill_records?.[bench]).toMatchObject([
    { reps: 9, weight: 100, dayId: 'd3', date: '2026-03-03', historyDayCount: 2, historySetCount: 4 },
    { reps: 5, weight: 110, dayId: 'd1' },
  ])
  // Logging a bench set takes bench off the pending drills; the other one still waits.
  expect((await ApiClient.fetchDay(credential, 'd3')).day.pendingDrillIds).toEqual([dumbbellBench])
})

test('the device scores and sums up a day as the backend did', async () => {
  const { backend, train, readDay, sync } = await startLifter()
  for (const day of [2, 5, 9, 12, 16])
    await train(day, {}, { repetitions: 7, rir: 1 }, { drillId: dumbbellBench, load: kg(60) })
  await train(20, { load: kg(90) }, { rir: 0 })
  const evidence = (await sync()).bundle?.recommendationSnapshot?.evidence
  // Newest first, so that the first element is the day under test and the rest are its history.
  const sent = await Promise.all([20, 16, 12, 9, 5, 2].map(readDay))
  const days = sent.map(normalizeTrainingDay)
  const [day = detailedDay()] = days
  const { drillsById, muscleGroups } = readUserCatalogue(backend.createAccount())
  // The evidence carries the scores under muscleScoresV2, while scoreDay reads them from muscles.
  // Without evidence the list is empty, and the check of the basis below guards against comparing
  // scores that used no history.
  const sessions = evidence?.recentDays.map((recent) => ({ ...recent, muscles: recent.muscleScoresV2 })) ?? []

  const muscleModel = buildMuscleModel(muscleGroups)
  const scores = scoreDay({
    day,
    drillsById,
    muscleModel,
    profile: onboardingPayload,
    drillEvidence: evidence?.drillEvidence ?? [],
    history: { currentDayId: day.dayId, referenceDate: day.date, complete: true, sessions },
    currentYear: 2026,
  })
  expect(Object.values(scores.muscleScoresV2)[0]?.workGuidance?.basis).toBe('history')
  // The backend's day holds the muscle scores in their stored form, so the device's fresh ones are
  // converted before the comparison.
  expect(day).toMatchObject({ ...scores, muscleScoresV2: toDayMuscleScores(scores.muscleScoresV2) })

  // These three figures come from the raw answer and are expected to equal what toFiguredDay works
  // out from the normalized days. Its clock is fixed at 20 March, the day being summed up.
  const { v2Weekly, drillProgress, daySummary } = { ...sent[0] }
  const figured = toFiguredDay(day, days, { profile: null, muscleModel, nowMs: Date.parse(at(20)) })
  expect(figured).toEqual({ ...day, v2Weekly, drillProgress, daySummary })
})

// Each row gives the sets of day 2 and the record flag expected for each. A second set at 101 kg
// only equals the first and so is no record. Nine repetitions at 50 kg beat the earlier eight
// despite the lower weight. On a drill's first day there is nothing to beat, so even 120 kg after
// 100 kg stays false.
test.each<[string, Partial<AddExerciseRequest>[], boolean[]]>([
  ['the same lift again', [{}], [false]],
  ['more weight, twice', [{ load: kg(101) }, { load: kg(101) }], [true, false]],
  ['more repetitions at less weight', [{ repetitions: 9, load: kg(50) }], [true]],
  ['a heavy warm-up', [{ load: kg(150), rir: 10 }], [false]],
  ["a drill's first day", [{ drillId: dumbbellBench }, { drillId: dumbbellBench, load: kg(120) }], [false, false]],
])('records after 8 × 100 kg: %s', async (_, sets, flags) => {
  const { train, readDay } = await startLifter()
  await train(1, {})
  await train(2, ...sets)
  expect((await readDay(2)).exercises.map((set) => set.personalRecord)).toEqual(flags)
})

test('a lifter who has gained weight sets no record by fewer pull-ups, or by the same with weight', async () => {
  const { credential, train, readDay } = await startLifter()
  // The load here stands for the lifter's own weight and grows from 80 to 82 and 84 kg over the
  // days; weight hung on is sent apart, as addonLoad.
  const pullUps = { drillId: 9_001_003_101, load: kg(80), repetitions: 9 }
  await train(1, pullUps)
  const heavier = { ...pullUps, load: kg(82) }
  const weighted = { repetitions: 5, addonLoad: kg(10) }
  // Four repetitions at 82 kg are no record, since the extra 2 kg is body weight. Five with 10 kg
  // added are one, as nothing had been added before.
  await train(2, { ...heavier, repetitions: 4 }, { ...heavier, ...weighted })
  expect((await readDay(2)).exercises.map((set) => set.personalRecord)).toEqual([false, true])
  // The total is now 94 kg against 92 kg, but the added 10 kg and the five repetitions are the
  // same, so no record is set.
  await train(3, { ...pullUps, load: kg(84), ...weighted })
  expect((await readDay(3)).exercises.map((set) => set.personalRecord)).toEqual([false])
  const { drill_records } = await ApiClient.fetchAll(credential, { includeDrillRecords: 'true' })
  expect(drill_records?.[pullUps.drillId]?.map(({ reps }) => reps)).toEqual([9, 5])
})

test("only an edit raises a set's revision, and an edit of an older one conflicts", async () => {
  const { credential, train, readDay } = await startLifter()
  await train(1, {}, {}, { note: 'Slow' })
  // The unknown id is skipped and the set left out of the list, d1-2, follows those named, which
  // gives the order 3, 1, 2.
  await ApiClient.reorderExerciseSets(credential, {
    dayId: 'd1',
    drillId: bench,
    exerciseIds: ['d1-3', 'gone', 'd1-1'],
  })
  expect(numbersOf(await readDay(1))).toEqual(['1:d1-3', '2:d1-1', '3:d1-2'])
  const removed = await ApiClient.deleteExercise(credential, 'd1-1')
  expect(removed.updatedExercises).toMatchObject([
    { id: 'd1-3', setNumber: 1 },
    { id: 'd1-2', setNumber: 2 },
  ])

  // Revision 1 still matches, although this set was reordered and renumbered: neither step counts
  // as an edit. An explicit null clears rir, while the absent load and note keep their values.
  const edit = { exerciseId: 'd1-3', expectedRevision: 1, repetitions: 5, rir: null }
  const { exercise } = await ApiClient.updateExercise(credential, edit)
  expect(exercise).toMatchObject({
    revision: 2,
    repetitions: 5,
    rir: null,
    load: kg(100),
    note: 'Slow',
    personalRecord: false,
  })
  // The first edit raised the revision to 2, so a second one based on 1 conflicts. A deleted set
  // also answers 409, whereas an id that was never logged answers 404.
  await expect(ApiClient.updateExercise(credential, { ...edit, repetitions: 6 })).rejects.toMatchObject({ status: 409 })
  await expect(ApiClient.updateExercise(credential, { ...edit, exerciseId: 'd1-1' })).rejects.toMatchObject({
    status: 409,
  })
  await expect(ApiClient.updateExercise(credential, { ...edit, exerciseId: 'never' })).rejects.toMatchObject({
    status: 404,
  })
})

test('sets that arrive out of order, twice or after their deletion end up once and in order', async () => {
  const { credential, train, addSet, readDay } = await startLifter()
  await train(1, {})
  // The deletion arrives before the set itself. It has to be remembered, or the late set would
  // bring back what the lifter removed.
  await ApiClient.deleteExercise(credential, 'd1-2')
  await expect(addSet(1, 2)).rejects.toMatchObject({ status: 409 })
  // A phone numbers its sets by those that it knows of.
  for (const number of [6, 4, 5, 4]) await addSet(1, number, { setNumber: 1 })
  // Every set was sent as number 1 and set 4 came twice, yet the day holds each once, numbered by
  // its place and not by arrival.
  expect(numbersOf(await readDay(1))).toEqual(['1:d1-1', '2:d1-4', '3:d1-5', '4:d1-6'])
})

test('a set of an unknown drill is kept, and an edit of its seconds leaves its minutes', async () => {
  const { credential, train } = await startLifter()
  await train(1)
  await ApiClient.addExercise(
    credential,
    setPayload(1, 1, { drillId: 404, unitId: 5, repetitions: null, load: null, minute: 2, second: 30 }),
  )
  // The set was sent with the fixture's rir of 2 but is answered with null. Only second is in the
  // edit, so minute stays at 2.
  const { exercise } = await ApiClient.updateExercise(credential, { exerciseId: 'd1-1', second: 5 })
  expect(exercise).toMatchObject({ drillId: 404, minute: 2, second: 5, rir: null })
})

test("deleting the last set empties the day's figures, and later days stop comparing with it", async () => {
  const { credential, train, readDay } = await startLifter()
  await train(1, { repetitions: 5 })
  await train(2, {})
  await train(19, {})
  const reply = await ApiClient.deleteExercise(credential, 'd2-1')
  expect(reply).toMatchObject({ daySummary: null, drillProgress: [], dayState: { startedAt: null } })
  expect(reply.muscleScores).toEqual({ _v2: { muscles: {}, sets: [], weekly: {} } })
  // Day 19 now compares with the 5 repetitions of day 1 instead of the 8 of day 2. It shares day
  // 2's revision because the one deletion changed both days, which lets a device notice that its
  // copy of day 19 is out of date.
  expect(await readDay(19)).toMatchObject({
    revision: (await readDay(2)).revision,
    daySummary: { topDrills: [{ previousSessionRepCount: 5 }] },
  })
})

test('moved sets take their plan and records along, and each id sent is answered for', async () => {
  const { credential, train, readDay } = await startLifter()
  await train(1, {}, {})
  // The last id is unknown to the backend. It is answered like the others, so a device gets a
  // reply for every id that it sent.
  const exerciseIds = ['d1-1', 'd1-2', 'deleted-offline']
  const instance = { sourceExerciseInstanceId: 'free:bench' }
  const move = { dayId: 'd1', sourceDrillId: bench, targetDrillId: dumbbellBench, targetDrillLabel: 'Dumbbells' }
  const reply = await ApiClient.changeExerciseDrill(credential, { ...move, ...instance, exerciseIds })

  expect(reply.movedExercises).toMatchObject(
    exerciseIds.map((id) => ({ id, ...instance, drillId: dumbbellBench, revision: 1, personalRecord: false })),
  )
  // The empty list for bench matters: it tells the device that no record is left there, where a
  // missing key would say nothing.
  expect(reply.drill_records).toMatchObject({ [bench]: [], [dumbbellBench]: [{ reps: 8, historySetCount: 2 }] })
  const day = normalizeTrainingDay(await readDay(1))
  expect(numbersOf(day)).toEqual(['1:d1-1', '2:d1-2'])
  expect(day.freeSessionExerciseSegments).toMatchObject([{ plannedDrillId: bench, drillId: dumbbellBench }])
})

test('sets that another device has moved in part keep their order, leave no gap and take the plan along', async () => {
  const { credential, train, readDay } = await startLifter()
  await train(1, {}, {}, {}, {})
  const pullUps = 9_001_003_102
  const moveTo = (targetDrillId: number, ...exerciseIds: string[]) =>
    ApiClient.changeExerciseDrill(credential, {
      dayId: 'd1',
      sourceDrillId: bench,
      targetDrillId,
      targetDrillLabel: '',
      sourceExerciseInstanceId: 'free:bench',
      exerciseIds,
    })
  const order = { dayId: 'd1', drillId: dumbbellBench, exerciseIds: ['d1-3', 'd1-1', 'd1-2'] }
  const pair: DaySuperset = { id: 's', drillIds: [bench, 9_001_000_501], finishedDrillIds: [], createdAt: at(1) }
  // This first move leaves only d1-4 on bench. The second one still names bench as its source,
  // although d1-1 and d1-3 have left it, as a device would that had not heard of the first.
  await moveTo(dumbbellBench, 'd1-1', 'd1-2', 'd1-3')
  await ApiClient.reorderExerciseSets(credential, order)
  await ApiClient.updateDay(credential, { dayId: 'd1', supersets: [pair] })
  await moveTo(pullUps, 'd1-1', 'd1-3', 'd1-4')
  const day = await readDay(1)
  // Two drills now count from 1 each: d1-2 stays alone on the dumbbells, and the other three keep
  // the order 3, 1 from the reordering, with d1-4 behind. Sorting takes the order between the
  // drills out of the comparison.
  expect(numbersOf(day).toSorted()).toEqual(['1:d1-2', '1:d1-3', '2:d1-1', '3:d1-4'])
  expect(day.freeSessionExerciseSegments).toMatchObject([{ plannedDrillId: bench, drillId: pullUps }])
  expect(day.supersets).toMatchObject([{ drillIds: [pullUps, 9_001_000_501] }])
})
