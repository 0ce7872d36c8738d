import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Sons de celebração',
  settingsBody:
    'Para recordes, treinos concluídos e outras celebrações neste dispositivo. A vibração continua ativa quando o som está desligado.',
} as const satisfies Translation<typeof english>
