import { computed, ref, watch } from 'vue'
import { setupUnit } from '@/domain/equipment/load-settings'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import {
  automaticOptionalLoad,
  readOptionalLoadChoice,
  writeOptionalLoadChoice,
} from '@/training-day/prescription/input/optional-load'
import { usePrescribedDrillsStore } from '@/training-day/prescription/input/prescribed-drills-store'
import { useExercisePrescription } from '@/training-day/prescription/input/use-exercise-prescription'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext } from '../use-exercise-context'

/** The exercise's prescription, and the two choices that it follows: the load setup in use and the added load. */
export function useExerciseLoads({ context, liveStart }: { context: ExerciseContext; liveStart: LiveStart }) {
  const { dayId, firstDayId, drillId, day, drill } = context
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const prescribedDrills = usePrescribedDrillsStore()
  const notifications = useNotificationStore()

  /** Undefined until the logger has told which it uses. */
  const reportedSetupId = ref<string | null>()
  // Nearly always the one that is then reported, so the page is not prescribed and drawn twice as it opens.
  const usualSetupId = computed(() => prescribedDrills.usualSetupIdOf(drill.value?.id ?? null))
  const chosenSetupId = computed(() =>
    reportedSetupId.value === undefined ? usualSetupId.value : reportedSetupId.value,
  )
  const optionalLoad = computed(() => {
    if (!dayId.value || !drill.value) return automaticOptionalLoad
    return readOptionalLoadChoice(dayId.value, drill.value, {
      day: day.value,
      days: log.days,
      equipmentCatalog: catalog.equipmentCatalog,
    })
  })
  const { prescription, capacity } = useExercisePrescription({
    active: liveStart.isActive,
    equipmentLoadSetupId: chosenSetupId,
    optionalLoadSelection: optionalLoad,
  })

  function chooseSetup(setupId: string | null | undefined): void {
    reportedSetupId.value = setupId
  }

  function saveOptionalLoadChoice(answer: 'manual' | null): void {
    const mode = answer ?? 'none'
    if (!day.value || !drill.value || mode === optionalLoad.value.mode) return
    if (writeOptionalLoadChoice(day.value.dayId, drill.value.id, { mode })) {
      chooseSetup(null)
      return
    }
    captureClientError(new Error('Optional load selection could not be saved locally'), {
      source: 'day-drill.optional-load-selection',
      severity: 'error',
    })
    notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 5000)
  }

  const optionalLoadWeightUnit = computed(() => {
    const preferred = log.userProfile?.preferredWeightUnit
    if (optionalLoad.value.mode === 'manual') return preferred
    return (
      setupUnit(log.currentPhysicalEquipmentLoadSettings?.setups.find(({ id }) => id === chosenSetupId.value)) ??
      preferred
    )
  })

  // Who begins with added load may do a set without it, and the next one shall still ask for the weight.
  watch([liveStart.isActive, firstDayId, drillId, () => optionalLoad.value.mode], ([isActive, , , mode]) => {
    if (isActive && mode === 'manual' && day.value && drill.value) {
      writeOptionalLoadChoice(day.value.dayId, drill.value.id, { mode })
    }
  })

  // At once, so that the next drill is never prescribed on this one's setup.
  watch([firstDayId, drillId], () => chooseSetup(undefined), { flush: 'sync' })

  return { prescription, capacity, optionalLoad, optionalLoadWeightUnit, chooseSetup, saveOptionalLoadChoice }
}
