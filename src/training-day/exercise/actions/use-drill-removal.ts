import { computed, ref } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { dayWithoutDrill } from '@/planning/day-plans/day-plan'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { isOffline } from '@/services/api/network-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { removeDrillLocally } from '@/training-log/sets/drill-changes'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { ExerciseContext } from '../use-exercise-context'

const logTag = '[ExerciseDrillIndex]'

/** Takes the drill and its sets out of the workout. */
export function useDrillRemoval({ day, drill, isShowing }: Pick<ExerciseContext, 'day' | 'drill' | 'isShowing'>) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const notifications = useNotificationStore()
  const navigation = useTrainingNavigation()
  const isConfirming = ref(false)
  const isRemoving = ref(false)
  const isRemovable = computed(() => day.value !== null && drill.value !== null && !day.value.closedAt)

  async function deleteSet(
    exerciseId: string,
    dayId: string,
    drillId: number,
  ): Promise<'deleted' | 'queued' | 'refused'> {
    try {
      if (await log.apiDeleteExercise({ exerciseId, dayId, drillId })) return 'deleted'
      console.warn(`${logTag} Failed to delete drill exercise`, { dayId, drillId, exerciseId })
    } catch (error) {
      console.warn(`${logTag} Drill exercise delete queued for retry:`, error)
    }
    return (await log.queuePendingExerciseDelete(exerciseId, dayId, drillId)) ? 'queued' : 'refused'
  }

  /** Each set leaves the day once its delete is stored: one that only vanished here would live on at the backend. */
  async function deleteSetsOf({ dayId, exercises }: TrainingDay, drillId: number, isSameAccount: () => boolean) {
    const outcomes: ('deleted' | 'queued')[] = []
    for (const set of exercises.filter((held) => held.drillId === drillId)) {
      if (!isSameAccount()) break
      const outcome = await deleteSet(set.id, dayId, drillId)
      if (outcome === 'refused') throw new Error('A set of the removed drill could not be deleted')
      outcomes.push(outcome)
    }
    return outcomes
  }

  /** A set that came from another device during the removal was never shown here. It stays, and so does its drill. */
  function hasUnseenSet(from: TrainingDay, drillId: number): boolean {
    const seenIds = new Set<unknown>(from.exercises.map(({ id }) => id))
    const sets = log.getDayById(from.dayId)?.exercises.filter((set) => set.drillId === drillId) ?? []
    return sets.some(({ id, optimisticClientId }) => !seenIds.has(id) && !seenIds.has(optimisticClientId))
  }

  /** The day changes once this is queued: an app that dies before must not show a plan that is never sent. */
  async function removeFromPlan(from: TrainingDay, drillId: number): Promise<void> {
    const day = log.getDayById(from.dayId) ?? from
    const { dayId } = day
    const { exercises, ...plan } = dayWithoutDrill(day, drillId) ?? {}
    try {
      // Its note goes along, or a workout that was emptied by hand would never count as empty.
      await log.apiUpdateDay({ ...plan, dayId, drillNotes: {}, notedDrillIds: [drillId] })
    } catch (cause) {
      console.warn(`${logTag} Failed to remove selected drill`, { dayId, drillId })
      throw new Error('Drill removal day update was not accepted', { cause })
    }
    // Also the sets whose deletion could only be queued.
    removeDrillLocally(log.sharedState(), dayId, drillId)
  }

  /** The page is left only when all is queued: an app that is closed on the day screen must not get the sets back. */
  async function removeDrillFromDay(from: TrainingDay, drillId: number): Promise<void> {
    const { dayId } = from
    const isSameAccount = captureAccountGeneration()
    let outcomes: string[]
    try {
      outcomes = await deleteSetsOf(from, drillId, isSameAccount)
      if (isSameAccount() && !hasUnseenSet(from, drillId)) await removeFromPlan(from, drillId)
    } finally {
      if (isShowing(dayId, drillId)) await navigation.goBackToCurrentDayOrTrainingHome(dayId)
    }
    if (isSameAccount() && !outcomes.includes('queued')) await rereadDay(dayId)
  }

  /** The day on the device already stands, so a read that fails is no failure of the removal. */
  async function rereadDay(dayId: string, { force = false } = {}): Promise<void> {
    if (!auth.credential || isOffline()) return
    try {
      await log.fetchDayById(auth.credential, dayId, { force })
    } catch (error) {
      console.warn(`${logTag} Failed to reconcile drill removal:`, error)
    }
  }

  async function confirmDrillRemoval(): Promise<void> {
    isConfirming.value = false
    const [from, drillId] = [day.value, drill.value?.id]
    if (!isRemovable.value || isRemoving.value || !from || drillId === undefined || !auth.credential) return
    isRemoving.value = true
    try {
      await removeDrillFromDay(from, drillId)
    } catch (error) {
      await rereadDay(from.dayId, { force: true })
      notifications.show(translate('session.removeExerciseFromWorkoutFailed'), 'error', 5000)
      captureClientError(error, { source: 'day-drill.remove-selected-drill', severity: 'error' })
    } finally {
      isRemoving.value = false
    }
  }

  function askToRemove(): void {
    isConfirming.value = true
  }

  return { isRemovable, isConfirming, isRemoving, askToRemove, confirmDrillRemoval }
}

export type DrillRemoval = ReturnType<typeof useDrillRemoval>
