import type { EquipmentProfileSnapshot } from '../equipment/equipment-profile'
import type { DayMuscleScores, ScoredSet } from '../muscles/muscle-scores'
import type { WeeklyMuscleSummary } from '../muscles/weekly/weekly-summary'
import type { DaySuperset, TrainingGuidance } from '../plans/day-plan-types'
import type { ActiveProgramSession, ActiveTemplateSession, FreeSessionSegment } from '../plans/planned-exercise-types'
import type { FreeSessionSuggestion } from '../plans/suggestion-types'
import type { LoggedSet } from '../sets/logged-set'
import type { DayDrillProgress, DaySummary } from '../summary/day-summary-types'
import type { LoadValue } from '../units/load-value'
import type { UnitId } from '../units/tracking-types'
import type { PartRevisions } from './day-parts'
import type { DayLifecycle } from './lifecycle/day-lifecycle'

/** What a day follows. */
export type SessionMode = 'program' | 'template' | 'free'

export type FreeSessionSource = 'manual' | 'suggestion' | 'recovery_filtered'

export interface GuidedDrillPreloadEntry {
  drillId: number
  recommendedWorkRestSeconds: number | null
  recommendedWarmupRestSeconds: number | null
}

/** The backend's recommended rest times, by drill id. */
export type GuidedDrillPreload = Record<string, GuidedDrillPreloadEntry>

/** What a day keeps of a scored set. `sourceExerciseId` is the set's id, `exerciseId` its drill's. */
export type DaySetScore = Pick<
  ScoredSet,
  'sourceExerciseId' | 'exerciseId' | 'setIndex' | 'hss' | 'effortCategory' | 'confidenceLabel' | 'flags'
>

/** A day's scores as they travel from the backend. */
export interface RawMuscleScores {
  _v2?: {
    muscles?: DayMuscleScores
    sets?: DaySetScore[]
    weekly?: Record<string, WeeklyMuscleSummary>
  }
}

export interface DayCardMetrics {
  durationMinutes: number | null
  exerciseCount: number
  workSetCount: number
  warmupSetCount: number
  strengthExerciseCount?: number
  activityDurationSeconds?: Partial<Record<UnitId, number>>
  /** As the backend last summed it up, for a day whose sets are not on the device. */
  totalLoadKg?: number
}

/** One workout: either detailed (`detailLoaded`, with its sets) or a summary of its day-level fields. */
export interface TrainingDay extends DayLifecycle {
  dayId: string
  /** The backend's revision; 0 for a day that it has not seen. */
  revision: number
  /** The revision at which `exercises` were loaded; 0 once they are to be read again. */
  detailRevision?: number
  /** Where replies about its sets have raised `revision`: the one that the day's own fields are from. */
  fieldsRevision?: number
  /** As far as the device knows from its copy and from the answers to its own changes. */
  partRevisions?: Partial<PartRevisions>
  detailLoaded: boolean
  ownWeight: LoadValue
  note: string | null
  drillNotes: Record<number, string>
  equipmentProfileSnapshot?: EquipmentProfileSnapshot | null
  sessionMode: SessionMode
  trainingGuidance: TrainingGuidance | null
  freeSessionSource: FreeSessionSource | null
  freeSessionSuggestion: FreeSessionSuggestion | null
  freeSessionExerciseSegments: FreeSessionSegment[]
  /** Absent in a copy that doesn't speak of it: a merge then keeps the stored session, while null removes it. */
  activeProgramSession?: ActiveProgramSession | null
  activeTemplateSession?: ActiveTemplateSession | null
  supersets: DaySuperset[]
  guidedDrillPreload: GuidedDrillPreload
  /** The day's sets, in the order of `compareLoggedSets`. */
  exercises: LoggedSet[]
  /** Drills chosen for the day that have no set yet. */
  pendingDrillIds: number[]
  /** The pending drills of a completed day, parked until it is reopened. */
  reopenPendingDrillIds: number[]
  muscleScoresV2: DayMuscleScores
  v2Sets: DaySetScore[]
  cardMetrics: DayCardMetrics | null
}

/** A day beside what was trained before it. */
export interface ComparedDay extends TrainingDay {
  /** By muscle key: the week that ends with the day. */
  v2Weekly: Record<string, WeeklyMuscleSummary>
  drillProgress: DayDrillProgress[] | null
}

/**
 * A day with what follows from it and the days before. The backend keeps and sends it so; the device holds all those days
 * itself, and works the figures out for the day that it shows.
 */
export interface FiguredDay extends ComparedDay {
  daySummary: DaySummary | null
}

/** The figures of a day that the backend computes anew after each change of its sets. */
export type DayRuntimeFigures = Partial<
  Pick<FiguredDay, 'guidedDrillPreload' | 'drillProgress' | 'cardMetrics' | 'daySummary'>
>

/** What starts a day, on the device and in "/add_day". */
export interface DayCreatePayload {
  dayId: string
  entryMode: DayLifecycle['entryMode']
  registeredAt: string
  date: string
  /** Only a historical day is created with a start. */
  startedAt?: string
  ownWeight: LoadValue
  note?: string | null
  drillNotes?: Record<number, string>
  equipmentProfileId?: string | null
  sessionMode?: SessionMode
  activeProgramSession?: ActiveProgramSession | null
  activeTemplateSession?: ActiveTemplateSession | null
  freeSessionSource?: FreeSessionSource | null
  freeSessionSuggestion?: FreeSessionSuggestion | null
  freeSessionExerciseSegments?: FreeSessionSegment[]
  trainingGuidance?: TrainingGuidance | null
  pendingDrillIds?: number[]
  clientMutationId?: string
}
