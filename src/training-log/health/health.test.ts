/*
 * Runs the measurement store against a test backend and the device's cache, and checks that what
 * is shown, queued and stored agrees after lost answers, failed writes, restarts and account
 * changes. A change is made through the store, `flush` sends the queue, and `shown` and `stored`
 * compare the two ends. A restart is played by `$reset` followed by `hydrateOfflineState`, so what
 * comes back can stem only from the cache. The last tests cover workout weighings, which go
 * through the training log, and the wiping of old injuries.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { bodyMetricKeys } from '@/domain/health/body-metric'
import { buildBodyMetricEntry } from '@/domain/health/build-body-metric-entry'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import {
  clearLargeCacheExceptPrefixes,
  loadLargeCacheEntry,
  saveLargeCacheEntry,
  writeLargeCacheBatch,
} from '@/services/cache/large-cache'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { readBodyMetricsPart } from '../../../server/account/health/body-metric-store'
import { startBackend } from '../../../tests/support/backend'
import { useTrainingLogStore } from '../training-log-store'
import { useBodyMetricsStore } from './body-metrics-store'
import { useInjuriesStore } from './injuries-store'

// No prefix is spared, so a test can't hydrate a list or queue that an earlier one left behind.
beforeEach(() => clearLargeCacheExceptPrefixes([]))

/**
 * The fixed id makes a later save, update or delete hit the same measurement; a test that needs a
 * second one overrides it.
 */
const waist = (value: number) => ({ id: 'waist-1', metricKey: 'waist', value }) as const

async function connectedMetrics() {
  const backend = await startBackend()
  const account = backend.createAccount()
  const metrics = useBodyMetricsStore()
  return {
    backend,
    account,
    metrics,
    flush: () => metrics.retryPendingMutations(account.credential, { force: true }),
    shown: () => metrics.entriesForMetric('waist').map((entry) => entry.value),
    // Reads the server's store directly, so a check adds nothing to `requestedPaths`.
    stored: () => readBodyMetricsPart(account).entries?.map((entry) => entry.value),
  }
}

describe('the queue of measurements', () => {
  // Four changes leave one request: the edit is folded into the unsent save, which arrives with
  // 81, and the mistaken save and its deletion cancel out.
  test('an unsent save takes its edits along, and vanishes when it is deleted', async () => {
    const { backend, metrics, flush, stored } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    await metrics.updateMetric(waist(81))
    await metrics.saveMetric({ ...waist(99), id: 'mistake' })
    await metrics.deleteMetric({ id: 'mistake' })
    await flush()
    expect(backend.requestedPaths).toEqual(['/save_body_metric'])
    expect(stored()).toEqual([81])
  })

  // The backend has stored 80 although the client never heard so. The deletion therefore can't
  // just drop the queued save: it has to survive the restart, hide the 80 that the synchronisation
  // brings, and then reach the backend.
  test('a save whose answer was lost, then edited and deleted, never comes back', async () => {
    const { backend, account, metrics, flush, shown, stored } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    backend.loseNextAnswer('/save_body_metric')
    await flush()
    await metrics.updateMetric(waist(81))
    await metrics.deleteMetric({ id: 'waist-1' })
    metrics.$reset()
    await metrics.hydrateOfflineState()
    await metrics.applyClientSync(readBodyMetricsPart(account))
    expect(shown()).toEqual([])
    await flush()
    expect([stored(), metrics.pendingMutations]).toEqual([[], []])
  })

  test('the list never outlives a kill with a measurement that the queue lacks', async () => {
    const { metrics, shown } = await connectedMetrics()
    // Kept before the spy replaces it, so that writes under other keys still go through. It needs
    // the object store as its `this`.
    const put = IDBObjectStore.prototype.put
    const dyingApp = vi.spyOn(IDBObjectStore.prototype, 'put')
    dyingApp.mockImplementation(function (this: IDBObjectStore, value, key) {
      if (key === 'training-pending-body-metrics') throw new Error('The app dies before this write')
      return put.call(this, value, key)
    })
    // Not awaited, so that the list is persisted while the save is still in flight. Its rejection
    // is expected and swallowed here.
    void metrics.saveMetric(waist(80)).catch(() => {})
    await metrics.persistOfflineState()
    dyingApp.mockRestore()
    metrics.$reset()
    await metrics.hydrateOfflineState()
    // Had the list been written without its queue entry, 80 would show here and never be sent.
    expect([shown(), metrics.pendingMutations]).toEqual([[], []])
  })

  // The queue is empty after the flush, so the 80 can come only from the stored list.
  test('a measurement that was sent is still there after a restart', async () => {
    const { metrics, flush, shown } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    await flush()
    metrics.$reset()
    await metrics.hydrateOfflineState()
    expect([shown(), metrics.pendingMutations]).toEqual([[80], []])
  })

  test('an unsent measurement reaches the backend though its queue is damaged', async () => {
    const { metrics, flush, shown, stored } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    await metrics.persistOfflineState()
    metrics.$reset()
    // Cut-off JSON stands in for the damage. The list was persisted intact before, so the unsent
    // 80 has to be recovered from there and queued again.
    await writeLargeCacheBatch(new Map([['training-pending-body-metrics', '[{']]))
    await metrics.hydrateOfflineState()
    await flush()
    expect([shown(), stored()]).toEqual([[80], [80]])
  })

  test('a change that can’t be stored is refused and taken back, with its weight in the profile', async () => {
    const { metrics, flush, shown } = await connectedMetrics()
    const weight = { id: 'weight-1', metricKey: 'bodyweight', value: 80 } as const
    await metrics.saveMetric(waist(80))
    await metrics.saveMetric(weight)
    await flush()
    failLargeCache('put')
    // Started together without awaiting, so that the synchronisation below falls between showing
    // the changes and the failure of their writes.
    const changes = [
      metrics.saveMetric({ ...waist(90), id: 'waist-2' }),
      metrics.updateMetric(waist(81)),
      metrics.deleteMetric({ id: 'waist-1' }),
      metrics.updateMetric({ ...weight, value: 90 }),
    ]
    // A synchronisation that comes meanwhile shows the queued changes anew.
    void metrics.applyClientSync({ entries: [] })
    // `Promise.all` would go on at the first rejection, before the other changes have been taken
    // back.
    const outcomes = await Promise.allSettled(changes)
    expect(outcomes.map(({ status }) => status)).toEqual(Array(4).fill('rejected'))
    const shownWeight = metrics.latestForMetric('bodyweight')?.value
    expect([shown(), shownWeight, useTrainingLogStore().currentOwnWeight]).toEqual([[80], 80, 80])
  })

  // The tabs share the stored queue. This one still holds the save in memory, but the emptied
  // record outweighs it, so nothing is sent and the local entry goes too.
  test('one that another tab has taken back unsent is not sent from here', async () => {
    const { metrics, flush, stored } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    await saveLargeCacheEntry('training-pending-body-metrics', [])
    await flush()
    expect([stored(), metrics.pendingMutations]).toEqual([[], []])
  })

  test('an edit made while its save is on the way is not overwritten by the reply', async () => {
    const { backend, metrics, flush, shown, stored } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    const answer = backend.holdNextAnswer('/save_body_metric')
    const pass = flush()
    // Waits until the save is on its way with 80, so the edit can no longer be folded into it. The
    // reply then confirms 80 while 81 must stay shown, and the second flush brings 81 to the
    // backend.
    await answer.arrived
    await metrics.updateMetric(waist(81))
    answer.release()
    await pass
    expect(shown()).toEqual([81])
    await flush()
    expect([shown(), stored()]).toEqual([[81], [81]])
  })

  // Each row gives the change, the status, the values shown afterwards and the number of changes
  // still queued. A refusal such as 422, 409 or 400 takes the change back to 80, and a 404 means
  // the measurement is gone. After 429 or 500 the change stays shown and queued for another try:
  // the update keeps showing 81.
  test.each([
    ['save', 422, [80], 0],
    ['update', 409, [80], 0],
    ['update', 404, [], 0],
    ['update', 429, [81], 1],
    ['delete', 404, [], 0],
    ['delete', 400, [80], 0],
    ['delete', 500, [], 1],
  ] as const)('%s answered with %i shows %j', async (kind, status, values, queued) => {
    const { backend, metrics, flush, shown } = await connectedMetrics()
    await metrics.saveMetric(waist(80))
    await flush()
    // A save gets an id of its own, so its refusal must leave the first measurement alone; the
    // other kinds act on that first one. Spreading `false` adds nothing.
    await metrics[`${kind}Metric`]({ ...waist(81), ...(kind === 'save' && { id: 'waist-2' }) })
    backend.failNext(`/${kind}_body_metric`, status)
    await flush()
    expect([shown(), metrics.pendingMutations.length]).toEqual([values, queued])
  })

  // Both share `measuredAt`, so that time can't rank them. Client and backend must break the tie
  // alike, or the latest value would change from 82 to 28 after a synchronisation.
  test('a value that corrects another within the same minute is the latest, here as in the backend', async () => {
    const { account, metrics, flush, shown } = await connectedMetrics()
    const measuredAt = '2026-03-01T08:00:00.000Z'
    await metrics.saveMetric({ ...waist(28), id: 'body_metric_1', measuredAt })
    await metrics.saveMetric({ ...waist(82), id: 'body_metric_2', measuredAt })
    expect(shown()).toEqual([82, 28])
    await flush()
    expect([shown(), readBodyMetricsPart(account).latestByMetricKey?.waist?.value]).toEqual([[82, 28], 82])
  })

  // The rejection keeps a failed read from passing for an empty queue, which would lose sight of
  // unsent changes.
  test('a queue that can’t be read stops the start', async () => {
    failLargeCache('get')
    await expect(useBodyMetricsStore().hydrateOfflineState()).rejects.toThrow('could not be read')
  })
})

describe('the whole history', () => {
  test('arrives in pages under the unsent saves, and is complete until the next synchronisation', async () => {
    const { backend, account, metrics, shown } = await connectedMetrics()
    for (let index = 0; index < 201; index++) {
      backend.send('POST', '/save_body_metric', account.credential, { ...waist(80), id: `old-${index}` })
    }
    await metrics.saveMetric(waist(81))
    await metrics.loadCompleteMetricHistory(account.credential, 'waist')
    await metrics.loadCompleteMetricHistory(account.credential, 'waist')
    // The 201 entries of the backend and the unsent one make 202. The two requests are the pages
    // of the first load; the repeated one asks for nothing.
    expect([shown().length, backend.requestedPaths.length]).toEqual([202, 2])
    await metrics.applyClientSync({})
    // The synchronisation has ended the completeness, so the next load fetches again. As its
    // result can't be stored, the metric must not count as complete.
    failLargeCache('put')
    await expect(metrics.loadCompleteMetricHistory(account.credential, 'waist')).rejects.toThrow('could not be saved')
    expect(metrics.completeHistoryMetricKeys).toEqual([])
  })

  test('of what the backend has none of is complete with any other, unless a measurement has come since', async () => {
    const { backend, account, metrics } = await connectedMetrics()
    await metrics.applyClientSync(readBodyMetricsPart(account))
    await metrics.saveMetric(waist(80))
    for (const key of bodyMetricKeys) await metrics.loadCompleteMetricHistory(account.credential, key)
    // Two requests do for seven metrics: one answer settles those that the backend had none of,
    // while the waist, measured since, needs its own.
    expect([metrics.completeHistoryMetricKeys.length, backend.requestedPaths.length]).toEqual([7, 2])
  })

  test('does not land in the next account', async () => {
    const { backend, account, metrics, shown } = await connectedMetrics()
    backend.send('POST', '/save_body_metric', account.credential, waist(80))
    const loading = metrics.loadCompleteMetricHistory(account.credential, 'waist')
    // The reset comes while the page is under way, so the late answer belongs to the former
    // account and must change neither the list nor `hasLoaded`.
    metrics.$reset()
    await loading
    expect([shown(), metrics.hasLoaded]).toEqual([[], false])
  })
})

test('editing a workout’s weighing updates the day, and shows in its place, dated when the workout began', async () => {
  const startedAt = '2026-03-10T10:00:00.000Z'
  const log = useTrainingLogStore()
  log.hydrateCachedDays([detailedDay({ startedAt, endedAt: startedAt })])
  const metrics = useBodyMetricsStore()
  const weighing = { id: 'confirmed', metricKey: 'bodyweight', value: 80, contextDayId: 'day-1' } as const
  const createdAt = '2026-03-10T11:30:00.000Z'
  await metrics.acceptTrainingEntry(buildBodyMetricEntry(weighing, createdAt))
  // A weight of 1 is refused before the day is updated, so the single day mutation counted at the
  // end stems from the valid edit.
  await expect(metrics.updateMetric({ ...weighing, value: 1 })).rejects.toThrow('Invalid workout bodyweight')
  await metrics.updateMetric({ ...weighing, value: 81.5 })
  expect(metrics.entriesForMetric('bodyweight')).toMatchObject([
    { id: 'day-1', value: { value: 81.5, unit: 'kg' }, measuredAt: startedAt, createdAt },
  ])
  expect([metrics.pendingMutations.length, log.pendingDayMutations.length]).toEqual([0, 1])
})

// The workout's 82 is dated 10:00 and beats the 80 of 09:00. Once the start moves to 08:00, its
// weighing is the older one and the profile returns to 80.
test('the profile follows the newest weighing, also when the start of its workout moves', async () => {
  const log = useTrainingLogStore()
  const endedAt = '2026-03-10T11:00:00.000Z'
  log.hydrateCachedDays([detailedDay({ startedAt: '2026-03-10T10:00:00.000Z', endedAt })])
  const metrics = useBodyMetricsStore()
  await metrics.saveMetric({ metricKey: 'bodyweight', value: 80, measuredAt: '2026-03-10T09:00:00.000Z' })
  await metrics.saveMetric({ metricKey: 'bodyweight', value: 82, contextDayId: 'day-1' })
  expect(log.currentOwnWeight).toBe(82)
  const startedAt = '2026-03-10T08:00:00.000Z'
  await log.apiUpdateDay({ dayId: 'day-1', entryMode: 'historical', startedAt, endedAt })
  expect(log.currentOwnWeight).toBe(80)
})

test('injuries kept by an older build are wiped, after which a flush leaves the storage alone', async () => {
  const keys = ['injuries-v1', 'training-pending-injuries']
  for (const key of keys) await saveLargeCacheEntry(key, [{ id: 'knee' }])
  const injuries = useInjuriesStore()
  await injuries.hydrateOfflineState()
  expect(await Promise.all(keys.map(loadLargeCacheEntry))).toEqual([[], []])
  // Spied on only after the wipe, so any call counted comes from the synchronisation or the flush
  // that follow.
  const open = vi.spyOn(indexedDB, 'open')
  expect(await injuries.applyClientSync({})).toBe(true)
  await injuries.retryPendingMutations()
  expect(open).not.toHaveBeenCalled()
})
