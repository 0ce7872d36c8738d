import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { getOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { computeProgramDayCompletion } from '@/domain/training-days/program-day-completion'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { withMessages } from '@/services/i18n/message-loading'
import type { TrainingActions } from '@/shell/training-shell'
import { withOwnSetCounts } from '@/training-log/store/typed-sets'
import type { ActionContext } from './action-context'

const hasFailed = (set: LoggedSet) => getOptimisticSyncStatus(set) === 'failed'

/** Whether this set is the one that fulfils the plan. `day` is the day as it was before the set. */
function isGuidedSessionCompletedBySet(day: TrainingDay | null, set: LoggedSet | null): boolean {
  if (!day || !set || day.closedAt || !day.detailLoaded) return false
  if (set.dayId !== day.dayId || hasFailed(set) || day.exercises.some((held) => held.id === set.id)) return false
  const session = day.activeProgramSession ?? day.activeTemplateSession
  if (!session || session.completedAt) return false
  const kind = day.activeProgramSession ? 'program' : 'template'
  const planned = withOwnSetCounts<PlannedExerciseInstance>(session.exercises, day)
  const isCompletedBy = (sets: LoggedSet[]) => computeProgramDayCompletion(kind, planned, sets).completed
  const earlierSets = day.exercises.filter((held) => !hasFailed(held))
  return !isCompletedBy(earlierSets) && isCompletedBy([...earlierSets, set]) === true
}

/** What can't be fetched is not worth a notice: the set is logged. */
async function celebrateWorkout(dayId: string): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  const { useWorkoutCompletions } = await withMessages('whole', import('@/services/notifications/workout-completions'))
  if (isSameAccount()) useWorkoutCompletions().showWorkoutCompletion(dayId)
}

async function warningOfFailure<Result>(action: string, change: Promise<Result>): Promise<Result> {
  try {
    return await change
  } catch (error) {
    console.warn(`[TrainingActions] ${action} background error`, error)
    throw error
  }
}

export function createLoggedSetActions({
  log,
  modeStore,
}: ActionContext): Pick<TrainingActions, 'addExercise' | 'removeExercise' | 'saveExercise' | 'selectExercise'> {
  /** One that is only registered or corrected today is not what the notice speaks of. */
  function isTodaysWorkout({ entryMode, date }: TrainingDay): boolean {
    return entryMode === 'live' || date === calendarDateInZone(Date.now(), timeZoneOrDefault(log.userProfile?.timeZone))
  }

  return {
    async addExercise(payload) {
      const dayBefore = log.getDayById(payload.dayId)
      const set = await warningOfFailure('addExercise', log.addExercise(payload))
      if (dayBefore && isTodaysWorkout(dayBefore) && isGuidedSessionCompletedBySet(dayBefore, set))
        void celebrateWorkout(dayBefore.dayId).catch(() => {})
      return set
    },

    async removeExercise(setId) {
      const result = await warningOfFailure('removeExercise', log.apiDeleteExercise({ exerciseId: String(setId) }))
      modeStore.clearExercise()
      return result?.success === true
    },

    async saveExercise(setId, changes) {
      const saved = await warningOfFailure('saveExercise', log.saveExercise(String(setId), changes))
      modeStore.clearExercise()
      return saved !== null
    },

    selectExercise(set) {
      modeStore.setExerciseId(set?.id ?? null)
      if (set) modeStore.setAddExerciseState(log.routeContext.dayId, set.drillId)
    },
  }
}
