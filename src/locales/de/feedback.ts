import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Erfolgstöne',
  settingsBody:
    'Für Rekorde, beendete Trainings und andere Erfolge auf diesem Gerät. Auch ohne Ton vibriert das Gerät weiter.',
} as const satisfies Translation<typeof english>
