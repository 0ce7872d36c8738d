/*
 * Checks how a plan's locations are kept, joined and chosen, against one lifter in the training
 * log store and a catalog whose only drill needs a bench. The pure rule and the computed equipment
 * are called directly. The two composables that use the route run inside a set-up at a real
 * address, with a local ref in place of the wizard's state.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { gymLifter } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useLocationChoice } from './use-location-choice'
import { useLocationUpkeep, withUsualLocation } from './use-location-upkeep'
import { usePlanLocations } from './use-plan-locations'

const place = (id: string, ...selectedEquipmentKeys: string[]) =>
  normalizeEquipmentProfile({ id, name: id, selectedEquipmentKeys })
/**
 * The usual location is the gym. The cabin alone lacks the bench, the hall alone is given load
 * settings, and the old one is archived though it has a bench.
 */
const lifter = {
  ...gymLifter,
  defaultEquipmentProfileId: 'gym',
  equipmentProfiles: [
    place('cabin', 'band'),
    place('gym', 'band', 'bench'),
    { ...place('hall', 'band', 'bench'), equipmentLoadSettings: buildTestLoadSettings() },
    { ...place('old', 'bench'), archivedAt: '2026-01-01T00:00:00Z' },
  ],
}

beforeEach(() => {
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.drills = [buildTestDrill({ equipmentDetails: [equipmentRow('bench')] })]
  useTrainingLogStore().userProfile = lifter
})

// In the last case the archived id is both selected and newly made. It is dropped all the same,
// which leaves nothing, so the default steps in.
test.each([
  ['an archived location leaves', ['old', 'hall'], null, ['hall']],
  ['a new one joins', ['hall'], 'cabin', ['hall', 'cabin']],
  ['with none left the usual one is taken', ['old'], 'old', ['gym']],
])('%s', (_, selectedIds, newId, expected) => {
  expect(withUsualLocation(lifter, selectedIds, newId)).toEqual(expected)
})

// Hall and cabin share only the band. A single archived id empties the whole list of locations, so
// even the hall's own equipment is gone in the last case.
test.each([
  ['one location', ['hall'], ['band', 'bench'], true],
  ['several, which need not own the same loads', ['hall', 'cabin'], ['band'], false],
  ['an archived one', ['hall', 'old'], [], false],
])('a plan for %s', (_, selectedIds, selectedEquipmentKeys, knowsLoads) => {
  const { equipment } = usePlanLocations(() => selectedIds)
  expect(equipment.value).toMatchObject({ selectedEquipmentKeys })
  expect(equipment.value.equipmentLoadSettings.plateWeights.length > 0).toBe(knowsLoads)
})

test('a new location that is taken off again does not come back with the next visit', async () => {
  const { setUp, route } = await openAt('/training/program/new/4?origin=list&equipmentProfileId=hall')
  const selectedIds = ref(['gym'])
  // Each visit sets the upkeep up anew, and its immediate watcher runs at once, as on opening a
  // wizard page.
  const visit = () =>
    setUp(() => {
      useLocationUpkeep(
        () => selectedIds.value,
        (ids) => (selectedIds.value = ids),
      )
      return true
    })
  visit()
  expect(selectedIds.value).toEqual(['gym', 'hall'])
  // The id leaves the address asynchronously. Without this wait the second visit could still read
  // it there and add the hall again.
  await vi.waitFor(() => expect(route().fullPath).toBe('/training/program/new/4?origin=list'))
  selectedIds.value = ['gym']
  visit()
  expect(selectedIds.value).toEqual(['gym'])
})

test('a location without the needed equipment waits for the answer, and the last one stays', async () => {
  const { setUp } = await openAt('/training/program/new/4')
  const selectedIds = ref(['gym'])
  // The mock writes the ids back because each later toggle starts from the current selection.
  const select = vi.fn((ids: string[], _keepsExercises: boolean) => {
    selectedIds.value = ids
  })
  const choice = setUp(() => useLocationChoice({ selectedIds: () => selectedIds.value, drillIds: () => [1], select }))
  // Nothing would remain without the gym, so this toggle is ignored.
  choice.toggle('gym')
  choice.toggle('cabin')
  choice.dismissWaiting()
  expect(select).not.toHaveBeenCalled()
  choice.toggle('cabin')
  expect(choice.issues.value).toMatchObject([{ profileId: 'cabin', requirements: [{ equipmentKey: 'bench' }] }])
  choice.acceptWaiting()
  // The hall has the bench and is selected at once. Now the gym can go, since others remain.
  choice.toggle('hall')
  choice.toggle('gym')
  expect(select.mock.calls).toEqual([
    [['gym', 'cabin'], true],
    [['gym', 'cabin', 'hall'], false],
    [['cabin', 'hall'], false],
  ])
})
