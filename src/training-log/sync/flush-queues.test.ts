/*
 * Runs the flush of all queues against a test backend and compares the paths it requested, in
 * order. Both tests start from the same queued workout, and differ in whether the account stays
 * the same until the flush ends.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { bench, dayPayload, setPayload } from '../../../tests/backend/training.fixture'
import { startBackend } from '../../../tests/support/backend'
import { useAccountStores } from '../cache/account-stores'
import { flushPendingMutationQueues } from './flush-queues'

/**
 * The note is queued last but expected first, so the expected order cannot simply be that of
 * queueing.
 */
async function queueWorkout() {
  const backend = await startBackend()
  const { credential } = backend.signIn()
  const stores = useAccountStores()
  stores.catalogStore.drills = [buildTestDrill({ id: bench })]
  const log = stores.trainingLog
  log.queuePendingDayCreate(dayPayload(1))
  await log.addExercise(setPayload(1, 1))
  await log.apiCompleteDay({ dayId: 'd1', reason: 'manual' })
  await log.setDrillNote(1, 'Seat 4')
  return { backend, flush: () => flushPendingMutationQueues(stores, credential) }
}

test('days are sent before and after their sets', async () => {
  const { backend, flush } = await queueWorkout()
  await flush()
  expect(backend.requestedPaths).toEqual(['/set_drill_note', '/add_day', '/add_exercise', '/complete_day'])
})

test('a flush never sends the next account’s changes with this one’s credential', async () => {
  const { backend, flush } = await queueWorkout()
  // The held answer keeps the flush inside its first request, so the generation rises while the
  // day and its set still wait.
  const answer = backend.holdNextAnswer('/set_drill_note')
  const flushing = flush()
  await answer.arrived
  raiseAccountGeneration()
  answer.release()
  await flushing
  expect(backend.requestedPaths).toEqual(['/set_drill_note'])
})
