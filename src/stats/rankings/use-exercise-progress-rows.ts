import { computed, type Ref, ref } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  buildProgressWindow,
  isYoungHistory,
  listProgressWithin,
  type ProgressRange,
  splitInHalves,
} from '@/domain/prescription/exercise-progress'
import { firstStrengthDate, strengthEntriesIn, workoutHistory } from '@/domain/statistics/strength-progress'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import { useWorksChosenMuscle } from '../shared/use-works-chosen-muscle'

export interface ExerciseProgressRow {
  drill: DrillRecord
  increasePercent: number
  /** Average one-repetition maxima of the earlier and the later half of the period, in kilograms. */
  baselineAverageOneRm: number
  recentAverageOneRm: number
}

/**
 * How each exercise's strength changed, best first: over the period of the shared filter for the muscle group chosen
 * there, or for all of them over the period behind the overview's headline.
 */
export function useExerciseProgressRows(headlinePeriod: Readonly<Ref<ProgressRange | null>> = ref(null)) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const filters = useTrainingStatsFilterStore()
  const worksChosenMuscle = useWorksChosenMuscle()

  const chosenPeriod = computed(() => {
    const { selectedStartDate: startDate, selectedEndDate: endDate, today, isFromTheStart } = filters
    if (!isFromTheStart) return { startDate, endDate }
    return { startDate: firstStrengthDate(log.days, endDate) ?? today, endDate }
  })
  /** A history that began within the period: the statistics' overview compares it as a whole too. */
  const youngHistory = computed(() => {
    const history = workoutHistory(log.days, filters.selectedEndDate)
    return history && history.startDate > filters.selectedStartDate && isYoungHistory(history) ? history : null
  })
  /** The two halves that are compared; null when the chosen period is too short or too long for that. */
  const halves = computed(() => {
    const whole = headlinePeriod.value ?? youngHistory.value
    return whole ? splitInHalves(whole) : buildProgressWindow(filters.today, chosenPeriod.value)
  })

  const rows = computed(() => {
    if (!halves.value) return []
    const { baselineStart: startDate, recentEnd: endDate } = halves.value
    const isShown = headlinePeriod.value ? () => true : worksChosenMuscle.value
    return listProgressWithin(strengthEntriesIn(log.days, { startDate, endDate }), halves.value).flatMap(
      (entry): ExerciseProgressRow[] => {
        const drill = catalog.getDrillById(entry.drillId)
        return drill && isShown(drill) ? [{ ...entry, drill }] : []
      },
    )
  })
  return { rows, halves }
}
