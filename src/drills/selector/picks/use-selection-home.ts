import { computed, shallowRef, type WritableComputedRef } from 'vue'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import type { SelectorContext } from '../state/use-selector-context'

export type SelectedIds = WritableComputedRef<readonly number[]>

/** The ticked drills. They live where their confirmation needs them, which also lets them outlast a visit to a drill's page. */
export function useSelectionHome(context: SelectorContext): SelectedIds {
  const store = useDrillSelectorUiStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()
  const localIds = shallowRef<readonly number[]>([])

  function setLocalIds(ids: readonly number[]) {
    localIds.value = ids
  }

  function home() {
    const { templateAdd, programAdd, freeSession, daySelection } = context.modes
    if (templateAdd) return { ids: editor.batchSelectedDrillIds, set: editor.setBatchSelectedDrillIds }
    if (programAdd) return { ids: wizard.batchSelectedDrillIds, set: wizard.setBatchSelectedDrillIds }
    if (freeSession || daySelection)
      return { ids: store.pendingSelectedDrillIds, set: store.setPendingSelectedDrillIds }
    return { ids: localIds.value, set: setLocalIds }
  }

  return computed({ get: () => home().ids, set: (ids) => home().set(ids) })
}
