import { sumOf } from '@/domain/basics/numbers'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { ProgramCreatePayload, TemplateCreatePayload } from '@/domain/plans/plan-request-types'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import type { DrillCapacityEvidence } from '@/domain/plans/snapshot-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { buildLoadModel } from '@/domain/units/load-modes'
import { buildActiveProgramSession } from '@/planning/day-plans/active-program-session'
import { generateProgram } from '@/planning/program-generator/generate-program'
import { toProgramDrill } from '@/planning/program-generator/program-drill'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { readUserCatalogue } from '../account/catalogue/user-catalogue'
import type { UserScope } from '../calls/user-scope'
import { storedPrograms } from '../plans/plan-store'
import type { Form } from './performances'
import { routines, systemDrill } from './routines'
import { inTurn } from './seeded-random'
import { type Workout, workSets } from './workouts'

export const programId = 'seeded_program'

/** The history ends with this many workouts of the program, a week and a half of its eight. */
export const programWorkoutCount = 6

export function programRequest(gym: EquipmentProfile, nowMs: number): ProgramCreatePayload {
  const { drills, muscle_groups: muscleGroups, equipmentCatalog } = systemCatalogue().payload
  const choices = {
    type: 'upper_lower',
    objective: 'balanced',
    exercisePreference: 'weight',
    daysPerWeek: 4,
    minutesPerSession: 60,
    focusMuscleGroupId: null,
  } as const
  const catalogue = { muscleGroups, equipmentCatalog, drills: drills.map((drill) => toProgramDrill(drill)) }
  const profile = { ...gym, experienceLevel: 'intermediate' } as const
  const { sessions, calibrationRequired } = generateProgram({ ...choices, ...catalogue, profile }, nowMs)
  return {
    programId,
    program: {
      ...choices,
      name: 'Upper and lower',
      durationWeeks: 8,
      equipmentProfileIds: [gym.id],
      calibrationRequired,
    },
    sessions: sessions.map((session) => ({
      ...session,
      exercises: session.exercises.map(({ alternatives: _offered, choiceOrder: _order, ...exercise }) => exercise),
    })),
  }
}

export function programSetCount({ sessions }: ProgramCreatePayload): number {
  const trained = Array.from({ length: programWorkoutCount }, (_, number) => inTurn(sessions, number).exercises)
  return sumOf(trained.flat(), (exercise) => exercise.sets)
}

/** The program's session with that number, from 0, as the day carries it. */
export function programSession(
  scope: UserScope,
  number: number,
  day: { dayId: string; registeredAt: string; ownWeightKg: number; gym: EquipmentProfile },
  capacityEvidence = new Map<number, DrillCapacityEvidence>(),
): ActiveProgramSession {
  const detail = storedPrograms.require(scope, programId)
  const { drills, equipmentCatalog } = readUserCatalogue(scope)
  return buildActiveProgramSession({
    ...detail,
    dayId: day.dayId,
    equipmentProfileId: day.gym.id,
    session: inTurn(detail.sessions, number),
    programDayNumber: number + 1,
    restMuscleGroupIds: new Set(),
    continuedAt: day.registeredAt,
    continuation: null,
    loadModelsByDrillId: new Map(drills.map((drill) => [drill.id, buildLoadModel(drill, day.ownWeightKg)])),
    equipmentLoadSettings: day.gym.equipmentLoadSettings,
    preferredWeightUnit: 'kg',
    equipmentCatalog,
    readCapacityEvidence: () => capacityEvidence,
  })
}

export function programWorkout(scope: UserScope, session: ActiveProgramSession, form: Form): Workout {
  const { drillsById } = readUserCatalogue(scope)
  const sets = session.exercises.flatMap(({ drillId, sets: count, nextRepMin, sourceExerciseInstanceId }) => {
    const drill = drillsById.get(drillId)
    return (drill ? workSets(drill, form, count) : []).map((set) => ({
      ...set,
      sourceExerciseInstanceId,
      // Below the range, the program would lower every load.
      repetitions: Math.max(set.repetitions ?? 0, nextRepMin ?? 0),
    }))
  })
  return { sets }
}

function savedExercise(key: string): SessionTemplateExercise {
  const { id: drillId, label: drillLabel, unitId } = systemDrill(key)
  const noLoad = { suggestedWeight: null, suggestedRepetitions: null }
  const noDistance = { suggestedMeter: null, suggestedMinute: null, suggestedSecond: null }
  return { drillId, drillLabel, unitId, sets: 3, repMin: 6, repMax: 10, targetRir: 2, ...noLoad, ...noDistance }
}

export function savedWorkoutRequests(gym: EquipmentProfile): TemplateCreatePayload[] {
  return routines.slice(0, 2).map(({ name, main, second, accessories }, place) => ({
    templateId: `seeded_workout_${place + 1}`,
    name,
    exercises: [main, second, ...accessories.slice(0, 2)].map(savedExercise),
    equipmentProfileIds: [gym.id],
  }))
}
