import { computed } from 'vue'
import { isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildRecordRows } from '@/domain/drill-insights/record-rows'
import type { RecordRuntime } from '@/domain/drill-insights/record-runtime'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { buildExerciseIndexes } from '@/domain/training-days/exercise-indexes'
import { totalLoadKg } from '@/domain/units/load-value'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { buildDrillRecordRuntime } from '@/services/records/drill-records'
import { useRecordsStore } from '@/services/records/records-store'
import { useTrainingLogStore } from '../training-log-store'

/** A drill's list of sets stays the same until one of them changes. */
const knownBySets = new WeakMap<readonly LoggedSet[], { drill: DrillRecord; runtime: RecordRuntime | null }>()

function runtimeOfSets(drill: DrillRecord, sets: readonly LoggedSet[]): RecordRuntime | null {
  const known = knownBySets.get(sets)
  if (known?.drill === drill) return known.runtime
  const rows = buildRecordRows(drill, sets)
  const runtime = rows.length > 0 ? buildDrillRecordRuntime(drill.id, rows) : null
  knownBySets.set(sets, { drill, runtime })
  return runtime
}

/**
 * The lifter's records. A device that holds every day works them out itself, so a set counts before the backend has heard
 * of it. Any other goes by what the backend has sent.
 */
export function useDrillRecords() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const received = useRecordsStore()

  function getRuntime(drillId: number): RecordRuntime | null {
    const drill = log.isHistoryComplete && catalog.getDrillById(drillId)
    return drill ? runtimeOfSets(drill, log.getExercisesByDrillId(drillId)) : received.getRuntime(drillId)
  }

  const runtimes = computed(() => {
    if (!log.isHistoryComplete) return Object.values(received.runtimeByDrill)
    const setsByDrill = log.exercisesByDrill ?? buildExerciseIndexes(log.days).byDrill
    return Array.from(setsByDrill, ([drillId, sets]) => {
      const drill = catalog.getDrillById(drillId)
      return drill && runtimeOfSets(drill, sets)
    }).filter(isPresent)
  })

  /** By the backend's verdict. A set that still waits for one is a record while the device's own list holds it. */
  function isRecord({ personalRecord, drillId, dayId, repetitions, ...loads }: LoggedSet): boolean {
    if (personalRecord !== null) return personalRecord
    const runtime = getRuntime(drillId)
    if (!runtime || runtime.historyDayCount < 2) return false
    const weight = totalLoadKg(loads)
    return runtime.frontier.some((row) => row.dayId === dayId && row.reps === repetitions && row.weight === weight)
  }

  return { getRuntime, runtimes, isRecord }
}
