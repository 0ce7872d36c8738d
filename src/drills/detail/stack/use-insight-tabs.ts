import { computed, ref, watch } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { replaceRoute } from '@/shell/navigation/route-moves'
import { isRouteNamed } from '@/shell/routes/route-names'
import { type DrillInsightTab, isProgressTab, listVisibleChips, type TabOffer } from './insight-tabs'

export interface InsightTabProps extends TabOffer {
  drill: DrillRecord
  initialTab?: DrillInsightTab | null
  tabsInFooter?: boolean
}

/** Which tabs a stack offers and which one is open. On the exercise page the address names the open one. */
export function useInsightTabs(props: InsightTabProps, onClosed: () => void) {
  const route = useRoute()
  const router = useRouter()
  const catalog = useCatalogStore()

  const shownDrill = computed(() => catalog.getDrillById(props.drill.id) ?? props.drill)
  const chips = computed(() => listVisibleChips(shownDrill.value, catalog.drills, props))
  const tabs = computed(() => chips.value.map(({ tab }) => tab))
  const isExercisePage = computed(() => isRouteNamed(route, 'training-drill-info'))
  const wantedTab = computed(() => (isExercisePage.value ? ([route.query.tab].flat()[0] ?? '') : props.initialTab))

  function initialTab(): DrillInsightTab | null {
    if (wantedTab.value === null) return null
    return tabs.value.find((tab) => tab === wantedTab.value) ?? tabs.value[0] ?? null
  }

  const openTab = ref(initialTab())

  const ownChips = computed(() => {
    if (!props.tabsInFooter) return chips.value
    return isProgressTab(openTab.value) ? chips.value.filter(({ tab }) => isProgressTab(tab)) : []
  })

  function open(tab: DrillInsightTab | null) {
    openTab.value = tab
    // A page that is being left must not rewrite the address of the next one.
    if (!isExercisePage.value || router.currentRoute.value.path !== route.path) return
    const query = { ...route.query, tab: tab && tab !== tabs.value[0] ? tab : undefined }
    void ignoringFailure(replaceRoute(router, { path: route.path, query, hash: route.hash }))
  }

  function select(tab: DrillInsightTab) {
    if (!tabs.value.includes(tab)) return
    if (tab !== openTab.value) return open(tab)
    if (props.tabsInFooter) return
    open(null)
    onClosed()
  }

  watch([() => props.drill.id, wantedTab], () => {
    openTab.value = initialTab()
  })
  watch([tabs, openTab], () => {
    if (openTab.value && !tabs.value.includes(openTab.value)) open(tabs.value[0] ?? null)
  })

  return { shownDrill, chips, ownChips, tabs, openTab, open, select }
}
