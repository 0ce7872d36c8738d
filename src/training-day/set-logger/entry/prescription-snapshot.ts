import { warmupRir } from '@/domain/sets/rir-scale'
import type { ExercisePrescription, WarmupStep, WorkStep } from '@/planning/prescription/prescription-types'
import type { PrescriptionSnapshot, PrescriptionSnapshotStep } from '../payloads/payload-types'
import { prescriptionSourceKind, stepLoadRange } from '../rows/step-guidance'

function commonPartOf(step: WarmupStep | WorkStep) {
  const load = stepLoadRange(step.load)
  return { setNumber: step.setNumber, suggestedWeightMinKg: load?.min ?? null, suggestedWeightMaxKg: load?.max ?? null }
}

function warmupStepOf(step: WarmupStep): PrescriptionSnapshotStep {
  return { kind: 'warmup', ...commonPartOf(step), targetReps: step.targetReps, targetRir: warmupRir, optional: false }
}

/** A range is no target: it is stored as 0 repetitions, and as no RIR. */
function workStepOf(step: WorkStep): PrescriptionSnapshotStep {
  return {
    kind: 'work',
    ...commonPartOf(step),
    targetReps: step.repMin === step.repMax ? (step.repMin ?? 0) : 0,
    targetRir: step.targetRirMin === step.targetRirMax ? step.targetRirMin : null,
    optional: step.optional,
  }
}

/** Null when nothing is left to do. */
export function buildPrescriptionSnapshot(
  prescription: ExercisePrescription,
  capturedAt: string,
): PrescriptionSnapshot | null {
  const steps = [
    ...prescription.remainingWarmupSteps.map(warmupStepOf),
    ...prescription.remainingWorkSteps.map(workStepOf),
  ]
  if (steps.length === 0) return null
  const { sourceKey, sourceRevision, sourceExerciseInstanceId, projectionId, drillId, confidence } = prescription
  return {
    schemaVersion: 1,
    source: prescriptionSourceKind(prescription.source),
    sourceKey,
    sourceRevision,
    sourceExerciseInstanceId,
    projectionId,
    drillId,
    confidence,
    capturedAt,
    steps,
  }
}
