/*
 * Checks on fake timers that warming touches the evidence only after an idle wait, and not at all
 * once the account has changed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { gymCatalog, sealedSnapshot, suggestionNow, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { raiseAccountGeneration } from '@/services/account/account-generation'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '../training-log-store'
import { useLocalRecommendationStore } from './local-recommendation-store'
import { warmOpenWorkout } from './workout-warming'

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse(suggestionNow) })
})

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test.each([
  ['prepares the evidence, but only once the page is idle', () => {}, 1],
  ['stops when the account changes', raiseAccountGeneration, 0],
])('warming an open workout %s', async (_, meanwhile, preparations) => {
  const workout = trainedDay(0)
  Object.assign(useCatalogStore(), gymCatalog)
  Object.assign(useTrainingLogStore(), { homeRecommendationEvidence: sealedSnapshot(), days: [workout, trainedDay(3)] })
  const prepare = vi.spyOn(useLocalRecommendationStore(), 'evidenceForDate')

  const warming = warmOpenWorkout(workout)
  // Zero milliseconds let waiting promises settle without reaching the idle spell.
  await vi.advanceTimersByTimeAsync(0)
  expect(prepare).not.toHaveBeenCalled()

  // Comes after the generation was captured but before the first step, the moment that the check
  // after each wait is there for. The one call expected stands for the workout's one drill.
  meanwhile()
  await vi.runAllTimersAsync()
  await warming
  expect(prepare).toHaveBeenCalledTimes(preparations)
})
