import type { ProgramWizardAnswers } from '@/planning/drafts/program-draft'

/** As they stand in the address. */
const allSteps = ['1', '2', '2b', '3', '4', '5', '6', '7'] as const
export type ProgramWizardStep = (typeof allSteps)[number]

type Objective = ProgramWizardAnswers['objective']

/** The steps of a new program. Only one with a muscle in focus asks for the muscle. */
export function programWizardSteps(objective: Objective): ProgramWizardStep[] {
  return allSteps.filter((step) => step !== '2b' || objective === 'muscle_focus')
}

/** The step that an address leads to. Those that show the draft need one. */
export function parseProgramWizardStep(text: string | undefined, hasDraft: boolean): ProgramWizardStep {
  const step = allSteps.find((known) => known === text) ?? '1'
  return step >= '5' && !hasDraft ? '3' : step
}

/** The last step is followed by itself. */
export function nextProgramWizardStep(step: ProgramWizardStep, objective: Objective): ProgramWizardStep {
  const steps = programWizardSteps(objective)
  return steps[steps.indexOf(step) + 1] ?? step
}

/** The first step follows itself. */
export function previousProgramWizardStep(step: ProgramWizardStep, objective: Objective): ProgramWizardStep {
  const steps = programWizardSteps(objective)
  return steps[steps.indexOf(step) - 1] ?? step
}
