import { inject, reactive } from 'vue'
import { type RecordBucket, recordBuckets } from '@/domain/statistics/record-buckets'
import { type RoutePageContext, routePageContextKey } from '@/ui/scrolling/route-page-context'

interface RecordsChoice {
  bucket: RecordBucket
  search: string
}

const choiceByPage = new WeakMap<RoutePageContext, RecordsChoice>()

/**
 * The list and the search of this visit, which begins with the first list that holds something. Whoever returns from an
 * exercise finds them as they were.
 */
export function useRecordsChoice(rows: readonly { bucket: RecordBucket }[]): RecordsChoice {
  const page = inject(routePageContextKey, null)
  const bucket = recordBuckets.find((candidate) => rows.some((row) => row.bucket === candidate)) ?? 'push'
  const choice = (page && choiceByPage.get(page)) ?? reactive<RecordsChoice>({ bucket, search: '' })
  if (page) choiceByPage.set(page, choice)
  return choice
}
