import { computed } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  buildProgressWindow,
  isYoungHistory,
  listExerciseProgress,
  listProgressSinceStart,
} from '@/domain/prescription/exercise-progress'
import { firstStrengthDate, strengthEntriesIn, workoutHistory } from '@/domain/statistics/strength-progress'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { startOfAllHistory, useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import { useWorksChosenMuscle } from '../shared/use-works-chosen-muscle'

export interface ExerciseProgressRow {
  drill: DrillRecord
  increasePercent: number
  /** Average one-repetition maxima of the earlier and the later half of the period, in kilograms. */
  baselineAverageOneRm: number
  recentAverageOneRm: number
}

/** How each exercise's strength changed over the period of the shared filter, best first. */
export function useExerciseProgressRows() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const filters = useTrainingStatsFilterStore()
  const worksChosenMuscle = useWorksChosenMuscle()

  const period = computed(() => {
    const { selectedStartDate: startDate, selectedEndDate: endDate, today } = filters
    if (startDate !== startOfAllHistory) return { startDate, endDate }
    return { startDate: firstStrengthDate(log.days, endDate) ?? today, endDate }
  })
  /** A history that began within the period: the statistics' overview compares it as a whole too. */
  const youngHistory = computed(() => {
    const history = workoutHistory(log.days, filters.selectedEndDate)
    return history && history.startDate > filters.selectedStartDate && isYoungHistory(history) ? history : null
  })
  /** Neither too short nor too long to be compared. */
  const isPeriodSupported = computed(
    () => youngHistory.value !== null || buildProgressWindow(filters.today, period.value) !== null,
  )

  const progress = computed(() => {
    if (youngHistory.value)
      return listProgressSinceStart(strengthEntriesIn(log.days, youngHistory.value), youngHistory.value)
    return isPeriodSupported.value
      ? listExerciseProgress(strengthEntriesIn(log.days, period.value), filters.today, period.value)
      : []
  })
  const rows = computed(() =>
    progress.value.flatMap((entry): ExerciseProgressRow[] => {
      const drill = catalog.getDrillById(entry.drillId)
      return drill && worksChosenMuscle.value(drill) ? [{ ...entry, drill }] : []
    }),
  )
  return { rows, isPeriodSupported }
}
