import { type ActivityCategoryKey, activityCategoryUnitIds } from '@/domain/activity/activity-categories'
import type { ActivityUnitId } from '@/domain/activity/activity-types'
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'
import type { IconKind } from '@/ui/icons/icon-kinds'

export type ActivityRowKey = 'strength' | ActivityCategoryKey

/** In the order in which they are shown. */
export const activityCategoryKeys = ['cardio', 'carry', 'repetitions', 'static', 'timedRepetitions'] as const

export const activityRowKinds = {
  strength: { labelKey: 'drill.selectorTabStrength', icon: 'free-workout' },
  cardio: { labelKey: 'day.summary.activityStatusCardio', icon: 'cardio' },
  carry: { labelKey: 'day.summary.activityStatusCarry', icon: 'weight' },
  repetitions: { labelKey: 'day.summary.activityStatusRepetitions', icon: 'repeat' },
  static: { labelKey: 'day.summary.activityStatusStatic', icon: 'history' },
  timedRepetitions: { labelKey: 'day.summary.activityStatusTimedRepetitions', icon: 'workout-duration' },
} as const satisfies Record<ActivityRowKey, { labelKey: MessageKey; icon: IconKind }>

export function activityUnitLabel(unitId: ActivityUnitId): string {
  const key = activityCategoryKeys.find((category) => activityCategoryUnitIds[category] === unitId)
  return key ? translate(activityRowKinds[key].labelKey) : ''
}
