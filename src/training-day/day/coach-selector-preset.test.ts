import { expect, test } from 'vitest'
import { ids, installCatalogue, installLifter } from '@/drills/selector/selector.fixture'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { presetSelectorForMuscle } from './coach-selector-preset'

test.each([
  ['lats', 'a row', ids.row, 'favorites'],
  ['lats', 'a plank', ids.plank, 'grouped'],
  ['chest', 'a press that the location has no equipment for', ids.cableBench, 'grouped'],
])('for %s, with %s as the only favourite', (muscle, _, favoriteId, mode) => {
  installCatalogue()
  installLifter().pinnedFavoriteDrillIds = [favoriteId]
  const selector = useDrillSelectorUiStore()
  selector.setBrowseMovementPatterns(['squat'])
  presetSelectorForMuscle(muscle)
  expect(selector).toMatchObject({ browseVisibilityMode: mode, browseMovementPatterns: [] })
})
