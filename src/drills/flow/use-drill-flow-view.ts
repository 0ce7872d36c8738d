import { computed, type Ref, ref, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import {
  drillFlowModeOfRoute,
  parseTrainingRouteContext,
  type TrainingRouteContext,
} from '@/services/route-context/training-route-context'
import { useDrillDetailLoading } from './use-drill-detail-loading'
import { type DrillFlowServices, useDrillPrimaryAction } from './use-drill-primary-action'
import { useFlowCategory } from './use-flow-category'

/** The drill that the editor works on: the seed of a new variant, or the one being edited. */
export function workingDrillIdOf({ routeName, seedDrillId, drillId }: TrainingRouteContext): number | null {
  const mode = drillFlowModeOfRoute(routeName)
  if (mode === 'new') return seedDrillId
  return mode === 'edit' ? drillId : null
}

function useCatalogLoading(routeContext: Readonly<Ref<TrainingRouteContext>>) {
  const catalog = useCatalogStore()
  const isLoading = ref(false)
  watch(
    () => drillFlowModeOfRoute(routeContext.value.routeName),
    async (mode) => {
      isLoading.value = mode !== null && mode !== 'search' && !catalog.isLoaded
      if (!isLoading.value) return
      try {
        await catalog.ensureCatalogLoaded()
      } finally {
        isLoading.value = false
      }
    },
    { immediate: true },
  )
  return isLoading
}

/** What the screens of the drill flow need of the route and the catalogue, and the flow's writes. */
export function useDrillFlowView(services: DrillFlowServices) {
  const { route, shell, t } = services
  const catalog = useCatalogStore()

  const routeContext = computed(() => parseTrainingRouteContext(route))
  const routeDrill = computed(() => catalog.getDrillById(routeContext.value.drillId))
  const { categories, category } = useFlowCategory(routeContext, routeDrill, t)
  const action = useDrillPrimaryAction({ ...services, drill: routeDrill })

  // A summary lacks the description, and saving from it would erase that. Own drills always arrive whole.
  const editingDrill = computed(() => {
    const isEditing = drillFlowModeOfRoute(routeContext.value.routeName) === 'edit'
    return routeDrill.value?.system && isEditing && !catalog.hasDrillDetail(routeDrill.value.id)
      ? null
      : routeDrill.value
  })

  const showInfoPrimaryAction = computed(() => {
    const { templateEditor, templateReplace, contextDrillId } = routeContext.value
    const editorWaitsForNothing =
      templateEditor && !templateReplace && contextDrillId === null && action.primaryAction.value === 'favorite'
    return action.label.value !== '' && !editorWaitsForNothing
  })

  async function handleInfoSelect(drillId: number): Promise<void> {
    await action.execute(drillId).catch((error) => console.error('[useDrillFlowView] Drill info action failed:', error))
  }

  /** False when nothing was saved. */
  async function handleEditSave(patch: Partial<DrillRecord>): Promise<boolean> {
    return routeDrill.value ? shell.updateDrills([{ ...routeDrill.value, ...patch }]) : false
  }

  return {
    routeContext,
    category,
    editingDrill,
    editingDrillCategory: computed(
      () => categories.value.find(({ id }) => id === editingDrill.value?.categoryId) ?? null,
    ),
    catalogLoading: useCatalogLoading(routeContext),
    detailDrillLoading: useDrillDetailLoading(() => (catalog.isLoaded ? workingDrillIdOf(routeContext.value) : null)),
    shell,
    handleInfoSelect,
    showInfoPrimaryAction,
    infoPrimaryActionLabel: action.label,
    handleCreateVariant: (drillId: number) => shell.createVariant(drillId),
    handleEditSave,
  }
}

export type DrillFlowView = ReturnType<typeof useDrillFlowView>
