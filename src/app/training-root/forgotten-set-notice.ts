import { isTypedSetDone } from '@/domain/sets/typed-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { TrainingActions } from '@/shell/training-shell'
import { typedSetsOf } from '@/training-log/store/typed-sets'

/** Leads to the first set of the days that was done and not logged. The notice stays until it is dismissed. */
export function showForgottenSetNotice(
  days: readonly TrainingDay[],
  selectDayId: TrainingActions['selectDayId'],
): void {
  for (const day of days) {
    const forgotten = typedSetsOf(day).find(isTypedSetDone)
    if (!forgotten) continue
    useNotificationStore().show(translate('drill.setsNotSavedYet'), 'warning', 0, {
      reportDiagnostic: false,
      action: {
        label: translate('session.activeWorkoutContinue'),
        run: () => selectDayId(day.dayId, forgotten.drillId),
      },
    })
    return
  }
}
