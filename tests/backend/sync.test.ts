/*
 * Checks what a device receives when it tells the backend which state it already holds. The tests
 * pass one answer into the next request, by syncRequestAfter or the lifter's sync, so a later
 * answer should hold just the difference. Covered are an empty account, the parts that each kind
 * of change brings along, the first load of a long history, and the recommendation snapshot, which
 * depends on the date as well as on the data.
 */
import { expect, test } from 'vitest'
import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { isValidRecommendationSnapshot, snapshotMatchesPublishedStatus } from '@/domain/plans/snapshot-check'
import { normalizeTrainingDay } from '@/domain/training-days/normalize-training-day'
import { ApiClient } from '@/services/api/api-client'
import { startBackend } from '../support/backend'
import { ownDrillDraft } from './account.fixture'
import { startLifter } from './backend-lifter.fixture'
import {
  at,
  bench,
  dayPayload,
  dumbbellBench,
  programPayload,
  programStart,
  setPayload,
  syncRequestAfter,
} from './training.fixture'

test('a new account gets every part, empty, and then nothing', async () => {
  const { credential } = (await startBackend()).createAccount()
  const first = await ApiClient.syncClient(credential, syncRequestAfter())
  expect(first).toMatchObject({
    unchanged: false,
    retryRequired: false,
    refreshPending: false,
    clientCacheEpoch: expect.any(String),
  })
  expect(first.manifest?.domainRevisions).toEqual({ core: 0, catalog: 0, training: 0, planning: 0, health: 0 })
  expect(first.bundle).toEqual({
    catalogRequired: true,
    core: {
      favoriteDrillIds: [],
      hiddenDrillIds: [],
      neverSuggestDrillIds: [],
      drillNotes: {},
      userProfile: null,
      lastChanges: {},
    },
    homeIsDelta: false,
    home: { days: [], hasMore: false, offlineDayRevisions: {}, drill_records: {} },
    programs: { programs: [], sessionsByProgramId: {}, exerciseStatesByProgramId: {}, startHistoryByProgramId: {} },
    templates: { templates: [] },
    bodyMetrics: expect.objectContaining({ entries: [] }),
    injuries: { injuries: [] },
  })
  // An unchanged answer is the first one without its bundle: the manifest and the other fields are
  // sent again.
  const { bundle: _bundle, ...rest } = first
  expect(await ApiClient.syncClient(credential, syncRequestAfter(first))).toEqual({ ...rest, unchanged: true })
})

test.each<[string, string, object, string[]]>([
  ['POST', '/set_hidden_drills', { drillIds: [4] }, ['core']],
  ['POST', '/add_exercise', setPayload(1, 2), ['homeIsDelta', 'home']],
  ['POST', '/start_program_session', programStart(2, 'A'), ['homeIsDelta', 'home', 'programs', 'templates']],
  ['POST', '/create_program', programPayload, ['programs', 'templates']],
  ['DELETE', '/delete_body_metric', { id: 'waist' }, ['bodyMetrics', 'injuries']],
  ['POST', '/add_drill', { ...ownDrillDraft, label: 'Seal row' }, []],
])('after %s %s only what changed is sent', async (method, path, body, parts) => {
  const { backend, credential, train, sync } = await startLifter()
  // The requests of the table build on this state: set d1-2 needs day d1, and the deletion needs
  // the metric 'waist'.
  await train(1, {})
  await ApiClient.saveBodyMetric(credential, { id: 'waist', metricKey: 'waist', value: 80 })
  const before = await sync()
  backend.send(method, path, credential, body)
  // These two are checked separately, because catalogRequired is present even when false and the
  // snapshot is expected after every one of the changes.
  const { catalogRequired, recommendationSnapshot, ...bundle } = (await sync(before)).bundle ?? {}
  expect(Object.keys(bundle)).toEqual(parts)
  expect(catalogRequired).toBe(path === '/add_drill')
  expect(recommendationSnapshot).toBeDefined()
})

test('a new device gets the newest summaries and an index of all days, a known one the difference', async () => {
  const { backend, credential, train, addSet, sync } = await startLifter()
  // The days run back from 28 February to 15 January. dayPayload gives them all the date and
  // registration time of 1 March, so only startedAt sets them apart in time.
  for (let index = 1; index <= 45; index++) {
    const startedAt = `${shiftIsoDate('2026-03-01', -index)}T16:00:00Z`
    backend.send(
      'POST',
      '/add_day',
      credential,
      dayPayload(1, { dayId: `old${index}`, entryMode: 'historical', startedAt }),
    )
  }
  await train(1, {})
  const whole = await sync()
  const { days = [], hasMore, offlineDayRevisions = {} } = whole.bundle?.home ?? {}
  // Of the 45 old days and d1, the 40 newest come as summaries, while the index names all 46.
  expect([days.length, hasMore, Object.keys(offlineDayRevisions).length]).toEqual([40, true, 46])
  // A device fetches the history in this order.
  expect(Object.keys(offlineDayRevisions).slice(0, 3)).toEqual(['d1', 'old1', 'old2'])
  const newest = normalizeTrainingDay(days[0])
  expect(newest).toMatchObject({ dayId: 'd1', detailLoaded: false, revision: offlineDayRevisions.d1 })
  expect(newest.muscleScoresV2).not.toEqual({})

  // The reply's revision returns as the training revision of the next sync, which shows that the
  // sync covers this set. The changed day then comes in full, and records come only for the drill
  // that was touched.
  const { sourceMutationRevision } = await addSet(1, 2, { drillId: dumbbellBench })
  const covering = await sync(whole)
  expect(covering.manifest?.domainRevisions.training).toBe(sourceMutationRevision)
  expect(covering.bundle?.home?.days).toMatchObject([{ dayId: 'd1', detailLoaded: true, exercises: [{}, {}] }])
  expect(Object.keys(covering.bundle?.home?.drill_records ?? {})).toEqual([String(dumbbellBench)])

  // A device that claims a revision ahead of the backend cannot be given a difference, so it gets
  // the whole home part.
  const ahead = { ...syncRequestAfter(), knownDomainRevisions: { training: 1000 } }
  expect((await ApiClient.syncClient(credential, ahead)).bundle?.homeIsDelta).toBe(false)
})

test("the snapshot is intact, holds the lifter's evidence, and follows changes and the lifter's date", async () => {
  const { backend, credential, train, sync } = await startLifter()
  await train(1, {}, {})
  await train(19, {})
  const first = await sync()
  const snapshot = first.bundle?.recommendationSnapshot
  expect(isValidRecommendationSnapshot(snapshot)).toBe(true)
  expect(snapshotMatchesPublishedStatus(snapshot, first.recommendationStartupManifest)).toBe(true)
  // The recent days are newest first, and the three work sets are two from day 1 and one from day
  // 19.
  expect(snapshot?.evidence).toMatchObject({
    recentDays: [{ dayId: 'd19' }, { dayId: 'd1' }],
    drillEvidence: [{ drillId: bench, totalWorkSetCount: 3, latestSessionDate: '2026-03-19' }],
    readinessPatternStats: { horizontal_push: { calibrated: true } },
  })

  await ApiClient.deleteDay(credential, 'd19')
  const second = await sync(first)
  expect(second.bundle?.recommendationSnapshot?.evidence.drillEvidence).toMatchObject([
    { latestSessionDate: '2026-03-01' },
  ])

  // The lifter's date has not turned yet at 04:59 UTC, so nothing is sent. By 16:00 it has, and
  // the snapshot is made anew for 21 March without any change to the data.
  backend.setNow('2026-03-21T04:59:00Z')
  expect((await sync(second)).unchanged).toBe(true)
  backend.setNow(at(21))
  expect((await sync(second)).bundle).toEqual({
    catalogRequired: false,
    recommendationSnapshot: expect.objectContaining({
      manifest: expect.objectContaining({ referenceDate: '2026-03-21' }),
    }),
  })
})
