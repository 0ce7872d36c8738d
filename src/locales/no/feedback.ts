import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Celebration sounds',
  settingsBody:
    'For records, completed workouts and other celebrations on this device. Vibration stays on when sound is off.',
} as const satisfies Translation<typeof english>
