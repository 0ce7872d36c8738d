import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pausa',
  mute: 'Silenciar som',
  unmute: 'Ativar som',
} as const satisfies Translation<typeof english>
