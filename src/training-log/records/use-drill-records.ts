import { computed, type Ref, shallowRef, watch } from 'vue'
import { groupBy, isPresent, keepIfSame } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildRecordRows } from '@/domain/drill-insights/record-rows'
import type { RecordRuntime } from '@/domain/drill-insights/record-runtime'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isRecordSoFar } from '@/domain/sets/personal-records'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { buildDrillRecordRuntime } from '@/services/records/drill-records'
import { useRecordsStore } from '@/services/records/records-store'
import { useTrainingLogStore } from '../training-log-store'

const idsOf = (sets: readonly LoggedSet[]) => sets.map(({ id }) => id)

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

const setsByDrillOfDays = new WeakMap<readonly TrainingDay[], ReadonlyMap<number, readonly LoggedSet[]>>()

/**
 * The log keeps its own index only for the pages of a workout. The latest sets come last: with those a set is compared
 * first, and one of them mostly matches it.
 */
function groupSetsByDrill(days: readonly TrainingDay[]): ReadonlyMap<number, readonly LoggedSet[]> {
  const allSets = () => days.toReversed().flatMap((day) => day.exercises)
  const setsByDrill = setsByDrillOfDays.get(days) ?? groupBy(allSets(), (set) => set.drillId)
  setsByDrillOfDays.set(days, setsByDrill)
  return setsByDrill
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
    const setsByDrill = log.exercisesByDrill ?? groupSetsByDrill(log.days)
    return Array.from(setsByDrill, ([drillId, sets]) => {
      const drill = catalog.getDrillById(drillId)
      return drill && runtimeOfSets(drill, sets)
    }).filter(isPresent)
  })

  /**
   * By the rule of the backend, whose own verdict dates from when the set was logged: a workout before it may have been
   * corrected, deleted or written down since. That verdict speaks only where the device lacks days.
   */
  function isRecord(set: LoggedSet): boolean {
    const wasRecord = set.personalRecord === true
    const drill = catalog.getDrillById(set.drillId)
    const drillSets = (log.exercisesByDrill ?? groupSetsByDrill(log.days)).get(set.drillId) ?? []
    if (!drill || isRecordSoFar(set, drillSets, drill) === wasRecord) return wasRecord
    // Asked last: after each change it costs a walk through all days, and the two seldom disagree.
    return log.isHistoryComplete ? !wasRecord : wasRecord
  }

  return { getRuntime, runtimes, isRecord }
}

/**
 * Which sets of a list are records. "Log set" draws such a list, and judging there would take a tenth of that time, so the
 * device's own verdicts come once the list is drawn.
 */
export function useListedRecords(sets: Readonly<Ref<readonly LoggedSet[]>>): (set: LoggedSet) => boolean {
  const log = useTrainingLogStore()
  const { isRecord } = useDrillRecords()
  const recordIds = shallowRef<string[]>([])
  const refutedIds = shallowRef<string[]>([])
  watch(
    [sets, () => log.days],
    ([listed], _, onCleanup) => {
      afterPaintUnlessStale(onCleanup, () => {
        const records = listed.filter(isRecord)
        const refuted = listed.filter((set) => set.personalRecord && !records.includes(set))
        recordIds.value = keepIfSame(idsOf(records), recordIds.value)
        refutedIds.value = keepIfSame(idsOf(refuted), refutedIds.value)
      })
    },
    { immediate: true },
  )
  return ({ id, personalRecord }) =>
    recordIds.value.includes(id) || (personalRecord === true && !refutedIds.value.includes(id))
}
