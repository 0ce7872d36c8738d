/*
 * Fetches a single drill with its texts and stores it in the catalogue, after bringing the
 * catalogue up to date where the answer doesn't fit it. `fetchDrill` answers from memory when it
 * can and otherwise shares one `loadDrill` per drill id. `loadDrill` may refresh the catalogue
 * twice, once for a differing source and once for missing equipment, before it writes anything. It
 * asks `isCurrent` after each wait and gives null as soon as the request no longer counts.
 */
import { isFiniteNumber } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { createSharedRequests } from '@/services/account/shared-requests'
import { ApiClient } from '../api/api-client'
import { useAuthStore } from '../auth/auth-store'
import type { CatalogCache } from './catalog-cache'
import { isEquipmentCatalogComplete } from './catalog-checks'
import type { CatalogEdits } from './catalog-edits'
import type { CatalogRefresh } from './catalog-refresh'
import type { CatalogState } from './catalog-state'
import { isRawSystemDrill } from './system-drill-details'

export function createDrillDetailFetch(
  state: CatalogState,
  edits: CatalogEdits,
  cache: CatalogCache,
  refresh: CatalogRefresh,
) {
  const fetches = createSharedRequests<DrillRecord | null, number>()
  const { getDrillById } = state.lookUps
  // Reads the equipment at the time of the call, so the same drill can become covered after a
  // refresh.
  const isCovered = (drill: DrillRecord) => isEquipmentCatalogComplete(state.equipmentCatalog.value, [drill])

  async function loadDrill(drillId: number, isCurrent: () => boolean): Promise<DrillRecord | null> {
    /** Lets a running catalogue fetch end, and forces a new one when that did not help; true when it did so. */
    async function refreshCatalogIf(isNeeded: () => boolean): Promise<boolean> {
      await refresh.runningFetch()
      // Asked only after the wait, since the fetch that just ended may have settled the need.
      // False also covers a request that is no longer current, so callers check that again.
      if (!isCurrent() || !isNeeded()) return false
      await refresh.fetchCatalog(null, { force: true })
      return true
    }

    const reply = await ApiClient.fetchDrill(drillId, useAuthStore().credential)
    if (!isCurrent() || !reply.drill) return null
    // A function, because each refresh can change the catalogue's hash. An answer without a hash
    // counts as null and matches a catalogue without one.
    const isOfAnotherSource = () =>
      isRawSystemDrill(reply.drill) && (reply.catalogSourceHash ?? null) !== state.catalogSourceHash.value

    // Texts of two catalogue sources never mix: the catalogue's own drill holds over the answer.
    const wasSourceRenewed = await refreshCatalogIf(isOfAnotherSource)
    if (!isCurrent()) return null
    // Without a hash in the renewed catalogue there is no source to hold to, and the answer is
    // used after all.
    if (wasSourceRenewed && state.catalogSourceHash.value) return getDrillById(drillId)

    const drill = normalizeDrill(reply.drill)
    await refreshCatalogIf(() => !isCovered(drill))
    if (!isCurrent()) return null
    // Still uncovered after the refresh. The error ends in the `catch` of `fetchDrill`, so callers
    // see null.
    if (!isCovered(drill))
      throw new Error(`Drill ${drillId} requires equipment metadata missing from the current catalog`)
    // The refresh for equipment may itself have brought another source, so this is compared once
    // more before the answer is stored.
    if (isOfAnotherSource() && state.catalogSourceHash.value) return getDrillById(drillId)

    // Stored before the cache is persisted, and read back below from the state rather than
    // returned directly.
    edits.upsertDrill(drill, { detailed: true })
    await cache.persistCatalogCache()
    return isCurrent() ? getDrillById(drillId) : null
  }

  /** The drill with its texts, from memory where possible. Never throws: a failure gives null. */
  async function fetchDrill(drillId: number | null | undefined): Promise<DrillRecord | null> {
    // NaN, zero and negative ids end here without a request.
    if (!isFiniteNumber(drillId) || drillId <= 0) return null
    const held = getDrillById(drillId)
    // A held drill is not enough: its texts must have been loaded and its equipment must be known.
    if (held && edits.hasDrillDetail(drillId) && isCovered(held)) return held
    return fetches.share(drillId, (isCurrent) =>
      loadDrill(drillId, isCurrent).catch((error: unknown) => {
        console.error('[catalogStore] fetchDrill error', error)
        return null
      }),
    )
  }

  return { fetchDrill }
}
