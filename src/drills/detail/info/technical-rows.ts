/*
 * Turns a drill's catalogue record into labelled rows: a short list with its id and kind, and a
 * long one of its catalogue fields. Both functions build drafts of key, translated label and value
 * and hand them to presentRows, which makes trimmed text of the values and drops the rows left
 * empty. Fields can therefore be passed on as null or undefined, and a drill shows only the rows
 * it has values for. Lists and nested objects are flattened to one string first, since a draft
 * takes only primitive values.
 */
import type { DrillRecord, MuscleShare } from '@/domain/catalog/drill-record'
import { formatDuration } from '@/domain/time/duration-format'
import type { Translate } from '@/locales/message-types'
import { currentLocale } from '@/services/i18n/translate'
import { type DrillMetadataRow, presentRows } from '../metadata-row'

/**
 * Blank entries go before the join, so no separator is left dangling: 'a', ' ' and 'b' give 'a ·
 * b'. An empty list gives an empty string, which makes presentRows drop its row.
 */
const joined = (texts: readonly string[]) => texts.filter((text) => text.trim() !== '').join(' · ')

/**
 * A missing role leaves its place between the colons empty, so the percentage stays third: group 4
 * without a role, at 60 with factor 1, reads '4::60%:factor=1'. The percentage is printed as
 * stored, not scaled.
 */
const muscleText = ({ muscleGroupId, stimulusRole, percentage, stimulusFactor }: MuscleShare) =>
  `${muscleGroupId}:${stimulusRole ?? ''}:${percentage}%:factor=${stimulusFactor}`

/**
 * Null for a drill without a time profile, which removes the row. The work time is that of a
 * single set and is not multiplied by a number of sets.
 */
function estimatedTimeText({ timeEstimateProfile: profile }: DrillRecord, translate: Translate): string | null {
  if (!profile) return null
  // A missing length counts as 0 seconds, so a profile with just one of the two still gives a
  // text. Durations follow the app's current locale while the sentence around them comes from the
  // given translate, so a translate for another language would mix the two.
  const lengthOf = (seconds: number | null | undefined) => formatDuration(seconds ?? 0, currentLocale.value)
  return translate('drill.suggestionBasisTimeValue', {
    setup: lengthOf(profile.setupSeconds),
    work: lengthOf(profile.workSecondsPerSet),
  })
}

/**
 * The kind is a translated word, the id is shown as stored.
 */
export function drillIdentityMetadataRows(drill: DrillRecord, translate: Translate): DrillMetadataRow[] {
  const type = translate(drill.system ? 'drill.metadataSystemExercise' : 'drill.metadataCustomExercise')
  return presentRows([
    ['drill-id', translate('drill.metadataDrillId'), drill.id],
    ['exercise-type', translate('drill.metadataExerciseType'), type],
  ])
}

/** The drill's catalogue fields as they are, for the app's owners. */
export function drillTechnicalMetadataRows(drill: DrillRecord, translate: Translate): DrillMetadataRow[] {
  // Rows keep the order of this list. False and 0 are shown as 'false' and '0', so the yes-or-no
  // fields disappear only when they are null or undefined. Secondary muscles may be missing
  // altogether, but search aliases, equipment details and muscle groups must be arrays, or
  // building the rows throws.
  return presentRows([
    ['group-id', translate('drill.metadataGroupId'), drill.groupId],
    ['catalog-key', translate('drill.metadataKey'), drill.key],
    ['category-id', translate('drill.metadataCategoryId'), drill.categoryId],
    ['unit-id', translate('drill.metadataUnitId'), drill.unitId],
    ['variant-family-id', translate('drill.metadataVariantFamilyId'), drill.variantFamilyId],
    ['replacement-family', translate('drill.metadataReplacementFamily'), drill.replacementFamilyKey],
    ['movement-key', translate('drill.metadataMovementKey'), drill.movementPattern],
    ['grouped-name-no', translate('drill.metadataGroupedNameNo'), drill.groupedDisplayNameNo],
    ['grouped-name-en', translate('drill.metadataGroupedNameEn'), drill.groupedDisplayNameEn],
    ['base-name-no', translate('drill.metadataBaseNameNo'), drill.baseLabelNo],
    ['base-name-en', translate('drill.metadataBaseNameEn'), drill.baseLabelEn],
    ['search-aliases', translate('drill.metadataSearchAliases'), joined(drill.searchAliases)],
    ['machine', translate('drill.metadataMachine'), drill.machine],
    ['calisthenics', translate('drill.metadataCalisthenics'), drill.calisthenics],
    ['selector-variant-only', translate('drill.metadataSelectorVariantOnly'), drill.selectorVariantOnly],
    ['target', translate('drill.metadataTarget'), drill.target],
    ['body-part', translate('drill.metadataBodyPart'), drill.bodyPart],
    ['secondary-muscles', translate('drill.metadataSecondaryMuscles'), joined(drill.secondaryMuscles ?? [])],
    ['default-equipment-count', translate('drill.equipmentCountLabel'), drill.defaultEquipmentCount],
    ['load-modifier', translate('drill.loadTypeLabel'), drill.loadModifier],
    ['percent-own-weight', translate('drill.bodyweight'), drill.percentOwnWeight],
    ['onboarding-priority', translate('drill.metadataOnboardingPriority'), drill.onboardingPriority],
    ['exercise-db-id', translate('drill.metadataExerciseDbId'), drill.exerciseDbId],
    ['exercise-db-name', translate('drill.metadataExerciseDbName'), drill.exerciseDbName],
    [
      'equipment-keys',
      translate('drill.metadataEquipment'),
      joined(drill.equipmentDetails.map(({ equipmentKey, role }) => `${equipmentKey} (${role})`)),
    ],
    ['equipment-visual-key', translate('drill.metadataEquipmentVisualKey'), drill.equipmentVisualKey],
    ['thumbnail-source', translate('drill.metadataThumbnailSource'), drill.thumbnailVisualSource],
    ['selector-modality-key', translate('drill.metadataSelectorModalityKey'), drill.selectorModalityKey],
    ['weight-display-mode-key', translate('drill.metadataWeightDisplayModeKey'), drill.weightDisplayMode],
    ['one-rm-tier-key', translate('drill.metadataOneRmReliabilityKey'), drill.oneRmReliabilityTier],
    ['rest-profile-key', translate('drill.metadataRestProfileKey'), drill.restProfileKey],
    ['warmup-profile-key', translate('drill.metadataWarmupProfileKey'), drill.warmupProfileKey],
    ['time-profile-key', translate('drill.metadataTimeProfileKey'), drill.timeEstimateProfile?.key],
    ['estimated-time', translate('drill.suggestionBasisTime'), estimatedTimeText(drill, translate)],
    ['exercise-image-key', translate('drill.metadataExerciseImageKey'), drill.exerciseImg],
    ['exercise-image-female-key', translate('drill.metadataExerciseImageFemaleKey'), drill.exerciseImgFemale],
    ['still-image-path', translate('drill.metadataStillImagePath'), drill.exerciseStillImagePath],
    ['equipment-image-path', translate('drill.metadataEquipmentImagePath'), drill.equipmentImagePath],
    [
      'equipment-image-female-path',
      translate('drill.metadataEquipmentImageFemalePath'),
      drill.equipmentImagePathFemale,
    ],
    ['legacy-image', translate('drill.metadataLegacyImage'), drill.image],
    ['frame-duration', translate('drill.metadataFrameDuration'), drill.animationFrameDurationMs],
    ['muscle-keys', translate('drill.metadataMuscleKeys'), joined(drill.muscleGroups.map(muscleText))],
  ])
}
