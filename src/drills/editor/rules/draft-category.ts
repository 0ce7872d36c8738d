/*
 * Works out which category a drill falls under and, from that, whether it must have equipment and
 * whether its equipment may be edited. For a drill being created, the category of the chosen group
 * comes first, then the wizard's bucket, and in the strength bucket the chosen muscles. The
 * equipment rules at the end build on those answers, so changing how a category is found also
 * changes which equipment choices appear. Nothing is stored here: each answer is worked out anew
 * from the draft and the setting.
 */
import { isPresent } from '@/domain/basics/lists'
import {
  coreCategoryId,
  fullBodyCategoryId,
  isStrengthCategory,
  lowerBodyCategoryId,
  upperBodyCategoryId,
} from '@/domain/catalog/drill-categories'
import type { DrillCategory } from '@/drills/flow/drill-categories'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { type CreateBucket, categoryIdsByBucket } from '../wizard-steps'

/**
 * The three lists share no id, so a muscle counts towards one area.
 */
const upperBodyMuscleIds = [1, 2, 3, 4, 5, 12, 13, 16, 17]
const lowerBodyMuscleIds = [8, 9, 10, 11, 14, 15, 19]
const coreMuscleIds = [6, 7, 18]

/** The core decides only when nothing else works. */
export function categoryFromMuscles(primaryId: number | null, secondaryIds: readonly number[]): number | null {
  // Primary and secondary muscles weigh the same: primary 1 with secondary 8 gives full body, and
  // so does the reverse.
  const works = (ids: number[]) => ids.some((id) => id === primaryId || secondaryIds.includes(id))
  if (works(lowerBodyMuscleIds)) return works(upperBodyMuscleIds) ? fullBodyCategoryId : lowerBodyCategoryId
  if (works(upperBodyMuscleIds)) return upperBodyCategoryId
  return works(coreMuscleIds) ? coreCategoryId : null
}

export function categoriesOfBucket(bucket: CreateBucket | null, setting: EditorSetting): DrillCategory[] {
  // The order of the bucket's ids is kept, because callers take the first category as the bucket's
  // default.
  return bucket ? categoryIdsByBucket[bucket].map(setting.categoryById).filter(isPresent) : []
}

export function newDrillCategory(draft: DrillEditorDraft, setting: EditorSetting): DrillCategory | null {
  const groupCategoryId = setting.groupById(draft.localGroupId)?.categoryId
  if (groupCategoryId) return setting.categoryById(groupCategoryId)
  if (draft.createWizardBucket !== 'strength') return categoriesOfBucket(draft.createWizardBucket, setting)[0] ?? null
  // Until the new exercise is started, a strength draft without a group has no category.
  if (!draft.createWizardNewExerciseStarted) return null
  return setting.categoryById(categoryFromMuscles(draft.createPrimaryMuscleId, draft.createSecondaryMuscleIds))
}

/** The category of what the editing surface shows. The wizard has no use for it: the host's is the one used last time. */
export function surfaceCategoryId(draft: DrillEditorDraft, setting: EditorSetting): number | undefined {
  if (setting.kind === 'existing_group') return newDrillCategory(draft, setting)?.id
  return setting.drill?.categoryId || setting.hostCategory?.id
}

export function requiresEquipment(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  if (setting.kind === 'edit') return false
  // The bucket is checked as well, since a strength draft has no category before its muscles are
  // chosen.
  return draft.createWizardBucket === 'strength' || isStrengthCategory(newDrillCategory(draft, setting)?.id)
}

export function canEditEquipment(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  return setting.policy.showEditorSurface && isStrengthCategory(surfaceCategoryId(draft, setting))
}

export function usesPlyoPreset(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  return draft.createWizardBucket === 'plyometrics' && setting.plyoPresets.length > 0
}
