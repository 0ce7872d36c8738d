import { distinct, isPresent } from '@/domain/basics/lists'
import { listOrEmpty, positiveWholeOrNull } from '@/domain/basics/unknown-values'

/** Drills that are on a day without a set yet. Completing the day parks them until it is reopened. */
export interface PendingDrillState {
  pendingDrillIds: number[]
  reopenPendingDrillIds: number[]
}

export function normalizePendingDrillIds(ids: unknown): number[] {
  return distinct(listOrEmpty(ids).map(positiveWholeOrNull).filter(isPresent))
}

export function pendingDrillsOnComplete(pending: readonly number[]): PendingDrillState {
  return { pendingDrillIds: [], reopenPendingDrillIds: normalizePendingDrillIds(pending) }
}

export function pendingDrillsOnReopen(pending: readonly number[], parked: readonly number[]): PendingDrillState {
  return { pendingDrillIds: normalizePendingDrillIds([...pending, ...parked]), reopenPendingDrillIds: [] }
}
