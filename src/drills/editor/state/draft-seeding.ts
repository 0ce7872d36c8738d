/*
 * Creates the draft that editing starts from: from a stored drill, from a group that gets a new
 * variant, from a bucket of the wizard, or from the point where a new exercise is begun. Each
 * begins with the empty draft or clears what no longer applies, then fills in names, equipment and
 * muscle scores. For variants and new exercises the muscle roles are derived last, once the scores
 * are in place.
 */
import { distinct } from '@/domain/basics/lists'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { listAttachmentKeys, listRequiredSupportKeys, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { drillGroupLabel } from '@/domain/naming/drill-labels'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { type DrillEditorDraft, type EquipType, emptyDraft, noEquipment } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { scoresFromShares } from '../muscles/muscle-distribution'
import { deriveMuscleRoles } from '../muscles/muscle-edits'
import { defaultBaseLabels, defaultVariantLabels, drillQualifier, pickName } from '../naming/drill-names'
import { categoriesOfBucket } from '../rules/draft-category'
import { withPrimaryKey } from '../rules/equipment-choices'
import { bodyweightShare } from '../rules/equipment-keys'
import { bucketOfCategory, type CreateBucket } from '../wizard-steps'

/**
 * A share of zero counts as none, so callers can fall back to a default with `??`.
 */
const storedShareOf = ({ percentOwnWeight }: DrillRecord) =>
  isPositiveNumber(percentOwnWeight) ? percentOwnWeight : null

function storedEquipType(drill: DrillRecord): EquipType {
  // A drill marked as both calisthenics and machine counts as calisthenics.
  if (drill.calisthenics) return 'calisthenics'
  return drill.machine ? 'machine' : 'free'
}

/**
 * The equipment is copied field by field instead of being chosen anew, so stored values aren't
 * replaced by defaults: a drill without a share gets an empty field. The bucket comes from the
 * host's category, not from the drill's own.
 */
export function seedFromDrill(drill: DrillRecord, setting: EditorSetting): DrillEditorDraft {
  return {
    ...emptyDraft,
    localExerciseName: drill.baseLabelNo || drill.baseLabelEn || drill.desc,
    localDesc: drillQualifier(drill),
    localGroupId: drill.groupId || null,
    equipType: storedEquipType(drill),
    localEquipmentKey: primaryEquipmentKey(drill),
    localEquipmentVisualKey: drill.equipmentVisualKey,
    localRequiredSupportEquipmentKeys: listRequiredSupportKeys(drill),
    localAttachmentEquipmentKeys: listAttachmentKeys(drill),
    customEquipmentEnabled: drill.customEquipment !== null,
    customEquipmentLabel: drill.customEquipment?.label ?? '',
    localPercent: storedShareOf(drill) ?? '',
    localMovementPattern: drill.movementPattern,
    localMuscleScores: scoresFromShares(drill.muscleGroups, setting),
    createWizardBucket: bucketOfCategory(setting.hostCategory?.id),
  }
}

function withSeedEquipment(draft: DrillEditorDraft, seed: DrillRecord): DrillEditorDraft {
  const key = primaryEquipmentKey(seed)
  // The main key is taken out of the extras, because a key has one role.
  const others = (keys: string[]) => distinct(keys).filter((other) => other !== key)
  const localRequiredSupportEquipmentKeys = others(listRequiredSupportKeys(seed))
  if (key) {
    // This must come first, as it switches custom equipment off and fills in the default share.
    // The seed's own values then go on top: a stored share of 40 replaces the default, while a
    // stored zero leaves it.
    const equipped = withPrimaryKey(draft, key)
    return {
      ...equipped,
      customEquipmentEnabled: seed.customEquipment !== null,
      customEquipmentLabel: seed.customEquipment?.label ?? '',
      localRequiredSupportEquipmentKeys,
      localAttachmentEquipmentKeys: others(listAttachmentKeys(seed)),
      localPercent: storedShareOf(seed) ?? equipped.localPercent,
    }
  }
  // A seed with neither equipment nor calisthenics has nothing to hand on, so the variant starts
  // with its equipment unset.
  if (!seed.calisthenics) return draft
  return {
    ...draft,
    equipType: 'calisthenics',
    localPercent: storedShareOf(seed) ?? bodyweightShare,
    localRequiredSupportEquipmentKeys,
  }
}

/** The drill to start from: the one that was chosen, unless it is hidden, else the plainest of the group. */
function seedDrillOf(group: DrillGroupRecord, seedDrillId: number | null, setting: EditorSetting): DrillRecord | null {
  // Hidden drills are removed before the search, which is why a hidden choice falls through to
  // another member. A group without visible drills gives null.
  const members = setting.visibleDrills().filter(({ groupId }) => groupId === group.id)
  return (
    members.find(({ id }) => id === seedDrillId) ??
    members.find(({ nameModifiers }) => nameModifiers.length === 0) ??
    members[0] ??
    null
  )
}

export function seedFromGroup(
  group: DrillGroupRecord,
  seedDrillId: number | null,
  setting: EditorSetting,
): DrillEditorDraft {
  const { language } = setting
  const seed = seedDrillOf(group, seedDrillId, setting)
  const category = setting.categoryById(group.categoryId)
  const pattern = isMovementPattern(group.movementPattern) ? group.movementPattern : null
  // A group without a known pattern is taken as the composite movement, so the choice is already
  // made. Its own muscles win over those of its category, which serve only when the group has
  // none.
  const draft: DrillEditorDraft = {
    ...emptyDraft,
    createSeedDrillId: seed?.id ?? null,
    localGroupId: group.id,
    createWizardBucket: bucketOfCategory(group.categoryId),
    createWizardNewExerciseStarted: true,
    confirmedCreateGroupLabel: drillGroupLabel(group, language),
    localExerciseName: pickName(defaultBaseLabels(group), language),
    localDesc: pickName(defaultVariantLabels(group), language),
    localMovementPattern: pattern,
    createMovementChoice: pattern ?? 'other',
    localMuscleScores: scoresFromShares(
      group.defaultMuscleGroups.length > 0 ? group.defaultMuscleGroups : category?.muscleGroups,
      setting,
    ),
  }
  return deriveMuscleRoles(seed ? withSeedEquipment(draft, seed) : draft, setting)
}

function bucketScores(bucket: CreateBucket | null, setting: EditorSetting) {
  // The first category of the bucket supplies the starting muscles.
  return scoresFromShares(categoriesOfBucket(bucket, setting)[0]?.muscleGroups, setting)
}

export function seedFromBucket(bucket: CreateBucket, setting: EditorSetting): DrillEditorDraft {
  return { ...emptyDraft, createWizardBucket: bucket, localMuscleScores: bucketScores(bucket, setting) }
}

export function startNewExercise(draft: DrillEditorDraft, setting: EditorSetting, name: string): DrillEditorDraft {
  // The name given fills both the confirmed label and the description. Group and seed must be
  // cleared: a group id left behind would make its category win over the chosen muscles, and
  // `noEquipment` has to follow the draft to undo earlier choices.
  const started: DrillEditorDraft = {
    ...draft,
    ...noEquipment,
    createWizardNewExerciseStarted: true,
    createUnitId: null,
    createSeedDrillId: null,
    localGroupId: null,
    confirmedCreateGroupLabel: name,
    localDesc: name,
    localMuscleScores: bucketScores(draft.createWizardBucket, setting),
  }
  return deriveMuscleRoles(started, setting)
}
