import { computed, type Ref } from 'vue'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightReps } from '@/domain/units/unit-ids'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetDraftValues, SetEditDraft } from '../drafts/draft-types'
import type { SetEditorBindings } from './editor-types'
import type { SetCorrection } from './use-set-correction'

export interface EditorBindingsDeps {
  loggerDrill: LoggerDrill
  entryState: EntryState
  loggerDrafts: LoggerDrafts
  loadSetups: { weightUnit: Readonly<Ref<WeightUnit>> }
  loggerRows: LoggerRows
  suggestionValues: Pick<SetEditorBindings, 'resolveAdjacentWeights'>
  setCorrection: SetCorrection
  setRegistration: { registerEditorDraft: SetEditorBindings['registerDraft'] }
}

function createDraftCallbacks({ loggerDrill, entryState, loggerDrafts, loggerRows }: EditorBindingsDeps) {
  function afterDiscarding(draftIds: readonly string[]): void {
    if (draftIds.some((id) => id === entryState.activeDraftId.value)) entryState.clearActiveDraft()
    entryState.clearLoggerMessage()
  }

  return {
    addDraft(values?: SetDraftValues): void {
      loggerDrafts.getController()?.addRegistrationDraft(values, !loggerDrill.isHistorical.value)
    },
    updateDraft: ({ draftId, values }: SetEditDraft) => loggerDrafts.updateDraftValues(draftId, values),
    discardDraft(draftId: string): void {
      loggerDrafts.getController()?.discardDraft(draftId)
      afterDiscarding([draftId])
    },
    discardDrafts(draftIds: readonly string[]): boolean {
      const editorIds = draftIds.filter((id) => loggerRows.editorDrafts.value.some(({ draftId }) => draftId === id))
      if (!loggerDrafts.getController()?.discardDrafts(editorIds)) return false
      afterDiscarding(editorIds)
      return true
    },
  }
}

/** The logger as every set editor sees it. */
export function useEditorBindings(deps: EditorBindingsDeps) {
  const { loggerDrill, entryState, loadSetups, loggerRows, suggestionValues, setCorrection, setRegistration } = deps
  const { equipmentCountForExercise, saveEdit, removeSet, saveOrder } = setCorrection
  const draftCallbacks = createDraftCallbacks(deps)

  const editorBindings = computed<SetEditorBindings>(() => ({
    exercises: loggerRows.loggedSets.value,
    drafts: loggerRows.editorDrafts.value,
    unitId: loggerDrill.drill.value?.unitId ?? weightReps,
    inputItemCount: loggerDrill.inputItemCount.value,
    weightUnit: loadSetups.weightUnit.value,
    supportsRir: loggerDrill.supportsRir.value,
    showLoadColumn: loggerDrill.supportsLoad.value,
    calisthenics: loggerDrill.loadMode.value === 'bodyweight',
    assisted: loggerDrill.loadMode.value === 'assisted',
    disabled: entryState.editorBusy.value,
    dayClosed: Boolean(loggerDrill.day.value?.closedAt),
    equipmentCountForExercise,
    saveEdit,
    removeSet,
    saveOrder,
    registerDraft: setRegistration.registerEditorDraft,
    resolveAdjacentWeights: suggestionValues.resolveAdjacentWeights,
    ...draftCallbacks,
  }))

  return { editorBindings }
}
