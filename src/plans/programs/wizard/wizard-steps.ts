import type { ProgramWizardAnswers } from '@/planning/drafts/program-draft'
import { type ProgramStep, programSteps } from '@/services/route-context/plan-wizard-steps'

const allSteps = Object.values(programSteps)

type Objective = ProgramWizardAnswers['objective']

/** The steps of a new program. Only one with a muscle in focus asks for the muscle. */
export function programWizardSteps(objective: Objective): ProgramStep[] {
  return allSteps.filter((step) => step !== programSteps.focusMuscle || objective === 'muscle_focus')
}

/** The step that an address leads to. Those that show the draft need one. */
export function parseProgramWizardStep(text: string | undefined, hasDraft: boolean): ProgramStep {
  const step = allSteps.find((known) => known === text) ?? programSteps.basics
  return step >= programSteps.exercises && !hasDraft ? programSteps.type : step
}

/** The last step is followed by itself. */
export function nextProgramWizardStep(step: ProgramStep, objective: Objective): ProgramStep {
  const steps = programWizardSteps(objective)
  return steps[steps.indexOf(step) + 1] ?? step
}

/** The first step follows itself. */
export function previousProgramWizardStep(step: ProgramStep, objective: Objective): ProgramStep {
  const steps = programWizardSteps(objective)
  return steps[steps.indexOf(step) - 1] ?? step
}
