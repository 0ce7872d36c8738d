import type { WeightUnit } from '../units/load-value'
import type { WeightDisplayMode } from '../units/weight-display'
import type { SelectorModalityKey } from './drill-record'

interface CatalogLabels {
  labelNo: string
  labelEn: string
}

interface CatalogDescriptions {
  descriptionNo?: string | null
  descriptionEn?: string | null
}

interface CatalogImages {
  imagePath?: string | null
  imagePathFemale?: string | null
}

export type EquipmentSetupKind = 'bar' | 'fixed_increment' | 'selectable_values' | 'plate_inventory'

/** One range for the whole equipment (a cable stack), or one for each variant family of drills. */
type EquipmentRangeScope = 'equipment' | 'variant_family'

/** "single_ended" is one loading end; any other value means two ends loaded alike. */
export type PlateLoadingGeometry = string

export type PlateGuideLayout = 'standard_bar' | 'curved_bar' | 'hex_bar' | 'compact_bar' | 'smith_machine' | 'landmine'

export type NoEquipmentSupport = 'hanging' | 'parallel' | 'low_bar' | 'raised_surface' | 'anchored_feet'

interface CatalogLoadRange {
  minimum: number
  maximum: number
  increment: number
}

export interface SelectableValuePreset extends CatalogLabels {
  key: string
  unit: WeightUnit
  values: number[]
}

export interface EquipmentLoadMeta {
  /** Absent when the equipment takes no load setup. */
  setupKind?: EquipmentSetupKind
  rangeScope?: EquipmentRangeScope
  defaultRangeKg?: CatalogLoadRange
  defaultRangeLb?: CatalogLoadRange
  defaultValuesKg?: number[]
  defaultValuesLb?: number[]
  selectableValuePresets?: SelectableValuePreset[]
  /** Present when plates are loaded onto the equipment itself. */
  plateLoadingGeometry?: PlateLoadingGeometry
  /** "dumbbell", "kettlebell", "equipment" or another kind of picture. */
  visualKind?: string
  itemLabelNo?: string
  itemLabelEn?: string
  /** The load is counted per item, and a drill uses several items at a time. */
  usesEquipmentCount?: boolean
  weightDisplayUserConfigurable?: boolean
}

/** How a bar is loaded and drawn. */
export interface PlateLoadingMeta {
  geometry: PlateLoadingGeometry
  maxPlatesPerEnd: number
  guideAsset: string
  guideLayout: PlateGuideLayout
  defaultEmptyWeightKg?: number
  defaultEmptyWeightLb?: number
}

/** A plate marked below the threshold of its unit is a small plate. */
export interface PlateQuickChoicePolicy {
  smallPlateThresholdKg: number
  smallPlateThresholdLb: number
  maxSmallPlatesPerEnd: number
}

export interface EquipmentMeta extends CatalogLabels, CatalogImages {
  emoji?: string | null
  selectorRootKey?: string | null
  selectorNodeKey?: string | null
  selectorModalityKey?: SelectorModalityKey | null
  modalityKey?: string | null
  editorEquipType?: string | null
  defaultPercentOwnWeight?: number | null
  weightDisplayMode?: WeightDisplayMode | null
  load?: EquipmentLoadMeta | null
  plateLoading?: PlateLoadingMeta | null
  /** Loaded with the location's plates. */
  usesPlateInventory?: boolean
  /** Only on "weight_plate". */
  plateLoadingPlateAsset?: string | null
  /** Only on "weight_plate". */
  plateQuickChoicePolicy?: PlateQuickChoicePolicy | null
  /** The everyday thing that can stand in for this equipment. */
  noEquipmentSupport?: NoEquipmentSupport | null
  profileSelectsAllVariantFamilies?: boolean
  settingsImageScale?: number | null
  settingsCardSpan?: number | null
}

export interface EquipmentSelectorNode extends CatalogLabels, CatalogDescriptions, CatalogImages {
  key: string
  /** "primary" for nodes of main equipment. */
  scope?: string
  childKeys?: string[]
  equipmentKeys?: string[]
  sortOrder?: number
  visibleInSelector?: boolean
  selectableInSelector?: boolean
  selectableInDrillCreate?: boolean
}

export interface EquipmentVisualMeta extends CatalogLabels, CatalogImages {
  key: string
  equipmentKey: string
  sortOrder: number
  suggestedMovementPatterns: string[]
}

export interface OnboardingOptionMeta extends CatalogLabels, CatalogDescriptions, CatalogImages {
  key: string
  sortOrder?: number
  sectionKey?: string | null
  equipmentKeys: string[]
  detailTier: 'core' | 'additional'
  branchKeys: string[]
}

interface OnboardingPresetMeta extends CatalogLabels, CatalogDescriptions, CatalogImages {
  key: string
  optionKeys: string[]
  opensCustomizationOnSelect: boolean
}

interface OnboardingBranchMeta extends CatalogLabels, CatalogDescriptions {
  key: string
  optionKeys: string[]
  availableInCustomSelection: boolean
}

/** Everything that the catalogue says about equipment. Key lists are in catalogue order. */
export interface EquipmentCatalog {
  allEquipmentKeys: string[]
  equipmentMetaByKey: Record<string, EquipmentMeta>
  sortOrderByEquipmentKey: Record<string, number>

  selectorRootKeys: string[]
  selectorTreeNodeMetaByKey: Record<string, EquipmentSelectorNode>
  equipmentVisualKeys: string[]
  equipmentVisualMetaByKey: Record<string, EquipmentVisualMeta>

  /** The keys that a training location may hold. */
  profileSelectableEquipmentKeys: string[]
  profileRequiredSupportEquipmentKeys: string[]
  /** Keys that must be selected whenever the source is. */
  requiredProfileEquipmentKeysBySource: Record<string, string[]>
  /** Companions that are selected with the source when it is newly selected. */
  autoSelectedProfileEquipmentKeysBySource?: Record<string, string[]>
  /** Attachments that come with the source. */
  includedEquipmentKeysBySource: Record<string, string[]>

  requiredSupportEquipmentKeysByPrimary: Record<string, string[]>
  drillCreateMovementPatternsByEquipmentKey: Record<string, string[]>
  bodyweightDrillCreateMovementPatterns: string[]

  onboardingOptionKeys: string[]
  onboardingOptionMetaByKey: Record<string, OnboardingOptionMeta>
  onboardingPresetKeys: string[]
  onboardingPresetMetaByKey: Record<string, OnboardingPresetMeta>
  onboardingBranchKeys: string[]
  onboardingBranchMetaByKey: Record<string, OnboardingBranchMeta>
}

export type MaybeCatalog = EquipmentCatalog | null | undefined
