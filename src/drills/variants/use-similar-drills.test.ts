/*
 * Checks which drills are offered in place of another, and the answers for an unknown source and a
 * disabled search.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow } from '@/domain/catalog/catalog.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { logWithProfile } from '@/training-log/profile/profile.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useSimilarDrills } from './use-similar-drills'

test('only what the location allows and the lifter has not hidden can stand in', () => {
  const log = useTrainingLogStore()
  log.userProfile = logWithProfile().userProfile
  log.hiddenDrillIds = [3]
  const onBand = (id: number) => buildTestDrill({ id, equipmentDetails: [equipmentRow('band')] })
  // Drill 1 is the source. Of the band drills, 2 is expected, 3 is hidden and 4 is excluded by the
  // caller; 5 keeps the fixture's default equipment and must not appear.
  useCatalogStore().drills = [buildTestDrill(), onBand(2), onBand(3), onBand(4), buildTestDrill({ id: 5 })]

  expect(useSimilarDrills({ sourceDrillId: () => 1, excludeDrillIds: () => [4] }).candidateIds.value).toEqual([2])
  expect(useSimilarDrills({ sourceDrillId: () => 99 }).resolved.value).toBe(false)
  // Switched off, the search has no candidates but counts as resolved, although drill 1 exists.
  const disabled = useSimilarDrills({ sourceDrillId: () => 1, enabled: () => false })
  expect([disabled.hasCandidates.value, disabled.resolved.value]).toEqual([false, true])
})
