import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Lyd ved fejringer',
  settingsBody:
    'Ved rekorder, gennemførte træninger og andre fejringer på denne enhed. Vibration er stadig slået til, når lyden er slået fra.',
} as const satisfies Translation<typeof english>
