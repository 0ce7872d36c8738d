import { onScopeDispose, watch } from 'vue'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'

/** Confirms a new training mode. From free training a tap leads back, while the same workout or exercise is shown. */
export function useTrainingModeNotice(shownId: () => unknown, followSuggestions: () => unknown) {
  const notifications = useNotificationStore()
  let wayBackId: number | null = null

  function withdrawWayBack(): void {
    if (wayBackId !== null) notifications.dismiss(wayBackId)
    wayBackId = null
  }
  watch(shownId, withdrawWayBack)
  onScopeDispose(withdrawWayBack)

  return (mode: TrainingMode): void => {
    if (mode === 'suggested') {
      notifications.showConfirmation(translate('drill.liveDeckSuggestionsEnabledFeedback'))
      return
    }
    wayBackId = notifications.showConfirmation(translate('day.freeTrainingEnabledFeedback'), {
      label: translate('drill.liveDeckSuggestionsEnabled'),
      run: followSuggestions,
    })
  }
}
