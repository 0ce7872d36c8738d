import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { drillTitleParts } from './drill-title-parts'

const translations = { en: { baseLabel: 'Row', variantLabel: 'Wide' } }
const customEquipment = { label: 'Sandbag ', modalityKey: 'other', baseEquipmentKey: 'band', filterKey: 'bag' } as const

test.each<[Partial<DrillRecord>, string]>([
  [
    { customEquipment, titleBadges: [{ kind: 'equipment', renderStyle: null, labelEn: 'Cable', labelNo: 'Kabel' }] },
    'Wide · Kabel',
  ],
  [{ customEquipment, titleBadges: [] }, 'Wide · Sandbag'],
  [{ titleBadges: [], equipmentDetails: [] }, 'Wide'],
])('the name follows the drill language and the equipment the interface (%#)', (fields, subtitle) => {
  const drill = buildTestDrill({ translations, ...fields })
  expect(drillTitleParts({ drill, drillLanguage: 'en', language: 'no', fallbackTitle: '?' })).toEqual({
    title: 'Row',
    subtitle,
  })
})
