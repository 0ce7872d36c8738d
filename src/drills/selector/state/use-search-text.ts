import { computed, ref, watch } from 'vue'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useTimer } from '@/services/scoped-effects'

const debounceMs = 80
const shortestQuery = 2

export function useSearchText(onQueryChange: () => void) {
  const store = useDrillSelectorUiStore()
  const timer = useTimer()
  const searchText = ref(store.searchQuery)
  const debouncedQuery = ref(store.searchQuery)

  function setSearchText(text: string) {
    if (text === searchText.value) return
    searchText.value = text
    store.setSearchQuery(text)
    timer.start(text.trim() ? debounceMs : 0, () => {
      debouncedQuery.value = text
    })
  }

  watch(debouncedQuery, onQueryChange)

  const activeQuery = computed(() => {
    const query = debouncedQuery.value.trim()
    return query.length >= shortestQuery ? query : ''
  })
  return { searchText, activeQuery, setSearchText }
}
