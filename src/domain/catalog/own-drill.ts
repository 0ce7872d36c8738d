import type { CustomDrillDraft } from '../api/drill-wire'
import { finiteOrNull, textOrNull } from '../basics/unknown-values'
import { weightReps } from '../units/unit-ids'
import { isConditioningCategory } from './drill-categories'
import { type DrillGroupRecord, normalizeDrillGroup } from './drill-group-record'
import type { DrillRecord } from './drill-record'
import { resolveDrillThumbnail } from './drill-thumbnail'
import type { EquipmentCatalog } from './equipment-catalog'
import { ownVariantFamilyId } from './equipment-meta'
import { normalizeDrill } from './normalize-drill'
import { ownDrillTimes } from './own-drill-times'

export function customDrillTargetGroupId(draft: CustomDrillDraft): number | null {
  return draft.groupTarget?.kind === 'existing_group' ? draft.groupTarget.groupId : (draft.clientGroupId ?? null)
}

export function baseEquipmentKey(draft: Pick<CustomDrillDraft, 'customEquipment' | 'equipmentDetails'>): string | null {
  return (
    draft.customEquipment?.baseEquipmentKey ??
    draft.equipmentDetails?.find((row) => row.role === 'primary')?.equipmentKey ??
    null
  )
}

/** The `updatedAt` of a drill that is as it was made: any edit is later, whenever the backend hears of the two. */
export const beforeAnyEdit = new Date(0).toISOString()

/** The drill that a draft makes, the same on the device and on the server. Throws on a bad stimulus factor. */
export function buildOwnDrill(
  id: number,
  draft: CustomDrillDraft,
  { drills, equipmentCatalog }: { drills: readonly DrillRecord[]; equipmentCatalog: EquipmentCatalog | null },
): DrillRecord {
  const label = draft.desc.trim()
  const groupId = customDrillTargetGroupId(draft)
  const equipmentKey = baseEquipmentKey(draft)
  const visual = equipmentCatalog?.equipmentVisualMetaByKey?.[draft.equipmentVisualKey ?? '']
  const drill = normalizeDrill({
    ...draft,
    id,
    key: `user_${id}`,
    label,
    desc: label,
    shortdesc: label,
    groupId,
    selectorVariantOnly: false,
    variantFamilyId: ownVariantFamilyId(id, equipmentKey, equipmentCatalog),
    unitId: draft.unitId ?? weightReps,
    percentOwnWeight: finiteOrNull(draft.percentOwnWeight),
    image: isConditioningCategory(draft.categoryId) ? null : draft.image,
    ...resolveDrillThumbnail({ catalogDrills: drills, groupId, equipmentKey }),
    equipmentImagePath: visual?.imagePath,
    equipmentImagePathFemale: visual?.imagePathFemale,
    commonnessLevel: 'custom',
    system: false,
    updatedAt: beforeAnyEdit,
    muscleGroups: draft.muscleGroups?.map(({ muscleGroupId, percentage, stimulusFactor }, index) => ({
      id: index + 1,
      muscleGroupId,
      percentage,
      stimulusFactor,
    })),
  })
  return { ...drill, timeEstimateProfile: ownDrillTimes(drill) }
}

/** The new group of an own drill. It moves as its drill does; from its neighbours it learns only about the category. */
export function buildOwnDrillGroup(
  draft: CustomDrillDraft,
  drill: DrillRecord,
  groups: readonly DrillGroupRecord[],
): DrillGroupRecord {
  const neighbour = groups.find((group) => group.categoryId === drill.categoryId)
  const chosenLabel = draft.groupTarget?.kind === 'new_group' ? textOrNull(draft.groupTarget.label) : null
  return normalizeDrillGroup({
    id: drill.groupId,
    label: chosenLabel ?? drill.label,
    defaultBaseLabelEn: drill.baseLabelEn,
    defaultBaseLabelNo: drill.baseLabelNo,
    categoryId: drill.categoryId,
    superCategoryId: neighbour?.superCategoryId,
    categorySort: neighbour?.categorySort,
    categoryUnitId: neighbour?.categoryUnitId ?? drill.unitId,
    categoryMuscleGroups: neighbour?.categoryMuscleGroups,
    movementPattern: drill.movementPattern,
    defaultUnitId: drill.unitId,
    defaultMuscleGroups: draft.muscleGroups,
  })
}
