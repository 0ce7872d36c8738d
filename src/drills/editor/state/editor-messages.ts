/*
 * Lists the objections a check can raise, ties each to the place in the form where it is shown,
 * and decides when it may disappear. The checks return entries of `failures` themselves, so a
 * failure is one shared constant that carries its slot and translation key. The slot then selects
 * the draft fields to compare before and after a change. A new failure therefore needs an entry
 * here, and a new slot also needs its list of fields.
 */
import { type DrillEditorDraft, isBodyweightChoice } from '../editor-draft'

export const messageSlots = [
  'type',
  'name',
  'category',
  'movement',
  'tracking',
  'equipment',
  'share',
  'muscles',
] as const
export type MessageSlot = (typeof messageSlots)[number]

/** All that a check can object to, and the slot in which it is said. */
export const failures = {
  noBucket: { slot: 'type', key: 'drill.createWizardTypeError' },
  notStarted: { slot: 'type', key: 'drill.createSelectionError' },
  noSearchChoice: { slot: 'type', key: 'drill.createSearchChoiceError' },
  shortName: { slot: 'name', key: 'drill.createNameSearchMinLength' },
  noName: { slot: 'name', key: 'drill.exerciseNameError' },
  noCategory: { slot: 'category', key: 'drill.categoryError' },
  noMovement: { slot: 'movement', key: 'drill.createWizardMovementError' },
  noPlyoPreset: { slot: 'movement', key: 'drill.createWizardPlyoPresetError' },
  noTracking: { slot: 'tracking', key: 'drill.createWizardTrackingError' },
  noEquipmentGroup: { slot: 'equipment', key: 'drill.createWizardEquipmentGroupError' },
  noEquipment: { slot: 'equipment', key: 'drill.equipmentError' },
  noCustomName: { slot: 'equipment', key: 'drill.customDrillEquipmentError' },
  noVisual: { slot: 'equipment', key: 'drill.equipmentVisualPickerError' },
  badShare: { slot: 'share', key: 'drill.percentError' },
  noMuscles: { slot: 'muscles', key: 'drill.primaryMuscleError' },
} as const satisfies Record<string, { slot: MessageSlot; key: string }>

/**
 * The union of the entries above, so a check can return nothing that lacks a slot and a key.
 */
export type CheckFailure = (typeof failures)[keyof typeof failures]

/**
 * Shared by the equipment and share slots, because another choice of equipment can make a typed
 * share acceptable or needless.
 */
const mainEquipmentOf = (draft: DrillEditorDraft) => [
  draft.localEquipmentKey,
  draft.equipType,
  draft.createEquipmentGroupKey,
  draft.customEquipmentEnabled,
  isBodyweightChoice(draft),
]

/** What each slot's message is about. */
const subjects: Readonly<Record<MessageSlot, (draft: DrillEditorDraft) => unknown[]>> = {
  // Values are compared by identity. Replacing the search choice with a new object of equal
  // content counts as a change and clears the message.
  type: (draft) => [draft.createGroupSearchQuery, draft.createWizardBucket, draft.selectedCreateSearchChoice],
  name: (draft) => [draft.localDesc, draft.localExerciseName, draft.createGroupSearchQuery],
  category: (draft) => [draft.localMuscleScores, draft.localGroupId],
  movement: (draft) => [draft.localMovementPattern, draft.createMovementChoice, draft.selectedCreatePlyoPresetKey],
  tracking: (draft) => [draft.createUnitId],
  // The label is trimmed, so typing a mere space into an empty name leaves the message standing.
  equipment: (draft) => [...mainEquipmentOf(draft), draft.localEquipmentVisualKey, draft.customEquipmentLabel.trim()],
  share: mainEquipmentOf,
  muscles: (draft) => [draft.localMuscleScores],
}

/** A message goes as soon as what it was about has changed. */
export function isAnswered({ slot }: CheckFailure, before: DrillEditorDraft, after: DrillEditorDraft): boolean {
  const earlier = subjects[slot](before)
  // Both lists come from the same function and so have the same length and order, which makes
  // comparing by index sound. One differing value is enough.
  return subjects[slot](after).some((value, index) => value !== earlier[index])
}
