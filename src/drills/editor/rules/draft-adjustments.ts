/*
 * Brings a changed draft back into agreement with itself. adjustDraft settles the main equipment
 * first, then what hangs on it, then the tracking unit and last the muscles; the order matters
 * because later steps read what earlier ones have set. Each step returns the draft it received or
 * a changed copy, so the result of one is the input of the next.
 */
import { isOneOf } from '@/domain/basics/unknown-values'
import { type DrillEditorDraft, hasMainEquipment, isBodyweightChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { offeredMuscleIds } from '../muscles/muscle-distribution'
import { deriveMuscleRoles } from '../muscles/muscle-edits'
import { canEditEquipment } from './draft-category'
import { withPicturedPrimaryKey, withPrimaryKey } from './equipment-choices'
import {
  equipmentGroupOf,
  equipTypeOf,
  fittingAttachmentKeys,
  fittingSupportKeys,
  modelDrillOf,
} from './equipment-keys'
import { isVisualOf, surfacePrimaryKeys, wizardCustomKey, wizardPrimaryKeys } from './equipment-options'
import { trackingUnitIds, variantUnitId } from './tracking-options'

/** Drops the support equipment and attachments that the main equipment does not go with. */
export function pruneExtraEquipment(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  // With no equipment catalogue to consult, a draft that has main equipment keeps its extras as
  // they are.
  if (!setting.equipment && hasMainEquipment(draft)) return draft
  const [support, attachments] = [fittingSupportKeys(draft, setting), fittingAttachmentKeys(draft, setting)]
  return {
    ...draft,
    localRequiredSupportEquipmentKeys: draft.localRequiredSupportEquipmentKeys.filter((key) => support.includes(key)),
    localAttachmentEquipmentKeys: draft.localAttachmentEquipmentKeys.filter((key) => attachments.includes(key)),
  }
}

function followPrimaryKey(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  const { localEquipmentKey: key, localEquipmentVisualKey: visualKey } = draft
  // A visual survives only if it belongs to the new key. When the key is null, spreading it adds
  // nothing, so the equipment type and group stay as they were.
  return {
    ...pruneExtraEquipment(draft, setting),
    localEquipmentVisualKey: isVisualOf(key, visualKey) ? visualKey : null,
    ...(key && { equipType: equipTypeOf(key), createEquipmentGroupKey: equipmentGroupOf(key) }),
  }
}

function fitToWizardOptions(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  // The bodyweight choice and a draft with a model drill are left alone, whatever the options are.
  if (isBodyweightChoice(draft) || modelDrillOf(draft, setting)) return draft
  const key = draft.localEquipmentKey
  const options = wizardPrimaryKeys(draft, setting)
  if (key && (options.includes(key) || key === wizardCustomKey(draft, setting))) return draft
  // The full wizard never picks for the lifter, so a key that no longer fits is cleared. Otherwise
  // the first option takes its place, and the key is cleared only when there are no options.
  const [first] = setting.policy.showFullCreateWizard ? [] : options
  if (first) return withPicturedPrimaryKey(draft, first)
  // The type goes too: a rig's, left without its key, would read as the bodyweight choice.
  return key ? { ...draft, localEquipmentKey: null, equipType: 'free' } : draft
}

function fitToSurfaceOptions(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  // Where equipment cannot be edited, everything that depends on it is emptied, so no hidden
  // choice is carried along.
  if (!canEditEquipment(draft, setting)) {
    return {
      ...draft,
      // The bodyweight choice would ask for a share, and here there is no field for one.
      equipType: draft.equipType === 'calisthenics' ? 'free' : draft.equipType,
      localEquipmentKey: null,
      localRequiredSupportEquipmentKeys: [],
      localAttachmentEquipmentKeys: [],
      localPercent: '',
    }
  }
  const options = surfacePrimaryKeys(draft, setting)
  // Bodyweight, custom equipment and a key among the options all count as settled. With no options
  // to choose from, even an unsettled draft stays unchanged.
  const isSettled =
    isBodyweightChoice(draft) || draft.customEquipmentEnabled || isOneOf(options, draft.localEquipmentKey)
  return isSettled || !options[0] ? draft : withPrimaryKey(draft, options[0])
}

function fitPrimaryKey(draft: DrillEditorDraft, setting: EditorSetting, isFresh: boolean): DrillEditorDraft {
  if (setting.kind === 'new_group') return fitToWizardOptions(draft, setting)
  // A variant starts on equipment of its group; after that the lifter may pick any.
  return fitToSurfaceOptions(isFresh ? fitToWizardOptions(draft, setting) : draft, setting)
}

/**
 * Two drafts with equal texts here need no new tracking unit. Outside strength only the bucket
 * counts, so a change of equipment there leaves the unit alone.
 */
function trackingInputsOf(draft: DrillEditorDraft): string {
  if (draft.createWizardBucket !== 'strength') return String(draft.createWizardBucket)
  return [
    draft.localEquipmentKey,
    draft.createMovementChoice,
    draft.localMovementPattern,
    isBodyweightChoice(draft),
  ].join()
}

function fitTrackingType(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  const unitIds = trackingUnitIds(draft, setting)
  // A unit that is still offered stays. If 7 is set and the list is 3 and 5, a strength draft with
  // both equipment and a movement choice gets 3, and other drafts get null.
  if (isOneOf(unitIds, draft.createUnitId)) return draft
  const canPreset = draft.createWizardBucket === 'strength' && hasMainEquipment(draft) && draft.createMovementChoice
  return { ...draft, createUnitId: (canPreset && unitIds[0]) || null }
}

function fitMuscleRoles(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  const offered = offeredMuscleIds(draft, setting)
  const primaryId = draft.createPrimaryMuscleId
  // A primary that is no longer offered makes all roles follow the scores again. Otherwise it
  // stays, even if another muscle now has a larger share, and only the secondaries are trimmed:
  // with primary 10 and 10 and 9 offered, the list 10, 9, 7 becomes 9.
  if (!isOneOf(offered, primaryId)) return deriveMuscleRoles(draft, setting)
  return {
    ...draft,
    createSecondaryMuscleIds: draft.createSecondaryMuscleIds.filter((id) => id !== primaryId && offered.includes(id)),
  }
}

/**
 * What follows from a change; every choice ends here. `before` is null for a draft that was just seeded or restored.
 * An edit needs none of it, since all that could follow is locked.
 */
export function adjustDraft(
  before: DrillEditorDraft | null,
  changed: DrillEditorDraft,
  setting: EditorSetting,
): DrillEditorDraft {
  if (setting.kind === 'edit') return changed
  let draft = fitPrimaryKey(changed, setting, before === null)
  // A fresh draft is compared with null, so whatever key it has sets the equipment type and group
  // and prunes the extras.
  if (draft.localEquipmentKey !== (before?.localEquipmentKey ?? null)) draft = followPrimaryKey(draft, setting)

  // A variant's unit is worked out again at each adjustment. In a new group it is refitted only
  // when its inputs changed, so unrelated edits keep the lifter's choice and a restored draft
  // keeps its unit. The comparison uses the draft after the equipment was fitted, so an automatic
  // switch of equipment counts as a change too.
  if (setting.kind === 'existing_group') draft = { ...draft, createUnitId: variantUnitId(draft, setting) }
  else if (before && trackingInputsOf(before) !== trackingInputsOf(draft)) draft = fitTrackingType(draft, setting)
  return fitMuscleRoles(draft, setting)
}
