/*
 * Pins the full tie-break chain of `compareDrillsForListing` with drills that mostly differ from
 * the first in one field.
 */
import { expect, test } from 'vitest'
import { buildTestDrill, equipmentRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { useCatalogStore } from '../catalog-store'
import { compareDrillsForListing } from './drill-listing-order'

test('drills sort by name in the language, then commonness, difficulty and equipment', () => {
  useCatalogStore().equipmentCatalog = testEquipmentCatalog
  const ordered = [
    buildTestDrill({ id: 1 }),
    buildTestDrill({ id: 2, equipmentDetails: [equipmentRow('cable')] }),
    buildTestDrill({ id: 3, equipmentDetails: [] }),
    buildTestDrill({ id: 4, difficulty: 'advanced' }),
    buildTestDrill({ id: 5, difficulty: null }),
    buildTestDrill({ id: 6, commonnessLevel: 'niche' }),
    buildTestDrill({ id: 7, label: 'Åpning' }),
  ]
  // Reversing first means the input order can't pass by itself: the sort is stable, so any pair
  // the comparison left equal would come out backwards.
  const sorted = [...ordered].reverse().sort((first, second) => compareDrillsForListing(first, second, 'no'))
  expect(sorted.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6, 7])
})
