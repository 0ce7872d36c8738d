import { readFileSync } from 'node:fs'
import { describe, expect, test } from 'vitest'
import { strengthCategoryIds } from '@/domain/catalog/drill-categories'
import { normalizeDrillGroup } from '@/domain/catalog/drill-group-record'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { rankSimilarDrills } from '@/domain/drill-matching/drill-similarity'
import { buildMuscleModel, resolveScoredMuscles } from '@/domain/muscles/muscle-model'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import { hasStaleTimeEstimates, isEquipmentCatalogComplete } from '@/services/catalog/catalog-checks'
import { mergeSystemDrillDetails } from '@/services/catalog/system-drill-details'
import { appFiles } from './app-files'
import { buildCatalogue } from './build-catalogue'
import { type ExerciseSource, works } from './exercise-source'
import { muscles } from './muscles'
import { type CatalogueSource, catalogueSource } from './source'

const catalogue = buildCatalogue()
const { drills, drill_groups: groups, muscle_groups: muscleGroups } = catalogue.payload

/** The real source with its first exercise, the barbell bench press, changed. */
function withBenchPress(
  change: (exercise: ExerciseSource) => Partial<Record<keyof ExerciseSource, unknown>>,
): CatalogueSource {
  const source = structuredClone(catalogueSource)
  const exercise = source.groups.flatMap((group) => group.exercises).find(({ key }) => key === 'barbell_bench_press')
  if (exercise) Object.assign(exercise, change(exercise))
  return source
}

test('the generated files of the app are up to date (if not: npm run catalogue)', () => {
  const stale = appFiles(catalogue).filter(
    ({ file, content }) => readFileSync(file, 'utf8').replaceAll('\r\n', '\n') !== content,
  )
  expect(stale.map(({ file }) => file.pathname)).toEqual([])
})

test('the app takes the catalogue from the wire without losing anything', async () => {
  const sent: typeof catalogue.payload = JSON.parse(JSON.stringify(catalogue.payload))
  const merged = await mergeSystemDrillDetails(sent.drills, 'another', catalogue.translatedPayload.systemDrillDetails)

  expect(merged.map(normalizeDrill)).toEqual(catalogue.describedDrills)
  expect(sent.drill_groups.map(normalizeDrillGroup)).toEqual(groups)
  expect(sent.muscle_groups.map(normalizeMuscleGroup)).toEqual(muscleGroups)
  expect(isEquipmentCatalogComplete(sent.equipmentCatalog, drills)).toBe(true)
  expect(hasStaleTimeEstimates(drills)).toBe(false)
  const model = buildMuscleModel(muscleGroups)
  expect(drills.filter((drill) => resolveScoredMuscles(drill.muscleGroups, model).length === 0)).toEqual([])
})

test('who finds the treadmill taken is led to other machines for endurance', () => {
  const nameOf = (id: number) => drills.find((drill) => drill.id === id)?.label
  const [treadmill] = drills.filter(({ label }) => label === 'Treadmill')
  const similar = treadmill ? rankSimilarDrills(treadmill, drills).map(({ drillId }) => nameOf(drillId)) : []
  expect(similar.slice(0, 2)).toEqual(['Elliptical', 'Cycling · Indoors'])
})

test.each([
  ['dumbbell_lateral_raise', 'dumbbell_reverse_fly'],
  ['barbell_push_press', 'dumbbell_thruster'],
  ['barbell_shrug', 'bodyweight_reverse_snow_angel'],
])('without another %s, the closest is %s', (key, closest) => {
  const [source] = drills.filter((drill) => drill.key === key)
  const others = drills.filter(({ groupId }) => groupId !== source?.groupId)
  const [first] = source ? rankSimilarDrills(source, others) : []
  expect(drills.find(({ id }) => id === first?.drillId)?.key).toBe(closest)
})

test('a changed text gives a new hash and version', () => {
  const changed = buildCatalogue(withBenchPress(({ no }) => ({ no: { ...no, cue: 'Press.' } })))
  expect(changed.hash).not.toBe(catalogue.hash)
  expect(changed.version).not.toBe(catalogue.version)
})

describe('a faulty source is refused by name', () => {
  test.each<[string, Parameters<typeof withBenchPress>[0], string]>([
    ['unknown equipment', () => ({ equipment: 'anvil' }), 'unknown equipment "anvil"'],
    ['an unknown muscle', () => ({ muscles: { ...works({}), primary: { wings: 100 } } }), 'unknown muscle "wings"'],
    ['a missing text', ({ no }) => ({ no: { ...no, desc: '' } }), 'the Norwegian description is missing'],
    ['too few steps', ({ en }) => ({ en: { ...en, steps: ['Lift.'] } }), 'it needs three to seven steps in English'],
    ['a doubled id', () => ({ id: 9001000102 }), 'the id 9001000102 is taken by barbell_bench_press'],
    ['a stimulus factor of 0', () => ({ stimulus: { bryst: 0 } }), 'the stimulus factor of bryst'],
    ['a stimulus factor above 1', () => ({ stimulus: { bryst: 1.2 } }), 'the stimulus factor of bryst'],
    ['shares that miss 100', () => ({ muscles: works({ bryst: 60 }) }), 'the muscle shares add up to 60'],
    ['a body without its share', () => ({ equipment: undefined }), 'it is logged with a weight, but'],
  ])('%s', (_, change, fault) => {
    expect(() => buildCatalogue(withBenchPress(change))).toThrow(`_bench_press: ${fault}`)
  })

  test('a muscle that cannot be scored', () => {
    const source = { ...catalogueSource, muscles: { ...muscles, lats: { ...muscles.lats, sessionSets: 0 } } }
    expect(() => buildCatalogue(source)).toThrow('lats: Incomplete catalog muscle model: 16')
  })
})

describe('the exercises', () => {
  const drillOf = (key: string) => catalogue.describedDrills.find((drill) => drill.key === key)

  test.each([
    ['barbell_close_grip_bench_press', 'Bench press · Barbell, close grip', 'Benkpress · Stang, smalt grep'],
    ['dumbbell_bench_press', 'Bench press · Dumbbells', 'Benkpress · Manualer'],
    ['bodyweight_squat', 'Squat · Bodyweight', 'Knebøy · Kroppsvekt'],
    ['bodyweight_pull_up', 'Pull-up', 'Pull-ups'],
    ['cable_face_pull', 'Face pull', 'Face pull'],
  ])('%s is named for what sets it apart', (key, groupedDisplayNameEn, groupedDisplayNameNo) => {
    expect(drillOf(key)).toMatchObject({ groupedDisplayNameEn, groupedDisplayNameNo })
  })

  test.each([
    ['barbell_squat', { restProfileKey: 'heavy_lower', warmupProfileKey: 'barbell_ramp', variantFamilyId: null }],
    ['dumbbell_goblet_squat', { restProfileKey: 'compound', defaultEquipmentCount: 1 }],
    [
      'dumbbell_lateral_raise',
      { restProfileKey: 'isolation', defaultEquipmentCount: 2, weightDisplayMode: 'per_item' },
    ],
    [
      'assisted_pull_up',
      { calisthenics: true, percentOwnWeight: 100, rirGuidanceKey: 'bodyweight_pull', variantFamilyId: 9001003102 },
    ],
    ['assisted_dip', { warmupProfileKey: 'machine_ramp' }],
    ['bodyweight_neck_hold', { unitId: 5, guidedRoundProtocol: { kind: 'four_way_isometric' } }],
  ])('%s is trained and logged as it should be', (key, fields) => {
    expect(drillOf(key)).toMatchObject(fields)
  })

  test.each(['bodyweight_nordic_curl', 'bodyweight_neck_curl', 'kettlebell_get_up', 'barbell_power_clean'])(
    'a first set of %s asks for a few repetitions, with some in reserve',
    (key) => {
      const drill = drillOf(key)
      expect(drill && defaultStrengthPrescription(drill)).toMatchObject({ repMax: 5, targetRir: 3 })
    },
  )

  test.each(Object.keys(catalogue.texts))('no two share a description or a cue in "%s"', (locale) => {
    const texts = catalogue.translatedPayload.systemDrillDetails.flatMap(({ data }) => {
      const { desc, techniqueCue } = data.translations?.[locale] ?? {}
      return [desc, techniqueCue]
    })
    expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([])
  })

  test('cover every tracking type, way of loading the body and muscle', () => {
    expect(drills.length).toBeGreaterThanOrEqual(150)
    expect(groups.length).toBeGreaterThanOrEqual(70)
    expect(new Set(drills.map((drill) => drill.unitId))).toEqual(new Set([1, 2, 3, 4, 5, 6]))
    expect(new Set(drills.map((drill) => drill.loadModifier))).toEqual(
      new Set([null, 'assisted', 'band_assisted', 'weighted']),
    )

    const idsOf = (rows: { muscleGroupId: number }[]) => new Set(rows.map((row) => row.muscleGroupId))
    const everyMuscle = new Set(muscleGroups.map((muscle) => muscle.id))
    expect(
      idsOf(drills.flatMap((drill) => drill.muscleGroups.filter((row) => row.stimulusRole === 'primary'))),
    ).toEqual(everyMuscle)
    const offeredByEditor = strengthCategoryIds.flatMap(
      (id) => groups.find((group) => group.categoryId === id)?.categoryMuscleGroups ?? [],
    )
    expect(idsOf(offeredByEditor)).toEqual(everyMuscle)
  })

  test.each([
    ['hinge', 20000000014],
    ['squat', 20000000012],
    ['horizontal_push', 20000000078],
    ['vertical_push', 20000000020],
    ['horizontal_pull', 20000000017],
    ['vertical_pull', 20000000043],
    ['isolation', 20000000034],
    ['carry', 20000000041],
    ['throw', 12379437740],
    ['explosive_full_body', 20000000053],
  ])('the guide finds the group that pictures %s', (pattern, id) => {
    expect(groups.find((group) => group.id === id)?.movementPattern).toBe(pattern)
  })
})
