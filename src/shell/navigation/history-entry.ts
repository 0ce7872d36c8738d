import type { Router } from 'vue-router'
import { isNonEmptyText, isWholeNumber, recordOrEmpty } from '@/domain/basics/unknown-values'

/** A remembered history entry. Positions don't start at 0, so only their differences mean anything. */
export type HistoryEntry = { position: number; path: string }

/** A value of the current entry's state. It may have been written by an earlier release, or by nobody. */
export function readHistoryState(router: Router, key: string): unknown {
  return recordOrEmpty(router.options.history.state)[key]
}

export function currentHistoryPosition(router: Router): number | null {
  const position = readHistoryState(router, 'position')
  return isWholeNumber(position) && position >= 0 ? position : null
}

export function currentHistoryEntry(router: Router): HistoryEntry | null {
  const position = currentHistoryPosition(router)
  return position === null ? null : { position, path: router.currentRoute.value.fullPath }
}

/** The full path of the entry before this one; null on the app's first entry. */
export function previousEntryPath(router: Router): string | null {
  const back = readHistoryState(router, 'back')
  return isNonEmptyText(back) ? back : null
}

export function historyHasBack(router: Router): boolean {
  return previousEntryPath(router) !== null
}

/** How many entries a position lies behind the current one; null when it lies ahead or is no position. */
export function stepsBackTo(router: Router, position: unknown): number | null {
  const current = currentHistoryPosition(router)
  if (current === null || !isWholeNumber(position) || position < 0 || position > current) return null
  return current - position
}
