import { distinct } from '@/domain/basics/lists'
import type { ExercisePrescription, PrescriptionTarget } from '@/planning/prescription/prescription-types'

const unloadedTarget = (target: PrescriptionTarget) => ({ ...target, load: null, manualStartLoadRequired: true })
const unloadedSteps = <Step>(steps: readonly Step[]) => steps.map((step) => ({ ...step, load: null }))

/** For a machine whose weights are unknown: no load can be suggested that it is sure to have. */
export function withoutMachineLoads(prescription: ExercisePrescription): ExercisePrescription {
  const { continuationWorkStep, easyWork } = prescription
  return {
    ...prescription,
    suggestionBasis: { ...prescription.suggestionBasis, loadGuidance: 'manual' },
    reasonCodes: distinct([...prescription.reasonCodes, 'machine_load_setup_missing'] as const),
    baseTarget: unloadedTarget(prescription.baseTarget),
    effectiveTarget: unloadedTarget(prescription.effectiveTarget),
    plannedWorkSteps: unloadedSteps(prescription.plannedWorkSteps),
    remainingWarmupSteps: unloadedSteps(prescription.remainingWarmupSteps),
    remainingWorkSteps: unloadedSteps(prescription.remainingWorkSteps),
    continuationWorkStep: continuationWorkStep && { ...continuationWorkStep, load: null },
    easyWork: easyWork && { ...easyWork, effectiveKg: 0 },
  }
}
