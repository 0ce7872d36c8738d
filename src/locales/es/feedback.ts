import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Sonidos de celebración',
  settingsBody:
    'Para récords, entrenamientos completados y otras celebraciones en este dispositivo. La vibración sigue activa aunque quites el sonido.',
} as const satisfies Translation<typeof english>
