/*
 * Builds sound suggestion records for tests, each part nested in the next: a set target in an
 * exercise, and that exercise with the coverage in a suggestion. Each call makes new objects, so a
 * test that changes one doesn't affect another.
 */
import type { SetTarget } from '../prescription/prescription-types'
import type { FreeSessionSuggestion, MuscleCoverage, SuggestedExercise } from './suggestion-types'

export function setTargetFixture(fields: Partial<SetTarget> = {}): SetTarget {
  return {
    setNumber: 1,
    targetReps: 8,
    optional: false,
    suggestedWeightMin: 50,
    suggestedWeightMax: 55,
    loadDisplay: { no: '50–55 kg', en: '50–55 kg' },
    adjustmentRule: { no: '', en: '' },
    ...fields,
  }
}

/**
 * Given fields replace whole values: a passed `setTargets` takes the place of the list and is not
 * merged with it.
 */
export function suggestedExerciseFixture(fields: Partial<SuggestedExercise> = {}): SuggestedExercise {
  return {
    drillId: 1,
    optionalLoadEquipmentKey: null,
    sets: 3,
    repMin: 6,
    repMax: 10,
    targetRir: 2,
    suggestedWeight: 50,
    suggestedWeightMin: 50,
    suggestedWeightMax: 55,
    setTargets: [setTargetFixture()],
    loadConfidence: 'high',
    historyStatus: 'ready_with_load',
    historyQuality: 1,
    lastUsedDaysAgo: 4,
    recoveryStatus: 'allowed',
    estimatedMinutes: 12,
    movementPattern: 'horizontal_push',
    reasonCodes: ['favorite'],
    confidence: 'high',
    ...fields,
  }
}

export function muscleCoverageFixture(): MuscleCoverage {
  // Above both thresholds, 60 against 50 and 3 against 2.5, in keeping with `adequate` and the
  // "complete" status below.
  const chest = {
    muscleGroupId: 1,
    muscle: 'bryst',
    normalizedScore: 60,
    adequacyThresholdNormalizedScore: 50,
    sessionHardSetEquivalent: 3,
    adequacyThresholdHardSetEquivalent: 2.5,
    adequate: true,
  }
  return { status: 'complete', targets: [chest], insufficientMuscleGroupIds: [] }
}

/**
 * To get another mode, pass `suggestionLabel` along with `mode`, since the check refuses a
 * suggestion in which they differ.
 */
export function suggestionFixture(fields: Partial<FreeSessionSuggestion> = {}): FreeSessionSuggestion {
  return {
    suggestionId: 'free:2026-03-02:1',
    generatedAt: '2026-03-02T08:00:00.000Z',
    sourceFreshness: 'fresh',
    mode: 'ready_workout',
    estimatedMinutes: 12,
    targetMuscles: ['bryst'],
    targetMuscleGroups: [1],
    muscleCoverage: muscleCoverageFixture(),
    blockedMuscles: [],
    cautionMuscles: [],
    exercises: [suggestedExerciseFixture()],
    warnings: [],
    summaryReasonCodes: [],
    suggestionLabel: 'ready_workout',
    ...fields,
  }
}
