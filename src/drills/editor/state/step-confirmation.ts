/*
 * Decides what happens when the user confirms a step of the wizard. Each handler gets the draft,
 * the setting and the search matches, and returns an outcome: a failure, the next step, a save or
 * an existing group to open. It may add a changed draft, which the caller has to put in place
 * before acting on the rest. Strength runs through equipment group, movement, equipment, details
 * and tracking; plyometrics and the remaining bucket go to tracking, then details, and to
 * equipment if it is required.
 */
import { cleanVariantLabel } from '@/domain/naming/variant-names'
import { isUnitId } from '@/domain/units/tracking-types'
import { equipmentVisualsOf } from '@/services/catalog/presentation/equipment-visuals'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { chosenPlyoPreset, offeredMuscleIds } from '../muscles/muscle-distribution'
import { applyMovementTemplate, applyPlyoPreset, deriveMuscleRoles, scoreOf } from '../muscles/muscle-edits'
import { type ExerciseGroupMatch, minSearchLength } from '../naming/group-search'
import { newDrillCategory, requiresEquipment, usesPlyoPreset } from '../rules/draft-category'
import { withSuggestedVisual } from '../rules/equipment-choices'
import { isEquipmentGroupOffered } from '../rules/equipment-options'
import type { FooterActionId, WizardStep } from '../wizard-steps'
import { startNewExercise } from './draft-seeding'
import { type CheckFailure, failures } from './editor-messages'
import { checkEquipmentStep } from './save-checks'

/** What a confirmation leads to, with the draft when it changed that. */
type Confirmation = { draft?: DrillEditorDraft } & (
  | { failure: CheckFailure }
  | { next: WizardStep | 'save' }
  | { groupId: number }
)

/**
 * Handlers return the changed draft and do not store it, so a handler must not count on the editor
 * already showing its changes.
 */
type Confirm = (draft: DrillEditorDraft, setting: EditorSetting, matches: readonly ExerciseGroupMatch[]) => Confirmation

const isStrength = (draft: DrillEditorDraft) => draft.createWizardBucket === 'strength'

/**
 * Expects a chosen bucket and a long enough query, both of which `confirmSearch` has checked.
 */
function registerNewExercise(typed: DrillEditorDraft, setting: EditorSetting): Confirmation {
  const name = typed.createGroupSearchQuery.trim()
  // Nothing but brackets would be stored as no name at all.
  if (!cleanVariantLabel(name)) return { failure: failures.noName }
  // From here on the started draft goes with each outcome, including the failure below, so the new
  // exercise stays begun.
  const draft = startNewExercise(typed, setting, name)
  if (isStrength(draft)) return { draft, next: 'equipment_group' }
  if (draft.createWizardBucket === 'plyometrics')
    return { draft, next: usesPlyoPreset(draft, setting) ? 'plyo_preset' : 'tracking' }
  // For the bucket that is neither strength nor plyometrics, the category supplies the unit. It is
  // filled in before the tracking step opens, and any movement pattern is dropped.
  const unitId = newDrillCategory(draft, setting)?.unitId
  if (!isUnitId(unitId)) return { draft, failure: failures.noTracking }
  return { draft: { ...draft, createUnitId: unitId, localMovementPattern: null }, next: 'tracking' }
}

const confirmSearch: Confirm = (draft, setting, matches) => {
  const choice = draft.selectedCreateSearchChoice
  if (!draft.createWizardBucket) return { failure: failures.noBucket }
  if (draft.createGroupSearchQuery.trim().length < minSearchLength) return { failure: failures.shortName }
  // An explicit "none" registers the typed name even when there are matches.
  if (matches.length === 0 || choice?.kind === 'none') return registerNewExercise(draft, setting)
  // The choice may come from an earlier query, so its group must still be among the matches. If it
  // is not, it is cleared and the user has to choose again.
  if (choice && matches.some(({ drill }) => drill.groupId === choice.groupId)) return { groupId: choice.groupId }
  return { draft: { ...draft, selectedCreateSearchChoice: null }, failure: failures.noSearchChoice }
}

const confirmMovement: Confirm = (draft, setting) => {
  const choice = draft.createMovementChoice
  if (!choice) return { failure: failures.noMovement }
  // "other" is a real answer but has no pattern. `createMovementChoice` keeps it, while the stored
  // pattern becomes null, so null there does not by itself mean unanswered.
  const moved = { ...draft, localMovementPattern: choice === 'other' ? null : choice }
  // A picture is suggested only where the equipment has pictures. This uses the moved draft, so
  // that the suggestion can take the new pattern into account.
  const pictured = equipmentVisualsOf(moved.localEquipmentKey).length > 0 ? withSuggestedVisual(moved) : moved
  return { draft: applyMovementTemplate(pictured, setting), next: isStrength(draft) ? 'equipment' : 'details' }
}

const confirmPlyoPreset: Confirm = (draft, setting) => {
  // The preset is looked up again for the current draft, so a key that no longer leads to one
  // fails here although the button was on.
  const preset = chosenPlyoPreset(draft, setting)
  return preset
    ? { draft: applyPlyoPreset(draft, setting, preset), next: 'tracking' }
    : { failure: failures.noPlyoPreset }
}

const confirmDetails: Confirm = (draft, setting) => {
  // Outside strength, details change nothing in the draft and lead straight on. A missing muscle
  // is then caught by `checkSave`, which excuses cardio.
  if (!isStrength(draft)) return { next: requiresEquipment(draft, setting) ? 'equipment' : 'save' }
  // Only muscles on offer count: a score left on a muscle that is no longer offered does not
  // satisfy the step. Roles are derived after this, when at least one score is above zero.
  if (!offeredMuscleIds(draft, setting).some((id) => scoreOf(draft, id) > 0)) return { failure: failures.noMuscles }
  return { draft: deriveMuscleRoles(draft, setting), next: 'tracking' }
}

const confirmEquipment: Confirm = (draft, setting) => {
  const failure = checkEquipmentStep(draft, setting)
  return failure ? { failure } : { next: isStrength(draft) ? 'details' : 'save' }
}

/**
 * Keyed by action id, so a new id does not compile until it has a handler. The bucket step has no
 * check of its own; the search step after it refuses a missing bucket.
 */
export const confirmations: Readonly<Record<FooterActionId, Confirm>> = {
  'confirm-bucket-selection': () => ({ next: 'search' }),
  'confirm-search': confirmSearch,
  'confirm-equipment-group': (draft, setting) =>
    isEquipmentGroupOffered(draft, setting) ? { next: 'movement' } : { failure: failures.noEquipmentGroup },
  'confirm-movement': confirmMovement,
  'confirm-plyo-preset': confirmPlyoPreset,
  'confirm-tracking': (draft) =>
    draft.createUnitId ? { next: isStrength(draft) ? 'save' : 'details' } : { failure: failures.noTracking },
  'confirm-details': confirmDetails,
  'confirm-equipment': confirmEquipment,
  'confirm-editor': () => ({ next: 'save' }),
}
