import { computed, type Ref } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useModeStore } from '@/services/mode/mode-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingShell } from '@/shell/training-shell'
import type { DraftLeaving } from '@/training-day/set-logger/use-set-logger'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { ExerciseContext } from '../use-exercise-context'
import { keepDrillNote } from './keep-drill-note'
import { keepTrainingMode } from './keep-training-mode'
import { judgeSetMove } from './variant-rules'

interface SetMoveDeps {
  context: ExerciseContext
  leaving: DraftLeaving
  target: Readonly<Ref<DrillRecord | null>>
  isCorrecting(): boolean
  /** The picker's own flag: a move and a switch must not overlap. */
  isBusy: Ref<boolean>
  variantLabelOf(variant: DrillRecord): string
  onMoved(): void
}

/** Moves the sets that were logged under the wrong variant to the chosen one. */
export function useVariantSetMove({
  context,
  leaving,
  target,
  isCorrecting,
  isBusy,
  variantLabelOf,
  onMoved,
}: SetMoveDeps) {
  const { day, drill, instanceId, instanceSets } = context
  const log = useTrainingLogStore()
  const languages = useLanguageStore()
  const modeStore = useModeStore()
  const notifications = useNotificationStore()
  const shell = useTrainingShell()

  const moveVerdict = computed(() =>
    judgeSetMove({ day: day.value, drill: drill.value, target: target.value, instanceId: instanceId.value }),
  )
  const canCorrectVariantSets = computed(() => isCorrecting() && moveVerdict.value === 'allowed')

  async function moveLoggedSetsToVariant(): Promise<void> {
    const [dayId, from, to, instance] = [day.value?.dayId, drill.value, target.value, instanceId.value]
    if (isBusy.value || !canCorrectVariantSets.value || !dayId || !from || !to || !instance) return
    const label = groupedDisplayName(to, languages.drillLanguage) || variantLabelOf(to)
    const count = instanceSets.value.length
    let isMoved = false
    isBusy.value = true
    try {
      leaving.prepareForVariantChange(to.id, { isCorrection: true })
      isMoved = await log.moveDayDrillSetsLocally({
        dayId,
        sourceExerciseInstanceId: instance,
        sourceDrillId: from.id,
        targetDrillId: to.id,
        targetDrillLabel: label,
      })
      if (!isMoved) return
      onMoved()
      modeStore.clearChangeDrill()
      modeStore.clearExercise()
      if (context.isShowing(dayId, from.id)) await shell.setDrillId(to.id, { replaceHistory: true })
      notifications.showConfirmation(translate('drill.variantSetsMovedFeedback', { count, exercise: label }))
      await keepTrainingMode(dayId, from.id, to.id)
      await keepDrillNote(dayId, from.id, to.id)
    } catch (error) {
      captureClientError(error, { source: 'day-drill.move-variant-sets', severity: 'warning' })
    } finally {
      isBusy.value = false
      if (!isMoved) {
        leaving.cancelPreparedVariantChange(to.id)
        notifications.show(translate('drill.variantLoggedSetMoveFailed'), 'error', 5000)
      }
    }
  }

  return { moveVerdict, canCorrectVariantSets, moveLoggedSetsToVariant }
}
