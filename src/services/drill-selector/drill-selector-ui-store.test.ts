import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { raiseAccountGeneration } from '../account/account-generation'
import { useDrillSelectorUiStore } from './drill-selector-ui-store'
import { forgetStoredBrowseState } from './selector-resets'

test.each([
  ['drillSelectBrowseTab', 'plyometrics', { browseTab: 'cardio' }],
  ['drillSelectBrowseVisibilityMode', 'standard', { browseVisibilityMode: 'grouped' }],
  ['drillSelectBrowseEquipmentKey', 'barbell', { browseEquipmentKeys: ['barbell'] }],
  ['drillSelectBrowseMovementPatterns', '["squat","unknown"]', { browseMovementPatterns: ['squat'] }],
  ['drillSelectBrowseMuscleFilterKeys', '["muscle-', { browseMuscleFilterKeys: [] }],
])('%s holding %s restores as %j', (key, text, expected) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  localStorage.setItem(key, text)
  expect(useDrillSelectorUiStore()).toMatchObject(expected)
})

test('filters survive a restart, and the resets remove them', () => {
  localStorage.setItem('drillSelectBrowseCoarseFilterKey', 'muscle-2')
  const before = useDrillSelectorUiStore()
  before.setSearchQuery(' row')
  before.setSelectedCategoryId(2)
  before.setBrowseMuscleFilterKeys(['muscle-1', '', 'muscle-1'])
  before.setBrowseEquipmentKeys(['barbell', 'cable'])
  setActivePinia(createPinia())
  const store = useDrillSelectorUiStore()
  expect(store).toMatchObject({
    searchQuery: ' row',
    browseMuscleFilterKeys: ['muscle-1'],
    browseEquipmentKeys: ['barbell', 'cable'],
    browseCoarseFilterKey: null,
  })

  store.resetForSelectEntry()
  expect({ ...localStorage }).toEqual({
    lastSelectedCategoryId: '2',
    drillSelectBrowseTab: 'strength',
    drillSelectBrowseVisibilityMode: 'favorites',
  })
  store.setSearchQuery('row')
  raiseAccountGeneration()
  forgetStoredBrowseState()
  expect([store.searchQuery, { ...localStorage }]).toEqual(['', {}])
})

test('showing a drill keeps the earlier ticks, and the state for exactly one entry', () => {
  const ownDrillId = 1_800_000_000_000_001
  const store = useDrillSelectorUiStore()
  store.setSearchQuery('row')
  store.setPendingSelectedDrillIds(['10', 3, 3, 0, 2.5])
  store.showSelectedDrill({ id: ownDrillId, categoryId: 1, groupId: 10 })
  expect(store).toMatchObject({
    pendingSelectedDrillIds: [3, 10, ownDrillId],
    openGroupId: 10,
    searchQuery: '',
  })
  expect([store.consumePreserveNextSelectEntry(), store.consumePreserveNextSelectEntry()]).toEqual([true, false])
})
