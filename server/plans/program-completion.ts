import { compareText } from '@/domain/basics/lists'
import type { ProgramDetail, ProgramExerciseState, ProgramRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { advanceProgramStatus, completionEntryOf } from '@/planning/programs/program-status'
import {
  type CompletionEffect,
  programWithout,
  progressOf,
  statesWithout,
} from '@/planning/progression/completion-undo'
import { trainedAtOf } from '@/planning/progression/session-work'
import { mergeProgramExerciseStates } from '@/planning/progression/slot-states'
import type { Change, UserScope } from '../calls/user-scope'
import { deleteDay, saveDay } from '../training/save-day'
import { readLinkedDays, readStoredDay, type StoredDay } from '../training/store/day-store'
import { progressedStates } from './day-progression'
import { storedPrograms, storeProgram } from './plan-store'

/** What completing one day did. */
interface Completion extends CompletionEffect {
  /** The unfinished days that this one continued, and so completed along with itself. */
  continuedDayIds: string[]
}

function readCompletion({ db, userId }: UserScope, dayId: string): Completion | undefined {
  return db.record('select record from program_completions where user_id = ? and day_id = ?', userId, dayId)
}

function writeCompletion({ db, userId }: UserScope, dayId: string, completion: Completion): void {
  db.run('insert or replace into program_completions values (?, ?, ?)', userId, dayId, JSON.stringify(completion))
}

function dropCompletion({ db, userId }: UserScope, dayId: string): void {
  db.run('delete from program_completions where user_id = ? and day_id = ?', userId, dayId)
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

interface CompletedDay {
  day: TrainingDay
  completion: Completion
}

/** The days that completed the program's sessions after the given one was trained, in the order of training. */
function completedAfter(scope: UserScope, programId: string, earlier: TrainingDay): CompletedDay[] {
  const since = trainedAtOf(earlier)
  const completed = readLinkedDays(scope, programId)
    .filter(({ dayId, activeProgramSession }) => {
      return dayId !== earlier.dayId && (activeProgramSession.completedAt ?? '') >= since
    })
    .flatMap(({ dayId }) => {
      const completion = readCompletion(scope, dayId)
      const day = completion && readStoredDay(scope, dayId)?.day
      return day && trainedAtOf(day) >= since ? { day, completion } : []
    })
  // An earlier release left a note of a reopened day. If another has continued it since, its sets count with that one.
  const continuedIds = new Set(completed.flatMap(({ completion }) => completion.continuedDayIds))
  return completed
    .filter(({ day }) => !continuedIds.has(day.dayId))
    .sort((first, second) => compareText(trainedAtOf(first.day), trainedAtOf(second.day)))
}

/** The program after the sets of a completed session, with a note of what they changed. */
function progressedBy(change: Change, detail: ProgramDetail, { day, completion }: CompletedDay): ProgramDetail {
  const { continuedDayIds, before, after } = completion
  const continuedDays = continuedDayIds.flatMap((id) => readStoredDay(change, id)?.day ?? [])
  const updated = progressedStates(change, detail, day, continuedDays)
  writeCompletion(change, day.dayId, {
    continuedDayIds,
    before: { ...before, states: detail.exerciseStates.filter((state) => updated.some(({ id }) => id === state.id)) },
    after: { ...after, states: updated },
  })
  return { ...detail, exerciseStates: mergeProgramExerciseStates(detail.exerciseStates, updated) }
}

/** Changes the program as if the `later` sessions were yet to come, and lets them progress it anew. */
function changeBefore(
  change: Change,
  later: readonly CompletedDay[],
  detail: ProgramDetail,
  step: (detail: ProgramDetail) => ProgramDetail,
): ProgramDetail {
  const exerciseStates = later.reduceRight(
    (states, { completion }) => statesWithout(completion, states),
    detail.exerciseStates,
  )
  const changed = step({ ...detail, exerciseStates })
  return storeProgram(
    change,
    later.reduce((progressed, completed) => progressedBy(change, progressed, completed), changed),
  )
}

/** Completes a day's program session and gives the slot states that it changed. A second time it does nothing. */
export function completeProgramDay(change: Change, stored: StoredDay, completedAt: string): ProgramExerciseState[] {
  const { dayId, activeProgramSession: session } = stored.day
  if (!session || session.completedAt) return []
  markSession(change, stored, completedAt)
  const continuedDayIds = completeContinuedDays(change, session.continuedFromDayId, completedAt)
  const detail = storedPrograms.read(change, session.programId)
  if (!detail) return []

  const day = { ...stored.day, activeProgramSession: { ...session, completedAt } }
  const later = completedAfter(change, session.programId, day)
  const program = advancedProgram(change, detail.program, completedAt)
  const progressed = changeBefore(change, later, { ...detail, program }, (earlier) => {
    // The sets of a day that was continued count with those of the day that finished the session.
    if (later.some(({ completion }) => completion.continuedDayIds.includes(dayId))) return earlier
    const before = { progress: progressOf(detail.program), states: [] }
    const after = { progress: progressOf(program), states: [] }
    return progressedBy(change, earlier, { day, completion: { continuedDayIds, before, after } })
  })
  return progressed.exerciseStates.filter((state) => !detail.exerciseStates.includes(state))
}

/** Takes back what completing the day did, and gives the program as it then stands; null when that has not changed. */
export function undoProgramCompletion(change: Change, stored: StoredDay): ProgramDetail | null {
  const { dayId, activeProgramSession: session } = stored.day
  if (!session?.completedAt) return null
  markSession(change, stored, null)
  const completion = readCompletion(change, dayId)
  const detail = storedPrograms.read(change, session.programId)
  if (!completion || !detail) return null

  for (const continuedId of completion.continuedDayIds) markSession(change, readStoredDay(change, continuedId), null)
  dropCompletion(change, dayId)
  return changeBefore(change, completedAfter(change, session.programId, stored.day), detail, (earlier) => ({
    ...earlier,
    program: programWithout(completion, earlier.program, change.nowIso),
    exerciseStates: statesWithout(completion, earlier.exerciseStates),
  }))
}

/** For good. No load of the program is worked out from the deleted sets any more. */
export function deleteDayWithProgress(change: Change, dayId: string): void {
  const day = readStoredDay(change, dayId)?.day
  deleteDay(change, dayId)
  const session = day?.activeProgramSession
  const detail = session && storedPrograms.read(change, session.programId)
  if (!detail) return

  const completion = session.completedAt ? readCompletion(change, dayId) : undefined
  dropCompletion(change, dayId)
  changeBefore(change, completedAfter(change, session.programId, day), detail, (earlier) => {
    if (!completion) return earlier
    const { program } = earlier
    const undone = { ...earlier, exerciseStates: statesWithout(completion, earlier.exerciseStates) }
    const [continued, ...others] = completion.continuedDayIds
      .flatMap((id) => readStoredDay(change, id)?.day ?? [])
      .filter(({ activeProgramSession }) => activeProgramSession?.completedAt)
    // The session stays finished, with what was done of it on the days that this one continued.
    if (continued) {
      const continuedDayIds = others.map((other) => other.dayId)
      return progressedBy(change, undone, { day: continued, completion: { ...completion, continuedDayIds } })
    }
    return { ...undone, program: programWithout(completion, program, change.nowIso) }
  })
}
