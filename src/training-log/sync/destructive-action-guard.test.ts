/*
 * Takes one unsent drill note through the guard's outcomes: no credential, offline, a failing
 * backend, and at last a working one.
 */
import { expect, test } from 'vitest'
import { startBackend } from '../../../tests/support/backend'
import { useAccountStores } from '../cache/account-stores'
import { retryPendingSettingsMutations } from '../sending/settings-retry'
import { ensureNoPendingMutations } from './destructive-action-guard'

test('an unsent change blocks while offline and while the backend fails, and is sent once it can be', async () => {
  const backend = await startBackend()
  const { credential } = backend.signIn()
  const stores = useAccountStores()
  await ensureNoPendingMutations(stores, credential, false)

  // Two failures for two attempts: the retry below uses up the first, the first online guard call
  // the second. The next online call gets through.
  backend.failNext('/set_drill_note', 503)
  backend.failNext('/set_drill_note', 503)
  await stores.trainingLog.setDrillNote(1, 'Seat 4')
  await retryPendingSettingsMutations(stores.trainingLog.sharedState(), credential)
  await expect.poll(() => backend.requestedPaths.filter((path) => path === '/set_drill_note')).toHaveLength(1)

  // Neither this call nor the offline one sends anything, so the second failure is still waiting
  // for the online call.
  await expect(ensureNoPendingMutations(stores, '', true)).rejects.toThrow('An authenticated session is required')
  await expect(ensureNoPendingMutations(stores, credential, false)).rejects.toMatchObject({ count: 1 })
  await expect(ensureNoPendingMutations(stores, credential, true)).rejects.toMatchObject({ count: 1 })
  await ensureNoPendingMutations(stores, credential, true)
})
