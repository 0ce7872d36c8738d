import {
  type ComputedRef,
  computed,
  type InjectionKey,
  inject,
  type MaybeRefOrGetter,
  provide,
  reactive,
  toValue,
} from 'vue'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { isPlannedDay } from '@/domain/plans/training-guidance'
import { resolveTrainingMode, updateTrainingGuidance } from '@/domain/plans/training-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** The ids of the days whose guidance is being saved, shared by a screen and the widgets inside it. */
const pendingGuidanceDaysKey: InjectionKey<Set<string>> = Symbol('pending-guidance-days')

export interface DayTrainingGuidance {
  mode: ComputedRef<TrainingMode>
  saving: ComputedRef<boolean>
  editable: ComputedRef<boolean>
  /** Resolves to whether the choice was stored. */
  setMode: (mode: TrainingMode) => Promise<boolean>
}

function isTrainingGuidanceEditable(day: TrainingDay | null | undefined): day is TrainingDay {
  return !!day && day.detailLoaded && day.entryMode === 'live' && !day.closedAt && !isPlannedDay(day)
}

function usePendingGuidanceDays(): Set<string> {
  const provided = inject(pendingGuidanceDaysKey, null)
  if (provided) return provided
  const created = reactive(new Set<string>())
  provide(pendingGuidanceDaysKey, created)
  return created
}

/** Whether a day follows suggestions or is trained freely; with `drillId`, whether that one drill does. */
export function useDayTrainingGuidance(
  day: MaybeRefOrGetter<TrainingDay | null | undefined>,
  drillId?: MaybeRefOrGetter<number | null | undefined>,
): DayTrainingGuidance {
  const log = useTrainingLogStore()
  const notification = useNotificationStore()
  const pendingDayIds = usePendingGuidanceDays()

  const mode = computed(() => {
    const current = toValue(day)
    return current ? resolveTrainingMode(current, toValue(drillId)) : 'free'
  })
  const saving = computed(() => {
    const current = toValue(day)
    return !!current && pendingDayIds.has(current.dayId)
  })

  async function setMode(chosenMode: TrainingMode): Promise<boolean> {
    const current = toValue(day)
    const chosenDrillId = toValue(drillId) ?? null
    if (!isTrainingGuidanceEditable(current) || saving.value) return false
    if (drillId !== undefined && chosenDrillId === null) return false

    const { dayId } = current
    pendingDayIds.add(dayId)
    try {
      const trainingGuidance = updateTrainingGuidance(current, chosenMode, chosenDrillId)
      await log.apiUpdateDay({ dayId, trainingGuidance })
      return true
    } catch (error) {
      captureClientError(error, { source: 'day.training-guidance', severity: 'error' })
      notification.show(translate('day.trainingModeSaveFailed'), 'error')
      return false
    } finally {
      pendingDayIds.delete(dayId)
    }
  }

  return { mode, saving, editable: computed(() => isTrainingGuidanceEditable(toValue(day))), setMode }
}
