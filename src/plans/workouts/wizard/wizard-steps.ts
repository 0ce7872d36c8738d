/** As they stand in the address. */
const allSteps = ['1', '2', '3', '4', '5', '6'] as const
export type WizardStep = (typeof allSteps)[number]

/** A workout is suggested, put together by hand, or taken over from one that was done. */
export type WizardFlow = 'suggested' | 'custom' | 'from_day'

export const wizardSteps: Readonly<Record<WizardFlow, readonly WizardStep[]>> = {
  suggested: allSteps,
  custom: ['1', '2', '4', '5', '6'],
  from_day: ['3', '4', '5', '6'],
}

/** The step that an address leads to: the wanted one, or the first before it that still lacks its answer. */
export function openWizardStep(
  flow: WizardFlow,
  wanted: string,
  isAnswered: Readonly<Partial<Record<WizardStep, boolean>>>,
): WizardStep {
  const [firstStep = '1', ...laterSteps] = wizardSteps[flow]
  return [firstStep, ...laterSteps].find((step) => step >= wanted || !isAnswered[step]) ?? firstStep
}

export function stepBeside(flow: WizardFlow, step: WizardStep, distance: 1 | -1): WizardStep | undefined {
  return wizardSteps[flow][wizardSteps[flow].indexOf(step) + distance]
}
