import { currentLocale, translate } from '@/services/i18n/translate'
import type { AppNotification } from '@/services/notifications/app-notification'
import {
  recordRepsText,
  recordSetText,
  recordStatusTitle,
  recordWeightText,
} from '@/services/notifications/record-notice-text'

/** What one card shows, from top to bottom. An empty or missing text is left out. */
export interface CelebrationContent {
  hero: 'record' | 'program' | 'logo'
  hasSparks: boolean
  title: string
  note?: string
  drillName?: string
  metric?: string
  oneRepMax?: string | null
  detail?: string
}

/** French sets a no-break space before the mark, and Spanish also opens with one. */
function exclaimed(title = ''): string {
  const opening = currentLocale.value === 'es' ? '¡' : ''
  return `${opening}${title}${currentLocale.value === 'fr' ? '\u00a0' : ''}!`
}

function recordContent({
  recordStatus = 'confirmed',
  recordDetails = {},
  drillName,
}: AppNotification): CelebrationContent {
  const isConfirmed = recordStatus === 'confirmed'
  const title = recordStatusTitle(recordStatus)
  const metric = recordSetText(recordDetails)
  return {
    hero: 'record',
    hasSparks: isConfirmed,
    title: isConfirmed ? exclaimed(title) : title,
    note: recordStatus === 'not_record' ? translate('notifications.record.notRecordDetail') : undefined,
    drillName,
    ...(metric
      ? { metric, oneRepMax: recordDetails.oneRmValue }
      : { detail: recordWeightText(recordDetails) || recordRepsText(recordDetails) }),
  }
}

export function celebrationContent(notice: AppNotification): CelebrationContent {
  switch (notice.type) {
    case 'record':
      return recordContent(notice)
    case 'program':
      return { hero: 'program', hasSparks: true, title: exclaimed(notice.programBadge), detail: notice.programDetail }
    case 'milestone':
      return { hero: 'logo', hasSparks: false, title: exclaimed(notice.milestoneBadge), detail: notice.milestoneDetail }
    default:
      return { hero: 'logo', hasSparks: true, title: notice.message, detail: notice.workoutDetail }
  }
}
