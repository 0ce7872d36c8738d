import { computed } from 'vue'
import { activeWorkoutPolicy, holdsNote } from '@/domain/training-days/active-workout-policy'
import { dayHasContent } from '@/domain/training-days/day-content'
import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { deviceTimeZone } from '@/services/device-time-zone'
import { computeLocalDayMuscleScores } from '@/training-log/sets/day-scores'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayFooterSecondaryAction } from './day-types'

/** The backend has more of the day than the device. */
export function lacksSets(day: TrainingDay | null, isProtectedDayId: (dayId: string) => boolean): boolean {
  return day !== null && !day.detailLoaded && day.exercises.length === 0 && !isProtectedDayId(day.dayId)
}

export type DayState = ReturnType<typeof useDayState>

/** The routed day, and what every part of its screen asks about it. */
export function useDayState() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  const currentDay = computed(() => log.getCurrentDay)
  const dayId = computed(() => currentDay.value?.dayId ?? null)
  const todaysExercises = computed(() => currentDay.value?.exercises ?? [])
  const hasLoggedExercises = computed(() => todaysExercises.value.length > 0)
  const hasLoggedContent = computed(() => {
    const day = currentDay.value
    return hasLoggedExercises.value || (day !== null && !day.detailLoaded && dayHasContent(day))
  })
  const policy = computed(() => activeWorkoutPolicy(currentDay.value, hasLoggedContent.value))
  const canFinish = computed(() => hasLoggedContent.value || (currentDay.value !== null && holdsNote(currentDay.value)))

  /** An open day with sets that nobody has scored yet is shown as a scored copy. */
  const overviewDay = computed(() => {
    const day = currentDay.value
    if (!day || day.closedAt || day.exercises.length === 0 || Object.keys(day.muscleScoresV2).length > 0) return day
    const copy = {
      ...day,
      exercises: day.exercises.map((set) => ({ ...set })),
      muscleScoresV2: {},
      v2Sets: [...day.v2Sets],
    }
    computeLocalDayMuscleScores(copy, catalog.drills, log.userProfile, log.homeRecommendationEvidence)
    return copy
  })

  return {
    currentDay,
    dayId,
    overviewDay,
    todaysExercises,
    hasLoggedExercises,
    hasLoggedContent,
    canFinish,
    policy,
    isDayClosed: computed(() => Boolean(currentDay.value?.closedAt)),
    isHistorical: computed(() => currentDay.value?.entryMode === 'historical'),
    isDraft: computed(() => isLiveDraft(currentDay.value)),
    lacksSets: computed(() => lacksSets(currentDay.value, log.isProtectedDayId)),
    timeZone: computed(() => log.userProfile?.timeZone || deviceTimeZone()),
    secondaryAction: computed((): DayFooterSecondaryAction => {
      if (policy.value.footer !== 'normal') return policy.value.footer
      return canFinish.value ? 'finish' : 'discard'
    }),
  }
}
