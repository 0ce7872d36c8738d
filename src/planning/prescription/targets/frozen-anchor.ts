import type { ExercisePrescriptionInput } from '../prescription-input-types'
import type { ExercisePrescription, FrozenPrescriptionAnchor, PrescriptionTarget } from '../prescription-types'
import { isStricterSafety } from './safety-ceiling'

/** Raise it with every change of the rules for a target: anchors of an older version stop applying. */
export const targetEngineVersion = 'exercise-prescription-target-v15'

type FreezeReason = FrozenPrescriptionAnchor['freezeReason']

export function buildFrozenAnchor(
  prescription: ExercisePrescription,
  dayId: string,
  freezeReason: FreezeReason,
  frozenAt: string = new Date().toISOString(),
): FrozenPrescriptionAnchor {
  const { drillId, sourceExerciseInstanceId, baseTargetId, baseTarget, effectiveTargetId, effectiveTarget } =
    prescription
  return {
    dayId,
    drillId,
    sourceExerciseInstanceId,
    baseTargetId,
    baseTarget,
    effectiveTargetId,
    effectiveTarget,
    safetyState: prescription.safety.state,
    frozenAt,
    freezeReason,
    targetEngineVersion,
  }
}

/** The input's anchor, when it was frozen for this very exercise and for the same kind of target. */
export function applicableAnchor(
  input: ExercisePrescriptionInput,
  freshTarget: PrescriptionTarget,
): FrozenPrescriptionAnchor | null {
  const anchor = input.frozenAnchor
  const applies =
    anchor?.targetEngineVersion === targetEngineVersion &&
    anchor.dayId === input.dayId &&
    anchor.drillId === input.drill.id &&
    anchor.sourceExerciseInstanceId === input.source.sourceExerciseInstanceId &&
    anchor.baseTarget.kind === freshTarget.kind
  return applies ? anchor : null
}

/** Why a prescription on screen is to be frozen now; null when it is not. */
export function freezeReasonFor(
  prescription: ExercisePrescription,
  existing: FrozenPrescriptionAnchor | null,
): FreezeReason | null {
  const { state } = prescription.safety
  if (state === 'unknown') return null
  if (existing) return isStricterSafety(state, existing.safetyState) ? 'first_work_set' : null
  return prescription.projectionState === 'ready' ? 'materialized' : null
}
