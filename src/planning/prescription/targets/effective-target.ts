import { canonicalHash } from '@/domain/basics/canonical-hash'
import { loadValueToKg } from '@/domain/units/load-value'
import type { ExercisePrescriptionInput, PrescriptionSource } from '../prescription-input-types'
import type {
  ExercisePrescription,
  PrescriptionReasonCode,
  PrescriptionTarget,
  SafetyState,
} from '../prescription-types'
import { applicableAnchor, targetEngineVersion } from './frozen-anchor'
import { applyReloadCeiling, isStricterSafety, safetyStateOf } from './safety-ceiling'

const safetyEngineVersion = 'exercise-prescription-safety-v2'

export type SettledTargets = Pick<
  ExercisePrescription,
  'baseTargetId' | 'baseTarget' | 'effectiveTargetId' | 'effectiveTarget' | 'safety' | 'reasonCodes'
>

export function sourceKeyOf(source: PrescriptionSource): string {
  return `${source.kind}:${source.sourceExerciseInstanceId}`
}

function freshBaseTargetId(
  { dayId, drill, source, ownWeight }: ExercisePrescriptionInput,
  sourceTarget: PrescriptionTarget,
): string {
  const movesBody = drill.calisthenics || drill.loadModifier === 'assisted'
  return canonicalHash({
    engineVersion: targetEngineVersion,
    dayId,
    drillId: drill.id,
    sourceKey: sourceKeyOf(source),
    sourceRevision: source.sourceRevision,
    sourceTarget,
    ownWeightKg: movesBody ? loadValueToKg(ownWeight) : null,
  })
}

function safetyCodes(state: SafetyState, { injuryContext }: ExercisePrescriptionInput): PrescriptionReasonCode[] {
  switch (state) {
    case 'clear':
      return []
    case 'reload_adjusted':
      return ['injury_reload_adjusted']
    case 'rest_blocked':
      return ['injury_rest_blocked']
    case 'unknown':
      return [injuryContext.state === 'invalid' ? 'injury_context_invalid' : 'injury_context_missing']
  }
}

/** The plan's target, or the one that was frozen, under the stricter of the frozen and the present safety state. */
export function settleTargets(input: ExercisePrescriptionInput, freshTarget: PrescriptionTarget): SettledTargets {
  const anchor = applicableAnchor(input, freshTarget)
  const baseTarget = anchor?.baseTarget ?? freshTarget
  const baseTargetId = anchor?.baseTargetId ?? freshBaseTargetId(input, freshTarget)

  const presentState = safetyStateOf(input.injuryContext)
  const stricterAnchor = anchor && isStricterSafety(anchor.safetyState, presentState) ? anchor : null
  const state = stricterAnchor?.safetyState ?? presentState
  const effectiveTarget =
    stricterAnchor?.effectiveTarget ??
    (state === 'reload_adjusted' ? applyReloadCeiling(input, baseTarget) : baseTarget)

  const reasonCodes: PrescriptionReasonCode[] = anchor ? ['target_frozen'] : []
  reasonCodes.push(...safetyCodes(state, input))
  if (stricterAnchor) reasonCodes.push('frozen_safety_ceiling_retained')

  const { relevantContextHash, freshness } = input.injuryContext
  return {
    baseTargetId,
    baseTarget,
    effectiveTargetId: canonicalHash({
      engineVersion: safetyEngineVersion,
      baseTargetId,
      safetyState: state,
      target: effectiveTarget,
      relevantContextHash: state === 'clear' ? null : relevantContextHash,
    }),
    effectiveTarget,
    safety: { state, relevantContextHash, freshness, reusedFrozenSafetyCeiling: stricterAnchor !== null },
    reasonCodes,
  }
}
