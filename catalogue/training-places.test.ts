/*
 * Tests the built catalogue against what people can do at each kind of training place. A preset is
 * turned into equipment keys, these into the available drills, and those into a pool of beginner
 * picks. The pool must hold enough different families for tables of needs, and the equipment must
 * get valid default loads. The last two tests look at bar weights and at the reach of a full gym.
 */
import { describe, expect, test } from 'vitest'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { catalogDefaultValues } from '@/domain/equipment/catalog-defaults'
import { deriveAvailableVariantFamilyIds, isDrillAvailable } from '@/domain/equipment/drill-availability'
import { seedEquipmentLoadDefaults } from '@/domain/equipment/load-defaults'
import { normalizeEquipmentLoadSettings } from '@/domain/equipment/normalize-load-settings'
import { resolveOnboardingEquipment } from '@/domain/equipment/onboarding-equipment'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import { buildCatalogue } from './build-catalogue'
import { type MuscleKey, muscles } from './muscles'

/**
 * Built once and shared by all the tests, which only read from it.
 */
const { drills, muscle_groups: muscleGroups, equipmentCatalog: catalog } = buildCatalogue().payload

const equipmentOf = (preset: string) =>
  resolveOnboardingEquipment(catalog, catalog.onboardingPresetMetaByKey[preset]?.optionKeys ?? [])

/**
 * The available variant families are derived from the same equipment first, because
 * isDrillAvailable needs both.
 */
function drillsAt(preset: string): DrillRecord[] {
  const selectedEquipmentKeys = equipmentOf(preset)
  const availableVariantFamilyIds = deriveAvailableVariantFamilyIds({ drills, selectedEquipmentKeys, catalog })
  return drills.filter((drill) =>
    isDrillAvailable(drill, { selectedEquipmentKeys, availableVariantFamilyIds }, catalog),
  )
}

/** What the planner will give to anybody, on their first day; what is uncommon only where there is no equipment. */
function isSafePick(
  { unitId, categoryId, difficulty, commonnessLevel, selectorVariantOnly }: DrillRecord,
  isEquipped: boolean,
): boolean {
  const isWellKnown = commonnessLevel === 'staple' || commonnessLevel === 'common'
  const isOffered = isWellKnown || (commonnessLevel === 'uncommon' && !isEquipped)
  return unitId === 1 && categoryId !== 3 && difficulty === 'beginner' && isOffered && !selectorVariantOnly
}

/**
 * Counts distinct replacement families, not drills, so two drills that can stand in for each other
 * add one. Without a pattern, drills of any pattern count.
 */
function familyCount(pool: DrillRecord[], muscleIds: number[], pattern?: MovementPattern): number {
  // One row must meet all the conditions: a primary row with a factor of 0.2 fails, while a
  // secondary one with 30 percent and a factor of 0.3 passes.
  const trainsMuscle = (drill: DrillRecord) =>
    drill.muscleGroups.some(
      (row) =>
        muscleIds.includes(row.muscleGroupId) &&
        (row.stimulusRole === 'primary' || row.percentage >= 30) &&
        row.stimulusFactor >= 0.3,
    )
  const fitting = pool.filter((drill) => (!pattern || drill.movementPattern === pattern) && trainsMuscle(drill))
  return new Set(fitting.map((drill) => drill.replacementFamilyKey)).size
}

/**
 * A drill that trains any one of the listed muscles counts. Their order matters too, as the focus
 * muscle test credits a row to its first muscle.
 */
type Need = [pattern: MovementPattern, muscles: MuscleKey[], families: number]

const compoundNeeds: Need[] = [
  ['horizontal_push', ['bryst'], 2],
  ['vertical_push', ['skulder'], 1],
  ['horizontal_pull', ['ovreRygg', 'lats'], 2],
  ['vertical_pull', ['lats'], 1],
  ['squat', ['fremreLar'], 2],
  ['hinge', ['bakreLar', 'rompe'], 1],
]

const isolationNeeds: Need[] = [
  ['isolation', ['skulder'], 4],
  ['isolation', ['triceps'], 2],
  ['isolation', ['biceps'], 2],
  ['isolation', ['legger'], 2],
  ['isolation', ['mage', 'skraMage'], 2],
  ['isolation', ['fremreLar'], 1],
  ['isolation', ['bakreLar'], 1],
  // The extra slots of long sessions come on top of the rows above.
  ['isolation', ['bryst', 'ovreRygg', 'lats', 'skulder'], 4 + 4],
  ['isolation', ['fremreLar', 'bakreLar', 'rompe', 'legger'], 4 + 2],
]

const idsOf = (keys: MuscleKey[]): number[] => keys.map((key) => muscles[key].id)

describe.each(['full_gym', 'small_gym', 'home_barbell', 'dumbbells_home', 'no_equipment'])('%s', (preset) => {
  const isEquipped = preset !== 'no_equipment'
  const pool = drillsAt(preset).filter((drill) => isSafePick(drill, isEquipped))
  // Without equipment, only the compound rows are required.
  const needs = isEquipped ? [...compoundNeeds, ...isolationNeeds] : compoundNeeds

  test.each(['kg', 'lb'] as const)('is a valid training location in %s, with loads for its weights', (unit) => {
    const keys = equipmentOf(preset)
    const settings = seedEquipmentLoadDefaults(null, keys, unit, catalog)
    expect(normalizeEquipmentLoadSettings(settings, catalog)).not.toBeNull()

    // A key passes if it has no load, or if its load is set by the plate inventory or by a variant
    // family; otherwise it needs a setup of its own. Equipment that uses plates also needs a list
    // of plate weights that is not empty.
    const lacksLoads = (key: string) => {
      const { load, usesPlateInventory } = catalog.equipmentMetaByKey[key] ?? {}
      if (usesPlateInventory && settings.plateWeights.length === 0) return true
      const isSeeded = load && load.setupKind !== 'plate_inventory' && load.rangeScope !== 'variant_family'
      return isSeeded && !settings.setups.some((setup) => setup.equipmentKey === key)
    }
    // Comparing a list with an empty one makes a failure print the offending keys, not just a
    // count.
    expect(keys.filter(lacksLoads)).toEqual([])
  })

  test('has the families that a program needs', () => {
    expect(needs.filter(([pattern, keys, families]) => familyCount(pool, idsOf(keys), pattern) < families)).toEqual([])
  })

  test.runIf(isEquipped)('has a family to spare for every focus muscle', () => {
    // Adds up the families of the rows that begin with this muscle, leaving out the wide rows of
    // more than two muscles. Shoulders get 1 from the vertical push and 4 from isolation, 5 in
    // all.
    const slotsOf = (id: number) =>
      needs.reduce(
        (slots, [, keys, families]) => (keys.length <= 2 && idsOf(keys)[0] === id ? slots + families : slots),
        0,
      )
    // Equality counts as short, since one family must be left over: shoulders with 5 slots need at
    // least 6. A goal muscle with no slots still needs one family.
    const short = muscleGroups.filter(
      ({ id, selectableAsGoal }) => selectableAsGoal && familyCount(pool, [id]) <= slotsOf(id),
    )
    expect(short.map((muscle) => muscle.muscleKey)).toEqual([])
  })
})

test('the first review of a bar offers its usual weight in either unit', () => {
  for (const [key, { load, plateLoading }] of Object.entries(catalog.equipmentMetaByKey)) {
    // Other kinds of load are skipped, as the expected weights below are the empty weights of a
    // bar.
    if (load?.setupKind !== 'bar') continue
    expect(catalogDefaultValues(key, 'kg', catalog)).toContain(plateLoading?.defaultEmptyWeightKg)
    expect(catalogDefaultValues(key, 'lb', catalog)).toContain(plateLoading?.defaultEmptyWeightLb)
  }
})

test('every exercise can be done in a full gym', () => {
  // The set compares by identity, which works because drillsAt filters the shared drills array
  // without copying its records.
  const available = new Set(drillsAt('full_gym'))
  expect(drills.filter((drill) => !available.has(drill)).map((drill) => drill.key)).toEqual([])
})
