/*
 * Builds complete plan records for tests, from a program down to a single free segment. The
 * defaults fit together: session `p1_A` belongs to program `p1`, and the active exercise carries
 * the id of that session's slot 0. Overrides are spread last and shallowly, so they win over
 * derived values too, and a nested object or list is replaced whole.
 */
import { sumOf } from '../basics/numbers'
import type { ActiveProgramExercise, FreeSessionSegment } from './planned-exercise-types'
import type { ProgramRecord, ProgramSessionExercise, ProgramSessionRecord } from './program-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from './template-types'

/**
 * One fixed time for all timestamps that are set, so that results can be compared exactly.
 */
const createdAt = '2026-03-01T10:00:00.000Z'

/**
 * Nothing here is derived: with `daysPerWeek: 5` the deload still plans 3 sessions unless `deload`
 * is passed as well, with all its fields.
 */
export function programFixture(fields: Partial<ProgramRecord> = {}): ProgramRecord {
  return {
    id: 'p1',
    name: 'Spring',
    type: 'full_body',
    status: 'active',
    objective: 'balanced',
    exercisePreference: 'weight',
    daysPerWeek: 3,
    minutesPerSession: 60,
    durationWeeks: 4,
    focusMuscleGroupId: null,
    equipmentProfileIds: ['gym'],
    calibrationRequired: false,
    createdAt,
    updatedAt: createdAt,
    startedAt: createdAt,
    trainingCompletedAt: null,
    completedAt: null,
    deload: { plannedSessions: 3, completedSessions: 0, startedAt: null, completedAt: null, skippedAt: null },
    ...fields,
  }
}

export function programExerciseFixture(fields: Partial<ProgramSessionExercise> = {}): ProgramSessionExercise {
  return {
    drillId: 1,
    groupId: 1,
    variantFamilyId: null,
    drillLabel: 'Bench press',
    slotLabel: 'Brystpress',
    slotMuscleGroupIds: [1],
    slotMovementPatterns: ['horizontal_push'],
    priority: 1,
    action: 'keep',
    sets: 3,
    repMin: 8,
    repMax: 12,
    targetRirMin: 1,
    targetRirMax: 3,
    suggestedLoad: 100,
    loadMode: 'weight',
    estimatedMinutes: 6,
    difficulty: 'beginner',
    commonnessLevel: 'staple',
    movementPattern: 'horizontal_push',
    restProfileKey: 'compound',
    warmupProfileKey: null,
    timeEstimateProfile: null,
    equipmentKeys: ['barbell'],
    primaryEquipmentKey: 'barbell',
    defaultEquipmentCount: null,
    notes: null,
    suggestionReasons: [],
    ...fields,
  }
}

/**
 * The id and the minutes are constants. Another `programId` or `sessionKey` leaves `p1_A` in
 * place, and more exercises leave the estimate at 8.
 */
export function programSessionFixture(fields: Partial<ProgramSessionRecord> = {}): ProgramSessionRecord {
  return {
    id: 'p1_A',
    programId: 'p1',
    weekIndex: 1,
    sessionKey: 'A',
    label: 'Helkropp A',
    categoryId: 3,
    estimatedMinutes: 8,
    feasibility: 'realistic',
    equipmentProfileId: null,
    exercises: [programExerciseFixture()],
    createdAt,
    updatedAt: createdAt,
    ...fields,
  }
}

/**
 * Yields the first instance of a slot, not a continuation. For a continuation, pass the planned
 * id, drill and sets along with the instance's own.
 */
export function activeProgramExerciseFixture(fields: Partial<ActiveProgramExercise> = {}): ActiveProgramExercise {
  // Read before the record is built so that the planned fields follow the overrides: `{ drillId:
  // 15 }` also gives `plannedDrillId` 15, while `drillLabel` stays the same.
  const { sourceExerciseInstanceId = 'program:p1:p1_A:0', drillId = 1, sets = 4 } = fields
  return {
    sourceExerciseInstanceId,
    plannedSourceExerciseInstanceId: sourceExerciseInstanceId,
    plannedDrillId: drillId,
    plannedSets: sets,
    continuedFromSourceExerciseInstanceId: null,
    sourceRevision: 'v1-planned',
    drillId,
    drillLabel: 'Bench press',
    unitId: 1,
    sets,
    repMin: 8,
    repMax: 12,
    targetRirMin: 1,
    targetRirMax: 3,
    nextSuggestedWeight: 100,
    nextRepMin: 8,
    nextRepMax: 12,
    loadTargetState: 'authoritative',
    carriedCompletedWorkSetCount: 0,
    ...fields,
  }
}

export function templateExerciseFixture(fields: Partial<SessionTemplateExercise> = {}): SessionTemplateExercise {
  return {
    drillId: 1,
    drillLabel: 'Bench press',
    unitId: 1,
    sets: 3,
    repMin: 8,
    repMax: 12,
    targetRir: 2,
    suggestedWeight: null,
    suggestedRepetitions: null,
    suggestedMeter: null,
    suggestedMinute: null,
    suggestedSecond: null,
    ...fields,
  }
}

export function templateFixture(fields: Partial<SessionTemplateRecord> = {}): SessionTemplateRecord {
  // Taken out first so that the totals match the list: exercises of 3 and 4 sets give a count of 2
  // and a total of 7. A total passed in `fields` still replaces the computed one.
  const { exercises = [templateExerciseFixture()] } = fields
  return {
    id: 't1',
    name: 'Push',
    exercises,
    exerciseCount: exercises.length,
    totalSets: sumOf(exercises, ({ sets }) => sets),
    estimatedMinutes: null,
    createdAt,
    updatedAt: createdAt,
    archivedAt: null,
    equipmentProfileIds: ['gym'],
    ...fields,
  }
}

/**
 * By default a sound chain of one: both instance ids are equal, nothing precedes it and its 3 sets
 * are all that is planned. Unlike in the active exercise, the planned fields do not follow
 * overrides, so `{ sets: 1 }` leaves 2 sets for continuations.
 */
export function freeSegmentFixture(fields: Partial<FreeSessionSegment> = {}): FreeSessionSegment {
  return {
    sourceExerciseInstanceId: 'free:1',
    plannedSourceExerciseInstanceId: 'free:1',
    plannedDrillId: 1,
    plannedSets: 3,
    continuedFromSourceExerciseInstanceId: null,
    drillId: 1,
    drillLabel: 'Bench press',
    unitId: 1,
    sets: 3,
    repMin: 8,
    repMax: 12,
    targetRir: 2,
    ...fields,
  }
}
