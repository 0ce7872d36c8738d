/*
 * Checks the order in which queues are read and how an acknowledged set is counted, using fake
 * stores whose hydration steps only report their name to a callback.
 */
import { expect, test } from 'vitest'
import { addEntry } from '../queues/queue-entries.fixture'
import { createTrainingLogState } from '../store/training-log-state'
import {
  countPendingMutations,
  hydratePendingMutationQueues,
  type OfflineStores,
  totalPendingMutations,
  totalPendingWrites,
} from './offline-stores'

function recordingStores(onStep: (name: string) => void = () => {}): OfflineStores {
  const step = (name: string) => async () => onStep(name)
  const owner = (name: string) => ({
    pendingMutations: [],
    retryPendingMutations: step(name),
    hydratePendingMutations: step(name),
    hydrateOfflineState: step(name),
  })
  const state = createTrainingLogState()
  return {
    trainingLog: {
      ...state,
      pendingExerciseMutations: [{ ...addEntry('a'), state: 'acknowledged_awaiting_projection' }],
      sharedState: () => state,
      hydratePendingExerciseMutations: step('sets'),
      hydratePendingDayMutations: step('days'),
      hydratePendingSettingsMutations: step('settings'),
      hydratePendingDrillMutations: step('drills'),
    },
    programStore: owner('programs'),
    sessionTemplateStore: owner('templates'),
    bodyMetricsStore: owner('body'),
    injuryStore: owner('injuries'),
  }
}

test('days are read before sets', async () => {
  const steps: string[] = []
  await hydratePendingMutationQueues(recordingStores((name) => steps.push(name)))
  // Only the end of the list is compared: the six record queues are started together before these
  // two, and their order among themselves is no rule.
  expect(steps.slice(-2)).toEqual(['days', 'sets'])
})

test('an acknowledged set is queued work, but no unsent write', () => {
  const counts = countPendingMutations(recordingStores())
  // The one queued entry counts as a projection, so the total is 1 and the writes are 1 - 1 = 0.
  expect([totalPendingMutations(counts), totalPendingWrites(counts)]).toEqual([1, 0])
})
