import { computed, onScopeDispose, ref, watch } from 'vue'
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { useDrillDetailLoading } from './use-drill-detail-loading'

/** A drill's information shown over the selector. `location` changes with every move that keeps the page. */
export function useDrillInfoOverlay(location: () => string) {
  const catalog = useCatalogStore()
  const infoDrillId = ref<number | null>(null)
  const infoDrill = computed(() => catalog.getDrillById(infoDrillId.value))
  let leaveBackStack: (() => void) | undefined
  let drillIdOnArrival: number | null = null

  function closeInfoOverlay() {
    leaveBackStack?.()
    leaveBackStack = undefined
    drillIdOnArrival = null
    infoDrillId.value = null
  }

  function onBackPress(): boolean {
    const wasShown = infoDrill.value !== null
    closeInfoOverlay()
    return wasShown
  }

  function openInfoOverlay(drillId: number | null) {
    if (!isFiniteNumber(drillId)) return closeInfoOverlay()
    drillIdOnArrival = null
    infoDrillId.value = drillId
    leaveBackStack ??= pushOverlayBackHandler(onBackPress)
  }

  /** For a step back that is about to be taken: an overlay opened before it would swallow that very step. */
  function openInfoOverlayOnArrival(drillId: number | null) {
    drillIdOnArrival = drillId
  }

  watch(location, () => {
    if (drillIdOnArrival !== null) openInfoOverlay(drillIdOnArrival)
  })
  onScopeDispose(closeInfoOverlay)

  return {
    infoDrill,
    infoDrillLoading: useDrillDetailLoading(() => infoDrillId.value),
    openInfoOverlayOnArrival,
    closeInfoOverlay,
  }
}

export type DrillInfoOverlay = ReturnType<typeof useDrillInfoOverlay>
