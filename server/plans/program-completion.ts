import { canonicalHash } from '@/domain/basics/canonical-hash'
import { distinct } from '@/domain/basics/lists'
import type { ProgramDetail, ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import { advanceProgramStatus, completionEntryOf } from '@/planning/programs/program-status'
import { mergeProgramExerciseStates } from '@/planning/progression/slot-states'
import type { Change, UserScope } from '../calls/user-scope'
import { deleteDay, saveDay } from '../training/save-day'
import { readLinkedDays, readStoredDay, type StoredDay } from '../training/store/day-store'
import { progressedStates } from './day-progression'
import { storedPrograms, storeProgram } from './plan-store'

type ProgramProgress = Pick<ProgramRecord, 'status' | 'trainingCompletedAt' | 'completedAt' | 'deload'>

/** What completing one day did. */
interface Completion {
  /** The unfinished days that this one continued, and so completed along with itself. */
  continuedDayIds: string[]
  before: { progress: ProgramProgress; states: ProgramExerciseState[] }
  after: { progress: ProgramProgress; states: ProgramExerciseState[] }
  /** Drills whose progression has moved on from this day's sets, so that a reopening couldn't take it back. */
  settledDrillIds: number[]
}

function readCompletion({ db, userId }: UserScope, dayId: string): Completion | undefined {
  return db.record('select record from program_completions where user_id = ? and day_id = ?', userId, dayId)
}

function writeCompletion({ db, userId }: UserScope, dayId: string, completion: Completion): void {
  db.run('insert or replace into program_completions values (?, ?, ?)', userId, dayId, JSON.stringify(completion))
}

function progressOf({ status, trainingCompletedAt, completedAt, deload }: ProgramRecord): ProgramProgress {
  return { status, trainingCompletedAt, completedAt, deload }
}

/** The program in the status that its completed days give it. */
export function advancedProgram(scope: UserScope, program: ProgramRecord, at: string): ProgramRecord {
  return advanceProgramStatus(program, readLinkedDays(scope, program.id).map(completionEntryOf), at)
}

/** No update of a day says whether its session is completed, so this conflicts with none and makes none outdated. */
function markSession(change: Change, stored: StoredDay | null | undefined, completedAt: string | null): void {
  const session = stored?.day.activeProgramSession
  if (session)
    saveDay(change, stored, { ...stored, day: { ...stored.day, activeProgramSession: { ...session, completedAt } } })
}

/** A session is counted by the day that began it, so every day back to that one is completed too. */
function completeContinuedDays(change: Change, dayId: string | null, completedAt: string): string[] {
  const stored = dayId ? readStoredDay(change, dayId) : null
  const session = stored?.day.activeProgramSession
  if (!session || session.completedAt) return []
  markSession(change, stored, completedAt)
  return [stored.day.dayId, ...completeContinuedDays(change, session.continuedFromDayId, completedAt)]
}

/** Completes a day's program session and gives the slot states that it changed. A second time it does nothing. */
export function completeProgramDay(change: Change, stored: StoredDay, completedAt: string): ProgramExerciseState[] {
  const { dayId, activeProgramSession: session } = stored.day
  if (!session || session.completedAt) return []
  markSession(change, stored, completedAt)
  const continuedDayIds = completeContinuedDays(change, session.continuedFromDayId, completedAt)
  const detail = storedPrograms.read(change, session.programId)
  if (!detail) return []

  const settledDrillIds = readCompletion(change, dayId)?.settledDrillIds ?? []
  const continuedDays = continuedDayIds.flatMap((id) => readStoredDay(change, id)?.day ?? [])
  const updated = progressedStates(change, detail, stored.day, continuedDays, completedAt).filter(
    (state) => !settledDrillIds.includes(state.drillId),
  )
  const program = advancedProgram(change, detail.program, completedAt)
  storeProgram(change, {
    ...detail,
    program,
    exerciseStates: mergeProgramExerciseStates(detail.exerciseStates, updated),
  })
  const replaced = detail.exerciseStates.filter((state) => updated.some(({ id }) => id === state.id))
  writeCompletion(change, dayId, {
    continuedDayIds,
    before: { progress: progressOf(detail.program), states: replaced },
    after: { progress: progressOf(program), states: updated },
    settledDrillIds,
  })
  return updated
}

/** The drills of which a slot is no longer as the completion left it: a later workout or an edit has built on it. */
function overtakenDrillIds({ after }: Completion, states: readonly ProgramExerciseState[]): number[] {
  const current = new Set(states.map(canonicalHash))
  return after.states.filter((state) => !current.has(canonicalHash(state))).map((state) => state.drillId)
}

function withoutCompletion(detail: ProgramDetail, completion: Completion, now: string): ProgramDetail {
  const { before, after, settledDrillIds } = completion
  const progressHash = canonicalHash(progressOf(detail.program))
  // Without any, the program must not count as edited now: that would outrank an edit which a device gives back.
  const isProgressToUndo =
    progressHash === canonicalHash(after.progress) && progressHash !== canonicalHash(before.progress)
  const restored = before.states.filter((state) => !settledDrillIds.includes(state.drillId))
  return {
    ...detail,
    program: isProgressToUndo ? { ...detail.program, ...before.progress, updatedAt: now } : detail.program,
    exerciseStates: mergeProgramExerciseStates(detail.exerciseStates, restored),
  }
}

/**
 * Takes back what completing the day did, except where something later has built on it, and gives the program
 * as it then stands; null when that has not changed.
 */
export function undoProgramCompletion(change: Change, stored: StoredDay): ProgramDetail | null {
  const { dayId, activeProgramSession: session } = stored.day
  if (!session?.completedAt) return null
  markSession(change, stored, null)
  const completion = readCompletion(change, dayId)
  const detail = storedPrograms.read(change, session.programId)
  if (!completion || !detail) return null

  for (const continuedId of completion.continuedDayIds) markSession(change, readStoredDay(change, continuedId), null)
  const settledDrillIds = distinct([
    ...completion.settledDrillIds,
    ...overtakenDrillIds(completion, detail.exerciseStates),
  ])
  const undone = withoutCompletion(detail, { ...completion, settledDrillIds }, change.nowIso)
  const nothing = { progress: progressOf(undone.program), states: [] }
  writeCompletion(change, dayId, { continuedDayIds: [], before: nothing, after: nothing, settledDrillIds })
  return storeProgram(change, undone)
}

/** For good. No load of the program is worked out from the deleted sets any more. */
export function deleteDayWithProgress(change: Change, dayId: string): void {
  const stored = readStoredDay(change, dayId)
  const session = stored?.day.activeProgramSession
  if (!stored || !session?.completedAt) {
    deleteDay(change, dayId)
    return
  }
  const program = storedPrograms.read(change, session.programId)?.program
  const undone = undoProgramCompletion(change, stored)
  // One that has ended stays so: it would come back beside the program that has followed it.
  if (undone && program?.status === 'completed') storeProgram(change, { ...undone, program })
  deleteDay(change, dayId)
  // The session stays finished, with what was done of it on the day that this one continued.
  const continued = session.continuedFromDayId && readStoredDay(change, session.continuedFromDayId)
  if (continued) completeProgramDay(change, continued, session.completedAt)
}
