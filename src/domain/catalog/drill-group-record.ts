/*
 * Reads a drill group from raw data of uncertain shape into one fixed record. Most fields pass a
 * reader that turns a wrong type into null, 0 or an empty list, and several are also looked for
 * under a snake_case name when the camelCase one is null or missing. Only a default muscle share
 * can make it throw, with the group's id and the share's position in the message.
 */
import { finiteOrNull, isRecord, listOrEmpty, recordOrEmpty } from '../basics/unknown-values'
import type { UnitId } from '../units/tracking-types'
import { optionalField, readMuscleShare, textEntries, verbatimTextOrNull } from './catalog-fields'
import type { DrillDifficulty, MuscleShare } from './drill-record'

/**
 * Looser than a default share: just the muscle and the percentage are required, so code that reads
 * it has to cope without a stimulusFactor.
 */
export type CategoryMuscleGroup = Pick<MuscleShare, 'muscleGroupId' | 'percentage'> & Partial<MuscleShare>

export interface DrillGroupTranslation {
  label?: string
  desc?: string
}

/** An exercise family that groups drill variants. */
export interface DrillGroupRecord {
  id: number
  label: string
  defaultBaseLabelEn: string | null
  defaultBaseLabelNo: string | null
  defaultVariantLabelEn: string | null
  defaultVariantLabelNo: string | null
  /**
   * 0 when the raw value is missing or no number, while the two fields below keep that apart as
   * null.
   */
  categoryId: number
  superCategoryId: number | null
  categorySort: number | null
  categoryUnitId: UnitId | null
  /**
   * The raw entries are taken over as they are, with no check of their fields, unlike
   * defaultMuscleGroups.
   */
  categoryMuscleGroups: CategoryMuscleGroup[]
  movementPattern: string | null
  /**
   * Left out when the raw value is no list, so absent and empty differ.
   */
  finderBodyPositions?: string[]
  finderMotionSignature: string | null
  defaultUnitId: UnitId | null
  defaultMuscleGroups: MuscleShare[]
  replacementFamilyKey: string | null
  variantPrimaryEquipmentKeys: string[]
  image: string | null
  imageFemale: string | null
  starterPriority: number
  standardOrderByLevel: Record<DrillDifficulty, number> | null
  /** By catalogue locale. */
  translations?: Record<string, DrillGroupTranslation>
}

/** Throws when a default muscle share has no valid stimulus factor. */
export function normalizeDrillGroup(value: unknown): DrillGroupRecord {
  // Anything but a record is read as an empty one, which gives a group with id 0 and an empty
  // label rather than an error.
  const raw = recordOrEmpty(value)
  const id = finiteOrNull(raw.id) ?? 0
  return {
    id,
    label: verbatimTextOrNull(raw.label) ?? '',
    defaultBaseLabelEn: verbatimTextOrNull(raw.defaultBaseLabelEn ?? raw.default_base_label_en),
    defaultBaseLabelNo: verbatimTextOrNull(raw.defaultBaseLabelNo ?? raw.default_base_label_no),
    defaultVariantLabelEn: verbatimTextOrNull(raw.defaultVariantLabelEn ?? raw.default_variant_label_en),
    defaultVariantLabelNo: verbatimTextOrNull(raw.defaultVariantLabelNo ?? raw.default_variant_label_no),
    categoryId: finiteOrNull(raw.categoryId) ?? 0,
    superCategoryId: finiteOrNull(raw.superCategoryId),
    categorySort: finiteOrNull(raw.categorySort),
    categoryUnitId: finiteOrNull(raw.categoryUnitId) as UnitId | null,
    categoryMuscleGroups: listOrEmpty(raw.categoryMuscleGroups) as CategoryMuscleGroup[],
    movementPattern: verbatimTextOrNull(raw.movementPattern),
    ...(Array.isArray(raw.finderBodyPositions) && { finderBodyPositions: textEntries(raw.finderBodyPositions) }),
    finderMotionSignature: verbatimTextOrNull(raw.finderMotionSignature),
    defaultUnitId: finiteOrNull(raw.defaultUnitId) as UnitId | null,
    defaultMuscleGroups: listOrEmpty(raw.defaultMuscleGroups).map((share, position) =>
      readMuscleShare(recordOrEmpty(share), `Drill group ${id} muscle ${position}`),
    ),
    replacementFamilyKey: verbatimTextOrNull(raw.replacementFamilyKey ?? raw.replacement_family_key),
    variantPrimaryEquipmentKeys: textEntries(raw.variantPrimaryEquipmentKeys),
    image: verbatimTextOrNull(raw.image),
    imageFemale: verbatimTextOrNull(raw.imageFemale ?? raw.image_female),
    starterPriority: finiteOrNull(raw.starterPriority ?? raw.starter_priority) ?? 0,
    standardOrderByLevel: readStandardOrder(raw.standardOrderByLevel ?? raw.standard_order_by_level),
    ...optionalField('translations', raw.translations as DrillGroupRecord['translations']),
  }
}

function readStandardOrder(raw: unknown): DrillGroupRecord['standardOrderByLevel'] {
  // A record with gaps still counts: { beginner: 2 } becomes 2, 0, 0, and only a value that is no
  // record gives null.
  if (!isRecord(raw)) return null
  return {
    beginner: finiteOrNull(raw.beginner) ?? 0,
    intermediate: finiteOrNull(raw.intermediate) ?? 0,
    advanced: finiteOrNull(raw.advanced) ?? 0,
  }
}
