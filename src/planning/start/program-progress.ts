/*
 * Works out what a program's card shows: how many sessions of the present phase are completed,
 * begun or left, and the name and exercises of the next workout. The program's status picks the
 * phase, and the phase decides which linked days count and where the totals come from. The
 * decision, made elsewhere, supplies the next session and, for a continued one, the sets already
 * done. The three counts add up to the total, which is also the number of segments.
 */
import { clamp } from '@/domain/basics/numbers'
import type { NextProgramSessionDecision, ProgramLinkedDay } from '@/domain/plans/program-run-types'
import { buildProgramSlotId } from '@/domain/plans/program-slots'
import type { ProgramPhase, ProgramRecord } from '@/domain/plans/program-types'
import type { Translate } from '@/locales/message-types'
import {
  completionEntryOf,
  countCompletedProgramSessions,
  programDayKey,
  type TrainedProgram,
  totalProgramSessions,
} from '../programs/program-status'
import { programWorkoutName } from '../programs/program-workout-name'
import type { PreviewExercise, PreviewItem, ProgramProgress, ProgramProgressSegment } from './workout-card-types'

const phaseOf = ({ status }: ProgramRecord): ProgramPhase => (status === 'deload_active' ? 'deload' : 'training')

/** What the workout that the program goes on with is called. */
export function nextWorkoutName(
  trained: TrainedProgram,
  { programDayNumber, session }: NextProgramSessionDecision,
  translate: Translate,
): string {
  return programWorkoutName({ phase: phaseOf(trained.program), programDayNumber }, trained, session, translate)
}

export interface ProgramProgressInput {
  program: ProgramRecord
  decision: NextProgramSessionDecision
  /** Its start history (`startHistoryWithLocalDays`), which is whole also where the device lacks older days. */
  linkedDays: readonly ProgramLinkedDay[]
  previewOf: (keyPrefix: string, items: readonly PreviewItem[]) => PreviewExercise[]
  translate: Translate
}

function countSessions(program: ProgramRecord, linkedDays: readonly ProgramLinkedDay[], isDeload: boolean) {
  // Comparing the two booleans keeps deload days in the deload and days of any other phase in
  // training.
  const days = linkedDays.map(completionEntryOf).filter(({ phase }) => (phase === 'deload') === isDeload)
  // A session that ran over several days is one session.
  const begun = new Set(days.map(programDayKey)).size
  // In the deload the number done is read from the program's record, in training it is counted
  // from the days.
  const done = isDeload ? program.deload.completedSessions : countCompletedProgramSessions(days).trainingSessions
  // `||` makes a planned count of 0 fall back to one session for each training day of the week.
  const planned = isDeload ? program.deload.plannedSessions || program.daysPerWeek : totalProgramSessions(program)
  // At least one, so that the card has a segment even when nothing is planned.
  const total = Math.max(1, planned)
  const completed = Math.min(done, total)
  // With 6 begun, 4 done and 12 in all, 2 are partial. The record may count more deload sessions
  // as done than there are days here, which would make the difference negative. The upper bound
  // keeps completed and partial within the total.
  return { total, completed, partial: clamp(begun - done, 0, total - completed) }
}

/** Of a workout that goes on on another day, only what is left of it. */
function exercisesToDo(programId: string, decision: NextProgramSessionDecision) {
  const { id: sessionId, exercises } = decision.session
  // Other kinds of decision show the whole session, as only a continued one carries set counts by
  // slot.
  if (decision.kind !== 'continue') return exercises
  return exercises.filter((_, index) => {
    const slotId = buildProgramSlotId(programId, sessionId, index)
    // Slots are known by position, so the index must be that of the unfiltered list. A slot
    // without a planned count gets 0 and drops out, as does one whose planned sets are all done.
    const planned = decision.plannedSetsBySourceExerciseInstanceId.get(slotId) ?? 0
    return planned > (decision.completedBySourceExerciseInstanceId.get(slotId) ?? 0)
  })
}

export function buildProgramProgress({
  program,
  decision,
  linkedDays,
  previewOf,
  translate,
}: ProgramProgressInput): ProgramProgress {
  const isDeload = program.status === 'deload_active'
  const { total, completed, partial } = countSessions(program, linkedDays, isDeload)
  // Segments fill from the left, whichever workouts they stand for: 4 completed and 2 partial make
  // 0 to 3 completed, 4 and 5 partial and the rest remaining.
  const statusAt = (index: number): ProgramProgressSegment['status'] => {
    if (index < completed) return 'completed'
    return index < completed + partial ? 'partial' : 'remaining'
  }
  return {
    phase: phaseOf(program),
    isContinuation: decision.kind !== 'start',
    name: program.name,
    workoutName: nextWorkoutName({ program, linkedDays }, decision, translate),
    exercises: previewOf(`program-session-${decision.session.id}`, exercisesToDo(program.id, decision)),
    completedSessions: completed,
    partialSessions: partial,
    remainingSessions: total - completed - partial,
    totalSessions: total,
    segments: Array.from({ length: total }, (_, index) => ({ index, status: statusAt(index) })),
  }
}
