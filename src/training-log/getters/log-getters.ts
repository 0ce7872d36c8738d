import { computed } from 'vue'
import { isPresent, keepIfSame } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { bindToState } from '../store/bind-to-state'
import {
  getDayById,
  getNextDayById,
  getPrevDayById,
  hasFullHistoryLoaded,
  isHistoryComplete,
  isProtectedDayId,
  routedDay,
} from '../store/day-lookups'
import { getGuidedDrillPreloadEntry } from '../store/day-sessions'
import { hasExerciseIndexes } from '../store/set-indexes'
import {
  findSet,
  getExercisesByDayId,
  getExercisesByDrillId,
  getPendingExerciseMutationsForDay,
  getPendingExerciseMutationsForDayDrill,
} from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'
import { createRecoveryReader, currentOwnWeightKg, getElapsedSeconds } from './current-figures'
import { buildEquipmentProfileSnapshot, createEquipmentGetters } from './equipment-getters'
import { splitLeadingDays } from './leading-days'
import { createSessionGetters } from './session-getters'

export interface CategorizedDrill extends DrillRecord {
  /** Its category in Norwegian and in English. */
  categoryDesc: string
  categoryDescEn: string
}

function categorizedDrill(drillId: number | null): CategorizedDrill | null {
  const catalog = useCatalogStore()
  const drill = catalog.getDrillById(drillId)
  if (!drill) return null
  const category = catalog.getSuperCategoryById(catalog.getDrillGroupById(drill.groupId)?.superCategoryId)
  return {
    ...drill,
    categoryDesc: category?.labelNo || category?.labelEn || 'Ukjent kategori',
    categoryDescEn: category?.labelEn || category?.labelNo || 'Unknown category',
  }
}

/** What screens read of the log, beyond the fields of its state. */
export function createLogGetters(state: TrainingLogState) {
  const drillId = computed(() => state.routeContext.drillId)
  return {
    ...createSessionGetters(state),
    ...createEquipmentGetters(state),
    ...bindToState(state, {
      getDayById,
      getPrevDayById,
      getNextDayById,
      isProtectedDayId,
      findSet,
      getExercisesByDayId,
      getExercisesByDrillId,
      getPendingExerciseMutationsForDay,
      getPendingExerciseMutationsForDayDrill,
      getGuidedDrillPreloadEntry,
      getElapsedSeconds,
      buildEquipmentProfileSnapshot,
    }),
    /**
     * Every day on the device, latest first; null until a start has read them all. A sum over them goes by this, or stands
     * on a page that opens only then.
     */
    allDays: computed(() => (state.unreadDayIds.length > 0 ? null : state.days)),
    /** A month of the diary and somewhat more (`splitLeadingDays`): the same days right after a start as later. */
    recentDays: computed<TrainingDay[]>((former) => {
      const { leadingDayIds } = splitLeadingDays(state.days, Date.now())
      return keepIfSame(leadingDayIds.map((dayId) => state.dayById.get(dayId)).filter(isPresent), former)
    }),
    getLatestDay: computed(() => state.days[0] ?? null),
    getCurrentDay: computed(() => routedDay(state)),
    getCurrentDrill: computed(() => categorizedDrill(drillId.value)),
    getCurrentOwnWeight: computed(() => currentOwnWeightKg(state)),
    getHasExerciseIndexes: computed(() => hasExerciseIndexes(state)),
    /** While `allDays` is null: what needs them, and any save, waits for `untilHistoryIsRead`. */
    isReadingHistory: computed(() => state.unreadDayIds.length > 0),
    hasFullHistoryLoaded: computed(() => hasFullHistoryLoaded(state)),
    isHistoryComplete: computed(() => isHistoryComplete(state)),
    getRecoverySummary: createRecoveryReader(state),
  }
}
