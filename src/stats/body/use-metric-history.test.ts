/*
 * Tests `useMetricHistory` against a backend with a signed-in account whose first request for the
 * history fails. A later load makes the history whole, and another synchronisation must not undo
 * that.
 */
import { expect, onTestFinished, test } from 'vitest'
import { effectScope, nextTick } from 'vue'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { readBodyMetricsPart } from '../../../server/account/health/body-metric-store'
import { startBackend } from '../../../tests/support/backend'
import { useMetricHistory } from './use-metric-history'

function openPage() {
  // The watchers run outside a component here, so a scope has to stop them when the test ends.
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  return scope.run(() => useMetricHistory(() => 'waist'))
}

test('a history is whole once all of it has come, and stays so after a new measurement', async () => {
  const backend = await startBackend()
  const account = backend.createAccount()
  backend.signIn(account)
  const metrics = useBodyMetricsStore()
  await metrics.applyClientSync(readBodyMetricsPart(account))

  backend.failNext('/fetch_body_metric_history', 503)
  const isWhole = openPage()
  // The page loads in the background and hands out no promise, so the test waits for its request
  // to show up.
  await expect.poll(() => backend.requestedPaths).toHaveLength(1)
  expect(isWhole?.value).toBe(false)

  await metrics.loadCompleteMetricHistory(account.credential, 'waist')
  expect(isWhole?.value).toBe(true)
  await metrics.applyClientSync(readBodyMetricsPart(account))
  // Watchers run after the current tick; without this wait the last check could pass before they
  // have seen the synchronisation.
  await nextTick()
  expect(isWhole?.value).toBe(true)
})
