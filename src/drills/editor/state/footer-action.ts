/*
 * Works out what the main button at the foot of the editor says and whether it can be pressed. The
 * action id stands for the step on show, and the answer is computed from the draft alone, without
 * changing it. The kinds follow where `confirmations` leads: strength ends on tracking, while the
 * other buckets end on details or equipment. An enabled button is no promise of success, since
 * confirming runs its own checks and can still raise a failure.
 */
import { isOneOf } from '@/domain/basics/unknown-values'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { type DrillEditorDraft, isBodyweightChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { type ExerciseGroupMatch, minSearchLength } from '../naming/group-search'
import { lacksCustomName } from '../rules/custom-equipment'
import { requiresEquipment } from '../rules/draft-category'
import { isEquipmentGroupOffered, lacksRequiredVisual, wizardPrimaryKeys } from '../rules/equipment-options'
import type { FooterActionId } from '../wizard-steps'

export interface FooterAction {
  /** "register" takes the typed name as a new exercise. */
  kind: 'next' | 'register' | 'save'
  /**
   * Governs the button only. The handlers behind it do not read this value.
   */
  enabled: boolean
}

/** It says where the drill will go. */
export function saveLabelKey(kind: EditorSetting['kind'], route: TrainingRouteContext) {
  if (kind === 'edit') return 'common.save'
  if (kind === 'existing_group') return route.dayId ? 'drill.addVariantToWorkout' : 'drill.saveVariant'
  // Any one of these means that some screen is waiting for the drill. With none of them, the label
  // speaks of favourites instead.
  const isAwaited = route.dayId || route.programId || route.freeSession || route.templateEditor || route.programWizard
  return isAwaited ? 'drill.saveAndSelect' : 'drill.saveAndSelectFavorite'
}

function searchAction(draft: DrillEditorDraft, matches: readonly ExerciseGroupMatch[]): FooterAction {
  const choice = draft.selectedCreateSearchChoice
  const isNamed = draft.createWizardBucket !== null && draft.createGroupSearchQuery.trim().length >= minSearchLength
  // Registering needs either no matches at all or an explicit "none" choice. With two matches and
  // no choice yet, the kind is "next" and the button stays off; with no matches, a bucket and a
  // long enough query, it is "register" and on.
  const registers = matches.length === 0 || choice?.kind === 'none'
  return { kind: registers ? 'register' : 'next', enabled: isNamed && (registers || choice !== null) }
}

function hasValidPrimaryChoice(draft: DrillEditorDraft, setting: EditorSetting): boolean {
  // Custom equipment is judged by its name alone here; the key behind it is looked at when the
  // step is confirmed.
  if (draft.customEquipmentEnabled) return !lacksCustomName(draft)
  // The key has to be among those offered for this draft now, so one left over from an earlier
  // group does not count.
  return isBodyweightChoice(draft) || isOneOf(wizardPrimaryKeys(draft, setting), draft.localEquipmentKey)
}

export function footerActionOf(
  id: FooterActionId,
  draft: DrillEditorDraft,
  setting: EditorSetting,
  matches: readonly ExerciseGroupMatch[],
): FooterAction {
  // Strength asks for equipment before details and tracking, whereas the other buckets ask for
  // tracking first. That is why the same step can save in one bucket and move on in another.
  const isStrength = draft.createWizardBucket === 'strength'
  switch (id) {
    case 'confirm-bucket-selection':
      return { kind: 'next', enabled: draft.createWizardBucket !== null }
    case 'confirm-search':
      return searchAction(draft, matches)
    case 'confirm-equipment-group':
      return { kind: 'next', enabled: isEquipmentGroupOffered(draft, setting) }
    case 'confirm-movement':
      return { kind: 'next', enabled: draft.createMovementChoice !== null }
    case 'confirm-plyo-preset':
      return { kind: 'next', enabled: draft.selectedCreatePlyoPresetKey !== null }
    case 'confirm-tracking':
      return { kind: isStrength ? 'save' : 'next', enabled: draft.createUnitId !== null }
    case 'confirm-details':
      // Left enabled even without muscles, so that a press can bring up the message that explains
      // what is missing.
      return { kind: requiresEquipment(draft, setting) ? 'next' : 'save', enabled: true }
    case 'confirm-equipment':
      return {
        kind: isStrength ? 'next' : 'save',
        enabled: hasValidPrimaryChoice(draft, setting) && !lacksRequiredVisual(draft, setting),
      }
    case 'confirm-editor':
      // The remaining checks for a save wait until the button is pressed.
      return { kind: 'save', enabled: !lacksCustomName(draft) }
  }
}
