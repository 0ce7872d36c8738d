import { compareText } from '@/domain/basics/lists'
import { dayLoadSettings } from '@/domain/equipment/day-load-settings'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ProgramSessionCompletionPayload } from '@/domain/plans/plan-request-types'
import type { LinkedProgramSession, ProgramSessionCompletionEntry } from '@/domain/plans/program-run-types'
import type { ProgramExerciseState, ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { advanceProgramStatus } from '@/planning/programs/program-status'
import {
  type CompletionEffect,
  programWithout,
  progressOf,
  statesWithout,
} from '@/planning/progression/completion-undo'
import { applyProgramSessionCompletion } from '@/planning/progression/session-completion'
import { sessionWorkOf, trainedAtOf } from '@/planning/progression/session-work'
import { mergeProgramExerciseStates } from '@/planning/progression/slot-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type {
  PendingDayMutation,
  PendingProgramSessionCompletion,
  ProgramCompletionProjection,
} from '../queues/queue-entries'
import { dayIdsWithQueuedDelete, getDayById } from '../store/day-lookups'
import { applyProgramSessionCompletionPayload } from '../store/day-sessions'
import type { TrainingLogState } from '../store/training-log-state'
import { queuePendingProgramSessionCompletion, replaceDayQueue } from './queue-day-changes'
import { showProgramProgress } from './shown-program'

function locationOptionsOf({ userProfile }: TrainingLogState, day: TrainingDay) {
  const defaultLocation = pickEquipmentProfile(userProfile?.equipmentProfiles, userProfile?.defaultEquipmentProfileId)
  return {
    equipmentLoadSettings:
      dayLoadSettings(day, userProfile) ?? defaultLocation?.equipmentLoadSettings ?? emptyEquipmentLoadSettings,
    preferredWeightUnit: userProfile?.preferredWeightUnit ?? 'kg',
    equipmentCatalog: useCatalogStore().equipmentCatalog,
  }
}

/** The unfinished days that a day continues, as far as they are held. The backend's answer makes up for the rest. */
function continuedDaysOf(state: TrainingLogState, day: TrainingDay): TrainingDay[] {
  const source = getDayById(state, day.activeProgramSession?.continuedFromDayId)
  if (!source?.activeProgramSession || source.activeProgramSession.completedAt) return []
  return [source, ...continuedDaysOf(state, source)]
}

/** The program's days as the device knows them: a held day goes before the synchronised entry of its id. */
export function startHistoryOf(state: TrainingLogState, programId: string): ProgramSessionCompletionEntry[] {
  const deletedIds = dayIdsWithQueuedDelete(state)
  const sessions = new Map<string, LinkedProgramSession>()
  for (const { dayId, activeProgramSession } of useProgramsStore().getProgramStartHistory(programId)) {
    if (!deletedIds.has(dayId)) sessions.set(dayId, activeProgramSession)
  }
  for (const { dayId, activeProgramSession } of state.days) {
    if (activeProgramSession?.programId === programId) sessions.set(dayId, activeProgramSession)
  }
  return [...sessions].map(([id, { phase, programDayNumber, continuedFromDayId, completedAt }]) => ({
    id,
    phase,
    programDayNumber,
    continuedFromDayId,
    completedAt,
  }))
}

export interface CompletionRequest extends Omit<ProgramSessionCompletionPayload, 'completedAt'> {
  /** Now when absent. */
  completedAt?: string
}

interface CompletedDay {
  /** With its session completed. */
  day: TrainingDay
  completedAt: string
  program: ProgramRecord
  session: ProgramSessionRecord
}

/** Throws when the device holds too little to tell what finishing the day's session makes of the program. */
function requireCompletedDay(
  state: TrainingLogState,
  { dayId, programId, sessionId, completedAt: endedAt }: CompletionRequest,
): CompletedDay {
  const day = getDayById(state, dayId)
  const running = day?.activeProgramSession
  if (!day?.detailLoaded || !running) throw new Error(`Program day ${dayId} is missing complete local detail`)
  const programs = useProgramsStore()
  const program = programs.getProgramById(programId)
  const session = programs.getProgramSessions(programId).find(({ id }) => id === sessionId)
  if (!program || !session) {
    throw new Error(`Program session ${sessionId} is missing from the synchronized client replica`)
  }
  if (running.programId !== programId || running.sessionId !== sessionId) {
    throw new Error(`Program session ${sessionId} does not belong to day ${dayId}`)
  }
  const completedAt = running.completedAt ?? endedAt ?? new Date().toISOString()
  return { day: { ...day, activeProgramSession: { ...running, completedAt } }, completedAt, program, session }
}

function progressedStates(
  state: TrainingLogState,
  day: TrainingDay,
  session: ProgramSessionRecord,
  existingStates: readonly ProgramExerciseState[],
): ProgramExerciseState[] {
  const sessions = useProgramsStore().getProgramSessions(session.programId)
  return applyProgramSessionCompletion({
    program: { id: session.programId },
    session,
    sessions,
    ...sessionWorkOf(
      sessions,
      day,
      continuedDaysOf(state, day),
      (trained) => locationOptionsOf(state, trained).equipmentLoadSettings,
    ),
    existingStates,
    dayId: day.dayId,
    completedAt: trainedAtOf(day),
    ...locationOptionsOf(state, day),
  }).updatedStates
}

type QueuedCompletion = PendingProgramSessionCompletion

/** The program's queued completions of sessions that were trained after the given day, in the order of training. */
function completionsAfter(state: TrainingLogState, programId: string, earlier: TrainingDay): QueuedCompletion[] {
  const trainedAt = ({ dayId }: QueuedCompletion) => trainedAtOf(getDayById(state, dayId) ?? earlier)
  return state.pendingDayMutations
    .filter((entry) => entry.kind === 'completeProgramSession')
    .filter((entry) => entry.payload.programId === programId && entry.dayId !== earlier.dayId)
    .filter((entry) => trainedAt(entry) >= trainedAtOf(earlier))
    .sort((first, second) => compareText(trainedAt(first), trainedAt(second)))
}

type Standing = Pick<ProgramCompletionProjection, 'program' | 'exerciseStates'>

/** The program as if these queued sessions, which are in the order of training, were yet to come. */
function standingBefore(program: ProgramRecord, completions: readonly QueuedCompletion[]): Standing {
  const now = new Date().toISOString()
  const exerciseStates = useProgramsStore().getProgramExerciseStates(program.id)
  return completions.reduceRight<Standing>(
    (standing, { projection }) => {
      const effect: CompletionEffect = {
        before: { progress: progressOf(projection.previousProgram), states: projection.previousExerciseStates },
        after: { progress: progressOf(projection.program), states: projection.exerciseStates },
      }
      return {
        program: programWithout(effect, standing.program, now),
        exerciseStates: statesWithout(effect, standing.exerciseStates),
      }
    },
    { program, exerciseStates },
  )
}

/** What a completed session makes of the program. Those of `later` are yet to count. */
function progressBy(
  state: TrainingLogState,
  { day, completedAt, session }: CompletedDay,
  { program: previousProgram, exerciseStates: previousExerciseStates }: Standing,
  later: readonly QueuedCompletion[],
): ProgramCompletionProjection {
  const { dayId } = day
  const isEasierSession = day.activeProgramSession?.phase === 'deload'
  const updatedStates = isEasierSession ? [] : progressedStates(state, day, session, previousExerciseStates)
  const exerciseStates = mergeProgramExerciseStates(previousExerciseStates, updatedStates)
  const history = startHistoryOf(state, previousProgram.id)
    .filter(({ id }) => !later.some((entry) => entry.dayId === id))
    .map((entry) => (entry.id === dayId ? { ...entry, completedAt } : entry))
  const program = advanceProgramStatus(previousProgram, history, completedAt)
  return { program, exerciseStates, previousProgram, previousExerciseStates }
}

/** Shows the program as it stands after the `later` sessions have progressed it anew. */
function showProgressAfter(state: TrainingLogState, earlier: Standing, later: readonly QueuedCompletion[]): void {
  let standing = earlier
  const progressed = new Map<PendingDayMutation, QueuedCompletion>()
  for (const [index, entry] of later.entries()) {
    try {
      const completed = requireCompletedDay(state, entry.payload)
      const projection = progressBy(state, completed, standing, later.slice(index + 1))
      progressed.set(entry, { ...entry, projection, projectionStale: false })
      standing = projection
    } catch (error) {
      console.warn('[TrainingLog] A later program day could not progress anew', error)
    }
  }
  showProgramProgress(standing.program, standing.exerciseStates)
  if (progressed.size === 0) return
  // To the end: the last one in the queue is the one that shows.
  const others = state.pendingDayMutations.filter((entry) => !progressed.has(entry))
  replaceDayQueue(state, [...others, ...progressed.values()])
}

export interface ProgramSessionCompletionOutcome {
  success: true
  dayId: string
  completedAt: string
  updatedStates: ProgramExerciseState[]
  program: ProgramRecord
}

/** Finishes a day's session and advances its program. Throws, with nothing changed, when the device holds too little. */
export function completeSession(state: TrainingLogState, request: CompletionRequest): ProgramSessionCompletionOutcome {
  const completed = requireCompletedDay(state, request)
  const { day, completedAt, program: held } = completed
  const { dayId } = day
  const later = completionsAfter(state, held.id, day)
  const projection = progressBy(state, completed, standingBefore(held, later), later)

  const payload = { ...request, dayId, completedAt }
  applyProgramSessionCompletionPayload(state, payload)
  queuePendingProgramSessionCompletion(state, payload, projection)
  showProgressAfter(state, projection, later)
  const { program, exerciseStates, previousExerciseStates } = projection
  const updatedStates = exerciseStates.filter((slot) => !previousExerciseStates.includes(slot))
  return { success: true, dayId, completedAt, updatedStates, program }
}

/** Takes a day, as it was, out of its program's progress, with the completion that was still queued for it. */
export function withdrawSession(
  state: TrainingLogState,
  day: TrainingDay,
  completion: QueuedCompletion | undefined,
): void {
  const program = useProgramsStore().getProgramById(day.activeProgramSession?.programId)
  const later = program ? completionsAfter(state, program.id, day) : []
  if (!program || (!completion && later.length === 0)) return
  showProgressAfter(state, standingBefore(program, completion ? [completion, ...later] : later), later)
}
