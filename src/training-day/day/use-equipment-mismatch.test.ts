import { expect, test } from 'vitest'
import { normalizeEquipmentProfile, snapshotEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { gymCatalog, lifts, trainedDay } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openDayScreen } from './day.fixture'
import { useEquipmentMismatch } from './use-equipment-mismatch'

test('the notice about missing equipment, once closed, stays closed when the day is opened again', () => {
  Object.assign(useCatalogStore(), gymCatalog)
  const emptyGarage = normalizeEquipmentProfile({ id: 'garage', selectedEquipmentKeys: [] })
  const day = trainedDay(0, lifts.bench, {
    closedAt: null,
    freeSessionSource: 'suggestion',
    pendingDrillIds: [lifts.squat.id],
    equipmentProfileSnapshot: snapshotEquipmentProfile(emptyGarage, ''),
  })
  const { state } = openDayScreen(day)
  const notice = useEquipmentMismatch(state)
  expect(notice.showEquipmentMismatch.value).toBe(true)
  notice.dismissEquipmentMismatch()
  expect(useEquipmentMismatch(state).showEquipmentMismatch.value).toBe(false)
})
