import type {
  ProgramCreatePayload,
  ProgramDeloadAction,
  ProgramSessionInput,
  ProgramUpdatePayload,
} from '@/domain/plans/plan-request-types'
import { sessionsPerSplit } from '@/domain/plans/program-splits'
import type { ProgramDetail, ProgramRecord, ProgramSessionRecord, ProgramSettings } from '@/domain/plans/program-types'
import {
  carryProgressionToRestart,
  initialProgramExerciseStates,
  reconcileProgramExerciseStates,
} from '../programs/program-states'

/** A copy of what the user chose about a program, without anything else the record holds. */
export function programSettingsOf(program: ProgramSettings): ProgramSettings {
  return {
    name: program.name,
    type: program.type,
    objective: program.objective,
    exercisePreference: program.exercisePreference,
    daysPerWeek: program.daysPerWeek,
    minutesPerSession: program.minutesPerSession,
    durationWeeks: program.durationWeeks,
    focusMuscleGroupId: program.focusMuscleGroupId ?? null,
    equipmentProfileIds: [...program.equipmentProfileIds],
    calibrationRequired: program.calibrationRequired,
  }
}

/** The record of a created program. `now` is an ISO instant, here and below. */
export function buildProgramRecord(
  id: string,
  { program }: Pick<ProgramCreatePayload, 'program'>,
  previous: ProgramRecord | null | undefined,
  now: string,
): ProgramRecord {
  const startsNow = (program.status ?? 'active') === 'active'
  return {
    id,
    ...programSettingsOf(program),
    status: program.status ?? previous?.status ?? 'active',
    createdAt: previous?.createdAt ?? now,
    updatedAt: now,
    startedAt: previous?.startedAt ?? (startsNow ? now : null),
    trainingCompletedAt: previous?.trainingCompletedAt ?? null,
    completedAt: previous?.completedAt ?? null,
    deload: previous?.deload ?? {
      plannedSessions: sessionsPerSplit(program.type, program.daysPerWeek),
      completedSessions: 0,
      startedAt: null,
      completedAt: null,
      skippedAt: null,
    },
  }
}

export function defaultProgramSessionId(programId: string, sessionKey: string): string {
  return `${programId}_${sessionKey}`
}

function buildProgramSessionRecords(
  programId: string,
  sessions: readonly ProgramSessionInput[],
  now: string,
): ProgramSessionRecord[] {
  return sessions.map((session, position) => ({
    id: session.id ?? defaultProgramSessionId(programId, session.sessionKey),
    programId,
    weekIndex: session.weekIndex ?? position + 1,
    sessionKey: session.sessionKey,
    label: session.label,
    categoryId: session.categoryId ?? null,
    estimatedMinutes: session.estimatedMinutes,
    feasibility: session.feasibility,
    equipmentProfileId: session.equipmentProfileId ?? null,
    exercises: session.exercises,
    createdAt: session.createdAt ?? now,
    updatedAt: now,
  }))
}

/**
 * The program with the fields that an update gives. Only the focus can be cleared with null. One that is made longer while it
 * waits for the choice of its easier week trains on.
 */
export function withProgramEdits<Program extends ProgramCreatePayload['program']>(
  program: Program,
  update: ProgramUpdatePayload,
): Program {
  const status = update.status ?? program.status
  const isLonger = (update.durationWeeks ?? 0) > program.durationWeeks
  return {
    ...program,
    name: update.name ?? program.name,
    status: status === 'deload_pending' && isLonger ? 'active' : status,
    exercisePreference: update.exercisePreference ?? program.exercisePreference,
    minutesPerSession: update.minutesPerSession ?? program.minutesPerSession,
    durationWeeks: update.durationWeeks ?? program.durationWeeks,
    equipmentProfileIds: [...(update.equipmentProfileIds ?? program.equipmentProfileIds)],
    focusMuscleGroupId:
      update.focusMuscleGroupId === undefined ? program.focusMuscleGroupId : update.focusMuscleGroupId,
  }
}

export function buildCreatedProgram(id: string, payload: ProgramCreatePayload, now: string): ProgramDetail {
  const sessions = buildProgramSessionRecords(id, payload.sessions, now)
  return {
    success: true,
    program: buildProgramRecord(id, payload, null, now),
    sessions,
    exerciseStates: initialProgramExerciseStates(id, sessions),
  }
}

/** Sessions and states change only when the update brings sessions, and of those only what the lifter has changed. */
export function buildUpdatedProgram(current: ProgramDetail, update: ProgramUpdatePayload, now: string): ProgramDetail {
  const program = { ...withProgramEdits(current.program, update), updatedAt: now }
  if (!update.sessions) return { ...current, program }
  const unchangedIds = new Set(update.sessions.filter(({ isUnchanged }) => isUnchanged).map(({ id }) => id))
  const unchanged = new Map(current.sessions.filter(({ id }) => unchangedIds.has(id)).map((known) => [known.id, known]))
  const sessions = buildProgramSessionRecords(program.id, update.sessions, now).map(
    (session) => unchanged.get(session.id) ?? session,
  )
  const exerciseStates = reconcileProgramExerciseStates(program.id, sessions, current.exerciseStates, current.sessions)
  return { success: true, program, sessions, exerciseStates }
}

/** A new program with the plan of a completed one, going on from where its progression stood. */
export function buildRestartedProgram(newId: string, completed: ProgramDetail, now: string): ProgramDetail {
  const plans = completed.sessions.map((session) => ({ ...session, id: undefined }))
  const sessions = buildProgramSessionRecords(newId, plans, now)
  return {
    success: true,
    program: buildProgramRecord(newId, { program: { ...completed.program, status: 'active' } }, null, now),
    sessions,
    exerciseStates: carryProgressionToRestart(newId, sessions, completed.sessions, completed.exerciseStates),
  }
}

/** The program after the answer to whether it ends with an easier week. */
export function withDeloadChoice(program: ProgramRecord, action: ProgramDeloadAction, now: string): ProgramRecord {
  if (action === 'start') {
    const deload = { ...program.deload, completedSessions: 0, startedAt: now, completedAt: null, skippedAt: null }
    return { ...program, status: 'deload_active', deload, updatedAt: now }
  }
  return {
    ...program,
    status: 'completed',
    trainingCompletedAt: program.trainingCompletedAt ?? now,
    completedAt: now,
    deload: { ...program.deload, skippedAt: now },
    updatedAt: now,
  }
}
