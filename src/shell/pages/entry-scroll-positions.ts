// A page's scroll positions are also kept in its history entry, where they outlast a reload and a visit to a page
// outside the training area.
import type { Router } from 'vue-router'
import { isFiniteNumber, recordOrEmpty } from '@/domain/basics/unknown-values'
import { readHistoryState } from '../navigation/history-entry'
import type { RoutePageState } from './route-page-state'

/** Writes only while the history still stands on the page's entry: after a back press it has moved on already. */
export function saveEntryScrollPositions(router: Router, { route, context }: RoutePageState): void {
  const { history } = router.options
  if (history.location !== route.fullPath || context.scrollPositions.size === 0) return
  history.replace(route.fullPath, {
    pageScroll: { path: route.path, tops: Object.fromEntries(context.scrollPositions) },
  })
}

/** A replace keeps the entry's state, so the positions count only for the path that they were saved for. */
export function readEntryScrollPositions(router: Router, pagePath: string): Map<string, number> {
  const { path, tops } = recordOrEmpty(readHistoryState(router, 'pageScroll'))
  const saved = path === pagePath ? Object.entries(recordOrEmpty(tops)) : []
  return new Map(saved.flatMap(([key, top]) => (isFiniteNumber(top) ? [[key, top]] : [])))
}
