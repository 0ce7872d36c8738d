import { defineStore } from 'pinia'
import { computed, ref, shallowRef } from 'vue'
import type { DrillRecordsMap, RecordRow, RecordRuntime } from '@/domain/drill-insights/record-runtime'
import { createSharedRequests } from '@/services/account/shared-requests'
import { ApiClient } from '../api/api-client'
import { buildDrillRecordRuntime, normalizeRecordMap } from './drill-records'

type RuntimeByDrill = Record<string, RecordRuntime>

const runtimeByRows = new WeakMap<readonly RecordRow[], RecordRuntime>()

/** Built when it is first read, and kept for as long as the drill keeps these rows. */
function runtimeOf(drillId: number, rows: readonly RecordRow[]): RecordRuntime {
  const runtime = runtimeByRows.get(rows) ?? buildDrillRecordRuntime(drillId, rows)
  runtimeByRows.set(rows, runtime)
  return runtime
}

/** The user's personal records. The map is replaced, never edited, so a reader sees one consistent state. */
export const useRecordsStore = defineStore('records', () => {
  const records = shallowRef<DrillRecordsMap>({})
  const hasLoaded = ref(false)
  const loads = createSharedRequests<DrillRecordsMap>()

  const runtimeByDrill = computed((): RuntimeByDrill => {
    const held = Object.entries(records.value).filter(([, rows]) => rows.length > 0)
    return Object.fromEntries(held.map(([drillId, rows]) => [drillId, runtimeOf(Number(drillId), rows)]))
  })

  function getRuntime(drillId: number | null | undefined): RecordRuntime | null {
    const rows = drillId ? records.value[drillId] : undefined
    return drillId && rows?.length ? runtimeOf(drillId, rows) : null
  }

  /** They were normalised before they were stored. */
  function hydrateFromCache(drillRecords: DrillRecordsMap) {
    records.value = drillRecords
  }

  function loadFromApi(drillRecords: unknown) {
    records.value = normalizeRecordMap(drillRecords)
    hasLoaded.value = true
  }

  /** Replaces the rows of the drills named; the others keep theirs. */
  function mergeRecords(drillRecords: unknown) {
    records.value = { ...records.value, ...normalizeRecordMap(drillRecords) }
    hasLoaded.value = true
  }

  async function ensureLoaded(credential: string | null | undefined, { force = false } = {}) {
    if (!credential || (hasLoaded.value && !force)) return records.value
    return loads.share(undefined, async (isCurrent) => {
      const reply = await ApiClient.fetchAll(credential, {
        detailLevel: 'summary',
        includeDrillRecords: 'true',
        includeDays: 'false',
      })
      if (isCurrent()) loadFromApi(reply.drill_records)
      return records.value
    })
  }

  function $reset() {
    hydrateFromCache({})
    hasLoaded.value = false
  }

  return {
    records,
    runtimeByDrill,
    hasLoaded,
    getRuntime,
    hydrateFromCache,
    loadFromApi,
    mergeRecords,
    ensureLoaded,
    $reset,
  }
})
