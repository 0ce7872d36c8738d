/*
 * Checks where going back from a drill's page leads, and whether the next selector is told to keep
 * its filters.
 */
import { expect, test } from 'vitest'
import { installSystemCatalogue } from '@/drills/guide/guide.fixture'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useDrillPage } from './use-drill-page'

test.each([
  ['the selector, which keeps its filters', 'drill/select?dayId=d1', 'dayId=d1&drillFlow=1', true],
  ['the records, and the next selector starts fresh', 'records', '', false],
])('back from a drill leads to %s', async (_, origin, query, keepsFilters) => {
  // The catalogue counts as loaded and drill 1 as detailed, so the page need not wait for either.
  installSystemCatalogue().$patch({ isLoaded: true, detailedDrillIds: [1] })
  const app = await openAt(`/training/${origin}`, {})
  // Pushed on top of the origin, which gives the history a step to go back to.
  await app.router.push(`/training/drill/1/info?${query}`)
  app.setUp(useDrillPage).goBack()
  // Polled because goBack does not hand out the promise of its navigation.
  await expect.poll(() => app.route().fullPath).toBe(`/training/${origin}`)
  expect(useDrillSelectorUiStore().preserveNextSelectEntry).toBe(keepsFilters)
})
