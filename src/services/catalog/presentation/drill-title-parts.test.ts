/*
 * Checks how `drillTitleParts` picks the equipment word and when it leaves it out of the subtitle.
 * The first test walks down the fallbacks with the drill in English and the interface in
 * Norwegian; the second covers a language with written equipment names.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '../catalog-store'
import { drillTitleParts } from './drill-title-parts'

const translations = { en: { baseLabel: 'Row', variantLabel: 'Wide' } }
/**
 * The trailing space in the label is deliberate: the expected subtitle has "Sandbag" trimmed.
 */
const customEquipment = { label: 'Sandbag ', modalityKey: 'other', baseEquipmentKey: 'band', filterKey: 'bag' } as const

// The badge wins over custom equipment, which is used once there are no badges. With neither, only
// the variant is left, and a badge that repeats the title "Row" is dropped.
test.each<[Partial<DrillRecord>, string]>([
  [
    { customEquipment, titleBadges: [{ kind: 'equipment', renderStyle: null, labelEn: 'Cable', labelNo: 'Kabel' }] },
    'Wide · Kabel',
  ],
  [{ customEquipment, titleBadges: [] }, 'Wide · Sandbag'],
  [{ titleBadges: [], equipmentDetails: [] }, 'Wide'],
  [{ titleBadges: [{ kind: 'equipment', renderStyle: null, labelEn: 'Row', labelNo: 'Row' }] }, 'Wide'],
])('the name follows the drill language and the equipment the interface (%#)', (fields, subtitle) => {
  const drill = buildTestDrill({ translations, ...fields })
  expect(drillTitleParts({ drill, drillLanguage: 'en', language: 'no', fallbackTitle: '?' })).toEqual({
    title: 'Row',
    subtitle,
  })
})

test('the ten further languages name the equipment as in the names of exercises', () => {
  setActivePinia(createPinia())
  useCatalogStore().setMetadataLocales({
    it: { equipment: { dumbbell: 'Manubrio' }, equipmentPairs: { dumbbell: 'Manubri' } },
  })
  const drill = buildTestDrill({
    translations: { it: { baseLabel: 'Rematore', variantLabel: '' } },
    titleBadges: [{ kind: 'equipment', renderStyle: null, labelEn: 'Dumbbells', labelNo: 'Manualer' }],
    equipmentDetails: [
      { equipmentKey: 'dumbbell', role: 'primary', equipmentCount: null, usageEn: null, usageNo: null },
    ],
  })
  // Both counts use the same drill, whose equipment row has no count of its own. One gives the
  // single form and two the pair form, each ahead of the badge.
  const subtitleOf = (defaultEquipmentCount: number) =>
    drillTitleParts({
      drill: { ...drill, defaultEquipmentCount },
      drillLanguage: 'it',
      language: 'it',
      fallbackTitle: '',
    }).subtitle
  expect([subtitleOf(1), subtitleOf(2)]).toEqual(['Manubrio', 'Manubri'])
})
