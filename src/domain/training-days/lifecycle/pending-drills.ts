import { distinct, isPresent } from '../../basics/lists'
import { listOrEmpty, positiveWholeOrNull } from '../../basics/unknown-values'
import type { DayLifecycle } from './day-lifecycle'

/** Drills that are on a day without a set yet. Completing the day parks them until it is reopened. */
export interface PendingDrillState {
  pendingDrillIds: number[]
  reopenPendingDrillIds: number[]
}

export function normalizePendingDrillIds(ids: unknown): number[] {
  return distinct(listOrEmpty(ids).map(positiveWholeOrNull).filter(isPresent))
}

/** A drill whose only set is gone waits again, before the others: it was begun, and they keep their order. */
export function withDrillWaitingAgain(pending: readonly number[], drillId: number): number[] {
  return distinct([drillId, ...pending])
}

export function pendingDrillsOnComplete(pending: readonly number[]): PendingDrillState {
  return { pendingDrillIds: [], reopenPendingDrillIds: normalizePendingDrillIds(pending) }
}

export function pendingDrillsOnReopen(pending: readonly number[], parked: readonly number[]): PendingDrillState {
  return { pendingDrillIds: normalizePendingDrillIds([...pending, ...parked]), reopenPendingDrillIds: [] }
}

/** For drills and an end that were not told together. */
export function pendingDrillsAfter({
  pendingDrillIds,
  reopenPendingDrillIds,
  closedAt,
}: PendingDrillState & Pick<DayLifecycle, 'closedAt'>): PendingDrillState {
  return closedAt
    ? pendingDrillsOnComplete([...pendingDrillIds, ...reopenPendingDrillIds])
    : pendingDrillsOnReopen(pendingDrillIds, reopenPendingDrillIds)
}
