import type { WeightUnit } from '@/domain/units/load-value'
import type { CapacityState, ExercisePrescription } from '@/planning/prescription/prescription-types'

/** What the exercise page knows of the exercise that is being logged. It is read anew each time, never copied. */
export interface ExerciseInHand {
  /** Counts only while it belongs to the current drill. */
  exercisePrescription?: ExercisePrescription | null
  drillCapacity?: CapacityState | null
  /** A bodyweight drill is done with added load. */
  manualOptionalLoad?: boolean
  optionalLoadWeightUnit?: WeightUnit
  /** Shown when an injury's rest blocks the prescription. */
  fullRestSuggestionExplanation?: string
  /** The table when absent. */
  presentation?: 'table' | 'deck'
  /** The lifter has started the exercise on the deck. */
  startActive?: boolean
}
