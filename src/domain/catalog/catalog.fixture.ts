/*
 * Builds the drills, groups, muscle groups and equipment catalogue that tests can share. All but
 * the equipment catalogue pass through the normalisers, so they have the shape that raw input
 * gets, and an override that a normaliser refuses throws. The parts are tied by fixed numbers and
 * keys: a default drill lies in the default group 10, its muscles are in testMuscleIds and its
 * barbell is in the catalogue.
 */
import { type DrillGroupRecord, normalizeDrillGroup } from './drill-group-record'
import type { DrillEquipmentDetail, DrillMuscleGroup, DrillRecord, EquipmentRole, StimulusRole } from './drill-record'
import type { EquipmentCatalog, EquipmentMeta } from './equipment-catalog'
import { type MuscleGroupRecord, normalizeMuscleGroup } from './muscle-group-record'
import { normalizeDrill } from './normalize-drill'

/**
 * Drill shares name their muscles by these numbers, and the muscle groups below take them as sort
 * order too, so chest comes first and glutes last.
 */
export const testMuscleIds = { chest: 1, triceps: 2, lats: 3, biceps: 4, quads: 5, glutes: 6 } as const

export const testMuscleGroups: MuscleGroupRecord[] = Object.entries(testMuscleIds).map(([muscleKey, id]) =>
  normalizeMuscleGroup({
    id,
    muscleKey,
    label: muscleKey,
    stimulusAreaRole: 'primary_area',
    scoringEnabled: true,
    visibleInMainFeedback: true,
    selectableAsGoal: true,
    visibleInSelector: true,
    displayGroupKey: muscleKey,
    sortOrder: id,
    fatigueProfileKey: 'standard',
    sessionSmax: 6,
    tonnagePerSet: 600,
    reference1Rm: 100,
    weeklyThresholds: [
      { weeklyStatus: 'likely_understimulated', maxWeeklySetEquivalent: 4, sortOrder: 1 },
      { weeklyStatus: 'possibly_adequate_but_low', maxWeeklySetEquivalent: 10, sortOrder: 2 },
      { weeklyStatus: 'likely_within_practical_hypertrophy_range', maxWeeklySetEquivalent: 20, sortOrder: 3 },
      { weeklyStatus: 'high_volume_possible_diminishing_returns', maxWeeklySetEquivalent: null, sortOrder: 4 },
    ],
  }),
)

/**
 * Without a count the row holds null, and getDrillEquipmentCount then falls back to the drill's
 * default for its primary equipment, or to 1.
 */
export function equipmentRow(
  equipmentKey: string,
  role: EquipmentRole = 'primary',
  equipmentCount: number | null = null,
): DrillEquipmentDetail {
  return { equipmentKey, role, equipmentCount, usageEn: null, usageNo: null }
}

/**
 * The factor follows from the role, 1 for primary and 0.5 for others, both within the range that
 * readMuscleShare accepts. A percentage of 0 does not touch it, so such a row is still valid.
 */
export function muscleRow(
  muscleGroupId: number,
  percentage = 100,
  stimulusRole: StimulusRole = 'primary',
): DrillMuscleGroup {
  const stimulusFactor = stimulusRole === 'primary' ? 1 : 0.5
  // A row's own id is not its muscle's.
  return { id: 1000 + muscleGroupId, drillId: 1, percentage, muscleGroupId, stimulusFactor, stimulusRole }
}

/** A barbell bench press, unless told otherwise. */
export function buildTestDrill(overrides: Partial<DrillRecord> = {}): DrillRecord {
  // Read ahead of the record because the key and the default shares' drillId follow from it: id 2
  // gives drill_2 and shares of drill 2.
  const id = overrides.id ?? 1
  // One label also fills the base and grouped names in both languages, so overriding it alone
  // keeps them in step.
  const label = overrides.label ?? 'Bench press'
  // Overrides come last and replace whole fields: given equipmentDetails drop the barbell rather
  // than join it, and given muscleGroups do not get the drill's id written into them.
  return normalizeDrill({
    id,
    key: `drill_${id}`,
    label,
    groupedDisplayNameEn: label,
    groupedDisplayNameNo: label,
    baseLabelEn: label,
    baseLabelNo: label,
    groupId: 10,
    categoryId: 1,
    unitId: 1,
    system: true,
    thumbnailVisualSource: 'equipment_initials',
    difficulty: 'beginner',
    commonnessLevel: 'staple',
    movementPattern: 'horizontal_push',
    timeEstimateProfile: { key: 'standard', setupSeconds: 60, workSecondsPerSet: 40, restSecondsBetweenSets: 120 },
    equipmentDetails: [equipmentRow('barbell')],
    muscleGroups: [muscleRow(testMuscleIds.chest, 70), muscleRow(testMuscleIds.triceps, 30, 'secondary')].map(
      (row) => ({ ...row, drillId: id }),
    ),
    ...overrides,
  })
}

/**
 * The id 10 is the groupId of a default drill, so the two belong together without overrides.
 * Fields not set here get the normaliser's defaults, such as an empty list of default muscles.
 */
export function buildTestDrillGroup(overrides: Partial<DrillGroupRecord> = {}): DrillGroupRecord {
  return normalizeDrillGroup({
    id: 10,
    label: 'Bench press',
    categoryId: 1,
    movementPattern: 'horizontal_push',
    ...overrides,
  })
}

/**
 * cable and machine hold the same two range objects, so changing one in place would change both.
 */
const stackRanges = {
  defaultRangeKg: { minimum: 5, maximum: 100, increment: 5 },
  defaultRangeLb: { minimum: 10, maximum: 200, increment: 10 },
}

/**
 * Holds what sets a piece apart; labels and selector key are added below. Kilograms and pounds are
 * separate choices, not conversions: 20 kg stands beside 45 lb, which is about 20.4 kg, and seven
 * kilogram plates face six in pounds, so the lists cannot be paired by index.
 */
const equipment: Record<string, Partial<EquipmentMeta>> = {
  barbell: {
    selectorModalityKey: 'free_weights',
    usesPlateInventory: true,
    load: { setupKind: 'bar', plateLoadingGeometry: 'double_ended' },
    plateLoading: {
      geometry: 'double_ended',
      maxPlatesPerEnd: 10,
      guideAsset: 'barbell-mobile.webp',
      guideLayout: 'standard_bar',
      defaultEmptyWeightKg: 20,
      defaultEmptyWeightLb: 45,
    },
  },
  weight_plate: {
    selectorModalityKey: 'free_weights',
    usesPlateInventory: true,
    load: {
      setupKind: 'plate_inventory',
      defaultValuesKg: [1.25, 2.5, 5, 10, 15, 20, 25],
      defaultValuesLb: [2.5, 5, 10, 25, 35, 45],
    },
    plateLoadingPlateAsset: 'plate-mobile.webp',
    plateQuickChoicePolicy: { smallPlateThresholdKg: 5, smallPlateThresholdLb: 10, maxSmallPlatesPerEnd: 1 },
  },
  dumbbell: {
    selectorModalityKey: 'free_weights',
    weightDisplayMode: 'per_item',
    load: {
      setupKind: 'selectable_values',
      visualKind: 'dumbbell',
      usesEquipmentCount: true,
      weightDisplayUserConfigurable: true,
      defaultValuesKg: [5, 7.5, 10, 12.5, 15, 17.5, 20, 25, 30],
      defaultValuesLb: [10, 15, 20, 25, 30, 40, 50, 60],
    },
  },
  cable: {
    selectorModalityKey: 'cable',
    load: { setupKind: 'fixed_increment', rangeScope: 'equipment', ...stackRanges },
  },
  machine: {
    selectorModalityKey: 'machine',
    load: { setupKind: 'fixed_increment', rangeScope: 'variant_family', ...stackRanges },
  },
  plate_loaded_machine: {
    selectorModalityKey: 'machine',
    usesPlateInventory: true,
    load: { setupKind: 'plate_inventory', plateLoadingGeometry: 'double_ended' },
  },
  band: { selectorModalityKey: 'band' },
  bench: { noEquipmentSupport: 'raised_surface' },
  pull_up_bar: { selectorModalityKey: 'bodyweight', noEquipmentSupport: 'hanging' },
  rope: {},
}

/**
 * The order of the entries above becomes the sort order, from barbell at 0 to rope at 9, so a new
 * entry in between shifts those after it.
 */
const keys = Object.keys(equipment)

/** A barbell requires plates and brings a bench along; the rope comes with the cable. */
export const testEquipmentCatalog: EquipmentCatalog = {
  allEquipmentKeys: keys,
  equipmentMetaByKey: Object.fromEntries(
    keys.map((key) => [key, { labelEn: key, labelNo: key, selectorNodeKey: key, ...equipment[key] }]),
  ),
  sortOrderByEquipmentKey: Object.fromEntries(keys.map((key, index) => [key, index])),
  selectorRootKeys: [],
  selectorTreeNodeMetaByKey: {},
  equipmentVisualKeys: [],
  equipmentVisualMetaByKey: {},
  profileSelectableEquipmentKeys: keys.filter((key) => key !== 'rope'),
  profileRequiredSupportEquipmentKeys: ['bench'],
  requiredProfileEquipmentKeysBySource: { barbell: ['weight_plate'], plate_loaded_machine: ['weight_plate'] },
  autoSelectedProfileEquipmentKeysBySource: { barbell: ['bench'] },
  includedEquipmentKeysBySource: { cable: ['rope'] },
  requiredSupportEquipmentKeysByPrimary: { barbell: ['bench'] },
  drillCreateMovementPatternsByEquipmentKey: { barbell: ['squat', 'hinge', 'horizontal_push'] },
  bodyweightDrillCreateMovementPatterns: ['squat', 'horizontal_push'],
  onboardingOptionKeys: ['barbell', 'no_equipment'],
  onboardingOptionMetaByKey: {
    barbell: {
      key: 'barbell',
      labelEn: 'Barbell',
      labelNo: 'Vektstang',
      equipmentKeys: ['barbell'],
      detailTier: 'core',
      branchKeys: [],
    },
    no_equipment: {
      key: 'no_equipment',
      labelEn: 'No equipment',
      labelNo: 'Uten utstyr',
      equipmentKeys: [],
      detailTier: 'core',
      branchKeys: [],
    },
  },
  onboardingPresetKeys: [],
  onboardingPresetMetaByKey: {},
  onboardingBranchKeys: [],
  onboardingBranchMetaByKey: {},
}
