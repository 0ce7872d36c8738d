import type { DayLoadError } from '@/domain/training-days/day-load-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { DayIdInput } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

export const loadErrorToastMs = 6000

export function getDayLoadError(state: TrainingLogState, dayId: DayIdInput): DayLoadError | null {
  return dayId === null || dayId === undefined ? null : (state.dayLoadErrors[dayId] ?? null)
}

/** Asking again cannot mend a day that breaks the contract. A server failure may pass, so it blocks nothing. */
export function isDayReadBlocked(state: TrainingLogState, dayId: DayIdInput): boolean {
  const error = getDayLoadError(state, dayId)
  return error !== null && error.code !== 'day_load_failed'
}

/** Keeps the day's error and tells the user, once for each code, reason and revision. */
export function recordDayLoadError(state: TrainingLogState, error: DayLoadError): void {
  const { code, reason, revision, retryable } = error
  const dayId = String(error.dayId)
  const known = getDayLoadError(state, dayId)
  if (known?.code === code && known.reason === reason && known.revision === revision) return
  state.dayLoadErrors = { ...state.dayLoadErrors, [dayId]: { ...error, dayId } }
  console.error('[TovrikError] Workout data rejected while loading', { dayId, code, reason, revision, retryable })
  const message = translate(code === 'invalid_day_contract' ? 'day.invalidDataError' : 'day.loadError')
  useNotificationStore().show(message, 'error', loadErrorToastMs)
}

export function clearDayLoadError(state: TrainingLogState, dayId: string): void {
  if (!getDayLoadError(state, dayId)) return
  const errors = { ...state.dayLoadErrors }
  delete errors[dayId]
  state.dayLoadErrors = errors
}
