import type { UnitId } from '../units/tracking-types'
import type { ProgramPhase } from './program-types'
import type { SessionTemplateExercise } from './template-types'

/** A suggestion or a saved workout that plans more sets of one exercise is not followed. */
export const maxPlannedSets = 30

/** "manual_required" when there is no load to prescribe from and the user must choose one. */
export type LoadTargetState = 'authoritative' | 'manual_required'

/** Who a planned exercise is. The instances of one slot form a chain: the planned one, then each continuation. */
export interface PlannedExerciseIdentity {
  /** This instance on the day; logged sets carry it. */
  sourceExerciseInstanceId: string
  /** The slot: the id of the chain's first instance. */
  plannedSourceExerciseInstanceId: string
  plannedDrillId: number
  continuedFromSourceExerciseInstanceId: string | null
  /** The drill to do now. */
  drillId: number
  drillLabel: string
  unitId: UnitId
}

/** A planned exercise of a program or saved-workout day. */
export interface PlannedExerciseInstance extends PlannedExerciseIdentity {
  /** The sets of the whole chain. */
  plannedSets: number
  /** Changes with the targets, which makes stored prescriptions and logger drafts stale. */
  sourceRevision: string
  /** The sets of this instance, the carried ones included. */
  sets: number
  loadTargetState: LoadTargetState
  /** Work sets that were done on the earlier day which this day continues. */
  carriedCompletedWorkSetCount: number
}

export interface ActiveProgramExercise extends PlannedExerciseInstance {
  /** The planned range; `nextRepMin` to `nextRepMax` is the one to aim for today. */
  repMin: number | null
  repMax: number | null
  targetRirMin: number
  targetRirMax: number
  nextSuggestedWeight: number | null
  nextRepMin: number | null
  nextRepMax: number | null
}

/** The program session that a day runs. The four continuation fields are null unless it continues an unfinished day. */
export interface ActiveProgramSession {
  programId: string
  sessionId: string
  dayId: string
  label: string
  equipmentProfileId: string
  phase: ProgramPhase
  programDayNumber: number | null
  continuedFromDayId: string | null
  continuedAt: string | null
  continuedFromCompletedSetCount: number | null
  originalPlannedSetCount: number | null
  completedAt: string | null
  exercises: ActiveProgramExercise[]
}

export interface ActiveTemplateExercise extends SessionTemplateExercise, PlannedExerciseInstance {}

/** The saved workout that a day runs. */
export interface ActiveTemplateSession {
  templateId: string
  dayId: string
  label: string
  equipmentProfileId: string
  completedAt: string | null
  exercises: ActiveTemplateExercise[]
}

/** A planned exercise of a free workout. Null sets mean that it is open-ended. */
export interface FreeSessionSegment extends PlannedExerciseIdentity {
  plannedSets: number | null
  sets: number | null
  repMin: number | null
  repMax: number | null
  targetRir: number | null
}
