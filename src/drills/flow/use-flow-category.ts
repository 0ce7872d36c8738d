import { computed, onMounted, type Ref, shallowRef, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { Translate } from '@/locales/message-types'
import { readDeviceSetting } from '@/services/cache/device-settings'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { lastSelectedCategoryStorageKey } from '@/services/drill-selector/selector-resets'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import {
  buildDrillCategories,
  buildFallbackCategories,
  type DrillCategory,
  orderSelectorCategories,
} from './drill-categories'

/** The categories, and the one that the flow is in: the route's own, else the one chosen last. */
export function useFlowCategory(
  routeContext: Readonly<Ref<TrainingRouteContext>>,
  routeDrill: Readonly<Ref<DrillRecord | null>>,
  t: Translate,
) {
  const catalog = useCatalogStore()
  const selectorUi = useDrillSelectorUiStore()

  const categories = computed(() => buildDrillCategories(catalog.drillGroups, catalog.metadataLocales))
  const selectorCategories = computed(() =>
    orderSelectorCategories(
      categories.value.length > 0 ? categories.value : buildFallbackCategories(catalog.drills, t),
    ),
  )
  const categoryById = (id: number | null | undefined) =>
    selectorCategories.value.find((category) => category.id === id)

  const initialCategory = computed(
    () =>
      categoryById(catalog.getDrillById(routeContext.value.seedDrillId)?.categoryId) ??
      categoryById(catalog.getDrillGroupById(routeContext.value.createGroupId)?.categoryId) ??
      categoryById(selectorUi.selectedCategoryId) ??
      categoryById(Number.parseInt(readDeviceSetting(lastSelectedCategoryStorageKey) ?? '', 10)) ??
      selectorCategories.value[0] ??
      null,
  )

  // Known before the first render, so that the wizard opens without an empty frame before it.
  const category = shallowRef<DrillCategory | null>(
    routeDrill.value ? (categoryById(routeDrill.value.categoryId) ?? null) : initialCategory.value,
  )

  watch(routeDrill, (drill) => {
    const chosen = categoryById(drill?.categoryId)
    if (!chosen) return
    category.value = chosen
    selectorUi.setSelectedCategoryId(chosen.id)
  })

  watch([initialCategory, () => routeContext.value.drillId === null], ([initial]) => {
    category.value ??= initial
  })

  // Not earlier: a fresh entry into the selector empties the store during the host's set-up.
  onMounted(() => {
    const id = category.value?.id
    if (id !== undefined && id !== selectorUi.selectedCategoryId) selectorUi.setSelectedCategoryId(id)
  })

  return { categories, category }
}
