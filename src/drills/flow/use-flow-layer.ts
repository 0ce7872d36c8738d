/*
 * Works out which single screen the drill flow should draw. The route name gives a mode, the mode
 * and the route context pick a candidate drill for the panel, and topLayer then tests loading
 * state, creation, editor, info overlay and panel in a fixed order and returns the first that
 * applies. All three results are computed, so they follow the route, the catalogue and the overlay
 * without being called again.
 */
import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillFlowModeOfRoute } from '@/services/route-context/training-route-context'
import type { DrillCategory } from './drill-categories'
import { type DrillFlowView, workingDrillIdOf } from './use-drill-flow-view'
import type { DrillInfoOverlay } from './use-drill-info-overlay'

export type FlowLayer =
  | { kind: 'loader' | 'selector' | 'unknown-drill' }
  | { kind: 'creation'; category: DrillCategory }
  | { kind: 'editor' | 'overlay' | 'panel'; drill: DrillRecord }

/** Every layer of the flow covers the whole screen, so only the topmost needs to be drawn. */
export function useFlowLayer(flow: DrillFlowView, overlay: DrillInfoOverlay) {
  const catalog = useCatalogStore()
  const mode = computed(() => drillFlowModeOfRoute(flow.routeContext.value.routeName))
  const showsSelector = computed(
    () => mode.value === 'select' || mode.value === 'search' || flow.routeContext.value.equipmentLanding,
  )

  // The working drill wins; the context drill is used only when the first lookup is skipped or
  // finds nothing. A context drill with the same id as the working drill doesn't count as a
  // separate candidate.
  const panelDrill = computed(() => {
    const context = flow.routeContext.value
    const workingDrillId = workingDrillIdOf(context)
    const showsWorkingDrill = mode.value === 'new' || context.drillFlowInternal
    const showsContextDrill =
      mode.value !== 'select' && context.variantsPicker && context.contextDrillId !== workingDrillId
    return (
      (showsWorkingDrill ? catalog.getDrillById(workingDrillId) : null) ??
      (showsContextDrill ? catalog.getDrillById(context.contextDrillId) : null)
    )
  })

  // The order of the tests is the priority. A mode whose data is absent falls through: 'new'
  // without a category can still end as 'panel' when the working drill is found.
  const topLayer = computed((): FlowLayer => {
    if (flow.catalogLoading.value) return { kind: 'loader' }
    if (mode.value === 'new' && flow.category.value) return { kind: 'creation', category: flow.category.value }
    if (mode.value === 'edit' && flow.editingDrill.value) return { kind: 'editor', drill: flow.editingDrill.value }
    if (overlay.infoDrill.value) return { kind: 'overlay', drill: overlay.infoDrill.value }
    // Stands below the overlay, so an info drill that is already there stays visible while details
    // load, and above the last two lines, so a drill still being fetched isn't reported as
    // unknown.
    if (flow.detailDrillLoading.value || overlay.infoDrillLoading.value) return { kind: 'loader' }
    if (panelDrill.value) return { kind: 'panel', drill: panelDrill.value }
    return { kind: showsSelector.value ? 'selector' : 'unknown-drill' }
  })

  return { mode, showsSelector, topLayer }
}
