import type { DrillRecord } from '../catalog/drill-record'
import type { MovementPattern } from '../naming/movement-patterns'
import type { LoadMode } from '../units/load-modes'
import type { ProgramSplit } from './program-splits'

/** Begins the id of every program that was made on a device. */
export const clientProgramIdPrefix = 'client-program-'

export const programStatuses = ['active', 'deload_pending', 'deload_active', 'completed'] as const
export const programObjectives = ['balanced', 'hypertrophy', 'muscle_focus'] as const
export const exercisePreferences = ['weight', 'bodyweight'] as const

export type ProgramStatus = (typeof programStatuses)[number]
export type ProgramObjective = (typeof programObjectives)[number]
export type ExercisePreference = (typeof exercisePreferences)[number]
export type ProgramPhase = 'training' | 'deload'
export type SessionFeasibility = 'realistic' | 'long' | 'too_long'
/** 1 is a main lift, 2 a support exercise, 3 an isolation exercise. */
export type SlotPriority = 1 | 2 | 3

/** The easier week that ends a program. */
interface ProgramDeload {
  plannedSessions: number
  completedSessions: number
  startedAt: string | null
  completedAt: string | null
  skippedAt: string | null
}

/** What the user chooses about a program. */
export interface ProgramSettings {
  name: string
  type: ProgramSplit
  objective: ProgramObjective
  exercisePreference: ExercisePreference
  daysPerWeek: number
  minutesPerSession: number
  durationWeeks: number
  focusMuscleGroupId: number | null
  /** The training locations at which the program may run. */
  equipmentProfileIds: string[]
  /** A loaded exercise has no starting load. */
  calibrationRequired: boolean
}

export interface ProgramRecord extends ProgramSettings {
  id: string
  status: ProgramStatus
  createdAt: string
  updatedAt: string
  startedAt: string | null
  trainingCompletedAt: string | null
  completedAt: string | null
  deload: ProgramDeload
}

type CopiedDrillFields = Pick<
  DrillRecord,
  'difficulty' | 'commonnessLevel' | 'movementPattern' | 'restProfileKey' | 'warmupProfileKey' | 'timeEstimateProfile'
>

/** One exercise of a session plan. */
export interface ProgramSessionExercise extends CopiedDrillFields {
  drillId: number
  groupId: number | null
  variantFamilyId: number | null
  drillLabel: string
  slotLabel: string
  /** The muscles this exercise answers for; it rests when one of them does. */
  slotMuscleGroupIds: number[]
  slotMovementPatterns: MovementPattern[]
  priority: SlotPriority
  action: 'keep' | 'replace' | 'add'
  sets: number
  repMin: number | null
  repMax: number | null
  targetRirMin: number
  targetRirMax: number
  /** Kilograms as the user enters them: the added load of a bodyweight drill, the assistance of an assisted one. */
  suggestedLoad: number | null
  loadMode: LoadMode
  estimatedMinutes: number
  equipmentKeys: string[]
  primaryEquipmentKey: string | null
  defaultEquipmentCount: number | null
  notes: string | null
  suggestionReasons: { label: string; score: number }[]
  /** Other candidates for the slot. Only in a preview; dropped before saving. */
  alternatives?: ProgramSessionExercise[]
  /** Drill ids in the order the choices are offered. Only in a preview. */
  choiceOrder?: number[]
}

export interface GeneratedProgramSession {
  /** "A" for the first session of the split. */
  sessionKey: string
  label: string
  categoryId: number | null
  estimatedMinutes: number
  feasibility: SessionFeasibility
  exercises: ProgramSessionExercise[]
  /** In an edit of a program: left as the program has it, whatever another phone has made of it since. */
  isUnchanged?: true
}

/** The generator's result, which the program wizard previews. */
export interface GeneratedProgram {
  recommendedType: ProgramSplit
  calibrationRequired: boolean
  summary: string
  sessions: GeneratedProgramSession[]
}

export interface ProgramSessionRecord extends GeneratedProgramSession {
  id: string
  programId: string
  weekIndex: number
  equipmentProfileId: string | null
  createdAt: string
  updatedAt: string
}

export interface SlotTargets {
  repMin: number | null
  repMax: number | null
  targetRirMin: number | null
  targetRirMax: number | null
}

/** The slot targets that a state's next targets were computed for. */
export interface ProgressionContext extends SlotTargets {
  lastProgressedAt: string | null
  targetSignature: string
}

/** The progression of one slot: what was last done there and what to aim for next. Loads are as the user enters them. */
export interface ProgramExerciseState {
  /** The slot id (`buildProgramSlotId`), as is `sourceExerciseInstanceId`. */
  id: string
  sourceExerciseInstanceId: string
  programId: string
  sessionId: string
  sourceIndex: number
  drillId: number
  lastWeight: number | null
  lastReps: number | null
  lastRir: number | null
  nextSuggestedWeight: number | null
  nextRepMin: number | null
  nextRepMax: number | null
  completedSets: number
  completedSessions: number
  lastAdjustedDayId: string | null
  lastCompletedAt: string | null
  /** Missing on states that were stored before there were contexts. */
  progressionContext?: ProgressionContext | null
}

/** A program with its sessions and states: what the store reads out and the backend replies. */
export interface ProgramDetail {
  success: true
  program: ProgramRecord
  sessions: ProgramSessionRecord[]
  exerciseStates: ProgramExerciseState[]
}
