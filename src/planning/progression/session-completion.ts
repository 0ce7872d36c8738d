import { distinctBy } from '@/domain/basics/lists'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { ProgramPerformance } from '@/domain/plans/program-run-types'
import { buildProgramSlotId, slotTargetSignature, withProgressionContext } from '@/domain/plans/program-slots'
import type { ProgramExerciseState, ProgramRecord, ProgramSessionExercise } from '@/domain/plans/program-types'
import { indexProgramStatesBySlot, requireSlotState } from '@/domain/plans/slot-state-index'
import { instantToMs } from '@/domain/time/timestamps'
import type { LocationLoadOptions } from './load-steps'
import { adviseProgression } from './progression-advice'
import { type SlotPerformanceSummary, summarizeSlotPerformance } from './slot-performance'
import {
  listSlots,
  mergeProgramExerciseStates,
  type PlannedSession,
  propagateLatestProgression,
  upToDateProgramStates,
} from './slot-states'

export interface ProgramSessionCompletionInput extends LocationLoadOptions {
  program: Pick<ProgramRecord, 'id'>
  session: PlannedSession
  /** All sessions of the program; the session alone when absent. */
  sessions?: readonly PlannedSession[]
  /** The exercises as the day had planned them, with the loads of the location where they were done if it was another. */
  completedExercises?: readonly (Pick<
    ActiveProgramExercise,
    | 'plannedDrillId'
    | 'plannedSets'
    | 'repMin'
    | 'repMax'
    | 'targetRirMin'
    | 'targetRirMax'
    | 'nextSuggestedWeight'
    | 'nextRepMin'
    | 'nextRepMax'
  > &
    Pick<LocationLoadOptions, 'equipmentLoadSettings'>)[]
  performances: readonly ProgramPerformance[]
  existingStates: readonly ProgramExerciseState[]
  dayId: string
  completedAt: string
}

export interface ProgramSessionCompletionResult {
  /** The states of every trained drill, in this session and the others. */
  updatedStates: ProgramExerciseState[]
}

/** Advances the slots of a completed training session. Completing a day again changes nothing. */
export function applyProgramSessionCompletion(input: ProgramSessionCompletionInput): ProgramSessionCompletionResult {
  const { program, session, sessions = [session] } = input
  assertSessionOfProgram(program.id, session, sessions)
  const states = upToDateProgramStates(input.existingStates, sessions)
  const statesBySlot = indexProgramStatesBySlot(program.id, states)

  const completed = session.exercises.flatMap((exercise, index) => {
    const state = requireSlotState(statesBySlot, buildProgramSlotId(program.id, session.id, index))
    // The program may ask for more sets since, which nobody could know.
    const sets = Math.min(exercise.sets, plannedExerciseOf(exercise, input)?.plannedSets ?? exercise.sets)
    return completeSlot(state, { ...exercise, sets }, input) ?? []
  })
  const updates = [...completed, ...progressElsewhere(statesBySlot, sessions, input)]
  const updatedDrillIds = new Set(updates.map(({ drillId }) => drillId))
  const advanced = propagateLatestProgression(mergeProgramExerciseStates(states, updates))
  return { updatedStates: advanced.filter(({ drillId }) => updatedDrillIds.has(drillId)) }
}

function assertSessionOfProgram(programId: string, session: PlannedSession, sessions: readonly PlannedSession[]): void {
  const listed = sessions.find(({ id }) => id === session.id)
  if (session.programId !== programId || (listed && listed.programId !== programId)) {
    throw new Error(`Program session ${session.id} belongs to another program`)
  }
  if (!listed) throw new Error(`Program session ${session.id} is missing from the current sessions`)
  const drillIds = session.exercises.map(({ drillId }) => drillId)
  const repeated = drillIds.find((drillId, index) => drillIds.indexOf(drillId) < index)
  if (repeated !== undefined) throw new Error(`Program session ${session.id} contains duplicate drill ${repeated}`)
}

/** Null when the slot was not trained. The counts follow the planned drill, the advice the drill that was really done. */
function completeSlot(
  state: ProgramExerciseState,
  exercise: ProgramSessionExercise,
  input: ProgramSessionCompletionInput,
): ProgramExerciseState | null {
  const { performances, dayId, completedAt } = input
  if (isAlreadyApplied(state, input)) return state
  const setCount = performances.filter((row) => (row.plannedDrillId ?? row.drillId) === exercise.drillId).length
  if (setCount === 0) return null

  const counted: ProgramExerciseState = {
    ...state,
    completedSets: state.completedSets + Math.min(setCount, exercise.sets),
    completedSessions: state.completedSessions + (setCount >= exercise.sets ? 1 : 0),
    lastAdjustedDayId: dayId,
    lastCompletedAt: completedAt,
  }
  const summary = summarizeSets(state, exercise, input)
  const { lastLoggedSet, referenceWeight } = summary
  if (!lastLoggedSet) return counted

  if (wasTrainedToOtherTargets(exercise, input)) {
    return {
      ...counted,
      lastWeight: referenceWeight ?? state.lastWeight,
      lastReps: lastLoggedSet.actualReps ?? state.lastReps,
      lastRir: lastLoggedSet.actualRir ?? state.lastRir,
    }
  }

  return {
    ...counted,
    lastWeight: referenceWeight ?? state.nextSuggestedWeight,
    lastReps: lastLoggedSet.actualReps,
    lastRir: lastLoggedSet.actualRir,
    ...nextTargetsOf(state, exercise, summary, input),
  }
}

/**
 * A workout counts by the plan that it followed. Where its session has lost an exercise since, or trains it to other
 * targets now, the sets still progress the sessions that train it to the planned ones.
 */
function progressElsewhere(
  statesBySlot: ReadonlyMap<string, ProgramExerciseState>,
  sessions: readonly PlannedSession[],
  input: ProgramSessionCompletionInput,
): ProgramExerciseState[] {
  const { session, completedExercises = [], completedAt } = input
  const slots = sessions.flatMap(listSlots)
  return distinctBy(completedExercises, ({ plannedDrillId }) => plannedDrillId).flatMap((planned) => {
    const isPlanned = (exercise: ProgramSessionExercise) =>
      exercise.drillId === planned.plannedDrillId && slotTargetSignature(exercise) === slotTargetSignature(planned)
    const slot = slots.find(({ exercise }) => isPlanned(exercise))
    if (!slot || session.exercises.some(isPlanned)) return []

    const state = requireSlotState(statesBySlot, slot.id)
    const progressedAt = state.progressionContext?.lastProgressedAt
    if (progressedAt && instantToMs(progressedAt) >= instantToMs(completedAt)) return []
    const exercise = { ...slot.exercise, sets: planned.plannedSets }
    const summary = summarizeSets(state, exercise, input)
    return summary.lastLoggedSet ? { ...state, ...nextTargetsOf(state, exercise, summary, input) } : []
  })
}

/** The slot's exercise with the range that the day has aimed for: its training location may have had a heavier load. */
function todaysTargets(
  state: ProgramExerciseState,
  exercise: ProgramSessionExercise,
  input: ProgramSessionCompletionInput,
) {
  const { nextRepMin, nextRepMax } = plannedExerciseOf(exercise, input) ?? state
  return { ...exercise, repMin: nextRepMin ?? exercise.repMin, repMax: nextRepMax ?? exercise.repMax }
}

function summarizeSets(
  state: ProgramExerciseState,
  exercise: ProgramSessionExercise,
  input: ProgramSessionCompletionInput,
): SlotPerformanceSummary {
  return summarizeSlotPerformance(
    todaysTargets(state, exercise, input),
    input.performances.filter(({ drillId }) => drillId === exercise.drillId),
  )
}

function nextTargetsOf(
  state: ProgramExerciseState,
  exercise: ProgramSessionExercise,
  summary: SlotPerformanceSummary,
  input: ProgramSessionCompletionInput,
) {
  const { completedAt, equipmentLoadSettings, preferredWeightUnit, equipmentCatalog } = input
  const advice = adviseProgression(todaysTargets(state, exercise, input), summary, {
    baseRepMin: exercise.repMin,
    baseRepMax: exercise.repMax,
    plannedWeight: plannedWeightOf(state, exercise, input),
    equipmentLoadSetupId: summary.equipmentLoadSetupId,
    equipmentLoadSettings: plannedExerciseOf(exercise, input)?.equipmentLoadSettings ?? equipmentLoadSettings,
    preferredWeightUnit,
    equipmentCatalog,
  })
  const next = {
    nextSuggestedWeight: advice.suggestedWeight,
    nextRepMin: advice.suggestedRepMin,
    nextRepMax: advice.suggestedRepMax,
  }
  return withProgressionContext(next, exercise, completedAt)
}

/** What the day asked for: less than the program's own load after a break, and the history's where the program has none. */
function plannedWeightOf(
  { nextSuggestedWeight }: ProgramExerciseState,
  exercise: ProgramSessionExercise,
  input: ProgramSessionCompletionInput,
): number | null {
  return plannedExerciseOf(exercise, input)?.nextSuggestedWeight ?? nextSuggestedWeight
}

function isAlreadyApplied(
  { lastAdjustedDayId, lastCompletedAt }: ProgramExerciseState,
  { dayId, completedAt }: ProgramSessionCompletionInput,
): boolean {
  return (
    lastAdjustedDayId === dayId || (lastCompletedAt !== null && instantToMs(lastCompletedAt) > instantToMs(completedAt))
  )
}

/**
 * The exercise as the day had planned it. It is known by its drill: an exercise that was removed since has moved those
 * after it to other slots.
 */
function plannedExerciseOf({ drillId }: ProgramSessionExercise, { completedExercises }: ProgramSessionCompletionInput) {
  return completedExercises?.find(({ plannedDrillId }) => plannedDrillId === drillId)
}

/** Whether the exercise's targets were edited after the day began; its sets then say nothing about the new ones. */
function wasTrainedToOtherTargets(exercise: ProgramSessionExercise, input: ProgramSessionCompletionInput): boolean {
  const planned = plannedExerciseOf(exercise, input)
  return planned !== undefined && slotTargetSignature(planned) !== slotTargetSignature(exercise)
}
