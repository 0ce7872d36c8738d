import type { ProgramCreatePayload } from '@/domain/plans/plan-request-types'
import {
  programExerciseFixture,
  programFixture,
  programSessionFixture,
  templateExerciseFixture,
} from '@/domain/plans/plans.fixture'
import { programSettingsOf } from '@/planning/records/program-records'
import { bench, dumbbellBench } from '../backend/training.fixture'

const drillIds = [bench, dumbbellBench]

/** "Spring": sessions A and B, each one set of bench press with the barbell and one with dumbbells. */
export function springProgram(equipmentProfileIds: string[], programId = 'p1'): ProgramCreatePayload {
  return {
    programId,
    program: programSettingsOf(programFixture({ daysPerWeek: 2, durationWeeks: 4, equipmentProfileIds })),
    sessions: ['A', 'B'].map((sessionKey, index) =>
      programSessionFixture({
        id: `${programId}_${sessionKey}`,
        programId,
        sessionKey,
        label: `Helkropp ${sessionKey}`,
        weekIndex: index + 1,
        exercises: drillIds.map((drillId) => programExerciseFixture({ drillId, sets: 1 })),
      }),
    ),
  }
}

/** "Push": the same two exercises as a saved workout. */
export function pushWorkout(equipmentProfileIds: string[]) {
  return {
    templateId: 't1',
    name: 'Push',
    equipmentProfileIds,
    exercises: drillIds.map((drillId) => templateExerciseFixture({ drillId })),
  }
}
