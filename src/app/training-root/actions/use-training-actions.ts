import type { TrainingActions } from '@/shell/training-shell'
import type { RootContext } from '../root-context'
import type { TrainingRootApi } from '../use-training-root-api'
import { createActionContext } from './action-context'
import { clearDrill, deleteDay, selectDayId, updateDay } from './day-actions'
import { createDrillActions } from './drill-actions'
import { createFreeSessionWithPendingDrills, createNewDay } from './new-day'
import { createLoggedSetActions } from './set-actions'

export function useTrainingActions(root: RootContext, api: TrainingRootApi): TrainingActions {
  const context = createActionContext(root, api)
  return {
    ...createLoggedSetActions(context),
    ...createDrillActions(context),
    selectDayId: (...request) => selectDayId(context, ...request),
    clearDrill: () => clearDrill(context),
    updateDay: (payload) => updateDay(context, payload),
    deleteDay: (dayId) => deleteDay(context, dayId),
    createNewDay: (request) => createNewDay(context, request),
    createFreeSessionWithPendingDrills: (request) => createFreeSessionWithPendingDrills(context, request),
    // The wizard has brought it; see `screens`.
    handleOnboardingComplete: async (completion) =>
      (await import('./onboarding-completion')).handleOnboardingComplete(context, completion),
    selectGraphPerWeight: context.modeStore.setGraphPerWeight,
  }
}
