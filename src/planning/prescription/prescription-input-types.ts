import type { DrillRecord, MuscleShare } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type {
  ActiveProgramExercise,
  ActiveProgramSession,
  ActiveTemplateExercise,
  LoadTargetState,
} from '@/domain/plans/planned-exercise-types'
import type { SourceFreshness } from '@/domain/plans/suggestion-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { EvidenceDay } from '@/domain/prescription/evidence-days'
import type { AnomalyReview, OptimisticSyncStatus } from '@/domain/sets/logged-set'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import type { WeightDisplayMode } from '@/domain/units/weight-display'
import type { FrozenPrescriptionAnchor } from './prescription-types'

/** "automatic" follows the plan or the history, "none" is without the optional load, "manual" without a setup. */
export interface OptionalLoadChoice {
  readonly mode: 'automatic' | 'none' | 'manual'
}

interface SourceIdentity {
  sourceExerciseInstanceId: string
  sourceRevision: string
}

interface ProgramPlanSource extends SourceIdentity {
  kind: 'program'
  session: Pick<ActiveProgramSession, 'phase'>
  plannedExercise: ActiveProgramExercise
  loadTargetState: LoadTargetState
}

interface TemplatePlanSource extends SourceIdentity {
  kind: 'template'
  plannedExercise: ActiveTemplateExercise
  loadTargetState: LoadTargetState
}

export interface FreePlanSource extends SourceIdentity {
  kind: 'free_session'
  suggestionId: string | null
  /** The day's suggestion for the drill, in the shape of a saved workout's exercise. */
  plannedExercise: SessionTemplateExercise | null
}

/** The plan that a drill follows today. */
export type PrescriptionSource = ProgramPlanSource | TemplatePlanSource | FreePlanSource

type ContextState = 'complete' | 'invalid' | 'missing'

export interface InjuryContext {
  state: ContextState
  /** The strictest injury among the drill's muscles. */
  relevantState: 'rest' | 'reload' | 'clear'
  /** Null unless the state is complete. */
  relevantContextHash: string | null
  freshness: SourceFreshness
}

/** A logged set of the day, as the engine sees it. */
export interface DayObservation {
  exerciseId: string
  clientMutationId: string | null
  drillId: number
  date: string
  registered: string | null
  setNumber: number
  unitId: number
  sourceExerciseInstanceId: string | null
  syncState: OptimisticSyncStatus
  repetitions: number | null
  /** For an assisted drill already the effective load. */
  load: LoadValue | null
  dumbbellCount: number | null
  addonLoad: LoadValue | null
  distanceMeters: number | null
  durationSeconds: number | null
  rir: number | null
  hss: number
  anomalyReview: AnomalyReview | null
}

/** The facts of a drill that decide how much warming up it needs, and what it warms up for others. */
export interface DrillWarmupContext
  extends Pick<
    DrillRecord,
    | 'groupId'
    | 'variantFamilyId'
    | 'unitId'
    | 'machine'
    | 'calisthenics'
    | 'difficulty'
    | 'commonnessLevel'
    | 'movementPattern'
    | 'defaultEquipmentCount'
    | 'warmupProfileKey'
  > {
  drillId: number
  equipmentKey: string | null
  muscleGroups: Pick<MuscleShare, 'muscleGroupId' | 'percentage'>[]
}

export interface EvidencePolicy {
  sourceFreshness: SourceFreshness
  allowCachedCapacityEvidence: boolean
}

/** Everything that one drill's prescription follows from. */
export interface ExercisePrescriptionInput extends EvidencePolicy {
  dayId: string
  dayDate: string
  /** The date at which the evidence is judged. */
  referenceDate: string
  timeZone: string
  drill: DrillRecord
  source: PrescriptionSource
  /** Empty when the snapshot holds nothing for the drill; null when there is no usable snapshot. */
  evidenceDays: EvidenceDay[] | null
  totalHistoryDayCount: number
  evidenceLatestSessionDate: string | null
  evidenceLatestCapacityObservationDate: string | null
  /** The latest session of another drill of the same maintenance family. */
  evidenceLatestRelatedExerciseSessionDate: string | null
  evidenceState: ContextState
  evidenceSnapshotKey: string | null
  evidenceSourceMutationRevision: number | null
  injuryContext: InjuryContext
  /** Whether the day's sets are loaded. */
  dayObservationState: ContextState
  currentDayExercises: readonly DayObservation[]
  currentDayDrillContexts: readonly DrillWarmupContext[]
  ownWeight: LoadValue | null
  /** The optional-load equipment that is chosen for the drill. */
  loadEquipmentKey: string | null
  /** Whether the lifter hangs weight on their body today: "manual" is a yes, "none" a no. */
  optionalLoadMode: OptionalLoadChoice['mode']
  /** What hung on the body in the last work set before this day. */
  lastAddedLoad: LoadValue | null
  /** The location's settings, restricted to the chosen setup. */
  equipmentLoadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
  profileWeightDisplayMode: WeightDisplayMode | null
  preferredWeightUnit: WeightUnit
  frozenAnchor: FrozenPrescriptionAnchor | null
}
