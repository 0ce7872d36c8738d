import { computed, type MaybeRefOrGetter, type Ref, toValue } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { firstDayId } from '@/services/day-ids'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { assessLiveCoachSignal } from './live-coach-signal'
import { liveCoachTexts } from './live-coach-texts'
import { liveMuscleRows } from './live-muscle-scores'

export interface LiveCoachSources {
  activeGuidedSession: MaybeRefOrGetter<{ exercises: readonly { drillId: number }[] } | null | undefined>
  currentDay: MaybeRefOrGetter<TrainingDay | null>
  /** The day whose muscle scores are read: a scored copy while the stored day has none. */
  overviewDay: MaybeRefOrGetter<TrainingDay | null>
  drillsById: MaybeRefOrGetter<ReadonlyMap<number, DrillRecord>>
  hasLoggedExercises: MaybeRefOrGetter<boolean>
  isDayClosed: MaybeRefOrGetter<boolean>
  muscleGroupByKey: MaybeRefOrGetter<ReadonlyMap<string, MuscleGroupRecord>>
  muscleKeyByGroupId: MaybeRefOrGetter<ReadonlyMap<number, string>>
  /** The days whose sheet is open. */
  shownByDayId: Ref<Record<string, boolean>>
}

const topMuscleCount = 3

/** Tovi's view of the running workout, ready for the day's card and sheet. */
export function useLiveCoach(sources: LiveCoachSources) {
  const log = useTrainingLogStore()
  const { shownByDayId } = sources
  const day = computed(() => toValue(sources.currentDay))
  const shownId = computed(() => firstDayId(day.value?.dayId ?? ''))

  const isVisible = (muscle: string) => toValue(sources.muscleGroupByKey).get(muscle)?.visibleInMainFeedback !== false
  const rows = computed(() => liveMuscleRows(toValue(sources.overviewDay)?.muscleScoresV2 ?? {}))
  const visibleMuscles = computed(() => rows.value.filter((row) => isVisible(row.muscle)))
  const topMuscles = computed(() => visibleMuscles.value.slice(0, topMuscleCount))

  const plannedMuscles = computed(() => {
    const keys = (toValue(sources.activeGuidedSession)?.exercises ?? [])
      .flatMap(({ drillId }) => toValue(sources.drillsById).get(drillId)?.muscleGroups ?? [])
      .flatMap(({ muscleGroupId }) => toValue(sources.muscleKeyByGroupId).get(muscleGroupId) ?? [])
    return new Set(keys.filter(isVisible))
  })

  const coachSignal = computed(() =>
    assessLiveCoachSignal({
      // The backend may give the day another id, and Tovi says the same all day.
      dayId: shownId.value,
      dayDate: day.value?.date ?? null,
      visibleMuscles: visibleMuscles.value,
      topMuscles: topMuscles.value,
      plannedMuscles: plannedMuscles.value,
      painTodayMuscles: new Set(),
      // It reads the whole log, which a day without a coach need not wait for.
      recoverySummary: canShowLiveCoach.value ? log.getRecoverySummary(Date.now()) : null,
    }),
  )
  const texts = computed(() =>
    liveCoachTexts(coachSignal.value, visibleMuscles.value.filter((row) => row.adequate).length),
  )

  const canShowLiveCoach = computed(
    () =>
      day.value?.entryMode === 'live' &&
      day.value.sessionMode !== 'program' &&
      !toValue(sources.isDayClosed) &&
      toValue(sources.hasLoggedExercises) &&
      topMuscles.value.length > 0,
  )

  function showLiveCoach(): void {
    shownByDayId.value = { ...shownByDayId.value, [shownId.value]: true }
  }

  function hideLiveCoach(): void {
    shownByDayId.value = Object.fromEntries(Object.entries(shownByDayId.value).filter(([id]) => id !== shownId.value))
  }

  return {
    canShowLiveCoach,
    coachSignal,
    sessionMuscles: computed(() => rows.value.filter((row) => row.rawNormalizedScore > 0)),
    liveCoachTitle: computed(() => texts.value.title),
    liveCoachBody: computed(() => texts.value.body),
    liveCoachAddExerciseButtonLabel: computed(() => texts.value.addButton),
    showLiveCoachCard: computed(() => canShowLiveCoach.value && coachSignal.value.kind !== 'not_targeted'),
    showLiveCockpit: computed(() => canShowLiveCoach.value && shownByDayId.value[shownId.value] === true),
    showLiveCoachAddButton: computed(
      () => !toValue(sources.isDayClosed) && coachSignal.value.action === 'add_exercise',
    ),
    showLiveCoach,
    hideLiveCoach,
  }
}
