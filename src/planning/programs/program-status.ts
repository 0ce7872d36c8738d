import { latestText } from '@/domain/basics/lists'
import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber, textOrNull } from '@/domain/basics/unknown-values'
import type {
  ProgramLinkedDay,
  ProgramSessionCompletionEntry,
  ProgramSessionTally,
} from '@/domain/plans/program-run-types'
import { sessionsPerSplit } from '@/domain/plans/program-splits'
import type { ProgramPhase, ProgramRecord } from '@/domain/plans/program-types'

export interface TrainedProgram {
  program: ProgramRecord
  /** Its start history. */
  linkedDays: readonly Pick<ProgramLinkedDay, 'activeProgramSession'>[]
}

/** The training sessions of a program: always whole rotations of its split. */
export function totalProgramSessions({
  type,
  daysPerWeek,
  durationWeeks,
}: Pick<ProgramRecord, 'type' | 'daysPerWeek' | 'durationWeeks'>): number {
  const rotationLength = sessionsPerSplit(type, daysPerWeek)
  return Math.ceil((daysPerWeek * durationWeeks) / rotationLength) * rotationLength
}

/**
 * The number of the last workout before the easier week. It is above the planned one when a workout was deleted since, or
 * the program made shorter.
 */
export function lastTrainingDayNumber({ program, linkedDays }: TrainedProgram): number {
  const easierNumbers = dayNumbersOf(linkedDays, 'deload')
  if (easierNumbers.length > 0) return Math.min(...easierNumbers) - 1
  const numbers = dayNumbersOf(linkedDays, 'training')
  // The easier week goes on from there, also when the last workout before it was deleted.
  if (program.status === 'deload_active' && numbers.length > 0) return Math.max(...numbers)
  return Math.max(totalProgramSessions(program), ...numbers)
}

function dayNumbersOf(linkedDays: TrainedProgram['linkedDays'], phase: ProgramPhase): number[] {
  return linkedDays
    .filter(({ activeProgramSession }) => activeProgramSession.phase === phase)
    .map(({ activeProgramSession }) => activeProgramSession.programDayNumber)
    .filter(isPositiveNumber)
}

/**
 * The number as the lifter counts, in training or in the easier week: a deleted workout leaves its own unused, and those
 * after it move up.
 */
export function placeInPhase(phase: ProgramPhase, programDayNumber: number, trained: TrainedProgram): number {
  const numbers = new Set(dayNumbersOf(trained.linkedDays, phase))
  const earlier = [...numbers].filter((number) => number < programDayNumber)
  const lastBefore = phase === 'deload' ? lastTrainingDayNumber(trained) : 0
  // Later than all known ones, it may follow others that the history still lacks.
  const latestKnown = clamp(programDayNumber - 1, lastBefore, Math.max(lastBefore, ...numbers))
  return programDayNumber - latestKnown + earlier.length
}

export function completionEntryOf({
  dayId,
  activeProgramSession,
}: Pick<ProgramLinkedDay, 'dayId' | 'activeProgramSession'>): ProgramSessionCompletionEntry {
  const { phase, programDayNumber, continuedFromDayId, completedAt } = activeProgramSession
  return { id: dayId, phase, programDayNumber, continuedFromDayId, completedAt }
}

/**
 * Each program day counts once, by the first of its workouts that is completed. One that was continued on a later day
 * stays open on the device until the backend's copy of it comes.
 */
export function countCompletedProgramSessions(entries: readonly ProgramSessionCompletionEntry[]): ProgramSessionTally {
  const finished = entries.filter((entry) => textOrNull(entry.completedAt))
  const completed = finished.filter(
    ({ continuedFromDayId, phase }) =>
      !finished.some((entry) => entry.id === continuedFromDayId && entry.phase === phase),
  )
  const countOf = (phase: ProgramSessionCompletionEntry['phase']) =>
    new Set(completed.filter((entry) => entry.phase === phase).map(programDayKey)).size
  return {
    trainingSessions: countOf('training'),
    deloadSessions: countOf('deload'),
    latestCompletedAt: latestText(completed.map((entry) => textOrNull(entry.completedAt))),
  }
}

/** Alike for all workouts of a session that ran over several days. */
export function programDayKey({ id, programDayNumber }: ProgramSessionCompletionEntry): string {
  return isPositiveNumber(programDayNumber) ? `day-${Math.round(programDayNumber)}` : id
}

/** Ends the training or the easier week once its sessions are done. Gives the same object when nothing changes. */
export function advanceProgramStatus(
  program: ProgramRecord,
  entries: readonly ProgramSessionCompletionEntry[],
  completedAt: string | null = null,
): ProgramRecord {
  const { status, deload } = program
  if (status === 'completed') return program
  const { trainingSessions, deloadSessions, latestCompletedAt } = countCompletedProgramSessions(entries)
  const endsTraining = status === 'active' && trainingSessions >= totalProgramSessions(program)
  const endsDeload = status === 'deload_active' && deloadSessions >= deload.plannedSessions
  if (!endsTraining && !endsDeload && deloadSessions === deload.completedSessions) return program

  const at = latestText([latestCompletedAt, completedAt])
  if (!at) throw new Error(`Program ${program.id} has no completion timestamp`)
  const counted = { ...program, deload: { ...deload, completedSessions: deloadSessions }, updatedAt: at }
  if (endsTraining)
    return { ...counted, status: 'deload_pending', trainingCompletedAt: program.trainingCompletedAt || at }
  if (endsDeload)
    return { ...counted, status: 'completed', completedAt: at, deload: { ...counted.deload, completedAt: at } }
  return counted
}
