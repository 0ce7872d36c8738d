import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Sons de célébration',
  settingsBody:
    'Pour les records, les séances terminées et les autres célébrations sur cet appareil. La vibration reste active quand le son est coupé.',
} as const satisfies Translation<typeof english>
