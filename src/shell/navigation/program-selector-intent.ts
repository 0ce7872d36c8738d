import type { ProgramSelectorIntent } from '@/planning/drafts/program-draft'
import { programSteps } from '@/services/route-context/plan-wizard-steps'
import { parseProgramSessionKey, type TrainingRouteContext } from '@/services/route-context/training-route-context'
import type { TrainingRouteQueryOverrides } from '@/services/route-context/training-route-query'

/** What the program wizard wanted of the selector, as far as the address still tells after a reload. */
export function programWizardSelectorIntent(
  route: TrainingRouteContext,
  replaceReturnStep: ProgramSelectorIntent['returnStep'] = programSteps.exercises,
): ProgramSelectorIntent | null {
  const { programWizardSelectorMode: mode, programWizardSessionKey: sessionKey } = route
  const { programWizardReplaceDrillId: drillId, programWizardReturnStep: step, programWizardSlotFilter: filter } = route
  if (!mode || !sessionKey) return null
  if (mode === 'add')
    return {
      mode,
      sessionKey,
      drillId: null,
      returnStep: step ?? undefined,
      preserveExisting: step === programSteps.exercises,
    }
  if (drillId === null) return null
  const slot = filter && { filterMode: 'slot' as const, slotFilter: { ...filter, categoryId: null } }
  return { mode, sessionKey, drillId, returnStep: step ?? replaceReturnStep, ...slot }
}

/** What the selector's address must carry for that. */
export function programWizardSelectorContext(intent: ProgramSelectorIntent): TrainingRouteQueryOverrides {
  return {
    programWizard: true,
    programWizardSelectorMode: intent.mode,
    programWizardSessionKey: parseProgramSessionKey(intent.sessionKey),
    programWizardReplaceDrillId: intent.drillId,
    programWizardReturnStep: intent.returnStep,
    programWizardSlotFilter: intent.slotFilter,
  }
}
