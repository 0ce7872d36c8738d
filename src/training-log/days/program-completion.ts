import { dayLoadSettings } from '@/domain/equipment/day-load-settings'
import { emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ProgramSessionCompletionPayload } from '@/domain/plans/plan-request-types'
import type { LinkedProgramSession, ProgramSessionCompletionEntry } from '@/domain/plans/program-run-types'
import type { ProgramExerciseState, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { advanceProgramStatus } from '@/planning/programs/program-status'
import { applyProgramSessionCompletion } from '@/planning/progression/session-completion'
import { sessionWorkOf, trainedAtOf } from '@/planning/progression/session-work'
import { mergeProgramExerciseStates } from '@/planning/progression/slot-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { ProgramCompletionProjection } from '../queues/queue-entries'
import { dayIdsWithQueuedDelete, getDayById } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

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

function progressedStates(
  state: TrainingLogState,
  day: TrainingDay,
  session: ProgramSessionRecord,
  { programId, completedAt }: ProgramSessionCompletionPayload,
): ProgramExerciseState[] {
  const programs = useProgramsStore()
  return applyProgramSessionCompletion({
    program: { id: programId },
    session,
    sessions: programs.getProgramSessions(programId),
    ...sessionWorkOf(session, day, continuedDaysOf(state, day)),
    existingStates: programs.getProgramExerciseStates(programId),
    dayId: day.dayId,
    completedAt: trainedAtOf(day, completedAt),
    ...locationOptionsOf(state, day),
  }).updatedStates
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

export type CompletionRequest = Omit<ProgramSessionCompletionPayload, 'completedAt'>

/** A finished program session, with what it makes of the program. */
interface ProgramCompletion {
  payload: ProgramSessionCompletionPayload
  updatedStates: ProgramExerciseState[]
  projection: ProgramCompletionProjection
}

function requireProgramDay(state: TrainingLogState, { dayId, programId, sessionId }: CompletionRequest) {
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
  return { day, running, program, session }
}

/** What finishing a day's program session makes of the program. Throws when the device holds too little to tell. */
export function programCompletionOf(state: TrainingLogState, request: CompletionRequest): ProgramCompletion {
  const { day, running, program: previousProgram, session } = requireProgramDay(state, request)
  const completedAt = running.completedAt ?? new Date().toISOString()
  const payload = { ...request, dayId: day.dayId, completedAt }

  const previousExerciseStates = useProgramsStore().getProgramExerciseStates(payload.programId)
  const updatedStates = running.phase === 'deload' ? [] : progressedStates(state, day, session, payload)
  const exerciseStates = mergeProgramExerciseStates(previousExerciseStates, updatedStates)
  const history = startHistoryOf(state, payload.programId).map((entry) =>
    entry.id === day.dayId ? { ...entry, completedAt } : entry,
  )
  const program = advanceProgramStatus(previousProgram, history, completedAt)
  return { payload, updatedStates, projection: { program, exerciseStates, previousProgram, previousExerciseStates } }
}
