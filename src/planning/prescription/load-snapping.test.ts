import { expect, test } from 'vitest'
import { testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings } from '@/domain/equipment/equipment.fixture'
import { type LoadSnapRequest, snapLoadForRepetitions, snapLoadToEquipment } from './load-snapping'

/** A stack from 5 to 100 kg by 5. */
const targetLoadContext = {
  equipmentKey: 'cable',
  equipmentLoadSettings: buildTestLoadSettings(),
  equipmentCatalog: testEquipmentCatalog,
}

test.each<[string, Omit<LoadSnapRequest, 'targetLoadContext'>, [number, number | null] | null]>([
  ['an achievable load stays', { currentTotalLoadKg: 50, repetitions: 8, targetRir: 2 }, [50, 8]],
  [
    'also for more repetitions than a maximum can tell',
    { currentTotalLoadKg: 20, repetitions: 30, targetRir: 2 },
    [20, 30],
  ],
  ['without repetitions a tie rounds up', { currentTotalLoadKg: 52.5 }, [55, null]],
  ['with repetitions a tie goes to the lighter', { currentTotalLoadKg: 52.5, repetitions: 8, targetRir: 2 }, [50, 10]],
  ['the nearest would take over 30 repetitions', { currentTotalLoadKg: 17, repetitions: 30, targetRir: 0 }, [20, 16]],
  ['the nearest would allow none', { currentTotalLoadKg: 49, repetitions: 1, targetRir: 0 }, [45, 3]],
  [
    'less assistance means fewer repetitions',
    { currentTotalLoadKg: 32, repetitions: 8, targetRir: 2, assistanceBaseLoadKg: 80 },
    [30, 6],
  ],
  ['no load', { currentTotalLoadKg: 0 }, null],
  ['no body to assist', { currentTotalLoadKg: 30, assistanceBaseLoadKg: 0 }, null],
])('%s', (_, request, expected) => {
  const snapped = snapLoadToEquipment({ ...request, targetLoadContext })
  expect(snapped && [snapped.totalLoadKg, snapped.repetitions]).toEqual(expected)
})

test('the load for a number of repetitions', () => {
  const request = { capacityOneRm: 100, repetitions: 8, targetRir: 2, targetLoadContext }
  expect(snapLoadForRepetitions(request)).toMatchObject({ totalLoadKg: 75, adjustedRepetitions: false })
  expect(snapLoadForRepetitions({ ...request, assistanceBaseLoadKg: 90 })?.totalLoadKg).toBe(15)
  expect(snapLoadForRepetitions({ ...request, targetRir: 12 })).toBeNull()
})
