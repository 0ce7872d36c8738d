import { distinct, isPresent } from '@/domain/basics/lists'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { GroupSource } from '../exercise-source'
import type { CatalogueSource } from '../source'
import type { LanguageTexts } from './language-texts'
import { muscleShares } from './muscle-records'
import { groupUnit } from './resolved-exercise'
import { entryOf, mapTable } from './source-tables'

export function groupRecord(
  source: CatalogueSource,
  group: GroupSource,
  languages: Readonly<Record<string, LanguageTexts>>,
): DrillGroupRecord {
  const category = entryOf(source.categories, group.category)
  const [lead] = group.exercises
  const [nameEn, nameNo] = group.name
  return {
    id: group.id,
    label: nameEn,
    defaultBaseLabelEn: nameEn,
    defaultBaseLabelNo: nameNo,
    defaultVariantLabelEn: null,
    defaultVariantLabelNo: null,
    categoryId: category.id,
    superCategoryId: category.superCategory.id,
    categorySort: Object.keys(source.categories).indexOf(group.category) + 1,
    categoryUnitId: category.unit,
    categoryMuscleGroups: Object.entries(category.muscles).map(([key, percentage]) => ({
      muscleGroupId: entryOf(source.muscles, key).id,
      percentage,
    })),
    movementPattern: group.pattern,
    finderBodyPositions: distinct(group.exercises.map((exercise) => exercise.position ?? group.position)),
    finderMotionSignature: group.motion,
    defaultUnitId: groupUnit(source, group),
    defaultMuscleGroups: muscleShares(source, group),
    replacementFamilyKey: group.family ?? group.key,
    variantPrimaryEquipmentKeys: distinct(group.exercises.map((exercise) => exercise.equipment).filter(isPresent)),
    image: group.key,
    imageFemale: null,
    starterPriority: 0,
    standardOrderByLevel: null,
    translations: mapTable(languages, (texts) => ({
      label: texts.familyName(group),
      desc: texts.familyDescription(group) ?? texts.coaching(lead).desc,
    })),
  }
}
