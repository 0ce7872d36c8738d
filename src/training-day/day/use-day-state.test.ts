import { expect, test } from 'vitest'
import { gymCatalog, lifts, sealedSnapshot, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLocalRecommendationStore } from '@/training-log/recommendation/local-recommendation-store'
import { openDayScreen } from './day.fixture'

test('an open day without scores is scored once for display, and no prescription is computed anew for that', () => {
  Object.assign(useCatalogStore(), gymCatalog)
  const { log, state } = openDayScreen(trainedDay(0, lifts.bench, { muscleScoresV2: {} }))
  log.homeRecommendationEvidence = sealedSnapshot()
  const { evidenceForDate } = useLocalRecommendationStore()
  const evidence = evidenceForDate()

  const shown = state.overviewDay.value
  expect(shown?.muscleScoresV2).toHaveProperty('chest')
  expect(state.overviewDay.value).toBe(shown)
  expect(evidenceForDate()).toBe(evidence)
})
