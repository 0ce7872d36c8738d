/*
 * Sorts movements into families, each within one category, and tells whether a movement belongs to
 * a given family. The table is written by family, but questions come from the side of the drill,
 * so on load it is turned round into a map from category to signature to family id. Lookups then
 * go through that map alone. The category is part of the key because the same signature can mean
 * another family elsewhere: "push_away" is a press for the upper body and belongs to
 * "core_roll_press" for the core.
 */
import {
  conditioningCategoryId,
  coreCategoryId,
  fullBodyCategoryId,
  lowerBodyCategoryId,
  upperBodyCategoryId,
} from '@/domain/catalog/drill-categories'
import type { MotionSignature } from '@/domain/catalog/movement-vocabulary'
import type { MessageKey } from '@/locales/message-types'

export interface MotionFamily {
  /**
   * Must be unique in the whole table: it is all that the lookup keeps of a family, and what a
   * caller's id is compared with.
   */
  id: string
  categoryId: number
  textKey: MessageKey
  /**
   * Within one category a signature may stand in one family only. The order has no effect on the
   * lookup.
   */
  signatures: readonly MotionSignature[]
}

/** Four families to a category, so that one question can offer them all. A signature may stand in two categories. */
export const motionFamilies: readonly MotionFamily[] = [
  {
    id: 'upper_press',
    categoryId: upperBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionUpperPress',
    signatures: ['push_away', 'push_overhead', 'arms_open_close', 'body_push_away', 'press_machine_forward'],
  },
  {
    id: 'upper_pull',
    categoryId: upperBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionUpperPull',
    signatures: [
      'pull_toward',
      'pull_down_or_body_up',
      'arms_open_back',
      'body_pull_palms_toward',
      'body_pull_palms_away',
      'arms_overhead_to_body',
      'straight_arms_pull_down',
      'seated_row_motion',
      'chest_supported_row_motion',
      'upright_pull',
      'row_while_hinged',
    ],
  },
  {
    id: 'upper_elbow_hand',
    categoryId: upperBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionUpperElbowHand',
    signatures: [
      'elbow_bend_palms_up',
      'elbow_bend_thumbs_up',
      'elbow_bend_palms_down',
      'elbow_bend_arm_braced',
      'elbow_bend_against_thigh',
      'elbow_bend_against_pad',
      'elbow_straighten_overhead',
      'elbow_straighten_down',
      'elbow_straighten_back',
      'hands_grip',
      'forearms_rotate',
      'wrist_bend_palms_up',
      'wrist_bend_palms_down',
      'wrist_roll',
    ],
  },
  {
    id: 'upper_shoulder_arm',
    categoryId: upperBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionUpperShoulderArm',
    signatures: [
      'arm_raise_front',
      'arm_raise_side',
      'shoulder_rotate',
      'shoulders_up_down',
      'single_part',
      'neck_flexion',
      'neck_extension',
      'neck_lateral_flexion',
      'hold_still',
    ],
  },
  {
    id: 'lower_squat_step',
    categoryId: lowerBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionLowerSquatStep',
    signatures: ['knee_bend_rise', 'knees_forward_torso_back', 'lunge_step', 'split_stance_bend', 'step_onto_platform'],
  },
  {
    id: 'lower_hinge',
    categoryId: lowerBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionLowerHinge',
    signatures: [
      'cable_pull_between_legs',
      'hip_hinge_with_load',
      'lift_load_from_floor',
      'torso_extend_against_pad',
      'torso_hinge_load_shoulders',
    ],
  },
  {
    id: 'lower_knee_ankle',
    categoryId: lowerBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionLowerKneeAnkle',
    signatures: ['knee_bend', 'knee_straighten', 'heels_raise', 'toes_raise'],
  },
  {
    id: 'lower_hip_leg',
    categoryId: lowerBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionLowerHipLeg',
    signatures: ['hips_up_back_on_floor', 'leg_move_back', 'legs_apart', 'legs_together', 'raise_hips'],
  },
  {
    id: 'whole_lift_swing',
    categoryId: fullBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionWholeLiftSwing',
    signatures: ['clean_to_shoulders', 'swing_load'],
  },
  {
    id: 'whole_explosive_press_throw',
    categoryId: fullBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionWholeLegDrivePress',
    signatures: ['dip_then_press_overhead', 'squat_then_press_overhead', 'throw_strike'],
  },
  {
    id: 'whole_floor_to_standing',
    categoryId: fullBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionWholeFloorToStanding',
    signatures: ['floor_to_standing'],
  },
  {
    id: 'whole_carry',
    categoryId: fullBodyCategoryId,
    textKey: 'drill.exerciseFinderMotionWholeCarry',
    signatures: ['carry'],
  },
  {
    id: 'core_curl_raise',
    categoryId: coreCategoryId,
    textKey: 'drill.exerciseFinderMotionCoreCurlRaise',
    signatures: ['crunch_short', 'leg_raise', 'sit_up_full'],
  },
  {
    id: 'core_rotate_side',
    categoryId: coreCategoryId,
    textKey: 'drill.exerciseFinderMotionCoreRotateSide',
    signatures: ['bend_rotate_torso', 'torso_rotate', 'torso_side_bend', 'torso_side_crunch'],
  },
  {
    id: 'core_hold_control',
    categoryId: coreCategoryId,
    textKey: 'drill.exerciseFinderMotionCoreHoldControl',
    signatures: ['alternate_limbs', 'hold_still'],
  },
  {
    id: 'core_roll_press',
    categoryId: coreCategoryId,
    textKey: 'drill.exerciseFinderMotionCoreRollPress',
    signatures: ['push_away', 'roll_body'],
  },
  {
    id: 'cardio_run_step',
    categoryId: conditioningCategoryId,
    textKey: 'drill.exerciseFinderMotionCardioRunStep',
    signatures: ['climb_cycle', 'repeated_steps', 'run_forward', 'step_back_forth', 'treadmill_steps'],
  },
  {
    id: 'cardio_machine_cycle',
    categoryId: conditioningCategoryId,
    textKey: 'drill.exerciseFinderMotionCardioMachineCycle',
    signatures: ['elliptical_cycle', 'pedal_cycle', 'pedal_with_arms', 'row_cycle'],
  },
  {
    id: 'cardio_jump_floor',
    categoryId: conditioningCategoryId,
    textKey: 'drill.exerciseFinderMotionCardioJumpFloor',
    signatures: ['floor_to_standing', 'jump_rope_cycle', 'jump_up'],
  },
  {
    id: 'cardio_arms_rope',
    categoryId: conditioningCategoryId,
    textKey: 'drill.exerciseFinderMotionCardioArmsRope',
    signatures: ['arm_cycle', 'rope_wave', 'ski_pull_cycle'],
  },
]

/**
 * The inner key allows null so that a drill without a signature can be looked up as it is. No null
 * is ever stored, so such a lookup finds nothing.
 */
const motionFamilyBySignature = new Map<number, Map<string | null, string>>()
for (const { id, categoryId, signatures } of motionFamilies) {
  // Families of one category share a map. "upper_press" starts it with five signatures, and
  // "upper_pull" must find it again to add its eleven; a new map each time would leave only the
  // last family of the category.
  const families = motionFamilyBySignature.get(categoryId) ?? new Map<string | null, string>()
  // A signature repeated within a category would silently go to the later family, and the earlier
  // one would no longer match it.
  for (const signature of signatures) families.set(signature, id)
  motionFamilyBySignature.set(categoryId, families)
}

/**
 * Null has three causes that can't be told apart here: a category without families, a drill
 * without a signature, or a signature that the category doesn't list.
 */
function motionFamilyOf(categoryId: number, signature: string | null): string | null {
  return motionFamilyBySignature.get(categoryId)?.get(signature) ?? null
}

/** Null for a movement that belongs to no family of its category. */
export function matchesMotionFamily(categoryId: number, signature: string | null, familyId: string): boolean | null {
  // The category is that of the drill, not of the family. If the family belongs to another
  // category, a known movement gives false and not null.
  const family = motionFamilyOf(categoryId, signature)
  // The check for null comes first because a plain comparison would turn "can't tell" into a firm
  // no. For "hold_still" in the core category, "core_hold_control" gives true and
  // "core_curl_raise" gives false; in the lower body category, which doesn't list it, any family
  // gives null.
  return family === null ? null : family === familyId
}
