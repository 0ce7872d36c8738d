import { computed, type Ref, ref, watch } from 'vue'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** The drill that an address names. Only a drill that the catalogue lacks is waited for; its texts come behind it. */
export function useCatalogDrill(drillId: Readonly<Ref<number | null>>) {
  const catalog = useCatalogStore()
  const drill = computed(() => catalog.getDrillById(drillId.value))
  const soughtId = ref<number | null>(null)

  async function seek(id: number | null) {
    soughtId.value = id
    if (id === null) return
    try {
      await catalog.ensureCatalogLoaded()
      if (!catalog.hasDrillDetail(id)) await catalog.fetchDrill(id)
    } finally {
      if (soughtId.value === id) soughtId.value = null
    }
  }

  watch(drillId, seek, { immediate: true })

  return { drill, isLoading: computed(() => soughtId.value !== null && drill.value === null) }
}
