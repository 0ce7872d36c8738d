import { ref } from 'vue'
import { buildWorkStep } from '@/planning/prescription/allowed-work-steps'
import type { ExercisePrescription, ExternalLoadTarget } from '@/planning/prescription/prescription-types'
import { type SetLoggerContext, setLoggerContextKey } from '@/training-day/prescription/logger-context'
import type { SetDraftValues, SetLoggerDraft, SetLoggerState, WeightNotation } from '../drafts/draft-types'
import { emptyDraftValues, withDraftFields } from '../drafts/draft-values'
import { emptySetLoggerState } from '../drafts/logger-state'

export const testLoggerContext: SetLoggerContext = {
  dayId: 'day-1',
  drillId: 1,
  sourceExerciseInstanceId: 'press',
  sourceRevision: 'r1',
}

export const testWeightNotation = ref<WeightNotation>({ unit: 'kg', displayMode: 'total' })

/** A manual draft whose given values are confirmed. */
export function testDraft(
  draftId: string,
  values: Partial<SetDraftValues> = {},
  fields: Partial<SetLoggerDraft> = {},
): SetLoggerDraft {
  const at = '2026-03-10T10:00:00.000Z'
  const empty: SetLoggerDraft = {
    draftId,
    suggestionKind: 'manual',
    suggestionOrdinal: null,
    values: emptyDraftValues(),
    confirmedFields: new Set(),
    createdAt: at,
    updatedAt: at,
  }
  return { ...withDraftFields(empty, values), ...fields }
}

export const onStep = (suggestionKind: 'warmup' | 'work', suggestionOrdinal: number) => ({
  suggestionKind,
  suggestionOrdinal,
})

export function testLoggerState(fields: Partial<SetLoggerState> = {}): SetLoggerState {
  return { ...emptySetLoggerState(setLoggerContextKey(testLoggerContext), 1), ...fields }
}

export function testStepLoad(kg: number, fields: Partial<ExternalLoadTarget> = {}): ExternalLoadTarget {
  return {
    mode: 'external_load',
    loggedLoadMinKg: kg,
    loggedLoadMaxKg: kg,
    suggestedLoggedLoadKg: kg,
    weightDisplayMode: 'total',
    equipmentCount: 1,
    ...fields,
  }
}

/** One warm-up at 40 kg and three sets of 6 to 8 at 80 kg, for `testLoggerContext`. */
export function testLoggerPrescription(fields: Partial<ExercisePrescription> = {}): ExercisePrescription {
  const goal = { repMin: 6, repMax: 8, targetRirMin: 1, targetRirMax: 2, load: testStepLoad(80) }
  const target = { ...goal, kind: 'weight_reps', plannedWorkSetCount: 3, manualStartLoadRequired: false } as const
  const steps = [1, 2, 3].map((setNumber) => buildWorkStep(setNumber, goal))
  const { drillId, sourceExerciseInstanceId, sourceRevision } = testLoggerContext
  return {
    baseTargetId: 'base',
    effectiveTargetId: 'effective',
    projectionId: 'projection',
    sourceKey: 'source',
    drillId,
    sourceExerciseInstanceId,
    sourceRevision,
    source: 'free_session',
    confidence: 'high',
    suggestionBasis: { kind: 'authoritative_suggestion', supportingSessionCount: null, loadGuidance: 'exact' },
    safety: { state: 'clear', relevantContextHash: null, freshness: 'fresh', reusedFrozenSafetyCeiling: false },
    sourceFreshness: 'fresh',
    capacity: { state: 'missing', summary: null, evidenceSnapshotKey: null, evidenceSourceMutationRevision: null },
    reasonCodes: [],
    baseTarget: target,
    effectiveTarget: target,
    plannedWorkSteps: steps,
    remainingWarmupSteps: [{ id: 'warmup:1', setNumber: 1, targetReps: 10, load: testStepLoad(40) }],
    remainingWorkSteps: steps,
    easyWork: null,
    continuationWorkStep: buildWorkStep(4, goal),
    completedWorkSetCount: 0,
    remainingWorkSetCount: 3,
    projectionState: 'ready',
    ...fields,
  }
}
