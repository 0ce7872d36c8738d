import { type Ref, ref, watch } from 'vue'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** Fetches the detail of the named drill when the catalogue lacks it, and tells while that runs. */
export function useDrillDetailLoading(drillId: () => number | null): Readonly<Ref<boolean>> {
  const catalog = useCatalogStore()
  const isLoading = ref(false)
  watch(
    drillId,
    async (id) => {
      isLoading.value = id !== null && !catalog.hasDrillDetail(id)
      if (id === null || !isLoading.value) return
      try {
        await catalog.fetchDrill(id)
      } finally {
        if (drillId() === id) isLoading.value = false
      }
    },
    { immediate: true },
  )
  return isLoading
}
