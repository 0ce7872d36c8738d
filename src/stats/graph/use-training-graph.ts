/*
 * Joins the training log, the catalogue and the shared filter into what the graph shows. The log
 * is first cut down to the filter's dates, and the points and the ranking are both worked out from
 * those days. The metric comes as a function that is read inside the computed values, so a switch
 * of metric updates them without a new call.
 */
import { computed } from 'vue'
import { daysBetween } from '@/domain/basics/calendar-dates'
import { sumOf } from '@/domain/basics/numbers'
import { dayHasStatsContent } from '@/domain/statistics/day-content'
import { dayMuscleHss, type StatsDay } from '@/domain/statistics/day-muscle-scores'
import { rankMuscleGroupsByLiftedKg, rankMuscleGroupsByMuscleScore } from '@/domain/statistics/muscle-rankings'
import { liftedKgByDrillId, muscleShareOf } from '@/domain/statistics/muscle-volume'
import { groupStatsSeries } from '@/domain/statistics/stats-series'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTrainingStatsFilterStore } from '@/widgets/statistics/training-stats-filter-store'
import { statsMuscleKeyOf } from '@/widgets/statistics/use-training-stats-filter'
import type { GraphMetric } from './graph-metrics'

const rankedMuscleGroups = 5

/** The training that the shared filter lets through: over time, and by muscle group. */
export function useTrainingGraph(metric: () => GraphMetric) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const filters = useTrainingStatsFilterStore()

  /** Latest first, as in the log. */
  const days = computed(() => log.days.filter(({ date }) => filters.includesDate(date)))

  // A key that fits no group gives an empty list, and with it an empty ranking.
  const chosenMuscleGroups = computed(() => {
    const key = filters.selectedMuscleKey
    return key === null ? catalog.muscleGroups : catalog.muscleGroups.filter((group) => statsMuscleKeyOf(group) === key)
  })

  const shareOfChosenMuscle = computed<(drillId: number) => number>(() => {
    // With no muscle chosen the catalogue isn't asked, so lifts of a drill it lacks still count in
    // full. Once a muscle is chosen, such a drill counts for 0.
    if (filters.selectedMuscleKey === null) return () => 1
    const [group] = chosenMuscleGroups.value
    return (drillId) => {
      const drill = catalog.getDrillById(drillId)
      return group && drill ? muscleShareOf(drill, group.id) : 0
    }
  })

  // The score is looked up by the chosen key, while lifted kilograms are weighted drill by drill:
  // 1000 kg with a share of 0.5 adds 500.
  function dayValue(day: StatsDay): number {
    if (metric() === 'muscle-score') return dayMuscleHss(day, filters.selectedMuscleKey)
    return sumOf(liftedKgByDrillId(day.exercises), ([drillId, kg]) => kg * shareOfChosenMuscle.value(drillId))
  }

  const points = computed(() => {
    const workouts = days.value.map((day) => ({ key: day.dayId, date: day.date, value: dayValue(day) }))
    return groupStatsSeries(workouts, filters.selectedType)
  })

  /** Whether a day and a month alone could mean two dates of the period. */
  const needsYear = computed(() => {
    const { selectedStartDate, selectedEndDate, isFromTheStart } = filters
    // The days run from latest to earliest, so the last one with content is where the history
    // begins. Without such a day there is no date to compare, and the answer is false.
    const firstDate = isFromTheStart ? days.value.findLast(dayHasStatsContent)?.date : selectedStartDate
    if (!firstDate) return false
    return firstDate.slice(0, 4) !== selectedEndDate.slice(0, 4) || daysBetween(firstDate, selectedEndDate) >= 365
  })

  const ranking = computed(() => {
    // Hidden groups go before the cut to five, or they would take places from visible ones. The
    // points don't leave them out.
    const groups = chosenMuscleGroups.value.filter(({ stimulusAreaRole }) => stimulusAreaRole !== 'hidden')
    const ranked =
      metric() === 'muscle-score'
        ? rankMuscleGroupsByMuscleScore(days.value, groups)
        : rankMuscleGroupsByLiftedKg(days.value, groups, catalog.getDrillById)
    return ranked.slice(0, rankedMuscleGroups)
  })

  return { points, needsYear, ranking }
}
