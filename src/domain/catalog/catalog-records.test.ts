/*
 * Checks the catalogue's readers and lookups on small hand-made records, with no state carried
 * from one test to the next. The first block feeds raw values to the normalisers; the rest asks
 * for names, thumbnails, equipment counts, tracking types, muscle hits and related training.
 * Drills from the fixture have passed the normalisers too, so a change there can break the later
 * tests as well.
 */
import { describe, expect, test } from 'vitest'
import { buildTestDrill, testEquipmentCatalog as catalog, equipmentRow, muscleRow } from './catalog.fixture'
import { allowedUnitIdsForEquipment } from './drill-creation-choices'
import { getDrillEquipmentCount } from './drill-equipment'
import { normalizeDrillGroup } from './drill-group-record'
import { drillHitsMuscleGroups } from './drill-muscles'
import { effectiveThumbnailSource, listThumbnailEquipmentKeys, resolveDrillThumbnail } from './drill-thumbnail'
import { groupedDisplayName } from './grouped-display-name'
import { findLatestRelatedSessionDate, getMaintenanceFamilyKey } from './maintenance-family'
import { normalizeMuscleGroup } from './muscle-group-record'
import { normalizeDrill } from './normalize-drill'

/**
 * The thumbnail source is here because normalizeDrill throws without one, and the id 7 comes back
 * as variantFamilyId in the case of own equipment.
 */
const minimal = { id: 7, unitId: 1, thumbnailVisualSource: 'exact' }
const sandbag = { label: 'Sandbag', modalityKey: 'free_weights', baseEquipmentKey: 'dumbbell', filterKey: 'sandbag' }
/**
 * The order counts: the same four names reversed are expected to make the whole protocol null.
 */
const directions = ['forehead', 'back_of_head', 'left_side', 'right_side']
const protocol = {
  kind: 'four_way_isometric',
  minimumHoldSeconds: 5,
  maximumHoldSeconds: 10,
  defaultHoldSeconds: 7,
  directions,
}

describe('normalising catalogue records', () => {
  // Each case gives raw fields to lay over minimal and the part of the drill they should lead to.
  // Other fields are ignored, but lists are compared in full: the single alias left of ' row ',
  // 'row', '' and 3 shows trimming, removal of duplicates and the dropping of blanks and
  // non-texts.
  test.each([
    ['a short description alone', { shortdesc: 'Squat' }, { label: 'Squat', desc: 'Squat', shortdesc: 'Squat' }],
    ['snake_case', { variant_family_id: 12 }, { variantFamilyId: 12 }],
    ["an own equipment's family", { customEquipment: sandbag }, { customEquipment: sandbag, variantFamilyId: 7 }],
    ['aliases', { searchAliases: [' row ', 'row', '', 3] }, { searchAliases: ['row'] }],
    [
      'equipment rows',
      {
        equipmentDetails: [
          { equipmentKey: ' bench ', role: 'primary' },
          { equipmentKey: 'band', role: 'optional' },
          { equipmentKey: ' ', role: 'primary' },
        ],
      },
      { equipmentDetails: [equipmentRow('bench')] },
    ],
    ['a broken frame duration', { animationFrameDurationMs: 150.5 }, { animationFrameDurationMs: null }],
    [
      'a system protocol',
      { system: 1, guidedRoundProtocol: protocol },
      { system: true, guidedRoundProtocol: protocol },
    ],
    ["an own drill's protocol", { guidedRoundProtocol: protocol }, { system: false, guidedRoundProtocol: null }],
    [
      'reordered directions',
      { system: true, guidedRoundProtocol: { ...protocol, directions: directions.toReversed() } },
      { guidedRoundProtocol: null },
    ],
    [
      'half-described own equipment',
      { customEquipment: { label: 'Sled', modalityKey: 'other' } },
      { customEquipment: null },
    ],
  ])('%s', (_, raw, expected) => {
    expect(normalizeDrill({ ...minimal, ...raw })).toMatchObject(expected)
  })

  test('a cached drill reads back as it was stored', () => {
    const drill = normalizeDrill({
      ...buildTestDrill(),
      legacyUnitIds: [4],
      nameModifiers: [{ modifier_type: 'grip', render_style: 'parenthetical', label_en: 'Wide', label_no: 'Bredt' }],
    })
    // An empty list would survive the round trip below just as well, so this makes sure the
    // modifier was read at all.
    expect(drill.nameModifiers).toHaveLength(1)
    // toStrictEqual also tells a missing field from one set to undefined, which JSON drops, so a
    // normalised drill may not hold undefined.
    expect(normalizeDrill(JSON.parse(JSON.stringify(drill)))).toStrictEqual(drill)
  })

  // 0 fails as the factor must be above 0, 1.2 as it may not exceed 1, and undefined as it is no
  // number. The first share shows that 1 itself is allowed, and since positions start at 0 the
  // second one is muscle 1 in the group's message.
  test.each([0, 1.2, undefined])('a stimulus factor of %s is refused', (stimulusFactor) => {
    const shares = [{ stimulusFactor: 1 }, { stimulusFactor }]
    expect(() => normalizeDrill({ id: 7, muscleGroups: shares })).toThrow(
      'Drill 7 requires stimulusFactor between 0 and 1.',
    )
    expect(() => normalizeDrillGroup({ id: 3, defaultMuscleGroups: shares })).toThrow(
      'Drill group 3 muscle 1 requires stimulusFactor',
    )
  })

  test('a drill needs a thumbnail source', () => {
    expect(() => normalizeDrill({ id: 7 })).toThrow('Drill 7 requires an explicit thumbnailVisualSource.')
  })

  test('a muscle group keeps a false flag and drops unknown thresholds', () => {
    const group = normalizeMuscleGroup({ id: 7, scoringEnabled: false, weeklyThresholds: [{ weeklyStatus: 'huge' }] })
    expect(group).toMatchObject({ label: 'Muskelgruppe 7', scoringEnabled: false, weeklyThresholds: [] })
    expect(group).not.toHaveProperty('visibleInSelector')
  })
})

test.each([
  ['no', 'Benkpress'],
  ['en', 'Bench press'],
  ['fr', 'Développé'],
  ['de', 'Bench press'],
])('the grouped name in %s', (locale, name) => {
  // English comes from its own field, so the translation 'Other' must not show. French uses its
  // translation, and German, which has none, falls back to English.
  const drill = buildTestDrill({
    groupedDisplayNameNo: ' Benkpress ',
    translations: { fr: { label: 'Développé' }, en: { label: 'Other' } },
  })
  expect(groupedDisplayName(drill, locale)).toBe(name)
})

describe('thumbnails', () => {
  const animated = buildTestDrill({ id: 2, exerciseImg: 'bar.webp' })
  const dumbbells = buildTestDrill({
    id: 3,
    exerciseImg: 'dumbbell.webp',
    equipmentDetails: [equipmentRow('dumbbell')],
  })

  // The seed without a picture gets initials although another barbell drill in the catalogue has
  // bar.webp. On dumbbells the seed's own picture gives way to that of drill 3, marked as a
  // variant.
  test.each([
    ['the seed on the same equipment', animated, 'barbell', 'exact', 'bar.webp'],
    ['a seed without an animation', buildTestDrill(), 'barbell', 'equipment_initials', null],
    ['a variant on other equipment', animated, 'dumbbell', 'variant', 'dumbbell.webp'],
    ['equipment that no variant uses', animated, 'cable', 'equipment_initials', null],
  ])('%s', (_, seedDrill, equipmentKey, thumbnailVisualSource, exerciseImg) => {
    expect(resolveDrillThumbnail({ catalogDrills: [animated, dumbbells], seedDrill, equipmentKey })).toMatchObject({
      thumbnailVisualSource,
      exerciseImg,
    })
  })

  test('an own drill shows its equipment in role order', () => {
    // The attachment stands first, so the expected cable, bench, rope cannot come from the order
    // of the rows.
    const equipmentDetails = [
      equipmentRow('rope', 'attachment'),
      equipmentRow('cable'),
      equipmentRow('bench', 'required_support'),
    ]
    const own = buildTestDrill({ system: false, equipmentDetails, thumbnailVisualSource: 'equipment_visual' })
    expect(listThumbnailEquipmentKeys(own, 'movement_equipment')).toEqual(['cable', 'bench', 'rope'])
    expect(listThumbnailEquipmentKeys(own, 'equipment_visual')).toEqual(['bench', 'rope'])
    expect(listThumbnailEquipmentKeys({ ...own, system: true }, 'equipment_visual')).toEqual([])
    expect(effectiveThumbnailSource(own)).toBe('equipment_initials')
  })
})

// The dumbbell is primary and takes the drill's default of 2, the plate takes the 3 of its
// optional_load row. The bench's 4 is not read, as its row is a required support, so it gets 1.
test.each([
  ['dumbbell', 2],
  ['weight_plate', 3],
  ['bench', 1],
])('the item count of %s', (key, count) => {
  const equipmentDetails = [
    equipmentRow('dumbbell'),
    equipmentRow('weight_plate', 'optional_load', 3),
    equipmentRow('bench', 'required_support', 4),
  ]
  expect(getDrillEquipmentCount({ equipmentDetails, defaultEquipmentCount: 2 }, key)).toBe(count)
})

// Without a pattern all four types are offered, in this order. A carry is settled before the band
// is looked at, which leaves 3 alone, and explosive_full_body takes 1 away from a bodyweight drill
// and gives it 4.
test.each([
  ['barbell', null, false, [1, 4, 5, 3]],
  ['band', 'carry', false, [3]],
  ['band', 'squat', false, [4, 5]],
  [null, 'squat', true, [1, 5]],
  [null, 'explosive_full_body', true, [4, 5]],
])('tracking types for %s and %s', (key, pattern, isBodyweight, unitIds) => {
  expect(allowedUnitIdsForEquipment(key, pattern, catalog, isBodyweight)).toEqual(unitIds)
})

test('a muscle with a share of 0 is not hit', () => {
  const drill = { muscleGroups: [muscleRow(1), muscleRow(2, 0)] }
  expect([[1], [2], []].map((ids) => drillHitsMuscleGroups(drill, ids))).toEqual([true, false, false])
})

test('only another drill of the family, up to the reference date, counts as related training', () => {
  const row = buildTestDrill({ replacementFamilyKey: 'row', movementPattern: 'horizontal_pull' })
  expect(getMaintenanceFamilyKey({ ...row, unitId: 4 })).toBeNull()
  const maintenanceFamilyKey = 'row:horizontal_pull'
  // Seen from drill 1, its own entry and the other family of drill 4 do not count. By 7 March
  // nothing is left, by the 10th drill 2's session of the 8th is the latest, and on the 11th drill
  // 3 counts on the very day.
  const summaries = [
    { drillId: 1, maintenanceFamilyKey, latestSessionDate: '2026-03-10' },
    { drillId: 2, maintenanceFamilyKey, latestSessionDate: '2026-03-08' },
    { drillId: 3, maintenanceFamilyKey, latestSessionDate: '2026-03-11' },
    { drillId: 4, maintenanceFamilyKey: 'press:horizontal_push', latestSessionDate: '2026-03-09' },
  ]
  const latestOn = (date: string) => findLatestRelatedSessionDate(1, getMaintenanceFamilyKey(row), summaries, date)
  expect(['2026-03-07', '2026-03-10', '2026-03-11'].map(latestOn)).toEqual([null, '2026-03-08', '2026-03-11'])
})
