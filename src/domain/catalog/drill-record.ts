import type { UnitId } from '../units/tracking-types'
import type { WeightDisplayMode } from '../units/weight-display'

/** In the order in which a drill's equipment is sorted. */
export const equipmentRoles = ['primary', 'required_support', 'attachment', 'optional_load'] as const
export type EquipmentRole = (typeof equipmentRoles)[number]

export const stimulusRoles = ['primary', 'secondary', 'stabilizer'] as const
export type StimulusRole = (typeof stimulusRoles)[number]

export const thumbnailVisualSources = [
  'exact',
  'variant',
  'equipment_visual',
  'movement_equipment',
  'equipment_initials',
] as const
export type ThumbnailVisualSource = (typeof thumbnailVisualSources)[number]

/** Easiest first. */
export const drillDifficulties = ['beginner', 'intermediate', 'advanced'] as const
export type DrillDifficulty = (typeof drillDifficulties)[number]

export const commonnessLevels = ['staple', 'common', 'uncommon', 'niche', 'custom'] as const
export type CommonnessLevel = (typeof commonnessLevels)[number]

export const selectorModalityKeys = ['free_weights', 'cable', 'machine', 'bodyweight', 'band'] as const
export type SelectorModalityKey = (typeof selectorModalityKeys)[number]

export const guidedRoundDirections = ['forehead', 'back_of_head', 'left_side', 'right_side'] as const
export type GuidedRoundDirection = (typeof guidedRoundDirections)[number]

export interface GuidedRoundProtocol {
  kind: 'four_way_isometric'
  minimumHoldSeconds: number
  maximumHoldSeconds: number
  defaultHoldSeconds: number
  directions: GuidedRoundDirection[]
}

/** The equipment that a user described for a drill of their own. */
export interface CustomEquipment {
  label: string
  modalityKey: SelectorModalityKey | 'other'
  baseEquipmentKey: string
  filterKey: string
}

export interface DrillEquipmentDetail {
  equipmentKey: string
  role: EquipmentRole
  equipmentCount: number | null
  usageEn: string | null
  usageNo: string | null
}

/** How much of a movement's work falls on one muscle group. */
export interface MuscleShare {
  muscleGroupId: number
  percentage: number
  /** Above 0 and at most 1. */
  stimulusFactor: number
  stimulusRole?: StimulusRole
}

export interface DrillMuscleGroup extends MuscleShare {
  id: number
  drillId: number
}

export interface DrillTitleBadge {
  kind: 'modifier' | 'equipment'
  renderStyle: 'parenthetical' | null
  labelEn: string
  labelNo: string
}

export interface DrillNameModifier {
  modifierType: string
  renderStyle: 'parenthetical'
  sortOrder: number
  labelEn: string
  labelNo: string
}

export interface DrillTranslation {
  label?: string
  baseLabel?: string
  variantLabel?: string
  desc?: string
  instructions?: string[]
  techniqueCue?: string
}

export interface TimeEstimateProfile {
  key?: string
  setupSeconds: number
  workSecondsPerSet: number
  /** Of an exercise with a distance, at an easy pace. */
  workSecondsPerKm?: number
  restSecondsBetweenSets: number
}

/** One exercise of the catalogue: a system drill or the user's own. */
export interface DrillRecord {
  id: number
  key: string
  label: string
  groupedDisplayNameEn: string | null
  groupedDisplayNameNo: string | null
  searchAliases: string[]
  titleBadges: DrillTitleBadge[]
  baseLabelEn: string | null
  baseLabelNo: string | null
  nameModifiers: DrillNameModifier[]
  /** By catalogue locale. */
  translations?: Record<string, DrillTranslation>
  desc: string
  shortdesc: string
  fulldesc: string | null
  groupId: number
  selectorVariantOnly?: boolean
  variantFamilyId: number | null
  replacementFamilyKey: string | null
  categoryId: number
  categoryDesc?: string
  categoryDescEn?: string
  unitId: UnitId
  guidedRoundProtocol: GuidedRoundProtocol | null
  /** Present when older sets of this drill were logged as repetitions only. */
  legacyUnitIds?: UnitId[]
  calisthenics: boolean
  machine: boolean
  /** The share of the body weight that counts as load, in percent. */
  percentOwnWeight: number | null
  exerciseDbId: string | null
  exerciseDbName: string | null
  exerciseImg: string | null
  exerciseImgFemale?: string
  exerciseStillImagePath: string | null
  animationFrameDurationMs: number | null
  thumbnailVisualSource: ThumbnailVisualSource
  instructions: string[] | null
  techniqueCue: string | null
  difficulty: DrillDifficulty | null
  /** A starter drill for users at this level or above. */
  starterLevel: DrillDifficulty | null
  /** Rank as a starter suggestion: lower first, missing last. */
  onboardingPriority: number | null
  commonnessLevel: CommonnessLevel | null
  target: string | null
  bodyPart: string | null
  secondaryMuscles: string[] | null
  equipmentDetails: DrillEquipmentDetail[]
  equipmentVisualKey: string | null
  equipmentImagePath: string | null
  equipmentImagePathFemale: string | null
  customEquipment: CustomEquipment | null
  selectorModalityKey: SelectorModalityKey | null
  weightDisplayMode: WeightDisplayMode | null
  oneRmReliabilityTier: 'default' | 'low' | null
  defaultEquipmentCount: number | null
  /** Such as "assisted", "band_assisted" or "weighted". */
  loadModifier: string | null
  movementPattern: string | null
  finderBodyPositions?: string[]
  restProfileKey: string | null
  rirGuidanceKey: string | null
  warmupProfileKey: string | null
  timeEstimateProfile: TimeEstimateProfile | null
  /** False for the user's own drills. */
  system: boolean
  /** When an own drill was last edited. */
  updatedAt?: string
  image: string | null
  muscleGroups: DrillMuscleGroup[]
}
