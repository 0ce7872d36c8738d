import { inject, reactive } from 'vue'
import type { RecordBucket } from '@/domain/statistics/record-buckets'
import { type RoutePageContext, routePageContextKey } from '@/ui/scrolling/route-page-context'

interface RecordsChoice {
  bucket: RecordBucket
  search: string
}

const choiceByPage = new WeakMap<RoutePageContext, RecordsChoice>()

/** The list and the search of this visit. Whoever returns from an exercise finds them as they were. */
export function useRecordsChoice(): RecordsChoice {
  const page = inject(routePageContextKey, null)
  const choice = (page && choiceByPage.get(page)) ?? reactive<RecordsChoice>({ bucket: 'push', search: '' })
  if (page) choiceByPage.set(page, choice)
  return choice
}
