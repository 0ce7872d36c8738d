import type { ActiveProgramExercise, ActiveProgramSession } from './planned-exercise-types'
import type { ProgramPhase, ProgramRecord, ProgramSessionRecord } from './program-types'

export interface LinkedProgramSession
  extends Pick<
    ActiveProgramSession,
    'sessionId' | 'phase' | 'programDayNumber' | 'continuedFromDayId' | 'completedAt'
  > {
  exercises: LinkedProgramExercise[]
}

interface LinkedProgramExercise
  extends Pick<ActiveProgramExercise, 'plannedSourceExerciseInstanceId' | 'sets' | 'carriedCompletedWorkSetCount'> {
  /** Absent from what an earlier release has stored. */
  plannedDrillId?: number
}

/** One day of a program's start history. */
export interface ProgramLinkedDay {
  dayId: string
  date: string
  registered: string
  endedAt: string | null
  closedAt: string | null
  activeProgramSession: LinkedProgramSession
  /** One planned instance id for each logged work set; null when the day's sets are not known on the device. */
  completedWorkSetSourceExerciseInstanceIds: string[] | null
}

export interface ProgramSessionCompletionEntry {
  /** The day's id. */
  id: string
  phase: ProgramPhase
  programDayNumber: number | null
  continuedFromDayId: string | null
  completedAt: string | null
}

export interface ProgramSessionTally {
  trainingSessions: number
  deloadSessions: number
  latestCompletedAt: string | null
}

export interface StartProgramSessionDecision {
  kind: 'start'
  session: ProgramSessionRecord
  sourceDayId: null
  programDayNumber: number
  /** An unfinished earlier day that is to be marked completed now, at `sourceCompletedAt`. */
  completeSourceDayId: string | null
  sourceCompletedAt: string | null
}

interface ReopenProgramSessionDecision {
  kind: 'reopen'
  dayId: string
  session: ProgramSessionRecord
  sourceDayId: string
  programDayNumber: number
}

export interface ContinueProgramSessionDecision {
  kind: 'continue'
  session: ProgramSessionRecord
  sourceDayId: string
  programDayNumber: number
  completedSetCount: number
  originalPlannedSetCount: number
  plannedSetsBySourceExerciseInstanceId: Map<string, number>
  completedBySourceExerciseInstanceId: Map<string, number>
}

export type NextProgramSessionDecision =
  StartProgramSessionDecision | ReopenProgramSessionDecision | ContinueProgramSessionDecision

export interface UpcomingProgramSession {
  date: string
  program: ProgramRecord
  session: ProgramSessionRecord
  programDayNumber: number
  phase: ProgramPhase
  isContinuation: boolean
}

export interface DeloadPrescription {
  sets: number
  repMin: number | null
  repMax: number | null
  targetRirMin: number
  targetRirMax: number
  suggestedLoad: number | null
}

/** One logged work set of a program day. */
export interface ProgramPerformance {
  /** The drill that was done. */
  drillId: number
  /** The drill that the plan had there. */
  plannedDrillId: number
  equipmentLoadSetupId: string | null
  /** From 0. */
  setIndex: number
  actualWeight: number | null
  actualReps: number | null
  actualRir: number | null
}
