import { reactive } from 'vue'
import { isActivityCategoryKey } from '@/domain/activity/activity-categories'
import { listOrEmpty } from '@/domain/basics/unknown-values'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'
import type { ActivityRowKey } from './activity-row-kinds'

const cacheKey = 'home-activity-expanded-categories'

const isRowKey = (value: unknown): value is ActivityRowKey => value === 'strength' || isActivityCategoryKey(value)

/** Which rows of the home card are open. They stay so over a restart. */
export function useExpandedCategories() {
  const expanded = reactive(new Set(listOrEmpty(loadLocalCacheJson(cacheKey)).filter(isRowKey)))

  function toggle(key: ActivityRowKey) {
    if (!expanded.delete(key)) expanded.add(key)
    saveLocalCacheJson(cacheKey, [...expanded])
  }

  return { isExpanded: (key: ActivityRowKey) => expanded.has(key), toggle }
}
