import type { CommonnessLevel, DrillDifficulty, GuidedRoundProtocol, StimulusRole } from '@/domain/catalog/drill-record'
import type { BodyPosition, MotionSignature, RirGuidanceKey } from '@/domain/catalog/movement-vocabulary'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { UnitId } from '@/domain/units/tracking-types'
import type { CategoryKey } from './categories'
import type { EquipmentKey } from './equipment/equipment'
import type { ByMuscle } from './muscles'
import type { Wording } from './wording'

/** Each muscle's share of the work, in percent of 100, by the role that it plays. */
export type MuscleWork = Record<StimulusRole, ByMuscle>

export function works(primary: ByMuscle, secondary: ByMuscle = {}, stabilizer: ByMuscle = {}): MuscleWork {
  return { primary, secondary, stabilizer }
}

export interface Coaching {
  desc: string
  /** Three to seven. */
  steps: readonly string[]
  /** One sentence to keep in mind during the set. */
  cue: string
}

/** What a group says for all of its exercises, and one of them may say otherwise. */
export interface MovementTraits {
  muscles: MuscleWork
  /** How much of a set counts for a muscle, where its role and share would give the wrong answer. */
  stimulus?: ByMuscle
  position: BodyPosition
  unit?: UnitId
  /** A set works one side and then the other, and takes longer. */
  perSide?: boolean
}

export interface ExerciseSource extends Partial<MovementTraits> {
  /** Ten digits. Logged sets refer to it: never change or reuse one. */
  id: number
  /** An equipment word, what sets the variant apart, then the group's key. Pictures are named after it. */
  key: string
  /** What sets it apart besides its equipment, in lower case. */
  variant?: Wording
  /** Other names, the best Norwegian one first: the exercise page shows it. */
  aliases: readonly string[]
  /** Absent when the body is all it takes. */
  equipment?: EquipmentKey
  /** Two dumbbells, or both sides of a cable station. */
  pair?: boolean
  supports?: readonly EquipmentKey[]
  attachment?: EquipmentKey
  /** What lifters usually add load with. */
  extraLoad?: EquipmentKey
  /** The percentage of the body that is lifted. */
  ownWeight?: number
  loadModifier?: 'assisted' | 'band_assisted' | 'weighted'
  guidedRound?: GuidedRoundProtocol
  /** "beginner" when absent. */
  difficulty?: DrillDifficulty
  /** "common" when absent. */
  commonness?: Exclude<CommonnessLevel, 'custom'>
  /** Its rank among the exercises to start with, lower first. */
  starter?: number
  /** Chosen by hand, never suggested. */
  variantOnly?: boolean
  en: Coaching
  no: Coaching
}

/** Exercises that can stand in for each other, the plain one first. A workout never holds two of one group. */
export interface GroupSource extends MovementTraits {
  id: number
  /** In kebab-case. Also the name of its picture. */
  key: string
  /**
   * Shared by groups that can stand in for each other; the key when absent. A single group with another name is offered
   * behind the plain exercises for the same muscles: its key then reads like a special variant.
   */
  family?: string
  name: Wording
  /** The description of its first exercise when absent. */
  about?: Wording
  category: CategoryKey
  pattern: MovementPattern | null
  motion: MotionSignature
  /** How its sets feel near failure; null for conditioning. */
  effort: RirGuidanceKey | null
  /** Done with a bar or a machine, it calls for few sets and long rests. */
  heavy?: boolean
  /** More than five repetitions in a first set would hurt, or spoil the technique. */
  fewReps?: boolean
  /** An easy pace, where that is not a jog's. */
  secondsPerKm?: number
  exercises: readonly [ExerciseSource, ...ExerciseSource[]]
}
