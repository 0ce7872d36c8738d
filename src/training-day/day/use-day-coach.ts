import { computed, ref } from 'vue'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLiveCoach } from '../coach/use-live-coach'
import type { GuidedSessionOverview } from './drills/use-guided-session-overview'
import type { DayState } from './use-day-state'

/** The live coach of the day on screen, with the properties of its sheet. */
export function useDayCoach(state: DayState, { activeGuidedSession }: GuidedSessionOverview) {
  const catalog = useCatalogStore()
  const keyedGroups = computed(() =>
    catalog.muscleGroups.flatMap((group) => (group.muscleKey ? [[group.muscleKey, group] as const] : [])),
  )

  const coach = useLiveCoach({
    ...state,
    activeGuidedSession,
    drillsById: computed(() => new Map(catalog.drills.map((drill) => [drill.id, drill]))),
    muscleGroupByKey: computed(() => new Map(keyedGroups.value)),
    muscleKeyByGroupId: computed(() => new Map(keyedGroups.value.map(([key, { id }]) => [id, key]))),
    shownByDayId: ref({}),
  })

  const popupProps = computed(() => ({
    open: coach.showLiveCockpit.value,
    title: coach.liveCoachTitle.value,
    body: coach.liveCoachBody.value,
    day: state.overviewDay.value,
    muscles: coach.sessionMuscles.value,
    showAddButton: coach.showLiveCoachAddButton.value,
    addButtonLabel: coach.liveCoachAddExerciseButtonLabel.value,
  }))

  return { ...coach, popupProps }
}
