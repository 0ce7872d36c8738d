import { computed, ref, shallowRef, watch } from 'vue'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingModeNotice } from '@/training-day/prescription/use-training-mode-notice'
import type { SetLogger } from '@/training-day/set-logger/use-set-logger'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext } from '../use-exercise-context'
import { dayDrillHeaderActions } from './header-actions'
import type { DrillRemoval } from './use-drill-removal'
import type { VariantPicker } from './use-variant-picker'

export interface HeaderActionsSetting {
  context: ExerciseContext
  logger: SetLogger
  liveStart: LiveStart
  variants: VariantPicker
  removal: DrillRemoval
}

export function useHeaderActions({ context, logger, liveStart, variants, removal }: HeaderActionsSetting) {
  const { drill, drillId, title, subtitle } = context
  const { rowActions, goal } = logger
  const { guidanceAvailable, guidanceMode } = logger.loggerRows
  const log = useTrainingLogStore()
  const notifications = useNotificationStore()
  const isFavoriteSaving = ref(false)
  const dailySuggestionSheet = shallowRef<{ drillId: number; exerciseLabel: string; exclude: boolean } | null>(null)

  const isFavorite = (id: number) => log.pinnedFavoriteDrillIds.includes(id)

  const actions = computed(() => {
    if (!drill.value || liveStart.isActive.value) return []
    return dayDrillHeaderActions({
      isSetupTab: context.tab.value === 'setup',
      guidance: {
        available: guidanceAvailable.value,
        mode: guidanceMode.mode.value,
        toggleable: guidanceMode.editable.value,
        saving: rowActions.guidanceSaving.value,
        aboutAvailable: goal.aboutAvailable.value,
      },
      isFavorite: isFavorite(drill.value.id),
      isFavoriteSaving: isFavoriteSaving.value,
      isNeverSuggested: log.isDrillNeverSuggested(drill.value.id),
      hasActiveSets: context.activeSets.value.length > 0,
      hasInstanceSets: context.instanceSets.value.length > 0,
      hasSimilarExercises: variants.hasSimilarExercises.value,
      isVariantBusy: variants.isBusy.value,
      isRemovable: removal.isRemovable.value,
    })
  })

  async function toggleGuidance(): Promise<void> {
    const wasSuggested = guidanceMode.mode.value === 'suggested'
    if (await rowActions.toggleGuidanceMode()) confirmTrainingMode(wasSuggested ? 'free' : 'suggested')
  }
  // The deck begins another set as the mode changes, and the way back would be refused for that.
  const confirmTrainingMode = useTrainingModeNotice(() => liveStart.isActive.value || drillId.value, toggleGuidance)

  async function toggleFavorite(id: number | null): Promise<void> {
    if (id === null || isFavoriteSaving.value) return
    const wasFavorite = isFavorite(id)
    isFavoriteSaving.value = true
    try {
      await log.togglePinnedFavorite(id)
      notifications.showConfirmation(
        translate(wasFavorite ? 'drill.favoriteRemovedFeedback' : 'drill.favoriteAddedFeedback'),
      )
    } catch (error) {
      captureClientError(error, { source: 'day-drill.favorite', notifyUser: true })
    } finally {
      isFavoriteSaving.value = false
    }
  }

  function openDailySuggestionSheet(): void {
    if (drillId.value === null) return
    dailySuggestionSheet.value = {
      drillId: drillId.value,
      exerciseLabel: [title.value, subtitle.value].filter(Boolean).join(' · '),
      exclude: !log.isDrillNeverSuggested(drillId.value),
    }
  }

  function closeDailySuggestionSheet(): void {
    dailySuggestionSheet.value = null
  }

  const handlers: Partial<Record<string, () => unknown>> = {
    'toggle-guidance': toggleGuidance,
    'toggle-favorite': () => toggleFavorite(drillId.value),
    'about-daily-suggestion': goal.openSuggestionExplanation,
    'correct-logged-variant': () => variants.openVariantPicker('correct'),
    'replace-selected-drill': variants.replaceWithSimilarDrill,
    'daily-suggestion': openDailySuggestionSheet,
    'delete-selected-drill': removal.askToRemove,
  }

  watch(drillId, closeDailySuggestionSheet)

  return {
    actions,
    handleDayDrillHeaderAction: (id: string) => handlers[id]?.(),
    isFavorite,
    toggleFavorite,
    dailySuggestionSheet,
    closeDailySuggestionSheet,
  }
}
