/*
 * Holds the checks that stand between a draft and a save. Each returns the first failure it finds
 * or null, and `??` chains them, so the order of a chain decides which message is seen when
 * several things are wrong. The equipment step runs a short chain for its own fields, while
 * `checkSave` goes through the whole draft, because the user may have gone back and changed an
 * earlier answer.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { cleanVariantLabel } from '@/domain/naming/variant-names'
import { type DrillEditorDraft, hasMainEquipment, typedShareOf } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { workingMuscles } from '../muscles/muscle-distribution'
import { lacksCustomName } from '../rules/custom-equipment'
import { newDrillCategory, requiresEquipment } from '../rules/draft-category'
import { defaultShareOf, modelDrillOf } from '../rules/equipment-keys'
import { lacksRequiredVisual } from '../rules/equipment-options'
import { type CheckFailure, failures } from './editor-messages'

/**
 * Both ends are allowed: 10 and 100 pass, 9 and 101 fail.
 */
const shareRange = { minimum: 10, maximum: 100 }

/**
 * An empty share passes only if the equipment has no default share. A typed one must lie in the
 * range, unless it equals the model's own value: 5 is refused without a model but accepted when
 * the model stores 5.
 */
export function checkShare(draft: DrillEditorDraft, model: DrillRecord | null = null): CheckFailure | null {
  // Null means no share. The test for null below keeps a draft without a share from matching a
  // model that has none, so that case still goes through the rule on defaults.
  const share = typedShareOf(draft)
  // The head alone is less than anybody may type.
  if (share !== null && share === model?.percentOwnWeight) return null
  const passes =
    share === null ? defaultShareOf(draft) === null : share >= shareRange.minimum && share <= shareRange.maximum
  return passes ? null : failures.badShare
}

function checkMainEquipment(draft: DrillEditorDraft, setting: EditorSetting): CheckFailure | null {
  return requiresEquipment(draft, setting) && !hasMainEquipment(draft) ? failures.noEquipment : null
}

/**
 * The key is passed in because the callers differ: the step uses the key in the draft, and a save
 * uses the key that will really be stored.
 */
function checkCustomEquipment(draft: DrillEditorDraft, key: string | null): CheckFailure | null {
  if (draft.customEquipmentEnabled && !key) return failures.noEquipment
  return lacksCustomName(draft) ? failures.noCustomName : null
}

function checkVisual(draft: DrillEditorDraft, setting: EditorSetting): CheckFailure | null {
  return lacksRequiredVisual(draft, setting) ? failures.noVisual : null
}

export function checkEquipmentStep(draft: DrillEditorDraft, setting: EditorSetting): CheckFailure | null {
  return (
    checkMainEquipment(draft, setting) ??
    checkCustomEquipment(draft, draft.localEquipmentKey) ??
    checkVisual(draft, setting) ??
    checkShare(draft)
  )
}

/**
 * Also used when the payload is built, so that the key which was checked and the key which is
 * saved cannot drift apart.
 */
export function savedPrimaryKey(draft: DrillEditorDraft, setting: EditorSetting): string | null {
  return requiresEquipment(draft, setting) ? draft.localEquipmentKey : null
}

/** The first objection to a save. An edit meets none: every field that could be wrong is locked and saved as stored. */
export function checkSave(draft: DrillEditorDraft, setting: EditorSetting): CheckFailure | null {
  if (setting.kind === 'edit') return null
  if (!draft.createWizardBucket) return failures.noBucket
  if (!draft.createWizardNewExerciseStarted) return failures.notStarted
  // A variant is named by its own name and a new group by its description. The cleaned label is
  // tested, so text that cleaning reduces to nothing counts as missing.
  if (!cleanVariantLabel(setting.kind === 'existing_group' ? draft.localExerciseName : draft.localDesc))
    return failures.noName
  if (!newDrillCategory(draft, setting)) return failures.noCategory
  if (!draft.createUnitId) return failures.noTracking
  // Cardio may be saved without muscles. The result is worked out here but reported last, after
  // the equipment and share objections.
  const lacksMuscles = draft.createWizardBucket !== 'cardio' && workingMuscles(draft, setting).length === 0
  return (
    checkMainEquipment(draft, setting) ??
    checkVisual(draft, setting) ??
    checkCustomEquipment(draft, savedPrimaryKey(draft, setting)) ??
    checkShare(draft, modelDrillOf(draft, setting)) ??
    (lacksMuscles ? failures.noMuscles : null)
  )
}
