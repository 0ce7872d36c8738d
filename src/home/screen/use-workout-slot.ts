import { computed } from 'vue'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import { equipmentProfileLabel } from '@/domain/naming/training-location-labels'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { latestRecentLiveWorkout } from '@/domain/training-days/recent-live-workout'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { nextProgramSessionDate } from '@/planning/programs/program-schedule'
import type { ProgramProgress, SuggestedWorkoutFocus } from '@/planning/start/workout-card-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { suggestedPlanOf } from '../cards/suggested-plan'
import { type NextProgramWorkout, useNextProgramWorkout } from '../cards/use-next-program-workout'
import { programScheduleLabel } from '../program-schedule-label'
import { useNextProgramSession } from '../start/use-next-program-session'
import type { HomeState } from './use-home-state'
import type { useShownRecommendation } from './use-shown-recommendation'
import { hasRecentProgramSession, hasRestedBigMuscle } from './workout-slot-rules'

type ShownSuggestion = Pick<ReturnType<typeof useShownRecommendation>, 'suggestion' | 'isAwaited'>

export type WorkoutSlot =
  | { kind: 'resume'; day: TrainingDay }
  | { kind: 'deload'; programId: string; sessionCount: number }
  | { kind: 'program'; progress: ProgramProgress; followsRecentSession: boolean; scheduleLabel: string }
  | { kind: 'suggestion'; focus: SuggestedWorkoutFocus; profileName: string }
  | { kind: 'awaited' }

function isCardioExercise({ drillId }: LoggedSet): boolean {
  const catalog = useCatalogStore()
  return isConditioningCategory(catalog.getDrillGroupById(catalog.getDrillById(drillId)?.groupId)?.categoryId)
}

function useProgramSlot({ nowMs, today, timeZone }: HomeState) {
  const { launchProgram, deloadPendingProgram, daysByProgramId } = useProgramOverview()
  const { programStartHistory } = useNextProgramSession()
  const nextWorkoutOf = useNextProgramWorkout()
  const nextWorkout = computed(() => launchProgram.value && nextWorkoutOf(launchProgram.value, today.value))

  function scheduleLabelOf({ program, decision }: NextProgramWorkout): string {
    // Today's workout can go on at once: only the one after it has a day.
    if (decision.programDayNumber < 2 || decision.kind === 'reopen') return ''
    const dueDate = nextProgramSessionDate({
      daysPerWeek: program.daysPerWeek,
      linkedDays: programStartHistory(program.id),
      currentDate: today.value,
      timeZone: timeZone.value,
    })
    return dueDate ? programScheduleLabel(dueDate, today.value, currentLocale.value, translate) : ''
  }

  return computed((): WorkoutSlot | null => {
    const finished = launchProgram.value ? null : deloadPendingProgram.value
    if (finished)
      return {
        kind: 'deload',
        programId: finished.id,
        sessionCount: finished.deload?.plannedSessions || finished.daysPerWeek,
      }
    const next = nextWorkout.value
    if (!next) return null
    return {
      kind: 'program',
      progress: next.progress,
      followsRecentSession: hasRecentProgramSession(daysByProgramId.value.get(next.program.id) ?? [], nowMs.value),
      scheduleLabel: scheduleLabelOf(next),
    }
  })
}

function useSuggestionSlot({ nowMs, today }: HomeState, { suggestion, isAwaited }: ShownSuggestion) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const recommendation = useHomeRecommendationStore()
  const focus = computed(() => suggestedPlanOf(suggestion.value).focus)

  return computed((): WorkoutSlot | null => {
    if (!focus.value && !isAwaited.value) return null
    if (latestRecentLiveWorkout(log.recentDays, nowMs.value, today.value, undefined, isCardioExercise)) return null
    if (!focus.value) return { kind: 'awaited' }
    const injuredIds = [...injuries.restMuscleGroupIds, ...injuries.reloadMuscleGroupIds]
    if (!hasRestedBigMuscle(catalog.muscleGroups, log.getRecoverySummary(nowMs.value), injuredIds)) return null
    const location = recommendation.equipmentProfile
    return {
      kind: 'suggestion',
      focus: focus.value,
      profileName: location ? equipmentProfileLabel(location, translate) : '',
    }
  })
}

/** The one answer to "what do I do now?": an open workout, else the program's next step, else today's suggestion. */
export function useWorkoutSlot(home: HomeState, shown: ShownSuggestion) {
  const programSlot = useProgramSlot(home)
  const suggestionSlot = useSuggestionSlot(home, shown)
  return computed((): WorkoutSlot | null => {
    const day = home.resumableDay.value
    return day ? { kind: 'resume', day } : (programSlot.value ?? suggestionSlot.value)
  })
}
