import { expect, test } from 'vitest'
import { normalizeDrill } from '../catalog/normalize-drill'
import { drillDescription } from './drill-descriptions'
import { drillBaseLabel, drillModifierLabel, drillVariantLabel } from './drill-labels'
import { equipmentProfileLabel } from './training-location-labels'

const drillWith = (fields: object) => normalizeDrill({ id: 1, unitId: 1, thumbnailVisualSource: 'exact', ...fields })

test.each([
  ['no', 'Knebøy', '', 'Sit down.'],
  ['sv', 'Knäböj', 'Paused', 'Sätt dig.'],
  ['de', 'Squat', 'Paused', 'Sit down.'],
] as const)('a system drill in %s', (language, ...texts) => {
  const translations = {
    en: { variantLabel: 'Paused', desc: 'Sit down.' },
    no: { variantLabel: '', desc: ' ' },
    sv: { baseLabel: 'Knäböj', desc: 'Sätt dig.' },
  }
  const drill = drillWith({ system: true, baseLabelEn: 'Squat', baseLabelNo: 'Knebøy', translations })
  expect([drillBaseLabel, drillVariantLabel, drillDescription].map((text) => text(drill, language))).toEqual(texts)
})

test('an own drill is named by its modifiers, and a modifier badge holds over them', () => {
  const modifier = (labelEn: string, sortOrder = 0) => ({
    modifierType: 'grip',
    renderStyle: 'parenthetical',
    labelEn,
    labelNo: '-',
    sortOrder,
  })
  const nameModifiers = [modifier('Wide', 2), modifier('Seated', 1)]
  expect(drillVariantLabel(drillWith({ nameModifiers }), 'en')).toBe('Seated, Wide')
  expect(drillModifierLabel(drillWith({ nameModifiers }), 'en')).toBe('Wide')
  const titleBadges = [modifier('Cable'), { ...modifier('Slow'), kind: 'modifier' }]
  expect(drillModifierLabel(drillWith({ nameModifiers, titleBadges }), 'en')).toBe('Slow')
})

test.each([
  ['builtin_no_equipment', 'Anything', 'session.noEquipment'],
  ['default', 'Standard', 'drill.trainingLocationUnnamed'],
  ['default', ' Garage ', 'Garage'],
  ['gym', 'Standard', 'Standard'],
])('the location %s named "%s" reads %s', (id, name, label) => {
  expect(equipmentProfileLabel({ id, name }, (key, ..._values) => key)).toBe(label)
})
