/*
 * Compares the one-line text of a record set with what is expected for several kinds of tracking.
 * Each row gives the text, then what its set and its drill change in the fixtures, which bring
 * five repetitions and 100 kg.
 */
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { recordSetText } from './record-set-text'

/**
 * The load is logged as a total, so 44 kg on two items reads 2×22.
 */
const dumbbells = { weightDisplayMode: 'per_item', defaultEquipmentCount: 2 } as const
const ownWeight = { calisthenics: true }

// The bare "5 reps" shows that the fixture's load is left out when the unit tracks no weight.
test.each<[string, Partial<LoggedSet>, Partial<DrillRecord>]>([
  ['2×22 kg × 5 reps', { load: kgLoad(44) }, dumbbells],
  ['BW −12.5 kg × 5 reps', { assistanceLoad: kgLoad(12.5) }, { ...ownWeight, loadModifier: 'assisted' }],
  ['BW +25 lbs × 5 reps', { addonLoad: { value: 25, unit: 'lb' } }, ownWeight],
  ['BW × 5 reps', { addonLoad: kgLoad(0) }, ownWeight],
  ['5 reps', { unitId: 4 }, {}],
  ['5,000 m · 25:00', { unitId: 2, repetitions: null, load: null, meter: 5000, minute: 25 }, {}],
  ['100 kg · 40 m', { unitId: 3, repetitions: null, meter: 40 }, {}],
])('%s', (text, set, drill) => {
  expect(recordSetText(loggedSetFixture(set), buildTestDrill(drill))).toBe(text)
})
