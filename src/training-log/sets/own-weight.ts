import type { LoggedSet } from '@/domain/sets/logged-set'
import { recordedLoadOf, withRecordedLoad } from '@/domain/sets/recorded-load'
import { withSetScores } from '@/domain/sets/set-patch'
import type { LoadValue } from '@/domain/units/load-value'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** The set as it would have been recorded at that own weight. A load that can't be computed stands. */
export function setAtOwnWeight(set: LoggedSet, ownWeight: LoadValue): LoggedSet {
  const recorded = withRecordedLoad({ ...set, ownWeight }, useCatalogStore().getDrillById(set.drillId))
  return { ...recorded, ...withSetScores(recorded, {}) }
}

/**
 * Throws when a set's load depends on the body and can't be computed at that own weight. A set whose drill has yet to
 * arrive from another device is let through: the backend computes its load.
 */
export function requireLoadsAtOwnWeight(sets: readonly LoggedSet[], ownWeight: LoadValue): void {
  for (const set of sets) {
    const drill = useCatalogStore().getDrillById(set.drillId)
    if (drill) recordedLoadOf({ ...set, ownWeight }, drill)
  }
}
