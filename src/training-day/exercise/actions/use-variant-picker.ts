import { computed, ref } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'
import { drillVariantLabel } from '@/domain/naming/drill-labels'
import { useSimilarDrills } from '@/drills/variants/use-similar-drills'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useModeStore } from '@/services/mode/mode-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { plannedListOf } from '../exercise-instance'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext, LoggerRef } from '../use-exercise-context'
import { judgeSetMove } from './variant-rules'

/** "continue" switches the variant for the sets to come; "correct" moves those already logged. */
export type VariantPickerMode = 'continue' | 'correct'

export function useVariantPicker({
  context,
  logger,
  liveStart,
}: {
  context: ExerciseContext
  logger: LoggerRef
  liveStart: LiveStart
}) {
  const { route, day, drill, drillId, instanceId, instanceSets } = context
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const modeStore = useModeStore()
  const notifications = useNotificationStore()
  const navigation = useTrainingNavigation()
  const shell = useTrainingShell()

  const isOpen = ref(false)
  const mode = ref<VariantPickerMode>('continue')
  const targetId = ref<number | null>(null)
  const isBusy = ref(false)
  const isFormOpen = ref(false)

  /** The chosen variant, unless that is the one in use. */
  const target = computed(() =>
    targetId.value === drillId.value ? null : (catalog.getDrillById(targetId.value) ?? null),
  )
  const moveVerdict = computed(() =>
    judgeSetMove({ day: day.value, drill: drill.value, target: target.value, instanceId: instanceId.value }),
  )
  const canCorrectVariantSets = computed(() => mode.value === 'correct' && moveVerdict.value === 'allowed')

  const similar = useSimilarDrills({
    sourceDrillId: () => drillId.value,
    excludeDrillIds: () => [
      ...(day.value?.pendingDrillIds ?? []),
      ...plannedListOf(day.value).map((entry) => entry.drillId),
    ],
    enabled: () => context.tab.value === 'setup' || liveStart.isActive.value,
  })
  const hasSimilarExercises = computed(() => context.isKnown.value && similar.hasCandidates.value)

  const variantLabelOf = (variant: DrillRecord) =>
    drillVariantLabel(variant, languages.drillLanguage) || translate('drill.variantDefaultLabel')

  function openVariantPicker(pickerMode: VariantPickerMode): void {
    if (isBusy.value || (pickerMode === 'correct' && instanceSets.value.length === 0)) return
    targetId.value = drillId.value
    mode.value = pickerMode
    isFormOpen.value = false
    isOpen.value = true
  }

  /** Also while it is busy. */
  function hideVariantPicker(): void {
    isOpen.value = false
    targetId.value = null
    mode.value = 'continue'
  }

  function closeVariantPicker(): void {
    if (!isBusy.value) hideVariantPicker()
  }

  async function switchDrillVariant(nextId: number): Promise<void> {
    if (isBusy.value || !drill.value?.groupId || nextId === drill.value.id) return
    isBusy.value = true
    try {
      logger.value?.prepareForVariantChange(nextId)
      modeStore.setChangeDrill(drill.value.id)
      await shell.setDrillId(nextId, { replaceHistory: true })
    } finally {
      isBusy.value = false
    }
  }

  async function selectPickerVariant(id: number): Promise<void> {
    if (isBusy.value) return
    isFormOpen.value = false
    targetId.value = id
    if (mode.value === 'correct') return
    closeVariantPicker()
    await switchDrillVariant(id)
  }

  /** A form can report its new drill before it reports that it is done. */
  function selectCreatedVariant({ id }: DrillRecord): Promise<void> {
    isBusy.value = false
    return selectPickerVariant(id)
  }

  async function moveLoggedSetsToVariant(): Promise<void> {
    const [dayId, from, to, instance] = [day.value?.dayId, drill.value, target.value, instanceId.value]
    if (isBusy.value || !canCorrectVariantSets.value || !dayId || !from || !to || !instance) return
    const label = groupedDisplayName(to, languages.drillLanguage) || variantLabelOf(to)
    const count = instanceSets.value.length
    const preparedLogger = logger.value
    let isMoved = false
    isBusy.value = true
    try {
      preparedLogger?.prepareForVariantChange(to.id)
      isMoved = await log.moveDayDrillSetsLocally({
        dayId,
        sourceExerciseInstanceId: instance,
        sourceDrillId: from.id,
        targetDrillId: to.id,
        targetDrillLabel: label,
      })
      if (!isMoved) return
      hideVariantPicker()
      modeStore.clearChangeDrill()
      modeStore.clearExercise()
      if (context.isShowing(dayId, from.id)) await shell.setDrillId(to.id, { replaceHistory: true })
      notifications.showConfirmation(translate('drill.variantSetsMovedFeedback', { count, exercise: label }))
    } catch (error) {
      captureClientError(error, { source: 'day-drill.move-variant-sets', severity: 'warning' })
    } finally {
      isBusy.value = false
      if (!isMoved) {
        preparedLogger?.cancelPreparedVariantChange(to.id)
        notifications.show(translate('drill.variantLoggedSetMoveFailed'), 'error', 5000)
      }
    }
  }

  const warnAs = (source: string) => (error: unknown) => captureClientError(error, { source, severity: 'warning' })

  async function replaceWithSimilarDrill(): Promise<void> {
    if (drillId.value === null || !hasSimilarExercises.value) return
    closeVariantPicker()
    logger.value?.prepareForVariantChange()
    liveStart.closeLiveStart()
    await navigation
      .openSimilarExercisesFromDrillInfo(route, drillId.value)
      .catch(warnAs('day-drill.open-replacement-picker'))
  }

  async function openVariantInfo(id: number): Promise<void> {
    closeVariantPicker()
    await navigation.pushRouteToDrillInfo(id, route).catch(warnAs('day-drill.open-variant-info'))
  }

  return {
    isOpen,
    mode,
    targetId,
    target,
    isBusy,
    isFormOpen,
    moveVerdict,
    canCorrectVariantSets,
    hasSimilarExercises,
    variantLabelOf,
    openVariantPicker,
    closeVariantPicker,
    hideVariantPicker,
    selectPickerVariant,
    selectCreatedVariant,
    moveLoggedSetsToVariant,
    replaceWithSimilarDrill,
    openVariantInfo,
  }
}

export type VariantPicker = ReturnType<typeof useVariantPicker>
