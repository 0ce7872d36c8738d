/*
 * Builds the progression state for each exercise slot of a program and carries earlier progression
 * over when the program is edited or restarted. Both paths first lay out fresh states for the new
 * sessions and then fill in what can be kept. An edit matches by session and drill, so a moved
 * exercise keeps its counts; a restart matches by session key, position and drill, and takes over
 * loads but no counts. States without a slot in the new sessions are left out.
 */
import {
  buildProgramSlotId,
  hasCurrentProgressionContext,
  slotTargetSignature,
  withProgressionContext,
} from '@/domain/plans/program-slots'
import type { ProgramExerciseState, ProgramSessionExercise, ProgramSessionRecord } from '@/domain/plans/program-types'
import { indexProgramStatesBySlot } from '@/domain/plans/slot-state-index'
import { reconcileProgressionContexts, upToDateProgramStates } from '../progression/slot-states'
import { sortProgramSessions } from './session-order'

/**
 * Keeps session and exercise beside the state, because a restart needs the session key and the
 * targets to find and compare the old slot.
 */
interface FreshSlot {
  session: ProgramSessionRecord
  exercise: ProgramSessionExercise
  state: ProgramExerciseState
}

function listFreshSlots(programId: string, sessions: readonly ProgramSessionRecord[]): FreshSlot[] {
  // An empty list of sessions throws here, before any state is built.
  return sortProgramSessions(sessions).flatMap((session) =>
    session.exercises.map((exercise, sourceIndex) => {
      // The id contains the position, as in `program:p1:p1_A:0`, so an exercise that moves gets
      // another id.
      const id = buildProgramSlotId(programId, session.id, sourceIndex)
      const state: ProgramExerciseState = {
        id,
        sourceExerciseInstanceId: id,
        programId,
        sessionId: session.id,
        sourceIndex,
        drillId: exercise.drillId,
        lastWeight: null,
        lastReps: null,
        lastRir: null,
        nextSuggestedWeight: exercise.suggestedLoad,
        nextRepMin: exercise.repMin,
        nextRepMax: exercise.repMax,
        completedSets: 0,
        completedSessions: 0,
        lastAdjustedDayId: null,
        lastCompletedAt: null,
      }
      // Null, because the slot has not progressed yet.
      return { session, exercise, state: withProgressionContext(state, exercise, null) }
    }),
  )
}

export function initialProgramExerciseStates(
  programId: string,
  sessions: readonly ProgramSessionRecord[],
): ProgramExerciseState[] {
  return listFreshSlots(programId, sessions).map(({ state }) => state)
}

/** The states of an edited program. A drill keeps its progression wherever in its session it has moved. */
export function reconcileProgramExerciseStates(
  programId: string,
  sessions: readonly ProgramSessionRecord[],
  states: readonly ProgramExerciseState[],
  previousSessions: readonly ProgramSessionRecord[] = [],
): ProgramExerciseState[] {
  const statesBySlot = indexProgramStatesBySlot(programId, states)
  // Leaves out the position, so moving within a session keeps the match; moving to another session
  // breaks it and starts afresh.
  const sessionDrillKey = ({ sessionId, drillId }: ProgramExerciseState) => `${sessionId}:${drillId}`
  // Without previous sessions the states are read against the edited ones.
  const earlierStates = new Map(
    reconcileProgressionContexts(states, previousSessions.length > 0 ? previousSessions : sessions).map(
      (reconciled) => {
        const stored = statesBySlot.get(reconciled.id)
        // A stored state whose context is current is kept as it is; otherwise the reconciled one
        // stands in.
        return [sessionDrillKey(reconciled), stored && hasCurrentProgressionContext(stored) ? stored : reconciled]
      },
    ),
  )
  const placed = initialProgramExerciseStates(programId, sessions).map((fresh) => {
    const { id, sourceExerciseInstanceId, sourceIndex } = fresh
    const earlier = earlierStates.get(sessionDrillKey(fresh))
    // Only the place comes from the fresh state. The id must change with the index, or two
    // exercises could claim one slot.
    return earlier ? { ...earlier, id, sourceExerciseInstanceId, sourceIndex } : fresh
  })
  // Has to follow the placing, since targets are compared slot by slot: a press with a new
  // `repMax` loses its 102.5 here but keeps its completed sessions.
  return upToDateProgramStates(placed, sessions)
}

/** The states of a restarted program: an unchanged slot goes on where it stood, and counts from zero. */
export function carryProgressionToRestart(
  newProgramId: string,
  newSessions: readonly ProgramSessionRecord[],
  oldSessions: readonly ProgramSessionRecord[],
  oldStates: readonly ProgramExerciseState[],
): ProgramExerciseState[] {
  // Session ids differ between the two programs, so the session key links them. The index is part
  // of the key: a drill that moved does not carry over.
  const placeKey = (sessionKey: string | undefined, state: ProgramExerciseState) =>
    `${sessionKey}:${state.sourceIndex}:${state.drillId}`
  const oldSessionKeys = new Map(oldSessions.map(({ id, sessionKey }) => [id, sessionKey]))
  const oldByPlace = new Map(
    upToDateProgramStates(oldStates, oldSessions).map((state) => [
      placeKey(oldSessionKeys.get(state.sessionId), state),
      state,
    ]),
  )

  return listFreshSlots(newProgramId, newSessions).map(({ session, exercise, state }) => {
    const old = oldByPlace.get(placeKey(session.sessionKey, state))
    // Other targets make the old load meaningless, so the slot keeps its fresh state.
    if (!old?.progressionContext || slotTargetSignature(old.progressionContext) !== slotTargetSignature(exercise))
      return state
    // Takes loads and rep targets only; set and session counts, the last adjusted day and the last
    // completion stay fresh.
    const { lastWeight, lastReps, lastRir, nextSuggestedWeight, nextRepMin, nextRepMax } = old
    const carried: ProgramExerciseState = {
      ...state,
      lastWeight,
      lastReps,
      lastRir,
      nextSuggestedWeight,
      nextRepMin,
      nextRepMax,
    }
    // The time of the last progress is kept although the counts restart.
    return withProgressionContext(carried, exercise, old.progressionContext.lastProgressedAt)
  })
}
