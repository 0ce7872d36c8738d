import { canonicalHash } from '@/domain/basics/canonical-hash'
import { isNonEmptyText } from '@/domain/basics/unknown-values'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { deloadTargetRir } from '@/domain/plans/default-prescription'
import type { ActiveProgramExercise, ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { ContinueProgramSessionDecision } from '@/domain/plans/program-run-types'
import { buildProgramSlotId, hasRaisedRange, withLoweredRange, withUsualRange } from '@/domain/plans/program-slots'
import type {
  ProgramExerciseState,
  ProgramPhase,
  ProgramRecord,
  ProgramSessionExercise,
  ProgramSessionRecord,
} from '@/domain/plans/program-types'
import { indexProgramStatesBySlot, requireSlotState } from '@/domain/plans/slot-state-index'
import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import type { LoadModel } from '@/domain/units/load-modes'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import { buildDeloadPrescription } from '../programs/deload'
import { type ProgramLoadSuggestion, suggestProgramLoad } from '../programs/program-loads'
import { programDayLabel } from '../programs/session-order'
import { isHarderLoad } from '../progression/load-steps'
import { hasEarnedNextLoad } from '../progression/progression-advice'
import { upToDateProgramStates } from '../progression/slot-states'
import { findBreakStart, isDoneSince, targetsAfterBreak } from './load-after-break'

export interface ActiveProgramSessionInput {
  dayId: string
  equipmentProfileId: string
  program: ProgramRecord
  session: ProgramSessionRecord
  /** All sessions of the program; the session alone when absent. */
  sessions?: ProgramSessionRecord[]
  exerciseStates: ProgramExerciseState[]
  programDayNumber: number
  /** Muscles that rest because of an injury. */
  restMuscleGroupIds: ReadonlySet<number>
  /** The instant of the start. */
  continuedAt: string
  continuation: ContinueProgramSessionDecision | null
  /** For the day's own weight. */
  loadModelsByDrillId: ReadonlyMap<number, LoadModel>
  equipmentLoadSettings: EquipmentLoadSettings | null
  preferredWeightUnit: WeightUnit
  equipmentCatalog: EquipmentCatalog | null
  /** Slots that the user left out in the start preview. */
  excludedSourceExerciseInstanceIds?: ReadonlySet<string>
  /** By drill id. It is costly, and asked for only where the history decides about a load. */
  readCapacityEvidence?: () => ReadonlyMap<number, DrillCapacityEvidence>
  /** Done outside the program within the weeks that make a long break. */
  drillIdsInTraining?: ReadonlySet<number>
}

type DayTargets = Pick<
  ActiveProgramExercise,
  'sets' | 'repMin' | 'repMax' | 'targetRirMin' | 'targetRirMax' | 'nextSuggestedWeight' | 'nextRepMin' | 'nextRepMax'
>

/** The session as a day carries it. It has no exercises when every slot is excluded, resting or done. */
export function buildActiveProgramSession(input: ActiveProgramSessionInput): ActiveProgramSession {
  const { program, session, continuation } = input
  const states = upToDateProgramStates(input.exerciseStates, input.sessions ?? [session])
  const statesBySlot = indexProgramStatesBySlot(program.id, states)
  const phase: ProgramPhase = program.status === 'deload_active' ? 'deload' : 'training'
  const breakStartMs = phase === 'training' ? findBreakStart(states, input.continuedAt) : null

  const exercises = session.exercises.flatMap((exercise, index) => {
    const slotId = buildProgramSlotId(program.id, session.id, index)
    if (isSlotLeftOut(slotId, input) || isSlotResting(exercise, input.restMuscleGroupIds)) return []
    const state = requireSlotState(statesBySlot, slotId)
    const present = breakStartMs === null ? state : stateAfterBreak(exercise, state, breakStartMs, input)
    return planSlot(exercise, present, phase, input) ?? []
  })

  return {
    programId: program.id,
    sessionId: session.id,
    dayId: input.dayId,
    label: `${programDayLabel(session)} ${session.label}`.trim(),
    equipmentProfileId: input.equipmentProfileId,
    phase,
    programDayNumber: input.programDayNumber,
    continuedFromDayId: continuation?.sourceDayId ?? null,
    continuedAt: continuation ? input.continuedAt : null,
    continuedFromCompletedSetCount: continuation?.completedSetCount ?? null,
    originalPlannedSetCount: continuation?.originalPlannedSetCount ?? null,
    completedAt: null,
    exercises,
  }
}

/** A continuation takes up only what the unfinished day had planned. */
function isSlotLeftOut(
  slotId: string,
  { excludedSourceExerciseInstanceIds, continuation }: ActiveProgramSessionInput,
): boolean {
  if (excludedSourceExerciseInstanceIds?.has(slotId)) return true
  return continuation ? !continuation.plannedSetsBySourceExerciseInstanceId.has(slotId) : false
}

/** Whether an injury rests any of the muscles that the slot answers for. */
function isSlotResting(
  { drillId, slotMuscleGroupIds }: Pick<ProgramSessionExercise, 'drillId' | 'slotMuscleGroupIds'>,
  restMuscleGroupIds: ReadonlySet<number>,
): boolean {
  if (!Array.isArray(slotMuscleGroupIds)) throw new Error(`Program exercise ${drillId} has no muscle-group contract`)
  return slotMuscleGroupIds.some((id) => restMuscleGroupIds.has(id))
}

/** Null when every set of the slot was done on the day that this one continues. */
function planSlot(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  phase: ProgramPhase,
  input: ActiveProgramSessionInput,
): ActiveProgramExercise | null {
  const { drillId, drillLabel } = exercise
  if (state.nextRepMin === null || state.nextRepMax === null)
    throw new Error(`Program exercise state has no repetition target for drill ${drillId}`)
  if (!isNonEmptyText(drillLabel))
    throw new Error(`Program session ${input.session.id} has no drill label for drill ${drillId}`)

  const targets = phase === 'deload' ? deloadTargets(exercise, state, input) : trainingTargets(exercise, state, input)
  const sets = input.continuation?.plannedSetsBySourceExerciseInstanceId.get(state.id) ?? targets.sets
  const carried = input.continuation?.completedBySourceExerciseInstanceId.get(state.id) ?? 0
  if (sets <= carried) return null

  return {
    sourceExerciseInstanceId: state.id,
    plannedSourceExerciseInstanceId: state.id,
    plannedDrillId: drillId,
    plannedSets: sets,
    continuedFromSourceExerciseInstanceId: null,
    sourceRevision: slotRevision(state.id, phase, drillId, { ...targets, sets }),
    drillId,
    drillLabel,
    unitId: weightReps,
    ...targets,
    sets,
    loadTargetState: targets.nextSuggestedWeight === null ? 'manual_required' : 'authoritative',
    carriedCompletedWorkSetCount: carried,
  }
}

function trainingTargets(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  input: ActiveProgramSessionInput,
): DayTargets {
  const { sets, repMin, repMax, targetRirMin, targetRirMax } = exercise
  const present = hasNextLoadHere(exercise, state, input) ? withGainedLoad(exercise, state, input) : state
  const { nextRepMin, nextRepMax } = present
  const nextSuggestedWeight =
    present.nextSuggestedWeight ??
    suggestionFromCapacity({ ...exercise, repMin: nextRepMin, repMax: nextRepMax }, input)?.suggestedWeight ??
    null
  return { sets, repMin, repMax, targetRirMin, targetRirMax, nextSuggestedWeight, nextRepMin, nextRepMax }
}

/** Where the equipment ended, the repetitions have grown beyond the plan's. A location with the next load goes back to these. */
function hasNextLoadHere(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  input: ActiveProgramSessionInput,
): boolean {
  const { nextSuggestedWeight: weight, nextRepMin } = state
  if (exercise.loadMode !== 'weight' || weight === null || !hasRaisedRange(state)) return false
  return hasEarnedNextLoad(weight, nextRepMin ?? 0, withUsualRange(exercise), locationLoads(input))
}

/** With the plan's repetitions and the load that the lifter's history allows for them here, if that is a harder one. */
function withGainedLoad(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  input: ActiveProgramSessionInput,
): ProgramExerciseState {
  const usual = withUsualRange(exercise)
  const { suggestedWeight = null, targetReps } = suggestionFromCapacity(usual, input) ?? {}
  // After a break, the lowered load has a next one also where the equipment ends.
  const fitsPlan = (targetReps ?? 0) <= (usual.repMax ?? 0)
  if (!fitsPlan || !isHarderLoad(suggestedWeight, state.nextSuggestedWeight, exercise)) return state
  return { ...state, nextSuggestedWeight: suggestedWeight, nextRepMin: usual.repMin, nextRepMax: usual.repMax }
}

/** An exercise that the lifter went on with elsewhere, while the program rested, has lost nothing, and may have gained. */
function stateAfterBreak(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  breakStartMs: number,
  input: ActiveProgramSessionInput,
): ProgramExerciseState {
  const { drillId, loadMode } = exercise
  if (isDoneSince(state, breakStartMs)) return state
  if (input.drillIdsInTraining?.has(drillId))
    return loadMode === 'bodyweight' ? state : withGainedLoad(exercise, state, input)
  const location = {
    ...locationLoads(input),
    loadModel: input.loadModelsByDrillId.get(drillId),
    now: input.continuedAt,
  }
  return { ...state, ...targetsAfterBreak(exercise, state, breakStartMs, location) }
}

function deloadTargets(
  exercise: ProgramSessionExercise,
  state: ProgramExerciseState,
  input: ActiveProgramSessionInput,
): DayTargets {
  const { suggestedLoad, ...easier } = buildDeloadPrescription(exercise, state.nextSuggestedWeight, {
    ...locationLoads(input),
    capacitySuggestedLoad: suggestionFromCapacity(exercise, input, deloadTargetRir)?.suggestedWeight,
  })
  const { repMin, repMax } = withLoweredRange(exercise, state)
  return { ...easier, nextSuggestedWeight: suggestedLoad, nextRepMin: repMin, nextRepMax: repMax }
}

function suggestionFromCapacity(
  exercise: ProgramSessionExercise,
  input: ActiveProgramSessionInput,
  targetRirOverride?: number,
): ProgramLoadSuggestion | null {
  if (!input.readCapacityEvidence) return null
  const loadModel = input.loadModelsByDrillId.get(exercise.drillId)
  return suggestProgramLoad(exercise, input.readCapacityEvidence(), {
    ...locationLoads(input),
    loadModel,
    targetRirOverride,
  })
}

function locationLoads({ equipmentLoadSettings, preferredWeightUnit, equipmentCatalog }: ActiveProgramSessionInput) {
  return { equipmentLoadSettings, preferredWeightUnit, equipmentCatalog }
}

export function slotRevision(slotId: string, phase: ProgramPhase, drillId: number, targets: DayTargets): string {
  return canonicalHash({
    sourceExerciseInstanceId: slotId,
    phase,
    drillId,
    plannedSets: targets.sets,
    plannedRepMin: targets.repMin,
    plannedRepMax: targets.repMax,
    effectiveRepMin: targets.nextRepMin,
    effectiveRepMax: targets.nextRepMax,
    plannedTargetRirMin: targets.targetRirMin,
    plannedTargetRirMax: targets.targetRirMax,
    plannedWeight: targets.nextSuggestedWeight,
  })
}
