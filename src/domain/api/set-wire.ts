import type { DrillRecordsMap } from '../drill-insights/record-runtime'
import type { LoggedSet } from '../sets/logged-set'
import type { DayStatePatch } from '../training-days/lifecycle/day-state-patch'
import type { DayRuntimeFigures, RawMuscleScores } from '../training-days/training-day'
import type { ClientMutation, SuccessReply } from './shared-wire'

/** What a lifter enters for a set. On the wire a duration is `minute` and `second` (0 to 59). */
export type SetEntryFields = Partial<
  Pick<
    LoggedSet,
    | 'repetitions'
    | 'load'
    | 'assistanceLoad'
    | 'addonLoad'
    | 'dumbbellCount'
    | 'equipmentLoadSetupId'
    | 'setNumber'
    | 'rir'
    | 'stopReason'
    | 'painMuscleGroupIds'
    | 'anomalyReview'
    | 'note'
    | 'minute'
    | 'second'
    | 'meter'
  >
>

export interface AddExerciseRequest extends SetEntryFields, ClientMutation {
  dayId: string
  drillId: number
  unitId?: number
  /** The id that the set has on the device. */
  clientExerciseId?: string
  registeredAt?: string
  sourceExerciseInstanceId?: string | null
  equipmentLoadSetupSnapshot?: LoggedSet['equipmentLoadSetupSnapshot']
  expectedRevision?: number
  /** What the app had prescribed when the set was logged; only carried, never read back. */
  prescriptionSnapshot?: object | null
}

/** What the backend stores of a new set. */
export type NewSetFields = Omit<AddExerciseRequest, keyof ClientMutation | 'expectedRevision' | 'prescriptionSnapshot'>

/** A field that is absent stays as it is; null clears it. */
export interface UpdateExerciseRequest extends SetEntryFields, ClientMutation {
  exerciseId: string
  /** The set's revision that the edit is based on. */
  expectedRevision?: number
}

export interface ReorderSetsRequest extends ClientMutation {
  dayId: string
  drillId: number
  /** All of the drill's sets on that day, in their new order. */
  exerciseIds: string[]
}

export interface ChangeDrillRequest extends ClientMutation {
  dayId: string
  sourceExerciseInstanceId: string
  sourceDrillId: number
  targetDrillId: number
  targetDrillLabel: string
  /** The sets that move, sorted. */
  exerciseIds: string[]
}

/** A set that the backend has judged. */
export interface ConfirmedSet extends LoggedSet {
  personalRecord: boolean
  revision: number
}

export type SetNumberChange = Pick<LoggedSet, 'id' | 'setNumber' | 'placedRevision'>

/** What follows from any change of a day's sets. */
export interface SetChangeReply extends SuccessReply, DayRuntimeFigures {
  message?: string
  updatedExercises?: SetNumberChange[]
  muscleScores?: RawMuscleScores
  drill_records?: DrillRecordsMap
  dayState?: DayStatePatch | null
  dayRevision?: number
}

/** Tells which synchronisation will first hold the change. */
export interface SetAcknowledgement {
  sourceMutationRevision?: number
}

export interface AddExerciseReply extends ConfirmedSet, SetChangeReply, SetAcknowledgement {}

/** Holds the whole set, or only its new revision. */
export interface UpdateExerciseReply extends SetChangeReply {
  exercise?: ConfirmedSet
  revision?: number
}

export interface ChangeDrillReply extends SetChangeReply, SetAcknowledgement {
  movedExercises: ConfirmedSet[]
}
