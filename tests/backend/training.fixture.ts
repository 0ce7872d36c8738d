/*
 * Builds the requests and records that the backend tests send, all set in March 2026 and tied
 * together by ids derived from the day number. dayPayload and setPayload are the base, and the
 * program start, the template start and the held day are made from them, so their ids and times
 * agree. The list of changes at the end must be sent in its order, since later requests use what
 * earlier ones made: restarting p1 creates the p2 that is deleted near the end.
 */
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { ProgramCreatePayload, ProgramStartPayload, TemplateStartPayload } from '@/domain/plans/plan-request-types'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import {
  activeProgramExerciseFixture,
  programExerciseFixture,
  programFixture,
  programSessionFixture,
  templateFixture,
} from '@/domain/plans/plans.fixture'
import { normalizeLoggedSet } from '@/domain/sets/normalize-logged-set'
import type { SyncClientRequest, SyncClientResponse } from '@/domain/sync/sync-client'
import type { DayCreatePayload, TrainingDay } from '@/domain/training-days/training-day'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import type { LoadValue } from '@/domain/units/load-value'
import { buildActiveTemplateSession } from '@/planning/day-plans/active-template-session'
import { programSettingsOf } from '@/planning/records/program-records'
import { onboardingPayload, ownDrillDraft } from './account.fixture'

export const bench = 9_001_000_101
export const dumbbellBench = 9_001_000_102

export const kg = (value: number): LoadValue => ({ value, unit: 'kg' })

/**
 * The day is padded to two digits, 5 becoming "05", to keep the text a valid ISO date that also
 * sorts by time. Nothing checks the range, so callers must stay within 1 to 31.
 */
const dateInMarch = (day: number) => `2026-03-${String(day).padStart(2, '0')}`

/** An instant in March 2026, some minutes after 16:00 UTC. */
export const at = (day: number, minute = 0) => `${dateInMarch(day)}T16:${String(minute).padStart(2, '0')}:00.000Z`

/** The live workout "d5" on 5 March. */
export function dayPayload(day: number, fields: Partial<DayCreatePayload> = {}): DayCreatePayload {
  // The given fields come last and win. Changing one does not adjust the others: a new startedAt
  // leaves date and registeredAt on the numbered day.
  return {
    dayId: `d${day}`,
    entryMode: 'live',
    registeredAt: at(day),
    date: dateInMarch(day),
    ownWeight: kg(80),
    ...fields,
  }
}

/** The set "d5-2", done two minutes into "d5". */
export function setPayload(day: number, number: number, fields: Partial<AddExerciseRequest> = {}): AddExerciseRequest {
  // The set's number is also its minute, so later sets have later times; it must stay below 60 to
  // give a valid time. Overriding setNumber changes neither the id nor the time.
  return {
    dayId: `d${day}`,
    clientExerciseId: `d${day}-${number}`,
    registeredAt: at(day, number),
    drillId: bench,
    sourceExerciseInstanceId: 'free:bench',
    setNumber: number,
    repetitions: 8,
    load: kg(100),
    rir: 2,
    ...fields,
  }
}

/**
 * For 'A' this gives "program:p1:p1_A:0". The planned exercise and the sets logged for it must
 * carry the same text, which is how a set is linked to its place in the program.
 */
export const slotOf = (sessionKey: string) => `program:p1:p1_${sessionKey}:0`

/** Two sessions, A and B, each two sets of bench press. One week of it is the whole program. */
export const programPayload: ProgramCreatePayload = {
  programId: 'p1',
  program: programSettingsOf(programFixture({ daysPerWeek: 2, durationWeeks: 1 })),
  sessions: ['A', 'B'].map((sessionKey, index) =>
    programSessionFixture({
      id: `p1_${sessionKey}`,
      sessionKey,
      weekIndex: index + 1,
      exercises: [programExerciseFixture({ drillId: bench, sets: 2 })],
    }),
  ),
}

/**
 * Starts a session of program p1 on the numbered day: programStart(2, 'A') gives day "d2", session
 * "p1_A" and program day 1. Any key other than 'A' counts as program day 2. The fields override
 * the active session only, not the day around it.
 */
export function programStart(
  day: number,
  sessionKey: string,
  fields: Partial<ActiveProgramSession> = {},
): ProgramStartPayload {
  const start = { ...dayPayload(day), programId: 'p1', equipmentProfileId: 'gym' }
  // The day id is taken from the payload above, so that the session and the day it is sent with
  // cannot name different days.
  const activeProgramSession: ActiveProgramSession = {
    programId: 'p1',
    sessionId: `p1_${sessionKey}`,
    dayId: start.dayId,
    label: sessionKey,
    equipmentProfileId: 'gym',
    phase: 'training',
    programDayNumber: sessionKey === 'A' ? 1 : 2,
    continuedFromDayId: null,
    continuedAt: null,
    continuedFromCompletedSetCount: null,
    originalPlannedSetCount: null,
    completedAt: null,
    exercises: [
      activeProgramExerciseFixture({ sourceExerciseInstanceId: slotOf(sessionKey), drillId: bench, sets: 2 }),
    ],
    ...fields,
  }
  return { ...start, activeProgramSession }
}

/**
 * One object is shared by all users of this module, so it must not be changed in place. Requests
 * that need another id spread it into a copy.
 */
export const savedWorkout = templateFixture()

/**
 * The active session is built by the app's own planning code from the same day fields that are
 * sent, so the request has the shape that a device would produce.
 */
export function templateStart(day: number): TemplateStartPayload {
  const start = { ...dayPayload(day), templateId: savedWorkout.id, equipmentProfileId: 'gym' }
  return {
    ...start,
    startMode: 'new',
    activeTemplateSession: buildActiveTemplateSession({ ...start, template: savedWorkout }),
  }
}

/** What a device asks that has taken over this answer; without one, a new device. */
export function syncRequestAfter(answer?: SyncClientResponse): SyncClientRequest {
  // Every field falls back to null when there is no answer or no manifest in it, which is how a
  // device says that it holds nothing yet.
  return {
    knownClientDataKey: answer?.manifest?.clientDataKey ?? null,
    knownCatalogVersion: answer?.manifest?.catalogVersion ?? null,
    knownRecommendationSnapshotKey: answer?.manifest?.recommendationSnapshotKey ?? null,
    knownDomainRevisions: answer?.manifest?.domainRevisions ?? null,
  }
}

/**
 * Spread into the day update further down: a new body weight of 81 kg instead of the usual 80,
 * together with the time at which it was registered.
 */
const weighing = { ownWeight: kg(81), bodyweightRegistration: { registeredAt: at(1, 5), note: null } }
/**
 * Used both for the direct change of drill and for the arrangement inside the restored day, so the
 * two describe the same move from bench to dumbbells.
 */
const move = {
  sourceExerciseInstanceId: 'free:bench',
  sourceDrillId: bench,
  targetDrillId: dumbbellBench,
  targetDrillLabel: 'Dumbbells',
}

/** A finished workout of two sets, as a device holds it. */
export function heldDay(day: number): TrainingDay {
  // A logged set has an id and a revision that the request lacks. The id repeats clientExerciseId,
  // so for day 4 the sets are "d4-1" and "d4-2", the first of which the restore request names.
  const sets = [1, 2].map((number) => ({ ...setPayload(day, number), id: `d${day}-${number}`, revision: 1 }))
  // The normalizer is given the time under registered as well, and the body weight of 80 kg that
  // dayPayload also uses.
  const exercises = sets.map((set) => normalizeLoggedSet({ ...set, registered: set.registeredAt, ownWeight: kg(80) }))
  // The first two times are those of sets 1 and 2, so the workout's start and end fit its sets; it
  // was closed at minute 9.
  const [startedAt, endedAt, closedAt] = [at(day, 1), at(day, 2), at(day, 9)]
  // Closing, last activity and the timing lock share one instant, as for a workout that was not
  // touched after it was finished.
  const closing = { closedAt, closedReason: 'manual' as const, lastActivityAt: closedAt, timingLockedAt: closedAt }
  const times = { date: dateInMarch(day), registered: at(day), startedAt, endedAt, ...closing }
  return detailedDay({ dayId: `d${day}`, revision: 1, exercises, ...times })
}

/** What a device holds beside its workouts. */
const heldRecords = {
  lostSince: 0,
  settings: {
    revision: 1,
    profile: onboardingPayload,
    favoriteDrillIds: [bench],
    hiddenDrillIds: [],
    neverSuggestDrillIds: [],
    drillNotes: { [bench]: 'Seat 4' },
  },
  drills: [{ ...ownDrillDraft, label: 'Seal row' }],
  bodyMetrics: [{ id: 'waist', metricKey: 'waist', value: 80 }],
  injuries: [{ id: 'knee', muscleGroupIds: [8] }],
  programs: [{ ...programPayload, programId: 'p3' }],
  templates: [{ ...savedWorkout, templateId: 't3' }],
}

/** One valid request for every change of training and plans, in an order in which all succeed. */
export const trainingChanges: [method: string, path: string, body: object][] = [
  ['POST', '/add_day', dayPayload(1, { note: 'Tired', pendingDrillIds: [bench], drillNotes: { [bench]: 'Wide' } })],
  [
    'POST',
    '/add_exercise',
    setPayload(1, 1, { minute: 0, second: 0, addonLoad: null, stopReason: 'pain', painMuscleGroupIds: [1] }),
  ],
  ['POST', '/add_exercise', setPayload(1, 2)],
  [
    'PUT',
    '/update_day',
    { dayId: 'd1', entryMode: 'historical', startedAt: at(1), endedAt: at(1, 9), supersets: [], ...weighing },
  ],
  ['POST', '/update_exercise', { exerciseId: 'd1-1', expectedRevision: 1, repetitions: 9, load: kg(90) }],
  ['POST', '/reorder_exercise_sets', { dayId: 'd1', drillId: bench, exerciseIds: ['d1-2', 'd1-1'] }],
  ['POST', '/change_exercise_drill', { dayId: 'd1', exerciseIds: ['d1-1', 'd1-2'], ...move }],
  ['DELETE', '/remove_exercise', { exerciseId: 'd1-2' }],
  ['POST', '/create_program', programPayload],
  ['PUT', '/update_program', { programId: 'p1', name: 'Summer', sessions: programPayload.sessions }],
  ['POST', '/start_program_session', programStart(2, 'A')],
  ['POST', '/add_exercise', setPayload(2, 1, { sourceExerciseInstanceId: slotOf('A') })],
  ['POST', '/complete_program_session', { dayId: 'd2', programId: 'p1', sessionId: 'p1_A', completedAt: at(2, 30) }],
  ['POST', '/complete_day', { dayId: 'd2', reason: 'manual', closedAt: at(2, 30), timingLockedAt: at(2, 30) }],
  ['POST', '/reopen_day', { dayId: 'd2', entryMode: 'historical', reopenedAt: at(2, 40), timingLockedAt: at(2, 30) }],
  ['POST', '/update_program_deload', { programId: 'p1', action: 'start' }],
  ['POST', '/restart_program', { programId: 'p1', newProgramId: 'p2' }],
  ['POST', '/create_session_template', { ...savedWorkout, templateId: 't1' }],
  ['PUT', '/update_session_template', { templateId: 't1', name: 'Pull' }],
  ['POST', '/start_session_template', templateStart(3)],
  ['POST', '/restore_records', heldRecords],
  [
    'POST',
    '/restore_day',
    {
      day: heldDay(4),
      setIds: ['d4-1'],
      isChanged: true,
      programSessionCompletedAt: null,
      arrangements: [{ dayId: 'd4', exerciseIds: ['d4-1'], ...move, clientMutationId: 'move' }],
    },
  ],
  ['DELETE', '/delete_program', { programId: 'p2' }],
  ['DELETE', '/delete_day', { dayId: 'd3' }],
]
