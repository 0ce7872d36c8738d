import { defineStore } from 'pinia'
import { ref, shallowRef } from 'vue'
import type { DrillRecordsMap, RecordRow, RecordRuntime } from '@/domain/drill-insights/record-runtime'
import { createSharedRequests } from '@/services/account/shared-requests'
import { ApiClient } from '../api/api-client'
import { buildDrillRecordRuntime, normalizeRecordMap } from './drill-records'

type RuntimeByDrill = Record<string, RecordRuntime>
type DrillId = number | null | undefined

/** The user's personal records. Both maps are replaced, never edited, so a reader sees one consistent state. */
export const useRecordsStore = defineStore('records', () => {
  const records = shallowRef<DrillRecordsMap>({})
  const runtimeByDrill = shallowRef<RuntimeByDrill>({})
  const hasLoaded = ref(false)
  const loads = createSharedRequests<DrillRecordsMap>()

  const getRuntime = (drillId: DrillId): RecordRuntime | null => (drillId && runtimeByDrill.value[drillId]) || null
  const getTopByReps = (drillId: DrillId, reps: number): RecordRow[] => getRuntime(drillId)?.topByReps[reps] ?? []
  const getTopOneRm = (drillId: DrillId): RecordRow[] => getRuntime(drillId)?.topOneRm ?? []

  function rebuildRuntimes(drillIds: readonly (number | string)[], base: RuntimeByDrill) {
    const runtimes = { ...base }
    for (const drillId of drillIds) {
      const rows = records.value[drillId]
      if (rows?.length) runtimes[drillId] = buildDrillRecordRuntime(Number(drillId), rows)
      else delete runtimes[drillId]
    }
    runtimeByDrill.value = runtimes
  }

  function rebuildAllRuntime() {
    rebuildRuntimes(Object.keys(records.value), {})
  }

  function hydrateFromCache(drillRecords: unknown) {
    records.value = normalizeRecordMap(drillRecords)
    rebuildAllRuntime()
  }

  function loadFromApi(drillRecords: unknown) {
    hydrateFromCache(drillRecords)
    hasLoaded.value = true
  }

  /** Replaces the rows of the drills named; the others keep theirs. */
  function mergeRecords(drillRecords: unknown) {
    const changed = normalizeRecordMap(drillRecords)
    records.value = { ...records.value, ...changed }
    rebuildRuntimes(Object.keys(changed), runtimeByDrill.value)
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
    getTopByReps,
    getTopOneRm,
    rebuildAllRuntime,
    hydrateFromCache,
    loadFromApi,
    mergeRecords,
    ensureLoaded,
    $reset,
  }
})
