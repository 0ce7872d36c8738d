import { compareText, distinct, groupBy } from '@/domain/basics/lists'
import { isFiniteNumber, recordOrEmpty } from '@/domain/basics/unknown-values'
import { compareLocaleText } from '@/domain/naming/localized-text'
import {
  assertProgramSlotIdentity,
  buildProgramSlotId,
  hasCurrentProgressionContext,
  slotTargetSignature,
  withProgressionContext,
} from '@/domain/plans/program-slots'
import type { ProgramExerciseState, ProgramSessionExercise, ProgramSessionRecord } from '@/domain/plans/program-types'
import { parseInstantMs } from '@/domain/time/timestamps'

export type PlannedSession = Pick<ProgramSessionRecord, 'id' | 'programId' | 'exercises'>

interface Slot {
  id: string
  programId: string
  exercise: ProgramSessionExercise
}

export function validateProgressionContext(context: unknown): void {
  const { repMin, repMax, targetRirMin, targetRirMax, targetSignature, lastProgressedAt } = recordOrEmpty(context)
  const hasRange = [repMin, repMax].every((bound) => bound === null || isFiniteNumber(bound))
  const hasRir = isFiniteNumber(targetRirMin) && isFiniteNumber(targetRirMax) && targetRirMin <= targetRirMax
  const hasTime =
    lastProgressedAt === null || (typeof lastProgressedAt === 'string' && parseInstantMs(lastProgressedAt) !== null)
  if (!hasRange || !hasRir || !hasTime || typeof targetSignature !== 'string')
    throw new Error('Invalid program progression context')
}

function isNewerProgression(state: ProgramExerciseState, other: ProgramExerciseState): boolean {
  const order =
    compareText(state.progressionContext?.lastProgressedAt ?? '', other.progressionContext?.lastProgressedAt ?? '') ||
    state.completedSessions - other.completedSessions ||
    state.completedSets - other.completedSets ||
    compareText(state.lastAdjustedDayId ?? '', other.lastAdjustedDayId ?? '')
  return order > 0
}

/** The states as they must be read: fitted to the sessions' targets, with each drill's newest progression shared. */
export function upToDateProgramStates(
  states: readonly ProgramExerciseState[],
  sessions: readonly PlannedSession[],
): ProgramExerciseState[] {
  return propagateLatestProgression(reconcileProgressionContexts(states, sessions))
}

const drillKey = (programId: string, drillId: number) => `${programId}:${drillId}`

/** Resets the next targets of every state that were not made for the targets its slot has now. */
export function reconcileProgressionContexts(
  states: readonly ProgramExerciseState[],
  sessions: readonly PlannedSession[],
): ProgramExerciseState[] {
  const slots = sessions.flatMap(listSlots)
  const exercisesBySlot = new Map(slots.map(({ id, exercise }) => [id, exercise]))
  const slotsByDrill = groupBy(slots, ({ programId, exercise }) => drillKey(programId, exercise.drillId))
  const drillsWithLostSlots = new Set(
    states.filter(({ id }) => !exercisesBySlot.has(id)).map(({ programId, drillId }) => drillKey(programId, drillId)),
  )

  // A state from before there were contexts is trusted only when its drill can have had no other targets.
  const hasOneTarget = ({ programId, drillId }: ProgramExerciseState) => {
    const key = drillKey(programId, drillId)
    const signatures = distinct((slotsByDrill.get(key) ?? []).map(({ exercise }) => slotTargetSignature(exercise)))
    return signatures.length === 1 && !drillsWithLostSlots.has(key)
  }

  return states.map((state) => {
    const exercise = exercisesBySlot.get(state.id)
    if (exercise?.drillId !== state.drillId) return state
    const context = state.progressionContext
    if (!context)
      return hasOneTarget(state)
        ? withProgressionContext(state, exercise, state.lastCompletedAt)
        : resetToSlot(state, exercise)
    validateProgressionContext(context)
    const fitsSlot =
      hasCurrentProgressionContext(state) && slotTargetSignature(context) === slotTargetSignature(exercise)
    return fitsSlot ? state : resetToSlot(state, exercise)
  })
}

export function listSlots({ id, programId, exercises }: PlannedSession): Slot[] {
  return exercises.map((exercise, index) => ({ id: buildProgramSlotId(programId, id, index), programId, exercise }))
}

function resetToSlot(state: ProgramExerciseState, exercise: ProgramSessionExercise): ProgramExerciseState {
  const reset: ProgramExerciseState = {
    ...state,
    nextSuggestedWeight: null,
    nextRepMin: exercise.repMin,
    nextRepMax: exercise.repMax,
  }
  return withProgressionContext(reset, exercise, null)
}

/** Slots that train the same drill towards the same targets progress as one. */
export function propagateLatestProgression(states: readonly ProgramExerciseState[]): ProgramExerciseState[] {
  const newestByKey = new Map<string | null, ProgramExerciseState>()
  for (const state of states) {
    const key = sharedProgressionKey(state)
    if (key === null || !state.progressionContext?.lastProgressedAt) continue
    const newest = newestByKey.get(key)
    if (!newest || isNewerProgression(state, newest)) newestByKey.set(key, state)
  }
  return states.map((state) => {
    const newest = newestByKey.get(sharedProgressionKey(state))
    if (!newest?.progressionContext) return state
    const { nextSuggestedWeight, nextRepMin, nextRepMax, progressionContext } = newest
    return { ...state, nextSuggestedWeight, nextRepMin, nextRepMax, progressionContext: { ...progressionContext } }
  })
}

/** Null for a state without a current context, which neither gives nor takes. */
function sharedProgressionKey(state: ProgramExerciseState): string | null {
  const context = state.progressionContext
  if (!context || !hasCurrentProgressionContext(state)) return null
  return `${drillKey(state.programId, state.drillId)}:${slotTargetSignature(context)}`
}

/** All states with the updates in their places, ordered by session and position. */
export function mergeProgramExerciseStates(
  existing: readonly ProgramExerciseState[],
  updates: readonly ProgramExerciseState[],
): ProgramExerciseState[] {
  const merged = indexOnce(existing, 'Existing program exercise states contain duplicate slot')
  for (const [id, update] of indexOnce(updates, 'Program exercise state updates contain duplicate slot')) {
    const current = merged.get(id)
    if (!current) throw new Error(`Program exercise state update references unknown slot ${id}`)
    if (current.programId !== update.programId)
      throw new Error(`Program exercise state update ${id} belongs to another program`)
    merged.set(id, update)
  }
  return [...merged.values()].sort(
    (first, second) =>
      compareLocaleText(first.sessionId, second.sessionId, 'en') || first.sourceIndex - second.sourceIndex,
  )
}

function indexOnce(
  states: readonly ProgramExerciseState[],
  duplicateMessage: string,
): Map<string, ProgramExerciseState> {
  const statesById = new Map<string, ProgramExerciseState>()
  for (const state of states) {
    assertProgramSlotIdentity(state)
    if (statesById.has(state.id)) throw new Error(`${duplicateMessage} ${state.id}`)
    statesById.set(state.id, state)
  }
  return statesById
}
