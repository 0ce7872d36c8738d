import { computed } from 'vue'
import { useSimilarDrills } from '@/drills/variants/use-similar-drills'
import { drillIdsNotToSwitchTo } from '@/planning/day-plans/day-drill-switch'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import type { DraftLeaving } from '@/training-day/set-logger/use-set-logger'
import { pointOutForgottenSet } from '@/training-log/store/typed-sets'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext } from '../use-exercise-context'

interface PickerExitDeps {
  context: ExerciseContext
  leaving: DraftLeaving
  liveStart: LiveStart
  closeVariantPicker(): void
}

const warnAs = (source: string) => (error: unknown) => captureClientError(error, { source, severity: 'warning' })

/** The ways from the variant picker to other pages: similar exercises, and the text about a variant. */
export function usePickerExits({ context, leaving, liveStart, closeVariantPicker }: PickerExitDeps) {
  const { route, day, drillId, activeSets } = context
  const notifications = useNotificationStore()
  const catalog = useCatalogStore()
  const navigation = useTrainingNavigation()

  const similar = useSimilarDrills({
    sourceDrillId: () => drillId.value,
    excludeDrillIds: () => drillIdsNotToSwitchTo(day.value, drillId.value, catalog.drills),
    enabled: () => context.tab.value === 'setup' || liveStart.isActive.value,
  })
  const hasSimilarExercises = computed(() => context.isKnown.value && similar.hasCandidates.value)

  /** An exercise without a logged set leaves the workout, and would take along what was done and not logged. */
  function wouldLoseSet(): boolean {
    if (!day.value || drillId.value === null || activeSets.value.length > 0) return false
    return pointOutForgottenSet(day.value, [drillId.value]) !== null
  }

  async function replaceWithSimilarDrill(): Promise<void> {
    if (drillId.value === null || !hasSimilarExercises.value) return
    closeVariantPicker()
    leaving.prepareForVariantChange()
    if (wouldLoseSet()) {
      notifications.show(translate('drill.setsNotSavedYet'), 'warning')
      return
    }
    liveStart.closeLiveStart()
    await navigation
      .openSimilarExercisesFromDrillInfo(route, drillId.value)
      .catch(warnAs('day-drill.open-replacement-picker'))
  }

  /** Only to read: with the workout's context, "Select exercise" would add the variant to it as one more exercise. */
  async function openVariantInfo(id: number): Promise<void> {
    closeVariantPicker()
    await navigation.pushRouteToDrillInfo(id).catch(warnAs('day-drill.open-variant-info'))
  }

  return { hasSimilarExercises, replaceWithSimilarDrill, openVariantInfo }
}
