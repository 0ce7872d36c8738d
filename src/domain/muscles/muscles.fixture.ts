/*
 * Supplies complete sample records for tests, which override just the fields they are about. The
 * defaults fit together: the sample drill has id 7 and trains muscle 1, the sample set refers to
 * drill 7, and the sample model knows muscle 1 as chest.
 */
import { type MuscleGroupRecord, normalizeMuscleGroup } from '../catalog/muscle-group-record'
import { buildMuscleModel } from './muscle-model'
import type { CapacityReferences, ScoredSetInput } from './muscle-scores'
import type { ScoringDrill } from './scoring-drill'

export function muscleGroup(
  id: number,
  muscleKey: string,
  changes: Partial<MuscleGroupRecord> = {},
): MuscleGroupRecord {
  // The last band names no upper bound. It has to come out of normalising as null, since the model
  // builder accepts nothing else there.
  const complete = normalizeMuscleGroup({
    id,
    muscleKey,
    stimulusAreaRole: 'primary_area',
    scoringEnabled: true,
    visibleInMainFeedback: true,
    fatigueProfileKey: 'standard',
    sessionSmax: 6,
    weeklyThresholds: [
      { weeklyStatus: 'likely_understimulated', maxWeeklySetEquivalent: 4 },
      { weeklyStatus: 'possibly_adequate_but_low', maxWeeklySetEquivalent: 10 },
      { weeklyStatus: 'likely_within_practical_hypertrophy_range', maxWeeklySetEquivalent: 20 },
      { weeklyStatus: 'high_volume_possible_diminishing_returns' },
    ],
  })
  // Changes are applied after normalising, so a test can plant values that normalising might
  // repair. The spread is shallow: new `weeklyThresholds` replace the whole list.
  return { ...complete, ...changes }
}

/**
 * Built on import, so defaults that the model builder refuses would fail every test file that
 * loads this. Muscle 3 is known but not scored.
 */
export const sampleMuscleModel = buildMuscleModel([
  muscleGroup(1, 'chest'),
  muscleGroup(2, 'arms', { fatigueProfileKey: 'fatigue_sensitive' }),
  muscleGroup(3, 'neck', { scoringEnabled: false }),
])

/**
 * One shared object; a test that added to it would affect later ones in the same file.
 */
export const noCapacityReferences: CapacityReferences = { byDrillId: {}, novelDrillIds: new Set() }

export function scoringDrill(changes: Partial<ScoringDrill> = {}): ScoringDrill {
  return {
    drillId: 7,
    unitId: 1,
    movementPattern: 'horizontal_push',
    equipmentKey: 'barbell',
    oneRmReliabilityTier: null,
    muscleGroups: [{ muscleGroupId: 1, percentage: 100, stimulusFactor: 1 }],
    ...changes,
  }
}

export function setToScore(changes: Partial<ScoredSetInput> = {}): ScoredSetInput {
  return { sourceExerciseId: 'a', exerciseId: 7, setIndex: 1, weight: 100, reps: 10, rir: 2, ...changes }
}
