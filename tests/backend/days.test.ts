import { describe, expect, test } from 'vitest'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { ApiClient } from '@/services/api/api-client'
import { ownDrillDraft, ownDrillId } from './account.fixture'
import { startLifter } from './backend-lifter.fixture'
import { at, bench, dayPayload, dumbbellBench, heldDay, kg } from './training.fixture'

test('a new day is answered without sets, and a second live draft is refused until the first has started', async () => {
  const { credential, addSet } = await startLifter()
  const { day } = await ApiClient.addDay(credential, dayPayload(1, { note: ' Tired ', pendingDrillIds: [bench] }))
  expect(Object.keys(day)).not.toEqual(expect.arrayContaining([expect.stringMatching(/^(exercises|detailLoaded)$/)]))
  expect(normalizeTrainingDay(day)).toMatchObject({
    dayId: 'd1',
    revision: 2,
    note: 'Tired',
    supersets: [],
    startedAt: null,
  })

  await expect(ApiClient.addDay(credential, dayPayload(2))).rejects.toMatchObject({
    status: 409,
    data: { code: 'live_day_draft_exists', draftDayId: 'd1' },
  })
  await ApiClient.addDay(credential, dayPayload(3, { entryMode: 'historical', startedAt: at(3) }))
  await addSet(1, 1)
  await ApiClient.addDay(credential, dayPayload(2))
})

describe('updating a day', () => {
  test('conflicts with another update, but neither with a change of its sets, also of its plan along with them, nor with its end', async () => {
    const { credential, addSet, readDay } = await startLifter()
    const expectedRevision = (await ApiClient.addDay(credential, dayPayload(1))).day.revision
    await addSet(1, 1)
    const move = { sourceExerciseInstanceId: 'free:bench', sourceDrillId: bench, targetDrillId: dumbbellBench }
    await ApiClient.changeExerciseDrill(credential, {
      ...move,
      dayId: 'd1',
      targetDrillLabel: '',
      exerciseIds: ['d1-1'],
    })
    await ApiClient.completeDay(credential, { dayId: 'd1', reason: 'manual', closedAt: at(1, 30) })
    const { revision } = await ApiClient.updateDay(credential, { dayId: 'd1', expectedRevision, note: 'First' })
    await expect(
      ApiClient.updateDay(credential, { dayId: 'd1', expectedRevision, note: 'Second' }),
    ).rejects.toMatchObject({
      status: 409,
      data: { currentRevision: revision },
    })
    expect(await readDay(1)).toMatchObject({ note: 'First', revision, exercises: [{ id: 'd1-1' }] })
  })

  test('a corrected weight reaches bodyweight sets, also late ones, and is measured at the start', async () => {
    const { credential, train, addSet, readDay, sync } = await startLifter()
    await ApiClient.addDrill(credential, { ...ownDrillDraft, calisthenics: true, percentOwnWeight: 100 })
    const pullUp = { drillId: ownDrillId, load: kg(80) }
    await train(1, pullUp)
    const bodyweightRegistration = { registeredAt: at(1, 30), note: null }
    const reply = await ApiClient.updateDay(credential, { dayId: 'd1', ownWeight: kg(90), bodyweightRegistration })
    await addSet(1, 2, pullUp)

    expect(reply.bodyweightEntry).toMatchObject({ id: 'd1', value: kg(90), measuredAt: at(1, 1) })
    const corrected = { load: kg(90), ownWeight: kg(90), revision: 1 }
    expect((await readDay(1)).exercises).toMatchObject([corrected, corrected])
    expect((await sync()).bundle?.core?.userProfile?.ownWeight).toEqual(kg(90))
  })

  test('a moved day takes its sets, records and comparisons along, and stays closed', async () => {
    const { credential, train, readDay } = await startLifter()
    await train(2, { load: kg(110) })
    await train(4, {})
    await ApiClient.completeDay(credential, { dayId: 'd2', reason: 'manual', closedAt: at(2, 30) })
    await ApiClient.updateDay(credential, { dayId: 'd2', entryMode: 'historical', startedAt: at(6) })

    expect(await readDay(2)).toMatchObject({
      date: '2026-03-06',
      closedAt: at(2, 30),
      exercises: [{ date: '2026-03-06', personalRecord: true }],
      drillProgress: [{ previousSessionVolumeKg: 800 }],
    })
    expect((await readDay(4)).drillProgress).toMatchObject([{ previousSessionVolumeKg: null }])
    const { drill_records } = await ApiClient.fetchAll(credential, { includeDrillRecords: 'true' })
    expect(drill_records?.[bench]).toMatchObject([{ dayId: 'd2', date: '2026-03-06', historyDayCount: 2 }])
  })
})

test('a closed day keeps its closing, takes late sets with their times, and reopens with its pending drills', async () => {
  const { credential, train, addSet, readDay } = await startLifter()
  await train(1, {})
  await ApiClient.updateDay(credential, { dayId: 'd1', pendingDrillIds: [7] })
  const closing = await ApiClient.completeDay(credential, { dayId: 'd1', reason: 'manual', closedAt: at(1, 30) })
  expect(closing).toMatchObject({
    closedAt: at(1, 30),
    timingLockedAt: at(1, 30),
    pendingDrillIds: [],
    reopenPendingDrillIds: [7],
  })
  expect(await ApiClient.completeDay(credential, { dayId: 'd1', reason: 'inactive_timeout', closedAt: at(2) })).toEqual(
    closing,
  )

  expect((await addSet(1, 2)).dayState).toMatchObject({ closedAt: at(1, 30), endedAt: at(1, 2) })
  const reopened = await ApiClient.reopenDay(credential, { dayId: 'd1', reopenedAt: at(1, 40) })
  expect(reopened).toMatchObject({ entryMode: 'live', timingLockedAt: null, pendingDrillIds: [7] })
  expect(await readDay(1)).toMatchObject({ closedAt: null, cardMetrics: { workSetCount: 2 } })
})

test('a closing that was held up on the way does not end the workout that has been reopened since', async () => {
  const { credential, train, readDay } = await startLifter()
  await train(1)
  await ApiClient.reopenDay(credential, { dayId: 'd1', reopenedAt: at(1, 40), replacedMutationIds: ['late'] })
  const closing = { dayId: 'd1', reason: 'manual', closedAt: at(1, 30) } as const
  await ApiClient.completeDay(credential, { ...closing, clientMutationId: 'late' })
  expect(await readDay(1)).toMatchObject({ closedAt: null })
  await ApiClient.completeDay(credential, closing)
  expect(await readDay(1)).toMatchObject({ closedAt: at(1, 30) })
})

test.each([
  ['at once', 1, { reopenedAt: at(1, 40), timingLockedAt: null }, 'live', at(1, 41)],
  [
    'at once, begun the day after it was planned',
    2,
    { reopenedAt: at(2, 40), timingLockedAt: null },
    'live',
    at(2, 41),
  ],
  ['days later', 1, { reopenedAt: at(3), timingLockedAt: at(1, 30) }, 'historical', at(1, 2)],
])(
  'a workout that was finished and reopened %s, offline, still gets its start and end',
  async (_, day, reopening, entryMode, endedAt) => {
    const { credential, train, addSet, readDay } = await startLifter()
    await train(1)
    await ApiClient.reopenDay(credential, { dayId: 'd1', ...reopening })
    for (const minute of [1, 2, 41]) await addSet(1, minute, { registeredAt: at(day, minute) })
    expect(await readDay(1)).toMatchObject({ entryMode, startedAt: at(day, 1), endedAt })
  },
)

describe('deleting a day', () => {
  test('is for good, also when its create has yet to arrive', async () => {
    const { credential, train, addSet } = await startLifter()
    await expect(addSet(1, 1)).rejects.toMatchObject({ status: 503 })
    await train(1, {})
    expect(await ApiClient.deleteDay(credential, 'd1')).toEqual({ success: true, drill_records: { [bench]: [] } })
    await expect(addSet(1, 2)).rejects.toMatchObject({ status: 404 })
    await ApiClient.deleteDay(credential, 'd2')
    await expect(train(2)).rejects.toMatchObject({ status: 404 })
  })

  test('as empty spares a day that another device has filled, before or after', async () => {
    const { credential, train, addSet, readDay, sync } = await startLifter()
    await train(1, {})
    await ApiClient.addDay(credential, dayPayload(2, { note: 'Legs' }))
    const before = await sync()
    for (const dayId of ['d1', 'd2']) await ApiClient.deleteDay(credential, dayId, undefined, { onlyIfEmpty: true })
    const cleared = await sync(before)
    expect(cleared.bundle?.home).toMatchObject({ days: [{ dayId: 'd1' }], deletedDayIds: ['d2'] })
    await expect(readDay(2)).rejects.toMatchObject({ status: 404 })

    await addSet(2, 1)
    expect((await sync(cleared)).bundle?.home).toMatchObject({
      days: [{ dayId: 'd2', note: 'Legs' }],
      deletedDayIds: [],
    })
  })

  test('as empty by a device with an old copy spares a note or a plan, written before or after', async () => {
    const { credential, readDay } = await startLifter()
    const expectedRevision = (await ApiClient.addDay(credential, dayPayload(1))).day.revision
    const cleanUp = () => ApiClient.deleteDay(credential, 'd1', undefined, { onlyIfEmpty: true, expectedRevision })
    await cleanUp()
    await expect(readDay(1)).rejects.toMatchObject({ status: 404 })
    await ApiClient.updateDay(credential, { dayId: 'd1', pendingDrillIds: [bench] })
    expect(await readDay(1)).toMatchObject({ pendingDrillIds: [bench] })
    await cleanUp()
    expect(await readDay(1)).toMatchObject({ pendingDrillIds: [bench] })
  })
})

test('a workout comes back from a phone that read it before its note was told apart', async () => {
  const { credential, readDay } = await startLifter()
  const day = { ...heldDay(4), note: 'Strong' }
  const request = { day, partRevisions: { remainder: 1 }, setIds: null, isChanged: false }
  await ApiClient.restoreDay(credential, { ...request, programSessionCompletedAt: null })
  expect((await readDay(4)).note).toBe('Strong')
})

test('days, a drill history and statistics are read newest first, in pages that skip nothing', async () => {
  const { credential, train, addSet } = await startLifter()
  for (const day of [1, 2, 3]) await train(day, {})
  await ApiClient.addDay(credential, dayPayload(2, { dayId: 'evening', drillNotes: { [bench]: 'Paused' } }))
  await addSet(2, 50, { dayId: 'evening' })
  const listed = async (query: Parameters<typeof ApiClient.fetchAll>[1]) => {
    const { days, hasMore } = await ApiClient.fetchAll(credential, query)
    return [days?.map((day) => day.dayId), hasMore]
  }
  expect(await listed({ limit: '2' })).toEqual([['d3', 'evening', 'd2'], true])
  expect(await listed({ limit: '2', until: '2026-03-02', excludeUntil: 'true' })).toEqual([['d1'], false])
  expect(await listed({ since: '2026-03-02', until: '2026-03-02' })).toEqual([['evening', 'd2'], false])
  expect(await ApiClient.fetchAll(credential, { includeDays: 'false' })).toMatchObject({
    userProfile: { birthYear: 1990 },
  })
  expect((await ApiClient.fetchDayBatch(credential, ['d3', 'd1'])).days).toMatchObject([
    { dayId: 'd3', detailLoaded: true, exercises: [{ id: 'd3-1' }] },
    { dayId: 'd1' },
  ])

  const first = await ApiClient.fetchDrillHistory(credential, bench, { pageSize: 2 })
  const second = await ApiClient.fetchDrillHistory(credential, bench, { pageSize: 2, cursor: first.nextCursor })
  expect(first).toMatchObject({
    hasMore: true,
    historyGroups: [{ exercises: [{ ownWeight: kg(80) }] }, { note: 'Paused' }],
  })
  expect(second).toMatchObject({ hasMore: false, nextCursor: null, historyGroups: [{ dayId: 'd2' }, { dayId: 'd1' }] })
  expect(await ApiClient.fetchTrainingStats(credential, { referenceDate: '2026-03-02' })).toMatchObject({
    liftedKg: 2400,
  })
})

test('a workout lies idle by the same time as on the devices, also with a set from a fast clock', async () => {
  const { backend, credential, addSet } = await startLifter()
  await ApiClient.addDay(credential, dayPayload(1))
  await addSet(1, 1, { registeredAt: at(3) })
  await ApiClient.completeDay(credential, { dayId: 'd1', reason: 'manual', closedAt: at(1, 30) })
  await ApiClient.reopenDay(credential, { dayId: 'd1', reopenedAt: at(1, 40) })
  const timeOut = { dayId: 'd1', reason: 'inactive_timeout', closedAt: at(2, 50) } as const
  backend.setNow(at(1, 50))
  await expect(ApiClient.completeDay(credential, timeOut)).rejects.toMatchObject({ data: { code: 'workout_in_use' } })
  backend.setNow(at(2, 50))
  expect(await ApiClient.completeDay(credential, timeOut)).toMatchObject({ closedReason: 'inactive_timeout' })
})
