import { computed, ref } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { firstQueryValue } from '@/services/route-context/query-values'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { TrainingNavigation } from '@/shell/navigation/use-training-navigation'
import type { DrillEditPayload, NewDrillPayload } from '../editor/state/drill-payloads'
import { showDrillSaveFailed } from '../variants/use-variant-creation'
import { goBackFromDrillFlow } from './back-rules'
import type { DrillFlowView } from './use-drill-flow-view'
import type { DrillInfoOverlay } from './use-drill-info-overlay'

interface FlowParts {
  route: RouteLocationNormalizedLoaded
  nav: TrainingNavigation
  flow: DrillFlowView
  overlay: DrillInfoOverlay
}

/** Closes the overlay, and keeps the selector's filters and ticks for the lifter's return. */
function prepareToLeave(overlay: DrillInfoOverlay) {
  overlay.closeInfoOverlay()
  useDrillSelectorUiStore().markPreserveNextSelectEntry()
}

/** What the selector and the information overlay ask for. */
export function useBrowsingActions({ route, nav, flow, overlay }: FlowParts) {
  const catalog = useCatalogStore()
  return {
    showDrillInfo({ drillId }: { drillId: number }) {
      prepareToLeave(overlay)
      return ignoringFailure(nav.pushRouteToDrillInfo(drillId, route))
    },
    openVariantsFromOverlay(drillId: number) {
      prepareToLeave(overlay)
      return ignoringFailure(nav.openSimilarExercisesFromDrillInfo(route, drillId))
    },
    selectFromOverlay(drillId: number) {
      overlay.closeInfoOverlay()
      return flow.handleInfoSelect(drillId)
    },
    async registerVariantFromOverlay(drillId: number) {
      const createGroupId = catalog.getDrillById(drillId)?.groupId
      if (!createGroupId) return
      prepareToLeave(overlay)
      await ignoringFailure(
        nav.pushRouteToNewDrill(route, { contextDrillIdOverride: drillId, createGroupId, seedDrillId: drillId }),
      )
    },
  }
}

/** What the creation wizard asks for. */
export function useCreationActions({ route, nav, flow, overlay }: FlowParts) {
  const creating = ref(false)
  const wizardRouteStep = computed(() => firstQueryValue(route.params.step) || null)
  return {
    creating,
    wizardRouteStep,
    async saveNewDrill(draft: CustomDrillDraft | DrillEditPayload) {
      if (creating.value) return
      if (!('groupTarget' in draft && draft.groupTarget)) throw new Error('Missing group target for new exercise.')
      creating.value = true
      try {
        if (!(await flow.shell.addNewDrill(draft))) showDrillSaveFailed()
      } finally {
        creating.value = false
      }
    },
    dismissWizard() {
      const { contextDrillId, variantsPicker } = flow.routeContext.value
      prepareToLeave(overlay)
      return ignoringFailure(
        nav.finishNewDrillFlowToSelect(route, { contextDrillIdOverride: contextDrillId, variantsPicker }),
      )
    },
    selectExistingGroup: (createGroupId: number) => ignoringFailure(nav.pushRouteToNewDrill(route, { createGroupId })),
    async moveToWizardStep(step: string, replace: boolean) {
      if (step === wizardRouteStep.value) return
      await ignoringFailure(
        replace ? nav.replaceRouteToNewDrillStep(route, step) : nav.pushRouteToNewDrillStep(route, step),
      )
    },
    goBackToWizardStep: (step: string) => ignoringFailure(nav.goBackToNewDrillStep(route, step)),
  }
}

export function useEditSave({ route, nav, flow, overlay }: FlowParts) {
  const savingEdit = ref(false)

  function leaveEditor() {
    if (!flow.routeContext.value.drillFlowInternal) return goBackFromDrillFlow({ route, nav, overlay })
    prepareToLeave(overlay)
    return nav.goBackToDrillSelect(route, { contextDrillIdOverride: null, variantsPicker: false })
  }

  async function saveEdit(patch: Partial<DrillRecord> | NewDrillPayload) {
    if (savingEdit.value || 'groupTarget' in patch) return
    savingEdit.value = true
    try {
      if (await flow.handleEditSave(patch)) await leaveEditor()
      else showDrillSaveFailed()
    } finally {
      savingEdit.value = false
    }
  }

  return { savingEdit, saveEdit }
}
