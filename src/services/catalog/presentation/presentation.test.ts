/*
 * Tests labels, selector order and thumbnails together against a small catalogue in the store.
 * Each test starts with that catalogue set anew, and those that need names in other languages add
 * them on top. Tests that translate messages load their locale first.
 */
import { beforeEach, expect, test } from 'vitest'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { loadLocale } from '@/services/i18n/message-loading'
import { translate } from '@/services/i18n/translate'
import { rawDrill, rawEquipmentCatalog } from '../catalog.fixture'
import { useCatalogStore } from '../catalog-store'
import { drillDisplayName, muscleGroupLabel } from './catalog-labels'
import { superCategoryLabel } from './classification-labels'
import { resolveDrillThumbnailPresentation } from './drill-thumbnail-presentation'
import { equipmentLabel } from './equipment-metadata'
import { selectorNodeLabel, visibleSelectorChildren } from './equipment-selector-tree'

/**
 * A key and its node, as `Object.fromEntries` takes them. Without a sort order the node has to
 * sort last, and "skjult" is the one hidden node.
 */
const node = (key: string, sortOrder?: number) => [
  key,
  { key, labelNo: key, sortOrder, visibleInSelector: key !== 'skjult' },
]

beforeEach(() => {
  const nodes = [node('åre'), node('øks'), node('benk', 9), node('skjult', 1)]
  // "borte" has no node, so it must be dropped. "skjult" has the lowest order and would lead the
  // list if hidden nodes were let through.
  const root = { childKeys: ['åre', 'øks', 'borte', 'benk', 'skjult'] }
  const selectorTreeNodeMetaByKey = { root, ...Object.fromEntries(nodes) }
  useCatalogStore().setEquipmentCatalog({
    ...rawEquipmentCatalog('barbell'),
    selectorTreeNodeMetaByKey,
  } as EquipmentCatalog)
})

test('names and their stand-ins follow the drill language, not the interface', async () => {
  await loadLocale('no')
  useCatalogStore().setMetadataLocales({ en: { muscleGroups: { 1: 'Chest' } }, no: { muscleGroups: { 1: 'Bryst' } } })
  // Swedish has no muscle names here, so the English one stands in, not the Norwegian.
  expect([muscleGroupLabel({ id: 1 }, 'no'), muscleGroupLabel({ id: 1 }, 'sv')]).toEqual(['Bryst', 'Chest'])
  expect(drillDisplayName(normalizeDrill(rawDrill(1)), 'en', 'My press')).toBe('My press')
  expect(drillDisplayName(null, 'no')).toBe(translate('drill.unknownExercise', {}, { locale: 'no' }))
  expect(() => equipmentLabel('sled', 'en')).toThrow('Missing catalog metadata for equipment key "sled"')
})

test('equipment and its sections are called as the language of the exercises calls them, and else as in English', () => {
  useCatalogStore().setMetadataLocales({ de: { equipmentNames: { barbell: 'Langhantel', benk: 'Bank' } } })
  expect([equipmentLabel('barbell', 'de'), selectorNodeLabel('benk', 'de')]).toEqual(['Langhantel', 'Bank'])
  // Polish has no written names, so both fall back to the catalogue's own labels; "benk" has just
  // a Norwegian label, which is then used.
  expect([equipmentLabel('barbell', 'pl'), selectorNodeLabel('benk', 'pl')]).toEqual(['barbell', 'benk'])
})

test('strength is called as the interface calls it, though the catalogue has no word for it', async () => {
  await loadLocale('pl')
  // The id picks the message, so the English and Norwegian labels passed along are not used.
  expect(superCategoryLabel({ id: 1, labelEn: 'Strength', labelNo: 'Styrke' }, 'pl')).toBe('Siła')
})

test('visible equipment is listed by its order, then by the Norwegian alphabet', () => {
  // "benk" leads as the only visible node with an order. The others tie, and Norwegian puts ø
  // before å.
  expect(visibleSelectorChildren('root').map(({ key }) => key)).toEqual(['benk', 'øks', 'åre'])
})

const own = { system: false, exerciseImg: '0002', thumbnailVisualSource: 'movement_equipment' }

// Each row gives the drill's fields, then the expected picture path, caption and badge letters.
// "BA" is the start of the equipment key in capitals, shown when there is no emoji.
test.each([
  ['a system drill', {}, '/img/barbell-f.webp', 'BENCH PRESS', []],
  ['an own drill without a picture', { system: false }, '/app-media/ui/free-workout.webp', null, []],
  ['an own cardio drill', { system: false, categoryId: 7 }, null, null, []],
  ['an own hinge', { ...own, movementPattern: 'hinge' }, '/img/movement-patterns/hinge.webp', null, ['BA']],
  ['an own jump', { ...own, movementPattern: 'jump' }, '/img/movement-patterns/jump.webp', null, ['BA']],
])('the thumbnail of %s', (_, fields, path, bottomLabel, miniatures) => {
  // The double space checks that the caption collapses whitespace.
  const drill = normalizeDrill(rawDrill(1, { baseLabelEn: 'Bench  press', ...fields }))
  const thumbnail = resolveDrillThumbnailPresentation({ drill, language: 'en', bodyVariant: 'female_dark' })
  // `path &&` keeps an expected null as null instead of joining it to the origin.
  expect(thumbnail).toMatchObject({ imageUrl: path && location.origin + path, bottomLabel })
  expect(thumbnail.equipmentMiniatures.map((miniature) => miniature.fallbackText)).toEqual(miniatures)
})
