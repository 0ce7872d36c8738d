import { type SavedWorkoutStep, savedWorkoutSteps } from '@/services/route-context/plan-wizard-steps'

const { kind, locations, duration, exercises, targets, name } = savedWorkoutSteps

/** A workout is suggested, put together by hand, or taken over from one that was done. */
export type WizardFlow = 'suggested' | 'custom' | 'from_day'

export const wizardSteps: Readonly<Record<WizardFlow, readonly SavedWorkoutStep[]>> = {
  suggested: [kind, locations, duration, exercises, targets, name],
  custom: [kind, locations, exercises, targets, name],
  from_day: [duration, exercises, targets, name],
}

/** The step that an address leads to: the wanted one, or the first before it that still lacks its answer. */
export function openWizardStep(
  flow: WizardFlow,
  wanted: string,
  isAnswered: Readonly<Partial<Record<SavedWorkoutStep, boolean>>>,
): SavedWorkoutStep {
  const [firstStep = kind, ...laterSteps] = wizardSteps[flow]
  return [firstStep, ...laterSteps].find((step) => step >= wanted || !isAnswered[step]) ?? firstStep
}

export function stepBeside(flow: WizardFlow, step: SavedWorkoutStep, distance: 1 | -1): SavedWorkoutStep | undefined {
  return wizardSteps[flow][wizardSteps[flow].indexOf(step) + distance]
}
