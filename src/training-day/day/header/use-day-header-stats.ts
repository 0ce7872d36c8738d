import { computed, type Ref } from 'vue'
import { formatVolumeKg } from '@/domain/activity/activity-formats'
import { distinct } from '@/domain/basics/lists'
import { countText } from '@/domain/naming/counted-words'
import { upperFirst } from '@/domain/naming/letter-case'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { pickWeightComparison } from '@/domain/sets/volume/pick-weight-comparison'
import { dayMuscleHss } from '@/domain/statistics/day-muscle-scores'
import { drillProgressIn } from '@/domain/summary/drill-progress'
import { totalVolumeKg } from '@/domain/summary/drill-totals'
import { scoreChangePercent } from '@/domain/summary/score-change'
import { dayExerciseCount, daySetCount } from '@/domain/training-days/day-content'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { workoutDurationText } from '@/domain/training-days/workout-duration-text'
import { formatWholeNumber } from '@/domain/units/number-format'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayHeaderStat } from '../day-types'
import { describeScoreChange } from './day-stats'

export interface DayHeaderStatsInputs {
  currentDay: Readonly<Ref<TrainingDay | null>>
  liveDurationNowMs: Readonly<Ref<number>>
  todaysExercises: Readonly<Ref<readonly LoggedSet[]>>
}

const noValue = '—'

/** What stands below the number: "Sets", but "Set" below a 1. */
function countedLabel(thing: 'exercise' | 'set', count: number): string {
  if (count !== 1) return translate(thing === 'set' ? 'day.sets' : 'day.exercises')
  return upperFirst(countText(thing, count, currentWording()).replace(/^\d\s*/, ''), currentLocale.value)
}

/** The four figures under the day's title, and those of a closed day's summary. */
export function useDayHeaderStats({ currentDay, liveDurationNowMs, todaysExercises }: DayHeaderStatsInputs) {
  const log = useTrainingLogStore()

  const workoutDuration = computed(
    () => currentDay.value && workoutDurationText(currentDay.value, currentLocale.value, liveDurationNowMs.value),
  )
  /** The day where its sets are still with the backend, which has counted them. */
  const uncountedDay = computed(() => (currentDay.value?.detailLoaded === false ? currentDay.value : null))
  const uniqueExercisesCount = computed(() => {
    // As the sets beside them, they are those that are done.
    const heldCount = distinct(todaysExercises.value.map(({ drillId }) => drillId)).length
    return uncountedDay.value ? dayExerciseCount(uncountedDay.value, heldCount) : heldCount
  })
  const totalSets = computed(() =>
    uncountedDay.value ? daySetCount(uncountedDay.value, todaysExercises.value) : todaysExercises.value.length,
  )
  const totalHss = computed(() => (currentDay.value ? dayMuscleHss(currentDay.value) : 0))
  const volumeKg = computed(() => {
    const countedKg = uncountedDay.value?.cardMetrics?.totalLoadKg ?? 0
    return Math.max(countedKg, totalVolumeKg(todaysExercises.value))
  })

  const totalHssComparison = computed(() => {
    const day = currentDay.value
    if (!day?.closedAt) return null
    const percent = scoreChangePercent(day, drillProgressIn(log.days, day))
    return percent === null ? null : describeScoreChange(percent, currentLocale.value)
  })

  const summaryStats = computed((): DayHeaderStat[] => [
    {
      label: translate('session.liftedVolumeAllMuscles'),
      spokenLabel: translate('day.muscleScore'),
      value: totalHss.value > 0 ? formatWholeNumber(totalHss.value, currentLocale.value) : noValue,
      semanticIcon: 'hss',
      emphasized: true,
      valueClass: 'text-family-orange',
    },
    { label: countedLabel('exercise', uniqueExercisesCount.value), value: uniqueExercisesCount.value },
    { label: countedLabel('set', totalSets.value), value: totalSets.value },
    { label: translate('day.duration'), value: workoutDuration.value ?? noValue, tovrikIcon: 'workout-duration' },
  ])

  return {
    summaryStats,
    summaryStatsGridClass: 'grid-cols-[1.18fr_.86fr_.72fr_1.24fr]',
    totalHss,
    totalHssComparison,
    closedSummaryVolumeValue: computed(() =>
      volumeKg.value > 0 ? formatVolumeKg(volumeKg.value, currentWording()) : noValue,
    ),
    sessionObjectComparison: computed(
      () => currentDay.value && pickWeightComparison(volumeKg.value, currentDay.value.dayId),
    ),
  }
}
