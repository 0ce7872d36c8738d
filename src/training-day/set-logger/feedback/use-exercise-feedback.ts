import { computed, type InjectionKey, inject, onScopeDispose, provide, shallowRef, watch } from 'vue'
import { sumOf } from '@/domain/basics/numbers'
import { isScorableSet, resolveSetHss } from '@/domain/muscles/hard-set-score'
import type { TrainingLevel } from '@/domain/muscles/muscle-scores'
import { meetsThreshold } from '@/domain/muscles/score-scales'
import { adequacyThresholdScore } from '@/domain/muscles/session-scoring'
import { computeWorkGuidance } from '@/domain/muscles/work-guidance'
import { muscleKeyLabel } from '@/domain/naming/muscle-label-keys'
import { v2SetsByExerciseId } from '@/domain/sets/scores/set-scores'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { afterPaint } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { computeLocalDayMuscleScores } from '@/training-log/sets/day-scores'
import { catalogMuscleModel } from '@/training-log/sets/muscle-work-history'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { FeedbackProgress } from './feedback-types'
import { focusMuscleOf } from './focus-muscle'

/** The current day, scored against the lifter's history. A change is scored after the paint that shows it. */
function useScoredDay() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()

  function scoreCurrentDay() {
    const held = log.getCurrentDay
    if (!held) return null
    const day: TrainingDay = { ...held, exercises: held.exercises.map((set) => ({ ...set })) }
    const history = log.muscleWorkHistoryForDay(day)
    const { muscleScoresV2: muscleScores } = computeLocalDayMuscleScores(
      day,
      catalog.drills,
      log.userProfile,
      log.homeRecommendationEvidence,
      history,
    )
    return { day, history, muscleScores }
  }

  const scored = shallowRef(scoreCurrentDay())
  let isDue = false

  function rescore(): void {
    if (isDue) scored.value = scoreCurrentDay()
    isDue = false
  }

  watch(
    [
      () => log.getCurrentDay,
      () => log.userProfile?.experienceLevel,
      () => log.userProfile?.birthYear,
      () => log.homeRecommendationEvidence,
      () => catalog.drills,
      () => catalog.muscleGroups,
    ],
    ([day]) => {
      isDue = true
      if (day?.dayId === scored.value?.day.dayId) afterPaint(rescore)
      else rescore()
    },
  )
  onScopeDispose(() => {
    isDue = false
  })

  return scored
}

const scoredDayKey: InjectionKey<ReturnType<typeof useScoredDay>> = Symbol('scored-day')

/** For a view whose docks come and go: the one that "Log set" brings then has nothing to score before the paint. */
export function provideScoredDay(): void {
  provide(scoredDayKey, useScoredDay())
}

/** What today's sets of the current exercise are worth. */
export function useExerciseFeedback() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const scored = inject(scoredDayKey, null) ?? useScoredDay()

  const drill = computed(() => log.getCurrentDrill)
  const sets = computed(() => scored.value?.day.exercises.filter((set) => set.drillId === drill.value?.id) ?? [])
  const setScores = computed(() => v2SetsByExerciseId(scored.value?.day))
  const exerciseHss = computed(() => sumOf(sets.value, (set) => resolveSetHss(set, setScores.value?.get(set.id))))

  const muscleScores = computed(() => scored.value?.muscleScores ?? {})
  // Repetitions without a load are work for a muscle too, although they have no score of their own.
  const isWorkedToday = computed(() => sets.value.some(({ id }) => setScores.value?.has(id)))
  const focus = computed(() =>
    focusMuscleOf(drill.value, catalog.muscleGroups, muscleScores.value, isWorkedToday.value),
  )
  const trainingLevel = computed<TrainingLevel>(() => log.userProfile?.experienceLevel ?? 'unknown')
  const workGuidance = computed(
    () => focus.value && computeWorkGuidance(focus.value.key, trainingLevel.value, scored.value?.history),
  )

  function thresholdBeforeAnyWork(muscleKey: string): number | null {
    try {
      const profile = { trainingLevel: trainingLevel.value }
      return adequacyThresholdScore(muscleKey, profile, workGuidance.value?.targetSets, catalogMuscleModel())
    } catch {
      // Scoring the day has reported the broken muscle model, and sets can be logged without a marker.
      return null
    }
  }

  const progress = computed<FeedbackProgress | null>(() => {
    if (!focus.value) return null
    const { key, percentage, threshold } = focus.value
    const thresholdPercent = threshold ?? thresholdBeforeAnyWork(key)
    const adequate = meetsThreshold(percentage, thresholdPercent)
    return { muscleName: muscleKeyLabel(key, translate), percentage, thresholdPercent, adequate }
  })

  return {
    drill,
    exerciseHss,
    hasScorableSet: computed(() => sets.value.some(isScorableSet)),
    progress,
    workGuidance,
    workSummary: computed(() => (focus.value && muscleScores.value[focus.value.key]?.sessionWork) ?? null),
  }
}
